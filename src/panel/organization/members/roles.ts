/*
 * Gives each role its look, and says which roles can be handed out and whose access can be
 * changed.
 */
import type { UserRole } from '../../../core/session';
import type { StatusLook } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { OrganizationMember } from './api';

/**
 * A role added to UserRole without a look here fails to compile.
 */
export const memberRoles = {
  owner: { label: text('Właściciel'), tone: 'purple' },
  admin: { label: text('Administrator'), tone: 'purple' },
  manager: { label: text('Kierownik'), tone: 'blue' },
  reception: { label: text('Recepcja'), tone: 'blue' },
  instructor: { label: text('Prowadzący'), tone: 'green' },
  parent: { label: text('Opiekun'), tone: 'muted' },
  platform: { label: text('Platforma'), tone: 'gold' },
} satisfies Record<UserRole, StatusLook>;

/**
 * Built on each call, so the labels are translated when they are needed, not once at loading.
 * Owner and platform cannot be chosen.
 */
export function invitableRoles(): { value: UserRole; label: string }[] {
  return [
    { value: 'instructor', label: translate('Prowadzący') },
    { value: 'parent', label: translate('Rodzic / opiekun') },
    { value: 'reception', label: translate('Recepcja') },
    { value: 'manager', label: translate('Kierownik') },
    { value: 'admin', label: translate('Administrator organizacji') },
  ];
}

/**
 * Nobody can demote or lock out themselves from the list.
 */
export function isManageable({ id, role }: OrganizationMember, myId: string): boolean {
  return id !== myId && role !== 'owner' && role !== 'platform';
}
