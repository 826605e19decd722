/*
 * Turns the cart into an order form and sends the order. The lines come from the shared cart until
 * the form is submitted; from then on the dialog works on its own copy. A refusal puts back the
 * lines it had before, while a lost answer leaves the copy in place for another try. Prices,
 * seller, delivery and terms are worked out again from the lines and the store at each render.
 * Consent is kept against those values and so lapses by itself when one of them changes.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { failureText, isAnswerLost } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useForm, useNewest, useRequestKey } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import type { Participant } from '../../../core/records';
import {
  CheckField,
  FieldGrid,
  Fold,
  FormDialog,
  Icon,
  Notice,
  ParticipantField,
  SelectField,
  TextAreaField,
  TextField,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { CartOrder, Store } from '../api';
import type { DialogFrame } from '../dialog';
import type { Delivery, DeliveryAddress, StoreCartLine } from '../records';
import { CartLine } from './CartLine';
import { cartTotal, goodsOf, hasSeveralSellers, lineKey, saleTerms, withQuantity } from './lines';
import type { Cart } from './use-cart';

interface Props extends DialogFrame {
  cart: Cart;
  store: Store;
  participants: readonly Participant[];
  /** Loads the store again, and is quiet about a failure. */
  onLook: () => Promise<unknown>;
  /**
   * Has to reject when the order fails: the rejection decides which lines the dialog goes on with,
   * and is then passed on to be shown as the error.
   */
  onOrder: (order: CartOrder) => Promise<unknown>;
}

/**
 * Each `name` is a key of `DeliveryAddress`, as it is used to bind the field to the address form.
 * The labels are only marked here and translated when drawn; whatever else an entry holds is
 * passed to its `TextField` unchanged.
 */
const addressFields = [
  { name: 'name', label: text('Odbiorca'), autoComplete: 'name', span: 'half' },
  { name: 'street', label: text('Ulica i numer'), autoComplete: 'address-line1', span: 'half' },
  { name: 'post_code', label: text('Kod pocztowy'), autoComplete: 'postal-code', span: 'third' },
  { name: 'city', label: text('Miejscowość'), autoComplete: 'address-level2', span: 'third' },
  { name: 'phone', label: text('Telefon do dostawy'), autoComplete: 'tel', span: 'third', type: 'tel' },
] as const;

/**
 * The copy in `ordered` ends with the dialog, so an edit made to it is also reported to `cart`,
 * which outlasts it.
 */
export function CartDialog({ cart, store, participants, busy, onLook, onOrder, onClose }: Props) {
  const action = useAction();
  const isLooking = useNewest(onLook);
  const reference = useRequestKey();
  /** What is being ordered, or was without an answer: kept and changed here, as the server may have emptied its cart. */
  const [ordered, setOrdered] = useState<StoreCartLine[]>();
  // Only undefined falls back to the cart. A copy whose last line was removed is an empty list and
  // stays one, which disables the submit button.
  const lines = ordered ?? cart.lines;
  const { form, change, field } = useForm({
    participant_id: '',
    delivery: 'pickup' as Delivery,
    note: '',
    /** What the box was ticked for, and for how many pieces. */
    accepted: {} as Record<string, number>,
  });
  // Kept apart from the main form, so an address already typed survives a switch to pickup and
  // back. It is sent for shipping only.
  const address = useForm<DeliveryAddress>({ name: '', street: '', post_code: '', city: '', phone: '' });
  // Safari tells no field that its dialog closes: the name typed last would not be kept.
  useLayoutEffect(() => () => (document.activeElement as HTMLElement | null)?.blur(), []);
  // The first line decides the seller for the whole order. With an empty cart, or a product that
  // has left the offer, there is no seller and `saleTerms` falls back to the organization's own
  // settings.
  const first = lines[0] && goodsOf(lines[0], store.products).product;
  const seller = first?.seller;
  const isMixed = hasSeveralSellers(lines, store.products);
  const sale = saleTerms(seller, store.settings);
  const { shippingPrice, pickupAddress, terms } = sale;
  // Another first line may bring another seller, the office other terms or prices, the father another quantity, and a
  // failed save the old one. Without one of its articles the rest of the cart stays accepted.
  const condition = (line: StoreCartLine) =>
    JSON.stringify([lineKey(line), goodsOf(line, store.products).price, first?.seller_id, sale]);
  // Tells that the box was ticked at some time, even if the tick no longer covers the lines. The
  // difference between this and `isAccepted` is what brings up the message about changed
  // conditions.
  const isTicked = Object.keys(form.accepted).length > 0;
  // Each line needs an entry for its present conditions with its present quantity. Accepted at a
  // price of 50 for 2 pieces, a line no longer matches when the price becomes 60, since its key is
  // then another one.
  const isAccepted = isTicked && lines.every((line) => form.accepted[condition(line)] === line.quantity);
  // A price of null rules shipping out whatever was chosen, while a price of 0 still offers it.
  // The choice itself stays in the form and counts again if shipping comes back.
  const delivery = shippingPrice === null ? 'pickup' : form.delivery;

  const order = () => {
    // Has to come before the request: the server's cart may be emptied while the order is under
    // way, and the lines would vanish from the open dialog.
    setOrdered(lines);
    return onOrder({
      items: lines,
      participant_id: form.participant_id,
      delivery,
      note: form.note,
      seller_terms_version: seller?.version,
      terms: isAccepted,
      address: delivery === 'shipping' ? address.form : undefined,
      reference: reference.current(),
    }).catch((failure) => {
      // `ordered` is the value from before this attempt. After a refused first order it is
      // undefined, so the cart's own lines show again; after a refused repeat it is the copy kept
      // since the lost answer.
      if (!isAnswerLost(failure)) setOrdered(ordered);
      throw failure;
    });
  };

  // Without terms the submit button is disabled and a notice takes the place of the box. The lines
  // are locked while the dialog is busy, except during a save of the cart, so one quantity can be
  // changed right after another.
  return (
    <FormDialog
      closableWhileBusy
      byButton
      focusForm={false}
      title={translate('Koszyk · zamówienie klubowe')}
      submitLabel={translate('Zamawiam z obowiązkiem zapłaty')}
      submitDisabled={lines.length === 0 || !terms}
      checking={isLooking}
      busy={busy || !!action.busy}
      error={joinFacts(
        failureText(action.error) || cart.error,
        // On a phone the price is out of sight: whoever finds the box empty would only tick it again.
        isTicked && !isAccepted && translate('Cena, dostawa lub warunki zmieniły się. Sprawdź je i zaznacz ponownie.'),
      )}
      onSubmit={() => action.run(order)}
      onClose={onClose}
    >
      <div>
        <ul class="shop-lines">
          {lines.map((line) => (
            <CartLine
              key={lineKey(line)}
              line={line}
              products={store.products}
              withSeller={isMixed}
              locked={busy && !cart.saving}
              onQuantity={(quantity) => {
                // A refused order has often asked for this.
                action.clear();
                // A change made here carries the consent along: accepted for 2 and set to 3, the
                // entry becomes 3 and the box stays ticked. If that save fails and the line
                // returns to 2, 3 no longer matches and the box empties. A line without an entry
                // gets none, so editing never gives consent.
                if (condition(line) in form.accepted)
                  change({ accepted: { ...form.accepted, [condition(line)]: quantity } });
                // Before any order the cart saves the change itself. With a copy in place nothing
                // is saved here: the copy changes, and the cart notes a correction tied to the
                // version it last had from the server.
                if (!ordered) return cart.setQuantity(line, quantity);
                setOrdered(withQuantity(ordered, line, quantity));
                cart.correct(line, { quantity });
              }}
              onPersonalization={(personalization) => {
                if (!ordered) return cart.personalize(line, personalization);
                // Comparing by identity works because `lines` is this very list while a copy is
                // held, so `line` is one of its own objects.
                setOrdered(ordered.map((one) => (one === line ? { ...one, personalization } : one)));
                cart.correct(line, { personalization });
              }}
              onTyped={() => ordered || cart.keepTexts()}
            />
          ))}
        </ul>
        <p class="shop-total">
          {translate('Produkty razem')} <b class="num">{formatMoney(cartTotal(lines, store.products))}</b>
        </p>
      </div>
      <FieldGrid>
        <ParticipantField
          label={translate('Dla uczestnika')}
          placeholder={translate('Wybierz osobę')}
          span="half"
          participants={participants}
          value={form.participant_id}
          onValue={(participant_id) => {
            // "Za młoda" was said of the last child.
            action.clear();
            change({ participant_id });
          }}
        />
        <SelectField label={translate('Odbiór')} span="half" {...field('delivery')} value={delivery}>
          <option value="pickup">{translate('Odbiór osobisty · bez opłaty')}</option>
          {shippingPrice !== null && (
            <option value="shipping">{joinFacts(translate('Wysyłka'), formatMoney(shippingPrice))}</option>
          )}
        </SelectField>
      </FieldGrid>
      <p class="shop-pickup">
        <Icon name="MapPin" size={16} />
        {translate('Odbiór: {0}', pickupAddress || translate('Adres potwierdza organizator w szczegółach zamówienia.'))}
      </p>
      {delivery === 'shipping' && (
        <fieldset class="shop-part">
          <legend>{translate('Adres dostawy')}</legend>
          <FieldGrid>
            {addressFields.map(({ name, label, ...look }) => (
              <TextField key={name} label={translate(label)} maxLength={150} {...look} {...address.field(name)} />
            ))}
          </FieldGrid>
        </fieldset>
      )}
      <TextAreaField label={translate('Uwagi do zamówienia')} rows={2} maxLength={500} {...field('note')} />
      {seller && (
        <Notice>
          {joinFacts(
            translate('Sprzedawca'),
            seller.legal_name,
            seller.address,
            seller.contact_email,
            seller.tax_no && `NIP ${seller.tax_no}`,
          )}
        </Notice>
      )}
      {terms ? (
        <>
          <Fold title={translate('Warunki sprzedawcy')} className="shop-fold">
            <p class="typed is-quiet">{terms}</p>
          </Fold>
          <CheckField
            required
            label={translate('Zapoznałem/am się z opisem, ceną, dostawą i warunkami sprzedawcy.')}
            checked={isAccepted}
            onValue={(ticked) => {
              // Ticking replaces the whole record, so consents to earlier prices or terms are
              // dropped. Unticking leaves it empty, which also silences the message about changed
              // conditions.
              const pieces = lines.map((line) => [condition(line), line.quantity]);
              change({ accepted: ticked ? Object.fromEntries(pieces) : {} });
            }}
          />
        </>
      ) : (
        <Notice tone="amber">
          {translate('Sprzedawca nie podał jeszcze warunków sprzedaży i nie przyjmuje zamówień.')}
        </Notice>
      )}
      <Notice calm>
        {translate(
          'Zamówienie z obowiązkiem zapłaty. Dostawa zostanie doliczona zgodnie z wybranym sposobem odbioru. Płatność potwierdza operator lub obsługa po otrzymaniu wpłaty.',
        )}
      </Notice>
    </FormDialog>
  );
}
