import {
  type AttendanceStatus,
  attendanceStatusLabels,
  type CheckinAnswer,
  type CheckinCode,
  type ClassOccurrence,
} from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { translate } from '../../../ui/translation';

const margin = 30 * 60_000;

/** Codes count from half an hour before a class until half an hour after it. Unreadable times never hold anybody up. */
export function isWithinCheckinWindow({ start, end }: Pick<ClassOccurrence, 'start' | 'end'>, now: number): boolean {
  const opens = Date.parse(start) - margin;
  const closes = Date.parse(end) + margin;
  return Number.isNaN(opens) || Number.isNaN(closes) || (now >= opens && now <= closes);
}

export function checkinStatusLabel(status: AttendanceStatus | null | undefined): string {
  return translate(entryOf(attendanceStatusLabels, status) ?? attendanceStatusLabels.present);
}

/** What the person at the door reads after a code was accepted. */
export function checkinMessage({ participant, status, already, changed_from }: CheckinAnswer): string {
  const name = participant?.name ?? '';
  if (changed_from) {
    return translate('{0} — zmieniono z „{1}” na „Obecny”', name, checkinStatusLabel(changed_from));
  }
  if (already && status !== 'present') {
    return translate('{0} — obecność była już zapisana ({1})', name, checkinStatusLabel(status));
  }
  return translate(already ? '{0} — obecność była już potwierdzona' : '{0} — obecność potwierdzona', name);
}

/** The latest eight people, each once. */
export function withCheckin(recent: CheckinAnswer[], answer: CheckinAnswer): CheckinAnswer[] {
  const others = recent.filter(({ participant }) => participant?.id !== answer.participant?.id);
  return [answer, ...others].slice(0, 8);
}

/** Eight digits in two groups; any other code as it is. */
export function groupedCode(code: string): string {
  return /^\d{8}$/.test(code) ? `${code.slice(0, 4)} ${code.slice(4)}` : code;
}

/** Milliseconds until the next code is fetched. */
export function nextCodeDelay({ refresh_in, period }: Pick<CheckinCode, 'refresh_in' | 'period'>): number {
  return Math.max(1000, (refresh_in || period || 30) * 1000 + 300);
}

/** Milliseconds until a failed fetch is tried again; null where trying again cannot help. */
export function codeRetryDelay(code: string, status: number, failures: number): number | null {
  if (code === 'OFFLINE') return Math.min(30_000, 2000 * 2 ** Math.min(failures, 4));
  if (!status || status >= 500 || status === 429) return Math.min(30_000, 3000 * 2 ** Math.min(failures, 3));
  return null;
}
