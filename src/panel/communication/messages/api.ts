/*
 * Holds the calls of the message centre to the server and the shapes of their answers. Loading,
 * archiving and sending hand a failure to the caller, while the typing signal and the removal of
 * an unused file swallow theirs. A file is uploaded before the message: uploadAttachment gives an
 * id, which then travels in attachment_ids or goes to discardUploadedFile. Downloads pass through
 * a check of the address first.
 */
import { apiPath, apiQuestion, apiRequest, withQuery } from '../../../core/api';
import { downloadDocument } from '../../../core/api/download';
import { withoutOrigin } from '../../../core/api/picture';
import { uploadFile } from '../../../core/api/upload';
import type { UserRole } from '../../../core/session';
import { text, translate } from '../../../ui/translation';
import type { Box, Message, MessageAttachment, MessageThread, ReplyPermission } from './message';

export interface ListAnswer {
  box: Box;
  threads?: MessageThread[] | null;
  unread_total?: number;
  /** Older threads were cut off. */
  has_more?: boolean;
}

export interface ThreadAnswer {
  thread: MessageThread;
  /** The oldest first. */
  items?: Message[] | null;
  reply?: ReplyPermission | null;
  /** Already without this thread. */
  unread_total?: number;
}

export interface Contact {
  id: string;
  name: string;
  role?: UserRole | null;
}

export interface ContactList {
  items?: Contact[] | null;
}

export interface Reply {
  body: string;
  /** Without it the reply goes to the whole group. */
  recipient_id?: string;
  attachment_ids?: string[];
}

export interface NewMessage extends Reply {
  subject: string;
  group_id?: string;
}

export interface SendAnswer {
  message?: { thread_id?: string } | null;
}

export type UploadedFile = Pick<MessageAttachment, 'id' | 'name' | 'kind'>;

export function loadThreads(box: Box): Promise<ListAnswer> {
  return apiRequest(withQuery('/message-center', { box }));
}

/** Also marks the thread as read. */
export function loadThread(id: string): Promise<ThreadAnswer> {
  return apiRequest(apiPath`/message-center/${id}`);
}

export function archiveThread(id: string, archived: boolean): Promise<{ unread?: number }> {
  return apiRequest(apiPath`/message-center/${id}/archive`, { archived });
}

/**
 * Nobody waits for this signal, so a failure is dropped and writing goes on.
 */
export function tellTyping(id: string, recipient_id?: string): void {
  apiQuestion(apiPath`/message-center/${id}/typing`, { recipient_id }).catch(() => {});
}

export function sendReply(id: string, reply: Reply): Promise<unknown> {
  return apiRequest(apiPath`/message-center/${id}/reply`, reply);
}

export function loadContacts(): Promise<ContactList> {
  return apiRequest('/contacts');
}

export function sendMessage(message: NewMessage): Promise<SendAnswer> {
  return apiRequest('/message-center/send', message);
}

/** The length of the header in four bytes, the header with the file's name, the file. */
export function attachmentBody(file: File): Blob {
  // Encoded before it is measured, because the length counts bytes and not characters. The header
  // {"name":"ż.txt"} has 16 characters but 17 bytes.
  const header = new TextEncoder().encode(JSON.stringify({ name: file.name }));
  const length = new DataView(new ArrayBuffer(4));
  // setUint32 writes the highest byte first unless told otherwise, so a header of 17 bytes gives
  // 0, 0, 0, 17.
  length.setUint32(0, header.length);
  return new Blob([length, header, file], { type: 'application/octet-stream' });
}

export async function uploadAttachment(
  file: File,
  options: { signal: AbortSignal; onProgress: (fraction: number) => void },
): Promise<UploadedFile> {
  const fallback = text('Nie udało się dodać pliku.');
  // The body is built from what withoutOrigin returns, so the name in the header and the bytes
  // after it belong to the same file.
  const body = attachmentBody(await withoutOrigin(file));
  const path = '/message-center/attachments';
  const answer = await uploadFile<{ file?: UploadedFile }>(path, body, { ...options, fallback });
  // An answer without an id is a failure too: the file could be neither attached nor discarded.
  if (!answer.file?.id) throw new Error(translate(fallback));
  return answer.file;
}

/** Deletes a file that will not be sent. */
export function discardUploadedFile(id: string | undefined): void {
  if (id) apiRequest(apiPath`/message-center/attachments/${id}`, undefined, 'DELETE').catch(() => {});
}

const attachments = '/api/v1/message-center/attachments/';

/** Dots in the address must not lead the session's headers to another path. */
export function isAttachmentAddress(url: string): boolean {
  // Both tests are needed. The first demands a path on this server as it is written; the second
  // resolves the dots, so "/api/v1/message-center/attachments/../../users" becomes "/api/v1/users"
  // and is refused. The host serves only to parse a relative address and is never called.
  return url.startsWith(attachments) && new URL(url, 'https://host.invalid').pathname.startsWith(attachments);
}

export async function downloadAttachment({ url, name }: MessageAttachment): Promise<void> {
  // Refused here, before downloadDocument makes any request.
  if (!isAttachmentAddress(url ?? '')) throw new Error(translate('Nie udało się pobrać pliku.'));
  await downloadDocument(`${url}?download=1`, name || translate('plik'));
}
