/*
 * Keeps one read of a page waiting, notes the box of something already drawn, lets the read
 * through and expects the same box. The hold has to be set before page.goto, or the late part
 * could arrive before the measurement. A sign of the late part is awaited before the second
 * measurement, since an earlier one would match without proving anything.
 */
import type { UserRole } from '../../src/core/session';
import { expect, screens, test } from '../support/app';
import { holdReads } from '../support/trouble';

for (const [role, path, late, fixed, comes] of [
  ['parent', '/panel/odkrywaj', '/discovery', 'Dopasowane możliwości', /^Szczegóły$/],
  ['owner', '/panel/ustawienia', '/promotions?*', 'Poczta e-mail', /reklamy w organizacji$/],
] satisfies [UserRole, string, string, string, RegExp][]) {
  for (const [size, viewport] of Object.entries(screens)) {
    test(`${path} stays where it is on a ${size} when the last of it comes`, async ({ page, signIn }) => {
      await page.setViewportSize(viewport);
      await signIn(role);
      const release = await holdReads(page, late);
      await page.goto(path);
      const heading = page.getByRole('heading', { name: fixed });
      await expect(heading).toBeVisible();
      const place = await heading.boundingBox();
      const last = page.getByRole('button', { name: comes });
      // Other buttons may match the pattern already, so the arrival is told by a rise above this
      // count and not by visibility.
      const before = await last.count();
      release();
      await expect.poll(() => last.count()).toBeGreaterThan(before);
      expect(await heading.boundingBox()).toEqual(place);
    });
  }
}

for (const name of ['Obecności', 'Pomoc']) {
  test(`the menu keeps "${name}" in its place when the modules come`, async ({ page, signIn }) => {
    await signIn('instructor');
    const link = (label: string) => page.locator('#panel-drawer').getByRole('link', { name: label });
    const release = await holdReads(page, '/org-modules');
    await page.goto('/panel');
    // The last one only comes into sight with the wheel.
    await link(name).scrollIntoViewIfNeeded();
    const place = await link(name).boundingBox();
    // Shows that the modules were still held when the place was measured.
    await expect(link('Konspekty')).toBeHidden();
    release();
    await expect(link('Konspekty')).toBeVisible();
    expect(await link(name).boundingBox()).toEqual(place);
  });
}
