/*
 * Shows the plan stored on the phone when the session starts without a connection. The snapshot is
 * grouped into days for the current time, and each day is drawn as a list of classes. Where the
 * snapshot allows coaching, a button opens the training planner, and its mounting and unmounting
 * tell the owner through onHold whether the page must be kept.
 */
import { useEffect, useId, useState } from 'preact/hooks';
import type { OfflineSnapshot } from '../../core/device';
import { formatDate, useNow } from '../../core/time';
import { LazyTrainingPlanner } from '../../training';
import { Button, Icon, Logo, Pill } from '../../ui';
import { translate } from '../../ui/translation';
import { groupSnapshotByDay, type PlanClass, type PlanDay } from './plan-days';
import './offline-plan.css';

interface OfflinePlanProps {
  /**
   * Only read here. The days are computed from it again on each drawing, so classes drop out and
   * "today" moves on as time passes.
   */
  snapshot: OfflineSnapshot;
  onRetry: () => void;
  /** Called with true while the person works with a training plan, which would be lost with this page. */
  onHold: (held: boolean) => void;
  /** Attendance that waits on this phone for a connection. */
  pending?: number;
}

/** The coming week as this phone keeps it, for a start without a connection. */
export function OfflinePlan({ snapshot, onRetry, onHold, pending = 0 }: OfflinePlanProps) {
  const titleId = useId();
  // While this is true the retry button is hidden as well, so a tap on it cannot end the work in
  // the planner.
  const [coaching, setCoaching] = useState(false);
  const days = groupSnapshotByDay(snapshot, useNow());
  const savedAt = formatDate(snapshot.saved_at, { day: 'numeric', month: 'long', hour: '2-digit', minute: '2-digit' });
  return (
    <main class="offline-plan" aria-labelledby={titleId}>
      <header>
        <Logo />
        <span class="ov-status amber" role="status">
          <Icon name="WifiOff" size={14} />
          {translate('Tryb offline')}
        </span>
        <h1 id={titleId}>{translate('Twój plan bez internetu')}</h1>
        <p>
          {translate('Pokazujemy zapisany plan z {0}. Zmiany i zapisy będą możliwe po powrocie połączenia.', savedAt)}
        </p>
        {pending > 0 && (
          <p class="offline-plan-pending">
            <Icon name="Upload" size={18} />
            {translate('Obecności czekające na wysłanie: {0}. Wyślemy je automatycznie.', pending)}
          </p>
        )}
      </header>
      {days.map((day) => (
        <Day key={day.day} day={day} />
      ))}
      {days.length === 0 && <p class="card pad">{translate('Brak zajęć w zapisanym planie na najbliższe dni.')}</p>}
      {snapshot.coaching_allowed && (
        <section>
          <Button secondary type="button" aria-pressed={coaching} onClick={() => setCoaching(!coaching)}>
            <Icon name="ClipboardList" size={18} />
            {coaching ? translate('Zamknij planowanie treningu') : translate('Ułóż trening')}
          </Button>
          {coaching && <Coaching onHold={onHold} />}
        </section>
      )}
      {!coaching && (
        <Button type="button" onClick={onRetry}>
          <Icon name="RefreshCw" size={18} />
          {translate('Spróbuj ponownie')}
        </Button>
      )}
    </main>
  );
}

/**
 * The list has at least one entry, since a day is created together with its first class. The id
 * links the section to its heading for screen readers.
 */
function Day({ day }: { day: PlanDay }) {
  const labelId = useId();
  return (
    <section aria-labelledby={labelId}>
      <h2 id={labelId}>{day.label}</h2>
      <ul class="card rows">
        {day.items.map((item) => (
          <Item key={item.id} item={item} />
        ))}
      </ul>
    </section>
  );
}

/**
 * A cancelled class stays in the list, with a label and its own style, so that people learn of it.
 * Empty place, topic, roster and plan leave out their lines.
 */
function Item({ item }: { item: PlanClass }) {
  const { time, name, place, cancelled, roster, topic, plan } = item;
  return (
    <li class={cancelled ? 'row is-cancelled' : 'row'}>
      <time>{time}</time>
      <div class="grow">
        <div class="offline-plan-name">
          <b>{name}</b>
          {cancelled && <Pill tone="red">{translate('Odwołane')}</Pill>}
        </div>
        {place && <span class="sub">{place}</span>}
        {topic && <span class="sub">{topic}</span>}
        {roster.length > 0 && (
          <span class="sub">{translate('Lista ({0}): {1}', roster.length, roster.join(', '))}</span>
        )}
        {plan && (
          <details>
            <summary>{translate('Konspekt: {0}', plan.name)}</summary>
            <p>{plan.body}</p>
          </details>
        )}
      </div>
    </li>
  );
}

function Coaching({ onHold }: Pick<OfflinePlanProps, 'onHold'>) {
  // The hold follows the planner's presence: true on mounting, false on closing it or leaving the
  // page. A new onHold function would release and take the hold again, so callers should pass a
  // stable one.
  useEffect(() => {
    onHold(true);
    return () => onHold(false);
  }, [onHold]);
  return <LazyTrainingPlanner offline />;
}
