/*
 * Shows a sales report with a filter form, totals, a list of settlements and a CSV download. Two
 * filters live side by side: `applied` belongs to the report on screen, while the form holds what
 * the user is still choosing. Submitting hands the form to `onApply`; the parent then supplies the
 * new report and the new `applied`. Rows are drawn by `drawRow`, so their actions stay with the
 * parent.
 */
import type { VNode } from 'preact';
import { useForm } from '../../../core/hooks';
import { formatMoney } from '../../../core/money';
import {
  Block,
  Button,
  ExportDownloadButton,
  Figures,
  Icon,
  LoadingState,
  LongList,
  PanelEmptyState,
  SelectField,
  StatTile,
  TextField,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import type { StoreSeller, StoreSettlement, StoreSettlementFilter, StoreSettlementReport } from '../records';
import { settlementsFile } from './api';

interface Props {
  /**
   * Undefined means there is no report to show, which differs from a report with no items: that
   * one still has totals and gets the empty state.
   */
  report: StoreSettlementReport | undefined;
  loading: boolean;
  sellers: readonly StoreSeller[];
  /** The filter of the report that is shown. */
  applied: StoreSettlementFilter;
  onApply: (filter: StoreSettlementFilter) => void;
  drawRow: (settlement: StoreSettlement) => VNode;
}

export function SettlementReport({ report, loading, sellers, applied, onApply, drawRow }: Props) {
  const { form, field } = useForm(applied);
  // Without `preventDefault` the browser would submit the form itself and load the page anew.
  const apply = (event: Event) => {
    event.preventDefault();
    onApply(form);
  };

  // The download uses `applied`, not `form`, so the file follows the report on screen even when
  // the dates have been changed but not submitted. Each date limits the other, and an empty one
  // becomes undefined so that it sets no limit. The loading state needs a missing report, so an
  // earlier report stays visible while the next one loads.
  return (
    <Block
      title={translate('Zestawienie sprzedaży')}
      action={
        !!report?.items.length && (
          <ExportDownloadButton path={settlementsFile(applied)} name="orvano-sellers.csv">
            <Icon name="Download" size={16} />
            {translate('Pobierz zestawienie CSV')}
          </ExportDownloadButton>
        )
      }
    >
      <form class="shop-search" onSubmit={apply}>
        <SelectField
          label={translate('Sprzedawca')}
          options={[
            { value: '', label: translate('Wszyscy sprzedawcy') },
            ...sellers.map(({ id, legal_name }) => ({ value: id, label: legal_name })),
          ]}
          {...field('seller_id')}
        />
        <TextField label={translate('Wpłaty od')} type="date" max={form.to || undefined} {...field('from')} />
        <TextField label={translate('Wpłaty do')} type="date" min={form.from || undefined} {...field('to')} />
        <Button secondary>{translate('Pokaż zestawienie')}</Button>
      </form>
      {!report && loading && <LoadingState />}
      {report && <Totals totals={report.totals} />}
      {report?.items.length === 0 && (
        <PanelEmptyState
          icon="Wallet"
          title={translate('Brak wpłat w wybranym okresie')}
          text={translate('Zestawienie uwzględnia wpłaty potwierdzone przez operatora.')}
        />
      )}
      {!!report?.items.length && (
        <div class="card rows">
          <LongList rows={report.items} draw={drawRow} />
        </div>
      )}
    </Block>
  );
}

/**
 * The commission is shown net of what was given back: a `fee` of 100 with `fee_refunded` of 20
 * reads 80. The other three totals are shown as they arrive.
 */
function Totals({ totals }: Pick<StoreSettlementReport, 'totals'>) {
  return (
    <>
      <Figures>
        <StatTile label={translate('Wpłaty brutto')} value={formatMoney(totals.gross)} />
        <StatTile label={translate('Zwroty')} value={formatMoney(totals.refunded)} />
        <StatTile label={translate('Prowizja po zwrotach')} value={formatMoney(totals.fee - totals.fee_refunded)} />
        <StatTile main label={translate('Przypisane sprzedawcom')} value={formatMoney(totals.net)} />
      </Figures>
      <p class="footnote">{translate('Termin wypłaty na rachunek sprawdzisz w panelu operatora płatności.')}</p>
    </>
  );
}
