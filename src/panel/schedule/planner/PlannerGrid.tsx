/*
 * Draws the days as columns on a shared scale of minutes and joins mouse, drawing and keyboard
 * into the same callbacks. Headers and columns share one drag state, and the columns reach the
 * handlers through a single ref. Moving and adding only call the parent, so the grid itself
 * changes no class. Scroll position is set when the period, the view or the visit changes, and is
 * otherwise left to the user.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { addDays, minutesToClock } from '../../../core/time';
import { translate } from '../../../ui/translation';
import type { PlannerBlock } from './blocks';
import type { PlannerDay } from './days';
import type { GridHands } from './grid-hands';
import { blockAfterKey } from './keyboard';
import { heightOf, hourHeight } from './layout';
import type { DaySpan } from './new-class';
import { PlannerDayColumn } from './PlannerDayColumn';
import { PlannerDayHeader } from './PlannerDayHeader';
import { hintId } from './PlannerFoot';
import { type PlannerView, periodTitle } from './period';
import { useBlockDrag } from './use-block-drag';
import { useClassDrawing } from './use-class-drawing';
import { useWindowFit } from './use-window-fit';

interface Props {
  days: PlannerDay[];
  view: PlannerView;
  /** A new one brings today back into view. */
  visit: number;
  hours: readonly [first: number, last: number];
  today: string;
  /** The minute of today. */
  minute: number;
  editable: boolean;
  onOpen: (block: PlannerBlock) => void;
  /**
   * Called by a drag as well as by Shift with an arrow; the day is the wanted one, not a distance.
   */
  onMove: (block: PlannerBlock, day: string) => void;
  onAdd: (day: string, span?: DaySpan) => void;
  onShowDay: (day: string) => void;
}

export function PlannerGrid(props: Props) {
  const { days, view, visit, hours, today, minute, editable, onOpen, onMove, onAdd, onShowDay } = props;
  // Hours become minutes of the day, the unit of block.start and minute: 8 and 20 give 480 and
  // 1260 only after adding an hour more, so 20 itself is 1200.
  const [top, bottom] = [hours[0] * 60, hours[1] * 60];
  const hasNow = minute >= top && minute <= bottom && days.some(({ isToday }) => isToday);
  const blocks = days.flatMap((day) => day.blocks);
  const box = useRef<HTMLDivElement>(null);

  useWindowFit(box);
  // The dependencies leave out minute and blocks on purpose of effect: a ticking clock or a
  // changed filter must not pull the grid away from where the user scrolled.
  useLayoutEffect(() => {
    const grid = box.current;
    if (!grid) return;
    // Starts 90 minutes before now, else 30 before the earliest block, else at the top. With top
    // 480 and minute 600 the start is 510, half an hour down; a start above the top is cut to 0.
    const start = hasNow ? minute - 90 : blocks.length ? Math.min(...blocks.map((block) => block.start)) - 30 : top;
    grid.scrollTop = Math.max(0, ((start - top) / 60) * hourHeight);
    const [first, column] = ['.wp-col', '.wp-col.today'].map((one) => grid.querySelector<HTMLElement>(one));
    // Today needs a sideways scroll only if its right edge lies beyond the visible width.
    // Subtracting the offset of the first column then puts today where that column stood, beside
    // the hours.
    const isInView = !first || !column || column.offsetLeft + column.offsetWidth <= grid.clientWidth;
    grid.scrollLeft = isInView ? 0 : column.offsetLeft - first.offsetLeft;
  }, [days[0]?.day, view, visit]);

  const drag = useBlockDrag(today, onMove);
  const drawing = useClassDrawing({ start: top, end: bottom }, onAdd);
  const [focused, setFocused] = useState('');
  // One block at a time takes the Tab key. If the focused one is filtered out or leaves the
  // period, the first block steps in, so the blocks stay reachable; without blocks there is no tab
  // stop.
  const tabStop = blocks.some(({ key }) => key === focused) ? focused : blocks[0]?.key;

  const plannerBlockKeys = (event: KeyboardEvent, block: PlannerBlock) => {
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    // The default is prevented even for a block that cannot move, so the key does not scroll the
    // grid instead.
    if (event.shiftKey && (event.key === 'ArrowLeft' || event.key === 'ArrowRight')) {
      event.preventDefault();
      if (block.movable) onMove(block, addDays(block.day, event.key === 'ArrowLeft' ? -1 : 1));
      return;
    }
    const target = blockAfterKey(
      event.key,
      block,
      days.map((day) => day.blocks),
    );
    // Without a target the key keeps its default, such as scrolling.
    if (!target) return;
    event.preventDefault();
    box.current?.querySelector<HTMLElement>(`[data-block="${CSS.escape(target.key)}"]`)?.focus();
  };

  // The ref object stays the same over renders while its content is replaced in each, so a column
  // that holds it calls the latest handlers.
  const hands = useRef({} as GridHands);
  hands.current = { open: onOpen, focus: ({ key }) => setFocused(key), keys: plannerBlockKeys, drag, drawing };

  // A day with three lanes is at least three lane widths wide, and spare room is shared out
  // equally.
  const columns = days.map(({ lanes }) => `minmax(calc(var(--lane) * ${lanes}), 1fr)`);
  return (
    <section
      ref={box}
      class={drag.dragged ? 'card wp-grid dragging' : 'card wp-grid'}
      aria-label={translate('Siatka planu: {0}', periodTitle(days.map(({ day }) => day)))}
      aria-describedby={hintId}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls the grid
      tabIndex={0}
      style={{ '--hours': hours[1] - hours[0], '--days': days.length }}
    >
      <div class="wp-cols" style={{ gridTemplateColumns: `var(--gutter) ${columns.join(' ')}` }}>
        <span class="wp-corner" />
        {days.map((day) => (
          <PlannerDayHeader
            key={day.day}
            day={day}
            view={view}
            editable={editable}
            drag={drag}
            onAdd={onAdd}
            onShow={onShowDay}
          />
        ))}
        <div class="wp-hours" aria-hidden="true">
          {Array.from({ length: hours[1] - hours[0] }, (_, index) => {
            // At 10:00 the hour is 600, and a minute from 595 to 629 covers its label: for 615,
            // |612 − 615| is 3, below 18.
            const hour = top + index * 60;
            return (
              // It stands a little below its line. The present time takes the place of one that it would touch.
              <span key={index} class={hasNow && Math.abs(hour + 12 - minute) < 18 ? 'covered' : undefined}>
                {minutesToClock(hour)}
              </span>
            );
          })}
          {hasNow && <b style={{ top: heightOf(minute - top) }}>{minutesToClock(minute)}</b>}
        </div>
        {days.map((day) => {
          const drop = drag.dropState(day.day);
          return (
            <PlannerDayColumn
              key={day.day}
              day={day}
              top={top}
              bottom={bottom}
              now={hasNow && day.isToday ? minute : undefined}
              editable={editable}
              tabStop={tabStop && day.places.has(tabStop) ? tabStop : undefined}
              drop={drop}
              ghost={drop === 'drop' ? drag.dragged : undefined}
              dragged={drag.dragged?.day === day.day ? drag.dragged.key : undefined}
              drawn={drawing.drawn?.day === day.day ? drawing.drawn : undefined}
              hands={hands}
            />
          );
        })}
      </div>
    </section>
  );
}
