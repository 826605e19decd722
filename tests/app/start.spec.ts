/*
 * Checks that the program starts, and in which order its parts are fetched. The second test holds
 * each script request and lets them go in two steps, with the panel's frame last, while a log of
 * requested paths shows what was asked meanwhile.
 */
import type { Route } from '@playwright/test';
import { expect, test } from '../support/app';

test('the sign-in page opens', async ({ page }) => {
  await page.goto('/logowanie');
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
});

test('the frame is fetched together with the entry, and the session is checked while it travels', async ({
  page,
  signIn,
}) => {
  const html = await (await page.request.get('/panel')).text();
  test.skip(html.includes('/@vite/client'), 'Only a built program has chunks to fetch ahead.');
  await signIn('owner');
  const held: Route[] = [];
  const asked: string[] = [];
  const isFrame = (route: Route) => route.request().url().includes('/Panel-');
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  await page.route('**/*.js', (route) => held.push(route));

  // The load event cannot come while scripts are held, so the navigation waits for the commit
  // alone.
  await page.goto('/panel/uczestnicy', { waitUntil: 'commit' });
  await expect.poll(() => held.some(isFrame)).toBe(true);

  // The route added last is asked first, so later scripts pass while those already held still
  // wait.
  await page.route('**/*.js', (route) => route.continue());
  await Promise.all(held.filter((route) => !isFrame(route)).map((route) => route.continue()));
  await expect.poll(() => asked).toContain('/api/v1/me');

  await Promise.all(held.filter(isFrame).map((route) => route.continue()));
  await expect(page.getByRole('searchbox', { name: 'Szukaj w sekcji' })).toBeVisible();
  // Keeps a path that has occurred earlier in the log: /a.js, /b.css, /a.js gives /a.js.
  const askedTwice = asked.filter((path, index) => /\/me$|\.(js|css)$/.test(path) && asked.indexOf(path) < index);
  expect(askedTwice).toEqual([]);
});
