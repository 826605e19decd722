/*
 * Tells why the grid is empty and offers ways out: clearing the filters, or jumping to the nearest
 * class that `nearestDay` finds for them. Without filters or a nearest class, just the message and
 * a hint remain.
 */
import { useMemo } from 'preact/hooks';
import type { BootstrapData } from '../../../core/records';
import { formatDate, warsawDayKey } from '../../../core/time';
import { Button, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { nearestDay, noFilters, type PlannerFilters } from './filters';
import type { PlannerView } from './period';

interface Props {
  data: BootstrapData;
  range: readonly [first: string, last: string];
  view: PlannerView;
  filters: PlannerFilters;
  editable: boolean;
  onFilters: (filters: PlannerFilters) => void;
  onAnchor: (day: string) => void;
}

/** Stands above an empty grid and leads to the nearest classes. */
export function PlannerEmpty({ data, range, view, filters, editable, onFilters, onAnchor }: Props) {
  const filtered = Object.values(filters).some(Boolean);
  // The range is spread into its two days, which compare by value, so a new array with the same
  // days doesn't repeat the search. `data` and `filters` compare by identity.
  const nearest = useMemo(() => nearestDay(data, range, filters), [data, ...range, filters]);
  // Filters come before the view: with one set, the period may well hold classes that it hides, so
  // the title blames the filters.
  const title = translate(
    filtered
      ? 'Brak zajęć dla wybranych filtrów'
      : view === 'day'
        ? 'Brak zajęć w tym dniu'
        : 'Brak zajęć w tym tygodniu',
  );
  return (
    <div class="card wp-empty" role="status">
      <Icon name="CalendarDays" size={24} />
      <div>
        <b>{title}</b>
        <p>
          {translate(
            editable
              ? 'Kliknij wolne pole w siatce albo przeciągnij po nim, aby zaplanować zajęcia.'
              : 'Wybierz inny okres, aby zobaczyć zaplanowane zajęcia.',
          )}
        </p>
      </div>
      {(filtered || nearest) && (
        <div class="wp-ways">
          {filtered && (
            <Button type="button" secondary onClick={() => onFilters(noFilters)}>
              {translate('Wyczyść filtry')}
            </Button>
          )}
          {nearest && (
            <Button type="button" secondary onClick={() => onAnchor(warsawDayKey(nearest.start))}>
              {translate(
                nearest.isNext ? 'Najbliższe zajęcia: {0}' : 'Ostatnie zajęcia: {0}',
                formatDate(nearest.start),
              )}
            </Button>
          )}
        </div>
      )}
    </div>
  );
}
