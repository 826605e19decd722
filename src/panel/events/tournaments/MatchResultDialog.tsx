/*
 * Takes the score of one match, whether for the first time or as a correction. The form starts
 * from a draft of the match, and each render turns its fields into a result; while there is none,
 * the submit button stays disabled. A play-off draw also asks which side goes through. The
 * finished result is sent by way of onAction.
 */
import { useForm } from '../../../core/hooks';
import { Button, ChoiceGroup, FormDialog, NumberField, selectAll } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { recordResult } from './api';
import { entrantLabels } from './labels';
import type { PageDialogProps } from './page';
import type { Side, TournamentMatch } from './records';
import { isPlayoffDraw, resultDraft, resultOf, sides } from './result';

interface Props extends PageDialogProps {
  match: TournamentMatch;
  /** Given when fresh data would help against the error. */
  onRefresh?: () => void;
}

/**
 * The button for fresh data appears only when onRefresh is given, so the caller controls it by
 * passing undefined.
 */
export function MatchResultDialog({ tournament, match, onAction, onRefresh, ...dialog }: Props) {
  const { form, field } = useForm(() => resultDraft(match));
  const labelOf = entrantLabels(tournament.entrants);
  const completed = match.status === 'completed';
  // The button and the submit handler use this same value, so what enabled the button is also what
  // gets sent. The handler still checks it, and without a result no write starts.
  const result = resultOf(match, form);

  // A function called while rendering, not a component. A component defined here would be a new
  // type on each render, so its input would be mounted afresh and lose focus at every keystroke.
  const score = (side: Side) => (
    <NumberField
      {...field(side)}
      label={labelOf(match[side])}
      aria-label={translate('Wynik: {0}', labelOf(match[side]))}
      min={0}
      max={999}
      step={1}
      onFocus={(event) => selectAll(event.currentTarget)}
    />
  );
  // The winner is asked for only while the scores make a play-off draw: changing 2:2 to 3:2 takes
  // the question away. In other phases a draw stands, and the footnote gives its points.
  return (
    <FormDialog
      narrow
      title={translate(completed ? 'Popraw wynik meczu' : 'Wpisz wynik meczu')}
      subject={translateServerMessage(match.round_label)}
      submitLabel={translate('Zapisz wynik')}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={!result}
      cancelLabel={translate('Anuluj')}
      actions={
        onRefresh && (
          <Button type="button" secondary onClick={onRefresh}>
            {translate('Odśwież dane')}
          </Button>
        )
      }
      onSubmit={() =>
        result && onAction(() => recordResult(tournament, match.id, result), translate('Wynik został zapisany.'))
      }
      {...dialog}
    >
      <div class="trn-score">
        {score('a')}
        <span aria-hidden="true">:</span>
        {score('b')}
      </div>
      {isPlayoffDraw(match, form) && (
        <ChoiceGroup<Side>
          {...field('winner')}
          boxed
          label={translate('Remis w drabince — kto awansuje?')}
          options={sides.map((side) => ({ value: side, label: labelOf(match[side]) }))}
        />
      )}
      {match.phase !== 'playoff' ? (
        <p class="footnote">
          {translate('W lidze remis jest dozwolony — każda drużyna otrzyma {0} pkt.', tournament.points.draw)}
        </p>
      ) : (
        completed && (
          <p class="footnote">
            {translate('Zmiana zwycięzcy jest możliwa tylko do czasu rozpoczęcia następnej rundy.')}
          </p>
        )
      )}
    </FormDialog>
  );
}
