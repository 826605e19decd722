/*
 * Books a participant onto an event, for a family or for the office. It looks up the newest
 * version of the event while the dialog is open, so that the price and dates being confirmed are
 * current. The choice of participant and the wording of the button depend on `editable`.
 * `FormDialog` runs `book` through `send`, and the dialog closes only after the booking has gone
 * through.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useNewestRecord, useRequestKey } from '../../../core/hooks';
import { namesOf } from '../../../core/labels';
import { formatMoney } from '../../../core/money';
import { type BootstrapData, type EventOffer, nameInFamily } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { formatDayRange } from '../../../core/time';
import { FormDialog, Notice, ParticipantField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { bookEvent } from './api';

interface Props {
  event: EventOffer;
  data: BootstrapData;
  /** Whether the office books, for anybody in the club. */
  editable: boolean;
  act: Act;
  onClose: () => void;
}

/** Books a participant onto an event. */
export function EventBookingDialog({ event: opened, data, editable, act, onClose }: Props) {
  // Starts from the event in the loaded data, or from the one the dialog was opened with when the
  // list lacks it. `isLooking` tells the form that the check is still going on.
  const [event, isLooking] = useNewestRecord('events', data.events?.find(({ id }) => id === opened.id) ?? opened);
  const participants = data.participants ?? [];
  // A family starts with its first participant. The office starts with none, because a preselected
  // stranger could be booked by mistake.
  const [participant, setParticipant] = useState((!editable && participants[0]?.id) || '');
  const reference = useRequestKey();

  const book = async () => {
    const order = { event_id: event.id, participant_id: participant, reference: reference.current() };
    // A failure leaves `book` here, so the dialog stays open with the choice intact.
    await bookEvent(act, order);
    onClose();
  };

  // Undefined until somebody is chosen. The name stands on the button, so the person sees whom
  // they are about to book.
  const name = namesOf(participants).get(participant);
  return (
    <FormDialog
      narrow
      closableWhileBusy
      byButton
      title={`${translate('Zapis na ')}${event.name}`}
      subject={joinFacts(formatDayRange(event.start, event.end), event.location)}
      submitLabel={joinFacts(translate('Potwierdź zapis'), editable ? name : nameInFamily(name, participants))}
      checking={isLooking}
      submitIcon="Check"
      send={book}
      onClose={onClose}
    >
      {event.description && <p>{event.description}</p>}
      <ParticipantField participants={participants} value={participant} onValue={setParticipant} />
      <Notice icon="Wallet">
        {translate('Opłata: ')}
        {formatMoney(event.price)}
        {translate('. Sprawdź dokumenty i zasady organizatora przed zapisem.')} {translate('Tego nie cofniesz tutaj.')}{' '}
        {event.price === 0 && translate('Zapisz datę: wydarzenie nie pojawi się w kalendarzu.')}
      </Notice>
    </FormDialog>
  );
}
