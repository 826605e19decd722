/*
 * Drives the message centre in a real browser, often with two people signed in at once, so that
 * what one writes has to reach the other through live events. The tests cover sending, drafts,
 * read receipts, private replies, archiving, pasting, group messages and the phone layout. Many of
 * them hold, refuse or reorder requests to show that a reply is neither lost nor doubled when the
 * line is slow. In those the order counts: the hold is set before the key press that sends, and
 * released after the page has been brought into the state under test.
 */
import type { Page } from '@playwright/test';
import type { BootstrapData } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, delayEffects, holdReads, holdWrites } from '../support/trouble';

const photo = 'public/assets/photos/sport-480.webp';
const row = (page: Page, subject: string) =>
  page.getByRole('list', { name: 'Rozmowy' }).getByRole('button', { name: subject });
const log = (page: Page) => page.getByRole('list', { name: 'Wiadomości w rozmowie' });
const field = (page: Page) => page.getByLabel('Treść odpowiedzi');
const toast = (page: Page) => page.locator('.toast span');

/** Opens the message centre and waits until its live events flow. */
async function enter(page: Page) {
  // The wait has to begin before the navigation; a stream that answered earlier would be missed
  // and the test would hang.
  const stream = page.waitForResponse('**/api/v1/events*');
  await page.goto('/panel/wiadomosci');
  await stream;
}

/** Writes in the name of the person who is signed in on a page, without its screens. */
async function write({ request }: Page, method: string, path: string, data?: object) {
  // The token belongs to the session of the person whose page is passed in, so it is fetched for
  // each write.
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const answer = await request.fetch(`/api/v1${path}`, { method, data, headers: { 'X-CSRF-Token': csrf } });
  expect(answer.ok()).toBe(true);
}

test('a parent and an instructor write to each other with a photograph and see each other type', async ({
  page: parent,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  await parent.setViewportSize(screens.phone);
  const instructor = await secondPerson('instructor');
  // Both streams must be open before anybody writes, because the later steps expect messages and
  // typing notices to arrive without a reload.
  await Promise.all([enter(parent), enter(instructor)]);

  await parent.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = parent.getByRole('dialog', { name: 'Nowa wiadomość' });
  await dialog.getByLabel('Odbiorca').selectOption('Natalia Śliwińska · Prowadzący');
  await expect(dialog.getByRole('tablist')).toHaveCount(0);
  await dialog.getByLabel('Temat').fill('Zgubiona piłka');
  await dialog.getByRole('button', { name: 'Wyślij wiadomość' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Uzupełnij odbiorcę, temat i treść wiadomości.');
  // A photograph makes up for the missing text: the form was just refused with an empty body, and
  // with the file it goes out though the body is still empty.
  await dialog.locator('[type=file]').setInputFiles(photo);
  await expect(dialog.getByRole('listitem')).toContainText('KB');
  await expectAccessible(parent);
  await dialog.getByRole('button', { name: 'Wyślij wiadomość' }).click();
  await expect(log(parent)).toContainText('Wysłane');

  await expect(row(instructor, 'Zgubiona piłka')).toContainText('Nieprzeczytane: 1');
  await row(instructor, 'Zgubiona piłka').click();
  // It is the instructor opening the conversation that turns "Wysłane" into "Przeczytane" on the
  // parent's screen.
  await expect(log(parent)).toContainText('Przeczytane');
  await instructor.getByRole('button', { name: 'Powiększ zdjęcie sport-480.webp' }).click();
  // A picture that failed to load has a natural width of 0, so 480 proves that the file itself
  // arrived.
  await expect(instructor.getByRole('img', { name: 'sport-480.webp' })).toHaveJSProperty('naturalWidth', 480);
  await instructor.keyboard.press('Escape');

  await field(instructor).fill('Znalazła się, czeka w recepcji.');
  await expect(parent.getByRole('form')).toContainText('Natalia Śliwińska pisze…');
  await field(instructor).press('Control+Enter');
  await expect(log(parent).getByText('Znalazła się')).toHaveAttribute('translate', 'no');
  await expect(parent.getByRole('form')).not.toContainText('pisze…');
  await expect(field(instructor)).toBeFocused();

  await field(parent).fill('Dziękuję!');
  await expect(row(instructor, 'Zgubiona piłka')).toContainText('Agata Wójcicka pisze…');
  await parent.getByRole('button', { name: 'Wyślij odpowiedź' }).dblclick();
  await expect(log(instructor)).toContainText('Dziękuję!');
  // Three messages in all: the photograph, the instructor's answer and one "Dziękuję!". The double
  // click on the send button must not add a fourth.
  await expect(log(parent).getByRole('listitem')).toHaveCount(3);
  await Promise.all([expectAccessible(instructor), expectAccessible(parent)]);

  await parent.getByRole('button', { name: 'Wróć do listy rozmów' }).click();
  await expect(row(parent, 'Zgubiona piłka')).toContainText('Ty: Dziękuję!');
  await expect(parent).toHaveURL(/wiadomosci$/);
});

test('a refused reply keeps its text and file, and leaving during the next try deletes nothing', async ({
  page,
  signIn,
}) => {
  await signIn('instructor');
  const deleted: string[] = [];
  // Collects every DELETE from the start, so that an attachment thrown away at any point of the
  // test shows up in the final check.
  page.on('request', (request) => request.method() === 'DELETE' && deleted.push(request.url()));
  await enter(page);
  await row(page, 'Klucze do hali').click();
  await page.locator('[type=file]').setInputFiles(photo);
  await expect(page.getByRole('form')).toContainText('KB');
  await field(page).fill('Ten klucz nie pasuje.');
  // The open conversation is named in the address by the parameter "watek"; its id aims the
  // refusal at this one conversation.
  const id = new URL(page.url()).searchParams.get('watek');
  await arrange(page, { path: `/message-center/${id}/reply`, status: 422, message: 'Chwila przerwy.' });
  await field(page).press('Control+Enter');
  await expect(page.getByRole('form').getByRole('alert')).toHaveText('Chwila przerwy.');

  const release = await holdWrites(page, '/message-center/*/reply');
  await field(page).press('Control+Enter');
  await row(page, 'Ignacy').click();
  // The empty field shows that the other conversation is open and has not inherited the draft.
  // Only then is the held reply let go.
  await expect(field(page)).toHaveValue('');
  release();
  await expect(toast(page)).toContainText('Odpowiedź wysłana.');
  await expect(row(page, 'Klucze do hali')).toContainText('Ty: Ten klucz nie pasuje.');
  await row(page, 'Klucze do hali').click();
  await expect(page.getByRole('button', { name: /^Powiększ zdjęcie/ })).toBeEnabled();
  expect(deleted).toEqual([]);
});

test('a reply that fails after its conversation was left is not passed over in silence', async ({ page, signIn }) => {
  await delayEffects(page);
  await signIn('instructor');
  await page.setViewportSize(screens.phone);
  await enter(page);
  await row(page, 'Klucze do hali').click();
  await field(page).click();
  // Typed key by key with pauses, so the page can redraw between letters; the check that follows
  // would notice a lost one.
  await page.keyboard.type('Będę o piątej.', { delay: 50 });
  await expect(field(page)).toHaveValue('Będę o piątej.');
  const id = new URL(page.url()).searchParams.get('watek');
  await arrange(page, { path: `/message-center/${id}/reply`, status: 422, message: 'Chwila przerwy.' });
  const release = await holdWrites(page, '/message-center/*/reply');
  await field(page).press('Control+Enter');
  await page.getByRole('button', { name: 'Wróć do listy rozmów' }).click();
  // The conversation must be gone from the screen before the reply is let go and refused, or the
  // error could still be shown in its form instead of the toast.
  await expect(field(page)).toHaveCount(0);
  release();
  await expect(toast(page)).toHaveText(/Wyślij odpowiedź: Chwila przerwy\.$/);
  await expect(toast(page)).toBeInViewport();
});

test('a reply stands in its conversation as soon as it is sent, however slow the line is', async ({ page, signIn }) => {
  await signIn('instructor');
  await enter(page);
  await row(page, 'Klucze do hali').click();
  await expect(field(page)).toBeVisible();
  // With reads of the conversation held back, the reply and its photograph can appear only from
  // what the page already knows or gets as the answer to sending.
  const release = await holdReads(page, '/message-center/*');
  await page.locator('[type=file]').setInputFiles(photo);
  await expect(page.getByRole('form')).toContainText('KB');
  await field(page).fill('Będę o piątej.');
  await field(page).press('Control+Enter');
  const sent = log(page).getByRole('listitem').filter({ hasText: 'Będę o piątej.' });
  await expect(sent).toContainText('Wysłane');
  await expect(sent.getByRole('button', { name: /^Powiększ zdjęcie/ })).toBeEnabled();
  // Set up before the release so the answer cannot slip by. The pattern allows no question mark,
  // which keeps out addresses with a query.
  const loaded = page.waitForResponse(/message-center\/[^?]+$/);
  release();
  await loaded;
  // The loaded conversation now contains the reply as well, and it must replace the copy already
  // drawn instead of joining it.
  await expect(sent).toHaveCount(1);
});

test('a reply stands there once, also when its live event overtakes the answer', async ({ page, signIn }) => {
  await signIn('instructor');
  await enter(page);
  await row(page, 'Klucze do hali').click();
  const sent = log(page).getByRole('listitem').filter({ hasText: 'Będę o piątej.' });
  // The reply reaches the server at once, but its answer is kept from the page until the live
  // event has drawn the message. Reads are then held, so that no fresh copy of the conversation
  // can tidy away a double.
  await page.route('**/message-center/*/reply', async (route) => {
    const response = await route.fetch();
    await expect(sent).toHaveCount(1);
    await holdReads(page, '/message-center/*');
    await route.fulfill({ response });
  });
  await field(page).fill('Będę o piątej.');
  await field(page).press('Control+Enter');
  await expect(field(page)).toHaveValue('');
  // Counted once, without retrying: a waiting check would also pass if a second copy appeared and
  // vanished a moment later.
  expect(await sent.allTextContents()).toHaveLength(1);
});

test('a reply that is under way is found there, and can be sent once only', async ({ page, signIn }) => {
  await signIn('instructor');
  await enter(page);
  await row(page, 'Klucze do hali').click();
  await field(page).fill('Będę o piątej.');
  const release = await holdWrites(page, '/message-center/*/reply');
  await field(page).press('Control+Enter');
  await row(page, 'Ignacy').click();
  await row(page, 'Klucze do hali').click();
  // Coming back while the reply is under way shows its text again, but locked, so it cannot be
  // changed or sent a second time.
  await expect(field(page)).toHaveValue('Będę o piątej.');
  await expect(field(page)).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Wysyłanie…' })).toBeDisabled();
  release();
  await expect(field(page)).toHaveValue('');
  // A new text is begun right after the field was emptied. The last check makes sure that the late
  // end of the first reply does not wipe it out.
  await field(page).fill('Wezmę też piłki.');
  await expect(log(page).getByText('Będę o piątej.')).toHaveCount(1);
  await expect(field(page)).toHaveValue('Wezmę też piłki.');
});

test('a private reply whose addressee is gone goes to nobody until the writer chooses again', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  const to = page.getByLabel('Do:');
  await to.selectOption('Prywatnie · Agata Wójcicka (Rodzic / uczestnik)');
  await field(page).fill('Zuzia zapomniała inhalatora.');
  // Listens to this page alone; the owner's reply below goes out from another session and is not
  // collected.
  const sent: string[] = [];
  page.on('request', (request) => request.url().endsWith('/reply') && sent.push(request.postData() ?? ''));

  const { id } = await (await page.request.get('/api/v1/me')).json();
  // The parent blocks the instructor, whose id was read above, and so stops being a possible
  // addressee while the private text is still unsent.
  await write(await secondPerson('parent'), 'PUT', `/community-safety/blocks/${id}`);
  const thread = new URL(page.url()).searchParams.get('watek');
  await write(await secondPerson('owner'), 'POST', `/message-center/${thread}/reply`, { body: 'Do zobaczenia!' });
  // The owner's message serves as a signal that the page has taken in news from the server; after
  // it the addressee must be empty, not switched to the whole group.
  await expect(log(page)).toContainText('Do zobaczenia!');
  await expect(to).toHaveValue('');
  await expect(page.getByRole('form').getByRole('alert')).toContainText('Wybrany adresat nie jest już dostępny.');
  await field(page).press('Control+Enter');
  await expect(to).toBeFocused();
  await expectAccessible(page);

  await to.selectOption('Prywatnie · Joanna Świątek (Właściciel)');
  await expect(field(page)).toHaveValue('Zuzia zapomniała inhalatora.');
  await field(page).press('Control+Enter');
  await expect(log(page).getByRole('listitem').last()).toContainText('Prywatnie do:');
  // Exactly one reply left the page, and it names a recipient. The attempt without an addressee
  // only moved the focus to the choice.
  expect(sent).toEqual([expect.stringContaining('recipient_id')]);
});

test('whom a reply is meant for waits with it for its writer, who is asked again where nothing was written', async ({
  page,
  signIn,
}) => {
  await signIn('instructor');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  const to = page.getByLabel('Do:');
  const proposed = await to.inputValue();
  // Leaves by a link inside the app and returns with the back button, waiting in between until the
  // field is gone, so the conversation is really drawn anew.
  const lookElsewhere = async () => {
    await page.getByRole('link', { name: 'Kalendarz' }).first().click();
    await expect(field(page)).toBeHidden();
    await page.goBack();
  };
  await to.selectOption('Prywatnie · Agata Wójcicka (Rodzic / uczestnik)');
  const agata = await to.inputValue();
  await field(page).fill('Zuzia zapomniała inhalatora.');
  await lookElsewhere();
  await expect(field(page)).toHaveValue('Zuzia zapomniała inhalatora.');
  await expect(to).toHaveValue(agata);
  // Clearing the text does not touch the choice while the conversation stays open. After leaving
  // with nothing written, the private addressee is dropped and must be chosen again.
  await field(page).fill('');
  await expect(to).toHaveValue(agata);
  await lookElsewhere();
  await expect(to).toHaveValue('');
  // The addressee proposed at first is treated differently from a private one: once chosen, it
  // survives leaving even without a text.
  await to.selectOption(proposed);
  await lookElsewhere();
  await expect(to).toHaveValue(proposed);
  await to.selectOption(agata);
  await field(page).fill('Zuzia zapomniała inhalatora.');
  await field(page).press('Control+Enter');
  await expect(log(page).getByRole('listitem').last()).toContainText('Prywatnie do:');
  // Sending keeps the private addressee for a next reply, until the conversation is left with an
  // empty field.
  await expect(to).toHaveValue(agata);
  await lookElsewhere();
  await expect(to).toHaveValue('');
});

test('archiving closes only the archived conversation, which can be restored', async ({ page, signIn }) => {
  await signIn('owner');
  await enter(page);
  // The archiving is held while another conversation is opened, so its answer arrives when the
  // archived one is no longer on screen and must not close the one that is.
  const release = await holdWrites(page, '/message-center/*/archive');
  await row(page, 'Zestawy na robotykę').click();
  await page.getByRole('button', { name: 'Archiwizuj rozmowę' }).click();
  await row(page, 'Pokaz półroczny').click();
  release();
  await expect(row(page, 'Zestawy na robotykę')).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Taniec współczesny' })).toBeVisible();
  await page.getByRole('button', { name: 'Archiwizuj rozmowę' }).click();
  // Here the archived conversation is the open one, so the pane returns to its invitation to
  // choose.
  await expect(page.getByText('Wybierz rozmowę')).toBeVisible();

  await page.getByRole('tab', { name: 'Archiwum' }).click();
  await row(page, 'Zestawy na robotykę').click();
  await page.getByRole('button', { name: 'Przywróć z archiwum' }).click();
  await expect(row(page, 'Zestawy na robotykę')).toBeHidden();
  // Restoring takes the row out of the archive list but leaves the conversation open, now with the
  // button to archive it again.
  await expect(page.getByRole('button', { name: 'Archiwizuj rozmowę' })).toBeVisible();
});

test('cells copied from a spreadsheet are pasted as text, a picture as a file', async ({ page, context, signIn }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn('parent');
  await page.goto('/panel/wiadomosci');
  await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = page.getByRole('dialog', { name: 'Nowa wiadomość' });
  const letter = dialog.getByRole('textbox', { name: 'Wiadomość' });
  // Puts a small picture on the clipboard, together with the text if one is given, as a
  // spreadsheet does with copied cells, and pastes it into the message.
  const paste = async (text?: string) => {
    await page.evaluate(async (text) => {
      const canvas = new OffscreenCanvas(8, 8);
      // Nothing is drawn; the canvas needs a context before it can be turned into a file.
      canvas.getContext('2d');
      const picture = { 'image/png': await canvas.convertToBlob() };
      await navigator.clipboard.write([new ClipboardItem(text ? { ...picture, 'text/plain': text } : picture)]);
    }, text);
    await letter.press('ControlOrMeta+V');
  };
  await paste('Ala 12');
  await expect(letter).toHaveValue('Ala 12');
  await paste();
  // The check accepts a single list item, so it also shows that the first paste attached no
  // picture beside its text.
  await expect(dialog.getByRole('listitem')).toHaveText(/image\.png/);
  await expect(letter).toHaveValue('Ala 12');
});

test('a message to a group takes its name, and waits for the other placeholders', async ({ page, signIn }) => {
  await signIn('reception');
  await enter(page);
  await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = page.getByRole('dialog');
  const body = dialog.getByRole('textbox', { name: 'Wiadomość' });
  // The group's name takes the place of {nazwa_zajec}, giving "Ceramika: fartuszki". Nothing can
  // fill {co_takiego}, so the message is refused until the writer replaces it.
  await dialog.getByLabel('Temat').fill('{nazwa_zajec}: fartuszki');
  await body.fill('Prosimy przynieść {co_takiego}.');
  await dialog.getByRole('tab', { name: 'Grupa' }).click();
  await dialog.getByLabel('Grupa', { exact: true }).selectOption('Ceramika');
  await dialog.getByRole('button', { name: 'Wyślij wiadomość' }).click();
  await expect(dialog.getByRole('alert')).toHaveText('Uzupełnij pola z szablonu: co_takiego');
  await body.fill('Prosimy przynieść fartuszki.');
  await dialog.getByRole('button', { name: 'Wyślij wiadomość' }).click();
  await expect(row(page, 'Ceramika: fartuszki')).toHaveAttribute('aria-current', 'true');
  await expect(log(page)).toContainText('Do grupy');
  // Told once: not in the toast as well, which would cover the reply field.
  expect(await page.getByText('Wiadomość wysłana.').allTextContents()).toHaveLength(1);
});

test('whoever writes to a group learns whom that leaves out, and no picture tells where it was taken', async ({
  page,
  signIn,
}) => {
  await signIn('reception');
  // Changes the start data on its way to the page, so it must be set before the page is entered:
  // pottery gets a guest who is making up a class, and the dance group loses its enrolments.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data: BootstrapData = await response.json();
    const groupId = (name: string) => data.groups?.find((group) => group.name.startsWith(name))?.id;
    const [pottery, dance] = [groupId('Ceramika'), groupId('Taniec współczesny')];
    const coming = data.occurrences?.findLast(({ group_id }) => group_id === pottery);
    data.participants?.push({ id: 'guest', version: 1, name: 'Wanda Gościnna' });
    data.attendance?.push({ occurrence_id: coming!.id, participant_id: 'guest', status: 'makeup', version: 1 });
    data.enrollments = data.enrollments?.filter(({ group_id }) => group_id !== dance);
    await route.fulfill({ response, json: data });
  });
  await enter(page);
  await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('tab', { name: 'Grupa' }).click();
  const group = dialog.getByLabel('Grupa', { exact: true });
  await group.selectOption('Taniec współczesny');
  await expect(dialog).toContainText('Nie trafi do żadnej rodziny: grupa nie ma aktywnych uczestników.');
  await group.selectOption('Ceramika');
  await expect(dialog).toContainText('Wiadomość trafi do opiekunów z kontem.');
  await expect(group).toHaveAccessibleDescription('Nie obejmuje odrabiających: Wanda Gościnna');

  // Makes a real JPEG, 60 wide and 40 high. Its bytes come back as a plain array, because binary
  // objects do not pass out of the page as they are.
  const drawn = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(60, 40);
    canvas.getContext('2d');
    const picture = await canvas.convertToBlob({ type: 'image/jpeg' });
    return [...new Uint8Array(await picture.arrayBuffer())];
  });
  // Turned by 90 degrees, as phones write it.
  const exif = '457869660000 4d4d002a00000008 0001 0112000300000001 00060000 00000000'.replaceAll(' ', '');
  const remark = Buffer.concat([Buffer.from(exif, 'hex'), Buffer.from('at home: 52.2297 N')]);
  // The last number is the length of the segment, which counts its own two bytes. It is written in
  // one byte after a fixed 0, so the remark may not exceed 253 bytes.
  const start = Buffer.from([0xff, 0xd8, 0xff, 0xe1, 0, remark.length + 2]);
  // The first two bytes of the drawn file are its start marker; they are cut off because the new
  // beginning brings its own.
  const buffer = Buffer.concat([start, remark, Buffer.from(drawn.slice(2))]);
  const consent = page.getByText('Na zdjęcie dziecka potrzebna jest zgoda opiekuna.');
  await expect(consent).toBeHidden();
  await dialog.locator('[type=file]').setInputFiles({ name: 'piec.jpg', mimeType: 'image/jpeg', buffer });
  await expect(consent).toBeVisible();
  await dialog.getByLabel('Temat').fill('Dziś w hali');
  await expect(dialog.getByRole('listitem')).toContainText('KB');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Wyślij wiadomość' }).click();

  const sent = log(page).getByRole('button', { name: 'Powiększ zdjęcie piec.jpg' }).locator('img');
  // Drawn 40 high, the picture must show 60: the turn survives although the rest of the remark is
  // removed.
  await expect(sent).toHaveJSProperty('naturalHeight', 60);
  const thread = new URL(page.url()).searchParams.get('watek');
  const { items } = await (await page.request.get(`/api/v1/message-center/${thread}`)).json();
  const content = await (await page.request.get(items[0].attachments[0].url)).body();
  // The stored file no longer contains the place, yet its last 200 bytes are those of the drawing,
  // so the picture data there were not compressed anew.
  expect([content.includes('at home'), content.includes(Buffer.from(drawn.slice(-200)))]).toEqual([false, true]);

  await expect(page.getByRole('form')).toContainText('Nie obejmuje odrabiających: Wanda Gościnna');
  await page.locator('[type=file]').setInputFiles({ name: 'piec.jpg', mimeType: 'image/jpeg', buffer });
  await expect(consent).toBeVisible();
});

test('Enter in the subject sends a message to nobody, and in its text begins a line', async ({ page, signIn }) => {
  await signIn('reception');
  await enter(page);
  await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('tab', { name: 'Grupa' }).click();
  await dialog.getByLabel('Grupa', { exact: true }).selectOption('Ceramika');
  const body = dialog.getByRole('textbox', { name: 'Wiadomość' });
  await body.pressSequentially('Prosimy przynieść fartuszki.');
  // Waits for the first send from here on. If Enter in the subject sent the message, that request
  // would be caught, and its body would lack the second line.
  const sent = page.waitForRequest('**/message-center/send');
  await dialog.getByLabel('Temat').pressSequentially('Fartuszki\n');
  // Moves the caret to the end, so that the new line follows the text wherever the caret stood
  // before.
  await body.press('ControlOrMeta+End');
  await page.keyboard.type('\nDo jutra');
  await dialog.getByRole('button', { name: 'Wyślij wiadomość' }).press('Enter');
  expect((await sent).postDataJSON().body).toBe('Prosimy przynieść fartuszki.\nDo jutra');
  await expect(row(page, 'Fartuszki')).toHaveAttribute('aria-current', 'true');
});

test('on a phone the composer stands above the keyboard, and news do not pull the reader down', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('owner');
  await page.setViewportSize(screens.phone);
  const instructor = await secondPerson('instructor');
  await Promise.all([enter(page), enter(instructor)]);
  await row(instructor, 'Pokaz półroczny').click();
  await row(page, 'Pokaz półroczny').click();
  await expect(page.getByText('Plan pokazu.pdf', { exact: true })).toBeInViewport();
  await expect(page.getByRole('button', { name: /^Powiększ zdjęcie/ })).toBeEnabled();

  // Scrolls away from the end first. The instructor's message must then be offered by a button
  // instead of moving the page by itself.
  await page.evaluate(() => scrollTo(0, 0));
  await field(instructor).fill('Próba zaczyna się punktualnie.');
  await field(instructor).press('Control+Enter');
  await page.getByRole('button', { name: 'Nowe wiadomości' }).click();
  const newest = log(page).getByText('Próba zaczyna się punktualnie.');
  await expect(newest).toBeInViewport();

  const aboveKeyboard = 520;
  // The test browser has no on-screen keyboard, so the visible height is overridden and a resize
  // event sent, as when a keyboard slides in.
  await page.evaluate((height) => {
    Object.defineProperty(visualViewport, 'height', { value: height });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, aboveKeyboard);
  // Both the field and the newest message must end above 520 pixels. The position is polled, since
  // the page may move them some time after the event.
  for (const shown of [field(page), newest]) {
    await expect
      .poll(() => shown.evaluate((element) => element.getBoundingClientRect().bottom))
      .toBeLessThan(aboveKeyboard);
  }
});
