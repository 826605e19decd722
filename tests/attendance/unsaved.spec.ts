/*
 * Browser tests of what becomes of unsaved attendance marks when the user leaves the list or its
 * data changes underneath. Before each test the instructor signs in, opens the list and presses
 * "Spóźniony" in the first row, so a test starts with one mark waiting; the (1) in the restore
 * messages counts it. The tests then go away by a link, a history call, the select, a refresh or
 * an expired session, and read aria-pressed on that same button to see whether the mark is still
 * there. The last tests let a second tab or a second person save first, so that the save meets a
 * conflict.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, screens, test } from '../support/app';

const path = '/panel/obecnosci';
const rows = (page: Page) => page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
/**
 * Locators are resolved anew at each use, so the same call still finds the button after a
 * navigation or a redraw. The index counts from zero.
 */
const lateIn = (page: Page, index: number) => rows(page).nth(index).getByRole('button', { name: 'Spóźniony' });
const question = (page: Page) => page.getByRole('dialog', { name: 'Niezapisane zmiany' });

test.use({ viewport: screens.desktop });

test.beforeEach(async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto(path);
  await lateIn(page, 0).click();
});

test('a link asks first, and leads on once the marks are saved', async ({ page }) => {
  const link = page.getByRole('link', { name: 'Moje konto' });
  await link.click();
  // Staying has to keep both the address and the mark. The link is clicked again afterwards, which
  // shows that one refusal does not switch the question off.
  await question(page).getByRole('button', { name: 'Zostań na liście' }).click();
  await expect(page).toHaveURL(path);
  await expect(lateIn(page, 0)).toHaveAttribute('aria-pressed', 'true');

  await link.click();
  await question(page).getByRole('button', { name: 'Zapisz i wyjdź' }).click();
  await expect(page).toHaveURL('/panel/konto');
  await page.goBack();
  // A pressed button alone could also be a restored draft; only together with the missing
  // "Niezapisane" label does it show that the mark was saved.
  await expect(lateIn(page, 0)).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByText('Niezapisane', { exact: true })).toHaveCount(0);
});

test('another class asks first, whether a chip, the address or the select names it', async ({ page }) => {
  const select = page.getByLabel('Wybierz inne zajęcia');
  // The select's value is the occurrence id, so it serves below both as an option to choose and as
  // the value in the address.
  const first = await select.inputValue();
  const chips = page.getByRole('list', { name: 'Dzisiejsze i ostatnie zajęcia' });
  await chips.getByRole('button', { pressed: false }).first().click();
  await question(page).getByRole('button', { name: 'Porzuć zmiany' }).click();
  await expect(select).not.toHaveValue(first);
  const second = await select.inputValue();

  // The first mark was dropped with "Porzuć zmiany". Without a new one in the second class there
  // would be nothing to ask about.
  await lateIn(page, 0).click();
  // pushState changes the address without loading the document, so the running app itself has to
  // notice the new id, ask, and put the second id back when the user stays. page.goto would load
  // the page afresh instead.
  await page.evaluate((id) => history.pushState(null, '', `?occurrence=${id}`), first);
  await question(page).getByRole('button', { name: 'Zostań na liście' }).click();
  await expect(page).toHaveURL(`${path}?occurrence=${second}`);

  await select.selectOption(first);
  await question(page).getByRole('button', { name: 'Zostań na liście' }).click();
  await expect(select).toHaveValue(second);
  await select.selectOption(first);
  await question(page).getByRole('button', { name: 'Zapisz i przejdź' }).click();
  await expect(page).toHaveURL(`${path}?occurrence=${first}`);
  await expect(page.getByText('Niezapisane', { exact: true })).toHaveCount(0);
});

test('the back button asks nothing: the marks wait for the next visit', async ({ page }) => {
  // The same kind of history call, but to another page rather than another class: here the account
  // heading must appear without an answer to any dialog.
  await page.evaluate(() => history.pushState(null, '', '/panel/konto'));
  await expect(page.getByRole('heading', { name: 'Moje konto' }).first()).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Przywrócono niezapisane zmiany (1). Zapisz je lub odrzuć.')).toBeVisible();
  await page.getByRole('button', { name: 'Odrzuć zmiany' }).click();
  // Discarding returns the button to its unpressed state, so what had been restored was only a
  // draft and never reached the saved list.
  await expect(lateIn(page, 0)).toHaveAttribute('aria-pressed', 'false');
});

test('a list that is left as soon as it has opened keeps its marks', async ({ page }) => {
  const leave = () => history.pushState(null, '', '/panel/konto');
  const account = page.getByRole('heading', { name: 'Moje konto' }).first();
  await page.evaluate(leave);
  await expect(account).toBeVisible();
  // All of this runs inside the page because a round trip from the test would be too slow. The
  // observer's callback runs as a microtask right after the first row is inserted, so the list is
  // left before it can settle. The observer must be in place before the pushState that opens the
  // list, and it disconnects first so that it leaves once.
  await page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        new MutationObserver((_, observer) => {
          if (!document.querySelector('.ova-row')) return;
          observer.disconnect();
          history.pushState(null, '', '/panel/konto');
          resolve();
        }).observe(document.body, { childList: true, subtree: true });
        history.pushState(null, '', '/panel/obecnosci');
      }),
  );
  await expect(account).toBeVisible();
  await page.evaluate((to) => history.pushState(null, '', to), path);
  await expect(page.getByText('Przywrócono niezapisane zmiany (1).')).toBeVisible();
});

test('a class that is given to somebody else is missed, and has its marks when it comes back', async ({ page }) => {
  const select = page.getByLabel('Wybierz inne zajęcia');
  const here = await select.inputValue();
  // Answers the next bootstrap reads with real data in which one class belongs to another
  // instructor, then refreshes by the button. The newest route handler runs first and fulfils the
  // request, so a second call replaces the earlier loss and the class lost before comes back.
  const reload = async (lost: string) => {
    await page.route('**/api/v1/bootstrap', async (route) => {
      const response = await route.fetch();
      const data: BootstrapData = await response.json();
      const theirs = data.occurrences?.find(({ id }) => id === lost);
      if (theirs) theirs.instructor_id = 'somebody-else';
      await route.fulfill({ response, json: data });
    });
    await page.getByRole('tab', { name: 'Szybkie akcje' }).click();
    await page.getByRole('button', { name: /^Odśwież dane/ }).click();
  };
  // The second round starts from the marks restored in the first, so the draft has to outlive two
  // losses in a row.
  for (const isExchanged of [false, true]) {
    await reload(here);
    await expect(page.getByText('Nie znaleziono wskazanych zajęć')).toBeVisible();
    await expect(select).not.toHaveValue(here);

    // The class that was opened in its place stays, or goes in the same moment.
    await reload(isExchanged ? await select.inputValue() : '');
    await expect(select).toHaveValue(here);
    await expect(page.getByText('Przywrócono niezapisane zmiany (1).')).toBeVisible();
    await expect(lateIn(page, 0)).toHaveAttribute('aria-pressed', 'true');
  }
});

test('when somebody else was faster, nobody’s work is lost', async ({ page, context }) => {
  // A page of the same context shares its cookies, so this is the same person in a second tab,
  // saving "Nieobecny" while the first tab still holds "Spóźniony".
  const other = await context.newPage();
  await other.goto(path);
  await rows(other).first().getByRole('button', { name: 'Nieobecny' }).click();
  await other.getByRole('button', { name: 'Zapisz obecność' }).click();
  await expect(other.getByText(/^Zapisano obecność/)).toBeVisible();

  const save = page.getByRole('button', { name: 'Zapisz obecność' });
  await save.click();
  await expect(page.getByRole('alert')).toContainText('Ktoś w międzyczasie zmienił tę listę.');
  // The refused save changes nothing. The refresh brings the other status in as a notice beside
  // the own mark, and only after that does the same button save.
  await page.getByRole('button', { name: 'Odśwież dane' }).click();
  await expect(rows(page).first()).toContainText('Ktoś zmienił status na: Nieobecny');
  await expect(lateIn(page, 0)).toHaveAttribute('aria-pressed', 'true');
  await save.click();
  await expect(page.getByText('Zapisano obecność: 1 osoba.')).toBeVisible();
});

test('a colleague’s mark that came with newer data is told of before it is written over', async ({
  page,
  secondPerson,
}) => {
  const desk = await secondPerson('reception');
  const here = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  await desk.goto(`${path}?occurrence=${here}`);
  const save = page.getByRole('button', { name: 'Zapisz obecność' });
  // Two rounds with different statuses: having been told of the first change must not count as
  // consent to write over the second one.
  for (const status of ['Usprawiedliwiony', 'Nieobecny']) {
    await rows(desk).first().getByRole('button', { name: status }).click();
    await desk.getByRole('button', { name: 'Zapisz obecność' }).click();
    await expect(desk.getByText(/^Zapisano obecność/)).toBeVisible();
    await page.getByRole('tab', { name: 'Szybkie akcje' }).click();
    await page.getByRole('button', { name: /^Odśwież dane Pobierz/ }).click();
    await page.getByRole('tab', { name: /^Obecność/ }).click();
    await expect(rows(page).first()).toContainText(`Ktoś zmienił status na: ${status}`);
    // Scrolls the first row away where the list is long enough, so that the refused save has to
    // bring the row in conflict back into full view.
    await rows(page).last().scrollIntoViewIfNeeded();
    await save.click();
    await expect(page.getByRole('alert')).toContainText('Ktoś w międzyczasie zmienił tę listę.');
    await expect(rows(page).first()).toBeInViewport({ ratio: 1 });
  }
  // Nothing has changed since the last warning, so this time the save goes through.
  await save.click();
  await expect(page.getByText('Zapisano obecność: 1 osoba.')).toBeVisible();
});

test('a session that ends while the list is saved takes no marks with it', async ({ page, context }) => {
  const trouble = { path: '/attendance', status: 401, code: 'SESSION_EXPIRED', message: 'Sesja wygasła.' };
  // Asks the sample server to answer the attendance request with 401. The save then ends at the
  // sign-in form, which the next steps fill in.
  await context.request.post('/api/v1/sample/arrange', { data: trouble });
  await page.getByRole('button', { name: 'Zapisz obecność' }).click();
  await page.getByLabel('E-mail').fill('instructor@przyklad.test');
  await page.getByLabel('Hasło', { exact: true }).fill('orvano-przyklad');
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await page.getByRole('link', { name: 'Obecności' }).first().click();
  await expect(page.getByText('Przywrócono niezapisane zmiany (1).')).toBeVisible();
  await expect(lateIn(page, 0)).toHaveAttribute('aria-pressed', 'true');
});
