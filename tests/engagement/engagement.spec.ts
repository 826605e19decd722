/*
 * Tests the engagement hub from both sides: renewal campaigns and their offers, make-up proposals,
 * and attendance signals with contact tasks. Several tests let the office and a parent, an
 * instructor or a colleague work in two sessions and check what each sees of the other. Refusals
 * and lost answers are arranged on the server shortly before the step they should hit. Small
 * helpers press the first button of a name and wait for a status message, so that a test reads as
 * a sequence of steps.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

const hub = '/panel/zaangazowanie';
/**
 * A UTC date in the form a date field takes, with a day counted as 86,400,000 ms: from 6 May, 7
 * gives 13 May.
 */
const inDays = (count: number) => new Date(Date.now() + count * 86_400_000).toISOString().slice(0, 10);
/**
 * Takes the first match, and a string matches part of a name. Where the same words name several
 * buttons, the caller has to scope the click to a region or dialog instead.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();
/**
 * Filtering by text lets other status regions stand beside the one that is awaited.
 */
const expectNotice = (page: Page, text: string | RegExp) =>
  expect(page.getByRole('status').filter({ hasText: text })).toBeVisible();

test('a renewal goes from the campaign to the parent, who accepts it', async ({ page, signIn, secondPerson }) => {
  await signIn('reception');
  await page.goto(hub);
  await press(page, 'Nowa kampania');
  const dialog = page.getByRole('dialog', { name: 'Nowa kampania odnowień' });
  const create = dialog.getByRole('button', { name: 'Utwórz kampanię' });
  await dialog.getByLabel('Nazwa kampanii').fill('Szachy na wiosnę');
  await dialog.getByLabel('Grupa źródłowa').selectOption('Judo, białe pasy');
  // The source group is picked again on purpose: the dialog must refuse it before anything is
  // sent.
  await dialog.getByLabel('Grupa docelowa').selectOption('Judo, białe pasy · 16 miejsc');
  await expect(dialog.getByRole('alert')).toHaveText('Grupa docelowa musi być inna niż źródłowa.');
  await expect(create).toBeDisabled();
  await dialog.getByLabel('Grupa docelowa').selectOption('Szachy od podstaw · 12 miejsc');
  await expect(dialog.getByText(/Grupa ma cenę zapisu [\d,]+\szł, naliczaną jednorazowo/)).toBeVisible();
  await dialog.getByLabel('Termin odpowiedzi').fill(inDays(7));
  await dialog.getByLabel('Informacja o cenie').fill('Cena bez zmian');
  // Enter in this field must not create the campaign, since the message below is still to be
  // filled in.
  await dialog.getByLabel('Informacja o cenie').press('Enter');
  await dialog.getByLabel('Wiadomość do opiekunów').fill('Zapraszamy do szachownicy.');
  await expectAccessible(page);
  // The campaign is created but its answer is lost. Pressing again must end in the notice that it
  // exists, and the list must hold it once.
  await arrange(page, { path: '/engagement/renewals', method: 'POST', lose: true });
  await create.click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  await create.click();
  await expectNotice(page, 'Kampania już istnieje.');
  await expect(page.getByRole('button', { name: /^Szachy na wiosnę/, pressed: true })).toHaveCount(1);
  const campaign = page.getByRole('region', { name: 'Kampania: Szachy na wiosnę' });
  const ignacy = campaign.getByRole('listitem').filter({ hasText: 'Ignacy Wójcicki' });
  await expect(ignacy).toContainText('Czeka na odpowiedź');
  // Of a family without an account nobody has read it.
  await expect(campaign.getByText('Sprawdź, czy opiekun ma konto').first()).toBeVisible();

  const phone = await secondPerson('parent');
  await phone.setViewportSize(screens.phone);
  await phone.goto(hub);
  const offer = phone.getByRole('article').filter({ hasText: 'Zapraszamy do szachownicy.' });
  await expect(offer).toContainText('Organizator może doliczyć opłatę za zapis.');
  // The parent's page is already open when the reminder goes out; accepting the offer from that
  // page must still work.
  await press(page, 'Przypomnij: Ignacy Wójcicki');
  await expect(ignacy).toContainText('Ostatnie przypomnienie');
  await offer.getByRole('button', { name: 'Przyjmuję ofertę' }).click();
  await expect(offer).toContainText('Przyjęta');
  await expect(offer.getByRole('button')).toHaveCount(0);
  await expectAccessible(phone);

  // The test has not reloaded the office page since the parent accepted. After this press the row
  // must show the answer, and the full text leaves no room for the earlier reminder.
  await press(page, 'Przypomnij oczekującym');
  await expect(ignacy).toHaveText('Ignacy WójcickiPrzyjęta');
  await expectAccessible(page);
});

test('a later deadline brings offers back; a refused closing stays in its dialog', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto(hub);
  await press(page, /^Pływanie w soboty/);
  const campaign = page.getByRole('region', { name: 'Kampania: Pływanie w soboty' });
  const dialog = page.getByRole('dialog');
  await campaign.getByRole('button', { name: 'Zmień termin' }).click();
  await expect(dialog.getByRole('button', { name: 'Zapisz termin' })).toBeDisabled();
  await dialog.getByLabel('Nowy termin odpowiedzi').fill(inDays(5));
  await press(page, 'Zapisz termin');
  // A digit from 1 on demands that at least one expired offer was brought back; a count of 0
  // fails.
  await expectNotice(page, /Przywrócono wygasłe oferty: [1-9]/);

  await press(page, 'Zamknij kampanię');
  const { campaigns } = await (await page.request.get('/api/v1/engagement/renewals')).json();
  // The id limits the arranged refusal to this campaign.
  const { id } = campaigns.find(({ name }: { name: string }) => name === 'Pływanie w soboty');
  await arrange(page, {
    path: `/engagement/renewals/${id}`,
    method: 'PATCH',
    status: 409,
    message: 'Wpis się zmienił.',
  });
  // Scoped to the dialog, because the button that opened it bears the same name. The first press
  // is refused and the dialog stays, so the second can go through.
  await dialog.getByRole('button', { name: 'Zamknij kampanię' }).click();
  await expect(page.getByRole('alert')).toHaveText('Wpis się zmienił.');
  await dialog.getByRole('button', { name: 'Zamknij kampanię' }).click();
  await expectNotice(page, 'Kampania została zamknięta.');
  // A closed campaign offers no further action.
  await expect(campaign.getByRole('button')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^Pływanie w soboty/ })).toContainText('Zamknięta');
});

test('on a phone every press on a campaign brings it into sight, also on the one that is shown', async ({
  page,
  signIn,
}) => {
  await signIn('owner');
  await page.setViewportSize(screens.phone);
  await page.goto(hub);
  const shown = page.getByRole('region', { name: /^Kampania: / });
  const first = page.getByRole('list', { name: 'Kampanie odnowień' }).getByRole('button').first();
  await expect(first).toHaveAttribute('aria-pressed', 'true');
  // The first campaign is selected on load without being scrolled to, so the presses below have to
  // do it.
  await expect(shown).not.toBeInViewport();
  // Both rounds press the campaign that is already selected, so the scrolling cannot depend on a
  // change of selection. Inside this loop press is the counter, not the helper above.
  for (let press = 0; press < 2; press++) {
    await first.click();
    await expect(shown.getByRole('heading').first()).toBeInViewport();
    // Back to the list, from where the next press has to bring the campaign into sight again.
    await first.scrollIntoViewIfNeeded();
  }
});

test('a parent joins a waiting list and leaves it; a failed reading leaves the offers in sight', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  await page.goto(hub);
  const offer = page.getByRole('article').filter({ hasText: 'Robotyka, konstruktorzy' });
  await expect(offer).toContainText('brak — lista oczekujących');
  // The offer with a free seat in the first test warns of a fee for enrolling; an offer of a
  // waiting list must not.
  await expect(offer).not.toContainText('opłatę za zapis');
  // Arranged after the page has loaded, so it meets the reading that follows the joining. The
  // write itself succeeds and its notice is shown, while the offers read before stay in place
  // until the retry.
  await arrange(page, { path: '/engagement/renewals', method: 'GET', status: 400, message: 'Przerwa.' });
  await press(page, 'Dołączam do listy oczekujących');
  await expectNotice(page, 'Uczestnik jest na liście oczekujących.');
  await expect(offer).toBeVisible();
  await press(page, 'Spróbuj ponownie');
  await expect(offer.getByRole('button', { name: 'Wycofaj z listy' })).toBeVisible();

  await press(page, 'Wycofaj z listy');
  // The field's description has to mention the child's other guardians before a reason is typed.
  await expect(page.getByLabel('Powód')).toHaveAccessibleDescription(/pozostali opiekunowie dziecka/);
  await page.getByLabel('Powód').fill('  Za daleko ');
  await press(page, 'Potwierdzam rezygnację');
  await expect(offer).toContainText('Podany powód: Za daleko');
});

test('a make-up is chosen, undone and refused, and the office reads it', async ({ page, signIn, secondPerson }) => {
  await signIn('parent');
  await page.setViewportSize(screens.phone);
  await page.goto(hub);
  // Reaches the make-up proposals by keyboard, from the tab to their right.
  await page.getByRole('tab', { name: 'Oferty kontynuacji' }).press('ArrowLeft');
  const credit = page.getByRole('region', { name: 'Propozycje dla: Ignacy Wójcicki' });
  // The first may begin too soon to be undone.
  await credit
    .getByRole('button', { name: /^Wybieram termin/ })
    .last()
    .click();
  // A chosen date uses the credit, so its proposals go away. Undoing the choice brings them back,
  // which the refusal below needs.
  await expect(credit).toBeHidden();
  await press(page, /^Cofnij rezerwację/);
  await expectNotice(page, 'Kredyt odrabiania jest znów dostępny.');
  await expectAccessible(page);
  await credit
    .getByRole('button', { name: /^Nie pasuje/ })
    .first()
    .click();
  // With this group ruled out no proposal remains for the child, and the page has to say so.
  await page.getByLabel('Nie proponuj więcej zajęć tej grupy').check();
  await press(page, 'Odrzuć propozycję');
  await expect(credit).toContainText('Obecnie nie mamy wolnych terminów');

  const office = await secondPerson('manager');
  await office.goto(hub);
  await office.getByRole('tab', { name: 'Propozycje odrabiania' }).click();
  const summary = office.getByRole('list', { name: 'Podsumowanie decyzji' });
  // Taken before filtering: the summary covers the decisions as a whole and must not change with
  // the list.
  const counts = await summary.textContent();
  await office.getByLabel('Pokaż', { exact: true }).selectOption('Cofnięto');
  // An article has to be there first, since the count of 0 below would also hold for an empty
  // list. The undone choice stays on record although a proposal has been refused since, and it
  // names the role of the person who decided.
  await expect(office.getByRole('article').first()).toContainText(/Ignacy Wójcicki.*\(Opiekun\)/);
  await expect(office.getByRole('article').filter({ hasNotText: 'Cofnięto' })).toHaveCount(0);
  await expect(summary).toHaveText(counts ?? '');
  await expectAccessible(office);
});

test('the office answers a signal, which an instructor only reads', async ({ page, signIn, secondPerson }) => {
  await signIn('owner');
  // Adds a person with an empty role to the real staff list; the choice of who is responsible must
  // leave them out.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const data = await (await route.fetch()).json();
    await route.fulfill({
      json: { ...data, staff: [...data.staff, { id: 'guest', name: 'Gość bez konta', role: '' }] },
    });
  });
  const instructor = await secondPerson('instructor');
  await instructor.goto(hub);
  await expect(instructor.getByRole('article').first()).toContainText('Do omówienia');
  // The two locators are joined into one count, so neither an action on a signal nor a tab may
  // appear for an instructor.
  await expect(instructor.getByRole('article').getByRole('button').or(instructor.getByRole('tab'))).toHaveCount(0);

  await page.goto(hub);
  await page.getByRole('tab', { name: 'Frekwencja — sygnały' }).click();
  const card = page.getByRole('article').filter({ hasText: 'Akrobatyka, starsi' }).first();
  // Another card may come first once this signal changes or leaves the list, so it is found again
  // by its heading.
  const signal = page.getByRole('article').filter({ hasText: (await card.getByRole('heading').textContent()) ?? '' });
  await signal.getByRole('button', { name: 'Utwórz zadanie' }).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByLabel('Osoba odpowiedzialna')).not.toContainText('Gość bez konta');
  // Blanks alone count as no note: the request below must carry an empty string.
  await dialog.getByLabel('Notatka').fill('   ');
  await expectAccessible(page);
  // Listens before the press. The body is compared as a whole, so a field for a responsible
  // person, whom nobody has chosen, would fail it.
  const sent = page.waitForRequest('**/attendance-signals/task');
  await dialog.getByRole('button', { name: 'Utwórz zadanie' }).click();
  expect((await sent).postDataJSON()).toEqual({
    participant_id: expect.any(String),
    group_id: expect.any(String),
    note: '',
  });
  await expect(signal.getByRole('link', { name: 'Zadanie utworzone' })).toBeVisible();

  await signal.getByRole('button', { name: 'Oznacz jako obsłużone' }).click();
  await dialog.getByLabel('Notatka').fill('Wracają w maju.');
  await dialog.getByRole('button', { name: 'Zapisz' }).click();
  // A handled signal leaves the list until handled ones are asked for, and then shows its note
  // without buttons.
  await expect(signal).toBeHidden();
  await page.getByLabel('Pokaż obsłużone').check();
  await expect(signal).toContainText('Notatka: Wracają w maju.');
  await expect(signal.getByRole('button')).toHaveCount(0);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a note for a task that a colleague has made meanwhile stays in the dialog', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  const other = await secondPerson('owner');
  const note = 'Mama mówi: noga w gipsie, wraca w marcu.';
  // Opens the dialog and types the note but returns the button unpressed, so the test decides
  // whose request arrives first.
  const ask = async (desk: Page, note: string) => {
    const signal = desk.getByRole('article').filter({ hasText: 'Akrobatyka, starsi' }).first();
    await signal.getByRole('button', { name: 'Utwórz zadanie' }).click();
    await desk.getByLabel('Notatka').fill(note);
    return desk.getByRole('dialog').getByRole('button', { name: 'Utwórz zadanie' });
  };
  // Both desks load the signals before either makes a task, so each still offers to create one.
  for (const desk of [page, other]) {
    await desk.goto(hub);
    await desk.getByRole('tab', { name: 'Frekwencja — sygnały' }).click();
  }
  const create = await ask(page, note);
  await (await ask(other, 'Zadzwonić')).click();
  await expect(other.getByRole('dialog')).toBeHidden();
  await create.click();
  const dialog = page.getByRole('dialog');
  // The existing task is a colleague's and lacks this note, so closing the dialog would lose what
  // was typed.
  await expect(dialog.getByRole('alert')).toHaveText('Zadanie dla tego sygnału już istnieje.');
  await expect(dialog.getByLabel('Notatka')).toHaveValue(note);
});

test('a contact task whose answer is lost is made once, with its note', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto(hub);
  await page.getByRole('tab', { name: 'Frekwencja — sygnały' }).click();
  await press(page, 'Utwórz zadanie');
  await page.getByLabel('Notatka').fill('Zadzwonić po 17.');
  // The task is stored although its answer is lost, so the second press repeats a request that has
  // already taken effect.
  await arrange(page, { path: '/engagement/attendance-signals/*', method: 'POST', lose: true });
  const create = page.getByRole('dialog').getByRole('button', { name: 'Utwórz zadanie' });
  await create.click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await create.click();
  // The same words as in the test above, but here the existing task is the user's own with the
  // same note. It counts as done, so the message is a notice and the dialog closes.
  await expectNotice(page, 'Zadanie dla tego sygnału już istnieje.');
  await expect(page.getByRole('dialog')).toBeHidden();
});
