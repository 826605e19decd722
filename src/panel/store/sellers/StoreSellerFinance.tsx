/*
 * Draws the sellers and their settlement report, and holds what both depend on: the directory, the
 * applied filter, the one open dialog and the outcome of the last change. The directory comes from
 * the parent or from a load of its own, and settlements are asked for only once it lists a seller.
 * Cards and rows either open a dialog or start a check straight away. Saves, checks, splits and
 * refunds all run through the report's save or write, so one busy flag covers them.
 */
import { useState } from 'preact/hooks';
import { errorText, failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useLoad, useOpened, useScreenRecords } from '../../../core/hooks';
import type { Names } from '../../../core/labels';
import { Block, Button, LinkButton, PanelEmptyState, RecordGrid, ScreenOutcome, Skeleton } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { StoreSeller, StoreSellerDirectory, StoreSettlement, StoreSettlementFilter } from '../records';
import {
  dispatchSplit,
  loadSellers,
  loadSettlements,
  orderRefund,
  type RefundOrder,
  type RefundRecord,
  recordRefund,
  type SellerDraft,
  saveSeller,
  settlementQuery,
  verifySeller,
  verifySplit,
} from './api';
import { RefundDialog } from './RefundDialog';
import { SellerCard } from './SellerCard';
import { SellerEditor } from './SellerEditor';
import { SettlementReport } from './SettlementReport';
import { SettlementRow } from './SettlementRow';
import { SplitDialog } from './SplitDialog';
import { newSellerDefaults } from './seller';
import { settlementFilterDefaults } from './settlement';
import '../store.css';

interface Props {
  /** From the store's screen; without it this one loads its own. */
  directory?: StoreSellerDirectory;
  /** For whom each order is; the store's screen knows. */
  buyers?: Names;
  /**
   * Called with the directory that saving or verifying a seller answers with. A parent that passes
   * directory has to hand the new one back through that prop, or the screen goes on showing the
   * old sellers.
   */
  onDirectory?: (directory: StoreSellerDirectory) => void;
}

/**
 * One value stands for all three dialogs, so two can't be open together. The kind also tells which
 * record comes along: a draft for the seller's editor, or the settlement as it was when the dialog
 * opened.
 */
type OpenDialog = { kind: 'seller'; seller: SellerDraft } | { kind: 'split' | 'refund'; settlement: StoreSettlement };

/** Those on whose behalf the organization sells, and how their payments were split and refunded. */
export function StoreSellerFinance({ directory: given, buyers, onDirectory }: Props) {
  // With a directory from the parent there is no loader, so the same sellers are not fetched
  // twice.
  const own = useLoad(given ? null : loadSellers, { key: 'sellers' });
  // The parent's directory wins over the loaded one, even after own.replace has stored something
  // newer.
  const directory = given ?? own.data;
  const sellers = directory?.items ?? [];
  const canManage = !!directory?.can_manage;
  const [filter, setFilter] = useState(settlementFilterDefaults);
  // No sellers means no loader, also while the directory is still on its way. The query serves as
  // the key, so two filters that send the same query count as the same report.
  const report = useScreenRecords(sellers.length ? () => loadSettlements(filter) : null, {
    key: settlementQuery(filter),
  });
  const { dialog, open, close } = useOpened<OpenDialog>(report.clear);
  const busy = !!report.busy;
  // Anything but undefined counts as a failed directory load, and it hides the report's own error:
  // without the directory there are no sellers to report on.
  const error = own.error === undefined ? report.error : errorText(own.error);

  const applyFilter = (next: StoreSettlementFilter) => {
    report.clear();
    // Applying the filter already in force leaves the key as it is, so setting it would bring no
    // fresh figures; the explicit reload does. Choosing seller "a" twice gives "?seller_id=a" both
    // times and takes this path.
    if (settlementQuery(next) === settlementQuery(filter)) void report.reload();
    else setFilter(next);
  };
  // Keeps the answer in both places the directory can come from: the own load and, if it listens,
  // the parent.
  const keepDirectory = (next: StoreSellerDirectory) => {
    own.replace(next);
    onDirectory?.(next);
  };
  // The directory is replaced inside the promise being saved, so a refused save leaves the old one
  // in place. The editor closes through onSaved, which keeps the typed values on screen when the
  // save fails.
  const submitSeller = (seller: SellerDraft) =>
    report.save(() => saveSeller(seller).then(keepDirectory), {
      notice: text('Zapisano dane sprzedawcy.'),
      onSaved: close,
    });
  // Takes the seller as its card shows it, because verifySeller sends that version as the expected
  // one.
  const checkSeller = (seller: StoreSeller) =>
    report.write(() => verifySeller(seller).then(keepDirectory), {
      notice: text('Zaktualizowano stan weryfikacji operatora.'),
    });
  // Needs no version, unlike the check of a seller: verifySplit sends the order's id and an empty
  // body.
  const checkSplit = (settlement: StoreSettlement) =>
    report.write(() => verifySplit(settlement), { notice: text('Sprawdzono stan podziału u operatora.') });
  // The operator may have taken an order that seems to have failed: only the report can tell.
  const submitSplit = (settlement: StoreSettlement) =>
    report
      .write(() => dispatchSplit(settlement), {
        notice: text('Zaktualizowano stan zlecenia podziału.'),
        // True whatever went wrong, so no kind of failure skips the reload. The close below hangs
        // on the promise and not on onSaved, so it does not depend on the order having been
        // accepted.
        reloadIf: () => true,
      })
      .then(close);
  // Serves both kinds of refund, told apart by the amount field alone: with it the operator is
  // told to pay, without it a refund already made is written down. Giving RefundRecord an amount
  // would turn a booking into a payment order. The notices differ for the same reason, as an order
  // still has an outcome to wait for.
  const submitStoreRefund = (settlement: StoreSettlement, refund: RefundOrder | RefundRecord) =>
    report.write(() => ('amount' in refund ? orderRefund(settlement, refund) : recordRefund(settlement, refund)), {
      notice: 'amount' in refund ? text('Sprawdź stan zwrotu w zestawieniu.') : text('Zwrot został uzgodniony.'),
      onSaved: close,
    });
  // In a dialog, a report that failed to load would read as a refusal.
  const refusal = failureText(report.refusal);
  // Shared by the three dialogs; the split and refund ones add the refusal and the subject.
  const frame = { busy, onClose: close };
  // Rows and dialogs name a settlement with the same words. The buyer is undefined when the parent
  // passed no names or has none for this order.
  const subjectOf = ({ order_id, order_name, seller_name }: StoreSettlement) =>
    joinFacts(order_name, buyers?.get(order_id), seller_name);

  // The outcome bar keeps quiet about errors while a dialog is open, since the split and refund
  // dialogs show the refusal themselves. The refund dialog looks its settlement up again by
  // order_id, so a reloaded report reaches it while it is open; if the report no longer lists that
  // order, the settlement from the opening stays. The submit may use that older one, because both
  // refund requests take only its order_id.
  return (
    <div class="screen">
      <ScreenOutcome
        error={dialog ? '' : error}
        notice={report.notice}
        busy={busy}
        action={!directory && <LinkButton onClick={() => own.reload()}>{translate('Odśwież')}</LinkButton>}
      />
      <Block
        eyebrow={translate('Finanse sklepu')}
        title={translate('Sprzedawcy i rozliczenia')}
        note={translate(
          'Przypisz operatora do sprzedawcy. Zestawienie pokazuje prowizję, zwroty i potwierdzony podział wpłaty.',
        )}
        action={
          canManage && (
            <Button
              type="button"
              secondary
              icon="Plus"
              disabled={busy}
              onClick={() => open({ kind: 'seller', seller: newSellerDefaults() })}
            >
              {translate('Dodaj sprzedawcę')}
            </Button>
          )
        }
      >
        {!directory && !error && <Skeleton shape="cards" label={translate('Wczytywanie rozliczeń…')} />}
        {directory && sellers.length === 0 && (
          <PanelEmptyState
            icon="ShoppingBag"
            title={translate('Brak przypisanych sprzedawców')}
            text={translate(
              canManage
                ? 'Dodaj profil sprzedawcy i zweryfikuj jego konto przed publikacją produktów.'
                : 'Rozliczenia pojawią się po przypisaniu Cię do sprzedawcy przez administratora.',
            )}
          />
        )}
        <RecordGrid>
          {sellers.map((seller) => (
            <SellerCard
              key={seller.id}
              seller={seller}
              canManage={canManage}
              busy={busy}
              onEdit={() => open({ kind: 'seller', seller })}
              onVerify={() => checkSeller(seller)}
            />
          ))}
        </RecordGrid>
      </Block>
      {sellers.length > 0 && (
        <SettlementReport
          report={report.data}
          loading={report.loading}
          sellers={sellers}
          applied={filter}
          onApply={applyFilter}
          drawRow={(settlement) => (
            <SettlementRow
              key={settlement.order_id}
              settlement={settlement}
              subject={subjectOf(settlement)}
              canManage={canManage}
              busy={busy}
              onVerify={() => checkSplit(settlement)}
              onSplit={() => open({ kind: 'split', settlement })}
              onRefund={() => open({ kind: 'refund', settlement })}
            />
          )}
        />
      )}

      {dialog?.kind === 'seller' && (
        <SellerEditor {...frame} seller={dialog.seller} staff={directory?.staff} onSave={submitSeller} />
      )}
      {dialog?.kind === 'split' && (
        <SplitDialog
          {...frame}
          error={refusal}
          subject={subjectOf(dialog.settlement)}
          settlement={dialog.settlement}
          onSubmit={() => submitSplit(dialog.settlement)}
        />
      )}
      {dialog?.kind === 'refund' && (
        <RefundDialog
          {...frame}
          error={refusal}
          subject={subjectOf(dialog.settlement)}
          settlement={
            report.data?.items.find(({ order_id }) => order_id === dialog.settlement.order_id) ?? dialog.settlement
          }
          onLook={report.follow}
          onRefund={(refund) => submitStoreRefund(dialog.settlement, refund)}
        />
      )}
    </div>
  );
}
