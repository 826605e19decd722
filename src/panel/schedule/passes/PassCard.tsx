/*
 * Shows one pass: its owner, the visits left, the validity and limits, and the actions that its
 * state allows. The colours and the rules for booking and revoking come from the helpers in pass,
 * so the card itself compares the state only for the unpaid mark and the payments link. It changes
 * nothing: history and revoking are reported to the parent, the rest are links.
 */
import { formatMoney } from '../../../core/money';
import type { Pass } from '../../../core/records';
import {
  Avatar,
  Button,
  Icon,
  LinkButton,
  Pill,
  ProgressBar,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  RecordKey,
  StatusPill,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { canRevoke, isUsable, passLook, passStates, validity } from './pass';

interface Props {
  pass: Pass;
  /**
   * Not enough for the revoke button by itself; canRevoke has to agree for this pass.
   */
  admin: boolean;
  /** The organization offers individual appointments. */
  canBook: boolean;
  onHistory: () => void;
  /**
   * Only asks for the revoke dialog; the write happens after the reason is confirmed there.
   */
  onRevoke: () => void;
}

export function PassCard({ pass, admin, canBook, onHistory, onRevoke }: Props) {
  const { state, remaining, visits } = pass;
  // The bar is purple wherever passLook names no colour for the state.
  const { card, bar = 'purple' } = passLook(state);
  // An expired pass that was never funded gets a second pill, since its state no longer tells that
  // payment is missing. The bar counts what is left, not what was used: 3 remaining of 4 visits
  // fill three steps. Booking needs both canBook and a usable state, so a usable pass shows no
  // such link where appointments are off.
  return (
    <RecordCard state={card}>
      <RecordHead
        lead={<Avatar id={pass.participant_id} name={pass.participant_name} size={36} />}
        title={pass.participant_name}
        detail={
          <>
            <Icon name="CreditCard" size={14} />
            {pass.name}
          </>
        }
      />
      <RecordKey
        value={remaining}
        note={
          <>
            {translate('pozostało')}
            <br />
            {translate('pula wejść: {0}', visits)}
          </>
        }
        pill={
          <>
            <StatusPill states={passStates} status={state} />
            {state === 'expired' && !pass.funded && <Pill tone="amber">{translate('Nieopłacony')}</Pill>}
          </>
        }
      />
      <ProgressBar steps tone={bar} label={translate('Pozostałe wejścia')} value={remaining} max={visits} />
      <RecordFacts>
        <RecordFact icon="CalendarDays">{validity(pass)}</RecordFact>
        <RecordFact icon="Clock3">
          {translate('Do {0} min · cena terminu do {1}', pass.max_minutes, formatMoney(pass.max_slot_price))}
        </RecordFact>
      </RecordFacts>
      <RecordFoot>
        <Button type="button" secondary small onClick={onHistory}>
          {translate('Historia')}
        </Button>
        {state === 'awaiting_payment' && (
          <LinkButton href="/panel/platnosci">
            {translate('Płatności')}
            <Icon name="ArrowRight" size={16} />
          </LinkButton>
        )}
        {canBook && isUsable(state) && (
          <LinkButton href="/panel/rezerwacje">
            {translate('Zarezerwuj')}
            <Icon name="ArrowRight" size={16} />
          </LinkButton>
        )}
        {admin && canRevoke(pass) && (
          <LinkButton danger className="push" onClick={onRevoke}>
            {translate('Wycofaj')}
          </LinkButton>
        )}
      </RecordFoot>
    </RecordCard>
  );
}
