/*
 * Asks who an appointment slot is for and whether a pass or a single charge settles it, then sends
 * the order through `onBook`. The chosen participant narrows the passes on offer, and the chosen
 * pass decides the button label, the notice and whether pass fields go into the order. The pass
 * list gates the form: while it is first loading, or while it is lacking for a priced slot with
 * passes not known to be switched off, submitting is disabled.
 */
import { useState } from 'preact/hooks';
import { isGone } from '../../../core/api';
import { type Loaded, useRequestKey } from '../../../core/hooks';
import { useEnabledModules } from '../../../core/modules';
import { formatMoney } from '../../../core/money';
import type { AppointmentSlot, Participant } from '../../../core/records';
import { FieldGrid, FormDialog, LoadFailure, Notice, ParticipantField, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';
import { type PassList, passesToBookWith } from '../passes';
import type { BookingOrder } from './api';

interface Props {
  slot: AppointmentSlot;
  participants: readonly Participant[];
  passes: Loaded<PassList>;
  onBook: (order: BookingOrder) => Promise<unknown>;
  onClose: () => void;
}

/**
 * One opening is one booking: whatever is sent again carries the same key. It waits for the passes, so that nobody pays
 * for a single appointment who has one.
 */
export function BookingDialog({ slot, participants, passes, onBook, onClose }: Props) {
  const requestKey = useRequestKey();
  const [participant, setParticipant] = useState('');
  const [passId, setPassId] = useState('');
  const items = passes.data?.items ?? [];
  // The chosen one stays when its last entry goes meanwhile: the next press must not turn it into a charge.
  const pass = items.find(({ id }) => id === passId);
  const usable = passesToBookWith(items, participant);
  // Filtering `items` instead of appending `pass` keeps the list's order and cannot show the
  // chosen one twice. With A, B and C loaded, A chosen and by now only B usable, the options are A
  // and B.
  const offered = items.filter((one) => one === pass || usable.includes(one));
  // A reload with older data still at hand does not count as waiting, so the form stays usable
  // meanwhile.
  const isWaiting = !passes.data && passes.loading;
  const isRefused = isGone(passes.error);
  const { enabled } = useEnabledModules();
  // Without the list a priced slot stays shut, as a pass could be overlooked and a charge made. A
  // free slot is exempt, and so is a priced one once the known modules lack 'passes'. While
  // `enabled` is still undefined, `undefined !== false` holds and the slot stays shut.
  const isClosed = !passes.data && slot.price > 0 && enabled?.has('passes') !== false;
  const price = formatMoney(slot.price);

  // `pass_id` and `pass_version` go together or not at all, since spreading undefined adds
  // nothing.
  const send = () =>
    onBook({
      slot_id: slot.id,
      participant_id: participant,
      version: slot.version,
      request_key: requestKey.current(),
      ...(pass && { pass_id: pass.id, pass_version: pass.version }),
    });

  return (
    <FormDialog
      narrow
      byButton
      title={translate('Potwierdź rezerwację')}
      subject={<ClassSubject of={slot} />}
      submitLabel={translate('Potwierdź · {0}', pass ? translate('1 wejście') : price)}
      submitDisabled={isWaiting || isClosed}
      send={send}
      onClose={onClose}
    >
      <p>
        {translate('Cena pojedynczego terminu: ')}
        <b class="num">{price}</b>
        {translate('. Anulowanie do {0} h przed zajęciami.', slot.cancel_hours)}
      </p>
      <FieldGrid>
        <ParticipantField
          participants={participants}
          value={participant}
          onValue={(id) => {
            setParticipant(id);
            // `pass` is looked up among all items, not just the usable ones, so without this reset
            // the previous participant's pass would stay chosen and be sent for the new one.
            setPassId('');
          }}
        />
        <SelectField
          label={translate('Rozliczenie')}
          value={pass?.id ?? ''}
          onValue={setPassId}
          disabled={isWaiting}
          options={[
            {
              value: '',
              label: isWaiting ? translate('Wczytywanie karnetów…') : translate('Pojedynczy termin · {0}', price),
            },
            ...offered.map(({ id, name, remaining }) => ({
              value: id,
              label: translate('{0} · pozostałe wejścia: {1}', name, remaining),
            })),
          ]}
        />
      </FieldGrid>
      {!passes.data && !isRefused && (
        <LoadFailure small of={passes} text={translate('Nie udało się wczytać karnetów.')} />
      )}
      <Notice>
        {translate(
          isClosed && isRefused
            ? 'Nie masz dostępu do karnetów. Ten termin zapisze osoba z dostępem do finansów.'
            : pass
              ? 'Rezerwacja wykorzysta jedno wejście. System sprawdzi ważność, długość i cenę terminu. Nie powstanie druga należność.'
              : slot.price > 0
                ? 'Po potwierdzeniu należność za ten termin pojawi się w płatnościach.'
                : 'Ten termin jest bezpłatny.',
        )}
      </Notice>
    </FormDialog>
  );
}
