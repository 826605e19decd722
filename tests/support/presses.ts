import type { Locator, Page } from '@playwright/test';

/**
 * A press that follows the last one at once is taken for its second half and does nothing, but a story presses as fast as
 * the machine allows. So whenever it goes to a place or a key, the program hears a scroll, as from somebody who has looked
 * around. The second half of a `dblclick` comes without one.
 */
export function pressLikePeople(): void {
  const lookAround = () => window.dispatchEvent(new WheelEvent('wheel'));
  // A finger comes from nowhere; for a mouse, this also tells that something has appeared under it.
  const onReach = ({ pointerType }: PointerEvent) => pointerType === 'touch' && lookAround();
  window.addEventListener('pointerover', onReach, true);
  window.addEventListener('pointermove', lookAround, true);
  window.addEventListener('keydown', ({ repeat }) => repeat || lookAround(), true);
}

/** A hand that presses again `later` seconds after its last press, however long the machine takes for it. */
export async function quickPresses(page: Page) {
  const browser = await page.context().newCDPSession(page);
  // A moment after any other press, by the machine's own clock, which the stories' date does not move.
  let timestamp = (performance.timeOrigin + performance.now()) / 1000 + 1;
  return async ({ x, y }: { x: number; y: number }, later = 0.25) => {
    timestamp += later;
    for (const type of ['mousePressed', 'mouseReleased'] as const) {
      await browser.send('Input.dispatchMouseEvent', { type, x, y, timestamp, button: 'left', clickCount: 1 });
    }
  };
}

export async function middleOf(control: Locator) {
  const { x, y, width, height } = (await control.boundingBox()) as DOMRect;
  return { x: x + width / 2, y: y + height / 2 };
}
