/*
 * Checks whom a reply is addressed to. A table runs the pure `addresseeOf` through single
 * situations, first for a conversation just opened, then for one already on the screen. Two
 * further tests draw `useAddressing` repeatedly, because what it has shown and what it has stored
 * only matter from one drawing to the next.
 */
import { expect, test } from 'vitest';
import { runHook } from '../../../../../tests/support/hook';
import { playPage } from '../../../../core/testing';
import type { Message, ReplyPermission } from '../message';
import { addresseeOf, useAddressing } from './addressing';

const group = { key: 'group', mode: 'group' as const };
/**
 * The key equals the person's id, so an expected "agata" in the table means a private reply to
 * her.
 */
const person = (id: string) => ({ key: id, mode: 'direct' as const, recipient_id: id });
const [agata, grazyna] = [person('agata'), person('grazyna')];

let count = 0;
/**
 * Ids count upwards to stay distinct. The time can stay empty, since the order in the array
 * decides which message is last.
 */
const message = (values: Partial<Message>): Message => ({ id: `${++count}`, created_at: '', ...values });
/**
 * A private word to the user under test.
 */
const from = (sender_id: string) => message({ sender_id, recipient_id: 'me' });
/**
 * Without an argument the message went to the group, with one to that person alone.
 */
const ownTo = (recipient_id?: string) => message({ own: true, sender_id: 'me', recipient_id });
/**
 * Shared by the rows, so that an id listed as already seen matches the message itself.
 */
const [word, other] = [from('agata'), from('grazyna')];

const day = 'Monday';
/**
 * What an open composer has shown: the addressee, the day, and the ids of the private words
 * present then.
 */
const shows = (to: string, over: Message[] = [], on = day) => ({ to, day: on, over: over.map(({ id }) => id) });

// Each row gives a name, the expected key and the facts that differ from the usual ones; "" means
// the writer has to choose. Take `[word, ownTo()]`: with `word.id` in `lastOver` nothing is new
// and the last message went to the group, so "group" stays. With an empty `lastOver` Agata's word
// counts as unanswered, and the result is "".
test.each<[string, string, Partial<Parameters<typeof addresseeOf>[0]>]>([
  ['opened: the proposal', 'group', {}],
  ['a private word came last', '', { messages: [ownTo(), word] }],
  ['a private word to somebody else, as an owner sees', 'group', { messages: [message({ recipient_id: 'she' })] }],
  ['a private word, then an own one to the group', 'group', { messages: [word, ownTo()] }],
  ['an own private one was last', '', { messages: [ownTo('agata'), message({ sender_id: 'agata', group_id: 'g' })] }],
  ['it was with whoever is proposed', 'agata', { messages: [word], proposed: agata }],
  ['its writer is gone', '', { messages: [from('gone')] }],
  ['another choice was left without a text', '', { draft: { text: '', to: 'agata' } }],
  ['or with one letter', '', { draft: { text: 'D', to: 'agata' } }],
  ['a reply waits for its writer', 'agata', { draft: { text: 'Do', to: 'agata' }, messages: [word, other] }],
  ['a reply without an addressee, too', '', { draft: { text: 'Do', to: '' } }],
  ['a word came while the last reply was written', '', { messages: [word, ownTo()], lastOver: [] }],
  ['a word was there before it', 'group', { messages: [word, ownTo()], lastOver: [word.id] }],
  ['only one can be answered', 'group', { messages: [word], options: [group], lastOver: [] }],

  ['open: whoever was shown stays, also after sending', 'agata', { shown: shows('agata'), messages: [ownTo('agata')] }],
  ['so does a choice', 'group', { shown: shows('group', [word]), messages: [word], draft: { text: '', to: 'group' } }],
  ['and one who writes again', 'agata', { shown: shows('agata', [word]), messages: [word, from('agata')] }],
  ['somebody else writes', '', { shown: shows('agata', [word]), messages: [word, other, from('agata')] }],
  [
    'while one letter stands there',
    '',
    { shown: shows('agata'), messages: [other], draft: { text: 'D', to: 'agata' } },
  ],
  ['somebody writes to the group', 'agata', { shown: shows('agata'), messages: [message({ sender_id: 'grazyna' })] }],
  ['what is unclear stays so', '', { shown: shows('', [word]), messages: [word, ownTo()] }],
  ['a new day begins', 'group', { shown: shows('agata', [], 'Sunday') }],
  ['a new day begins after a private word', '', { shown: shows('group', [word], 'Sunday'), messages: [word] }],
])('%s: "%s"', (_, to, facts) => {
  const options = [group, agata, grazyna];
  const usual = { options, proposed: group, messages: [], userId: 'me', today: day, draft: { text: '' } };
  expect(addresseeOf({ ...usual, ...facts })).toBe(to);
});

test('the proposed addressee stays when the server proposes another, and none follows one that is gone', async () => {
  const use = (reply: ReplyPermission) => useAddressing({ thread: { id: 'a' }, reply }, { text: '' }, 'me', day);
  // The default stays "agata" even where she is not among the options, which makes the first
  // option the proposed one.
  const offered = (...options: ReplyPermission['options'] & object) => ({ allowed: true, default: 'agata', options });
  const hook = await runHook(use, { allowed: false });
  expect(hook.current.option).toBeUndefined();
  // The same hook is drawn again for each step, so its memory carries over. Agata stays when the
  // default turns to the group. Once she is gone the key still names her but matches no option,
  // hence undefined, and the group does not take her place even after a spell without permission.
  for (const [reply, option] of [
    [offered(group, agata), agata],
    [{ ...offered(group, agata), default: 'group' }, agata],
    [offered(group), undefined],
    [{ allowed: false }, undefined],
    [offered(group), undefined],
  ] as const) {
    await hook.draw(reply);
    expect(hook.current.option).toBe(option);
  }
});

test('a word that came while a reply was written is asked about once that is sent, also on a page that has begun anew', async () => {
  playPage();
  const reply = { allowed: true, options: [group, agata] };
  // Each call starts a new hook with nothing shown yet, as a fresh page would; only the device
  // storage links them.
  const open = (items: Message[], draft = { text: '' }) =>
    runHook(
      (given: { items: Message[]; draft: Parameters<typeof useAddressing>[1] }) =>
        useAddressing({ thread: { id: 'b' }, reply, items: given.items }, given.draft, 'me', day),
      { items, draft },
    );
  const before = await open([]);
  // Begun before any private word was there, so `over` is empty and the group is the addressee.
  const draft = { text: 'Jutro o 18:00', to: before.current.to, over: before.current.over };
  const after = await open([word], draft);
  expect(after.current.to).toBe('group');
  // Notes the reply as written over no private word, although Agata's has arrived by now.
  after.current.noteReply();
  await after.draw({ items: [word, ownTo()], draft: { text: '' } });
  // With the draft gone her word counts as new against what was shown, so the writer is asked.
  expect(after.current.to).toBe('');
  // Nothing was shown in this new hook; the stored note alone leads to the same question.
  expect((await open([word, ownTo()])).current.to).toBe('');
});
