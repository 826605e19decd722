/*
 * Covers the partner API page and the integration settings, with most of the weight on answers
 * that are lost, late or refused. One helper arranges how a coming request is answered; the other
 * holds writes back and returns a function that lets them go. Both have to be called before the
 * click whose request they are meant for. Stored secrets never need to reappear in the browser:
 * forms and API exchange a fixed marker instead, and the tests read request bodies or stored
 * values to see whether it was kept.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

async function openTab(page: Page, name: string) {
  await page.goto('/panel/partner-api');
  await page.getByRole('tab', { name }).click();
}

test('a key is made once though its answer is lost, and its successor is shown once', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/partner-api');
  await expect(page.getByRole('figure', { name: /^Odbiornik webhooka/ })).toContainText('timingSafeEqual');
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Klucze API' }).click();
  await page.getByRole('button', { name: 'Nowy klucz' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa integracji').fill('Portal rodzica');
  // The request is carried out but its answer never arrives. The dialog shows an error although
  // the key exists, so the second click must find that key instead of making another.
  await arrange(page, { path: '/partner-keys', method: 'POST', lose: true });
  await dialog.getByRole('button', { name: 'Utwórz klucz' }).click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  await dialog.getByRole('button', { name: 'Utwórz klucz' }).click();
  await expect(page.getByText(/^Klucz już istnieje/)).toBeVisible();
  const cards = page.getByRole('article', { name: 'Klucz Portal rodzica' });
  await expect(cards).toHaveCount(1);

  await cards.getByRole('button', { name: 'Wymień' }).click();
  // The old key stays valid for a while, which is why two cards of one name are expected at the
  // end.
  await dialog.getByLabel('Zostaw na 24 godziny').check();
  await dialog.getByRole('button', { name: 'Wymień klucz' }).click();
  const secret = dialog.getByLabel('Klucz', { exact: true });
  await expect(secret).toBeFocused();
  await expect(secret).toHaveValue(/^orv_live_/);
  // The second half of a double click does not throw the key away.
  await page.mouse.down({ clickCount: 2 });
  // The pointer still rests where the button was clicked, so this press lands on whatever the
  // dialog now shows there.
  await page.mouse.up({ clickCount: 2 });
  await expectAccessible(page);
  await expect(secret).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  // The new key comes before the one being replaced.
  await expect(cards).toContainText(['Aktywny', 'Trwa wymiana']);
});

test('whoever leaves while a key is being made learns that it has to be replaced', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/kalendarz');
  // Coming here by a link leaves the calendar one step back in the history of the running program.
  await page.getByRole('link', { name: 'Integracje API' }).first().click();
  await page.getByRole('tab', { name: 'Klucze API' }).click();
  await page.getByRole('button', { name: 'Nowy klucz' }).click();
  await page.getByLabel('Nazwa integracji').fill('Portal rodzica');
  // The hold is in place before the click, so the person can leave while the key is still being
  // made.
  const answer = await holdWrites(page, '/partner-keys');
  await page.getByRole('button', { name: 'Utwórz klucz' }).click();
  await page.goBack();
  await page.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(page).toHaveURL('/panel/kalendarz');
  // The answer is let go after the calendar has opened. The warning must therefore appear on a
  // page that did not send the request.
  answer();
  await expect(page.getByText(/Jawnego tekstu nie można odtworzyć/)).toBeVisible();
});

test('an endpoint is added, tried and deleted, and the log follows', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('admin');
  await openTab(page, 'Webhooki');
  await page.getByRole('button', { name: 'Dodaj endpoint' }).click();
  const dialog = page.getByRole('dialog');
  const address = dialog.getByLabel('Adres HTTPS odbiorcy');
  // A numeric private address is refused with a message in the dialog, which stays open for the
  // correction.
  await address.fill('https://192.168.0.7/orva');
  await address.press('Enter');
  await expect(dialog.getByRole('alert')).toHaveText('Podaj adres HTTPS z publiczną nazwą domeny.');
  await address.fill('https://partner.example/orva');
  await address.press('Enter');
  await dialog.getByRole('button', { name: 'Zapisałem klucz, zamknij' }).click();

  const card = page.getByRole('article', { name: 'Webhook https://partner.example/orva' });
  const log = page.getByRole('region', { name: 'Dziennik dostaw' });
  // The log is narrowed to the new endpoint, which has no deliveries yet. The sample sent below is
  // then what fills it.
  await log.getByLabel('Endpoint').selectOption('partner.example/orva');
  await expect(log.getByText('Dziennik jest pusty')).toBeVisible();
  await card.getByRole('button', { name: 'Wyślij próbkę' }).click();
  await expect(log.getByRole('listitem')).toContainText(['lead.created']);
  await expectAccessible(page);

  await arrange(page, { path: '/partner-webhooks/deliveries', status: 400, message: 'Dziennik jest niedostępny.' });
  await log.getByRole('button', { name: 'Odśwież dziennik' }).click();
  await expect(page.getByRole('alert')).toHaveText('Dziennik jest niedostępny.');
  // A failed refresh must leave the entries already shown.
  await expect(log.getByRole('listitem')).toHaveCount(1);

  await card.getByRole('button', { name: 'Usuń' }).click();
  await dialog.getByRole('button', { name: 'Usuń endpoint' }).click();
  // The log was narrowed to the endpoint that has just been deleted. Entries of another kind
  // appear, so that choice was dropped, and the earlier error goes with it.
  await expect(log.getByText('payment.confirmed').first()).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('an endpoint is added while another one is being tried', async ({ page, signIn }) => {
  await signIn('admin');
  await openTab(page, 'Webhooki');
  const dialog = page.getByRole('dialog');
  const add = async (address: string) => {
    await page.getByRole('button', { name: 'Dodaj endpoint' }).click();
    await dialog.getByLabel('Adres HTTPS odbiorcy').fill(address);
  };
  // The page has a button of the same name that opens the dialog, hence the search within the
  // dialog.
  const save = dialog.getByRole('button', { name: 'Dodaj endpoint' });
  await add('https://partner.example/first');
  await save.click();
  await dialog.getByRole('button', { name: 'Zapisałem klucz, zamknij' }).click();

  await arrange(page, { path: '/partner-webhooks/*', method: 'POST', status: 422, message: 'Próba się nie udała.' });
  // The pattern asks for a further part after the endpoint, so the sample is held but adding an
  // endpoint is not.
  const answer = await holdWrites(page, '/partner-webhooks/*/**');
  await page.getByRole('button', { name: 'Wyślij próbkę' }).first().click();
  await add('https://partner.example/second');
  // A sample still under way must not block the form for another endpoint.
  await expect(save).toBeEnabled();
  answer();
  // The refusal belongs to the first endpoint: it shows once on the page and not in the open form.
  await expect(page.getByRole('alert').filter({ hasText: 'Próba się nie udała.' })).toHaveCount(1);
  await expect(dialog).not.toContainText('Próba się nie udała.');
  await save.click();
  await expect(dialog.getByRole('button', { name: 'Zapisałem klucz, zamknij' })).toBeVisible();
});

test('the owner takes the data and asks for deletion, which the operator schedules', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  await openTab(page, 'Dane organizacji');
  await page.getByRole('button', { name: 'Przygotuj eksport' }).click();
  // Listening starts before the click, as a quick download could otherwise be over before anyone
  // waits for it.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Pobierz JSON' }).click();
  expect((await download).suggestedFilename()).toMatch(/^Orvano-eksport-\d{4}-\d\d-\d\d\.json$/);
  await expect(page.getByText('Plik został pobrany.')).toBeVisible();

  const submit = page.getByRole('button', { name: 'Złóż wniosek o usunięcie' });
  // The confirming word in small letters is not accepted. In capitals it is, even with a space
  // after it.
  await page.getByLabel('Aby potwierdzić').fill('usuń zielony-latawiec');
  await expect(submit).toBeDisabled();
  await page.getByLabel('Aby potwierdzić').fill('USUŃ zielony-latawiec ');
  await submit.click();
  await expect(page.getByText(/^Wniosek jest w toku/)).toBeVisible();
  await expectAccessible(page);

  const operator = await secondPerson('platform');
  await operator.goto('/panel/partner-api');
  await operator.getByRole('article').filter({ hasText: 'Zielony Latawiec' }).getByRole('button').click();
  await operator.getByLabel('Notatka o przechowywaniu').fill('Faktury zostają na pięć lat.');
  // Thirty days of 86,400,000 ms ahead, cut to the date: from 1 May at 10:00 UTC this gives 31
  // May. The date is the UTC one.
  await operator.getByLabel('Planowana data').fill(new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 10));
  await operator.getByRole('dialog').getByRole('button', { name: 'Zaplanuj' }).click();
  await expect(operator.getByText(/^Wniosek został zaplanowany/)).toBeVisible();

  // The notice leads there also where the partner API has been switched off.
  await page.route('**/api/v1/org-modules', (route) => route.fulfill({ json: { enabled: [] } }));
  // With no module enabled the menu link is gone and one tab remains, yet the notice still has to
  // lead to it.
  await page.goto('/panel/powiadomienia');
  await page.getByText('Zaplanowano usunięcie organizacji').first().click();
  await expect(page).toHaveURL('/panel/partner-api');
  await expect(page.getByRole('tab')).toHaveText(['Dane organizacji']);
  await expect(page.getByRole('link', { name: 'Integracje API' })).toHaveCount(0);
  await expect(page.getByText('Faktury zostają na pięć lat.')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Wycofaj wniosek' }).click();
  // Withdrawing the request brings back the form, here recognised by its submit button.
  await expect(submit).toBeVisible();
});

test('the marker of a stored secret is kept, replaced or emptied as a whole', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ustawienia');
  const dialog = page.getByRole('dialog');
  // Opens the form, plays the keys into the first secret field, submits with Enter and returns
  // both secrets from the request body. The second field is never touched, so it shows whether an
  // edit spills over. Each call ends with the dialog closed, which the next one needs in order to
  // open it again.
  const saveAfter = async (keys: string[], typeMore: () => Promise<unknown> = async () => {}) => {
    await page
      .getByRole('article', { name: 'Przelewy24', exact: true })
      .getByRole('button', { name: 'Konfiguruj' })
      .click();
    await dialog.getByLabel('Klucz CRC').focus();
    for (const key of keys) await page.keyboard.press(key);
    await typeMore();
    // The extra step may have moved the focus to a button, where Enter would press that button
    // instead of submitting the form.
    await dialog.getByLabel('Klucz CRC').focus();
    // The wait is set up before Enter, so that the request cannot slip past it.
    const sent = page.waitForRequest('**/settings/integrations/p24');
    await page.keyboard.press('Enter');
    const { crc, api_key } = (await sent).postDataJSON();
    await expect(dialog).toBeHidden();
    return [crc, api_key];
  };
  expect(await saveAfter([])).toEqual(['__configured__', '__configured__']);
  // Delete at the end of the text removes nothing, so the marker counts as untouched.
  expect(await saveAfter(['End', 'Delete'])).toEqual(['__configured__', '__configured__']);
  // Typing inside the marker replaces all of it: the three characters typed are sent, with no
  // piece of the marker around them.
  expect(await saveAfter(['End', 'ArrowLeft', '_', 'a', 'b'])).toEqual(['_ab', '__configured__']);
  // Undo after an erasing key and after a typed letter must bring back the whole marker, not a
  // part of it.
  for (const key of ['Backspace', 'a'])
    expect(await saveAfter(['End', key, 'ControlOrMeta+z'])).toEqual(['__configured__', '__configured__']);
  const keyboard = await page.context().newCDPSession(page);
  const compose = (text: string) =>
    keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  // Text under composition replaces itself, so k followed by kl has to end as kl and not as kkl.
  // The events go through the DevTools protocol, which ties this test to Chromium.
  expect(await saveAfter(['End'], () => compose('k').then(() => compose('kl')))).toEqual(['kl', '__configured__']);
  const keep = () => dialog.getByRole('button', { name: 'Zachowaj' }).click();
  // The letter replaces the marker and Backspace leaves the field empty. The button then restores
  // the marker, so the stored secret is kept.
  expect(await saveAfter(['End', 'a', 'Backspace'], keep)).toEqual(['__configured__', '__configured__']);
  // One Backspace empties the field as a whole. This case comes last because it erases the stored
  // key, and the cases before it need one.
  expect(await saveAfter(['End', 'Backspace'])).toEqual(['', '__configured__']);
  await expect(page.getByRole('article', { name: 'Przelewy24', exact: true })).toContainText('Brakuje konfiguracji');
  await expectAccessible(page);
});

test('a saved secret stays though the list cannot be loaded again', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ustawienia');
  const dialog = page.getByRole('dialog');
  const open = (name: string) =>
    page.getByRole('article', { name }).getByRole('button', { name: 'Konfiguruj' }).click();
  const save = async (button: string) => {
    // The check of the connection is a POST as well, so its address is left out to catch the
    // request that saves.
    const sent = page.waitForRequest((request) => request.method() === 'POST' && !request.url().endsWith('/test'));
    await dialog.getByRole('button', { name: button }).click();
    return (await sent).postDataJSON();
  };
  const failToLoad = () => arrange(page, { path: '/settings/integrations', method: 'GET', status: 503 });
  await open('Anthropic Claude');
  await dialog.getByLabel('Usuń zapisany klucz').check();
  await save('Zapisz bezpiecznie');
  // The key is removed at the start so that the last part of the test can tell a newly saved one
  // from an old one.
  await expect(page.getByRole('article', { name: 'Anthropic' })).toContainText('Zapisz klucz API');

  await open('SMSAPI');
  await dialog.getByLabel('Token').fill('a-new-token-of-the-club');
  // Without the newest settings nothing is sent.
  await failToLoad();
  // A plain click, because the save helper waits for a POST and here none is to come.
  await dialog.getByRole('button', { name: 'Zapisz bezpiecznie' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Serwer jest chwilowo niedostępny.');
  // From now on each request below the list's address first arranges a failure for the next
  // reading of the list. Saving therefore succeeds and the reload after it fails. Reading the list
  // itself does not match the pattern, so it does not arm the failure again.
  await page.route('**/settings/integrations/**', (route) => failToLoad().then(() => route.fallback()));
  await save('Zapisz bezpiecznie');
  await expect(dialog).toBeHidden();
  await open('SMSAPI');
  // The list was not loaded again, yet the form must know that a token is stored. It sends the
  // marker, where an empty value could wipe the token.
  expect(await save('Zapisz bezpiecznie')).toMatchObject({ token: '__configured__' });
  await expect(dialog).toBeHidden();

  await open('Prywatny Mirelo');
  await dialog.getByLabel('Token backendu').fill('a-new-token-of-the-club');
  await save('Zapisz bezpiecznie');
  await expect(dialog).toBeHidden();
  await open('Prywatny Mirelo');
  expect(await save('Zapisz bezpiecznie')).toMatchObject({ secret: '__configured__' });
  await expect(dialog).toBeHidden();

  // Here the dialog stays.
  const failed: string[] = [];
  // The listener is added this late so that failures from the earlier saves are not counted.
  page.on('response', (answer) => answer.status() === 503 && failed.push(answer.url()));
  await open('Anthropic Claude');
  await dialog.getByLabel('Klucz API').fill('a-new-key-of-the-club');
  await dialog.getByLabel('Miesięczny limit kosztów').fill('900');
  await save('Zapisz i sprawdź połączenie');
  await expect(dialog.getByText('Połączenie działa.')).toBeVisible();
  // This button both saves and checks, and each of the two requests arms a failure. Waiting for
  // both keeps the next step from overtaking a reload.
  await expect.poll(() => failed).toHaveLength(2);
  await dialog.getByLabel('Miesięczny limit kosztów').fill('');
  // After the failed reloads the typed key has become the marker, while the emptied limit is sent
  // as empty.
  expect(await save('Zapisz bezpiecznie')).toMatchObject({ secret: '__configured__', monthly_limit: '' });
});

test("a colleague's new key outlives the save of an older page", async ({ page, signIn, secondPerson }) => {
  await signIn('admin');
  await page.goto('/panel/ustawienia');
  const owner = await secondPerson('owner');
  await owner.goto('/panel/ustawienia');
  const save = async (person: Page, name: string, texts: Record<string, string>) => {
    await person.getByRole('article', { name }).getByRole('button', { name: 'Konfiguruj' }).click();
    const dialog = person.getByRole('dialog');
    for (const [label, text] of Object.entries(texts)) await dialog.getByLabel(label).fill(text);
    await dialog.getByRole('button', { name: 'Zapisz bezpiecznie' }).click();
    await expect(dialog).toBeHidden();
  };
  // Reads the values from the server and not from the page, whose list may be out of date.
  const stored = async (key: string) => {
    const { items } = await (await page.request.get('/api/v1/settings/integrations')).json();
    return items.find((item: { key: string }) => item.key === key).values;
  };
  // The admin's list must be loaded before the owner saves, or the page would not be an older one.
  await expect(page.getByRole('article', { name: 'SMSAPI' })).toBeVisible();
  await save(owner, 'SMSAPI', { 'Token API': 'a-new-token-of-the-club' });
  await save(page, 'SMSAPI', { 'Nazwa nadawcy': 'Klub' });
  // The admin's page knew of no token when it was opened. Had it sent its old view of that field,
  // the marker would be absent here.
  expect(await stored('sms')).toEqual({ token: '__configured__', sender: 'Klub' });

  await save(owner, 'Prywatny Mirelo', {
    'Token backendu': 'a-new-token-of-the-club',
    'Adres brokera': 'https://a.example',
  });
  await save(page, 'Prywatny Mirelo', { 'Wersja kontraktu': '1.0.0' });
  // Two fields come from the owner and one from the older page, and all three have to be there
  // together.
  expect(await stored('mirelo')).toEqual({ secret: '__configured__', url: 'https://a.example', contract: '1.0.0' });
});

test('what a lost try may have stored is taken back by the next one', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ustawienia');
  const dialog = page.getByRole('dialog');
  const save = dialog.getByRole('button', { name: 'Zapisz bezpiecznie' });
  const stored = async (key: string) => {
    const { items } = await (await page.request.get('/api/v1/settings/integrations')).json();
    return items.find((item: { key: string }) => item.key === key).values;
  };
  // The server stores the values but the answer is lost, so the form shows an error and cannot
  // know which state holds.
  const loseAnswer = async () => {
    await arrange(page, { path: '/settings/integrations/*', method: 'POST', lose: true });
    await save.click();
    await expect(dialog.getByRole('alert')).toBeVisible();
  };
  const open = (name: string) =>
    page.getByRole('article', { name, exact: true }).getByRole('button', { name: 'Konfiguruj' }).click();
  await open('Przelewy24');
  const trial = dialog.getByLabel('Tryb próbny');
  await trial.uncheck();
  await loseAnswer();
  expect(await stored('p24')).toMatchObject({ sandbox: false });
  // The switch is back at the value the form was opened with. Comparing with that value alone
  // would find nothing to send and leave the trial mode off on the server.
  await trial.check();
  await save.click();
  await expect(dialog).toBeHidden();
  expect(await stored('p24')).toMatchObject({ sandbox: true, crc: '__configured__' });

  await open('OpenAI');
  const limit = dialog.getByLabel('Miesięczny limit kosztów');
  const before = await limit.inputValue();
  await limit.fill('900');
  await loseAnswer();
  // The same with a text field: 900 is already stored, so returning to the first value has to be
  // sent as a change.
  await limit.fill(before);
  await save.click();
  await expect(dialog).toBeHidden();
  expect(await stored('openai')).toMatchObject({ monthly_limit: before });
});

test("a late refusal does not stand in another integration's form", async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/ustawienia');
  const dialog = page.getByRole('dialog');
  const open = (name: string) =>
    page.getByRole('article', { name, exact: true }).getByRole('button', { name: 'Konfiguruj' }).click();
  await open('SMSAPI');
  await arrange(page, { path: '/settings/integrations/*', method: 'POST', status: 422, message: 'Zły token.' });
  // The refusal is held until the first form is closed and another is open in the same kind of
  // dialog.
  const answer = await holdWrites(page, '/settings/integrations/*');
  await dialog.getByRole('button', { name: 'Zapisz bezpiecznie' }).click();
  await dialog.getByRole('button', { name: 'Zamknij' }).click();
  await open('Przelewy24');
  answer();
  // The message names its integration on the page. Waiting for it first gives the next line its
  // meaning, as the refusal has arrived by then.
  await expect(page.getByText(/SMSAPI.*Zły token/)).toBeVisible();
  await expect(dialog.getByText('Zły token')).toBeHidden();
});

test('an AI provider is mended, saved and checked', async ({ page, signIn }) => {
  await signIn('owner');
  // Arranged before the visit, so that the first loading of the list is the one that fails.
  await arrange(page, { path: '/settings/integrations', status: 400 });
  await page.goto('/panel/ustawienia');
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  const card = page.getByRole('article', { name: 'OpenAI' });
  await card.getByRole('button', { name: 'Konfiguruj' }).click();
  await expect(page.getByRole('alert')).toHaveCount(0);

  const dialog = page.getByRole('dialog');
  const limit = dialog.getByLabel('Miesięczny limit kosztów');
  const check = dialog.getByRole('button', { name: 'Zapisz i sprawdź połączenie' });
  await dialog.getByLabel('Klucz API').fill('a-new-key-of-the-club');
  await dialog.getByLabel('Model').selectOption('Inny identyfikator…');
  await expect(dialog.getByLabel('Model')).toBeFocused();
  // Choosing another identifier turns the list into a text field under the same label, so it can
  // be filled directly.
  await dialog.getByLabel('Model').fill('model-wycofany');
  // Zero lies below the smallest limit of 0.01, and the message is tied to the field as its
  // description. Typing 40 clears it before anything is sent.
  await limit.fill('0');
  await check.click();
  await expect(limit).toHaveAccessibleDescription('Limit musi wynosić co najmniej 0,01 PLN.');
  await expectAccessible(page);
  await limit.fill('40');
  await expect(limit).toHaveAccessibleDescription('');
  await check.click();
  await expect(dialog.getByText('Połączenie działa, ale wybranego modelu nie ma na koncie.')).toBeInViewport();
  // Saving happened although the model is unknown to the account: the key has left the field, and
  // Escape closes the form at once.
  await expect(dialog.getByLabel('Klucz API')).toHaveValue('');
  // What has been saved is left without a question.
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await card.getByRole('button', { name: 'Konfiguruj' }).click();

  await dialog.getByRole('button', { name: 'Wybierz z listy modeli konta' }).click();
  await dialog.getByLabel('Model').selectOption('model-przykladowy-mini');
  // A half-typed day holds the check back. What is saved then is only saved.
  const day = dialog.getByLabel('Data sprawdzenia cennika');
  await day.fill('');
  // A single digit leaves the date incomplete. The browser then reports an empty value but treats
  // the field as invalid, unlike one that is simply blank.
  await day.press('1');
  await check.click();
  // Completing the day must not set off the check that was held back; the plain save below is the
  // next thing to be sent.
  await day.fill('2026-10-01');
  await dialog.getByRole('button', { name: 'Zapisz bezpiecznie' }).click();
  await expect(dialog).toBeHidden();
  await expect(card).toContainText('Gotowe — asystent może korzystać z tego dostawcy.');
  // The limit of 40 was saved by the earlier check and is shown here as an amount with two
  // decimals.
  await expect(card).toContainText('z 40,00 zł');
});
