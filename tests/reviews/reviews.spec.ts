/*
 * Follows a review from the author's account page to the operator's moderation list and back. Some
 * tests keep two pages open at once, so that what one person does meets the state the other still
 * has on screen. The rest cover a lost answer to a save and the paging of the list, where
 * responses are arranged or replaced before the action that triggers them.
 */
import { expect, expectAccessible, test } from '../support/app';
import { arrange } from '../support/trouble';

test('a review reaches moderation, and the reason for hiding it its author', async ({ page, signIn, secondPerson }) => {
  await signIn('parent');
  await page.goto('/panel/konto#opinia');
  const card = page.locator('#opinia');
  await expect(card.getByRole('heading')).toBeFocused();
  const publish = card.getByRole('button', { name: 'Opublikuj opinię' });
  // Publishing an empty form has to move the focus to the rating, the first thing that is lacking.
  await publish.click();
  await expect(card.getByRole('radio', { name: '1 z 5' })).toBeFocused();
  await card.getByRole('radio', { name: '4 z 5' }).check();
  await card.getByLabel('Twoje doświadczenie').fill('Plan trojga dzieci mieści się w kieszeni.');
  const title = card.getByLabel('Tytuł');
  // A bare domain without a protocol already counts as a link here. The hint appears while typing,
  // and publishing then returns the focus to the title with the same hint as its accessible
  // description.
  await title.fill('Zapisy na klub.pl');
  await expect(card.getByText('Tytuł: Usuń proszę linki')).toBeVisible();
  await publish.click();
  await expect(title).toBeFocused();
  await expect(title).toHaveAccessibleDescription(/Usuń proszę linki/);
  await expectAccessible(page);
  await title.fill('Wygodnie');
  await publish.click();
  await expect(card.getByRole('status')).toContainText('jest już widoczna');

  const operator = await secondPerson('platform');
  await operator.goto('/panel');
  const review = operator.getByRole('listitem').filter({ hasText: 'mieści się w kieszeni' });
  await review.getByRole('button', { name: 'Odpowiedz' }).click();
  await review.getByRole('textbox').fill('Dziękujemy!');
  await review.getByRole('button', { name: 'Opublikuj odpowiedź' }).click();
  await review.getByRole('button', { name: 'Ukryj' }).click();
  const dialog = operator.getByRole('dialog');
  // Four characters are typed, but two remain without the spaces, which is below the minimum of
  // three. Counting the raw length would let this reason through.
  await dialog.getByRole('textbox').fill(' ab ');
  await dialog.getByRole('button', { name: 'Ukryj opinię' }).click();
  await expect(dialog.getByRole('alert')).toContainText('co najmniej 3 znaki');
  await dialog.getByRole('textbox').fill('Do sprawdzenia');
  await dialog.getByRole('button', { name: 'Ukryj opinię' }).click();
  await expect(review).toContainText('Powód ukrycia: Do sprawdzenia');

  // The author's page was loaded before the operator replied and hid the review, so it is reloaded
  // to show both.
  await page.reload();
  await expect(card).toContainText('Powód: Do sprawdzenia');
  await expect(card).toContainText('Odpowiedź Orvano Dziękujemy!');
  await card.getByRole('button', { name: 'Wycofaj opinię' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Wycofaj opinię' }).click();
  await expect(title).toHaveValue('');

  // The author has withdrawn the review while the operator's list still shows it. Restoring it
  // cannot succeed any more, so the list is refreshed and the row disappears.
  await review.getByRole('button', { name: 'Przywróć publikację' }).click();
  await expect(operator.getByText('Lista została odświeżona')).toBeVisible();
  await expect(review).toHaveCount(0);
});

test('what was typed outlives a lost answer', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/konto');
  const card = page.locator('#opinia');
  await card.getByRole('radio', { name: '5 z 5' }).check();
  await card.getByLabel('Twoje doświadczenie').fill('Pierwsza wersja mojej opinii.');
  // The answer to the save is lost, not refused. The next attempt goes through a button named
  // "Zapisz zmiany" instead of "Opublikuj opinię", so by then the form treats the review as one
  // that exists, and the second text must win.
  await arrange(page, { path: '/me/review', method: 'PUT', lose: true });
  await card.getByRole('button', { name: 'Opublikuj opinię' }).click();
  await expect(card.getByRole('alert')).toContainText('Brak połączenia');
  await card.getByLabel('Twoje doświadczenie').fill('Druga wersja mojej opinii.');
  await card.getByRole('button', { name: 'Zapisz zmiany' }).click();
  await expect(card.getByRole('figure', { name: 'Tak wygląda' })).toContainText('Druga wersja');
});

test("an operator's reply is not written over a colleague's", async ({ context, page, signIn }) => {
  await signIn('platform');
  // Opens the reply form on the given page and returns the review's locator, which stays bound to
  // that page. Two calls with two pages therefore give two independent forms for the same review.
  const open = async (operator: typeof page) => {
    await operator.goto('/panel');
    const review = operator.getByRole('listitem').filter({ hasText: 'Babcia odbiera' }).first();
    await review.getByRole('button', { name: 'Odpowiedz' }).click();
    return review;
  };
  const review = await open(page);
  await review.getByRole('textbox').fill('Cieszymy się!');
  // The colleague opens and publishes after the first form was opened, which leaves the first page
  // with an outdated idea of the reply. Opening both forms one after the other's save would
  // produce no conflict.
  const colleague = await open(await context.newPage());
  await colleague.getByRole('textbox').fill('Dziękujemy.');
  await colleague.getByRole('button', { name: 'Opublikuj odpowiedź' }).click();
  await expect(colleague).toContainText(/Odpowiedź Orvano.*Dziękujemy\./);

  // The outdated save must not go through. The field takes over the colleague's text, while the
  // operator's own words are shown beside it as unsaved, so that the two can be merged by hand and
  // saved again.
  await review.getByRole('button', { name: 'Opublikuj odpowiedź' }).click();
  await expect(review.getByRole('textbox')).toHaveValue('Dziękujemy.');
  await expect(review).toContainText('Twoja wersja, niezapisana: Cieszymy się!');
  await review.getByRole('textbox').fill('Dziękujemy. Cieszymy się!');
  await review.getByRole('button', { name: 'Zapisz odpowiedź' }).click();
  await expect(review).toContainText(/Odpowiedź Orvano.*Dziękujemy\. Cieszymy się!/);

  await review.getByRole('button', { name: 'Edytuj odpowiedź' }).click();
  const remove = review.getByRole('button', { name: 'Usuń odpowiedź' });
  const question = page.getByRole('dialog');
  await remove.click();
  await expect(question).toContainText('Dziękujemy. Cieszymy się!');
  // Backing out must leave the reply in place and return the focus to the button that opened the
  // question. The second press then confirms the removal.
  await question.getByRole('button', { name: 'Wróć' }).click();
  await expect(remove).toBeFocused();
  await remove.click();
  await question.getByRole('button', { name: 'Usuń odpowiedź' }).click();
  await expect(page.getByText('Odpowiedź usunięta.')).toBeVisible();
  await expect(review.getByRole('button', { name: 'Odpowiedz' })).toBeVisible();
});

test('the moderation list grows by twenty, up to a hundred', async ({ page, signIn }) => {
  await signIn('platform');
  // The replacement returns as many rows as the limit asks for, so the number of rows on screen
  // reveals the limit that was sent. The total of 130 lies above the ceiling of 100, so the list
  // has to stop although more reviews exist.
  await page.route('**/platform-center/reviews?*', (route) => {
    const length = Number(new URL(route.request().url()).searchParams.get('limit'));
    const items = Array.from({ length }, (_, id) => ({ id: `${id}`, rating: 5, author: 'Ala', status: 'published' }));
    return route.fulfill({ json: { items, total: 130 } });
  });
  await page.goto('/panel');
  const reviews = page.locator('.rv-list > li');
  const more = page.getByRole('button', { name: 'Wczytaj więcej opinii' });
  const limitNote = page.getByText('Widzisz 100 najnowszych opinii.');
  // The list starts at 20, so three presses give 40, 60 and 80. The step to 100 is left for the
  // failure below.
  for (const count of [40, 60, 80]) {
    await more.click();
    await expect(reviews).toHaveCount(count);
  }
  // Playwright tries the route registered last first, and this one is used up after a single
  // request. The press fails with 400, and the retry falls through to the earlier route and gets
  // its 100 rows.
  await page.route('**/platform-center/reviews?*', (route) => route.fulfill({ status: 400 }), { times: 1 });
  await more.click();
  const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
  await expect(retry).toBeVisible();
  await expect(limitNote).toBeHidden();
  await retry.click();
  await expect(reviews).toHaveCount(100);
  await expect(limitNote).toBeVisible();
  await expect(more).toBeHidden();
  // Changing the filter starts again from the first twenty instead of keeping the limit of 100.
  await page.getByLabel('Ocena', { exact: true }).selectOption('5');
  await expect(reviews).toHaveCount(20);
});
