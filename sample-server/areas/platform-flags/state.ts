/*
 * Defines the flags and keeps their values for the whole platform. A value has no entry until it
 * is first set, and the order of `flags` is the order in which they are listed.
 */
import type { FlagValue } from '../../../src/panel/operator/flags/api';
import { platformState } from '../../world';

export const flags = [
  {
    key: 'online_payments',
    label: 'Płatności online',
    description: 'Rodziny opłacają należności u operatora płatności.',
    default_enabled: true,
  },
  {
    key: 'ai_assistant',
    label: 'Asystent AI',
    description: 'Asystent przygotowuje odpowiedzi i treści do zatwierdzenia.',
    default_enabled: false,
  },
  {
    key: 'sms_delivery',
    label: 'Wysyłka SMS',
    description: 'Pilne powiadomienia wychodzą także jako SMS.',
    default_enabled: false,
  },
];

/** A value that was cleared stays, with its version. */
export const flagValuesOf = platformState<Record<string, { enabled: FlagValue; version: number }>>(() => ({}));

/**
 * Reads and writes must both build their keys here to meet, for example `sms_delivery global` for
 * the value without an organization.
 */
export const valueKey = (flag: string, tenantId: string | null) => `${flag} ${tenantId ?? 'global'}`;
