/*
 * Draws the week around the chosen day as a row of buttons and lets one move to another day or
 * week. The chosen day is not kept here: arrows, day buttons, the button for today and a swipe all
 * call onDay, and the day comes back as a prop from which the week is worked out again. Only the
 * start of a touch is remembered, between the two events that make a swipe.
 */
import { useRef } from 'preact/hooks';
import type { FamilyClass } from '../../../core/records';
import { addDays, formatDayKey, longDay, weekdays, weekOf } from '../../../core/time';
import { Button, IconButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { classCountText } from '../../families';
import { classesOnDay, classKey, classLook } from './family-classes';

interface Props {
  items: readonly FamilyClass[];
  day: string;
  today: string;
  onDay: (day: string) => void;
}

const dayAndMonth = { day: 'numeric', month: 'short' } as const;

/** The week of the chosen day, with a dot for each class. */
export function WeekStrip({ items, day, today, onDay }: Props) {
  const week = weekOf(day);
  const [first = '', last = ''] = [week[0], week.at(-1)];
  // The weekday stays the same: from 2026-01-14 a swipe to the left leads to 2026-01-21.
  const swipe = useSwipe((weeks) => onDay(addDays(day, 7 * weeks)));
  return (
    <section class="card fc-week">
      <header>
        <div aria-live="polite">
          <h2>
            {formatDayKey(first, dayAndMonth)} – {formatDayKey(last, dayAndMonth)}
          </h2>
          <p>{formatDayKey(day, { month: 'long', year: 'numeric' })}</p>
        </div>
        <IconButton
          icon="ChevronLeft"
          lined
          label={translate('Poprzedni tydzień')}
          onClick={() => onDay(addDays(day, -7))}
        />
        <Button type="button" secondary aria-pressed={day === today} onClick={() => onDay(today)}>
          {translate('Dzisiaj')}
        </Button>
        <IconButton
          icon="ChevronRight"
          lined
          label={translate('Następny tydzień')}
          onClick={() => onDay(addDays(day, 7))}
        />
      </header>
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again */}
      <div class="fc-days" role="group" aria-label={translate('Dni tygodnia')} {...swipe}>
        {week.map((key, index) => {
          // Cancelled classes are included, so the label of the button counts them, while the
          // coloured dots leave them out.
          const classes = classesOnDay(items, key);
          return (
            <button
              key={key}
              type="button"
              aria-label={`${formatDayKey(key, longDay)}, ${classCountText(classes.length)}`}
              aria-pressed={key === day}
              aria-current={key === today ? 'date' : undefined}
              onClick={() => onDay(key)}
            >
              <small>{translate(weekdays[index] ?? '')}</small>
              <b>{Number(key.slice(8))}</b>
              <Dots classes={classes} />
            </button>
          );
        })}
      </div>
    </section>
  );
}

/**
 * Up to three dots in the tones of the classes that are held; a fourth class adds none. A day
 * whose classes are all cancelled gets one faint dot, which sets it apart from a day without
 * classes.
 */
function Dots({ classes }: { classes: readonly FamilyClass[] }) {
  const held = classes.filter(({ status }) => status !== 'cancelled');
  return (
    <span class="fc-dots">
      {held.slice(0, 3).map((item) => (
        <i key={classKey(item)} class={`ov-dot ${classLook(item).tone}`} />
      ))}
      {classes.length > 0 && held.length === 0 && <i class="ov-dot faint" />}
    </span>
  );
}

/**
 * Pixels that a finger has to pass sideways; exactly 56 is not yet a swipe.
 */
const farEnough = 56;

/** Gives 1 for a finger that moved to the left, where the next week comes from, and -1 for the other way. */
function useSwipe(onSwipe: (weeks: 1 | -1) => void) {
  // Kept in a ref so that it outlasts a render between the two events without causing one.
  const from = useRef<Touch | undefined>(undefined);
  return {
    onTouchStart: (event: TouchEvent) => {
      // A second finger on the strip clears the start, so that a pinch does not turn the week.
      from.current = event.touches.length === 1 ? event.touches[0] : undefined;
    },
    onTouchEnd: (event: TouchEvent) => {
      const [start, end] = [from.current, event.changedTouches[0]];
      if (!start || !end) return;
      const x = end.clientX - start.clientX;
      // The way sideways must also exceed the way up or down, or scrolling the page would turn
      // weeks. From (200, 100) to (120, 130) x is -80: beyond 56 and more than 30, so the result
      // is 1.
      if (Math.abs(x) > farEnough && Math.abs(x) > Math.abs(end.clientY - start.clientY)) onSwipe(x < 0 ? 1 : -1);
    },
  };
}
