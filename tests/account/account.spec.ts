/*
 * Drives the account page in a real browser: layout, sessions, sign-out, paused sign-in, aliases,
 * comfort settings and the change of organization. Each test signs in through the `signIn` fixture
 * with a role and then opens the page. Other devices are played by direct requests to the API, and
 * failures by `arrange` or a replaced answer. Where timing matters, the wait for an event starts
 * before the step that causes it.
 */
import type { APIRequestContext, BrowserContext } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

/**
 * Used both for signing in through the API and for the dialogs that ask for the current password.
 */
const password = 'orvano-przyklad';

/** Signs the owner in on another device, which sees the same organization. */
async function signInElsewhere(context: BrowserContext, request: APIRequestContext, email: string, agent: string) {
  // The sample cookie of the browser is passed on as a header, which ties the sign-in to the same
  // sample data. `agent` becomes the User-Agent, from which the session list gets its device
  // names.
  const copy = (await context.cookies()).find(({ name }) => name === 'orva_sample')?.value ?? '';
  const headers = { 'X-Orva-Sample': copy, 'User-Agent': agent };
  return request.post('/api/v1/auth/login', { headers, data: { email, password } });
}

// Makes one test for each entry of `screens`, with the size in its title.
for (const [size, viewport] of Object.entries(screens)) {
  test(`the account page is whole and accessible on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    await signIn('parent');
    await page.goto('/panel/konto');
    await expect(page.getByText('Bieżąca')).toBeVisible();
    await expectAccessible(page);
    // A `scrollWidth` above the viewport's width would mean that something sticks out and the page
    // scrolls sideways.
    const width = await page.evaluate(() => document.documentElement.scrollWidth);
    expect(width).toBeLessThanOrEqual(viewport.width);
  });
}

test('sessions on other devices can be ended', async ({ page, context, request, signIn }) => {
  await signIn('owner');
  const elsewhere = (agent: string) => signInElsewhere(context, request, 'owner@przyklad.test', agent);
  // This agent names both Chrome and Edg, yet the list must say 'Edge · Windows'. The 'wv' in the
  // next one marks an Android web view, which is listed as the mobile app.
  await elsewhere('Mozilla/5.0 (Windows NT 10.0) Chrome/140 Safari/537.36 Edg/140');
  await elsewhere('Mozilla/5.0 (Linux; Android 16; wv) Chrome/140');
  await elsewhere('Mozilla/5.0 (Macintosh) Version/18 Safari/605');
  await page.goto('/panel/konto');

  const card = page.getByRole('region', { name: 'Twoje aktywne sesje' });
  // Three sign-ins from elsewhere and the browser's own session make four.
  await expect(card.getByRole('listitem')).toHaveCount(4);
  // The current session offers no button, so it cannot be ended from this list.
  await expect(card.getByRole('listitem').filter({ hasText: 'Bieżąca' }).getByRole('button')).toHaveCount(0);
  await card.getByRole('listitem').filter({ hasText: 'Edge · Windows' }).getByRole('button').click();
  await expect(card.getByText('Edge · Windows')).toBeHidden();
  await expect(card.getByText('Aplikacja mobilna · Android')).toBeVisible();

  const endOthers = card.getByRole('button', { name: 'Zakończ pozostałe sesje' });
  await endOthers.click();
  await expect(card.getByRole('listitem')).toHaveCount(1);
  // With only the current session left there is nothing more to end.
  await expect(endOthers).toBeDisabled();
  await expect(page.getByText('Zakończono sesję na urządzeniu')).toBeVisible();
});

test('after a sign-out the browser holds nothing of what the person has read', async ({ page, signIn }) => {
  await signIn('reception');
  const read = new Set<string>();
  page.on('response', (response) => {
    const { pathname } = new URL(response.url());
    // The lookahead leaves out public addresses and those starting with `events`; the rest of the
    // API counts as read when it was fetched with GET.
    if (/^\/api\/v1\/(?!public\/|events)/.test(pathname) && response.request().method() === 'GET')
      read.add(response.url());
  });
  await page.goto('/panel/kalendarz');
  // The wait is set up before the click, since a download that starts sooner would be missed.
  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Eksport ICS' }).click();
  await saved;
  await expect(page.getByText('Plik pobrany. Zmiany w planie sprawdzaj w Orvano.')).toBeVisible();
  await page.locator('.account').click();
  await page.getByRole('button', { name: 'Wyloguj', exact: true }).click();
  await expect(page).toHaveURL('/logowanie');
  const kept = await page.evaluate(
    async (addresses) => {
      // `only-if-cached` answers from the browser's HTTP cache without asking the network, and the
      // Fetch standard permits it only in `same-origin` mode. An address that is not cached fails
      // or answers with an error, and both count as not kept.
      const look = { cache: 'only-if-cached', mode: 'same-origin' } as const;
      const answers = await Promise.all(
        addresses.map((address) =>
          fetch(address, look).then(
            ({ ok }) => ok,
            () => false,
          ),
        ),
      );
      return addresses.filter((_, place) => answers[place]);
    },
    [...read],
  );
  // Guards the next check, which would also pass if no address had been collected at all.
  expect(read.size).toBeGreaterThan(3);
  expect(kept).toEqual([]);
});

test('a paused sign-in is told, with the rules that the server gives', async ({ page, signIn }) => {
  await signIn('owner');
  // A second call adds another route for the same address. Playwright asks the newest matching
  // route first, so the later answer takes over.
  const answerWith = (login_protection: object) =>
    page.route('**/api/v1/auth/security', (route) =>
      route.fulfill({ json: { mfa_enabled: false, recovery_remaining: 0, login_protection } }),
    );
  // The time is given in UTC and the page shows it two hours later, as 12:05. The policy holds
  // only `lock_after`, so the 5 in the text comes from this answer but the 15 minutes do not.
  await answerWith({ locked_until: '2026-07-01T10:05:00Z', failed_attempts: 4, policy: { lock_after: 5 } });
  await page.goto('/panel/konto');
  await expect(page.getByText('Logowanie wstrzymane do 12:05')).toBeVisible();
  await expect(page.getByText('Po 5 nieudanych próbach z rzędu wstrzymujemy logowanie na 15 min')).toBeVisible();
  // Four failed attempts are reported here too, but their message gives way to the pause. It
  // appears below, once `locked_until` is null.
  await expect(page.getByText('Nieudane próby logowania')).toBeHidden();
  const opened = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Zmień hasło' }).first().click();
  await expect((await opened).getByRole('heading', { name: 'Odzyskaj dostęp.' })).toBeVisible();

  // This answer has no `policy`, so the page must also cope without one.
  await answerWith({ locked_until: null, failed_attempts: 4 });
  await page.reload();
  await expect(page.getByText('Nieudane próby logowania od ostatniego udanego: 4.')).toBeVisible();
});

test('an alias signs in until it is switched off', async ({ page, context, request, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/konto');
  const card = page.getByRole('region', { name: 'Loguj się po swojemu.' });
  const dialog = page.getByRole('dialog');
  const confirmWith = async (typed: string) => {
    await dialog.getByLabel('Aktualne hasło').fill(typed);
    await dialog.getByRole('button', { name: 'Potwierdź zmianę' }).click();
  };
  // Signs in with the lower-case alias and returns only the status, so the same call can show
  // success and refusal.
  const signInByAlias = async () =>
    (await signInElsewhere(context, request, 'joanna.swiatek', 'Mozilla/5.0 Firefox/140')).status();

  // An alias that is not acceptable is stopped before the dialog asks for a password.
  await card.getByLabel('Nowy alias').fill('1a');
  await card.getByRole('button', { name: 'Dodaj alias' }).click();
  await expect(dialog).toBeHidden();
  await card.getByLabel('Nowy alias').fill('Joanna.Swiatek');
  await card.getByRole('button', { name: 'Dodaj alias' }).click();
  // The capitals typed above are gone: the dialog already names the alias in the form that will be
  // used for signing in.
  await expect(dialog).toContainText('Dodajesz alias joanna.swiatek.');
  // After a wrong password the dialog stays open, and the next attempt goes through the same one.
  await confirmWith('nie to hasło');
  await expect(dialog.getByRole('alert')).toContainText('Aktualne hasło jest nieprawidłowe.');
  await confirmWith(password);
  await expect(card.getByText('Alias zapisany.')).toBeVisible();
  await expect(card.getByLabel('Nowy alias')).toHaveValue('');
  expect(await signInByAlias()).toBe(200);

  await card.getByRole('button', { name: 'Wyłącz' }).click();
  await confirmWith(password);
  await expect(card.getByText('Wyłączony', { exact: true })).toBeVisible();
  // The alias that gave 200 before is refused with 401 once it is switched off.
  expect(await signInByAlias()).toBe(401);
});

test('a saved alias is confirmed even when the list cannot be loaded again', async ({ page, signIn }) => {
  await signIn('owner');
  const listed = page.waitForResponse('**/auth/aliases');
  await page.goto('/panel/konto');
  // The first list must have arrived before the outage is arranged. Otherwise the page would open
  // with the error, and the test would no longer be about loading the list again after a save.
  await listed;
  await arrange(page, { path: '/auth/aliases', method: 'GET', status: 503, message: 'Przerwa.', times: 20 });
  await page.getByLabel('Nowy alias').fill('moje.zajecia');
  await page.getByRole('button', { name: 'Dodaj alias' }).click();
  await page.getByRole('dialog').getByLabel('Aktualne hasło').fill(password);
  await page.getByRole('button', { name: 'Potwierdź zmianę' }).click();
  await expect(page.getByText('Alias zapisany.')).toBeVisible();
  // Both messages must be visible together: the save succeeded, and only the reload failed.
  await expect(page.getByRole('alert')).toHaveText('Przerwa.');
});

test('an alias that changed elsewhere can be changed at the second try', async ({ page, context, signIn }) => {
  await signIn('owner');
  // Writes sent outside the page need the token that `/me` hands out.
  const { csrf } = await (await context.request.get('/api/v1/me')).json();
  const write = { headers: { 'X-CSRF-Token': csrf } };
  await context.request.post('/api/v1/auth/aliases', { ...write, data: { password, alias: 'moje.zajecia' } });
  await page.goto('/panel/konto');
  // The dialog opens before the alias is changed elsewhere, so the page still holds the earlier
  // version.
  await page.getByRole('button', { name: 'Wyłącz', exact: true }).click();
  // `entries()` yields the pairs [0, false] and [1, true]: version 1 is switched off, then version
  // 2 is switched on again. The alias ends up active as before, and only its version has moved on.
  for (const [version, active] of [false, true].entries()) {
    const data = { password, version: version + 1, active };
    const answer = await context.request.patch('/api/v1/auth/aliases/moje.zajecia', { ...write, data });
    expect(answer.ok()).toBe(true);
  }

  const dialog = page.getByRole('dialog');
  const confirm = async () => {
    await dialog.getByLabel('Aktualne hasło').fill(password);
    await dialog.getByRole('button', { name: 'Potwierdź zmianę' }).click();
  };
  await confirm();
  await expect(dialog.getByRole('alert')).toContainText('zmienił się w międzyczasie');
  // The dialog was not closed or reopened in between, so the refused attempt must have brought the
  // page up to date. The password is typed again each time.
  await confirm();
  await expect(page.getByText('Wyłączony', { exact: true })).toBeVisible();
});

test('text size and contrast act at once and stay', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/konto');
  const title = page.getByRole('heading', { name: 'Twój komfort' });
  const titleSize = () => title.evaluate((element) => Number.parseFloat(getComputedStyle(element).fontSize));
  // Measured before the change, because the later checks compare with this size and not with a
  // fixed number of pixels.
  const usual = await titleSize();
  await page.getByLabel('Rozmiar tekstu').selectOption('Duży');
  await page.getByLabel('Kontrast').selectOption('Wysoki kontrast');
  // The same checks run twice, right after the choice and again after a reload, which shows that
  // the settings are stored.
  for (const visit of ['now', 'after a reload']) {
    if (visit !== 'now') await page.reload();
    await expect(page.locator('html')).toHaveClass(/ov-contrast/);
    await expect(page.getByLabel('Rozmiar tekstu')).toHaveValue('1.3');
    // With one digit of precision the difference must stay below 0.05 pixels: a heading of 20
    // pixels has to become 26.
    expect(await titleSize()).toBeCloseTo(usual * 1.3, 1);
  }
  await page.getByLabel('Kontrast').selectOption('Standardowy');
  await expect(page.locator('html')).not.toHaveClass(/ov-contrast/);
});

test('changing the organization starts at its home', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/konto');
  const organization = page.getByLabel('Organizacja');
  await expect(organization.locator('option:checked')).toHaveText('Klub Zielony Latawiec · Właściciel');
  await arrange(page, { path: '/auth/context', status: 403, message: 'Brak dostępu.' });
  await organization.selectOption('Latawiec Zgierz · Właściciel');
  // After the refusal the list must go back to the organization that is still in force, not stay
  // on the one just picked.
  await expect(organization.locator('option:checked')).toHaveText('Klub Zielony Latawiec · Właściciel');

  // The server has gone over to the other organization, although nobody heard of it.
  await arrange(page, { path: '/auth/context', lose: true });
  // The answer is lost although the change took place, and the page must still end up at the home
  // of the new organization.
  await organization.selectOption('Latawiec Zgierz · Właściciel');
  await expect(page).toHaveURL('/panel');
  await expect(page.getByRole('link', { name: 'Latawiec Zgierz' })).toBeVisible();
});

test('choosing another organization asks about what is typed, and goes back to this one', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/konto');
  const review = page.getByLabel('Twoje doświadczenie');
  // Unsaved text in this field is what makes the page ask before it leaves.
  await review.fill('Plan trojga dzieci mieści się w kieszeni.');
  const organization = page.getByLabel('Organizacja', { exact: true });
  // Kept so that the test can tell that the list returns to this organization when the person goes
  // back to the form.
  const here = await organization.inputValue();
  const choose = () => organization.selectOption('Latawiec Zgierz · Właściciel');
  await choose();
  await page.getByRole('button', { name: 'Wróć do formularza' }).click();
  await expect(organization).toHaveValue(here);
  await expect(review).toHaveValue(/w kieszeni/);

  // The first choice was called off, so the same one must bring up the question again. This time
  // the text is given up.
  await choose();
  await page.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(page).toHaveURL('/panel');
  await expect(page.getByRole('link', { name: 'Latawiec Zgierz' })).toBeVisible();
});
