/*
 * Defines the editable form of a process and the pure functions that change it and turn it back
 * into a rule. None of them alters its input; they return new lists and objects.
 */
import { readGrosze } from '../../../../core/money';
import type { WorkflowAction, WorkflowCondition, WorkflowRule } from '../api';

export type ActionDraft = Omit<WorkflowAction, 'due_days'> & { due_days: number | string };

/**
 * A process while it is edited. Numbers that are being typed are texts; what nobody touched stays exactly as it was
 * stored, since only the stored content can be published.
 */
export type WorkflowDraft = Omit<WorkflowRule, 'actions'> & { actions: ActionDraft[] };

export const comparesSizes = ({ operator }: WorkflowCondition) =>
  operator === 'greater_than' || operator === 'less_than';

/**
 * Drops the value for "exists". For a size comparison, text that is not a number is cleared: 'abc'
 * becomes '', while amount keeps '149,00' because conditionOf can read it.
 */
export function withOperator({ value, ...condition }: WorkflowCondition, operator: string): WorkflowCondition {
  if (operator === 'exists') return { ...condition, operator };
  const next = { ...condition, operator, value: String(value ?? '') };
  const isKept = !comparesSizes(next) || next.field === 'amount' || !Number.isNaN(Number(next.value));
  return isKept ? next : { ...next, value: '' };
}

/**
 * Amount texts become grosze: '149,00' is sent as 14900 under "greater_than" and as the text
 * '14950' for '149,5' under "equals". Values that are already numbers are not converted again.
 */
function conditionOf(draft: WorkflowCondition): WorkflowCondition {
  const { field, value } = draft;
  const grosze = field === 'amount' && typeof value === 'string' ? readGrosze(value) : null;
  if (comparesSizes(draft)) return { ...draft, value: grosze ?? Number(value) };
  return grosze === null ? draft : { ...draft, value: String(grosze) };
}

export function ruleOf(draft: WorkflowDraft): WorkflowRule {
  return {
    ...draft,
    conditions: draft.conditions.map(conditionOf),
    actions: draft.actions.map((action) => ({ ...action, due_days: Number(action.due_days) })),
  };
}

export const replaced = <T>(list: readonly T[], place: number, entry: T) =>
  list.map((old, index) => (index === place ? entry : old));

export const without = <T>(list: readonly T[], place: number) => list.filter((_, index) => index !== place);

/**
 * Needs a place of at least 1. Both entries are read from the original list: for ['a', 'b', 'c']
 * and 2, the steps are a, c, c and then a, c, b.
 */
export const movedUp = <T>(list: readonly T[], place: number) =>
  replaced(replaced(list, place - 1, list[place] as T), place, list[place - 1] as T);
