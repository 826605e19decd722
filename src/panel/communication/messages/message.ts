import type { UserRole } from '../../../core/session';

export type Box = 'all' | 'unread' | 'archive';

/** A conversation between persons or with a class group. */
export interface MessageThread {
  id: string;
  /** `group`; any other value is a conversation between persons. */
  kind?: string | null;
  subject?: string | null;
  group_id?: string | null;
  group_name?: string | null;
  /** The other people. */
  participants?: { id: string; name: string }[] | null;
  last?: LastMessage | null;
  unread?: number | null;
  /** False for one who only oversees the organization. */
  involved?: boolean;
  archived?: boolean;
}

export interface LastMessage {
  sender?: string | null;
  sender_id?: string | null;
  body_preview?: string | null;
  /** How many there are, and the first of them, whose `kind` may also be `removed`. */
  attachments?: number | null;
  attachment?: { kind?: string; name?: string | null } | null;
  created_at?: string | null;
}

export interface Message {
  id: string;
  own?: boolean;
  sender?: string | null;
  sender_id?: string | null;
  sender_role?: UserRole | null;
  /** The name of the private addressee, on own messages. */
  recipient?: string | null;
  recipient_id?: string | null;
  /** Set when it went to the whole group. */
  group_id?: string | null;
  body?: string | null;
  attachments?: MessageAttachment[] | null;
  created_at: string;
  /** Not yet read when the thread was loaded. */
  unread?: boolean;
  receipt?: Receipt | null;
}

export interface Receipt {
  read?: number;
  total?: number;
  kind?: string;
}

export interface MessageAttachment {
  id: string;
  /** `image` or `document`. */
  kind?: string;
  name?: string | null;
  mime?: string | null;
  size?: number | null;
  url?: string | null;
  width?: number | null;
  height?: number | null;
  /** Taken down; the message still lists it. */
  removed?: boolean;
}

/** The server alone decides who may reply to whom. */
export interface ReplyPermission {
  allowed?: boolean;
  reason?: string | null;
  /** The key of the option that is chosen at first. */
  default?: string | null;
  options?: ReplyOption[] | null;
}

export interface ReplyOption {
  key: string;
  mode: 'group' | 'direct';
  label?: string | null;
  role?: UserRole | null;
  recipient_id?: string;
}

export const isGroupThread = (thread: MessageThread) => thread.kind === 'group';
