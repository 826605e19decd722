import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from '../support/app';
import { arrange, holdReads } from '../support/trouble';

const row = (page: Page, subject: string) =>
  page.getByRole('list', { name: 'Rozmowy' }).getByRole('button', { name: subject });
const log = (page: Page) => page.getByRole('list', { name: 'Wiadomości w rozmowie' });
const field = (page: Page) => page.getByLabel('Treść odpowiedzi');
const addressee = (page: Page) => page.getByLabel('Do:').locator('option:checked');
/** What is read out beside the reply. */
const told = (page: Page) => page.getByRole('form', { name: 'Odpowiedź' }).getByRole('status');

const group = 'Cała grupa · Taniec współczesny';
const mother = 'Prywatnie · Agata Wójcicka (Rodzic / uczestnik)';

async function enter(page: Page) {
  const stream = page.waitForResponse('**/api/v1/events*');
  await page.goto('/panel/wiadomosci');
  await stream;
}

/** Answers in the group's conversation, without the writer's screens. Without `to` the whole group reads it. */
async function say({ request }: Page, body: string, to?: Page) {
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const { threads } = await (await request.get('/api/v1/message-center?box=all')).json();
  const { id } = threads.find(({ subject }: { subject: string }) => subject.startsWith('Pokaz półroczny'));
  const recipient_id = to && (await (await to.request.get('/api/v1/me')).json()).id;
  const headers = { 'X-CSRF-Token': csrf };
  const answer = await request.post(`/api/v1/message-center/${id}/reply`, { data: { body, recipient_id }, headers });
  expect(answer.ok()).toBe(true);
  return id as string;
}

test('a private word in a group is answered to its writer alone, and only by whom it was written to', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const parent = await secondPerson('parent');
  await say(parent, 'Zuzia bierze leki na padaczkę, proszę o dyskrecję.', page);
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  await expect(addressee(page)).toHaveText(mother);
  await expect(told(page)).toHaveText(`Do: ${mother}`);
  await expect(page.getByText('Odpowiedź prywatna — zobaczy ją tylko')).toBeVisible();
  await expectAccessible(page);

  // Whoever looks something up before the first word still answers her.
  await row(page, 'Klucze do hali').click();
  await expect(page.getByText('Odpowiedź prywatna — zobaczy ją tylko')).toBeVisible();
  await row(page, 'Pokaz półroczny').click();
  await expect(addressee(page)).toHaveText(mother);
  await field(page).pressSequentially('Dziękuję, mam je przy sobie.');
  await field(page).press('Control+Enter');
  await expect(log(page).getByRole('listitem').last()).toContainText('Prywatnie do: Agata Wójcicka');
  await expect(field(page)).toBeEnabled();
  await expect(addressee(page)).toHaveText(mother);

  // It is answered.
  await row(page, 'Klucze do hali').click();
  await row(page, 'Pokaz półroczny').click();
  await expect(addressee(page)).toHaveText(group);

  // The office sees it, too, and the next person in this browser was not asked.
  await say(parent, 'Lek jest w plecaku.', page);
  await expect(addressee(page)).toHaveText(mother);
  await signIn('admin');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  await expect(log(page)).toContainText('Lek jest w plecaku.');
  await expect(addressee(page)).toHaveText(group);
  await expect(told(page)).toBeEmpty();
});

test('a private word that was read before the visit, or yesterday, no longer takes what is meant for the group', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const parent = await secondPerson('parent');
  const id = await say(parent, 'Zuzia zapomniała stroju.', page);
  await page.request.get(`/api/v1/message-center/${id}`);
  await page.clock.install();
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  await expect(log(page)).toContainText('Zuzia zapomniała stroju.');
  await expect(addressee(page)).toHaveText(group);

  await say(parent, 'Dziękuję!', page);
  await expect(addressee(page)).toHaveText(mother);
  await page.clock.fastForward('24:00:00');
  await expect(addressee(page)).toHaveText(group);
});

test('a private word that comes into an open conversation is proposed before anything is begun, and told', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const parent = await secondPerson('parent');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  await expect(addressee(page)).toHaveText(group);
  await expect(told(page)).toBeEmpty();

  // What is being written for the group stays the group's. The next reply is hers.
  await field(page).pressSequentially('Jutro');
  await say(parent, 'Zuzia bierze leki na padaczkę.', page);
  await expect(log(page)).toContainText('leki na padaczkę');
  await field(page).pressSequentially(' o 18:00');
  await expect(addressee(page)).toHaveText(group);
  await field(page).press('Control+Enter');
  await expect(log(page).getByRole('listitem').last()).toContainText('Do grupy');
  await expect(addressee(page)).toHaveText(mother);
  await expect(told(page)).toHaveText(`Do: ${mother}`);

  // So does a choice.
  await page.getByLabel('Do:').selectOption(group);
  await expect(told(page)).toBeEmpty();
  await say(parent, 'Lek jest w plecaku.', page);
  await expect(log(page)).toContainText('Lek jest w plecaku.');
  await expect(addressee(page)).toHaveText(group);
  await field(page).fill('Zabierzcie buty.');
  await field(page).press('Control+Enter');
  await expect(log(page).getByRole('listitem').last()).toContainText('Do grupy');
  await expect(addressee(page)).toHaveText(mother);
});

test('a private word is answered to its writer alone also when answers are late or lost', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const parent = await secondPerson('parent');
  const id = await say(parent, 'Zuzia bierze leki na padaczkę.', page);
  await enter(page);
  // She goes back while it loads, and opens it again: by then the server counts the word as read.
  const release = await holdReads(page, `/message-center/${id}`, 1);
  const read = page.waitForRequest(`**/message-center/${id}`);
  await row(page, 'Pokaz półroczny').click();
  await read;
  await row(page, 'Klucze do hali').click();
  release();
  await page.waitForResponse(`**/message-center/${id}`);
  await row(page, 'Pokaz półroczny').click();
  await expect(addressee(page)).toHaveText(mother);
  await arrange(page, { path: `/message-center/${id}/reply`, lose: true });
  await field(page).fill('Dziękuję, mam je przy sobie.');
  await field(page).press('Control+Enter');
  await expect(page.getByRole('form').getByRole('alert')).not.toBeEmpty();
  await expect(log(page)).toContainText('Prywatnie do: Agata Wójcicka');
  await expect(addressee(page)).toHaveText(mother);
  await field(page).fill('');
  await row(page, 'Klucze do hali').click();
  await row(page, 'Pokaz półroczny').click();
  await expect(addressee(page)).toHaveText(mother);
});
