/*
 * Lays out the weekday names and one cell per day, and moves the chosen day with the arrow keys. A
 * key press reports the new day through `onSelect`; once the parent passes it back as `selected`,
 * the layout effect moves the focus to that day's button. Classes and days off are picked out per
 * day here.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { addDays, weekdays } from '../../../core/time';
import { translate } from '../../../ui/translation';
import { closuresOnDay } from '../closures';
import type { CalendarItem } from './days';
import { type DayProps, ScheduleDayCell } from './ScheduleDayCell';

interface Props extends Omit<DayProps, 'day' | 'items' | 'outside' | 'selected'> {
  days: readonly string[];
  items: ReadonlyMap<string, CalendarItem[]>;
  selected: string;
}

/** How many days each arrow key goes. */
const arrows: Readonly<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };

const noItems: CalendarItem[] = [];

export function CalendarGrid({ days, items, closures, branches, selected, today, onSelect, ...rest }: Props) {
  const grid = useRef<HTMLDivElement>(null);
  // The arrows may lead into another month, whose day takes the focus once it is drawn.
  const byKeyboard = useRef(false);
  useLayoutEffect(() => {
    if (byKeyboard.current) grid.current?.querySelector<HTMLElement>('[aria-pressed="true"]')?.focus();
    // Cleared after each change of day, so that a later choice by mouse does not pull the focus to
    // the date button.
    byKeyboard.current = false;
  }, [selected]);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears the arrow keys of the day buttons inside
    <div
      ref={grid}
      class="cal-grid"
      onKeyDown={(event) => {
        const step = arrows[event.key];
        // Other keys have no step, and arrows pressed on a class inside a cell are left alone.
        if (!step || !(event.target as HTMLElement).matches('.cal-date')) return;
        event.preventDefault();
        byKeyboard.current = true;
        // Counted in days, so months need no special case: ArrowDown on 2027-01-31 gives
        // 2027-02-07.
        onSelect(addDays(selected, step));
      }}
    >
      {weekdays.map((weekday) => (
        <span key={weekday} class="cal-weekday">
          {translate(weekday)}
        </span>
      ))}
      {days.map((day) => (
        <ScheduleDayCell
          key={day}
          day={day}
          items={items.get(day) ?? noItems}
          closures={closuresOnDay(closures, day)}
          branches={branches}
          outside={day.slice(0, 7) !== selected.slice(0, 7)}
          selected={day === selected}
          today={today}
          onSelect={onSelect}
          {...rest}
        />
      ))}
    </div>
  );
}
