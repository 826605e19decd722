/*
 * Turns arrow keys, Home and End into the block they lead to, and gives undefined where there is
 * none. Up and down stay within a day; left and right skip empty days and look for the closest
 * start time.
 */
import type { PlannerBlock } from './blocks';

/** The block to which a key leads from another one; `days` holds the visible blocks of each shown day in their order. */
export function blockAfterKey(
  key: string,
  from: PlannerBlock,
  days: readonly (readonly PlannerBlock[])[],
): PlannerBlock | undefined {
  // Compares by identity: `from` must be the very object held in `days`.
  const today = days.findIndex((blocks) => blocks.includes(from));
  const own = days[today] ?? [];
  switch (key) {
    case 'ArrowDown':
      return own[own.indexOf(from) + 1];
    case 'ArrowUp':
      return own[own.indexOf(from) - 1];
    case 'ArrowRight':
      return nearestInTime(
        days.slice(today + 1).find((blocks) => blocks.length),
        from,
      );
    case 'ArrowLeft':
      return nearestInTime(
        days.slice(0, today).findLast((blocks) => blocks.length),
        from,
      );
    case 'Home':
      return days.flat()[0];
    case 'End':
      return days.flat().at(-1);
  }
}

function nearestInTime(blocks: readonly PlannerBlock[] = [], { start }: PlannerBlock): PlannerBlock | undefined {
  const distance = (block: PlannerBlock) => Math.abs(block.start - start);
  // On a tie the earlier block stays: from 16:00, 15:00 wins over 17:00.
  return blocks.reduce<PlannerBlock | undefined>(
    (best, block) => (best && distance(best) <= distance(block) ? best : block),
    undefined,
  );
}
