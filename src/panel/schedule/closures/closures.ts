import { errorText, fieldErrors } from '../../../core/api';
import type { BootstrapData, Branch, Closure, ClosureKind } from '../../../core/records';
import { appointmentOccurrences, dataIndex } from '../../../core/records';
import { daysBetween, formatDayKey, formatDayRange, startOfDay, warsawDayKey } from '../../../core/time';
import type { Tone } from '../../../ui';
import { text, translate } from '../../../ui/translation';

export const closureKindLabels = {
  holiday: text('Święto'),
  break: text('Przerwa'),
  closed: text('Placówka zamknięta'),
  other: text('Dzień wolny'),
} satisfies Record<ClosureKind, string>;

export const closureKindTones = {
  holiday: 'pink',
  break: 'blue',
  closed: 'gold',
  other: 'purple',
} satisfies Record<ClosureKind, Tone>;

/** The kind as the tables above know it: a kind that a newer server adds counts as a plain day off. */
export function knownKind(kind: string): ClosureKind {
  return Object.hasOwn(closureKindLabels, kind) ? (kind as ClosureKind) : 'other';
}

export function closuresOnDay(closures: readonly Closure[], day: string): Closure[] {
  return closures.filter(({ start_day, end_day }) => start_day <= day && day <= end_day);
}

/** The name of a day off; one of a single branch says whose it is. */
export function closureLabel(closure: Closure, branches: readonly Branch[] = []): string {
  return closure.branch_id ? `${closure.name} · ${branchName(closure.branch_id, branches)}` : closure.name;
}

export function branchName(id: string, branches: readonly Branch[]): string {
  return branches.find((branch) => branch.id === id)?.name ?? translate('jedna placówka');
}

export function formatClosureRange(from: string, to: string): string {
  return from === to
    ? formatDayKey(from, { weekday: 'short', day: 'numeric', month: 'long', year: 'numeric' })
    : formatDayRange(from, to);
}

/** The message of a refused plan, with what the server says about the first field. */
export function plannerErrorText(error: unknown, fallback: string): string {
  const [field] = Object.values(fieldErrors(error));
  const message = errorText(error, fallback);
  return field ? `${message}: ${field}` : message;
}

export interface ClosureFields {
  name: string;
  kind: ClosureKind;
  from: string;
  /** Empty for a single day. */
  to: string;
  /** Empty for the whole organization. */
  branch: string;
  note: string;
}

/** Why the form cannot be sent, or "". */
export function closureFieldsError({ name, from, to }: ClosureFields): string {
  if (name.trim().length < 2) return translate('Wpisz nazwę (co najmniej 2 znaki).');
  if (!from) return translate('Wybierz pierwszy dzień.');
  const length = daysBetween(from, to || from);
  if (length < 0) return translate('Koniec przerwy nie może być przed jej początkiem.');
  if (length > 120) {
    return translate('Jeden wpis może obejmować najwyżej 120 dni. Dłuższą przerwę podziel na części.');
  }
  return '';
}

/** Counts the classes still planned in a day off; the classes are gone through once for all rows of the list. */
export function plannedClassesCounter(data: BootstrapData, today: string): (closure: Closure) => number {
  const { rooms } = dataIndex(data);
  const planned: { day: string; branch: string | undefined }[] = [];
  const from = startOfDay(today);
  for (const { status, start, room_id } of [...(data.occurrences ?? []), ...appointmentOccurrences(data)]) {
    if (status !== 'scheduled' || !(Date.parse(start) >= from)) continue;
    planned.push({ day: warsawDayKey(start), branch: rooms.get(room_id ?? '')?.branch_id });
  }
  return ({ start_day, end_day, branch_id }) =>
    planned.filter(({ day, branch }) => start_day <= day && day <= end_day && (!branch_id || branch === branch_id))
      .length;
}

/** Which days off the dialog lists. */
export type ClosuresView = 'active' | 'removed';
