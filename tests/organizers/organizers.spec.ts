/*
 * Drives a browser through the public catalogue, an organization's own page and the panel screens
 * where that page, its short addresses and its group names are edited. Faults are brought in on
 * the way: refused and lost answers, reads held back, answers emptied of content, a save by
 * another hand. What follows shows whether the screen kept the typed text and whether a later save
 * gets through. Tests of the page editor begin with a newly registered organization, so they can
 * count versions from a known start.
 */
import { expect, expectAccessible, screens, test } from '../support/app';
import { registerOrganization } from '../support/organization';
import { arrange, holdReads } from '../support/trouble';

test('a parent searches the catalogue and opens the club’s page', async ({ page }) => {
  await page.setViewportSize(screens.phone);
  const searches: string[] = [];
  // The listener has to stand before goto, because the first expected entry is the request that
  // the opening page makes by itself.
  page.on(
    'request',
    (request) => request.url().includes('/public/catalog') && searches.push(new URL(request.url()).search),
  );
  await page.goto('/zajecia');
  const offers = page.getByRole('article');
  const category = page.getByLabel('Kategoria');
  const search = page.getByRole('button', { name: 'Szukaj' });
  // Choosing a category sends nothing on its own: the list compared below has one entry for the
  // opening and one for the press of the button.
  await category.selectOption('Sztuka');
  await expectAccessible(page);
  // The ampersand matters. Left as it is in the query, it would end the value of q after "żagle ",
  // so it has to arrive as %26, with ż as %C5%BC and the spaces as %20.
  await page.getByLabel('Szukaj zajęć').fill('żagle & wiatr');
  await search.click();
  await expect(page.getByText('Jeszcze więcej pasji już wkrótce')).toBeVisible();
  // An empty result must not empty the choice of categories, or there would be no way back to the
  // others. Given an array, toHaveText checks the number and the order of the options too.
  await expect(category.getByRole('option')).toHaveText(['Wszystkie', 'Sztuka']);
  // This comparison does not wait and retry, so it has to come after the text of the empty result,
  // which shows that the second search was answered. The label Sztuka travels as the value sztuka.
  expect(searches).toEqual(['?q=&city=&category=', '?q=%C5%BCagle%20%26%20wiatr&city=&category=sztuka']);

  await page.getByLabel('Szukaj zajęć').fill('');
  await search.click();
  await expect(offers).toHaveCount(2);
  // A search that fails shows the server's message and leaves the two offers already found in
  // place, which is why the same count is asked for again after the alert.
  await arrange(page, { path: '/public/catalog', status: 503, message: 'Katalog odpoczywa.' });
  await search.click();
  await expect(page.getByRole('alert')).toHaveText('Katalog odpoczywa.');
  await expect(offers).toHaveCount(2);

  await page.getByRole('link', { name: 'Klub Zielony Latawiec' }).first().click();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Popołudnia, na które się czeka');
  // The number is shown with its spaces, but the link carries it without them: +48 42 000 00 12
  // becomes tel:+48420000012.
  await expect(page.getByRole('link', { name: '+48 42 000 00 12' })).toHaveAttribute('href', 'tel:+48420000012');
  await expect(page.getByRole('heading', { name: 'Najczęstsze pytania' })).toBeVisible();
  await expectAccessible(page);
});

test('a page with little and unsafe data shows what it can', async ({ page }) => {
  // The two names are equal, to see that the address shows the name once. A link made from this
  // website would run script when pressed, and ?bcc=c inside a mailto link would be read as a
  // further recipient.
  const contact = {
    name: 'Foczka',
    legal_name: 'Foczka',
    website: 'javascript:alert(1)',
    contact_email: 'a@b.pl?bcc=c',
  };
  // The names of the sections are data, and constructor is one that a plain object answers to
  // without having been given it. Four names go in, and two headings of the second level are
  // expected in the main part.
  const json = {
    site: { sections: ['faq', 'constructor', 'team', 'offers'] },
    organization: { name: 'Klub', slug: 'foczka', contact },
  };
  await page.route('**/public/links/foczka', (route) => route.fulfill({ json }));
  await page.goto('/s/foczka');
  await expect(page.getByRole('main').getByRole('heading', { level: 2 })).toHaveText([
    'Przed pierwszymi zajęciami',
    'Rozwijaj z nami swoją pasję.',
  ]);
  const address = page.locator('address');
  // Direct children of the address are compared as a full list, so a second Foczka would fail
  // here. The website is still there, as text.
  await expect(address.locator('> *')).toHaveText(['Foczka', contact.contact_email, contact.website]);
  // The locator must match exactly one element, which also proves that the website did not become
  // a link. With ? as %3F and = as %3D, the whole string stays the address of one recipient.
  await expect(address.getByRole('link')).toHaveAttribute('href', 'mailto:a@b.pl%3Fbcc%3Dc');

  // pushState changes the address without loading a document and without a popstate event, so the
  // page has to notice the change itself and clear away what belonged to foczka.
  await page.evaluate(() => history.pushState(null, '', '/s/nie-ma'));
  await expect(page.getByRole('heading', { name: 'Nie znaleźliśmy strony o tym adresie.' })).toBeVisible();
  await expect(address).toBeHidden();
});

test('a new owner composes a page, and brings an earlier version back', async ({ page }) => {
  await registerOrganization(page);
  await page.goto('/panel/strona');
  const title = page.getByLabel('Nagłówek');
  const save = page.getByRole('button', { name: 'Zapisz wersję' });
  const versions = page.getByRole('region', { name: 'Historia wersji' }).getByRole('listitem');
  const rows = page.locator('[draggable=true]');
  await expect(title).toHaveValue('Rozwijamy pasje. Tworzymy możliwości.');
  await expect(page.getByText('Na stronie nie ma e-maila ani telefonu')).toBeVisible();
  await title.fill('Pierwsza');
  await page.getByLabel('Kolor marki').fill('#ffee00');
  await page.getByLabel('Styl prezentacji').selectOption('studio');
  // Two ways of moving are tried, by pointer and by keyboard. The order expected below holds the
  // result of both: Wprowadzenie in third place, and Placówki i kontakt last.
  await rows.nth(0).dragTo(rows.nth(2));
  await page.getByRole('button', { name: 'Przenieś Placówki i kontakt w dół' }).press('Enter');
  // The row has reached the end, where it cannot go further down. The focus goes to the button for
  // the opposite way, so that somebody at the keyboard does not lose the row.
  await expect(page.getByRole('button', { name: 'Przenieś Placówki i kontakt w górę' })).toBeFocused();
  const order = [
    'Oferta i zapisy',
    'Kadra za zgodą',
    'Wprowadzenie',
    'Informacje dla uczestnika',
    'Placówki i kontakt',
  ];
  await expect(rows).toHaveText(order);
  await expectAccessible(page);
  // The two presses of a double click come almost together. The version number is read after the
  // message and counted on from there, so a second save still on its way would upset the sums
  // below.
  await save.dblclick();
  await expect(page.getByText('Nowa wersja została zapisana.')).toBeVisible();

  // Somebody else saves meanwhile.
  const [site, ...others] = (await (await page.request.get('/api/v1/bootstrap')).json()).sites;
  // With exactly one site in the organization, the one changed through the API below is surely the
  // one open in the editor.
  expect(others).toEqual([]);
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  // page.request shares the cookies of the page but passes by its scripts. The server takes this
  // for a save by the same owner, while the editor goes on with the version it had.
  const data = { version: site.version, title: 'Cudza' };
  await page.request.patch(`/api/v1/resources/sites/${site.id}`, { data, headers: { 'X-CSRF-Token': csrf } });
  await title.fill('Druga');
  await page.getByRole('button', { name: 'Przenieś Wprowadzenie w górę' }).click();
  // This save starts from a version that is no longer the newest. It has to be refused with the
  // typed title left in the field, while the history already shows the foreign version on top.
  await save.click();
  await expect(page.locator('form').getByRole('status')).toContainText('zmienił się w międzyczasie');
  await expect(title).toHaveValue('Druga');
  await expect(versions.first()).toContainText('Cudza');

  // The list runs from newest to oldest, so the last entry is the first save. Bringing it back
  // also undoes the move of Wprowadzenie made just before, as the order shows, but it takes a save
  // to make it a version.
  await versions.last().getByRole('button').click();
  await expect(rows).toHaveText(order);
  await save.click();
  // The refused save used up no number. If site.version was 2, Cudza became 3 and the version
  // brought back becomes 4, a new entry on top and not a return to number 2.
  await expect(versions.first()).toContainText(`Wersja ${site.version + 2} · Pierwsza`);

  // The earlier version also says whether the page is public.
  const published = page.getByLabel('Publikuj ofertę tej organizacji');
  await published.check();
  await save.click();
  await expect(page.getByText('Strona jest teraz publiczna.')).toBeVisible();
  // The oldest version dates from before the box was ticked, so it clears the box again. The page
  // stops being public with the save that follows, not with the choice of the version.
  await versions.last().getByRole('button').click();
  await expect(published).not.toBeChecked();
  await save.click();
  await expect(page.getByText('Strona nie jest już publiczna.')).toBeVisible();
});

test('a page without an address or telephone leads to where they are entered', async ({ page }) => {
  await registerOrganization(page);
  await page.goto('/panel/strona');
  const warning = page.getByText('Na stronie nie ma e-maila ani telefonu');
  await warning.getByRole('link', { name: 'Dane firmy' }).click();
  await page.getByLabel('E-mail do kontaktu').fill('biuro@zuraw.test');
  await page.getByRole('button', { name: 'Zapisz profil firmy' }).click();
  await expect(page.getByText('Profil firmy zapisany.')).toBeVisible();
  // The wait is set up before going back, since the answer could otherwise come before anybody
  // listens.
  const loaded = page.waitForResponse('**/business/profile');
  await page.goBack();
  await loaded;
  // A warning that is not drawn yet counts as hidden too. The loaded profile and the visible field
  // come first so that its absence means something.
  await expect(page.getByLabel('Nagłówek')).toBeVisible();
  await expect(warning).toBeHidden();
});

test('the page is written on from what was saved, however long the shared data take', async ({ page }) => {
  await registerOrganization(page);
  // The clock has to be replaced before the page loads, so that the timers the page sets run on
  // it.
  await page.clock.install();
  await page.goto('/panel/strona');
  const title = page.getByLabel('Nagłówek');
  await expect(title).toBeVisible();
  // The reads are held from here on, after the editor has had its first data. The function for
  // letting them go is not kept, so the three saves have to manage without newer shared data.
  await holdReads(page, '/bootstrap');
  for (const text of ['Pierwsza', 'Druga', 'Trzecia']) {
    await title.fill(text);
    await page.getByRole('button', { name: 'Zapisz wersję' }).click();
    // Every round pushes the page's clock five seconds ahead and then looks for half a second of
    // real time. Long waits inside the page pass quickly this way, without the test knowing their
    // length.
    await expect(async () => {
      await page.clock.fastForward(5000);
      await expect(page.getByText('Nowa wersja została zapisana.')).toBeVisible({ timeout: 500 });
    }).toPass();
    // The shared data still hold what was there before the first save. The field must not fall
    // back to them, and the next save must build on the one just made.
    await expect(title).toHaveValue(text);
  }
});

test('the page is saved again and again, though the server trims it and answers nothing', async ({ page }) => {
  await registerOrganization(page);
  await page.route('**/api/v1/resources/sites**', async (route) => {
    // Reads go on untouched. A write really reaches the server, but a successful answer is swapped
    // for an empty object, so the editor cannot learn from it which version or title was stored.
    // Refusals are passed on as they are.
    if (route.request().method() === 'GET') return route.fallback();
    const response = await route.fetch();
    await route.fulfill(response.ok() ? { json: {} } : { response });
  });
  await page.goto('/panel/strona');
  const versions = page.getByRole('region', { name: 'Historia wersji' }).getByRole('listitem');
  // The index starts at 0, so the first save must leave one version and the third must leave
  // three. The space at the end makes the stored title differ from the one in the field.
  for (const [count, title] of ['Pierwsza ', 'Druga ', 'Trzecia '].entries()) {
    await page.getByLabel('Nagłówek').fill(title);
    await page.getByRole('button', { name: 'Zapisz wersję' }).click();
    await expect(versions).toHaveCount(count + 1);
    await expect(versions.first()).toContainText(title.trim());
  }
});

test('the owner makes a short address and gives a group further names', async ({ page, signIn }) => {
  await signIn('owner');
  // Copying is made to fail before any script of the page runs. The alert checked further down
  // must then give the address as text, for copying by hand.
  await page.addInitScript(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error());
  });
  await page.goto('/panel/marka');
  // Typed with capitals, the ending is expected back in small letters, as /s/nasza-glina.
  await page.getByLabel('Końcówka adresu').fill('Nasza-Glina');
  await page.getByLabel('Dokąd prowadzi?').selectOption('group');
  await page.getByLabel('Oferta', { exact: true }).selectOption('Ceramika');
  await page.getByRole('button', { name: 'Dodaj adres' }).click();
  const address = page.getByRole('listitem').filter({ hasText: '/s/nasza-glina' });
  await address.getByRole('button', { name: 'Podgląd' }).click();
  const dialog = page.getByRole('dialog');
  // The pattern covers the Polish forms for any number: 1 wolne miejsce, 3 wolne miejsca, 5
  // wolnych miejsc. The empty last alternative is for the form without an ending.
  await expect(dialog.getByRole('listitem')).toHaveText(/^Ceramika\d+ woln(e|ych) miejsc(e|a|)$/);
  await page.keyboard.press('Escape');
  await expect(address.getByRole('button', { name: 'Podgląd' })).toBeFocused();
  await address.getByRole('button', { name: 'Kopiuj adres' }).click();
  await expect(page.getByRole('alert')).toContainText(/Adres: https:\/\/\S+\/s\/nasza-glina/);
  // Switching the address off takes away its preview, and the alert left by the failed copy has to
  // go as well.
  await address.getByRole('button', { name: 'Wyłącz' }).click();
  await expect(address).toContainText('Wyłączony');
  await expect(address.getByRole('button', { name: 'Podgląd' })).toBeDisabled();
  await expect(page.getByRole('alert')).toBeHidden();
  await expectAccessible(page);

  const group = page.getByRole('article', { name: 'Ceramika' });
  await group.getByRole('button', { name: 'Edytuj nazwy' }).click();
  await dialog.getByRole('textbox').fill('x');
  await dialog.getByRole('button', { name: 'Zapisz nazwy' }).click();
  await expect(dialog.getByRole('alert')).toContainText('32 nazwy');
  // Four lines give two names: the empty line is dropped, wazony loses the spaces around it, and
  // the second kubki is a duplicate.
  await dialog.getByRole('textbox').fill('kubki\n\n  wazony \nkubki');
  // The group has a newer version then, of which the panel was not told.
  await arrange(page, { path: '/resources/groups/*', method: 'PATCH', lose: true });
  await dialog.getByRole('button', { name: 'Zapisz nazwy' }).click();
  await expect(dialog.getByRole('alert')).toContainText(/połącz/i);
  // The same names are sent once more from the dialog that stayed open. This press has to succeed
  // although the lost one has already raised the version of the group.
  await dialog.getByRole('button', { name: 'Zapisz nazwy' }).click();
  await expect(group.locator('.pill')).toHaveText(['kubki', 'wazony']);
  await expect(dialog).toBeHidden();
});
