import type { Method } from './api/request';
import type { SaveResult } from './records';

/** What the panel's frame hands to its screens beside the signed-in person and the shared data set. */

/**
 * The frame's write: calls the server (a body makes it a POST), tells the outcome in the panel's toast, and returns
 * only after the shared data set has been loaded again. Fails with the call's own error. `apiChange` sends it by itself.
 */
export type Act = <T = { message?: string }>(
  path: string,
  body?: unknown,
  method?: Method,
  send?: () => Promise<T>,
) => Promise<T>;

/**
 * Like `act`, for a list of attendance that is being saved, which tells the outcome itself: nobody waits for the shared
 * data, and what the phone keeps for later loads nothing.
 */
export type WriteAttendance = (saving: Promise<SaveResult>) => Promise<SaveResult>;

/** Leaves the organization's panel by the given call, once nothing unsaved minds. When that fails, its words are told. */
export type Depart = (go: () => Promise<void>) => void;

/** Loads the shared data set again; never fails. */
export type Reload = () => Promise<void>;

/** The kinds of records that the generic list and editor know. */
export type ResourceKind =
  | 'participants'
  | 'groups'
  | 'programs'
  | 'branches'
  | 'rooms'
  | 'staff'
  | 'invoices'
  | 'documents'
  | 'skills'
  | 'tasks'
  | 'events'
  | 'products'
  | 'leads'
  | 'support'
  | 'lesson_plans'
  | 'availability'
  | 'workflows'
  | 'sites';

/** Opens the editor: for a new record (a row without `id` prefills it) or for an existing one. */
export type Edit = (kind: ResourceKind | 'occurrences', row?: object) => void;

export type Navigate = (path: string, options?: { replace?: boolean }) => void;
