/*
 * Drives the billing page at /panel/rozliczenia in a browser: an invoice is prepared, previewed
 * and issued, other roles are shown to issue nothing, and a long list of online payment attempts
 * is cut down. The two issuing tests go through prepareInvoice, then ask for a preview, because
 * only after it does the button that issues become usable. Some answers are altered on their way
 * with page.route, others are arranged on the server itself, so the signing in has to come first
 * in each test.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';

const issueLabel = 'Zatwierdzam dane i zlecam wystawienie';

/**
 * Leaves the dialog filled in but not previewed, so the caller still has to press the preview
 * button before issuing. It takes the first charge that offers an invoice and needs somebody
 * already signed in who may prepare one.
 */
async function prepareInvoice(page: Page) {
  await page.goto('/panel/rozliczenia');
  await page.getByRole('button', { name: 'Przygotuj fakturę' }).first().click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa / imię i nazwisko nabywcy').fill('Anna Kos');
  await dialog.getByLabel('Ulica i numer nabywcy').fill('Polna 1');
  await dialog.getByLabel('Kod pocztowy nabywcy').fill('90-001');
  await dialog.getByLabel('Miejscowość nabywcy').fill('Łódź');
  await dialog.getByLabel('Właściwa stawka VAT').selectOption('23%');
  return dialog;
}

test('only the preview of what stands in the form is issued', async ({ page, signIn }) => {
  await signIn('owner');
  const dialog = await prepareInvoice(page);
  const preview = dialog.getByRole('button', { name: 'Sprawdź podgląd' });
  const issue = dialog.getByRole('button', { name: issueLabel });

  const changeRate = () => dialog.getByLabel('Właściwa stawka VAT').selectOption('Zwolnione');
  // The rate changes when the preview request has already left the page with 23%, and only then
  // does the request go on. The answer therefore describes a form that no longer exists. With
  // times set to 1 the second preview passes untouched.
  await page.route('**/fiscal/preview', (route) => changeRate().then(() => route.continue()), { times: 1 });
  // Waiting starts before the press, so a quick answer is not missed. Without the wait the check
  // that the issue button is hidden could pass simply because no answer had come yet.
  const outdated = page.waitForEvent('requestfinished', (request) => request.url().endsWith('/fiscal/preview'));
  await preview.click();
  await outdated;
  await expectAccessible(page);
  await expect(issue).toBeHidden();

  await preview.click();
  await expect(dialog).toContainText('VAT: zw');
  await issue.click();
  await expect(page.getByRole('status').filter({ hasText: /Faktura wystawiona: FV\/\d+/ })).toBeVisible();
  await expect(dialog).toBeHidden();
  await expectAccessible(page);
});

test('an invoice whose answer is lost shows in the list, and is not issued twice', async ({ page, signIn }) => {
  await signIn('owner');
  const dialog = await prepareInvoice(page);
  // The heading holds a prefix and the number. The bare number is read now because it has to find
  // the row in the list after the dialog has closed.
  const number = (await dialog.getByRole('heading', { level: 2 }).innerText()).replace('Faktura · ', '');
  const issue = dialog.getByRole('button', { name: issueLabel });
  await dialog.getByRole('button', { name: 'Sprawdź podgląd' }).click();
  await expect(issue).toBeEnabled();
  // The server carries out the request and only its answer is lost, which is why the second press
  // below is refused: the charge already has its invoice.
  await page.request.post('/api/v1/sample/arrange', { data: { path: '/invoices/*', method: 'POST', lose: true } });
  await issue.click();
  await expect(dialog.getByRole('alert')).toContainText('Zmiana mogła zostać zapisana');
  await issue.click();
  await expect(dialog.getByRole('alert')).toHaveText('Ta należność ma już swoją fakturę.');
  // Escape alone does not close a dialog with a filled form; a question about discarding it has to
  // be answered first.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(page.getByRole('alert')).toContainText('Ta należność ma już swoją fakturę.');
  const documents = page.getByRole('region', { name: 'Dokumenty sprzedaży' }).getByRole('listitem');
  await expect(documents.filter({ hasText: number })).toContainText('FV/');
});

for (const [role, checks, seesDocuments] of [
  ['reception', true, true],
  ['manager', false, false],
] as const) {
  test(`the ${role} issues nothing`, async ({ page, signIn }) => {
    await signIn(role);
    await page.goto('/panel/rozliczenia');
    await expect(page.getByText('Wynik wymaga sprawdzenia')).toBeVisible();
    // isVisible answers at once and does not wait, so the line above first makes sure that the
    // attempt has been drawn.
    expect(await page.getByRole('button', { name: 'Sprawdź u operatora' }).isVisible()).toBe(checks);
    const issued = page.getByRole('listitem').filter({ hasText: 'Wystawione faktury' });
    // An array has to match the found items one for one, so the empty one demands that there is no
    // such item. The digit class also rules out a count of zero.
    await expect(issued).toHaveText(seesDocuments ? [/faktury[1-9]/] : []);
    // None is not the same as none that she may see.
    await expect(page.getByText('Brak wystawionej faktury').first()).toBeVisible({ visible: seesDocuments });
    await expect(page.getByRole('button', { name: /Przygotuj fakturę|Uzgodnij dokument/ })).toHaveCount(0);
  });
}

test('every charge is one press away, and whatever may need a hand is in sight', async ({ page, signIn }) => {
  await signIn('owner');
  await page.route('**/payments/attempts', async (route) => {
    const ended = Array.from({ length: 30 }, (_, n) => ({
      id: `a${n}`,
      provider: 'p24',
      state: 'settled',
      amount: 100,
    }));
    // The two attempts that may need a hand come last of 32, so a list cut plainly after the first
    // twelve would lose them.
    const others = ['unknown', 'manual_review'].map((state) => ({ ...ended[0], id: state, state }));
    await route.fulfill({ json: { items: [...ended, ...others] } });
  });
  // The expected number of charges is taken from the server, so the test does not depend on how
  // many the sample data holds.
  const { invoices } = await (await page.request.get('/api/v1/bootstrap')).json();
  await page.goto('/panel/rozliczenia');
  const attempts = page.getByRole('region', { name: 'Status płatności online' });
  await expect(attempts.getByRole('button', { name: 'Sprawdź u operatora' })).toBeVisible();
  await expect(attempts.getByText('Wpłata wymaga uzgodnienia')).toBeVisible();
  await expect(attempts.getByText('niezaksięgowana automatycznie')).toHaveCount(1);
  await expect(attempts.getByRole('listitem')).toHaveCount(12);

  const charges = page.getByRole('region', { name: 'Dokumenty sprzedaży' });
  await charges.getByRole('button', { name: 'Pokaż wszystkie' }).click();
  await expect(charges.getByRole('listitem')).toHaveCount(invoices.length);
});
