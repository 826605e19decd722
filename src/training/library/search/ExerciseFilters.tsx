/*
 * Draws the search filters as a controlled form: the values come in through `filters`, and each
 * change goes out through `set` as a whole new object. Only the folding of the panel is kept here.
 * The selects work with strings, where '' stands for any value, so numeric options are turned into
 * strings first. Whether a filter is active is worked out from the values, and that decides the
 * heading of the toggle and whether the reset link is shown.
 */
import { useId, useState } from 'preact/hooks';
import { optionsOf } from '../../../core/labels';
import { CheckField, classNames, Icon, LinkButton, SegmentedTabs, SelectField, TextField } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { levelLabels, phaseLabel, phaseTone } from '../labels';
import { type Filters, filterAgeOptions, filterMinuteOptions } from './filters';
import './search.css';

interface Props {
  filters: Filters;
  /**
   * Takes the complete set of filters, not just the changed one.
   */
  set: (filters: Filters) => void;
  /**
   * Phases on offer for the current discipline, in the order of the tabs. The tabs are drawn from
   * two phases upwards.
   */
  phases: readonly string[];
  onReset: () => void;
  /** For a drawer. */
  compact?: boolean;
}

export function ExerciseFilters({ filters, set, phases, onReset, compact = false }: Props) {
  // Ties the toggle to its panel through `aria-controls`. The panel is rendered folded or not, so
  // the id always has an element.
  const panelId = useId();
  const [unfolded, setUnfolded] = useState(false);
  // Relies on every unset filter being falsy, '' or false. A new filter whose resting value is
  // truthy would make the form look active for good.
  const active = Object.values(filters).some(Boolean);
  // `setter('age')` gives a handler that copies the filters and replaces `age`, with the value
  // type tied to the name. The copy is made from the filters of this render, so two handlers
  // called before the next one would lose the first change.
  const setter =
    <Name extends keyof Filters>(name: Name) =>
    (value: Filters[Name]) =>
      set({ ...filters, [name]: value });
  // A phase that was chosen for another discipline still narrows the search, so it has to be seen.
  const tabs = filters.phase && !phases.includes(filters.phase) ? [...phases, filters.phase] : phases;

  // With the phases `warmup` and `game` and the filter still on `tactics`, there are three phase
  // tabs after the one for all. Ticking `none` blanks and disables the equipment field but leaves
  // `filters.equipment` alone, so the typed text is back once the tick is removed.
  return (
    <div class={classNames('card ex-filters', compact && 'is-compact')}>
      <button
        type="button"
        class="ex-filters-toggle"
        aria-expanded={unfolded}
        aria-controls={panelId}
        onClick={() => setUnfolded(!unfolded)}
      >
        <Icon name="SlidersHorizontal" size={18} />
        <b>{active ? translate('Filtry aktywne') : translate('Dopasuj ćwiczenia')}</b>
        <Icon name={unfolded ? 'ChevronUp' : 'ChevronDown'} size={18} />
      </button>
      <div id={panelId} class="ex-filters-panel">
        {tabs.length > 1 && (
          <SegmentedTabs
            label={translate('Etap zajęć')}
            value={filters.phase}
            onChange={setter('phase')}
            items={[
              { key: '', label: translate('Wszystkie') },
              ...tabs.map((key) => ({ key, label: phaseLabel(key), dot: phaseTone(key) })),
            ]}
          />
        )}
        <div class="ex-fields">
          <SelectField
            label={translate('Wiek uczestników')}
            value={filters.age}
            onValue={setter('age')}
            options={filterAgeOptions.map((age) => ({ value: String(age), label: plural(age, 'rok', 'lata', 'lat') }))}
          >
            <option value="">{translate('Dowolny')}</option>
          </SelectField>
          <SelectField
            label={translate('Poziom')}
            value={filters.level}
            onValue={setter('level')}
            options={optionsOf(levelLabels)}
          >
            <option value="">{translate('Każdy')}</option>
          </SelectField>
          <SelectField
            label={translate('Czas ćwiczenia')}
            value={filters.minutes}
            onValue={setter('minutes')}
            options={filterMinuteOptions.map((most) => ({ value: String(most), label: translate('do {0} min', most) }))}
          >
            <option value="">{translate('Dowolny')}</option>
          </SelectField>
          <TextField
            label={translate('Sprzęt')}
            type="search"
            maxLength={60}
            placeholder={translate('np. piłki, pachołki')}
            disabled={filters.none}
            value={filters.none ? '' : filters.equipment}
            onValue={setter('equipment')}
          />
        </div>
        <div class="ex-ticks">
          <CheckField label={translate('Bez sprzętu')} checked={filters.none} onValue={setter('none')} />
          <CheckField
            label={translate('Do wykonania w domu')}
            checked={filters.family_safe}
            onValue={setter('family_safe')}
          />
          {active && (
            <LinkButton icon="X" onClick={onReset}>
              {translate('Wyczyść filtry')}
            </LinkButton>
          )}
        </div>
      </div>
    </div>
  );
}
