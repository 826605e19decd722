/*
 * Bundles the kit's test page in memory, serves it to the browser by intercepting requests, and
 * checks how its components handle focus, keys, pointer, forms and failures. The build step fills
 * a shared map of files and the entry path, and openStage reads both, so the build has to come
 * first. The query and hash given to openStage travel to the page, where the hash picks the scene.
 * Routes that a test adds after openStage are asked before its catch-all, which is how single
 * endpoints get their own answers.
 */
import type { Page } from '@playwright/test';
import preact from '@preact/preset-vite';
import { build, type Rollup } from 'vite';
import { expect, expectAccessible, screens, test } from '../support/app';

// In one worker, so that the page is built once.
test.describe.configure({ mode: 'default' });

/**
 * Keys are URL paths with a leading slash, so the pathname of a request finds its file directly.
 * Values are text for chunks, and text or bytes for assets.
 */
const files = new Map<string, string | Uint8Array>();
let entry = '';

// Runs once per worker. Playwright starts a new worker after a failed test, so the build is then
// repeated and the map filled afresh.
test.beforeAll(async () => {
  // The input is a script, not an HTML page, so openStage has to write the HTML itself. With write
  // off the result exists only in memory, and an inline limit of 0 keeps assets as separate files
  // that go through the map. The cast holds for a single output without watch mode; otherwise Vite
  // returns an array or a watcher.
  const { output } = (await build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    plugins: [preact({ prefreshEnabled: false, devToolsEnabled: false })],
    build: { write: false, assetsInlineLimit: 0, rollupOptions: { input: 'tests/kit/page.tsx' } },
  })) as Rollup.RollupOutput;
  for (const file of output) {
    files.set(`/${file.fileName}`, file.type === 'chunk' ? file.code : file.source);
    if (file.type === 'chunk' && file.isEntry) entry = `/${file.fileName}`;
  }
});

/**
 * The part is appended to the path, as in "?only=records#kit". Calling this twice in a test needs
 * a different path or query: a change of hash alone would not reload the page, and the scene is
 * chosen only at load.
 */
async function openStage(page: Page, part = '') {
  // Nothing else links the stylesheets, because the HTML is written by hand.
  const styles = [...files.keys()].filter((name) => name.endsWith('.css'));
  const html = `<!doctype html><html lang="pl"><meta name="viewport" content="width=device-width"><title>Kit</title>
    ${styles.map((name) => `<link rel="stylesheet" href="${name}">`).join('')}
    <body><script type="module" src="${entry}"></script></body></html>`;
  // Only the pathname is compared, so a query does not stop the stage or a file from being found.
  await page.route('**/*', (route) => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/stage') return route.fulfill({ contentType: 'text/html', body: html });
    const file = files.get(pathname);
    // Falling back, rather than continuing, still gives handlers registered earlier their turn.
    if (file === undefined) return route.fallback();
    // Browsers refuse a module script without a JavaScript type and, in standards mode, a
    // stylesheet that is not text/css.
    const contentType = pathname.endsWith('.js')
      ? 'text/javascript'
      : pathname.endsWith('.css')
        ? 'text/css'
        : undefined;
    return route.fulfill({ contentType, body: typeof file === 'string' ? file : Buffer.from(file) });
  });
  await page.goto(`/stage${part}`);
}

test('a dialog takes the focus, keeps it and gives it back', async ({ page }) => {
  await openStage(page);
  const opener = page.getByRole('button', { name: 'Open window' });
  await opener.click();
  const dialog = page.getByRole('dialog', { name: 'Window' });
  const field = dialog.getByLabel('Name');
  const closeButton = dialog.getByRole('button', { name: 'Zamknij' });
  await expect(field).toBeFocused();

  // The close button comes before the field in tab order although the focus starts in the field,
  // so one step back reaches it and the next has to wrap to the end.
  await page.keyboard.press('Shift+Tab');
  await expect(closeButton).toBeFocused();
  // The last stop is the chosen radio button: neither its neighbour nor the disabled button takes the focus.
  await page.keyboard.press('Shift+Tab');
  await expect(dialog.getByLabel('One')).toBeFocused();
  // The same wrap in the other direction, from the last stop to the first.
  await page.keyboard.press('Tab');
  await expect(closeButton).toBeFocused();

  await field.fill('Balet');
  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);
  await expect(opener).toBeFocused();
  // The title is built from the text that the closing callback saw, so a callback kept from an
  // earlier render would show an older text here.
  await expect(page).toHaveTitle('closed with "Balet"');
});

test('whoever hears a button or a dialog is told whose it is', async ({ page }) => {
  await openStage(page, '?only=records#kit');
  // The pattern allows any run of non-word characters between name and number, so the separator
  // may change.
  const actions = page.locator('.record-list').getByRole('group', { name: /^Amelia Borkowska\W*NAL\/1102/ });
  await expect(actions.getByRole('button')).toHaveText(['Korekta']);
  await openStage(page, '?only=dialogs#kit');
  await page.getByRole('button', { name: 'Okno z formularzem' }).click();
  await expect(page.getByRole('dialog')).toHaveAccessibleDescription('Oliwia Szczepańska · NAL/2026/0871');
});

test('a press beside the dialog closes it, a drag out of it does not', async ({ page }) => {
  await openStage(page);
  const opener = page.getByRole('button', { name: 'Open window' });
  await opener.click();
  const dialog = page.getByRole('dialog', { name: 'Window' });
  // Hovering places the pointer inside the dialog, so the press that follows starts there and only
  // its release falls outside.
  await dialog.getByRole('heading').hover();
  await page.mouse.down();
  await page.mouse.move(5, 5);
  await page.mouse.up();
  await expect(dialog).toBeVisible();
  // The pointer still rests at 5,5, so this press starts outside. It has no release: the press
  // alone must close the dialog.
  await page.mouse.down();
  await expect(dialog).toHaveCount(0);
  await expect(opener).toBeFocused();
});

test('only the topmost dialog hears the keyboard, and a locked one cannot be left', async ({ page }) => {
  await openStage(page);
  await page.getByRole('button', { name: 'Open window' }).click();
  const below = page.getByRole('dialog', { name: 'Window' });
  const question = page.getByRole('dialog', { name: 'Question' });
  const ask = below.getByRole('button', { name: 'Ask' });
  await ask.click();
  await page.keyboard.press('Shift+Tab');
  await expect(question.getByRole('button', { name: 'Do it' })).toBeFocused();
  // One Escape may close only the question; the window below has to survive it and get the focus
  // back on the button that asked.
  await page.keyboard.press('Escape');
  await expect(question).toHaveCount(0);
  await expect(below).toBeVisible();
  await expect(ask).toBeFocused();

  await ask.click();
  // Submitting sets the busy flag, which the stage never clears, so from here on each way out is
  // tried in turn.
  await question.getByRole('button', { name: 'Do it' }).click();
  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);
  // Force skips the check that the button is enabled, so the click is attempted even on a disabled
  // one.
  await question.getByRole('button', { name: 'Zamknij' }).click({ force: true });
  await expect(question).toBeVisible();
});

test('the page behind a drawer stands still and the chosen text size reaches it', async ({ page }) => {
  await openStage(page);
  await page.getByRole('button', { name: 'Open drawer' }).click();
  const drawer = page.getByRole('dialog', { name: 'Drawer' });
  // The drawer also holds a search field, yet the focus starts on its close button, unlike in the
  // window.
  await expect(drawer.getByRole('button', { name: 'Zamknij' })).toBeFocused();
  // The stage sets a font scale of 1.3 on its main element, and 1.3 × 20px gives 26px.
  await expect(drawer.getByRole('heading')).toHaveCSS('font-size', '26px');
  await expect(page.locator('body')).toHaveCSS('overflow', 'hidden');
  await page.keyboard.press('Escape');
  await expect(drawer).toHaveCount(0);
  await expect(page.locator('body')).not.toHaveCSS('overflow', 'hidden');
});

test('sending a form covers its password again', async ({ page }) => {
  await openStage(page);
  const password = page.getByLabel('Password');
  await page.getByRole('button', { name: 'Pokaż hasło' }).click();
  await page.getByRole('button', { name: 'Pokaż klucz' }).click();
  // Waiting for the uncovered state first keeps the later check from passing on the initial one.
  await expect(password).toHaveAttribute('type', 'text');
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(password).toHaveAttribute('type', 'password');
  // The key stays uncovered: only the password is covered by sending.
  await expect(page.getByRole('button', { name: 'Ukryj klucz' })).toBeVisible();
});

test('arrows choose the neighbouring tab and take the focus along', async ({ page }) => {
  await openStage(page);
  await page.getByRole('tab', { name: 'First' }).click();
  // First is the leftmost tab, so the left arrow wraps round to Third, and the right arrow wraps
  // back.
  await page.keyboard.press('ArrowLeft');
  await expect(page.getByRole('tab', { name: 'Third' })).toBeFocused();
  await expect(page.getByRole('tabpanel', { name: 'Third' })).toHaveText('third');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('tab', { name: 'First' })).toBeFocused();
});

test('two quick presses start one download, and its failure stays until the next', async ({ page }) => {
  await openStage(page);
  let calls = 0;
  // The first call fails and later ones succeed, so a second press that got through would raise
  // the count to 2.
  await page.route('**/api/v1/reports/list.csv', (route) => {
    calls += 1;
    return calls === 1 ? route.fulfill({ status: 403, json: {} }) : route.fulfill({ body: 'a;b' });
  });
  const button = page.getByRole('button', { name: 'Download list' });
  await button.dblclick();
  await expect(page.getByRole('alert')).toContainText('Nie udało się pobrać dokumentu.');
  expect(calls).toBe(1);
  await button.click();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('an icon that nobody knows is drawn as Sparkles', async ({ page }) => {
  await openStage(page);
  const icons = page.locator('p > svg');
  // The order is Bell, the unknown name, Sparkles. The unknown name is "constructor", which plain
  // objects inherit, so a lookup that ignores ownership would find something that is no icon.
  await expect(icons).toHaveCount(3);
  const sparkles = await icons.nth(2).innerHTML();
  await expect.poll(() => icons.nth(1).innerHTML()).toBe(sparkles);
  await expect.poll(() => icons.nth(0).innerHTML()).toContain('path');
  // Without this, drawing Sparkles for every name would pass too.
  expect(await icons.nth(0).innerHTML()).not.toBe(sparkles);
});

test('a form in a dialog refuses a bad amount, keeps hidden choices and is sent once', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 480 });
  await openStage(page, '#forms');
  const sent: unknown[] = [];
  // Never answered: the first write stays under way.
  await page.route('**/saved', (route) => void sent.push(route.request().postDataJSON()));
  const save = page.getByRole('button', { name: 'Save' });
  // The window is only 480 pixels high and the list is long, yet the button must be wholly visible
  // without scrolling.
  await expect(save).toBeInViewport({ ratio: 1 });
  // Letters, three decimals, then one step beyond each limit: 0,99 is 99 against a minimum of 100,
  // and 500,01 is 50001 against a maximum of 50000.
  for (const typed of ['12 zł', '1,234', '0,99', '500,01']) {
    await page.getByLabel('Amount').fill(typed);
    await save.click();
    await expect(page.getByLabel('Amount')).toBeFocused();
  }
  await page.getByLabel('Amount').fill('69,50');
  // Of 300 people only 200 are drawn; the rest are reached by searching.
  await expect(page.getByRole('checkbox')).toHaveCount(200);
  await page.getByLabel('Person 3', { exact: true }).check();
  // Ł has no Unicode decomposition, so stripping accents after normalising would not make it match
  // a plain l.
  await page.getByLabel('Find').fill('lucja');
  // Enter in the search must not submit; a write sent now would lack p250.
  await page.keyboard.press('Enter');
  await page.getByLabel('Łucja').check();
  await save.dblclick();
  await page.getByLabel('Amount').press('Enter');
  // "gone" matches no option and p3 was filtered out of sight when p250 was ticked, yet both are
  // kept.
  await expect.poll(() => sent).toEqual([{ amount: '69,50', chosen: ['gone', 'p3', 'p250'] }]);
});

test('End and Home bring the last and the first tab into sight, and the other edge fades', async ({ page }) => {
  await openStage(page, '#forms');
  await page.getByRole('tab').first().press('End');
  await expect(page.getByRole('tab').last()).toBeFocused();
  await expect(page.getByRole('tab').last()).toBeInViewport({ ratio: 0.9 });
  // A string is compared with the whole class attribute, so has-more must be absent at this end.
  await expect(page.getByRole('tablist')).toHaveClass('ov-segments has-less');
  await page.keyboard.press('Home');
  await expect(page.getByRole('tablist')).toHaveClass('ov-segments has-more');
});

test('copying says so for a moment', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openStage(page, '#forms');
  // The locator is resolved anew at each use, so the accessible name has to keep "Kopiuj" while
  // the visible text changes.
  const button = page.getByRole('button', { name: 'Kopiuj' });
  await button.click();
  await expect(button).toHaveText('Skopiowano');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('copied text');
  await expect(button).toHaveText('Kopiuj');
});

for (const place of ['screen', 'window', 'drawer', 'lazy dialog']) {
  test(`a throw while drawing a ${place} leaves the frame working and can be retried`, async ({ page }) => {
    // Has to be registered before the page opens, as init scripts run on navigation. It stops the
    // browser's default reporting of the deliberate errors.
    await page.addInitScript(() => addEventListener('error', (event) => event.preventDefault()));
    await openStage(page, '#failures');
    const opener = page.getByRole('button', { name: place });
    const failure = page.getByText('Nie udało się otworzyć tego widoku.');
    const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
    await opener.click();
    // The component is still broken, so the retry must end in the same message.
    await retry.click();
    await expect(failure).toBeVisible();
    // A screen has no close button. The others must remain closable after a failure and fail again
    // when reopened.
    if (place !== 'screen') {
      await page.getByRole('button', { name: 'Zamknij' }).click();
      await expect(failure).toHaveCount(0);
      await opener.click();
      await expect(failure).toBeVisible();
    }
    // Repairs the component inside the page without a reload, so the next retry can succeed.
    await page.evaluate(() => dispatchEvent(new Event('mend')));
    await retry.click();
    await expect(page.getByText('Whole')).toBeVisible();
  });
}

for (const [name, viewport] of Object.entries(screens)) {
  test(`every piece is accessible: ${name}`, async ({ page }) => {
    // The whole kit on one page is a lot to look through.
    test.slow();
    await page.setViewportSize(viewport);
    await openStage(page, name === 'phone' ? '?contrast#kit' : '#kit');
    // Nothing may stick out sideways. This is measured before the icons are removed, so they count
    // too.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(viewport.width);
    // Hundreds of drawings with their names would take longer than everything else together.
    await page.locator('.kit-icons').evaluate((icons) => icons.remove());
    await expectAccessible(page);
  });
}
