/*
 * Checks the dialogs for enrollments, payments and event bookings, above all when something goes
 * wrong between the click and the answer. arrange makes the server refuse a request or lose its
 * reply, holdWrites keeps a request waiting, and the event booking test intercepts its requests
 * itself. The common rule is that an entry sent again is recorded once: payments and bookings
 * carry a reference, and the tests compare those references or the amount on the card. A reply has
 * to be arranged before the click that sends the request.
 */
import type { BootstrapData } from '../../src/core/records';
import { expect, expectAccessible, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

test('the office cancels an enrollment after a look at its charges, and enrolls again over a bad line', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  const data: BootstrapData = await (await page.request.get('/api/v1/bootstrap')).json();
  const taken = (id: string) => data.enrollments?.filter((e) => e.group_id === id && e.status === 'active').length ?? 0;
  // The group needs an active member to cancel and a free place besides, so that enrolling the
  // same child again does not meet a full group.
  const group = data.groups?.find(({ id, capacity }) => taken(id) > 0 && taken(id) < capacity);

  await page.goto('/panel/grupy');
  await page
    .getByRole('article')
    .filter({ has: page.getByRole('button', { name: `Edytuj ${group?.name}`, exact: true }) })
    .getByRole('button', { name: 'Uczestnicy i zapisy' })
    .click();
  const dialog = page.getByRole('dialog');
  const members = dialog.locator('.res-members > li');
  await expect(members).toHaveCount(taken(group!.id));
  await expect(dialog).toContainText(/\d+\/\d+ miejsc .*opłata za zapis \d+,00\szł/);
  const name = (await members.first().locator('b').first().textContent()) ?? '';

  const cancel = members.first().getByRole('button', { name: 'Anuluj zapis' });
  await expect(cancel).toHaveAccessibleDescription(name);
  await cancel.click();
  const question = dialog.getByRole('group', { name: 'Potwierdź anulowanie zapisu' });
  await expect(question).toHaveAccessibleDescription(name);
  await expect(question).toContainText(/należno|wpłata/i);
  await expectAccessible(page);
  await question.getByRole('button', { name: 'Anuluj zapis' }).click();
  await expect(members.filter({ hasText: name })).toHaveCount(0);
  // The button that had the focus went away with its row; the focus must still be inside the
  // dialog for those who use the keyboard.
  await expect(dialog.locator(':focus')).toHaveCount(1);

  const save = dialog.getByRole('button', { name: 'Zapisz / dodaj do oczekujących' });
  await arrange(page, { path: '/enrollments', method: 'POST', status: 422, message: 'Grupa jest dla starszych.' });
  await dialog.getByLabel('Dodaj uczestnika').selectOption(name);
  await save.click();
  await expect(dialog.getByRole('alert')).toHaveText('Grupa jest dla starszych.');
  // Nobody else was refused.
  await dialog.getByLabel('Dodaj uczestnika').selectOption({ index: 1 });
  await expect(dialog.getByRole('alert')).toHaveCount(0);
  await dialog.getByLabel('Dodaj uczestnika').selectOption(name);

  // Whoever gets no answer sees there whether it has worked.
  await arrange(page, { path: '/enrollments', method: 'POST', lose: true });
  await save.click();
  // The reply was lost but the enrollment went through, so the member is listed once without a
  // second save.
  await expect(members.filter({ hasText: name })).toHaveCount(1);
});

test('a payment in part, then a refund of no more than that', async ({ page, signIn }) => {
  await signIn('owner');
  const references: string[] = [];
  // Collects the reference of each payment or refund that is really sent, which tells an entry
  // stopped in the form from one that left it.
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('/invoices/')) {
      references.push(request.postDataJSON().reference);
    }
  });
  await page.goto('/panel/platnosci');
  await page.getByRole('button', { name: 'Do zapłaty' }).click();
  const heading = page.getByRole('article').first().getByRole('heading');
  // The heading holds the child on its first line and the charge number on the next. The number
  // then finds the card again under whichever filter it appears.
  const [child, number = ''] = (await heading.innerText()).split('\n');
  const card = page.getByRole('article').filter({ hasText: number });
  await card.getByRole('button', { name: 'Zaksięguj wpłatę' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText(`${child} · ${number}`);
  const amount = dialog.getByLabel('Kwota (zł)');
  // What is typed replaces the amount that stands there. As people write it here, whatever language the browser speaks.
  await amount.pressSequentially('10,00');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Zapisz wpłatę' }).click();
  await expect(dialog).toBeHidden();
  // Paid in part, the charge leaves the filter for what is due and is found under the partial
  // ones.
  await expect(card).toBeHidden();

  await page.getByRole('button', { name: 'Częściowe' }).click();
  await card.getByRole('button', { name: 'Zarejestruj wykonany zwrot' }).click();
  await expect(amount).toHaveValue('10,00');
  // This is one grosz more than the 10,00 paid: the form stops it, and references still holds just
  // the payment.
  await amount.fill('10.01');
  await dialog.getByLabel('Powód').fill('Wpłata pomyłkowa');
  await dialog.getByRole('button', { name: 'Zapisz wpłatę' }).click();
  await expect(amount).toBeFocused();
  expect(references).toHaveLength(1);
  await amount.fill('10');
  await arrange(page, { path: '/invoices/*', method: 'POST', status: 422, message: 'Ten miesiąc jest zamknięty.' });
  await dialog.getByRole('button', { name: 'Zapisz wpłatę' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Ten miesiąc jest zamknięty.');
  await dialog.getByRole('button', { name: 'Zapisz wpłatę' }).click();
  await expect(dialog).toBeHidden();
  // The three are the payment, the refused refund and the repeated refund: after a clear refusal
  // the next try carries a new reference.
  expect(new Set(references).size).toBe(3);
});

test('Enter that is held on the booking of a payment opens it and books nothing', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/platnosci');
  await page.getByRole('button', { name: 'Do zapłaty' }).click();
  const bookings: string[] = [];
  page.on('request', (request) => void (request.method() === 'POST' && bookings.push(request.url())));
  await page.getByRole('button', { name: 'Zaksięguj wpłatę' }).first().focus();
  const amount = page.getByRole('dialog').getByLabel('Kwota (zł)');
  await page.keyboard.down('Enter');
  await expect(amount).toBeFocused();
  // Pressing down again without a release sends the repeats of a held key. The first press opened
  // the dialog, so these reach the focused amount, where a fresh Enter would book.
  for (let repeats = 0; repeats < 5; repeats++) await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  // Whoever has gone on is not held up.
  await amount.press('End');
  expect(bookings).toEqual([]);
  await amount.press('Enter');
  await expect(amount).toBeHidden();
  expect(bookings).toHaveLength(1);
  // The paid invoice has left the list together with the button; the keyboard goes on from the next one.
  await expect(page.getByRole('article').first().locator(':focus')).toHaveCount(1);
});

test('a payment at the desk whose answer was lost is booked once, whatever the clerk does next', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  await page.goto('/panel/platnosci');
  await page.getByRole('button', { name: 'Do zapłaty' }).click();
  const heading = page.getByRole('article').first().getByRole('heading');
  const [, number = ''] = (await heading.innerText()).split('\n');
  // Among all charges the card stays in the list whatever its balance becomes.
  await page.getByRole('button', { name: 'Wszystkie' }).click();
  const card = page.getByRole('article').filter({ hasText: number });
  const dialog = page.getByRole('dialog');
  const save = dialog.getByRole('button', { name: 'Zapisz wpłatę' });
  // Leaves the dialog open with the alert about the lost answer; what the clerk does next is up to
  // the caller.
  const pay = async (amount: string) => {
    await card.getByRole('button', { name: 'Zaksięguj wpłatę' }).click();
    await dialog.getByLabel('Kwota (zł)').fill(amount);
    await arrange(page, { path: '/invoices/*', method: 'POST', lose: true });
    await save.click();
    await expect(dialog.getByRole('alert')).toContainText('Spróbuj ponownie: nic nie zapisze się dwa razy.');
  };

  await pay('10');
  await expectAccessible(page);
  await save.click();
  await expect(dialog).toBeHidden();
  // The retry repeated an entry that the server already had, so the card shows 10,00 and not
  // 20,00.
  await expect(card).toContainText('Wpłacono 10,00 zł');

  await pay('5');
  // Here the clerk gives up instead of trying again: 10 and 5 still make 15,00, because the second
  // payment was booked despite the lost answer.
  await page.keyboard.press('Escape');
  await expect(card).toContainText('Wpłacono 15,00 zł');

  // While the entry is on its way, the dialog stays.
  const release = await holdWrites(page, '/invoices/*/refund-record');
  await card.getByRole('button', { name: 'Zarejestruj wykonany zwrot' }).click();
  await dialog.getByLabel('Kwota (zł)').fill('4');
  await dialog.getByLabel('Powód').fill('Nadpłata');
  await save.click();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();
  release();
  await expect(dialog).toBeHidden();
  // The 15,00 from before less the refund of 4.
  await expect(card).toContainText('Wpłacono 11,00 zł');
});

test('a booking whose answer was lost is sent again as the same one', async ({ page, signIn }) => {
  await signIn('parent');
  const references: string[] = [];
  await page.route('**/api/v1/event-bookings', async (route) => {
    references.push(route.request().postDataJSON().reference);
    // route.fetch lets the server make the booking, and abort then hides the reply from the page.
    // The second request gets a refusal without reaching the server, and later ones pass through.
    if (references.length === 1) {
      await route.fetch();
      await route.abort();
    } else if (references.length === 2) {
      await route.fulfill({ status: 409, json: { code: 'CONFLICT', message: 'Zapisy są wstrzymane.' } });
    } else {
      await route.continue();
    }
  });
  await page.goto('/panel/obozy');
  const workshop = page.getByRole('article').filter({ hasText: 'Warsztat: zbuduj własną lampę' });
  await workshop.getByRole('button', { name: 'Zapisz uczestnika' }).click();
  const dialog = page.getByRole('dialog', { name: /^Zapis na / });
  await expectAccessible(page);
  const book = dialog.getByRole('button', { name: 'Potwierdź zapis' });
  await book.click();
  await expect(dialog.getByText('Nie dotarła odpowiedź serwera')).toBeVisible();
  await book.click();
  await expect(dialog.getByRole('alert')).toHaveText('Zapisy są wstrzymane.');
  // A booking without an answer may already exist, so the retry has to name the same reference.
  expect(references[1]).toBe(references[0]);
  await dialog.getByLabel('Uczestnik').selectOption({ index: 2 });
  await expect(dialog.getByRole('alert')).toHaveCount(0);
  await book.click();
  await expect(dialog.getByText('Sprawdź to teraz.')).toBeVisible();
  await book.click();
  await expect(dialog).toBeHidden();
  // Another participant makes another booking; under the old reference it could be taken for the
  // first one.
  expect(references[2]).not.toBe(references[1]);
});
