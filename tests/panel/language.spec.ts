/*
 * Switches the app language while a tournament table and a register tab are open, and expects the
 * same view to reappear in the other language without being opened again.
 */
import { expect, screens, test } from '../support/app';

test('the tables and rows that are open follow a change of language', async ({ page, signIn }) => {
  await page.setViewportSize(screens.desktop);
  await signIn('owner');
  // The label is translated too, so the pattern takes both names and one locator works before and
  // after each switch.
  const language = page.getByRole('combobox', { name: /^(Język aplikacji|App language)$/ });
  await page.goto('/panel/turnieje');
  await page.getByRole('button', { name: 'Liga tenisa stołowego' }).first().click();
  await expect(page.getByRole('heading', { name: 'Tabela' })).toBeVisible();
  await language.selectOption('en');
  await expect(page.getByRole('heading', { name: 'Standings' })).toBeVisible();

  await page.goto('/panel/bezpieczenstwo-rodziny');
  await page.getByRole('tab', { name: 'Collection register' }).click();
  await expect(page.getByRole('button', { name: /^Revoke collection entry/ }).first()).toBeVisible();
  await language.selectOption('pl');
  await expect(page.getByRole('button', { name: /^Unieważnij wpis/ }).first()).toBeVisible();
});
