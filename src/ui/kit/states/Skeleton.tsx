const shapes = {
  /** Inside a card: a tile and two lines each. */
  rows: { count: 3, bones: 3 },
  /** In place of a `RecordGrid`. */
  cards: { count: 3, bones: 3 },
  /** Inside a card or a dialog: a label and its field each. */
  form: { count: 2, bones: 2 },
  /** In place of a whole screen. */
  page: { count: 4, bones: 1 },
};

interface SkeletonProps {
  shape: keyof typeof shapes;
  count?: number;
  /** What screen readers hear. Left out where something else on the screen says that it is loading. */
  label?: string;
}

/** Stands where data will come, in its shape. */
export function Skeleton({ shape, count = shapes[shape].count, label }: SkeletonProps) {
  return (
    <div class={`skeleton is-${shape}`} role={label ? 'status' : undefined}>
      {label && <span class="sr-only">{label}</span>}
      {Array.from({ length: count }, (_, item) => (
        <div key={item} class={shape === 'cards' ? 'card' : undefined} aria-hidden="true">
          {Array.from({ length: shapes[shape].bones }, (_, bone) => (
            <span key={bone} class="ov-skeleton" />
          ))}
        </div>
      ))}
    </div>
  );
}
