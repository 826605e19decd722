import { isOwnerOrAdmin, type UserRole } from '../../../src/core/session/roles';
import type { StoredFile } from '../../files';
import { reachOf } from '../../reach';
import { organizationState, type World } from '../../world';
import { beganAt } from '../members/people';

export interface Person {
  id: string;
  name: string;
  role: UserRole;
}

export interface StoredAttachment extends StoredFile {
  uploader_id: string;
  width?: number;
  height?: number;
  removed?: boolean;
}

export interface StoredMessage {
  id: string;
  sender_id: string;
  /** Null for a message to the whole group. */
  recipient_id: string | null;
  /** Whom it reached when it was sent. */
  audience: string[];
  read_by: string[];
  body: string;
  attachments: StoredAttachment[];
  created_at: string;
}

export interface Conversation {
  id: string;
  subject: string;
  group_id: string | null;
  /** Everybody who has written or been written to; the first began it. */
  member_ids: string[];
  archived_by: string[];
  /** The oldest first. */
  messages: StoredMessage[];
}

export const conversationsOf = organizationState<Conversation[]>(() => []);

/** Files that no message holds yet. */
export const uploadsOf = organizationState<StoredAttachment[]>(() => []);

export function findMessage(world: World, id: unknown) {
  for (const conversation of conversationsOf(world)) {
    const message = conversation.messages.find((one) => one.id === id);
    if (message) return { conversation, message };
  }
}

/** Owners and administrators without a limit oversee all conversations; others see their own since they are here. */
export function maySee(world: World, { id, role }: Pick<Person, 'id' | 'role'>, message: StoredMessage): boolean {
  const isOwn = message.sender_id === id || message.audience.includes(id);
  const oversees = isOwnerOrAdmin(role) && reachOf(world, id).isWhole;
  return oversees || (isOwn && message.created_at >= beganAt(world, id));
}
