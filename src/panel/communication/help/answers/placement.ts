interface Bounds {
  top: number;
  left: number;
  bottom: number;
  right: number;
}

export interface Placement {
  dir: 'down' | 'up';
  /** From the left edge of the button's container. */
  left: number;
  width: number;
  maxHeight: number;
}

const gap = 8;
const margin = 8;
/** With this much room below, the panel opens downwards whatever lies above. */
const enoughBelow = 340;

const clips = /auto|scroll|hidden|clip/;

/** What stays visible of the window inside every ancestor that scrolls or cuts its content. */
export function clipBounds(element: HTMLElement): Bounds {
  const bounds = { top: 0, left: 0, bottom: innerHeight, right: document.documentElement.clientWidth || innerWidth };
  for (let parent = element.parentElement; parent && parent !== document.body; parent = parent.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(parent);
    if (!clips.test(overflowX) && !clips.test(overflowY)) continue;
    const { top, left, bottom, right } = parent.getBoundingClientRect();
    bounds.top = Math.max(bounds.top, top);
    bounds.left = Math.max(bounds.left, left);
    bounds.bottom = Math.min(bounds.bottom, bottom);
    bounds.right = Math.min(bounds.right, right);
  }
  return bounds;
}

export function placeAnswersPanel(anchor: Omit<Bounds, 'right'>, clip: Bounds, windowWidth: number): Placement {
  const width = Math.round(
    Math.max(Math.min(440, clip.right - clip.left - 2 * margin), Math.min(260, windowWidth - 2 * margin)),
  );
  const below = clip.bottom - anchor.bottom - gap - margin;
  const above = anchor.top - clip.top - gap - margin;
  const down = below >= enoughBelow || below >= above;
  // Where both edges cannot hold, the left one wins.
  const left = Math.max(Math.min(anchor.left, clip.right - margin - width), clip.left + margin);
  return {
    dir: down ? 'down' : 'up',
    left: Math.round(left - anchor.left),
    width,
    maxHeight: Math.round(Math.min(520, Math.max(200, down ? below : above))),
  };
}
