/*
 * Checks that a phone which has signed in and stored its snapshot can still draw up a lesson from
 * the exercise library after the connection is cut, and that an oversized group gets advice
 * instead of a plan.
 */
import { expectAccessible } from '../support/app';
import { expect, test } from '../support/phone-app';

test('the planner draws up a lesson on a phone without a connection', async ({ page, phone }) => {
  await phone.signIn('instructor');
  await page.goto('/');
  // Cutting the connection before the snapshot is stored would leave the next start with nothing
  // to go by.
  await expect.poll(() => phone.secure.get('orva_offline_snapshot_v1')).toMatchObject({ coaching_allowed: true });
  phone.connected = false;
  await page.goto('/');
  await page.getByRole('button', { name: 'Ułóż trening' }).click();
  await expect(page.getByText('Dostępne bez internetu')).toBeVisible();
  await page.getByLabel('Dyscyplina').selectOption('plywanie');
  await page.getByRole('button', { name: 'Ułóż plan z biblioteki' }).click();
  // The four stages make 45 minutes: 10 + 15 + 12 + 8.
  await expect(page.locator('.tp-stage .pill')).toHaveText(['10 min', '15 min', '12 min', '8 min']);
  await expect(page.getByRole('button', { name: 'Przenieś do szkicu konspektu' })).toBeHidden();

  // No gymnastics drill of the main part takes more than sixteen.
  await page.getByLabel('Dyscyplina').selectOption('gimnastyka-akrobatyka');
  await page.getByLabel('Wiek uczestników').fill('8');
  await page.getByLabel('Liczba osób').fill('24');
  await page.getByRole('button', { name: 'Ułóż plan z biblioteki' }).click();
  await expect(page.getByText('Podziel grupę: plan powstanie przy liczbie osób do 16.')).toBeVisible();
  await expectAccessible(page);
  // Sixteen is the limit itself and must still give a plan.
  await page.getByLabel('Liczba osób').fill('16');
  await page.getByRole('button', { name: 'Ułóż plan z biblioteki' }).click();
  await expect(page.locator('.tp-stage')).toHaveCount(4);
});
