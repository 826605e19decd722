/*
 * Plays the tournaments panel in a browser against the sample server, from making a tournament and
 * drawing its bracket to sign-ups, attendance, match slots and bus seats. The small helpers open a
 * tournament or one of its tabs through the screen, while `read` and `behind` speak to the server
 * directly, for checking what it holds or changing it without the page. Many stories hinge on two
 * parties holding data of different age: a second person, or `change`, writes first, and the page
 * must then keep, merge or refuse what its user does. `arrange` and `holdReads` set when answers
 * are lost or newer data come, so they have to be called before the press or event they are meant
 * for.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads } from '../support/trouble';

/**
 * A text name matches as a part and in either case, so several buttons may fit; `first()` takes
 * the earliest in the document instead of failing on the doubt. Where a dialog repeats the words
 * of the button that opened it, the stories look inside the dialog instead of using this.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

/**
 * Goes through the list each time, so it also loads the tournament afresh. Waiting for the heading
 * matters to callers that read the page's address next, as `behind` does.
 */
async function openTournament(page: Page, name: string) {
  await page.goto('/panel/turnieje');
  await press(page, name);
  await expect(page.getByRole('heading', { name, level: 2 })).toBeVisible();
}

async function openTab(page: Page, tournament: string, name: string) {
  await openTournament(page, tournament);
  await page.getByRole('tab', { name }).click();
}

/**
 * `page.request` shares the cookies of the page, so the server answers as to the person signed in
 * there. It does not pass through `page.route`, so a call held or aborted for the page leaves this
 * one alone.
 */
const read = async (page: Page, path: string) => (await page.request.get(`/api/v1${path}`)).json();

/** The open tournament as the server holds it, and a colleague's change of it. */
async function behind(page: Page) {
  // The id is taken from the address once, so a tournament must be open by then; moving to another
  // one later does not change what `stored` and `change` work on.
  const path = `/tournaments/${new URL(page.url()).searchParams.get('turniej')}`;
  const headers = { 'X-CSRF-Token': (await read(page, '/me')).csrf };
  const stored = () => read(page, path);
  const change = async (step: string, data: object, method = 'POST') => {
    // The version is read just before the write, so this change is not refused as outdated, while
    // the page is left holding an older version. That gap is what the stories need. `data` is
    // spread last, so an `expected_version` in it would win.
    const sent = { expected_version: (await stored()).version, ...data };
    await expect(await page.request.fetch(`/api/v1${path}${step}`, { method, data: sent, headers })).toBeOK();
  };
  return { stored, change };
}

test('a tournament is made once and played to its champion', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/turnieje');
  const dialog = page.getByRole('dialog');
  await press(page, 'Nowy turniej');
  await dialog.getByLabel('Nazwa turnieju').fill('Puchar Trzech');
  await dialog.getByLabel('Dyscyplina').fill('Judo');
  // The answer to the creation gets lost, so the dialog stays open with an alert and the same
  // button is pressed again. The list at the end of the story shows whether that made a second
  // tournament.
  await arrange(page, { path: '/tournaments', method: 'POST', lose: true });
  await press(page, 'Utwórz turniej');
  await expect(dialog.getByRole('alert')).toBeVisible();
  await press(page, 'Utwórz turniej');

  await expect(page.getByRole('button', { name: 'Generuj harmonogram' })).toBeDisabled();
  await press(page, 'Dodaj zawodników');
  for (const name of ['Zuzanna Wójcicka', 'Ignacy Wójcicki', 'Róża Wójcicka']) {
    await dialog.getByLabel(name).press('Space');
  }
  await press(page, 'Dodaj do turnieju');
  await press(page, 'Generuj harmonogram');
  await expect(page.getByRole('group', { name: 'Półfinał: Zuzanna Wójcicka kontra —. Wolny los.' })).toBeVisible();

  await press(page, /^Półfinał: Ignacy/);
  const scores = dialog.getByRole('spinbutton');
  await expect(scores).toHaveCount(2);
  // Both get 2, a draw, which cannot send anybody to the final. Saving therefore stays disabled
  // until a winner is picked by hand.
  for (const score of await scores.all()) await score.fill('2');
  await expect(dialog.getByRole('button', { name: 'Zapisz wynik' })).toBeDisabled();
  await dialog.getByRole('radio', { name: 'Róża Wójcicka' }).check();
  await expectAccessible(page);
  await press(page, 'Zapisz wynik');

  // The name of the button already proves that the semi-final's winner has moved up beside
  // Zuzanna, who had the bye. It is a function because the final is entered twice: the first save
  // is refused with 409, and after the refresh the form is opened and filled from the start.
  const enterFinal = async () => {
    await press(page, /^Finał: Zuzanna Wójcicka kontra Róża Wójcicka/);
    await dialog.getByLabel('Wynik: Zuzanna Wójcicka').fill('0');
    await dialog.getByLabel('Wynik: Róża Wójcicka').fill('1');
    await press(page, 'Zapisz wynik');
  };
  await arrange(page, { path: '/tournaments/*', method: 'POST', status: 409, message: 'Konflikt wersji.' });
  await enterFinal();
  await dialog.getByRole('button', { name: 'Odśwież dane' }).click();
  await enterFinal();
  await expect(page.getByText('Zwycięzca turnieju: Róża Wójcicka')).toBeVisible();

  await press(page, 'Wszystkie turnieje');
  // Three entrants make two played matches, one semi-final and the final; the bye is not counted.
  // The check also fails if two articles carry this name, since it accepts a single element, so a
  // doubled creation would show here.
  await expect(page.getByRole('article').filter({ hasText: 'Puchar Trzech' })).toContainText('Rozegrano 2 z 2 meczów');
});

// The browser's clock runs in another zone, so a time formatted or read by it would show: 09:00 in
// Poland is normally 03:00 in New York.
test.describe('on a phone in New York', () => {
  test.use({ timezoneId: 'America/New_York', viewport: screens.phone });

  test('a slot is set in Polish time, and only the bracket scrolls sideways', async ({ page, signIn }) => {
    await signIn('owner');
    await openTournament(page, 'Wyjazdowy turniej judo');
    const bracket = page.getByRole('region', { name: 'Drabinka turnieju' });
    // The bracket is wider than its own frame, yet the document is exactly as wide as the screen.
    // Both are needed: the first shows that there is something to scroll, the second that it does
    // not push the page sideways.
    expect(await bracket.evaluate((frame) => frame.scrollWidth > frame.clientWidth)).toBe(true);
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(screens.phone.width);
    await expectAccessible(page);

    await page.getByRole('tab', { name: 'Organizacja zawodów' }).click();
    await press(page, 'Ustal termin meczu');
    await page.getByLabel('Obiekt / boisko').selectOption('Sala judo');
    await page.getByLabel('Sędzia meczu').selectOption({ index: 1 });
    await arrange(page, { path: '/tournaments/*', method: 'POST', lose: true });
    await press(page, 'Zapisz termin meczu');
    await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
    // The first save ended without an answer, so it is open whether the slot was stored. The
    // second one differs in length, and must go through all the same: 09:00 and 45 minutes give
    // 09:45.
    await page.getByLabel('Czas meczu w minutach').fill('45');
    await press(page, 'Zapisz termin meczu');
    await expect(page.getByText('09:00–09:45 · Sala judo')).toBeVisible();
    await press(page, 'Zmień termin meczu');
    await expect(page.getByLabel('Godzina w Polsce')).toHaveValue('09:00');
  });

  test('a parent asks for a seat on the bus and the organizer confirms it', async ({ page, signIn, secondPerson }) => {
    await signIn('parent');
    await openTournament(page, 'Wyjazdowy turniej judo');
    // The view is added with `&`, which relies on the address already having the tournament in its
    // query. The office later opens the very same address.
    const travel = `${page.url()}&widok=dojazd`;
    await page.goto(travel);
    const bus = page.getByRole('article').filter({ hasText: 'Bus klubowy' });
    await expect(bus).toContainText('07:30');
    await expect(page.getByRole('button', { name: 'Dołącz do listy rezerwowej' })).toBeVisible();
    await press(page, 'Zgłoś miejsce');
    await expect(bus).toContainText('Oczekuje na decyzję');

    const office = await secondPerson('manager');
    await office.goto(travel);
    const request = office.getByRole('listitem').filter({ hasText: 'Ignacy Wójcicki' });
    await request.getByRole('button', { name: 'Potwierdź miejsce' }).click();
    await expect(office.getByText('Dostępne miejsca: 4 z 8')).toBeVisible();
  });
});

test('two desks tick who has come, and refuse each other only the same child', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  const desk = await secondPerson('reception');
  for (const one of [page, desk]) await openTab(one, 'Wyjazdowy turniej judo', 'Organizacja zawodów');
  // The place is counted anew at every use, among rows that contain this text. A ticked row must
  // therefore keep it, or the rows behind would move up and `came` would look at another child.
  const entrant = (one: Page, place: number) =>
    one.getByRole('listitem').filter({ hasText: 'Oznacz obecność' }).nth(place);
  const mark = (one: Page, place: number, name = 'Oznacz obecność') =>
    entrant(one, place).getByRole('button', { name }).click();
  const came = (one: Page, place: number) => expect(entrant(one, place)).toContainText('Obecny na zawodach');

  // The desks take turns: places 0 and 2 here, 1 and 3 there. Nothing reloads a desk in between,
  // so each tick may be sent from a list older than the other's last one, and still has to be
  // accepted.
  for (const place of [0, 2]) {
    await mark(page, place);
    await came(page, place);
    await mark(desk, place + 1);
    await came(desk, place + 1);
  }
  // Now both decide about place 4, and in opposite ways. The second desk is refused, and its row
  // must then show what the first has stored, not its own wish.
  await mark(page, 4);
  await came(page, 4);
  await mark(desk, 4, 'Oznacz nieobecność');
  await expect(desk.getByText('Turniej został zmieniony przez inną osobę')).toBeVisible();
  await came(desk, 4);
});

test('whoever stands at the bus sees whom the office has just given a seat', async ({ page, signIn, secondPerson }) => {
  await signIn('manager');
  // The clock has to be replaced before the panel is opened, so that the timers the page sets are
  // the ones moved forward later. Those 31 seconds then pass at once, and the new seat must appear
  // without a reload.
  await page.clock.install();
  const office = await secondPerson('owner');
  for (const one of [page, office]) await openTab(one, 'Wyjazdowy turniej judo', 'Transport i noclegi');
  const seats = page.getByRole('listitem').filter({ hasText: 'Miejsce potwierdzone' });
  const before = await seats.count();
  await press(office, 'Potwierdź miejsce');
  await expect(office.getByText('Decyzja o miejscu została zapisana.')).toBeVisible();
  await page.clock.fastForward('00:31');
  await expect(seats).toHaveCount(before + 1);
});

test('a family signs up and asks for a seat while the office sees to other children', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  const office = await secondPerson('manager');
  // Both pages are loaded before either writes. When the office confirms another child, the
  // family's page is one change behind, and the sign-up chosen before that must still be accepted.
  // The second half repeats this with attendance and a seat.
  for (const one of [page, office]) await openTab(one, 'Otwarte mistrzostwa klubu w badmintonie', 'Zapisy');
  await page.getByLabel('Wybierz uczestnika').selectOption('Zuzanna Wójcicka');
  await press(office, 'Potwierdź udział');
  await expect(office.getByText('Zaktualizowano zgłoszenie.')).toBeVisible();
  await press(page, 'Zgłoś na zawody');
  await expect(page.getByText('Zgłoszenie przyjęto do rozpatrzenia.')).toBeVisible();

  await openTab(page, 'Wyjazdowy turniej judo', 'Transport i noclegi');
  await openTab(office, 'Wyjazdowy turniej judo', 'Organizacja zawodów');
  await press(office, 'Oznacz obecność');
  await expect(office.getByText('Zapisano obecność na zawodach.')).toBeVisible();
  await press(page, 'Zgłoś miejsce');
  await expect(page.getByText('Zgłoszenie miejsca zostało zapisane.')).toBeVisible();
});

test('a confirmed seat is given up after a question, and whoever moves the bus reads that nobody else tells it', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  const office = await secondPerson('manager');
  await openTab(page, 'Wyjazdowy turniej judo', 'Transport i noclegi');
  await press(page, 'Zgłoś miejsce');
  await expect(page.getByText('Zgłoszenie miejsca zostało zapisane.')).toBeVisible();
  await openTab(office, 'Wyjazdowy turniej judo', 'Transport i noclegi');
  // The stem of the surname fits both children of the family, whichever of them the form had
  // chosen, and the status leaves out seats already decided.
  const request = office
    .getByRole('listitem')
    .filter({ hasText: 'Wójcick' })
    .filter({ hasText: 'Oczekuje na decyzję' });
  await request.first().getByRole('button', { name: 'Potwierdź miejsce' }).click();
  await expect(office.getByText('Decyzja o miejscu została zapisana.')).toBeVisible();
  await press(office, 'Edytuj plan');
  await office.getByLabel('Miejsce zbiórki').fill('Parking przy hali');
  await press(office, 'Zapisz plan wyjazdu');
  await expect(office.getByText('Powiedz o tym rodzinom w Ogłoszeniach.')).toBeVisible();

  await page.reload();
  await page.getByRole('tab', { name: 'Transport i noclegi' }).click();
  const seat = page.getByRole('listitem').filter({ hasText: 'Miejsce potwierdzone' }).first();
  // The question and the button that opens it have the same name, so the confirming press is
  // looked for inside the dialog. The seat is checked in between: the first press alone must not
  // give it up.
  const question = page.getByRole('dialog', { name: 'Wycofaj miejsce' });
  await seat.getByRole('button', { name: 'Wycofaj miejsce' }).click();
  await expect(question).toContainText('Miejsce może przypaść kolejnej osobie.');
  await expect(seat).toBeVisible();
  await question.getByRole('button', { name: 'Wycofaj miejsce' }).click();
  await expect(page.getByText('Zgłoszenie zostało wycofane.')).toBeVisible();

  await office.reload();
  await office.getByRole('tab', { name: 'Transport i noclegi' }).click();
  await press(office, 'Edytuj plan');
  await office.getByLabel('Stan planu').selectOption('Anulowano');
  await press(office, 'Zapisz plan wyjazdu');
  await expect(office.getByText('Plan wyjazdu zapisany. Powiedz o tym rodzinom w Ogłoszeniach.')).toBeVisible();
  await press(office, 'Anuluj turniej');
  await office.getByRole('dialog').getByRole('button', { name: 'Anuluj turniej' }).click();
  await expect(office.getByText('Turniej został anulowany. Powiedz o tym rodzinom w Ogłoszeniach.')).toBeVisible();
});

test('whoever draws or moves a tournament reads what is left behind, and so does the child’s family', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  const office = await secondPerson('manager');
  const question = page.getByRole('dialog', { name: 'Wycofaj zgłoszenie' });
  await openTab(page, 'Otwarte mistrzostwa klubu w badmintonie', 'Zapisy');
  const toAll = page.getByText('Imię, inicjał nazwiska i wyniki zobaczy każdy.');
  // Waits for the form first. A count of zero would also be met by a page that has not loaded yet,
  // and would prove nothing.
  await expect(page.getByLabel('Wybierz uczestnika')).toBeVisible();
  await expect(toAll).toHaveCount(0);
  await openTournament(office, 'Otwarte mistrzostwa klubu w badmintonie');
  await press(office, 'Edytuj');
  await office.getByLabel('Udostępnij wyniki publicznie').check();
  await press(office, 'Zapisz zmiany');
  await expect(office.getByText('Wyniki publiczne')).toBeVisible();
  await openTab(page, 'Otwarte mistrzostwa klubu w badmintonie', 'Zapisy');
  await expect(toAll).toBeVisible();
  await page.getByLabel('Wybierz uczestnika').selectOption('Zuzanna Wójcicka');
  await press(page, 'Zgłoś na zawody');
  await press(page, 'Wycofaj zgłoszenie');
  await expect(question).toContainText('Zgłoszenie możesz ponowić do końca zapisów.');
  // Turning back keeps the entry waiting. It is thus still undecided when the schedule is drawn,
  // which is why the family later reads that the child is not in it.
  await question.getByRole('button', { name: 'Wróć' }).click();

  await openTournament(office, 'Otwarte mistrzostwa klubu w badmintonie');
  await expect(office.getByText('Zgłoszenia czekające na przyjęcie: 4.')).toBeVisible();
  await press(office, 'Generuj harmonogram');
  await expect(office.getByText('Harmonogram został wygenerowany.')).toBeVisible();
  await expect(office.getByText('Zgłoszenia czekające')).toHaveCount(0);
  await page.reload();
  await expect(page.getByText('Dziecka nie ma w harmonogramie.')).toBeVisible();

  await openTournament(office, 'Wyjazdowy turniej judo');
  await press(office, 'Edytuj');
  await office.getByLabel('Data').fill('2040-06-02');
  await press(office, 'Zapisz zmiany');
  await expect(office.getByText('Popraw też godziny: Transport i noclegi. Powiedz o tym rodzinom')).toBeVisible();
});

test('a limit that was typed while a colleague closed the registration is saved, and it stays closed', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  const colleague = await secondPerson('manager');
  const isOpen = (one: Page) => one.getByLabel('Pozwól rodzinom zgłaszać uczestników');
  for (const one of [page, colleague]) {
    await openTab(one, 'Otwarte mistrzostwa klubu w badmintonie', 'Zapisy');
    await press(one, 'Ustawienia zapisów');
  }
  const limit = page.getByLabel('Limit listy startowej');
  await limit.press('Control+a');
  await limit.pressSequentially('24');
  await isOpen(colleague).uncheck();
  await press(colleague, 'Zapisz ustawienia zapisów');
  await expect(colleague.getByText('Zapisy rodzinne są zamknięte.')).toBeVisible();
  // Refused, for the registration looks otherwise now; then it does not.
  await press(page, 'Zapisz ustawienia zapisów');
  // The refused save brings the colleague's closing into the form but keeps the typed limit. The
  // second press then sends both, and the server ends with `enabled: false` and a capacity of 24.
  await expect(isOpen(page)).not.toBeChecked();
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(page.getByText('Zapisano ustawienia rejestracji.')).toBeVisible();
  const { stored } = await behind(page);
  expect((await stored()).registration).toMatchObject({ enabled: false, capacity: 24 });
});

for (const [device, wait] of [
  ['', 0],
  [' on a busy phone, too', 300],
] as const) {
  test(`a tapped score is replaced, and a second tap places the cursor${device}`, async ({ page, signIn }) => {
    await signIn('owner');
    await openTournament(page, 'Puchar Zielonego Latawca');
    await press(page, /aby poprawić wynik/);
    // Timers set from here on run later by `wait`: with 300, one of 0 ms comes after 300 and one
    // of 50 after 350. The real function is taken out first, since the replacement would otherwise
    // call itself.
    await page.evaluate((wait) => {
      const { setTimeout } = window;
      Object.assign(window, { setTimeout: (run: () => void, delay = 0) => setTimeout(run, delay + wait) });
    }, wait);
    // The focus stands in the first one already.
    for (const score of await page.getByRole('dialog').getByRole('spinbutton').all()) {
      // The first tap must select the old score, so that 7 replaces it. The second must only place
      // the cursor: were the score selected again, the next 7 would leave 7 instead of 77. With
      // equal digits it does not matter where the cursor lands.
      await score.click();
      await page.keyboard.press('7');
      await expect(score).toHaveValue('7');
      await score.click();
      await page.keyboard.press('7');
      await expect(score).toHaveValue('77');
    }
  });
}

test('a registration that a colleague has closed stays closed when its limit changes', async ({ page, signIn }) => {
  await signIn('owner');
  await openTournament(page, 'Otwarte mistrzostwa klubu w badmintonie');
  await page.getByRole('tab', { name: 'Zapisy' }).click();
  await press(page, 'Ustawienia zapisów');
  const { stored, change } = await behind(page);
  const { deadline, capacity } = (await stored()).registration;
  const limit = page.getByLabel('Limit listy startowej');
  const isOpen = page.getByLabel('Pozwól rodzinom zgłaszać uczestników');
  // The terms as first loaded, with the deadline cut to its date. A `change` that spreads them
  // sets back whatever it does not name, so one without a capacity also returns the limit to its
  // first value.
  const policy = { deadline: deadline.slice(0, 10), capacity };
  const registration = async () => (await stored()).registration;
  const saved = page.getByText('Zapisano ustawienia rejestracji.');
  const decline = async () => {
    await press(page, 'Odrzuć zgłoszenie');
    await page.getByRole('dialog').getByRole('button', { name: 'Odrzuć zgłoszenie' }).click();
  };

  // Refused and taken back: the form holds nothing of hers.
  await limit.fill('2');
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(page.getByText(/^Limit jest mniejszy/).first()).toBeVisible();
  await limit.fill(String(capacity));
  // The limit is back at its loaded value, so nothing in the form counts as typed. After the next
  // action on the page it must follow the server in both fields: closed, and 18.
  await change('/registration-policy', { ...policy, capacity: 18, open: false });
  await decline();
  await expect(isOpen).not.toBeChecked();
  await expect(limit).toHaveValue('18');
  await limit.fill('20');
  // Her own decision is no reason to refuse her.
  await press(page, 'Potwierdź udział');
  await expect(page.getByText('Zaktualizowano zgłoszenie.')).toBeVisible();
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(saved).toBeVisible();
  expect(await registration()).toMatchObject({ enabled: false, capacity: 20 });

  await limit.fill('24');
  // The other way round: the limit of 24 is hers and stays, while the box she has not touched
  // follows the colleague and opens. The save must hold both.
  await change('/registration-policy', { ...policy, open: true });
  await decline();
  await expect(page.getByText(/^Zapisy otwarte do/)).toBeVisible();
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(saved).toBeVisible();
  expect(await registration()).toMatchObject({ enabled: true, capacity: 24 });

  // Sent, lost and taken back: what the server has made of it comes only after that.
  await limit.fill('30');
  await arrange(page, { path: '/tournaments/*', method: 'POST', lose: true });
  const release = await holdReads(page, '/tournaments/*');
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(page.getByText(/Nie dotarła odpowiedź|Brak połączenia/).first()).toBeVisible();
  await limit.fill('24');
  // The wait is set up before the release, or the answer could pass unnoticed. The hold stops the
  // request itself, not its answer, so what arrives is the state at the release, perhaps with the
  // 30 whose answer was lost. The 24 in the field is then a change again and must be sent.
  const loaded = page.waitForResponse(/tournaments/);
  release();
  await loaded;
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(saved).toBeVisible();
  expect(await registration()).toMatchObject({ capacity: 24 });

  // Lost, but loaded as it was sent: from then on it is no change of hers.
  await isOpen.uncheck();
  await arrange(page, { path: '/tournaments/*', method: 'POST', lose: true });
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(page.getByText('Zapisy rodzinne są zamknięte.')).toBeVisible();
  await change('/registration-policy', { ...policy, open: true });
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  await expect(page.getByText(/^Zapisy otwarte do/)).toBeVisible();
  await expect(isOpen).toBeChecked();

  // Never arrived, and taken back: neither is it one over a colleague's later limit.
  await limit.fill('30');
  // Here the request does not reach the server at all, unlike a lost answer, and just once. The
  // colleague's write below goes around the route.
  await page.route('**/registration-policy', (route) => route.abort(), { times: 1 });
  await press(page, 'Zapisz ustawienia zapisów');
  await expect(page.getByText(/Nie dotarła odpowiedź|Brak połączenia/).first()).toBeVisible();
  await limit.fill(String(capacity));
  await change('/registration-policy', { ...policy, capacity: 26, open: true });
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  await expect(limit).toHaveValue('26');
});

test('a dialog opened on coming back does not move a bus or a match back', async ({ page, signIn }) => {
  await signIn('owner');
  await openTournament(page, 'Wyjazdowy turniej judo');
  const { stored, change } = await behind(page);
  const {
    date,
    matches,
    fixture_rooms: [room],
    staff: [referee],
    logistics: { items: plans },
  } = await stored();
  const match = matches.find(({ status }: { status: string }) => status === 'ready');
  // Moves the bus and the match to the same time, in two writes. The plan is sent whole, with its
  // other terms copied from the first load; it ends at 13:00, so `time` has to be earlier.
  const move = async (time: string) => {
    const { kind, title, place, destination, capacity, state } = plans[0];
    const terms = { kind, title, place, destination, capacity, state, start: `${date}T${time}`, end: `${date}T13:00` };
    await change(`/logistics/${plans[0].id}`, terms, 'PUT');
    const slot = { day: date, time, duration: 30, room_id: room.id, referee_id: referee.id };
    await change(`/matches/${match.id}/slot`, slot);
  };
  await move('10:30');
  await page.reload();

  // One round for the bus and one for the match. The 20 typed in both is a number of seats in the
  // first and of minutes in the second, hence 12:00–12:20 although the colleague's slot lasted 30.
  for (const [tab, open, field, save, saved, time] of [
    ['Transport i noclegi', 'Edytuj plan', 'Liczba miejsc', 'Zapisz plan wyjazdu', 'Plan wyjazdu zapisany.', '06:15'],
    [
      'Organizacja zawodów',
      'Zmień termin meczu',
      'Czas meczu w minutach',
      'Zapisz termin meczu',
      '12:00–12:20',
      '12:00',
    ],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    const type = async () => {
      await page.getByLabel(field).fill('20');
      await press(page, save);
    };
    // The order makes the dialog old: the page's next read is held, the colleague moves things,
    // the event asks for a reload, and the form opens on the earlier data. Only then may the newer
    // data in. Waiting for the time in the panel ensures they have come before the save, which
    // must be refused; a form opened afterwards saves and keeps that time.
    const release = await holdReads(page, '/tournaments/*', 1);
    await move(time);
    await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
    await press(page, open);
    release();
    await expect(page.locator('#trn-panel')).toContainText(time);
    await type();
    await expect(page.getByRole('dialog').getByRole('alert')).toContainText('otwórz formularz ponownie');
    await page.keyboard.press('Escape');
    await press(page, open);
    await type();
    await expect(page.getByText(saved)).toBeVisible();
    await expect(page.locator('#trn-panel')).toContainText(time);
  }

  await page.getByRole('tab', { name: 'Transport i noclegi' }).click();
  const panel = page.locator('#trn-panel');
  // Fills a new plan while the page's reload is held, and hands the release to the caller, who
  // decides whether the newer data come before or after the save.
  const addPlan = async (title: string) => {
    const release = await holdReads(page, '/tournaments/*', 1);
    await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
    await press(page, 'Dodaj plan wyjazdu');
    await page.getByLabel('Nazwa planu').fill(title);
    await page.getByLabel('Miejsce zbiórki').fill('Szkoła');
    await page.getByLabel('Cel podróży').fill('Spała');
    return release;
  };
  // What a colleague does elsewhere in the tournament stands in nobody's way.
  await move('12:30');
  let release = await addPlan('Drugi bus');
  release();
  await expect(panel).toContainText('12:30');
  await press(page, 'Zapisz plan wyjazdu');
  await expect(page.getByRole('heading', { name: 'Drugi bus' })).toBeVisible();

  // Newer data that hold her own lost plan make no second one of it.
  release = await addPlan('Trzeci bus');
  await arrange(page, { path: '/tournaments/*', method: 'POST', lose: true });
  await press(page, 'Zapisz plan wyjazdu');
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  // Released only after the lost save, the read reaches the server when the plan is already there.
  // Once the panel shows it, pressing save again must close the dialog and leave a single plan.
  release();
  await expect(panel).toContainText('Trzeci bus');
  await press(page, 'Zapisz plan wyjazdu');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(panel.getByText('Trzeci bus')).toHaveCount(1);
});

test('an id from the address stays one segment of the path', async ({ page, signIn }) => {
  await signIn('owner');
  // Put into the path as it is, this id would turn `/tournaments/../me` into `/me`, which does
  // answer. Not finding a tournament shows that the slash stayed encoded.
  await page.goto(`/panel/turnieje?turniej=${encodeURIComponent('../me')}`);
  await expect(page.getByRole('alert')).toHaveText('Nie znaleziono turnieju');
});

test('a module switched off behind an open panel is told in the place of the tournament', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/turnieje');
  await expect(page.getByRole('article').first()).toBeVisible();
  // The list is already on the screen and nothing tells the page of the switch, so it learns of it
  // from the next press. The empty list turns off every module, and the version is read just
  // before so that the write is accepted.
  await page.request.put('/api/v1/org-modules', {
    data: { enabled: [], expected_version: (await read(page, '/org-modules')).version },
    headers: { 'X-CSRF-Token': (await read(page, '/me')).csrf },
  });
  await press(page, 'Wyjazdowy turniej judo');
  await expect(page.getByText('Moduł „Turnieje i rozgrywki” jest wyłączony')).toBeVisible();
});
