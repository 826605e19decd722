/*
 * Walks through safety reports from both sides: people who report, block and appeal, and the
 * operator who decides. The tests act through the visible panel and check what is announced, where
 * the focus lands and, for one decision, the body of the request itself. Failures are set up just
 * before the step that should meet them, and the last test keeps two people's pages open to see a
 * decision reach a running conversation.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange } from '../support/trouble';

/**
 * Resolves with the JSON body of the next request that uses the given method, whatever its
 * address. It sees only requests sent after the call, so it has to be started before the action
 * that sends one.
 */
const sentBody = async (page: Page, method: string) =>
  (await page.waitForRequest((request) => request.method() === method)).postDataJSON();

test('an author follows the link to a decision and appeals, losing nothing to a failure', async ({ page, signIn }) => {
  await page.setViewportSize(screens.phone);
  await signIn('instructor');
  await page.goto('/panel/konto?bezpieczenstwo=1');
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByText('Wiadomość ukryta')).toBeVisible();
  await expect(dialog.getByText('Brak zgłoszeń.')).toBeVisible();
  await expectAccessible(page);

  await dialog.getByRole('button', { name: 'Złóż odwołanie' }).click();
  const rationale = dialog.getByLabel('Uzasadnienie');
  const submit = dialog.getByRole('button', { name: 'Wyślij odwołanie' });
  await expect(rationale).toBeFocused();
  // The counter shows all 11 characters, spaces included, yet sending stays disabled because only
  // nine remain once the text is trimmed. Padding with spaces must not satisfy the minimum.
  await rationale.fill(' 123456789 ');
  await expect(dialog.getByText('11/600')).toBeVisible();
  await expect(submit).toBeDisabled();

  await rationale.fill('Rodzice prosili o przekazanie tej informacji.');
  // The first attempt is answered with 503 and its message is shown. The second press follows
  // without any retyping, so it succeeds only if the form has kept the rationale.
  await arrange(page, { path: '/community-safety/*', method: 'POST', status: 503, message: 'Chwilowa przerwa.' });
  await submit.click();
  await expect(dialog.getByRole('alert')).toContainText('Chwilowa przerwa.');
  await submit.click();
  await expect(dialog.getByRole('status')).toHaveText('Odwołanie zapisane.');
  await expect(dialog.getByText('Odwołanie · Oczekuje na rozpatrzenie')).toBeVisible();

  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);
  // Closing the dialog also has to drop the query parameter from the address, otherwise a reload
  // would open the dialog again.
  await expect(page).toHaveURL('/panel/konto');
});

test('an operator hides an announcement only after reading it, and names the version read', async ({
  page,
  signIn,
}) => {
  await signIn('platform');
  await page.goto('/panel');
  await page.getByRole('tab', { name: 'Zgłoszenia bezpieczeństwa' }).click();
  await page.getByRole('button', { name: /^Ogłoszenie · .* · Zgłoszone/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Rozpatrz zgłoszenie' });
  const rationale = dialog.getByLabel('Uzasadnienie');
  const hide = dialog.getByRole('button', { name: 'Ukryj ogłoszenie' });
  // A rationale alone must not enable hiding. Opening the content then clears what was written, so
  // the reason that is sent was typed after the reading.
  await rationale.fill('Napisane przed lekturą.');
  await expect(hide).toBeDisabled();

  await dialog.getByRole('button', { name: 'Otwórz fragment treści' }).click();
  await expect(dialog.getByText('Sprawdzana wersja ogłoszenia')).toBeVisible();
  await expect(rationale).toHaveValue('');
  await rationale.fill(' Ujawnia dane dziecka. ');
  await expectAccessible(page);
  // The wait is listed first so that it is already listening when the click sends the request.
  // Awaiting the click before it could miss the request and hang until the timeout.
  const [decision] = await Promise.all([sentBody(page, 'PUT'), hide.click()]);
  // The body carries both the version of the report and that of the announcement that was read.
  // The rationale goes out exactly as typed, with its outer spaces.
  expect(decision).toEqual({
    decision: 'hide',
    expected_version: 1,
    content_version: expect.any(Number),
    rationale: ' Ujawnia dane dziecka. ',
  });
  await expect(dialog).toHaveCount(0);

  await page.getByRole('button', { name: 'Odwołania', exact: true }).click();
  await page.getByRole('button', { name: /· Odwołanie$/ }).click();
  await page.getByLabel('Uzasadnienie').fill('Zgoda została potwierdzona.');
  await page.getByRole('button', { name: 'Uwzględnij odwołanie' }).click();
  await expect(page.getByText('Kolejka jest pusta.')).toBeVisible();
});

test('the queue pages by 200, and a later page that fails still leads back', async ({ page, signIn }) => {
  await signIn('platform');
  // The pattern has to match the address to its end, so offset=0 does not catch offset=200. The
  // first page is empty but claims that more follows, which is enough to enable the button to the
  // next one.
  await page.route('**/safety-reports?*offset=0', (route) => route.fulfill({ json: { items: [], has_more: true } }));
  await page.route('**/safety-reports?*offset=200', (route) =>
    route.fulfill({ status: 500, json: { message: 'Awaria.' } }),
  );
  await page.goto('/panel');
  await page.getByRole('tab', { name: 'Zgłoszenia bezpieczeństwa' }).click();
  const previous = page.getByRole('button', { name: 'Poprzednia' });
  await page.getByRole('button', { name: 'Następna' }).click();
  await expect(page.getByRole('alert')).toContainText('Awaria.');
  await expect(previous).toBeEnabled();
  // Another filter starts again at offset 0, so the first route answers and there is no earlier
  // page to return to.
  await page.getByRole('button', { name: 'Zamknięte', exact: true }).click();
  await expect(page.getByText('Kolejka jest pusta.')).toBeVisible();
  await expect(previous).toBeDisabled();
});

test('a parent is warned of a scam, reports it, blocks the sender and can undo the block', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel/wiadomosci');
  await page.getByText('Dopłata za zajęcia').first().click();
  await page.getByText('Sprawdź tę prośbę przed działaniem').click();
  await expect(page.getByRole('link', { name: 'Otwórz swoje należności' })).toBeVisible();

  const dialog = page.getByRole('dialog');
  await page.getByRole('button', { name: 'Zgłoś wiadomość' }).last().click();
  await expect(dialog.getByRole('button', { name: 'Wyślij zgłoszenie' })).toBeDisabled();
  await dialog.getByLabel('Powód zgłoszenia').selectOption('Treść niebezpieczna');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Wyślij zgłoszenie' }).click();
  await expect(page.getByText('Zgłoszenie zapisane.')).toBeFocused();

  // The dialog locator is shared by the report, the block and the list of both, since it is looked
  // up anew at each use and finds whichever dialog is open.
  await page.getByRole('button', { name: 'Zablokuj kontakt' }).last().click();
  await dialog.getByRole('button', { name: 'Potwierdź blokadę' }).click();
  await expect(page.getByText('Kontakt zablokowany.')).toBeVisible();

  await page.getByRole('button', { name: 'Zgłoszenia i blokady' }).click();
  await expect(dialog.getByText('Wiadomość · Zgłoszone')).toBeVisible();
  await dialog.getByRole('button', { name: 'Odblokuj' }).click();
  await expect(dialog.getByText('Brak blokad.')).toBeVisible();
  await page.keyboard.press('Escape');
  // After the block is undone the reply field has to be back and the notice gone, without the
  // conversation being opened again.
  await expect(page.getByLabel('Treść odpowiedzi')).toBeVisible();
  await expect(page.getByText('Kontakt zablokowany.')).toHaveCount(0);
});

test('a hidden message leaves an open conversation, and the reply being written stays', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('parent');
  // The wait is created before the navigation so that the response cannot slip past it, and
  // awaited after. Once the event stream has answered, a later change can reach this page without
  // a reload.
  const stream = page.waitForResponse('**/api/v1/events*');
  await page.goto('/panel/wiadomosci');
  await stream;
  await page.getByText('Pokaz półroczny').first().click();
  const message = page.getByRole('listitem').filter({ hasText: 'Kula do finału już wisi.' });
  await message.getByRole('button', { name: 'Zgłoś wiadomość' }).click();
  await page.getByLabel('Powód zgłoszenia').selectOption('Inny powód');
  await page.getByRole('button', { name: 'Wyślij zgłoszenie' }).click();
  await expect(page.getByText('Zgłoszenie zapisane.')).toBeFocused();
  // The draft is begun before the operator acts, so the update arrives in the middle of writing.
  await page.getByLabel('Treść odpowiedzi').fill('O której próba?');

  const operator = await secondPerson('platform');
  await operator.goto('/panel');
  await operator.getByRole('tab', { name: 'Zgłoszenia bezpieczeństwa' }).click();
  await operator.getByRole('button', { name: /^Wiadomość · .* · Zgłoszone.*Inny powód/ }).click();
  await operator.getByRole('button', { name: 'Otwórz fragment treści' }).click();
  await expect(operator.getByText('Kula do finału')).toBeVisible();
  await operator.getByLabel('Uzasadnienie').fill('Zdjęcie bez zgody autora.');
  await operator.getByRole('button', { name: 'Ukryj wiadomość' }).click();

  // Nothing reloads the parent's page here. The message has to vanish through the live update
  // alone, with the attachment still in view and the draft untouched.
  await expect(message).toHaveCount(0);
  await expect(page.getByText('Plan pokazu.pdf', { exact: true })).toBeInViewport();
  await expect(page.getByLabel('Treść odpowiedzi')).toHaveValue('O której próba?');
});
