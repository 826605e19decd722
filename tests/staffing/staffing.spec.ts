/*
 * Walks the staffing plan, the availability page and the pay page in a real browser, in the roles
 * of instructor, reception and owner. Tests take their data from the running server, partly
 * through page.request, which shares the page's cookies and so answers for whoever signed in last.
 * Refusals and late answers are set up with arrange, holdReads and holdWrites before the press
 * whose request they are meant for. The long substitute test changes role on one page, because
 * each step of a request belongs to another person.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { registerOrganization } from '../support/organization';
import { arrange, holdReads, holdWrites } from '../support/trouble';

/**
 * Requests in the list are told from the page's other buttons by the .pill element inside them.
 * Tests narrow the result further by the text of a status or the name of a class.
 */
const requestList = (page: Page) => page.getByRole('button').filter({ has: page.locator('.pill') });

/** A class somebody else leads while the sample instructor is free, and nobody has asked for a substitute yet. */
async function classToCover(page: Page) {
  // Reads with the session of the page, so signIn has to come before classToCover. The status is
  // not looked at: a refusal shows up as a missing field in the lines below.
  const read = async (path: string) => (await page.request.get(`/api/v1${path}`)).json();
  const { occurrences, staff } = await read('/bootstrap');
  const { items } = await read('/staffing');
  const instructor = staff.find(({ name }: { name: string }) => name === 'Natalia Śliwińska').user_id;
  type Class = { id: string; name: string; start: string; end: string; status: string; instructor_id: string };
  // All classes of the instructor count here, whatever their status, so a cancelled one blocks its
  // time as well.
  const own = occurrences.filter((one: Class) => one.instructor_id === instructor);
  // Takes the first class more than 24 hours ahead (86,400,000 ms) that fits. Two classes overlap
  // if each starts before the other ends: 10:00–11:00 and 11:00–12:00 do not, since 11:00 is not
  // before 11:00. The times are compared as strings, which needs one common format. A staffing
  // item of any status rules its class out, and an item without an occurrence rules out none. If
  // nothing fits, the result is undefined despite the cast, and the caller fails when it takes id
  // from it.
  return occurrences.find(
    (one: Class) =>
      one.status === 'scheduled' &&
      Date.parse(one.start) > Date.now() + 86_400_000 &&
      one.instructor_id !== instructor &&
      !own.some((other: Class) => other.start < one.end && one.start < other.end) &&
      !items.some(({ occurrence }: { occurrence: Class }) => occurrence?.id === one.id),
  ) as Class;
}

test('a range is added while another one goes to the archive', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/dyspozycyjnosc');
  await arrange(page, { path: '/staffing/*', method: 'POST', status: 422, message: 'Nie teraz.' });
  // The archiving must still be under way when the form opens. Without the hold its refusal could
  // arrive first, and the test would no longer show where a late error goes.
  const release = await holdWrites(page, '/staffing/**', 1);
  await page.getByRole('button', { name: 'Archiwizuj' }).first().click();
  await page.getByRole('button', { name: 'Dodaj przedział' }).click();
  const form = page.getByRole('dialog');
  await expect(form.getByRole('button', { name: 'Zapisz przedział' })).toBeEnabled();
  release();
  // This waits until the refusal has arrived. The check after it would pass at once on a form that
  // no answer has reached yet, so the two can't change places.
  await expect(page.getByRole('alert').filter({ hasText: 'Nie teraz.' })).toHaveCount(1);
  await expect(form).not.toContainText('Nie teraz.');
});

test('the office reads on the button whose time it saves', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/obsada');
  await page.getByRole('button', { name: 'Dyspozycyjność' }).click();
  await page.getByRole('button', { name: 'Dodaj przedział' }).click();
  const form = page.getByRole('dialog');
  // Two people are chosen in turn, since a button that kept the first name would pass with one.
  // The expected name is read from the selected option, so the test does not depend on who is in
  // the sample data.
  for (const index of [0, 1]) {
    await form.getByLabel('Prowadzący').selectOption({ index });
    const name = await form.getByLabel('Prowadzący').locator(':checked').innerText();
    await expect(form.getByRole('button', { name: `Zapisz przedział · ${name}` })).toBeVisible();
  }
});

test('a class finds its substitute: asked for, proposed, accepted and approved', async ({ page, signIn }) => {
  await signIn('reception');
  const { id, name } = await classToCover(page);
  await page.goto(`/panel/obsada?occurrence=${id}`);
  const form = page.getByRole('dialog', { name: 'Prośba o zastępstwo' });
  // The link carries the class in its query, and the form has to open with that class already
  // chosen.
  await expect(form.getByLabel('Zajęcia')).toHaveValue(id);
  await form.getByLabel('Informacja dla organizatora').fill('Wyjazd na zawody.');
  // The button names the class and its time, for example "Wyślij prośbę · Joga · 9:30". The
  // pattern asks for some text between the dots and a time at the very end.
  await form.getByRole('button', { name: /^Wyślij prośbę · .+ · \d+:\d\d$/ }).click();
  await expect(page.getByText('Prośba zgłoszona.')).toBeVisible();

  await page.getByRole('button', { name: 'Sprawdź dostępne osoby' }).click();
  const candidate = page.getByRole('listitem').filter({ hasText: 'Natalia Śliwińska' });
  await candidate.getByRole('button', { name: 'Zaproponuj' }).click();
  // A proposal alone leaves the schedule as it is, and the preview of the change stays out of
  // reach until the proposed person has agreed.
  await expect(page.getByText('Harmonogram pozostaje bez zmian.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Podgląd zmiany' })).toBeHidden();

  await signIn('instructor');
  await page.goto('/panel/obsada');
  await page.getByLabel('Widok próśb').selectOption('Wymagają mojej odpowiedzi');
  await requestList(page).filter({ hasText: name }).first().click();
  await page.getByRole('button', { name: 'Przyjmuję' }).click();
  await expect(page.getByText('Zmiana czeka jeszcze na zatwierdzenie administracji.')).toBeVisible();

  await signIn('owner');
  await page.goto('/panel/obsada');
  // There is no first() here: a click needs exactly one match, so the class and its substitute
  // together must point to a single request.
  await requestList(page).filter({ hasText: name }).filter({ hasText: '→ Natalia Śliwińska' }).click();
  const showPreview = page.getByRole('button', { name: 'Podgląd zmiany' });
  await expect(showPreview).toBeDisabled();
  await page.getByLabel(/^Sprawdziłem kwalifikacje/).check();
  await showPreview.click();
  const preview = page.getByRole('dialog', { name: 'Zatwierdź zmianę obsady' });
  await expect(preview.getByText('Natalia Śliwińska')).toBeVisible();

  // One approval is refused as expired. The dialog has to stay open with the message, because the
  // same button is pressed again and that second press goes through.
  await arrange(page, { path: '/staffing/previews/*', status: 410, message: 'Podgląd stracił ważność.' });
  await preview.getByRole('button', { name: 'Zatwierdź i powiadom' }).click();
  await expect(preview.getByRole('alert')).toHaveText('Podgląd stracił ważność.');
  await preview.getByRole('button', { name: 'Zatwierdź i powiadom' }).click();
  await expect(preview).toBeHidden();
  await expect(page.getByText('Kalendarz i powiadomienia zostały zaktualizowane.')).toBeVisible();
  // The calendar is read afresh from the server, as the data classToCover read still holds the
  // former leader. An occurrence stores the leader's user_id, which the staff list turns back into
  // a name.
  const { occurrences, staff } = await (await page.request.get('/api/v1/bootstrap')).json();
  const leader = occurrences.find((one: { id: string }) => one.id === id).instructor_id;
  expect(staff.find(({ user_id }: { user_id: string }) => user_id === leader).name).toBe('Natalia Śliwińska');
});

test('people found for one request never show under another', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/obsada');
  const open = requestList(page).filter({ hasText: 'Szukamy zastępstwa' }).first();
  await open.click();
  // The list of people is held while another request is opened and the first one is opened again.
  // Comparing the id of the open request would not be enough to keep the late list out, since it
  // is the same request once more.
  const release = await holdReads(page, '/staffing/requests/*/candidates');
  const late = page.waitForResponse(/candidates$/);
  await page.getByRole('button', { name: 'Sprawdź dostępne osoby' }).click();
  await requestList(page).filter({ hasText: 'Czeka na odpowiedź' }).first().click();
  await open.click();
  release();
  // Once the whole answer is in, the page still gets 200 ms to draw it. A check for something
  // hidden passes at once, so without the wait it would prove nothing.
  await (await late).finished();
  await page.waitForTimeout(200);
  await expect(page.getByRole('heading', { name: 'Podpowiedzi planu' })).toBeHidden();
});

test('whose qualifications were checked is not taken for the next substitute', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/obsada');
  await requestList(page).filter({ hasText: 'do zatwierdzenia' }).click();
  const checked = page.getByLabel(/^Sprawdziłem kwalifikacje/);
  await checked.check();
  // The substitute has left the club, and a colleague has found another one.
  await page.route('**/api/v1/staffing', async (route) => {
    // The handler is added after the page has loaded, so the tick was made for the real substitute
    // and the next read brings another person. The version is raised from what the server sends,
    // which makes the entry look changed by somebody else.
    const response = await route.fetch();
    const plan = await response.json();
    const accepted = plan.items.find(({ status }: { status: string }) => status === 'accepted');
    Object.assign(accepted, { target_id: 'olga', target_name: 'Olga Nowa', version: accepted.version + 3 });
    await route.fulfill({ response, json: plan });
  });
  await arrange(page, { path: '/staffing/requests/*', status: 409, message: 'Wpis zmienił się w międzyczasie.' });
  await page.getByRole('button', { name: 'Podgląd zmiany' }).click();
  // Refreshing reads the rewritten plan. The tick vouched for one person's qualifications, so it
  // must not survive the change of name.
  await page.getByRole('button', { name: 'Odśwież dane' }).click();
  await expect(page.getByText('Olga Nowa', { exact: true })).toBeVisible();
  await expect(checked).not.toBeChecked();
});

test('the plan has one error text, which the next step takes away', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/obsada');
  const alert = page.getByRole('alert');
  // Arranges one failure, presses the button and waits for the message. With asks set, the press
  // opens a dialog whose confirming button bears the same name, and that one is pressed too. The
  // alert is looked up on the whole page, so a second alert beside it would fail the check.
  const refused = async (button: string, message: string, asks = false) => {
    await arrange(page, { path: '/staffing/requests/*', status: 503, message });
    await page.getByRole('button', { name: button }).click();
    if (asks) await page.getByRole('dialog').getByRole('button', { name: button }).click();
    await expect(alert).toContainText(message);
  };

  await requestList(page).filter({ hasText: 'Szukamy zastępstwa' }).first().click();
  await refused('Sprawdź dostępne osoby', 'Brak listy osób.');
  await page.getByRole('button', { name: 'Odśwież dane' }).click();
  await expect(alert).toBeHidden();
  await refused('Anuluj prośbę', 'Nie anulowano.', true);
  // The refused cancelling has left its own text behind. The new failure has to replace it, not
  // stand next to it.
  await refused('Sprawdź dostępne osoby', 'Brak listy osób.');

  await requestList(page).filter({ hasText: 'do zatwierdzenia' }).first().click();
  await expect(alert).toBeHidden();
  await page.getByLabel(/^Sprawdziłem kwalifikacje/).check();
  await refused('Podgląd zmiany', 'Brak podglądu.');
  await page.getByRole('button', { name: 'Dyspozycyjność' }).click();
  await page.getByRole('button', { name: 'Archiwizuj' }).first().click();
  // Waiting for the success message first makes sure that the archiving is over before the old
  // error is looked for.
  await expect(page.getByText('Przedział przeniesiono do archiwum.')).toBeVisible();
  await expect(alert).toBeHidden();
});

test('a link to a finished request shows it', async ({ page, signIn }) => {
  await signIn('owner');
  const { items } = await (await page.request.get('/api/v1/staffing')).json();
  const { id, name } = items.find(({ status }: { status: string }) => status === 'applied');
  await page.goto(`/panel/obsada?request=${id}`);
  // The link has to switch the list to the view of all requests, so that the finished one is
  // listed beside its details.
  await expect(page.getByLabel('Widok próśb')).toHaveValue('all');
  await expect(page.getByRole('heading', { name, level: 3 })).toBeVisible();
  await page.getByRole('button', { name: 'Zamknij szczegóły' }).click();
  await expect(page.getByText('Dobra zmiana zaczyna się od rozmowy.')).toBeVisible();
  // Closing the details hands the focus back to the request they belonged to, so that somebody
  // using the keyboard keeps their place in the list.
  await expect(requestList(page).filter({ hasText: 'Zmiana zatwierdzona' })).toBeFocused();
});

test.describe('on a device far from Warsaw', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('a time range is typed in the time of the device and shown in that of Warsaw', async ({ page, signIn }) => {
    await signIn('instructor');
    await page.goto('/panel/dyspozycyjnosc');
    await page.getByRole('button', { name: 'Dodaj przedział' }).click();
    const form = page.getByRole('dialog');
    await expect(form.getByText('America/New_York')).toBeVisible();
    await form.getByLabel('Nazwa przedziału').fill('Szkolenie');
    await form.getByLabel('Początek').fill('2031-05-05T10:00');
    await form.getByLabel('Koniec').fill('2031-05-05T20:00');
    await form.getByRole('button', { name: 'Zapisz przedział' }).click();
    // Whether it is readiness or an absence is never taken for granted.
    await expect(form.getByLabel('Rodzaj')).toBeFocused();
    await form.getByLabel('Rodzaj').selectOption('Nieobecność');
    await form.getByRole('button', { name: 'Zapisz przedział' }).click();
    const range = page.getByRole('article').filter({ hasText: 'Szkolenie' });
    // 10:00 in New York in May is 14:00 UTC and 16:00 in Warsaw. The end, 20:00, is midnight UTC
    // and so 02:00 on the following day, which is why the date changes too.
    await expect(range).toContainText('5 maja · 16:00');
    await expect(range).toContainText('do 6 maja · 02:00');
    // Archiving an absence asks first, as substitute requests that are still open do not go with
    // it. The button pressed in the dialog has the same name as the one on the range.
    await range.getByRole('button', { name: 'Archiwizuj' }).click();
    await expect(form).toContainText('Otwarte prośby o zastępstwo anuluj osobno.');
    await form.getByRole('button', { name: 'Archiwizuj' }).click();
    await expect(range).toBeHidden();
  });
});

for (const [size, viewport] of Object.entries(screens)) {
  test(`the staffing plan and the pay are whole and accessible on a ${size}`, async ({ page, signIn }) => {
    await page.setViewportSize(viewport);
    await signIn('owner');
    await page.goto('/panel/obsada');
    await requestList(page).filter({ hasText: 'Szukamy zastępstwa' }).first().click();
    await page.getByRole('button', { name: 'Sprawdź dostępne osoby' }).click();
    // The scan for accessibility needs the finished list, so the heading is awaited first. The
    // same goes for the other two scans below.
    await expect(page.getByRole('heading', { name: 'Podpowiedzi planu' })).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Dyspozycyjność' }).click();
    await expect(page.getByRole('button', { name: 'Archiwizuj' }).first()).toBeVisible();
    await expectAccessible(page);
    await page.goto('/panel/wynagrodzenia');
    await expect(page.getByRole('button', { name: 'Zatwierdź rozliczenie' }).first()).toBeVisible();
    await expectAccessible(page);
    // Content wider than the window would make the page scroll sideways. The width is read once,
    // without retries, so it relies on the pay page having been awaited above.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBeLessThanOrEqual(viewport.width);
  });
}

test('whoever looks for a substitute before there are classes is led to the calendar', async ({ page }) => {
  // Registering leaves the page inside a new organization that has no classes, so the signIn
  // fixture is not needed here.
  await registerOrganization(page);
  await page.goto('/panel/obsada');
  await page.getByRole('button', { name: 'Zgłoś zastępstwo' }).click();
  await page.getByRole('link', { name: 'Najpierw dodaj zajęcia' }).click();
  await expect(page).toHaveURL(/kalendarz/);
});
