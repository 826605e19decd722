/*
 * Drives the panel's list sections through a browser, as several roles. A table of sections yields
 * one test apiece for layout, focus and accessibility, and separate tests cover filtering, odd
 * event dates, drawing in portions and what a role may see or do. Signing in comes before opening
 * a section, and a replaced response has to be registered before the page that loads it.
 */
import { expect, expectAccessible, screens, test } from '../support/app';
import { closeToManager } from './manager';

/**
 * The key is the path segment under /panel and the value is the exact label of the section's add
 * button. A new row here is enough to give a section its own test.
 */
const lists = {
  uczestnicy: 'Dodaj uczestnika',
  grupy: 'Dodaj grupę',
  programy: 'Dodaj program',
  placowki: 'Dodaj placówkę',
  obiekty: 'Dodaj salę',
  kadra: 'Dodaj osobę do kadry',
  platnosci: 'Dodaj należność',
  dokumenty: 'Dodaj dokument',
  obozy: 'Dodaj wydarzenie',
};

for (const [section, add] of Object.entries(lists)) {
  test(`the list ${section} and its form open on both screens`, async ({ page, signIn }) => {
    await signIn('owner');
    await page.goto(`/panel/${section}`);
    await expect(page.getByRole('article').first()).toBeVisible();
    await expectAccessible(page);
    await page.setViewportSize(screens.phone);
    // A positive difference is how far the page could be pushed sideways: content 410 wide in a
    // window of 390 gives 20 and fails. It is measured after the switch to the phone size, on a
    // page that was loaded at the other size.
    const overflow = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
    expect(overflow, 'The page scrolls sideways').toBeLessThanOrEqual(0);
    await expect(page.getByRole('article').first().getByRole('heading')).toBeInViewport({ ratio: 1 });
    await page.getByRole('button', { name: add }).click();
    await expect(page.getByRole('button', { name: 'Zapisz zmiany' })).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole('dialog').getByRole('textbox').first()).toBeFocused();
    await expectAccessible(page);
  });
}

test('charges are filtered and searched, and an empty result leads back', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/platnosci');
  const cards = page.getByRole('article');
  await page.getByRole('button', { name: 'Do zapłaty' }).click();
  await expect(cards.first()).toContainText('Do zapłaty');
  // The absence is checked after the first card has matched the filter, because a count of zero
  // would also hold on a list that has not been drawn yet.
  await expect(cards.filter({ hasText: 'Opłacona' })).toHaveCount(0);

  await page.getByRole('searchbox', { name: 'Szukaj w sekcji' }).fill('nie ma takiej');
  await expect(page.getByRole('heading', { name: 'Brak wyników dla wybranego filtra' })).toBeVisible();
  await page.getByRole('button', { name: 'Pokaż wszystkie' }).click();
  await expect(page.getByRole('button', { name: 'Wszystkie' })).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByRole('searchbox', { name: 'Szukaj w sekcji' })).toHaveValue('');
  await expect(cards.filter({ hasText: 'Opłacona' }).first()).toBeVisible();
});

test('an event without a last day, or with its days told as instants, keeps its card and its booking', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  // The real response is fetched and only its events are replaced, so the rest of the panel still
  // runs on the server's data. The route stands before the page is opened because the events are
  // read from this response.
  await page.route('**/api/v1/bootstrap', async (route) => {
    const response = await route.fetch();
    const data = await response.json();
    const [one, other] = data.events;
    // The first event has a plain start date and no end, and must read as one day. The second has
    // midnight instants in UTC and must still read as 1–5 July. Passing two patterns to toHaveText
    // also demands exactly two cards, in this order.
    const events = [
      { ...one, start: '2026-07-01', end: null },
      { ...other, start: '2126-07-01T00:00:00Z', end: '2126-07-05T00:00:00Z' },
    ];
    await route.fulfill({ response, json: { ...data, events } });
  });
  await page.goto('/panel/obozy');
  await expect(page.getByRole('article')).toHaveText([
    /środa, 1 lipca 2026.*Zapisz uczestnika/,
    /1–5 lipca 2126.*Zapisz uczestnika/,
  ]);
});

test('a long list is drawn in portions and ends with its last row', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/platnosci');
  // The number printed inside the filter button serves as the expected length, so the test follows
  // whatever data is loaded.
  const total = Number(await page.getByRole('button', { name: 'Wszystkie' }).locator('b').textContent());
  const cards = page.getByRole('article');
  await expect(cards.first()).toBeVisible();
  // This count does not wait, which is why the first card has to be visible before it. Zero cards
  // would otherwise pass as fewer than the total.
  expect(await cards.count()).toBeLessThan(total);
  // One scroll to the bottom may bring just one more portion, so the scroll and the count are
  // repeated together until they agree.
  await expect(async () => {
    await page.evaluate(() => scrollTo(0, document.body.scrollHeight));
    expect(await cards.count()).toBe(total);
  }).toPass();
});

test('a guardian adds to the family, and only reads documents until they are accepted', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/uczestnicy');
  await expect(page.getByRole('button', { name: 'Dodaj uczestnika' })).toBeVisible();

  await page.goto('/panel/dokumenty');
  const changed = page.getByRole('article').filter({ hasText: 'Wymaga akceptacji' });
  const name = await changed.first().getByRole('heading').innerText();
  // Locators are evaluated again at each use, and a card found by its pending status would stop
  // matching once the document is accepted. The heading is read beforehand so that the same card
  // can be found afterwards.
  const card = page.getByRole('article').filter({ hasText: name });
  await expect(page.getByRole('button', { name: /^(Dodaj|Edytuj)/ })).toHaveCount(0);
  await card.getByRole('button', { name: 'Przeczytaj dokument' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: /^Akceptuję dokument \(wersja \d+\)$/ }).click();
  await expect(dialog).toBeHidden();
  await expect(card.getByText('Zaakceptowano', { exact: true })).toBeVisible();
  await card.getByRole('button', { name: 'Przeczytaj dokument' }).click();
  await expect(dialog).toContainText('Zaakceptowano tę wersję');
});

test('an instructor sees who is in a group and changes nothing', async ({ page, signIn }) => {
  await signIn('instructor');
  await page.goto('/panel/grupy');
  await page.getByRole('button', { name: 'Uczestnicy i zapisy' }).first().click();
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('listitem').first()).toBeVisible();
  await expect(dialog.getByRole('button')).toHaveCount(1);
  await expect(dialog.getByRole('combobox')).toHaveCount(0);
  await expectAccessible(page);
});

test('who may not see participants reads how many seats a group has, not that all are free', async ({
  page,
  signIn,
}) => {
  // This signs in as the owner on the same page, so it has to come before the manager signs in.
  await closeToManager(page, 'participants');
  await signIn('manager');
  await page.goto('/panel/grupy');
  const card = page.getByRole('article').first();
  // The anchors accept "12 miejsc" but refuse "3/12 miejsc", so a figure for taken seats cannot
  // slip through.
  await expect(card.getByText(/^\d+ miejsc$/)).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Uczestnicy i zapisy' })).toHaveCount(0);
  await expectAccessible(page);
});

test('a free place that is held for those who wait is not promised', async ({ page, signIn }) => {
  await signIn('reception');
  await page.goto('/panel/grupy');
  const waiting = /^\d+\/\d+ miejsc · Oczekuje: \d+$/;
  const card = page
    .getByRole('article')
    .filter({ has: page.getByText(waiting) })
    .first();
  // The whole text of the card, such as "7/8 miejsc · Oczekuje: 2", is kept and then looked for in
  // the dialog, so both views have to tell the same numbers.
  const places = String(await card.getByText(waiting).textContent());
  await card.getByRole('button', { name: 'Uczestnicy i zapisy' }).click();
  await expect(page.getByRole('dialog')).toContainText(places);
});
