/*
 * Exercises a parent's way to classes on a phone: searching and saving groups, enrolling with its
 * fee and seat checks, and spending a credit on a make-up class. Each test starts signed in. Where
 * a test needs ids, names or versions, it reads them from the server with page.request, which
 * shares the page's session but bypasses its routes. The page itself is steered by stubbed
 * answers, by readings or writes held until a release call, and by refusals arranged on the
 * server, so that the moments in between can be checked.
 */
import type { Page } from '@playwright/test';
import type { Group } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads, holdWrites } from '../support/trouble';

/**
 * Cards that quote a fee for enrolling. The text is matched as a substring without regard to case,
 * so a change of that wording empties the lists built on this helper.
 */
const results = (page: Page) => page.getByRole('article').filter({ hasText: 'opłata za zapis' });

test.use({ viewport: screens.phone });
test.beforeEach(({ signIn }) => signIn('parent'));

test('a parent narrows the offer, saves a group and joins its waiting list', async ({ page }) => {
  await page.goto('/panel/odkrywaj');
  // Sign-up is disabled until the seats are known, so an enabled button shows that both the groups
  // and the seats have arrived before accessibility is checked.
  await expect(page.getByRole('button', { name: 'Zapisz się' }).and(page.locator(':enabled')).first()).toBeVisible();
  await expectAccessible(page);
  // Typed without Polish letters, yet it must find żółwiki.
  await page.getByRole('searchbox', { name: 'Szukaj zajęć' }).fill('zolwiki');
  await expect(page.getByRole('heading', { name: 'Polecane zajęcia' })).toBeHidden();
  await page.getByRole('button', { name: 'Zapisz zajęcia: Pływanie, żółwiki' }).click();
  // Saving renames the button, and the focus must survive that.
  await expect(page.getByRole('button', { name: 'Usuń z zapisanych: Pływanie, żółwiki' })).toBeFocused();
  await page.getByRole('button', { name: 'Wyczyść wyszukiwanie' }).click();

  await page.getByRole('button', { name: 'Filtry' }).click();
  const dialog = page.getByRole('dialog');
  // The count of three includes the group saved just above.
  await dialog.getByRole('switch', { name: 'Zapisane (3)' }).check();
  await dialog.getByRole('button', { name: /^Zuzanna/ }).click();
  await dialog.getByRole('button', { name: 'Czwartek' }).click();
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Pokaż wyniki (1)' }).click();
  // Saved groups, a child and Thursday make three filters.
  await expect(page.getByRole('button', { name: 'Filtry, aktywne: 3' })).toBeVisible();

  await expect(results(page)).toHaveText([/Robotyka, konstruktorzy.*Lista oczekujących/]);
  await results(page).getByRole('button', { name: 'Szczegóły' }).click();
  await dialog.getByRole('button', { name: 'Przejdź do zapisu' }).click();
  const waitlist = dialog.getByLabel('Jeśli zabraknie miejsc');
  await expect(waitlist).toBeChecked();
  // Without consent to the waiting list a full group refuses the enrollment and the dialog stays.
  // Ticking the box again and resending must then succeed with the child still selected.
  await waitlist.uncheck();
  await dialog.getByLabel('Uczestnik').selectOption('Zuzanna Wójcicka');
  await dialog.getByRole('button', { name: 'Potwierdź zapis' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('W tej grupie nie ma już wolnych miejsc.');
  await waitlist.check();
  await dialog.getByRole('button', { name: 'Potwierdź zapis' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByText('Dodaliśmy tę osobę do listy oczekujących')).toBeVisible();
});

test('a fee is called the fee for enrolling, and the form says that the club bills by its price list', async ({
  page,
}) => {
  await page.goto('/panel/odkrywaj');
  const featured = page.getByRole('region', { name: 'Polecane zajęcia' }).getByRole('article');
  // \s also matches a no-break space before the currency.
  const priced = featured.filter({ hasText: /\d\szł/ });
  await expect(priced.first()).toContainText('opłata za zapis');
  await priced.first().getByRole('button', { name: 'Zapisz się' }).click();
  await expect(page.getByRole('dialog')).toContainText(
    /Opłata za zapis: [\d,]+\szł\. Opłaty za te zajęcia organizator nalicza według swojego cennika\./,
  );
});

test('whoever is to pay for a group without a coming class reads that there is none', async ({ page }) => {
  const { groups } = await (await page.request.get('/api/v1/bootstrap')).json();
  // A price of 0 is falsy, so a free group is passed over.
  const { id, name } = groups.find((one: Group) => one.published && one.price);
  let isTimetableKnown = true;
  // Serves the real answer with the timetable changed. At first the chosen group's classes are
  // left out, so the page knows there are none. Once the flag is turned, occurrences is undefined,
  // which JSON drops, so the page cannot know and must not claim that there are none.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    const others = data.occurrences.filter(({ group_id }: { group_id: string }) => group_id !== id);
    await route.fulfill({ json: { ...data, occurrences: isTimetableKnown ? others : undefined } });
  });
  const card = results(page).filter({ has: page.getByRole('heading', { name, exact: true }) });
  const dialog = page.getByRole('dialog');
  await page.goto('/panel/odkrywaj');
  await card.getByRole('button', { name: 'Zapisz się' }).click();
  await expect(dialog).toContainText('Brak nadchodzących zajęć. Opłata za zapis: ');

  isTimetableKnown = false;
  await page.reload();
  await card.getByRole('button', { name: 'Zapisz się' }).click();
  // Waits for the filled dialog first; the negative check after it would otherwise pass on a
  // dialog that is still empty.
  await expect(dialog).toContainText('Opłata za zapis: ');
  await expect(dialog).not.toContainText('Brak nadchodzących');
  // Requests may still be in the handler when the test ends; their errors are not to fail it.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('whoever enrolls reads the fee that the office has set since the page was opened', async ({
  page,
  secondPerson,
}) => {
  await page.goto('/panel/odkrywaj');
  const { groups } = await (await page.request.get('/api/v1/bootstrap')).json();
  const { id, name, version } = groups.find((one: Group) => one.published && one.price);
  const card = results(page).filter({ has: page.getByRole('heading', { name, exact: true }) });
  // The page must have read the old price before the office changes it, or the test would prove
  // nothing.
  await expect(card.getByRole('button', { name: 'Zapisz się' })).toBeEnabled();
  const { request } = await secondPerson('reception');
  const { csrf } = await (await request.get('/api/v1/me')).json();
  // The version just read goes along with the change. The price is in hundredths: 77 700 is shown
  // as 777,00 zł.
  const change = { data: { version, price: 77_700 }, headers: { 'X-CSRF-Token': csrf } };
  await expect(await request.patch(`/api/v1/resources/groups/${id}`, change)).toBeOK();

  // Holding the reading of groups keeps the dialog in its checking state long enough to see that
  // the old fee cannot be confirmed.
  const release = await holdReads(page, '/resources/groups');
  await card.getByRole('button', { name: 'Zapisz się' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('button', { name: 'Sprawdzanie…' })).toBeDisabled();
  release();
  await expect(dialog.getByRole('button', { name: 'Potwierdź zapis' })).toBeEnabled();
  await expect(dialog).toContainText('Opłata za zapis: 777,00 zł');
  // Whoever means to tick the box by Enter has ordered nothing.
  await dialog.getByLabel('Uczestnik').selectOption({ index: 1 });
  // Were Enter to send the form, the held write would keep it pending, so a quick answer could not
  // hide the mistake from the check below.
  await holdWrites(page, '/enrollments');
  await dialog.getByRole('checkbox').press('Enter');
  await expect(dialog.getByRole('button', { name: 'Potwierdź zapis' })).toBeEnabled();
});

test('an enrollment asks for the seats once, and a heart meanwhile does not lose them', async ({ page }) => {
  await page.goto('/panel/odkrywaj');
  await page.getByRole('searchbox', { name: 'Szukaj zajęć' }).fill('Robotyka, konstruktorzy');
  await results(page).getByRole('button', { name: 'Zapisz się' }).click();
  const { groups } = await (await page.request.get('/api/v1/bootstrap')).json();
  const { id } = groups.find(({ name }: Group) => name === 'Robotyka, konstruktorzy');
  // The sign-up button worked, so the seats had been read by now; that first reading stays out of
  // the count.
  let questions = 0;
  await page.route('**/api/v1/discovery', (route) => {
    questions++;
    return route.fulfill({ json: { items: [{ id, available: 7 }] } });
  });
  // Readings of favorites stay open across the enrollment and the press on the heart, which makes
  // the two overlap.
  const release = await holdReads(page, '/favorites');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Uczestnik').selectOption('Zuzanna Wójcicka');
  await dialog.getByRole('button', { name: 'Potwierdź zapis' }).click();
  await expect(dialog).toBeHidden();
  // The dialog may close before the seats are asked for, so the count is polled.
  await expect.poll(() => questions).toBe(1);
  const heart = results(page).getByRole('button', { name: 'Robotyka, konstruktorzy' });
  const before = await heart.getAttribute('aria-pressed');
  await heart.click();
  // The heart turns while the reading is still held, so it cannot be waiting for that answer.
  await expect(heart).not.toHaveAttribute('aria-pressed', String(before));
  release();
  // Seven comes from the stub, so the card shows an answer that was counted; after this wait the
  // exact count can be read.
  await expect(results(page)).toContainText('Wolne miejsca: 7');
  // One for the enrollment, and one for the heart, whose answer has outdated the first.
  expect(questions).toBe(2);
});

test('until seats are known the list works, but its sign-up waits', async ({ page }) => {
  await page.route('**/api/v1/discovery', (route) => route.fulfill({ status: 400, json: { message: 'Przerwa.' } }));
  await page.goto('/panel/odkrywaj');
  await expect(page.getByRole('alert')).toContainText('Przerwa.');
  const first = results(page).first();
  await expect(first).toContainText('Sprawdzanie miejsc…');
  await expect(first.getByRole('button', { name: 'Zapisz się' })).toBeDisabled();
  // Takes the failing route away, so the retry reaches the server.
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(first.getByRole('button', { name: 'Zapisz się' })).toBeEnabled();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a credit is used for a class of another group, and a refusal keeps the choice', async ({ page }) => {
  const { occurrences } = await (await page.request.get('/api/v1/bootstrap')).json();
  // A late one would come after the credit has expired.
  const now = new Date().toISOString();
  // The start is compared with the present as text, which follows time as long as both are ISO
  // strings in UTC.
  const { id } = occurrences.find(
    ({ name, status, start }: Record<string, string>) =>
      name === 'Akrobatyka, starsi' && status === 'scheduled' && String(start) > now,
  );
  await page.goto('/panel/odrabianie');
  const cards = page.getByRole('article');
  // The card is found by the class it offers, not by the group its credit comes from.
  const card = cards.filter({ has: page.locator(`option[value="${id}"]`) }).first();
  await card.getByLabel('Termin odrabiania').selectOption(id);
  await expectAccessible(page);
  const used = await cards.filter({ hasText: 'Wykorzystany' }).count();

  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/makeups', method: 'POST', status: 409, message: 'Brak miejsca.' },
  });
  // The arranged 409 meets this first press. The second one succeeds without selecting the date
  // again, which shows that the choice was kept.
  await card.getByRole('button', { name: 'Zarezerwuj termin' }).click();
  await expect(page.getByText('Brak miejsca.')).toBeVisible();
  await card.getByRole('button', { name: 'Zarezerwuj termin' }).click();
  await expect(cards.filter({ hasText: 'Wykorzystany' })).toHaveCount(used + 1);
});

test('a heart that is being saved holds up no enrollment, nor tells its failure there', async ({ page }) => {
  // The refusal is arranged and its write then held, so the enrollment dialog opens while the
  // outcome of the heart is still undecided.
  await arrange(page, { path: '/favorites/*', method: 'POST', status: 422, message: 'Nie zapisano zajęć.' });
  const release = await holdWrites(page, '/favorites/*');
  await page.goto('/panel/odkrywaj');
  await page
    .getByRole('button', { name: /^Zapisz zajęcia: / })
    .first()
    .click();
  await page.getByRole('button', { name: 'Zapisz się' }).first().click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('button', { name: 'Potwierdź zapis' })).toBeEnabled();
  release();
  // The failure has to be told on the page first; before that, its absence from the dialog would
  // mean nothing.
  await expect(page.getByRole('alert').filter({ hasText: 'Nie zapisano zajęć.' })).toHaveCount(1);
  await expect(dialog).not.toContainText('Nie zapisano');
});

test('the other ways to enroll leave out a tool that the organization does without', async ({ page }) => {
  await page.route('**/org-modules', (route) => route.fulfill({ json: { enabled: ['appointments'] } }));
  await page.goto('/panel/odkrywaj');
  const ways = page.getByRole('navigation', { name: 'Inne sposoby zapisu' });
  // An array must match the links one to one, so an extra link fails the test.
  await expect(ways.getByRole('link')).toHaveText(['Terminy indywidualne']);
});
