/*
 * Sums up the blocks of the days on view and prints the totals above a keyboard hint. The totals
 * come from the same day objects that the grid draws, so a class hidden by a filter is not
 * counted. The hint paragraph carries the id that the grid names as its description.
 */
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { closureOfBlock } from './blocks';
import type { PlannerDay } from './days';

/** Describes the grid, too. */
export const hintId = 'wp-hint';

export function PlannerFoot({ days, editable }: { days: readonly PlannerDay[]; editable: boolean }) {
  // The counts overlap: a cancelled class with a conflict adds to all, cancelled and conflict at
  // once.
  const count = { all: 0, cancelled: 0, conflict: 0, off: 0 };
  for (const { blocks, places, closures } of days) {
    for (const block of blocks) {
      count.all++;
      if (block.cancelled) count.cancelled++;
      if (places.get(block.key)?.conflict) count.conflict++;
      // Only a class that has not ended yet is worth a warning here, and closureOfBlock gives
      // nothing for a cancelled one.
      if (!block.past && closureOfBlock(block, closures)) count.off++;
    }
  }
  return (
    <footer class="wp-foot">
      <p>
        {translate('Zajęcia w widoku: {0}', count.all)}
        {count.cancelled > 0 && ` · ${translate('odwołane: {0}', count.cancelled)}`}
        {count.conflict > 0 && <Warning>{translate('kolizje sal lub prowadzących: {0}', count.conflict)}</Warning>}
        {count.off > 0 && <Warning>{translate('zajęcia w dni wolne: {0}', count.off)}</Warning>}
      </p>
      <p class="field-hint" id={hintId}>
        {editable
          ? translate(
              'Strzałki przenoszą fokus między zajęciami, Enter otwiera szczegóły z edycją, przeniesieniem i odwołaniem, Shift + strzałka w lewo lub w prawo przenosi zajęcia na sąsiedni dzień. Przeciągnij blok na inny dzień, aby zobaczyć podgląd zmiany — godzina pozostaje bez zmian. Kliknij lub zaznacz wolne pole, aby dodać zajęcia.',
            )
          : translate('Strzałki przenoszą fokus między zajęciami, Enter otwiera szczegóły.')}
      </p>
    </footer>
  );
}

function Warning({ children }: { children: string }) {
  return (
    <>
      {' · '}
      <strong>
        <Icon name="TriangleAlert" size={15} />
        {children}
      </strong>
    </>
  );
}
