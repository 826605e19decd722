/*
 * Two people work on the same refund, one with a page that is out of date. The owner's list is
 * loaded first and left alone while an admin pays back part of the order in a second session. The
 * owner then opens the refund dialog, which has to show what has been returned meanwhile.
 */
import { expect, expectAccessible, test } from '../support/app';

test('whoever pays a shirt back reads that a colleague has done so a minute ago', async ({
  page,
  signIn,
  secondPerson,
}) => {
  test.slow();
  await signIn('owner');
  await page.goto('/panel/sklep');
  await page.getByRole('tab', { name: 'Sprzedawcy i rozliczenia' }).click();
  const refund = page.getByRole('button', { name: 'Zleć zwrot w Przelewy24' }).first();
  // The list must be there before the colleague acts, or it would load with the refund already in
  // it.
  await expect(refund).toBeVisible();

  const other = await secondPerson('admin');
  await other.goto('/panel/sklep');
  await other.getByRole('tab', { name: 'Sprzedawcy i rozliczenia' }).click();
  await other.getByRole('button', { name: 'Zleć zwrot w Przelewy24' }).first().click();
  const dialog = other.getByRole('dialog');
  const number = (await dialog.innerText()).match(/ZAM\/\d+\/\d+/)?.[0];
  await dialog.getByLabel('Kwota zwrotu (PLN)').fill('74,50');
  await dialog.getByLabel('Uzasadnienie').fill('Za mała koszulka');
  await dialog.getByRole('button', { name: 'Potwierdź zwrot kwoty' }).click();
  await expect(dialog).toBeHidden();
  const order = other.getByRole('article').filter({ has: other.getByText('Czeka na operatora'), hasText: number });
  await order.getByRole('button', { name: 'Uzgodnij podział' }).click();
  await expect(other.getByText('Sprawdzono stan podziału u operatora.')).toBeVisible();

  await refund.click();
  await expect(page.getByRole('dialog')).toContainText(/Zwroty: 74,50/);
  // Part of the price is still left to return, so a further refund stays possible.
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Potwierdź zwrot kwoty' })).toBeEnabled();
  await expectAccessible(page);
});
