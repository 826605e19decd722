/*
 * Exercises conversations through the request senders of a small sample club: reading and
 * archiving, private answers in a group, blocks, attachments and a change of instructor. Each test
 * builds its own club, starts a conversation with `begin` and checks what the people around it
 * then get. `begin` returns the conversation's path, to which the tests add endings such as
 * `/reply`. Some tests also change the world directly, to set a block, an upload or a new group
 * leader.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { makePng } from '../../png';
import { accountOf } from '../../seed/accounts';
import { smallClub } from '../../small-club';
import type { Send } from '../../testing';
import { blocksOf } from '../safety/state';
import { makeAttachment } from './attachments';
import { uploadsOf } from './state';

afterEach(() => void vi.useRealTimers());

/**
 * The fixed subject matters: a second `begin` towards the same person continues the first
 * conversation, which the archive test relies on.
 */
const note = { subject: 'Próba', body: 'Dzień dobry' };
const begin = async (send: Send, to: object) =>
  `/message-center/${(await send('/message-center/send', { ...note, ...to })).answer.message.thread_id}`;
const box = async (send: Send, name: string) => (await send(`/message-center?box=${name}`)).answer;

test('reading marks as read, and a new message brings a conversation back from the archive', async () => {
  const { parent, instructor, natalia } = await smallClub();
  const thread = await begin(parent, { recipient_id: natalia });
  expect(await box(instructor, 'unread')).toMatchObject({ unread_total: 1, threads: [{ unread: 1 }] });
  // The items are built before the message is marked as read, so it still shows as unread while
  // the total is already 0.
  expect((await instructor(thread)).answer).toMatchObject({ unread_total: 0, items: [{ unread: true }] });
  expect((await parent(thread)).answer.items[0].receipt).toMatchObject({ read: 1, total: 1 });

  await instructor(`${thread}/archive`, { archived: true });
  expect((await box(instructor, 'all')).threads).toEqual([]);
  expect(await begin(parent, { recipient_id: natalia })).toBe(thread);
  expect((await box(instructor, 'archive')).threads).toEqual([]);
});

test("a family answers a group's message privately, and only the owners look on", async () => {
  const { parent, instructor, otherInstructor, reception, owner, natalia } = await smallClub();
  expect((await otherInstructor('/message-center/send', { ...note, group_id: 'dance' })).status).toBe(403);
  const thread = await begin(reception, { group_id: 'dance' });
  // Without a `recipient_id` the reply is meant for the whole group, which a parent may not
  // address; the next one names the instructor and passes.
  expect((await parent(`${thread}/reply`, { body: 'Do wszystkich' })).status).toBe(403);
  await parent(`${thread}/reply`, { body: 'Na osobności', recipient_id: natalia });

  const seen = await Promise.all([instructor, reception, owner].map(async (send) => (await send(thread)).answer));
  // The instructor has the group's message and the private answer, the reception only the message
  // it sent, and the owner both through oversight, without being involved.
  expect(seen.map(({ items }) => items.length)).toEqual([2, 1, 2]);
  expect(seen[2].thread.involved).toBe(false);
  expect((await otherInstructor(thread)).answer.code).toBe('NOT_FOUND');
});

test('a block stops direct messages both ways', async () => {
  const { world, parent, instructor, natalia } = await smallClub();
  const thread = await begin(parent, { recipient_id: natalia });
  // One entry in one direction is enough: it closes the blocked person's reply as well as the
  // blocker's own new message.
  blocksOf(world).push({ user_id: accountOf(world, 'parent').id, target_id: natalia });
  expect((await instructor(thread)).answer.reply.allowed).toBe(false);
  expect((await parent('/message-center/send', { ...note, recipient_id: natalia })).status).toBe(403);
});

test("a file is its uploader's to send, outlasts a DELETE once sent, and is shown to the conversation alone", async () => {
  const { world, parent, instructor, reception, natalia } = await smallClub();
  uploadsOf(world).push(makeAttachment(accountOf(world, 'parent').id, 'a.png', makePng('a'), 'photo'));
  const withFile = { recipient_id: natalia, attachment_ids: ['photo'] };
  // Uploads are looked up among the sender's own, so the reception is refused and the file stays
  // there for the parent to send.
  expect((await reception('/message-center/send', { ...note, ...withFile })).status).toBe(422);
  await begin(parent, withFile);
  const path = '/message-center/attachments/photo';
  // Sending has moved the file out of the waiting list, so this finds nothing to delete.
  await parent(path, undefined, 'DELETE');
  expect([(await instructor(path)).status, (await reception(path)).status]).toEqual([200, 404]);
});

test('new words in a group go to whoever works with it now, and come from them', async () => {
  const { world, parent, instructor, otherInstructor, owner, natalia, iga } = await smallClub();
  const thread = await begin(instructor, { group_id: 'dance' });
  // Hands the group over to the other instructor. Audiences are fixed per message, so the one
  // already sent keeps its readers.
  world.data.groups[0]!.instructor_id = iga;
  expect((await owner(`${thread}/reply`, { body: 'Zmiana prowadzącej' })).status).toBe(200);
  const heard = await Promise.all([instructor, otherInstructor, parent].map(async (who) => (await who(thread)).answer));
  // The former instructor keeps only her own message, the new one gets only the later message, and
  // the parent has both.
  expect(heard.map(({ items }) => items.length)).toEqual([1, 1, 2]);

  const to = (recipient_id: string) => ({ body: 'Na osobności', recipient_id });
  const answers = [
    await instructor(`${thread}/reply`, to(accountOf(world, 'parent').id)),
    await parent(`${thread}/reply`, to(natalia)),
    await parent(`${thread}/reply`, to(iga)),
  ];
  // The former instructor can neither write privately to the parent here nor be written to; her
  // successor can be.
  expect(answers.map(({ status }) => status)).toEqual([403, 403, 200]);
});
