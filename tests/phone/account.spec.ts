/*
 * Works the reminder card on the account page and compares what it says with what the phone has
 * planned. A single test plans, loses the connection, switches off and is refused permission, each
 * step starting from the state the last one left.
 */
import { expectAccessible } from '../support/app';
import { expect, test } from '../support/phone-app';

test('the account page plans reminders on this phone and says when the phone forbids them', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/panel/konto');
  const card = page
    .locator('section')
    .filter({ has: page.getByRole('heading', { name: 'Przypomnienia o zajęciach' }) });
  await card.getByLabel('Kiedy przypomnieć').selectOption('Godzinę przed');
  await expect(card.getByText(/^Zaplanowano przypomnienia: [1-9]/)).toBeVisible();
  await expect(card.getByRole('heading', { name: `Zaplanowane przypomnienia: ${phone.planned.length}` })).toBeVisible();
  await expect(card.getByRole('listitem')).toHaveCount(3);
  await expectAccessible(page);

  // A list that could not be read again may no longer be true.
  const list = card.getByRole('heading', { name: /^Zaplanowane przypomnienia/ });
  await phone.connect(false);
  // Focus makes the card read its list again, which fails while disconnected. Once the phone is
  // connected the list returns with no further focus event.
  await page.evaluate(() => dispatchEvent(new Event('focus')));
  await expect(list).toBeHidden();
  await phone.connect(true);
  await expect(list).toBeVisible();

  await card.getByLabel('Kiedy przypomnieć').selectOption('Wyłączone');
  await expect(card.getByText('Przypomnienia wyłączone.')).toBeVisible();
  expect(phone.planned).toEqual([]);

  phone.permission = 'denied';
  await card.getByLabel('Kiedy przypomnieć').selectOption('15 minut przed');
  await expect(card.getByRole('alert')).toHaveText('Nie udzielono zgody na powiadomienia');
  // The field goes back to 0 and does not keep showing 15 minutes for which nothing was planned.
  await expect(card.getByLabel('Kiedy przypomnieć')).toHaveValue('0');
  await expect(card.getByText('Zgoda systemu na powiadomienia jest wyłączona.')).toBeVisible();
});
