/*
 * Lays out the payments screen and holds the state its tabs and sheets share: the chosen person,
 * the open sheet and whether a payment has been started. Loaded invoices pass through
 * `paymentsView`, which narrows them to the chosen person. The first open charge of that view then
 * decides which online payment options are loaded. The tabs get the results through one `shared`
 * object and report back through its callbacks. A refresh reloads the invoices first and the
 * payment options after them.
 */
import { useRef, useState } from 'preact/hooks';
import { useAction, useLoad, usePageReturn } from '../../../../core/hooks';
import { type BootstrapData, dataIndex, type Invoice } from '../../../../core/records';
import type { Reload } from '../../../../core/screen-props';
import { useNow, warsawToday } from '../../../../core/time';
import { Icon, IconButton, SegmentedTabs, useKeptFocus } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { MessageSafetyCheck } from '../../../communication';
import { PassesPage } from '../../../schedule';
import { loadFiscalSummaries } from '../api';
import { useOnlineAvailability } from './availability';
import { BankTransferSheet } from './BankTransferSheet';
import { DueTab } from './DueTab';
import { fiscalIds, paymentsView, personSummary } from './family-view';
import { HistoryTab } from './HistoryTab';
import { OnlinePaymentSheet } from './OnlinePaymentSheet';
import { usePaymentTabs } from './payment-tabs';
import type { TabProps } from './tab-props';
import './family-payments.css';

interface Props {
  data: BootstrapData;
  refresh: Reload;
}

/** What a family owes and by when, what it has paid, and the ways to pay now. */
export function FamilyPayments({ data, refresh }: Props) {
  const { invoices, participants = [], enrollments = [] } = data;
  const today = warsawToday(useNow());
  const [selectedId, setSelectedId] = useState('');
  const [sheet, setSheet] = useState<{ way: 'online' | 'transfer'; invoice: Invoice }>();
  // A ref, since nothing drawn depends on it: it only tells the page-return handler whether there
  // may be a payment to look for.
  const hasBegunToPay = useRef(false);
  const panel = useRef<HTMLDivElement>(null);

  // Looked up afresh on each render, so a person who is gone from reloaded data no longer filters
  // anything. The stale id is then cleared during render, and the condition stops that from
  // looping: once the id is empty, it fails.
  const selected = participants.find(({ id }) => id === selectedId);
  if (selectedId && !selected) setSelectedId('');
  const view = paymentsView(invoices ?? [], today, selected?.id);
  const { tab, setTab, ...tabs } = usePaymentTabs(view.open.length);
  // The view is already narrowed, so choosing another person can change the nearest charge and
  // with it the options that are loaded.
  const { availability, recheck } = useOnlineAvailability(view.open[0]);
  const ids = fiscalIds(invoices ?? []);
  // Joining the ids gives a key that changes only when the list does, not on each render that
  // builds a new array. With no ids, nothing is requested and the result is an empty record.
  const fiscal = useLoad(async () => (ids.length ? loadFiscalSummaries(ids) : {}), {
    key: ids.join(),
    onChange: 'keep',
  });

  const refreshing = useAction();
  useKeptFocus(panel, !!refreshing.busy);
  // The recheck waits until the refresh has succeeded; if `refresh` rejects, it is not run.
  const refreshPage = () => refreshing.run(() => refresh().then(() => recheck()));
  // Coming back matters only after a way to pay was chosen here, when the balance may have changed
  // elsewhere. Other returns load nothing.
  usePageReturn(() => {
    if (!hasBegunToPay.current) return;
    void refresh();
    void recheck();
  });

  const personOf = ({ participant_id }: Invoice) =>
    dataIndex(data).participants.get(participant_id)?.name ?? translate('Uczestnik');
  const shared: TabProps = {
    invoices,
    view,
    fiscal: fiscal.data ?? {},
    selected,
    personOf,
    // Choosing the same person twice clears the filter, and so does an empty id, whoever was
    // chosen before.
    onToggle: (id) => setSelectedId(id === selectedId ? '' : id),
    // Leads from the due tab to the history, and from the history or the passes to the due tab.
    // The pressed button goes away with its tab, so focus moves to the panel, which accepts it
    // through `tabIndex={-1}`.
    onOtherTab: () => {
      setTab(tab === 'due' ? 'history' : 'due');
      panel.current?.focus();
    },
  };
  // An open sheet follows its charge, which may be paid or corrected meanwhile.
  const inSheet = sheet && (invoices?.find(({ id }) => id === sheet.invoice.id) ?? sheet.invoice);
  // A pass links to the payments, which is this very page.
  const followPassLink = ({ target }: Event) => {
    if ((target as Element).closest('a[href="/panel/platnosci"]')) shared.onOtherTab();
  };

  return (
    <div class="screen pp-payments">
      <header class="pp-lead">
        <div>
          <p class="eyebrow pp-note">
            <Icon name="ShieldCheck" size={16} />
            {translate('Twoje płatności')}
          </p>
          <h2>{translate('Prosto, bezpiecznie, wszystko pod kontrolą.')}</h2>
        </div>
        <div class="pp-safety">
          <MessageSafetyCheck />
        </div>
        <IconButton
          lined
          icon="RefreshCw"
          label={translate('Odśwież płatności')}
          busy={!!refreshing.busy}
          onClick={refreshPage}
        />
      </header>
      <SegmentedTabs
        look="page"
        label={translate('Widok płatności')}
        items={tabs.items}
        value={tab}
        onChange={setTab}
      />
      <div
        ref={panel}
        class="screen"
        role="tabpanel"
        aria-label={tabs.label}
        tabIndex={-1}
        onClickCapture={followPassLink}
      >
        {tab === 'due' && (
          <DueTab
            {...shared}
            people={participants.map((one) => personSummary(one, invoices ?? [], enrollments, today))}
            today={today}
            availability={availability}
            onRecheck={() => recheck()}
            onPay={(way, invoice) => {
              // Set for a transfer as well as for an online payment, and not reset when the sheet
              // closes, so later returns to the page still reload.
              hasBegunToPay.current = true;
              setSheet({ way, invoice });
            }}
          />
        )}
        {tab === 'history' && <HistoryTab {...shared} participants={participants} />}
        {tab === 'passes' && <PassesPage data={data} admin={false} onDone={refresh} />}
      </div>

      {inSheet && sheet.way === 'online' && (
        <OnlinePaymentSheet
          invoice={inSheet}
          person={personOf(inSheet)}
          provider={availability.provider}
          today={today}
          onClose={() => {
            // Closing the online sheet also refreshes the page, as the charge may have been paid
            // meanwhile. Closing the transfer sheet does not.
            setSheet(undefined);
            void refreshPage();
          }}
        />
      )}
      {inSheet && sheet.way === 'transfer' && (
        <BankTransferSheet invoice={inSheet} person={personOf(inSheet)} onClose={() => setSheet(undefined)} />
      )}
    </div>
  );
}
