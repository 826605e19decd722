/*
 * Drives the settings tab of the notifications page in a browser as a guardian and checks what the
 * form shows, keeps and stores. Each test signs in before it opens the address, then works through
 * roles and labels as a person would. Trouble is set up just before the press that should meet it:
 * an arranged refusal, a held write or a route handler. The push tests take their page and sign-in
 * from the phone fixture, the others from the ordinary one.
 */
import { expect, expectAccessible, screens, test } from '../support/app';
import { test as phoneTest } from '../support/phone-app';
import { holdWrites } from '../support/trouble';

const address = '/panel/powiadomienia?tab=ustawienia';

test('choices survive a refusal, and cannot be changed while they are saved', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('parent');
  await page.goto(address);
  const save = page.getByRole('button', { name: 'Zapisz ustawienia' });
  const cell = page.getByRole('checkbox', { name: 'Wiadomości: E-mail' });
  // Switching the whole channel off disables its cells but leaves their ticks, so the single
  // choices are still there when the channel comes back.
  await page.getByRole('switch', { name: 'E-mail' }).uncheck();
  await expect(cell).toBeDisabled();
  await expect(cell).toBeChecked();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Cofnij zmiany' }).click();
  await expect(save).toBeDisabled();

  await cell.uncheck();
  // The refusal has to be used up by the first save, because the second press is expected to
  // succeed with nothing arranged anew.
  await page.request.post('/api/v1/sample/arrange', {
    data: { path: '/notifications/preferences', method: 'POST', status: 409, message: 'Konflikt.' },
  });
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('Konflikt.');
  // The hold is placed only after the refusal has been shown. It keeps the second save pending
  // long enough to see the cell disabled.
  const release = await holdWrites(page, '/notifications/preferences');
  await save.click();
  await expect(cell).toBeDisabled();
  release();
  await expect(page.getByText('Ustawienia zapisane.')).toBeInViewport();
  // The reload proves that the choice came from the server and not from what the form still held.
  await page.reload();
  await expect(cell).not.toBeChecked();
});

test('a phone number is confirmed by its code', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto(address);
  const number = page.getByLabel('Numer z prefiksem kraju');
  await number.pressSequentially('(500) 100-200 ');
  await page.getByRole('button', { name: 'Wyślij kod' }).click();
  await expect(page.getByRole('alert')).toHaveText('Podaj numer z prefiksem kraju.');
  // Home puts the caret before the refused number, so the prefix is added without retyping: the
  // field then begins with +48 and the rest stays as typed.
  await number.press('Home');
  await page.keyboard.type('+48 ');
  await number.press('Enter');
  await expect(page.getByText('Kod wysłany.')).toBeInViewport();
  // Letters, dashes and spaces are dropped and the rest is cut to six digits: '12a3-45 67' leaves
  // 1234567, of which 123456 stays.
  await page.getByLabel('Kod z SMS').pressSequentially('12a3-45 67');
  await expect(page.getByLabel('Kod z SMS')).toHaveValue('123456');
  await page.getByRole('button', { name: 'Potwierdź numer' }).click();
  await expect(page.getByText('Na potwierdzony numer +48 ••• ••• 200')).toBeVisible();
});

phoneTest('the phone is registered for push, tried and unregistered', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto(address);
  await page.getByRole('button', { name: 'Włącz push na tym urządzeniu' }).click();
  await expect(page.getByRole('switch', { name: 'Push' })).toBeChecked();
  await page.getByRole('button', { name: 'Wyślij próbne powiadomienie do mnie' }).click();
  await expect(page.getByText('Dostawca przyjął powiadomienie (1 z 1)')).toBeInViewport();
  await page.getByRole('button', { name: 'Wyrejestruj urządzenie' }).click();
  await expect(page.getByText('Włącz push w aplikacji Orvano na telefonie.')).toBeVisible();
});

phoneTest('preferences that could not be loaded after enabling push say so', async ({ page, phone }) => {
  await phone.signIn('parent');
  await page.goto(address);
  const enable = page.getByRole('button', { name: 'Włącz push na tym urządzeniu' });
  await expect(enable).toBeEnabled();
  // Enabling reads and writes the preferences itself; only the load after that fails.
  let written = false;
  await page.route('**/api/v1/notifications/preferences', (route) => {
    // The flag is read before it is set, so the POST itself still passes and the first request
    // after it gets the 400.
    if (written) return route.fulfill({ status: 400 });
    written = route.request().method() === 'POST';
    return route.fallback();
  });
  await enable.click();
  const retry = page.getByRole('button', { name: 'Spróbuj ponownie' });
  await expect(retry).toBeVisible();
  // Clearing the flag lets the retry through; otherwise it would be refused like the load before
  // it.
  written = false;
  await retry.click();
  await expect(page.getByRole('switch', { name: 'Push' })).toBeChecked();
  await expect(retry).toBeHidden();
});

test('settings that were left while they were saved are told by their own name', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/powiadomienia?tab=ustawienia');
  await page.getByRole('switch', { name: /^SMS/ }).click();
  const release = await holdWrites(page, '/notifications/preferences');
  await page.getByRole('button', { name: 'Zapisz ustawienia' }).click();
  await page.getByRole('link', { name: 'Kalendarz' }).click();
  await page.getByRole('button', { name: 'Odrzuć i przejdź' }).click();
  // Released only after the form has been left, so the answer arrives with no form to show it. The
  // toast therefore has to carry the section's heading and the button's name.
  release();
  await expect(page.locator('.toast')).toHaveText(
    'Jak chcesz otrzymywać informacje? · Zapisz ustawienia: Ustawienia zapisane.',
  );
});
