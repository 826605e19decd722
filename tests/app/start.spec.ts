import { expect, test } from '../support/app';

test('the sign-in page opens', async ({ page }) => {
  await page.goto('/logowanie');
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
});
