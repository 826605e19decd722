/*
 * Moves a block to another day by the browser's drag and drop. Starting keeps the block, passing
 * over a day marks it as fitting or blocked, and dropping clears everything before the move is
 * reported. The ref serves the event handlers, the state serves drawing.
 */
import { useRef, useState } from 'preact/hooks';
import { daysBetween } from '../../../core/time';
import type { PlannerBlock } from './blocks';
import type { DropState } from './days';

export interface BlockDrag {
  /** The block drawn as dragged. */
  dragged: PlannerBlock | undefined;
  /** How a day answers the block above it. */
  dropState: (day: string) => DropState;
  start: (event: DragEvent, block: PlannerBlock) => void;
  over: (event: DragEvent, day: string) => void;
  leave: (event: DragEvent, day: string) => void;
  drop: (event: DragEvent, day: string) => void;
  end: () => void;
}

/** A class can go to any other day from today on, within a year. */
export function acceptsBlock(day: string, block: PlannerBlock, today: string): boolean {
  // Day keys are written year first, so comparing them as text follows the calendar.
  return day !== block.day && day >= today && Math.abs(daysBetween(block.day, day)) <= 366;
}

/** Dragging a block to another day of the grid. */
export function useBlockDrag(today: string, onMove: (block: PlannerBlock, day: string) => void): BlockDrag {
  // Set at once, whereas `dragged` follows after a timeout; the handlers cannot wait for it.
  const picked = useRef<PlannerBlock | undefined>(undefined);
  const [dragged, setDragged] = useState<PlannerBlock>();
  const [dropDay, setDropDay] = useState('');

  const end = () => {
    // Emptied first, so a timeout still pending from the start sets undefined and not a finished
    // drag.
    picked.current = undefined;
    setDragged(undefined);
    setDropDay('');
  };

  return {
    dragged,
    dropState: (day) => {
      if (!dragged || day !== dropDay) return '';
      return acceptsBlock(day, dragged, today) ? 'drop' : 'blocked';
    },
    start: (event, block) => {
      if (!block.movable || !event.dataTransfer) return event.preventDefault();
      event.dataTransfer.setData('text/plain', block.occurrence.id);
      event.dataTransfer.effectAllowed = 'move';
      picked.current = block;
      // The browser takes its picture of the block first.
      setTimeout(() => setDragged(picked.current));
    },
    over: (event, day) => {
      const block = picked.current;
      if (!block) return;
      // Comes before the check, so that a day that refuses the block is marked too.
      setDropDay(day);
      if (!acceptsBlock(day, block, today)) return;
      // A browser allows a drop only where the default of this event is prevented.
      event.preventDefault();
      if (event.dataTransfer) event.dataTransfer.dropEffect = 'move';
    },
    leave: ({ currentTarget, relatedTarget }, day) => {
      // Moving onto a child also fires this event, but the pointer is still in the day.
      if (!(currentTarget as Element).contains(relatedTarget as Node | null)) {
        // The next day may already have been marked, and must keep its mark.
        setDropDay((current) => (current === day ? '' : current));
      }
    },
    drop: (event, day) => {
      const block = picked.current;
      if (!block) return;
      event.preventDefault();
      end();
      if (acceptsBlock(day, block, today)) onMove(block, day);
    },
    end,
  };
}
