import { apiChange, apiPath, apiQuestion, apiRequest } from '../../../core/api';
import type { Items, ServerRecord } from '../../../core/records';

export type DomainEventName =
  | 'participant.enrolled'
  | 'enrollment.cancelled'
  | 'enrollment.transferred'
  | 'absence.reported'
  | 'payment.confirmed'
  | 'payment.failed'
  | 'payment.refunded'
  | 'invoice.issued'
  | 'class.changed'
  | 'class.cancelled'
  | 'attendance.recorded'
  | 'announcement.published'
  | 'order.created'
  | 'order.paid'
  | 'order.changed'
  | 'order.return_requested'
  | 'document.needs_acceptance'
  | 'support.ticket_created'
  | 'schedule.daily';

export type WorkflowActionType = 'create_task' | 'notify_staff' | 'notify_guardian' | 'request_decision';

export interface WorkflowCondition {
  field: string;
  operator: string;
  /** A number for a comparison of sizes, none for "exists", otherwise a text. */
  value?: string | number | null;
}

export interface WorkflowAction {
  /** A `WorkflowActionType`, or one that a newer server knows. */
  type: string;
  title: string;
  message: string;
  due_days: number;
  priority: string;
}

/** What a process does; a check's fingerprint is of this alone. */
export interface WorkflowDefinition {
  name: string;
  /** A `DomainEventName`, or one that a newer server knows. */
  event: string;
  match: 'all' | 'any';
  conditions: WorkflowCondition[];
  actions: WorkflowAction[];
  enabled: boolean;
}

export interface WorkflowRule extends WorkflowDefinition {
  /** None before the first save. */
  id?: string;
  /** Of the stored draft; 0 before the first save. */
  version: number;
  published_version?: number | null;
  paused?: boolean;
  /** Of the pause state. */
  control_version?: number;
}

export type StoredWorkflow = WorkflowRule & { id: string };

export interface WorkflowRun extends ServerRecord {
  workflow_id: string;
  created_at: string;
  /** Anything but "completed" means that the conditions did not hold. */
  status: string;
  detail?: { effects?: unknown[] | null } | null;
}

export interface Studio {
  items: StoredWorkflow[];
  runs: WorkflowRun[];
  /** What the server really emits for this organization. */
  events?: string[] | null;
  fields?: string[] | null;
}

export type WorkflowSave = WorkflowRule & { expected_version: number };

export interface WorkflowTrial {
  definition: WorkflowSave;
  payload: unknown;
}

export interface WorkflowCheck {
  matched: boolean;
  actions: WorkflowAction[];
  fingerprint: string;
}

export interface WorkflowPublication {
  expected_version: number;
  fingerprint: string;
  confirm: true;
}

export interface WorkflowControl {
  paused: boolean;
  expected_version?: number;
}

export interface PublishedWorkflow {
  version: number;
  created_at: string;
  definition: WorkflowDefinition;
}

export async function loadStudio(): Promise<Studio> {
  const studio = await apiRequest<Studio>('/workflow-studio');
  return { ...studio, items: studio.items ?? [], runs: studio.runs ?? [] };
}

async function loadWorkflow(wanted: string): Promise<StoredWorkflow | undefined> {
  return (await loadStudio()).items.find(({ id }) => id === wanted);
}

export function saveWorkflow(rule: WorkflowRule): Promise<StoredWorkflow> {
  const { id, version, name, event, match, conditions, actions, enabled } = rule;
  const body: WorkflowSave = { ...rule, expected_version: version };
  if (!id) return apiRequest('/workflow-studio', body);
  const leaves: WorkflowDefinition = { name, event, match, conditions, actions, enabled };
  return apiChange(apiPath`/workflow-studio/${id}`, body, () => loadWorkflow(id), { leaves });
}

export function checkWorkflow(rule: WorkflowRule, payload: unknown): Promise<WorkflowCheck> {
  const trial: WorkflowTrial = { definition: { ...rule, expected_version: 0 }, payload };
  return apiQuestion('/workflow-studio/preview', trial);
}

export function publishWorkflow(rule: WorkflowRule, { fingerprint }: WorkflowCheck): Promise<unknown> {
  const { id = '', version, published_version } = rule;
  const publication: WorkflowPublication = { expected_version: version, fingerprint, confirm: true };
  // Of a version that was live before, this proves nothing: it is refused for changes that were never saved.
  const leaves = published_version === version ? {} : { published_version: version };
  return apiChange(apiPath`/workflow-studio/${id}/publish`, publication, () => loadWorkflow(id), { leaves });
}

export function pauseWorkflow({ id, control_version }: StoredWorkflow, paused: boolean): Promise<unknown> {
  const control: WorkflowControl = { paused, expected_version: control_version };
  const load = async () => {
    const rule = await loadWorkflow(id);
    return rule && { ...rule, version: rule.control_version };
  };
  return apiChange(apiPath`/workflow-studio/${id}/control`, control, load);
}

export function loadWorkflowHistory({ id }: StoredWorkflow): Promise<Items<PublishedWorkflow>> {
  return apiRequest(apiPath`/workflow-studio/${id}/history`);
}
