/*
 * Draws the step of a move in which the new day and the scope are chosen. It keeps no state: the
 * values live in the caller's form editor, and submitting calls `move.prepare`, whose progress and
 * error come back through the same `move`. Passing `openEditor` turns on the fuller variant, with
 * the end time, a hint about series, today as the earliest day and a button to the editor.
 */
import type { Preview, useForm } from '../../../core/hooks';
import type { ClassOccurrence } from '../../../core/records';
import { formatDate, formatTime, longDay, warsawToday } from '../../../core/time';
import { Button, DialogForm, FieldGrid, SelectField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { MoveProblem } from './MoveProblem';
import type { MoveForm } from './move-form';

interface Props {
  occurrence: ClassOccurrence;
  /**
   * Both payloads are unknown because this step reads only `busy`, `error` and `prepare`, not the
   * plan or the result.
   */
  move: Preview<unknown, unknown>;
  editor: ReturnType<typeof useForm<MoveForm>>;
  /** Set in the planner. */
  openEditor?: () => void;
}

export function MoveChoice({ occurrence, move, editor: { form, field }, openEditor }: Props) {
  const { start, end, series_id } = occurrence;
  // True whichever step is running. It disables both fields and both buttons, so the day and scope
  // can't change under a running check.
  const busy = !!move.busy;
  const scopes = [{ value: 'one', label: translate('Tylko ten termin') }];
  // A class without a series gets the single option 'one'. The values must stay those of
  // `MoveForm['scope']`, since `previewMove` sends the chosen one as it is.
  if (series_id) scopes.push({ value: 'future_series', label: translate('Ten i kolejne przyszłe terminy serii') });
  return (
    <DialogForm
      submitLabel={translate('Sprawdź konflikty i pokaż podgląd')}
      submitDisabled={busy || !form.day}
      error={
        move.error !== undefined && (
          <MoveProblem error={move.error} fallback={translate('Nie udało się przygotować podglądu')} />
        )
      }
      actions={
        openEditor && (
          <Button type="button" secondary disabled={busy} onClick={openEditor}>
            {translate('Zmień godzinę w edytorze')}
          </Button>
        )
      }
      onSubmit={move.prepare}
    >
      <p>
        {openEditor
          ? translate('Obecnie: {0}, {1}–{2}.', formatDate(start, longDay), formatTime(start), formatTime(end))
          : `${formatDate(start)}, ${formatTime(start)}.`}{' '}
        {translate('Godzina pozostaje zgodna z czasem Europe/Warsaw także po zmianie czasu.')}
      </p>
      <FieldGrid>
        <TextField
          span="half"
          type="date"
          label={translate('Nowy dzień')}
          required
          min={openEditor && warsawToday()}
          disabled={busy}
          {...field('day')}
        />
        <SelectField
          span="half"
          label={translate('Zakres zmiany')}
          hint={
            openEditor &&
            series_id &&
            translate(
              'Te zajęcia należą do serii. Wybierz, czy zmiana dotyczy tylko tego terminu, czy także kolejnych przyszłych terminów.',
            )
          }
          options={scopes}
          disabled={busy}
          {...field('scope')}
        />
      </FieldGrid>
      {busy && (
        <p class="mv-wait" role="status">
          <span class="ov-spinner" aria-hidden="true" />
          {translate('Sprawdzanie konfliktów sal, prowadzących i uczestników…')}
        </p>
      )}
    </DialogForm>
  );
}
