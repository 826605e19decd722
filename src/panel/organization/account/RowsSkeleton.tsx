import { translate } from '../../../ui/translation';

/** Stands in a card where rows of an icon and two lines will come. */
export function RowsSkeleton({ rows = 2 }: { rows?: number }) {
  return (
    <div class="acc-rows" role="status">
      <span class="sr-only">{translate('Wczytywanie…')}</span>
      {Array.from({ length: rows }, (_, row) => (
        <div key={row} class="acc-row-skeleton" aria-hidden="true">
          <span class="ov-skeleton" />
          <span class="ov-skeleton" />
        </div>
      ))}
    </div>
  );
}
