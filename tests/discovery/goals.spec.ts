/*
 * Follows a development goal between two browser sessions: an instructor writes and updates it, a
 * parent confirms each version and downloads a PDF once it is complete. Two saves lose their
 * answer on purpose, so that the repeat has to carry newer input into the entry the server already
 * holds. A second test opens the page with a goal id that contains a slash and checks the request,
 * the message and the way back to the list.
 */
import { expect, expectAccessible, screens, test } from '../support/app';

test('a goal goes from the instructor to the parent, who confirms each version', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  await page.goto('/panel/postepy');
  await page.getByLabel('Uczestnik').selectOption('Ignacy Wójcicki');
  await page.getByRole('button', { name: 'Nowy cel rozwoju' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('Nazwa celu').fill('Gwiazda');
  await dialog.getByLabel('Postęp obserwacji').fill('40');
  await dialog.getByRole('button', { name: 'Dodaj krok' }).click();
  await dialog.getByRole('button', { name: 'Usuń krok 1' }).click();
  // Removing the sole step brings the typed percentage back. With steps present the field is gone
  // and progress follows from them: one of two done gives 50%.
  await expect(dialog.getByLabel('Postęp obserwacji')).toHaveValue('40');
  for (const name of ['Przy drabinkach', 'Po linii']) {
    await dialog.getByRole('button', { name: 'Dodaj krok' }).click();
    // Nothing is clicked first, so the new step's field must take the focus by itself.
    await page.keyboard.type(name);
  }
  await expect(dialog.getByLabel('Postęp obserwacji')).toBeHidden();
  await dialog.getByLabel('Udostępnij tę obserwację').check();
  await expectAccessible(page);
  // The write is carried out but its answer is lost. The next save carries a ticked step as well,
  // and must change that goal instead of adding a second.
  await page.request.post('/api/v1/sample/arrange', { data: { path: '/progress', method: 'POST', lose: true } });
  await dialog.getByRole('button', { name: 'Zapisz i udostępnij' }).click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  // The goal is there, but what is typed now is new to the server.
  await dialog.getByLabel('Ukończono krok 1').check();
  await dialog.getByRole('button', { name: 'Zapisz i udostępnij' }).click();
  const card = page.getByRole('article').filter({ hasText: 'Gwiazda' });
  // An array of one also checks that a single card exists.
  await expect(card).toHaveText([/50%.*1 z 2 kroków/]);
  await card.getByRole('button').click();
  await expect(dialog).toContainText('Po linii');

  const parent = await secondPerson('parent');
  await parent.setViewportSize(screens.phone);
  // The address is taken while the goal is open and leads the parent to the same goal.
  await parent.goto(page.url());
  await parent.getByRole('button', { name: 'Potwierdź zapoznanie' }).click();
  await expect(parent.getByText('Zapoznano się z tą wersją')).toBeVisible();
  await expect(parent.getByRole('button', { name: 'Karta osiągnięcia PDF' })).toBeHidden();
  await expectAccessible(parent);

  await dialog.getByRole('button', { name: 'Aktualizuj obserwację' }).click();
  await dialog.getByLabel('Ukończono krok 2').check();
  await page.request.post('/api/v1/sample/arrange', { data: { path: '/progress/*', method: 'PATCH', lose: true } });
  await dialog.getByRole('button', { name: 'Zapisz i udostępnij' }).click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  // Changed after the lost answer, so the repeat differs from what the server has stored; both the
  // ticked step and the new name must survive.
  await dialog.getByLabel('Nazwa celu').fill('Gwiazda po linii');
  await dialog.getByRole('button', { name: 'Zapisz i udostępnij' }).click();
  await expect(card).toHaveText([/100%.*Gwiazda po linii/]);

  await parent.reload();
  // The earlier confirmation held for the previous version, so it is asked for again.
  await expect(parent.getByRole('button', { name: 'Potwierdź zapoznanie' })).toBeVisible();
  // Listens before the click, or a fast download could be missed.
  const download = parent.waitForEvent('download');
  await parent.getByRole('button', { name: 'Karta osiągnięcia PDF' }).click();
  expect((await download).suggestedFilename()).toBe('Orvano-osiagniecie.pdf');
});

test('the goal named in the address stays one segment of the path, and its refusal has a way out', async ({
  page,
  signIn,
}) => {
  await signIn('parent');
  // The slash is sent as %2F. Left as it is, the path would resolve to /api/v1/bootstrap and read
  // another resource.
  const asked = page.waitForRequest('**/api/v1/progress/..%2Fbootstrap');
  await page.goto('/panel/postepy?skill=../bootstrap');
  await asked;
  await expect(page.getByRole('alert')).toContainText('Nie znaleziono wpisu');
  await page.getByRole('button', { name: 'Odśwież postępy' }).click();
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(page.getByLabel('Widok').getByRole('option')).toHaveText(['Wszystkie cele', 'W rozwoju', 'Ukończone']);

  const opener = page.getByRole('button', { name: 'Zobacz ścieżkę' }).first();
  await opener.press('Enter');
  await page.getByRole('dialog').press('Escape');
  await expect(opener).toBeFocused();
  await expectAccessible(page);
});
