/*
 * Creates weekly copies of a class from a number of weeks and a choice about closed days. The form
 * stays until `repeatWeekly` answers; the answer then replaces it with a summary of created and
 * skipped terms. A wrong number and a refusal by the server both surface as the error of the same
 * action, above an unchanged form. While it runs, the dialog is locked and the fields are
 * disabled.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import type { ClassOccurrence } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { formatTerm, shortDay } from '../../../core/time';
import { Button, CheckField, DialogFoot, DialogForm, Modal, NumberField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';
import { Refusal } from '../Refusal';
import { type Repetition, repeatWeekly } from './api';
import { DoneNote } from './DoneNote';
import './occurrence.css';

interface Props {
  occurrence: ClassOccurrence;
  act?: Act;
  onClose: () => void;
}

/** Plans the same class for the coming weeks. */
export function RepeatWeeklyDialog({ occurrence, act, onClose }: Props) {
  // Kept as text, as typed, so an emptied field stays empty instead of turning into 0. It becomes
  // a number only on submitting.
  const [weeks, setWeeks] = useState('10');
  // On at first, so closed days are left out unless the user asks for them.
  const [skipClosures, setSkipClosures] = useState(true);
  // Holds the created and skipped terms. Setting it swaps the form for the summary, which prevents
  // a second submit from this dialog.
  const [answer, setAnswer] = useState<Repetition>();
  const { run, busy, error } = useAction();

  const repeat = () =>
    run(async () => {
      // An empty field gives 0 and stray letters give NaN, and both are refused below; '10' gives
      // 10.
      const count = Number(weeks);
      // The form is `noValidate`, so the browser doesn't enforce the field's limits and this check
      // does. The bounds 1 and 52 are included, while 2.5 fails as no integer. Keep them in step
      // with `min` and `max` of the field and with the message. Throwing inside `run` stops before
      // anything is sent.
      if (!Number.isInteger(count) || count < 1 || count > 52)
        throw new Error(translate('Podaj liczbę tygodni od 1 do 52.'));
      // The weeks count the terms to come, without the class itself. Closed days are handled by
      // the server, so fewer terms than asked for may come back.
      setAnswer(await repeatWeekly(act, occurrence, { weeks: count, skip_closures: skipClosures }));
    });

  return (
    <Modal
      narrow
      subject={<ClassSubject of={occurrence} day={shortDay} />}
      title={translate('Powtórz co tydzień')}
      locked={!!busy}
      onClose={onClose}
    >
      {answer ? (
        <RepetitionDone {...answer} onClose={onClose} />
      ) : (
        <DialogForm
          noValidate
          submitLabel={translate('Utwórz terminy')}
          busyLabel={translate('Tworzenie…')}
          busy={!!busy}
          error={
            !!error && (
              <Refusal title={translate('Nie można utworzyć terminów')} error={error}>
                {errorText(error, translate('Nie udało się utworzyć terminów'))}
              </Refusal>
            )
          }
          actions={
            <Button type="button" secondary disabled={!!busy} onClick={onClose}>
              {translate('Anuluj')}
            </Button>
          }
          onSubmit={repeat}
        >
          <p>
            {translate(
              'Kolejne terminy powstaną w ten sam dzień tygodnia o tej samej godzinie (czas Europe/Warsaw). Konflikt sali lub prowadzącego zatrzyma całą operację.',
            )}
          </p>
          <NumberField
            label={translate('Liczba kolejnych tygodni')}
            min={1}
            max={52}
            disabled={!!busy}
            value={weeks}
            onValue={setWeeks}
          />
          <CheckField
            label={translate('Pomiń dni wolne')}
            note={translate('Święta, przerwy i dni zamknięcia placówki z kalendarza „Dni wolne”.')}
            disabled={!!busy}
            checked={skipClosures}
            onValue={setSkipClosures}
          />
        </DialogForm>
      )}
    </Modal>
  );
}

/**
 * Sums up the answer, taking a missing list as empty. If 10 weeks were asked for and 2 fell on
 * closed days, with 8 items returned, the title says 8 and the 2 skipped terms are listed with the
 * name of each closure. Without skipped terms, both the sentence about them and the list are left
 * out.
 */
function RepetitionDone({ items = [], skipped = [], onClose }: Repetition & { onClose: () => void }) {
  return (
    <>
      <div class="modal-body">
        <DoneNote
          title={translate('Utworzono terminy: {0}', items.length)}
          text={skipped.length > 0 ? translate('Pominięte dni wolne: {0}', skipped.length) : undefined}
        />
        {skipped.length > 0 && (
          <ul class="occ-skipped">
            {skipped.map(({ start, closure }) => (
              <li key={start}>
                <span class="num">{formatTerm(start, shortDay)}</span>
                <span>{closure?.name}</span>
              </li>
            ))}
          </ul>
        )}
      </div>
      <DialogFoot>
        <Button type="button" onClick={onClose}>
          {translate('Gotowe')}
        </Button>
      </DialogFoot>
    </>
  );
}
