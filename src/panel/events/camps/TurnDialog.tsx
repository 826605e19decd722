import { useState } from 'preact/hooks';
import { failureText, isOutdated } from '../../../core/api';
import { useAction, useNewest, useRequestKey } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import type { BootstrapData } from '../../../core/records';
import { formatDayKey, formatDayRange } from '../../../core/time';
import {
  Button,
  CheckField,
  DialogFoot,
  EnterGuard,
  Modal,
  Notice,
  ParticipantField,
  RecordFact,
  RecordFacts,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { bookTurn, type CampsData, type CampTurn } from './api';
import type { CampDialogProps } from './dialog';
import { TurnBookings } from './TurnBookings';
import './camps.css';

interface Props extends CampDialogProps {
  turn: CampTurn;
  camps: CampsData;
  data: BootstrapData;
  admin: boolean;
}

const bookedNotice = text(
  'Zapis sprawdzono. Należności znajdziesz w Płatnościach; lista oczekujących nie tworzy opłaty.',
);

/** What a family needs to know of a turn, the form that books it, and who is booked. */
export function TurnDialog({ turn, camps, data, admin, records, onClose }: Props) {
  const participants = data.participants ?? [];
  const [participant, setParticipant] = useState(participants[0]?.id ?? '');
  const [waitlist, setWaitlist] = useState(false);
  const action = useAction();
  const reference = useRequestKey();
  const busy = !!records.busy;
  const isLooking = useNewest(records.follow);

  const submitTurnBooking = (event: Event) => {
    event.preventDefault();
    const order = { turn_id: turn.id, participant_id: participant, waitlist, reference: reference.current() };
    void action.run(() => records.save(() => bookTurn(order), { notice: bookedNotice, onSaved: onClose }));
  };
  // The bookings follow at once, although the form above them is open: their next press needs the versions.
  const changeBooking = (send: () => Promise<unknown>) =>
    action.run(() => records.save(send, { notice: '', reloadIf: isOutdated }));

  return (
    <Modal title={turn.name} subject={formatDayRange(turn.start, turn.end)} focusForm={false} onClose={onClose}>
      <div class="modal-body camp-turn">
        <RecordFacts>
          <RecordFact icon="Bus">{turn.transport}</RecordFact>
          <RecordFact icon="Tent">{turn.accommodation}</RecordFact>
          <RecordFact icon="Phone">
            {translate('Kontakt: ') + (turn.contact || translate('Recepcja organizatora'))}
          </RecordFact>
          <RecordFact icon="Wallet">
            {translate(
              'Opłata {0} · zaliczka {1} · dopłata do {2}',
              formatMoney(turn.price),
              formatMoney(turn.deposit),
              formatDayKey(turn.due),
            )}
          </RecordFact>
        </RecordFacts>
        {!!turn.checklist?.length && (
          <section>
            <h3>{translate('Co przygotować')}</h3>
            <RecordFacts look="checks">
              {turn.checklist.map((item, place) => (
                <RecordFact key={place} icon="Check">
                  {item}
                </RecordFact>
              ))}
            </RecordFacts>
          </section>
        )}
        <form onSubmit={submitTurnBooking} onChange={action.clear}>
          <EnterGuard />
          <ParticipantField participants={participants} value={participant} onValue={setParticipant} />
          <CheckField
            label={translate('Jeżeli zabraknie miejsc, zapisz na listę oczekujących')}
            checked={waitlist}
            onValue={setWaitlist}
          />
          <Notice>
            {translate(
              'Wymagane dokumenty muszą być zaakceptowane w aktualnej wersji w Dokumentach i zgodach. Opłata jest naliczana tylko po przyjęciu na turnus.',
            )}
          </Notice>
          <Button icon="Check" disabled={busy || isLooking}>
            {translate(isLooking ? 'Sprawdzanie…' : 'Zapisz na turnus')}
          </Button>
        </form>
        <TurnBookings turn={turn} camps={camps} data={data} admin={admin} busy={busy} onChange={changeBooking} />
      </div>
      <DialogFoot error={failureText(action.error)} />
    </Modal>
  );
}
