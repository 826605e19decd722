import { expect, test } from '../support/phone-app';

test('attendance taken without a connection waits on the phone and is sent later', async ({ page, phone }) => {
  await phone.signIn('instructor');
  await page.goto('/panel/obecnosci');
  const row = page.getByRole('listitem').filter({ hasText: 'Nie oznaczono' }).last();
  const name = String(await row.locator('b').first().textContent());
  const marked = page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem').filter({ hasText: name });
  const status = marked.getByRole('button', { name: /^Status:/ });
  const save = page.getByRole('button', { name: 'Zapisz obecność' });

  await phone.connect(false);
  // The phone was locked in between: the list stays usable although nothing can be loaded anew.
  await phone.raise('App', 'resume');
  await expect(page.getByText('Brak połączenia z serwerem.')).toBeVisible();
  await status.tap();
  await save.tap();
  await expect(page.getByText('Zapisano bezpiecznie na urządzeniu.').first()).toBeVisible();
  await expect(marked).toContainText('Czeka na synchronizację');
  await status.tap();
  await save.tap();
  await expect(marked).toContainText('Czeka na synchronizację');
  await expect(status).toHaveText('Nieobecny');

  await phone.connect(true);
  await expect(marked).not.toContainText('Czeka na synchronizację');
  await expect(status).toHaveText('Nieobecny');
  const { attendance, participants } = await phone.ask('/bootstrap');
  const { id } = participants.find((one: { name: string }) => one.name === name);
  expect(
    attendance.find(
      (mark: { participant_id: string; version: number }) => mark.participant_id === id && mark.version === 2,
    ),
  ).toMatchObject({ status: 'absent' });
});
