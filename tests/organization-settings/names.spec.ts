/*
 * Runs one scenario over five fields whose stored value has a fixed spelling, and checks that the
 * field leaves the letters alone while the result is normalised. Each row gives the field, its
 * page, an optional button and name field to fill first, and the text that proves the save. The
 * word is first composed as on a phone and then extended by ordinary keys.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../support/app';

/** As a phone's keyboard does it: the word stays in hand, and is put in anew with each letter. */
async function compose(page: Page, word: string) {
  const keyboard = await page.context().newCDPSession(page);
  // For 'Anna' the composition is replaced by A, An, Ann and Anna in turn, with the caret at its
  // end. The insertText call after the loop commits the word.
  for (let end = 1; end <= word.length; end++) {
    await keyboard.send('Input.imeSetComposition', {
      text: word.slice(0, end),
      selectionStart: end,
      selectionEnd: end,
    });
  }
  await keyboard.send('Input.insertText', { text: word });
}

for (const [label, section, opener, name, saved] of [
  ['Nowy alias', 'konto', '', '', 'Dodajesz alias mojaanna.'],
  ['Końcówka adresu', 'marka', '', '', '/s/mojaanna'],
  ['Nazwa adresowa', 'katalog', 'Nowa kategoria', 'Nazwa kategorii', '/mojaanna'],
  ['Alias skrótu', 'ai', 'Nowy skrót', 'Nazwa skrótu', '/mojaanna'],
  ['Kod', 'cennik?zakladka=rabaty', 'Nowy kod', 'Nazwa', 'MOJAANNA'],
] as const) {
  test(`"${label}" keeps its letters while they are typed, and is sent as it must be written`, async ({
    page,
    signIn,
  }) => {
    await signIn('owner');
    await page.goto(`/panel/${section}`);
    if (opener) await page.getByRole('button', { name: opener, exact: true }).click();
    if (name) await page.getByLabel(name, { exact: true }).fill('Moja Anna');
    const field = page.getByLabel(label, { exact: true });
    await field.clear();
    await compose(page, 'Anna');
    await expect(field).toHaveValue('Anna');
    // Typing at the start shows that the caret holds: a field that rewrote its value could throw
    // it to the end between letters.
    await field.press('Home');
    await page.keyboard.type('Moja');
    await expect(field).toHaveValue('MojaAnna');
    await field.press('Enter');
    // Prices go out only by their button.
    if (section.startsWith('cennik')) await page.getByRole('button', { name: 'Dodaj · Wszystkie taryfy' }).click();
    // The text may occur more than once on the page, and a plain locator would then fail, so the
    // last match is taken.
    await expect(page.getByText(saved).last()).toBeVisible();
  });
}
