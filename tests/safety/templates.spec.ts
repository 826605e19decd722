/*
 * Checks how message templates are filled in while the writer edits them. A shared helper opens a
 * new message and hands back its dialog, template picker and text field. The tests then pick a
 * template, choose an invoice or a room and compare the text, where values chosen later must
 * replace earlier ones without undoing what was written by hand.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';

async function compose(page: Page) {
  await page.goto('/panel/wiadomosci');
  await page.getByRole('button', { name: 'Nowa wiadomość' }).first().click();
  const dialog = page.getByRole('dialog', { name: 'Nowa wiadomość' });
  return {
    dialog,
    template: dialog.getByLabel('Szablon wiadomości'),
    body: dialog.getByRole('textbox', { name: 'Wiadomość' }),
  };
}

test('an invoice fills what is left of an edited template, with the title that the bank expects', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  // The title holds "$&", which JavaScript's replace reads as "insert the matched text" when it
  // stands in a replacement string. Filled in that way, the title would contain its own
  // placeholder instead of the characters the bank expects. The amount is in hundredths, so 2500
  // becomes 25,00 zł.
  await page.route('**/invoices/*/transfer', (route) =>
    route.fulfill({ json: { configured: true, bank_account: '00 1111', title: 'A $& B', amount_due: 2500 } }),
  );
  const { dialog, template, body } = await compose(page);
  await template.selectOption('Płatności · Przypomnienie o płatności');
  await expect(body).toHaveValue(/\{kwota\}[\s\S]*Klub Zielony Latawiec/);
  await expect(dialog.getByText(/^Przed wysłaniem zastąp.*\{kwota\} — kwota do zapłaty/)).toBeVisible();

  await body.fill('Zostało {kwota}, tytuł: {tytul_przelewu}.');
  await dialog.getByLabel('Rachunek, którego dotyczy wiadomość').selectOption({ index: 1 });
  // The \s allows for a non-breaking space between the amount and the currency.
  await expect(body).toHaveValue(/^Zostało 25,00\szł, tytuł: A \$& B\.$/);
  await expect(dialog.getByText(/^Uzupełniono z rachunku/)).toBeVisible();
  await expectAccessible(page);

  // Whoever goes on without the template keeps the text, also one that was changed once more.
  await template.selectOption('');
  await expect(body).toHaveValue(/^Zostało/);
  await template.selectOption('Płatności · Przypomnienie o płatności');
  // The invoice's values have come again.
  await expect(dialog.getByText(/^Uzupełniono z rachunku/)).toBeVisible();
  await body.fill('Zostało niewiele.');
  await template.selectOption('');
  await expect(body).toHaveValue('Zostało niewiele.');
  await template.selectOption('Witamy w grupie');
  await expect(body).toHaveValue(/^Dzień dobry/);
});

test('a reminder that was begun for another child’s debt says nothing of it', async ({ page, signIn }) => {
  await signIn('reception');
  const { dialog, template, body } = await compose(page);
  await template.selectOption('Płatności · Przypomnienie o płatności');
  const invoice = dialog.getByLabel('Rachunek, którego dotyczy wiadomość');
  const debts = await invoice.locator('option').allInnerTexts();
  // The option's text begins with the child's name, so "Ala · 50 zł" gives "Ala".
  const childOf = (debt = '') => debt.split(' · ')[0] ?? '';
  // Finds the first debt after option 1 that belongs to a different child. The data has to hold
  // debts of two children, because findIndex gives -1 otherwise.
  const right = debts.findIndex((debt, place) => place > 1 && childOf(debt) !== childOf(debts[1]));

  await invoice.selectOption({ index: right });
  await expect(body).toHaveValue(new RegExp(childOf(debts[right])));
  // The expected text is taken from the right child's invoice with just the greeting changed. The
  // later route through the wrong child's invoice has to end in exactly the same text.
  const wanted = (await body.inputValue()).replace('Dzień dobry', 'Cześć');
  await invoice.selectOption({ index: 1 });
  await expect(body).toHaveValue(new RegExp(childOf(debts[1])));
  await body.press('Control+Home');
  // One Delete per character removes the eleven of the greeting. Editing by keys leaves the rest
  // of the text in place, unlike fill, which replaces the whole value at once.
  for (const _ of 'Dzień dobry') await body.press('Delete');
  await body.pressSequentially('Cześć');
  await invoice.selectOption({ index: right });
  await expect(body).toHaveValue(wanted);
  await expect(dialog.getByText(/^W treści nadal są dane/)).toBeHidden();

  // The amount is now written in words by hand. Changing the invoice must still swap the child's
  // name, but leave those words alone.
  await body.fill(wanted.replace(/\d+,\d\d\szł/, 'sto złotych'));
  await invoice.selectOption({ index: 1 });
  await expect(body).toHaveValue(new RegExp(childOf(debts[1])));
  await expect(body).toHaveValue(/sto złotych/);
});

test('a change of room names no place until the new one is picked', async ({ page, signIn }) => {
  await signIn('reception');
  const { dialog, template, body } = await compose(page);
  await template.selectOption('Zmiany w zajęciach · Zmiana sali');
  const room = dialog.getByLabel('Nowa sala lub miejsce');
  // The room picker is absent until a group has been chosen, so the placeholders for the place and
  // address remain in the text up to that point.
  await expect(room).toHaveCount(0);
  await dialog.getByRole('tab', { name: 'Grupa' }).click();
  await dialog.getByRole('combobox', { name: 'Grupa' }).selectOption({ index: 1 });
  await expect(room).toBeVisible();
  await expect(body).toHaveValue(/\{nowe_miejsce\}, \{adres\}/);
  await room.selectOption({ index: 1 });
  await expect(body).toHaveValue(/Dojazd: https:/);
  await expect(body).not.toHaveValue(/\{nowe_miejsce\}/);
});
