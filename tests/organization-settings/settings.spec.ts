/*
 * Checks an organization's settings as its owner: modules, access rights, the change log, the
 * company profile, the catalogue and invitations. The recurring question is whose state wins when
 * a save is refused, lost or still under way, or when another person has saved first. Such cases
 * need both pages open before the first change, so that one of them holds an old state. Where a
 * direct request prepares data, it takes the CSRF token of its own session first.
 */
import { expect, expectAccessible, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

test('a module leaves the navigation at once, after a conflict has been refreshed', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/moduly');
  const passes = page.getByRole('switch', { name: 'Karnety' });
  const save = page.getByRole('button', { name: 'Zapisz zmiany' });
  const link = page.locator('.sidebar a[href="/panel/karnety"]');
  await passes.uncheck();
  await passes.check();
  // Switching a module off and on again leads back to the stored state, so there is nothing to
  // save.
  await expect(save).toBeDisabled();

  await passes.uncheck();
  await arrange(page, {
    path: '/org-modules',
    method: 'PUT',
    status: 409,
    code: 'VERSION_CONFLICT',
    message: 'Ktoś był szybszy.',
  });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('Ktoś był szybszy. Sprawdź aktualny stan i zdecyduj ponownie.');
  // The refused choice stays until the owner asks for the current settings. Only the refresh
  // replaces it with the stored state, in which the module is on and its link is still there.
  await expect(passes).not.toBeChecked();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Odśwież ustawienia' }).click();
  await expect(passes).toBeChecked();
  await expect(link).toHaveCount(1);

  await passes.uncheck();
  await save.click();
  await expect(page.getByText('Zapisano. Nawigacja')).toBeVisible();
  // The link disappears without a reload, so the navigation has to follow the answer to the save.
  await expect(link).toHaveCount(0);
});

test('whoever leaves the modules while they are being saved finds them so on coming back', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/moduly');
  const shop = page.getByRole('switch', { name: 'Sklep' });
  const release = await holdWrites(page, '/org-modules', 1);
  await shop.uncheck();
  await page.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await page.getByRole('link', { name: 'Kalendarz' }).first().click();
  await page.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  await expect(page).toHaveURL('/panel/kalendarz');
  await page.goBack();
  // The save is still held, so on return the page shows the stored state with the shop on. Once
  // the write is through, the open page has to correct itself without being loaded again.
  await expect(shop).toBeChecked();
  release();
  await expect(page.getByText(/Zapisano\. Nawigacja/)).toBeVisible();
  await expect(shop).not.toBeChecked();
});

test('a narrowed colleague loses the section', async ({ page, signIn, secondPerson }) => {
  await signIn('owner');
  await page.goto('/panel/uprawnienia');
  await page.getByRole('button', { name: 'Skonfiguruj: Żaneta Olszańska' }).click();
  const dialog = page.getByRole('dialog');
  const [reads, writes] = [
    dialog.getByLabel('Odczyt · Płatności i finanse'),
    dialog.getByLabel('Zapis · Płatności i finanse'),
  ];
  await reads.uncheck();
  // Writing depends on reading: without the right to read, the right to write is switched off and
  // locked.
  await expect(writes).toBeDisabled();
  await expect(writes).not.toBeChecked();
  await reads.check();
  // Ticking reading again brings back the earlier right to write, so a slip in the dialog costs
  // nothing.
  await expect(writes).toBeChecked();
  await reads.uncheck();
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Zapisz uprawnienia' }).click();
  // The two texts come from neighbouring elements, whose contents are joined without a space,
  // hence 'v1Zakres'.
  await expect(page.getByRole('listitem').filter({ hasText: 'Żaneta' })).toContainText('Konfiguracja v1Zakres roli');

  const colleague = await secondPerson('reception');
  // Opens the address directly instead of using the navigation, so the section itself has to
  // refuse and not just its link.
  await colleague.goto('/panel/platnosci');
  await expect(colleague.getByText('Ta sekcja nie jest dostępna dla Twojej roli')).toBeVisible();
});

test('whoever unticks a colleague’s last group reads that she will see all of them', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/uprawnienia');
  const dialog = page.getByRole('dialog');
  const group = dialog.getByRole('group', { name: 'Grupy' }).getByRole('checkbox').first();
  const save = dialog.getByRole('button', { name: 'Zapisz uprawnienia' });
  const open = () => page.getByRole('button', { name: 'Skonfiguruj: Żaneta Olszańska' }).click();
  await open();
  await group.check();
  await group.uncheck();
  // The tick was added and removed within one dialog, so the scope is the same as before and the
  // button gives no warning.
  await expect(save).toHaveText('Zapisz uprawnienia');
  await group.check();
  await save.click();
  await expect(page.getByRole('listitem').filter({ hasText: 'Żaneta' })).toContainText('Ograniczony zakres');
  await open();
  await expect(save).toHaveText('Zapisz uprawnienia');
  await group.uncheck();
  // Here a restriction is already stored. Removing its last group leaves no limit at all, which
  // widens the access, and the button says so before the save.
  await expect(save).toHaveText('Zapisz uprawnienia · Cały zakres roli');
});

test('an access dialog from before gives nobody a former role back', async ({ page, signIn, secondPerson }) => {
  await signIn('owner');
  const colleague = await secondPerson('admin');
  const card = (who: typeof page) => who.getByRole('article').filter({ hasText: 'Małgorzata Ćwik' });
  // Both dialogs are opened before anything is saved, so the owner's one still shows the former
  // role.
  for (const who of [page, colleague]) {
    await who.goto('/panel/dostepy');
    await card(who).getByRole('button', { name: 'Zarządzaj dostępem' }).click();
  }
  await colleague.getByLabel('Rola w organizacji').selectOption('instructor');
  // The colleague saves first, then the owner presses save without having touched the role. That
  // press must not write the old role from the open dialog over the new one.
  for (const who of [colleague, page]) {
    await who.getByRole('button', { name: 'Zapisz rolę' }).click();
    await expect(who.getByRole('dialog')).toBeHidden();
  }
  await page.reload();
  await expect(card(page)).toContainText('Prowadzący');
});

test('the log pages back, and its filters find the newest change', async ({ page, signIn }) => {
  await signIn('owner');
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  // Changes the modules past the interface, so the log has a fresh entry before the page opens.
  // The expected version has to match the stored one for the write to be accepted.
  await page.request.put('/api/v1/org-modules', {
    data: { enabled: ['store'], expected_version: 1 },
    headers: { 'X-CSRF-Token': csrf },
  });
  await page.goto('/panel/dziennik');
  // Only direct children are counted, so a list inside an opened entry would not change the
  // number.
  const entries = page.locator('.al-entries > li');
  await page.getByRole('button', { name: 'Pokaż starsze zdarzenia' }).click();
  await expect(entries).toHaveCount(100);
  // The entry has to satisfy both filters, and the single match is the change just made.
  await page.getByLabel('Obszar').selectOption('org_modules');
  await page.getByLabel('Osoba').selectOption('Joanna Świątek');
  await expect(entries).toHaveCount(1);
  await entries.getByRole('button', { name: 'Moduły organizacji · zmieniono' }).click();
  await expect(entries).toContainText('enabled["store"]');
  await expectAccessible(page);
});

test('the profile rests while it is saved, and is published only after a fresh review', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/firma');
  const tab = (name: string) => page.getByRole('tab', { name }).click();
  const name = page.getByLabel('Pełna nazwa firmy');
  const publish = page.getByRole('button', { name: 'Opublikuj zapisaną wersję' });
  await tab('Dokumenty prawne');
  // Ticked on purpose before the edit: the confirmation covers the profile as it stood, so after a
  // changed name it no longer allows publishing.
  await page.getByLabel('Sprawdziłem/am').check();
  await tab('Dane firmy');
  await name.fill('Fundacja Latawiec');
  await tab('Dokumenty prawne');
  await expect(publish).toBeDisabled();

  await tab('Kontakt i retencja');
  const release = await holdWrites(page, '/business/profile');
  await page.getByRole('button', { name: 'Zapisz profil firmy' }).click();
  // While the write is held the fields are locked, so nothing typed in the meantime can be lost
  // when the answer comes.
  await expect(page.getByLabel('Telefon')).toBeDisabled();
  release();
  await expect(page.getByText('Profil firmy zapisany.')).toBeVisible();
  await expectAccessible(page);

  await tab('Dokumenty prawne');
  // Saving does not renew the earlier confirmation. The box is ticked for the saved profile before
  // it can be published.
  await page.getByLabel('Sprawdziłem/am').check();
  await publish.click();
  await expect(page.getByText('Profil publikacji: v4')).toBeVisible();
  await tab('Historia profilu');
  await page.getByText(/^Wersja 4/).click();
  await expect(page.getByText(/^Fundacja Latawiec · Łódź .* · 00 9999 /)).toBeVisible();
});

test('whoever goes back right after the first letter is asked about it, also on a slow machine', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/konto');
  await page.getByRole('link', { name: 'Profil firmy' }).click();
  await page.getByLabel('Nazwa handlowa').click();
  // All of this happens in one turn of the page's script. The letter goes in, the way back is
  // requested, and the loop then blocks the page for 150 ms, so it cannot catch up in between. The
  // question about leaving must still come.
  await page.evaluate(() => {
    document.execCommand('insertText', false, 'L');
    history.back();
    for (const end = performance.now() + 150; performance.now() < end; );
  });
  await expect(page.getByRole('dialog', { name: 'Opuścić formularz?' })).toBeVisible();
});

test('the profile is saved over an own lost save, and never over somebody else’s', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  await page.goto('/panel/firma');
  const [name, street] = [page.getByLabel('Pełna nazwa firmy'), page.getByLabel('Ulica i numer')];
  const save = page.getByRole('button', { name: 'Zapisz profil firmy' });
  const told = page.getByText('Profil firmy zapisany.');
  // The first save ends in an alert on this page, yet the next one must not meet a conflict with
  // the person's own earlier attempt.
  await arrange(page, { path: '/business/profile', method: 'PUT', lose: true });
  await name.fill('Fundacja Latawiec');
  await save.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await street.fill('Polna 1');
  await save.click();
  await expect(told).toBeVisible();

  const colleague = await secondPerson('admin');
  await colleague.goto('/panel/firma');
  await expect(colleague.getByLabel('Ulica i numer')).toHaveValue('Polna 1');
  // The colleague starts from the owner's last save and changes another field, so from here on the
  // owner's open form is out of date.
  await colleague.getByLabel('Miejscowość').fill('Zgierz');
  await colleague.getByRole('button', { name: 'Zapisz profil firmy' }).click();
  await expect(colleague.getByText('Profil firmy zapisany.')).toBeVisible();

  await street.fill('Polna 2');
  const reloaded = page.waitForResponse('**/business/profile');
  // The refusal has to hold for the second press as well. If the first one made the form adopt the
  // newer state, pressing again would write over the colleague's town.
  for (const attempt of ['first', 'second']) {
    await save.click();
    await expect(page.getByRole('alert'), attempt).toContainText('otwórz formularz ponownie');
    await (await reloaded).finished();
  }
  // The refused text stays in the field to be copied or compared; after the reload the stored
  // street and the colleague's town appear.
  await expect(street).toHaveValue('Polna 2');
  await page.reload();
  await expect(page.getByLabel('Miejscowość')).toHaveValue('Zgierz');
  await expect(street).toHaveValue('Polna 1');
});

test('a refused category keeps what was typed, and the starter fills the catalogue', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/katalog');
  await page.getByRole('button', { name: 'Dodaj podkategorię: Języki' }).click();
  const dialog = page.getByRole('dialog');
  const [name, slug] = [dialog.getByLabel('Nazwa kategorii'), dialog.getByLabel('Nazwa adresowa')];
  await name.fill('Język włoski');
  // The address is derived from the name: accents are dropped, capitals become small and the space
  // turns into a hyphen, so 'Język włoski' gives jezyk-wloski.
  await expect(slug).toHaveValue('jezyk-wloski');
  // Once the address has been typed by hand, a later change of the name no longer rewrites it. It
  // is put into small letters by the time of the save, as the value after the refusal shows.
  await slug.fill('Wloski');
  await name.fill('Włoski od zera');
  // The semicolon separates two aliases. The first is free, while the second belongs to another
  // category, and the message names that category.
  await dialog.getByLabel('Aliasy i').fill('italiano; basen');
  await dialog.getByRole('button', { name: 'Zapisz kategorię' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Nazwa „basen” należy już do kategorii „Pływanie”.');
  await expect(slug).toHaveValue('wloski');
  await expectAccessible(page);
  await dialog.getByLabel('Aliasy i').fill('italiano');
  await dialog.getByRole('button', { name: 'Zapisz kategorię' }).click();
  await expect(page.getByText('Zapisano „Włoski od zera”.')).toBeVisible();

  const starter = page.getByRole('button', { name: 'Wczytaj bazę startową' });
  await starter.click();
  await dialog.getByRole('button', { name: 'Zamknij' }).click();
  await expect(starter).toBeFocused();
  await starter.click();
  await dialog.getByRole('button', { name: 'Importuj bazę' }).click();
  await expect(page.getByText('Baza gotowa:')).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(24);

  // The search ignores accents, so 'jezyki' finds 'Języki'.
  await page.getByLabel('Szukaj w całej bazie').fill('jezyki');
  await page.getByRole('button', { name: 'Wyłącz: Języki' }).click();
  await dialog.getByRole('button', { name: 'Potwierdź zmianę' }).click();
  // The subcategory created above has gone from the result too: switching a category off takes
  // those below it along.
  await expect(page.getByText('Nie ma pasujących kategorii')).toBeVisible();
  await page.getByLabel('Pokaż także nieaktywne').check();
  // An array must match the found cards one by one in this order, so there are exactly two of
  // them, both inactive.
  await expect(page.getByRole('article')).toContainText([/Języki.*Nieaktywna/, /Włoski od zera.*Nieaktywna/]);
});

test('a failed load of the catalogue is no refusal in its editor, and the cards follow the language', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  // After a server's trouble the list would load again by itself, and the button would be gone.
  await arrange(page, { path: '/catalog', method: 'GET', status: 400, message: 'Katalog nie odpowiada.' });
  await page.goto('/panel/katalog');
  await expect(page.getByRole('alert')).toContainText('Katalog nie odpowiada.');
  await page.getByRole('button', { name: 'Nowa kategoria' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // The editor has its own place for errors. The failure of the list stays behind it and must not
  // look like a refused save.
  await expect(page.getByRole('dialog')).not.toContainText('Katalog nie odpowiada.');
  await page.getByRole('button', { name: 'Anuluj' }).click();
  await page.getByRole('button', { name: 'Odśwież' }).click();
  const card = page.getByRole('article').first();
  await expect(card).toContainText('Poziom 1');
  await page.getByRole('banner').getByRole('combobox', { name: /Język/ }).selectOption('en');
  // The card is already on screen when the language changes, so its text has to be made anew
  // without a reload.
  await expect(card).toContainText('Level 1');
});

test('an invitation takes a child along for a guardian only, and none for the next person', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/dostepy');
  await page.getByRole('button', { name: 'Zaproś osobę' }).click();
  const role = page.getByLabel('Rola', { exact: true });
  const child = page.getByLabel('Powiązany uczestnik');
  const warning = page.getByText('Ta osoba zobaczy tylko panel kadry.');
  const address = page.getByLabel('E-mail osoby zapraszanej');
  await expect(role).toHaveValue('');
  // The capital letter must not hide that this address belongs to someone on the staff. The
  // warning still waits for the role of guardian, because only address and role together call for
  // it.
  await address.fill('Instructor@przyklad.test');
  await expect(warning).toBeHidden();
  await role.selectOption('parent');
  await expect(warning).toBeVisible();
  await address.fill('ola@zuraw.test');
  await expect(warning).toBeHidden();
  await child.selectOption({ index: 1 });
  // Choosing a role other than guardian empties the child field and locks it. The request checked
  // below accordingly carries no child.
  await role.selectOption('reception');
  await expect(child).toBeDisabled();
  await expect(child).toHaveValue('');
  const sent: object[] = [];
  // Collects the body of each invitation in the order of sending, so that the exact fields can be
  // compared later.
  page.on('request', (request) => request.url().endsWith('/members/invite') && sent.push(request.postDataJSON()));
  const invite = page.getByRole('button', { name: 'Utwórz zaproszenie' });
  await invite.click();
  // Polls, because the request may leave only after the click has returned.
  await expect.poll(() => sent).toEqual([{ email: 'ola@zuraw.test', role: 'reception' }]);

  await page.getByLabel('E-mail osoby zapraszanej').fill('matka@zuraw.test');
  await role.selectOption('parent');
  await child.selectOption({ index: 1 });
  await invite.click();
  await expect(page.getByRole('dialog')).toContainText('matka@zuraw.test · Rodzic / opiekun');
  // Whoever touches only the address is asked for the role, each time anew.
  for (const [place, email] of ['jan@zuraw.test', 'ewa@zuraw.test'].entries()) {
    await page.getByLabel('E-mail osoby zapraszanej').fill(email);
    await page.getByLabel('E-mail osoby zapraszanej').press('Enter');
    // Enter leads to the role and sends nothing, so the role chosen for the person before has been
    // cleared.
    await expect(role).toBeFocused();
    await role.selectOption('instructor');
    await arrange(page, { path: '/members/invite', status: 422, message: 'Nie teraz.' });
    await invite.click();
    await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Nie teraz.');
    await invite.click();
    await expect(page.getByRole('dialog')).toContainText(`${email} · Prowadzący`);
    const invitation = { email, role: 'instructor' };
    // Two invitations were sent before the loop, and each round sends two: a refused one and its
    // repeat. The first round therefore starts at index 2 and the second at 4. Equal bodies
    // without a child show that nothing was carried over.
    expect(sent.slice(2 + 2 * place)).toEqual([invitation, invitation]);
  }
});

test('a guardian is offered the child whom the desk has just added, beside a namesake of another family', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  await page.goto('/panel/dostepy');
  const invite = page.getByRole('button', { name: 'Zaproś osobę' });
  // Once the button is enabled the page has been loaded, and the child is added only after that.
  // The dialog has to ask for the participants again when it opens.
  await expect(invite).toBeEnabled();

  const { request } = await secondPerson('reception');
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const data = { name: 'Ignacy Wójcicki', birth_date: '2018-03-04' };
  await expect(
    await request.post('/api/v1/resources/participants', { data, headers: { 'X-CSRF-Token': csrf } }),
  ).toBeOK();

  await invite.click();
  // Both children have the same name, so only the date of birth tells them apart: 2018-03-04 is
  // shown as '4 mar 2018'. The array also requires exactly two options, with the new child last.
  await expect(page.getByLabel('Powiązany uczestnik').getByText(data.name)).toHaveText([/ur\./, /ur\. 4 mar 2018/]);
});
