/*
 * Lists today's classes with their times, attendance and state, cut to a fixed number of rows; the
 * link to the calendar tells how many more there are. The agenda rows carry no group id, so the
 * card looks it up in the shared records by class id and uses it to pick the color of each row.
 */
import { useMemo } from 'preact/hooks';
import { Link } from 'wouter-preact';
import type { BootstrapData } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDate, formatTime, longDay } from '../../../core/time';
import { Card, Pill, QuietLine, type Tone } from '../../../ui';
import { plural, text, translate } from '../../../ui/translation';
import type { AgendaRow, AgendaState, DashboardData } from './dashboard-data';
import { factLine, panelPath } from './row-facts';
import { classTone } from './week-plan';

const calendar = '/panel/kalendarz';
const mostRows = 8;

/** A state without a tone is said in plain small words. */
const states = {
  marked: { label: text('Obecność zapisana'), tone: 'green' },
  partial: { label: text('Obecność częściowa'), tone: 'gold' },
  to_mark: { label: text('Do uzupełnienia'), tone: 'pink' },
  in_progress: { label: text('Trwają'), tone: 'purple' },
  upcoming: { label: text('Nadchodzące'), tone: undefined },
  cancelled: { label: text('Odwołane'), tone: 'pink' },
  no_participants: { label: text('Brak zapisanych'), tone: undefined },
} satisfies Record<AgendaState, { label: string; tone: Tone | undefined }>;

export function TodayAgendaCard({ data, shared }: { data: DashboardData | undefined; shared: BootstrapData }) {
  const total = data?.agenda.total ?? 0;
  // Slicing creates a new array on each render, which is why the memo below cannot depend on rows.
  const rows = data?.agenda.rows.slice(0, mostRows) ?? [];
  // Measured against the total, not against the rows received: a total of 11 with 8 rows shown
  // gives "+3". At 0 or below, the link has its plain label.
  const others = total - rows.length;
  // Keyed by data, from which rows is derived entirely, and by shared, where the group ids are
  // found.
  const groupOf = useMemo(() => groupsOfRows(rows, shared), [data, shared]);
  return (
    <Card
      className="db-card"
      icon="CalendarDays"
      tone="blue"
      title={translate('Dziś')}
      subtitle={formatDate(Date.now(), longDay)}
      count={plural(total, 'zajęcia', 'zajęcia', 'zajęć')}
      link={{
        label: others > 0 ? translate('Kalendarz (+{0} więcej)', others) : translate('Otwórz kalendarz'),
        path: calendar,
      }}
      loading={!data}
    >
      {rows.length ? (
        <ol class="rows">
          {rows.map((row) => (
            <li key={row.occurrence_id}>
              <ClassLine row={row} tone={classTone(shared, groupOf.get(row.occurrence_id))} />
            </li>
          ))}
        </ol>
      ) : (
        <QuietLine icon="Coffee">{translate('Dziś nie ma zaplanowanych zajęć.')}</QuietLine>
      )}
    </Card>
  );
}

/** By class. The agenda names a group but not its id, which the tone needs. */
function groupsOfRows(rows: readonly AgendaRow[], { occurrences = [] }: BootstrapData): Map<string, string> {
  // A set keeps the search to one pass over the classes, however many rows there are.
  const listed = new Set(rows.map(({ occurrence_id }) => occurrence_id));
  // With no rows, as during loading, the classes are not searched at all.
  const classes = listed.size ? occurrences.filter(({ id }) => listed.has(id)) : [];
  // A class absent from the shared records has no entry, so its tone is then asked for with an
  // undefined group.
  return new Map(classes.map(({ id, group_id }) => [id, group_id]));
}

function ClassLine({ row, tone }: { row: AgendaRow; tone: Tone }) {
  const { name, start, end, group_name, room_name, instructor_name, enrolled, attended, path } = row;
  // An unknown state gets the look of an upcoming class, while the cancelled style below depends
  // on the raw state.
  const state = entryOf(states, row.state) ?? states.upcoming;
  const cancelled = row.state === 'cancelled';
  // Attendance such as "7/12 obecnych" needs at least one enrolled person and is left out for a
  // cancelled class.
  return (
    <Link class={cancelled ? 'row db-class-line off' : 'row db-class-line'} href={panelPath(path, calendar)}>
      <span class="ov-time">
        <b>{formatTime(start)}</b>
        <span>{formatTime(end)}</span>
      </span>
      <span class={`ov-tick ${tone}`} />
      <span class="grow">
        <b>{name}</b>
        <small class="clip">
          {factLine(name, group_name, room_name, instructor_name || translate('Prowadzący nieprzypisany'))}
        </small>
      </span>
      <span class="end">
        {state.tone ? <Pill tone={state.tone}>{translate(state.label)}</Pill> : <small>{translate(state.label)}</small>}
        {enrolled > 0 && !cancelled && <small class="num">{translate('{0}/{1} obecnych', attended, enrolled)}</small>}
      </span>
    </Link>
  );
}
