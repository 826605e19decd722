/*
 * Talks to the server about days off and public holidays. Most functions only build a path and a
 * body, while changes to an existing entry go through `apiChange` with the entry's `version` and a
 * way to load the list again.
 */
import { apiChange, apiPath, apiRequest, withQuery } from '../../../core/api';
import type { Closure, ClosureList, PublicHoliday } from '../../../core/records';
import { addDays, warsawToday } from '../../../core/time';

/**
 * What a person can set; `id` and `version` are taken from the entry itself.
 */
type ClosureTerms = Pick<Closure, 'name' | 'kind' | 'start_day' | 'end_day' | 'branch_id' | 'note'>;

/** The days off between two days, or with `archived` the removed ones. */
export function loadClosureList(from: string, to: string, archived = false): Promise<Partial<ClosureList>> {
  return apiRequest(withQuery('/closures', { from, to, archived: archived ? 1 : '' }));
}

/** Those that can be looked after now: of the last month and the next year. */
export function loadManagedClosures(archived: boolean): Promise<Partial<ClosureList>> {
  const today = warsawToday();
  return loadClosureList(addDays(today, -31), addDays(today, 430), archived);
}

export function createClosure(terms: ClosureTerms): Promise<unknown> {
  return apiRequest('/closures', terms);
}

export function updateClosure({ id, version }: Closure, terms: ClosureTerms): Promise<unknown> {
  // An entry that is being edited stands among those not removed.
  const load = () => loadManagedClosures(false);
  return apiChange(apiPath`/closures/${id}`, { ...terms, version }, load, { method: 'PATCH' });
}

export function archiveClosure({ id, version }: Closure, archived: boolean): Promise<unknown> {
  // Reads the list where the entry stands after the change: the removed ones after archiving, the
  // current ones after restoring.
  const load = () => loadManagedClosures(archived);
  return apiChange(apiPath`/closures/${id}/archive`, { version, archived }, load);
}

export function loadHolidays(year: number): Promise<{ items?: PublicHoliday[] }> {
  return apiRequest(withQuery('/closures/holidays', { year }));
}

export function importHolidays(year: number, days: string[]): Promise<{ added?: number }> {
  return apiRequest('/closures/holidays', { year, days });
}
