/*
 * Turns the unchecked body of a create or an update into the fields of a work item, refusing
 * values that do not fit. checkedFields handles the fields by kind, and checkedAssignee handles
 * the person apart, since that depends on who is asking.
 */
import type { ChecklistStep, WorkItemKind } from '../../../src/core/records';
import type { WorkItemFields } from '../../../src/panel/work/api';
import { type Call, invalid, refuseValue, type Sent } from '../../http';
import { dayField, textField } from '../../records';
import { assignable } from './access';
import { stages } from './state';

const mostSteps = 20;

/**
 * An empty value becomes the first choice, so the order of each list matters: a missing priority
 * turns into normal, a missing status into the first stage of its kind.
 */
function choice(value: unknown, field: string, choices: readonly string[]): string {
  if (!value) return choices[0] as string;
  return choices.find((known) => known === value) ?? invalid(field, 'Wybierz jedną z możliwości.');
}

/**
 * Anything but an array counts as an empty list. Too many steps are refused rather than cut, and
 * done must be a real true: the text "true" gives false.
 */
function checklist(value: unknown): ChecklistStep[] {
  const steps: Sent<ChecklistStep>[] = Array.isArray(value) ? value : [];
  if (steps.length > mostSteps) refuseValue('checklist', 'Lista może mieć najwyżej 20 kroków.');
  return steps.map((step) => ({
    id: textField(step?.id, 'checklist', 1, 100),
    text: textField(step.text, 'checklist', 1, 250),
    done: step.done === true,
  }));
}

/** An item as it would be after a write, checked as a whole. */
export function checkedFields(kind: WorkItemKind, sent: Sent<WorkItemFields>): WorkItemFields {
  const optional = (field: keyof WorkItemFields, most: number) => textField(sent[field], field, 0, most);
  const status = choice(sent.status, 'status', stages[kind]);
  // The closing text must have at least one character when the item is closed, and may be empty in
  // any other status.
  const closing = (field: 'closure_reason' | 'resolution') =>
    textField(sent[field], field, status === 'closed' ? 1 : 0, 250);
  const common = { name: textField(sent.name, 'name', 1, 250), status };

  if (kind === 'leads') {
    const email = optional('email', 250);
    if (!/^[^\s@]+@[^\s@]+$/.test(email)) invalid('email', 'Podaj poprawny adres e-mail.');
    const follow_up = optional('follow_up', 40);
    // An empty follow_up passes and means that no next contact is planned.
    if (follow_up && Number.isNaN(Date.parse(follow_up))) invalid('follow_up', 'Wybierz datę i godzinę.');
    return {
      ...common,
      email,
      follow_up,
      phone: optional('phone', 30),
      message: optional('message', 10_000),
      source: choice(sent.source, 'source', ['manual', 'website', 'referral', 'phone']),
      closure_reason: closing('closure_reason'),
    };
  }
  const described = {
    ...common,
    description: optional('description', 10_000),
    priority: choice(sent.priority, 'priority', ['normal', 'low', 'high']),
  };
  if (kind === 'tasks') {
    return { ...described, due: sent.due ? dayField(sent.due, 'due') : null, checklist: checklist(sent.checklist) };
  }
  const category = choice(sent.category, 'category', ['general', 'schedule', 'payment', 'technical']);
  return { ...described, category, resolution: closing('resolution') };
}

/** Nobody, one of the members, or whoever has the item now. */
export function checkedAssignee(call: Call, kind: WorkItemKind, sent: unknown, present?: string | null): string {
  // A field that was not sent keeps the present assignee, while null or an empty text clears it
  // through the first choice. The present one is listed as well, so an item can be saved even if
  // its assignee is no longer assignable.
  if (sent === undefined) return present ?? '';
  return choice(sent, 'assignee_id', ['', present ?? '', ...assignable(call, kind).map(({ id }) => id)]);
}
