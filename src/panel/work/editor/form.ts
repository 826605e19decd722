/*
 * Turns a work item into the editor's form values and turns those values back into the fields that
 * are saved. formOf fills a value for each input from a stored item, or from defaults when the
 * item is new; fieldsOf later picks out just the fields that belong to the given kind. The
 * follow-up time is shown in the device's time and converted back to UTC on the way out, and the
 * checklist travels as plain text with one step per line.
 */
import type { ChecklistStep, WorkItem, WorkItemKind } from '../../../core/records';
import { deviceDateTimeInput, deviceDateTimeToUtc, warsawToday } from '../../../core/time';
import type { WorkItemFields } from '../api';
import { workStages } from '../kinds';

/** The editor's fields as they are typed. */
export function formOf(kind: WorkItemKind, item: Partial<WorkItem> = {}) {
  // A fallback after || also replaces an empty string, so a choice such as status or priority
  // starts on a real option; ?? replaces only null and undefined, so free text stays as stored.
  return {
    name: item.name ?? '',
    status: item.status || (Object.keys(workStages[kind])[0] as string),
    assignee_id: item.assignee_id ?? '',
    email: item.email ?? '',
    phone: item.phone ?? '',
    message: item.message ?? '',
    source: item.source || 'manual',
    follow_up: deviceDateTimeInput(item.follow_up),
    closure_reason: item.closure_reason ?? '',
    description: item.description ?? '',
    priority: item.priority || 'normal',
    category: item.category || 'general',
    resolution: item.resolution ?? '',
    due: item.due || warsawToday(),
    steps: (item.checklist ?? []).map(({ text }) => text).join('\n'),
  };
}

export type WorkItemForm = ReturnType<typeof formOf>;

/** Steps are matched by their place: one that is reworded or pushed down loses its tick. */
function checklistOf(steps: string, stored: readonly ChecklistStep[]): ChecklistStep[] {
  // Blank lines go before the places are counted, so an empty line between two steps shifts
  // nothing.
  return steps
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .map((text, place) => {
      // With A and B stored as ticked, typing X above them gives X the id of A, A the id of B, and
      // B the new id step-2, all three without a tick.
      const old = stored[place];
      return { id: old?.id ?? `step-${place}`, text, done: old?.text === text && old.done };
    });
}

export function fieldsOf(kind: WorkItemKind, form: WorkItemForm, item?: WorkItem): WorkItemFields {
  // The form holds values for all kinds at once, so each case below must name what it sends; a new
  // item has no stored checklist, and its steps start without ticks.
  const { name, status, assignee_id, email, phone, message, source, closure_reason, description, priority } = form;
  const common = { name, status, assignee_id };
  switch (kind) {
    case 'leads':
      return {
        ...common,
        email,
        phone,
        message,
        source,
        follow_up: deviceDateTimeToUtc(form.follow_up),
        closure_reason,
      };
    case 'support':
      return { ...common, description, priority, category: form.category, resolution: form.resolution };
    case 'tasks':
      return {
        ...common,
        description,
        priority,
        due: form.due,
        checklist: checklistOf(form.steps, item?.checklist ?? []),
      };
  }
}
