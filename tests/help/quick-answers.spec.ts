/*
 * Takes a new message through the panel of ready answers, once for each screen size, since the
 * panel has to fit into all of them. Loading fails first and is retried, then the panel is closed
 * by keyboard and opened again to insert an answer.
 */
import { expect, expectAccessible, screens, test } from '../support/app';

for (const [name, size] of Object.entries(screens)) {
  test(`a ready answer goes into a new message on a ${name}`, async ({ page, signIn }) => {
    await page.setViewportSize(size);
    await signIn('instructor');
    await page.goto('/panel/wiadomosci');
    await page.getByRole('button', { name: 'Nowa wiadomość' }).click();
    const dialog = page.getByRole('dialog');
    const button = dialog.getByRole('button', { name: 'Gotowe odpowiedzi', exact: true });
    const panel = dialog.getByRole('region', { name: 'Gotowe odpowiedzi' });
    // Nothing resets this failure before the retry, so the test counts on it being used up by one
    // request.
    const trouble = { path: '/help/answers', method: 'GET', status: 400, message: 'Przerwa.' };
    await page.request.post('/api/v1/sample/arrange', { data: trouble });
    await button.click();
    await expect(panel.getByRole('alert')).toContainText('Przerwa.');
    await panel.getByRole('button', { name: 'Spróbuj ponownie' }).click();
    await expect(panel.getByText('Potwierdzenie zapisu')).toBeVisible();
    await expect(panel).toBeInViewport({ ratio: 0.99 });
    await expectAccessible(page);

    await page.keyboard.press('Escape');
    await expect(panel).toBeHidden();
    // Escape closes the panel but not the message around it, and focus returns to the button that
    // opened it.
    await expect(button).toBeFocused();

    await button.click();
    await expect(panel.getByRole('searchbox')).toBeFocused();
    await panel.getByRole('button', { name: /^FAQ organizacji/ }).click();
    await panel.getByRole('searchbox').fill('HULAJNOGĘ');
    await panel.getByRole('button', { name: /^Wstaw odpowiedź/ }).click();
    await expect(panel).toBeHidden();
    // The pattern fixes the beginning alone, so more text may follow the inserted answer.
    await expect(dialog.locator('textarea')).toHaveValue(/^Stojaki są przy głównym wejściu\./);
  });
}
