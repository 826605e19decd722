/*
 * Checks the editor of automated processes: what may be published, when, and what the cards in the
 * list then say. A draft passes through saving, a check on sample data and publishing, and a
 * change made after any of these must send the user back a step. The tests alter the form between
 * those presses, hold or lose a request where the moment matters, and read the outcome from the
 * dialog's messages and the version on the card.
 */
import { expect, expectAccessible, test } from '../support/app';
import { arrange, holdWrites } from '../support/trouble';

test('a process is published only as it was saved and checked', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/automatyzacje');
  const dialog = page.getByRole('dialog');
  const button = (name: string) => dialog.getByRole('button', { name, exact: true });
  const check = button('Sprawdź na przykładzie');
  const publish = button('Zatwierdź i opublikuj');
  await expect(page.getByRole('article').first()).toBeVisible();
  await page.getByRole('button', { name: /^Odwołanie zajęć/ }).click();
  // The saved process must have filled the form before it is changed.
  await expect(dialog.getByLabel('Rodzaj')).toHaveValue('request_decision');
  await button('Dodaj warunek').click();
  await dialog.getByLabel('Wartość').fill('cancelled');
  await check.click();
  await expect(dialog.getByText('Warunki niespełnione')).toBeVisible();
  // The check has run, but on a form that was never saved, so a disabled button stands in place of
  // publishing.
  await expect(button('Najpierw zapisz szkic')).toBeDisabled();
  await expectAccessible(page);

  // Holds the save until release() is called. Without it the answer could come before the next
  // line sees the field disabled.
  const release = await holdWrites(page, '/workflow-studio');
  await button('Zapisz szkic').click();
  await expect(dialog.getByLabel('Wartość')).toBeDisabled();
  release();
  await expect(dialog.getByText(/^Szkic zapisany/)).toBeVisible();

  await check.click();
  await expect(publish).toBeVisible();
  await dialog.getByText('Dane przykładu do sprawdzenia').click();
  await dialog.getByLabel('Dane przykładu JSON').fill('{"status":');
  // A change to the sample makes the earlier check out of date, so publishing is withdrawn even
  // before the broken JSON is reported.
  await expect(publish).toBeHidden();
  await check.click();
  await expect(dialog.getByRole('alert')).toContainText('JSON');

  await dialog.getByLabel('Dane przykładu JSON').fill('{"status":"cancelled"}');
  // Changes the process after its last save. The check passes on the form as it stands, but
  // publishing compares it with the saved draft and is refused until it is saved and checked
  // again.
  await dialog.getByLabel('Uruchamiaj po publikacji').check();
  await check.click();
  await publish.click();
  await expect(dialog.getByRole('alert')).toContainText('różni się od zapisanej');
  await button('Zapisz szkic').click();
  await check.click();
  await expect(dialog.getByText('Warunki spełnione')).toBeVisible();
  await publish.click();
  await expect(dialog).toBeHidden();

  const card = page.getByRole('article').filter({ hasText: 'Odwołanie zajęć' });
  await expect(card).toContainText('Opublikowana v2');
  await card.getByRole('button', { name: 'Wstrzymaj proces' }).click();
  await expect(card).toContainText('Wstrzymany');
  await expectAccessible(page);
  await card.getByRole('button', { name: 'Historia' }).click();
  await expect(dialog.getByRole('listitem')).toContainText('Odwołanie zajęć → Poproś obsługę o decyzję');
  await button('Zamknij').click();

  await card.getByRole('button', { name: 'Edytuj i testuj' }).click();
  await dialog.getByLabel('Uruchamiaj po publikacji').uncheck();
  await button('Zapisz szkic').click();
  await expect(dialog.getByText(/^Szkic zapisany/)).toBeVisible();
  // The two labels stand side by side in the card, so their texts join without a space. Saving the
  // new draft does not lift the pause.
  await expect(card).toContainText('Szkic v3Wstrzymany');
  await check.click();
  await publish.click();
  // Published with the start box cleared, the process is switched off, no longer paused.
  await expect(card).toContainText('Opublikowana v3Wyłączona');
});

test('what was not saved is not told to be published, whatever became of the first try', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/automatyzacje');
  await page.getByRole('article').filter({ hasText: 'Opublikowana' }).first().getByRole('button').first().click();
  const dialog = page.getByRole('dialog');
  const publish = dialog.getByRole('button', { name: 'Zatwierdź i opublikuj' });
  await dialog.getByLabel('Tytuł').fill('Napisz do rodziny');
  await dialog.getByRole('button', { name: 'Sprawdź na przykładzie' }).click();
  await arrange(page, { path: '/workflow-studio/*', method: 'POST', lose: true });
  await publish.click();
  await expect(dialog.getByRole('alert')).toContainText('Nie dotarła odpowiedź');
  // The first answer was lost, so the dialog could not know the outcome. The second try brings the
  // real one, a refusal, because the new title was never saved.
  await publish.click();
  await expect(dialog.getByRole('alert')).toContainText('różni się od zapisanej');
  await expect(dialog.getByLabel('Tytuł')).toHaveValue('Napisz do rodziny');
  await dialog.getByRole('button', { name: 'Zapisz szkic' }).click();
  // The save makes draft v3, while v2 stays in force, so neither attempt to publish got through.
  await expect(page.getByRole('article').filter({ hasText: /Szkic v3Obowiązuje v2/ })).toBeVisible();
});

test('an amount in a condition may be typed as złoty', async ({ page, signIn }) => {
  await signIn('owner');
  await page.goto('/panel/automatyzacje');
  await page.getByRole('button', { name: 'Zbuduj proces' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: 'Dodaj warunek' }).click();
  await dialog.getByLabel('Pole').selectOption('amount');
  await dialog.getByLabel('Warunek', { exact: true }).selectOption('greater_than');
  const value = dialog.getByLabel('Wartość');
  // Typed key by key, so a half-finished "149," must not be rewritten on the way. The description
  // shows how the amount is understood.
  await value.pressSequentially('149,5');
  await expect(value).toHaveValue('149,5');
  await expect(value).toHaveAccessibleDescription('= 149,50 zł');
  await value.press('Enter');
  await expect(dialog.getByText(/^Szkic zapisany/)).toBeVisible();
  // After the save the field holds hundredths of a złoty: 149,5 × 100 = 14950. The description
  // must still read 149,50 zł and not take the new number for whole złoty.
  await expect(value).toHaveValue('14950');
  await expect(value).toHaveAccessibleDescription('= 149,50 zł');
});
