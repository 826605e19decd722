/*
 * Lists the events of an item in the order in which they are given, or a footnote when there are
 * none. The wording comes from `eventText`, which needs the kind because stages are labelled by
 * kind. Nothing is filtered here: an internal event is shown like the others, marked by a class
 * and a pill.
 */
import type { WorkItemKind } from '../../../core/records';
import { classNames, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { WorkItemEvent } from '../api';
import { deadlineText } from '../work-item';
import { eventText } from './event-text';

export function WorkHistory({ kind, events }: { kind: WorkItemKind; events: readonly WorkItemEvent[] }) {
  return (
    <section class="work-part">
      <h3>{translate('Historia i rozmowa')}</h3>
      {events.length === 0 ? (
        <p class="footnote">{translate('Starszy wpis — historia nowych działań będzie zapisywana tutaj.')}</p>
      ) : (
        <ol class="work-history">
          {events.map((event) => (
            <li key={event.id} class={classNames(event.internal && 'is-internal')}>
              <p class="work-line">
                <b>{event.actor_name}</b>
                <time class="footnote">{deadlineText(event.created_at)}</time>
                {event.internal && <Pill tone="gold">{translate('Wewnętrzna')}</Pill>}
              </p>
              <p class="typed">{eventText(kind, event)}</p>
            </li>
          ))}
        </ol>
      )}
    </section>
  );
}
