import { useState } from 'preact/hooks';
import { apiPath, errorText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import type { ClassOccurrence } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { formatDate, formatTime, longDay } from '../../../core/time';
import { Button, CheckField, Modal, Notice, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ChangeDoneNote } from './ChangeDoneNote';
import { runWrite } from './write';
import './occurrence.css';

interface Props {
  occurrence: ClassOccurrence;
  act?: Act;
  onClose: () => void;
}

interface Cancellation {
  change_id?: string;
  /** How many make-up credits were given. */
  credits?: number;
}

/** Cancels one class, with or without credits and a notification. */
export function CancelOccurrenceDialog({ occurrence, act, onClose }: Props) {
  const [reason, setReason] = useState('');
  const [credits, setCredits] = useState(false);
  const [notify, setNotify] = useState(true);
  const [answer, setAnswer] = useState<Cancellation>();
  const { run, busy, error } = useAction();

  const cancel = () =>
    run(async () => {
      const body = { expected_version: occurrence.version, reason: reason.trim(), issue_credits: credits, notify };
      setAnswer(await runWrite<Cancellation>(act, apiPath`/calendar/occurrences/${occurrence.id}/cancel`, body));
    });

  return (
    <Modal title={translate('Odwołaj zajęcia')} locked={!!busy} onClose={onClose}>
      {answer ? (
        <div class="modal-body">
          <ChangeDoneNote
            changeId={answer.change_id}
            title={translate('Zajęcia zostały odwołane')}
            text={cancellationText(notify, answer.credits)}
            onClose={onClose}
          />
        </div>
      ) : (
        <form
          class="modal-body"
          onSubmit={(event) => {
            event.preventDefault();
            void cancel();
          }}
        >
          <p class="occ-class">
            <b>{occurrence.name}</b>
            <span>
              {formatDate(occurrence.start, longDay)} · {formatTime(occurrence.start)}–{formatTime(occurrence.end)}
            </span>
          </p>
          {!!error && (
            <Notice tone="red" icon="TriangleAlert" live="alert">
              <b>{translate('Nie można odwołać zajęć')}</b>
              <p>{errorText(error, translate('Nie udało się odwołać zajęć'))}</p>
            </Notice>
          )}
          <TextAreaField
            label={translate('Powód (widoczny dla rodzin)')}
            placeholder={translate('np. choroba prowadzącego, awaria sali')}
            maxLength={500}
            disabled={!!busy}
            value={reason}
            onValue={setReason}
          />
          <div>
            <CheckField
              label={translate('Przyznaj uczestnikom kredyt odrabiania')}
              note={translate('Każda zapisana osoba otrzyma możliwość odrobienia zajęć w ciągu 30 dni.')}
              disabled={!!busy}
              checked={credits}
              onValue={setCredits}
            />
            <CheckField
              label={translate('Powiadom rodziny i prowadzącego')}
              disabled={!!busy}
              checked={notify}
              onValue={setNotify}
            />
          </div>
          <div class="modal-actions">
            <Button type="button" secondary disabled={!!busy} onClick={onClose}>
              {translate('Wróć')}
            </Button>
            <Button danger busy={!!busy}>
              {busy ? translate('Zapisywanie…') : translate('Odwołaj zajęcia')}
            </Button>
          </div>
        </form>
      )}
    </Modal>
  );
}

function cancellationText(notified: boolean, credits = 0): string {
  const outcome = notified
    ? translate('Rodziny i prowadzący otrzymają powiadomienie.')
    : translate('Powiadomienie nie zostało wysłane.');
  return credits > 0 ? `${outcome} ${translate('Przyznane kredyty odrabiania: {0}.', credits)}` : outcome;
}
