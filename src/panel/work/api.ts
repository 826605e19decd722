import { apiChange, apiCreation, apiPath, apiRequest, isConflict, isHeld } from '../../core/api';
import type { Figure } from '../../core/numbers';
import type { ChecklistStep, WorkItem, WorkItemKind } from '../../core/records';

export interface WorkMember {
  id: string;
  name: string;
}

export interface WorkBoard {
  items: WorkItem[];
  /** To whom items of this kind may be assigned. */
  members?: WorkMember[] | null;
  /** The person may create, edit and assign any item of this kind. */
  managed: boolean;
}

export interface WorkItemEvent {
  id: string;
  event: string;
  actor_name?: string | null;
  created_at: string;
  internal?: boolean;
  /** What was written; for "updated" a `WorkItemUpdate` as JSON. */
  body?: string | null;
}

/** Pairs of the old and the new value. */
export interface WorkItemUpdate {
  status: [string, string];
  assignee: [string, string];
  resolution?: string;
}

export interface WorkItemWithHistory {
  item: WorkItem;
  events?: WorkItemEvent[] | null;
}

/** What the editor sets. */
export type WorkItemFields = Omit<
  WorkItem,
  'id' | 'version' | 'aliases' | 'converted_at' | 'first_response_due_at' | 'first_response_at' | 'source_path'
>;

export interface Conversion {
  participant_id: string;
  group_id: string;
}

export interface Reply {
  body: string;
  internal: boolean;
}

export interface Reopening {
  reason: string;
}

/** A write, told before it is sent, so that its request key can be chosen by what it is. */
export interface WorkChange {
  method: 'POST' | 'PATCH';
  path: string;
  content: Partial<WorkItemFields> | Conversion | Reply | Reopening;
  /** What was ticked, of a list that is sent as a whole. */
  step?: ChecklistStep;
}

export interface ChangeGuards {
  /** Of the item as it was seen; a new one has none. */
  version?: number;
  request_key: string;
}

export interface OperationsAlert {
  key: string;
  kind: string;
  reason: string;
  name: string;
  /** The missed deadline: a day or an instant. */
  date?: string | null;
  path?: string | null;
}

export interface Operations {
  counts: { leads?: Figure; tickets?: Figure; tasks?: Figure };
  alerts: OperationsAlert[];
  method: string;
  at: string;
}

export async function loadWorkBoard(kind: WorkItemKind): Promise<WorkBoard> {
  const board = await apiRequest<WorkBoard>(apiPath`/work/${kind}`);
  return { ...board, items: board.items ?? [] };
}

export function loadWorkItem(kind: WorkItemKind, id: string): Promise<WorkItemWithHistory> {
  return apiRequest(apiPath`/work/${kind}/${id}`);
}

/** With `change`, what was typed after a lost answer still reaches the item. */
export function createWorkItem(
  kind: WorkItemKind,
  item: WorkItemFields & ChangeGuards,
  change?: (created: WorkItem) => Promise<WorkItem>,
): Promise<WorkItem> {
  const path = apiPath`/work/${kind}`;
  if (!change) return apiRequest(path, item);
  return apiCreation(path, item, {
    lasting: [],
    contentOf: ({ request_key, ...fields }) => fields,
    load: async (created: WorkItem) => (await loadWorkItem(kind, created.id)).item,
    change,
  });
}

export function edit(kind: WorkItemKind, { id }: WorkItem, content: Partial<WorkItemFields>): WorkChange {
  return { method: 'PATCH', path: apiPath`/work/${kind}/${id}`, content };
}

export function stepToggle(task: WorkItem, place: number): WorkChange {
  const toggled = (step: ChecklistStep, index: number) => (index === place ? { ...step, done: !step.done } : step);
  const checklist = task.checklist?.map(toggled);
  return { ...edit('tasks', task, { checklist }), step: checklist?.[place] };
}

/** An id only names a place in the list. One of two like steps is known by it, and one that was moved by its text. */
function holdsStep({ checklist }: WorkItem, { id, text, done }: ChecklistStep): boolean {
  const alike = checklist?.filter((step) => step.text === text) ?? [];
  return (alike.find((step) => step.id === id) ?? alike[0])?.done === done;
}

export function conversion({ id }: WorkItem, content: Conversion): WorkChange {
  return { method: 'POST', path: apiPath`/work/leads/${id}/convert`, content };
}

export function reply(kind: WorkItemKind, { id }: WorkItem, content: Reply): WorkChange {
  return { method: 'POST', path: apiPath`/work/${kind}/${id}/replies`, content };
}

export function reopening({ id }: WorkItem, reason: string): WorkChange {
  return { method: 'POST', path: apiPath`/work/support/${id}/reopen`, content: { reason } };
}

/** Only an edit promises the saved item as its answer. */
export function sendWorkChange({ method, path, content, step }: WorkChange, guards: ChangeGuards): Promise<WorkItem> {
  const body = { ...content, ...guards };
  if (method === 'POST') return apiRequest(path, body);
  const load = async () => (await apiRequest<WorkItemWithHistory>(path)).item;
  return apiChange<WorkItem>(path, body, load, { method }).catch(async (refusal: unknown) => {
    // A colleague has ticked or moved the same: it is done, and another press would take it back.
    const item = isConflict(refusal) && (await load().catch(() => undefined));
    if (item && (step ? holdsStep(item, step) : isHeld(content, item))) return item;
    throw refusal;
  });
}

export async function loadOperations(): Promise<Operations> {
  const overview = await apiRequest<Operations>('/work/overview');
  return { ...overview, counts: overview.counts ?? {}, alerts: overview.alerts ?? [] };
}

export function createAlertTask({ key }: OperationsAlert): Promise<unknown> {
  return apiRequest('/work/alert-task', { alert_key: key });
}
