/*
 * Drives the calendar page in a browser to check that its layout holds still. Switching between
 * the day, month and week views must leave the tab list where it was and the focus on the pressed
 * tab, tried once per listed screen size. On a phone, a sideways scroll must not push a day's name
 * under the hours.
 */
import { expect, screens, test } from '../support/app';

for (const [size, viewport] of Object.entries({ ...screens, 'wide desktop': { width: 2200, height: 1100 } })) {
  test(`the switch of views keeps its place and the focus on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    await signIn('owner');
    await page.goto('/panel/kalendarz');
    const views = page.getByRole('tablist', { name: 'Widok kalendarza' });
    const place = async () => {
      const box = await views.boundingBox();
      return [box?.x, box?.y];
    };
    // Measured once before the first switch, so small shifts from view to view cannot add up
    // unseen.
    const first = await place();
    for (const name of ['Dzień', 'Miesiąc', 'Tydzień']) {
      await views.getByRole('tab', { name, exact: true }).press('Enter');
      await expect(views.getByRole('tab', { name, exact: true, selected: true })).toBeFocused();
      expect(await place(), name).toEqual(first);
    }
  });
}

test('a day that is partly scrolled away keeps its name beside the hours', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('owner');
  await page.goto('/panel/kalendarz');
  const grid = page.getByRole('region', { name: /^Siatka planu/ });
  // 50 pixels cut into Monday's column, whose button must then start no further left than the
  // right edge of the hours.
  await grid.evaluate((element) => element.scrollTo(50, 0));
  const hours = await grid.locator('.wp-hours').boundingBox();
  const monday = await grid.getByRole('button', { name: /^poniedziałek.*Pokaż ten dzień/i }).boundingBox();
  expect(monday?.x).toBeGreaterThanOrEqual(hours!.x + hours!.width);
});
