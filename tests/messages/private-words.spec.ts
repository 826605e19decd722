/*
 * Checks whom the reply form of a conversation is set to after private messages have come in, and
 * that it asks for a choice instead of guessing. The page under test belongs to one signed-in
 * person, while `say` posts as others straight through the API, so their messages appear without
 * anybody touching that page. `lookElsewhere` closes and reopens the conversation, which makes the
 * form settle its addressee anew, and `addressee` then reads the label of the selected option.
 * Each outcome is one of three labels: the whole group, the one parent, or the prompt to choose.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, screens, test } from '../support/app';
import { arrange, holdReads } from '../support/trouble';

const row = (page: Page, subject: string) =>
  page.getByRole('list', { name: 'Rozmowy' }).getByRole('button', { name: subject });
const log = (page: Page) => page.getByRole('list', { name: 'Wiadomości w rozmowie' });
const field = (page: Page) => page.getByLabel('Treść odpowiedzi');
const addressee = (page: Page) => page.getByLabel('Do:').locator('option:checked');

const group = 'Cała grupa · Taniec współczesny';
/** Stands there while the writer has to choose. */
const unclear = 'Wybierz…';
const mother = 'Prywatnie · Agata Wójcicka (Rodzic / uczestnik)';

/**
 * Returns only after the event request has been answered, so that messages posted afterwards can
 * show up in the open page. The wait is set up before `goto`, because a response that came during
 * navigation would otherwise be missed.
 */
async function enter(page: Page) {
  const stream = page.waitForResponse('**/api/v1/events*');
  await page.goto('/panel/wiadomosci');
  await stream;
}

/** Answers in the group's conversation, without the writer's screens. Without `to` the whole group reads it. */
async function say({ request }: Page, body: string, to?: Page) {
  // The token has to come from the session that posts, so it is read through the same `request` as
  // the reply itself.
  const { csrf } = await (await request.get('/api/v1/me')).json();
  const { threads } = await (await request.get('/api/v1/message-center?box=all')).json();
  const { id } = threads.find(({ subject }: { subject: string }) => subject.startsWith('Pokaz półroczny'));
  // Takes the id from the session of the person who shall read the message. Without `to` this is
  // undefined, and the key drops out of the JSON body.
  const recipient_id = to && (await (await to.request.get('/api/v1/me')).json()).id;
  const headers = { 'X-CSRF-Token': csrf };
  const answer = await request.post(`/api/v1/message-center/${id}/reply`, { data: { body, recipient_id }, headers });
  // A refused post stops the test here and not later as a text that never appears.
  expect(answer.ok()).toBe(true);
  return id as string;
}

/**
 * The heading proves that the other conversation is open before `meanwhile` runs. Whatever is sent
 * there arrives while the first conversation is closed.
 */
async function lookElsewhere(page: Page, meanwhile = async () => {}) {
  await row(page, 'Klucze do hali').click();
  await expect(page.getByRole('heading', { name: 'Łukasz Brzeziński' })).toBeVisible();
  await meanwhile();
  await row(page, 'Pokaz półroczny').click();
}

test('an answer goes neither to a group chosen before, nor to who wrote before, nor to all once its addressee is gone', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  // The group is chosen by hand, so the test shows that even an explicit choice lapses when a
  // private message arrives meanwhile.
  await page.getByLabel('Do:').selectOption(group);
  await lookElsewhere(page, async () => {
    await say(await secondPerson('parent'), 'Zuzia bierze leki na padaczkę.', page);
  });
  await expect(addressee(page)).toHaveText(unclear);

  await page.getByLabel('Do:').selectOption(mother);
  // Typing a letter and deleting it leaves the field empty again; that alone must not undo the
  // choice of addressee.
  await field(page).press('d');
  await field(page).press('Backspace');
  await expect(addressee(page)).toHaveText(mother);
  await lookElsewhere(page, async () => {
    // This time the owner writes, not the parent who was chosen. The answer could now be meant for
    // either, so the earlier choice must not stay.
    await say(await secondPerson('owner'), 'Syn ma cukrzycę.', page);
  });
  await expect(addressee(page)).toHaveText(unclear);

  await page.getByLabel('Do:').selectOption(group);
  await lookElsewhere(page, async () => {
    const parent = await secondPerson('parent');
    await say(parent, 'Zuzia już nie przyjdzie.', page);
    const { csrf } = await (await parent.request.get('/api/v1/me')).json();
    // The block is aimed at the instructor's id but sent from the parent's session, which is why
    // the token and the id come from different people.
    const { id } = await (await page.request.get('/api/v1/me')).json();
    const headers = { 'X-CSRF-Token': csrf };
    expect((await parent.request.put(`/api/v1/community-safety/blocks/${id}`, { headers })).ok()).toBe(true);
  });
  await expect(log(page)).toContainText('Zuzia już nie przyjdzie.');
  // The parent can no longer be chosen, yet the form must not fall back to the group chosen
  // before.
  await expect(addressee(page)).toHaveText(unclear);
});

test('where it is unclear whom a reply is for, sending leads to the choice and keeps the text', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  await page.setViewportSize(screens.phone);
  await say(await secondPerson('parent'), 'Zuzia bierze leki na padaczkę.', page);
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  const to = page.getByLabel('Do:');
  const sent: string[] = [];
  // Collects the body of each reply that the page itself sends. The attempts without an addressee
  // must add nothing here.
  page.on('request', (request) => request.url().endsWith('/reply') && sent.push(request.postData() ?? ''));
  await field(page).pressSequentially('Mam je przy sobie.');
  await expect(addressee(page)).toHaveText(unclear);
  await expect(to).toHaveAccessibleDescription('Nie wiadomo, dla kogo jest ta odpowiedź. Wybierz adresata.');
  await field(page).press('Control+Enter');
  await expect(to).toBeFocused();
  // Focus goes back to the text first, so the next check proves that the button moved it and not
  // the shortcut before.
  await field(page).focus();
  await page.getByRole('button', { name: 'Wyślij odpowiedź' }).click();
  await expect(to).toBeFocused();
  await expect(to).toBeInViewport();
  await expectAccessible(page);

  await to.selectOption(mother);
  await expect(field(page)).toHaveValue('Mam je przy sobie.');
  await field(page).press('Control+Enter');
  await expect(log(page).getByRole('listitem').last()).toContainText('Prywatnie do: Agata Wójcicka');
  await expect(field(page)).toBeEnabled();
  await expect(addressee(page)).toHaveText(mother);
  // One entry only: neither the first shortcut nor the button sent anything, and the reply that
  // did go out names a recipient.
  expect(sent).toEqual([expect.stringContaining('recipient_id')]);

  // The office sees it, too, but nothing there was written to it alone.
  await signIn('admin');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  await expect(log(page)).toContainText('Zuzia bierze leki');
  await expect(addressee(page)).toHaveText(group);
});

test('a private word that comes into an open conversation changes no reply that is begun, but the next one', async ({
  page,
  signIn,
  secondPerson,
}) => {
  // The fake clock has to be in place before the page loads, or the jump by a day further down
  // would not reach its timers.
  await page.clock.install();
  await signIn('instructor');
  const parent = await secondPerson('parent');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  await expect(addressee(page)).toHaveText(group);
  await field(page).pressSequentially('Jutro');
  await say(parent, 'Zuzia bierze leki na padaczkę.', page);
  // Waits until the private message is on screen, so the rest of the reply is certainly typed
  // after its arrival.
  await expect(log(page)).toContainText('leki na padaczkę');
  await field(page).pressSequentially(' o 18:00');
  await expect(addressee(page)).toHaveText(group);
  await field(page).press('Control+Enter');
  await expect(log(page).getByRole('listitem').last()).toContainText('Do grupy');
  await expect(addressee(page)).toHaveText(unclear);
  await lookElsewhere(page);
  await expect(addressee(page)).toHaveText(unclear);

  // A choice holds until somebody else writes, or the next day.
  await page.getByLabel('Do:').selectOption(mother);
  // The same parent writes again, which gives no reason to doubt a choice already made for her.
  await say(parent, 'Lek jest w plecaku.', page);
  await expect(log(page)).toContainText('Lek jest w plecaku.');
  await expect(addressee(page)).toHaveText(mother);
  await page.clock.fastForward('24:00:00');
  await expect(addressee(page)).toHaveText(unclear);
});

test('a private word that crosses a reply to the group is asked about also on a slow line', async ({
  page,
  signIn,
  secondPerson,
}) => {
  await signIn('instructor');
  const parent = await secondPerson('parent');
  await enter(page);
  await row(page, 'Pokaz półroczny').click();
  await field(page).fill('Jutro o 18:00.');
  const id = new URL(page.url()).searchParams.get('watek');
  // Reads of this conversation are held back, so the private message is stored while the page does
  // not know of it yet.
  const release = await holdReads(page, `/message-center/${id}`);
  await say(parent, 'Zuzia bierze leki na padaczkę.', page);
  await arrange(page, { path: `/message-center/${id}/reply`, lose: true });
  await field(page).press('Control+Enter');
  await expect(page.getByRole('form').getByRole('alert')).not.toBeEmpty();
  // The failed reply has left its text behind. It is cleared so that no begun reply keeps the old
  // addressee.
  await field(page).fill('');
  await lookElsewhere(page, async () => release());
  await expect(log(page)).toContainText('leki na padaczkę');
  // The reply was stored although its answer got lost, and it stands after the private message.
  // Being last, it still must not count as an answer to that message.
  await expect(log(page).getByRole('listitem').last()).toContainText('Jutro o 18:00.');
  await expect(addressee(page)).toHaveText(unclear);
  await page.reload();
  await expect(addressee(page)).toHaveText(unclear);
});
