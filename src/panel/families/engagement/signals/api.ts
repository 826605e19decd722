import { apiRequest, withQuery } from '../../../../core/api';

/** One participant in one group. */
export interface SignalSubject {
  participant_id: string;
  group_id: string;
}

export interface AttendanceSignal extends SignalSubject {
  key: string;
  participant_name: string;
  group_name: string;
  status: 'open' | 'handled';
  /** It was handled, and new absences have followed. */
  reopened?: boolean;
  message: string;
  last_absence_at?: string | null;
  handled_by_name?: string | null;
  handled_note?: string | null;
  task_id?: string | null;
}

export interface SignalList {
  items?: AttendanceSignal[] | null;
}

export interface SignalAnswer {
  note: string;
  /** For a task, and only when a person is chosen: the id of their account. */
  assignee_id?: string;
}

export function loadSignals(includeHandled: boolean): Promise<SignalList> {
  return apiRequest(withQuery('/engagement/attendance-signals', { include_handled: includeHandled && 1 }));
}

export function createContactTask(
  { participant_id, group_id }: SignalSubject,
  answer: SignalAnswer,
): Promise<{ already?: boolean }> {
  return apiRequest('/engagement/attendance-signals/task', { participant_id, group_id, ...answer });
}

export function markHandled({ participant_id, group_id }: SignalSubject, { note }: SignalAnswer): Promise<unknown> {
  return apiRequest('/engagement/attendance-signals/handle', { participant_id, group_id, note });
}
