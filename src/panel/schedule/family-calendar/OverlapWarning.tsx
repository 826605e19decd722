/*
 * Lists pairs of classes that meet in time, and words each line by whether one child is in both or
 * the children differ.
 */
import type { FamilyClass } from '../../../core/records';
import { formatDate, formatTime, shortDay } from '../../../core/time';
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { classKey, type ScheduleOverlap } from './family-classes';

/**
 * Shows whatever it is given, in that order; the calendar cuts the list to five pairs beforehand.
 */
export function OverlapWarning({ overlaps }: { overlaps: readonly ScheduleOverlap[] }) {
  if (!overlaps.length) return null;
  // Each line is a pair, so a long class that meets two others appears twice. That is why the key
  // joins the keys of both classes.
  return (
    <section class="card fc-overlaps" aria-label={translate('Kolizje terminów')}>
      <h2>
        <Icon name="TriangleAlert" size={20} />
        {translate('Nakładające się terminy')}
      </h2>
      <ul>
        {overlaps.map(({ first, second, same }) => (
          <li key={classKey(first) + classKey(second)}>
            <b>{formatDate(first.start, shortDay)}</b> · {translate('{0} i {1}', withTime(first), withTime(second))}
            {same
              ? translate(' — to samo dziecko, sprawdź, czy trzeba zgłosić nieobecność.')
              : translate(' — różne dzieci, zaplanuj dojazd lub opiekę.')}
          </li>
        ))}
      </ul>
    </section>
  );
}

/** The invisible joiner keeps both times on one line. */
const withTime = ({ name, start, end }: FamilyClass) => `${name} (${formatTime(start)}–\u2060${formatTime(end)})`;
