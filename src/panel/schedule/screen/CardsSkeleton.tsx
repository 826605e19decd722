/** Stands where a row of cards will come. */
export function CardsSkeleton({ label }: { label: string }) {
  return (
    <div class="res-grid" role="status">
      <span class="sr-only">{label}</span>
      {[1, 2, 3].map((card) => (
        <div key={card} class="card scr-card is-loading" aria-hidden="true">
          <span class="ov-skeleton" />
          <span class="ov-skeleton" />
          <span class="ov-skeleton" />
        </div>
      ))}
    </div>
  );
}

/** Stands in a card where its first row will come. */
export function RowSkeleton() {
  return (
    <div class="row scr-row-loading" aria-hidden="true">
      <span class="ov-skeleton" />
      <span class="ov-skeleton" />
    </div>
  );
}
