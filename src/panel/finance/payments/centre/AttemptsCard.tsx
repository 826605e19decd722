/*
 * Lists online payment attempts with their operator, amount and state, and offers a check for
 * those that are not final. The card holds no server data itself: the attempts, the busy id and
 * the check handler come as props, and a press hands the whole attempt back to the parent. The
 * charges in data only lend their names to the rows.
 */
import type { ComponentChildren } from 'preact';
import { useMemo } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import type { BootstrapData } from '../../../../core/records';
import { Button, Card, EmptyState, Pill, Row, ShowMore, useShowMore } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { PaymentAttempt } from '../api';
import { isFinal, paymentStateLabel, providerLabel } from '../payment-states';

interface Props {
  /** Undefined while they are loaded. */
  attempts: readonly PaymentAttempt[] | undefined;
  data: BootstrapData;
  /** The id of whatever is being checked, or "". */
  busy: string;
  /**
   * Stands in the card's heading; the parent passes its reload link here.
   */
  action: ComponentChildren;
  /** Left out for those who may only look. */
  onCheck?: (attempt: PaymentAttempt) => void;
}

/** Few enough that the documents below stay within reach. */
const atFirst = 10;

export function AttemptsCard({ attempts, data: { invoices }, busy, action, onCheck }: Props) {
  // A Map built from undefined is empty, so without invoices, or for an attempt whose charge is
  // not among them, the row falls back to the general title.
  const numbers = useMemo(() => new Map(invoices?.map(({ id, name }) => [id, name])), [invoices]);
  const { shown: first, showMore } = useShowMore(attempts ?? [], atFirst);
  // Whatever may need a check or a hand is in sight.
  const needsStaff = (attempt: PaymentAttempt) => !isFinal(attempt) || attempt.state === 'manual_review';
  // Only the length of the first slice matters here, as a cut-off place. With 14 attempts and a
  // cut-off of 10, a pending one at index 12 still stays in the list, in its own order. That makes
  // 11 shown of 14, so the button for the rest remains.
  const shown = (attempts ?? []).filter((attempt, place) => place < first.length || needsStaff(attempt));
  return (
    <Card title={translate('Status płatności online')} action={action} loading={!attempts}>
      {shown.length === 0 ? (
        <EmptyState
          icon="CreditCard"
          title={translate('Płatności w jednym miejscu')}
          text={translate(
            'Po rozpoczęciu płatności zobaczysz operatora, kwotę i wynik. Włącz własne konto operatora w Integracjach.',
          )}
        />
      ) : (
        <ul class="rows">
          {shown.map((attempt) => (
            <Row
              key={attempt.id}
              title={numbers.get(attempt.invoice_id) ?? translate('Należność')}
              // Whoever records its return on the charge makes the family owe that again.
              detail={joinFacts(
                providerLabel(attempt.provider),
                formatMoney(attempt.amount),
                attempt.state === 'manual_review' && translate('niezaksięgowana automatycznie'),
              )}
              actions={
                <>
                  <Pill tone={attempt.state === 'settled' ? 'green' : 'gold'}>{paymentStateLabel(attempt.state)}</Pill>
                  {onCheck && !isFinal(attempt) && (
                    <Button
                      type="button"
                      lead
                      busy={busy === attempt.id}
                      disabled={!!busy}
                      onClick={() => onCheck(attempt)}
                    >
                      {translate('Sprawdź u operatora')}
                    </Button>
                  )}
                </>
              }
            />
          ))}
        </ul>
      )}
      <ShowMore
        label={translate('Pokaż wszystkie')}
        more={shown.length < (attempts?.length ?? 0)}
        onMore={() => showMore(Infinity)}
      />
    </Card>
  );
}
