import { apiPath, apiQuestion, apiRequest } from '../../../../core/api';
import type { CursorPage } from '../../../../core/hooks';

export interface InboxNotification {
  id: string;
  category: string;
  title: string;
  body?: string | null;
  urgent?: boolean;
  created_at: string;
  read_at?: string | null;
  /** False once the record that it points to is gone. */
  target_available?: boolean;
}

export interface InboxQuery {
  /** "all", "unread", "read" or a category. */
  filter: string;
  q: string;
  urgent: 'all' | 'urgent';
}

/** The person's unread notifications in all, whatever the filter. */
export interface UnreadTotal {
  unread?: number;
}

export interface InboxPage extends CursorPage<InboxNotification>, UnreadTotal {
  /** Marks the state of the inbox at this answer. */
  snapshot?: string | null;
}

export interface ReadAll {
  filter: string;
  /** A page's snapshot: what arrived later stays unread. */
  through: string;
}

export interface OpenedNotification extends UnreadTotal {
  available?: boolean;
  path?: string | null;
}

export function loadInbox({ filter, q, urgent }: InboxQuery, before?: string): Promise<InboxPage> {
  // Not `withQuery`, which would leave an empty `q` out.
  const query = new URLSearchParams({ limit: '30', filter, q, urgent, ...(before && { before }) });
  return apiRequest(`/notifications/inbox?${query}`);
}

export function markAllRead(entries: ReadAll): Promise<UnreadTotal> {
  return apiQuestion('/notifications/read-all', entries);
}

export function markRead({ id }: InboxNotification, read: boolean): Promise<UnreadTotal> {
  return apiRequest(apiPath`/notifications/${id}/state`, { read });
}

export function openEntry({ id }: InboxNotification): Promise<OpenedNotification> {
  return apiQuestion(apiPath`/notifications/${id}/open`, {});
}
