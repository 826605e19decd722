import type { VNode } from 'preact';
import { usePortions } from './portions';

interface LongListProps<Row> {
  rows: readonly Row[];
  draw: (row: Row) => VNode;
  /** Names the search and the filters; another choice begins again at its first rows. */
  choice?: string;
}

/** The records of a `RecordGrid` or a `RecordList`, drawn in portions as the reader scrolls. */
export function LongList<Row>({ rows, draw, choice }: LongListProps<Row>) {
  const { shown, end } = usePortions(rows, choice);
  return (
    <>
      {shown.map(draw)}
      {end && <div ref={end} />}
    </>
  );
}
