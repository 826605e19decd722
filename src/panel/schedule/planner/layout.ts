import type { PlannerBlock } from './blocks';

/** Where a block stands in its day, and whether its room or instructor is taken twice. */
export interface BlockPlace {
  column: number;
  columns: number;
  conflict: boolean;
}

/** Nothing is drawn lower than half an hour, so that its name can be read. */
const leastMinutes = 30;

export const drawnMinutes = ({ start, end }: Pick<PlannerBlock, 'start' | 'end'>) =>
  Math.max(end - start, leastMinutes);

/** Finds a column for each block of one day, given in block order, and marks the conflicts among them. */
export function layoutDayBlocks(blocks: readonly PlannerBlock[], places: Map<string, BlockPlace>): void {
  /** Blocks that chain into one another share the day's width in equal columns. */
  let cluster: BlockPlace[] = [];
  let clusterEnd = -1;
  let columnEnds: number[] = [];
  const closeCluster = () => {
    for (const place of cluster) place.columns = columnEnds.length;
  };

  for (const block of blocks) {
    if (cluster.length && block.start >= clusterEnd) {
      closeCluster();
      cluster = [];
      columnEnds = [];
    }
    const end = block.start + drawnMinutes(block);
    const free = columnEnds.findIndex((columnEnd) => columnEnd <= block.start);
    const column = free < 0 ? columnEnds.length : free;
    columnEnds[column] = end;
    const place = { column, columns: 1, conflict: false };
    places.set(block.key, place);
    cluster.push(place);
    clusterEnd = Math.max(clusterEnd, end);
  }
  closeCluster();
  markConflicts(blocks, places);
}

function markConflicts(blocks: readonly PlannerBlock[], places: Map<string, BlockPlace>): void {
  blocks.forEach((first, index) => {
    for (const second of blocks.slice(index + 1)) {
      if (second.start >= first.end) break;
      if (!collide(first, second)) continue;
      for (const { key } of [first, second]) (places.get(key) as BlockPlace).conflict = true;
    }
  });
}

function collide(a: PlannerBlock, b: PlannerBlock): boolean {
  if (a.cancelled || b.cancelled || a.occurrence.tenant_id !== b.occurrence.tenant_id) return false;
  const same = (key: 'room_id' | 'instructor_id') => !!a.occurrence[key] && a.occurrence[key] === b.occurrence[key];
  return same('room_id') || same('instructor_id');
}

/** The hours from the first to the last line of the grid: the usual ones, or more where classes need them. */
export function gridHours(blocks: readonly PlannerBlock[]): [first: number, last: number] {
  let [start, end] = [7 * 60, 21 * 60];
  for (const block of blocks) {
    start = Math.min(start, block.start);
    end = Math.max(end, block.end);
  }
  return [Math.floor(start / 60), Math.min(24, Math.ceil(end / 60))];
}

/** The height of an hour on the screen. */
export const hourHeight = 56;

/** A stretch of time as a length; on paper an hour is lower. */
export function heightOf(minutes: number): string {
  return `calc(var(--hour) * ${minutes / 60})`;
}
