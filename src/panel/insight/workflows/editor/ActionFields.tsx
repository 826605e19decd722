/*
 * Renders the "then" part of a process as a controlled list of fieldsets. Nothing is held in state
 * here: each edit, move, removal or addition builds a new array and passes it whole to onValue,
 * and the parent is expected to send it back as actions. Entries are addressed by their place in
 * the list. The buttons keep the list between one action and the limit.
 */
import { optionsOf } from '../../../../core/labels';
import { Button, FieldGrid, IconButton, NumberField, SelectField, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { newAction } from '../templates';
import { actionTypes } from '../vocabulary';
import { type ActionDraft, movedUp, replaced, without } from './draft';

/**
 * Bounds only the add button; a stored list that is already longer is still shown in full.
 */
const mostActions = 8;

interface Props {
  actions: readonly ActionDraft[];
  onValue: (actions: ActionDraft[]) => void;
}

export function ActionFields({ actions, onValue }: Props) {
  return (
    <>
      {actions.map((action, place) => {
        const name = translate('Akcja {0}', place + 1);
        // Builds the value and onValue pair that each input spreads. Every value passes through as
        // text, so typing 3 days puts '3' into due_days, and ruleOf makes it the number 3 when the
        // draft is sent.
        const field = (key: keyof ActionDraft) => ({
          value: String(action[key] ?? ''),
          // The edited action is a copy. That matters because the add button appends the shared
          // newAction object itself, which must not be changed in place.
          onValue: (value: string) => onValue(replaced(actions, place, { ...action, [key]: value })),
        });
        // Actions have no id, so the place serves as the key.
        return (
          <fieldset key={place} class="wf-action" aria-label={name}>
            <div class="wf-action-head">
              <h4>{name}</h4>
              <IconButton
                icon="ArrowUp"
                label={translate('Przesuń akcję wyżej')}
                disabled={place === 0}
                onClick={() => onValue(movedUp(actions, place))}
              />
              <IconButton
                icon="Trash2"
                label={translate('Usuń akcję')}
                disabled={actions.length === 1}
                onClick={() => onValue(without(actions, place))}
              />
            </div>
            <FieldGrid>
              <SelectField
                span="half"
                label={translate('Rodzaj')}
                options={optionsOf(actionTypes, [...new Set([...Object.keys(actionTypes), action.type])])}
                {...field('type')}
              />
              <TextField span="half" label={translate('Tytuł')} {...field('title')} />
              <TextAreaField label={translate('Treść')} rows={2} maxLength={2000} {...field('message')} />
              <NumberField
                span="half"
                label={translate('Termin zadania · dni')}
                required
                min={0}
                max={90}
                {...field('due_days')}
              />
            </FieldGrid>
          </fieldset>
        );
      })}
      <Button
        type="button"
        secondary
        small
        data-steps
        icon="Plus"
        disabled={actions.length >= mostActions}
        onClick={() => onValue([...actions, newAction])}
      >
        {translate('Dodaj akcję')}
      </Button>
    </>
  );
}
