/*
 * Draws a list of discounts with their terms and, where editing is on, buttons to edit and to
 * switch each one off or on. DiscountRows picks the terms by kind and puts them into a
 * DiscountRow, which adds the same frame and buttons to both sorts. Nothing is changed here: the
 * clicks go to the callbacks in actions, and busy comes back from the owner of the list.
 */
import type { ComponentChildren } from 'preact';
import {
  Button,
  classNames,
  LinkButton,
  LongList,
  Pill,
  QuietLine,
  RecordFoot,
  RecordHead,
  RecordKey,
  RecordList,
  RecordRow,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { KindBadge } from '../KindBadge';
import type { Discount } from './api';
import { scopeText, usageText, valueText } from './discount';

/** What can be done to a discount; none where editing is off. */
interface DiscountActions {
  /** The id of the record that is being changed. */
  busy: string;
  onEdit: (discount: Discount) => void;
  /**
   * Gets the record as it is now, so the receiver has to turn its active flag round.
   */
  onToggle: (discount: Discount) => void;
}

interface ListProps {
  discounts: readonly Discount[];
  /**
   * Undefined leaves the rows without their foot, which makes the list read-only.
   */
  actions: DiscountActions | undefined;
  /** Said in the place of an empty list. */
  empty: string;
}

export function DiscountRows({ discounts, actions, empty }: ListProps) {
  return (
    <RecordList slots="6.5em 4.5em">
      {discounts.length === 0 && <QuietLine icon="Info">{empty}</QuietLine>}
      <LongList
        rows={discounts}
        draw={(discount) => (
          <DiscountRow key={discount.id} discount={discount} actions={actions}>
            {discount.kind === 'sibling' ? <SiblingTerms discount={discount} /> : <ValueTerms discount={discount} />}
          </DiscountRow>
        )}
      />
    </RecordList>
  );
}

interface RowProps {
  discount: Discount;
  actions: DiscountActions | undefined;
  /**
   * The terms of the discount, drawn above the buttons.
   */
  children: ComponentChildren;
}

function DiscountRow({ discount, actions, children }: RowProps) {
  const { active } = discount;
  // A change to one record disables the buttons of every row, but just the row whose id equals
  // busy shows the progress. An empty busy means that nothing is running.
  return (
    <RecordRow state={active ? undefined : 'ended'} className={classNames('tf-discount', !active && 'paused')}>
      {children}
      {actions && (
        <RecordFoot>
          <Button type="button" lead icon="PenLine" disabled={!!actions.busy} onClick={() => actions.onEdit(discount)}>
            {translate('Edytuj')}
          </Button>
          <LinkButton
            quiet
            disabled={!!actions.busy}
            busy={actions.busy === discount.id}
            onClick={() => actions.onToggle(discount)}
          >
            {translate(active ? 'Wyłącz' : 'Włącz')}
          </LinkButton>
        </RecordFoot>
      )}
    </RecordRow>
  );
}

function SiblingTerms({ discount }: { discount: Discount }) {
  // A missing third percent repeats the second: 20 and none read as −20% and −20%. A third percent
  // of 0 is kept as 0, because ?? replaces null and undefined alone.
  const { name, active, second_percent = 0, third_percent } = discount;
  return (
    <>
      <RecordHead
        lead={<KindBadge icon="Heart" tone="gold" />}
        title={name}
        detail={
          <>
            <b class="tf-percents">
              {translate('2. dziecko −{0}% · 3. i kolejne −{1}%', second_percent, third_percent ?? second_percent)}
            </b>
            {scopeText(discount)}
          </>
        }
      />
      <RecordKey pill={<Pill tone={active ? 'green' : 'muted'}>{translate(active ? 'Aktywny' : 'Wyłączony')}</Pill>} />
    </>
  );
}

/**
 * Serves both rules and coupons; the code and its usage are added for a coupon. The pill appears
 * just on a disabled one, while a sibling discount shows its state either way.
 */
function ValueTerms({ discount }: { discount: Discount }) {
  const isCoupon = discount.kind === 'coupon';
  return (
    <>
      <RecordHead
        title={
          <>
            {isCoupon && <code class="code tf-code">{discount.code}</code>} {discount.name}
          </>
        }
        detail={
          <>
            {scopeText(discount)}
            {isCoupon && <span class="tf-usage">{usageText(discount)}</span>}
          </>
        }
      />
      <RecordKey
        value={valueText(discount)}
        pill={!discount.active && <Pill tone="muted">{translate('Wyłączony')}</Pill>}
      />
    </>
  );
}
