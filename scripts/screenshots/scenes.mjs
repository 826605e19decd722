/** Scrolls the page until what has this text stands so many pixels below the window's edge. */
const startAt = (text, gap) => (page) =>
  page
    .getByText(text)
    .first()
    .evaluate((element, gap) => scrollBy(0, element.getBoundingClientRect().top - gap), gap);

/**
 * Returns a function of the page, as prepare expects. The search stays inside main, so that the
 * same words in a menu outside it aren't pressed.
 */
const press = (text) => (page) => page.getByRole('main').getByText(text).first().click();

async function showLastMonth(page) {
  await press('Poprzedni miesiąc')(page);
  // The scroll below is measured once, and figures arriving later would move the heading away from
  // its place. The wait in take() comes only after this function and would be too late.
  await page.waitForTimeout(1500);
  // The anchors keep out longer texts that merely contain the word; a plain string would match
  // those as well.
  await startAt(/^Przychód$/, 90)(page);
}

async function openSubstitution(page) {
  // Several entries can carry this text; the last one is opened.
  await page.getByText('Czeka na odpowiedź').last().click();
  await page.getByText('Historia decyzji').waitFor();
  // Clicking may have scrolled the page to reach the entry, and the picture begins at the top.
  await page.evaluate(() => scrollTo(0, 0));
}

/** Lets the content studio write a lesson plan, and shows it from what has this text on. */
const draftPlan =
  (group, topic, ...start) =>
  async (page) => {
    await page.getByLabel('Grupa do projektu').selectOption(group);
    await page.getByLabel('Temat lub cel').fill(topic);
    await page.getByRole('button', { name: 'Przygotuj projekt' }).click();
    // The field appears with the finished plan. Scrolling before that would measure a page that
    // still grows.
    await page.getByLabel('Treść projektu').waitFor();
    // Passes text and gap on to startAt, for example "Twój warsztat" and 88.
    await startAt(...start)(page);
  };

/** For each screenshot of src/site/screenshots/catalogue.ts: who opens which path, and what is done there first. */
export const scenes = {
  'org-pulpit': { role: 'owner', path: '/panel', prepare: startAt('Witaj,', 84) },
  'org-kalendarz': { role: 'owner', path: '/panel/kalendarz', prepare: startAt('Kolory', 84) },
  'org-platnosci': { role: 'owner', path: '/panel/platnosci' },
  'org-uczestnicy': { role: 'owner', path: '/panel/uczestnicy' },
  'org-raporty': { role: 'owner', path: '/panel/raporty', prepare: showLastMonth },
  'org-ai': {
    role: 'owner',
    path: '/panel/ai',
    prepare: draftPlan('Robotyka, konstruktorzy', 'Robot, który omija przeszkody', /^Pracownia treści$/i, 100),
  },
  'rec-centrum': { role: 'reception', path: '/panel/operacje' },
  'rec-crm': { role: 'reception', path: '/panel/crm' },
  'rec-kadra': {
    role: 'reception',
    path: '/panel/obsada',
    prepare: openSubstitution,
  },
  'par-start': { role: 'parent', path: '/panel', prepare: startAt('Dzień dobry,', 72) },
  'par-kalendarz': { role: 'parent', path: '/panel/kalendarz' },
  'par-platnosci': { role: 'parent', path: '/panel/platnosci' },
  'par-postepy': { role: 'parent', path: '/panel/postepy', prepare: startAt('Udostępnione', 80) },
  'par-wiadomosci': { role: 'parent', path: '/panel/wiadomosci', prepare: press('Pokaz półroczny') },
  'ins-start': { role: 'instructor', path: '/panel', prepare: startAt('Cześć,', 72) },
  'ins-obecnosci': { role: 'instructor', path: '/panel/obecnosci', prepare: startAt('Skanuj kody QR', 78) },
  'ins-wiadomosci': { role: 'instructor', path: '/panel/wiadomosci', prepare: press('Ignacy, postępy') },
  'ins-ai': {
    role: 'instructor',
    path: '/panel/ai',
    prepare: draftPlan('Akrobatyka, młodsi', 'Stanie na rękach', 'Twój warsztat', 88),
  },
};
