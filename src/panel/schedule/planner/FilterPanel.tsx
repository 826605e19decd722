/*
 * Offers the planner's filters in two forms: a panel of select fields, and chips that each remove
 * one active filter. Both follow the order of `filterRows` and hold no state; each change hands a
 * whole new filter object to `onFilters`. An empty string stands for a filter that is not set.
 */
import { distinctName } from '../../../core/namesakes';
import { type BootstrapData, dataIndex } from '../../../core/records';
import { Icon, LinkButton, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type FilterOptions, filterRows, noFilters, type PlannerFilters, withFilter } from './filters';

interface Props {
  filters: PlannerFilters;
  options: FilterOptions;
  onFilters: (filters: PlannerFilters) => void;
}

export function FilterPanel({ filters, options, onFilters }: Props) {
  // A choice of one is no choice, so a field with a single option is left out. It stays when its
  // filter is set, since the user must be able to see and clear it.
  const rows = filterRows.filter(({ key }) => options[key].length > 1 || filters[key]);
  return (
    <fieldset class="card wp-filters" aria-label={translate('Filtry planu')}>
      {rows.map(({ key, label, all }) => (
        <SelectField
          key={key}
          label={translate(label)}
          value={filters[key]}
          onValue={(value) => onFilters(withFilter(filters, key, value))}
          options={[{ value: '', label: translate(all) }, ...options[key]]}
        />
      ))}
      {rows.length === 0 && (
        <p>
          {translate('Wszystkie zajęcia mają wspólną placówkę, salę, prowadzącego i grupę — nie ma czego filtrować.')}
        </p>
      )}
      {Object.values(filters).some(Boolean) && (
        <LinkButton onClick={() => onFilters(noFilters)}>{translate('Wyczyść filtry')}</LinkButton>
      )}
    </fieldset>
  );
}

export function FilterChips({ data, filters, options, onFilters }: Props & { data: BootstrapData }) {
  return filterRows
    .filter(({ key }) => filters[key])
    .map(({ key, label }) => {
      const id = filters[key];
      const room = key === 'room' ? distinctName(dataIndex(data).rooms.get(id)) : undefined;
      // A filter may point at something that is no longer among the options. A room then still
      // gets its name from the data, and as a last resort the chip shows the bare id.
      const value = options[key].find((option) => option.value === id)?.label || room || id;
      return (
        <button
          key={key}
          type="button"
          class="chip"
          aria-label={translate('Usuń filtr: {0}', `${translate(label)} – ${value}`)}
          onClick={() => onFilters({ ...filters, [key]: '' })}
        >
          <span>
            {translate(label)}: <b>{value}</b>
          </span>
          <Icon name="X" size={14} />
        </button>
      );
    });
}
