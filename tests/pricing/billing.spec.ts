/*
 * Covers issuing a month's charges from the preview, as seen by the person who presses the button.
 * The tests pick tariffs, confirm a run and then follow its result into the notice, the tabs, the
 * history and the payments. Trouble is arranged on chosen requests just before the press that
 * sends them, and a second signed-in person or direct API calls change data behind an open
 * preview. The tests write real charges and tariffs through the server, so their counts depend on
 * the data they start from.
 */
import type { Page } from '@playwright/test';
import { addDays, warsawToday } from '../../src/core/time';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';
import { press } from './steps';

/**
 * Narrows the run to one tariff. The filter is found by the text it shows while nothing is chosen,
 * so this works once per fresh page. Waiting until no checkbox is left makes sure the menu is
 * closed before the next press.
 */
async function openRun(page: Page, tariff: string) {
  await page.goto('/panel/cennik?zakladka=wystaw');
  await page.getByText('Wszystkie aktywne taryfy').click();
  await page.getByRole('checkbox', { name: tariff }).check();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('checkbox')).toHaveCount(0);
}

/**
 * Takes two presses: the first opens the confirmation dialog, the second confirms there. The
 * confirming button carries a count, as in "Wystaw 3 należności", and the pattern stops at the
 * stem so that it fits both the singular and the plural ending.
 */
async function issue(page: Page) {
  await press(page, 'Wystaw należności');
  await press(page, /^Wystaw \d+ należnoś/);
}

test('a lost answer and a second press issue once; a voided charge can be issued again', async ({ page, signIn }) => {
  test.slow();
  await page.setViewportSize(screens.phone);
  await signIn('owner');
  await openRun(page, 'Otwarta pracownia');
  // The request reaches the server and just its answer is dropped, which is why the next press
  // finds the run saved. It has to be set up before the press that sends it.
  await arrange(page, { path: '/tariffs/billing/commit', lose: true });
  await issue(page);
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  await expectAccessible(page);
  // The dialog stayed open after the lost answer, so this repeats the same run. The server must
  // recognise it and report the 3 charges it holds instead of adding 3 more.
  await press(page, /^Wystaw \d+ należnoś/);
  const notice = page.getByRole('tabpanel').getByRole('status');
  await expect(notice).toContainText('To wystawienie zostało już zapisane: 3 należności');
  await expect(page.getByText('Wszystko wystawione')).toBeVisible();

  await page.getByRole('tab', { name: 'Już wystawione 3' }).click();
  await page
    .getByRole('button', { name: /^Anuluj naliczenie: / })
    .first()
    .click();
  // Seven characters as typed but four once the spaces are trimmed, so the minimum of five must be
  // counted on the trimmed text.
  await page.getByLabel('Powód anulowania').fill('  błąd ');
  await press(page, 'Anuluj naliczenie');
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('co najmniej 5 znaków');
  await page.getByLabel('Powód anulowania').fill('Rezygnacja');
  await press(page, 'Anuluj naliczenie');
  await expect(notice).toHaveText('Anulowano naliczenie. Wróci przy następnym wystawieniu za ten miesiąc.');
  // One of the 3 issued charges was voided, so exactly one is waiting to be issued again.
  await expect(page.getByRole('tab', { name: 'Do wystawienia 1' })).toBeVisible();
  await expectAccessible(page);

  // What was issued is no longer true, also after a refusal.
  await page
    .getByRole('button', { name: /^Anuluj naliczenie: / })
    .first()
    .click();
  await page.getByLabel('Powód anulowania').fill('Rezygnacja');
  // A refusal while a payment is under way. The dialog keeps it on show, and going back must find
  // the old notice about the saved run gone.
  await arrange(page, { path: '/tariffs/charges/*', status: 409, message: 'Trwa płatność.' });
  await press(page, 'Anuluj naliczenie');
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Trwa płatność.');
  await press(page, 'Wróć');
  await expect(page.getByText('To wystawienie zostało już zapisane')).toHaveCount(0);

  await issue(page);
  // The notice locator is looked up anew at each use, so the same constant now reads the message
  // of the second run.
  await expect(notice).toContainText('Wystawiono 1 należność (1 dokument)');
  await notice.getByRole('link', { name: 'Przejdź do płatności' }).click();
  await page.getByRole('searchbox', { name: 'Szukaj w sekcji' }).fill('Otwarta pracownia');
  // Three charges from the first run and one issued again add up to four.
  await expect(page.getByRole('article').filter({ hasText: 'Otwarta pracownia' })).toHaveCount(4);
});

test('charges whose answer was lost show in the history and among the payments', async ({ page, signIn }) => {
  await signIn('owner');
  await openRun(page, 'Otwarta pracownia');
  // An outer section that contains the heading would match as well. The innermost one comes last
  // in document order, so last() picks the section of the history itself.
  const history = page
    .locator('section', { has: page.getByRole('heading', { name: 'Historia wystawień' }) })
    .last()
    .getByRole('listitem');
  // count() does not wait, so without a visible first entry the starting number could be read as 0
  // while the list is loading.
  await expect(history.first()).toBeVisible();
  const before = await history.count();
  await arrange(page, { path: '/tariffs/billing/commit', lose: true });
  await issue(page);
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  await press(page, 'Wróć do podglądu');
  await expect(page.getByText('Wszystko wystawione')).toBeVisible();
  // One entry more, although the page was never told that the run succeeded.
  await expect(history).toHaveCount(before + 1);
  await page.getByRole('link', { name: 'Płatności', exact: true }).click();
  await page.getByRole('searchbox', { name: 'Szukaj w sekcji' }).fill('Otwarta pracownia');
  await expect(page.getByRole('article').filter({ hasText: 'Otwarta pracownia' }).first()).toBeVisible();
});

test('a preview that a colleague has outdated is not issued', async ({ page, signIn, secondPerson }) => {
  await signIn('owner');
  await page.goto('/panel/cennik?zakladka=wystaw');
  const table = page.getByRole('table', { name: 'Należności do wystawienia' });
  // The owner's preview must be on screen before the colleague issues, or it would be drawn from
  // the newer data and not be outdated.
  await expect(table).toContainText('Liga międzyszkolna');
  await expectAccessible(page);

  const colleague = await secondPerson('manager');
  await openRun(colleague, 'Liga międzyszkolna');
  await issue(colleague);
  await expect(colleague.getByText('Wszystko wystawione')).toBeVisible();

  // Starting from the end of the table gives the later viewport check a meaning: the alert has to
  // be in sight for somebody who had scrolled down.
  await table.getByRole('row').last().scrollIntoViewIfNeeded();
  await issue(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  // The outdated row disappears before the refresh button is pressed, while the alert stays until
  // that press.
  await expect(table).not.toContainText('Liga międzyszkolna');
  await expect(page.getByRole('alert')).toContainText('Dane zmieniły się od przygotowania podglądu.');
  await expect(page.getByRole('alert')).toBeInViewport();
  await press(page, 'Odśwież podgląd');
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a chosen tariff that a colleague pauses meanwhile can be taken out of the run', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  // The choice is made while the tariff is active; the colleague pauses it afterwards, and the
  // preview learns of it at the refresh.
  await openRun(page, 'Otwarta pracownia');
  const colleague = await secondPerson('manager');
  await colleague.goto('/panel/cennik');
  const card = colleague.getByRole('article').filter({ hasText: 'Otwarta pracownia' });
  await card.getByRole('button', { name: 'Wstrzymaj' }).click();
  await expect(card).toContainText('Wstrzymana');

  await press(page, 'Odśwież podgląd');
  await expect(page.getByText('Nic do wystawienia z wybranych taryf')).toBeVisible();
  await page.getByText('Wybrane taryfy: 1').click();
  // A paused tariff that was chosen stays in the filter with a suffix, so it can be unticked. With
  // nothing chosen the run covers the active tariffs again, which the league's return to the table
  // shows.
  await page.getByRole('checkbox', { name: 'Otwarta pracownia · wstrzymana' }).uncheck();
  await expect(page.getByRole('table', { name: 'Należności do wystawienia' })).toContainText('Liga międzyszkolna');
});

test('without a month the last preview is not issued; a failed one leaves nothing', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/cennik?zakladka=wystaw');
  const issueButton = page.getByRole('button', { name: 'Wystaw należności' });
  const month = page.getByLabel('Miesiąc rozliczenia');
  // No class is planned yet so far ahead.
  await month.fill(addDays(warsawToday(), 120).slice(0, 7));
  await issueButton.click();
  await expect(page.getByRole('dialog')).toContainText(/Bez zaplanowanych zajęć w tym miesiącu: .+ i \d+ więcej/);
  await expectAccessible(page);
  await press(page, 'Wróć do podglądu');
  // Clearing the month leaves the last preview readable but takes away the button to issue it,
  // since there is no month to issue for.
  await month.fill('');
  await expect(page.getByRole('button', { name: 'Odśwież podgląd' })).toBeDisabled();
  await expect(page.getByRole('heading', { name: /^Podgląd należności/ })).toBeVisible();
  await expect(issueButton).toBeHidden();

  await arrange(page, { path: '/tariffs/billing/preview', status: 400 });
  // The failed request must clear the earlier preview's button too. The retry then gets a real
  // answer: a month so long ago has nothing to issue, with the reason and a number of tariffs
  // given.
  await month.fill('2020-01');
  await expect(page.getByRole('alert')).toContainText('Serwer jest chwilowo niedostępny.');
  await expect(issueButton).toBeHidden();
  await press(page, 'Spróbuj ponownie');
  await expect(page.getByText('Nic do wystawienia', { exact: true })).toBeVisible();
  await expect(page.getByText(/Taryfa nie obejmuje tego miesiąca: \d+/)).toBeVisible();
});

test("before a month's run, a discount for last season's tariff and a group whose tariff has ended are named", async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  // Requests sent through page.request do not pass through the page's own code, so the token for
  // writes has to be fetched and attached here.
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  const headers = { 'X-CSRF-Token': csrf };
  const { items } = await (await page.request.get('/api/v1/tariffs')).json();
  // Sends the whole tariff with the given values laid over it and returns it as it was before. The
  // versions come from the list read once above, so a second change to the same tariff would carry
  // an outdated expected_version.
  const change = async (name: string, values: object) => {
    const tariff = items.find((one: { name: string }) => one.name === name);
    const data = { ...tariff, ...values, expected_version: tariff.version };
    await expect(await page.request.patch(`/api/v1/tariffs/${tariff.id}`, { data, headers })).toBeOK();
    return tariff;
  };
  await page.goto('/panel/cennik?zakladka=wystaw');
  const reload = page.getByRole('button', { name: 'Odśwież podgląd' });
  // An enabled button shows that the first preview is done, so the changes below happen behind a
  // finished preview.
  await expect(reload).toBeEnabled();
  // A colleague replaces the tariff while the preview stands there.
  const league = await change('Liga międzyszkolna', { active: false });
  const starts = `${warsawToday().slice(0, 7)}-01`;
  // Copied from the tariff as it was before the pause, so the new league is active. It has a new
  // name and starts on the first of this month.
  const data = { ...league, name: 'Nowa liga', starts };
  await expect(await page.request.post('/api/v1/tariffs', { data, headers })).toBeOK();
  // Ends the day before the month starts, for example 2024-02-29 for a start on 2024-03-01, so the
  // tariff just misses the month being issued.
  await change('Abonament: Judo, białe pasy', { ends: addDays(starts, -1) });

  await reload.click();
  const reminder = page.getByText('Sprawdź, czy dodać nową taryfę do rabatu: Stypendium sportowe');
  await expect(reminder).toBeVisible();
  await press(page, 'Wystaw należności');
  await expect(page.getByRole('dialog')).toContainText('Taryfa nie obejmuje tego miesiąca: Judo, białe pasy');
  await expectAccessible(page);
  await press(page, /^Wystaw \d+ należnoś/);
  await expect(page.getByRole('tabpanel').getByRole('status')).toContainText('Wystawiono');
  await expect(reminder).toBeHidden();
});
