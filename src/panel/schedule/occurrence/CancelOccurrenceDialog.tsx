/*
 * Cancels one class in a dialog with two faces: a form for the reason, credits and notification,
 * then a note of what was done. The stored answer of `cancelOccurrence` decides which face is
 * shown, so a failed request leaves the form and its values in place. Beside the form it works out
 * three hints: whether a credit could be used, whether fees are already charged, and who was to
 * make up another class here.
 */
import { useMemo, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction, useLoad } from '../../../core/hooks';
import { type BootstrapData, type ClassOccurrence, classGuests } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { canRead, type SessionUser } from '../../../core/session';
import { longDay } from '../../../core/time';
import { Button, CheckField, DialogForm, Modal, Notice, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';
import { Refusal } from '../Refusal';
import { type Cancellation, cancelOccurrence } from './api';
import { ChangeDoneNote } from './ChangeDoneNote';
import { canBeMadeUp } from './making-up';

interface Props {
  occurrence: ClassOccurrence;
  data: BootstrapData;
  user?: SessionUser;
  act?: Act;
  onClose: () => void;
}

/** Cancels one class, with or without credits and a notification. */
export function CancelOccurrenceDialog({ occurrence, data, user, act, onClose }: Props) {
  const [reason, setReason] = useState('');
  const [credits, setCredits] = useState(false);
  const [notify, setNotify] = useState(true);
  // Undefined until the cancellation has succeeded. Once set, it replaces the form, so the same
  // class can't be submitted again from this dialog.
  const [answer, setAnswer] = useState<Cancellation>();
  const { run, busy, error } = useAction();
  // Memoized so that typing a reason doesn't search the data again. A false result doesn't disable
  // the credits box; it changes the note under it and keeps the warning about fees.
  const isUseful = useMemo(() => canBeMadeUp(data, occurrence, user), [data, occurrence, user]);
  const seesFees = !!user && canRead(user, 'finance');
  // The calendar itself comes without the price list.
  const askCharged = async () => (await import('./charges')).isCharged(occurrence);
  // A user who can't read 'finance' gets null in place of a loader, so the charges module isn't
  // imported for them. While `charged` is still undefined, no warning is shown.
  const { data: charged } = useLoad(seesFees ? askCharged : null, { key: 'charged' });
  // A credit makes good for the class only if there is somewhere to use it. With the box ticked
  // but `isUseful` false, the fees still need correcting and `due` stays.
  const isMadeGood = credits && isUseful;
  // Used on both faces: as an amber notice in the form and as the last sentence of the done note,
  // where a falsy value is filtered out.
  const due = charged && !isMadeGood && translate('Za te zajęcia są już należności. Zmniejsz je „Korektą”.');
  // People from elsewhere who make up a class at this one. They are only named in a notice, since
  // another term has to be arranged for them by hand.
  const guests = classGuests(data, occurrence).map(({ name }) => name);

  const cancel = () =>
    run(async () => {
      // The reason is optional, and one made of spaces is sent as an empty string. `issue_credits`
      // follows the box as ticked, whatever `isUseful` says.
      const terms = { reason: reason.trim(), issue_credits: credits, notify };
      setAnswer(await cancelOccurrence(act, occurrence, terms));
    });

  return (
    <Modal
      narrow
      subject={<ClassSubject of={occurrence} day={longDay} />}
      title={translate('Odwołaj zajęcia')}
      locked={!!busy}
      onClose={onClose}
    >
      {answer ? (
        <ChangeDoneNote
          changeId={answer.change_id}
          user={user}
          title={translate('Zajęcia zostały odwołane')}
          text={[cancellationText(notify, answer.credits), due].filter(Boolean).join(' ')}
          onClose={onClose}
        />
      ) : (
        <DialogForm
          danger
          byButton
          submitLabel={translate('Odwołaj zajęcia')}
          busyLabel={translate('Zapisywanie…')}
          busy={!!busy}
          error={
            !!error && (
              <Refusal title={translate('Nie można odwołać zajęć')} error={error}>
                {errorText(error, translate('Nie udało się odwołać zajęć'))}
              </Refusal>
            )
          }
          actions={
            <Button type="button" secondary disabled={!!busy} onClick={onClose}>
              {translate('Wróć')}
            </Button>
          }
          onSubmit={cancel}
        >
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
              note={
                isUseful
                  ? translate('Każda zapisana osoba otrzyma możliwość odrobienia zajęć w ciągu 30 dni.')
                  : translate('Nie ma grupy, w której można odrobić te zajęcia.')
              }
              disabled={!!busy}
              checked={credits}
              onValue={setCredits}
            />
            {guests.length > 0 && (
              <Notice tone="amber">
                {translate('Odrabia tu: {0}. Ustal inny termin odrabiania.', guests.join(', '))}
              </Notice>
            )}
            <CheckField
              label={translate('Powiadom rodziny i prowadzącego')}
              disabled={!!busy}
              checked={notify}
              onValue={setNotify}
            />
          </div>
          {due && <Notice tone="amber">{due}</Notice>}
        </DialogForm>
      )}
    </Modal>
  );
}

/**
 * Builds the done text from what was asked and what came back. An answer without a credit count is
 * taken as 0, and 0 adds no sentence; with 3 credits the second sentence follows the first after a
 * space.
 */
function cancellationText(notified: boolean, credits = 0): string {
  const outcome = notified
    ? translate('Prowadzący i rodziny z kontem otrzymają powiadomienie.')
    : translate('Powiadomienie nie zostało wysłane.');
  return credits > 0 ? `${outcome} ${translate('Przyznane kredyty odrabiania: {0}.', credits)}` : outcome;
}
