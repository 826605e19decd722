/*
 * Checks what stays reachable when space is short: on a phone, with enlarged letters and in a low
 * window. Each test signs in, opens a page and measures where its elements or its edge end up. The
 * phone viewport is the default, which some tests replace with a size of their own.
 */
import { expect, screens, test } from '../support/app';

test.use({ viewport: screens.phone });

test('a thread opens at its end with what is said about it in sight', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/wiadomosci');
  await page
    .getByRole('list', { name: 'Rozmowy' })
    .getByRole('button', { name: /Taniec współczesny/ })
    .click();
  const messages = page.getByRole('list', { name: 'Wiadomości w rozmowie' }).getByRole('listitem');
  await expect(messages.last()).toBeInViewport();
  // If the first message were in sight too, the thread would fit on the screen and the check above
  // would prove no scrolling.
  await expect(messages.first()).not.toBeInViewport();
  await expect(page.getByRole('button', { name: 'Sprawdź wiadomość' })).toBeInViewport({ ratio: 1 });
});

test('with large type the last button of a bar is still on the screen', async ({ page, signIn }) => {
  const large = ':root { font-size: 200% !important } .bottom-bar > * { font-size: 20px !important }';
  await page.goto('/');
  await page.addStyleTag({ content: large });
  await expect(page.getByRole('button', { name: 'Otwórz menu' })).toBeInViewport({ ratio: 1 });
  await signIn('owner');
  await page.goto('/panel');
  // Going to /panel has dropped the style tag of the first page, so it is added again.
  await page.addStyleTag({ content: large });
  await expect(page.getByRole('button', { name: 'Więcej' })).toBeInViewport({ ratio: 1 });
});

for (const [role, section, widest, letters] of [
  ['owner', 'wynagrodzenia', 'Miesiąc rozliczenia', '130%'],
  ['owner', 'cennik?zakladka=wystaw', 'Miesiąc rozliczenia', '130%'],
  ['owner', 'konto', 'Twoje doświadczenie', '130%'],
  ['parent', 'ogloszenia', 'Widok ogłoszeń', '150%'],
] as const) {
  test(`with large type /panel/${section} does not slide sideways`, async ({ page, signIn }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    await signIn(role);
    await page.goto(`/panel/${section}`);
    await page.addStyleTag({ content: `:root { font-size: ${letters} !important }` });
    await expect(page.getByLabel(widest)).toBeVisible();
    // Content that sticks out to the right by 10px makes this 370.
    expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360);
  });
}

test('a long link below a card takes a second line', async ({ page, signIn }) => {
  await signIn('owner');
  await page.addInitScript(() => localStorage.setItem('orva_language', 'en'));
  await page.goto('/panel/katalog');
  const arrow = page.getByRole('link', { name: /^Also manage the short addresses/ }).locator('svg');
  await expect(arrow).toBeVisible();
  // `x` is the left edge of the arrow: it must start more than 20px before the edge of the screen.
  expect((await arrow.boundingBox())!.x).toBeLessThan(screens.phone.width - 20);
});

test('in a low window the account menu scrolls to its end', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 683, height: 320 });
  await signIn('owner');
  await page.goto('/panel');
  await page.locator('.account').click();
  // The wheel turns what lies under the pointer, so the pointer has to be over the menu first.
  await page.getByRole('menuitem', { name: 'Pomoc' }).hover();
  await page.mouse.wheel(0, 400);
  await page.getByRole('button', { name: 'Wyloguj' }).click({ timeout: 5000 });
  await expect(page).toHaveURL('/logowanie');
});
