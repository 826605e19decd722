import { useEffect, useMemo } from 'preact/hooks';
import { hapticFeedback } from '../../../core/device';
import { useLatest } from '../../../core/hooks';

/** After a long touch some systems send no click: then this much later the press counts as ended all the same. */
const clickWait = 380;
/** The ways to open below can meet in one press; within this time they count as one. */
const samePress = 600;

/**
 * A held or right-clicked element opens something else than a click does. Attach `handlers`, and let the click handler
 * ask `finishClick` first: true means that this click only ended the long press.
 */
export function useLongPress(onLongPress: () => void, delay = 520) {
  const latest = useLatest(onLongPress);

  const press = useMemo(() => {
    let pressTimer: ReturnType<typeof setTimeout> | undefined;
    let releaseTimer: ReturnType<typeof setTimeout> | undefined;
    let held = false;
    let armed = false;
    /** The press under way has opened the menu already; its click, if one comes, means nothing more. */
    let spent = false;
    let openedAt = Number.NEGATIVE_INFINITY;

    const rest = () => {
      clearTimeout(pressTimer);
      armed = false;
    };
    const open = () => {
      clearTimeout(releaseTimer);
      if (performance.now() - openedAt < samePress) return;
      openedAt = performance.now();
      latest.current();
    };
    const openIfArmed = () => {
      if (!armed) return false;
      armed = false;
      open();
      return true;
    };
    const finishClick = () => {
      const done = openIfArmed() || spent;
      spent = false;
      return done;
    };
    const handlers = {
      onPointerDown: (event: PointerEvent) => {
        if (event.button !== 0) return;
        rest();
        clearTimeout(releaseTimer);
        held = true;
        spent = false;
        pressTimer = setTimeout(() => {
          armed = true;
          hapticFeedback('tap');
        }, delay);
      },
      onPointerUp: () => {
        held = false;
        clearTimeout(pressTimer);
        if (!armed) return;
        releaseTimer = setTimeout(() => {
          spent = true;
          openIfArmed();
        }, clickWait);
      },
      onPointerLeave: () => clearTimeout(pressTimer),
      onPointerCancel: () => {
        held = false;
        rest();
      },
      // A right click, or the system's own long touch, which some phones report while the finger is still down.
      onContextMenu: (event: Event) => {
        event.preventDefault();
        spent = held;
        rest();
        open();
      },
    };
    const stop = () => {
      rest();
      clearTimeout(releaseTimer);
    };
    return { finishClick, handlers, stop };
  }, [delay]);

  useEffect(() => press.stop, [press]);
  return press;
}
