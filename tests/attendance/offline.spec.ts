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

test('when the server refuses what the phone had kept, no mark is lost', async ({ page, phone }) => {
  await phone.signIn('instructor');
  await page.goto('/panel/obecnosci');
  const list = page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');
  const rowOf = (name: string) => list.filter({ hasText: name });
  await expect(list).not.toHaveCount(0);
  const [first = '', second = ''] = await list.filter({ hasText: 'Nie oznaczono' }).locator('b').allTextContents();
  const occurrence_id = await page.getByLabel('Wybierz inne zajęcia').inputValue();
  await phone.connect(false);
  for (const name of [first, second])
    await rowOf(name)
      .getByRole('button', { name: /^Status:/ })
      .tap();
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  await expect(rowOf(second)).toContainText('Czeka na synchronizację');

  // The reception has answered a call meanwhile.
  const { participants } = await phone.ask('/bootstrap');
  const { id } = participants.find((one: { name: string }) => one.name === first);
  await phone.ask('/attendance', {
    occurrence_id,
    items: [{ participant_id: id, status: 'excused', note: 'Dzwoniła mama' }],
  });
  await phone.connect(true);
  for (const start of ['while the list is open', 'after the app was closed']) {
    await test.step(start, async () => {
      await expect(rowOf(first)).toContainText('Ktoś zmienił status na: Usprawiedliwiony');
      await expect(rowOf(second)).toContainText('Niezapisane');
      await expect(rowOf(second)).toContainText('Obecny');
    });
    if (start.startsWith('while')) await page.reload();
  }
  await page.getByRole('button', { name: 'Zapisz obecność' }).tap();
  await expect(page.getByText(/^Zapisano obecność: 3 osoby/)).toBeVisible();
  expect(phone.secure.get('orva_attendance_queue')).toEqual([]);
  const { attendance } = await phone.ask('/bootstrap');
  expect(attendance).toContainEqual(
    expect.objectContaining({ occurrence_id, participant_id: id, status: 'present', note: 'Dzwoniła mama' }),
  );
});
