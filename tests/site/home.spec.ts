/*
 * Loads the public pages in a browser and checks them from the HTML the server sends, through the
 * moment scripts take it over, to menus, motion, reviews and narrow screens. Before each test the
 * shared page has its reviews request answered with a 500; a test that needs reviews registers its
 * own answer, and must do so before it navigates. Where a test needs working scripts it goes
 * through open, which returns once the cookie notice is visible, or waits for some other sign of
 * them. Checks that watch loading itself set up their routes, observers or clock first, because
 * they cannot catch up on what has already happened.
 */
import type { Page } from '@playwright/test';
import { marketingPaths } from '../../src/site/paths';
import { expect, expectAccessible, screens, test } from '../support/app';

/**
 * Playwright tries the route registered last first, so a test that calls this again overrides the
 * failing answer from beforeEach without removing it.
 */
const answerReviews = (page: Page, json: object, status = 200) =>
  page.route('**/public/reviews?*', (route) => route.fulfill({ status, json }));

/** The cookie notice is drawn by script alone, so it tells that the page has been taken over. */
async function open(page: Page, path: string) {
  await page.goto(path);
  await expect(page.getByRole('region', { name: 'Informacja o plikach cookies' })).toBeVisible();
}

// With a failed answer the link to the customers' stories stays out of the page, which the home
// page test relies on; the reviews test, with eight items, expects that link.
test.beforeEach(({ page }) => answerReviews(page, { message: 'Awaria' }, 500));

test('every page is drawn ahead with its own title; other paths get the base page', async ({ request }) => {
  const titles = new Set<string | undefined>();
  for (const path of marketingPaths) {
    const html = await (await request.get(path)).text();
    // The route mark and the drawn markup have to follow each other directly, so neither an empty
    // root nor one drawn for another path matches.
    expect(html).toContain(`<div id="root" data-route="${path}"><div class="mk-site"`);
    titles.add(/<title>(.*?)</.exec(html)?.[1]);
  }
  // Equal titles fall together in the set. A path added to marketingPaths with a title of its own
  // raises this number.
  expect(titles.size).toBe(26);
  expect(await (await request.get('/logowanie')).text()).toContain('<div id="root"></div>');
});

test('the home page is taken over in place, around a section that cannot be fetched', async ({ page }) => {
  // The abort must be registered before the page loads, or the chunk could arrive first.
  await page.route('**/BrandShowcase-*.js', (route) => route.abort());
  // An init script runs before the page's own scripts, so the observer is already watching when
  // they take over the HTML.
  await page.addInitScript(() => {
    const lost: string[] = [];
    Object.assign(window, { lost });
    new MutationObserver((changes) => {
      const removed = changes.flatMap(({ removedNodes }) => [...removedNodes]);
      for (const node of removed) if (node instanceof Element) lost.push(node.outerHTML.slice(0, 120));
    }).observe(document, { childList: true, subtree: true });
  });
  await open(page, '/');
  await expect(page.getByRole('complementary', { name: 'Reklama' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Zostaw miejsce na wyobraźnię.' })).toBeVisible();
  // An empty list means that no element left the document, so the markup was adopted and not drawn
  // anew. The waits above let the late parts arrive first. The string is evaluated in the page,
  // where lost is a property of window.
  expect(await page.evaluate('lost')).toEqual([]);

  // Given a list, Playwright also compares number and order: exactly these fifteen headings, each
  // containing its text.
  await expect(page.getByRole('main').getByRole('heading', { level: 2 })).toContainText([
    'Każda pasja.',
    'AI, które pomaga',
    'Dużo możliwości.',
    'Od konfiguracji',
    'Więcej niż zajęcia.',
    'Ty rozwijasz pasje.',
    'Od pierwszego pomysłu.',
    'Mniej organizowania.',
    'Dobre relacje.',
    'Wasza historia.',
    'Od pierwszego „cześć”',
    'Lepsze jutro',
    'Masz pytania?',
    'Zrób miejsce',
    'Porozmawiajmy',
  ]);

  // A press that comes too early to have any effect is made again. The short inner limit ends a
  // vain wait soon; with the default one, few attempts would fit.
  await expect(async () => {
    await page.getByRole('button', { name: '02 / UDOSTĘPNIJ' }).click();
    await expect(page.getByRole('heading', { name: 'Dobra lekcja zostaje na dłużej.' })).toBeVisible({ timeout: 500 });
  }).toPass();

  // The quotation marks and the ampersand must reach the reader as characters, not as HTML
  // entities.
  await expect(page.getByRole('contentinfo')).toContainText('Tessaro "Pasja & Rozwój" sp. z o.o. · ul. Przykładowa 1');
  await expect(page.getByRole('link', { name: 'Historie klientów' })).toHaveCount(0);
  await expectAccessible(page);
});

test('the keyboard goes through the links of a menu group', async ({ page }) => {
  await page.goto('/');
  const menu = page.getByRole('navigation', { name: 'Menu główne' });
  await page.getByRole('banner').getByRole('link').first().focus();
  // No key that opens anything is pressed: moving the focus forward three times must itself bring
  // it to a link inside the group.
  for (let press = 0; press < 3; press++) await page.keyboard.press('Tab');
  const entry = menu.getByRole('link', { name: /^Dla kogo/ });
  await expect(entry).toBeFocused();
  // Tab works on plain HTML, but Escape needs the scripts, so the takeover is awaited here.
  await expect(page.getByRole('region', { name: 'Informacja o plikach cookies' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(entry).toBeHidden();
  await expect(menu.getByRole('button', { name: 'Produkt' })).toBeFocused();

  await page.setViewportSize(screens.phone);
  await page.getByRole('button', { name: 'Otwórz menu' }).press('Enter');
  await page.keyboard.press('Tab');
  await expect(menu.getByRole('button', { name: 'Produkt' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Otwórz menu' })).toBeFocused();

  // What the focus goes on to is not left behind the open menu.
  await page.keyboard.press('Enter');
  await page.getByRole('banner').getByRole('link', { name: 'Zaloguj się' }).focus();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Otwórz menu' })).toBeVisible();
});

test('a mouse opens a menu group by entering; its link leaves the menu closed on the new page', async ({ page }) => {
  await page.setViewportSize(screens.desktop);
  // The surplus slash at the end must not keep the page from being recognised.
  await open(page, '/demo//');
  await page.getByRole('button', { name: 'Rozumiem' }).click();
  await page.getByRole('button', { name: 'Produkt' }).hover();
  const entry = page.getByRole('link', { name: 'Wszystkie moduły systemu' });
  await entry.click();
  await expect(page.getByRole('heading', { level: 1 })).toContainText('Profesjonalne narzędzia');
  await expect(page.getByRole('heading', { name: 'Dobry początek ma znaczenie.' })).toBeVisible();
  // The pointer still rests where the entry was, so a menu that reacts to hovering could open
  // again after the page has changed.
  await expect(entry).toBeHidden();
  // Pressing the notice's button stored this value, and it outlasts the change of page.
  expect(await page.evaluate(() => localStorage.getItem('orva_cookie_notice'))).toBe('1');
});

test.describe('with a finger', () => {
  // Playwright's tap needs a context with touch.
  test.use({ hasTouch: true, viewport: screens.phone });

  test('one tap opens a menu group', async ({ page }) => {
    await open(page, '/demo');
    await page.getByRole('button', { name: 'Otwórz menu' }).tap();
    // After a tap browsers also send mouse events, entering before clicking. A group that opened
    // on the first and toggled on the second would be shut again at once.
    await page.getByRole('button', { name: 'Rozwiązania' }).tap();
    await page.getByRole('link', { name: 'Każdy styl. Każdy poziom.' }).tap();
    await expect(page).toHaveURL('/rozwiazania/dance');
    await expect(page.getByRole('button', { name: 'Otwórz menu' })).toBeVisible();
    await expect(page.locator('#main')).toBeFocused();
  });
});

test.describe('with motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('screenshots take turns until one is picked, and again for the next role', async ({ page }) => {
    // The clock has to be replaced before the page loads, so that the page's timers run on it.
    await page.clock.install();
    await open(page, '/demo');
    const chosen = page.locator('.dv-menu').getByRole('tab', { selected: true });
    const turn = async () => {
      await page.locator('.dv-showcase').scrollIntoViewIfNeeded();
      // The progress bar is present only while the screenshots take turns, so time is not moved on
      // before that has begun.
      await expect(page.locator('.dv-progress')).toBeAttached();
      const before = await chosen.innerText();
      await page.clock.runFor(5200);
      // The earlier text was read with innerText, so the comparison has to use it too.
      await expect(chosen).not.toHaveText(before, { useInnerText: true });
    };
    await turn();
    await page.getByRole('tab', { name: 'Raporty' }).click();
    await expect(page.locator('.dv-progress')).toHaveCount(0);
    // Eleven seconds are more than two of the 5.2 second spans used above, so a rotation still
    // running would have moved on from the picked tab.
    await page.clock.fastForward(11_000);
    await expect(chosen).toContainText('Raporty');
    await page.getByRole('tab', { name: 'Recepcja', exact: true }).click();
    await turn();
  });

  test('a marked element that arrives late fades in when it is reached', async ({ page }) => {
    await open(page, '/demo');
    // The element is added after the takeover, so a single search for marked elements at the start
    // would miss it and leave it invisible.
    await page
      .getByRole('main')
      .evaluate((main) => main.insertAdjacentHTML('beforeend', '<p class="reveal">Późno</p>'));
    const late = page.getByText('Późno', { exact: true });
    await expect(late).toHaveCSS('opacity', '0');
    await late.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    await expect(late).toHaveCSS('opacity', '1');
  });
});

test('reviews show as plain text, six at first, long ones shortened', async ({ page }) => {
  // Only the first review has a proper text, 20 × 22 + 7 = 447 characters long. The second has
  // none, because null becomes undefined and JSON drops the key; the third has a number in its
  // place, and the rest have none.
  const items = Array.from({ length: 8 }, (_, id) => ({
    id: String(id),
    rating: 5,
    author: '<i>Anna</i>',
    text: [`${'Bardzo dobry program. '.repeat(20)}Koniec.`, null, 5][id] ?? undefined,
  }));
  // The summary agrees with itself: (5 × 5 + 3 × 4) / 8 = 4.625, shown as 4.6.
  await answerReviews(page, { summary: { count: 8, average: 4.6, distribution: { 5: 5, 4: 3 } }, items });
  await open(page, '/demo');
  const cards = page.getByRole('region', { name: 'Co mówią o Orvano' }).getByRole('article');
  await expect(cards).toHaveCount(6);
  await expect(cards.first()).not.toContainText('Koniec.');
  // The click fails if several buttons match, so it also proves that just one of the six cards is
  // shortened.
  await page.getByRole('button', { name: 'Czytaj całość' }).click();
  await page.getByRole('button', { name: 'Pokaż więcej opinii' }).click();
  await expect(cards).toHaveCount(8);
  await expect(cards.first()).toContainText('Koniec.Zwiń<i>Anna</i>');
  await expect(page.getByRole('link', { name: 'Historie klientów' })).toBeVisible();
});

test('an answer that cannot be drawn takes only the reviews away', async ({ browser, baseURL }) => {
  // A page of its own, because the error is still reported there.
  const page = await browser.newPage({ baseURL });
  // Listening starts before the navigation, since the error may be thrown before goto returns.
  const reported = page.waitForEvent('pageerror');
  // The beforeEach route belongs to the other page, so this one needs its own answer.
  await answerReviews(page, { summary: { count: 1 }, items: [null] });
  await page.goto('/demo');
  await reported;
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Zrób miejsce' })).toBeVisible();
  await page.close();
});

test('the ring around the phones leaves the words above it alone', async ({ page }) => {
  for (const width of [390, 700, 900]) {
    await page.setViewportSize({ width, height: 900 });
    await page.goto('/');
    const phones = page.locator('.mk-phones');
    await phones.scrollIntoViewIfNeeded();
    // A trial click does everything but press: it fails if something, such as the ring, lies over
    // the link.
    await page.locator('.mk-mobile').getByRole('link', { name: 'Pobierz na Android' }).click({ trial: true });
    // The ring is taken as centred on the phones. With top 400, height 600 and a ring of 700 it
    // begins at 400 + 300 - 350 = 350; words ending at 320 leave a gap of 30.
    const gap = await phones.evaluate((element) => {
      const ring = Number.parseFloat(getComputedStyle(element, '::before').height);
      const { top, height } = element.getBoundingClientRect();
      const words = element.previousElementSibling?.getBoundingClientRect().bottom ?? 0;
      return top + height / 2 - ring / 2 - words;
    });
    expect(gap, `at ${width} px`).toBeGreaterThan(0);
  }
});

test.describe('on a phone', () => {
  test.use({ viewport: screens.phone });

  test('a reload comes back to the same section', async ({ page }) => {
    await open(page, '/');
    const phones = page.locator('.mk-phones');
    // Steps of 250 from above 300 end between 50 and 300, for example 560, 310, 60. A missing box
    // gives NaN, which ends the loop and then fails the final comparison.
    const placeOfPhones = async () => (await phones.boundingBox())?.y ?? Number.NaN;
    // Section by section, as a finger does.
    while ((await placeOfPhones()) > 300) await page.evaluate(() => scrollBy(0, 250));
    const before = await placeOfPhones();
    await page.reload();
    // The place is polled because it may still shift while the reloaded page fills up.
    await expect.poll(async () => Math.abs((await placeOfPhones()) - before)).toBeLessThan(50);
  });
});

test("an empty or unsafe address of the app gives way to the server's own download", async ({ page }) => {
  await page.route('**/public/downloads', (route) =>
    route.fulfill({ json: { android_url: '', ios_url: 'javascript:alert(1)' } }),
  );
  // Both start together so that the answer cannot slip by. Without waiting for it, the link could
  // be pressed before the empty address had had a chance to replace it.
  await Promise.all([page.waitForResponse('**/public/downloads'), page.goto('/logowanie')]);
  const footer = page.getByRole('contentinfo');
  await expect(footer).toContainText('NIP');
  await expect(footer).toContainText('iPhone i iPad: panel w przeglądarce');
  await footer.getByRole('link', { name: 'Pobierz na Android' }).click();
  await expect(page.getByText('Serwer przykładowy nie zawiera pakietu aplikacji.')).toBeVisible();
});
