/*
 * Checks what a client sends as a workflow rule, gives it one fixed shape, and decides whether an
 * event's payload meets it. definitionOf builds that shape through list, conditionOf and actionOf,
 * which refuse bad input; fingerprintOf and matches work on the result.
 */
import { createHash } from 'node:crypto';
import type { WorkflowAction, WorkflowCondition, WorkflowDefinition } from '../../../src/panel/insight/workflows/api';
import { refuseValue, type Sent } from '../../http';
import { numberField, textField } from '../../records';

export type Payload = Record<string, unknown>;

/**
 * Equality compares the found value as text, so the payload's `true` equals 'true', and a missing
 * field counts as ''. `exists` accepts 0 and false. The last two compare as numbers; a missing
 * field becomes NaN and fails both.
 */
const comparisons = new Map<unknown, (found: unknown, value: unknown) => boolean>([
  ['equals', (found, value) => String(found ?? '') === value],
  ['not_equals', (found, value) => String(found ?? '') !== value],
  ['exists', (found) => (found ?? '') !== ''],
  ['greater_than', (found, value) => Number(found) > Number(value)],
  ['less_than', (found, value) => Number(found) < Number(value)],
]);
const actionTypes: unknown[] = ['create_task', 'notify_staff', 'notify_guardian', 'request_decision'];

function list<Entry>(value: unknown, field: string, least: number, most: number): Sent<Entry>[] {
  // A null entry becomes an empty object, so that the field checks refuse it instead of the
  // destructuring throwing.
  if (Array.isArray(value) && value.length >= least && value.length <= most) return value.map((entry) => entry ?? {});
  return refuseValue(field, 'Proces może mieć do 12 warunków i od 1 do 8 akcji.');
}

function conditionOf({ field, operator, value }: Sent<WorkflowCondition>): WorkflowCondition {
  if (!comparisons.has(operator)) refuseValue('conditions', 'Wybierz jedną z możliwości.');
  const condition = { field: textField(field, 'conditions', 1, 50), operator: String(operator) };
  // The value is dropped, so one that was sent along can't alter the fingerprint.
  if (operator === 'exists') return condition;
  return { ...condition, value: typeof value === 'number' ? value : String(value ?? '') };
}

function actionOf({ type, title, message, due_days, priority }: Sent<WorkflowAction>): WorkflowAction {
  if (!actionTypes.includes(type)) refuseValue('actions', 'Wybierz jedną z możliwości.');
  if (!String(title ?? '').trim()) refuseValue('actions', 'Każda akcja musi mieć tytuł.');
  return {
    type: String(type),
    title: textField(title, 'actions', 1, 250),
    message: textField(message, 'actions', 0, 2000),
    due_days: numberField(due_days, 'actions', 0, 90),
    priority: textField(priority, 'actions', 1, 20),
  };
}

/** The content of a rule, checked and in one fixed order, without its identity and its versions. */
export function definitionOf(sent: Sent<WorkflowDefinition>): WorkflowDefinition {
  // JSON keeps the order in which keys are written, so equal content must be built in equal order
  // to get an equal fingerprint. Only a literal `true` enables a rule.
  return {
    name: textField(sent.name, 'name', 1, 150),
    event: textField(sent.event, 'event', 1, 50),
    match: sent.match === 'any' ? 'any' : 'all',
    conditions: list<WorkflowCondition>(sent.conditions, 'conditions', 0, 12).map(conditionOf),
    actions: list<WorkflowAction>(sent.actions, 'actions', 1, 8).map(actionOf),
    enabled: sent.enabled === true,
  };
}

export const fingerprintOf = (definition: WorkflowDefinition) =>
  createHash('sha256').update(JSON.stringify(definition)).digest('hex');

export function matches({ match, conditions }: WorkflowDefinition, payload: Payload): boolean {
  const holds = ({ field, operator, value }: WorkflowCondition) => !!comparisons.get(operator)?.(payload[field], value);
  // `some` on an empty list is false, so a rule without conditions goes to `every`, which is true
  // for it even when `match` is 'any'.
  return match === 'any' && conditions.length > 0 ? conditions.some(holds) : conditions.every(holds);
}
