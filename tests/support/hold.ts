import type { Page } from '@playwright/test';

/** Keeps the writes to a path waiting until the given function is called. */
export async function holdWrites(page: Page, path: string): Promise<() => void> {
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  await page.route(`**/api/v1${path}`, async (route) => {
    if (route.request().method() === 'POST') await released;
    await route.continue();
  });
  return release;
}
