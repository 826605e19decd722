/*
 * Draws the online payment block of one charge. A paid or cancelled charge gets the fiscal invoice
 * link alone; any other also gets a button that opens a panel of operators. Opening the panel is
 * what makes `useCheckout` ask for the options, and the attempts that come with them decide what
 * is allowed: one in progress disables the pay buttons, and one that asks too much brings a
 * warning. Paying, resuming and refreshing all go through that hook.
 */
import { useRef, useState } from 'preact/hooks';
import { formatMoney } from '../../../../core/money';
import { amountLeft, type Invoice } from '../../../../core/records';
import { Button, ErrorNote, Icon, LinkButton, Notice, Pill, Skeleton, useKeptFocus } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import {
  asksTooMuch,
  doNotFinish,
  endedUnpaid,
  isInProgress,
  isUsable,
  mayBePaid,
  paymentStateLabel,
  providerLabel,
} from '../payment-states';
import { useCheckout } from './checkout';
import { InvoiceFiscalLink } from './InvoiceFiscalLink';
import './online-payment.css';

interface Props {
  invoice: Invoice;
  /** The choice of operators is open from the start. */
  startOpen?: boolean;
}

/** Pays one charge through an operator. Nothing here marks it paid: only the server does. */
export function InvoiceOnlinePayment({ invoice, startOpen }: Props) {
  // The hooks of the checkout live in OperatorChoice, so returning early here does not change the
  // order of hooks.
  if (invoice.status === 'paid' || invoice.status === 'cancelled') return <InvoiceFiscalLink invoice={invoice} />;
  // The key on OperatorChoice remounts it for another charge, so an open panel or an error is not
  // carried over.
  return (
    <div class="block pay-online">
      <OperatorChoice key={invoice.id} invoice={invoice} startOpen={startOpen} />
      <InvoiceFiscalLink invoice={invoice} />
    </div>
  );
}

/**
 * The hint to pay by ordinary transfer needs four things at once: operators are listed, none is
 * usable, no attempt may still turn out paid, and the charge has no `store_seller_id`. Shown
 * beside an attempt that may yet be paid, it could lead to a second payment.
 */
function OperatorChoice({ invoice, startOpen = false }: Props) {
  const [open, setOpen] = useState(startOpen);
  const { options, loading, busy, error, ...checkout } = useCheckout(invoice, open);
  const panel = useRef<HTMLDivElement>(null);
  // The pay buttons are disabled while an action runs, and a disabled button cannot hold the
  // focus; the panel's tabIndex of -1 lets it take focus from a script.
  useKeptFocus(panel, !!busy);

  const { items = [], attempts = [] } = options ?? {};
  // The server's amount wins over the record's once the options are there. `??` lets a 0 through,
  // which then makes `canPay` false.
  const amount = options?.amount ?? amountLeft(invoice);
  // A pending attempt for 20000 on a charge with 15000 still open sets this; the resume links then
  // turn quiet but keep working.
  const tooMuch = attempts.some((attempt) => asksTooMuch(attempt, invoice));
  // Attempts that expired or failed do not count as in progress, so the payer can try again after
  // them.
  const canPay = !busy && amount > 0 && !attempts.some(isInProgress);
  // Clearing first keeps the error of an earlier action from greeting whoever reopens the panel.
  const toggle = () => {
    checkout.clear();
    setOpen(!open);
  };

  return (
    <>
      <Button type="button" secondary icon="CreditCard" aria-expanded={open} disabled={!!busy} onClick={toggle}>
        {translate('Płatność online')}
        <Icon name={open ? 'ChevronUp' : 'ChevronDown'} size={16} />
      </Button>
      {open && (
        <div ref={panel} class="block pay-choice" tabIndex={-1}>
          <p>
            {translate('Do zapłaty:')} <b class="amount">{formatMoney(amount)}</b>
          </p>
          <p class="footnote">
            {translate(
              'Rozliczenie następuje po potwierdzeniu przez operatora. Powrót ze strony płatności nie oznacza zaksięgowania wpłaty.',
            )}
          </p>
          <div class="pay-attempts" aria-live="polite">
            {tooMuch && <Notice tone="amber">{translate(doNotFinish)}</Notice>}
            {attempts
              .filter((attempt) => !endedUnpaid(attempt))
              .map(({ id, provider, state, amount, url }) => (
                <p key={id}>
                  <Pill tone={state === 'settled' ? 'green' : 'gold'}>
                    {providerLabel(provider)} · {paymentStateLabel(state)}
                  </Pill>
                  {state === 'pending' && url && (
                    <LinkButton
                      quiet={tooMuch}
                      icon="ExternalLink"
                      disabled={!!busy}
                      onClick={() => checkout.resume(url)}
                    >
                      {translate('Dokończ rozpoczętą płatność')} · {formatMoney(amount)}
                    </LinkButton>
                  )}
                </p>
              ))}
          </div>
          {loading && !options && <Skeleton shape="form" count={1} label={translate('Sprawdzamy metody płatności…')} />}
          {items.map((operator) => {
            // The first usable operator gets the primary button and later usable ones the
            // secondary look. Its key is also the name of the running action, which is how `busy`
            // marks the right button.
            const label = translate(operator.key === 'p24' ? 'Zapłać przez Przelewy24' : 'Zapłać przez Stripe');
            return isUsable(operator) ? (
              <Button
                key={operator.key}
                type="button"
                secondary={operator !== items.find(isUsable)}
                busy={busy === operator.key}
                disabled={!canPay}
                onClick={() => checkout.pay(operator.key)}
              >
                {label}
              </Button>
            ) : (
              <LinkButton key={operator.key} quiet disabled>
                {label} · {translate('oczekuje na konfigurację')}
              </LinkButton>
            );
          })}
          {items.length > 0 && !items.some(isUsable) && !attempts.some(mayBePaid) && !invoice.store_seller_id && (
            <Notice calm icon="Banknote">
              {translate(
                'Płatności online nie są jeszcze włączone u organizatora. Zapłać zwykłym przelewem — w tytule podaj numer {0}.',
                invoice.name,
              )}{' '}
              <LinkButton href="/panel/platnosci">{translate('Przejdź do płatności')}</LinkButton>
            </Notice>
          )}
          <LinkButton icon="Activity" onClick={checkout.refresh}>
            {translate('Odśwież status')}
          </LinkButton>
          <ErrorNote>{error}</ErrorNote>
        </div>
      )}
    </>
  );
}
