import { useRef, useState } from 'preact/hooks';
import { type DaySpan, drawnSpan, quarterAt } from './new-class';

export interface ClassDrawing {
  /** What is being drawn, and on which day. */
  drawn: (DaySpan & { day: string }) | undefined;
  press: (event: PointerEvent, day: string) => void;
  move: (event: PointerEvent) => void;
  release: (event: PointerEvent) => void;
  cancel: (event: PointerEvent) => void;
  /** Goes with the end of a touch. */
  endTouch: (event: TouchEvent) => void;
}

interface Press {
  pointer: number;
  day: string;
  pressed: number;
  reached: number;
}

/** A new class by pressing or drawing over free space; by touch only by pressing, because a finger that moves scrolls. */
export function useClassDrawing(hours: DaySpan, onNew: (day: string, span: DaySpan) => void): ClassDrawing {
  const current = useRef<Press | undefined>(undefined);
  /** Whether the touch that ends now has opened a new class. */
  const created = useRef(false);
  const [drawn, setDrawn] = useState<ClassDrawing['drawn']>();

  const quarterUnder = ({ clientY, currentTarget }: PointerEvent) => {
    const { top, height } = (currentTarget as Element).getBoundingClientRect();
    return quarterAt((clientY - top) / height, hours);
  };
  const spanOf = ({ pressed, reached }: Press) => drawnSpan(pressed, reached);
  const stop = () => {
    current.current = undefined;
    setDrawn(undefined);
  };
  /** The press that this pointer began. */
  const own = ({ pointerId }: PointerEvent) => (current.current?.pointer === pointerId ? current.current : undefined);

  return {
    drawn,
    press: (event, day) => {
      if (!event.isPrimary || event.button !== 0) return;
      const quarter = quarterUnder(event);
      const press = { pointer: event.pointerId, day, pressed: quarter, reached: quarter };
      current.current = press;
      if (event.pointerType === 'touch') return;
      (event.currentTarget as Element).setPointerCapture(event.pointerId);
      setDrawn({ day, ...spanOf(press) });
    },
    move: (event) => {
      const press = own(event);
      if (!press || event.pointerType === 'touch') return;
      const reached = quarterUnder(event);
      if (reached === press.reached) return;
      press.reached = reached;
      setDrawn({ day: press.day, ...spanOf(press) });
    },
    release: (event) => {
      const press = own(event);
      if (!press) return;
      stop();
      created.current = event.pointerType !== 'mouse';
      onNew(press.day, spanOf(press));
    },
    cancel: (event) => {
      if (own(event)) stop();
    },
    endTouch: (event) => {
      // Otherwise the mouse events that follow a touch would press on the dialog that has just opened.
      if (created.current && event.cancelable) event.preventDefault();
      created.current = false;
    },
  };
}
