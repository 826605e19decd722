import { useMemo, useRef, useState } from 'preact/hooks';
import { useMedia, useReducedMotion, useTodays } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { useNow, warsawToday } from '../../../core/time';
import { closuresOnDay, useClosures } from '../closures';
import type { CalendarView } from '../ViewSwitch';
import { type CalendarDialog, CalendarDialogs } from './CalendarDialogs';
import { CalendarGrid } from './CalendarGrid';
import { CalendarHead } from './CalendarHead';
import { DayAgenda } from './DayAgenda';
import { type CalendarFilters, itemsByDay, visibleDays } from './days';
import './calendar.css';

interface ScheduleCalendarProps {
  data: BootstrapData;
  user?: SessionUser;
  /** Classes may be moved, repeated, cancelled and edited. */
  editable?: boolean;
  edit?: Edit;
  act?: Act;
  /** To look at only: opens on the week, without filters, export and days off. */
  compact?: boolean;
  /** False where the host has a day, week and month switch of its own. */
  viewSwitch?: boolean;
}

/** The classes of a month or week in a grid of days, with the chosen day in full below. */
export function ScheduleCalendar(props: ScheduleCalendarProps) {
  const { data, user, editable = false, edit, act, compact = false, viewSwitch = true } = props;
  const today = warsawToday(useNow());
  const [day, setDay] = useTodays(warsawToday);
  const [view, setView] = useState<CalendarView>(compact ? 'week' : 'month');
  const [filters, setFilters] = useState<CalendarFilters>({ instructor: '', room: '' });
  const [dialog, setDialog] = useState<CalendarDialog>();

  const days = visibleDays(view, day);
  const [first = '', last = ''] = [days[0], days.at(-1)];
  const closures = useClosures(first, last, !compact);
  const items = useMemo(() => itemsByDay(data, days, filters), [data, first, last, filters]);

  // On a phone the list of the day lies below the screen, and choosing a day would seem to do nothing.
  const agenda = useRef<HTMLElement>(null);
  const small = useMedia('(max-width: 820px)');
  const still = useReducedMotion();
  const selectDay = (next: string) => {
    setDay(next);
    if (small) agenda.current?.scrollIntoView({ block: 'nearest', behavior: still ? 'auto' : 'smooth' });
  };

  /** What was dropped is known by its id alone; anything but a class of this calendar is ignored. */
  const dropOn = (target: string, id: string) => {
    const dropped = [...items.values()].flat().find(({ occurrence }) => occurrence.id === id)?.occurrence;
    if (dropped && !dropped.individual) setDialog({ kind: 'move', occurrence: dropped, day: target });
  };

  return (
    <section class="card cal">
      <CalendarHead
        data={data}
        day={day}
        onDay={setDay}
        today={today}
        view={view}
        onView={viewSwitch ? setView : undefined}
        filters={filters}
        onFilters={compact ? undefined : setFilters}
      />
      {view !== 'day' && (
        <CalendarGrid
          days={days}
          items={items}
          closures={closures}
          branches={data.branches}
          selected={day}
          today={today}
          whole={view === 'week'}
          editable={editable}
          onSelect={selectDay}
          onOpen={(item) => setDialog({ kind: 'details', item })}
          onDrop={dropOn}
        />
      )}
      <DayAgenda
        headRef={agenda}
        day={day}
        items={items.get(day) ?? []}
        closures={closuresOnDay(closures, day)}
        branches={data.branches}
        exportable={!compact}
        onOpen={(item) => setDialog({ kind: 'details', item })}
      />
      {dialog && <CalendarDialogs {...{ dialog, data, user, items, editable, edit, act }} show={setDialog} />}
    </section>
  );
}
