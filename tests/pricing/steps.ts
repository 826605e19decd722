import type { Page } from '@playwright/test';

export const arrange = (page: Page, trouble: object) => page.request.post('/api/v1/sample/arrange', { data: trouble });

/** Holds the writes to a path back until the function that it gives is called. */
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

export const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
