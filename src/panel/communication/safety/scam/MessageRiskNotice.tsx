/*
 * Runs the risk rules over a received message and, if they find something, renders a collapsed
 * warning with the signals and advice.
 */
import { useMemo } from 'preact/hooks';
import { Icon, LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { RiskSignalList } from './RiskSignalList';
import { detectMessageRisks } from './risks';

interface Props {
  body: string;
  subject?: string | null;
  /**
   * Left out, it counts as false and the link to payments is not shown.
   */
  canViewPayments?: boolean;
}

/** The warning under a received message; nothing for one without warning signs. */
export function MessageRiskNotice({ body, subject, canViewPayments }: Props) {
  // The line break keeps the subject's last word apart from the body's first, and a missing
  // subject adds no text. The result is kept until either of them changes.
  const signals = useMemo(() => detectMessageRisks(`${subject ?? ''}\n${body}`), [subject, body]);
  if (!signals.length) return null;
  return (
    <details class="payment-safety-notice amber">
      <summary>
        <Icon name="ShieldAlert" size={18} />
        <span>{translate('Sprawdź tę prośbę przed działaniem')}</span>
        <Icon name="ChevronDown" size={16} />
      </summary>
      <div>
        <RiskSignalList signals={signals} />
        <p>{translate('Potwierdź prośbę znanym kanałem kontaktu. Kodów i haseł nie przekazuj na czacie.')}</p>
        {canViewPayments && <LinkButton href="/panel/platnosci">{translate('Otwórz swoje należności')}</LinkButton>}
      </div>
    </details>
  );
}
