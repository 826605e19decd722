/*
 * Drives the exercise library in a real browser as an instructor, an owner and a parent: finding
 * and starring a drill, making an own version, adding a drill to a lesson plan and sending it as
 * homework. Each test signs in before it opens the library, then acts through roles and Polish
 * labels, as a user would. Where a failure matters, it is arranged just before the click that
 * should meet it. Some tests also read or write through the API with the page's own session, to
 * change data behind an open form or to check what was stored.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

const drill = { id: 'taniec.warmup.echo-rytmiczne', title: 'Rytmiczne echo' };
/**
 * Playwright refuses to click when several elements match, so the last one in document order is
 * taken. The exact flag counts for strings; a regular expression such as /^Taniec/ ignores it.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
/**
 * The name is matched as a substring: the card of "Rytmiczne echo" is also found as "Rytmiczne
 * echo z bębnem" while such a copy is listed.
 */
const card = (page: Page, title: string) => page.getByRole('button', { name: `Otwórz ćwiczenie: ${title}` });

test('an instructor finds a drill, stars it and comes back to its card', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/cwiczenia');
  await press(page, /^Taniec/);
  await page.getByRole('tab', { name: 'Rozgrzewka' }).click();
  await page.getByRole('searchbox', { name: 'Szukaj ćwiczeń' }).fill('rytmiczne echo');
  await expect(page.getByText('1 ćwiczenie', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await card(page, drill.title).click();
  await press(page, 'Ulubione');
  // The button comes back enabled under its new name once the star is set; going back before that
  // could interrupt the change.
  await expect(page.getByRole('button', { name: 'W ulubionych' })).toBeEnabled();
  await page.goBack();
  await expect(card(page, drill.title)).toBeFocused();
  await expect(page.getByRole('button', { name: `Usuń z ulubionych: ${drill.title}` })).toBeVisible();
});

test('a star is set with one call, and leaves the drawing at its step', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/cwiczenia?dyscyplina=pilka-nozna');
  await card(page, 'Trójkąt: podaj i biegnij za piłką').click();
  await press(page, 'Następny krok rysunku');
  // A single star in the pattern does not cross a slash, so this cuts off calls to a drill's own
  // address. Starring must manage without reading the drill again, or the alert checked below
  // would appear.
  await page.route('**/api/v1/exercises/*', (route) => route.abort());
  await press(page, 'Ulubione');
  await expect(page.getByRole('button', { name: 'W ulubionych' })).toBeEnabled();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(page.getByText(/^Krok 1 z/)).toBeVisible();
});

test('an own version is made, edited and archived', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/cwiczenia?dyscyplina=taniec');
  await card(page, drill.title).click();
  await press(page, 'Utwórz własną wersję');
  const editor = page.getByRole('dialog', { name: 'Edytuj ćwiczenie organizacji' });
  await editor.getByLabel('Nazwa ćwiczenia').fill('Rytmiczne echo z bębenkiem');
  await editor.getByLabel('Bezpieczeństwo').fill('a\nb\nc\nd\nPiąta zasada');
  // Four rules fit. The lines a to d take positions 1 to 4, so the fifth is announced as the one
  // that will be dropped.
  await expect(editor.getByText('Pozycja 5 („Piąta zasada”) nie zostanie zapisana.')).toBeVisible();
  await expect(editor.getByLabel('Dyscyplina')).toHaveValue('taniec');
  await expectAccessible(page);
  // The first save is carried out without an answer; what is typed afterwards is saved over it.
  await arrange(page, { path: '/exercises/*', method: 'PATCH', lose: true });
  await press(page, 'Zapisz ćwiczenie');
  await expect(editor.getByRole('alert')).toBeVisible();
  await editor.getByLabel('Nazwa ćwiczenia').fill('Rytmiczne echo z bębnem');
  await press(page, 'Zapisz ćwiczenie');
  // The first save was carried out with "z bębenkiem", so this heading proves that the second was
  // not taken for a mere repeat of it.
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Rytmiczne echo z bębnem');

  await press(page, 'Archiwizuj');
  await page.getByRole('dialog').getByRole('button', { name: 'Archiwizuj' }).click();
  // Waiting for the original first shows that the list has loaded; otherwise the zero count below
  // would also pass on an empty page.
  await expect(card(page, drill.title).first()).toBeVisible();
  await expect(card(page, 'Rytmiczne echo z bębnem')).toHaveCount(0);
});

test('a drill goes into a lesson plan only where it fits, and once', async ({ page, signIn }) => {
  await signIn('instructor');
  // Requests made through page.request carry the cookies of the page, so they act as the signed-in
  // instructor.
  const read = async (path: string) => (await page.request.get(`/api/v1${path}`)).json();
  const [{ id, version }] = (await read('/learning')).items;
  const headers = { 'X-CSRF-Token': (await read('/me')).csrf };
  // Replaces all stages of the plan behind the page's back. Each successful write raises the
  // version by one, which is why the second call passes version + 1; a refused write stops the
  // test here.
  const setStages = (version: number, stages: object[]) =>
    page.request.patch(`/api/v1/learning/${id}`, { data: { version, stages }, headers, failOnStatusCode: true });
  await setStages(version, []);
  await page.goto(`/panel/cwiczenia?cwiczenie=${drill.id}`);
  await press(page, 'Dodaj do konspektu');
  const dialog = page.getByRole('dialog');
  const submit = dialog.getByRole('button', { name: 'Dodaj do konspektu' });
  await dialog.getByLabel('Konspekt', { exact: true }).selectOption(id);
  // The field cuts 500 down to 120. Even with no other stage in the plan that is longer than the
  // class, so the form cannot be submitted.
  await dialog.getByLabel('Minuty na ćwiczenie').fill('500');
  await expect(dialog.getByLabel('Minuty na ćwiczenie')).toHaveValue('120');
  await expect(dialog.getByRole('alert')).toContainText('Etapy przekroczą czas zajęć.');
  await expect(submit).toBeDisabled();

  // Somebody adds a stage meanwhile: the open form is refused, and a new one builds on what they left.
  await setStages(version + 1, [{ id: crypto.randomUUID(), name: 'Powitanie', minutes: 10, instructions: '' }]);
  // One minute fits easily, so the refusal that follows comes from the changed plan and not from
  // the time limit.
  await dialog.getByLabel('Minuty na ćwiczenie').fill('1');
  await submit.click();
  await expect(dialog.getByRole('alert')).toContainText('otwórz formularz ponownie');
  await dialog.getByRole('button', { name: 'Anuluj' }).click();
  await press(page, 'Dodaj do konspektu');
  await dialog.getByLabel('Konspekt', { exact: true }).selectOption(id);
  await dialog.getByLabel('Minuty na ćwiczenie').fill('1');
  // The reopened form counts the stage that was added meanwhile: 10 minutes of "Powitanie" and 1
  // for this drill make 11.
  await expect(dialog.getByText(/^11 \/ \d+ min$/)).toBeVisible();

  await arrange(page, { path: `/learning/${id}`, method: 'PATCH', lose: true });
  await submit.click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  // The first submit was carried out although its answer was lost. This repeat has to end in
  // success without a second stage, which the list of names read from the server confirms.
  await submit.click();
  await expect(dialog.getByRole('link', { name: 'Otwórz konspekt' })).toHaveAttribute('href', new RegExp(id));
  const plan = (await read('/learning')).items.find((one: { id: string }) => one.id === id);
  expect(plan.stages.map(({ name }: { name: string }) => name)).toEqual(['Powitanie', drill.title]);
  await dialog.getByText('Zamknij', { exact: true }).click();
  await expect(page.getByText(/^Dodano do konspektu/)).toBeVisible();
});

test('what is no longer safe at home is no longer recommended there', async ({ page, signIn, secondPerson }) => {
  await signIn('owner');
  const parent = await secondPerson('parent');
  await parent.goto('/panel/cwiczenia');
  // The parent must see the drill before the change, or its absence at the end would prove
  // nothing.
  await expect(card(parent, 'Lustro we dwoje')).toBeVisible();
  await page.goto('/panel/cwiczenia?dyscyplina=taniec');
  await card(page, 'Lustro we dwoje').click();
  await press(page, 'Edytuj ćwiczenie');
  await page.getByLabel('Bezpieczne do wykonania w domu').uncheck();
  await expect(page.getByText('Zniknie z ćwiczeń domowych.')).toBeVisible();
  await press(page, 'Zapisz ćwiczenie');
  // The dialog closes when the save is done; a reload by the parent before that could still fetch
  // the old list.
  await expect(page.getByRole('dialog')).toBeHidden();
  await parent.reload();
  // Some other card has to be there first, so that the hidden one is missing from a loaded list.
  await expect(parent.getByRole('button', { name: /^Otwórz ćwiczenie/ }).first()).toBeVisible();
  await expect(card(parent, 'Lustro we dwoje')).toBeHidden();
});

test('homework keeps its key until it is changed, and the parent reads and prints it', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const keys: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/share')) keys.push(request.postDataJSON().request_key);
  });
  await page.goto(`/panel/cwiczenia?cwiczenie=${drill.id}`);
  await press(page, 'Wyślij rodzinom');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Grupa').selectOption('Akrobatyka, młodsi');
  // The two refusals carry different messages, so the second check cannot pass on the alert left
  // from the first.
  for (const message of ['Pierwsza odmowa.', 'Druga odmowa.']) {
    await arrange(page, { path: `/exercises/${drill.id}/share`, method: 'POST', status: 503, message });
    await press(page, 'Wyślij · Akrobatyka, młodsi');
    await expect(dialog.getByRole('alert')).toContainText(message);
  }
  await dialog.getByLabel('Grupa').selectOption('Taniec współczesny');
  await press(page, 'Wyślij · Taniec współczesny');
  // This click is answered by an alert without a request: the keys collected below hold two
  // refused sends and the final one.
  await expect(dialog.getByRole('alert')).toContainText('Sprawdź to teraz.');
  await dialog.getByLabel('Słowo od prowadzącego').fill('Klaszczcie razem.');
  await press(page, 'Wyślij · Taniec współczesny');
  await expect(dialog.getByRole('status')).toContainText('Wysłano do opiekunów grupy Taniec współczesny.');
  // Each key is replaced by the place where it first occurs. The result 0, 0, 2 means that the
  // retry reused the first key, while the send to another group with a new note got its own.
  expect(keys.map((key) => keys.indexOf(key))).toEqual([0, 0, 2]);

  const parent = await secondPerson('parent');
  await parent.setViewportSize(screens.phone);
  await parent.goto('/panel/cwiczenia');
  await card(parent, drill.title).click();
  await expect(parent.getByRole('blockquote')).toContainText('Klaszczcie razem.');
  await expectAccessible(parent);
  // Stands in for the browser's print window and notes the heading of the sheet at the moment of
  // printing, since the sheet is removed afterwards. An empty text means that printing ran without
  // a sheet, null that it never ran.
  await parent.evaluate(() => {
    window.print = () =>
      sessionStorage.setItem('printed', document.querySelector('.ov-printing > .ov-print-root h1')?.textContent ?? '');
  });
  await press(parent, 'Drukuj');
  await expect.poll(() => parent.evaluate(() => sessionStorage.getItem('printed'))).toBe(drill.title);
  // Shift types nothing but counts as a sign of life from the user. The press is repeated, with a
  // short wait each time, until the printed copy has left the page.
  await expect(async () => {
    await parent.keyboard.press('Shift');
    await expect(parent.locator('.ov-print-root')).toHaveCount(0, { timeout: 100 });
  }).toPass();
});
