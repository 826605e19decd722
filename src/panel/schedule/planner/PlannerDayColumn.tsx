/*
 * Draws one day of the planner grid: its blocks, the band of a day off, the span being drawn, the
 * preview of a dragged class and the line of the current time. Vertical positions come from
 * minutes, counted from `top`. Pointer and drag events go to the shared `hands` together with the
 * day's key, so the column keeps no state of its own.
 */
import type { RefObject } from 'preact';
import { formatDayKey, longDay, minutesToClock } from '../../../core/time';
import { Icon, memo } from '../../../ui';
import { translate } from '../../../ui/translation';
import { BlockButton } from './BlockButton';
import { closureOfBlock, type PlannerBlock } from './blocks';
import { type DropState, dayClass, type PlannerDay } from './days';
import type { GridHands } from './grid-hands';
import { drawnMinutes, heightOf } from './layout';
import type { DaySpan } from './new-class';

interface Props {
  day: PlannerDay;
  /** The minutes at the grid's edges. */
  top: number;
  bottom: number;
  /**
   * Undefined means no line. The check compares with undefined, because minute 0 is a valid time.
   */
  now: number | undefined;
  editable: boolean;
  /** The block in the tab order, when it is on this day. */
  tabStop: string | undefined;
  drop: DropState;
  /** What would land here. */
  ghost: PlannerBlock | undefined;
  /** The block of this day that is being dragged. */
  dragged: string | undefined;
  /**
   * The box is cut at the grid's lower edge and its label at minute 1440. With `bottom` at 1440, a
   * span from 1380 to 1500 is drawn 60 minutes high.
   */
  drawn: DaySpan | undefined;
  /**
   * A ref, so that new handlers don't make the memoized column render again.
   */
  hands: RefObject<GridHands>;
}

export const PlannerDayColumn = memo((props: Props) => {
  const { day, top, bottom, now, editable, drop, ghost, drawn } = props;
  const { day: key, blocks, places, lanes, closures, closureLabels } = day;
  // Reads the ref when an event happens, not while rendering; a handler saved earlier could act on
  // outdated state.
  const hands = () => props.hands.current as GridHands;
  const name = formatDayKey(key, longDay);
  return (
    <fieldset
      class={dayClass(editable ? 'wp-col editable' : 'wp-col', day, drop)}
      aria-label={closureLabels ? `${name}, ${translate('dzień wolny: {0}', closureLabels)}` : name}
      onPointerDown={(event) => {
        // No press comes during a drag. One that never heard its end, because its block was taken away, ends here.
        hands().drag.end();
        // A press on a block belongs to that block, which has its own click and drag; drawing
        // starts on free space.
        if (editable && !(event.target as Element).closest('.cal-block')) hands().drawing.press(event, key);
      }}
      onPointerMove={(event) => hands().drawing.move(event)}
      onPointerUp={(event) => hands().drawing.release(event)}
      onPointerCancel={(event) => hands().drawing.cancel(event)}
      onTouchEnd={(event) => hands().drawing.endTouch(event)}
      onDragOver={(event) => hands().drag.over(event, key)}
      onDragLeave={(event) => hands().drag.leave(event, key)}
      onDrop={(event) => hands().drag.drop(event, key)}
    >
      {closureLabels && (
        <p class={day.isClosed ? 'wp-band amber' : 'wp-band partial amber'}>
          <Icon name="CalendarX2" size={13} />
          <span>{closureLabels}</span>
        </p>
      )}
      {blocks.map((block) => {
        // A block without a place in the layout is skipped. `isWide` compares the day's lanes with
        // the block's columns: with 6 lanes, a block in 2 columns is wide (6 > 4), but one in 3 is
        // not (6 > 6 fails).
        const place = places.get(block.key);
        return (
          place && (
            <BlockButton
              key={block.key}
              block={block}
              place={place}
              closure={closureOfBlock(block, closures)}
              top={top}
              isWide={lanes > 2 * place.columns}
              isTabStop={block.key === props.tabStop}
              isDragged={block.key === props.dragged}
              hands={hands}
            />
          )
        );
      })}
      {drawn && (
        <div
          class="wp-drawn"
          style={{ top: heightOf(drawn.start - top), height: heightOf(Math.min(drawn.end, bottom) - drawn.start) }}
        >
          {minutesToClock(drawn.start)}–{minutesToClock(Math.min(drawn.end, 1440))}
        </div>
      )}
      {ghost && (
        <div class="wp-ghost" style={{ top: heightOf(ghost.start - top), height: heightOf(drawnMinutes(ghost)) }}>
          <b>{ghost.occurrence.name}</b>
          <span>{translate('{0}, ta sama godzina', formatDayKey(key, { weekday: 'short', day: 'numeric' }))}</span>
        </div>
      )}
      {now !== undefined && <i class="wp-now" style={{ top: heightOf(now - top) }} />}
    </fieldset>
  );
});
