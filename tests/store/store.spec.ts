/*
 * Follows the club store through its cart, orders, returns, settlements with sellers and the
 * public marketplace. Many tests are about answers that are lost, late or refused: arrange,
 * holdReads, holdWrites or a route of their own is set up before the press in question, and the
 * release is called once the page is in the state under test. What counts in the end is often read
 * from the server, since a page can look right while an order was made twice. The sample parent
 * starts with two bottles in the cart, which explains the numbers on the cart button.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { middleOf, quickPresses } from '../support/presses';
import { arrange, holdReads, holdWrites } from '../support/trouble';

/**
 * Takes a page or any locator to search in. Names given as strings have to match in full, so
 * 'Koszyk · 3' does not find 'Koszyk · 30', while for a pattern the exact option has no effect.
 */
const button = (within: Pick<Page, 'getByRole'>, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });
const card = (page: Page, name: string) => page.getByRole('article', { name });
/**
 * Leaves the store and returns by the panel's own links, as a person would, instead of calling
 * goto or reload, which load the document anew.
 */
const comeBack = async (page: Page) => {
  await page.getByRole('link', { name: 'Płatności' }).first().click();
  await page.getByRole('link', { name: 'Sklep' }).first().click();
};
/** The phone comes out of the pocket. */
const takeUp = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

test('an order goes from the cart to its delivery, once, although its answer is lost', async ({
  page,
  signIn,
  secondPerson,
}) => {
  test.slow();
  await signIn('parent');
  await page.setViewportSize(screens.phone);
  await page.goto('/panel/sklep');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  await expect(page.getByText('Dodano do koszyka.')).toBeVisible();
  // Two bottles from the sample and the shirt just added make three.
  await button(page, 'Koszyk · 3').press('Enter');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Personalizacja').fill('IGNACY 9');
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByLabel('Odbiór', { exact: true }).selectOption('shipping');
  for (const label of ['Odbiorca', 'Ulica i numer', 'Kod pocztowy', 'Miejscowość', 'Telefon do dostawy']) {
    await dialog.getByLabel(label).fill('7');
  }
  await dialog.getByLabel('Uwagi do zamówienia').fill('Alergia na lateks');
  await dialog.getByRole('checkbox').check();
  await expectAccessible(page);
  // The order reaches the server and only its answer is lost, so the page can't know whether it
  // was made. The read of the store arranged below fails as well, which leaves the second press as
  // the only way to find out.
  await arrange(page, { path: '/orders', lose: true });
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  await expect(dialog.getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  await arrange(page, { path: '/store', status: 503 });
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  await expect(dialog).toContainText('IGNACY 9');
  await expect(dialog).toContainText('Razem 173,90');
  await expect(button(dialog, 'Zapłać przez Przelewy24')).toBeEnabled();
  await expect(dialog.getByRole('alert')).toBeHidden();
  const { orders } = await (await page.request.get('/api/v1/store')).json();
  const unpaid = orders.filter(({ status }: { status: string }) => status === 'awaiting_payment');
  // Both presses together have made a single order. The count also relies on the sample parent
  // having no other unpaid order.
  expect(unpaid).toHaveLength(1);
  const [order] = unpaid;

  const desk = await secondPerson('reception');
  const { csrf } = await (await desk.request.get('/api/v1/me')).json();
  // The whole total is paid in cash, so the order can move on. Nobody has touched the new invoice
  // since the order made it, hence the fixed version; the cancelling test below reads the version
  // instead.
  const payment = { amount: order.total, method: 'cash', reference: order.id, expected_version: 1 };
  await expect(
    await desk.request.post(`/api/v1/invoices/${order.invoice_id}/settle`, {
      data: payment,
      headers: { 'X-CSRF-Token': csrf },
    }),
  ).toBeOK();
  await desk.goto(`/panel/sklep?zamowienie=${order.id}`);
  const row = desk.getByRole('article').filter({ hasText: order.name });
  await expect(desk.getByRole('dialog')).toContainText('Alergia na lateks');
  await button(desk, 'Zapisz etap').click();
  await expect(row).toContainText('Przygotowanie');
  // Once the stage is saved, the order's id leaves the address, so loading the page again would
  // not open the dialog a second time.
  await expect(desk).toHaveURL(/sklep$/);
  await button(row, 'Szczegóły').click();
  await desk.getByLabel('Przewoźnik').fill('Kurier Wicher');
  await desk.getByLabel('Numer przesyłki').fill('KW123');
  // The same button takes the order one stage further at each press: preparation, dispatch,
  // completion. The carrier and the number are entered before dispatch, and the parent reads them
  // afterwards.
  await button(desk, 'Zapisz etap').click();
  await expect(row).toContainText('Wysłane');
  await button(row, 'Szczegóły').click();
  await button(desk, 'Zapisz etap').click();
  await expect(row).toContainText('Zrealizowane');

  await page.goto(`/panel/sklep?zamowienie=${order.id}`);
  await expect(dialog).toContainText('Przesyłka: Kurier Wicher · KW123');
  // The parent sees the same order, but moving it on is for the staff.
  await expect(button(dialog, 'Zapisz etap')).toBeHidden();
  await dialog.getByLabel('Zwrot / reklamacja').fill('Koszulka jest za mała.');
  await arrange(page, { path: `/store/orders/${order.id}/return`, lose: true });
  await button(dialog, 'Zgłoś do sprzedawcy').click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  await button(dialog, 'Zgłoś do sprzedawcy').click();
  const request = { hasText: 'Koszulka jest za mała.' };
  // The return was sent twice, as the first answer was lost. The check needs exactly one matching
  // entry, so a second copy of the return would fail it.
  await expect(page.getByRole('listitem').filter(request)).toContainText('Zgłoszone');

  await desk.reload();
  await desk.getByRole('tab', { name: 'Zwroty i reklamacje' }).click();
  await button(desk.getByRole('listitem').filter(request), 'Rozpatrz').click();
  // The button names the decision it will save, beginning with the one that is preselected, so
  // nobody confirms it unawares.
  await expect(button(desk, 'Zapisz decyzję · Zaakceptowane')).toBeVisible();
  await desk.getByLabel('Decyzja').selectOption('Odrzucone');
  await desk.getByLabel('Uzasadnienie').fill('Odmawiamy, koszulka ma nadruk.');
  // A decision is final. On a Mac, Enter in its list presses the form's first button.
  await desk.locator('form button:not([type="button"])').first().dispatchEvent('click');
  // The button is still there with the new decision, which shows that the click sent to the form's
  // first button has not saved anything.
  await button(desk, 'Zapisz decyzję · Odrzucone').click();
  await expect(desk.getByRole('listitem').filter(request)).toContainText('Odrzucone');
  await page.reload();
  await page.getByRole('tab', { name: 'Zwroty i reklamacje' }).click();
  await expect(page.getByRole('listitem').filter(request)).toContainText('Odmawiamy, koszulka ma nadruk.');
});

test('whoever cancels an order is asked first, and sees whose it is and what was paid', async ({ page, signIn }) => {
  await signIn('reception');
  const { orders } = await (await page.request.get('/api/v1/store')).json();
  const order = orders.find(({ status }: { status: string }) => status === 'awaiting_payment');
  const { invoices, participants } = await (await page.request.get('/api/v1/bootstrap')).json();
  const invoice = invoices.find(({ id }: { id: string }) => id === order.invoice_id);
  const child = participants.find(({ id }: { id: string }) => id === invoice.participant_id).name;
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  // Amounts are in hundredths of a zloty: 1000 is shown as 10,00 further down. Only a part is
  // paid, so the order still waits for its payment and can be cancelled.
  const payment = { amount: 1000, method: 'cash', reference: order.id, expected_version: invoice.version };
  const headers = { 'X-CSRF-Token': csrf };
  await expect(await page.request.post(`/api/v1/invoices/${invoice.id}/settle`, { data: payment, headers })).toBeOK();

  await page.goto('/panel/sklep');
  await page.getByRole('tab', { name: 'Zamówienia' }).click();
  const row = page.getByRole('article').filter({ hasText: order.name });
  await expect(row).toContainText(child);
  await button(row, 'Szczegóły').click();
  // The locator is resolved at each use. With the order open, last() is the order's dialog; once
  // the question is open, it is the question, whose confirming button has the same name. That is
  // why two equal clicks below first ask and then cancel.
  const cancel = button(page.getByRole('dialog').last(), 'Anuluj nieopłacone zamówienie');
  await cancel.click();
  const question = page.getByRole('dialog', { name: 'Anuluj nieopłacone zamówienie' });
  await expect(question).toContainText(child);
  await expect(question).toContainText('Wpłacono 10,00');
  await expectAccessible(page);
  // Going back from the question must leave the order as it was, which the row confirms before the
  // cancelling is done in earnest.
  await button(question, 'Wróć').click();
  await expect(row).toContainText('Oczekuje na wpłatę');
  await cancel.click();
  await cancel.click();
  await expect(row).toContainText('Anulowane');
});

test('without terms of sale there is nothing to accept, and no order', async ({ page, signIn }) => {
  // The server's answer is kept apart from its settings, which are replaced by an empty set
  // without terms. The route belongs to the page, so it also applies to the owner who signs in
  // later.
  await page.route('**/api/v1/store', async (route) => {
    const response = await route.fetch();
    const store = await response.json();
    await route.fulfill({ response, json: { ...store, settings: { version: 0 } } });
  });
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(page, /^Koszyk · /).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('nie podał jeszcze warunków sprzedaży');
  await expect(dialog.getByRole('checkbox')).toHaveCount(0);
  await expect(button(dialog, 'Zamawiam z obowiązkiem zapłaty')).toBeDisabled();
  await signIn('owner');
  await page.goto('/panel/sklep');
  await expect(page.getByText('Uzupełnij warunki sprzedaży')).toBeVisible();
});

test('a second press on the order, quick or late, does not cancel it', async ({ page, signIn }) => {
  await signIn('parent');
  // So high that the order's cancelling comes to lie where the cart had its order button.
  await page.setViewportSize({ width: 390, height: 740 });
  await page.goto('/panel/sklep');
  await button(page, 'Koszyk · 2').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByRole('checkbox').check();

  const press = await quickPresses(page);
  // The place is measured while the cart is open, because the button is gone once the order is
  // made. Both presses use these coordinates instead of a locator, as a finger does.
  const place = await middleOf(button(dialog, 'Zamawiam z obowiązkiem zapłaty'));
  await press(place);
  await expect(button(dialog, 'Zapłać przez Przelewy24')).toBeEnabled();
  // Something else lies under the finger now.
  expect(Math.abs((await middleOf(button(dialog, 'Wróć'))).y - place.y)).toBeLessThan(20);
  // This lands on whatever the order's dialog has at that spot. The steps below need the dialog to
  // be still open and the order to be still awaiting its payment.
  await press(place);
  await button(dialog, 'Wróć').click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('article').filter({ hasText: 'Oczekuje na wpłatę' })).toBeVisible();
  // The cart is empty, and its button takes no focus.
  await expect(page.getByRole('tab', { name: 'Moje zamówienia' })).toBeFocused();
});

test('an order whose answer was lost can be paid from the list', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(page, /^Koszyk/).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByRole('checkbox').check();
  await arrange(page, { path: '/orders', lose: true });
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  // Leaving a cart whose order has no answer asks first, hence the button that discards and goes
  // on. The order itself is on the server by now and has to appear in the list.
  await page.keyboard.press('Escape');
  await button(page, 'Odrzuć i przejdź').click();
  await page.getByRole('tab', { name: 'Moje zamówienia' }).click();
  const order = page.getByRole('article').filter({ hasText: 'Oczekuje na wpłatę' });
  await button(order, 'Szczegóły').click();
  await button(dialog, 'Zapłać przez Przelewy24').click();
  await expect(dialog).toContainText('Opłacone');
  await expect(button(dialog, 'Anuluj nieopłacone zamówienie')).toBeHidden();
});

test('what was typed after a lost answer is saved over it, for a product as for the terms', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/sklep');
  const dialog = page.getByRole('dialog');
  // The first save is stored, though its answer is lost, so the record on the server is newer than
  // the form knows. The second save carries a different text and has to replace the first, not be
  // refused as a conflict or taken for a repetition.
  const saveTwice = async (path: string, field: string, save: string) => {
    await arrange(page, { path, method: 'POST', lose: true });
    await dialog.getByLabel(field).fill('Pierwsza wersja');
    await button(dialog, save).click();
    await expect(dialog.getByRole('alert')).toBeVisible();
    await dialog.getByLabel(field).fill('Druga wersja');
    await button(dialog, save).click();
    await expect(dialog).toBeHidden();
  };
  await button(card(page, 'Bidon'), 'Edytuj').click();
  await saveTwice('/store/products/*', 'Nazwa produktu', 'Zapisz ofertę');
  await expect(card(page, 'Druga wersja')).toBeVisible();
  await button(page, 'Dostawa i warunki').click();
  await saveTwice('/store/settings', 'Adres odbioru', 'Zapisz warunki');

  await button(page, 'Dostawa i warunki').click();
  const price = dialog.getByLabel('Cena dostawy');
  // An empty delivery price is refused as long as shipping is offered, and the field takes the
  // focus. Without shipping the same empty price can be saved.
  await price.fill('');
  await button(dialog, 'Zapisz warunki').click();
  await expect(price).toBeFocused();
  await dialog.getByLabel('Oferuj wysyłkę').uncheck();
  await button(dialog, 'Zapisz warunki').click();
  await expect(dialog).toBeHidden();
  await button(page, 'Dostawa i warunki').click();
  await dialog.getByLabel('Oferuj wysyłkę').check();
  // The price comes back empty. A 0 here would offer free delivery that nobody has entered.
  await expect(price).toHaveValue('');
});

test('quick changes of the cart are saved in turn, and keep what was typed meanwhile', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep?zamowienie=obce');
  await expect(page.getByText('Zamówienie nie jest dostępne w tej organizacji.')).toBeVisible();
  await expectAccessible(page);
  // While the writes are held, the cart button already shows three and the lines can be edited, so
  // the page does not wait for the server to count. All the changes below are made before the
  // first save is answered.
  const release = await holdWrites(page, '/store/cart');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  await button(page, 'Koszyk · 3').press('Enter');
  const shirt = page.getByRole('listitem', { name: 'Koszulka klubowa' });
  await page.getByRole('listitem', { name: 'Bidon' }).getByLabel('Ilość').fill('0');
  await shirt.getByLabel('Ilość').fill('4');
  await shirt.getByLabel('Personalizacja').fill('ZUZA');
  release();
  await expect(button(page, 'Zamawiam z obowiązkiem zapłaty')).toBeEnabled();
  const saved = async () => JSON.parse((await (await page.request.get('/api/v1/store')).json()).cart.items);
  // The cart stores its items as a JSON string, hence the parsing in saved. The list must have
  // exactly one entry: the bottles set to 0 are gone and the shirt has its last quantity. Polling
  // allows for saves that follow one another.
  await expect.poll(saved).toMatchObject([{ quantity: 4 }]);

  await arrange(page, { path: '/store/cart', status: 422, message: 'Za dużo.' });
  await shirt.getByLabel('Ilość').fill('9');
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Za dużo.');
  // The refused 9 gives way to the 4 that was saved last, while the name typed for the shirt is
  // kept.
  await expect(shirt.getByLabel('Ilość')).toHaveValue('4');
  await expect(shirt.getByLabel('Personalizacja')).toHaveValue('ZUZA');
  await expect(page.getByText('Zamówienie nie jest dostępne w tej organizacji.')).toBeHidden();

  // The print goes with the order, so closing the cart neither asks about it nor seems to discard it.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Koszyk · 4').press('Enter');
  await expect(shirt.getByLabel('Personalizacja')).toHaveValue('ZUZA');
});

test('the quantity that was typed is ordered, though an older answer comes after it', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await expect(page).toHaveTitle('Sklep — Orvano');
  await button(page, 'Koszyk · 2').click();
  const dialog = page.getByRole('dialog');
  const quantity = dialog.getByLabel('Ilość');
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByRole('checkbox').check();
  await quantity.click();
  // Emptied first, the line only waits for its number.
  await page.keyboard.press('Backspace');

  // The function passed to the Promise runs at once, so release is the real one before anything
  // uses it. The empty function is there for the type.
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  // This has to wait before the conflict is provoked, because the read it looks for is made in
  // answer to that conflict.
  const read = page.waitForRequest('**/api/v1/store');
  // The answer is fetched at once and handed over later, so it holds the cart as it was when the
  // page asked. Holding the request itself would bring a fresh cart and miss the point. Only one
  // read is treated like this.
  await page.route(
    '**/api/v1/store',
    async (route) => {
      const response = await route.fetch();
      await released;
      await route.fulfill({ response });
    },
    { times: 1 },
  );
  await arrange(page, { path: '/store/cart', status: 409, message: 'Koszyk został zmieniony.' });
  await quantity.fill('3');
  await expect(dialog.getByRole('alert')).toContainText('Koszyk został zmieniony.');
  // The next press would order as many as before.
  await expect(dialog.getByRole('checkbox')).not.toBeChecked();
  // A further change takes the error away. The box is not ticked again by hand from here on, and
  // yet the order has to go out.
  await quantity.fill('4');
  await expect(dialog.getByRole('alert')).toBeHidden();
  await expect(button(dialog, 'Zamawiam z obowiązkiem zapłaty')).toBeEnabled();
  // The late answer is given to the page before the order is pressed. It still has the older
  // quantity, which must not replace the 4 in the field.
  const answered = (await read).response();
  release();
  await answered;
  const order = page.waitForRequest('**/api/v1/orders');
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  expect((await order).postDataJSON().items).toContainEqual(expect.objectContaining({ quantity: 4 }));
});

test('only its button orders a cart, with the name that was typed last', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  await button(page, 'Koszyk · 3').press('Enter');
  const dialog = page.getByRole('dialog');
  const shirt = page.getByRole('listitem', { name: 'Koszulka klubowa' });
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByRole('checkbox').check();
  // Set up before Enter is pressed in the checkbox and in the quantity. Should one of those
  // presses order the cart, that early request would be caught here, and it would lack the name
  // that is expected below.
  const order = page.waitForRequest('**/api/v1/orders');
  await dialog.getByRole('checkbox').press('Enter');
  await shirt.getByLabel('Ilość').click();
  // The line break is an Enter in the quantity field. It may save the 2, but must not send the
  // order.
  await page.keyboard.type('2\n');
  await expect(button(dialog, 'Zamawiam z obowiązkiem zapłaty')).toBeEnabled();
  // The press that leaves the field also orders, though the name is still being saved.
  const answer = await holdWrites(page, '/store/cart');
  await shirt.getByLabel('Personalizacja').pressSequentially('ALA');
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  // Whoever leaves the cart meanwhile and comes back can't order it a second time.
  await page.keyboard.press('Escape');
  await button(page, 'Odrzuć i przejdź').click();
  // Two bottles and now two shirts make four. The order still waits for the held save of the name,
  // so its button stays disabled in the reopened cart.
  await button(page, 'Koszyk · 4').press('Enter');
  await expect(button(dialog, 'Zamawiam z obowiązkiem zapłaty')).toBeDisabled();
  // Releasing the save lets the order go, and it has to carry both the quantity and the name from
  // before the cart was closed.
  answer();
  const ordered = expect.objectContaining({ quantity: 2, personalization: 'ALA' });
  expect((await order).postDataJSON().items).toContainEqual(ordered);
  await expect(dialog).toContainText('ALA');
});

for (const time of [0, 400, 900]) {
  test(`an order whose answer was lost is still in the cart, though the store loads for ${time} ms`, async ({
    page,
    signIn,
  }) => {
    await signIn('parent');
    await page.setViewportSize(screens.phone);
    // Counts the reads of the store that are under way: up when one starts, down when it has been
    // answered. The test goes on once the count is back at 0, so that no slow read is left to
    // arrive during the typing.
    let loads = 0;
    await page.route('**/api/v1/store', async (route) => {
      loads++;
      await new Promise((done) => setTimeout(done, time));
      await route.fulfill({ response: await route.fetch() });
      loads--;
    });
    await page.goto('/panel/sklep');
    await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
    await button(page, 'Koszyk · 3').press('Enter');
    const dialog = page.getByRole('dialog');
    await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
    await dialog.getByRole('checkbox').check();
    await dialog.getByLabel('Personalizacja').pressSequentially('ALA');
    await arrange(page, { path: '/orders', lose: true });
    await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
    await expect(dialog.getByRole('alert')).toContainText('nic nie zapisze się dwa razy');
    await expect.poll(() => loads).toBe(0);
    await dialog.getByLabel('Personalizacja').press('End');
    // A blank and a 7 are typed and deleted again, which leaves "ALA". The order is then the same
    // as before, and sending it once more must not make a second one.
    for (const key of [' ', '7', 'Backspace', 'Backspace']) await page.keyboard.press(key);
    await expect(dialog.getByLabel('Personalizacja')).toHaveValue('ALA');
    await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
    await expect(dialog).toContainText('Do zapłaty:');
    const { orders } = await (await page.request.get('/api/v1/store')).json();
    // The name is searched for in the whole order as text, so the test does not depend on where an
    // order keeps it.
    expect(orders.filter((order: object) => JSON.stringify(order).includes('ALA'))).toHaveLength(1);
  });
}

test('an article that was withdrawn is marked once its order is refused', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(page, 'Koszyk · 2').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByRole('checkbox').check();
  // The route is added once the cart is open, so the page still knows the bottle when it orders.
  // The refusal makes it read the store again, and this time the bottle is missing from the
  // products while the cart still refers to it.
  await page.route('**/api/v1/store', async (route) => {
    const response = await route.fetch();
    const { products, ...store } = await response.json();
    const left = products.filter(({ name }: { name: string }) => name !== 'Bidon');
    await route.fulfill({ response, json: { ...store, products: left } });
  });
  await arrange(page, { path: '/orders', status: 409, message: 'Jednego z produktów nie ma już w ofercie.' });
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  await expect(dialog.getByRole('listitem', { name: 'Produkt niedostępny' })).toBeVisible();
  await expect(dialog.getByRole('alert')).toContainText('Jednego z produktów');
});

test('of several articles the one that has run short says so, and an order says where to collect it', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(page, 'Koszyk · 2').click();
  const dialog = page.getByRole('dialog');
  const bottle = dialog.getByRole('listitem', { name: 'Bidon' });
  await bottle.getByLabel('Ilość').fill('100');
  await expect(bottle).toContainText(/Dostępne: \d/);
  // The count covers the whole dialog: the hint about the stock stands at the bottle and is not
  // repeated for the cart as a whole.
  await expect(dialog.getByText(/Dostępne: \d/)).toHaveCount(1);
  await bottle.getByLabel('Ilość').fill('1');
  await expect(dialog.getByText(/Dostępne: \d/)).toHaveCount(0);
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByRole('checkbox').check();
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  const delivery = dialog.getByRole('listitem').filter({ hasText: 'Dostawa: Odbiór osobisty' });
  await expect(delivery).toContainText('ul. Źródłowa 14');
});

test('the name for a shirt stays in the cart with it', async ({ page, signIn }) => {
  // Safari tells no field that it is taken away.
  await page.addInitScript(() => {
    // The browser's own remove is kept and wrapped. During the removal a listener on the window,
    // in the capture phase, stops blur before it gets to the page's handlers; afterwards it is
    // taken off, so a field left in the usual way still reports it. The replacement is a function
    // and not an arrow, because it needs the element as this.
    const { remove } = Element.prototype;
    const hush = (event: Event) => event.stopImmediatePropagation();
    Element.prototype.remove = function () {
      addEventListener('blur', hush, true);
      remove.call(this);
      removeEventListener('blur', hush, true);
    };
  });
  await signIn('parent');
  await page.goto('/panel/sklep');
  // The shirt itself is still being saved when its name is typed.
  const answer = await holdWrites(page, '/store/cart', 1);
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  const name = page.getByRole('dialog').getByLabel('Personalizacja');
  const saved = async () => (await (await page.request.get('/api/v1/store')).json()).cart.items;
  // The first round types "ALA" and leaves the field with Tab, the second adds " 7" and closes the
  // cart with Escape. Both ways of leaving must save the name.
  for (const [before, typed, key] of [
    ['', 'ALA', 'Tab'],
    ['ALA', ' 7', 'Escape'],
  ] as const) {
    await button(page, 'Koszyk · 3').press('Enter');
    await expect(name).toHaveValue(before);
    await name.press('End');
    await page.keyboard.type(typed);
    await page.keyboard.press(key);
    answer();
    // The quotes belong to the search: "ALA" must be the whole name in the stored JSON, not the
    // beginning of a longer one.
    await expect.poll(saved).toContain(`"${before}${typed}"`);
    // Loading the page anew drops what it remembers, so the next round starts from the name the
    // server has.
    await page.reload();
  }
  await button(page, 'Koszyk · 3').press('Enter');
  await expect(name).toHaveValue('ALA 7');

  const release = await holdWrites(page, '/store/cart');
  await name.fill('OLA');
  await page.keyboard.press('Escape');
  // The bottle is added while the name is still being saved. Its own save has to follow the held
  // one and succeed, not run into a conflict with it.
  await button(card(page, 'Bidon'), 'Dodaj').click();
  release();
  await expect(page.getByText('Dodano do koszyka.')).toBeVisible();
});

test('a name outlasts the lost answer that seemed to take its shirt out of the cart', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  const shirt = card(page, 'Koszulka klubowa');
  await button(shirt, 'Dodaj').click();
  await expect(page.getByText('Dodano do koszyka.')).toBeVisible();
  // The second shirt's save is held first and its answer lost afterwards. In between, the page
  // already shows both shirts, and the name is typed for one the page has had no confirmation for.
  const answer = await holdWrites(page, '/store/cart', 1);
  await arrange(page, { path: '/store/cart', lose: true });
  await shirt.getByLabel('Rozmiar · kolor').selectOption({ index: 1 });
  await button(shirt, 'Dodaj').click();
  await button(page, 'Koszyk · 4').press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(button(dialog, 'Zamawiam z obowiązkiem zapłaty')).toBeVisible();
  const names = dialog.getByLabel('Personalizacja');
  await names.last().pressSequentially('ALA');
  // Reading the store is held as well, so there is a time in which the save has failed and the
  // page does not know better. The second shirt is then missing, although the server has it.
  const load = await holdReads(page, '/store');
  answer();
  await expect(names).toHaveCount(1);
  // She looks whether the other shirt still has its name.
  await names.focus();
  await page.keyboard.press('Tab');
  // Now the page learns that the second shirt was saved after all. The line comes back, and the
  // name typed for it has to come back too, although the line was gone in between.
  load();
  await expect(names).toHaveCount(2);
  await expect(names.last()).toHaveValue('ALA');
});

test('what is corrected after an order without an answer is ordered next, and no name is on a later shirt', async ({
  page,
  signIn,
  secondPerson,
}) => {
  test.slow();
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  const dialog = page.getByRole('dialog');
  const name = dialog.getByLabel('Personalizacja');
  const order = button(dialog, 'Zamawiam z obowiązkiem zapłaty');
  // Opens the cart, checks the name it shows and fills in what an order needs. It ends with the
  // cursor behind the name, so that text typed next is added to it.
  const open = async (pieces: number, shown: string) => {
    await button(page, `Koszyk · ${pieces}`).press('Enter');
    await expect(name).toHaveValue(shown);
    await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
    await dialog.getByRole('checkbox').check();
    await name.press('End');
  };
  const saves: unknown[] = [];
  // Corrects the cart after an order without an answer, then discards it. The name is left by
  // focusing the first quantity, where bottles is typed if given. The list of saves is emptied in
  // place, because the listener below keeps adding to the same array.
  const correctAndClose = async (typed: string, bottles = '') => {
    await expect(dialog.getByRole('alert')).toContainText('nic nie zapisze się dwa razy');
    saves.length = 0;
    await name.press('End');
    await page.keyboard.type(typed);
    await dialog.getByLabel('Ilość').first().focus();
    await page.keyboard.type(bottles);
    await page.keyboard.press('Escape');
    await button(page, 'Odrzuć i przejdź').click();
    await expect(dialog).toBeHidden();
    // The server may have emptied its cart.
    expect(saves).toEqual([]);
  };
  await open(3, '');
  await page.keyboard.type('ALA');
  await arrange(page, { path: '/orders', status: 503 });
  await order.click();
  // Listening starts after the first order, so the saves that led up to it are not counted.
  page.on('request', (request) => request.method() === 'PUT' && saves.push(request.postDataJSON()));
  // One bottle is typed instead of two, so together with the shirt the cart has two pieces when it
  // is opened next.
  await correctAndClose(' 7', '1');

  await open(2, 'ALA 7');
  await order.click();
  // The cart has been corrected since the order that got no answer, so the first press does not
  // settle the matter: the page says that it should be checked. The press after that sends the
  // corrected order.
  await expect(dialog.getByRole('alert')).toContainText('Sprawdź to teraz');
  await arrange(page, { path: '/orders', lose: true });
  const sent = page.waitForRequest('**/api/v1/orders');
  await order.click();
  expect((await sent).postDataJSON().items).toContainEqual(expect.objectContaining({ personalization: 'ALA 7' }));
  await correctAndClose('8');
  // The server took the lost order and emptied its cart, so nothing is left to open here, in spite
  // of the 8 that was typed afterwards.
  await expect(button(page, 'Koszyk · 0')).toBeDisabled();

  const laptop = await secondPerson('parent');
  await laptop.goto('/panel/sklep');
  await button(card(laptop, 'Koszulka klubowa'), 'Dodaj').click();
  await expect(laptop.getByText('Dodano do koszyka.')).toBeVisible();
  await comeBack(page);
  await button(page, 'Koszyk · 1').press('Enter');
  // The shirt from the laptop is a new one. The name that was typed here for the ordered shirt
  // must not turn up on it.
  await expect(name).toHaveValue('');
});

test('the name for a shirt can be corrected on another device', async ({ page, signIn, secondPerson }) => {
  await signIn('parent');
  const laptop = await secondPerson('parent');
  // Adds text behind the name and closes the cart, which saves it. The wait starts together with
  // the key press, so a quick answer is not missed. The body sent must have no blank in front of a
  // closing quote: "ALA " has to go out as "ALA".
  const typeName = async (on: Page, typed: string) => {
    await button(on, 'Koszyk · 3').press('Enter');
    await on.getByLabel('Personalizacja').press('End');
    await on.keyboard.type(typed);
    const [answer] = await Promise.all([on.waitForResponse('**/store/cart'), on.keyboard.press('Escape')]);
    expect(answer.request().postData()).not.toContain(' "');
  };
  await page.goto('/panel/sklep');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  await expect(page.getByText('Dodano do koszyka.')).toBeVisible();
  // A phone's keyboard puts a blank behind each word, also behind one that was only looked at.
  await typeName(page, 'ALA ');
  await button(page, 'Koszyk · 3').press('Enter');
  await page.getByLabel('Personalizacja').press('End');
  await page.keyboard.type(' ');
  // Only a blank was added here, which is no change to the name. If it were remembered as one, it
  // would hide the 7 that the laptop adds next.
  await page.keyboard.press('Escape');
  await laptop.goto('/panel/sklep');
  await typeName(laptop, ' 7');
  await comeBack(page);
  await button(page, 'Koszyk · 3').press('Enter');
  await expect(page.getByLabel('Personalizacja')).toHaveValue('ALA 7');

  // What somebody has accepted here is for as many shirts as there were.
  await page.getByRole('checkbox').check();
  await button(card(laptop, 'Koszulka klubowa'), 'Dodaj').click();
  await expect(laptop.getByText('Dodano do koszyka.')).toBeVisible();
  // The page was open all the time and learns of the laptop's second shirt when it becomes visible
  // again. The acceptance was given for one shirt less, so it is withdrawn.
  await takeUp(page);
  await expect(page.getByRole('checkbox')).not.toBeChecked();
});

test('a shirt keeps the name from another device when it is added once more', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  // Waits until the page has its cart, so that it is out of date once the laptop has added the
  // shirt and its name.
  await expect(button(page, 'Koszyk · 2')).toBeEnabled();
  const laptop = await secondPerson('parent');
  await laptop.goto('/panel/sklep');
  await button(card(laptop, 'Koszulka klubowa'), 'Dodaj').click();
  await button(laptop, 'Koszyk · 3').press('Enter');
  await laptop.getByLabel('Personalizacja').pressSequentially('ALA');
  await laptop.keyboard.press('Escape');
  await expect.poll(async () => (await (await page.request.get('/api/v1/store')).json()).cart.items).toContain('ALA');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  // The page counts from its own cart, in which two bottles and the shirt just added make three.
  // The shirt was already on the server with a name, and adding it from here must not blank that
  // name.
  await button(page, 'Koszyk · 3').press('Enter');
  await expect(page.getByLabel('Personalizacja')).toHaveValue('ALA');
});

test('a cart that was emptied has no new price', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(card(page, 'Worek na buty'), 'Dodaj').click();
  await button(page, 'Koszyk · 3').press('Enter');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Ilość').first().fill('0');
  await dialog.getByRole('checkbox').check();
  // Only one quantity field may be left by now, as filling fails on several. It empties the cart
  // that had just been accepted, and a total that falls away like this must not be reported as a
  // changed price.
  await dialog.getByLabel('Ilość').fill('0');
  await expect(button(dialog, 'Zamawiam z obowiązkiem zapłaty')).toBeDisabled();
  await expect(dialog.getByRole('alert')).toBeHidden();
});

test('the cart shows what is due now, and an order goes out for what was read', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  // The page has to know the old price before the office changes it.
  await expect(button(page, 'Koszyk · 2')).toBeEnabled();
  const office = await secondPerson('owner');
  const { products, settings } = await (await office.request.get('/api/v1/store')).json();
  const bottle = products.find(({ name }: { name: string }) => name === 'Bidon');
  const headers = { 'X-CSRF-Token': (await (await office.request.get('/api/v1/me')).json()).csrf };
  // Sends the version known so far and then raises it here, so that the next save of the same
  // record fits: with version 1 the first save expects 1 and the second expects 2. The object
  // passed as stored is changed by this, and it relies on each save adding one.
  const save = async (path: string, stored: { version: number }, change: object) => {
    const data = { ...stored, ...change, expected_version: stored.version++ };
    await expect(await office.request.post(`/api/v1/store${path}`, { data, headers })).toBeOK();
  };
  const setPrice = (price: number) =>
    save(`/products/${bottle.id}`, bottle, { variants: [{ ...bottle.variants[0], price }] });

  await setPrice(9900);
  // The cart opens with the old price while the new one is still on its way. A tick made in this
  // time is for an amount that is no longer due.
  const release = await holdReads(page, '/store');
  await button(page, 'Koszyk · 2').click();
  const dialog = page.getByRole('dialog');
  const tick = dialog.getByRole('checkbox');
  await tick.check();
  await expect(button(dialog, 'Sprawdzanie…')).toBeDisabled();
  release();
  // 9900 stands for 99,00 a piece, and two bottles make 198,00.
  await expect(dialog).toContainText('Produkty razem 198,00');
  await expect(tick).not.toBeChecked();
  await expect(dialog.getByRole('alert')).toContainText('Cena, dostawa lub warunki zmieniły się.');

  await tick.check();
  await save('/settings', settings, { terms: `Zwrotów nie przyjmujemy. ${settings.terms}` });
  // The new terms come to light when the quantity is saved, and the tick given for the old terms
  // is withdrawn.
  await dialog.getByLabel('Ilość').fill('3');
  await expect(tick).not.toBeChecked();
  await tick.check();
  await dialog.getByLabel('Ilość').fill('4');
  await expect(button(page, 'Zamawiam z obowiązkiem zapłaty')).toBeEnabled();
  // This time nothing has changed but the buyer's own quantity, so the acceptance stays.
  await expect(tick).toBeChecked();

  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await arrange(page, { path: '/orders', status: 503 });
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  await expect(dialog.getByRole('alert')).toContainText('Nie wiadomo, czy się udało.');
  await setPrice(9800);
  // The price is lowered again while the fate of the order is unknown. When the page becomes
  // visible, the notice about the price has to take the place of the one about the lost answer.
  await takeUp(page);
  await expect(dialog.getByRole('alert')).toContainText('Cena, dostawa lub warunki zmieniły się.');
});

test('the order waits for the price, though names are saved meanwhile', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  const shirt = card(page, 'Koszulka klubowa');
  for (const size of [0, 1]) {
    await shirt.getByLabel('Rozmiar · kolor').selectOption({ index: size });
    await button(shirt, 'Dodaj').click();
  }
  await expect(page.getByText('Dodano do koszyka.')).toBeVisible();
  // The first read and the first save are both held, so the page is still without a current price
  // while both names are typed.
  const look = await holdReads(page, '/store', 1);
  const save = await holdWrites(page, '/store/cart', 1);
  await button(page, 'Koszyk · 4').press('Enter');
  const names = page.getByLabel('Personalizacja');
  await names.first().pressSequentially('ALA');
  await names.last().pressSequentially('OLA');
  await page.keyboard.press('Tab');
  await holdWrites(page, '/store/cart');
  // Releasing the first save makes the page send the next one, which the new hold keeps back. The
  // wait is listed first so that it is listening before the release.
  await Promise.all([page.waitForRequest('**/store/cart'), save()]);
  await holdReads(page, '/store');
  await Promise.all([page.waitForRequest('**/api/v1/store'), look()]);
  // One read has been answered, but another has gone out after it and is held. The order must wait
  // for that one, so the button still says that it is checking.
  await expect(button(page, 'Sprawdzanie…')).toBeDisabled();
});

test("an order that waits for its cart is not the next person's", async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  await expect(page.getByText('Dodano do koszyka.')).toBeVisible();
  await button(page, 'Koszyk · 3').press('Enter');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Dla uczestnika').selectOption('Ignacy Wójcicki');
  await dialog.getByRole('checkbox').check();
  let answer = () => {};
  const answered = new Promise<void>((done) => {
    answer = done;
  });
  // The server takes the cart at once and only the answer is held back. The order pressed below
  // waits for this answer, and the parent signs out in the meantime.
  await page.route('**/api/v1/store/cart', async (route) => {
    const response = await route.fetch();
    await answered;
    await route.fulfill({ response });
  });
  await dialog.getByLabel('Personalizacja').pressSequentially('ALA');
  await button(dialog, 'Zamawiam z obowiązkiem zapłaty').click();
  await page.keyboard.press('Escape');
  await button(page, 'Odrzuć i przejdź').click();
  await page.getByRole('button', { name: /^Agata Wójcicka/ }).click();
  await page.getByRole('button', { name: 'Wyloguj' }).click();

  await page.getByLabel('E-mail lub alias').fill('reception@przyklad.test');
  await page.getByLabel('Hasło', { exact: true }).fill('orvano-przyklad');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/panel');
  // The answer to the parent's save arrives when somebody else is signed in. An order that still
  // waited for it would now be sent in that person's name.
  await Promise.all([page.waitForResponse('**/store/cart'), answer()]);
  await page.getByRole('link', { name: 'Sklep' }).first().click();
  await expect(card(page, 'Bidon')).toBeVisible();
  const { orders } = await (await page.request.get('/api/v1/store')).json();
  // Reception's view of the orders is searched as text for the name on the shirt, and none may
  // have it.
  expect(JSON.stringify(orders)).not.toContain('ALA');
});

test('an article whose number was deleted is out of the cart once its field is left', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/sklep');
  await button(card(page, 'Koszulka klubowa'), 'Dodaj').click();
  await button(page, 'Koszyk · 3').press('Enter');
  const shirt = page.getByRole('listitem', { name: 'Koszulka klubowa' });
  await shirt.getByLabel('Ilość').fill('');
  // Going from the emptied number to the name of the same article does not take the article out of
  // the cart.
  await shirt.getByLabel('Personalizacja').pressSequentially('ALA');
  await expect(shirt.getByLabel('Personalizacja')).toHaveValue('ALA');
  await shirt.getByLabel('Ilość').fill('1');
  const bottle = page.getByRole('listitem', { name: 'Bidon' });
  await bottle.getByLabel('Ilość').fill('');
  // Whoever orders at once, or only looks up, has more to type.
  await button(page, 'Zamawiam z obowiązkiem zapłaty').click();
  // Ordering with an empty quantity brings the cursor back to that field instead of dropping the
  // article.
  await expect(bottle.getByLabel('Ilość')).toBeFocused();
  await page.getByRole('dialog').getByRole('heading').click();
  await expect(bottle.getByLabel('Ilość')).toHaveValue('');
  await bottle.getByLabel('Ilość').focus();
  await page.keyboard.press('Tab');
  // Leaving the field with Tab for another one does remove the article, and the single shirt is
  // what remains on the cart button.
  await expect(bottle).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Koszyk · 1')).toBeVisible();
});

test('a photo belongs to the opening of the editor that sent it', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/sklep');
  const dialog = page.getByRole('dialog');
  // The box about the rights to the photo is ticked before the file is chosen. The path is
  // relative to the directory the tests are started in.
  const addPhoto = async () => {
    await dialog.getByLabel('Mam prawa').check();
    await dialog.getByLabel('Dodaj zdjęcie produktu').setInputFiles('public/assets/photos/art-480.webp');
  };
  const release = await holdWrites(page, '/store/media');
  await button(card(page, 'Bidon'), 'Edytuj').click();
  // The upload has left for the bottle's editor when that is closed and the one for a new product
  // is opened. Its answer then arrives in the wrong editor.
  await Promise.all([page.waitForRequest('**/store/media'), addPhoto()]);
  await page.keyboard.press('Escape');
  await button(page, 'Dodaj produkt').click();
  const answered = page.waitForResponse('**/store/media');
  release();
  await answered;

  await dialog.getByLabel('Nazwa produktu').fill('Fartuch');
  await dialog.getByLabel('Opis, materiał').fill('Do pracowni.');
  await dialog.getByLabel('SKU').fill('F-1');
  await dialog.getByLabel('Cena').fill('49,9');
  await addPhoto();
  // One picture is its own; a second would be the one sent from the bottle's editor.
  await expect(dialog.getByRole('img', { name: 'Zdjęcie produktu' })).toHaveCount(1);
  await expectAccessible(page);
  await button(dialog, 'Zapisz ofertę').click();
  // The price was typed as 49,9 and is shown with both decimals.
  await expect(card(page, 'Fartuch')).toContainText('49,90');
  await expect(card(page, 'Fartuch').getByRole('img', { name: 'Fartuch' })).toBeVisible();
  await expect(button(card(page, 'Fartuch'), /Następne zdjęcie/)).toBeHidden();
});

test('the later filter wins, and a refund stays made when the report fails to load again', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/sklep');
  await page.getByRole('tab', { name: 'Sprzedawcy i rozliczenia' }).click();
  await expect(button(page, 'Zleć podział wpłaty')).toBeVisible();
  const refunds: unknown[] = [];
  page.on('request', (request) => request.url().endsWith('/p24-refund') && refunds.push(request.postDataJSON()));
  await button(page, 'Zleć zwrot w Przelewy24').first().click();
  await page.getByLabel('Kwota zwrotu (PLN)').fill('12,50');
  await page.getByLabel('Uzasadnienie').fill('Wada szwu');
  await arrange(page, { path: '/store/settlements/*', method: 'POST', lose: true });
  await button(page, 'Potwierdź zwrot kwoty').click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await button(page, 'Potwierdź zwrot kwoty').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // 12,50 is sent as 1250, in hundredths. The second request has to equal the first in full,
  // including its key, so that it can be recognised as the same refund and not paid out twice.
  expect(refunds).toEqual([expect.objectContaining({ amount: 1250, confirm: true }), refunds[0]]);
  expect(refunds[0]).toHaveProperty('request_key', expect.stringMatching(/^[0-9a-f-]{36}$/));

  // Chooses a seller and waits until the report has been asked for, not until it is there. So the
  // second choice can be made while the first report is held.
  const show = async (seller: string) => {
    await page.getByLabel('Sprzedawca', { exact: true }).selectOption(seller);
    await Promise.all([page.waitForRequest('**/store/settlements?*'), button(page, 'Pokaż zestawienie').click()]);
  };
  const release = await holdReads(page, '/store/settlements?*', 1);
  // Answers are counted by their address, which differs from seller to seller. A size of 1 means
  // that the later report has come, and 2 that the held one has followed it.
  const answered = new Set<string>();
  page.on('response', (response) => response.url().includes('settlements?') && answered.add(response.url()));
  await show('Szwalnia Nitka sp. z o.o.');
  await show('Sprint Akcesoria Sportowe');
  await expect.poll(() => answered.size).toBe(1);
  release();
  await expect.poll(() => answered.size).toBe(2);
  await expectAccessible(page);

  await button(page, 'Zaksięguj zwrot ze Stripe').first().click();
  await page.getByLabel('Identyfikator zwrotu Stripe').fill('re_1234');
  await page.getByLabel('Uzasadnienie').fill('Pomyłka w zamówieniu');
  // The refund itself succeeds and only the report read after it fails. That must neither keep the
  // dialog open nor look like a refund that went wrong, or somebody would make it again.
  await arrange(page, { path: '/store/settlements', status: 503 });
  await button(page, 'Sprawdź i zaksięguj').click();
  await expect(page.getByText('Zwrot został uzgodniony.')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Dodaj sprzedawcę').click();
  await expect(page.getByRole('dialog', { name: 'Nowy sprzedawca' })).toBeVisible();
  // The failed report must not leave its error in a dialog that has nothing to do with it.
  await expect(page.getByRole('dialog').getByRole('alert')).toBeHidden();
});

test("a seller's tax number is taken with its hyphens", async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/sklep');
  await page.getByRole('tab', { name: 'Sprzedawcy i rozliczenia' }).click();
  await button(page, 'Edytuj sprzedawcę').first().click();
  await page.getByLabel('NIP').clear();
  // Ten digits and three hyphens make 13 characters, and the field has to take them all. It is
  // read again below and then holds the ten digits alone.
  await page.getByLabel('NIP').pressSequentially('526-025-02-74');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Zapisano dane sprzedawcy.')).toBeVisible();
  await button(page, 'Edytuj sprzedawcę').first().click();
  await expect(page.getByLabel('NIP')).toHaveValue('5260250274');
});

test("the marketplace needs no panel, and leads a parent to the seller's store", async ({ page, signIn }) => {
  // Collects the address of each request from the first page load on, so that the check below can
  // tell whether anything of the panel was fetched.
  const fetched: string[] = [];
  page.on('request', (request) => fetched.push(request.url()));
  await page.goto('/sklep-klubowy');
  await expect(page).toHaveTitle('Klubowy marketplace — Orvano');
  await expect(page.getByRole('article').getByRole('heading').first()).toHaveText('Bidon');
  // A seller that the server does not know leaves the rest standing.
  const search = '**/api/v1/public/store?*';
  // Takes the seller away from the bottle and leaves the other articles as they are. The search
  // pressed next makes the page read this answer.
  await page.route(search, async (route) => {
    const json = await (await route.fetch()).json();
    for (const one of json.items) if (one.name === 'Bidon') one.seller = null;
    await route.fulfill({ json });
  });
  await button(page, 'Znajdź produkty').click();
  await button(card(page, 'Bidon'), 'Poznaj produkt').click();
  await expect(page.getByRole('dialog')).not.toContainText('undefined');
  await page.keyboard.press('Escape');
  await page.unroute(search);
  await page.getByLabel('Miejscowość').fill('zgierz');
  await button(page, 'Znajdź produkty').click();
  // A list as the expected text also fixes the number of headings, so the bag must be the only
  // article found. The town was typed in small letters.
  await expect(page.getByRole('article').getByRole('heading')).toHaveText(['Worek na buty']);
  await expectAccessible(page);
  await button(page, 'Poznaj produkt').click();
  // A visitor who is not signed in gets by without the panel's code and without the data of an
  // organization.
  expect(fetched.filter((url) => /\/Panel-|bootstrap/.test(url))).toEqual([]);
  await page.getByRole('dialog').getByRole('link', { name: 'Zaloguj się' }).click();
  await expect(page).not.toHaveTitle(/marketplace/);

  await signIn('parent');
  // With the data of the organization held, the page must already know that somebody is signed in.
  // It must not offer to sign in while it waits.
  const release = await holdReads(page, '/bootstrap');
  await page.goto('/sklep-klubowy');
  await button(card(page, 'Bidon'), 'Poznaj produkt').click();
  await expect(page.getByText('Mój sklep')).toBeVisible();
  await expect(page.getByText('Zaloguj się')).toHaveCount(0);
  release();
  const child = page.getByLabel('Dla kogo kupujesz?');
  await child.selectOption({ index: 1 });
  await page.getByRole('dialog').getByRole('checkbox').check();
  await arrange(page, { path: '/store/connect', status: 422, message: 'Najpierw uzupełnij datę urodzenia.' });
  await button(page, 'Otwórz sklep sprzedawcy').click();
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Najpierw uzupełnij');
  await child.selectOption('Róża Wójcicka');
  // The refusal was about the first child, so it goes away as soon as another one is chosen.
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveCount(0);
  await button(page, 'Otwórz sklep sprzedawcy').click();
  await expect(page).toHaveURL(/\/panel\/sklep$/);
});
