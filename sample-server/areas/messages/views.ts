/*
 * Shapes stored conversations and messages into what the message panel receives, seen from the
 * side of one person. A Reader is built for one user and finds names in a map taken at
 * construction. Its thread method first narrows a conversation to the visible messages and then
 * derives preview and unread count from those, while reply works out who may be written to. The
 * free functions need no Reader: they count unread messages over a whole world and shape receipts
 * and attachments. Nothing here marks a message as read.
 */
import type {
  Message,
  MessageAttachment,
  MessageThread,
  Receipt,
  ReplyOption,
  ReplyPermission,
} from '../../../src/panel/communication/messages/message';
import { reachOf } from '../../reach';
import type { World } from '../../world';
import { beganAt } from '../members/people';
import { isBlocked, isHidden } from '../safety/state';
import { contactsOf, groupCircle, peopleOf } from './people';
import {
  type Conversation,
  conversationsOf,
  maySee,
  type Person,
  type StoredAttachment,
  type StoredMessage,
} from './state';

/** Why somebody may not write to any of these people. */
export const refusalText = (world: World, userId: string, others: readonly string[]) =>
  others.some((id) => isBlocked(world, userId, id))
    ? 'Wiadomości prywatne z tą osobą są zablokowane.'
    : 'Nie możesz napisać do tego odbiorcy.';

/**
 * Somebody outside the audience has no unread message, even if they may see it. With audience [a,
 * b] and read_by [a], it is unread for b, but not for a or c.
 */
export const isUnread = ({ audience, read_by }: StoredMessage, userId: string) =>
  audience.includes(userId) && !read_by.includes(userId);

/**
 * Counts over all conversations the user has not archived, leaving out hidden messages and those
 * from before beganAt. An archived conversation adds nothing here, though thread still reports an
 * unread count for it.
 */
export function unreadMessages(world: World, userId: string): number {
  const since = beganAt(world, userId);
  return conversationsOf(world)
    .filter(({ archived_by }) => !archived_by.includes(userId))
    .flatMap(({ messages }) => messages)
    .filter((one) => isUnread(one, userId) && one.created_at >= since && !isHidden(world, one.id)).length;
}

/**
 * Both numbers are list lengths: one reader in an audience of three gives read 1, total 3. The
 * kind follows the message and not its conversation, so a private answer inside a group counts as
 * direct.
 */
export function receiptOf({ read_by, audience, recipient_id }: StoredMessage): Receipt {
  return { read: read_by.length, total: audience.length, kind: recipient_id ? 'direct' : 'group' };
}

export function attachmentView({ id, name, content, width, height, removed }: StoredAttachment): MessageAttachment {
  // The stored content type decides: image/png becomes image, application/pdf becomes document. A
  // removed attachment keeps its kind here; thread puts 'removed' in its place.
  const kind = content.type.startsWith('image/') ? 'image' : 'document';
  const url = `/api/v1/message-center/attachments/${id}`;
  return { id, kind, name, mime: content.type, size: content.size, url, width, height, removed };
}

/** The conversations as one person sees them. */
export class Reader {
  /**
   * Keyed by person id. An id that is not in the map gives an undefined name further down instead
   * of an error.
   */
  private readonly people: Map<string, Person>;

  constructor(
    private readonly world: World,
    private readonly user: Person,
  ) {
    this.people = peopleOf(world);
  }

  /**
   * Keeps the stored order, which thread relies on when it takes the final element as the last
   * message.
   */
  visible({ messages }: Conversation): StoredMessage[] {
    return messages.filter((message) => maySee(this.world, this.user, message) && !isHidden(this.world, message.id));
  }

  /**
   * Preview, attachment and unread count come from visible messages alone, so the list does not
   * leak text the user may not read. If none is visible, last is undefined and unread is 0.
   */
  thread(conversation: Conversation): MessageThread {
    const { id, subject, group_id, member_ids, archived_by } = conversation;
    const messages = this.visible(conversation);
    const last = messages.at(-1);
    const first = last?.attachments[0];
    // A group's families do not learn of each other.
    const named = group_id ? member_ids.slice(0, 1) : member_ids;
    // For a group just the first of member_ids is named, so the order of that list matters. If
    // that first member is the user, participants is empty.
    return {
      id,
      kind: group_id ? 'group' : 'direct',
      subject,
      group_id,
      group_name: this.groupName(group_id),
      participants: this.others(named).map(({ id, name }) => ({ id, name })),
      last: last && {
        sender: this.people.get(last.sender_id)?.name,
        sender_id: last.sender_id,
        body_preview: last.body.replace(/\s+/g, ' ').slice(0, 140),
        attachments: last.attachments.length,
        attachment: first && { kind: first.removed ? 'removed' : attachmentView(first).kind, name: first.name },
        created_at: last.created_at,
      },
      unread: messages.filter((message) => isUnread(message, this.user.id)).length,
      involved: member_ids.includes(this.user.id),
      archived: archived_by.includes(this.user.id),
    };
  }

  /**
   * The receipt and the recipient's name go to the sender only; everybody else gets null for both.
   * A message with a recipient carries no group_id, even when its conversation belongs to a group.
   */
  message({ group_id }: Conversation, message: StoredMessage): Message {
    const { id, sender_id, recipient_id, body, attachments, created_at } = message;
    const own = sender_id === this.user.id;
    const sender = this.people.get(sender_id);
    return {
      id,
      own,
      sender: sender?.name,
      sender_id,
      sender_role: sender?.role,
      recipient: own && recipient_id ? this.people.get(recipient_id)?.name : null,
      recipient_id,
      group_id: recipient_id ? null : group_id,
      body,
      attachments: attachments.map(attachmentView),
      created_at,
      unread: isUnread(message, this.user.id),
      receipt: own ? receiptOf(message) : null,
    };
  }

  /** In a group the team answers everybody or one person, and a family answers the team privately. */
  reply({ group_id, member_ids }: Conversation): ReplyPermission {
    const { world, user } = this;
    // Outside a group only members may answer. This refusal comes without a reason, unlike the one
    // at the end.
    if (!group_id && !member_ids.includes(user.id)) return { allowed: false };
    const contacts = new Set(contactsOf(world, user).map(({ id }) => id));
    // A family also answers whoever has the group now.
    const people = new Set([...member_ids, ...(group_id ? groupCircle(world, group_id) : [])]);
    // Candidates must also be among the user's contacts. With members [a, b], a group circle of
    // [b, c], user a and c as the only contact, the set is {a, b, c} and the one option left is c.
    const options = this.others([...people])
      .filter(({ id }) => contacts.has(id))
      .map(({ id, name, role }): ReplyOption => ({ key: id, mode: 'direct', label: name, role, recipient_id: id }));
    // The group goes to the front because the first option becomes the default below.
    if (group_id && reachOf(world, user.id).has({ group_id })) {
      options.unshift({ key: 'group', mode: 'group', label: this.groupName(group_id) });
    }
    if (options[0]) return { allowed: true, default: options[0].key, options };
    return { allowed: false, reason: refusalText(world, user.id, member_ids) };
  }

  /**
   * Turns ids into people, dropping the user and unknown ids: both cases fall through to an empty
   * array, which flatMap removes.
   */
  private others(ids: string[]): Person[] {
    return ids.flatMap((id) => (id !== this.user.id && this.people.get(id)) || []);
  }

  private groupName(groupId: string | null) {
    return this.world.data.groups.find(({ id }) => id === groupId)?.name;
  }
}
