/*
 * Shows a marketplace product in full and lets a parent go on to the store of its seller. obstacle
 * decides which of two bodies is drawn: the connecting form, or the bare facts with the reason why
 * the visitor cannot go on. Both bodies show the same ProductFacts. The form first connects the
 * account for a chosen participant, then enters the organization that the answer names.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import type { Participant } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Button, CheckField, DialogFoot, DialogForm, Modal, Notice, ParticipantField, Pill } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { enterOrganization } from '../../organization';
import { connectToSeller, type MarketProduct, publicPhotoUrl } from './api';

interface Props {
  product: MarketProduct;
  /**
   * Undefined both for somebody not signed in and while the answer is awaited; loading tells the
   * two apart.
   */
  visitor: SessionUser | undefined;
  /** A parent's. */
  family: Participant[] | undefined;
  /** Who the visitor is. */
  loading: boolean;
  onClose: () => void;
}

/** Why a visitor cannot go on to the seller's store; "" for a parent who can. */
function obstacle(visitor: SessionUser | undefined): string {
  // Comes first, because the checks below read fields of the visitor.
  if (!visitor) return text('Zaloguj się jako rodzic, aby połączyć konto ze sklepem i wybrać uczestnika.');
  if (visitor.role !== 'parent') {
    return text('Zakup w marketplace obsłuż w kontekście rodzica. Kontekst organizacji zmienisz w Moim koncie.');
  }
  // A synthetic parent has the right role but is still held back.
  return visitor.synthetic
    ? text(
        'Konto przykładowe nie łączy się z rzeczywistymi sprzedawcami. Przykładowy sklep jest dostępny w Twoim panelu.',
      )
    : '';
}

/**
 * The family is undefined until it is loaded, and stays so for a visitor who is not a parent; the
 * default gives the form an empty list.
 */
export function MarketProductDialog({ product, visitor, family = [], loading, onClose }: Props) {
  // While loading this already holds the request to sign in, as the visitor is still undefined.
  // Each use below therefore checks loading too, or a signed-in parent would briefly be told to
  // sign in.
  const why = obstacle(visitor);
  // During loading only the product facts appear. Afterwards comes either the form or the notice,
  // and the sign-in button is added only when there is no visitor at all.
  return (
    <Modal title={product.name} focusForm={false} onClose={onClose}>
      {!loading && !why ? (
        <ConnectForm product={product} participants={family} />
      ) : (
        <>
          <div class="modal-body">
            <ProductFacts product={product} />
            {!loading && <Notice>{translate(why)}</Notice>}
          </div>
          {!loading && !visitor && (
            <DialogFoot>
              <Button href="/logowanie">{translate('Zaloguj się')}</Button>
            </DialogFoot>
          )}
        </>
      )}
    </Modal>
  );
}

function ProductFacts({ product }: { product: MarketProduct }) {
  const { name, description, photos, seller, variants } = product;
  // Any part of the seller's address can be missing, and filtering leaves no stray space or comma:
  // without a postal code the town is just the city, and without a street the line starts with the
  // town.
  const town = [seller.postal_code, seller.city].filter(Boolean).join(' ');
  return (
    <>
      <p class="typed is-quiet">{description}</p>
      {!!photos?.length && (
        <div class="shop-market-photos">
          {photos.map((id, place) => (
            <img
              key={id}
              src={publicPhotoUrl(id)}
              alt={translate('{0} · zdjęcie {1}', name, place + 1)}
              loading="lazy"
            />
          ))}
        </div>
      )}
      <section class="shop-box">
        <p>
          <small class="sub">{translate('Sprzedawca')}</small>
          <b>{seller.name || '—'}</b>
          <br />
          {[seller.street, town].filter(Boolean).join(', ')}
          <br />
          {joinFacts(seller.email, seller.tax_no && `NIP ${seller.tax_no}`)}
        </p>
      </section>
      <ul class="rows shop-rows">
        {variants?.map(({ id, size, color, price, stock }) => (
          <li key={id} class="row">
            <span class="grow">{joinFacts(size, color)}</span>
            <Pill tone={stock > 0 ? 'green' : 'muted'}>{translate(stock > 0 ? 'Dostępny' : 'Niedostępny')}</Pill>
            <b class="num">{formatMoney(price)}</b>
          </li>
        ))}
      </ul>
    </>
  );
}

function ConnectForm({ product, participants }: { product: MarketProduct; participants: Participant[] }) {
  // Empty until somebody is chosen.
  const [participant, setParticipant] = useState('');
  const action = useAction();
  const connect = async () => {
    // The participant is read when the form is sent. The consent is a constant because the tick is
    // not kept in state: the required checkbox in the form stands for it, so it must stay
    // required.
    const { tenant_id } = await connectToSeller({ product_id: product.id, participant_id: participant, consent: true });
    // Has to wait for the connection, which gives the tenant_id. If connecting fails, this line is
    // not reached and the visitor stays in the dialog.
    await enterOrganization(tenant_id, '/panel/sklep');
  };
  // An edit clears the outcome of the last try, so an old error does not stand beside new input.
  return (
    <DialogForm
      submitLabel={translate('Otwórz sklep sprzedawcy')}
      busy={!!action.busy}
      error={failureText(action.error)}
      onChange={action.clear}
      onSubmit={() => action.run(connect)}
    >
      <ProductFacts product={product} />
      <ParticipantField
        label={translate('Dla kogo kupujesz?')}
        placeholder={translate('Wybierz uczestnika rodziny')}
        participants={participants}
        value={participant}
        onValue={setParticipant}
      />
      <CheckField
        required
        label={translate(
          'Zgadzam się połączyć konto ze sprzedawcą i przekazać imię, nazwisko oraz datę urodzenia wybranej osoby w celu obsługi zamówienia. Pozostałe dane, zajęcia i rozliczenia pozostają prywatne.',
        )}
      />
    </DialogForm>
  );
}
