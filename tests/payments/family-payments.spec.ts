/*
 * Plays a parent on the payments page: paying online, reading the transfer details, and seeing the
 * charge change while a sheet is open. Each test starts with the parent signed in; beginToPay
 * opens the sheet of the nearest charge, nextCheckout sets how the operator will answer, and
 * cashDesk or a second person alters the same charge from another session. An open sheet reads
 * again when visibilitychange is dispatched, which is how most of these changes reach it. Where a
 * situation is hard to bring about on the server, the answers are altered on their way to the
 * page.
 */
import { randomUUID } from 'node:crypto';
import type { Page, Route } from '@playwright/test';
import type { Invoice, Pass } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

/**
 * Sets the outcome on the sample server ahead of time, so it has to be awaited before the pay
 * button is pressed.
 */
const nextCheckout = (page: Page, outcome: string) =>
  page.request.post('/api/v1/sample/checkout', { data: { outcome } });
const nearest = (page: Page) => page.getByRole('region', { name: 'Najbliższa płatność' });

/** Opens the online payment of the nearest charge, and notes the reference of every checkout. */
async function beginToPay(page: Page) {
  // The same array goes back to the caller and the listener keeps adding to it, so after later
  // presses it holds their references too.
  const references: string[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/checkout')) return;
    references.push(request.postDataJSON().reference);
  });
  await page.goto('/panel/platnosci');
  // The number keeps its leading words 'Zestawienie nr '. Whoever needs it for a search strips
  // them, and cashDesk compares only the end.
  const number = await nearest(page)
    .getByText(/^Zestawienie nr/)
    .innerText();
  await nearest(page).getByRole('button', { name: 'Zapłać z BLIK' }).click();
  const sheet = page.getByRole('dialog', { name: 'Płatność online' });
  return { references, number, sheet, pay: sheet.getByRole('button', { name: 'Zapłać przez Przelewy24' }) };
}

/** Gives a way to take cash for the charge with this number at the desk. */
async function cashDesk(secondPerson: (role: 'owner') => Promise<Page>, number: string) {
  const desk = (await secondPerson('owner')).request;
  const read = async (path: string) => (await desk.get(`/api/v1${path}`)).json();
  const headers = { 'X-CSRF-Token': (await read('/me')).csrf };
  // Reads the charge anew on every call, because the payment is sent with the version it expects
  // to find and an earlier payment may have changed it. A fresh reference makes each call a
  // payment of its own.
  return async (amount: number) => {
    const { invoices } = await read('/bootstrap');
    const { id, version } = invoices.find(({ name }: { name: string }) => number.endsWith(name));
    const data = { amount, method: 'cash', reference: randomUUID(), expected_version: version };
    await expect(await desk.post(`/api/v1/invoices/${id}/settle`, { data, headers })).toBeOK();
  };
}

test.beforeEach(({ signIn }) => signIn('parent'));

test('a parent pays on the phone, and finds the charge in the history', async ({ page }) => {
  await page.setViewportSize(screens.phone);
  const { number, sheet, pay } = await beginToPay(page);
  // Read before paying, so that the paid sheet can be held to the very same amount. In its text
  // the amount and the word 'Opłacona' follow each other without a space.
  const amount = await sheet.locator('.pp-amount').innerText();
  await expect(sheet.getByRole('button', { name: 'Zapłać przez Stripe · oczekuje na konfigurację' })).toBeDisabled();
  await expectAccessible(page);
  await pay.click();
  await expect(sheet).toContainText(`${amount}Opłacona`);
  await expect(pay).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(nearest(page)).not.toContainText(number);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Cała historia' }).click();
  const paid = page.getByRole('article').filter({ hasText: number });
  await expect(paid).toContainText('Opłacone');
  // The wait is set up before the press that causes the download, or the event could pass
  // unnoticed.
  const download = page.waitForEvent('download');
  await paid.getByRole('button', { name: /^Pobierz potwierdzenie wpłat/ }).click();
  expect((await download).suggestedFilename()).toMatch(/^Potwierdzenie-NAL.+\.pdf$/);
  await expectAccessible(page);
});

test('an open sheet learns on the return to the page that the charge has been paid elsewhere', async ({
  page,
  secondPerson,
}) => {
  const { number, sheet, pay } = await beginToPay(page);
  await expect(pay).toBeEnabled();
  const desk = await secondPerson('reception');
  await desk.goto('/panel/platnosci');
  // Narrowing the list to this one charge leaves a single button to press; Playwright refuses a
  // click that matches several.
  await desk.getByRole('searchbox', { name: 'Szukaj w sekcji' }).fill(number.replace('Zestawienie nr ', ''));
  await desk.getByRole('button', { name: 'Zaksięguj wpłatę' }).click();
  await desk.getByRole('dialog').getByRole('button', { name: 'Zapisz wpłatę' }).click();
  await expect(desk.getByRole('dialog')).toBeHidden();
  // Nothing in the test really hides the parent's page, so the event of coming back to it is
  // dispatched by hand.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(sheet).toContainText('Opłacona');
  await expect(pay).toBeHidden();
});

test('an open sheet asks for nothing once the charge has been cancelled', async ({ page }) => {
  // The route handler looks at this object on every answer, so the test can cancel the charge
  // halfway and undo that for the next round.
  const isCancelled = { now: false };
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data = await response.json();
    // Only the answer changes; on the server the charges stay as they are. All of them are marked,
    // so it does not matter which one is nearest.
    if (isCancelled.now) for (const invoice of data.invoices) invoice.status = 'cancelled';
    await route.fulfill({ response, json: data });
  });
  await page.goto('/panel/platnosci');
  // Each row gives the button that opens a sheet, the button on it that asks for money, and the
  // words that must take its place. The reload in each round starts from a charge that is not
  // cancelled.
  for (const [way, asking, told] of [
    ['Zapłać z BLIK', 'Zapłać przez Przelewy24', 'Anulowana'],
    ['Wolę zwykły przelew', 'Kopiuj: Kwota', 'Ta należność jest anulowana.'],
  ] as const) {
    isCancelled.now = false;
    await page.reload();
    await nearest(page).getByRole('button', { name: way }).click();
    const sheet = page.getByRole('dialog');
    await expect(sheet.getByRole('button', { name: asking })).toBeVisible();
    isCancelled.now = true;
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(sheet).toContainText(told);
    await expect(sheet.getByRole('button', { name: asking })).toBeHidden();
    // A deadline, or a note about coming back from the operator, would still ask for money even
    // with the button gone.
    await expect(sheet.getByText(/Termin|Po terminie|Po powrocie/)).toHaveCount(0);
  }
});

test('an open transfer sheet asks for what is left after each part that the desk books', async ({
  page,
  secondPerson,
}) => {
  // News of the payment would have everything load again within a minute.
  await page.route('**/api/v1/notifications', (route) => route.fulfill({ json: {} }));
  await page.goto('/panel/platnosci');
  const number = await nearest(page)
    .getByText(/^Zestawienie nr/)
    .innerText();
  await nearest(page).getByRole('button', { name: 'Wolę zwykły przelew' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toContainText('129,00 zł');
  const takeCash = await cashDesk(secondPerson, number);
  // 1000 is 10 zł, so 129,00 becomes 119,00 and then 109,00. The second round shows that the sheet
  // goes on following the charge after its first change.
  for (const left of ['119,00 zł', '109,00 zł']) {
    await takeCash(1000);
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(sheet).toContainText(left);
  }
});

test('an online payment whose answer is lost is begun once, and can be finished', async ({ page, secondPerson }) => {
  // The operator's address is answered within the browser, so the test can leave for it without
  // reaching the real service.
  await page.route('https://sandbox.przelewy24.pl/**', (route) => route.fulfill({ body: 'Operator' }));
  const { references, number, sheet, pay } = await beginToPay(page);
  await expect(pay).toBeEnabled();
  await nextCheckout(page, 'pending');
  // The checkout takes place on the server and only its answer is lost, so a payment has begun of
  // which the page knows nothing.
  await arrange(page, { path: '/invoices/*', method: 'POST', lose: true });
  // Only the reads fail. Everything else is handed on with fallback, so the checkout itself still
  // reaches the server.
  const answerNothing = (route: Route) =>
    route.request().method() === 'GET' ? route.fulfill({ status: 503 }) : route.fallback();
  await page.route('**/api/v1/invoices/**', answerNothing);
  await pay.click();
  await expect(sheet.getByRole('alert')).toContainText('Brak połączenia z serwerem');

  // Nothing could be read either, so the parent presses again.
  await arrange(page, { path: '/invoices/*', method: 'POST', lose: true });
  await pay.click();
  // Reads come through again only after the second press. From them the sheet can learn of the
  // payment already begun, although both checkout answers were lost.
  await page.unroute('**/api/v1/invoices/**', answerNothing);
  await expect(sheet.getByText('Przelewy24 · Rozpoczęta u operatora')).toHaveCount(1);
  await expect(pay).toBeDisabled();
  // Exactly two checkouts went out, and both carried the first reference. That is why the sheet
  // shows one attempt and not two.
  expect(references).toEqual([references[0], references[0]]);

  await page.keyboard.press('Escape');
  // The page reads again how things stand, and a press at that very moment comes to nothing.
  await expect(async () => {
    await nearest(page).getByRole('button', { name: 'Dokończ lub sprawdź płatność' }).click();
    // The short limit ends a fruitless try after a second, so toPass can press again instead of
    // spending the whole waiting time on one press.
    await expect(sheet).toBeVisible({ timeout: 1000 });
  }).toPass();
  await sheet.getByRole('button', { name: 'Dokończ rozpoczętą płatność' }).click();
  await page.waitForURL('https://sandbox.przelewy24.pl/**');
  // Coming back from the operator proves no payment: the charge is still the nearest one until the
  // desk has asked the operator how the attempt ended.
  await page.goto('/panel/platnosci?payment=returned');
  await expect(nearest(page)).toContainText(number);

  const desk = await secondPerson('reception');
  await desk.goto('/panel/rozliczenia');
  const attempts = desk.getByRole('region', { name: 'Status płatności online' }).getByRole('listitem');
  const attempt = attempts.filter({ hasText: number.replace('Zestawienie nr ', '') });
  await attempt.getByRole('button', { name: 'Sprawdź u operatora' }).click();
  await expect(attempt).toContainText('Rozliczona');
  // The settling happened in the desk's session, so the parent's page is made to read again before
  // the charge can leave its place.
  await page.getByRole('button', { name: 'Odśwież płatności' }).click();
  await expect(nearest(page)).not.toContainText(number);
});

test('whoever has begun to pay online is told not to finish once cash has come in', async ({ page, secondPerson }) => {
  await page.route('https://sandbox.przelewy24.pl/**', (route) => route.fulfill({ body: 'Operator' }));
  const { number, pay } = await beginToPay(page);
  await nextCheckout(page, 'pending');
  await pay.click();
  await page.waitForURL('https://sandbox.przelewy24.pl/**');
  await page.goto('/panel/platnosci');
  await nearest(page).getByRole('button', { name: 'Dokończ lub sprawdź płatność' }).click();
  const sheet = page.getByRole('dialog');
  const resume = sheet.getByRole('button', { name: /Dokończ rozpoczętą płatność · 129,00\szł/ });
  const warning = 'Kwota się zmieniła. Nie kończ rozpoczętej płatności, poczekaj, aż wygaśnie.';
  await expect(resume).toBeVisible();
  // While the amounts agree there must be no warning, so its later appearance can only come from
  // the cash.
  await expect(sheet).not.toContainText(warning);

  const takeCash = await cashDesk(secondPerson, number);
  // 10_000 is 100 zł, which leaves 29 of the 129. The payment begun online is still for 129, and
  // finishing it would pay too much.
  await takeCash(10_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(sheet).toContainText(warning);
  await expect(sheet).toContainText('Do zapłaty: 29,00 zł');
  await expect(resume).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  // The warning also has to stand outside the sheet, in place of the words that invite the parent
  // to finish.
  await expect(nearest(page)).toContainText(warning);
  await expect(nearest(page)).not.toContainText('możesz ją dokończyć');
});

test('what was begun online is finished there after the organizer has switched the operator off', async ({ page }) => {
  await page.route('https://sandbox.przelewy24.pl/**', (route) => route.fulfill({ body: 'Operator' }));
  const { pay } = await beginToPay(page);
  await nextCheckout(page, 'pending');
  await pay.click();
  await page.waitForURL('https://sandbox.przelewy24.pl/**');
  // These fields are laid over the first attempt in every answer. Changing the state further down
  // is enough for the same route to serve the second half of the test.
  const attempt = { state: 'pending' };
  await page.route('**/payment-options', async (route) => {
    const options = await (await route.fetch()).json();
    // No operator can begin a new payment any more, yet the attempt made above stays in the answer
    // and has to remain open to finishing.
    for (const operator of options.items) operator.status = 'not_configured';
    Object.assign(options.attempts[0], attempt);
    await route.fulfill({ json: options });
  });
  await page.goto('/panel/platnosci');
  await expect(nearest(page)).toContainText('Płatność została rozpoczęta.');
  await nearest(page).getByRole('button', { name: 'Dokończ lub sprawdź płatność' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('button', { name: /^Dokończ rozpoczętą płatność/ })).toBeEnabled();
  // A transfer made beside a payment under way could pay the charge twice, so neither wording of
  // that offer may appear.
  await expect(page.getByText(/Zapłać (zwykłym )?przelewem/)).toHaveCount(0);
  await page.keyboard.press('Escape');
  await nearest(page).getByRole('button', { name: 'Wolę zwykły przelew' }).click();
  await expect(sheet).toContainText('Trwa płatność online tej należności.');

  // An attempt that waits for the organizer blocks the transfer just as a pending one does, though
  // the parent is told something else.
  attempt.state = 'manual_review';
  await page.reload();
  await expect(nearest(page)).toContainText('Jedna z wpłat wymaga uzgodnienia z organizatorem.');
  await expect(page.getByText(/Zapłać (zwykłym )?przelewem/)).toHaveCount(0);
});

test('nobody pays for a pass that has run out without a warning', async ({ page }) => {
  const [begun, ended] = ['2026-01-02', '2026-01-31'];
  await page.route('**/api/v1/passes', async (route) => {
    const list = await (await route.fetch()).json();
    // The pass found is the object inside the list, so changing it changes the answer. If no pass
    // awaited payment, Object.assign would throw on undefined and the page would never get this
    // answer.
    const pass = list.items.find(({ state }: Pass) => state === 'awaiting_payment');
    Object.assign(pass, { state: 'expired', starts: begun, expires: ended });
    await route.fulfill({ json: list });
  });
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    // The charge is dated to match its pass: made on the day the pass began, 2 January, and due a
    // week later, before the pass ran out on 31 January.
    const charge = data.invoices.find(({ description }: Invoice) => description?.endsWith('Karnet 4 wejścia'));
    Object.assign(charge, { created_at: `${begun}T10:00:00Z`, due: '2026-01-09' });
    await route.fulfill({ json: data });
  });
  const warning = 'Ważność tego karnetu minęła. Zapytaj organizatora, zanim zapłacisz.';
  await page.goto('/panel/platnosci');
  for (const way of ['Zapłać z BLIK', 'Wolę zwykły przelew']) {
    await nearest(page).getByRole('button', { name: way }).click();
    await expect(page.getByRole('dialog')).toContainText(warning);
    await expectAccessible(page);
    await page.keyboard.press('Escape');
  }
  // A charge from the list below, to show that the warning keeps to the pass that has run out.
  await page
    .getByRole('article')
    .getByRole('button', { name: /^Dane do przelewu/ })
    .first()
    .click();
  // The sheet has to be filled before the next line looks for a missing text, which an empty sheet
  // would pass as well.
  await expect(page.getByRole('button', { name: 'Kopiuj: Kwota' })).toBeVisible();
  await expect(page.getByRole('dialog')).not.toContainText(warning);
  await page.goto('/panel/karnety');
  await expect(page.getByRole('article').filter({ hasText: 'Nieopłacony' })).toContainText('Ważność zakończona');
});

test("after the operator's refusal a new reference leads to its page", async ({ page }) => {
  await page.route('https://sandbox.przelewy24.pl/**', (route) => route.fulfill({ body: 'Operator' }));
  const { references, sheet, pay } = await beginToPay(page);
  await nextCheckout(page, 'rejected');
  await pay.click();
  await expect(sheet.getByRole('alert')).toContainText('Operator odrzucił płatność');
  // The outcome is set once more for the second press, which is now meant to lead to the
  // operator's page.
  await nextCheckout(page, 'pending');
  await pay.click();
  await page.waitForURL('https://sandbox.przelewy24.pl/**');
  // A refused attempt is over, so the next press needs a reference of its own. After a lost answer
  // the opposite holds: there the reference is kept, so that the payment is not begun twice.
  expect(new Set(references).size).toBe(2);
});

test('the details of a transfer are copied, and only a real zero reads as paid', async ({ page, context }) => {
  // Without these permissions the browser would not let the page's script read the clipboard
  // below.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/panel/platnosci');
  const sheet = page.getByRole('dialog', { name: 'Dane do przelewu' });
  const transfer = page.getByRole('button', { name: 'Wolę zwykły przelew' });
  await transfer.click();
  await sheet.getByRole('button', { name: 'Kopiuj: Numer rachunku' }).click();
  // The copied number has to be 26 digits without spaces. Writing to the clipboard takes a moment
  // after the press, hence the polling.
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toMatch(/^\d{26}$/);
  await expectAccessible(page);

  // With null the amount is unknown, with 0 nothing is left to pay, and only 0 may read as paid. A
  // plain test for a falsy value would confuse the two.
  for (const amount_due of [null, 0]) {
    await page.keyboard.press('Escape');
    // A route added later comes before an earlier one for the same address, so the second round
    // gets 0 and not the null of the first.
    await page.route('**/transfer', (route) => route.fulfill({ json: { title: 'NAL/1', amount_due } }));
    await transfer.click();
    // Neither answer names an account, so this text shows that the sheet has loaded. Only then
    // does a count of zero on the next line mean anything.
    await expect(sheet).toContainText('Organizator nie podał jeszcze numeru rachunku');
    await expect(sheet.getByText('Ta należność jest już opłacona')).toHaveCount(amount_due === 0 ? 1 : 0);
  }
});

test('a failed check is tried again; a person narrows the page; the address chooses a tab', async ({ page }) => {
  // Arranged before the page opens, so that its first check of the online payments is the one that
  // fails.
  await arrange(page, { path: '/invoices/*', method: 'GET', status: 400 });
  await page.goto('/panel/platnosci');
  await expect(nearest(page).getByRole('alert')).toContainText('Nie udało się sprawdzić płatności online');
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(nearest(page).getByRole('button', { name: 'Zapłać z BLIK' })).toBeEnabled();

  await page
    .getByRole('region', { name: 'Twoje dzieci' })
    .getByRole('button', { name: /^Ignacy/ })
    .click();
  await expect(page.getByText('Pokazujesz płatności: Ignacy Wójcicki')).toBeVisible();
  await expect(page.getByRole('article').filter({ hasText: 'Zuzanna' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Pokaż wszystkie' }).click();
  await expect(page.getByText(/^Pokazujesz płatności/)).toBeHidden();

  await page.goto('/panel/platnosci?tab=karnety');
  await expect(page.getByRole('heading', { name: 'Moje karnety' })).toBeVisible();
  await page.getByRole('tabpanel').getByRole('link', { name: 'Płatności' }).first().click();
  await expect(nearest(page)).toBeVisible();
  // With no module enabled the tab named in the address does not exist, and the page has to fall
  // back to the payments.
  await page.route('**/org-modules', (route) => route.fulfill({ json: { enabled: [] } }));
  await page.goto('/panel/platnosci?tab=karnety');
  await expect(nearest(page)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Karnety' })).toBeHidden();
});
