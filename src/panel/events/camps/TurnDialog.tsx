import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { useReference } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import type { Participant } from '../../../core/records';
import { Button, CheckField, DialogFoot, Modal, Notice, ParticipantField, RecordFact, RecordFacts } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { bookTurn, type CampTurn } from './api';
import type { CampDialogProps } from './dialog';
import './camps.css';

interface Props extends CampDialogProps {
  turn: CampTurn;
  participants: readonly Participant[];
  /** The turn's bookings. */
  children: ComponentChildren;
}

const bookedNotice = text(
  'Zapis sprawdzono. Należności znajdziesz w Płatnościach; lista oczekujących nie tworzy opłaty.',
);

/** What a family needs to know of a turn, the form that books it, and who is booked. */
export function TurnDialog({ turn, participants, error, busy, submit, onClose, children }: Props) {
  const [participant, setParticipant] = useState(participants[0]?.id ?? '');
  const [waitlist, setWaitlist] = useState(false);
  const refer = useReference();

  const submitTurnBooking = (event: Event) => {
    event.preventDefault();
    submit(() => refer({ turn_id: turn.id, participant_id: participant, waitlist }, bookTurn), bookedNotice);
  };

  return (
    <Modal title={turn.name} subject={`${turn.start} — ${turn.end}`} focusForm={false} onClose={onClose}>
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
              turn.due,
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
        <form onSubmit={submitTurnBooking}>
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
          <Button icon="Check" disabled={busy}>
            {translate('Zapisz na turnus')}
          </Button>
        </form>
        {children}
      </div>
      {error && <DialogFoot error={error} />}
    </Modal>
  );
}
