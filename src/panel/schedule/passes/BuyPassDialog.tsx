/*
 * Draws the order form for one pass product and turns it into a PassOrder for onBuy. The buyer
 * picks a participant and the first day of validity; the product's id and version come from the
 * product the dialog was given. The order is put together only when the form is sent, so it holds
 * the choices of that moment.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useRequestKey } from '../../../core/hooks';
import { namesOf } from '../../../core/labels';
import { formatMoney } from '../../../core/money';
import { nameInFamily, type Participant, type PassProduct } from '../../../core/records';
import { warsawToday } from '../../../core/time';
import { FieldGrid, FormDialog, Notice, ParticipantField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { PassOrder } from './api';

interface Props {
  product: PassProduct;
  participants: readonly Participant[];
  /** Whom the page shows, or "". */
  participant: string;
  /**
   * Decides only how the submit button names the participant: the plain name for the staff, the
   * result of nameInFamily for others.
   */
  admin: boolean;
  /**
   * Its promise goes back to FormDialog through send, so it should settle with the write.
   */
  onBuy: (order: PassOrder) => Promise<unknown>;
  onClose: () => void;
}

/** One opening is one purchase: whatever is sent again carries the same key. */
export function BuyPassDialog({ product, participants, participant, admin, onBuy, onClose }: Props) {
  const requestKey = useRequestKey();
  // The function itself is passed, so the day is read once, on the first draw. The earliest day
  // and the default then stay the same even if midnight passes while the dialog is open.
  const [today] = useState(warsawToday);
  // The participant is only the starting value; a later change of the prop does not move the
  // choice.
  const [chosen, setChosen] = useState(participant);
  const [starts, setStarts] = useState(today);
  // The version tells the server which terms the buyer was shown.
  const buy = () =>
    onBuy({
      product_id: product.id,
      participant_id: chosen,
      version: product.version,
      starts,
      request_key: requestKey.current(),
    });

  // Undefined while nobody is chosen, and the button label is then built without a name.
  const name = namesOf(participants).get(chosen);
  return (
    <FormDialog
      narrow
      byButton
      title={translate('Twój nowy karnet')}
      subject={
        <>
          <b>{product.name}</b>
          <br />
          {translate('Wejścia: {0} · dni ważności: {1}', product.visits, product.valid_days)}
          {' · '}
          <b class="num">{formatMoney(product.price)}</b>
        </>
      }
      submitLabel={joinFacts(
        translate('Zamów · {0}', formatMoney(product.price)),
        admin ? name : nameInFamily(name, participants),
      )}
      send={buy}
      onClose={onClose}
    >
      <FieldGrid>
        <ParticipantField participants={participants} value={chosen} onValue={setChosen} />
        <TextField
          label={translate('Pierwszy dzień ważności')}
          type="date"
          required
          min={today}
          value={starts}
          onValue={setStarts}
        />
      </FieldGrid>
      <Notice>
        {translate(
          'Ważność biegnie od wybranego dnia, także przed wpłatą. Wejście obejmuje termin do {0} min i ceny {1}. Zakup nie rezerwuje miejsca.',
          product.max_minutes,
          formatMoney(product.max_slot_price),
        )}
      </Notice>
    </FormDialog>
  );
}
