/*
 * Follows announcements from the office that writes them to the people who read them, across the
 * feed, the details, the editor and the form for schedule changes. Several tests need two sides at
 * once: secondPerson gives another signed-in page, or the API is called directly to change things
 * behind the open page's back. Live updates are either real, once openLive has seen the event
 * stream answer, or imitated by hearOfChange. Answers held back with holdWrites let a test act
 * while a request is still under way, which is where most of the rules about closing and staying
 * apply.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Opens a page and waits until it hears live events. */
async function openLive(page: Page, path: string) {
  // Armed before the page opens, because the stream may answer during loading. A response counts
  // as soon as its headers arrive, so waiting works even though the stream itself does not end.
  const stream = page.waitForResponse('**/api/v1/events*');
  await page.goto(path);
  await stream;
}

/**
 * Leaves the details of one announcement open. The title may be a part of the button's name, since
 * the same button also carries the state and the reading count.
 */
async function openSent(page: Page, title: string) {
  await page.getByRole('tab', { name: 'Wysłane i zaplanowane' }).click();
  await button(page, title).click();
}

/**
 * Shared by tests that expect this notice and tests that expect its absence, so both must look for
 * the same words.
 */
const gone = 'Tego ogłoszenia już tu nie ma. Mogło zostać wycofane albo wygasnąć.';

/**
 * Raises the event inside the page, so the application reacts as to news from the server although
 * nothing has changed there.
 */
const hearOfChange = (page: Page) => page.evaluate(() => dispatchEvent(new Event('orva-announcements-changed')));

test('the office announces a cancelled class, a parent reads it, and the office sees that', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  const parent = await secondPerson('parent');
  await parent.setViewportSize(screens.phone);
  // The parent's page is open before anything is published and is not loaded again, so the link
  // followed later can reach it by live events alone.
  await openLive(parent, '/panel');

  await page.goto('/panel/kalendarz');
  await page.getByRole('tab', { name: 'Miesiąc' }).click();
  await button(page, 'Następny okres').click();
  // Going one month ahead gives a class that is still to come whatever the day of the run. The
  // selector leaves out classes that cannot be dragged or are already off.
  await page.locator('.cal-chip[draggable="true"][title*="Judo"]:not(.off)').last().click();
  await button(page, 'Odwołaj zajęcia').click();
  await page.getByLabel('Powód (widoczny dla rodzin)').fill('Zawody w hali');
  // The button that opened the dialog has the same name; the last one in the document is the
  // confirmation.
  await button(page, 'Odwołaj zajęcia').last().click();
  await page.getByRole('link', { name: 'Opublikuj ogłoszenie o zmianie' }).click();

  // The link must carry the cancelled class and its reason along, so that the change is already
  // chosen when the form opens.
  await expect(page.getByRole('radio', { name: /^Odwołane zajęcia · Judo.*Zawody w hali/ })).toBeChecked();
  await expectAccessible(page);
  await button(page, 'Przygotuj ogłoszenie').click();
  const title = 'Odwołane zajęcia: Judo, białe pasy';
  await expect(page.getByLabel('Tytuł')).toHaveValue(title);
  await page.getByRole('checkbox', { name: /^Judo/ }).uncheck();
  // Puts back the group that was unticked a line earlier; without it the families concerned would
  // not be in the audience.
  await button(page, 'Dodaj brakujące grupy').click();
  await page.getByRole('checkbox', { name: /^Pilne/ }).check();
  await expectAccessible(page);
  await button(page, /^Opublikuj dla \d+ osób/).click();
  await expect(page.getByRole('status').filter({ hasText: 'Ogłoszenie zostało opublikowane.' })).toBeVisible();
  await expect(page).toHaveURL('/panel/ogloszenia');
  await expect(button(page, title)).toContainText('Przeczytało 0 z');

  // Armed before the click that causes it and awaited before the office looks at its readers.
  // Otherwise the office could open the list before the reading was stored.
  const read = parent.waitForResponse('**/announcements/*/read');
  await parent.getByRole('region', { name: 'Ogłoszenia' }).getByRole('link', { name: title }).click();
  const card = parent.getByRole('article', { name: title });
  await expect(card).toBeFocused();
  await expect(card).toBeInViewport();
  await expect(card.getByRole('group', { name: 'Szczegóły zmiany' })).toContainText('Powód: Zawody w hali');
  await read;
  await expectAccessible(parent);

  await button(page, title).click();
  // Without exact, a tab called 'Nieprzeczytane' would match as well.
  await page.getByRole('tab', { name: 'Przeczytane', exact: true }).click();
  // One pattern in an array demands exactly one entry, so nobody else may be listed as a reader.
  await expect(page.getByRole('list', { name: 'Odbiorcy' }).getByRole('listitem')).toHaveText([
    /^Agata WójcickaRodzicPrzeczytano/,
  ]);
  await expectAccessible(page);
});

test('what stays in sight is read, what lies below is not, until all is marked', async ({ page, signIn }) => {
  // On a small screen part of the feed lies below the edge, which this test depends on.
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  await page.goto('/panel/ogloszenia?zajecia=any&id=unknown');
  const isNew = (name: string) => page.getByRole('article', { name }).getByText('Nowe', { exact: true });
  // This card keeps its mark until the button for all is pressed. The next one loses it by being
  // in sight; that check is repeated until the mark is gone, so it also waits for the reading.
  await expect(isNew('Wejście na basen')).toBeVisible();
  await expect(isNew('Pokaz na koniec')).toBeHidden();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText(gone)).toBeVisible();

  await button(page, 'Oznacz wszystkie jako przeczytane').click();
  await expect(isNew('Wejście na basen')).toBeHidden();
  await page.getByRole('tab', { name: 'Wygasłe' }).click();
  await expect(page.getByRole('article')).toHaveText([/Dzień otwarty.*Wygasło/s]);
});

test('a notification opened over an old list finds the new announcement, and says of a withdrawn one that it is gone', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  const office = await secondPerson('owner');
  // Nothing tells the open list of the news.
  await page.route('**/api/v1/events*', (route) => route.abort());
  await page.goto('/panel/ogloszenia');
  await expect(page.getByRole('article').first()).toBeVisible();

  const { csrf } = await (await office.request.get('/api/v1/me')).json();
  // Requests made through a page share its cookies, so they count as the signed-in office. Writes
  // also need the token from /me in a header, as the application is not there to add it.
  const send = async (path: string, data: object) =>
    (await office.request.post(`/api/v1${path}`, { data, headers: { 'X-CSRF-Token': csrf } })).json();
  const audience = { scope: 'organization', branch_ids: [], group_ids: [], roles: ['parents'] };
  const { announcement } = await send('/announcements', {
    title: 'Dziś nie ma zajęć',
    body: 'Awaria w hali.',
    mode: 'publish',
    audience,
  });
  // Goes through the notifications as a person would. first() allows for more than one
  // notification about the same announcement.
  const follow = async () => {
    await button(page, /^Powiadomienia/).click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /Dziś nie ma zajęć/ })
      .first()
      .click();
  };
  await follow();
  // The list was loaded before this announcement existed and hears no events, so the card can
  // appear only if following the notification fetches the feed again.
  await expect(page.getByRole('article', { name: 'Dziś nie ma zajęć' })).toBeFocused();
  await expect(page.getByText(gone)).toHaveCount(0);

  await page.getByRole('link', { name: 'Ogłoszenia' }).first().click();
  // Withdraws the announcement behind the open page. The version is the one returned on creation.
  await send(`/announcements/${announcement.id}/archive`, { version: announcement.version, archived: true });
  await follow();
  await expect(page.getByText(gone)).toBeVisible();
  await expect(page.getByRole('article', { name: 'Dziś nie ma zajęć' })).toHaveCount(0);

  await signIn('instructor');
  await page.goto('/panel/ogloszenia?id=unknown');
  await expect(page.getByRole('dialog').getByText(gone)).toBeVisible();
  // Something that is gone is not a failed loading, so no retry is offered.
  await expect(button(page, 'Spróbuj ponownie')).toHaveCount(0);
});

test('a draft whose publishing failed after it was stored is published by the next press', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ogloszenia');
  await openSent(page, 'Warsztaty z gościem');
  await button(page, 'Edytuj').click();
  await page.getByRole('tab', { name: 'Teraz' }).click();
  // The route serves one request. The first press is refused at the publishing step, and the
  // second reaches the server.
  await page.route('**/publish', (route) => route.fulfill({ status: 503, json: { message: 'Przerwa.' } }), {
    times: 1,
  });
  await button(page, /^Opublikuj dla/).click();
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Przerwa.');
  // Has to go on from the draft that the first press already stored, and not fail on it or stop at
  // saving.
  await button(page, /^Opublikuj dla/).click();
  await expect(button(page, 'Warsztaty z gościem')).toContainText('Opublikowane');
});

test('whoever has gone back before the answer stays where they are, and is told of it', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/cennik?zakladka=rabaty');
  await page.getByRole('link', { name: 'Ogłoszenia' }).first().click();
  await button(page, 'Nowe ogłoszenie').first().click();
  await page.getByLabel('Tytuł').fill('Zbiórka');
  await page.getByLabel('Treść').fill('O piątej przy hali.');
  await page.getByRole('tab', { name: 'Cała organizacja' }).click();
  await page.getByRole('tab', { name: 'Szkic' }).click();
  const release = await holdWrites(page, '/announcements');
  const sent = page.waitForRequest(
    (request) => request.method() === 'POST' && request.url().endsWith('/announcements'),
  );
  await button(page, 'Zapisz szkic').click();
  // The request must have left before the page does; otherwise going back would merely abandon a
  // form that was never sent.
  await sent;
  await page.goBack();
  await button(page, 'Odrzuć i przejdź').click();
  // Opens an unrelated form, so that the late answer arrives while something else is being typed.
  await button(page, 'Nowy rabat').first().click();
  const name = page.getByRole('dialog').getByLabel('Nazwa');
  await name.fill('Dla rodzeństwa');
  release();
  // The result is told in a toast. The open dialog, its text and the address must stay as they
  // are.
  await expect(page.locator('.toast')).toContainText('Nowe ogłoszenie');
  await expect(name).toHaveValue('Dla rodzeństwa');
  await expect(page).toHaveURL('/panel/cennik?zakladka=rabaty');
});

test('the button counts the chosen audience only, and a guest of the group is not in it', async ({ page, signIn }) => {
  await signIn('owner');
  await page.route('**/api/v1/bootstrap', async (route) => {
    // Fetches the real data and adds to it, so the rest of the page works as usual.
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    data.participants?.push({ id: 'guest', version: 1, name: 'Wanda Gościnna' });
    const pottery = data.groups?.find(({ name }) => name.startsWith('Ceramika'));
    // Takes the last pottery class in the list. Without such a class the destructuring throws, and
    // the test stops here instead of passing with no guest.
    const { id } = data.occurrences!.findLast(({ group_id }) => group_id === pottery?.id)!;
    data.attendance?.push({ occurrence_id: id, participant_id: 'guest', status: 'makeup', version: 1 });
    // Passing the response along keeps its status and headers and replaces just the body.
    await route.fulfill({ response, json: data });
  });
  await page.goto('/panel/ogloszenia');
  await button(page, 'Nowe ogłoszenie').first().click();
  await page.getByRole('checkbox', { name: /^Ceramika/ }).check();
  await expect(button(page, /^Opublikuj dla \d+ osób$/)).toBeVisible();
  const guest = page.getByText('Nie obejmuje odrabiających: Wanda Gościnna');
  await expect(guest).toBeVisible();
  const release = await holdWrites(page, '/announcements/audience-preview');
  await page.getByRole('tab', { name: 'Cała organizacja' }).click();
  await expect(page.getByRole('dialog').locator('[aria-busy=true]')).toBeVisible();
  // While the new audience is being counted, the button shows no number. The old count and the old
  // guest would describe an audience that is no longer chosen.
  await expect(button(page, /^Opublikuj/)).toHaveText('Opublikuj');
  await expect(guest).toHaveCount(0);
  release();
  await expect(button(page, /^Opublikuj dla \d+ osób$/)).toBeVisible();
});

test('a live change closes an editor only while nothing was typed in it', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ogloszenia');
  const edit = async () => {
    await openSent(page, 'Nowe godziny recepcji');
    await button(page, 'Edytuj').click();
    // Waiting for the locked branch makes sure that the form is filled before an event is raised.
    await expect(page.getByRole('checkbox', { name: /Bałuty/ })).toBeDisabled();
  };
  await edit();
  await hearOfChange(page);
  // Nothing was typed, so closing loses nothing. In the second round the typed text keeps the
  // editor open, and it can still be saved after the event.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await edit();
  await page.getByLabel('Treść').fill('Do 21:00.');
  await hearOfChange(page);
  await button(page, 'Zapisz zmiany').click();
  await button(page, 'Nowe godziny recepcji').click();
  // The mark and the body are separate elements whose texts are read without a gap, hence
  // 'edytowanoDo'.
  await expect(page.getByRole('dialog').getByRole('article')).toContainText('edytowanoDo 21:00.');
});

test('an instructor words a change of place from a link; only an https map link is drawn', async ({ page, signIn }) => {
  await signIn('instructor');
  const { upcoming } = await (await page.request.get('/api/v1/announcements/schedule-change/sources')).json();
  // The twenty-first class lies well down the list, so seeing it in the viewport shows that the
  // form scrolls to the class named in the link. The test needs at least that many upcoming
  // classes.
  await page.goto(`/panel/ogloszenia?zajecia=${upcoming[20].id}`);
  await expect(page.getByRole('checkbox', { name: /^\d\d:/, checked: true })).toBeInViewport();
  await expect(page.getByLabel('Początek')).toHaveValue(/^\d\d:\d\d$/);
  await page.getByRole('checkbox', { name: 'Godzina' }).uncheck();
  await button(page, 'Przygotuj ogłoszenie').click();
  // With the hour unticked nothing is left that changes, so no announcement can be prepared.
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Zaznacz, co się zmienia.');
  await page.getByRole('checkbox', { name: 'Miejsce' }).check();
  await page.getByLabel('Nowe miejsce').selectOption('other');
  await page.getByLabel('Nazwa miejsca').fill('Orlik');
  await page.getByLabel('Adres').fill('Polna 1');
  await arrange(page, { path: '/announcements/options', status: 400, message: 'Przerwa.' });
  await button(page, 'Przygotuj ogłoszenie').click();

  // Without its options the editor may not publish; the retry below loads them, as the failure was
  // arranged beforehand.
  await expect(button(page, /^Opublikuj/)).toBeDisabled();
  await button(page, 'Spróbuj ponownie').click();
  await button(page, 'Pokaż, jak zobaczą to odbiorcy').click();
  const map = page.getByRole('dialog').locator('.an-place').getByRole('link');
  // The name and address are joined as 'Orlik, Polna 1' and encoded: the comma becomes %2C and
  // each space %20.
  await expect(map).toHaveAttribute('href', /^https:.*query=Orlik%2C%20Polna%201$/);
  await page.getByLabel('Link do mapy').fill('javascript:alert(1)');
  // The preview draws no link at all for another scheme, and publishing refuses it as well.
  await expect(map).toHaveCount(0);
  await button(page, /^Opublikuj dla/).click();
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Link do mapy musi zaczynać się od https://');
  await button(page, 'Anuluj').click();
  await expect(page).toHaveURL('/panel/ogloszenia');
});

test('a new room for two classes tells no new hours, nor does a class that was chosen by mistake', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/ogloszenia');
  await button(page, 'Zmiana terminu lub miejsca').click();
  await page.getByRole('tab', { name: 'Wybierz zajęcia' }).click();
  const classes = page.getByRole('group', { name: 'Wybierz zajęcia' }).getByRole('checkbox');
  const [first = '', ...others] = await page
    .getByRole('group', { name: 'Wybierz zajęcia' })
    .locator('b')
    .allInnerTexts();
  // Finds a class with another starting time by comparing the first five characters, such as
  // 16:00. The added one makes up for the first label being split off: for 16:00, 16:00, 17:30 the
  // index among the others is 1, so the checkbox is number 2. Two different times are needed,
  // since a search without a match would lead back to the first class.
  const other = 1 + others.findIndex((label) => label.slice(0, 5) !== first.slice(0, 5));
  const preview = page.waitForRequest('**/schedule-change/preview');

  await classes.first().check();
  await expect(page.getByLabel('Początek')).toHaveValue(first.slice(0, 5));
  await classes.nth(other).check();
  // Two classes with different hours have no common start to show, so the field is empty.
  await expect(page.getByLabel('Początek')).toHaveValue('');
  await page.getByRole('checkbox', { name: 'Miejsce' }).check();
  await page.getByLabel('Nowe miejsce').selectOption({ index: 1 });
  await button(page, 'Przygotuj ogłoszenie').click();
  // The keys are compared in full: an empty start must not be sent as a new hour along with the
  // new room.
  expect(Object.keys((await preview).postDataJSON().change_source)).toEqual([
    'occurrence_ids',
    'reason',
    'new_room_id',
  ]);
  await expect(page.getByLabel('Treść')).not.toHaveValue(/zmienia się na/);
  await button(page, 'Anuluj').click();

  await button(page, 'Zmiana terminu lub miejsca').click();
  await page.getByRole('tab', { name: 'Wybierz zajęcia' }).click();
  await classes.first().check();
  await classes.first().uncheck();
  await classes.nth(other).check();
  // The class ticked by mistake must leave no trace: the start shown is that of the class that
  // remains.
  await expect(page.getByLabel('Początek')).toHaveValue(others[other - 1]?.slice(0, 5) ?? '');

  // The end goes with the start until somebody says another one.
  await page.getByLabel('Początek').fill('10:00');
  const end = page.getByRole('textbox', { name: 'Koniec' });
  await expect(end).toHaveValue(/^1[01]:/);
  await classes.nth(other).uncheck();
  await classes.first().check();
  // A start typed by hand outlasts a change of class, unlike one that was filled in from the
  // class.
  await expect(page.getByLabel('Początek')).toHaveValue('10:00');
  await expect(end).toHaveValue(/^1[01]:/);
});

test('a link to what is not in the feed opens the details, whose actions follow the state', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  // Asks the server for a scheduled announcement, which the feed does not show, instead of relying
  // on a fixed id.
  const { items } = await (await page.request.get('/api/v1/announcements?status=scheduled')).json();
  await page.goto(`/panel/ogloszenia?id=${items[0].id}`);
  const actions = page.locator('.an-actions').getByRole('button');
  // The array checks the full set of actions and their order. It changes with each state: archived
  // leaves just restoring, and published drops publishing and holding back.
  await expect(actions).toHaveText(['Edytuj', 'Opublikuj teraz', 'Wstrzymaj publikację', 'Przenieś do archiwum']);
  await button(page, 'Przenieś do archiwum').click();
  await expect(actions).toHaveText(['Przywróć']);
  await button(page, 'Przywróć').click();
  await button(page, 'Opublikuj teraz').click();
  await button(page, 'Przypnij').click();
  await expect(actions).toHaveText(['Edytuj', 'Odepnij', 'Przenieś do archiwum']);
  await expect(page.getByRole('region', { name: 'Odbiorcy' })).toContainText('Agata Wójcicka');
  await page.keyboard.press('Escape');
  // Closing also takes the id out of the address, so the details do not open again by themselves.
  await expect(page).toHaveURL('/panel/ogloszenia');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a live change closes the details, but not over the refusal of an action under way', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ogloszenia');
  await openSent(page, 'Zapisy na następne półrocze');
  await arrange(page, { path: '/announcements/*', method: 'POST', status: 409, message: 'Konflikt.', times: 9 });
  // Keeps the publishing under way until release is called, so that the live change falls in the
  // middle of it.
  const release = await holdWrites(page, '/announcements/*/publish');
  await button(page, 'Opublikuj teraz').click();
  await expect(button(page, 'Edytuj')).toBeDisabled();
  // The details must stay open here, or the refusal that follows would have no place to be read.
  await hearOfChange(page);
  release();
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Konflikt.');
  // The same event now closes the details, because no action is waiting for its answer any more.
  await hearOfChange(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
