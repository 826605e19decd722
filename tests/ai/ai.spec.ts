/*
 * Exercises the AI page as a parent, an owner, an instructor and the reception see it, including
 * refusals, lost answers and double presses. A test signs in, stages its trouble with arrange,
 * holdWrites or a route, and then works the page through its labels. sentTo collects the posted
 * bodies, which show what the screen cannot: whether a repeated request kept its key and whether a
 * double press sent one request or two. Staging and listening have to come before the press they
 * concern.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

/**
 * A string matches any part of a name, whatever its case: 'Rozlicz' would also find a button
 * ending in 'rozliczona'. Names that must match whole are passed as an anchored pattern.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** The bodies that are sent to a path from now on. */
function sentTo(page: Page, path: string): Record<string, unknown>[] {
  // The caller gets this very array, and the listener goes on filling it. It can be taken before
  // the first press and read at the end of the test.
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    // Matching the end of the address lets '/decision' catch a proposal with any id, and leaves
    // out addresses with a query, such as assistant?locale. Requests are noted when they are sent,
    // so refused and lost ones count too.
    if (request.method() === 'POST' && request.url().endsWith(path)) bodies.push(request.postDataJSON());
  });
  return bodies;
}

test('a parent consents, asks, outlasts a failure and withdraws', async ({ page, signIn }) => {
  await signIn('parent');
  await page.setViewportSize(screens.phone);
  const questions = sentTo(page, '/ai/assistant');
  await page.goto('/panel/ai');
  const agree = page.getByLabel('Zgadzam się na przetwarzanie');
  await agree.check();
  // One of the two boxes is not enough to give consent.
  await expect(button(page, 'Wyrażam zgodę')).toBeDisabled();
  await page.getByLabel('ukończone 18 lat').check();
  await button(page, 'Wyrażam zgodę').click();

  const question = page.getByLabel('Twoje pytanie');
  const sending = page.getByLabel('ostatnie wiadomości do: OpenAI');
  // The box is ticked before every question because consent covers one sending; after the refusal
  // below it is expected to be clear again.
  const ask = async () => {
    await sending.check();
    await button(page, 'Wyślij').click();
  };
  await question.fill('Jak zachęcić dziecko?');
  await ask();
  await expect(page.getByRole('log')).toContainText('To odpowiedź przykładowa');
  await expect(page.getByText('Dziś pozostało: 19')).toBeVisible();
  await expectAccessible(page);

  await arrange(page, { path: '/ai/assistant', status: 503, message: 'Przerwa.', times: 2 });
  // Armed before the question is sent, since a quick reload could be over before a later wait
  // began.
  const reloaded = page.waitForResponse(/assistant\?locale/);
  await question.fill('A potem?');
  await ask();
  await reloaded;
  await expect(page.getByRole('alert')).toHaveText('Przerwa.');
  // The refused question stays in the field, which is why the next ask can send it without typing.
  await expect(question).toHaveValue('A potem?');
  await expect(sending).not.toBeChecked();
  // The tags in this answer must turn up in the log as plain characters; if they were drawn as
  // markup, the text would lack them. The glob has no query, so reading assistant?locale still
  // goes through.
  await page.route('**/api/v1/ai/assistant', (route) => route.fulfill({ json: { text: '<b>Odpocznij</b>' } }));
  await ask();
  // The s flag lets the dots cross line breaks, so the pattern checks the order: first answer,
  // second question, second answer.
  await expect(page.getByRole('log')).toContainText(/przykładowa.*A potem\?.*<b>Odpocznij<\/b>/s);
  // Three asks give three different keys. The Set drops repeats, so a post sent again under the
  // same key would not raise the count.
  expect(new Set(questions.map(({ requestKey }) => requestKey)).size).toBe(3);

  await button(page, 'Wycofaj zgodę na AI').click();
  await expect(agree).not.toBeChecked();
  await agree.check();
  await button(page, 'Wyrażam zgodę').click();
  await expect(question).toBeVisible();
  // Consenting again starts an empty conversation; what was said before the withdrawal does not
  // come back.
  await expect(page.getByRole('log')).toBeEmpty();
});

test('an assistant whose first status fails is unavailable', async ({ page, signIn }) => {
  await signIn('parent');
  await arrange(page, { path: '/ai/assistant', status: 500 });
  await page.goto('/panel/ai');
  await expect(page.getByText('Asystent AI jest chwilowo niedostępny')).toBeVisible();
});

test('a cloud request keeps its key until it is closed, also when the reload fails', async ({ page, signIn }) => {
  await signIn('owner');
  const sent = sentTo(page, '/ai/reply');
  await page.goto('/panel/ai');
  const history = page.getByRole('region', { name: 'Historia zapytań w chmurze' });
  await expect(history.getByRole('listitem')).toHaveCount(8);
  await page.getByRole('tab', { name: 'OpenAI' }).click();
  await page.getByLabel('Co chcesz przygotować?').fill('Pomysły na zajęcia');
  const send = button(page, 'Przygotuj odpowiedź');

  await arrange(page, { path: '/ai/reply', lose: true });
  await send.click();
  await expect(page.getByRole('alert')).toContainText('Brak połączenia');
  await send.click();
  await expect(button(page, 'Zgłoś odpowiedź AI')).toBeVisible();
  // Waits until the request has fully ended, so that the next press is not made on a disabled
  // button.
  await expect(send).toBeEnabled();
  await expect(button(page, 'Pokaż wszystkie (12)')).toBeVisible();

  await arrange(page, { path: '/ai/reply', status: 409, code: 'AI_RESULT_UNKNOWN', message: 'Niepewne.' });
  // The cost figures fail together with the reply. The alert then speaks of the costs, and the key
  // of the uncertain request must survive all the same.
  await arrange(page, { path: '/ai/budget', status: 400, message: 'Koszty niedostępne.' });
  await send.click();
  await expect(page.getByRole('alert')).toContainText('Koszty niedostępne.');
  // Pressing this accepts that the earlier attempt may still be charged. It closes that request,
  // and the next press may take a new key.
  await button(page, 'poprzednia próba może zostać rozliczona').click();
  await send.click();
  await expect(button(page, 'Pokaż wszystkie (13)')).toBeVisible();
  // The four posts are the lost one, its repeat, the uncertain one and the one after closing. The
  // first three share a key; the fourth has its own and adds one entry to the history, from 12 to
  // 13.
  expect(sent.map(({ request_key }) => request_key === sent[0]?.request_key)).toEqual([true, true, true, false]);

  await button(page, /^Rozlicz$/).click();
  await button(page, 'Zwolnij rezerwację').click();
  await expect(history).toContainText('Rezerwacja zwolniona');
  await expect(button(page, /^Rozlicz$/)).toHaveCount(0);
  await expectAccessible(page);
});

test('a proposal outlasts a refusal, and a double press makes one task', async ({ page, signIn }) => {
  await signIn('owner');
  const decisions = sentTo(page, '/decision');
  await page.goto('/panel/ai');
  await button(page, 'Propozycja zadania').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa').fill('Policz maty');
  await arrange(page, { path: '/ai/proposals', method: 'POST', status: 422, message: 'Popraw termin.' });
  await dialog.getByRole('button', { name: 'Zapisz do decyzji' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Popraw termin.');
  // Pressed again without retyping, so the dialog must have kept its fields through the refusal.
  await dialog.getByRole('button', { name: 'Zapisz do decyzji' }).click();

  const card = page.getByRole('article').filter({ hasText: 'Policz maty' });
  await card.getByRole('button', { name: 'Zatwierdź i zapisz' }).dblclick();
  await expect(card).toContainText('Zatwierdzona');
  // Comparing the whole array checks the body and the number of posts at once: a second click that
  // got through would make it two.
  expect(decisions).toEqual([{ version: 1, decision: 'approve' }]);
  await page.goto('/panel/zadania');
  await expect(page.getByText('Policz maty')).toHaveCount(1);
});

test('a task is proposed while the cloud still answers, whose refusal is not its own', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ai');
  await arrange(page, { path: '/ai/reply', status: 503, message: 'Chmura odpoczywa.' });
  const answer = await holdWrites(page, '/ai/reply');
  await page.getByRole('tab', { name: 'OpenAI' }).click();
  await page.getByLabel('Co chcesz przygotować?').fill('Pomysły na zajęcia');
  await button(page, 'Przygotuj odpowiedź').click();
  await button(page, 'Propozycja zadania').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa').fill('Policz maty');
  // The reply is still held back at this point. The dialog must not share its busy state with the
  // cloud request.
  await expect(dialog.getByRole('button', { name: 'Zapisz do decyzji' })).toBeEnabled();
  answer();
  // Exactly one alert on the whole page tells of the refusal, and the next line makes sure that it
  // is not inside the dialog.
  await expect(page.getByRole('alert').filter({ hasText: 'Chmura odpoczywa.' })).toHaveCount(1);
  await expect(dialog).not.toContainText('Chmura odpoczywa.');
  await dialog.getByRole('button', { name: 'Zapisz do decyzji' }).click();
  await expect(page.getByRole('article').filter({ hasText: 'Policz maty' })).toBeVisible();
});

test('an instructor drafts from an own shortcut and proposes the lesson plan', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/ai');
  // An array demands these tabs and no others, in this order, so an instructor gets no OpenAI tab.
  // It also proves that the page is drawn before the next line looks for buttons that must be
  // missing.
  await expect(page.getByRole('tab')).toHaveText(['Lokalnie', 'Automatycznie']);
  await expect(button(page, /Propozycja zadania|Oblicz wariant/)).toHaveCount(0);
  await button(page, 'Nowy skrót').click();
  await page.getByLabel('Nazwa skrótu').fill('Obroty');
  await page.getByLabel('Alias skrótu').fill('Obroty-1');
  await page.getByLabel('Czas (min)').fill('30');
  await button(page, 'Zapisz skrót').click();
  await button(page, '/obroty-1').click();
  await page.getByLabel('Grupa do projektu').selectOption({ index: 1 });
  await page.getByLabel('Temat lub cel').fill('Piruet');
  await button(page, 'Przygotuj projekt').click();
  await expect(page.getByLabel('Treść projektu')).toHaveValue(/30 min/);
  await page.getByLabel('Grupa do projektu').selectOption('');
  await expect(page.getByLabel('Treść projektu')).toHaveCount(0);
  await page.getByLabel('Grupa do projektu').selectOption({ index: 1 });
  // No new draft was asked for since the group was cleared and chosen again, so the earlier one
  // must return with its group.
  await button(page, 'Zapisz do decyzji').click();
  await expect(page.getByRole('article').filter({ hasText: 'Piruet' })).toContainText('Czeka na decyzję');

  // The next draft never comes; the one on the screen can still be copied.
  await page.route('**/ai/studio/draft', () => {});
  // Reading the clipboard back below needs this permission.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, 'Przygotuj projekt').click();
  await button(page, 'Kopiuj treść').click();
  await expect(page.getByText('Treść skopiowana.')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('30 min');

  await button(page, '/wiadomosc').click();
  // Another shortcut drops the draft but keeps the typed topic.
  await expect(page.getByLabel('Treść projektu')).toHaveCount(0);
  await expect(page.getByLabel('Temat lub cel')).toHaveValue('Piruet');
});

test('a drafted lesson plan names the group that it is for', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ai');
  await button(page, 'Projekt konspektu').click();
  const dialog = page.getByRole('dialog');
  // The name is read from the list, so the test does not depend on what the groups are called,
  // just on there being a second option.
  const group = await dialog.getByLabel('Grupa').getByRole('option').nth(1).innerText();
  await dialog.getByLabel('Grupa').selectOption(group);
  await expect(dialog.getByLabel('Nazwa')).toHaveValue(`Plan zajęć — ${group}`);
  await expect(dialog.getByLabel('Treść')).toHaveValue(new RegExp(`umiejętności grupy ${group}`));
});

test('each notice needs its own consent; the simulator keeps its last figures', async ({ page, signIn }) => {
  await signIn('reception');
  const orders = sentTo(page, '/core-notice');
  await page.goto('/panel/ai');
  const consent = page.getByLabel('przekazać ten temat do OpenAI');
  await page.getByLabel('Temat komunikatu').selectOption('schedule');
  await consent.check();
  await page.getByLabel('Temat komunikatu').selectOption('registration');
  // Consent belongs to the topic it was given for. Changing the topic takes it back, and so does
  // sending, as checked further down.
  await expect(consent).not.toBeChecked();
  await consent.check();
  await button(page, 'Przygotuj szkic').dblclick();
  await expect(page.getByText('kolejność zgłoszeń')).toBeVisible();
  await expect(consent).not.toBeChecked();
  // This check does not wait, so it comes after the finished draft is on the screen.
  expect(orders).toHaveLength(1);

  const simulator = page.getByRole('region', { name: 'Co, jeśli' });
  await button(page, 'Oblicz wariant').click();
  // In a pattern \s also matches a no-break space, which a plain space would not.
  await expect(simulator).toContainText(/588,00\szł/);
  await arrange(page, { path: '/ai/scenario', status: 503, message: 'Przerwa.' });
  await button(page, 'Oblicz wariant').click();
  // The failure is shown above the last figures, which stay instead of being cleared.
  await expect(simulator).toContainText(/Przerwa\..*588,00\szł/);

  const price = simulator.getByLabel('Opłata (grosze)');
  // Selecting first makes the typed characters replace the old price instead of adding to it.
  await price.selectText();
  await price.pressSequentially('150,5');
  await price.press('Enter');
  await expect(simulator).toContainText(/606,00\szł/);
});

test('without a group no lesson plan is drafted', async ({ page, signIn }) => {
  await signIn('owner');
  // Set before the page opens, because the groups are read while it loads.
  await page.route('**/api/v1/bootstrap', (route) => route.fulfill({ json: { groups: [] } }));
  await page.goto('/panel/ai');
  await expect(page.getByText('Kontrola kosztów')).toBeVisible();
  await button(page, 'Projekt konspektu').click();
  await expect(page.getByRole('alert')).toHaveText('Wybierz grupę w panelu konspektów.');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
