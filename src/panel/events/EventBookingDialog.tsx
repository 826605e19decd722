/*
 * Lets a person choose a participant and sends one booking for an event, closing the dialog once
 * it succeeds. Each order carries a reference that stays the same while the outcome is unknown, so
 * that a repeated try can be recognised as the same booking. The reference is renewed when the
 * participant changes or when the server has clearly refused.
 */
import { useState } from 'preact/hooks';
import { errorCode, isRetryable } from '../../core/api';
import { useAction, useRequestKey } from '../../core/hooks';
import { formatMoney } from '../../core/money';
import type { BootstrapData, EventOffer } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { formatDate } from '../../core/time';
import { FormDialog, Notice, ParticipantField } from '../../ui';
import { translate } from '../../ui/translation';
import { bookEvent } from './api';

interface Props {
  event: EventOffer;
  data: BootstrapData;
  act: Act;
  onClose: () => void;
}

/** Books a participant onto an event. */
export function EventBookingDialog({ event, data, act, onClose }: Props) {
  const participants = data.participants ?? [];
  // The first participant is chosen in advance; later changes go through `choose`.
  const [participant, setParticipant] = useState(participants[0]?.id ?? '');
  const action = useAction();
  const reference = useRequestKey();

  const choose = (id: string) => {
    // Another participant means another booking, which must not travel under the reference of the
    // earlier one.
    reference.renew();
    setParticipant(id);
  };

  const book = async () => {
    const booked = await action.run(async () => {
      try {
        await bookEvent(act, { event_id: event.id, participant_id: participant, reference: reference.current() });
      } catch (error) {
        // After a timeout that may be retried, the next try repeats the reference; after a plain
        // refusal it starts with a new one.
        if (isDecided(error)) reference.renew();
        // Thrown again so that `action.run` sees the failure; otherwise the dialog would close as
        // if booked.
        throw error;
      }
    });
    if (booked) onClose();
  };

  const days = `${formatDate(event.start)} — ${formatDate(event.end)}`;
  return (
    <FormDialog
      narrow
      closableWhileBusy
      title={`${translate('Zapis na ')}${event.name}`}
      subject={[days, event.location].filter(Boolean).join(' · ')}
      submitLabel={translate('Potwierdź zapis')}
      submitIcon="Check"
      busy={!!action.busy}
      onSubmit={book}
      onClose={onClose}
    >
      {event.description && <p>{event.description}</p>}
      <ParticipantField participants={participants} value={participant} onValue={choose} />
      <Notice icon="Wallet">
        {translate('Opłata: ')}
        {formatMoney(event.price)}
        {translate('. Sprawdź dokumenty i zasady organizatora przed zapisem.')}
      </Notice>
    </FormDialog>
  );
}

/** Whether the server has said yes or no; after a lost answer the booking may exist, and only its reference tells. */
function isDecided(error: unknown): boolean {
  // An unreadable answer counts as undecided too, since the server may have booked before the
  // reply was spoilt.
  return !isRetryable(error) && errorCode(error) !== 'INVALID_RESPONSE';
}
