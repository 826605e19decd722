/*
 * Follows an unsaved mark and note when the child, or the whole class, leaves the instructor's
 * list before the save. beginNote makes the mark, and change swaps the data that the page gets on
 * its next read and sets that read off, which move uses to take a child out or bring one back. The
 * server's own records are not touched by this, so a later change can restore them. Throughout,
 * what was typed has to stay visible until it is given up, and has to return to its place if the
 * child or class comes back.
 */
import type { Page } from '@playwright/test';
import { type BootstrapData, occurrencePhase } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';

const path = '/panel/obecnosci';
const rows = (page: Page) => page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
const chips = (page: Page) => page.getByRole('list', { name: 'Dzisiejsze i ostatnie zajęcia' }).getByRole('button');
const notice = (page: Page) => page.getByText('Obecność nie została zapisana. Spoza aktualnego składu grupy:');
const save = (page: Page) => page.getByRole('button', { name: 'Zapisz obecność' });

/** The desk changes something, and newer data come. */
async function change(page: Page, by: (data: BootstrapData) => void) {
  // Takes the earlier alteration off first, so each change starts from the server's data. That is
  // why a change that does nothing brings back what an earlier one removed.
  await page.unroute('**/api/v1/bootstrap');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    by(data);
    await route.fulfill({ response, json: data });
  });
  // Set up before the event, or a quick answer could be missed. It settles when the answer
  // arrives, not when the page has drawn it, so callers go on with checks that retry.
  const loaded = page.waitForResponse('**/api/v1/bootstrap');
  await page.evaluate(() => window.dispatchEvent(new CustomEvent('orva-outdated')));
  await loaded;
}

/** A child goes to another instructor's group, or nobody does after all. */
const move = (page: Page, name?: string) =>
  change(page, (data) => {
    // Without a name nobody matches and the id is undefined, so both filters keep everything and
    // the child is back.
    const id = data.participants?.find((one) => one.name === name)?.id;
    data.participants = data.participants?.filter((one) => one.id !== id);
    data.enrollments = data.enrollments?.filter(({ participant_id }) => participant_id !== id);
  });

test.use({ viewport: screens.desktop });

/** An unmarked child, marked as late and noted, with the field still open. */
async function beginNote(page: Page) {
  const row = rows(page)
    .filter({ hasNot: page.locator('[aria-pressed="true"]') })
    .first();
  const name = String(await row.locator('.ova-who b').textContent());
  // Looked up by name, since the row no longer counts as unmarked after the next click.
  const child = rows(page).filter({ hasText: name });
  await child.getByRole('button', { name: 'Spóźniony' }).click();
  await child.getByRole('button', { name: /^Więcej opcji/ }).click();
  await page.getByRole('button', { name: 'Dodaj notatkę' }).click();
  const field = page.getByLabel('Notatka do obecności');
  // Types key by key and leaves the focus in the field, so the note is still being written when
  // the test goes on.
  await field.pressSequentially('Uderzył się');
  return { name, child, field };
}

test.beforeEach(async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto(path);
});

test('what was noted of a child who is moved to another group before the save is told until it is given up', async ({
  page,
}) => {
  const { name, field } = await beginNote(page);
  await move(page, name);
  // The notice repeats the status and the note, as the child's row is no longer there to show
  // them.
  await expect(notice(page)).toContainText(`${name}: Spóźniony · Uderzył się`);
  // The hand has not looked up yet: what it types on goes to nobody else.
  await page.keyboard.type(' w  x');
  await page.keyboard.press('Enter');
  // The keys went to the focused field, which keeps its text but takes no more: neither the
  // letters nor Enter change it.
  await expect(field).toHaveValue('Uderzył się');
  await expect(field).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  // The row that opened the menu is gone, so the focus goes to the panel of the list. The space
  // typed there must not mark another child.
  await expect(page.getByRole('tabpanel')).toBeFocused();
  await page.keyboard.type(' ');
  await expect(page.getByText('Niezapisane', { exact: true })).toHaveCount(0);

  // Another child is marked and saved to show that a successful save does not clear the notice
  // about the one who left.
  const unmarked = rows(page).filter({ hasNot: page.locator('[aria-pressed="true"]') });
  await unmarked.first().getByRole('button', { name: 'Obecny', exact: true }).click();
  await save(page).click();
  await expect(page.getByText(/^Zapisano obecność/)).toBeVisible();
  await expect(notice(page)).toContainText(name);

  // Another class, another section, and marks that are restored there and given up.
  await chips(page).and(page.locator('[aria-pressed="false"]')).first().click();
  await expect(notice(page)).toContainText(name);
  await rows(page).first().getByRole('button', { name: 'Spóźniony' }).click();
  // Changes the section without loading a new document, so what the page holds in memory lives on.
  await page.evaluate(() => history.pushState(null, '', '/panel/konto'));
  await expect(page.getByRole('heading', { name: 'Moje konto' }).first()).toBeVisible();
  await page.goBack();
  // The count is 1, for the mark just made in the other class. The moved child is not part of it,
  // and discarding must leave the notice alone.
  const restored = page.getByText(/^Przywrócono niezapisane zmiany \(1\)/);
  await restored.getByRole('button', { name: 'Odrzuć zmiany' }).click();
  await expect(restored).toHaveCount(0);
  await expect(notice(page)).toContainText(`${name}: Spóźniony · Uderzył się`);

  // Listens before closing, since the question comes during the close. Dismissing it keeps the
  // page open for the steps below.
  const question = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  await (await question).dismiss();
  // A slip beside the row of classes takes no word away.
  const giveUp = notice(page).getByRole('button', { name: `Odrzuć zmiany · ${name}` });
  const asked = page.getByRole('dialog', { name: 'Odrzuć zmiany' });
  await giveUp.click();
  await expect(asked).toContainText(`${name}: Spóźniony · Uderzył się`);
  // Going back must leave the notice as it was; the second round gives the mark up for good.
  await asked.getByRole('button', { name: 'Wróć' }).click();
  await giveUp.click();
  await asked.getByRole('button', { name: 'Odrzuć zmiany' }).click();
  await expect(notice(page)).toHaveCount(0);
});

test('the mark of a child who is moved by mistake comes back with the child', async ({ page }) => {
  const { name, child, field } = await beginNote(page);
  await page.keyboard.press('Escape');
  await move(page, name);
  await expect(notice(page)).toBeVisible();
  // The child returns with the server's data, and the mark moves from the notice back into the
  // row.
  await move(page);
  await expect(notice(page)).toHaveCount(0);
  await expect(child).toContainText('Niezapisane');
  await expect(child.getByRole('button', { name: 'Spóźniony' })).toHaveAttribute('aria-pressed', 'true');
  await child.getByRole('button', { name: /^Więcej opcji/ }).click();
  await page.getByRole('button', { name: 'Edytuj notatkę' }).click();
  // Opening the note again shows that its text has survived the way out and back, and not just the
  // status.
  await expect(field).toHaveValue('Uderzył się');
});

test('what was noted at a class that goes to a substitute is told until it is given up, or until the class comes back', async ({
  page,
}) => {
  const { name, child } = await beginNote(page);
  await page.keyboard.press('Escape');
  const title = String(await page.locator('.ova-head h2').textContent());
  const substitute = (data: BootstrapData) => {
    // Picks the class that is running when the answer arrives. If none is, the id is undefined and
    // the filters remove nothing.
    const gone = data.occurrences?.find((one) => occurrencePhase(one, Date.now()) === 'live')?.id;
    data.occurrences = data.occurrences?.filter(({ id }) => id !== gone);
    // The attendance goes with its class, so the answer holds no marks for a class it does not
    // list.
    data.attendance = data.attendance?.filter(({ occurrence_id }) => occurrence_id !== gone);
  };
  await change(page, substitute);
  const told = page.getByText(`${name}: Spóźniony · Uderzył się`);
  await expect(told).toBeVisible();
  // The class is missing as a whole, so the wording about a child outside the group does not fit
  // and must not appear.
  await expect(page.getByText('Spoza aktualnego składu grupy')).toHaveCount(0);
  await expectAccessible(page);

  // The unaltered answer brings the class back, and the mark returns from the message to the row.
  await change(page, () => {});
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await expect(told).toHaveCount(0);
  await expect(child).toContainText('Niezapisane');

  // Whoever has opened another class meanwhile is still told that nothing is saved.
  await change(page, substitute);
  await chips(page).first().click();
  // The class is back in the data while another one is open, so the mark has no row on the screen
  // and a link has to lead to it.
  await change(page, () => {});
  await page.getByRole('link', { name: 'Otwórz listę obecności' }).click();
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await expect(child).toContainText('Niezapisane');

  await change(page, substitute);
  // With the class gone once more, its mark can be given up from the message, after a question.
  await page.getByRole('button', { name: `Odrzuć zmiany · ${name}` }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Odrzuć zmiany' }).click();
  await expect(told).toHaveCount(0);
});

test('whoever saves the list on signing out is still asked about the child who has left it', async ({ page }) => {
  const { name } = await beginNote(page);
  await page.keyboard.press('Escape');
  await move(page, name);
  await expect(notice(page)).toBeVisible();
  // Gives the list an unsaved change of its own, beside the mark of the child who has left.
  await rows(page).first().getByRole('button', { name: 'Odrabia' }).click();
  await page.locator('.account').click();
  await page.getByRole('button', { name: 'Wyloguj', exact: true }).click();
  // Saving takes care of the list but not of the moved child, so the page asks again instead of
  // signing out.
  await page.getByRole('button', { name: 'Zapisz i wyjdź' }).click();
  await page.getByRole('button', { name: 'Wróć do formularza' }).click();
  await expect(notice(page)).toContainText(name);
  // No row is left unsaved, which shows that the list itself went through before the second
  // question.
  await expect(page.getByText('Niezapisane', { exact: true })).toHaveCount(0);
});

test('the row of classes stays where somebody has moved it when newer data come', async ({ page }) => {
  // Without it the row takes its time.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const row = page.getByRole('list', { name: 'Dzisiejsze i ostatnie zajęcia' });
  const scrolled = () => row.evaluate(({ scrollLeft }) => scrollLeft);
  // The row opens scrolled away from its start, so moving it to 0 below is a change that newer
  // data could undo.
  await expect.poll(scrolled).toBeGreaterThan(0);
  // The wheel acts on what lies under the mouse, so the pointer has to be over the row first.
  await row.hover();
  await page.mouse.wheel(-5000, 0);
  await expect.poll(scrolled).toBe(0);
  const name = String(await rows(page).first().locator('.ova-who b').textContent());
  await move(page, name);
  // Waits until the newer data are drawn. The check of the position after it reads once and would
  // otherwise pass too early.
  await expect(rows(page).filter({ hasText: name })).toHaveCount(0);
  expect(await scrolled()).toBe(0);
  // Choosing the first class and then the last has to scroll the row again: it stays put for new
  // data, not for a choice.
  await chips(page).first().click();
  await chips(page).last().click();
  await expect.poll(scrolled).toBeGreaterThan(0);
});
