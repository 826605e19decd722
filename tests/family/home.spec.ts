/*
 * Covers what a parent finds on the home screen and can start from it: looking at one child,
 * reporting an absence, following a made-up class into the calendar or adding a child. Many cases
 * are made by fetching the server's real answer in a route, changing a few fields and passing it
 * on, so the rest of the data stays true to the server. Such a route counts from the next request,
 * so it is set before the goto, reload or event that makes the page read. Handlers that look at a
 * variable, such as makesUp or daysLater, let a test change the answer halfway.
 */
import type { AttendanceMark, BootstrapData, FamilyClass } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';

test('a parent looks at one child alone', async ({ page, signIn }) => {
  await page.setViewportSize(screens.desktop);
  await signIn('parent');
  await page.goto('/panel');
  const classes = page.getByRole('main').getByRole('listitem').getByRole('button');
  // The amount has no role or label of its own to go by, so it is reached as the strong element
  // that follows its heading.
  const due = page.getByRole('heading', { name: 'Pozostało do zapłaty' }).locator('xpath=following-sibling::strong');
  // Kept as text, not as a number: the amount must differ from it for one child and return to
  // exactly this when the whole family is shown again.
  const whole = String(await due.textContent());
  await expectAccessible(page);

  await page
    .getByRole('group', { name: 'Twoje dzieci' })
    .getByRole('button', { name: /Ignacy/ })
    .click();
  await expect(page.getByText('Plan i płatności: Ignacy')).toBeVisible();
  // Needed beside the next line, which an empty list would satisfy too. Together they say that
  // classes are left and that each of them is Ignacy's.
  await expect(classes.filter({ hasText: 'Ignacy' })).not.toHaveCount(0);
  await expect(classes.filter({ hasNotText: 'Ignacy' })).toHaveCount(0);
  await expect(due).not.toHaveText(whole);
  await expect(page.getByText('Płatności · Ignacy', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Pokaż wszystkich' }).click();
  await expect(due).toHaveText(whole);
});

test('the home of a parent in two clubs says whose classes and bills it shows', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  const club = page.getByRole('main').getByText('Klub Zielony Latawiec');
  await page.goto('/panel');
  // Waits until the home is drawn. A count of zero would also hold on a page that is still empty.
  await expect(page.getByRole('link', { name: 'Przejdź do płatności' })).toBeVisible();
  await expect(club).toHaveCount(0);
  // The second club exists just in this answer. The real memberships stay first and the added one
  // follows them.
  await page.route('**/api/v1/me', async (route) => {
    const response = await route.fetch();
    const me = await response.json();
    const other = { tenant_id: 'other', name: 'Akademia Żuraw', role: 'parent' };
    await route.fulfill({ response, json: { ...me, memberships: [...me.memberships, other] } });
  });
  // The page has to ask who is signed in once more, this time through the route.
  await page.reload();
  // Two places in this order: the heading of the classes, where the club is followed by a word, a
  // comma and a number, and the heading of the bills.
  await expect(club).toHaveText([/^Klub Zielony Latawiec · \S+, \d+ /, 'Płatności · Klub Zielony Latawiec']);
});

test('an absence is reported from the details of a class, for the child who attends it', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  // Only the youngest child has classes, so that the family's first child is the wrong answer.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data = await response.json();
    const youngest = data.participants.at(-1).id;
    data.enrollments = data.enrollments.filter(
      ({ participant_id }: { participant_id: string }) => participant_id === youngest,
    );
    await route.fulfill({ response, json: data });
  });
  await page.goto('/panel');
  // Classes that are called off, over or running now are passed by, so the one opened can still
  // have an absence reported.
  const coming = page
    .getByRole('listitem')
    .getByRole('button')
    .filter({ hasNotText: /Odwołane|Zakończone|Trwa teraz/ });
  await coming.last().click();
  await expectAccessible(page);
  // The heading of the details is remembered, to prove below that the form starts with the very
  // class it was opened from.
  const name = await page.getByRole('dialog').getByRole('heading').first().innerText();
  await page.getByRole('dialog').getByRole('button', { name: 'Zgłoś nieobecność' }).click();

  const report = page.getByRole('dialog', { name: 'Zgłoś nieobecność' });
  const child = report.getByLabel('Uczestnik').locator('option:checked');
  // The details must have given way to the form, not stayed open beneath it.
  await expect(page.getByRole('dialog')).toHaveCount(1);
  // Róża is last in the family, so finding her chosen shows that the child came from the class and
  // not from the order of the list.
  await expect(child).toHaveText('Róża Wójcicka');
  const chosen = report.getByLabel('Termin zajęć').locator('option:checked');
  await expect(chosen).toContainText(name);
  // Another child may not even go there.
  await report.getByLabel('Uczestnik').selectOption({ label: 'Zuzanna Wójcicka' });
  // Going to another child and back must not bring the old class back: the choice of a class
  // belongs to the child it was made for.
  await report.getByLabel('Uczestnik').selectOption({ label: 'Róża Wójcicka' });
  await expect(chosen).toHaveText('Wybierz termin');
  // Index 0 is the prompt "Wybierz termin", so 1 is the first real class.
  await report.getByLabel('Termin zajęć').selectOption({ index: 1 });
  await expect(report.getByLabel('Powód')).toHaveAccessibleDescription(/pozostali opiekunowie dziecka/);
  await report.getByLabel('Powód').fill('Wizyta u lekarza');
  await report.getByRole('button', { name: 'Potwierdź nieobecność · Róża' }).click();
  await expect(page.getByText(/^Zgłoszona nieobecność: Róża · /)).toBeVisible();

  // The button itself starts with the family's first child again.
  const open = page.getByRole('button', { name: 'Zgłoś nieobecność' });
  // After the report is sent, focus returns to a button that can open the form again.
  await expect(open).toBeFocused();
  await open.click();
  await expect(child).toHaveText('Zuzanna Wójcicka');
  await expect(chosen).toHaveText('Wybierz termin');
});

test('of two children in one class the family says which one stays away, and then only the other is left', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  // Read by the handler at each request, so one route serves both halves of the test.
  let makesUp = false;
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    const [first, youngest] = [data.participants!.at(0)!.id, data.participants!.at(-1)!.id];
    const places = data.enrollments!.filter(({ participant_id }) => participant_id === youngest);
    // Each place of the youngest child is doubled for the first one, so both attend the same
    // classes. Two places, for example, become four: a pair for each class.
    data.enrollments = places.flatMap((place) => [place, { ...place, participant_id: first }]);
    if (makesUp) {
      const guest = { participant_id: first, status: 'makeup', version: 1 } as AttendanceMark;
      // In the second half the first child has no place at all, but a makeup mark in each
      // occurrence. Emptying the absences takes away the report sent earlier in this test, which
      // would otherwise still rule Róża out.
      data.attendance = data.occurrences!.map(({ id }) => ({ ...guest, occurrence_id: id }));
      Object.assign(data, { enrollments: places, absences: [] });
    }
    await route.fulfill({ response, json: data });
  });
  await page.goto('/panel');
  // Matches whichever dialog is open, so the same locator serves the details of a class and then
  // the form that replaces them.
  const details = page.getByRole('dialog');
  // Opens a class that names both children, in either order, goes on to the absence form and
  // returns the heading of the class for comparing.
  const open = async () => {
    await page
      .getByRole('listitem')
      .getByRole('button', { name: /Zuzanna.*Róża|Róża.*Zuzanna/ })
      .filter({ hasNotText: /Odwołane|Zakończone|Trwa teraz/ })
      .last()
      .click();
    const name = await details.getByRole('heading').first().innerText();
    await details.getByRole('button', { name: 'Zgłoś nieobecność' }).click();
    return name;
  };
  const chosen = (label: string) => details.getByLabel(label).locator('option:checked');

  const name = await open();
  // With two children in the class none is guessed, while the class itself is already settled and
  // appears as soon as a child is picked.
  await expect(chosen('Uczestnik')).toHaveText('Wybierz dziecko');
  await details.getByLabel('Uczestnik').selectOption({ label: 'Róża Wójcicka' });
  await expect(chosen('Termin zajęć')).toContainText(name);
  await details.getByLabel('Powód').fill('Gorączka');
  // On a Mac, Enter in the list of children presses the form's first button.
  await details.locator('form button:not([type="button"])').first().dispatchEvent('click');
  await details.getByRole('button', { name: 'Potwierdź nieobecność · Róża' }).click();
  await expect(details).toHaveCount(0);
  await open();
  // Róża is already reported, which leaves one child who can still be absent, so that one is
  // chosen without asking.
  await expect(chosen('Uczestnik')).toHaveText('Zuzanna Wójcicka');
  await expect(chosen('Termin zajęć')).toContainText(name);

  // A sister who only makes up for a missed class there is a choice, too.
  makesUp = true;
  // The variable is set first and the page reloaded after it; in the other order the page would
  // get the earlier data again.
  await page.reload();
  await open();
  await expect(chosen('Uczestnik')).toHaveText('Wybierz dziecko');
});

test('a class that moves while the reason is being written has to be chosen again', async ({ page, signIn }) => {
  await signIn('parent');
  // Zero leaves the starts at the same moment, so the form first opens on the real times.
  let daysLater = 0;
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data = await response.json();
    for (const one of data.occurrences) {
      // 86,400,000 milliseconds are one day. With daysLater at 1, a class starting at
      // 2026-03-09T15:00:00Z is sent as 2026-03-10T15:00:00.000Z, under the same id.
      one.start = new Date(Date.parse(one.start) + daysLater * 86_400_000).toISOString();
    }
    await route.fulfill({ response, json: data });
  });
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Zgłoś nieobecność' }).click();
  const report = page.getByRole('dialog');
  const chosen = report.getByLabel('Termin zajęć').locator('option:checked');
  // Kept as a function because it is needed twice: for the first choice and again after the class
  // has moved.
  const choose = () => report.getByLabel('Termin zajęć').selectOption({ index: 2 });
  await choose();
  await report.getByLabel('Powód').fill('Tego dnia dentysta');
  const confirm = report.getByRole('button', { name: 'Potwierdź nieobecność' });
  await expect(confirm).toBeEnabled();

  daysLater = 1;
  // Tells the open page that its data is old, so it reads again without a reload and the
  // half-written form stays in place.
  await page.evaluate(() => dispatchEvent(new CustomEvent('orva-outdated')));
  // The id of the class is unchanged, yet the choice is dropped, since the parent had agreed to
  // another day.
  await expect(chosen).toHaveText('Wybierz termin');
  await expect(confirm).toBeDisabled();
  await choose();
  // Nothing but the class was chosen again, so a button that can be pressed here also shows that
  // the written reason has survived.
  await confirm.click();
  await expect(report).toHaveCount(0);
});

test('a class that a child makes up is there, and no absence is reported from it', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  // No child has a place in a group, so nothing else is there.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    // The route lasts for the whole test, so a class that appears on the home later can come just
    // from the booking made below.
    await route.fulfill({ response, json: { ...(await response.json()), enrollments: [] } });
  });
  await page.goto('/panel');
  // Confirms the empty start: without places in a group the home offers a new activity instead of
  // classes.
  await expect(page.getByRole('heading', { name: 'Przestrzeń na nową pasję' })).toBeVisible();
  await page.goto('/panel/zaangazowanie');
  await page.getByRole('tab', { name: 'Propozycje odrabiania' }).click();
  await page
    .getByRole('region', { name: 'Propozycje dla: Ignacy Wójcicki' })
    .getByRole('button', { name: /^Wybieram termin/ })
    .last()
    .click();
  // Waits for the booking to be confirmed before leaving the page, as the home is expected to know
  // of it at once.
  await expect(page.getByRole('button', { name: /^Cofnij rezerwację/ })).toBeVisible();

  await page.goto('/panel');
  await page
    .getByRole('listitem')
    .getByRole('button', { name: /Ignacy/ })
    .click();
  const details = page.getByRole('dialog');
  await expect(details.getByRole('link', { name: 'Zobacz w kalendarzu' })).toBeVisible();
  // toBeHidden also holds for a button that is not there, so the link above is awaited first to be
  // sure that the details are drawn.
  await expect(details.getByRole('button', { name: 'Zgłoś nieobecność' })).toBeHidden();
  const notice = 'Odrabia tu: Ignacy. Jeśli nie przyjdzie, cofnij rezerwację albo powiedz organizatorowi.';
  await expect(details).toContainText(notice);

  // Asked through page.request, which page routes do not catch, so this is the server's own answer
  // with the booking in it.
  const { attendance } = await (await page.request.get('/api/v1/bootstrap')).json();
  // flatMap drops the empty arrays, leaving the ids of the classes that carry a makeup mark.
  const madeUp = attendance.flatMap((mark: AttendanceMark) => (mark.status === 'makeup' ? mark.occurrence_id : []));
  // Leaves just the made-up classes in the calendar, so that the nearest class, opened next, is
  // one of them.
  await page.route('**/api/v1/family/calendar', async (route) => {
    const response = await route.fetch();
    const { items } = await response.json();
    await route.fulfill({ response, json: { items: items.filter(({ id }: FamilyClass) => madeUp.includes(id)) } });
  });
  await details.getByRole('link', { name: 'Zobacz w kalendarzu' }).click();
  await page.getByRole('button', { name: /^Najbliższe: / }).click();
  await page
    .getByRole('tabpanel')
    .getByRole('listitem')
    .getByRole('button', { name: /Ignacy/ })
    .click();
  await expect(details).toContainText(notice);
  // The same details opened from the calendar carry the notice, but not the way to the home
  // screen.
  await expect(details.getByRole('link', { name: 'Przejdź do ekranu Start' })).toBeHidden();
  await expectAccessible(page);
  await details.getByRole('link', { name: 'Napisz wiadomość' }).click();
  await expect(page).toHaveURL('/panel/wiadomosci');
});

// The browser's time zone is set for this group alone, so the other tests keep their usual one.
test.describe('in London', () => {
  test.use({ timezoneId: 'Europe/London' });
  test('a family reads that the hours of a class are Polish ones', async ({ page, signIn }) => {
    await page.setViewportSize(screens.desktop);
    await signIn('parent');
    await page.goto('/panel');
    const classes = page.getByRole('main').getByRole('listitem').getByRole('button');
    // Outside Poland the hours need their zone beside them, both here in the list and in the
    // details opened from the calendar.
    await expect(classes.first()).toContainText(/\d\d:\d\d–\d\d:\d\d \(czas polski\)/);
    await page.goto('/panel/kalendarz');
    await page.getByRole('tabpanel').getByRole('listitem').getByRole('button').first().click();
    await expect(page.getByRole('dialog')).toContainText('(czas polski)');
  });
});

test('a child who was just added is offered the way to its first class', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Dodaj dziecko' }).click();
  const editor = page.getByRole('dialog');
  await editor.getByLabel('Imię i nazwisko').fill('Leon Wójcicki');
  await editor.getByLabel('Data urodzenia').fill('2020-05-04');
  await editor.getByRole('button', { name: 'Zapisz zmiany' }).click();
  // The new child is picked among the family, so what follows is the view of that child alone: no
  // classes and nothing to pay.
  await page.getByRole('button', { name: /Leon/ }).first().click();
  await expect(page.getByRole('heading', { name: 'Przestrzeń na nową pasję' })).toBeVisible();
  await expect(page.getByText('Wszystko opłacone')).toBeVisible();
  await expectAccessible(page);
  // Looked for inside main and by its exact name, so that neither the navigation nor a longer link
  // name can match.
  await page.getByRole('main').getByRole('link', { name: 'Odkrywaj', exact: true }).click();
  await expect(page).toHaveURL('/panel/odkrywaj');
});

// One test for each list, so a failure names the list that the home cannot do without.
for (const list of ['participants', 'invoices', 'staff', 'enrollments', 'occurrences', 'groups', 'rooms']) {
  test(`the home stands when ${list} are sent as null`, async ({ page, signIn }) => {
    await signIn('parent');
    await page.route('**/api/v1/bootstrap', async (route) => {
      const response = await route.fetch();
      // The computed key replaces one list with null, not with an empty array, and leaves the rest
      // of the answer as it came.
      await route.fulfill({ response, json: { ...(await response.json()), [list]: null } });
    });
    await page.goto('/panel');
    // Adding a child and going to the payments stand for the whole home: both have to be drawn
    // whichever list is null.
    await expect(page.getByRole('button', { name: 'Dodaj dziecko' })).toBeVisible();
    await expect(page.getByRole('link', { name: 'Przejdź do płatności' })).toBeVisible();
  });
}
