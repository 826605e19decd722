/*
 * Covers marking attendance from the list to the saved result, first on a phone, where one status
 * button is tapped through its values, then on a desktop, where each status has its own button.
 * The locators at the top are functions of the page and are looked up at each use, so they follow
 * the list as it changes. The last test alters the bootstrap answer on its way to the browser to
 * get children who make up for a missed class, and compares the printed sheet with the page.
 */
import type { Locator, Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';

const path = '/panel/obecnosci';
const rows = (page: Page) => page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
/**
 * The button's accessible name starts with Status:, while its text is the bare label. It belongs
 * to the phone's layout and is hidden on a desktop.
 */
const status = (row: Locator) => row.getByRole('button', { name: /^Status:/ });
const save = (page: Page) => page.getByRole('button', { name: 'Zapisz obecność' });

test.describe('on a phone', () => {
  // tap() needs a context with touch, so the viewport alone would not do.
  test.use({ viewport: screens.phone, hasTouch: true, isMobile: true });

  test.beforeEach(async ({ page, signIn }) => {
    await signIn('instructor');
    await page.goto(path);
  });

  test('the running class is open, is marked by tapping, and is saved whole', async ({ page }) => {
    await expect(page.getByText('Trwa teraz')).toBeVisible();
    await expectAccessible(page);
    const open = rows(page).filter({ hasText: 'Nie oznaczono' });
    // The number is taken before any marking, because the locator behind it matches fewer rows
    // with each mark.
    const count = await open.count();
    expect(count).toBeGreaterThan(1);
    const name = await open.first().locator('b').first().textContent();
    // Found by name from here on: the filter for unmarked rows would pass on to another child
    // after the first tap.
    const first = rows(page).filter({ hasText: String(name) });

    // Goes once round the four statuses and one step further. It stops at Nieobecny, so that the
    // marking of everybody else would show if it overwrote this row.
    for (const label of ['Obecny', 'Nieobecny', 'Spóźniony', 'Usprawiedliwiony', 'Obecny', 'Nieobecny']) {
      await status(first).tap();
      await expect(status(first)).toHaveText(label);
    }
    await page.getByRole('button', { name: 'Oznacz wszystkich jako obecnych' }).tap();
    // With five unmarked at the start, one has been marked by hand and the button has to offer
    // four.
    await page.getByRole('button', { name: `Tylko nieoznaczonych (${count - 1})` }).tap();
    await expect(status(first)).toHaveText('Nieobecny');
    // One reported absence stands there as excused and goes out with the rest.
    await expect(page.getByText('Do zapisania')).toHaveCount(1);
    await save(page).tap();
    // For five unmarked rows the message says six: the five and the reported absence.
    await expect(page.getByText(/^Zapisano obecność: \d+ os/)).toContainText(String(count + 1));

    // After a reload the marks come from the server, so they prove the save and not just the state
    // of the page.
    await page.reload();
    await expect(status(first)).toHaveText('Nieobecny');
    await expect(open).toHaveCount(0);
    await expect(page.locator('[aria-pressed="true"]').getByText('Obecność zapisana')).toBeAttached();
    await expect(save(page)).toBeDisabled();
  });

  test('a held status opens the menu once and stays as it is', async ({ page, context }) => {
    const pill = status(rows(page).nth(3));
    const before = String(await pill.textContent());
    // tap() presses and releases in one go, so a held finger has to be sent as separate touch
    // events through the browser's protocol.
    const touch = await context.newCDPSession(page);
    const menu = page.getByRole('dialog');
    // Scrolled before measuring, because the box is relative to the viewport and a later scroll
    // would make the point miss.
    await pill.evaluate((one) => one.scrollIntoView({ block: 'center' }));
    const box = await pill.boundingBox();
    const point = { x: box!.x + box!.width / 2, y: box!.y + box!.height / 2 };
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] });
    // A timer of the page: the one of the press, which was set earlier, is over before it.
    await page.evaluate(() => new Promise((done) => setTimeout(done, 700)));
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(menu).toBeVisible();
    await expectAccessible(page);
    await menu.getByRole('button', { name: 'Gotowe' }).tap();
    // Gives a second menu the time to open late, which a check right after closing would miss.
    await page.waitForTimeout(700);
    await expect(menu).toHaveCount(0);
    await expect(pill).toHaveText(before);

    // The long press must not leave anything behind that swallows the next ordinary tap.
    await pill.tap();
    await expect(pill).not.toHaveText(before);
    await expect(menu).toHaveCount(0);
  });

  test('rows keep their height and place while they are marked', async ({ page }) => {
    const heights = () => rows(page).evaluateAll((all) => all.map((row) => row.getBoundingClientRect().height));
    // evaluateAll does not wait for elements, so without this the heights could be an empty list
    // both times.
    await expect(rows(page)).not.toHaveCount(0);
    const before = await heights();
    // Three marks and the one reported absence make the four that the counter shows.
    for (const index of [0, 2, 3]) await status(rows(page).nth(index)).tap();
    // With the reported absence, which goes out with the rest.
    await expect(page.getByText('Niezapisane: 4')).toBeVisible();
    await expect(save(page)).toHaveAccessibleDescription('Niezapisane zmiany: 4');
    expect(await heights()).toEqual(before);
  });
});

test.describe('on a desktop', () => {
  test.use({ viewport: screens.desktop });

  test('five buttons stand in place of the tapping, and notes need a status first', async ({ page, signIn }) => {
    await signIn('reception');
    await page.goto(path);
    const row = rows(page)
      .filter({ hasNot: page.locator('[aria-pressed="true"]') })
      .first();
    // The name is kept because the filter above lets the row go as soon as it has a pressed
    // button.
    const name = String(await row.locator('b').first().textContent());
    await expect(status(row)).toBeHidden();
    await expectAccessible(page);

    await page.getByRole('tab', { name: 'Notatki' }).click();
    await page.getByLabel('Dodaj notatkę dla').selectOption({ label: name });
    const menu = page.getByRole('dialog', { name });
    await expect(menu.getByText('Notatkę dodasz po wybraniu statusu.')).toBeVisible();
    // Choosing a status here turns the hint into the note field and puts the focus there, so the
    // typing below needs no click.
    await menu.getByRole('button', { name: 'Odrabia' }).click();
    await expect(menu.getByLabel('Notatka do obecności')).toBeFocused();
    await page.keyboard.type('  Z grupy wtorkowej ');
    await page.keyboard.press('Escape');
    await expectAccessible(page);
    await save(page).click();
    await expect(page.getByText(/^Zapisano obecność/)).toBeVisible();
    await expect(page.getByRole('region', { name: 'Zapisywanie obecności' })).toBeFocused();

    await page.getByRole('tab', { name: 'Obecność' }).click();
    const marked = rows(page).filter({ hasText: name });
    await expect(marked.getByRole('button', { name: 'Odrabia' })).toHaveAttribute('aria-pressed', 'true');
    await marked.getByRole('button', { name: `Więcej opcji: ${name}` }).click();
    await expect(menu.getByText('Z grupy wtorkowej', { exact: true })).toBeVisible();
  });

  test('on paper stands the sheet alone, with what the list shows', async ({ page, signIn }) => {
    await signIn('instructor');
    await page.route('**/api/v1/bootstrap', async (route) => {
      const response = await route.fetch();
      const data: BootstrapData = await response.json();
      // The groups a participant is enrolled in, or an empty list if the answer has no
      // enrollments.
      const groupsOf = (id: string) =>
        data.enrollments?.filter(({ participant_id }) => participant_id === id).map(({ group_id }) => group_id) ?? [];
      // In each class one child from another group makes up for a missed one.
      for (const { id, group_id } of data.occurrences ?? []) {
        // Takes the first participant who is not enrolled in the group of the class. The test
        // relies on there being one and throws otherwise.
        const { id: participant_id } = data.participants!.find((one) => !groupsOf(one.id).includes(group_id))!;
        data.attendance?.push({ occurrence_id: id, participant_id, status: 'makeup', version: 1 });
      }
      await route.fulfill({ response, json: data });
    });
    await page.goto(path);
    await expect(page.getByRole('heading', { name: 'Odrabiają' })).toBeVisible();
    // Children who make up for a class are outside the group too, yet they must not be announced
    // as strangers to it.
    await expect(page.getByText('Spoza aktualnego składu grupy')).toHaveCount(0);
    // Left unsaved on purpose, so that the sheet has a change to warn about.
    await rows(page).first().getByRole('button', { name: 'Spóźniony' }).click();
    await page
      .getByRole('button', { name: /^Więcej opcji/ })
      .first()
      .click();
    await page.emulateMedia({ media: 'print' });
    const sheet = page.locator('.ova-print');
    await expect(sheet).toContainText('Lista zawiera niezapisane zmiany.');
    await expect(sheet.locator('tbody tr').first()).toContainText('Spóźniony');
    await expect(sheet.locator('tbody tr').last()).toContainText('Odrabia');
    // innerText leaves out what is not rendered, so equal texts mean that nothing beside the sheet
    // is printed.
    expect(await page.locator('.app-shell').innerText()).toBe(await sheet.innerText());
  });
});
