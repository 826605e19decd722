/*
 * Draws the head of one import: its file name, bank, account and period, then three tiles for
 * transfers that wait, are settled or were left out. It keeps no state and loads nothing, so the
 * figures are those of the `statement` it is given, worded by the helpers in `labels`.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { Figures, Icon, StatTile } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { BankImport } from '../api';
import { bankAndFormat, formatIcon, periodLabel, transferCount } from '../labels';

export function ImportSummary({ statement }: { statement: BankImport }) {
  // `pending` and `settled` are counts that go with an amount each. `ignored` has no amount, so
  // the third tile shows a bare count as its value. A missing count reads as 0.
  const { file_name, account, pending, pending_amount, settled, settled_amount, ignored, duplicates } = statement;
  return (
    <section class="block bi-summary" aria-label={translate('Podsumowanie importu')}>
      <header class="bi-summary-head">
        <span class="ov-tile purple">
          <Icon name={formatIcon(statement)} />
        </span>
        <div class="grow">
          <h2>{file_name}</h2>
          <p class="sub">
            {joinFacts(bankAndFormat(statement), account && translate('rachunek {0}', account), periodLabel(statement))}
          </p>
        </div>
      </header>
      <Figures>
        <StatTile
          tone="amber"
          label={translate('Do decyzji')}
          value={formatMoney(pending_amount)}
          note={transferCount(pending ?? 0)}
        />
        <StatTile
          tone="green"
          label={translate('Rozliczone')}
          value={formatMoney(settled_amount)}
          note={transferCount(settled ?? 0)}
        />
        <StatTile
          label={translate('Pominięte')}
          value={ignored ?? 0}
          note={translate('Duplikaty przy wgraniu: {0}', duplicates ?? 0)}
        />
      </Figures>
    </section>
  );
}
