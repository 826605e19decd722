import type { Page } from '@playwright/test';
import type { Trouble } from '../../sample-server/trouble';

/** Lets the sample server refuse, delay or lose the answer to coming calls. */
export function arrange(page: Page, trouble: Partial<Trouble>) {
  return page.request.post('/api/v1/sample/arrange', { data: trouble });
}

/** Keeps the writes to a path waiting until the given function is called. */
export async function holdWrites(page: Page, path: string): Promise<() => void> {
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  await page.route(`**/api/v1${path}`, async (route) => {
    if (route.request().method() !== 'GET') await released;
    await route.continue();
  });
  return release;
}
