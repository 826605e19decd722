/*
 * Shows one prepared billing preview: the sums on top, three switchable lists below, and a bar for
 * issuing when there are rows. It holds no state, as the chosen list, the loading flag and the
 * callbacks come from the parent. Issuing and voiding only tell the parent, which opens the
 * dialogs. Lists and totals that the server left out are replaced by empty ones before they are
 * passed down or counted.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { Button, Figures, SaveBar, SegmentedTabs, StatTile } from '../../../../ui';
import { plural, translate } from '../../../../ui/translation';
import type { Tariff } from '../tariffs/api';
import { formatMonthLabel, formatReduction } from '../wording';
import type { BillingPreview, BillingTotals, IssuedCharge } from './api';
import { ChargesToIssueTable, IssuedChargesTable, SkippedList } from './ChargeLists';
import { chargeCount, skippedLines } from './charge';

/**
 * The values double as the keys of the tabs and as the conditions for which list is drawn, so a
 * new one needs both.
 */
export type ChargeList = 'new' | 'issued' | 'skipped';

interface Props {
  preview: BillingPreview;
  /** The active ones. */
  tariffs: readonly Tariff[];
  /** A newer preview is on its way. */
  loading: boolean;
  /**
   * Governs voiding by itself, but for issuing it is not enough: the preview must also say
   * can_commit.
   */
  canEdit: boolean;
  list: ChargeList;
  onList: (list: ChargeList) => void;
  /** None while the field above holds no month. */
  onIssue?: () => void;
  onVoid: (charge: IssuedCharge) => void;
}

export function PreviewBlock({ preview, tariffs, loading, canEdit, list, onList, onIssue, onVoid }: Props) {
  // Holds lines to be charged and waived ones alike. With 10 rows of which 2 are waived, the tab
  // counts 10 while the bar below counts the 8 whose state is "new".
  const rows = preview.rows ?? [];
  const issued = preview.issued ?? [];
  const skipped = skippedLines(preview);
  // An empty object lets the parts below fall back on their own defaults when no totals were sent.
  const totals = preview.totals ?? {};

  // The lists are keyed by month, so another month mounts them afresh, while a refresh of the same
  // month keeps them and what they hold. In the bar, a user who may not issue gets the footnote;
  // one who may, but without a chosen month, gets neither button nor footnote. While a newer
  // preview loads the button is disabled, as the rows on screen may be about to change.
  return (
    <section class="block tf-preview" aria-busy={loading}>
      <div class="block-head">
        <h2>{translate('Podgląd należności · {0}', formatMonthLabel(preview.month))}</h2>
      </div>
      <Totals {...totals} />
      <div class="card">
        <SegmentedTabs
          look="lined"
          label={translate('Pozycje podglądu')}
          value={list}
          onChange={onList}
          items={[
            { key: 'new', label: translate('Do wystawienia'), count: rows.length },
            { key: 'issued', label: translate('Już wystawione'), count: issued.length },
            { key: 'skipped', label: translate('Pominięte'), count: skipped.length },
          ]}
        />
        {list === 'new' && <ChargesToIssueTable key={preview.month} preview={preview} tariffs={tariffs} />}
        {list === 'issued' && (
          <IssuedChargesTable key={preview.month} rows={issued} onVoid={canEdit ? onVoid : undefined} />
        )}
        {list === 'skipped' && <SkippedList key={preview.month} lines={skipped} />}
      </div>
      {rows.length > 0 && (
        <SaveBar state={<IssueSummary count={rows.filter(({ state }) => state === 'new').length} {...totals} />}>
          {canEdit && preview.can_commit ? (
            onIssue && (
              <Button type="button" icon="ReceiptText" disabled={loading} onClick={onIssue}>
                {translate('Wystaw należności')}
              </Button>
            )
          ) : (
            <span class="footnote">{translate('Wystawia administrator lub kierownik.')}</span>
          )}
        </SaveBar>
      )}
    </section>
  );
}

function Totals(totals: BillingTotals) {
  // The counts default to 0 because they are put into texts. The waived count has no default: its
  // note is left out when it is 0 or absent.
  const { new_count = 0, participants = 0, waived_count, discounted_count = 0, issued_count = 0 } = totals;
  return (
    <Figures>
      <StatTile
        main
        label={translate('Do wystawienia')}
        value={formatMoney(totals.amount)}
        note={joinFacts(chargeCount(new_count), plural(participants, 'uczestnik', 'uczestników', 'uczestników'))}
      />
      <StatTile
        label={translate('Przed rabatami')}
        value={formatMoney(totals.gross)}
        note={!!waived_count && translate('Bez opłaty: {0}', waived_count)}
      />
      <StatTile
        tone="green"
        label={translate('Rabaty')}
        value={formatReduction(totals.discounts)}
        note={translate('Objęte rabatem: {0}', discounted_count)}
      />
      <StatTile
        label={translate('Już wystawione')}
        value={formatMoney(totals.issued_amount)}
        note={translate('Należności: {0}', issued_count)}
      />
    </Figures>
  );
}

/**
 * The count comes from the rows and the rest from the totals, which have no field of that name and
 * so cannot overwrite it. If anything is waived, the small print explains those lines in place of
 * the number of documents.
 */
function IssueSummary({ count, amount, waived_count, invoices = 0 }: BillingTotals & { count: number }) {
  return (
    <>
      <b>{joinFacts(chargeCount(count), formatMoney(amount))}</b>
      <small>
        {waived_count
          ? translate('Pozycje z rabatem 100% zapiszemy bez dokumentu do zapłaty: {0}', waived_count)
          : translate('Dokumenty do zapłaty: {0}', invoices)}
      </small>
    </>
  );
}
