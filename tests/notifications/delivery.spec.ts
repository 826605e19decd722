/*
 * Checks the delivery settings as an administrator: pausing channels, reminder days, repeating and
 * cancelling deliveries, and own template texts. Much of it concerns two people saving at once,
 * where each save may carry only what its author changed. A second session or a direct API call
 * makes the foreign change, and held or lost answers create the moments in which the page cannot
 * know what was stored.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';
import { arrange, holdReads, holdWrites } from '../support/trouble';

test.beforeEach(async ({ page, signIn }) => {
  await signIn('admin');
  await page.goto('/panel/powiadomienia?tab=dostawy');
});

test('a channel that somebody paused meanwhile is a conflict until the refresh', async ({ page }) => {
  const pause = page.getByRole('button', { name: 'SMS Wstrzymaj kolejkę' });
  await expect(pause).toBeVisible();
  await expectAccessible(page);
  const { csrf } = await (await page.request.get('/api/v1/me')).json();
  // Pauses push past the open page, which goes on holding the older version and therefore gets a
  // conflict on its next click.
  await page.request.post('/api/v1/notifications/dispatch', {
    headers: { 'X-CSRF-Token': csrf },
    data: { version: 1, paused: ['push'] },
  });
  await pause.click();
  await expect(page.getByRole('alert')).toContainText('zmienił się w międzyczasie');
  await page.getByRole('button', { name: 'Odśwież' }).click();

  // The write is held so that the state during saving lasts long enough to be checked: meanwhile
  // the reminder days are locked, too.
  const release = await holdWrites(page, '/notifications/dispatch');
  await pause.click();
  await expect(page.getByRole('button', { name: '7 dni przed' })).toBeDisabled();
  release();
  // Both channels are paused now. The second save added SMS to the colleague's push instead of
  // replacing it; the list demands exactly these two, in this order.
  await expect(page.getByRole('button', { name: /Wznów kolejkę/ })).toHaveText([/^Push/, /^SMS/]);
});

test('payment reminders need a day', async ({ page }) => {
  const days = page.getByRole('button', {
    name: /^\d+ (dzień|dni) (przed|po terminie)$|^W dniu terminu$/,
    pressed: true,
  });
  await expect(days).toHaveCount(5);
  // A click releases the button, which then no longer matches `pressed: true`. So `first()` is a
  // different day in each round, and the loop ends when none is left.
  while (await days.count()) await days.first().click();
  const save = page.getByRole('button', { name: 'Zapisz harmonogram' });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('Wybierz dzień przypomnienia o płatności.');
  await expect(page.getByRole('alert')).toBeInViewport();
  // With payment reminders off, an empty choice of days is no longer an error.
  await page.getByLabel('Przypominaj o płatnościach').uncheck();
  await save.click();
  await expect(page.getByText('Harmonogram przypomnień zapisany.')).toBeVisible();
});

test('reminder days are kept while payment reminders are off', async ({ page }) => {
  const week = page.getByRole('button', { name: '7 dni przed' });
  await week.click();
  await page.getByLabel('Przypominaj o płatnościach').uncheck();
  await page.getByRole('button', { name: 'Zapisz harmonogram' }).click();
  await expect(page.getByText('Harmonogram przypomnień zapisany.')).toBeVisible();
  // Only the reload shows that the days were stored and not just left standing in the form.
  await page.reload();
  await expect(week).toBeDisabled();
  await expect(week).toHaveAttribute('aria-pressed', 'true');
});

test("a colleague's change of the reminders stays under somebody else's", async ({ page, secondPerson }) => {
  const colleague = await secondPerson('owner');
  await colleague.goto('/panel/powiadomienia?tab=dostawy');
  for (const [person, label] of [
    [colleague, 'Przypominaj o płatnościach'],
    [page, 'Przypominaj o zajęciach'],
  ] as const) {
    // Looks at `page` in both rounds: its form was loaded before the colleague saves, so it still
    // holds the old value that must not be written back.
    await expect(page.getByLabel(label)).toBeChecked();
    await person.getByLabel(label).uncheck();
    await person.getByRole('button', { name: 'Zapisz harmonogram' }).click();
    await expect(person.getByText('Harmonogram przypomnień zapisany.')).toBeVisible();
  }
  await expect(page.getByLabel('Przypominaj o płatnościach')).not.toBeChecked();
  await expect(page.getByLabel('Przypominaj o zajęciach')).not.toBeChecked();
});

test('each reminder day is a choice of its own, also when it is taken back after a lost answer', async ({
  page,
  secondPerson,
}) => {
  const colleague = await secondPerson('owner');
  await colleague.goto('/panel/powiadomienia?tab=dostawy');
  // Without `exact` a name also matches as part of a longer one, as "4 dni przed" does in "14 dni
  // przed".
  const day = (person: Page, days: number) => person.getByRole('button', { name: `${days} dni przed`, exact: true });
  const save = (person: Page) => person.getByRole('button', { name: 'Zapisz harmonogram' }).click();
  const expectSaved = async (person: Page, days: number[]) => {
    await expect(person.getByText('Harmonogram przypomnień zapisany.')).toBeVisible();
    // Asks the server for the stored days, so the result does not depend on what either form
    // shows.
    const { reminders } = await (await page.request.get('/api/v1/notifications/manage')).json();
    expect(reminders.before_days).toEqual(days);
  };
  await expect(day(page, 3)).toHaveAttribute('aria-pressed', 'true');
  await day(colleague, 3).click();
  await save(colleague);
  await expectSaved(colleague, [0]);
  await day(page, 14).click();
  await save(page);
  // The page still showed day 3 as chosen when it added 14. The result is [14, 0] and not [14, 3,
  // 0], so only its own change was applied.
  await expectSaved(page, [14, 0]);
  await expect(day(page, 3)).toHaveAttribute('aria-pressed', 'false');

  // Saves day 7 with the answer lost. The write is let go only after reads are held, so the page
  // cannot yet learn what was stored when the alert appears; `meanwhile` acts in that gap. Then
  // the reads are released and their answer awaited.
  const saveWithoutAnswer = async (meanwhile?: () => Promise<void>) => {
    await arrange(page, { path: '/notifications/reminders', lose: true });
    const sendOff = await holdWrites(page, '/notifications/reminders');
    const sent = page.waitForRequest('**/notifications/reminders');
    await day(page, 7).click();
    await save(page);
    await sent;
    const showStored = await holdReads(page, '/notifications/manage', 1);
    sendOff();
    await expect(page.getByRole('alert')).toContainText('Zmiana mogła zostać zapisana.');
    await meanwhile?.();
    const shown = page.waitForResponse('**/notifications/manage');
    showStored();
    await shown;
  };
  // Day 7 was stored, but the page does not know it. Taking it back must still be sent as a
  // change, or the server would keep [14, 7, 0].
  await saveWithoutAnswer(() => day(page, 7).click());
  await save(page);
  await expectSaved(page, [14, 0]);

  await saveWithoutAnswer();
  await colleague.reload();
  await day(colleague, 7).click();
  await save(colleague);
  await expectSaved(colleague, [14, 0]);
  // After the refresh the colleague's removal counts, and the page's earlier try at day 7 must not
  // bring it back.
  await page.evaluate(() => dispatchEvent(new Event('orva-outdated')));
  await expect(day(page, 7)).toHaveAttribute('aria-pressed', 'false');

  // A refused try has changed nothing: taken back, it leaves the colleague's day alone.
  await arrange(page, { path: '/notifications/reminders', status: 422, message: 'Nie teraz.' });
  await day(page, 7).click();
  await save(page);
  await expect(page.getByRole('alert')).toContainText('Nie teraz.');
  // The second click undoes a choice that was never stored, so nothing may remain to be sent for
  // day 7.
  await day(page, 7).click();
  await colleague.reload();
  await day(colleague, 7).click();
  await save(colleague);
  await expectSaved(colleague, [14, 7, 0]);
  await day(page, 5).click();
  await save(page);
  // The colleague's 7 survives the page's save of day 5. Had the undone click counted as a
  // removal, the result would be [14, 5, 0].
  await expectSaved(page, [14, 7, 5, 0]);
});

test('an uncertain delivery is sent again after a warning, and then cancelled', async ({ page }) => {
  const rows = page.getByRole('listitem').filter({ hasText: 'Próby:' });
  await expect(rows).toHaveCount(20);
  await page.getByRole('button', { name: 'Pokaż starsze dostawy' }).click();
  await rows.filter({ hasText: 'Niepewny wynik' }).getByRole('button', { name: 'Ponów' }).click();
  await expect(page.getByRole('dialog')).toContainText('drugi raz');
  await page.getByRole('button', { name: 'Potwierdzam ponowienie' }).click();
  await expect(page.getByText('Dostawa wróciła do kolejki.')).toBeInViewport();

  await rows.filter({ hasText: 'Oczekuje na konfigurację' }).getByRole('button', { name: 'Anuluj dostawę' }).click();
  await page.getByRole('button', { name: 'Potwierdzam anulowanie' }).click();
  // Cancelled e-mail deliveries are left out, so the count covers just the one that was cancelled
  // here.
  await expect(rows.filter({ hasText: 'Anulowana', hasNotText: 'E-mail' })).toHaveCount(1);
  // Twenty rows came first and twenty more with the older ones; repeating and cancelling must not
  // fold the list back to its first page.
  await expect(rows).toHaveCount(40);
});

test('a template gets its own text and loses it again', async ({ page }) => {
  const card = page.getByRole('article').filter({ hasText: 'Potwierdzenie wpłaty' });
  const customize = card.getByRole('button', { name: 'Dostosuj treść' });
  await customize.click();
  const body = page.getByRole('textbox', { name: 'Treść' });
  await body.fill('Mamy XXX, {{kto}}');
  // "Mamy " has five characters, so 5 to 8 selects exactly "XXX". The variable's button has to
  // replace the selection and leave the caret behind it, where the "!" then lands.
  await body.evaluate((area: HTMLTextAreaElement) => area.setSelectionRange(5, 8));
  await page.getByRole('button', { name: '{{amount}}' }).click();
  await page.keyboard.type('!');
  await page.getByRole('button', { name: 'Zapisz szablon' }).click();
  await expect(page.getByRole('alert')).toHaveText('Ten szablon nie ma zmiennej: kto');
  // A refused template keeps what was typed, so the writer corrects it instead of starting again.
  await expect(body).toHaveValue('Mamy {{amount}}!, {{kto}}');
  await expectAccessible(page);

  await body.fill('Mamy {{amount}}!');
  await page.getByRole('button', { name: 'Zapisz szablon' }).click();
  await expect(card).toContainText('Mamy {{amount}}!');
  await expect(customize).toBeFocused();
  await customize.click();
  const restore = page.getByRole('button', { name: 'Przywróć treść domyślną' });
  await restore.click();
  const question = page.getByRole('dialog', { name: 'Przywróć treść domyślną' });
  await expect(question).toContainText('Własna treść zostanie usunięta.');
  await question.getByRole('button', { name: 'Wróć', exact: true }).click();
  // Backing out of the question returns the focus to the button that opened it, so somebody using
  // the keyboard does not lose their place.
  await expect(restore).toBeFocused();
  await restore.click();
  await question.getByRole('button', { name: 'Przywróć treść domyślną' }).click();
  await expect(card).toContainText('Zaksięgowaliśmy');
  await expect(card).not.toContainText('Własna treść');
});
