/*
 * Shows one turn to a family or to the staff: its facts, the form that books a participant, and
 * the bookings already made. The booking form and the list below it share one action, so a failure
 * of either ends up in the foot of the dialog. Both write through `records.save`, but only a saved
 * booking closes the dialog; a change made in the list leaves it open. The `admin` flag decides
 * whether a child is proposed, how names are written and whether a begun turn is final.
 */
import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { failureText, isOutdated } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useNewest, useRequestKey } from '../../../core/hooks';
import { namesOf } from '../../../core/labels';
import { formatMoney } from '../../../core/money';
import { type BootstrapData, nameInFamily, type OrganizationDocument } from '../../../core/records';
import { formatDayKey, formatDayRange, useNow, warsawToday } from '../../../core/time';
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

/**
 * One notice serves both outcomes, a place and a spot on the waiting list, so it says that only
 * the former is charged.
 */
const bookedNotice = text(
  'Zapis sprawdzono. Należności znajdziesz w Płatnościach; lista oczekujących nie tworzy opłaty.',
);

/** What a family needs to know of a turn, the form that books it, and who is booked. */
export function TurnDialog({ turn, camps, data, admin, records, onClose }: Props) {
  const participants = data.participants ?? [];
  const names = namesOf(participants);
  const called = (id: string) => (admin ? names.get(id) : nameInFamily(names.get(id), participants));
  // A waiting booking counts as a place too; only a cancelled one leaves the child free to be
  // proposed again.
  const hasPlace = (id: string) =>
    camps.bookings.some((one) => one.turn_id === turn.id && one.participant_id === id && one.status !== 'cancelled');
  // Picked once, on the first render, and never moved on to a sibling. With Ala booked and Ola
  // not, Ola is proposed; should Ola get a place meanwhile, the field falls back to empty. The
  // staff get no proposal, nor does a family whose children all have places.
  const [proposed] = useState(() => !admin && participants.find(({ id }) => !hasPlace(id))?.id);
  // Undefined until somebody picks or submits. An empty choice is kept as it is, because `??`
  // replaces only a missing one.
  const [chosen, setChosen] = useState<string>();
  // A child that turns out to have a place gives way to none: another one could be booked by a press that was meant for her.
  const participant = chosen ?? (proposed && !hasPlace(proposed) ? proposed : '');
  const [waitlist, setWaitlist] = useState(false);
  const action = useAction();
  const reference = useRequestKey();
  const busy = !!records.busy;
  const isLooking = useNewest(records.follow);
  // Day keys compare as text, so a turn that starts on 2027-07-05 is final for families from that
  // very day in Warsaw. The staff are exempt.
  const isFinal = turn.start <= warsawToday(useNow()) && !admin;

  // The browser's own submit would reload the page, hence `preventDefault`. The promise is dropped
  // on purpose, as the failure is read from `action.error`.
  const submitTurnBooking = (event: Event) => {
    event.preventDefault();
    // Pins the proposed child as chosen. Otherwise the reloaded list, once it shows her booking,
    // would empty the field, and a repeated press would no longer name the same child.
    setChosen(participant);
    const order = { turn_id: turn.id, participant_id: participant, waitlist, reference: reference.current() };
    // Whoever has lost the answer is told to look: the list below has to follow at once.
    const options = { notice: bookedNotice, onSaved: onClose, reloadIf: () => true };
    void action.run(() => records.save(() => bookTurn(order), options));
  };
  // The bookings follow at once, although the form above them is open: their next press needs the versions.
  const changeBooking = (send: () => Promise<unknown>) =>
    action.run(() => records.save(send, { notice: '', reloadIf: isOutdated }));

  const fee = translate(
    'Opłata {0} · zaliczka {1} · dopłata do {2}',
    formatMoney(turn.price),
    formatMoney(turn.deposit),
    formatDayKey(turn.due),
  );
  // Only the exact version counts: with version 2 accepted and version 3 current, the document is
  // to be accepted again.
  const isAccepted = ({ id, version }: OrganizationDocument) =>
    data.acceptances?.some(({ document_id, document_version }) => document_id === id && document_version === version);
  // Undefined when there are no documents at all, which is why the link below tests the length
  // with `?.`.
  const toAccept = admin ? [] : data.documents?.filter((one) => turn.documents?.includes(one.id) && !isAccepted(one));

  // The list of bookings stands outside the form, so its buttons cannot submit a booking. Any
  // change in the form clears the last failure.
  return (
    <Modal title={turn.name} subject={formatDayRange(turn.start, turn.end)} focusForm={false} onClose={onClose}>
      <div class="modal-body camp-turn">
        <RecordFacts>
          <RecordFact icon="Bus">{turn.transport}</RecordFact>
          <RecordFact icon="Tent">{turn.accommodation}</RecordFact>
          <RecordFact icon="Phone">
            {translate('Kontakt: ') + (turn.contact || translate('Recepcja organizatora'))}
          </RecordFact>
          <RecordFact icon="UserCheck">{!admin && translate('Odbiór dziecka ustal z organizatorem.')}</RecordFact>
          <RecordFact icon="Wallet">{fee}</RecordFact>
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
          <ParticipantField participants={participants} value={participant} onValue={setChosen} />
          <CheckField
            label={translate('Jeżeli zabraknie miejsc, zapisz na listę oczekujących')}
            checked={waitlist}
            onValue={setWaitlist}
          />
          <Notice>
            {translate(
              'Wymagane dokumenty muszą być zaakceptowane w aktualnej wersji w Dokumentach i zgodach. Opłata jest naliczana tylko po przyjęciu na turnus.',
            )}{' '}
            {isFinal && translate('Miejsca na rozpoczętym turnusie nie anulujesz tutaj.')}{' '}
            {!!toAccept?.length && (
              <Link href="/panel/dokumenty">
                {translate('Dokumenty do akceptacji')}: {toAccept.map(({ name }) => name).join(', ')}
              </Link>
            )}
          </Notice>
          <Button icon="Check" disabled={busy || isLooking}>
            {isLooking ? translate('Sprawdzanie…') : joinFacts(translate('Zapisz na turnus'), called(participant))}
          </Button>
        </form>
        <TurnBookings {...{ turn, fee, camps, data, names, admin, isFinal, busy }} onChange={changeBooking} />
      </div>
      <DialogFoot error={failureText(action.error)} />
    </Modal>
  );
}
