/*
 * Drives lesson plans through the browser, from building, saving and sharing them to leading a
 * lesson and confirming homework. Each test signs in with one role and works by the visible
 * labels, as a person would. Several tests make requests fail, lose their answer or wait, which
 * fixes the order of events that would otherwise be a race. When a colleague has to interfere, a
 * second signed-in page changes the plan through the API, and the first page learns of it when it
 * loads the list again.
 */
import type { Page, Route } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads, holdWrites } from '../support/trouble';

/**
 * A string matches any part of the accessible name, whatever its case, and a click fails if
 * several buttons match. The locator is looked up anew at each use, so it can be kept while the
 * page changes.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Potwierdź' }).click();

/** A colleague changes a plan elsewhere. */
async function correct({ request }: Page, plan: string, change: object) {
  // The request context shares its cookies with the page, so these calls act as whoever is signed
  // in there. The token read here goes back in the header of the write.
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const { items } = await (await request.get('/api/v1/learning')).json();
  // The name must match exactly; if no plan has it, the destructuring throws and the test stops
  // here.
  const { id, version } = items.find(({ name }: { name: string }) => name === plan);
  // The version was read a moment ago, so the change builds on the newest state of the plan.
  const data = { version, ...change };
  // Without failOnStatusCode a refused change would pass silently, and the test would go on with
  // an unchanged plan.
  await request.patch(`/api/v1/learning/${id}`, { data, headers: { 'X-CSRF-Token': csrf }, failOnStatusCode: true });
}

test('an instructor builds the stages from an outline and the library', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/materialy');
  await button(page, 'Nowy konspekt').click();
  await page.getByLabel('Temat zajęć').fill('Gwiazda');
  await button(page, 'Zaproponuj przebieg').click();
  await confirm(page);
  const warmup = page.getByRole('group', { name: 'Etap 2' });
  await warmup.getByRole('button', { name: 'Dodaj ćwiczenie z biblioteki' }).click();
  await button(page, /^Dodaj do etapu/)
    .first()
    .click();
  await page.keyboard.press('Escape');
  // The first field holds the length of the stage, the last one that of the drill just added.
  const minutes = warmup.getByLabel('Minuty');
  const length = await minutes.first().inputValue();
  // Typing key by key matters here: the field passes through 6 before it reaches 62, whereas fill
  // would set the number at once.
  await minutes.last().press('ControlOrMeta+a');
  await page.keyboard.type('62');
  await expect(minutes.first()).toHaveValue('62');
  // This leaves 6, which fits into the stage again, so the stage must return to the length it had
  // before it grew to 62.
  await page.keyboard.press('Backspace');
  await expect(minutes.first()).toHaveValue(length);
  // 500 is cut to 120, and the stage grows with it to 120 and no further.
  await minutes.last().fill('500');
  await expect(warmup.getByText('Ćwiczenia w etapie: 120 min z 120 min')).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('Etapy trwają dłużej niż zajęcia.');
  await expectAccessible(page);
  // The alert about the total length is a warning only; the plan can still be saved and led.
  await button(page, 'Zapisz konspekt').click();
  await expect(page.getByText('Ćwiczenia z biblioteki: 1 · 120 min')).toBeVisible();
  await expect(button(page, 'Prowadź zajęcia')).toBeEnabled();
});

test('a plan is saved and shared, whatever is lost on the way', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/materialy');
  await button(page, 'Nowy konspekt').click();
  await page.getByLabel('Temat zajęć').fill('Gwiazda');

  // The plan is created, but the editor never hears of it; what is typed afterwards must not be lost.
  await page.route('**/api/v1/learning', (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, 'Zapisz konspekt').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByLabel('Zadanie lub propozycja ćwiczenia').fill('Gwiazda po linii');
  await button(page, 'Zapisz konspekt').click();
  const detail = page.getByRole('region', { name: 'Szczegóły materiału' });
  await expect(detail.getByText('Gwiazda po linii', { exact: true })).toBeVisible();
  const tile = button(page, /Gwiazda.*60 min/);
  // A single tile shows that the second save continued the plan already created instead of adding
  // another.
  await expect(tile).toHaveCount(1);

  await button(page, 'Udostępnij rodzinom').click();
  // Every reload fails until that has been told: a quiet one may still follow the first save.
  const refuseReads = (route: Route) =>
    route.request().method() === 'GET' ? route.fulfill({ status: 503, json: {} }) : route.fallback();
  // Only reads of the list are refused; writes fall through, so the sharing itself succeeds and
  // just the reload after it fails.
  await page.route('**/api/v1/learning', refuseReads);
  await confirm(page);
  await expect(page.getByRole('alert')).toContainText('Zmiana jest zapisana');
  // unroute needs the same function that was registered. Nothing is clicked from here until the
  // tile shows its new state, so the page has to recover by itself.
  await page.unroute('**/api/v1/learning', refuseReads);
  await expect(page.getByText('Materiał udostępniony rodzinom.')).toBeVisible();
  // The creation whose answer was lost counts as version 1, and the save after it made version 2.
  await expect(tile).toContainText('Udostępniono v2');
  await button(page, 'Zobacz potwierdzenia').click();
  await expect(detail.getByText('Do wykonania').first()).toBeVisible();
  await expectAccessible(page);

  const history = button(page, 'Historia udostępnionych materiałów');
  // Pressing a key puts the focus on the button first, so the last expectation can check that
  // closing the dialog brings it back there.
  await history.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Historia materiałów' })).toContainText('Gwiazda po linii');
  await page.keyboard.press('Escape');
  await expect(history).toBeFocused();
});

test('a text that a colleague writes behind the question is not shared unread', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  await page.goto('/panel/materialy');
  await button(page, /Przewrót w tył/).click();
  const detail = page.getByRole('region', { name: 'Szczegóły materiału' });
  // The old text has to be on the screen before the colleague changes it, or the instructor would
  // be asked about the new one from the start.
  await expect(detail).toContainText('Przewrót w tył');
  await correct(await secondPerson('owner'), 'Przewrót w tył', { homework: 'Jeszcze nie gotowe' });

  // As after a pause: the list loads again while the button is pressed.
  const answer = await holdReads(page, '/learning');
  // The event makes the page load its list again; the answer is held, so the button below is still
  // pressed in front of the old text.
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  await button(page, 'Udostępnij rodzinom').click();
  // Released only once the question has been asked, so the new text arrives behind the open
  // dialog.
  answer();
  // Waiting for the new text keeps the confirmation from overtaking the reload.
  await expect(detail).toContainText('Jeszcze nie gotowe');
  await confirm(page);
  // The alert is looked for inside the dialog, which must therefore stay open after the refusal.
  await expect(page.getByRole('dialog').getByRole('alert')).toContainText('Sprawdź aktualny stan');
});

test('nothing is added to a plan while it is being saved', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/materialy');
  await button(page, 'Nowy konspekt').click();
  await page.getByLabel('Temat zajęć').fill('Gwiazda');
  const answer = await holdWrites(page, '/learning', 1);
  await button(page, 'Zapisz konspekt').click();
  // It would go with the editor.
  await button(page, 'Dodaj etap').click();
  // A click waits until its button is enabled, and the save is still held, so the press did land
  // and was ignored. A disabled button would have blocked the test instead.
  await expect(page.getByRole('group', { name: 'Etap 1' })).toHaveCount(0);
  answer();
  await expect(page.getByRole('region', { name: 'Szczegóły materiału' })).toContainText('Gwiazda');
});

test('a plan gets the group that was chosen after its first answer was lost', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/materialy');
  await button(page, 'Nowy konspekt').click();
  const editor = page.getByRole('region', { name: 'Edytor konspektu' });
  await editor.getByLabel('Temat zajęć').fill('Gwiazda');
  // The server receives the plan without the group chosen below, while the editor sees only a
  // failed request. Later requests pass untouched.
  await page.route('**/api/v1/learning', (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await button(page, 'Zapisz konspekt').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await editor.getByLabel('Grupa').selectOption({ label: 'Taniec współczesny' });
  await button(page, 'Zapisz konspekt').click();
  // No change can move the first plan, so this is another one.
  await expect(page.getByRole('alert')).toContainText('Sprawdź to teraz.');
  // The first retry ended in the alert, so it takes one more press to save the plan with the
  // chosen group.
  await button(page, 'Zapisz konspekt').click();
  await expect(page.getByRole('region', { name: 'Szczegóły materiału' })).toContainText('Taniec współczesny');
});

test('an editor saves over its own lost write, and is left only after a question', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('instructor');
  await page.goto('/panel/materialy');
  await button(page, /Stanie na rękach przy ścianie/).click();
  await button(page, 'Edytuj').click();
  const topic = page.getByLabel('Temat zajęć');
  await topic.fill('Gwiazda');
  const home = page.getByRole('navigation', { name: 'Szybka nawigacja' }).getByRole('link').first();
  await home.click();
  // This part of the label is enough to find the button that keeps the form open.
  await page.getByRole('dialog').getByRole('button', { name: 'Wróć' }).click();
  await expect(topic).toHaveValue('Gwiazda');

  await arrange(page, { path: '/learning/*', method: 'PATCH', lose: true });
  await button(page, 'Zapisz konspekt').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(button(page, 'Odśwież')).toBeHidden();
  await topic.fill('Gwiazda po linii');
  // The server already holds the lost write and is ahead of the version the editor was opened
  // with. The editor must recognise that change as its own and not treat it as a conflict.
  await button(page, 'Zapisz konspekt').click();
  await expect(page.getByRole('region', { name: 'Szczegóły materiału' })).toContainText('Gwiazda po linii');

  await button(page, 'Edytuj').click();
  await topic.fill('Przewrót');
  await home.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(topic).toBeHidden();
  await expect(page).not.toHaveURL(/materialy/);
});

test('the browser’s back button takes no lesson plan along without a question', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel');
  const materials = page.getByRole('link', { name: 'Konspekty', exact: true });
  await materials.click();
  await button(page, 'Nowy konspekt').click();
  // Nothing has been entered yet, so going back needs no question.
  await page.goBack();
  await expect(page).toHaveURL('/panel');

  await materials.click();
  await button(page, 'Nowy konspekt').click();
  const topic = page.getByLabel('Temat zajęć');
  await topic.fill('Gwiazda');
  const question = page.getByRole('dialog', { name: 'Opuścić formularz?' });
  await page.goBack();
  await expectAccessible(page);
  // Escape counts as staying: the text is kept, and the address must again match the page that is
  // shown.
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await expect(topic).toHaveValue('Gwiazda');
  await expect(page).toHaveURL('/panel/materialy');

  // Drills are work too, although nobody types them.
  await topic.fill('');
  await button(page, 'Dodaj etap').click();
  await page.goBack();
  await question.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(page).toHaveURL('/panel');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // Whoever stays after going forward still has the same page behind them.
  await materials.click();
  await page.getByRole('link', { name: 'Kalendarz', exact: true }).first().click();
  await expect(page).toHaveURL('/panel/kalendarz');
  // The history now holds the panel, the plans and the calendar, with the plans in the middle, so
  // leaving is possible in both directions.
  await page.goBack();
  await button(page, 'Nowy konspekt').click();
  await topic.fill('Gwiazda');
  await page.goForward();
  await question.getByRole('button', { name: 'Wróć do formularza' }).click();
  await expect(topic).toHaveValue('Gwiazda');
  // One step back must reach the panel. If the refused step forward had left an extra entry, this
  // would end on the plans instead.
  await page.goBack();
  await question.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(page).toHaveURL('/panel');

  // Whoever stays and then gives up the change stands before the same plan again.
  await materials.click();
  await button(page, /Stanie na rękach przy ścianie/).click();
  await button(page, 'Edytuj').click();
  await topic.fill('Gwiazda');
  await page.goBack();
  await question.getByRole('button', { name: 'Wróć do formularza' }).click();
  await button(page, 'Anuluj edycję').click();
  // Giving up the change has a question of its own, separate from the one about leaving the form.
  await confirm(page);
  await expect(page.getByRole('region', { name: 'Szczegóły materiału' })).toContainText('Stanie na rękach');
});

test('whoever leaves an editor for the shelf finds it closed, with the rejected text', async ({ page, signIn }) => {
  await signIn('instructor');
  // The saved name is read from the API because the editor is later compared with it.
  const { items } = await (await page.request.get('/api/v1/learning')).json();
  await page.goto(`/panel/materialy?lesson=${items[0].id}`);
  await button(page, 'Edytuj').click();
  const topic = page.getByLabel('Temat zajęć');
  await topic.fill('Gwiazda');
  const goToShelf = async (answer: string) => {
    // The link leads to the same page without the lesson in its address, so the editor has to be
    // closed although the path stays the same.
    await page.getByRole('link', { name: 'Konspekty', exact: true }).click();
    await page.getByRole('dialog').getByRole('button', { name: answer }).click();
  };
  await goToShelf('Wróć do formularza');
  await expect(topic).toHaveValue('Gwiazda');
  await goToShelf('Odrzuć i przejdź');
  await expect(topic).toBeHidden();

  // Going back restores the address with the lesson; the editor opened there must start from the
  // saved name, not from the discarded one.
  await page.goBack();
  await button(page, 'Edytuj').click();
  await expect(topic).toHaveValue(items[0].name);

  // Nobody is asked about a new order that is being saved, so it stays until that has succeeded.
  const firstStage = page.getByLabel('Nazwa etapu').first();
  // Remembers which stage came first, so that the moved order can be told from the saved one.
  const first = await firstStage.inputValue();
  await button(page, 'Przenieś etap 1 w dół').click();
  // The refusal is arranged before the write is held, so the save stays open until it is released
  // and then fails.
  await arrange(page, { path: '/learning/*', status: 422, message: 'Nie teraz.' });
  const answer = await holdWrites(page, '/learning/*', 1);
  await button(page, 'Zapisz konspekt').click();
  await page.getByRole('link', { name: 'Konspekty', exact: true }).click();
  // The address changes at once, while the save is still waiting for its answer.
  await expect(page).toHaveURL('/panel/materialy');
  answer();
  await expect(page.getByText('Nie teraz.')).toBeVisible();
  // The editor is still there after the refusal, with the new order in it, so the work can be
  // saved again.
  await expect(firstStage).not.toHaveValue(first);
});

test('a running stage survives a reload', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('instructor');
  const start = Date.now();
  // This fixes what Date reports but lets timers run, so the page can redraw its countdown after
  // each jump in time.
  await page.clock.setFixedTime(start);
  const lead = async () => {
    // A full page load drops everything held in memory, so a second call shows what outlives the
    // page.
    await page.goto('/panel/materialy');
    await button(page, /Stanie na rękach przy ścianie/).click();
    await button(page, 'Prowadź zajęcia').click();
  };
  await lead();
  await button(page, 'Uruchom minutnik').click();
  await page.clock.setFixedTime(start + 3 * 60_000);
  await lead();
  // The stage lasts 12 minutes and 3 have passed, so 9 remain, although the page was loaded anew
  // in between.
  await expect(page.getByRole('timer')).toHaveText('09:00');
  // A pause on offer means that the countdown is still running and was not merely restored at its
  // last value.
  await expect(button(page, 'Pauza')).toBeEnabled();
  await expectAccessible(page);

  // Twenty minutes are past the end of the 12-minute stage, which must be reported as finished
  // without another reload.
  await page.clock.setFixedTime(start + 20 * 60_000);
  await expect(page.getByText('Etap zakończony. Możesz przejść dalej.')).toBeVisible();
  await button(page, 'Następny etap').click();
  await expect(page.getByRole('timer')).toHaveText('40:00');
});

test('a lesson goes on by the plan with which it was begun, and the next one by the newest', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  await page.goto('/panel/materialy');
  await button(page, /Stanie na rękach przy ścianie/).click();
  await button(page, 'Prowadź zajęcia').click();
  await button(page, 'Następny etap').click();
  const lesson = page.getByRole('dialog', { name: 'Prowadź zajęcia' });
  await expect(lesson).toContainText('Etap 2 z');

  const office = await secondPerson('owner');
  await correct(office, 'Stanie na rękach przy ścianie', { name: 'Stanie na rękach' });
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  // The open lesson hides the region behind it from the accessibility tree, hence includeHidden.
  // Waiting for version 2 proves that the change has arrived before the lesson is checked again.
  await expect(page.getByRole('region', { name: 'Szczegóły materiału', includeHidden: true })).toContainText(
    'WERSJA 2',
  );
  await expect(lesson).toContainText('Etap 2 z');

  await button(page, 'Wróć do konspektu').click();
  await button(page, 'Prowadź zajęcia').click();
  // The old name begins with the new one, so without an exact match the old heading would pass as
  // well.
  await expect(lesson.getByRole('heading', { name: 'Stanie na rękach', exact: true })).toBeVisible();
  await expect(lesson).toContainText('Etap 1 z');
});

test('a parent follows a link to a material, confirms its task and takes that back', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  const { items } = await (await page.request.get('/api/v1/learning')).json();
  // Takes the first material that has homework, since one without it has no task to confirm.
  await page.goto(`/panel/materialy?lesson=${items.find(({ homework }: { homework: string }) => homework).id}`);
  await button(page, 'Zrobione').click();
  await expect(page.getByText('Potwierdzono wykonanie')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Cofnij').click();
  await expect(page.getByText('Zadanie czeka na wykonanie')).toBeVisible();
});

test('a plan is found at the second try and carried into the editor, once', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/cwiczenia?widok=trening&dyscyplina=koszykowka');
  const find = button(page, 'Ułóż plan z biblioteki');
  // Set up after the page has opened, so that the one failure hits the loading of the drills.
  await page.route('**/koszykowka*', (route) => route.abort(), { times: 1 });
  await find.click();
  await expect(page.getByRole('alert')).toContainText('Nie udało się wczytać pakietu ćwiczeń.');
  await find.click();
  const transfer = button(page, 'Przenieś do szkicu konspektu');
  await expect(transfer).toBeVisible();
  await page.getByLabel('Wiek uczestników').fill('11');
  // The plan was drawn up for another age, so it can't be carried over until it has been sought
  // again.
  await expect(transfer).toBeHidden();
  await find.click();
  await transfer.click();
  await expect(page.getByLabel('Temat zajęć')).toHaveValue('Koszykówka · 45 min');
  await expect(button(page, 'Zapisz konspekt')).toBeDisabled();
  // The draft must not be carried over a second time: an enabled button for a new plan shows that
  // no editor has opened by itself.
  await page.reload();
  await expect(button(page, 'Nowy konspekt')).toBeEnabled();
});
