/*
 * Tries tasks, tickets and contacts in the panel when answers get lost, a colleague changes the
 * same entry, or the server refuses. The tests arrange one such trouble for a path and method,
 * press the same buttons a person would, and then count notes, cards or version numbers to see
 * whether a change counted once. Where two people are needed, secondPerson gives a page signed in
 * with another role, and the order in which the two load and save decides who is refused. The
 * address ties it together: its item parameter names the open entry, and the tests build request
 * paths from it.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

/**
 * Gives null while the address names no entry. A path built then would end in "/null" and the
 * arranged trouble would meet no request, so call it after the entry is saved and open.
 */
const openId = (page: Page) => new URL(page.url()).searchParams.get('item');

test('a task is made, ticked and finished; a repeat after a lost answer counts once', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/zadania');
  const dialog = page.getByRole('dialog');
  await page.getByRole('button', { name: 'Nowe zadanie' }).click();
  await dialog.getByLabel('Temat').fill('Kupić piłki');
  await dialog.getByLabel(/^Lista kroków/).fill('Policzyć stare\n\nZamówić');
  await dialog.getByRole('button', { name: 'Zapisz szczegóły' }).click();
  await dialog.getByLabel('Policzyć stare').click();
  // The new task is version 1 and the tick makes it 2. The numbers further down go on from here,
  // so another saved change in between would shift them.
  await expect(dialog.getByText('Wersja 2')).toBeVisible();
  await expect(dialog.getByLabel('Policzyć stare')).toBeChecked();
  await expectAccessible(page);

  const path = `/work/tasks/${openId(page)}`;
  // The request still reaches the server and its answer is what gets lost: after a reload the note
  // is there as version 3. One call covers one request, which is why it is repeated before each
  // loss.
  const loseAnswer = (path: string, method: string) => arrange(page, { path, method, lose: true });
  await loseAnswer(`${path}/replies`, 'POST');
  await dialog.getByLabel('Dodaj notatkę').fill('Rozmiar 4');
  await dialog.getByRole('button', { name: 'Zapisz odpowiedź' }).click();
  await dialog.getByRole('button', { name: 'Odśwież szczegóły' }).click();
  await expect(dialog.getByText('Wersja 3')).toBeVisible();
  // The field still holds the words, so this press sends the same note again. An emptied field and
  // one note in the list show that it was taken for a repeat.
  await dialog.getByRole('button', { name: 'Zapisz odpowiedź' }).click();
  await expect(dialog.getByLabel('Dodaj notatkę')).toHaveValue('');
  // The locator searches anew at each use, so the same constant counts 1, then 2, then 3 notes.
  const notes = dialog.getByRole('listitem').filter({ hasText: 'Rozmiar 4' });
  await expect(notes).toHaveCount(1);

  // The same words, written anew after they were seen, are another note.
  const note = dialog.getByLabel('Dodaj notatkę');
  await loseAnswer(`${path}/replies`, 'POST');
  await note.fill('Rozmiar 4');
  await dialog.getByRole('button', { name: 'Zapisz odpowiedź' }).click();
  await dialog.getByRole('button', { name: 'Odśwież szczegóły' }).click();
  await expect(notes).toHaveCount(2);
  // Emptying the field and typing the same words again makes them a new note, although the earlier
  // answer was lost. Of the two presses that follow, the first brings the alert and one of them
  // adds a note, so the count ends at 3 and not 4.
  await note.fill('');
  await note.fill('Rozmiar 4');
  await dialog.getByRole('button', { name: 'Zapisz odpowiedź' }).click();
  await expect(dialog.getByRole('alert')).toContainText('Sprawdź to teraz.');
  await dialog.getByRole('button', { name: 'Zapisz odpowiedź' }).click();
  await expect(notes).toHaveCount(3);

  // Another change to the same path must not be taken for a repeat of the lost one.
  await expect(dialog.getByLabel('Zamówić')).toBeEnabled();
  await loseAnswer(path, 'PATCH');
  await dialog.getByLabel('Zamówić').click();
  await dialog.getByRole('button', { name: 'Odśwież szczegóły' }).click();
  // Version 2 before the notes, three notes up to 5, and the lost tick makes 6. A repeat counted
  // twice would show a higher number here.
  await expect(dialog.getByText('Wersja 6')).toBeVisible();
  await dialog.getByRole('button', { name: 'Gotowe' }).click();
  await expect(dialog.getByText('Aktualizacja: Do zrobienia → Gotowe')).toBeVisible();
  await dialog.getByRole('button', { name: 'Zamknij' }).click();
  // The whole address is compared, so closing the dialog must also have taken the item parameter
  // away.
  await expect(page).toHaveURL('/panel/zadania');
  await page.getByRole('button', { name: /^Gotowe/ }).click();
  // The list asks for these two cards in this order; other cards may stand among them.
  await expect(page.getByRole('article')).toContainText(['Kupić piłki', 'Przegląd apteczek']);
});

test('what was typed after a lost answer goes to the same task', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/zadania');
  const dialog = page.getByRole('dialog');
  const subject = dialog.getByLabel('Temat');
  const save = dialog.getByRole('button', { name: 'Zapisz szczegóły' });
  const saveTwice = async (path: string, first: string, second: string) => {
    // A first save of a new task is a POST to the list's path, while an edit is a PATCH to the
    // task's own path, so the path alone tells which answer to lose.
    await arrange(page, { path, method: path === '/work/tasks' ? 'POST' : 'PATCH', lose: true });
    await subject.fill(first);
    await save.click();
    // The loss must have been shown before the second text is typed, or the second save could run
    // into the first.
    await expect(dialog.getByRole('alert')).toBeVisible();
    await subject.fill(second);
    await save.click();
    await expect(dialog.getByRole('heading', { name: second })).toBeVisible();
  };
  await page.getByRole('button', { name: 'Nowe zadanie' }).click();
  await saveTwice('/work/tasks', 'Sala', 'Sala i klucze');
  await dialog.getByRole('button', { name: 'Edytuj szczegóły' }).click();
  // The id is read only now, when the task made above is open and its address known.
  await saveTwice(`/work/tasks/${openId(page)}`, 'Klucze', 'Klucze do sali');

  // A save is told beside a reload that failed, and not beside a later one, which follows no save.
  const loseReload = () => arrange(page, { path: `/work/tasks/${openId(page)}`, method: 'GET', lose: true });
  const failure = dialog.getByRole('alert').filter({ hasText: 'Brak połączenia z serwerem.' });
  await dialog.getByRole('button', { name: 'Edytuj szczegóły' }).click();
  // Set after the editing form has opened, so that the lost GET is the reload that follows the
  // save and not an earlier one.
  await loseReload();
  await save.click();
  await expect(failure).toBeVisible();
  await expect(dialog.getByRole('status')).toHaveText('Zmiana została zapisana');
  await dialog.getByRole('button', { name: 'Edytuj szczegóły' }).click();
  await loseReload();
  // This press leaves the editing form without a save, and the dialog stays open with the failed
  // reload. The same button further down closes the dialog itself.
  await dialog.getByRole('button', { name: 'Zamknij' }).click();
  await expect(failure).toBeVisible();
  await expect(dialog.getByRole('status')).toBeHidden();
  await dialog.getByRole('button', { name: 'Zamknij' }).click();
  // The pattern fits each of the four subjects typed above, so a second task left over from any of
  // the lost saves would make two cards.
  await expect(page.getByRole('article').filter({ hasText: /Sala|Klucze/ })).toHaveCount(1);
});

test('a parent raises a ticket and opens it again after the office has closed it', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  await page.goto('/panel/pomoc?widok=zgloszenia');
  const dialog = page.getByRole('dialog');
  await page.getByRole('button', { name: 'Nowe zgłoszenie' }).click();
  await dialog.getByLabel('Temat').fill('Zgubiona bluza');
  await arrange(page, { path: '/work/support', method: 'POST', status: 503, message: 'Spróbuj za chwilę.' });
  await dialog.getByRole('button', { name: 'Zapisz szczegóły' }).click();
  await expect(dialog.getByRole('alert')).toContainText('Spróbuj za chwilę.');
  // The arranged 503 was spent on the first press, so the same form, still filled in, now gets
  // through.
  await dialog.getByRole('button', { name: 'Zapisz szczegóły' }).click();
  await expect(dialog.getByText('Utworzono sprawę.')).toBeVisible();

  const office = await secondPerson('reception');
  // The address carries the ticket's id, so the office opens the very ticket the parent has just
  // made.
  await office.goto(page.url());
  await office.getByLabel('Dodaj odpowiedź').fill('Pewnie w szatni');
  // Who means to tick the box so has not sent the note to the family.
  await office.getByLabel(/^Notatka wewnętrzna/).press('Enter');
  // check() leaves a ticked box as it is, so the result is the same whether or not Enter has
  // changed it.
  await office.getByLabel(/^Notatka wewnętrzna/).check();
  await office.getByRole('button', { name: 'Zapisz notatkę wewnętrzną' }).click();
  await expect(office.getByLabel('Dodaj odpowiedź')).toHaveValue('');
  // These words stay unsent on purpose. They were meant for the office, and the check for an empty
  // reopening field below shows that they do not slip into it.
  await office.getByLabel('Dodaj odpowiedź').fill('Już trzecia w tym roku');
  await office.getByLabel(/^Notatka wewnętrzna/).check();
  await office.getByRole('button', { name: 'Edytuj szczegóły' }).click();
  await office.getByRole('dialog').getByLabel('Etap').selectOption('Rozwiązane');
  await office.getByLabel('Rozwiązanie widoczne dla zgłaszającego').fill('Czeka w recepcji.');
  await office.getByRole('button', { name: 'Zapisz szczegóły' }).click();
  // Creation is 1, the internal note 2 and the solution 3; the unsent note adds nothing.
  await expect(office.getByText('Wersja 3')).toBeVisible();
  await expect(office.getByLabel('Co wymaga ponownego otwarcia?')).toHaveValue('');

  // Enter once more, without a look, must not open it again with the thanks that were refused.
  await dialog.getByLabel('Dodaj odpowiedź').fill('Dziękuję!');
  // The parent's page has not been reloaded, so it still offers a reply although the office has
  // closed the ticket. The reply is refused and the reopening button appears.
  await dialog.getByRole('button', { name: 'Zapisz odpowiedź' }).press('Enter');
  await expect(dialog.getByRole('button', { name: 'Otwórz ponownie' })).toBeEnabled();
  await page.keyboard.press('Enter');
  // Had the blind Enter opened the ticket again, this field would be gone and the step would fail.
  await dialog.getByLabel('Co wymaga ponownego otwarcia?').fill('To nie ta bluza.');
  await expect(dialog).not.toContainText('Pewnie w szatni');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Otwórz ponownie' }).click();
  await expect(dialog.getByLabel('Dodaj odpowiedź')).toBeVisible();
  await expect(dialog).not.toContainText('Dziękuję!');
});

test('whoever is refused because of a colleague sees their words and ticks, and the next press counts', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('reception');
  const colleague = await secondPerson('owner');
  const open = async (section: string, name: string) => {
    // Both must load the entry before either changes it; a person who opened it later would hold
    // the newer version and would not be refused.
    for (const person of [page, colleague]) {
      await person.goto(`/panel/${section}`);
      await person.getByRole('button', { name }).click();
    }
  };
  const dialog = page.getByRole('dialog');
  const refusal = dialog.getByRole('alert').filter({ hasText: 'Wpis zmienił się w międzyczasie.' });

  await open('pomoc?widok=zgloszenia', 'Bidon został na basenie');
  const reply = dialog.getByLabel('Dodaj odpowiedź');
  // Typed key by key, the line break is a press of Enter inside the field, and it must not send
  // the reply.
  await reply.pressSequentially('Jest w recepcji.\nDo 20:00.');
  await colleague.getByLabel('Dodaj odpowiedź').pressSequentially('Szukamy.');
  await colleague.getByRole('button', { name: 'Zapisz odpowiedź' }).click();
  // The emptied field shows that the colleague's reply is saved; sent any earlier, the next press
  // might win the race and not be refused.
  await expect(colleague.getByLabel('Dodaj odpowiedź')).toHaveValue('');
  const send = dialog.getByRole('button', { name: 'Zapisz odpowiedź' });
  await send.click();
  await expect(refusal).toBeVisible();
  await expect(dialog.getByRole('listitem').last()).toContainText('Szukamy.');
  await expect(reply).toHaveValue('Jest w recepcji.\nDo 20:00.');
  await send.click();
  await expect(reply).toHaveValue('');
  await expect(refusal).toBeHidden();
  // One entry shows that the refused press left nothing behind.
  await expect(dialog.getByRole('listitem').filter({ hasText: 'Jest w recepcji.' })).toHaveCount(1);

  await open('zadania', 'Umowa z basenem na drugie półrocze');
  await colleague.getByLabel('Odebrać aneks').click();
  await expect(colleague.getByText('Wersja 3')).toBeVisible();
  // click() and not check(), because check() itself fails when the box does not end up ticked, as
  // happens on a refusal.
  await dialog.getByLabel('Podpisać i odesłać').click();
  await expect(refusal).toBeVisible();
  await expect(dialog.getByLabel('Odebrać aneks')).toBeChecked();
  await dialog.getByLabel('Podpisać i odesłać').click();
  await expect(dialog.getByText('Wersja 4')).toBeVisible();
  // One step was ticked before, and the colleague and the reception have added one each.
  await expect(dialog.getByRole('checkbox', { checked: true })).toHaveCount(3);
  // Nobody is refused who ticks what has been ticked already, beside other steps: the next press would take it back.
  await dialog.getByLabel('Potwierdzić godziny torów').click();
  await expect(dialog.getByText('Wersja 5')).toBeVisible();
  // The colleague's page was last seen at version 3, where this step was still open. The number
  // stays at 5 afterwards, so the tick neither made a new version nor undid the step.
  await colleague.getByLabel('Podpisać i odesłać').click();
  await expect(colleague.getByText('Wersja 5')).toBeVisible();
  await expect(colleague.getByLabel('Podpisać i odesłać')).toBeChecked();
  await expect(colleague.getByRole('dialog').getByRole('alert')).toBeHidden();
});

test('an alert becomes one task, which leads back to its contact, who is enrolled', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/operacje');
  const makeTask = page.getByRole('article').filter({ hasText: 'Zbigniew Łoś' }).getByRole('button');
  await makeTask.click();
  await expect(page.getByText(/^Zadanie jest na Twojej liście/)).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Otwarte zgłoszenia' }).click();
  await expect(page.getByRole('button', { name: 'Nowe zgłoszenie' })).toBeVisible();
  await page.goBack();
  await page.getByRole('link', { name: 'Zadania w toku' }).click();
  await page.getByLabel('Moje przypisania').check();
  await page.getByRole('button', { name: 'Odpowiedz: Zbigniew Łoś' }).click();
  await page.getByRole('link', { name: 'Przejdź do powiązanej sprawy' }).click();

  // Without the exact name the task's dialog, "Odpowiedz: Zbigniew Łoś", would match as well.
  const lead = page.getByRole('dialog', { name: 'Zbigniew Łoś', exact: true });
  await lead.getByRole('button', { name: 'Zapisz na zajęcia' }).click();
  await lead.getByLabel('Uczestnik').selectOption('Ignacy Wójcicki');
  await lead.getByLabel('Grupa').selectOption('Szachy od podstaw');
  await expectAccessible(page);
  // The line dies behind the enrollment: that the child is signed up stands beside it.
  await arrange(page, { path: `/work/leads/${openId(page)}`, method: 'GET', lose: true });
  await lead.getByRole('button', { name: 'Potwierdź zapis i należność' }).click();
  await expect(lead.getByRole('alert')).toContainText('Brak połączenia z serwerem.');
  await expect(lead.getByRole('status')).toHaveText('Zmiana została zapisana');
  await lead.getByRole('button', { name: 'Odśwież szczegóły' }).click();
  await expect(lead.getByText(/^Kontakt powiązano z aktywnym zapisem/)).toBeVisible();
  await expect(lead.getByRole('button', { name: 'Edytuj szczegóły' })).toBeHidden();
  // The contact was reached by a link from the task, so one step back must open the task again.
  await page.goBack();
  await expect(page.getByRole('dialog', { name: 'Odpowiedz: Zbigniew Łoś' })).toBeVisible();
});

test('what comes from the address or the server stays where it belongs', async ({ page, signIn }) => {
  await signIn('owner');
  // The wait begins before the page is opened, or the request could pass unnoticed. It is awaited
  // only after the navigation.
  const asked = page.waitForRequest('**/api/v1/work/tasks/*');
  await page.goto('/panel/zadania?item=../overview');
  // The slash is sent as %2F, which keeps the whole id in one segment of the path. Sent plainly,
  // "../overview" would lead to /work/overview.
  expect((await asked).url()).toContain('/work/tasks/..%2Foverview');
  await expect(page.getByRole('dialog', { name: 'Szczegóły sprawy' }).getByRole('alert')).toContainText(
    'Nie znaleziono',
  );

  // A path with two leading slashes is read by a browser as another host, here obcy.test. The
  // alert must still be shown, but without a link.
  const alerts = [{ key: 'a', kind: 'leads', reason: 'Czeka', name: 'Obcy', path: '//obcy.test/panel' }];
  await page.route('**/work/overview', (route) => route.fulfill({ json: { counts: {}, alerts, method: '', at: '' } }));
  await page.goto('/panel/operacje');
  // Awaited first, since a count of no links would also hold on a page not yet drawn.
  await expect(page.getByRole('article')).toContainText('Obcy');
  await expect(page.getByRole('article').getByRole('link')).toHaveCount(0);
});

test('a contact is not enrolled as a namesake of the child whom a colleague has just added', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('manager');
  await page.goto('/panel/crm');
  // The contact is opened before the second child exists, so a list of participants loaded at this
  // point would lack the namesake.
  await page.getByRole('button', { name: 'Zbigniew Łoś' }).click();

  const { request } = await secondPerson('reception');
  // The write needs the token that belongs to the same session, so both requests go through the
  // colleague's page.
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const data = { name: 'Ignacy Wójcicki', birth_date: '2018-03-04' };
  await expect(
    await request.post('/api/v1/resources/participants', { data, headers: { 'X-CSRF-Token': csrf } }),
  ).toBeOK();

  await page.getByRole('button', { name: 'Zapisz na zajęcia' }).click();
  // Two options must bear the name, each told apart by a date of birth, and the second is the
  // child just added: 2018-03-04 reads as 4 mar 2018.
  await expect(page.getByLabel('Uczestnik').getByText(data.name)).toHaveText([/ur\./, /ur\. 4 mar 2018/]);
});
