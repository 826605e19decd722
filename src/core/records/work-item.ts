import type { ServerRecord } from './record';

export type WorkItemKind = 'leads' | 'support' | 'tasks';

export interface ChecklistStep {
  id: string;
  text: string;
  done: boolean;
}

/** A contact, a ticket or a task. Each kind has only its own fields. */
export interface WorkItem extends ServerRecord {
  name: string;
  /** A stage of its kind. */
  status?: string | null;
  assignee_id?: string | null;

  // Contacts
  email?: string | null;
  phone?: string | null;
  message?: string | null;
  source?: string | null;
  /** The instant of the next planned contact. */
  follow_up?: string | null;
  closure_reason?: string | null;
  converted_at?: string | null;

  // Tickets and tasks
  description?: string | null;
  priority?: string | null;

  // Tickets
  category?: string | null;
  resolution?: string | null;
  first_response_due_at?: string | null;
  first_response_at?: string | null;

  // Tasks
  /** `YYYY-MM-DD`. */
  due?: string | null;
  checklist?: ChecklistStep[] | null;
  /** The panel path of the case that it came from. */
  source_path?: string | null;
}
