/*
 * Walks parents, owner, reception and instructor through passes, appointments and offered seats in
 * the browser, and compares the screen with what was sent or what the API reports. Trouble is
 * staged between page and server: arrange makes a request fail or loses its answer, holdReads and
 * holdWrites delay it until the returned function is called, and page.route replaces or edits
 * answers. All of these must be in place before the step that sends the request. Orders carry a
 * request_key, which sentKeys gathers to tell a repeated order from a new one.
 */
import type { Page } from '@playwright/test';
import type { Appointments } from '../../src/core/records';
import { warsawDayKey } from '../../src/core/time';
import { expect, expectAccessible, screens, test } from '../support/app';
import { signInAs } from '../support/organization';
import { arrange, holdReads, holdWrites } from '../support/trouble';

/** The request keys of everything that is sent to a path from now on. */
function sentKeys(page: Page, path: string): string[] {
  // The listener goes on pushing into this array after it has been returned, so a test reads it at
  // its end. Reads are skipped by method, and endsWith leaves out longer addresses: with
  // '/passes', a POST to '/passes/7' is not counted.
  const keys: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(path)) keys.push(request.postDataJSON().request_key);
  });
  return keys;
}

test('a parent buys a pass once, however often the answer is lost', async ({ page, signIn }) => {
  await signIn('parent');
  const keys = sentKeys(page, '/passes');
  await page.goto('/panel/karnety');
  const passes = page.getByRole('article').filter({ hasText: 'pula wejść' });
  await expect(passes.first()).toBeVisible();
  // Counted while no child is chosen yet. The later totals of before + 1 and before + 2 are
  // measured against it, so they hold whatever number of passes the sample data has.
  const before = await passes.count();
  await page.getByLabel('Uczestnik').selectOption('Róża Wójcicka');
  // This child starts without a pass, which lets the order below be recognized by a count of
  // exactly 1.
  await expect(passes).toHaveCount(0);

  await page.getByRole('button', { name: 'Wybierz karnet' }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Twój nowy karnet' });
  await expect(dialog.getByLabel('Uczestnik').locator(':checked')).toHaveText('Róża Wójcicka');
  await expect(dialog.getByRole('button', { name: /^Zamów.* · Róża$/ })).toBeVisible();
  // Whoever ends a date with Enter has not ordered yet: of all keys, three are sent.
  await dialog.getByLabel('Pierwszy dzień ważności').press('Enter');
  await arrange(page, { path: '/passes', method: 'POST', status: 503, message: 'Odpowiedź zaginęła.' });
  await dialog.getByRole('button', { name: /^Zamów/ }).click();
  await expect(dialog.getByRole('alert')).toContainText('Odpowiedź zaginęła.');
  // The dialog stayed open after the failure, so this click repeats the same order and has to send
  // the same key.
  await dialog.getByRole('button', { name: /^Zamów/ }).click();
  await expect(dialog).toBeHidden();
  await expect(passes).toHaveCount(1);
  await expect(passes).toContainText('Oczekuje na wpłatę');
  await expect(passes.getByRole('link')).toHaveText('Płatności');

  await page.getByLabel('Uczestnik').selectOption('');
  await expect(passes).toHaveCount(before + 1);
  await page.getByRole('button', { name: 'Wybierz karnet' }).first().click();
  await dialog.getByLabel('Uczestnik').selectOption('Róża Wójcicka');
  await dialog.getByRole('button', { name: /^Zamów/ }).click();
  await expect(passes).toHaveCount(before + 2);
  // Three requests went out: the failed order, its repeat and the second pass. The first two share
  // a key and the third has its own, which gives a length of 3, 2 different keys and equality of
  // the first two. A new key on the repeat would let one order be taken for two.
  expect([keys.length, new Set(keys).size, keys[0] === keys[1]]).toEqual([3, 2, true]);
});

test('a pass whose answer was lost is not bought again before the line is back and the buyer can look', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  await page.goto('/panel/karnety');
  const dialog = page.getByRole('dialog', { name: 'Twój nowy karnet' });
  const order = async () => {
    await page.getByRole('button', { name: 'Wybierz karnet' }).first().click();
    await dialog.getByLabel('Uczestnik').selectOption('Róża Wójcicka');
    await dialog.getByRole('button', { name: /^Zamów/ }).click();
  };
  // A locator searches anew each time it is used, so it can be set up here and still count the
  // passes as they are at the end.
  const bought = page.getByRole('article').filter({ hasText: 'pula wejść' }).filter({ hasText: 'Róża Wójcicka' });
  await arrange(page, { path: '/passes', method: 'POST', lose: true });
  await order();
  await expect(dialog.getByRole('alert')).toContainText('Nie wiadomo, czy się udało.');
  // From here every call to the API fails, as with a broken line. The dialog is then closed and
  // opened again, so the doubt about the first order has to outlive the dialog in which it arose.
  await page.route('**/api/v1/**', (route) => route.abort());
  await page.keyboard.press('Escape');
  await order();
  await expect(dialog.getByRole('alert')).toContainText('Brak połączenia z serwerem.');

  await page.unroute('**/api/v1/**');
  // The line is back, yet this click does not buy: the alert sends the buyer to look at the list
  // first.
  await dialog.getByRole('button', { name: /^Zamów/ }).click();
  await expect(dialog.getByRole('alert')).toContainText('Sprawdź to teraz.');
  await page.keyboard.press('Escape');
  // One pass stands there, from the order whose answer was lost. Neither of the two later attempts
  // added another.
  await expect(bought).toHaveCount(1);
});

test('the next pass can be ordered while the list still waits for the first one', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/karnety');
  const choose = page.getByRole('button', { name: 'Wybierz karnet' }).first();
  const dialog = page.getByRole('dialog', { name: 'Twój nowy karnet' });
  const order = dialog.getByRole('button', { name: /^Zamów/ });
  await choose.click();
  await dialog.getByLabel('Uczestnik').selectOption('Róża Wójcicka');
  // Set after the first list has come, so it holds the reading that follows the order. Set before
  // page.goto it would hold up the opening of the screen instead.
  const release = await holdReads(page, '/passes');
  await order.click();
  await expect(dialog).toBeHidden();
  await choose.click();
  // Checked before release, because a button that waits for the list would also be enabled
  // afterwards.
  await expect(order).toBeEnabled();
  release();
});

test('an appointment takes a visit of the pass and gives it back when cancelled', async ({ page, signIn }) => {
  await signIn('parent');
  const keys = sentKeys(page, '/appointments/book');
  // page.request shares its cookies with the page, so this asks as the signed-in parent. It
  // follows the first funded pass in the list and goes around the screen, whose own figure might
  // be out of date.
  const visitsLeft = async () => {
    const { items } = await (await page.request.get('/api/v1/passes')).json();
    return items.find(({ funded }: { funded: boolean }) => funded).remaining;
  };
  const before = await visitsLeft();
  await page.goto('/panel/rezerwacje');
  const bookings = page.getByRole('article').filter({ hasText: 'Anuluj rezerwację' });
  // A booking is recognized by its cancel button, which free slots do not have. The sample parent
  // starts with one, so 2 below means one new booking.
  await expect(bookings).toHaveCount(1);

  await page.getByRole('button', { name: 'Zarezerwuj' }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Potwierdź rezerwację' });
  const payment = dialog.getByLabel('Rozliczenie');
  // Without a child there is a single way to pay. The passes join the list once a child is chosen,
  // which is why index 1 below is a pass.
  await expect(payment.getByRole('option')).toHaveCount(1);
  await dialog.getByLabel('Uczestnik').selectOption('Zuzanna Wójcicka');
  await payment.selectOption({ index: 1 });
  await dialog.getByLabel('Uczestnik').selectOption('Ignacy Wójcicki');
  // A pass belongs to a child, so changing the child empties the choice. Going back to the first
  // child does not bring it back either, and the pass has to be picked again before confirming.
  await expect(payment).toHaveValue('');
  await dialog.getByLabel('Uczestnik').selectOption('Zuzanna Wójcicka');
  await expect(payment).toHaveValue('');
  await payment.selectOption({ index: 1 });

  await arrange(page, { path: '/appointments/book', status: 503, message: 'Odpowiedź zaginęła.' });
  const confirm = dialog.getByRole('button', { name: 'Potwierdź · 1 wejście' });
  await confirm.click();
  await expect(dialog.getByRole('alert')).toContainText('Odpowiedź zaginęła.');
  await confirm.click();
  await expect(bookings).toHaveCount(2);
  expect(new Set(keys).size).toBe(1);
  // Confirmed twice under one key, the booking takes one visit and not two.
  expect(await visitsLeft()).toBe(before - 1);

  await bookings.last().getByRole('button').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Potwierdź anulowanie' }).click();
  await expect(bookings).toHaveCount(1);
  expect(await visitsLeft()).toBe(before);
});

test('the last visit of a pass, whose answer was lost, does not become a charge', async ({ page, signIn }) => {
  await signIn('parent');
  // The clock has to be installed before the page loads, so that the timers the page starts are
  // ones the test can move forward.
  await page.clock.install();
  let remaining = 1;
  // The real answer is fetched and only the number of visits is replaced. The handler reads the
  // variable at each request, so setting it to 0 later changes the next answer without a new
  // route.
  await page.route('**/api/v1/passes', async (route) => {
    const { items, ...list } = await (await route.fetch()).json();
    await route.fulfill({ json: { ...list, items: items.map((pass: object) => ({ ...pass, remaining })) } });
  });
  await page.goto('/panel/rezerwacje');
  await page.getByRole('button', { name: 'Zarezerwuj' }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Potwierdź rezerwację' });
  await dialog.getByLabel('Uczestnik').selectOption('Zuzanna Wójcicka');
  await dialog.getByLabel('Rozliczenie').selectOption({ index: 1 });
  await arrange(page, { path: '/appointments/book', lose: true });
  const confirm = dialog.getByRole('button', { name: 'Potwierdź · 1 wejście' });
  await confirm.click();
  await expect(dialog.getByRole('alert')).toContainText('Spróbuj ponownie');

  remaining = 0;
  // Moves the page's clock by thirty seconds, enough for it to read the passes again; the 0 in the
  // next check shows that it did.
  await page.clock.fastForward('00:30');
  await expect(dialog.getByLabel('Rozliczenie').locator(':checked')).toContainText('pozostałe wejścia: 0');
  // The used-up pass is still chosen, so this repeats the order that may already have taken the
  // last visit. Had the choice been emptied, the same click would order a single paid appointment.
  await confirm.click();
  await expect(dialog).toBeHidden();
});

test('nobody pays for a single appointment because the passes are slow in coming', async ({ page, signIn }) => {
  await signIn('parent');
  // Held before the screen opens, so the dialog meets a list of passes that is not known yet,
  // which is something else than an empty one.
  const release = await holdReads(page, '/passes');
  await page.goto('/panel/rezerwacje');
  await page.getByRole('button', { name: 'Zarezerwuj' }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Potwierdź rezerwację' });
  await dialog.getByLabel('Uczestnik').selectOption('Zuzanna Wójcicka');
  const confirm = dialog.getByRole('button', { name: /^Potwierdź/ });
  // A child is chosen, so what keeps the button disabled is the missing list. It becomes enabled
  // after release with no other step in between.
  await expect(confirm).toBeDisabled();
  await expectAccessible(page);
  release();
  await expect(confirm).toBeEnabled();
  await dialog.getByLabel('Rozliczenie').selectOption({ index: 1 });
  await expect(confirm).toHaveText('Potwierdź · 1 wejście');
});

test('whoever cannot see the passes books only what is free of charge', async ({ page, signIn }) => {
  await signIn('reception');
  // The handler reads this at each request, so the later change to 503 works without a new route,
  // from the next reload on.
  let status = 403;
  await page.route('**/api/v1/passes', (route) => route.fulfill({ status, json: { message: 'Brak dostępu.' } }));
  await page.goto('/panel/rezerwacje');
  const dialog = page.getByRole('dialog', { name: 'Potwierdź rezerwację' });
  const confirm = dialog.getByRole('button', { name: /^Potwierdź/ });
  // Picks a free slot by the price or word on its card and chooses the first participant after the
  // empty entry, leaving the dialog ready to confirm.
  const open = async (price: RegExp) => {
    await page
      .getByRole('article')
      .filter({ hasText: price })
      .getByRole('button', { name: 'Zarezerwuj' })
      .first()
      .click();
    await dialog.getByLabel('Uczestnik').selectOption({ index: 1 });
  };
  await open(/100,00/);
  await expect(dialog).toContainText('Ten termin zapisze osoba z dostępem do finansów.');
  await expect(confirm).toBeDisabled();
  // Asking again would not lift a refusal, so no retry is offered. The 503 below is a passing
  // failure and does get the button.
  await expect(dialog.getByRole('button', { name: 'Spróbuj ponownie' })).toHaveCount(0);
  await page.keyboard.press('Escape');
  await open(/próbna/);
  await confirm.click();
  await expect(dialog).toBeHidden();

  // Nor is a single price taken because the passes have failed to come.
  status = 503;
  await page.reload();
  await open(/100,00/);
  await expect(dialog.getByRole('button', { name: 'Spróbuj ponownie' })).toBeVisible();
  await expect(confirm).toBeDisabled();
  await page.unroute('**/api/v1/passes');
  // With the route removed the retry reaches the server, and the real answer unlocks the order
  // without opening the dialog again.
  await dialog.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(confirm).toBeEnabled();

  // A club without passes has none to hide.
  await page.route('**/api/v1/passes', (route) => route.fulfill({ status: 403, json: { message: 'Brak modułu.' } }));
  await page.route('**/api/v1/org-modules', (route) => route.fulfill({ json: { enabled: ['appointments'] } }));
  await page.reload();
  await open(/100,00/);
  // The passes are refused with 403 as at the beginning, but now the module list does not name
  // them, so the paid slot can be booked.
  await expect(confirm).toBeEnabled();
});

test('the staff sees that a free or booked slot lies on a day off, or in its instructor’s leave', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  const { slots } = await (await page.request.get('/api/v1/appointments')).json();
  // These writes do not come from the page's own code, so the token is read here and put into the
  // header by hand.
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  const send = (path: string, data: object) =>
    page.request.post(`/api/v1/${path}`, { data, headers: { 'X-CSRF-Token': csrf } });
  const { name, start, end, instructor_id } = slots.find(({ available }: { available: boolean }) => available);
  // The leave takes over the slot's own start and end, so it covers exactly that slot's time.
  await send('staffing/availability', { name: 'Urlop', staff_id: instructor_id, status: 'leave', start, end });
  // A closure is given in whole days, and the day has to be the one in Warsaw: 22:30 UTC in May is
  // already 00:30 of the next day there.
  const day = warsawDayKey(start);
  const terms = { name: 'Remont hali', kind: 'closed', start_day: day, end_day: day, branch_id: null, note: '' };
  await send('closures', terms);
  await page.goto('/panel/rezerwacje');
  const away = page.getByRole('article').filter({ hasText: 'Remont hali · Nieobecność prowadzącego' });
  await expect(away).toHaveCount(1);
  await expect(away).toContainText(name);

  await signIn('parent');
  await page.goto('/panel/rezerwacje');
  // A free slot must be on the screen first, because a count of 0 would also hold on a page that
  // has not loaded yet.
  await expect(page.getByRole('button', { name: 'Zarezerwuj' }).first()).toBeVisible();
  await expect(page.getByText('Nieobecność prowadzącego')).toHaveCount(0);

  await signIn('owner');
  await page.goto('/panel/rezerwacje');
  // The warnings inform the staff and do not block: the slot can still be booked, and its card
  // keeps both texts, as the same locator finds it again with a cancel button.
  await away.getByRole('button', { name: 'Zarezerwuj' }).click();
  await page.getByRole('dialog').getByLabel('Uczestnik').selectOption({ index: 1 });
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Potwierdź/ })
    .click();
  await expect(away.getByRole('button', { name: 'Anuluj rezerwację' })).toBeVisible();
  await expectAccessible(page);
});

test('the office sees that nobody is left to lead a booked lesson', async ({ page, signIn }) => {
  const post = await signInAs(page, { email: 'owner@przyklad.test', password: 'orvano-przyklad' });
  const { slots, bookings }: Appointments = await (await page.request.get('/api/v1/appointments')).json();
  // Takes a slot with a standing booking, as cancelled ones have another status. Its instructor is
  // deactivated next, which leaves the booking without anybody to lead it.
  const lesson = slots.find(({ id }) => bookings.some(({ slot_id, status }) => slot_id === id && status === 'booked'));
  await post(`/members/${lesson?.instructor_id}/deactivate`, {});
  await signIn('reception');
  await page.goto('/panel/rezerwacje');
  const booking = page.getByRole('article').filter({ has: page.getByRole('button', { name: 'Anuluj rezerwację' }) });
  // Several bookings may share the lesson's name, so at least one match is asked for and not an
  // exact number.
  await expect(booking.filter({ hasText: lesson?.name }).filter({ hasText: 'Brak prowadzącego' })).not.toHaveCount(0);
});

test('a seat from the waiting list is confirmed', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/rezerwacje');
  await expect(page.getByText('1 do potwierdzenia')).toBeVisible();
  // Months at another price follow.
  await expect(page.getByText(/^49,00\szł\s*opłata za zapis$/)).toBeVisible();
  await expect(page.getByText('Opłaty za te zajęcia organizator nalicza według swojego cennika.')).toBeVisible();
  await page.getByRole('button', { name: 'Potwierdź zapis' }).click();
  await expect(page.getByText('Przyjęta')).toBeVisible();
  await expect(page.getByText('0 do potwierdzenia')).toBeVisible();
  // The note about fees belongs to the open offer and leaves with it once the seat is accepted.
  await expect(page.getByText('Opłaty za te zajęcia organizator nalicza według swojego cennika.')).toBeHidden();
});

test('a seat from the waiting list is given up only after a question', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/rezerwacje');
  const offer = page.getByRole('article').filter({ has: page.getByRole('button', { name: 'Potwierdź zapis' }) });
  // The heading shows the group and the child on two lines, and innerText keeps that break. The
  // question names them the other way round, child first.
  const [group, child] = (await offer.getByRole('heading').innerText()).split('\n');
  const decline = offer.getByRole('button', { name: 'Odrzuć' });
  const question = page.getByRole('dialog', { name: 'Odrzuć' });
  await decline.click();
  await expect(question).toContainText(`${child} · ${group}`);
  await expect(question).toContainText('Miejsce może przypaść kolejnej osobie.');
  await expectAccessible(page);
  await question.getByRole('button', { name: 'Wróć' }).click();
  // Going back from the question must leave the offer open. The second round below gives the seat
  // up for good.
  await expect(page.getByText('1 do potwierdzenia')).toBeVisible();
  await decline.click();
  // The button in the question has the same name as the one on the card, so the search is kept
  // inside the dialog.
  await question.getByRole('button', { name: 'Odrzuć' }).click();
  await expect(page.getByText('Odrzucona')).toBeVisible();
});

test('an appointment is booked while an offered seat is being answered, and told after the screen was left', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  await page.goto('/panel/rezerwacje');
  await arrange(page, { path: '/seat-offers/*', method: 'POST', status: 422, message: 'Oferta wygasła.' });
  // Offer and booking are held apart, so that the refusal of the offer can arrive while the
  // booking dialog is open and not yet sent.
  const answerOffer = await holdWrites(page, '/seat-offers/**');
  const answerBooking = await holdWrites(page, '/appointments/book');
  await page.getByRole('button', { name: 'Potwierdź zapis' }).click();
  await page.getByRole('button', { name: 'Zarezerwuj' }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Potwierdź rezerwację' });
  await dialog.getByLabel('Uczestnik').selectOption('Zuzanna Wójcicka');
  answerOffer();
  await expect(page.getByRole('alert').filter({ hasText: 'Oferta wygasła.' })).toHaveCount(1);
  // The refusal concerns the seat, so it must not turn up in the dialog of an unrelated booking.
  await expect(dialog).not.toContainText('Oferta wygasła.');
  await dialog.getByRole('button', { name: /^Potwierdź/ }).click();
  // Changes the address without loading a new page. With page.goto the waiting request would be
  // cut off and there would be nobody left to report its result.
  await page.evaluate(() => history.pushState(null, '', '/panel'));
  await expect(dialog).toBeHidden();
  answerBooking();
  // The dialog is gone by now, so the message opens with its name to say what was saved.
  await expect(page.getByText(/^Potwierdź rezerwację .*: Zmiana została zapisana/)).toBeVisible();
});

test('a seat for which a tariff will be charged is not offered for nothing', async ({ page, signIn }) => {
  await signIn('parent');
  // Real offers are kept except for their price, which becomes 0, the case where a sum on the card
  // would promise a free seat.
  await page.route('**/api/v1/seat-offers', async (route) => {
    const { items } = await (await route.fetch()).json();
    await route.fulfill({ json: { items: items.map((offer: object) => ({ ...offer, price: 0 })) } });
  });
  await page.goto('/panel/rezerwacje');
  const offer = page.getByRole('article').filter({ has: page.getByRole('button', { name: 'Potwierdź zapis' }) });
  // Awaited first, so that the missing amount is checked on a card that has been drawn.
  await expect(offer).toContainText('Potwierdź do');
  await expect(offer).not.toContainText('zł');
});

test('the office makes an offer, hides it, and publishes a slot', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/karnety');
  await page.getByRole('button', { name: 'Nowy pakiet' }).click();
  // Stands for whichever dialog is open at the moment, and so serves both the package form and the
  // slot form further down.
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa').fill('Karnet próbny');
  await dialog.getByLabel('Cena pakietu (PLN)').fill('12.50');
  await dialog.getByLabel('Maks. cena pojedynczego terminu (PLN)').fill('100');
  await dialog.getByRole('button', { name: 'Opublikuj pakiet' }).click();
  const offer = page.getByRole('article').filter({ hasText: 'Karnet próbny' });
  await expect(offer).toContainText('12,50');
  await offer.getByRole('button', { name: 'Ukryj nową sprzedaż' }).click();
  // The pressed button gives way to its opposite, and the focus has to move there, or someone
  // using the keyboard would lose their place.
  await expect(offer.getByRole('button', { name: 'Opublikuj ofertę' })).toBeFocused();
  await expect(offer.getByRole('button', { name: 'Wybierz karnet' })).toBeHidden();

  await page.goto('/panel/rezerwacje');
  await page.getByRole('button', { name: 'Udostępnij termin' }).click();
  await dialog.getByLabel('Nazwa zajęć').fill('Harmonijka');
  await dialog.getByLabel('Prowadzący').selectOption({ index: 1 });
  await dialog.getByLabel('Sala').selectOption({ index: 1 });
  await dialog.getByLabel(/^Początek/).fill('2031-05-05T10:00');
  await dialog.getByLabel('Koniec').fill('2031-05-05T10:45');
  await dialog.getByRole('button', { name: 'Sprawdź i udostępnij' }).click();
  const slot = page.getByRole('article').filter({ hasText: 'Harmonijka' });
  await expect(slot).toContainText('10:00 – 10:45');
  await slot.getByRole('button', { name: 'Wycofaj termin' }).click();
  // Withdrawing takes the whole card away, unlike the hidden package above, which stays and can be
  // published again.
  await expect(slot).toBeHidden();
});

test('instructors see what is booked with them, without money', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/rezerwacje');
  // The sample instructor's only free slot costs the most.
  await page.getByRole('article').filter({ hasText: '120,00' }).getByRole('button').click();
  const dialog = page.getByRole('dialog');
  // The child's name serves as the mark by which the instructor's view is recognized below.
  await dialog.getByLabel('Uczestnik').selectOption('Róża Wójcicka');
  await dialog.getByRole('button', { name: /^Potwierdź/ }).click();
  await expect(dialog).toBeHidden();

  await signIn('instructor');
  await page.goto('/panel/rezerwacje');
  // Waits for the booking before the checks for absence, which would pass at once on an empty
  // page.
  await expect(page.getByRole('article').filter({ hasText: 'Róża Wójcicka' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Anuluj rezerwację' })).toBeHidden();
  await expect(page.getByRole('main')).not.toContainText('zł');
  await expect(page.getByRole('heading', { name: 'Miejsca z listy oczekujących' })).toBeHidden();
  // Without exact the name would also match a longer heading that contains these words.
  await expect(page.getByRole('heading', { name: 'Zajęcia indywidualne', exact: true })).toBeHidden();
});

for (const [size, viewport] of Object.entries(screens)) {
  test(`passes and appointments are whole and accessible on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    await signIn('owner');
    await page.goto('/panel/karnety');
    // The accessibility check looks at the page as it stands, so the passes have to be there
    // first.
    await expect(page.getByRole('button', { name: 'Historia' }).first()).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Historia' }).first().click();
    await expectAccessible(page);
    await page.goto('/panel/rezerwacje');
    await page.getByRole('button', { name: 'Zarezerwuj' }).first().click();
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await expectAccessible(page);
    // A document wider than the window scrolls sideways: at a width of 390, a scrollWidth of 412
    // would fail.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBeLessThanOrEqual(viewport.width);
  });
}

test('nothing leads to appointments once the organization has switched them off', async ({ page, signIn }) => {
  await signIn('parent');
  const links = page.getByRole('main').getByRole('link', { name: /Zobacz wolne terminy|Zarezerwuj/ });
  await page.goto('/panel/karnety');
  // The second match being visible proves that at least two such links exist while the module is
  // on, so the later 0 is a real change.
  await expect(links.nth(1)).toBeVisible();

  await page.route('**/api/v1/org-modules', (route) => route.fulfill({ json: { enabled: ['passes'] } }));
  await page.reload();
  // Shows that the reloaded page has drawn its passes; without this wait the count of 0 could be
  // met too early.
  await expect(page.getByRole('button', { name: 'Historia' }).first()).toBeVisible();
  await expect(links).toHaveCount(0);
});

test('a free seat is answered where individual appointments are switched off or refused', async ({ page, signIn }) => {
  await page.route('**/api/v1/org-modules', (route) => route.fulfill({ json: { enabled: [] } }));
  const main = page.getByRole('main');
  // The buttons of individual appointments. Those that answer an offered seat are not among them
  // and have to stay usable.
  const ofAppointments = main.getByRole('button', { name: /Udostępnij|Zarezerwuj|Wycofaj|Anuluj/ });
  await signIn('parent');
  await page.goto('/panel/powiadomienia');
  await main.getByRole('button', { name: /Zwolniło się miejsce/ }).click();
  await expect(page.getByRole('heading', { name: 'Rezerwacje', level: 1 })).toBeVisible();
  // The menu has no entry for the page, yet the notification still leads to it.
  await expect(page.getByRole('link', { name: 'Rezerwacje' })).toHaveCount(0);
  // What was booked before stays to be seen.
  await expect(main.getByText('Wejście z karnetu')).toBeVisible();
  await expect(ofAppointments).toHaveCount(0);
  await main.getByRole('button', { name: 'Potwierdź zapis' }).click();
  await expect(main.getByText('Przyjęta')).toBeVisible();

  // The module counts as switched on again, so from here it is the refusal of the appointments
  // request that takes them off the screen.
  await page.unroute('**/api/v1/org-modules');
  let status = 403;
  await page.route('**/api/v1/appointments', (route) => route.fulfill({ status, json: { message: 'Nie tutaj.' } }));
  await signIn('reception');
  await page.goto('/panel/rezerwacje');
  await expect(main.getByText('Przyjęta')).toBeVisible();
  await expect(ofAppointments).toHaveCount(0);
  // For the reception a 403 means no appointments here, so its message is kept back and the offers
  // are shown alone.
  await expect(main.getByText('Nie tutaj.')).toBeHidden();
  // Nobody takes a failure for a club without appointments, nor an instructor for a day without them.
  status = 500;
  await page.reload();
  await expect(main.getByText('Nie tutaj.')).toBeVisible();
  status = 403;
  await signIn('instructor');
  await page.goto('/panel/rezerwacje');
  // The same 403 that stayed silent for the reception is told to the instructor, who would
  // otherwise see an empty list.
  await expect(main.getByText('Nie tutaj.')).toBeVisible();
});
