/*
 * Renders the "if" part of a process as a controlled list of rows, each with a field, an operator
 * and a value. The operator and the field together choose the value's input: none for "exists",
 * money for amount, a number for a comparison of sizes, otherwise text. Changes go up as a new
 * array, and typed values remain texts until ruleOf converts them for the server. The list may be
 * empty, unlike the list of actions.
 */
import { optionsOf } from '../../../../core/labels';
import { groszeHint } from '../../../../core/money';
import { Button, IconButton, MoneyField, NumberField, SelectField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { WorkflowCondition } from '../api';
import { operators, workflowConditionFields } from '../vocabulary';
import { comparesSizes, replaced, withOperator, without } from './draft';

/**
 * Stops only the adding of rows; a longer stored list is still shown and can be shortened.
 */
const mostConditions = 12;

interface Props {
  conditions: readonly WorkflowCondition[];
  /** The fields that the server offers. */
  fields: readonly string[];
  onValue: (conditions: WorkflowCondition[]) => void;
}

export function ConditionFields({ conditions, fields, onValue }: Props) {
  return (
    <>
      {conditions.map((condition, place) => {
        // Replaces this row alone, so callers must pass the complete condition and not just the
        // changed key.
        const set = (next: WorkflowCondition) => onValue(replaced(conditions, place, next));
        // Shared by the three possible inputs. A value is required only for a size comparison,
        // because an empty text would be sent as the number 0; under "equals" an empty text is a
        // legitimate value and is sent as it is.
        const value = {
          label: translate('Wartość'),
          required: comparesSizes(condition),
          value: String(condition.value ?? ''),
          // Keeps the text as typed, so a half-written '149,' is not converted under the user's
          // hands.
          onValue: (value: string) => set({ ...condition, value }),
        };
        return (
          <div key={place} class="wf-condition">
            <SelectField
              label={translate('Pole')}
              options={optionsOf(workflowConditionFields, [...new Set([...fields, condition.field])])}
              value={condition.field}
              onValue={(field) => set({ ...condition, field })}
            />
            <SelectField
              label={translate('Warunek')}
              options={optionsOf(operators)}
              value={condition.operator}
              onValue={(operator) => set(withOperator(condition, operator))}
            />
            {condition.operator !== 'exists' &&
              (condition.field === 'amount' ? (
                <MoneyField min={-Infinity} hint={groszeHint(condition.value)} {...value} />
              ) : comparesSizes(condition) ? (
                <NumberField step="any" {...value} />
              ) : (
                <TextField {...value} />
              ))}
            <IconButton
              icon="Trash2"
              label={translate('Usuń warunek')}
              onClick={() => onValue(without(conditions, place))}
            />
          </div>
        );
      })}
      <Button
        type="button"
        secondary
        small
        data-steps
        icon="Plus"
        disabled={conditions.length >= mostConditions}
        onClick={() => onValue([...conditions, { field: 'status', operator: 'equals', value: '' }])}
      >
        {translate('Dodaj warunek')}
      </Button>
    </>
  );
}
