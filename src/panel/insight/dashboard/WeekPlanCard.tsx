/*
 * Shows one week of classes as seven-day style columns, with buttons to move between weeks and a
 * line on how full the groups are. The chosen week is kept as an offset from the present one, and
 * weekPlan turns it and the shared records into days. Day cuts each day to a few classes and
 * ClassBlock draws a single one; every link here opens the calendar.
 */
import { useId, useMemo, useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { type BootstrapData, type ClassOccurrence, dataIndex } from '../../../core/records';
import { formatDayKey, formatTime, shortDate } from '../../../core/time';
import { LazyArt } from '../../../training';
import {
  Button,
  CardFoot,
  EmptyState,
  Icon,
  IconButton,
  LinkButton,
  ProgressBar,
  QuietLine,
  Skeleton,
} from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { factLine } from './row-facts';
import { classTone, groupOccupancy, type WeekDay, weekPlan } from './week-plan';

const calendar = '/panel/kalendarz';
/**
 * Per day; the rest is told as a number that links to the calendar.
 */
const mostClasses = 4;

/** The classes of one week, day beside day. */
export function WeekPlanCard({ data, onAdd }: { data: BootstrapData; onAdd?: () => void }) {
  const titleId = useId();
  // In weeks: 0 is the present week, -1 the one before, 1 the next. There is no limit in either
  // direction.
  const [offset, setOffset] = useState(0);
  const week = useMemo(() => weekPlan(data, offset), [data, offset]);
  // Undefined means that the classes are not loaded yet and shows a skeleton, without a count in
  // the header. An empty list means that there are no classes at all and invites the user to add
  // the first. Classes that merely fall outside the chosen week give a quiet line.
  const { occurrences } = data;
  // The first day is written without its year; the format of the last day closes the range.
  const range = [
    formatDayKey(week.monday, { day: 'numeric', month: 'short' }),
    formatDayKey(week.sunday, shortDate),
  ].join(' – ');

  return (
    <section class="card db-week" aria-labelledby={titleId}>
      <div class="card-head">
        <Icon name="CalendarRange" />
        <div>
          <h2 id={titleId}>{translate('Plan tygodnia')}</h2>
          <p aria-live="polite">
            {range}
            {occurrences && ` · ${plural(week.held, 'zajęcia', 'zajęcia', 'zajęć')}`}
          </p>
        </div>
        <nav class="db-week-nav" aria-label={translate('Wybór tygodnia')}>
          <IconButton icon="ChevronLeft" label={translate('Poprzedni tydzień')} onClick={() => setOffset(offset - 1)} />
          <Button type="button" secondary small disabled={offset === 0} onClick={() => setOffset(0)}>
            {translate('Ten tydzień')}
          </Button>
          <IconButton icon="ChevronRight" label={translate('Następny tydzień')} onClick={() => setOffset(offset + 1)} />
        </nav>
      </div>
      <GroupStats data={data} />
      {!occurrences ? (
        <Skeleton shape="rows" />
      ) : week.days.some(({ classes }) => classes.length) ? (
        <ol class="db-days">
          {week.days.map((day) => (
            <Day key={day.day} day={day} data={data} />
          ))}
        </ol>
      ) : occurrences.length ? (
        <QuietLine icon="Calendar">
          {offset === 0
            ? translate('W tym tygodniu nie ma zaplanowanych zajęć.')
            : translate('W wybranym tygodniu nie ma zaplanowanych zajęć.')}
        </QuietLine>
      ) : (
        <EmptyState
          art={<LazyArt family="general" />}
          title={translate('Zaplanuj pierwsze zajęcia')}
          text={translate('Dodaj zajęcia z terminem, a plan tygodnia pojawi się tutaj.')}
          action={
            onAdd && (
              <Button secondary type="button" icon="Plus" onClick={onAdd}>
                {translate('Dodaj zajęcia')}
              </Button>
            )
          }
        />
      )}
      <CardFoot label={translate('Otwórz kalendarz')} path={calendar} />
    </section>
  );
}

function GroupStats({ data }: { data: BootstrapData }) {
  // The hook stands before the early return so that it runs on each render, also when there are no
  // group figures to show.
  const groups = useMemo(() => groupOccupancy(data), [data]);
  if (!groups) return null;
  // Only null hides the occupancy. A value of 0 is a real result and is shown with an empty bar.
  const { active, occupancy } = groups;
  return (
    <p class="db-week-stats">
      <span>{plural(active, 'aktywna grupa', 'aktywne grupy', 'aktywnych grup')}</span>
      {occupancy !== null && (
        <span>
          {translate('Obłożenie grup: {0}%', occupancy)}
          <ProgressBar value={occupancy} max={100} />
        </span>
      )}
    </p>
  );
}

function Day({ day: { day, classes, isToday, isPast }, data }: { day: WeekDay; data: BootstrapData }) {
  // With 6 classes 4 are drawn and the link says 2 more. With 3 classes this is -1, and no link
  // appears.
  const others = classes.length - mostClasses;
  // Conditions that do not hold leave false in the list, and the filter drops them before the
  // names are joined.
  const states = ['db-day', isToday && 'today', isPast && 'past', !classes.length && 'is-empty'];
  return (
    <li class={states.filter(Boolean).join(' ')} aria-current={isToday ? 'date' : undefined}>
      <h3>
        <span>{formatDayKey(day, { weekday: 'short' })}</span>{' '}
        <b class="num">{formatDayKey(day, { day: 'numeric', month: '2-digit' })}</b>
        {isToday && <em>{translate('Dziś')}</em>}
      </h3>
      {classes.length ? (
        <ul>
          {classes.slice(0, mostClasses).map((occurrence) => (
            <li key={occurrence.id}>
              <ClassBlock occurrence={occurrence} isPast={isPast} data={data} />
            </li>
          ))}
        </ul>
      ) : (
        <p>{translate('Brak zajęć')}</p>
      )}
      {others > 0 && <LinkButton href={calendar}>{translate('+{0} więcej', others)}</LinkButton>}
    </li>
  );
}

interface BlockProps {
  occurrence: ClassOccurrence;
  /**
   * Belongs to the day, not the class: Day hands the same value to each of its blocks.
   */
  isPast: boolean;
  data: BootstrapData;
}

function ClassBlock({ occurrence, isPast, data }: BlockProps) {
  const { name, start, end, status, group_id, room_id } = occurrence;
  // The class holds only ids, so the names of its group and room are looked up here. An id that is
  // not found adds nothing to the line.
  const { groups, rooms } = dataIndex(data);
  const cancelled = status === 'cancelled';
  // A class can be past and cancelled at once, and then carries both names. For a cancelled one
  // the word for it replaces the group and room.
  const states = ['cal-block', classTone(data, group_id), isPast && 'past', cancelled && 'cancelled'];
  return (
    <Link class={states.filter(Boolean).join(' ')} href={calendar}>
      <time>
        {formatTime(start)}–{formatTime(end)}
      </time>
      <b>{name}</b>
      <span>
        {cancelled ? translate('Odwołane') : factLine(name, groups.get(group_id)?.name, rooms.get(room_id ?? '')?.name)}
      </span>
    </Link>
  );
}
