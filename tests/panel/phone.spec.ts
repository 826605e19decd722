/*
 * Drives the panel as a touch phone and checks how it copes with the device: the back gesture, the
 * on-screen keyboard, safe areas, rotation and style rules meant for an iPhone. The tests imitate
 * these by shadowing a browser property, resizing the window, sending a DevTools command or
 * rewriting stylesheets. They then measure boxes, scroll offsets and computed sizes. Where the
 * page needs time to react, the measurement is polled.
 */
import type { Page } from '@playwright/test';
import { expect, screens, test } from '../support/app';

test.use({ viewport: screens.phone, hasTouch: true, isMobile: true });

/**
 * Returns a locator and not a found element, so a caller can go on using it after the dialog has
 * been closed and opened again.
 */
async function reportAbsence(page: Page) {
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Zgłoś nieobecność' }).tap();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  return dialog;
}

test('the browser’s way back closes a dialog and leaves the page alone', async ({ page, signIn }) => {
  await signIn('parent');
  const dialog = await reportAbsence(page);
  // On a desktop an Escape that no script hears is the same request as Android's back gesture.
  await page.evaluate(() => addEventListener('keydown', (event) => event.stopImmediatePropagation(), true));
  // The capturing listener on the window stops the key before listeners on the document or the
  // dialog hear it, so what closes the dialog here is the browser's own request.
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(page).toHaveURL('/panel');
  // The second round shows that the page noticed the closing: a state still set to open would keep
  // the button from opening the dialog again.
  await page.getByRole('button', { name: 'Zgłoś nieobecność' }).tap();
  await expect(dialog).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
});

test('a dialog ends where the keyboard begins, and what is typed stays in sight', async ({ page, signIn }) => {
  await signIn('parent');
  const dialog = await reportAbsence(page);
  const reason = dialog.getByLabel('Powód');
  await reason.tap();
  await page.evaluate(() => {
    // The height is a getter without a setter, so an own property has to shadow it. The event then
    // tells listeners to read 480 in place of the real height.
    Object.defineProperty(window.visualViewport, 'height', { value: 480 });
    window.visualViewport?.dispatchEvent(new Event('resize'));
  });
  // The lower edge is y plus height: a box at y 100 that is 380 high ends at 480 and just passes.
  const bottom = async (element: typeof dialog) => {
    const box = await element.boundingBox();
    return (box?.y ?? 0) + (box?.height ?? 0);
  };
  // Polled, since the dialog may need a moment after the event. The field is measured afterwards
  // because it moves with the dialog.
  await expect.poll(() => bottom(dialog)).toBeLessThanOrEqual(480);
  expect(await bottom(reason)).toBeLessThanOrEqual(480);
});

test('nothing to press lies under the phone’s clock or camera', async ({ page, context, signIn }) => {
  await signIn('instructor');
  // Safe areas are set through a DevTools session, which Playwright offers only for Chromium.
  const session = await context.newCDPSession(page);
  const cover = (insets: object) => session.send('Emulation.setSafeAreaInsetsOverride', { insets });
  // Gives back the beginning of each offender's HTML and not a count, so a failed comparison with
  // the empty list shows which control is covered. The function runs inside the page, where it
  // can't see outer variables, so both limits travel as an argument.
  const hidden = (top: number, side: number) =>
    page.locator('button:visible, a:visible').evaluateAll(
      (all, [top, side]) =>
        all
          .filter((one) => !one.matches('.skip') && one.checkVisibility({ visibilityProperty: true }))
          .filter((one) => {
            const { y, x, right } = one.getBoundingClientRect();
            // Outside these three bars `closest` gives null, and the control is not reported
            // wherever it lies.
            const isFixed = one.closest('.topbar, .sidebar, .bottom-bar');
            // In a window 844 wide with a side of 47, a control has to lie between 47 and 797.
            return isFixed && (y < top || x < side || right > innerWidth - side);
          })
          .map((one) => one.outerHTML.slice(0, 120)),
      [top, side] as const,
    );

  await cover({ top: 47, bottom: 34 });
  await page.goto('/panel');
  await page.getByRole('button', { name: 'Więcej', exact: true }).tap();
  await expect(page.getByRole('navigation', { name: 'Szybka nawigacja' })).toBeVisible();
  expect(await hidden(47, 0)).toEqual([]);

  await page.keyboard.press('Escape');
  await page.setViewportSize({ width: 844, height: 390 });
  // On its side the phone has the camera at the left or right, so the top inset is left out and
  // the check below takes 0 for it.
  await cover({ left: 47, right: 47, bottom: 21 });
  await expect(page.getByRole('heading', { name: 'Cześć, Natalia!' })).toBeVisible();
  expect(await hidden(0, 47)).toEqual([]);
});

test('a phone that is turned does not lose the place in a list', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/uczestnicy');
  await expect(page.getByRole('article').first()).toBeVisible();
  await page.evaluate(() => scrollTo(0, 1200));
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.getByRole('button', { name: 'Powiadomienia' })).not.toBeInViewport();
  // Some loss is allowed because the rows are laid out anew at the other width; a list that jumps
  // to its start would give 0.
  expect(await page.evaluate(() => scrollY)).toBeGreaterThan(1000);
  // The bar is out of the way, not out of reach.
  await page.keyboard.press('Tab');
  // After the Tab above the browser treats focus as coming from a keyboard, also when a script
  // sets it.
  await page.getByRole('button', { name: 'Powiadomienia' }).focus();
  await expect(page.getByRole('button', { name: 'Powiadomienia' })).toBeInViewport({ ratio: 1 });
});

test('no bar covers what is typed over an open keyboard', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/firma');
  const field = page.getByLabel('Kod pocztowy');
  await field.tap();
  // The shorter window stands for the space that an open keyboard leaves.
  await page.setViewportSize({ width: 390, height: 440 });
  await field.pressSequentially('90');
  // Asks which element is on top one pixel above the field's lower edge, so a bar that covers just
  // the bottom of the field is noticed as well.
  const isOnTop = (element: Element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return document.elementFromPoint(x + width / 2, y + height - 1) === element;
  };
  await expect.poll(() => field.evaluate(isOnTop)).toBe(true);
});

test('an iPhone draws no small letters in fields, and the large digits as large as ever', async ({ page, signIn }) => {
  await page.route('**/*.css', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('@supports (-webkit-touch-callout:none)', '@media all');
    await route.fulfill({ response, body });
  });
  const sizeOf = (label: string) =>
    page
      .getByLabel(label)
      .first()
      .evaluate((field) => Number.parseFloat(getComputedStyle(field).fontSize));
  await signIn('instructor');
  await page.goto('/panel/bezpieczenstwo-rodziny');
  const classes = page.getByLabel('Zajęcia', { exact: true });
  const running = classes.getByRole('option', { name: 'Akrobatyka, młodsi' }).first();
  // The option is found by part of its text and then chosen by its value, since choosing by label
  // needs the whole text.
  await classes.selectOption(await running.getAttribute('value'));
  await page.getByRole('button', { name: 'Zarejestruj odbiór: Ignacy Wójcicki' }).click();
  await page.getByText('Kod od opiekuna').click();
  expect(await sizeOf('Kod odbioru (6 cyfr)')).toBe(30);
  // Safari on an iPhone zooms into a focused field whose letters are smaller than 16px. The rule
  // that prevents this must not shrink the larger digits, hence 30 above and 44 below.
  expect(await sizeOf('Notatka')).toBe(16);

  await signIn('owner');
  await page.goto('/panel/turnieje');
  await page.getByRole('button', { name: 'Puchar Zielonego Latawca' }).first().click();
  await page
    .getByRole('button', { name: /aby poprawić wynik/ })
    .first()
    .click();
  expect(await sizeOf('Wynik: ')).toBe(44);
});
