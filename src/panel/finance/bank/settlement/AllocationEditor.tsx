/*
 * Lets the user split one transfer over open invoices. The draft lives in `shares`, filled from
 * the earlier decision, and from it each render works out the problem text, the overpayment and
 * the `decision` to save. Suggested and searched invoices use the same `PickLine`, whose buttons
 * change the draft through `pick`; typed amounts change it directly. Nothing leaves the dialog
 * until one of the two save buttons passes the decision to `onSave`.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { Button, bringIntoView, CheckField, DialogFoot, Modal, Notice, SearchField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { BankTransaction, MatchCandidate, OpenInvoice, SettlementDecision } from '../api';
import { canBook, type OpenInvoices, overpays } from '../decisions';
import { TransferHead } from '../TransferHead';
import { PickLine } from './PickLine';
import { ShareLine } from './ShareLine';
import { canAddRest, findInvoices, mostFound, restShare, retyped, type Share, shareOf, splitProblem } from './split';

interface Props {
  transfer: BankTransaction;
  initial: SettlementDecision | undefined;
  invoices: OpenInvoices;
  busy: boolean;
  /**
   * Both save buttons send the same decision. `settleAtOnce` is false for marking the transfer as
   * ready and true for settling it now.
   */
  onSave: (decision: SettlementDecision, settleAtOnce: boolean) => void;
  onClose: () => void;
}

/** Chooses by hand which invoices one transfer pays, and how much of it goes to each. Sends nothing. */
export function AllocationEditor({ transfer, initial, invoices, busy, onSave, onClose }: Props) {
  const total = transfer.amount;
  // Runs once, when the dialog opens: later changes of `initial` do not overwrite the user's
  // draft. Allocations to invoices that are not in `invoices` are dropped here.
  const [shares, setShares] = useState(() =>
    (initial?.allocations ?? []).filter(({ invoice_id }) => invoices.has(invoice_id)).map(shareOf),
  );
  const [consent, setConsent] = useState(initial?.accept_overpayment ?? false);
  const [search, setSearch] = useState('');

  const isOverpaid = overpays(shares, invoices);
  const problem = splitProblem(shares, total);
  // Built anew on each render. Consent counts only while the split overpays, so a tick left over
  // from an earlier split, whose checkbox is now hidden, is not saved.
  const decision: SettlementDecision = {
    allocations: shares.map(({ invoice_id, amount }) => ({ invoice_id, amount })),
    accept_overpayment: isOverpaid && consent,
  };
  // Two conditions: the typed split has no problem, and `canBook` accepts the decision, which it
  // sees with the consent included.
  const canSave = !problem && canBook(decision, total, invoices);
  // May be undefined, in which case no list is drawn; an empty result gets its own message. At
  // most `mostFound` lines are shown, with a note that gives both counts when there are more.
  const found = findInvoices(invoices.values(), search);

  // Choosing and removing take away the pressed button; the split, which may lie far below, shows what came of it.
  const body = useRef<HTMLDivElement>(null);
  // A counter and not a flag, so each pick runs the effect below again. 0 means that nothing was
  // picked yet, which keeps the focus alone when the dialog opens.
  const [picks, setPicks] = useState(0);
  // Runs after the DOM has changed, so the split section made by the first pick can already be
  // found. When the last share is removed that section is gone, and the first input in the body
  // takes the focus.
  useLayoutEffect(() => {
    if (!picks) return;
    const next = body.current?.querySelector<HTMLElement>('.bi-split') ?? body.current?.querySelector('input');
    // The browser's own scrolling is held back because `bringIntoView` does it next.
    next?.focus({ preventScroll: true });
    bringIntoView(next);
  }, [picks]);
  // For choosing, adding and removing only. Typing an amount calls `setShares` alone; through
  // `pick`, each keystroke would move the focus out of the field.
  const pick = (next: Share[]) => {
    setShares(next);
    setPicks(picks + 1);
  };

  // Choosing replaces the whole split: for a transfer of 14900, the invoice gets all 14900 and
  // earlier shares are gone. Adding the rest keeps them and appends one. An invoice may stand
  // among the hints and the search results at once, and is marked as chosen in both.
  const pickLine = (invoice: OpenInvoice, candidate?: MatchCandidate) => (
    <PickLine
      key={invoice.invoice_id}
      invoice={invoice}
      candidate={candidate}
      chosen={shares.some(({ invoice_id }) => invoice_id === invoice.invoice_id)}
      onChoose={() => pick([shareOf({ invoice_id: invoice.invoice_id, amount: total })])}
      onAddRest={canAddRest(shares, total) ? () => pick([...shares, restShare(shares, total, invoice)]) : undefined}
    />
  );
  // Candidates whose invoice is not in `invoices` are left out. The number that remains, not the
  // number suggested, decides whether the section appears and whether the form takes the focus.
  const hints = (transfer.suggestion?.candidates ?? []).flatMap((candidate) => {
    const invoice = invoices.get(candidate.invoice_id);
    return invoice ? [pickLine(invoice, candidate)] : [];
  });

  return (
    <Modal title={translate('Przypisz przelew')} focusForm={hints.length === 0} onClose={onClose}>
      <div ref={body} class="modal-body bi-editor">
        <TransferHead transfer={transfer} />
        {hints.length > 0 && (
          <section>
            <h3>{translate('Podpowiedzi')}</h3>
            <ul class="rows">{hints}</ul>
          </section>
        )}
        <section>
          <h3>{translate('Inna należność')}</h3>
          <SearchField
            label={translate('Szukaj należności')}
            placeholder={translate('Numer, uczestnik lub kwota')}
            value={search}
            onValue={setSearch}
          />
          {invoices.size === 0 ? (
            <p class="footnote">{translate('Nie ma otwartych należności do rozliczenia.')}</p>
          ) : found?.length === 0 ? (
            <p class="footnote">{translate('Brak otwartych należności pasujących do wyszukiwania.')}</p>
          ) : (
            found && <ul class="rows">{found.slice(0, mostFound).map((invoice) => pickLine(invoice))}</ul>
          )}
          {found && found.length > mostFound && (
            <p class="footnote">{translate('Widać {0} z {1}. Zawęź wyszukiwanie.', mostFound, found.length)}</p>
          )}
        </section>
        {shares.length > 0 && (
          <section class="bi-split" aria-label={translate('Podział kwoty')} tabIndex={-1}>
            <h3>{translate('Podział kwoty')}</h3>
            <ul class="rows">
              {shares.map((share) => (
                <ShareLine
                  key={share.invoice_id}
                  share={share}
                  invoice={invoices.get(share.invoice_id)}
                  onType={(typed) => setShares(shares.map((one) => (one === share ? retyped(one, typed) : one)))}
                  onRemove={() => pick(shares.filter((one) => one !== share))}
                />
              ))}
            </ul>
            <Notice tone={problem ? 'amber' : 'green'} live="status">
              {problem || translate('Przypisano całą kwotę przelewu.')}
            </Notice>
            {isOverpaid && (
              <CheckField
                label={translate(
                  'Potwierdzam nadpłatę. Kwota zostanie zaksięgowana, a w zadaniach pojawi się prośba o wyjaśnienie z rodziną.',
                )}
                checked={consent}
                onValue={setConsent}
              />
            )}
          </section>
        )}
      </div>
      <DialogFoot>
        <Button type="button" secondary onClick={onClose}>
          {translate('Anuluj')}
        </Button>
        <Button type="button" secondary disabled={!canSave || busy} onClick={() => onSave(decision, false)}>
          {translate('Zaznacz do rozliczenia')}
        </Button>
        <Button type="button" busy={busy} disabled={!canSave} onClick={() => onSave(decision, true)}>
          {translate('Rozlicz teraz')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}
