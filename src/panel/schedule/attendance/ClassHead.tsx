/*
 * Draws the heading of a class: its name, day and phase, a row of facts, and the progress of
 * marking. The clock comes from the list state and not from the device at each place, so the day
 * word and the phase are judged by the same moment. Names of the group, room and instructor are
 * looked up in the index of the data when the occurrence does not carry them itself.
 */
import type { ComponentChildren } from 'preact';
import { distinctName } from '../../../core/namesakes';
import { dataIndex, minutesUntilSoon, occurrencePhase } from '../../../core/records';
import { canRead } from '../../../core/session';
import { formatDate, formatTime, longDay, relativeDayWord, warsawDayKey, warsawToday } from '../../../core/time';
import { Icon, type IconName, ProgressBar } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { ClassProps } from './class-props';

/** Which class this is, where it stands, and how far its list has come. */
export function ClassHead({ data, user, occurrence, list }: ClassProps) {
  const { counts, now } = list;
  const index = dataIndex(data);
  // Both sides are days in Warsaw, so a device set to another time zone still gets the right word.
  // Without a word for the day the span is left out.
  const day = relativeDayWord(warsawDayKey(occurrence.start), warsawToday(now));
  // The name on the occurrence goes first; the staff record is asked when that is null or
  // undefined. If neither has one, the fact is left out.
  const instructor = occurrence.instructor_name ?? index.staffByUser.get(occurrence.instructor_id ?? '')?.name;
  // The number of participants needs the right to read them, and instructors are not shown who
  // leads. The progress part waits for somebody enrolled, so the bar does not get a maximum of 0:
  // 7 marked out of 12 gives a value of 7 and a maximum of 12.
  return (
    <header class="ova-head">
      <h2>{occurrence.name}</h2>
      <div class="ova-phase">
        {day && <span>{day}</span>}
        <Phase occurrence={occurrence} now={now} />
      </div>
      <ul class="ova-facts">
        <Fact icon="CalendarDays" label={translate('Data')}>
          {formatDate(occurrence.start, longDay)}
        </Fact>
        <Fact icon="Clock3" label={translate('Godzina')}>
          <span class="num">
            {formatTime(occurrence.start)}–{formatTime(occurrence.end)}
          </span>
        </Fact>
        <Fact icon="Users" label={translate('Grupa')}>
          {distinctName(index.groups.get(occurrence.group_id)) || translate('Grupa')}
        </Fact>
        <Fact icon="MapPin" label={translate('Sala')}>
          {occurrence.room_name ||
            distinctName(index.rooms.get(occurrence.room_id ?? '')) ||
            translate('Sala nieprzypisana')}
        </Fact>
        {canRead(user, 'participants') && (
          <Fact icon="UserRound">{plural(counts.enrolled, 'uczestnik', 'uczestnicy', 'uczestników')}</Fact>
        )}
        {user.role !== 'instructor' && instructor && (
          <Fact icon="UserRoundCheck" label={translate('Prowadzący')}>
            {instructor}
          </Fact>
        )}
      </ul>
      {counts.enrolled > 0 && (
        <div class="ova-progress">
          <p>
            <b>{translate('Oznaczono {0} z {1}', counts.marked, counts.enrolled)}</b>
            {counts.toSave > 0 && <span>{translate('Niezapisane: {0}', counts.toSave)}</span>}
          </p>
          <ProgressBar label={translate('Postęp sprawdzania obecności')} value={counts.marked} max={counts.enrolled} />
        </div>
      )}
    </header>
  );
}

/** Screen readers hear what the icon stands for. */
function Fact({ icon, label, children }: { icon: IconName; label?: string; children: ComponentChildren }) {
  // The label is optional, because a text such as the number of participants already says what it
  // is.
  return (
    <li>
      <Icon name={icon} size={16} />
      {label && <span class="sr-only">{label}: </span>}
      {children}
    </li>
  );
}

function Phase({ occurrence, now }: Pick<ClassProps, 'occurrence'> & { now: number }) {
  const soon = minutesUntilSoon(occurrence, now);
  // There is no default, so a new phase needs a case of its own here, or nothing would be drawn
  // for it.
  switch (occurrencePhase(occurrence, now)) {
    case 'cancelled':
      return <span class="ov-status red">{translate('Odwołane')}</span>;
    case 'live':
      return (
        <span class="ov-status green">
          <i class="ov-dot pulse" />
          {translate('Trwa teraz')}
        </span>
      );
    case 'past':
      return <span class="ov-status muted">{translate('Zakończone')}</span>;
    case 'future':
      // With soon at 15 it counts down the minutes; when soon is 0 or missing, the class is simply
      // called planned.
      return <span class="ov-status blue">{soon ? translate('Za {0} min', soon) : translate('Zaplanowane')}</span>;
  }
}
