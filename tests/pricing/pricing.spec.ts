/*
 * Covers the pricing page: tariffs, discounts and codes, and splitting charges into instalments.
 * The tests work through the dialogs as a signed-in role and then check the cards, notices and
 * button labels that the saves lead to. Where an answer must fail, get lost or come late, the
 * request is caught before the press that sends it; where particular names are needed, the
 * server's real answer is fetched and altered on its way to the page. A few tests set up or verify
 * data through the API directly, which needs the token from /me for writes.
 */
import type { Locator } from '@playwright/test';
import { addDays, warsawToday } from '../../src/core/time';
import { formatShortDay } from '../../src/panel/finance/pricing/wording';
import { uploadTransfers } from '../bank/statement';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';
import { press } from './steps';

test('a tariff is checked, added and paused; a conflict keeps what was typed', async ({ page, signIn }) => {
  await signIn('manager');
  // An address with an unknown tab must still open a page where a tariff can be added.
  await page.goto('/panel/cennik?zakladka=inna');
  await press(page, 'Nowa taryfa');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Kwota miesięczna').fill('45,');
  await press(page, /^Dodaj taryfę/);
  // A list of texts demands exactly these two alerts in this order. The amount ends in a bare
  // comma, so it is refused both as unreadable and as not above zero.
  await expect(dialog.getByRole('alert')).toHaveText([
    'Wpisz kwotę, np. 149,00',
    'Podaj kwotę taryfy większą od zera.',
  ]);
  await expectAccessible(page);
  // One decimal and a currency sign are accepted, and the card later shows 45,50 zł. With the
  // amount settled, the missing name is the one complaint left.
  await dialog.getByLabel('Kwota miesięczna').fill('45,5 zł');
  await press(page, /^Dodaj taryfę/);
  await expect(dialog.getByRole('alert')).toHaveText('Sprawdź pola formularza: name');
  await dialog.getByLabel('Nazwa taryfy').fill('Szafka');
  // The button's label also names the group the tariff will be for, here the one the form had
  // selected by itself.
  await press(page, 'Dodaj taryfę · Akrobatyka, młodsi');

  const card = page.getByRole('article').filter({ hasText: 'Szafka' });
  await expect(card).toContainText('45,50 zł');
  await card.getByRole('button', { name: 'Wstrzymaj' }).click();
  await expect(card).toContainText('Wstrzymana');
  await expectAccessible(page);

  await card.getByRole('button', { name: 'Edytuj' }).click();
  await dialog.getByLabel('Nazwa taryfy').fill('Szafka z kluczem');
  const message = 'Taryfa została zmieniona. Odśwież dane.';
  // The conflict is arranged instead of made by a second editor. The dialog must stay open with
  // the new name in it, so that the typed text can be carried over.
  await arrange(page, { path: '/tariffs/*', method: 'PATCH', status: 409, code: 'VERSION_CONFLICT', message });
  await press(page, 'Zapisz zmiany');
  await expect(dialog.getByRole('alert')).toContainText('otwórz formularz ponownie');
  await expect(dialog.getByLabel('Nazwa taryfy')).toHaveValue('Szafka z kluczem');
});

// The name decides the outcome: "Szafka" is saved, an empty one is refused. Success is told in the
// panel's notice, failure in a toast that repeats the label of the button pressed, because the
// dialog it belonged to is gone.
for (const [ending, name, place, said] of [
  ['succeeds', 'Szafka', '.tf-panel .notice[role=status]', 'Dodano taryfę.'],
  ['fails', '', '.toast', 'Dodaj taryfę · Akrobatyka, młodsi: Sprawdź wypełnione pola'],
] as const) {
  test(`a save that ${ending} after its dialog was closed is told, and leaves the next dialog`, async ({
    page,
    signIn,
  }) => {
    await signIn('owner');
    await page.goto('/panel/cennik');
    // Holds the save until release is called, which leaves time to close the dialog and open
    // another one in between.
    const release = await holdWrites(page, '/tariffs');
    await press(page, 'Nowa taryfa');
    await page.getByLabel('Nazwa taryfy').fill(name);
    await page.getByLabel('Kwota miesięczna').fill('20');
    await press(page, /^Dodaj taryfę/);
    await expect(page.getByRole('button', { name: 'Zapisywanie…' })).toBeDisabled();
    await expect(page.getByRole('button', { name: 'Anuluj' })).toBeDisabled();
    await press(page, 'Zamknij');
    // A typed name may still be lost if the save fails.
    if (name) await press(page, 'Odrzuć i przejdź');
    // The second dialog is open and filled in before the answer arrives, so a late result that
    // closed, cleared or marked the wrong dialog would be caught below.
    await press(page, 'Nowa taryfa');
    await page.getByLabel('Nazwa taryfy').fill('Następna');

    release();
    await expect(page.locator(place)).toContainText(said);
    await expect(page.getByLabel('Nazwa taryfy')).toHaveValue('Następna');
    await expect(page.getByRole('dialog').getByRole('alert')).toHaveCount(0);
  });
}

test('whoever saves a tariff far down the list goes on from there', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('owner');
  await page.goto('/panel/cennik');
  const tariff = page.getByRole('article').filter({ hasText: 'Abonament: Robotyka, konstruktorzy' });
  const edit = tariff.getByRole('button', { name: 'Edytuj', exact: true });
  // Saved without a change, as the point is the way back: on a phone screen the same card's button
  // must be in sight again after the dialog closes.
  await edit.click();
  await press(page, 'Zapisz zmiany');
  await expect(page.getByText('Zapisano zmiany taryfy.')).toBeVisible();
  await expect(edit).toBeInViewport();
});

test('a code is made, given to somebody who is on screen, and taken back', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/cennik?zakladka=rabaty');
  await press(page, 'Nowy kod');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa').fill('Na zimę');
  // Typed in small letters and listed as ZIMA-5 from here on, so the later lookups use capitals.
  // The discount's size is left as the form proposes it, and the card shows it as −10%.
  await dialog.getByLabel('Kod', { exact: true }).fill('zima-5');
  await dialog.getByLabel('Glina i wypał').check();
  await press(page, 'Dodaj');
  const code = page.getByRole('article').filter({ hasText: 'ZIMA-5' });
  await expect(code).toContainText('−10%');
  await expect(page.getByText('Dodano kod. Przypisz go uczestnikom, których ma objąć.')).toBeVisible();

  await press(page, 'Przypisz kod');
  await dialog.getByLabel('Kod rabatowy').selectOption('ZIMA-5');
  // The code was made for one tariff, so the choice is between that tariff and no particular one;
  // other tariffs must not be offered.
  await expect(dialog.getByLabel('Dla taryfy').getByRole('option')).toHaveText(['Dowolna taryfa', 'Glina i wypał']);
  await dialog.getByLabel('Uczestnik').selectOption('Róża Wójcicka');
  // Searching for somebody else after picking Róża must drop her, so that the code cannot go to a
  // person who is no longer on screen.
  await dialog.getByRole('searchbox').fill('ignacy');
  const assign = dialog.getByRole('button', { name: 'Przypisz kod · ZIMA-5' });
  await assign.click();
  await expect(dialog.getByRole('alert')).toHaveText('Wybierz kod i uczestnika.');
  await expectAccessible(page);
  // Found without Polish letters and by the beginning of the surname. Nothing is picked from the
  // list afterwards, so the search itself has to make the choice.
  await dialog.getByRole('searchbox').fill('roza woj');
  await assign.click();
  await expect(code).toContainText('oczekuje: 1');

  const given = page.getByRole('listitem').filter({ hasText: 'ZIMA-5' });
  // Checked before the code is switched off, so that the label seen afterwards is known to come
  // from that press.
  await expect(given).not.toContainText('Wyłączony');
  await code.getByRole('button', { name: 'Wyłącz' }).click();
  await expect(given).toContainText('Wyłączony');
  await given.getByRole('button', { name: 'Cofnij przypisanie' }).click();
  await expect(given).toContainText('Cofnięty');
  await expectAccessible(page);
});

test('a tariff and a code whose answer was lost are in the list, and the dialog sends there', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/cennik');
  // Looked up anew at each use, so it serves both the tariff dialog and the code dialog below.
  const warning = page
    .getByRole('dialog')
    .getByRole('alert')
    .filter({ hasText: 'Sprawdź to, zanim spróbujesz ponownie' });
  await press(page, 'Nowa taryfa');
  await page.getByLabel('Nazwa taryfy').fill('Szafka');
  await page.getByLabel('Kwota miesięczna').fill('20');
  // The tariff is saved but the page gets no answer. Cancelling must lead to a list that already
  // holds it, and holds it once, without the page being reloaded.
  await arrange(page, { path: '/tariffs', method: 'POST', lose: true });
  await press(page, /^Dodaj taryfę/);
  await expect(warning).toBeVisible();
  await press(page, 'Anuluj');
  await expect(page.getByRole('article').filter({ hasText: 'Szafka' })).toHaveCount(1);

  await page.getByRole('tab', { name: 'Rabaty i kody' }).click();
  await press(page, 'Przypisz kod');
  await page.getByRole('dialog').getByLabel('Uczestnik').selectOption('Róża Wójcicka');
  // The same for assigning a code: the assignment exists on the server and must show as waiting
  // for a charge.
  await arrange(page, { path: '/discounts/*', method: 'POST', lose: true });
  await page.getByRole('dialog').getByRole('button', { name: 'Przypisz kod' }).click();
  await expect(warning).toBeVisible();
  await press(page, 'Anuluj');
  await expect(page.getByRole('listitem').filter({ hasText: 'Róża Wójcicka' })).toContainText('Czeka na naliczenie');
});

test('whoever takes the last child out of a discount reads that it is for everybody', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/cennik?zakladka=rabaty');
  const scholarship = page.getByRole('article').filter({ hasText: 'Stypendium sportowe' });
  await scholarship.getByRole('button', { name: 'Edytuj' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('button', { name: 'Zapisz zmiany', exact: true })).toBeVisible();
  const people = dialog.getByRole('group', { name: 'Uczestnicy (puste = wszyscy)' });
  // A plain click, because the locator asks for a ticked box and stops matching once the tick is
  // gone; uncheck() would then look in vain for the box to confirm its state. It also requires
  // that exactly one child is ticked.
  await people.getByRole('checkbox', { checked: true }).click();
  // An empty list of people means everybody, so the save button has to spell out the wider reach
  // before it is pressed.
  await expect(dialog.getByRole('button', { name: 'Zapisz zmiany · Wszyscy uczestnicy', exact: true })).toBeVisible();
  // Emptying the tariffs widens the discount in the same way, and the label then names both.
  await dialog.getByLabel('Liga międzyszkolna').uncheck();
  await press(page, 'Zapisz zmiany · Wszyscy uczestnicy · Wszystkie taryfy');
  await expect(scholarship).toContainText('Wszystkie taryfy · Wszyscy uczestnicy');
});

test('participants that cannot be loaded are not taken for none', async ({ page, signIn }) => {
  await signIn('owner');
  // The shared data arrives without participants and the separate request for them fails, so
  // neither source can fill the list. The dialog must show the error beside the empty choice.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const shared = await (await route.fetch()).json();
    await route.fulfill({ json: { ...shared, participants: [] } });
  });
  await arrange(page, { path: '/resources/participants', status: 503 });
  await page.goto('/panel/cennik?zakladka=rabaty');
  await press(page, 'Nowy rabat');
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Serwer jest chwilowo niedostępny.');
  await expect(page.getByRole('dialog')).toContainText('Brak uczestników do wyboru.');
});

test('a charge is split only by the schedule on screen', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/cennik?zakladka=raty');
  await press(page, 'Rozłóż należność na raty');
  const dialog = page.getByRole('dialog');
  const submit = dialog.getByRole('button', { name: 'Rozłóż na raty' });
  await expect(dialog.getByRole('table')).toContainText('równa kwocie należności');
  await expectAccessible(page);

  // Resolves once the preview for 4 instalments has been asked for, and hands over a function that
  // lets the request go on. Until that function is called, the page is waiting for the new
  // schedule.
  const asked = new Promise<() => Promise<void>>((caught) => {
    void page.route('**/installments/preview?*count=4*', (route) => caught(() => route.continue()));
  });
  await dialog.getByLabel('Liczba rat').selectOption('4');
  const answer = await asked;
  // The schedule for 3 is still on screen while 4 is selected, so the button has to stay disabled;
  // pressing it now would split by something other than what is shown.
  await expect(dialog.getByRole('table')).toContainText('3/3');
  await expect(submit).toBeDisabled();
  await answer();
  await expect(dialog.getByRole('table')).toContainText('4/4');
  await submit.click();
  await expect(page.getByRole('status').filter({ hasText: 'Należność rozłożono na 4 raty.' })).toBeVisible();
  await expect(page.getByRole('article').first()).toContainText('4/4');
  await expectAccessible(page);
});

test('whose charge a search has found is split after it, on the day of that charge', async ({ page, signIn }) => {
  await signIn('owner');
  const [{ csrf }, { participants }] = await Promise.all(
    ['me', 'bootstrap'].map(async (path) => (await page.request.get(`/api/v1/${path}`)).json()),
  );
  const { id: participant_id, name } = participants.at(-1);
  // Two different days tell the sources apart: the first must come from the charge that was found,
  // the second from what was typed over it.
  const [due, typed] = [addDays(warsawToday(), 30), addDays(warsawToday(), 90)];
  // The name is in capitals and has a slash, and the search below types it in small letters.
  const data = { name: 'OBOZ/A', amount: 11_100, participant_id, description: 'Obóz', due };
  const headers = { 'X-CSRF-Token': csrf };
  await expect(await page.request.post('/api/v1/resources/invoices', { data, headers })).toBeOK();

  await page.goto('/panel/cennik?zakladka=raty');
  await press(page, 'Rozłóż należność na raty');
  const dialog = page.getByRole('dialog');
  const search = dialog.getByRole('searchbox');
  const firstDue = dialog.getByLabel('Termin pierwszej raty');
  await search.fill('oboz/a');
  await expect(firstDue).toHaveValue(due);
  // Wiping the search must keep the found charge chosen; otherwise the day typed next would belong
  // to another one.
  await search.fill('');
  await firstDue.fill(typed);
  await expect(dialog.getByRole('table')).toContainText(formatShortDay(typed));
  // A look-up, a day and a list split nothing.
  for (const field of [search, firstDue, dialog.getByLabel('Liczba rat')]) await field.press('Enter');
  // The label names the child whose charge was created above, which proves that the choice
  // outlived the search and the Enter presses.
  await dialog.getByRole('button', { name: `Rozłóż na raty · ${name}` }).click();
  await expect(page.getByRole('article').first()).toContainText(name);
  await expect(page.getByRole('article').first()).toContainText(formatShortDay(typed));
});

test('the charge to split is that of the child whose name was typed', async ({ page, signIn }) => {
  await signIn('owner');
  // Without the invoices in the shared data, the names have to come from the instalments answer
  // that is rewritten below.
  await page.route('**/api/v1/bootstrap', async (route) => {
    await route.fulfill({ json: { ...(await (await route.fetch()).json()), invoices: [] } });
  });
  await page.route('**/api/v1/installments', async (route) => {
    const list = await (await route.fetch()).json();
    const names = ['Ola Żuk', 'Antonina Nowak', 'Antoni Nowak', 'Zuzanna Wójcicka'];
    // The first four charges get the names in order and the rest become Jan Lis. They share one
    // description, so a search can tell them apart by name alone.
    for (const [place, charge] of list.candidates.entries()) {
      Object.assign(charge, { participant_name: names[place] ?? 'Jan Lis', description: 'Judo' });
    }
    await route.fulfill({ json: list });
  });
  await page.goto('/panel/cennik?zakladka=raty');
  await press(page, 'Rozłóż należność na raty');
  const search = page.getByRole('dialog').getByRole('searchbox');
  // "Antoni" is also the beginning of "Antonina", so a full name must win over a mere beginning,
  // in either order of the words. The last case stops in the middle of a first name.
  for (const [typed, meant] of [
    ['Antonina', 'Antonina Nowak'],
    ['Antoni Nowak', 'Antoni Nowak'],
    ['nowak antonina', 'Antonina Nowak'],
    ['Nowak Antoni', 'Antoni Nowak'],
    ['Wójcicka Zu', 'Zuzanna Wójcicka'],
  ] as const) {
    await search.clear();
    // Typed key by key, so the choice passes through the shorter searches: "Antonina" is at one
    // point just "Antoni" and must still end on the right child.
    await search.pressSequentially(typed);
    await expect(page.getByRole('button', { name: 'Rozłóż na raty' })).toHaveText(`Rozłóż na raty · ${meant}`);
  }
  // Who was found stays chosen while the search is wiped letter by letter.
  for (const _ of 'Wójcicka Zu') await search.press('Backspace');
  await expect(search).toHaveValue('');
  await expect(page.getByRole('button', { name: 'Rozłóż na raty' })).toContainText('Zuzanna Wójcicka');
  // Who was picked from the list stays chosen when a wrong letter is taken back.
  await search.pressSequentially('Nowak');
  // "Nowak" leaves Antonina at index 0 and Antoni at index 1. Taking the second one shows that the
  // pick counts and not merely the first match.
  await page.getByLabel('Należność', { exact: true }).selectOption({ index: 1 });
  // "Nowakx" finds nobody, so nothing can be split; removing the letter must bring back the picked
  // Antoni, not the first in the list.
  await search.press('x');
  await expect(page.getByRole('button', { name: 'Rozłóż na raty' })).toBeDisabled();
  await search.press('Backspace');
  await expect(page.getByRole('button', { name: 'Rozłóż na raty' })).toHaveText('Rozłóż na raty · Antoni Nowak');
});

test('a tariff names the one that is charged beside it, and whoever is ticked and has left', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.goto('/panel/cennik');
  const { items } = await (await page.request.get('/api/v1/tariffs')).json();
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  const { enrollments, participants } = await (await page.request.get('/api/v1/bootstrap')).json();
  const workshop = items.find(({ name }: { name: string }) => name === 'Otwarta pracownia');
  // The first child on the tariff is the one who leaves, which is why the saved list is compared
  // with slice(1) at the end.
  const [gone] = workshop.participant_ids;
  // Matched by child and group, because the same child can be enrolled in another group as well.
  const place = enrollments.find(
    (one: Record<string, string>) => one.participant_id === gone && one.group_id === workshop.group_id,
  );
  const headers = { 'X-CSRF-Token': csrf };
  // Cancels the enrolment but leaves the tariff's own list of participants alone, so the child
  // stays ticked there without belonging to the group.
  const left = await page.request.post(`/api/v1/enrollments/${place.id}/cancel`, { data: {}, headers });
  expect(left.ok(), await left.text()).toBe(true);

  const edit = page
    .getByRole('article')
    .filter({ hasText: 'Otwarta pracownia' })
    .getByRole('button', { name: 'Edytuj' });
  const dialog = page.getByRole('dialog');
  const { name } = participants.find(({ id }: { id: string }) => id === gone);
  const former = dialog.getByLabel(`${name} · poza grupą`);
  const cost = dialog.getByText('Kogo odznaczysz, temu ta taryfa nic już nie naliczy, także za ostatni miesiąc.');
  // The page was opened before the enrolment was cancelled and has to read the data again.
  await page.reload();
  await edit.click();
  await expect(dialog.getByText('Wybrano: 3')).toBeVisible();
  await expect(former).toBeChecked();
  // Nor is that lost on whoever looks at another group and comes back.
  for (const [group, chosen] of [
    [{ index: 0 }, 0],
    [workshop.group_id, 3],
  ] as const) {
    await dialog.getByLabel('Grupa zajęć').selectOption(group);
    await expect(dialog.getByText(`Wybrano: ${chosen}`)).toBeVisible();
    // Turns the number chosen into the number of warnings: 0 stays 0 and 3 becomes 1, as there is
    // nobody to untick while none is chosen.
    await expect(cost).toHaveCount(chosen && 1);
  }
  await expectAccessible(page);
  await former.uncheck();
  await press(page, 'Zapisz zmiany');
  await expect(page.getByText('Zapisano zmiany taryfy.')).toBeVisible();
  // Read from the server again, so the check is on what was stored and not on what the form shows.
  const saved = (await (await page.request.get('/api/v1/tariffs')).json()).items;
  expect(saved.find(({ id }: { id: string }) => id === workshop.id).participant_ids).toEqual(
    workshop.participant_ids.slice(1),
  );

  await press(page, 'Nowa taryfa');
  // A new tariff for the same group would be charged on top of the subscription that exists there,
  // and the form has to say so by name. Choosing an entry pass instead takes the remark away.
  await dialog.getByLabel('Grupa zajęć').selectOption(workshop.group_id);
  const beside = dialog.getByText('Oprócz tej taryfy naliczymy też „Abonament: Rysunek i malarstwo”.');
  await expect(beside).toBeVisible();
  await expectAccessible(page);
  await dialog.getByLabel('Karnet wejść').check();
  await expect(beside).toHaveCount(0);
});

test('the reception reads every tab and changes nothing', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/cennik?zakladka=raty');
  await expect(page.getByRole('note')).toContainText('Masz podgląd cennika i opłat.');
  const panel = page.getByRole('tabpanel');
  // The plain address without a tab stands for the tariffs, so going back to them must remove the
  // parameter.
  for (const [tab, address] of [
    ['Taryfy', /cennik$/],
    ['Rabaty i kody', /zakladka=rabaty$/],
    ['Raty', /zakladka=raty$/],
  ] as const) {
    await page.getByRole('tab', { name: tab, exact: true }).click();
    await expect(page).toHaveURL(address);
    // Waiting for an article first keeps the count of buttons below from passing on a panel that
    // is still empty.
    await expect(panel.getByRole('article').first()).toBeVisible();
    await expect(panel.getByRole('button')).toHaveCount(0);
  }
  await page.getByRole('tab', { name: 'Wystaw należności' }).click();
  await page.getByRole('tab', { name: 'Już wystawione' }).click();
  await expect(panel).toContainText('Wystawia administrator lub kierownik.');
  // A list with one text demands that the refresh button is the single button in the panel, so
  // nothing there offers to void a charge.
  await expect(panel.getByRole('button')).toHaveText(['Odśwież podgląd']);
});

test('children of the same name are told apart wherever one is chosen', async ({ page, signIn }) => {
  await signIn('owner');
  let group = '';
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    // Takes the first active enrolment and another one from the same group, so that both children
    // appear together when that group is chosen for a tariff.
    const [one, ...others] = data.enrollments.filter(({ status }: { status: string }) => status === 'active');
    const other = others.find(({ group_id }: { group_id: string }) => group_id === one.group_id);
    for (const child of data.participants) {
      if ([one.participant_id, other.participant_id].includes(child.id)) child.name = 'Jan Bliźniak';
    }
    // Filled in when the page loads its data, so it can be used once a page of the panel has been
    // opened; the tariff form below relies on it.
    group = one.group_id;
    await route.fulfill({ json: data });
  });
  const dialog = page.getByRole('dialog');
  // Expects exactly two entries, both with a birth date. The set has size 2 when the full texts
  // differ, so two equal dates would fail here.
  const expectTwo = async (named: Locator) => {
    await expect(named).toHaveText([/^Jan Bliźniak · ur\. \d/, /^Jan Bliźniak · ur\. \d/]);
    expect(new Set(await named.allTextContents()).size).toBe(2);
  };

  await page.goto('/panel/dostepy');
  await press(page, 'Zaproś osobę');
  await expectTwo(dialog.getByLabel(/^Powiązany uczestnik/).getByRole('option', { name: 'Jan Bliźniak' }));

  await page.goto('/panel/cennik?zakladka=rabaty');
  await press(page, 'Przypisz kod');
  await dialog.getByLabel('Szukaj osoby').fill('jan blizniak');
  await expectTwo(dialog.getByLabel('Uczestnik', { exact: true }).getByRole('option', { name: 'Jan Bliźniak' }));
  // Closes the code dialog first, since the shared dialog locator must find just the next one.
  await page.keyboard.press('Escape');
  await press(page, 'Nowy rabat');
  await dialog.getByLabel('Szukaj osoby').fill('jan blizniak');
  await expectTwo(dialog.locator('label').filter({ hasText: 'Jan Bliźniak' }));

  await page.goto('/panel/cennik');
  await press(page, 'Nowa taryfa');
  await dialog.getByLabel('Grupa zajęć').selectOption(group);
  await dialog.getByLabel('Wybranych uczestników').check();
  await expectTwo(dialog.locator('label').filter({ hasText: 'Jan Bliźniak' }));
});

test('a charge names its child by the birth date too where another one has the same name', async ({ page, signIn }) => {
  await signIn('owner');
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    // With one name for everybody, whichever charge comes first in the list has a namesake and
    // must show the birth date.
    for (const child of data.participants) child.name = 'Jan Bliźniak';
    await route.fulfill({ json: data });
  });
  const dialog = page.getByRole('dialog');
  await page.goto('/panel/cennik?zakladka=raty');
  await press(page, 'Rozłóż należność na raty');
  await expect(dialog.getByRole('option', { name: 'Jan Bliźniak' }).first()).toHaveText(/^Jan Bliźniak · ur\. \d/);
  // English texts that are long in coming find the window open.
  const language = page.getByLabel(/Język aplikacji|App language/);
  await language.selectOption('en');
  await expect(dialog.getByRole('option', { name: 'Jan Bliźniak' }).first()).toHaveText(/^Jan Bliźniak · born \d/);
  // Back to Polish, because the button and field names used below are Polish.
  await language.selectOption('pl');

  await page.goto('/panel/wyciagi');
  // A transfer that names no child leaves the charge to be picked by hand, which opens the list
  // under test.
  await uploadTransfers(page, [['Dziadek Leon', 'Za wnuki', '7,77']]);
  await press(page, 'Wybierz należność');
  await dialog.getByLabel('Szukaj należności').fill('jan blizniak');
  await expect(dialog.getByRole('listitem').first()).toContainText(/Jan Bliźniak · ur\. \d/);
  // The list is open during the switch, so its entries must change from "ur." to "born" in place.
  await language.selectOption('en');
  await expect(dialog.getByRole('listitem').first()).toContainText(/Jan Bliźniak · born \d/);
});
