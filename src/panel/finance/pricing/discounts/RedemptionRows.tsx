import { entryOf } from '../../../../core/tables';
import { LinkButton, Row, type StatusLook } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { PricingStatusChip } from '../notices';
import { formatShortDay } from '../wording';
import type { CouponRedemption } from './api';

const states: Record<string, StatusLook> = {
  pending: { label: text('Czeka na naliczenie'), tone: 'blue' },
  used: { label: text('Naliczony'), tone: 'green' },
};
const withdrawn: StatusLook = { label: text('Cofnięty'), tone: 'muted' };

interface Props {
  redemptions: readonly CouponRedemption[];
  /** The id of the record that is being changed. */
  busy: string;
  /** None where editing is off. */
  onWithdraw?: (redemption: CouponRedemption) => void;
}

export function RedemptionRows({ redemptions, busy, onWithdraw }: Props) {
  return (
    <ul class="card rows">
      {redemptions.map((redemption) => (
        <Row
          key={redemption.id}
          title={redemption.participant_name || translate('Uczestnik')}
          detail={
            <>
              <code class="code tf-code">{redemption.code}</code> ·{' '}
              {formatShortDay(redemption.created_at?.slice(0, 10))}
            </>
          }
          button={
            <>
              <PricingStatusChip {...(entryOf(states, redemption.status) ?? withdrawn)} />
              {onWithdraw && redemption.status === 'pending' && (
                <LinkButton
                  danger
                  disabled={!!busy}
                  busy={busy === redemption.id}
                  onClick={() => onWithdraw(redemption)}
                >
                  {translate('Cofnij przypisanie')}
                </LinkButton>
              )}
            </>
          }
        />
      ))}
    </ul>
  );
}
