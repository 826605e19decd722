/*
 * Walks through the help articles as different roles: searching, voting, previewing another
 * audience and following links. Most checks look at the page, but one compares the program's own
 * table of error articles with what the API lists for each role. Failures and odd contents are set
 * up beforehand, either by a request that arranges the next answer or by a rerouted response, so
 * these steps have to precede the click or visit they affect.
 */
import { errorHelpArticles } from '../../src/panel/communication/help/help-articles';
import { expect, expectAccessible, screens, test } from '../support/app';

test('a parent finds an article, votes on it and comes back to the search', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  await page.goto('/panel/pomoc');
  await expect(page.getByRole('heading', { name: 'Polecane dla Ciebie' })).toBeVisible();
  await expectAccessible(page);

  // The spaces around the word must be gone from the heading, which quotes the search exactly.
  await page.getByRole('searchbox', { name: 'Szukaj w pomocy' }).fill(' BLIK ');
  await expect(page.getByRole('heading', { name: 'Wyniki dla „BLIK”' })).toBeVisible();
  await expect(page.getByText('Jak mogę zapłacić?')).toBeVisible();
  await page.getByRole('link', { name: /Jak zapłacić za zajęcia/ }).click();
  await expect(page.getByRole('heading', { name: 'Jak zapłacić za zajęcia' })).toBeFocused();

  // The exact match keeps the short answers from also matching longer button names. The locator is
  // resolved anew at each use, so it follows whichever article is open.
  const vote = (name: string) => page.getByRole('article').getByRole('button', { name, exact: true });
  await vote('Nie').click();
  await expect(vote('Zgłoś problem')).toBeVisible();
  await expect(vote('Nie')).toBeFocused();
  // The failure is arranged after the first vote has gone through. It must hit the change of mind,
  // not the vote that is to be kept.
  const trouble = { path: '/help/platnosci-rodzica/feedback', method: 'POST', status: 503, message: 'Przerwa.' };
  await page.request.post('/api/v1/sample/arrange', { data: trouble });
  await vote('Tak').click();
  await expect(page.getByRole('alert')).toHaveText('Przerwa.');
  // The refused vote has to fall back to the earlier one, so the first button is pressed again.
  await expect(vote('Nie')).toHaveAttribute('aria-pressed', 'true');
  await expectAccessible(page);

  await page.getByRole('link', { name: /Karnet na zajęcia indywidualne/ }).click();
  await expect(page.getByRole('heading', { name: /^Karnet na/, level: 2 })).toBeFocused();
  // A vote belongs to its article: the next one starts without it, and going back finds it still
  // pressed.
  await expect(vote('Nie')).toHaveAttribute('aria-pressed', 'false');
  await page.goBack();
  await expect(vote('Nie')).toHaveAttribute('aria-pressed', 'true');
  await page.getByRole('button', { name: 'Wszystkie artykuły' }).click();
  // Leaving the article keeps the search, and it takes the separate clear button to return to the
  // recommended list.
  await expect(page.getByRole('heading', { name: 'Wyniki dla „BLIK”' })).toBeVisible();
  await page.getByRole('button', { name: 'Wyczyść wyszukiwanie' }).click();
  await expect(page.getByRole('heading', { name: 'Polecane dla Ciebie' })).toBeVisible();

  await page.goto('/panel/pomoc?artykul=import-wyciagu');
  await expect(page.getByText('Ten artykuł jest niedostępny')).toBeVisible();
});

test('the office previews the parents’ help, where it neither votes nor sees ratings', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/panel/pomoc');
  const ratings = page.getByText('Oceny artykułów w organizacji');
  await ratings.click();
  await expect(page.getByText(/^Tak: \d+$/).first()).toBeVisible();
  // A topic is picked first so that the change of audience has something to reset: afterwards the
  // button for all topics must be pressed.
  await page.getByRole('button', { name: /^Płatności \d/ }).click();
  await page.getByLabel('Pokaż pomoc dla').selectOption('Rodziców');
  await expect(page.getByRole('button', { name: 'Wszystkie', exact: true })).toHaveAttribute('aria-pressed', 'true');
  await expect(ratings).toBeHidden();
  await page.getByRole('link', { name: /Zapis dziecka na zajęcia/ }).click();
  await expect(page.getByRole('heading', { name: 'Krok po kroku' })).toBeVisible();
  await expect(page.getByText('Czy ten artykuł był pomocny?')).toBeHidden();
});

test('an article links only to places inside the program', async ({ page, signIn }) => {
  await signIn('parent');
  await page.route('**/api/v1/help/zapis-dziecka?*', async (route) => {
    const { article } = await (await route.fetch()).json();
    // The first two paths start with a slash, yet browsers resolve them to another host, so
    // testing for a leading slash would not be enough. Each label repeats its path, which lets the
    // remaining text tell which link survived.
    const paths = ['//obcy.test', '/\\obcy.test', 'https://obcy.test', 'javascript:alert(1)', '/panel/odkrywaj'];
    const links = paths.map((path) => ({ path, label: path }));
    // Tips and related articles are emptied, so that related ones add no links of their own to the
    // exact list expected below.
    await route.fulfill({ json: { article: { ...article, links, tips: null, related: null } } });
  });
  await page.goto('/panel/pomoc?artykul=zapis-dziecka');
  await expect(page.getByRole('article').getByRole('link')).toHaveText(['/panel/odkrywaj']);
});

test('every error’s help link leads to an article that its audience may read', async ({ page, signIn }) => {
  for (const role of ['parent', 'reception', 'instructor', 'owner', 'platform'] as const) {
    await signIn(role);
    // Reception reads the staff column, the other roles the column of their own name. A row
    // without an entry for the role adds nothing.
    const slugs = Object.values(errorHelpArticles).flatMap((row) => row[role === 'reception' ? 'staff' : role] ?? []);
    const { articles } = await (await page.request.get('/api/v1/help')).json();
    // The API may list more articles than the errors point to, but none of those pointed to may be
    // absent.
    expect(articles.map(({ slug }: { slug: string }) => slug)).toEqual(expect.arrayContaining(slugs));
  }
});

test('the operator has no family questions and no messages', async ({ page, signIn }) => {
  await signIn('platform');
  await page.goto('/panel/pomoc?widok=faq');
  // The address asks for the questions tab, which this role does not have; the page must still
  // open with these two tabs.
  await expect(page.getByRole('tab')).toHaveText(['Artykuły', 'Wsparcie']);
  const contact = page.getByRole('region', { name: 'Kontakt z obsługą' });
  await expect(contact).toBeVisible();
  await expect(contact.getByRole('link')).toHaveCount(0);
  await expectAccessible(page);
  await contact.getByRole('button', { name: 'Zgłoś problem' }).click();
  await expect(page).toHaveURL(/\?widok=zgloszenia$/);
  await expect(page.getByRole('tab', { name: 'Wsparcie' })).toHaveAttribute('aria-selected', 'true');
});
