import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useAction } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import type { BootstrapData, EventOffer } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { formatDate } from '../../../core/time';
import { FormDialog, Notice, ParticipantField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { bookEvent } from './api';
import type { Refer } from './dialog';

interface Props {
  event: EventOffer;
  data: BootstrapData;
  act: Act;
  /** Of the screen, because the dialog may be closed and opened again while its answer is missing. */
  refer: Refer;
  onClose: () => void;
}

/** Books a participant onto an event. */
export function EventBookingDialog({ event, data, act, refer, onClose }: Props) {
  const participants = data.participants ?? [];
  const [participant, setParticipant] = useState(participants[0]?.id ?? '');
  const action = useAction();

  const book = async () => {
    const booking = { event_id: event.id, participant_id: participant };
    if (await action.run(() => refer(booking, (order) => bookEvent(act, order)))) onClose();
  };

  const days = `${formatDate(event.start)} — ${formatDate(event.end)}`;
  return (
    <FormDialog
      narrow
      closableWhileBusy
      title={`${translate('Zapis na ')}${event.name}`}
      subject={joinFacts(days, event.location)}
      submitLabel={translate('Potwierdź zapis')}
      submitIcon="Check"
      busy={!!action.busy}
      onSubmit={book}
      onClose={onClose}
    >
      {event.description && <p>{event.description}</p>}
      <ParticipantField participants={participants} value={participant} onValue={setParticipant} />
      <Notice icon="Wallet">
        {translate('Opłata: ')}
        {formatMoney(event.price)}
        {translate('. Sprawdź dokumenty i zasady organizatora przed zapisem.')}
      </Notice>
    </FormDialog>
  );
}
