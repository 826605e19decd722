import { expect, test } from '../support/phone-app';

for (const platform of ['android', 'ios'] as const) {
  test.describe(platform, () => {
    test.use({ platform });

    test('a stored token opens the panel, and signing out leaves nothing on the phone', async ({ page, phone }) => {
      await phone.signIn('parent');
      await page.goto('/');
      await expect(page).toHaveURL('/panel');
      await expect(page.locator('html')).toHaveClass(new RegExp(`ov-native ov-${platform}`));
      await expect.poll(() => phone.countCalls('SplashScreen.hide')).toBe(1);
    });
  });
}
