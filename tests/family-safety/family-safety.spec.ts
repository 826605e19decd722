/*
 * Follows pickup codes, authorized persons, handovers, guardians' requests and image consents
 * through the pages of parents, instructors and the office. Many tests need two people at once:
 * one page changes something, and the other has to show it or respect it. The rest deal largely
 * with bad timing, such as answers that are lost, held back or refused while another child is on
 * screen. Held requests are let go by calling the returned release function, and the steps before
 * that call are what the late answer has to meet. Version numbers on the consent form serve as a
 * count of what the server really saved.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, delayEffects, holdReads, holdWrites } from '../support/trouble';

const section = '/panel/bezpieczenstwo-rodziny';
/**
 * Without an exact match a part of the name is enough, which lets tests leave out endings such as
 * a surname. The part must still single out one button, since a click on several fails.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name });
/**
 * Looks only at status messages, so the same words elsewhere on the page do not count.
 */
const status = (page: Page, text: string) => page.getByRole('status').filter({ hasText: text });

async function openTab(page: Page, tab: string) {
  // A full load each time: a test that calls this again sees what the server has stored, not what
  // the page remembers.
  await page.goto(section);
  await page.getByRole('tab', { name: tab }).click();
}

/** The sample parent's son is in the class that is running now. */
async function openDoorForIgnacy(page: Page) {
  const classes = page.getByRole('combobox', { name: 'Zajęcia' });
  // More than one class may bear this name, so the first is chosen by its value, as the label
  // alone might not tell them apart.
  const running = classes.getByRole('option', { name: 'Akrobatyka, młodsi' }).first();
  await classes.selectOption(await running.getAttribute('value'));
  await button(page, 'Zarejestruj odbiór: Ignacy Wójcicki').click();
  // The dialog is returned as a locator and not yet awaited; the caller's first check does that.
  return page.getByRole('dialog', { name: 'Odbiór: Ignacy Wójcicki' });
}

test("a pickup code goes from the parent's phone to the door", async ({ page, context, signIn, secondPerson }) => {
  await signIn('parent');
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.setViewportSize(screens.phone);
  await openTab(page, 'Odbiór dziecka');
  await button(page, 'Ignacy Wójcicki').click();
  await button(page, 'Wygeneruj kod odbioru dla Krystyna Wójcicka').click();
  const box = page.getByRole('region', { name: 'Kod odbioru' });
  // Anchored at both ends, it matches only six digits in two groups, such as "123 456". Without
  // the blank this becomes the code "123456" that is expected on the clipboard.
  const digits = box.getByText(/^\d{3} \d{3}$/);
  await expect(digits).toBeInViewport();
  const shown = await digits.innerText();
  const code = shown.replace(' ', '');
  await button(page, 'Kopiuj kod').click();
  await expect(button(page, 'Skopiowano')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code);
  // The code must not be left in the browser's storage, where it would outlive the page.
  expect(await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]))).not.toContain(code);
  await expect(status(page, 'Kod wygenerowany')).toBeVisible();
  await expectAccessible(page);

  // Going to another child and back hides the digits for good. What remains is the note that a
  // code is active.
  await button(page, 'Róża Wójcicka').click();
  await button(page, 'Ignacy Wójcicki').click();
  await expect(page.getByText('Aktywny kod do')).toBeVisible();
  await expect(box).toBeHidden();

  const door = await secondPerson('instructor');
  await door.setViewportSize(screens.phone);
  await door.goto(section);
  const dialog = await openDoorForIgnacy(door);
  const submit = dialog.getByRole('button', { name: 'Zarejestruj odbiór' });
  const field = dialog.getByLabel('Kod odbioru (6 cyfr)');
  await dialog.getByText('Kod od opiekuna').click();
  // The keys below go to the focused element, so the focus has to be settled first.
  await expect(field).toBeFocused();
  // Builds a code that is surely wrong by raising the first digit. From 912345 come (9 + 1) % 10 =
  // 0 and 1234, typed as "01234x". The letter is dropped and five digits remain, too few to
  // submit. The 0 typed later completes 012340.
  await door.keyboard.type(`${(Number(code[0]) + 1) % 10}${code.slice(1, 5)}x`);
  await expect(field).toHaveValue(/^\d{5}$/);
  await expect(submit).toBeDisabled();
  await door.keyboard.type('0');
  await submit.click();
  await expect(dialog.getByRole('alert')).toContainText('Kod jest nieprawidłowy');
  await expectAccessible(door);
  // Entered with the blank in the middle, as the parent reads it from the screen; the door has to
  // accept that form.
  await field.fill(shown);
  await submit.click();
  await expect(status(door, 'Zarejestrowano odbiór: Ignacy Wójcicki · Krystyna Wójcicka (babcia).')).toBeVisible();
  await expect(door.getByRole('listitem').filter({ hasText: 'Ignacy Wójcicki' })).toContainText('Odebrany o');

  // Loaded afresh, because the handover happened on the other device. It must be in the history,
  // and the used code must no longer count as active.
  await openTab(page, 'Odbiór dziecka');
  await button(page, 'Ignacy Wójcicki').click();
  await expect(page.getByRole('listitem').filter({ hasText: 'zapisał(a)' }).first()).toContainText('Kod jednorazowy');
  await expect(page.getByText('Aktywny kod do')).toBeHidden();
});

test('a shown code outlasts the end of another, but not the withdrawal of its person', async ({ page, signIn }) => {
  await signIn('parent');
  await openTab(page, 'Odbiór dziecka');
  const box = page.getByRole('region', { name: 'Kod odbioru' });
  await button(page, 'Wygeneruj kod odbioru dla Magdalena').click();
  // The second code takes the place of the first in the box, so ending Magdalena's code below must
  // leave Krystyna's on screen.
  await button(page, 'Wygeneruj kod odbioru dla Krystyna').click();
  const revoke = button(page, 'Unieważnij kod dla Magdalena');
  await revoke.click();
  const question = page.getByRole('dialog');
  // The question has to say that ending a code does not take away the right to collect the child.
  await expect(question).toContainText(/Magdalena.* · Zuzanna Wójcicka.*Ta osoba nadal może odebrać dziecko\./);
  await expectAccessible(page);
  await question.getByRole('button', { name: 'Wróć' }).click();
  await expect(revoke).toBeFocused();
  await revoke.click();
  await question.getByRole('button', { name: 'Unieważnij kod' }).click();
  await expect(status(page, 'Kod został unieważniony.')).toBeVisible();
  await expect(box).toContainText('Krystyna Wójcicka');
  // The answer is lost, but what the server did is not.
  await arrange(page, { path: '/family-safety/pickup-persons/*', method: 'PATCH', lose: true });
  await button(page, 'Wycofaj upoważnienie: Krystyna').click();
  // Success is expected in spite of the lost answer, and with no alert: the page has to find out
  // by itself that the withdrawal went through.
  await expect(status(page, 'Upoważnienie wycofane.')).toBeVisible();
  await expect(button(page, 'Przywróć upoważnienie: Krystyna')).toBeEnabled();
  await expect(page.getByRole('alert')).toBeHidden();
  // With the person withdrawn, her code must disappear as well.
  await expect(box).toBeHidden();

  // Her father may have ruled somebody out.
  await button(page, 'Przywróć upoważnienie: Krystyna').click();
  await expect(question).toContainText('Uzgodnijcie to najpierw.');
  await expectAccessible(page);
  await question.getByRole('button', { name: 'Przywróć' }).click();
  await expect(status(page, 'Upoważnienie przywrócone.')).toBeVisible();
  await expect(button(page, 'Wycofaj upoważnienie: Krystyna')).toBeVisible();
});

test('a code that is issued while another child is looked at waits where it was asked for', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  await openTab(page, 'Odbiór dziecka');
  // The hold is set before the code is asked for, which leaves time to switch to another child
  // before the answer comes.
  const release = await holdWrites(page, '/family-safety/pickup-codes');
  await button(page, 'Wygeneruj kod odbioru dla Krystyna').click();
  await button(page, 'Róża Wójcicka').click();
  release();
  await expect(page.getByText(/Zuzanna Wójcicka.*Kod wygenerowany/)).toBeVisible();
  const box = page.getByRole('region', { name: 'Kod odbioru' });
  // The message names the child it belongs to, while the digits stay hidden: shown here, they
  // would seem to be for Róża.
  await expect(box).toBeHidden();
  await button(page, 'Zuzanna Wójcicka').click();
  await expect(box).toContainText('Krystyna Wójcicka');
});

test('a person who is corrected after a lost answer stands there once, and withdrawn collects no child', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  await openTab(page, 'Odbiór dziecka');
  await button(page, 'Ignacy Wójcicki').click();
  const enter = async (name: string, phone: string) => {
    await page.getByLabel('Imię i nazwisko').fill(name);
    await page.getByLabel('Relacja').fill('ciocia');
    await page.getByLabel('Telefon').fill(phone);
    await button(page, 'Zapisz').click();
  };
  await button(page, 'Dodaj osobę').click();
  // Only the first attempt loses its answer. The form stays open with the error, so the same
  // person can be entered again.
  await arrange(page, { path: '/family-safety/pickup-persons', lose: true });
  await enter('Ewa Kruk', '600 100 200');
  await expect(page.getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  // The second entry differs by a trailing blank and the last digit of the phone. It has to
  // correct the person saved before, not add another.
  await enter('Ewa Kruk ', '600 100 201');
  await expect(status(page, 'Dodano osobę upoważnioną do odbioru.')).toBeVisible();
  await expect(page.getByText('600 100 201')).toBeVisible();
  // This click proves that she stands there once, as two matching buttons would make it fail.
  await button(page, 'Wycofaj upoważnienie: Ewa Kruk').click();
  await expect(status(page, 'Upoważnienie wycofane.')).toBeVisible();

  const door = await secondPerson('instructor');
  await door.goto(section);
  const dialog = await openDoorForIgnacy(door);
  // Waiting for somebody who must be listed comes first. Otherwise the next check could pass on a
  // dialog that is still empty.
  await expect(dialog).toContainText('Krystyna Wójcicka');
  await expect(dialog).not.toContainText('Ewa Kruk');
});

test('whoever writes a note for the instructor knows that the other guardians read it', async ({ page, signIn }) => {
  await signIn('parent');
  await openTab(page, 'Odbiór dziecka');
  await button(page, 'Edytuj dane: Krystyna').click();
  // The hint has to be tied to the field as its description, so that a screen reader tells it too,
  // not only the eye.
  await expect(page.getByLabel('Notatka dla prowadzącego')).toHaveAccessibleDescription(/pozostali opiekunowie/);
  await expectAccessible(page);
});

test('a right to collect that was not withdrawn is told, though the next child is on screen', async ({
  page,
  signIn,
}) => {
  await delayEffects(page);
  await signIn('parent');
  await openTab(page, 'Odbiór dziecka');
  const path = '/family-safety/pickup-persons/*';
  await arrange(page, { path, method: 'PATCH', status: 403, message: 'Nie teraz.' });
  const release = await holdWrites(page, path);
  await button(page, 'Wycofaj upoważnienie: Krystyna').click();
  await button(page, 'Róża Wójcicka').click();
  // The refusal is released only when the other child is really on screen. The message then has to
  // name the person whose withdrawal failed.
  await expect(page.getByRole('tablist', { name: 'Bezpieczeństwo: Róża Wójcicka' })).toBeVisible();
  release();
  await expect(page.getByText(/Krystyna Wójcicka.*Nie teraz\./)).toBeVisible();
});

test('a child without any history shows empty lines', async ({ page, signIn }) => {
  await signIn('parent');
  // Answers with an empty object, so even the lists themselves are absent. The overview is not
  // matched by this pattern, and the children still come from the server.
  await page.route(/family-safety\/(participants|media-consents)\//, (route) => route.fulfill({ json: {} }));
  await page.goto(section);
  await button(page, 'Pokaż historię zmian').click();
  await expect(page.getByText('Brak zapisanych zdarzeń.')).toBeVisible();
  await page.getByRole('tab', { name: 'Zgody na wizerunek' }).click();
  await button(page, 'Pokaż historię zgód').click();
  await expect(page.getByText('Brak zapisanych zmian.')).toBeVisible();
});

test('a handover whose answer was lost is made once, and voiding frees the child', async ({ page, signIn }) => {
  await signIn('reception');
  await openTab(page, 'Rejestr odbiorów');
  const dialog = await openDoorForIgnacy(page);
  const submit = dialog.getByRole('button', { name: 'Zarejestruj odbiór' });
  await expect(dialog.getByLabel('Notatka')).toHaveAccessibleDescription(/Opiekunowie uczestnika/);
  await page.route(
    '**/family-safety/handovers',
    async (route) => {
      // The request does reach the server before the browser is told that the connection broke, so
      // the handover exists although the dialog reports an error. Only the first request is
      // treated this way; the second press goes through and must be accepted as the same handover.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await submit.click();
  await expect(dialog.getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  await submit.click();
  await expect(dialog).toBeHidden();

  // Capital letters and half a surname must be enough to find the entry.
  await page.getByLabel('Szukaj uczestnika lub osoby').fill('IGNACY WÓJ');
  // Looked up anew on each use, so the later check sees the entry as it stands after the voiding.
  const entry = page.getByRole('listitem').filter({ hasText: '→' }).first();
  await expect(entry).toContainText(/Osoba z listy · zapisał\(a\) Żaneta/);
  await entry.getByRole('button').click();
  await expect(page.getByLabel('Powód')).toHaveAccessibleDescription(/Opiekunowie uczestnika/);
  await page.getByLabel('Powód').fill('Pomyłka');
  await page.getByRole('dialog').getByRole('button', { name: 'Unieważnij wpis' }).click();
  await expect(entry).toContainText('Unieważniono: Pomyłka');
  // Voiding the entry makes the child available for a new handover.
  await expect(button(page, 'Zarejestruj odbiór: Ignacy Wójcicki')).toBeEnabled();
  await expectAccessible(page);

  // Without the Polish letter nothing matches: "woj" does not find "Wój". The page then has to say
  // how many entries it searched, and not claim that the register is empty.
  await page.getByLabel('Szukaj uczestnika lub osoby').fill('ignacy woj');
  // A large club has handed over a hundred other children since.
  await expect(page.getByText('Żaden z ostatnich 100 wpisów nie pasuje do wyszukiwania.')).toBeVisible();
  await expect(page.getByText('Brak wpisów')).toBeHidden();
});

test('a key that the server knows from another handover is replaced', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto(section);
  const dialog = await openDoorForIgnacy(page);
  const keys: string[] = [];
  await page.route('**/family-safety/handovers', (route) => {
    // The key is noted for both attempts. The first is refused here and never reaches the server,
    // the second goes on to it.
    keys.push(route.request().postDataJSON().request_key);
    if (keys.length > 1) return route.continue();
    return route.fulfill({ status: 409, json: { code: 'IDEMPOTENCY_MISMATCH', message: 'Klucz jest zajęty.' } });
  });
  await dialog.getByRole('button', { name: 'Zarejestruj odbiór' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Klucz jest zajęty.');
  await dialog.getByRole('button', { name: 'Zarejestruj odbiór' }).click();
  await expect(dialog).toBeHidden();
  // Two attempts, two different keys. Had the refused key been sent again, the set would hold one.
  expect(new Set(keys).size).toBe(2);
});

test('a list that failed is read again, and outside the window nobody is registered', async ({ page, signIn }) => {
  await signIn('instructor');
  const roster = '**/family-safety/occurrences/*/roster';
  // A made-up roster outside the recording window, with one child still waiting and one already
  // collected. The times are in UTC.
  const closed = {
    occurrence: { id: 'past' },
    can_record: false,
    window: { from: '2026-03-09T15:00:00Z', until: '2026-03-10T01:00:00Z' },
    items: [
      { participant_id: 'a', name: 'Ala Kot', persons: [], guardians: [] },
      {
        participant_id: 'b',
        name: 'Jan Lis',
        persons: [],
        guardians: [],
        handed_over: true,
        handed_over_at: '2026-03-09T17:05:00Z',
      },
    ],
  };
  await page.route(roster, (route) => route.fulfill({ json: closed }));
  // The route added last is asked first, and this one serves a single request. So the first
  // reading fails, and the repeated one falls through to the roster above.
  await page.route(roster, (route) => route.fulfill({ status: 400, json: { message: 'Przerwa.' } }), { times: 1 });
  await page.goto(section);
  await button(page, 'Spróbuj ponownie').click();
  // The page shows local time, one hour ahead of UTC in winter: 15:00 becomes 16:00, 01:00 becomes
  // 02:00 and the collection at 17:05 becomes 18:05. The window ends after midnight, so its end
  // carries a day as well.
  await expect(page.getByText(/od 16:00 do 02:00 \(10 .*\)\. Te zajęcia są poza oknem\./)).toBeVisible();
  await expect(button(page, 'Zarejestruj odbiór: Ala Kot')).toBeDisabled();
  await expect(page.getByText('Odebrany o 18:05')).toBeVisible();
  await expectAccessible(page);
});

test('the reception approves a verified request and leaves a dispute alone', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto(section);
  const note = page.getByLabel('Notatka z weryfikacji');
  const verified = page.getByLabel('Zweryfikowałem(-am)');
  await button(page, 'Spór').click();
  await note.fill('Okazano dokument');
  await verified.check();
  // Note and tick are both given, and still neither decision is possible: a dispute is not settled
  // here.
  await expect(page.getByText('To sprawa sporna')).toBeVisible();
  await expect(button(page, 'Zatwierdź')).toBeDisabled();
  await expect(button(page, 'Odrzuć')).toBeDisabled();
  await expectAccessible(page);

  await button(page, 'Dodanie opiekuna · Róża Wójcicka').click();
  // Leaving a request with an unsaved note asks first. Once it is discarded, the note must not
  // turn up in the next request.
  await button(page, 'Odrzuć i przejdź').click();
  await expect(note).toHaveValue('');
  await note.fill('Okazano dokument');
  // Refusing takes only a note, while approving also needs the tick that the request was verified.
  await expect(button(page, 'Odrzuć')).toBeEnabled();
  await expect(button(page, 'Zatwierdź')).toBeDisabled();
  await verified.check();
  await button(page, 'Zatwierdź').click();
  await expect(status(page, 'Wniosek zatwierdzony.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Wnioski o opiekunów (2)' })).toBeVisible();
  await expect(page.getByRole('region', { name: 'Szczegóły wniosku' })).toContainText('Dodano opiekuna');
});

test('the office learns who invites a guardian without an account, and the owner gets there', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  const owner = await secondPerson('owner');
  // Both open the same request, so that the only difference is the role: the reception is told who
  // may invite, the owner gets the link.
  for (const who of [page, owner]) {
    await who.goto(section);
    await button(who, 'Wymaga zaproszenia').click();
  }
  await expect(page.getByText('Zaproszenie wysyła właściciel lub administrator')).toBeVisible();
  await owner.getByRole('link', { name: 'Zaproś tę osobę' }).click();
  await expect(button(owner, 'Zaproś osobę')).toBeVisible();
});

test('a guardian resigns beside another, but never as the last one', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto(section);
  await button(page, 'Zrezygnuj z roli opiekuna').click();
  await button(page, 'Potwierdzam rezygnację').click();
  await expect(status(page, 'Rezygnacja przyjęta.')).toBeVisible();
  // Having resigned, she must no longer see the child at all.
  await expect(button(page, 'Zuzanna Wójcicka')).toBeHidden();

  await button(page, 'Róża Wójcicka').click();
  // The message belongs to the child just left and must not follow to the next one.
  await expect(status(page, 'Rezygnacja przyjęta.')).toBeHidden();
  // She may not resign here, as the child would be left without a guardian.
  await expect(button(page, 'Zrezygnuj z roli opiekuna')).toBeDisabled();
  await button(page, 'Zgłoś spór').click();
  await button(page, 'Oznacz jako sporny').click();
  await expect(page.getByRole('article')).toContainText('Sprawa sporna');
  // A dispute can be reported once; the request itself can still be cancelled by her.
  await expect(button(page, 'Zgłoś spór')).toBeHidden();
  await button(page, 'Anuluj wniosek').click();
  await expect(page.getByRole('article')).toContainText('Anulowany');
  await expectAccessible(page);
});

test('a guardian reads only her own reasons for a request', async ({ page, signIn }) => {
  await signIn('parent');
  const reason = 'Mieszkamy teraz u siostry.';
  await page.route('**/family-safety/overview', async (route) => {
    // Takes the real answer and replaces only the requests of the first child, so the rest of the
    // page works on genuine data.
    const response = await route.fetch();
    const overview = await response.json();
    const request = { status: 'pending', version: 1, created_at: '2026-03-09T15:00:00Z', requester_name: 'Marek' };
    // Four cases: two requests of her own, one that is about her and one by somebody else about a
    // third person. The last two share one reason, which she must not see, although the requests
    // themselves are listed.
    overview.children[0].requests = [
      { ...request, id: 'own', kind: 'add', requester_is_me: true, reason: 'Tata też odbiera.' },
      { ...request, id: 'own removal', kind: 'remove', requester_is_me: true },
      { ...request, id: 'removal', kind: 'remove', target_is_me: true, reason },
      { ...request, id: 'addition', kind: 'add', target_email: 'siostra@example.com', reason },
    ];
    await route.fulfill({ response, json: overview });
  });
  await page.goto(section);
  await expect(page.getByText('Tata też odbiera.')).toBeVisible();
  await expect(page.getByRole('article')).toHaveCount(4);
  await expect(page.getByText('Ten wniosek dotyczy Ciebie.')).toBeVisible();
  // Only her own request for a removal carries this reminder, not the one that concerns herself.
  await expect(page.getByText('ten opiekun nadal może odebrać dziecko')).toHaveCount(1);
  // Comes after the four articles were counted, so it cannot pass merely because the list is not
  // drawn yet.
  await expect(page.getByText(reason)).toBeHidden();
});

test('consents survive a refusal and a failed reload; the name goes with the last picture', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  await openTab(page, 'Zgody na wizerunek');
  await button(page, 'Róża Wójcicka').click();
  const video = page.getByRole('checkbox', { name: /^Nagrania wideo/ });
  const name = page.getByRole('checkbox', { name: /^Imię i nazwisko/ });
  await expect(button(page, 'Zapisz decyzję · Róża')).toBeEnabled();
  await video.check();
  await name.check();
  // The name may be published only along with a picture. When the last kind of picture is
  // unticked, the name has to lose its tick and be locked.
  await video.uncheck();
  await expect(name).not.toBeChecked();
  await expect(name).toBeDisabled();

  await video.check();
  const refusal = { status: 409, json: { code: 'VERSION_CONFLICT', message: 'Wpis się zmienił.' } };
  await page.route('**/media-consents/*', (route) => route.fulfill(refusal), { times: 1 });
  // A conflict has everything loaded again, which must not meet the trouble that is arranged next.
  const loadedAgain = page.waitForResponse('**/family-safety/overview');
  await button(page, 'Zapisz decyzję').click();
  await expect(page.getByRole('alert')).toContainText('Wpis się zmienił.');
  await loadedAgain;
  // The reload brought the stored state, yet the unsaved tick has to stay in the form.
  await expect(video).toBeChecked();

  // Now the save succeeds and only the reading after it fails. The page must report the consents
  // as saved and not offer to undo them.
  await arrange(page, { path: '/family-safety/overview', method: 'GET', status: 400, message: 'Przerwa.' });
  await button(page, 'Zapisz decyzję').click();
  await expect(status(page, 'Róża: Zgody zapisane.')).toBeVisible();
  await expect(video).toBeChecked();
  await expect(button(page, 'Cofnij zmiany')).toBeHidden();
  await button(page, 'Odśwież dane').click();
  // After a successful refresh there is nothing left to save, and the earlier error is gone.
  await expect(button(page, 'Zapisz zgody')).toBeDisabled();
  await expect(page.getByRole('alert')).toBeHidden();
  await button(page, 'Pokaż historię zgód').click();
  await expect(page.getByRole('region', { name: 'Historia zgód' })).toContainText('Udzielono: Nagrania wideo');
  await expectAccessible(page);
});

test('a father is asked before he allows what the mother has refused, and learns what a withdrawal leaves', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  const login = { email: 'marek.wojcicki@przyklad.test', password: 'orvano-przyklad' };
  // Requests made through the page share its cookies, so from here on the page belongs to the
  // father. The result is checked because a failed login would leave the mother signed in.
  expect((await page.request.post('/api/v1/auth/login', { data: login })).ok()).toBe(true);
  await openTab(page, 'Zgody na wizerunek');
  const inPublic = page.getByRole('checkbox', { name: 'Zdjęcia publiczne' });
  const save = button(page, 'Zapisz zgody');
  const question = page.getByRole('dialog');
  await inPublic.check();
  await save.click();
  // The label and the sentence run together because they are neighbouring elements, and their text
  // is joined without a blank.
  await expect(question).toContainText('Zdjęcia publiczneAgata Wójcicka nie wyraża na to zgody.');
  await expectAccessible(page);
  await question.getByRole('button', { name: 'Wróć' }).click();
  // Still version 2: turning back at the question must not write anything.
  await expect(page.getByText('wersja 2')).toBeVisible();
  await save.click();
  // The write is held so that he can try to leave while it is under way. The dialog then speaks of
  // saving in progress, not of unsaved changes.
  const release = await holdWrites(page, '/family-safety/media-consents/*');
  await question.getByRole('button', { name: 'Zapisz zgody' }).click();
  // Nobody is to think that it was not saved.
  await button(page, 'Ignacy Wójcicki').click();
  await expect(question).toContainText('Zapisywanie jeszcze trwa.');
  await question.getByRole('button', { name: 'Wróć do formularza' }).click();
  release();
  await expect(page.getByText(/Zmiana obowiązuje od razu\.$/)).toBeVisible();

  // What he takes back and gives again is his own.
  await inPublic.uncheck();
  await save.click();
  await expect(status(page, 'O usunięcie opublikowanych już zdjęć poproś organizatora.')).toBeVisible();
  await inPublic.check();
  await save.click();
  // Three saves took the form from version 2 to 5: given, taken back, given again. The last one
  // must go through without the question.
  await expect(page.getByText('wersja 5')).toBeVisible();
  await expect(question).toBeHidden();
});

test('a consent that is taken back after a lost answer is taken back on the server', async ({ page, signIn }) => {
  await signIn('parent');
  await openTab(page, 'Zgody na wizerunek');
  const inPublic = page.getByRole('checkbox', { name: 'Zdjęcia publiczne' });
  await inPublic.check();
  await arrange(page, { path: '/family-safety/media-consents/*', method: 'PUT', lose: true });
  // With the save answered by silence and the reading held back, the page cannot know which state
  // the server has.
  const release = await holdReads(page, '/family-safety/overview');
  await button(page, 'Zapisz zgody').click();
  await expect(page.getByRole('alert')).toContainText('Brak połączenia');
  await inPublic.uncheck();
  // The form looks as it did at the start, yet saving must stay possible: the server may already
  // hold the consent that was just unticked.
  await expect(button(page, 'Zapisz zgody')).toBeEnabled();
  release();
  // Version 3 shows that the lost save did arrive. The unticked box must not be overwritten by it,
  // and saving that makes version 4.
  await expect(page.getByText('wersja 3')).toBeVisible();
  await expect(inPublic).not.toBeChecked();
  await button(page, 'Zapisz zgody').click();
  await expect(status(page, 'Zgody zapisane.')).toBeVisible();
  await expect(page.getByText('wersja 4')).toBeVisible();
  await expect(inPublic).not.toBeChecked();
});

test('unsaved consents wait through the other guardian’s decision, and do not undo it', async ({
  page,
  signIn,
  secondPerson,
}) => {
  // The clock is replaced before the page loads, so that timers the page sets can be moved forward
  // later.
  await page.clock.install();
  await signIn('parent');
  await openTab(page, 'Zgody na wizerunek');
  const box = (on: Page, name: string) => on.getByRole('checkbox', { name });
  await box(page, 'Zdjęcia publiczne').check();
  // A second session of the same role: its saved change makes the first page out of date while a
  // tick there is still unsaved.
  const other = await secondPerson('parent');
  await openTab(other, 'Zgody na wizerunek');
  await box(other, 'Nagrania wideo').uncheck();
  await button(other, 'Zapisz zgody').click();
  await expect(status(other, 'Zgody zapisane.')).toBeVisible();

  // Jumps twelve minutes ahead without waiting. The page has to read the new version by itself,
  // with no press from the test, and still keep the unsaved tick.
  await page.clock.fastForward('00:12:00');
  await expect(page.getByText('wersja 3')).toBeVisible();
  await expect(box(page, 'Zdjęcia publiczne')).toBeChecked();
  await button(page, 'Zapisz zgody').click();
  // The first press after a foreign change does not save blindly but asks for a look at the
  // current state. The other guardian's withdrawal of the video consent must stand, even though
  // this form was opened before it.
  await expect(page.getByRole('alert')).toContainText('Sprawdź aktualny stan');
  await expect(box(page, 'Nagrania wideo')).not.toBeChecked();
  await expect(button(page, 'Zapisz zgody')).toBeDisabled();
});
