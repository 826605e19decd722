/*
 * Covers the start of the phone app, its sign-in and sign-out, and the invitations to pushes and
 * reminders. The phone fixture plays the device: tests set its stored values, permission and
 * failures beforehand, then read its storage, planned reminders and counted plugin calls. The page
 * is driven through its Polish labels, and the server is asked directly where the screen alone
 * would prove too little. What is set on the phone has to be in place before the page action that
 * depends on it.
 */
import { expect, test } from '../support/phone-app';
import { holdReads } from '../support/trouble';

for (const platform of ['android', 'ios'] as const) {
  test.describe(platform, () => {
    // Sets the platform for this group, so the same story runs once as Android and once as iOS.
    // The class on the html element below has to follow it.
    test.use({ platform });

    test('a stored session opens the panel; pushes go on, and off with the sign-out', async ({ page, phone }) => {
      const user = await phone.signIn('parent');
      // The permission is still undecided, so the app has to invite the person before pushes can
      // be turned on.
      phone.permission = 'prompt';
      await page.goto('/');
      await expect(page).toHaveURL('/panel');
      await expect(page.locator('html')).toHaveClass(new RegExp(`ov-native ov-${platform}`));

      const invitation = page.getByRole('region', { name: 'Bądź na bieżąco' });
      await invitation.getByRole('button', { name: 'Włącz powiadomienia' }).click();
      await expect(invitation.getByText('Gotowe. Powiadomienia na tym telefonie są włączone.')).toBeVisible();
      // The phone keeps whose registration this is, by person and organization, and the server has
      // to count one device for the same person.
      expect(phone.secure.get('orva_push_owner')).toEqual({ user_id: user.id, tenant_id: user.tenant_id });
      expect(await phone.ask('/notifications/preferences')).toMatchObject({ push: true, devices: 1 });
      expect(phone.countCalls('SplashScreen.hide')).toBe(1);

      await page.getByRole('button', { name: user.name }).click();
      await page.getByRole('button', { name: 'Wyloguj' }).click();
      await expect(page).toHaveURL('/logowanie');
      // Signing out empties the whole secure storage: the session goes, and with it the push token
      // and its owner.
      expect([...phone.secure.keys()]).toEqual([]);

      // Back on the same phone, pushes are offered again, and come.
      await page.getByLabel('E-mail lub alias').fill('parent@przyklad.test');
      await page.getByLabel('Hasło', { exact: true }).fill('orvano-przyklad');
      await page.getByRole('button', { name: 'Zaloguj się' }).click();
      await invitation.getByRole('button', { name: 'Włącz powiadomienia' }).click();
      await expect(invitation.getByText('Gotowe. Powiadomienia na tym telefonie są włączone.')).toBeVisible();
      // After the second sign-in the stored token has to be the one that the phone gave out, so
      // the registration was made anew after storage had been emptied.
      expect(phone.secure.get('orva_push_token')).toBe(phone.pushTokens[0]);
    });
  });
}

test('a registration of the phone’s previous person does not stop a sign-out', async ({ page, phone }) => {
  const user = await phone.signIn('parent');
  // Leaves a registration on the phone whose owner is somebody else in the same organization. The
  // server is told to refuse its removal with 403, which the sign-out has to survive.
  phone.secure.set('orva_push_token', 'push-token');
  phone.secure.set('orva_push_owner', { user_id: 'somebody', tenant_id: user.tenant_id });
  await phone.ask('/sample/arrange', { path: '/notifications/devices', method: 'DELETE', status: 403 });
  await page.goto('/');
  await page.getByRole('button', { name: user.name }).click();
  await page.getByRole('button', { name: 'Wyloguj' }).click();
  await expect(page).toHaveURL('/logowanie');
  // Reaching the sign-in page is not enough: the app must not have crashed, and the session must
  // be gone from storage.
  expect([phone.hasCrashed, phone.secure.has('orva_session')]).toEqual([false, false]);
});

test('a phone that refuses to keep the session still signs in, with the panel in the form’s place', async ({
  page,
  phone,
}) => {
  // Every write to secure storage fails from here on, so the session can't be stored while the
  // person signs in.
  phone.failing.set('SecureStorage.internalSetItem', 'No space left on device');
  await page.goto('/');
  await page.getByLabel('E-mail lub alias').fill('parent@przyklad.test');
  await page.getByLabel('Hasło', { exact: true }).fill('orvano-przyklad');
  // The length of the history is taken just before signing in. If it is the same afterwards, the
  // panel took the entry of the form, and going back does not lead to the form.
  const pages = await page.evaluate(() => history.length);
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await expect(page).toHaveURL('/panel');
  await expect(page.getByRole('navigation', { name: 'Szybka nawigacja' })).toBeVisible();
  expect(await page.evaluate(() => history.length)).toBe(pages);
});

test('nothing is offered for printing', async ({ page, phone }) => {
  await phone.signIn('instructor');
  await page.goto('/panel/obecnosci');
  await page.getByRole('tab', { name: 'Szybkie akcje' }).click();
  // Waits for a neighbouring button first. A button that is not drawn yet counts as hidden too, so
  // the check below would pass too early without this.
  await expect(page.getByRole('button', { name: 'Odśwież dane' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Drukuj listę' })).toBeHidden();
  await page.goto('/panel/kalendarz');
  await expect(page.getByRole('button', { name: 'Filtry' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Drukuj' })).toBeHidden();
});

test('reminders are offered once the pushes are settled', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/panel');
  const pushes = page.getByRole('region', { name: 'Bądź na bieżąco' });
  const reminders = page.getByRole('region', { name: 'Nie przegap zajęć' });
  await expect(pushes).toBeVisible();
  // The two invitations don't stand together: reminders wait until pushes are answered, and "Nie
  // teraz" is an answer as well.
  await expect(reminders).toBeHidden();
  await pushes.getByRole('button', { name: 'Nie teraz' }).click();
  await reminders.getByRole('button', { name: 'Włącz przypomnienia' }).click();
  // The pattern asks for a first digit from 1 to 9, so a message about 0 reminders does not pass.
  // The phone's own list is checked next.
  await expect(reminders.getByText(/^Zaplanowano przypomnienia: [1-9]/)).toBeVisible();
  expect(phone.planned.length).toBeGreaterThan(0);
});

test('an invitation that comes late is seen', async ({ page, phone }) => {
  await phone.signIn('instructor');
  // Holds back the answer on which the invitation waits, so that it appears after the heading has
  // been drawn.
  const release = await holdReads(page, '/notifications/client-config');
  await page.goto('/panel');
  await expect(page.getByRole('heading', { name: 'Cześć, Natalia!' })).toBeVisible();
  release();
  const invitation = page.getByRole('region', { name: 'Bądź na bieżąco' });
  // A ratio of 1 means that the whole invitation is in view, not just its edge.
  await expect(invitation).toBeInViewport({ ratio: 1 });

  // From the next start on it stands there before anybody can press what lies below.
  await holdReads(page, '/notifications/client-config');
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Cześć, Natalia!' })).toBeVisible();
  await expect(invitation).toBeVisible();
});

test('the back button leads nobody into the pages of the person before', async ({ page, phone }) => {
  const { name } = await phone.signIn('parent');
  await page.goto('/panel');
  const bar = page.getByRole('navigation', { name: 'Szybka nawigacja' });
  // Fills the history with pages of the parent, which the instructor's back button must not reach
  // later.
  await bar.getByRole('link', { name: 'Odkrywaj' }).click();
  await bar.getByRole('link', { name: 'Kalendarz' }).click();
  await page.getByRole('button', { name }).click();
  await page.getByRole('button', { name: 'Wyloguj' }).click();
  await page.getByLabel('E-mail lub alias').fill('instructor@przyklad.test');
  await page.getByLabel('Hasło', { exact: true }).fill('orvano-przyklad');
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await bar.getByRole('link', { name: 'Obecności' }).click();
  await expect(page).toHaveURL('/panel/obecnosci');

  // The flag says both times that there is a page to go back to. The first press leads to the
  // panel, but the second has to minimize the app, since what lies behind belongs to the parent.
  await phone.raise('App', 'backButton', { canGoBack: true });
  await expect(page).toHaveURL('/panel');
  await phone.raise('App', 'backButton', { canGoBack: true });
  await expect.poll(() => phone.countCalls('App.minimizeApp')).toBe(1);
  await expect(page).toHaveURL('/panel');
});
