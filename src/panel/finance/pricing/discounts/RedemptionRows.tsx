/*
 * Draws the codes given to participants as rows, each with the person, the code, the day it was
 * given and a status chip. A row still pending also tells why its code would cover nothing today,
 * and can be withdrawn where the parent passes a handler. Nothing is stored here: the parent
 * supplies the rows in the order they appear, the discounts to look codes up in and the id of the
 * record being changed.
 */
import { joinFacts } from '../../../../core/facts';
import { entryOf } from '../../../../core/tables';
import { useNow, warsawToday } from '../../../../core/time';
import { LinkButton, Row, type StatusLook } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { PricingStatusChip } from '../notices';
import { formatShortDay } from '../wording';
import type { CouponRedemption, Discount } from './api';
import { whyNotApplied } from './discount';

/**
 * A status that is no key here gets the `withdrawn` look below, so a new server status would read
 * as withdrawn until it is added.
 */
const states: Record<string, StatusLook> = {
  pending: { label: text('Czeka na naliczenie'), tone: 'blue' },
  used: { label: text('Naliczony'), tone: 'green' },
};
const withdrawn: StatusLook = { label: text('Cofnięty'), tone: 'muted' };

interface Props {
  redemptions: readonly CouponRedemption[];
  /**
   * Searched by `code`, not by id; a redemption whose code is not among them simply shows no
   * reason.
   */
  coupons: readonly Discount[];
  /** The id of the record that is being changed. */
  busy: string;
  /** None where editing is off. */
  onWithdraw?: (redemption: CouponRedemption) => void;
}

/**
 * While `busy` holds any id, the withdraw buttons of all rows are disabled, but only the row with
 * that id shows progress.
 */
export function RedemptionRows({ redemptions, coupons, busy, onWithdraw }: Props) {
  // Compared as text with a coupon's `valid_to`: one valid to 2026-06-30 counts as over from
  // 2026-07-01.
  const today = warsawToday(useNow());
  return (
    <ul class="card rows">
      {redemptions.map((redemption) => (
        <Row
          key={redemption.id}
          title={redemption.participant_name || translate('Uczestnik')}
          detail={
            <>
              <code class="code tf-code">{redemption.code}</code> ·{' '}
              {joinFacts(
                formatShortDay(redemption.created_at?.slice(0, 10)),
                redemption.status === 'pending' &&
                  whyNotApplied(
                    coupons.find(({ code }) => code === redemption.code),
                    today,
                  ),
              )}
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
