/*
 * Looks a role up in a fixed table of Polish labels and falls back to the role's own text when
 * entryOf finds nothing.
 */
import { entryOf } from '../../../core/tables';
import { text } from '../../translation';

const labels: Readonly<Record<string, string>> = {
  owner: text('Właściciel'),
  admin: text('Administrator'),
  manager: text('Kierownik'),
  reception: text('Recepcja'),
  instructor: text('Prowadzący'),
  parent: text('Rodzic / uczestnik'),
  platform: text('Administrator platformy'),
};

/** The Polish label of a role; callers translate it. */
export function roleLabel(role: string): string {
  return entryOf(labels, role) ?? role;
}
