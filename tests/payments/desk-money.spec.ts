/*
 * Takes one charge of 150 zł through the desk: a payment booked too high and partly returned, the
 * rest paid, the charge lowered, and the surplus given back. Every step starts from the sums left
 * by the one before, so the order cannot change. The charge is made through the API and found by
 * its name; the rest goes through dialogs that share one amount field.
 */
import { expect, test } from '../support/app';

test('a payment booked wrongly and money given back for a class both end at the right sums', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  const read = async (path: string) => (await page.request.get(`/api/v1${path}`)).json();
  const [{ csrf }, { participants }] = await Promise.all([read('/me'), read('/bootstrap')]);
  // The API counts in hundredths of a złoty, the dialogs in whole złoty: 15_000 here is the 150
  // typed below.
  const charge = { name: 'KASA/1', amount: 15_000, participant_id: participants[0].id, description: 'Judo' };
  await expect(
    await page.request.post('/api/v1/resources/invoices', { data: charge, headers: { 'X-CSRF-Token': csrf } }),
  ).toBeOK();

  await page.goto('/panel/platnosci');
  await page.getByRole('searchbox', { name: 'Szukaj w sekcji' }).fill('KASA/1');
  const row = page.getByRole('article');
  const dialog = page.getByRole('dialog');
  const amount = dialog.getByLabel('Kwota (zł)');
  const open = (button: string) => row.getByRole('button', { name: button }).click();
  // Waiting for the dialog to close keeps the next opening from typing into the old one.
  const save = async (typed: string, reason?: string) => {
    await amount.fill(typed);
    if (reason) await dialog.getByLabel('Powód').fill(reason);
    await dialog.getByRole('button', { name: 'Zapisz wpłatę' }).click();
    await expect(dialog).toBeHidden();
  };
  const owedAgain = dialog.getByText('Wróci do zapłaty, chyba że anulowano zapis');

  // Nothing is paid yet, and the charge itself was a mistake.
  await open('Korekta');
  await amount.fill('0');
  await expect(dialog).toContainText('Naliczenie z taryfy anuluje się w Cenniku');
  await amount.fill('150');
  await page.keyboard.press('Escape');

  // 50 zł came in, and 150 were booked.
  await open('Zaksięguj wpłatę');
  await save('150');
  await expect(row).toContainText('Opłacona');
  await open('Korekta');
  await expect(dialog).toContainText('Błędną wpłatę cofa „Zarejestruj wykonany zwrot”.');
  await page.keyboard.press('Escape');
  await open('Zarejestruj wykonany zwrot');
  await expect(owedAgain).toBeVisible();
  await save('100', 'Błędna wpłata');
  // 150 booked less 100 returned leaves 50 paid of 150. The s flag lets the pattern run across
  // line breaks.
  await expect(row).toContainText(/150,00.*Częściowo opłacona.*Wpłacono 50,00/s);

  // The rest has come, and 30 zł go back for a class that was called off.
  await open('Zaksięguj wpłatę');
  await save('100');
  await open('Korekta');
  await save('120', 'Odwołane zajęcia');
  await open('Zarejestruj wykonany zwrot');
  await amount.fill('30');
  // With 50 and 100 booked, 150 is paid against a charge lowered to 120. Returning the surplus of
  // 30 leaves nothing owed again, so the notice has to go; the amount is typed first because the
  // notice depends on it.
  await expect(owedAgain).toBeHidden();
  await save('30', 'Odwołane zajęcia');
  await expect(row).toContainText(/120,00.*Opłacona/s);
  await expect(row).not.toContainText('Wpłacono');
});
