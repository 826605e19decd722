/*
 * Tells the writer how many people the audience covers, split by role, and which guests it misses.
 * Without a reach it asks for a choice; otherwise an error comes first, then the numbers, then the
 * waiting text, so old numbers stay up during a recount.
 */
import { Icon } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { Reach } from '../api';
import type { ReachCount } from './reach';

const roleCounts = [
  ['parent', text('rodzice: {0}')],
  ['instructor', text('prowadzący: {0}')],
  ['staff', text('kadra: {0}')],
] as const;

interface Props {
  reach: ReachCount | null;
  /** The names of guests. */
  leftOut: string[];
}

export function ReachLine({ reach, leftOut }: Props) {
  return (
    <div class="an-reach" aria-live="polite" aria-busy={reach?.loading}>
      <Icon name="Users" size={18} />
      <div>
        <p>
          {reach
            ? reach.error || (reach.numbers ? <Numbers {...reach.numbers} /> : translate('Liczenie odbiorców…'))
            : translate('Wybierz zakres i role, aby zobaczyć liczbę odbiorców.')}
        </p>
        {leftOut.length > 0 && <p>{translate('Nie obejmuje odrabiających: {0}', leftOut.join(', '))}</p>}
      </div>
    </div>
  );
}

function Numbers({ total, by_role, too_many, limit }: Reach) {
  // Roles with a zero or missing count are dropped: 12 parents and 0 staff give just "rodzice:
  // 12".
  const parts = roleCounts.flatMap(([role, label]) => (by_role?.[role] ? translate(label, by_role[role]) : []));
  return (
    <>
      <b>{translate('Odbiorcy: {0}', total ?? 0)}</b> {!!total && <span>{parts.join(' · ')}</span>}
      {too_many && <strong>{translate('Limit to {0} osób na ogłoszenie — zawęź odbiorców.', limit ?? '–')}</strong>}
    </>
  );
}
