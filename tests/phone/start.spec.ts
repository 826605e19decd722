import { expect, test } from '../support/phone-app';
import { holdReads } from '../support/trouble';

for (const platform of ['android', 'ios'] as const) {
  test.describe(platform, () => {
    test.use({ platform });

    test('a stored session opens the panel; pushes go on, and off with the sign-out', async ({ page, phone }) => {
      const user = await phone.signIn('parent');
      phone.permission = 'prompt';
      await page.goto('/');
      await expect(page).toHaveURL('/panel');
      await expect(page.locator('html')).toHaveClass(new RegExp(`ov-native ov-${platform}`));

      const invitation = page.getByRole('region', { name: 'Bądź na bieżąco' });
      await invitation.getByRole('button', { name: 'Włącz powiadomienia' }).click();
      await expect(invitation.getByText('Gotowe. Powiadomienia na tym telefonie są włączone.')).toBeVisible();
      expect(phone.secure.get('orva_push_owner')).toEqual({ user_id: user.id, tenant_id: user.tenant_id });
      expect(await phone.ask('/notifications/preferences')).toMatchObject({ push: true, devices: 1 });
      expect(phone.countCalls('SplashScreen.hide')).toBe(1);

      await page.getByRole('button', { name: user.name }).click();
      await page.getByRole('menuitem', { name: 'Wyloguj' }).click();
      await expect(page).toHaveURL('/logowanie');
      expect([...phone.secure.keys()]).toEqual([]);
    });
  });
}

test('reminders are offered once the pushes are settled', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto('/panel');
  const pushes = page.getByRole('region', { name: 'Bądź na bieżąco' });
  const reminders = page.getByRole('region', { name: 'Nie przegap zajęć' });
  await expect(pushes).toBeVisible();
  await expect(reminders).toBeHidden();
  await pushes.getByRole('button', { name: 'Nie teraz' }).click();
  await reminders.getByRole('button', { name: 'Włącz przypomnienia' }).click();
  await expect(reminders.getByText(/^Zaplanowano przypomnienia: [1-9]/)).toBeVisible();
  expect(phone.planned.length).toBeGreaterThan(0);
});

test('an invitation that comes late is seen', async ({ page, phone }) => {
  await phone.signIn('instructor');
  const release = await holdReads(page, '/notifications/client-config');
  await page.goto('/panel');
  await expect(page.getByRole('heading', { name: 'Cześć, Natalia!' })).toBeVisible();
  release();
  const invitation = page.getByRole('region', { name: 'Bądź na bieżąco' });
  await expect(invitation).toBeInViewport({ ratio: 1 });
});
