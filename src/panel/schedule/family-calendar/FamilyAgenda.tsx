/*
 * Shows one day of the family's classes beneath a strip of its week. The parent owns the chosen
 * day and the clock: the strip and the button of an empty day only report another day through
 * onDay, and a row reports its class through onOpen. The strip and the search for the nearest
 * class get all the items, the list just those of the day.
 */
import { Fragment } from 'preact';
import { type FamilyClass, nameInFamily } from '../../../core/records';
import { formatDate, formatDayKey, formatTime, longDay, shortDay, warsawDayKey, warsawToday } from '../../../core/time';
import { Button, EmptyState, PanelSectionTitle } from '../../../ui';
import { translate } from '../../../ui/translation';
import { classCountText } from '../../families';
import { FamilyAgendaSlot } from './FamilyAgendaSlot';
import { type Child, classesOnDay, classKey, nearestAfter } from './family-classes';
import { WeekStrip } from './WeekStrip';

interface Props {
  /** By start; of the chosen child alone if there is one. */
  items: readonly FamilyClass[];
  /**
   * Changes only the wording of an empty day; the items arrive already narrowed to this child.
   */
  child?: Child;
  family: readonly Child[];
  severalOrganizations: boolean;
  day: string;
  onDay: (day: string) => void;
  now: number;
  onOpen: (item: FamilyClass) => void;
}

/** A week in one line, and the chosen day in full. */
export function FamilyAgenda({ items, child, family, severalOrganizations, day, onDay, now, onOpen }: Props) {
  const today = warsawToday(now);
  const classes = classesOnDay(items, day);
  // Place of the first class today that has not begun; the line with the current time goes above
  // it. With classes at 10:00 and 16:00 it is 1 at noon. This relies on items being in order of
  // start. Once all have begun it is -1 and the line closes the list; on other days no line is
  // drawn.
  const following = day === today ? classes.findIndex(({ start }) => Date.parse(start) > now) : -1;
  const nowLine = (
    <li class="fc-now">
      <span class="sr-only">{translate('Teraz')} </span>
      <time>{formatTime(now)}</time>
    </li>
  );
  return (
    <div class="fc-agenda">
      <WeekStrip items={items} day={day} today={today} onDay={onDay} />
      <PanelSectionTitle
        title={formatDayKey(day, longDay)}
        action={<span class="sub">{classCountText(classes.length)}</span>}
      />
      {classes.length > 0 ? (
        <ul class="card fc-day">
          {classes.map((item, index) => (
            <Fragment key={classKey(item)}>
              {index === following && nowLine}
              <FamilyAgendaSlot
                item={item}
                family={family}
                severalOrganizations={severalOrganizations}
                now={now}
                onOpen={onOpen}
              />
            </Fragment>
          ))}
          {day === today && following < 0 && nowLine}
        </ul>
      ) : (
        <FreeDay child={child} family={family} nearest={nearestAfter(items, day)} onDay={onDay} />
      )}
    </div>
  );
}

/**
 * Stands in for the list when nothing falls on the day. A cancelled class still counts as
 * something, so a day that holds only that one keeps its list. The button leads to the day of the
 * nearest class and is left out when none follows.
 */
function FreeDay({
  child,
  family,
  nearest,
  onDay,
}: Pick<Props, 'child' | 'family' | 'onDay'> & { nearest?: FamilyClass }) {
  const when = nearest && formatDate(nearest.start, shortDay);
  return (
    <div class="card">
      <EmptyState
        icon="Sun"
        title={translate('Wolny dzień')}
        text={
          child
            ? translate('{0} nie ma tego dnia zajęć.', nameInFamily(child.name, family))
            : translate('Tego dnia nie ma zaplanowanych zajęć.')
        }
        action={
          nearest && (
            <Button type="button" secondary onClick={() => onDay(warsawDayKey(nearest.start))}>
              {translate('Najbliższe: {0}', `${when} · ${nearest.name}`)}
            </Button>
          )
        }
      />
    </div>
  );
}
