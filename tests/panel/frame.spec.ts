/*
 * Tests what surrounds the sections of the panel: loading, dialogs, the search palette, the
 * drawer, the bell, titles and messages about writes. Many tests change or hold an answer first,
 * then act, then let the answer go, and check the screen on both sides of that moment. Events sent
 * to the window stand for a finished synchronization or a returning connection and make the page
 * load again. Waits for a request or response are set up before the step that causes it, as it
 * could otherwise be missed.
 */
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads, holdWrites } from '../support/trouble';

const unavailable = 'Ta sekcja nie jest dostępna dla Twojej roli';

test('a write keeps its dialog busy until the new data is there', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/placowki');
  await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa placówki').fill('Łazarz');
  await dialog.getByLabel('Adres').fill('ul. Głogowska 3');
  await dialog.getByLabel('Miasto').fill('Poznań');

  // The refusal has to be used up by the first press: the second one, with the same values, is
  // expected to succeed.
  await arrange(page, { path: '/resources/branches', status: 422, message: 'Taka placówka już istnieje.' });
  await dialog.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(dialog.getByText('Taka placówka już istnieje.')).toBeVisible();
  await expect(dialog.getByLabel('Nazwa placówki')).toHaveValue('Łazarz');

  const release = await holdReads(page, '/bootstrap');
  await dialog.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The toast tells that the write is done, while the button is still busy because the reload is
  // held. A dialog closing at this point would uncover a list without the new branch.
  await expect(page.locator('.toast')).toBeVisible();
  await expect(dialog.getByRole('button', { name: 'Zapisywanie…' })).toBeDisabled();
  release();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Łazarz' })).toBeVisible();
});

test('a reload that fails in the background leaves the screen, with what was typed', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/uczestnicy');
  const search = page.getByRole('searchbox');
  await search.fill('zielon');
  await arrange(page, { path: '/bootstrap', status: 400, message: 'Przerwa w pracy serwera.' });
  // The event asks for a reload without anybody pressing anything, and that reload meets the
  // arranged failure. It is told in a status beside the screen, so the search field lives on with
  // its text, also through the retry.
  await page.evaluate(() => window.dispatchEvent(new CustomEvent('orva-sync', { detail: { sent: 1, conflicts: 0 } })));
  const notice = page.getByRole('status').filter({ hasText: 'Przerwa w pracy serwera.' });
  await expect(notice).toBeVisible();
  await expect(search).toHaveValue('zielon');
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(notice).toBeHidden();
  await expect(search).toHaveValue('zielon');
});

test('no screen begins before there is data', async ({ page, signIn }) => {
  await signIn('reception');
  // Arranged before the first visit, so there are no earlier data to fall back on, and the failure
  // takes the place of the screen.
  await arrange(page, { path: '/bootstrap', status: 400, message: 'Przerwa w pracy serwera.' });
  await page.goto('/panel/uczestnicy');
  await expect(page.getByRole('alert')).toContainText('Przerwa w pracy serwera.');
  // Hidden elements are counted too: a section that was drawn and merely covered would fail here.
  await expect(page.getByRole('searchbox', { includeHidden: true })).toHaveCount(0);
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByRole('searchbox')).toBeVisible();
});

test('blocks hold the place of the data while it is under way', async ({ page, signIn }) => {
  await signIn('reception');
  // A handler that neither answers nor passes the request on leaves it pending, so the loading
  // state lasts as long as the test needs.
  await page.route('**/api/v1/bootstrap', () => undefined);
  await page.goto('/panel/uczestnicy');
  const blocks = page.getByRole('status').filter({ hasText: 'Wczytywanie danych' }).locator('.ov-skeleton');
  await expect(blocks).toHaveCount(4);
  // all() does not wait, so the count above has to settle first. A block without a box gives
  // undefined, which fails the comparison just as a flat one does.
  for (const block of await blocks.all()) expect((await block.boundingBox())?.height).toBeGreaterThan(40);
});

test('a section of an optional module opens once the modules are known', async ({ page, signIn }) => {
  await signIn('parent');
  const release = await holdReads(page, '/org-modules');
  await page.goto('/panel/karnety');
  const loading = page.getByRole('main').getByText('Wczytywanie danych');
  // Once the navigation is drawn, the frame knows who is signed in, but not yet which modules are
  // on. In between the section must say that it is loading, not that it is unavailable to the
  // role.
  await expect(page.getByRole('navigation').first()).toBeVisible();
  await expect(loading).toBeAttached();
  await expect(page.getByText(unavailable)).toBeHidden();
  release();
  await expect(loading).not.toBeAttached();
  await expect(page.getByText(unavailable)).toBeHidden();
  // The second is nobody's section, but a name that every object of the language knows.
  for (const section of ['obecnosci', 'constructor']) {
    // Each goto loads the panel afresh, so the refusal must also come out right when the section
    // is the first thing opened.
    await page.goto(`/panel/${section}`);
    await expect(page.getByText(unavailable)).toBeVisible();
  }
});

test('counts follow live events, and what a slow load could not know is asked after it', async ({ page, signIn }) => {
  await signIn('owner');
  const stream = page.waitForResponse('**/api/v1/events*');
  await page.goto('/panel/placowki');
  // The event is posted only after the stream has answered. One sent earlier could go by before
  // the page listens.
  await stream;
  const bell = page.locator('.topbar .ov-count');
  await expect(bell).toBeVisible();
  // parseInt reads the number at the start of the bell's text and ignores the words after it.
  const before = Number.parseInt((await bell.textContent()) ?? '', 10);

  // The answer is made up and differs from the old count by five, so the new number can come only
  // from asking again after the event.
  await page.route('**/api/v1/notifications', (route) => route.fulfill({ json: { unread: before + 5, items: [] } }));
  await page.request.post('/api/v1/sample/event', {
    data: { event: 'notification.new', data: { category: 'payment' } },
  });
  await expect(bell).toContainText(String(before + 5));

  // What happens while a slow full load is under way is not in its answer.
  const counts = [99, 2];
  // Answers are handed out in the order of the requests: 99 to the slow load, 2 to the one after
  // it.
  await page.route('**/api/v1/notifications', (route) =>
    route.fulfill({ json: { unread: counts.shift(), items: [] } }),
  );
  // Playwright asks the handler added last first, so a hold registered after the counts stops a
  // request before it takes a number.
  const release = await holdReads(page, '/notifications', 1);
  const late = page.waitForRequest('**/api/v1/notifications');
  await page.evaluate(() => window.dispatchEvent(new CustomEvent('orva-sync', { detail: { sent: 1, conflicts: 0 } })));
  await late;
  await page.request.post('/api/v1/sample/event', { data: { event: 'notification.read' } });
  // Time for a request that should not come. Both numbers are still unused afterwards, so the
  // event did not start a second load beside the held one.
  await page.waitForTimeout(500);
  expect(counts.length).toBe(2);
  release();
  // The 2 has to replace the 99 of the slow load. The \D after it keeps a number such as 20 from
  // passing.
  await expect(bell).toHaveText(/^2\D/);
});

test('Ctrl+K finds a record from inside a field and opens its section', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/obiekty');
  // The shortcut is pressed with the cursor in the section's own search field, where a handler
  // that leaves fields alone would not react.
  await page.getByRole('searchbox').focus();
  await page.keyboard.press('Control+k');
  const palette = page.getByRole('dialog', { name: 'Znajdź w swojej przestrzeni' });
  // Written in capitals and with L for Ł. Unicode decomposition does not take ł apart into l and a
  // mark, so a search that merely strips accents would miss it.
  await palette.getByRole('searchbox').fill('PLYWANIE');
  await expectAccessible(page);
  await palette
    .getByRole('button', { name: /Grupy i zajęcia/ })
    .first()
    .click();
  await expect(page).toHaveURL('/panel/grupy');
  await expect(palette).toBeHidden();

  await page.keyboard.press('Control+k');
  await palette.getByRole('searchbox').fill('hala sportowa');
  // No result is focused or clicked here: Enter from the field itself has to open the section.
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/panel/obiekty');
});

test('on a phone the drawer opens from the bottom bar and closes behind a choice', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('owner');
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Więcej' }).click();
  const drawer = page.locator('#panel-drawer');
  // Without exact, the name would also match a link that has this word as part of a longer name.
  await drawer.getByRole('link', { name: 'Placówki', exact: true }).click();
  await expect(page).toHaveURL('/panel/placowki');
  await expect(page).toHaveTitle('Placówki — Orvano');
  await expect(drawer).toBeHidden();
  await expectAccessible(page);

  // By keyboard: into the menu, out of it without a choice, and on to the chosen section.
  const more = page.getByRole('button', { name: 'Więcej' });
  await more.press('Enter');
  // The drawer opens with the focus on the section the person is in. Escape gives it back to the
  // button, while a choice moves it into the main part of the new section, so the next Tab starts
  // there.
  await expect(drawer.getByRole('link', { name: 'Placówki', exact: true })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(more).toBeFocused();
  await more.press('Enter');
  await drawer.getByRole('link', { name: 'Grupy i zajęcia' }).press('Enter');
  await expect(page.getByRole('main', { name: 'Grupy i zajęcia' })).toBeFocused();
});

test('the title names the section and follows the choice of language', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/placowki');
  await expect(page).toHaveTitle('Placówki — Orvano');
  await page.getByLabel('Język aplikacji').first().selectOption('en');
  // No reload lies between the choice and this check, so the title must follow the language on the
  // open page.
  await expect(page).toHaveTitle('Branches — Orvano');
});

test('on a phone the account menu changes the language', async ({ page, signIn }) => {
  await signIn('parent');
  await page.setViewportSize(screens.phone);
  await page.goto('/panel');
  // The menu is opened after the screen has its heading, so that the press does not fall into the
  // loading.
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await page.locator('.account').click();
  await expectAccessible(page);
  await page.locator('.menu-panel').getByLabel('Język aplikacji').selectOption('en');
  await expect(page).toHaveTitle('Home — Orvano');
});

test('a dialog of the frame that cannot be drawn says so and leaves the frame working', async ({ page, signIn }) => {
  await signIn('owner');
  // The boundary reports the throw as uncaught; this one is expected.
  await page.addInitScript(() => window.addEventListener('error', (event) => event.preventDefault()));
  // The real answer is kept apart from programs, which gets a null entry. The branches can still
  // be drawn, while the palette fails on it.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    await route.fulfill({ json: { ...data, programs: [null] } });
  });
  await page.goto('/panel/placowki');
  await expect(page.getByRole('button', { name: 'Dodaj placówkę' })).toBeVisible();
  await page.keyboard.press('Control+k');
  await expect(page.getByRole('dialog', { name: 'Coś poszło nie tak' })).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Dodaj placówkę' }).click();
  // Another dialog opening after the failed one shows that the failure was contained and left
  // nothing blocking the panel.
  await expect(page.getByRole('dialog').getByLabel('Nazwa placówki')).toBeVisible();
});

test('a write that fails after its screen was left is told with what it was about', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/karnety');
  const release = await holdWrites(page, '/passes/products/*/publication');
  const product = page.getByRole('article').filter({ hasText: 'Ukryj nową sprzedaż' }).first();
  // The name is read while the card is on the screen, since the message is checked after leaving
  // the section.
  const name = await product.getByRole('heading').innerText();
  await arrange(page, { path: '/passes/products/*', method: 'POST', status: 422, message: 'Pakiet jest używany.' });
  await product.getByRole('button', { name: 'Ukryj nową sprzedaż' }).click();
  await page.getByRole('link', { name: 'Grupy i zajęcia' }).click();
  await expect(page.getByRole('heading', { name: 'Grupy i zajęcia' })).toBeVisible();
  release();
  // With the card gone, a bare "Pakiet jest używany." would leave open which product and which
  // action is meant, so the message carries both.
  await expect(page.locator('.toast')).toHaveText(`${name} · Ukryj nową sprzedaż: Pakiet jest używany.`);
});

test('after a lost answer the screen shows what the server holds, also when the line comes back later', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/karnety');
  const product = page.getByRole('article').filter({ hasText: 'Ukryj nową sprzedaż' }).first();
  const name = await product.getByRole('heading').innerText();
  await arrange(page, { path: '/passes/products/*', method: 'POST', lose: true });
  // The pattern ends at passes or bootstrap, so the write under passes/products still reaches the
  // server. What is cut off are the reads that would show its result.
  await page.route('**/api/v1/{passes,bootstrap}', (route) => route.abort());
  await product.getByRole('button', { name: 'Ukryj nową sprzedaż' }).click();
  const doubt = page.getByText('Zmiana mogła zostać zapisana. Sprawdź to, zanim spróbujesz ponownie.');
  await expect(doubt).toBeVisible();
  // The locator asks for the old label of the button, so the screen still shows the state from
  // before the write, next to the doubt about it.
  await expect(product).toBeVisible();

  await page.unroute('**/api/v1/{passes,bootstrap}');
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  // A new locator is needed: the first one looks for "Ukryj nową sprzedaż", which the card loses
  // as soon as the true state is loaded. Its name, read earlier, finds it again.
  const offer = page.getByRole('article').filter({ hasText: 'INDYWIDUALNIE' }).filter({ hasText: name });
  await expect(offer).toContainText('Opublikuj ofertę');
  await expect(doubt).toBeVisible();
});

test('a reload in the background does not let a second press save over somebody else’s change', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  // A page from the same context shares the session, so both are the same owner in two tabs. Both
  // open the editor before either saves and so start from the same version.
  const colleague = await page.context().newPage();
  for (const person of [page, colleague]) await person.goto('/panel/strona');
  const save = (person: typeof page) => person.getByRole('button', { name: 'Zapisz wersję' }).click();
  const outcome = (person: typeof page) => person.locator('.site-editor .outcome');
  await page.getByLabel('Nagłówek').fill('Mój nagłówek');
  await colleague.getByLabel('Opis').fill('Opis koleżanki');
  await save(colleague);
  await expect(outcome(colleague)).toContainText('Nowa wersja została zapisana.');

  for (const _ of ['first press', 'second press']) {
    // A refused save makes the page load the shared data again. If the form took the newer version
    // from there, the second press would be accepted and write over the colleague's text, so it is
    // tried after that reload.
    const reloaded = page.waitForResponse('**/api/v1/bootstrap');
    await save(page);
    await reloaded;
    await expect(outcome(page)).toContainText('otwórz formularz ponownie');
  }
  await expect(page.getByLabel('Nagłówek')).toHaveValue('Mój nagłówek');
  await page.reload();
  // After a fresh load the server's state is on the screen, and the colleague's description is
  // still in it.
  await expect(page.getByLabel('Opis')).toHaveValue('Opis koleżanki');
});

test('a section waits for the list of modules, which is asked for again after a failure', async ({ page, signIn }) => {
  await signIn('owner');
  const requests: string[] = [];
  let failures = 1;
  await page.route('**/api/v1/org-modules', (route) => {
    requests.push(route.request().method());
    // The count is compared before it goes down: the first request finds 1 and is aborted, the
    // second finds 0 and passes on.
    return failures-- > 0 ? route.abort() : route.fallback();
  });
  await page.goto('/panel/karnety');
  await expect(page.getByRole('heading', { name: 'Karnety', level: 1 })).toBeVisible();
  await expect(page).toHaveTitle(/^Karnety/);
  // Exactly two requests: the failed one and one more that the page makes by itself, as nothing is
  // pressed here. A third would mean that it goes on asking after it has the list.
  expect(requests).toEqual(['GET', 'GET']);
});
