/*
 * Drives the participant profile through its tabs and through the transfers, cancellations and
 * settlements that start from an enrollment. The helpers load the participants' page, search for
 * the child and open the drawer, and operate() goes on to one enrollment's panel. The tests then
 * bend the server's answers with routes, arranged failures or a second person's request, and check
 * what the drawer shows and sends. Most of these bends must be in place before the step that
 * triggers the request, and some only after an earlier read has gone through.
 */
import type { Page, Route } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

/**
 * Loads the page anew on each call, which also makes the app read its data again. The returned
 * locator is looked up at each use, so a drawer kept from an earlier call also finds the one
 * opened later.
 */
async function openProfile(page: Page, name: string) {
  await page.goto('/panel/uczestnicy');
  await page.getByLabel('Szukaj w sekcji').fill(name);
  await page.getByRole('button', { name: `Profil i historia: ${name}` }).click();
  return page.getByRole('dialog');
}

/** Opens the panel behind a button of one of Ignacy's active enrollments. */
async function operate(page: Page, group: string, button: string) {
  const drawer = await openProfile(page, 'Ignacy Wójcicki');
  await drawer.getByRole('tab', { name: 'Zapisy' }).click();
  await drawer.getByRole('listitem').filter({ hasText: group }).getByRole('button', { name: button }).click();
  return drawer;
}

test('a parent reads every tab on the phone, and manages nothing', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  // Makes the first read of the profile fail, which is why the drawer has just its general name
  // until the retry brings the child's.
  await arrange(page, { path: '/participants/*', status: 400 });
  const drawer = await openProfile(page, 'Zuzanna Wójcicka');
  await expect(drawer).toHaveAccessibleName('Profil uczestnika');
  await drawer.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(drawer).toHaveAccessibleName('Zuzanna Wójcicka');
  for (const [name, content] of [
    ['Przegląd', 'To Ty'],
    ['Zapisy', 'Przeniesiono do „Taniec współczesny”'],
    ['Płatności', 'Naliczenie'],
    ['Frekwencja', 'oznaczonych zajęć'],
    ['Nieobecności', 'Odrabianie zajęć'],
    ['Zgody i dokumenty', 'Wymaga akceptacji'],
  ] as const) {
    await drawer.getByRole('tab', { name }).click();
    await expect(drawer.getByRole('tabpanel', { name })).toContainText(content);
    // Counts buttons inside the panel only; the tabs themselves and the drawer's own controls lie
    // outside it.
    await expect(drawer.getByRole('tabpanel').getByRole('button')).toHaveCount(0);
    await expectAccessible(page);
  }
  // Closing must give the focus back to the button that opened the drawer, or a keyboard user
  // loses the place in the list.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Profil i historia: Zuzanna Wójcicka' })).toBeFocused();
});

test("a guardian changes a child's consents from its profile, if the organization has them", async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  const openConsents = async () => {
    const drawer = await openProfile(page, 'Róża Wójcicka');
    await drawer.getByRole('tab', { name: 'Zgody i dokumenty' }).click();
    return drawer;
  };
  const drawer = await openConsents();
  await drawer.getByRole('link', { name: 'Zmień zgody' }).click();
  await expect(page.getByRole('button', { name: 'Zapisz decyzję · Róża' })).toBeEnabled();
  // Set only after the link has worked once. The next openConsents() loads the page again and so
  // meets the empty list of modules.
  await page.route('**/api/v1/org-modules', (route) => route.fulfill({ json: { enabled: [] } }));
  await openConsents();
  // The consent has to be visible first: toBeHidden() also passes while the panel is still empty.
  await expect(drawer.getByText('Publikacja zdjęć')).toBeVisible();
  await expect(drawer.getByRole('link', { name: 'Zmień zgody' })).toBeHidden();
});

test('a record with nothing but its frame shows empty lines and no money', async ({ page, signIn }) => {
  await signIn('reception');
  // The smallest record the drawer must cope with: an empty birth date, no attendance rate, null
  // guardians, and no lists for enrollments, payments or absences at all.
  const json = {
    participant: { id: 'new', name: 'Ignacy Wójcicki', birth_date: '', created_at: '2026-03-10T10:00:00Z' },
    viewer: { role: 'reception', manage: true, contact: false },
    summary: { active_enrollments: 0, attendance_rate: null, settlements: 0, upcoming_absences: 0 },
    guardians: null,
  };
  await page.route('**/participants/*/history', (route) => route.fulfill({ json }));
  const drawer = await openProfile(page, 'Ignacy Wójcicki');
  await expect(drawer.getByText('w organizacji od')).toHaveText('w organizacji od 10 mar 2026');
  // An array is matched in order and in number, so a payments tab between the enrollments and the
  // attendance would fail here.
  await expect(drawer.getByRole('tab')).toHaveText([
    'Przegląd',
    'Zapisy',
    'Frekwencja',
    'Nieobecności',
    'Zgody i dokumenty',
  ]);
  await expect(drawer.getByRole('tabpanel')).not.toContainText(/Saldo|Dokumenty|Dane kontaktowe/);
  // all() does not wait for elements; the check of the five names above has already made sure that
  // they are there.
  for (const tab of await drawer.getByRole('tab').all()) {
    await tab.click();
    await expect(drawer.getByRole('tabpanel')).toContainText('Brak');
  }
});

test('a transfer on a stale preview is previewed anew and then goes through', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  const drawer = await operate(page, 'Akrobatyka, młodsi', 'Przenieś do grupy');
  const target = drawer.getByLabel('Grupa docelowa');
  const confirm = drawer.getByRole('button', { name: 'Przenieś do grupy' });
  await expect(target).not.toContainText('Judo');
  await target.selectOption('Rysunek i malarstwo');
  await expect(drawer.getByRole('alert')).toHaveText('Ta grupa jest dla osób w innym wieku.');
  await expect(confirm).toBeDisabled();

  // selectOption() returns the values of the chosen options, and the value here is the group's id,
  // which the enrollment request below needs.
  const [groupId] = await target.selectOption('Szachy od podstaw');
  const seats = drawer.getByRole('listitem').filter({ hasText: 'Wolne miejsca' });
  // Keeps the seats as first previewed, to prove later that the numbers were read again.
  const seen = await seats.innerText();
  await drawer.getByLabel('Powód (opcjonalnie)').fill('  Woli szachy ');
  await expectAccessible(page);

  // Enrolling the sister in the target group takes a seat there, so the preview on the
  // receptionist's screen no longer holds.
  const { request } = await secondPerson('owner');
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const { participants } = await (await request.get('/api/v1/bootstrap')).json();
  const sister = participants.find(({ name }: { name: string }) => name === 'Zuzanna Wójcicka');
  const data = { participant_id: sister.id, group_id: groupId };
  await expect(await request.post('/api/v1/enrollments', { data, headers: { 'X-CSRF-Token': csrf } })).toBeOK();

  // The first of three presses. It moves nobody, but brings a new preview with other seats and
  // asks for another look.
  await confirm.click();
  await expect(page.getByText('Sprawdź nowy podgląd')).toBeVisible();
  // Compares inner text on both sides, as seen came from innerText(); the default text content may
  // differ in white space alone.
  await expect(seats).not.toHaveText(seen, { useInnerText: true });
  await expect(drawer.getByRole('alert')).toHaveCount(0);

  // The second press meets a full group. The message must appear without leaving an alert in the
  // drawer, and the button must stay usable for the third press.
  const full = { status: 409, code: 'GROUP_FULL', message: 'Ostatnie miejsce jest już zajęte.' };
  await arrange(page, { path: '/enrollments/*', method: 'POST', ...full });
  await confirm.click();
  await expect(page.getByText(full.message)).toBeVisible();
  await expect(confirm).toBeEnabled();
  await expect(drawer.getByRole('alert')).toHaveCount(0);
  await confirm.click();
  await expect(drawer.getByRole('status')).toHaveText('Uczestnik został przeniesiony do nowej grupy.');
  await expect(drawer.getByRole('region', { name: 'Aktywne zapisy' })).toContainText('Szachy od podstaw');
  // The reason was typed with spaces around it, and is expected here after the separator with a
  // single one.
  await expect(drawer.getByRole('region', { name: 'Historia zapisów' })).toContainText('· Woli szachy');
  await expect(drawer.getByRole('tabpanel', { name: 'Zapisy' })).toBeFocused();
});

test('the late preview of a group chosen earlier is never shown', async ({ page, signIn }) => {
  await signIn('owner');
  const drawer = await operate(page, 'Judo', 'Przenieś do grupy');
  const held: Route[] = [];
  // Holds the first preview and lets later ones pass: with held empty the route is stored
  // unanswered, and with one stored the next goes on to the server.
  await page.route(/transfer-preview/, (route) => (held.length ? route.continue() : void held.push(route)));
  await drawer.getByLabel('Grupa docelowa').selectOption('Szachy od podstaw');
  // Without this wait the second choice could be made before the first request is out, and the
  // wrong preview would be held.
  await expect.poll(() => held.length).toBe(1);
  await drawer.getByLabel('Grupa docelowa').selectOption('Robotyka, konstruktorzy');
  const queue = drawer.getByRole('button', { name: 'Dodaj do listy oczekujących' });
  await expect(queue).toBeEnabled();
  // The event is awaited before the held request is let go, so its end cannot slip by unnoticed.
  // Only then is the button pressed, when the late answer has had its chance to replace the newer
  // preview.
  await Promise.all([
    page.waitForEvent('requestfinished', (one) => one.url().includes('transfer-preview')),
    held[0]?.continue(),
  ]);
  await queue.click();
  await expect(drawer.getByRole('region', { name: 'Listy oczekujących' })).toContainText('Robotyka, konstruktorzy');
});

test('a charge kept at a cancellation is settled later', async ({ page, signIn }) => {
  await signIn('reception');
  const drawer = await operate(page, 'Judo', 'Anuluj zapis');
  await expect(drawer.getByText('Należność zostanie anulowana')).toBeVisible();
  await drawer.getByRole('radio', { name: /Pozostaw należność/ }).check();
  await expect(drawer.getByText('Pozostaje do zapłaty').first()).toBeVisible();
  await expect(drawer.getByText(/^Korekta/)).toHaveCount(0);
  await expectAccessible(page);

  // Refuses the first attempt only; the same button pressed again goes through, with the choice to
  // keep the charge still in force.
  await arrange(page, { path: '/enrollments/*', method: 'POST', status: 403, message: 'Nie teraz.' });
  await drawer.getByRole('button', { name: 'Anuluj zapis' }).click();
  await expect(drawer.getByRole('alert')).toHaveText('Nie teraz.');
  await drawer.getByRole('button', { name: 'Anuluj zapis' }).click();
  await expect(drawer.getByText('Nierozliczona należność: 149,00 zł')).toBeVisible();

  await drawer.getByRole('button', { name: 'Rozlicz należność' }).click();
  await expect(drawer.getByText('Korekta 149,00 zł')).toBeVisible();
  await expect(drawer.getByRole('radio')).toHaveCount(0);
  // The failure hits the reading of the profile after the settlement, not the settlement itself:
  // the ledger below shows the +149,00 zł without a second press. The history already on screen
  // has to survive it.
  await arrange(page, { path: '/participants/*', status: 400, message: 'Chwila przerwy.' });
  await drawer.getByRole('button', { name: 'Rozlicz należność' }).click();
  await expect(drawer.getByRole('alert')).toHaveText('Chwila przerwy.');
  await expect(drawer.getByRole('region', { name: 'Historia zapisów' })).toContainText('Judo');

  await openProfile(page, 'Ignacy Wójcicki');
  await drawer.getByRole('tab', { name: 'Płatności' }).click();
  const ledger = drawer.getByRole('region', { name: 'Historia rozliczeń' });
  await expect(ledger.getByRole('listitem').filter({ hasText: 'Anulowanie należności' })).toContainText('+149,00 zł');
});

test('a charge that was to be kept, and is paid by now, goes to the reception with its payment', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  // Must come before the page loads, so that the timers it starts run on the controlled clock.
  await page.clock.install();
  const drawer = await operate(page, 'Judo', 'Anuluj zapis');
  await drawer.getByRole('radio', { name: /Pozostaw należność/ }).check();
  const billing = { action: 'review', items: [], review_required: true, kept: 149_00 };
  // Replaces the preview only now, because the first one had to offer the choice to keep the
  // charge. From here on can_retain is false and kept is 14900, shown as 149,00 zł.
  await page.route('**/cancel-preview', (route) => route.fulfill({ json: { billing, can_retain: false } }));
  // Ten minutes and one second, enough for the open panel to ask for its preview again.
  await page.clock.fastForward('10:01');
  await expect(drawer.getByText('Otrzymana wpłata (149,00 zł) nie jest zwracana automatycznie.')).toBeVisible();
  const [request] = await Promise.all([
    page.waitForRequest('**/cancel'),
    drawer.getByRole('button', { name: 'Anuluj zapis' }).click(),
  ]);
  // The radio was set to keep the charge, yet the request must follow the newer preview, which no
  // longer allows that.
  expect(request.postDataJSON()).toMatchObject({ billing: 'reverse' });
});
