/*
 * Checks that marks hold on a slow or broken line when answers come late, get lost or arrive out
 * of order. The helpers work on the first child of the running class: mark presses a status and
 * saves, expectStatus reads which button is pressed. The tests hold back writes or loaded data, do
 * something else meanwhile such as leaving, signing out, correcting or switching class, and then
 * let the held request go. The last ones bring in the reception, whose saved status must be told
 * before it is replaced.
 */
import type { Page } from '@playwright/test';
import { expect, screens, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

const rows = (page: Page) => page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
const firstRow = (page: Page) => rows(page).first();
const status = (page: Page, name: string) => firstRow(page).getByRole('button', { name, exact: true });
/**
 * Matches by the beginning of the label, so the button is found even if the words after it change.
 * The last match is taken in case several buttons begin like this.
 */
const save = (page: Page) => page.getByRole('button', { name: /^Zapis/ }).last();
const saved = (page: Page) => page.getByText(/^Zapisano obecność/);

/** Marks the first child of the running class. */
async function mark(page: Page, name: string) {
  await status(page, name).click();
  await save(page).click();
}

const expectStatus = (page: Page, name: string) => expect(status(page, name)).toHaveAttribute('aria-pressed', 'true');

/**
 * Reloads the data from inside the app without a page load, so unsaved marks and running requests
 * stay alive. It ends on the attendance tab, where the other helpers find their rows.
 */
async function refresh(page: Page) {
  await page.getByRole('tab', { name: 'Szybkie akcje' }).click();
  await page.getByRole('button', { name: /^Odśwież dane/ }).click();
  await page.getByRole('tab', { name: /^Obecność/ }).click();
}

test.use({ viewport: screens.desktop });

test.beforeEach(async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  await expect(firstRow(page)).toBeVisible();
});

test('a saved mark outlasts older answers, and can be corrected meanwhile', async ({ page }) => {
  // Each entry delivers one answer that was fetched earlier. The content is fixed at the time of
  // the request, so a late delivery brings old data.
  const answers: (() => Promise<void>)[] = [];
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    answers.push(() => route.fulfill({ response }));
  });
  await refresh(page);
  // Makes sure that the first answer was fetched before the mark is saved. Otherwise it could
  // already contain Spóźniony and would prove nothing.
  await expect.poll(() => answers.length).toBe(1);
  await mark(page, 'Spóźniony');
  await expect(saved(page)).toBeVisible();

  const arrived = page.waitForResponse('**/api/v1/bootstrap');
  // Delivers data from before the mark. The page must keep Spóźniony and ask once more, which
  // becomes the second entry.
  await answers[0]?.();
  await (await arrived).finished();
  // The next answer knows of the first mark alone.
  await expect.poll(() => answers.length).toBe(2);
  await mark(page, 'Odrabia');
  await expect(saved(page)).toBeVisible();
  await answers[1]?.();
  // A third request shows that the second answer has been dealt with, so the status below is
  // checked after the old data had its chance to undo it.
  await expect.poll(() => answers.length).toBe(3);
  await expectStatus(page, 'Odrabia');
});

test('whoever leaves a list that is being saved is not held up, and undoes no later change', async ({
  page,
  context,
}) => {
  const release = await holdWrites(page, '/attendance');
  await mark(page, 'Spóźniony');
  await page.getByRole('link', { name: 'Moje konto' }).click();
  await expect(page).toHaveURL('/panel/konto');
  // Comes back while the save is still held. The mark is offered as one restored, unsaved change,
  // since the server has not confirmed it yet.
  await page.goBack();
  await expect(page.getByText('Przywrócono niezapisane zmiany (1).')).toBeVisible();
  release();
  // Once the held save gets through, the notice of restored changes must go away by itself, with
  // the mark still in place.
  await expect(page.getByText('Przywrócono')).toBeHidden();
  await expectStatus(page, 'Spóźniony');

  const colleague = await context.newPage();
  await colleague.goto('/panel/obecnosci');
  // Another page changes the same child after the held save is done. If the first page still kept
  // its Spóźniony as unsaved, the refresh below would show that instead of Nieobecny.
  await mark(colleague, 'Nieobecny');
  await expect(saved(colleague)).toBeVisible();
  await refresh(page);
  await expectStatus(page, 'Nieobecny');
  await expect(page.getByText('Niezapisane', { exact: true })).toHaveCount(0);
});

test('signing out waits for a list that is being saved elsewhere', async ({ page }) => {
  const release = await holdWrites(page, '/attendance');
  await mark(page, 'Spóźniony');
  await page.getByRole('link', { name: 'Moje konto' }).click();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();
  // The question appears because a save is still running. The test does not answer it: as soon as
  // the write is released, signing out has to carry on to the login page.
  await expect(page.getByRole('dialog', { name: 'Opuścić formularz?' })).toBeVisible();
  await expect(page).toHaveURL('/panel/konto');
  release();
  await expect(page).toHaveURL('/logowanie');
});

test('marks whose save fails after another class was opened are found again', async ({ page }) => {
  await arrange(page, { path: '/attendance', status: 500, message: 'Awaria próbna.' });
  // Holding the write gives time to open another class, so the failure arrives when the list it
  // belongs to is no longer on the screen.
  const release = await holdWrites(page, '/attendance');
  await mark(page, 'Spóźniony');
  const classes = page.getByLabel('Wybierz inne zajęcia');
  const here = await classes.inputValue();
  const chips = page.getByRole('list', { name: 'Dzisiejsze i ostatnie zajęcia' });
  await chips.getByRole('button', { pressed: false }).first().click();
  await expect(classes).not.toHaveValue(here);
  release();
  await expect(page.getByText('Awaria próbna.').first()).toBeVisible();
  // Going back to the first class must bring the failed mark with it, counted as one unsaved
  // change.
  await classes.selectOption(here);
  await expect(page.getByText('Przywrócono niezapisane zmiany (1).')).toBeVisible();
  await expectStatus(page, 'Spóźniony');
});

test('whoever takes back a mark whose answer was lost has the earlier one saved again', async ({ page }) => {
  await mark(page, 'Spóźniony');
  await expect(saved(page)).toBeVisible();
  await arrange(page, { path: '/attendance', lose: true });
  await mark(page, 'Nieobecny');
  await expect(page.getByRole('alert')).toBeVisible();
  // Spóźniony is the last status that the page knows to be saved, but the server may have taken
  // Nieobecny by now. It therefore has to be sent again and not be skipped as unchanged.
  await mark(page, 'Spóźniony');
  await expect(saved(page)).toBeVisible();
  // After the reload the status comes from the server, which proves that the second Spóźniony
  // really arrived.
  await page.reload();
  await expectStatus(page, 'Spóźniony');
});

test('whoever gives up a mark whose answer was lost sees what the server has', async ({ page }) => {
  await mark(page, 'Spóźniony');
  await expect(saved(page)).toBeVisible();
  await arrange(page, { path: '/attendance', lose: true });
  await mark(page, 'Nieobecny');
  await expect(page.getByRole('alert')).toBeVisible();
  // Has to be registered before the click, because Playwright dismisses a browser dialog that
  // nobody listens for.
  page.once('dialog', (question) => question.accept());
  await page.getByRole('tab', { name: 'Szybkie akcje' }).click();
  await page.getByRole('button', { name: /^Cofnij niezapisane/ }).click();
  await page.getByRole('tab', { name: /^Obecność/ }).click();
  // The save had reached the server and its answer alone was lost. Giving up the change therefore
  // leads to Nieobecny, not back to the Spóźniony known before.
  await expectStatus(page, 'Nieobecny');
});

/** The reception at the list that is open here; the function excuses the first child there. */
async function openDesk(page: Page, secondPerson: (role: 'reception') => Promise<Page>) {
  const desk = await secondPerson('reception');
  const here = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  // Returns a function so that the test can choose when the desk acts. The class is read
  // beforehand, and the desk's page loads the list anew at each call, so its own save is not
  // outdated.
  return async () => {
    await desk.goto(`/panel/obecnosci?occurrence=${here}`);
    await mark(desk, 'Usprawiedliwiony');
    await expect(saved(desk)).toBeVisible();
  };
}

for (const failure of ['without a network', 'on a dead line', 'for what the desk has said']) {
  test(`a mark whose save failed ${failure}, and which was taken back, does not vanish in silence`, async ({
    page,
    secondPerson,
  }) => {
    await mark(page, 'Spóźniony');
    await expect(saved(page)).toBeVisible();
    const excuse = await openDesk(page, secondPerson);
    // In this case the desk speaks first and causes the failure itself. In the other two the line
    // fails first, and the desk saves after the mark was taken back.
    if (failure.endsWith('said')) await excuse();
    if (failure.endsWith('network')) await page.context().setOffline(true);
    if (failure.endsWith('line')) await page.route('**/api/v1/attendance', (route) => route.abort(), { times: 1 });
    // Another child's mark, which the server then lacks, tells that the list has never arrived.
    await rows(page).nth(1).getByRole('button', { name: 'Obecny', exact: true }).click();
    await mark(page, 'Nieobecny');
    await expect(page.getByRole('alert')).toBeVisible();
    // Returns to the status that was saved first. The row now looks unchanged, yet the server
    // holds the desk's Usprawiedliwiony, so dropping the row quietly would hide a difference.
    await status(page, 'Spóźniony').click();
    if (!failure.endsWith('said')) await excuse();
    // Needed for the case without a network, and without effect in the other two, where the
    // browser was not offline.
    await page.context().setOffline(false);

    await save(page).click();
    await expect(page.getByRole('alert')).toContainText('Ktoś w międzyczasie zmienił tę listę.');
    await page.getByRole('button', { name: 'Odśwież dane' }).click();
    await expect(firstRow(page)).toContainText('Ktoś zmienił status na: Usprawiedliwiony');
    // The instructor's choice stays selected beside the message, so nothing is decided until they
    // save again.
    await expectStatus(page, 'Spóźniony');
  });
}

test('whoever gives up a refused mark leaves the word of the desk', async ({ page, secondPerson }) => {
  await mark(page, 'Spóźniony');
  await expect(saved(page)).toBeVisible();
  // The first call opens the desk, the second runs the function it returns, so the excuse is saved
  // before the instructor's next mark.
  await (await openDesk(page, secondPerson))();
  await mark(page, 'Nieobecny');
  await expect(page.getByRole('alert')).toContainText('Ktoś w międzyczasie zmienił tę listę.');
  await firstRow(page)
    .getByRole('button', { name: /^Więcej opcji/ })
    .click();
  // Here the change is given up through the menu and not by choosing the old status again. The row
  // then has nothing of its own to defend, so the refresh may show the desk's status without a
  // conflict.
  await page.getByRole('button', { name: 'Przywróć zapisany stan' }).click();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Odśwież dane' }).click();
  await expectStatus(page, 'Usprawiedliwiony');
  await expect(firstRow(page)).not.toContainText('Niezapisane');
});
