/*
 * Tests of settling imported bank transfers against invoices, run as a manager. Most of them call
 * begin to create two invoices through the API, upload a statement, settle it on screen, and then
 * call the function begin returned to compare the paid amounts on the server with what the screen
 * claimed. Amounts are typed in złoty but kept in grosze, so 111 on screen is 11_100 in the data.
 * Refusals, lost answers and slow reads are staged with arrange, holdReads and page routes, which
 * have to be set before the click they should affect.
 */
import type { Page } from '@playwright/test';
import type { Invoice } from '../../src/core/records';
import type { SettlementItem } from '../../src/panel/finance/bank/api';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads } from '../support/trouble';
import { transferOf, uploadTransfers } from './statement';

/**
 * Requests made through page.request carry the page's cookies but do not pass through page.route
 * handlers, so they reach the server even where a test cuts the page off.
 */
const read = async (page: Page, path: string) => (await page.request.get(`/api/v1${path}`)).json();
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const main = (page: Page) => page.getByRole('region', { name: 'Przelewy z importu' });

/** Opens the page with two new invoices, OBOZ/A of 111 zł and OBOZ/B of 222 zł. Gives a way to read what they got. */
async function begin(page: Page) {
  const [{ csrf }, { participants }] = await Promise.all([read(page, '/me'), read(page, '/bootstrap')]);
  // The order of these keys is also the order of the paid amounts that the returned function
  // gives.
  const amounts = { 'OBOZ/A': 11_100, 'OBOZ/B': 22_200 };
  for (const [name, amount] of Object.entries(amounts)) {
    const data = { name, amount, participant_id: participants[0].id, description: 'Obóz' };
    await expect(
      await page.request.post('/api/v1/resources/invoices', { data, headers: { 'X-CSRF-Token': csrf } }),
    ).toBeOK();
  }
  // Opened only after the invoices exist, so that the page's first load already has them to
  // propose.
  await page.goto('/panel/wyciagi');
  // Reads the server again at each call. Called after OBOZ/A alone was settled, it gives [11_100,
  // 0].
  return async () => {
    const { invoices } = await read(page, '/bootstrap');
    return Object.keys(amounts).map((name) => invoices.find((one: Invoice) => one.name === name).paid_amount);
  };
}

/**
 * The array is returned empty and filled as requests go out, so this must be called before the
 * first confirmation. Refused confirmations are recorded too, because the request event fires
 * before any answer.
 */
function sentItems(page: Page): SettlementItem[] {
  const items: SettlementItem[] = [];
  page.on('request', (request) => request.url().endsWith('/confirm') && items.push(...request.postDataJSON().items));
  return items;
}

const twoSure: Parameters<typeof uploadTransfers>[1] = [
  ['Łucja Żak', 'OBOZ/A', '111'],
  ['Olga Nowak', 'OBOZ/B', '222'],
];

test.beforeEach(({ signIn }) => signIn('manager'));

test('sure transfers are settled together, also those that the search hides', async ({ page }) => {
  const paid = await begin(page);
  const sent = sentItems(page);
  // Rent payments that the page does not count as sure. With the two sure ones they make 47, of
  // which 40 are shown at first, so the button offers the remaining 7.
  const others = Array.from({ length: 45 }, (_, n): [string, string, string] => [`Firma ${n}`, 'Najem', '7,77']);
  await uploadTransfers(page, [...twoSure, ...others]);
  await expect(page.getByText('Dodano 47 nowych wpływów')).toBeVisible();
  await expect(main(page)).toBeFocused();
  await press(page, 'Pokaż kolejne (7 z 7)');
  await expect(main(page).getByRole('checkbox')).toHaveCount(47);

  // Typed without Polish letters, it must still find "Łucja Żak". The list shrinks to one row, yet
  // the button keeps counting both sure transfers.
  await page.getByLabel('Szukaj przelewu').fill('lucja zak');
  await expect(main(page).getByRole('checkbox')).toHaveCount(1);
  await press(page, 'Zaznacz pewne (2)');
  await expectAccessible(page);
  await press(page, 'Rozlicz zaznaczone');
  await expect(page.getByRole('dialog')).toContainText(/2 przelewy\s*333,00/);
  // The double click must not book twice: the check on sent below allows exactly two items in
  // total.
  await page.getByRole('button', { name: 'Rozlicz wpłaty' }).dblclick();
  await expect(main(page).getByRole('status')).toContainText('Rozliczono 2 przelewy');
  await page.getByRole('tab', { name: 'Rozliczone 2' }).click();
  await expect(transferOf(page, 'Łucja Żak')).toContainText('Zatwierdzone przez');
  // A sure match goes out with reviewed false; a split made by hand sends true, as the phone test
  // below shows.
  expect(sent.map(({ reviewed }) => reviewed)).toEqual([false, false]);
  expect(await paid()).toEqual([11_100, 22_200]);

  // The same rows again are recognised as a known file, and opening it clears the old search and
  // the old result message.
  await uploadTransfers(page, [...twoSure, ...others]);
  await expect(page.getByText('Ten plik był już wgrany')).toBeVisible();
  await expect(page.getByLabel('Szukaj przelewu')).toHaveValue('');
  await expect(page.getByText('Rozliczono 2 przelewy')).toBeHidden();
});

test('on a phone a long statement opens at its beginning', async ({ page }) => {
  await page.setViewportSize(screens.phone);
  await page.goto('/panel/wyciagi');
  await uploadTransfers(
    page,
    Array.from({ length: 20 }, (_, n) => [`Firma ${n}`, 'Najem', '7,77']),
  );
  await expect(main(page)).toBeFocused();
  // Focus moves to the list of transfers, but that must not scroll the summary out of sight.
  await expect(page.getByRole('region', { name: 'Podsumowanie importu' })).toBeInViewport();
});

test('a transfer is split by hand on a phone, with an overpayment that must be confirmed', async ({ page }) => {
  await page.setViewportSize(screens.phone);
  const paid = await begin(page);
  const sent = sentItems(page);
  // 340,01 covers both invoices, 111 + 222 = 333, and leaves 7,01 over. Nothing matches the title,
  // so the transfer cannot be ticked until somebody chooses the invoices.
  await uploadTransfers(page, [['Dziadek Leon', 'Za wnuki', '340,01']]);
  await expect(transferOf(page, 'Dziadek Leon').getByRole('checkbox')).toBeDisabled();
  await press(page, 'Wybierz należność');
  const editor = page.getByRole('dialog', { name: 'Przypisz przelew' });
  const settleNow = editor.getByRole('button', { name: 'Rozlicz teraz' });
  await editor.getByLabel('Szukaj należności').fill('oboz/');
  await press(page, 'Wybierz OBOZ/A');
  await editor.getByLabel('Kwota dla OBOZ/A').fill('111');
  // After 111 for OBOZ/A there is 229,01 left, but the button fills in no more than the 222 that
  // OBOZ/B is owed, hence the 7,01 still to assign.
  await press(page, 'Dodaj resztę OBOZ/B');
  await expect(editor.getByRole('status')).toHaveText('Do przypisania zostało 7,01 zł.');
  // 222 + 7,01 = 229,01 uses up the transfer but overpays OBOZ/B, so the button stays disabled
  // until the overpayment is confirmed. The field accepts the amount with its currency.
  await editor.getByLabel('Kwota dla OBOZ/B').fill('229,01 zł');
  await expect(settleNow).toBeDisabled();
  await editor.getByLabel('Potwierdzam nadpłatę').check();
  await expectAccessible(page);
  await settleNow.click();
  await expect(page.getByRole('dialog')).toContainText('1 przelew zatwierdzasz po własnym sprawdzeniu.');

  // A refusal keeps what was chosen.
  await arrange(page, { path: '/payments/*', method: 'POST', status: 422, message: 'Księga jest zamknięta.' });
  await press(page, 'Rozlicz wpłaty');
  await expect(page.getByRole('alert')).toContainText(/Nic nie zostało rozliczone.*Księga jest zamknięta/);
  await expect(page.getByRole('alert')).toBeInViewport();
  await expect(transferOf(page, 'Dziadek Leon')).toContainText('Twój wybór');
  // Nor does another import take its place without a question.
  await page
    .getByRole('button', { name: /^wyciag-/ })
    .first()
    .click();
  // Going back keeps the hand-made split, which the next click then settles.
  await press(page, 'Wróć do formularza');
  await press(page, 'Rozlicz zaznaczone');
  // What is in the books is no loss, although the statement still loads.
  await holdReads(page, '/payments/bank-imports/*');
  // The reads stay held to the end of this test, so the result and the vanished row can only come
  // from the answer to the confirmation.
  await press(page, 'Rozlicz wpłaty');
  await expect(main(page).getByRole('status')).toContainText('Rozliczono 1 przelew');
  await expect(transferOf(page, 'Dziadek Leon')).toBeHidden();
  await page.getByRole('link', { name: 'Pulpit' }).click();
  await expect(main(page)).toBeHidden();
  // sent[0] is the item that was refused and sent[1] the repeated one, which must still carry both
  // consents.
  expect(sent[1]).toMatchObject({ reviewed: true, accept_overpayment: true });
  expect(await paid()).toEqual([11_100, 22_901]);
});

test('after a lost answer the screen shows what was really booked, or that it cannot tell', async ({ page }) => {
  const paid = await begin(page);
  await uploadTransfers(page, twoSure);
  // The server books the payment but its answer is lost, so the page has to find out by reading
  // the import again.
  await arrange(page, { path: '/payments/bank-imports/*', method: 'POST', lose: true });
  await press(page, /^Rozlicz przelew · 111/);
  await press(page, 'Rozlicz wpłaty');
  await expect(main(page).getByRole('status')).toContainText('Rozliczono 1 przelew');
  await expect(transferOf(page, 'Łucja Żak')).toBeHidden();

  // From now on the line is down.
  await page.route('**/api/v1/**', async (route) => {
    // A POST is still passed on to the server before the page sees it fail, so the money is
    // booked. Reads fail outright, so the page cannot check and has to say that it does not know.
    if (route.request().method() === 'POST') await route.fetch();
    await route.abort();
  });
  await press(page, /^Rozlicz przelew · 222/);
  await press(page, 'Rozlicz wpłaty');
  await expect(page.getByText('Nie wiadomo jeszcze, czy przelewy zostały rozliczone')).toBeInViewport();
  await expect(transferOf(page, 'Olga Nowak')).toBeVisible();
  await page.unrouteAll();
  // Lifting the routes tells the page nothing by itself; this event is the sign to read again.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(page.getByText('Wszystkie przelewy z tego importu są rozliczone lub pominięte')).toBeVisible();
  await expect(main(page).getByRole('status')).toContainText('Rozliczono 1 przelew');
  expect(await paid()).toEqual([11_100, 22_200]);
});

test('what a colleague has skipped meanwhile is refused alone, and comes back unselected', async ({
  page,
  secondPerson,
}) => {
  const paid = await begin(page);
  await uploadTransfers(page, twoSure);
  // Both are ticked before the colleague acts, so this page confirms a state that is already out
  // of date.
  await press(page, 'Zaznacz pewne (2)');

  const colleague = await secondPerson('owner');
  await colleague.goto('/panel/wyciagi');
  await press(colleague, /^marzec\.csv/);
  await transferOf(colleague, 'Olga Nowak').getByRole('button', { name: 'Pomiń' }).click();
  // The spaces around the note must be gone when it is shown later as „Pomyłka”.
  await colleague.getByLabel('Notatka').fill(' Pomyłka ');
  await press(colleague, 'Pomiń przelew');
  await expect(colleague.getByText('Przelew pominięto.')).toBeVisible();

  await press(page, 'Rozlicz zaznaczone');
  await press(page, 'Rozlicz wpłaty');
  await expect(page.getByRole('alert')).toContainText(/Rozliczono 1 przelew.*Olga Nowak: Wpis zmienił się/);
  expect(await paid()).toEqual([11_100, 0]);
  await page.getByRole('tab', { name: 'Pominięte 1' }).click();
  await expect(transferOf(page, 'Olga Nowak')).toContainText('„Pomyłka”');
  await press(page, 'Przywróć do decyzji');
  await page.getByRole('tab', { name: 'Do decyzji 1' }).click();
  // It was ticked before the refusal, but after being skipped and restored it needs a fresh
  // decision.
  await expect(transferOf(page, 'Olga Nowak').getByRole('checkbox')).not.toBeChecked();
});

test('a confirmation books no charge that is proposed only after it was asked for', async ({ page }) => {
  await begin(page);
  const [{ csrf }, { invoices, participants }] = await Promise.all([read(page, '/me'), read(page, '/bootstrap')]);
  const write = async (path: string, data: object) =>
    expect(await page.request.post(`/api/v1${path}`, { data, headers: { 'X-CSRF-Token': csrf } })).toBeOK();
  const { id, amount, version, participant_id } = invoices.find((one: Invoice) => one.name === 'OBOZ/A');
  // Same child and same amount as OBOZ/A, so it becomes the next proposal once OBOZ/A is paid.
  await write('/resources/invoices', { name: 'OBOZ/C', amount, participant_id, description: 'Obóz' });
  const child = participants.find((one: { id: string }) => one.id === participant_id).name;
  await uploadTransfers(page, [['Łucja Żak', `OBOZ/A ${child}`, '111']]);
  await expect(transferOf(page, 'Łucja Żak')).toContainText('OBOZ/A');

  // Pays OBOZ/A in full behind the page's back, which still shows it as the match.
  await write(`/invoices/${id}/settle`, { amount, method: 'cash', expected_version: version, reference: 'Kasa 7' });
  // With the reads held, the refresh cannot finish, and the dialog opens on the old proposal.
  // Calling answer lets the new data in while the dialog is open.
  const answer = await holdReads(page, '/payments/bank-imports/*');
  await press(page, 'Odśwież');
  await press(page, /^Rozlicz przelew · 111/);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('OBOZ/A');
  answer();
  await expect(transferOf(page, 'Łucja Żak')).toContainText('OBOZ/C');
  // The user agreed to OBOZ/A, so the dialog must not book OBOZ/C in its place.
  await expect(dialog.getByRole('button', { name: 'Rozlicz wpłaty' })).toBeDisabled();
});

test('a refused file leaves the open import alone; without the right the body is gone', async ({ page }) => {
  await page.goto('/panel/wyciagi');
  await press(page, /\d do decyzji/);
  // A drop event needs a DataTransfer made in the browser; the handle keeps it there and lets
  // dispatchEvent pass it on.
  const files = await page.evaluateHandle(() => {
    const dragged = new DataTransfer();
    dragged.items.add(new File(['Dzień dobry'], 'list.txt'));
    return dragged;
  });
  await page.getByText('Wybierz plik lub upuść go tutaj').dispatchEvent('drop', { dataTransfer: files });
  await expect(page.getByRole('alert')).toContainText('Nie znaleźliśmy operacji w tym pliku.');
  await expect(page.getByRole('region', { name: 'Podsumowanie importu' })).toBeVisible();

  await arrange(page, { path: '/payments/bank-imports', status: 403 });
  await press(page, 'Odśwież');
  await expect(page.getByText('Brak dostępu do wyciągów')).toBeVisible();
  // With a 403 on the list of imports, the open import must disappear as well and not stay beside
  // the message.
  await expect(main(page)).toBeHidden();
});
