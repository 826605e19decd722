import type { Page } from '@playwright/test';
import type { Trouble } from '../../sample-server/trouble';

/** Lets the sample server refuse coming calls or lose their answers. */
export function arrange(page: Page, trouble: Partial<Trouble>) {
  return page.request.post('/api/v1/sample/arrange', { data: trouble });
}

/**
 * Keeps calls to a path (with its query) waiting until the given function is called: all of them, or the next few.
 * A story that looks at what stands there meanwhile depends on no delay.
 */
const hold =
  (isHeld: (method: string) => boolean) =>
  async (page: Page, path: string, times = Number.POSITIVE_INFINITY): Promise<() => void> => {
    let release = () => {};
    const released = new Promise<void>((done) => {
      release = done;
    });
    await page.route(`**/api/v1${path}`, async (route) => {
      if (isHeld(route.request().method()) && times-- > 0) await released;
      await route.fallback();
    });
    return release;
  };

export const holdReads = hold((method) => method === 'GET');
export const holdWrites = hold((method) => method !== 'GET');

/** Effects run late, as on a busy phone: what must stand before the next letter or press cannot wait for one. */
export function delayEffects(page: Page) {
  return page.addInitScript(() => {
    const wait = window.setTimeout;
    const late = (run: TimerHandler, time = 400, ...given: unknown[]) => wait(run, time, ...given);
    window.setTimeout = late as typeof setTimeout;
  });
}
