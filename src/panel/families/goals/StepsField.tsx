/*
 * Edits the list of steps inside the goal form. The steps belong to the parent: ticking, renaming,
 * adding and removing each build a new array and pass it to onValue, and nothing is changed in
 * place. The only things kept here are the frame element and the last drawn number of steps, which
 * together move the focus after a step is added or removed.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { newClientId } from '../../../core/client-id';
import type { GoalMilestone } from '../../../core/records';
import { Button, CheckField, IconButton } from '../../../ui';
import { translate } from '../../../ui/translation';

/**
 * Reaching this number disables the add button; it does not shorten a list that is already longer.
 */
const mostSteps = 20;

interface Props {
  steps: readonly GoalMilestone[];
  onValue: (steps: GoalMilestone[]) => void;
}

export function StepsField({ steps, onValue }: Props) {
  const frame = useRef<HTMLFieldSetElement>(null);
  // Starts at the current count, so opening the form with existing steps does not move the focus.
  const drawn = useRef(steps.length);
  // A new step is there to be named; a removed one has taken the pressed button with it.
  useLayoutEffect(() => {
    if (steps.length === drawn.current) return;
    // Going from 2 to 3 steps focuses the name field of the last item; going from 3 to 2 focuses
    // the add button. The :scope part keeps to direct children of the frame, so a button inside
    // the list is not matched.
    const next = steps.length > drawn.current ? 'li:last-child > .input' : ':scope > .button';
    // Remembered before the focus moves, so that the next addition or removal is compared with
    // this count.
    drawn.current = steps.length;
    frame.current?.querySelector<HTMLElement>(next)?.focus();
  }, [steps.length]);

  // Matches by id and copies only that step; the others are passed on as the same objects in the
  // same order.
  const change = (id: string, values: Partial<GoalMilestone>) =>
    onValue(steps.map((step) => (step.id === id ? { ...step, ...values } : step)));

  return (
    <fieldset ref={frame} class="field choices goal-step-fields">
      <legend class="field-label">{translate('Kroki do celu')}</legend>
      <p class="field-hint">{translate('Dodaj do 20 etapów. Ukończone kroki wyliczą postęp automatycznie.')}</p>
      {steps.length > 0 && (
        <ol>
          {steps.map(({ id, name, done }, place) => (
            <li key={id}>
              <CheckField
                label={<span class="sr-only">{translate('Ukończono krok {0}', place + 1)}</span>}
                checked={done}
                onValue={(done) => change(id, { done })}
              />
              <input
                class="input"
                aria-label={translate('Nazwa kroku {0}', place + 1)}
                required
                maxLength={200}
                value={name}
                onInput={(event) => change(id, { name: event.currentTarget.value })}
              />
              <IconButton
                icon="Trash2"
                label={translate('Usuń krok {0}', place + 1)}
                onClick={() => onValue(steps.filter((step) => step.id !== id))}
              />
            </li>
          ))}
        </ol>
      )}
      <Button
        type="button"
        secondary
        small
        data-steps
        icon="Plus"
        disabled={steps.length >= mostSteps}
        onClick={() => onValue([...steps, { id: newClientId(), name: '', done: false }])}
      >
        {translate('Dodaj krok')}
      </Button>
    </fieldset>
  );
}
