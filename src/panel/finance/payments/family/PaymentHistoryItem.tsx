/*
 * Draws one past charge with its outcome, amount and documents. `outcomeOf` turns the status into
 * a look, a main figure and a note, and the row places them without checking the status again,
 * except to mark a cancelled charge as void.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { type Invoice, paidAmount } from '../../../../core/records';
import {
  ExportDownloadButton,
  Icon,
  type IconName,
  Pill,
  RecordFoot,
  RecordHead,
  RecordKey,
  RecordRow,
  type StatusLook,
} from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type FiscalSummary, fiscalFile } from '../api';
import { StatementLinks } from './StatementParts';
import type { StatementProps } from './statement-props';
import { monthText, statementNumber, statementTitle } from './statement-texts';

/**
 * The `icon` leads the row and the smaller `mark` sits in the pill. Labels are translated only
 * when drawn, while `satisfies` checks each entry and keeps its exact keys and values.
 */
const looks = {
  cancelled: { label: text('Anulowana'), tone: 'muted', icon: 'CircleSlash', mark: 'X' },
  paid: { label: text('Opłacone'), tone: 'green', icon: 'CircleCheckBig', mark: 'Check' },
  partial: { label: text('Wpłata częściowa'), tone: 'amber', icon: 'Clock', mark: 'Clock' },
} satisfies Record<string, StatusLook & { icon: IconName; mark: IconName }>;

/**
 * The main figure depends on the outcome. A paid charge shows its whole amount. A partial one
 * shows what has come in, so 2_501 paid of 10_000 gives 2_501 with the whole in the note. A
 * cancelled one shows the whole amount and mentions a payment only if there was one. A status that
 * is neither paid nor cancelled counts as partial.
 */
function outcomeOf(invoice: Invoice) {
  const whole = formatMoney(invoice.amount);
  const paid = formatMoney(paidAmount(invoice));
  if (invoice.status === 'paid') return { ...looks.paid, value: whole, note: '' };
  if (invoice.status !== 'cancelled') return { ...looks.partial, value: paid, note: translate('z {0}', whole) };
  return { ...looks.cancelled, value: whole, note: paidAmount(invoice) > 0 ? translate('Wpłacono {0}', paid) : '' };
}

interface Props extends StatementProps {
  /**
   * Undefined when no summary is known for the charge, which includes the time before the
   * summaries have loaded. The download appears only for the state `issued`.
   */
  fiscal: FiscalSummary | undefined;
  compact?: boolean;
}

export function PaymentHistoryItem({ invoice, person, fiscal, compact }: Props) {
  const { label, tone, icon, mark, value, note } = outcomeOf(invoice);
  return (
    <RecordRow className="pp-past" state={invoice.status === 'cancelled' ? 'void' : undefined}>
      <RecordHead
        lead={<Icon name={icon} className={`pp-outcome ${tone}`} />}
        title={statementTitle(invoice, person)}
        detail={[joinFacts(person, monthText(invoice)), statementNumber(invoice)]}
      />
      <RecordKey
        value={value}
        note={note}
        pill={
          <Pill tone={tone}>
            <Icon name={mark} size={13} />
            {translate(label)}
          </Pill>
        }
      />
      <RecordFoot>
        <StatementLinks invoice={invoice} compact={compact} />
        {fiscal?.state === 'issued' && (
          <ExportDownloadButton {...fiscalFile(invoice, fiscal.number)}>
            <Icon name="FileText" size={16} />
            {translate('Faktura {0} · PDF', fiscal.number ?? '')}
          </ExportDownloadButton>
        )}
      </RecordFoot>
    </RecordRow>
  );
}
