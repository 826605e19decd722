/*
 * Draws the saved versions of a goal as a timeline, in the order in which they are given. Each
 * entry shows the name, level and description as that version had them, and a completed version
 * gets its own icon and tone.
 */
import { formatDate } from '../../../core/time';
import { TimelineEntry } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { GoalEvent } from './api';
import { isCompleted } from './goal';

/**
 * The version serves as the key of an entry, so a version may appear only once in the events.
 */
export function GoalHistory({ events, forParent }: { events: readonly GoalEvent[]; forParent: boolean }) {
  // The private mark is added only for staff and only to a version that was not shared; a
  // guardian's stamp stays without it.
  const stamp = ({ recorded_at, version, approved }: GoalEvent) =>
    translate('{0} · wersja {1}', formatDate(recorded_at), version) +
    (approved || forParent ? '' : translate(' · prywatna'));
  return (
    <div class="block goal-history">
      <h3>{translate('Historia rozwoju')}</h3>
      {events.length === 0 ? (
        <p class="footnote">
          {translate('Pierwszy wpis pochodzi z wcześniejszej wersji. Kolejne aktualizacje będą zachowane w historii.')}
        </p>
      ) : (
        <ol class="timeline">
          {events.map((event) => (
            <TimelineEntry
              key={event.version}
              icon={isCompleted(event) ? 'Award' : 'Sprout'}
              tone={isCompleted(event) ? 'gold' : 'purple'}
              time={stamp(event)}
            >
              {`${event.name} · ${event.level}%`}
              <small class="sub goal-text">{event.description || translate('Zapisano kolejną obserwację.')}</small>
            </TimelineEntry>
          ))}
        </ol>
      )}
    </div>
  );
}
