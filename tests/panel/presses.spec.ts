/*
 * Checks that clumsy input does no harm: a double click still opens what one click opens, Tab
 * behind the last control keeps the place on the page, and a stray second press saves nothing. The
 * presses of the last test are made at measured coordinates, so they hit whatever lies there at
 * that moment.
 */
import { expect, screens, test } from '../support/app';
import { middleOf, quickPresses } from '../support/presses';

test('whoever presses everything twice opens menus, lists and "Więcej"', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/uczestnicy');
  await page.locator('.account').dblclick();
  await expect(page.getByRole('menu', { name: 'Menu konta' })).toBeVisible();
  await page.keyboard.press('Escape');

  await page.setViewportSize(screens.phone);
  await page.getByRole('button', { name: 'Więcej', exact: true }).dblclick();
  await expect(page.locator('#panel-drawer')).toBeVisible();
});

test('Tab behind the last control leaves the page where it is', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/konto');
  const last = page.getByRole('button', { name: 'Poproś organizację o usunięcie' });
  await last.focus();
  const height = () => page.evaluate(() => scrollY);
  const before = await height();
  // Nearer to the top, a jump to the start could pass the last check unnoticed.
  expect(before).toBeGreaterThan(500);
  await page.keyboard.press('Tab');
  await expect(last).not.toBeFocused();
  // What would scroll does so on the next turn.
  await page.evaluate(() => new Promise((done) => setTimeout(done)));
  expect(await height()).toBeGreaterThan(before - 100);
});

test('a shaking hand does not save the list that it has just marked', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  await page.getByRole('button', { name: 'Oznacz wszystkich jako obecnych' }).click();
  const press = await quickPresses(page);
  const place = await middleOf(page.getByRole('button', { name: 'Wszystkich jako obecnych', exact: true }));
  await press(place);
  await expect(page.getByRole('dialog')).toBeHidden();
  const save = page.getByRole('button', { name: 'Zapisz obecność' });
  const strayed = await middleOf(save);
  // The save button has to lie within 30px of the first press, or a trembling finger would not hit
  // it and the test would prove nothing.
  expect(Math.hypot(strayed.x - place.x, strayed.y - place.y)).toBeLessThan(30);
  await press(strayed);
  await press(strayed, 0.4);
  await expect(page.getByText(/^Niezapisane: /)).toBeVisible();
  await expect(save).toBeEnabled();
  // The same spot saves with 0.6 but not with 0.4. The button was enabled before this press, so
  // the earlier ones were ignored and not held back by a disabled button.
  await press(strayed, 0.6);
  await expect(page.getByText(/^Zapisano obecność: /)).toBeVisible();
});
