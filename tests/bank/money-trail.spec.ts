/*
 * Follows one charge through the whole program with two people signed in: the office creates a
 * tariff for one child and issues the charge, the parent copies the transfer details, and the
 * office imports a statement made of them and settles it. The steps depend on one another, since
 * the title and amount read from the parent's clipboard become the bank line that has to match.
 * The tariff's name is what finds the charge again on the family's page.
 */
import { expect, test } from '../support/app';
import { transferOf, uploadTransfers } from './statement';

const tariff = 'Kostium na pokaz';

test("the money goes from a tariff through the month's run and the family's page to a settled transfer", async ({
  page,
  context,
  signIn,
  secondPerson,
}) => {
  // Triples the time limit for this long path.
  test.slow();
  await signIn('parent');
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const office = await secondPerson('owner');
  await office.goto('/panel/cennik');
  await office.getByRole('button', { name: 'Nowa taryfa' }).click();
  const editor = office.getByRole('dialog');
  await editor.getByLabel('Nazwa taryfy').fill(tariff);
  const dance = editor.getByRole('option', { name: 'Taniec współczesny' });
  // The option is found by its visible name but chosen by its value attribute.
  await editor.getByLabel('Grupa zajęć').selectOption(await dance.getAttribute('value'));
  await editor.getByRole('textbox', { name: 'Kwota miesięczna' }).fill('87,65');
  await editor.getByLabel('Wybranych uczestników').check();
  await editor.getByRole('checkbox', { name: 'Zuzanna Wójcicka' }).check();
  await editor.getByRole('button', { name: 'Dodaj taryfę' }).click();
  await expect(editor).toBeHidden();

  await office.getByRole('tab', { name: 'Wystaw należności' }).click();
  await office.getByText('Wszystkie aktywne taryfy').click();
  await office.getByRole('checkbox', { name: tariff }).check();
  // Closes the list of tariffs. With one tariff and one child ticked, exactly one charge is left
  // to issue.
  await office.keyboard.press('Escape');
  await expect(office.getByRole('tab', { name: 'Do wystawienia 1', exact: true })).toBeVisible();
  await office.getByRole('button', { name: 'Wystaw należności' }).click();
  await office.getByRole('button', { name: 'Wystaw 1 należność' }).click();
  await expect(office.getByText('Wszystko wystawione')).toBeVisible();

  // By the day of the month it is the family's nearest payment, or one of the others.
  await page.goto('/panel/platnosci');
  const nearest = page.getByRole('region', { name: 'Najbliższa płatność' });
  const others = page.getByRole('region', { name: 'Pozostałe do zapłaty' }).getByRole('article');
  // One locator covers both places and is looked up again at each use, so it also serves after the
  // reload.
  const due = nearest.or(others).filter({ hasText: tariff });
  await due.getByRole('button', { name: /^(Dane do przelewu|Wolę zwykły przelew)/ }).click();
  const copy = async (label: string) => {
    const button = page.getByRole('button', { name: `Kopiuj: ${label}` });
    await button.click();
    // The clipboard is read only once the button reports the copy; otherwise it could still hold
    // the previous text.
    await expect(button).toHaveText('Skopiowano');
    return page.evaluate(() => navigator.clipboard.readText());
  };
  const title = await copy('Tytuł przelewu');
  const amount = await copy('Kwota');
  expect(amount).toBe('87,65');

  await office.goto('/panel/wyciagi');
  await uploadTransfers(office, [['Agata Wójcicka', title, amount]]);
  const transfer = transferOf(office, 'Agata Wójcicka');
  await expect(transfer).toContainText('Pewne dopasowanie');
  await transfer.getByRole('button', { name: 'Rozlicz przelew' }).click();
  await office.getByRole('button', { name: 'Rozlicz wpłaty' }).click();
  await expect(office.getByText('Rozliczono 1 przelew')).toBeVisible();

  await page.reload();
  // Waits until the page has loaded; on a page still empty the next check would pass at once.
  await expect(nearest).toBeVisible();
  await expect(due).toBeHidden();
  await page.getByRole('button', { name: 'Cała historia' }).click();
  await expect(page.getByRole('article').filter({ hasText: tariff })).toContainText('Opłacone');
});
