import { useState } from 'preact/hooks';
import { errorCode, isRetryable } from '../../core/api';
import { useAction, useRequestKey } from '../../core/hooks';
import { formatMoney } from '../../core/money';
import type { BootstrapData, EventOffer } from '../../core/records';
import type { Act } from '../../core/screen-props';
import { formatDate } from '../../core/time';
import { Button, Icon, Modal, NoOptionsHint, Notice, SelectField } from '../../ui';
import { translate } from '../../ui/translation';

interface Props {
  event: EventOffer;
  data: BootstrapData;
  act: Act;
  onClose: () => void;
}

/** Books a participant onto an event. */
export function EventBookingDialog({ event, data, act, onClose }: Props) {
  const participants = data.participants ?? [];
  const [participant, setParticipant] = useState(participants[0]?.id ?? '');
  const action = useAction();
  const reference = useRequestKey();

  const choose = (id: string) => {
    reference.renew();
    setParticipant(id);
  };

  const book = async () => {
    const booked = await action.run(async () => {
      try {
        await act('/event-bookings', {
          event_id: event.id,
          participant_id: participant,
          reference: reference.current(),
        });
      } catch (error) {
        if (isDecided(error)) reference.renew();
        throw error;
      }
    });
    if (booked) onClose();
  };

  return (
    <Modal title={`${translate('Zapis na ')}${event.name}`} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(submit) => {
          submit.preventDefault();
          void book();
        }}
      >
        {event.description && <p>{event.description}</p>}
        <p>
          {formatDate(event.start)} — {formatDate(event.end)}
          {event.location && ` · ${event.location}`}
        </p>
        <SelectField
          label={translate('Uczestnik')}
          required
          value={participant}
          onValue={choose}
          options={participants.map(({ id, name }) => ({ value: id, label: name }))}
          hint={participants.length === 0 && <NoOptionsHint type="participants" />}
        />
        <Notice icon="Wallet">
          {translate('Opłata: ')}
          {formatMoney(event.price)}
          {translate('. Sprawdź dokumenty i zasady organizatora przed zapisem.')}
        </Notice>
        <div class="modal-actions">
          <Button busy={!!action.busy}>
            {!action.busy && <Icon name="Check" size={18} />}
            {translate('Potwierdź zapis')}
          </Button>
        </div>
      </form>
    </Modal>
  );
}

/** Whether the server has said yes or no; after a lost answer the booking may exist, and only its reference tells. */
function isDecided(error: unknown): boolean {
  return !isRetryable(error) && errorCode(error) !== 'INVALID_RESPONSE';
}
