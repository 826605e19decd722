import { apiPath, apiRequest, withQuery } from '../../../core/api';
import type { Closure, ClosureKind, ClosureList, PublicHoliday } from '../../../core/records';

interface ClosureTerms {
  name: string;
  kind: ClosureKind;
  start_day: string;
  end_day: string;
  /** Null closes the whole organization. */
  branch_id: string | null;
  note: string;
}

/** The days off between two days, or with `archived` the removed ones. */
export function loadClosureList(from: string, to: string, archived = false): Promise<Partial<ClosureList>> {
  return apiRequest(withQuery('/closures', { from, to, archived: archived ? 1 : '' }));
}

export function createClosure(terms: ClosureTerms): Promise<unknown> {
  return apiRequest('/closures', terms);
}

export function updateClosure({ id, version }: Closure, terms: ClosureTerms): Promise<unknown> {
  return apiRequest(apiPath`/closures/${id}`, { ...terms, version }, 'PATCH');
}

export function archiveClosure({ id, version }: Closure, archived: boolean): Promise<unknown> {
  return apiRequest(apiPath`/closures/${id}/archive`, { version, archived });
}

export function loadHolidays(year: number): Promise<{ items?: PublicHoliday[] }> {
  return apiRequest(withQuery('/closures/holidays', { year }));
}

export function importHolidays(year: number, days: string[]): Promise<{ added?: number }> {
  return apiRequest('/closures/holidays', { year, days });
}
