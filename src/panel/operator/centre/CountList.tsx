/*
 * Turns a record of counts into labelled lines, with a text of the caller's choice when there are
 * none.
 */
import { type Labels, labelOf } from '../../../core/labels';
import { formatNumber } from '../../../core/numbers';
import { Detail, SumList } from '../../../ui';

interface Props {
  counts: Record<string, number> | null | undefined;
  labels: Labels;
  empty: string;
}

/** How many there are of each kind, in the server's order. */
export function CountList({ counts, labels, empty }: Props) {
  // Null, undefined and {} all end as no lines, while a kind with a count of 0 still gets its
  // line.
  const lines = Object.entries(counts ?? {});
  if (lines.length === 0) return <p class="sub">{empty}</p>;
  return (
    <SumList>
      {lines.map(([key, count]) => (
        <Detail key={key} label={labelOf(labels, key)}>
          {formatNumber(count)}
        </Detail>
      ))}
    </SumList>
  );
}
