/*
 * Draws the top of the calendar: the month's name, the buttons that move through time and, where
 * their callbacks are given, the view switch and the filters. It keeps no state: a control works
 * out the next value and hands it to the parent, which draws the head again. The step depends on
 * the view, so the same arrow moves by a day, a week or a month.
 */
import { distinctName } from '../../../core/namesakes';
import type { BootstrapData } from '../../../core/records';
import { formatDayKey } from '../../../core/time';
import { Button, IconButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type CalendarView, ViewSwitch } from '../ViewSwitch';
import { type CalendarFilters, stepDay } from './days';

interface Props {
  data: BootstrapData;
  day: string;
  onDay: (day: string) => void;
  today: string;
  view: CalendarView;
  /** Absent where the host switches the view. */
  onView?: (view: CalendarView) => void;
  /**
   * An empty string in either field means no filter, which is also the value of the first option
   * in `Filter`.
   */
  filters: CalendarFilters;
  /** Absent in the compact form. */
  onFilters?: (filters: CalendarFilters) => void;
}

/**
 * Staff without a `user_id` are left out of the choices, because classes are matched by the user
 * id of their instructor. Each filter copies the other one's value, so choosing a room keeps the
 * chosen instructor.
 */
export function CalendarHead({ data, day, onDay, today, view, onView, filters, onFilters }: Props) {
  // Month names may come in lower case, as they do in Polish, so the heading raises the first
  // letter.
  const month = formatDayKey(day, { month: 'long', year: 'numeric' });
  return (
    <header class="cal-head">
      <div class="cal-title">
        <p class="eyebrow">{translate('DOBRY PLAN. WIĘCEJ MOŻLIWOŚCI.')}</p>
        <h2 aria-live="polite">{month.charAt(0).toUpperCase() + month.slice(1)}</h2>
        <p>{translate('Strefa czasowa: Polska (Warszawa)')}</p>
      </div>
      <div class="cal-move">
        <IconButton
          icon="ChevronLeft"
          lined
          label={translate('Poprzedni okres')}
          onClick={() => onDay(stepDay(view, day, -1))}
        />
        <Button type="button" secondary onClick={() => onDay(today)}>
          {translate('Dzisiaj')}
        </Button>
        <IconButton
          icon="ChevronRight"
          lined
          label={translate('Następny okres')}
          onClick={() => onDay(stepDay(view, day, 1))}
        />
      </div>
      {onView && <ViewSwitch view={view} onView={onView} />}
      {onFilters && (
        <div class="cal-filters">
          <Filter
            label={translate('Prowadzący')}
            all={translate('Wszyscy prowadzący')}
            options={(data.staff ?? []).flatMap(({ user_id, name }) => (user_id ? [{ id: user_id, name }] : []))}
            value={filters.instructor}
            onValue={(instructor) => onFilters({ ...filters, instructor })}
          />
          <Filter
            label={translate('Sala')}
            all={translate('Wszystkie sale')}
            options={data.rooms ?? []}
            value={filters.room}
            onValue={(room) => onFilters({ ...filters, room })}
          />
        </div>
      )}
    </header>
  );
}

interface FilterProps {
  label: string;
  all: string;
  options: readonly { id: string; name: string }[];
  value: string;
  /**
   * Receives the chosen id, or an empty string when the first choice lifts the filter.
   */
  onValue: (value: string) => void;
}

/** Its first choice says what it filters, so the label is only read out. */
function Filter({ label, all, options, value, onValue }: FilterProps) {
  return (
    <select class="select" aria-label={label} value={value} onChange={(event) => onValue(event.currentTarget.value)}>
      <option value="">{all}</option>
      {options.map((one) => (
        <option key={one.id} value={one.id}>
          {distinctName(one)}
        </option>
      ))}
    </select>
  );
}
