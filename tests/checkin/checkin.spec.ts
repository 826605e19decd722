/*
 * Drives the attendance screen as an instructor on a phone-sized touch viewport and checks how
 * check-in codes, typed or seen by a camera, meet the marks on the list. Where a genuine code is
 * needed, a second browser context signs in as a parent and its screen supplies the digits or the
 * picture. A competing mark is posted straight to the API with the instructor's own session, past
 * the list that is open in the page. Both helpers read the current page, its origin or its chosen
 * class, so the attendance screen has to be open before they are called.
 */
import type { Page } from '@playwright/test';
import type { AttendanceStatus, BootstrapData } from '../../src/core/records';
import { expect, expectAccessible, screens, test } from '../support/app';
import { holdReads } from '../support/trouble';

test.use({ viewport: screens.phone, hasTouch: true, isMobile: true });

/** A parent at the door, in a browser of her own but in the same sample organization. */
async function showCode(page: Page, child: string) {
  const browser = page.context().browser();
  // A context of its own has its own cookies, so the parent's login cannot replace the
  // instructor's session. The base address lets the relative paths below resolve to the same
  // server.
  const door = await browser!.newContext({ viewport: screens.phone, baseURL: new URL(page.url()).origin });
  // Picking the one cookie by name leaves the instructor's session behind.
  const copy = (await page.context().cookies()).filter(({ name }) => name === 'orva_sample');
  await door.addCookies(copy);
  const login = { email: 'parent@przyklad.test', password: process.env.ORVANO_SAMPLE_PASSWORD ?? 'orvano-przyklad' };
  // A context's requests and pages share one cookie store, so this login also holds for the page
  // opened next, and has to come before it.
  expect((await door.request.post('/api/v1/auth/login', { data: login })).ok()).toBe(true);
  const phone = await door.newPage();
  await phone.goto('/panel');
  // A plain string matches part of an accessible name, so a first name is enough here.
  await phone.getByRole('group', { name: 'Wybierz uczestnika' }).getByRole('button', { name: child }).click();
  await phone.getByRole('button', { name: `Pokaż kod: ${child}` }).click();
  const code = phone.getByRole('img', { name: /^Kod QR obecności/ });
  // Large as it is, it stands wholly on the screen.
  await expect(code).toBeInViewport({ ratio: 1 });
  // The caller has to close the context, and both locators die with it: read the digits or take
  // the picture first.
  return { phone, code, close: () => door.close() };
}

/** Somebody else saves a mark of the open class. */
async function saveElsewhere(page: Page, name: string, mark: { status: AttendanceStatus; note: string }) {
  // The value of the select is the id of the open class, which is what the API wants.
  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  const { participants }: BootstrapData = await (await page.request.get('/api/v1/bootstrap')).json();
  // Unlike in showCode, the name has to match in full.
  const participant_id = participants?.find((one) => one.name === name)?.id;
  // These requests carry the page's cookies, so the mark is saved as the signed-in instructor. The
  // token travels in a header beside it.
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  const data = { occurrence_id, items: [{ participant_id, ...mark }] };
  const answer = await page.request.post('/api/v1/attendance', { data, headers: { 'X-CSRF-Token': csrf } });
  expect(answer.ok()).toBe(true);
}

const news = (page: Page) => page.getByRole('dialog').getByRole('status');

test('a check-in whose answer names nobody is confirmed all the same', async ({ page, signIn }) => {
  await signIn('instructor');
  // With the answer made up, any digits pass. It holds a status and no participant, so the
  // confirmation has to make do with "Obecny".
  await page.route('**/api/v1/checkin/scan', (route) => route.fulfill({ json: { status: 'present', already: false } }));
  await page.goto('/panel/obecnosci');
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).tap();
  // The dialog may offer manual entry behind a button or show the field at once. Either way one
  // tap gets there, and first() keeps the locator strict when both match.
  await page.getByRole('button', { name: 'Wpisz kod ręcznie' }).or(page.getByLabel('Kod z aplikacji')).first().tap();
  await page.getByLabel('Kod z aplikacji uczestnika').fill('1234 5678');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('region', { name: 'Potwierdzeni w tej sesji' })).toContainText('Obecny');
});

test('the next code takes the place of a refused one, from a finger or a reader', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).tap();
  await page.getByRole('button', { name: 'Wpisz kod ręcznie' }).or(page.getByLabel('Kod z aplikacji')).first().tap();
  const field = page.getByLabel('Kod z aplikacji uczestnika');
  await field.tap();
  // Keystrokes go to whatever has the focus and land at the caret, as with a real reader. fill()
  // would replace the old value by itself and prove nothing.
  await page.keyboard.type('1111 1111');
  await page.getByRole('button', { name: 'Potwierdź' }).tap();
  await expect(news(page).getByText('Ten kod jest nieprawidłowy')).toBeVisible();
  await field.tap();
  // A reader ends with Enter, and the field keeps the focus.
  for (const code of ['2222 2222', '3333 3333']) {
    // Had the refused code stayed unselected, the field would now hold "1111 11112222 2222" and
    // the next line would fail.
    await page.keyboard.type(code);
    await expect(field).toHaveValue(code);
    await page.keyboard.press('Enter');
    // Waits until the field takes input again, so that no stroke of the next code is lost while an
    // answer is out.
    await expect(field).toBeEditable();
  }
});

test('a typed code marks the child present, and the list knows before it is loaded again', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  const row = page.getByRole('listitem').filter({ hasText: 'Ignacy Wójcicki' });
  const status = row.getByRole('button', { name: /^Status:/ });
  // Taps step through the statuses, so two of them leave "Nieobecny" on the row, not yet saved.
  for (const label of ['Obecny', 'Nieobecny']) {
    await status.tap();
    await expect(status).toHaveText(label);
  }
  // The list cannot learn of the scan from a reload while these reads are held, so what the row
  // shows later has to come from the scan's own answer.
  await holdReads(page, '/bootstrap');
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).tap();
  const { phone, close } = await showCode(page, 'Ignacy');
  await expectAccessible(phone);
  await page.getByRole('button', { name: 'Wpisz kod ręcznie' }).or(page.getByLabel('Kod z aplikacji')).first().tap();
  const field = page.getByLabel('Kod z aplikacji uczestnika');
  // Measured before the first refusal: a message that pushed the field down would change its y.
  const place = await field.boundingBox();

  await field.fill('1234 5678');
  await field.press('Enter');
  await expect(news(page).getByText('Ten kod jest nieprawidłowy')).toBeVisible();
  // The next code is typed where the last one was.
  expect(await field.boundingBox()).toEqual(place);
  await expectAccessible(page);

  await field.fill(await phone.locator('.checkin-digits b').innerText());
  await field.press('Enter');
  await expect(news(page).getByText('Ignacy Wójcicki — obecność potwierdzona')).toBeVisible();
  // An accepted code is cleared away, ready for the next child.
  await expect(field).toHaveValue('');
  await close();

  await page.getByRole('button', { name: 'Zamknij' }).last().tap();
  // The child was missed before it came: the scan is the later word.
  await expect(status).toHaveText('Obecny');
  // The scan has replaced the unsaved "Nieobecny", so nothing of this row waits to be saved.
  await expect(row).not.toContainText('Niezapisane');
  // One tap leads from "Obecny" to "Nieobecny" again. This save has to succeed with what the scan
  // told the page, as the reads are still held.
  await status.tap();
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  await expect(page.getByText(/^Zapisano obecność/)).toBeVisible();
  await expect(status).toHaveText('Nieobecny');
});

test('a scan does not undo what the desk has saved of the child', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  // Bound to the list of participants, so that the child's name in another list cannot match.
  const children = page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
  const row = children.filter({ hasText: 'Ignacy Wójcicki' });
  const status = row.getByRole('button', { name: /^Status:/ });
  await status.tap();
  await expect(status).toHaveText('Obecny');

  // The row now holds an unsaved "Obecny" while the server has "late", and the page has not been
  // told.
  await saveElsewhere(page, 'Ignacy Wójcicki', { status: 'late', note: 'z lekarza' });

  const { phone, close } = await showCode(page, 'Ignacy');
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).tap();
  await page.getByRole('button', { name: 'Wpisz kod ręcznie' }).or(page.getByLabel('Kod z aplikacji')).first().tap();
  // The second scan finds the list loaded anew.
  for (const _ of ['first', 'second']) {
    // The digits are read anew in both rounds, so the code typed is the one on the parent's screen
    // at that moment.
    await page.getByLabel('Kod z aplikacji uczestnika').fill(await phone.locator('.checkin-digits b').innerText());
    await page.keyboard.press('Enter');
    await expect(news(page).getByText('obecność była już zapisana (Spóźniony)')).toBeVisible();
    // The unsaved mark and the saved one still differ, so the warning has to outlive the scan as
    // well as the reload.
    await expect(row).toContainText('Ktoś zmienił status na: Spóźniony');
  }
  await close();
  await page.getByRole('button', { name: 'Zamknij' }).last().tap();
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  // Saving over the desk's mark is held up until somebody has looked at the row.
  await expect(page.getByRole('alert')).toContainText('sprawdź oznaczone wiersze i zapisz ponownie');
  await expect(row).toContainText('Ktoś zmienił status na: Spóźniony');
});

test("a scan does not hide the desk's note, which one's own would replace", async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  const row = page.getByRole('listitem').filter({ hasText: 'Ignacy Wójcicki' });
  await row.getByRole('button', { name: /^Więcej opcji/ }).tap();
  await page.getByRole('button', { name: /^Nieobecny/ }).tap();
  await page.getByRole('button', { name: 'Dodaj notatkę' }).tap();
  await page.getByLabel('Notatka do obecności').pressSequentially('Mama dzwoniła, spóźni się');
  await page.keyboard.press('Escape');
  // Both sides now have a status and a note for the same child, and they differ in both.
  await saveElsewhere(page, 'Ignacy Wójcicki', { status: 'excused', note: 'Babcia odbierze o 16' });
  const save = page.getByRole('button', { name: 'Zapisz obecność' });
  // This save meets the desk's mark, and the refresh offered then brings the desk's note into the
  // row.
  await save.tap();
  await page.getByRole('button', { name: 'Odśwież dane' }).tap();
  await expect(row).toContainText('Notatka: Babcia odbierze o 16');

  const { phone, close } = await showCode(page, 'Ignacy');
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).tap();
  await page.getByRole('button', { name: 'Wpisz kod ręcznie' }).or(page.getByLabel('Kod z aplikacji')).first().tap();
  await page.getByLabel('Kod z aplikacji uczestnika').fill(await phone.locator('.checkin-digits b').innerText());
  await page.keyboard.press('Enter');
  // An excused child who turns up becomes present, whereas "late" in the test above was left as it
  // stood.
  await expect(news(page).getByText('zmieniono z „Usprawiedliwiony” na „Obecny”')).toBeVisible();
  await close();
  await page.getByRole('button', { name: 'Zamknij' }).last().tap();
  // The scan changes the saved status and not the note, so the warning has to name both: saving
  // the row would put the instructor's note in place of the desk's.
  await expect(row).toContainText('Ktoś zmienił status na: Obecny · Notatka: Babcia odbierze o 16');
  await save.tap();
  await expect(page.getByRole('alert')).toContainText('sprawdź oznaczone wiersze i zapisz ponownie');
});

test('the camera reads the code from the parent’s screen, once', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  const { code, close } = await showCode(page, 'Ignacy');
  const picture = (await code.screenshot()).toString('base64');
  // Has to follow the navigation, which would discard the replaced camera, and precede the tap
  // that opens the scanner. evaluate() waits until the picture is decoded.
  await page.evaluate(holdBeforeCamera, picture);
  const scans: string[] = [];
  // Listens before the scanner opens, so the first request is counted too.
  page.on('request', (request) => {
    if (request.url().endsWith('/checkin/scan')) scans.push(request.url());
  });
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).tap();
  await expect(news(page).getByText('Ignacy Wójcicki — obecność potwierdzona')).toBeVisible();
  // The code stays before the camera for another second, some 20 frames, and none of them may send
  // it again.
  await page.waitForTimeout(1000);
  expect(scans).toHaveLength(1);
  await close();
});

/** Gives the page a camera that sees this picture. */
async function holdBeforeCamera(picture: string) {
  // Runs inside the page, where nothing of this module exists, so the picture comes in as an
  // argument.
  const image = new Image();
  image.src = `data:image/png;base64,${picture}`;
  // An image that is not yet decoded would leave the scene grey.
  await image.decode();
  const scene = document.createElement('canvas');
  scene.width = 1280;
  scene.height = 720;
  const context = scene.getContext('2d') as CanvasRenderingContext2D;
  // A captured canvas yields frames when it is painted, so it is redrawn every 50 ms, which
  // matches the 20 frames per second below.
  setInterval(() => {
    context.fillStyle = '#888';
    context.fillRect(0, 0, 1280, 720);
    // Centres the code: (1280 - 500) / 2 = 390 and (720 - 500) / 2 = 110. The grey around it
    // serves as a margin.
    context.drawImage(image, 390, 110, 500, 500);
  }, 50);
  // mediaDevices is a getter without a setter, so plain assignment would not replace it. The
  // constraints a caller passes are ignored.
  Object.defineProperty(navigator, 'mediaDevices', { value: { getUserMedia: async () => scene.captureStream(20) } });
}
