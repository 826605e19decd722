/*
 * Checks that attendance marked on a phone survives a missing, cut or hanging connection, and that
 * a mark kept there does not silently overwrite what someone else has saved. Each test but one
 * starts with openList, which signs in, picks the first unmarked child and hands back locators
 * plus two closures, one to mark and save, one to read the server. The line is then broken with
 * phone.connect, setOffline or a page.route handler, and mended before the final checks. phone.ask
 * still gets through while the phone is disconnected, so it plays the other party and reads the
 * truth. Marks that wait sit in the secure store under orva_attendance_queue.
 */
import type { Page } from '@playwright/test';
import type { AttendanceStatus, BootstrapData, Participant } from '../../src/core/records';
import { expectAccessible } from '../support/app';
import { expect, type PhoneInBrowser, test } from '../support/phone-app';
import { holdWrites } from '../support/trouble';

// A tap moves the status one step on: unmarked, Obecny, Nieobecny, Spóźniony, Usprawiedliwiony,
// and then Obecny again. Two rounds of tapAndSave therefore end at Nieobecny, and the second has
// to replace the mark that is already waiting.
test('attendance taken without a connection waits on the phone and is sent later', async ({ page, phone }) => {
  const { row: marked, status, tapAndSave, onServer } = await openList(page, phone);
  await phone.connect(false);
  // The phone was locked in between: the list stays usable although nothing can be loaded anew.
  await phone.raise('App', 'resume');
  await expect(page.getByText('Brak połączenia z serwerem.')).toBeVisible();
  await tapAndSave();
  await expect(page.getByText('Zapisano bezpiecznie na urządzeniu.').first()).toBeVisible();
  await expect(marked).toContainText('Czeka na synchronizację');
  await tapAndSave();
  await expect(marked).toContainText('Czeka na synchronizację');
  await expect(status).toHaveText('Nieobecny');

  // Nothing is tapped after this. The return of the connection alone has to send what waits.
  await phone.connect(true);
  await expect(marked).not.toContainText('Czeka na synchronizację');
  await expect(status).toHaveText('Nieobecny');
  // One read is enough here, because the row has already stopped saying that it waits. Where no
  // such sign comes first, the tests poll onServer instead.
  expect(await onServer()).toBe('absent');
});

test('a child that is scanned while "absent" waits on the phone is present', async ({ page, phone }) => {
  const { name, row, status, tapAndSave, onServer } = await openList(page, phone);
  await tapAndSave();
  await expect.poll(onServer).toBe('present');
  // Cuts off the saving of attendance and nothing else, so the scan and the loading of data go on
  // working while the mark waits.
  await page.route('**/api/v1/attendance', (route) => route.abort());
  await tapAndSave();
  await expect(row).toContainText('Czeka na synchronizację');
  await expect(status).toHaveText('Nieobecny');

  // The scan reports the "present" that the server has held since the first save. The newer
  // "absent" that waits on the phone must give way to it, since the child is evidently there.
  await scanMarked(page, await childNamed(phone, name), 'present');
  await expect(status).toHaveText('Obecny');

  await page.unroute('**/api/v1/attendance');
  await phone.connect(true);
  // Covers both outcomes that would be wrong: a mark still waiting, and one that was sent and
  // refused.
  await expect(row).not.toContainText(/Czeka|Niezapisane/);
  await expect(status).toHaveText('Obecny');
  expect(await onServer()).toBe('present');
});

// Three words meet here: the phone keeps "present", the desk saves "late" with a note, and the
// scan answers "late". The scan must not make the phone believe that its own older mark may now
// replace the desk's.
test('a scan does not send what waits on the phone over a later word of the desk', async ({ page, phone }) => {
  const { name, row, tapAndSave } = await openList(page, phone);
  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  await page.route('**/api/v1/attendance', (route) => route.abort());
  await tapAndSave();
  await expect(row).toContainText('Czeka na synchronizację');
  const child = await childNamed(phone, name);
  const word = { participant_id: child.id, status: 'late', note: 'z lekarza' };
  await phone.ask('/attendance', { occurrence_id, items: [word] });
  // Scanned twice, because a second answer of the same kind must not release the waiting mark
  // either.
  for (const _ of ['first', 'second']) await scanMarked(page, child, 'late');

  await page.unroute('**/api/v1/attendance');
  await phone.connect(true);
  await expect(row).toContainText('Ktoś zmienił status na: Spóźniony');
  const { attendance }: BootstrapData = await phone.ask('/bootstrap');
  // Spreading the desk's word checks child, status and note together, so a lost note fails the
  // test even if the status is right.
  expect(attendance).toContainEqual(expect.objectContaining({ occurrence_id, ...word }));
});

test("the menu of a marked child shows the desk's newer note once the line is back, and takes what is typed there", async ({
  page,
  phone,
}) => {
  const { name, row, tapAndSave } = await openList(page, phone);
  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  const { id: participant_id } = await childNamed(phone, name);
  // Saves for the child from outside the page, so the open list learns of it when it next loads
  // data. Without a version the key is undefined and drops out of the JSON.
  const write = (note: string, version?: number) =>
    phone.ask('/attendance', { occurrence_id, items: [{ participant_id, status: 'present', note, version }] });
  // Gives the child a mark and a note before the reload, so the list starts from Obecny and the
  // next tap makes it Nieobecny.
  await write('Mama odbierze o 17');
  await page.reload();
  await expect(row).toContainText('Notatka');
  await phone.connect(false);
  await tapAndSave();
  await expect(row).toContainText('Czeka na synchronizację');
  await write('Babcia odbierze o 16', 1);
  // The menu is opened while the phone is still offline and shows old data. The connection returns
  // with the menu open, so the dialog itself has to take over the newer note.
  await row.getByRole('button', { name: /^Więcej opcji/ }).tap();
  await phone.connect(true);
  await expect(page.getByRole('dialog')).toContainText('Babcia odbierze o 16');
  await page.getByRole('button', { name: 'Edytuj notatkę' }).tap();
  const field = page.getByLabel('Notatka do obecności');
  // Puts the caret behind the existing text. The field must then hold the desk's note plus the
  // typed words, which proves that editing started from the new note and not from "Mama odbierze o
  // 17".
  await field.press('Control+End');
  await field.pressSequentially(', ma parasol');
  await expect(field).toHaveValue('Babcia odbierze o 16, ma parasol');
});

test('when the server refuses what the phone had kept, no mark is lost', async ({ page, phone }) => {
  await phone.signIn('instructor');
  await page.goto('/panel/obecnosci');
  const list = page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
  const rowOf = (name: string) => list.filter({ hasText: name });
  // allTextContents does not wait for rows to appear, so the list has to be there before the names
  // are read.
  await expect(list).not.toHaveCount(0);
  const [first = '', second = ''] = await list.filter({ hasText: 'Nie oznaczono' }).locator('b').allTextContents();
  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  await phone.connect(false);
  // Both children go from unmarked to Obecny and are saved together, so one refusal concerns them
  // both.
  for (const name of [first, second])
    await rowOf(name)
      .getByRole('button', { name: /^Status:/ })
      .tap();
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  await expect(rowOf(second)).toContainText('Czeka na synchronizację');

  // The reception has answered a call meanwhile.
  const { participants } = await phone.ask('/bootstrap');
  const { id } = participants.find((one: { name: string }) => one.name === first);
  // The reception excuses the first child alone. The second child's mark is in conflict with
  // nobody, yet it was sent along and must not get lost with the refusal.
  await phone.ask('/attendance', {
    occurrence_id,
    items: [{ participant_id: id, status: 'excused', note: 'Dzwoniła mama' }],
  });
  await phone.connect(true);
  // The same state is checked twice: as the running page shows it, and again after a reload, when
  // it can come from nothing but what was stored. The reload follows the first round only.
  for (const start of ['while the list is open', 'after the app was closed']) {
    await test.step(start, async () => {
      await expect(rowOf(first)).toContainText('Ktoś zmienił status na: Usprawiedliwiony');
      await expect(rowOf(second)).toContainText('Niezapisane');
      await expect(rowOf(second)).toContainText('Obecny');
      // Nobody has said it, so it must not replace what the reception says.
      await expect(rowOf('Zgłoszona nieobecność')).toContainText('Do zapisania');
    });
    if (start.startsWith('while')) await page.reload();
  }
  // The first press does not overwrite the reception. It answers with an alert that asks to look
  // at the marked rows, and the second press then counts as agreement.
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  await expect(page.getByRole('alert')).toContainText('sprawdź oznaczone wiersze i zapisz ponownie');
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  // The three are the two children tapped above and the one with the reported absence, whose row
  // was waiting as "Do zapisania".
  await expect(page.getByText(/^Zapisano obecność: 3 osoby/)).toBeVisible();
  expect(phone.secure.get('orva_attendance_queue')).toEqual([]);
  const { attendance } = await phone.ask('/bootstrap');
  // The status comes from the phone and the note from the reception. The instructor typed no note,
  // so saving "present" must leave the existing one alone.
  expect(attendance).toContainEqual(
    expect.objectContaining({ occurrence_id, participant_id: id, status: 'present', note: 'Dzwoniła mama' }),
  );
});

test('a mark that was taken back while it waited does not give way to the desk in silence', async ({ page, phone }) => {
  const { name, row, status, tapAndSave, onServer } = await openList(page, phone);
  await tapAndSave();
  await expect.poll(onServer).toBe('present');
  // Takes the browser itself off the network, so requests really fail. Both this and the phone's
  // own connection state are set to online further down.
  await page.context().setOffline(true);
  await tapAndSave();
  await expect(row).toContainText('Czeka na synchronizację');
  // Two taps without saving lead from Nieobecny over Spóźniony to Usprawiedliwiony. The tap in the
  // next tapAndSave closes the circle at Obecny, which is what the server already has.
  for (const _ of ['late', 'excused']) await status.tap();
  // One that is still on its way when the line comes back is refused like any other save.
  const cut = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/attendance'));
  // The wait for the failed request is set up before this save, as a request that fails at once
  // would otherwise be missed.
  await tapAndSave();
  await cut;
  await expect(status).toHaveText('Obecny');

  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  const { id: participant_id } = await childNamed(phone, name);
  const word = { participant_id, version: 1, status: 'excused', note: '' };
  // The desk changes the child while the phone is still offline. The phone's Obecny equals the
  // state before this change, so it could be mistaken for "nothing to save" and vanish.
  await phone.ask('/attendance', { occurrence_id, items: [word] });
  await page.context().setOffline(false);
  await phone.connect(true);
  // The conflict has to be told, with the instructor's own Obecny still selected in the row.
  await expect(row).toContainText('Ktoś zmienił status na: Usprawiedliwiony');
  await expect(status).toHaveText('Obecny');
});

test('a refused mark of a child who has left the group is not dropped with the others', async ({ page, phone }) => {
  const { name, row, tapAndSave } = await openList(page, phone);
  const rows = page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
  const leaver = rows.filter({ hasText: 'Nie oznaczono' }).nth(1);
  // The name is read before the tap because leaver is looked up anew at each use. Once marked, the
  // child no longer matches "Nie oznaczono", and nth(1) would point to somebody else. The later
  // steps go by name for that reason.
  const left = String(await leaver.locator('b').textContent());
  await phone.connect(false);
  await leaver.getByRole('button', { name: /^Status:/ }).tap();
  await rows.getByRole('button', { name: `Więcej opcji: ${left}` }).tap();
  await page.getByRole('button', { name: 'Dodaj notatkę' }).tap();
  await page.getByLabel('Notatka do obecności').pressSequentially('Uderzył się');
  await page.getByRole('button', { name: 'Gotowe' }).tap();
  await tapAndSave();
  await expect(row).toContainText('Czeka na synchronizację');

  const refusal = { status: 409, json: { message: 'Ta osoba nie jest zapisana na te zajęcia.' } };
  // Refuses one sending and then steps aside, so the save further down reaches the real server.
  await page.route('**/api/v1/attendance', (route) => route.fulfill(refusal), { times: 1 });
  const data: BootstrapData = await phone.ask('/bootstrap');
  const { id } = data.participants?.find((one) => one.name === left) ?? {};
  // Takes the child out of the class in the data that the page will load, while the participant
  // stays known. The row disappears, but the name can still be told.
  const enrollments = data.enrollments?.filter(({ participant_id }) => participant_id !== id);
  await page.route('**/api/v1/bootstrap', (route) => route.fulfill({ json: { ...data, enrollments } }));
  await phone.connect(true);
  const told = page.getByRole('main').getByText(`${left}: Obecny`);
  // With no row left to carry the mark, the screen must spell out the reason, the name, the status
  // and the note, so that the instructor can still act on them.
  await expect(told).toContainText(`Ta osoba nie jest zapisana na te zajęcia. ${left}: Obecny · Uderzył się`);
  await expect(row).toContainText('Niezapisane');
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  await expect(page.getByText(/^Zapisano obecność/)).toBeVisible();
  // After the child who is still enrolled has been saved, the message may speak of the one who
  // left and of nobody else.
  await expect(told).not.toContainText(name);
  await page.getByRole('button', { name: 'Odrzuć zmiany' }).tap();
  // Giving up a mark that can no longer be saved has to be confirmed in a dialog. After that the
  // queue on the phone must be empty.
  await page.getByRole('dialog').getByRole('button', { name: 'Odrzuć zmiany' }).tap();
  await expect.poll(() => phone.secure.get('orva_attendance_queue')).toEqual([]);
});

test('a refused mark does not come back over a newer one that equals what the office has saved', async ({
  page,
  phone,
}) => {
  const { name, row, status, tapAndSave } = await openList(page, phone);
  await phone.connect(false);
  await tapAndSave();
  await expect(row).toContainText('Czeka na synchronizację');
  const { participants }: BootstrapData = await phone.ask('/bootstrap');
  const participant_id = participants?.find((one) => one.name === name)?.id;
  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  // The office saves "absent" while "present" waits on the phone, so the waiting mark is bound to
  // be out of date when it is sent.
  await phone.ask('/attendance', { occurrence_id, items: [{ participant_id, status: 'absent', note: '' }] });

  // The order matters from here on: the old mark is sent and held, the office's "absent" is
  // loaded, the instructor taps, and then the held write is let go.
  const release = await holdWrites(page, '/attendance');
  const sending = page.waitForRequest('**/api/v1/attendance');
  await phone.connect(true);
  await sending;
  const loaded = page.waitForResponse('**/api/v1/bootstrap');
  await phone.raise('App', 'resume');
  // Waits for the whole body and not just the headers, so that the tap below meets the newly
  // loaded data.
  await (await loaded).finished();
  // Turns Obecny into Nieobecny, which equals what the office has saved. There is then no
  // difference left to protect the row, and the late answer to the old mark must not bring Obecny
  // back.
  await status.tap();
  await expect(status).toHaveText('Nieobecny');
  release();
  await expect(row).not.toContainText('Czeka na synchronizację');
  // The expectation below would pass at once, before a late change could show. The pause gives a
  // wrong return of Obecny time to appear.
  await page.waitForTimeout(500);
  await expect(status).toHaveText('Nieobecny');
});

/**
 * Looks the child up on the server. The cast hides that an unknown name gives undefined, so pass a
 * name taken from the list on screen.
 */
async function childNamed(phone: PhoneInBrowser, name: string) {
  const { participants }: BootstrapData = await phone.ask('/bootstrap');
  return participants?.find((one) => one.name === name) as Participant;
}

/** Scans a child whom the server has marked already. */
async function scanMarked(page: Page, participant: Participant, status: AttendanceStatus) {
  // The scan is answered here and does not reach the server, so it changes nothing there. The
  // status passed in should match what the server holds, or the test shows a state that cannot
  // occur.
  const answer = { participant, status, already: true };
  await page.route('**/api/v1/checkin/scan', (route) => route.fulfill({ json: answer }));
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).tap();
  // The dialog may offer a button that leads to manual entry or show the field straight away.
  // Whichever is found first is tapped, and the field can be filled in both cases.
  await page.getByRole('button', { name: 'Wpisz kod ręcznie' }).or(page.getByLabel('Kod z aplikacji')).first().tap();
  await page.getByLabel('Kod z aplikacji uczestnika').fill('1234 5678');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('region', { name: 'Potwierdzeni w tej sesji' })).toContainText(participant.name);
  await page.getByRole('button', { name: 'Zamknij' }).last().tap();
}

/** The instructor's running class, with the row of a child who is not marked yet. */
async function openList(page: Page, phone: PhoneInBrowser) {
  await phone.signIn('instructor');
  await page.goto('/panel/obecnosci');
  const rows = page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
  // Kept as plain text, since the child stops matching "Nie oznaczono" with the first tap. The row
  // is found by this name from then on.
  const name = String(await rows.filter({ hasText: 'Nie oznaczono' }).first().locator('b').textContent());
  const occurrence = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  const row = rows.filter({ hasText: name });
  const status = row.getByRole('button', { name: /^Status:/ });
  const tapAndSave = async () => {
    await status.tap();
    await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  };
  // Asks the server anew at each call and gives undefined as long as no mark exists for this child
  // in this class. That is why callers can poll it until the first save has arrived.
  const onServer = async () => {
    const { attendance, participants }: BootstrapData = await phone.ask('/bootstrap');
    const id = participants?.find((one) => one.name === name)?.id;
    return attendance?.find((mark) => mark.occurrence_id === occurrence && mark.participant_id === id)?.status;
  };
  return { name, row, status, tapAndSave, onServer };
}

// Makes four tests out of two places for the cut and two things that happen in between.
for (const cut of ['before the server', 'before the answer']) {
  for (const between of ['nothing', 'a restart']) {
    test(`a correction stands after a save that was cut ${cut}, with ${between} between`, async ({ page, phone }) => {
      const { row, status, tapAndSave, onServer } = await openList(page, phone);
      await page.route('**/api/v1/attendance', async (route) => {
        // Passes the same body on to the server before the request is aborted. The server then has
        // the mark while the phone must think it failed, so the correction builds on a state that
        // the phone has not been told of. A repeated sending may be refused, which does not matter
        // here.
        if (cut === 'before the answer') await phone.ask('/attendance', route.request().postDataJSON()).catch(() => {});
        // The phone may be sending once more at the moment when the line comes back.
        await route.abort().catch(() => {});
      });
      await tapAndSave();
      await expect(row).toContainText('Czeka na synchronizację');
      if (between === 'a restart') {
        await page.reload();
        await expect(row).toContainText('Czeka na synchronizację');
      }
      await page.unroute('**/api/v1/attendance');

      // Moves the kept Obecny on to Nieobecny. It must be saved without a conflict, even where the
      // server has already taken the first mark.
      await tapAndSave();
      await expect(page.getByText(/^Zapisano obecność:/)).toBeVisible();
      await expect(status).toHaveText('Nieobecny');
      await expect(row).not.toContainText(/Czeka|Niezapisane/);
      expect(await onServer()).toBe('absent');
      expect(phone.secure.get('orva_attendance_queue')).toEqual([]);
    });
  }
}

for (const reload of ['is cut', 'hangs']) {
  test(`a saved mark stays, and can be corrected, when the reload after it ${reload}`, async ({ page, phone }) => {
    const { status, tapAndSave, onServer } = await openList(page, phone);
    // Returning without answering leaves the request open, which is the hanging case. The abort
    // makes it fail at once.
    await page.route('**/api/v1/bootstrap', (route) => (reload === 'hangs' ? undefined : route.abort()));
    // The second round corrects the first, although no reload has confirmed it: the first tap
    // gives Obecny, the second Nieobecny.
    for (const label of ['Obecny', 'Nieobecny']) {
      await tapAndSave();
      await expect(page.getByText(/^Zapisano obecność:/)).toBeVisible();
      await expect(status).toHaveText(label);
    }
    expect(await onServer()).toBe('absent');
  });
}

test('a save that hangs outlives the app', async ({ page, phone }) => {
  const { name, tapAndSave, onServer } = await openList(page, phone);
  // The handler does nothing, so the save gets neither an answer nor an error.
  await page.route('**/api/v1/attendance', () => {});
  await tapAndSave();
  // The mark must be on the phone while the request is still open. If it were stored after a
  // failure alone, closing the app now would lose it.
  await expect.poll(() => phone.secure.get('orva_attendance_queue')).toHaveLength(1);
  // The hanging route belongs to the old page. The new one shares the browser context but can
  // reach the server, so it is able to send what was kept.
  const next = await page.context().newPage();
  await page.close();
  await next.goto('/panel/obecnosci');
  const row = next.getByRole('listitem').filter({ hasText: name });
  await expect(row.getByRole('button', { name: /^Status:/ })).toHaveText('Obecny');
  await expect.poll(onServer).toBe('present');
  await expect(row).not.toContainText(/Czeka|Niezapisane/);
});

test('a class that waits for the server keeps nobody from the next one', async ({ page, phone }) => {
  const { onServer, tapAndSave } = await openList(page, phone);
  // Loading hangs from here on, so the class just saved goes on waiting for fresh data while
  // another one is opened.
  await page.route('**/api/v1/bootstrap', () => {});
  await tapAndSave();
  await expect.poll(onServer).toBe('present');
  await page
    .getByRole('list', { name: 'Dzisiejsze i ostatnie zajęcia' })
    .getByRole('button', { pressed: false })
    .first()
    .tap();
  const status = page.getByRole('button', { name: /^Status:/ }).first();
  // The first child of the other class may have a status already, so the test compares with what
  // was there instead of expecting a certain label.
  const before = await status.textContent();
  const saved = page.waitForResponse('**/api/v1/attendance');
  await status.tap();
  await expect(status).not.toHaveText(String(before));
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  expect((await saved).status()).toBe(200);
});

for (const lost of ['', 'occurrences', 'enrollments']) {
  test(`a refused entry is told and can be given up${lost && `, also without ${lost}`}`, async ({ page, phone }) => {
    const { name, row, tapAndSave } = await openList(page, phone);
    await phone.connect(false);
    await tapAndSave();
    await expect(row).toContainText('Czeka na synchronizację');
    const message = 'Te zajęcia prowadzi inna osoba.';
    await page.route('**/api/v1/attendance', (route) => route.fulfill({ status: 403, json: { message } }));
    if (lost) {
      // Replaces one list of the loaded data by null. Without classes or enrolments there is no
      // row to show the refusal in, so the name and status have to be told in the message instead.
      const json = { ...(await phone.ask('/bootstrap')), [lost]: null };
      await page.route('**/api/v1/bootstrap', (route) => route.fulfill({ json }));
    }
    await phone.connect(true);

    const screen = page.getByRole('main');
    await expect(screen.getByText(message)).toBeVisible();
    // A refused mark is neither saved nor about to be sent, so neither promise may remain on the
    // screen.
    await expect(screen.getByText(/Zapisano bezpiecznie|Czeka na synchronizację/)).toHaveCount(0);
    if (lost) await expect(screen.getByText(`${name}: Obecny`)).toBeVisible();
    else await expect(row).toContainText('Niezapisane');
    await expectAccessible(page);
    await screen.getByRole('button', { name: 'Odrzuć zmiany' }).tap();
    // When the list is incomplete, giving up asks for confirmation first. With the row in sight,
    // one tap is enough.
    if (lost) await page.getByRole('dialog').getByRole('button', { name: 'Odrzuć zmiany' }).tap();
    await expect(screen.getByText(message)).toBeHidden();
    await expect.poll(() => phone.secure.get('orva_attendance_queue')).toEqual([]);
  });
}

test('the list begins with three children in sight', async ({ page, phone }) => {
  // In some classes absences were reported, and the note about them takes the room of a child.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    // Passes the real answer on with the reported absences emptied, so the measured height does
    // not depend on which class is running.
    await route.fulfill({ response, json: { ...(await response.json()), absences: [] } });
  });
  await openList(page, phone);
  const third = await page
    .getByRole('button', { name: /^Status:/ })
    .nth(2)
    .boundingBox();
  const bar = await page.getByRole('region', { name: 'Zapisywanie obecności' }).boundingBox();
  // The lower edge of the third status button may touch the upper edge of the save bar but not go
  // below it. With the button at 500 and 48 high, the bar has to start at 548 or further down.
  expect(third!.y + third!.height).toBeLessThanOrEqual(bar!.y);
});
