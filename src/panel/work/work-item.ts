/*
 * Holds the rules that boards and overview share about work items: when one is finished or
 * overdue, how its deadline reads, whose it is and which items a filter keeps. The functions are
 * given the current time and the members instead of fetching them, so one pass over a list judges
 * all items by the same moment.
 */
import type { WorkItem, WorkItemKind } from '../../core/records';
import { includesText } from '../../core/search';
import { formatDayKey, formatTerm, warsawToday } from '../../core/time';
import { translate } from '../../ui/translation';
import type { WorkMember } from './api';

/**
 * One test serves all kinds, since no kind uses these stage names for open work.
 */
export const isFinished = ({ status }: WorkItem) => status === 'won' || status === 'done' || status === 'closed';

/** A day or an instant, on Warsaw time. */
export function deadlineText(deadline: string | null | undefined): string {
  if (!deadline) return translate('Bez terminu');
  // A plain day such as 2026-03-10 has exactly ten characters; anything longer is treated as an
  // instant and shown with its time.
  return deadline.length === 10 ? formatDayKey(deadline) : formatTerm(deadline);
}

export function isWorkItemOverdue(kind: WorkItemKind, item: WorkItem, now: number): boolean {
  if (isFinished(item)) return false;
  // Days in year-month-day form sort as text in calendar order. At 23:30 UTC on 10 March 2026 it
  // is already the 11th in Warsaw, so a task due 2026-03-10 is late and one due 2026-03-11 is not.
  if (kind === 'tasks') return !!item.due && item.due < warsawToday(now);
  // A support item has a deadline only until its first response; after that this is false and the
  // item cannot be overdue.
  const deadline = kind === 'leads' ? item.follow_up : !item.first_response_at && item.first_response_due_at;
  return !!deadline && Date.parse(deadline) < now;
}

export const memberName = (members: readonly WorkMember[], { assignee_id }: WorkItem) =>
  members.find(({ id }) => id === assignee_id)?.name;

/** Whoever has an item and is no member has left. Those who are not told the members read `otherwise`. */
export const strangerText = (members: readonly WorkMember[], otherwise: string) =>
  members.length > 0 ? translate('Osoba bez dostępu') : otherwise;

export interface WorkFilter {
  /** "" for all stages. */
  stage: string;
  search: string;
  mine: boolean;
  overdue: boolean;
}

export const noFilter: WorkFilter = { stage: '', search: '', mine: false, overdue: false };

export function filterWorkItems(
  items: readonly WorkItem[],
  { stage, search, mine, overdue }: WorkFilter,
  { kind, userId, now }: { kind: WorkItemKind; userId: string; now: number },
): WorkItem[] {
  // A criterion that is empty or false lets everything through, and the others must all hold.
  // Joining the fields turns null and undefined into empty text.
  return items.filter(
    (item) =>
      (!stage || item.status === stage) &&
      (!mine || item.assignee_id === userId) &&
      (!overdue || isWorkItemOverdue(kind, item, now)) &&
      (!search || includesText([item.name, item.email, item.description, item.message].join(' '), search)),
  );
}
