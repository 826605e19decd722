/*
 * Exercises the platform operator's pages, with the stress on what happens when an answer is lost,
 * late or refused, or when a colleague has changed the same thing meanwhile. Each test starts
 * signed in as the platform operator, and a second person gets a page of their own. Helpers open a
 * tab, drop one answer or hold a request back, and they must be in place before the press they are
 * meant for. The assertions then compare what the screen says with what the server has stored,
 * often by repeating the same press.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

// The arrow function returns the sign-in promise, so the runner waits for it before a test opens
// its first page.
test.beforeEach(({ signIn }) => signIn('platform'));

/**
 * Names are matched exactly, because a plain name would also match as part of a longer one. The
 * returned panel limits later queries to this tab. Each call loads /panel afresh, so nothing typed
 * before it is kept.
 */
async function openTab(page: Page, name: string) {
  await page.goto('/panel');
  await page.getByRole('tab', { name, exact: true }).click();
  return page.getByRole('tabpanel', { name, exact: true });
}

/** The next write has its effect, but the page never hears of it. */
function loseAnswer(page: Page, path: string) {
  // The request really reaches the server through route.fetch(), and only then is the page given a
  // network failure. The route ignores the method, so a read of the same address would use up its
  // single turn; set it once the page has finished loading.
  return page.route(`**/api/v1${path}`, (route) => route.fetch().then(() => route.abort()), { times: 1 });
}

test('the operator finds an organization from any page, and reads its facts', async ({ page }) => {
  const tab = await openTab(page, 'Organizacje');
  await tab.getByRole('button', { name: 'Następne' }).click();
  // The second page starts at entry 21, so a page holds twenty. The total is left open, but with
  // no further page it lies between 21 and 40.
  await expect(tab.getByText(/^21–\d+ z \d+$/)).toBeVisible();
  await expect(tab.getByRole('button', { name: 'Następne' })).toBeDisabled();
  // Spaces around the word and a small first letter must not matter: ' szekla ' still finds the
  // one club.
  await tab.getByLabel('Szukaj organizacji').fill(' szekla ');
  await expect(tab.getByRole('rowheader')).toHaveCount(1);
  const opener = tab.getByRole('button', { name: 'Pokaż szczegóły organizacji Klub Żeglarski Szekla' });
  await opener.click();
  await expect(page.getByRole('region', { name: 'Włączone moduły' })).toContainText('brak danych');
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  // Closing the details by keyboard has to return the focus to the button that opened them, or a
  // keyboard user would lose their place in the list.
  await expect(opener).toBeFocused();
});

test('a failed refresh leaves the health report in sight', async ({ page }) => {
  const tab = await openTab(page, 'Zdrowie systemu');
  await expect(tab.getByText('Brak zaległości w kolejkach.')).toBeVisible();
  // Arranged after the first report is on screen, so the failure meets the refresh and there is an
  // older report to keep.
  await arrange(page, { path: '/platform-center/health', status: 400, message: 'Przerwa.' });
  await tab.getByRole('button', { name: 'Odśwież' }).click();
  await expect(tab.getByRole('alert')).toContainText('Przerwa.');
  await expect(tab.getByText('Brak zaległości w kolejkach.')).toBeVisible();
  // The retry is expected to succeed, which needs the arranged failure to have been spent by the
  // refresh.
  await tab.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(tab.getByRole('alert')).toBeHidden();
});

test('a notice reaches an owner once although its answer was lost, until it is withdrawn', async ({
  page,
  secondPerson,
}) => {
  const tab = await openTab(page, 'Komunikaty');
  await tab.getByLabel('Tytuł').fill('Krótka przerwa');
  await tab.getByLabel('Treść').fill('Wracamy za kwadrans.');
  // Waits until the list of notices has loaded. Its read could otherwise take the single turn of
  // the route that follows, and the publishing would get its answer after all.
  await expect(tab.getByRole('article').first()).toBeVisible();
  await loseAnswer(page, '/platform-center/notices');
  await tab.getByRole('button', { name: 'Opublikuj komunikat' }).click();
  await expect(tab.getByRole('alert')).toBeVisible();
  // The same text is sent a second time. The server recognises the notice it has already stored,
  // and only now are the fields emptied, since the first press gave the page no proof of success.
  await tab.getByRole('button', { name: 'Opublikuj komunikat' }).click();
  await expect(tab.getByText('Ten komunikat został już zapisany wcześniej.')).toBeVisible();
  await expect(tab.getByLabel('Tytuł')).toHaveValue('');
  await expectAccessible(page);

  const owner = await secondPerson('owner');
  await owner.goto('/panel');
  await expect(owner.getByRole('region', { name: 'Komunikaty platformy' }).getByRole('status')).toContainText(
    'Wracamy za kwadrans.',
  );

  await tab.getByLabel('Tytuł').fill('Awaria poczty');
  await tab.getByLabel('Treść').fill('Wiadomości dojdą później.');
  await tab.getByLabel('Ważność').selectOption('critical');
  await tab.getByRole('button', { name: 'Opublikuj komunikat' }).click();
  await expect(tab.getByRole('article', { name: 'Awaria poczty' })).toBeVisible();
  await owner.reload();
  const banners = owner.getByRole('region', { name: 'Komunikaty platformy' });
  await banners.getByRole('button', { name: 'Ukryj komunikat: Krótka przerwa' }).click();
  // After the ordinary notice is hidden no button is left in the region, which shows that the
  // critical one offers no way to hide it.
  await expect(banners.getByRole('button')).toHaveCount(0);
  await expect(banners).toHaveText(/^Awaria poczty/);
  // The ids of all active notices, the critical one included, are written into the session's list
  // of hidden notices. The critical banner has to come back after the reload even so, which means
  // the stored list does not decide about it.
  const { items } = await (await owner.request.get('/api/v1/platform-center/notices/active')).json();
  const all = JSON.stringify(items.map(({ id }: { id: string }) => id));
  await owner.evaluate((ids) => sessionStorage.setItem('pc_hidden_notices', ids), all);
  await owner.reload();
  await expect(banners).toHaveText(/^Awaria poczty/);

  const notice = tab.getByRole('article', { name: 'Krótka przerwa' });
  await notice.getByRole('button', { name: 'Wycofaj' }).click();
  // Withdrawing takes two presses. The notice then stays in the operator's list, marked as
  // withdrawn and without buttons, so it cannot be withdrawn twice.
  await notice.getByRole('button', { name: 'Potwierdź wycofanie' }).click();
  await expect(notice).toContainText('Wycofany');
  await expect(notice.getByRole('button')).toHaveCount(0);
});

test('after an override the next press corrects it, and the choice stays on the same organization', async ({
  page,
}) => {
  await page.setViewportSize(screens.phone);
  const flag = (await openTab(page, 'Flagi funkcji')).getByRole('region', { name: 'Wysyłka SMS' });
  const choice = flag.getByLabel('Organizacja', { exact: true });
  // Builds the locator for one organization's override. Without an organization, the name 'Wartość
  // dla' matches as a part of each group's name and so finds the overrides of all organizations.
  const overrideOf = (name: string) => flag.getByRole('group', { name: `Wartość dla ${name}` });
  await choice.selectOption('Klub Judo Żuraw');
  await flag.getByRole('button', { name: 'Włącz dla organizacji' }).click();
  await expect(overrideOf('Klub Judo Żuraw').getByRole('button', { pressed: true })).toHaveText('Włączona');
  // count() does not wait, so it is taken only after the new override has appeared. The same
  // number after the opposite press shows that the value was changed in place and no second
  // override was added.
  const overrides = await flag.getByRole('group', { name: 'Wartość dla' }).count();
  await flag.getByRole('button', { name: 'Wyłącz dla organizacji' }).click();
  await expect(overrideOf('Klub Judo Żuraw').getByRole('button', { pressed: true })).toHaveText('Wyłączona');
  await expect(flag.getByRole('group', { name: 'Wartość dla' })).toHaveCount(overrides);

  await overrideOf('Klub Judo Żuraw').getByRole('button', { name: 'Domyślnie' }).click();
  await expect(overrideOf('Klub Judo Żuraw')).toHaveCount(0);
  // Clearing the override must not move the selection. The next press acts on whatever is
  // selected, so a jump would switch the flag for another club.
  await expect(choice.locator(':checked')).toHaveText('Klub Judo Żuraw');
  await flag.getByRole('button', { name: 'Wyłącz dla organizacji' }).click();
  await expect(overrideOf('Klub Judo Żuraw').getByRole('button', { pressed: true })).toHaveText('Wyłączona');
  await expectAccessible(page);
});

test('a flag whose answer was lost is set again for the same organization', async ({ page }) => {
  const flag = (await openTab(page, 'Flagi funkcji')).getByRole('region', { name: 'Płatności online' });
  const chosen = flag.getByLabel('Organizacja', { exact: true }).locator(':checked');
  // The option's text can carry a suffix that the name of the override's group does not have, so
  // it is cut off before the name is used to find that group.
  const name = (await chosen.innerText()).replace(' (przykład)', '');
  const before = await flag.getByRole('group', { name: 'Wartość dla' }).count();
  // Placed after the tab has read the flags, so that the lost answer belongs to the write and not
  // to that read.
  await loseAnswer(page, '/platform-center/flags');
  await flag.getByRole('button', { name: 'Wyłącz dla organizacji' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  const value = flag.getByRole('group', { name: `Wartość dla ${name}` });
  // The write took effect although its answer was lost, so the screen has to show the stored value
  // beside the alert.
  await expect(value.getByRole('button', { pressed: true })).toHaveText('Wyłączona');
  await expect(chosen).toContainText(name);

  await flag.getByRole('button', { name: 'Wyłącz dla organizacji' }).click();
  await expect(page.getByText('Bez zmian — wartość była już ustawiona.')).toBeVisible();
  // Two presses but one override: with 2 groups before there must be 3 now, not 4. The second
  // press found the value already set.
  await expect(flag.getByRole('group', { name: 'Wartość dla' })).toHaveCount(before + 1);
  await expect(chosen).toContainText(name);
});

test('an organization that is chosen while the last flag is being set stays chosen', async ({ page }) => {
  const flag = (await openTab(page, 'Flagi funkcji')).getByRole('region', { name: 'Wysyłka SMS' });
  const choice = flag.getByLabel('Organizacja', { exact: true });
  const release = await holdWrites(page, '/platform-center/flags');
  await flag.getByRole('button', { name: 'Włącz dla organizacji' }).click();
  // The selection changes while the write for the first organization is still held. When the
  // answer arrives, the page must not put the earlier organization back.
  await choice.selectOption('Klub Judo Żuraw');
  release();
  await expect(page.getByText('Zapisano: Wysyłka SMS.')).toBeVisible();
  await expect(choice.locator(':checked')).toHaveText(/Klub Judo Żuraw/);
});

test('a flag that could not be set is told after its tab was left', async ({ page }) => {
  const flag = (await openTab(page, 'Flagi funkcji')).getByRole('region', { name: 'Wysyłka SMS' });
  await arrange(page, { path: '/platform-center/flags', method: 'PUT', status: 503, message: 'Przerwa.' });
  // The refusal is arranged and also held back, so that it reaches the page only after the tab was
  // left. The message then has to name both the action and the flag, because the button it belongs
  // to is out of sight.
  const release = await holdWrites(page, '/platform-center/flags');
  await flag.getByRole('button', { name: 'Włącz dla organizacji' }).click();
  await page.getByRole('tab', { name: 'Dziennik' }).click();
  release();
  await expect(page.getByText(/Włącz dla organizacji.*Wysyłka SMS: Przerwa\./)).toBeVisible();
});

test('a double click clears one override, and the chosen organization outlives a failed load', async ({ page }) => {
  const tab = await openTab(page, 'Flagi funkcji');
  const flag = tab.getByRole('region', { name: 'Asystent AI' });
  const overrides = flag.getByRole('group', { name: 'Wartość dla' });
  // This locator is resolved anew for each action and always means the first override. Once that
  // one is gone, the next override moves into its place under the pointer.
  const clear = overrides.first().getByRole('button', { name: 'Domyślnie' });
  const choice = flag.getByLabel('Organizacja', { exact: true });
  await choice.selectOption('Klub Judo Żuraw');
  // Only reads are refused, and the tab has already loaded. The clearing therefore goes through,
  // and the load that follows it fails.
  await arrange(page, { path: '/platform-center/flags', method: 'GET', status: 400 });
  await clear.dblclick();
  await tab.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  // One override has to remain. If the second click of the pair had counted for the override that
  // moved up, fewer would be left.
  await expect(overrides).toHaveCount(1);
  await expect(choice.locator(':checked')).toHaveText('Klub Judo Żuraw');

  await flag.getByRole('button', { name: 'Włącz dla organizacji' }).click();
  await expect(overrides).toHaveCount(2);
});

/** Holds a call to a matching address back; the given function lets it through and waits for its answer. */
async function holdNext(page: Page, address: RegExp) {
  // The empty function is replaced at once, because a promise runs its executor synchronously.
  // release is therefore the real resolver before the route is set.
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  // Each matching request waits for the same promise. Once it is resolved, later matches pass
  // without delay, so the route can stay in place.
  await page.route(address, (route) => released.then(() => route.continue()));
  return async () => {
    // The wait for the response starts before the release, so a fast answer cannot slip by.
    // finished() then waits for the whole body; callers must await the returned function before
    // they look at the page.
    const answer = page.waitForResponse(address);
    release();
    await (await answer).finished();
  };
}

test('an older page and a look-up that answer an earlier question are dropped', async ({ page }) => {
  const log = await openTab(page, 'Dziennik');
  const older = log.getByRole('button', { name: 'Wczytaj starsze wpisy' });
  await older.click();
  // The first older page must have arrived before the hold is set, or the hold could catch that
  // request instead of the next one.
  await expect(log.getByRole('listitem')).toHaveCount(100);
  const answerPage = await holdNext(page, /audit\?.*before=/);
  await older.click();
  // The filter changes the question while the older page is still held. The list shrinks to one
  // entry, and the late page belongs to the unfiltered log.
  await log.getByLabel('Szukaj działania').fill('flag_cleared');
  await expect(log.getByRole('listitem')).toHaveCount(1);
  await answerPage();
  // The list has one entry already before the late answer is handled, so an immediate count would
  // prove little. The accessibility check in between gives the page time to show a page that was
  // wrongly appended.
  await expectAccessible(page);
  await expect(log.getByRole('listitem')).toHaveCount(1);

  await page.getByRole('tab', { name: 'Organizacje' }).click();
  const lookup = page.getByRole('region', { name: 'Akceptacje użytkownika' });
  const ask = async (email: string) => {
    await lookup.getByLabel('E-mail konta').fill(email);
    await lookup.getByRole('button').click();
  };
  // The pattern names the address that is asked about first, so only that look-up is held and the
  // second one is answered straight away.
  const answerLookup = await holdNext(page, /acceptances\?email=nikt/);
  await ask('nikt@przyklad.test');
  await ask('owner@przyklad.test');
  await expect(lookup.getByRole('listitem').first()).toBeVisible();
  await answerLookup();
  await expectAccessible(page);
  // The late answer has no acceptances to show. Had it been taken, this text would stand in place
  // of the list for the second address.
  await expect(lookup.getByText('Brak zapisanych akceptacji.')).toBeHidden();
});

test('a stored key is never shown, and is kept unless it is removed', async ({ page }) => {
  await page.goto('/panel');
  const card = page.getByRole('region', { name: /^Apple Push/ });
  const key = card.getByLabel('Klucz prywatny (.p8)');
  // Saves the card and returns the key field of the request body. The wait is set up before the
  // click, because the request can leave at once.
  const save = async () => {
    const sent = page.waitForRequest('**/platform/delivery/apns');
    await card.getByRole('button', { name: 'Zapisz', exact: true }).click();
    return (await sent).postDataJSON().private_key;
  };
  // The field is empty although a value is stored; the button for removing the stored value shows
  // that there is one.
  await expect(key).toHaveValue('');
  await expect(card.getByRole('button', { name: /^Wyślij próbne/ })).toBeDisabled();
  await card.getByRole('button', { name: 'Usuń zapisaną wartość' }).click();
  // Taking the removal back must leave no trace. The save below sends the marker, which tells the
  // server to keep the key it has, and the configuration counts as complete.
  await card.getByRole('button', { name: 'Zachowaj' }).click();
  await card.getByLabel('Key ID').fill('KLUCZ00001');
  expect(await save()).toBe('__configured__');
  await expect(card.getByRole('status')).toContainText('Konfiguracja jest kompletna');
  await card.getByRole('button', { name: /^Wyślij próbne/ }).click();
  await expect(card.getByRole('alert')).toHaveText('Urządzenie wymaga ponownej rejestracji push.');

  // This time the removal stands, so the marker is no longer sent and the card reports that
  // required fields are lacking.
  await card.getByRole('button', { name: 'Usuń zapisaną wartość' }).click();
  expect(await save()).toBe('');
  await expect(card.getByRole('status')).toHaveText('Zapisano, ale brakuje wymaganych pól.');
});

test('a provider that a lost try has switched off is on again when the screen says so', async ({ page }) => {
  await page.goto('/panel');
  const card = page.getByRole('region', { name: /^Firebase/ });
  const save = card.getByRole('button', { name: 'Zapisz', exact: true });
  const isOn = card.getByLabel('Włącz tego dostawcę');
  await isOn.uncheck();
  await page.route('**/platform/delivery/push', async (route) => {
    await route.fetch();
    // Nor does the list come again before the next press.
    await page.route('**/platform/delivery', (list) => list.abort());
    // The order matters: the write takes effect, then reads of the list are blocked, and only then
    // does the page learn of the failure. A reload started by that failure thus cannot tell the
    // page that the provider is off.
    await route.abort();
  });
  await save.click();
  await expect(card.getByRole('alert')).toBeVisible();
  // Removes both routes, so the next save and the reads after it reach the server again.
  await page.unrouteAll();
  // The box is back in the state the page first loaded, while the server now has the provider off.
  // The save must be sent all the same and not be skipped as unchanged.
  await isOn.check();
  await save.click();
  await expect(card.getByRole('status')).toContainText('Konfiguracja jest kompletna');
});

test("a colleague's new mailbox outlives the save of an older page", async ({ page, secondPerson }) => {
  await page.goto('/panel');
  const mailbox = (person: Page) => person.getByRole('region', { name: /^Skrzynka e-mail/ });
  // Fills only the named fields and waits for the status, so one person's save is finished before
  // the next begins.
  const save = async (person: Page, texts: Record<string, string>) => {
    for (const [label, text] of Object.entries(texts))
      await mailbox(person).getByLabel(label, { exact: true }).fill(text);
    await mailbox(person).getByRole('button', { name: 'Zapisz', exact: true }).click();
    await expect(mailbox(person).getByRole('status')).toBeVisible();
  };
  // Makes sure that this page has loaded the mailbox before the colleague changes it. Its form is
  // then older than what will be stored.
  await expect(mailbox(page)).toContainText('Poczta platformy wychodzi przez lokalny serwer');
  const colleague = await secondPerson('platform');
  await colleague.goto('/panel');
  await save(colleague, { 'Serwer SMTP': 'smtp.example', Port: '465', Użytkownik: 'poczta', Hasło: 'a-long-password' });
  // Only the sender's address is changed here, while the other fields on this page still show the
  // old state. The configuration is complete only if the colleague's server and password survive
  // this save.
  await save(page, { 'Adres nadawcy': 'poczta@orvano.example' });
  await expect(mailbox(page).getByRole('status')).toContainText('Konfiguracja jest kompletna');
});

test('what is typed for one provider outlasts the lost answer of another', async ({ page }) => {
  await page.goto('/panel');
  const typed = page.getByRole('region', { name: /^Apple Push/ }).getByLabel('Key ID');
  const other = page.getByRole('region', { name: /^Firebase/ });
  await typed.fill('KLUCZ00002');
  await loseAnswer(page, '/platform/delivery/push');
  // Listens before the click for the reload of the providers. Waiting for its end matters, because
  // the typed text could be overwritten only when the list arrives.
  const reloaded = page.waitForResponse('**/platform/delivery');
  await other.getByRole('button', { name: 'Zapisz', exact: true }).click();
  await (await reloaded).finished();
  await expect(other.getByRole('alert')).toBeVisible();
  await expect(typed).toHaveValue('KLUCZ00002');
});

test('the operator sets the app’s links, and answers an enquiry once', async ({ page }) => {
  await page.goto('/panel/firma');
  await page.getByRole('tab', { name: 'Kontakt i retencja' }).click();
  await page.getByLabel(/^iPhone/).fill('https://sklep.example/orvano');
  await page.getByRole('button', { name: 'Zapisz linki aplikacji' }).click();
  await expect(page.getByText(/^Linki zapisane/)).toBeVisible();
  expect(await (await page.request.get('/api/v1/public/downloads')).text()).toContain('sklep.example/orvano');

  const enquiry = page.locator('details', { hasText: 'Weronika Dębska' });
  await enquiry.locator('summary').click();
  const retry = enquiry.getByRole('button', { name: 'Ponów po uzgodnieniu' });
  // A retry needs an explicit confirmation: the button is disabled until the box is ticked, and it
  // goes away once it has been used.
  await expect(retry).toBeDisabled();
  await enquiry.getByRole('checkbox').check();
  await retry.click();
  await expect(retry).toBeHidden();

  await enquiry.getByRole('button', { name: 'Odpowiedz', exact: true }).click();
  await enquiry.getByLabel('Treść odpowiedzi').fill('Wtorek pasuje.');
  // The star stands for the enquiry's id, so the route fits whichever enquiry is answered.
  await loseAnswer(page, '/business/contact-center/*/reply');
  await enquiry.getByRole('button', { name: 'Zapisz odpowiedź w kolejce' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expectAccessible(page);
  await enquiry.getByRole('button', { name: 'Zapisz odpowiedź w kolejce' }).click();
  await expect(page.getByText('Odpowiedź zapisana w kolejce wysyłki.')).toBeVisible();
  // The reply was stored by the first press and pressed again after the alert. It must stand in
  // the conversation once.
  await expect(enquiry.getByRole('listitem').filter({ hasText: 'Wtorek pasuje.' })).toHaveCount(1);
});

test("whoever answers an enquiry reads a colleague's answer first", async ({ page, secondPerson }) => {
  const enquiry = (person: Page) => person.locator('details', { hasText: 'Weronika Dębska' });
  const colleague = await secondPerson('platform');
  // Both people open the enquiry before either answers, so the first page does not know of the
  // colleague's reply.
  for (const person of [page, colleague]) {
    await person.goto('/panel/firma');
    await person.getByRole('tab', { name: 'Kontakt i retencja' }).click();
    await enquiry(person).locator('summary').click();
  }
  await enquiry(colleague).getByRole('button', { name: 'Odpowiedz', exact: true }).click();
  await enquiry(colleague).getByLabel('Treść odpowiedzi').fill('Wtorek pasuje.');
  await enquiry(colleague).getByRole('button', { name: 'Zapisz odpowiedź w kolejce' }).click();
  await expect(colleague.getByText('Odpowiedź zapisana w kolejce wysyłki.')).toBeVisible();

  await enquiry(page).getByRole('button', { name: 'Odpowiedz', exact: true }).click();
  // The keys go to whatever has the focus, so this also checks that opening the reply form puts
  // the caret into it.
  await page.keyboard.type('Dzień dobry,');
  await expect(enquiry(page).getByRole('listitem').filter({ hasText: 'Wtorek pasuje.' })).toBeVisible();
  // The colleague's answer appears while the text is being written, and loading it must not empty
  // the field.
  await expect(enquiry(page).getByLabel('Treść odpowiedzi')).toHaveValue('Dzień dobry,');
});

test("one link of the app is saved beside a colleague's other one, also when it is taken back", async ({
  page,
  secondPerson,
}) => {
  const colleague = await secondPerson('platform');
  // Both forms are open before the first save. The first page therefore shows no link for Android
  // and must not send that as a change.
  for (const person of [page, colleague]) {
    await person.goto('/panel/firma');
    await person.getByRole('tab', { name: 'Kontakt i retencja' }).click();
  }
  const save = async (person: Page, label: RegExp, link: string) => {
    await person.getByLabel(label).fill(link);
    await person.getByRole('button', { name: 'Zapisz linki aplikacji' }).click();
  };
  const android = /^Android/;
  const iPhone = /^iPhone/;
  await save(colleague, android, 'https://sklep.example/android');
  await expect(colleague.getByText(/^Linki zapisane/)).toBeVisible();

  await arrange(page, { path: '/business/distribution', method: 'PUT', lose: true });
  await save(page, iPhone, 'https://sklep.example/iphone');
  await expect(page.getByRole('alert')).toBeVisible();
  // The iPhone field returns to what it held when the page loaded. Compared with that it looks
  // unchanged, yet the lost save has already stored a link, so the page has to send the removal.
  await save(page, iPhone, '');
  await expect(page.getByText(/^Linki zapisane/)).toBeVisible();
  await expect(page.getByLabel(android)).toHaveValue('https://sklep.example/android');
  // Reads the stored record directly: the colleague's link is kept and the other one is gone,
  // whatever the form shows.
  const stored = await (await page.request.get('/api/v1/business/distribution')).json();
  expect(stored).toMatchObject({ android_url: 'https://sklep.example/android', ios_url: '' });
});

test('a review with a newer answer is deleted only after its moderator has seen it', async ({ page, secondPerson }) => {
  const colleague = await secondPerson('platform');
  const review = (person: Page) => person.getByRole('listitem').filter({ hasText: 'Babcia odbiera' }).first();
  for (const person of [page, colleague]) await person.goto('/panel');
  const ask = () => review(page).getByRole('button', { name: 'Usuń trwale' }).click();
  const dialog = page.getByRole('dialog');
  const remove = dialog.getByRole('button', { name: 'Usuń trwale' });
  // The dialog is opened before the colleague answers, so the confirmation rests on the state
  // without that answer.
  await ask();
  await review(colleague).getByRole('button', { name: 'Odpowiedz' }).click();
  await review(colleague).getByRole('textbox').fill('Dziękujemy.');
  await review(colleague).getByRole('button', { name: 'Opublikuj odpowiedź' }).click();
  await expect(review(colleague)).toContainText(/Odpowiedź Orvano.*Dziękujemy\./);

  // The second attempt must be refused just like the first. A refusal alone must not renew the
  // state that the dialog confirms, or a second press would delete an answer nobody has read.
  for (const _ of ['first', 'second']) {
    const refused = page.waitForResponse((answer) => answer.request().method() === 'DELETE');
    await remove.click();
    expect((await refused).status()).toBe(409);
    await expect(dialog.getByRole('alert')).toContainText('Sprawdź aktualny stan');
  }
  await page.keyboard.press('Escape');
  await expect(review(page)).toContainText(/Odpowiedź Orvano.*Dziękujemy\./);
  // Asked anew after the answer is visible in the list, the confirmation covers the current state
  // and the deletion goes through.
  await ask();
  await remove.click();
  await expect(page.getByText('Opinia usunięta trwale.')).toBeVisible();
});

test('a right that a lost try has granted is not taken back by the next press', async ({ page }) => {
  const tab = await openTab(page, 'Kampanie reklamowe');
  await tab.getByLabel('Organizacja', { exact: true }).selectOption({ index: 1 });
  await arrange(page, { path: '/platform-center/promotions/enterprise/*', method: 'PUT', lose: true });
  // This pattern ends at the list's address, so it does not match the write, which has one more
  // segment. It is awaited to be sure that the page has had the new state before the second press.
  const reloaded = page.waitForResponse('**/promotions/enterprise');
  await tab.getByRole('button', { name: 'Nadaj prawo' }).click();
  await expect(tab.getByRole('alert')).toBeVisible();
  await (await reloaded).finished();
  await expectAccessible(page);
  // The list now says that the right is granted, but the operator still means to grant it. The
  // press has to repeat that wish and not turn into a withdrawal.
  await tab.getByRole('button', { name: 'Nadaj prawo' }).click();
  await expect(tab.getByRole('button', { name: 'Odbierz prawo' })).toBeVisible();
});

test('the digits typed after a year go to the hour', async ({ page }) => {
  const tab = await openTab(page, 'Komunikaty');
  const until = tab.getByLabel('Widoczny do');
  await until.fill('2030-05-05T01:00');
  // The digits fill the segments in turn: 11, 11, 2031, 09, 45. A year that took more than four
  // digits would swallow the start of the hour. Equal numbers for day and month make their order
  // irrelevant.
  await until.pressSequentially('111120310945');
  await expect(until).toHaveValue('2031-11-11T09:45');
});
