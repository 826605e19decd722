/*
 * Exercises the list of questions and answers that the office edits and parents read. Two sessions
 * are open at once where one person's change has to reach another or collide with it. The row
 * locators take the page as an argument, so the same lookup serves both sessions. Messages are
 * awaited after a write, which makes sure it is finished before the other person acts.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';

const row = (page: Page, name: string) => page.getByRole('article', { name });
const shownInApp = (page: Page, name: string) => row(page, name).getByRole('switch', { name: 'Widoczne w aplikacji' });

test('the owner adds a question, a parent reads it, and archiving takes it away', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  await page.goto('/panel/pomoc?widok=faq');
  await page.getByRole('button', { name: 'Dodaj pytanie' }).click();
  // The locator finds whichever dialog is open, so it serves the editor here and the archive
  // question at the end.
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Pytanie (polski)').fill('Czy jest parking?');
  await dialog.getByLabel('Odpowiedź (polski)').fill('Tak, na dziedzińcu.');
  const inApp = dialog.getByRole('switch', { name: /^Widoczne/ });
  const onSite = dialog.getByRole('switch', { name: /^Na stronie/ });
  // The two switches depend on each other: hiding the question in the app also takes it off the
  // site, and putting it on the site shows it in the app again.
  await onSite.check();
  await inApp.uncheck();
  await expect(onSite).not.toBeChecked();
  await onSite.check();
  await expect(inApp).toBeChecked();
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Zapisz' }).click();
  await expect(row(page, 'Czy jest parking?')).toContainText('Własne pytanie');
  await expectAccessible(page);

  const parent = await secondPerson('parent');
  await parent.goto('/panel/pomoc?widok=faq');
  const search = parent.getByRole('searchbox', { name: 'Szukaj w pytaniach' });
  // The word stands in the answer, not in the question, so answers are searched too. Without its
  // accent it finds nothing, while capitals and outer spaces make no difference.
  await search.fill('dziedzincu');
  await expect(parent.getByText('Brak pasujących pytań')).toBeVisible();
  await search.fill(' DZIEDZIŃCU ');
  await parent.getByText('Czy jest parking?').click();
  await expect(parent.getByText('Tak, na dziedzińcu.')).toBeVisible();
  await expectAccessible(parent);

  // The row and the dialog have a button of the same name. The first opens the question, the
  // second carries it out.
  await row(page, 'Czy jest parking?').getByRole('button', { name: 'Archiwizuj' }).click();
  await dialog.getByRole('button', { name: 'Archiwizuj' }).click();
  await expect(dialog).toBeHidden();
  await expect(row(page, 'Czy jest parking?')).toBeHidden();
});

test('a conflict reloads the list but keeps what was typed in the editor', async ({ page, signIn, secondPerson }) => {
  await signIn('manager');
  const owner = await secondPerson('owner');
  const invoice = 'Czy mogę dostać fakturę?';
  // Both lists must be loaded before the owner's change, or the manager would already hold the new
  // version and no conflict would arise.
  for (const one of [page, owner]) {
    await one.goto('/panel/pomoc?widok=faq');
    await expect(shownInApp(one, invoice)).not.toBeChecked();
  }
  await expect(shownInApp(page, 'Jak mogę zapłacić?')).toBeDisabled();
  await shownInApp(owner, invoice).click();
  await expect(owner.getByText('Pytanie jest widoczne dla rodziców.')).toBeVisible();

  await row(page, invoice).getByRole('button', { name: 'Edytuj' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Odpowiedź (polski)').fill('Tak, w recepcji.');
  await expect(dialog.getByText(/^Zmieniłeś tekst polski/)).toBeVisible();
  // The manager saves from the row loaded earlier, so the write is refused. The typed answer must
  // survive that refusal.
  await dialog.getByRole('button', { name: 'Zapisz' }).click();
  await expect(dialog.getByRole('alert')).toContainText('Ktoś w międzyczasie zmienił to pytanie.');
  await expect(dialog.getByLabel('Odpowiedź (polski)')).toHaveValue('Tak, w recepcji.');
  await dialog.getByRole('button', { name: 'Anuluj' }).click();

  // The owner's change shows once the editor is closed, which proves that the list was loaded
  // again behind it.
  await expect(shownInApp(page, invoice)).toBeChecked();

  // The same collision once more, now on the switch in the list. The manager still sees it on, so
  // the click asks for off, which is what the owner has just stored. The alert is therefore the
  // proof of the conflict, as the final state alone would not show it.
  await shownInApp(owner, invoice).click();
  await expect(owner.getByText('Pytanie zostało ukryte.')).toBeVisible();
  await shownInApp(page, invoice).click();
  await expect(page.getByRole('alert')).toContainText('Wpis zmienił się w międzyczasie.');
  await expect(shownInApp(page, invoice)).not.toBeChecked();

  await page.getByRole('button', { name: /^Zapisy \d/ }).click();
  await page.getByRole('button', { name: 'Włącz wszystkie w temacie' }).click();
  await expect(page.getByText('Włączono pytania: 2.')).toBeVisible();
  // With nothing left to switch on in the topic, the button goes away.
  await expect(page.getByRole('button', { name: 'Włącz wszystkie w temacie' })).toBeHidden();
});

test('the ready text comes back in the place of an own one only after a question', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/pomoc?widok=faq');
  const question = row(page, 'Czy mogę dostać fakturę?');
  await question.getByRole('button', { name: 'Edytuj' }).click();
  await page.getByLabel('Odpowiedź (polski)').fill('Tak, w recepcji.');
  await page.getByRole('button', { name: 'Zapisz' }).click();
  await expect(question).toContainText('Tak, w recepcji.');

  await question.getByRole('button', { name: 'Przywróć gotowy tekst' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Własna treść zostanie usunięta.');
  await expectAccessible(page);
  // The own answer must still be there while the question is open; it may go only after the second
  // button.
  await expect(question).toContainText('Tak, w recepcji.');
  await dialog.getByRole('button', { name: 'Przywróć gotowy tekst' }).click();
  await expect(page.getByText('Przywrócono gotowy tekst.')).toBeVisible();
  await expect(question).not.toContainText('Tak, w recepcji.');
});
