/*
 * Serves the message center: contacts, lists of conversations, reading, archiving, typing signals
 * and sending. A reply passes through `open`, which hides what the caller may not see, and
 * `addressee`, which picks a permitted recipient, before it reaches `append`. A new message gets
 * its target from `destination` and goes through `sendMessage` to the same `append`. There the
 * audience is fixed, the message is added to the conversation and the people concerned are told by
 * live events and notifications. Stored conversations are changed in place.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { isStaff } from '../../../src/core/session/roles';
import type {
  ContactList,
  ListAnswer,
  NewMessage,
  Reply,
  SendAnswer,
  ThreadAnswer,
} from '../../../src/panel/communication/messages/api';
import type { Box, MessageThread } from '../../../src/panel/communication/messages/message';
import { iso } from '../../clock';
import { body, type Call, type Env, notFound, refuse, refuseValue, type Sent } from '../../http';
import { publish } from '../../live';
import { reachOf } from '../../reach';
import { find, textField } from '../../records';
import type { World } from '../../world';
import { notify } from '../notifications/notify';
import { attachmentPaths, takeUploads } from './attachments';
import { contactsOf, groupCircle, peopleOf } from './people';
import { type Conversation, conversationsOf, maySee, type StoredMessage } from './state';
import { isUnread, Reader, receiptOf, refusalText, unreadMessages } from './views';

/**
 * Applied after sorting, so the least recent conversations are the ones cut: 101 matches give 100
 * threads and `has_more` true.
 */
const mostThreads = 100;

/**
 * Archiving wins over unread: an archived conversation with new messages in it shows under
 * `archive` alone.
 */
const boxes = {
  all: ({ archived }) => !archived,
  unread: ({ archived, unread }) => !archived && !!unread,
  archive: ({ archived }) => !!archived,
} satisfies Record<Box, (thread: MessageThread) => boolean>;

/**
 * Counts afresh at each call instead of keeping a total, so read marks have to be set before it
 * runs. The number goes out as a live event and is returned for use in an answer.
 */
function tellUnread(world: World, userId: string): number {
  const messages = unreadMessages(world, userId);
  publish(world, 'unread', { messages }, [userId]);
  return messages;
}

/** The conversation of the address, as the caller may see it. */
function open(call: Call) {
  const world = call.get('world');
  const user = call.get('user');
  const conversation = find(conversationsOf(world), call.req.param('id'));
  // Answers as if the conversation did not exist, rather than with a refusal, so the caller does
  // not learn that it does.
  if (!conversation.messages.some((message) => maySee(world, user, message))) notFound();
  return { world, user, conversation, reader: new Reader(world, user) };
}

/** The private addressee of a reply, or null for the whole group. */
function addressee({ reader, conversation }: ReturnType<typeof open>, recipientId: unknown): string | null {
  const { options, reason } = reader.reply(conversation);
  // An option without a `recipient_id` stands for the whole group. A null from the client is
  // turned into undefined so that it matches that option.
  const option = options?.find(({ recipient_id }) => recipient_id === (recipientId ?? undefined));
  if (!option) refuse(403, 'POLICY_DENIED', reason ?? 'Nie możesz odpowiedzieć w tej rozmowie.');
  return option.recipient_id ?? null;
}

/**
 * A private message reaches its addressee alone. A group's message reaches the group's present
 * circle and those staff members of the conversation who still have the group in reach, without
 * the caller. It is worked out anew for each message, so an instructor who has handed over the
 * group gets none of the later ones.
 */
function audienceOf(call: Call, { group_id, member_ids }: Conversation, recipientId: string | null): string[] {
  if (recipientId || !group_id) return recipientId ? [recipientId] : [];
  const world = call.get('world');
  const people = peopleOf(world);
  // Members stay listed after they leave the organization; somebody who is no longer among the
  // people counts here as having no role.
  const office = member_ids.filter((id) => isStaff(people.get(id)?.role ?? '') && reachOf(world, id).has({ group_id }));
  return [...new Set([...groupCircle(world, group_id), ...office])].filter((id) => id !== call.get('user').id);
}

function append(call: Call, conversation: Conversation, recipient_id: string | null, sent: Sent<Reply>): void {
  const world = call.get('world');
  const user = call.get('user');
  const text = textField(sent.body, 'body', 0, 6000);
  // Comes after the text check, so a text that is too long leaves the uploads waiting for another
  // try. The refusal below can only happen when no file was taken.
  const attachments = takeUploads(call, sent.attachment_ids);
  if (!text && attachments.length === 0) refuseValue('body', 'Napisz wiadomość lub dodaj plik.');
  const audience = audienceOf(call, conversation, recipient_id);
  const message: StoredMessage = {
    id: randomUUID(),
    sender_id: user.id,
    recipient_id,
    audience,
    read_by: [],
    body: text,
    attachments,
    created_at: iso(Date.now()),
  };
  // Wider than the audience: the sender and the owners or administrators who oversee everything
  // can belong to it too. Readers get the live event and lose their archive mark, while unread
  // counts and notifications go to the audience alone.
  const readers = [...peopleOf(world).values()].filter((person) => maySee(world, person, message)).map(({ id }) => id);
  conversation.messages.push(message);
  // The Set keeps the first place of each id, and the sender is put before the audience, so
  // whoever begins a conversation stays first in the list.
  conversation.member_ids = [...new Set([...conversation.member_ids, user.id, ...audience])];
  conversation.archived_by = conversation.archived_by.filter((id) => !readers.includes(id));

  const news = { thread_id: conversation.id, sender_id: user.id, sender: user.name };
  // One event for each reader, because `own` differs between the sender and the others.
  for (const id of readers) publish(world, 'message.new', { ...news, own: id === user.id }, [id]);
  for (const id of audience) tellUnread(world, id);
  const path = `/panel/wiadomosci?watek=${conversation.id}`;
  notify(world, audience, { category: 'message', title: user.name, body: conversation.subject, path });
}

/** Whom a new message may go to: a group or one person. */
function destination(call: Call, sent: Sent<NewMessage>): { group_id: string | null; recipient_id: string | null } {
  const { world, user, reach } = call.var;
  // The group's id wins if both are sent. A group that exists but is out of the caller's reach
  // falls through to the contacts, where its id matches nobody, and ends in the refusal.
  const id = String(sent.group_id ?? sent.recipient_id);
  if (sent.group_id && reach.has({ group_id: find(world.data.groups, id).id }))
    return { group_id: id, recipient_id: null };
  if (contactsOf(world, user).some((contact) => contact.id === id)) return { group_id: null, recipient_id: id };
  return refuse(403, 'POLICY_DENIED', refusalText(world, user.id, [id]));
}

/** A new message of the caller's, to a group or to one person. */
export function sendMessage(call: Call, sent: Sent<NewMessage>): Conversation {
  const conversations = conversationsOf(call.get('world'));
  const { group_id, recipient_id } = destination(call, sent);
  const subject = textField(sent.subject, 'subject', 1, 180);
  // For a group the pair is empty, so `every` holds at once and the subject and group decide
  // alone. For one person both ids must be members: a parent who writes "Próba" to the same
  // instructor twice gets one conversation with two messages.
  const pair = recipient_id ? [call.get('user').id, recipient_id] : [];
  // The same subject between the same people goes on in their conversation.
  const known = conversations.find(
    (one) => one.subject === subject && one.group_id === group_id && pair.every((id) => one.member_ids.includes(id)),
  );
  // A new conversation is not in the shared list yet, so a text or file refused by `append` leaves
  // no empty conversation behind.
  const conversation = known ?? {
    id: randomUUID(),
    subject,
    group_id,
    member_ids: [],
    archived_by: [],
    messages: [],
  };
  append(call, conversation, recipient_id, sent);
  if (!known) conversations.push(conversation);
  return conversation;
}

export function messagePaths(api: Hono<Env>) {
  attachmentPaths(api);

  api.get('/contacts', (call) =>
    call.json({ items: contactsOf(call.get('world'), call.get('user')) } satisfies ContactList),
  );

  // Has to be registered before `/message-center/:id`, which would otherwise take `unread-count`
  // for a conversation's id.
  api.get('/message-center/unread-count', (call) =>
    call.json({ unread: unreadMessages(call.get('world'), call.get('user').id) }),
  );

  api.get('/message-center', (call) => {
    const world = call.get('world');
    const reader = new Reader(world, call.get('user'));
    const asked = call.req.query('box');
    // Any other value, or none, means the `all` box.
    const box = asked === 'unread' || asked === 'archive' ? asked : 'all';
    const newest = (thread: MessageThread) => thread.last?.created_at ?? '';
    const threads = conversationsOf(world)
      .map((conversation) => reader.thread(conversation))
      .filter((thread) => thread.last && boxes[box](thread))
      .sort((a, b) => newest(b).localeCompare(newest(a)));
    return call.json({
      box,
      threads: threads.slice(0, mostThreads),
      unread_total: unreadMessages(world, call.get('user').id),
      has_more: threads.length > mostThreads,
    } satisfies ListAnswer);
  });

  api.get('/message-center/:id', (call) => {
    const { world, user, conversation, reader } = open(call);
    const messages = reader.visible(conversation);
    // Built before the loop marks the messages as read, so the answer can still show which ones
    // were new to the caller.
    const items = messages.map((message) => reader.message(conversation, message));
    for (const message of messages.filter((one) => isUnread(one, user.id))) {
      message.read_by.push(user.id);
      const news = { thread_id: conversation.id, message_id: message.id, ...receiptOf(message) };
      publish(world, 'message.read', news, [message.sender_id]);
    }
    return call.json({
      thread: reader.thread(conversation),
      items,
      reply: reader.reply(conversation),
      unread_total: tellUnread(world, user.id),
    } satisfies ThreadAnswer);
  });

  api.post('/message-center/:id/archive', async (call) => {
    const { archived } = await body(call);
    const { world, user, conversation } = open(call);
    // Taking the id out first keeps it from standing in the list twice, and makes any value but
    // true bring the conversation back from the archive.
    conversation.archived_by = conversation.archived_by.filter((id) => id !== user.id);
    if (archived === true) conversation.archived_by.push(user.id);
    return call.json({ unread: tellUnread(world, user.id) });
  });

  api.post('/message-center/:id/typing', async (call) => {
    const sent = await body<Sent<Reply>>(call);
    const opened = open(call);
    const { world, user, conversation } = opened;
    const news = { thread_id: conversation.id, user_id: user.id, name: user.name, ttl_ms: 6000 };
    // Follows the same recipient rules as a reply, so a typing signal goes only to people whom the
    // reply itself would reach.
    publish(world, 'typing', news, audienceOf(call, conversation, addressee(opened, sent.recipient_id)));
    return call.json({});
  });

  api.post('/message-center/:id/reply', async (call) => {
    // The body is awaited before the conversation is opened; from there on nothing waits, so no
    // other request can change the conversation between the check and the append.
    const sent = await body<Sent<Reply>>(call);
    const opened = open(call);
    append(call, opened.conversation, addressee(opened, sent.recipient_id), sent);
    return call.json({});
  });

  api.post('/message-center/send', async (call) => {
    const sent = await body<Sent<NewMessage>>(call);
    const conversation = sendMessage(call, sent);
    return call.json({ message: { thread_id: conversation.id } } satisfies SendAnswer);
  });
}
