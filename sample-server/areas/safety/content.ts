/*
 * Looks up the message or announcement that a safety report refers to and brings both into one
 * shape. The lookup runs anew on each call, so an edit made after the report shows, and undefined
 * means that there is nothing to report, show or hide.
 */
import type { SafetyReportKind } from '../../../src/panel/communication/safety/report';
import type { World } from '../../world';
import { announcementsOf } from '../announcements/state';
import { findMessage } from '../messages/state';

/** What a report points at, as it is now. */
export interface Content {
  author_id: string;
  sent_at: string;
  subject: string;
  body: string;
  content_version?: number;
  thread_id?: string;
}

function messageContent(world: World, id: string): Content | undefined {
  const found = findMessage(world, id);
  if (!found) return undefined;
  const { sender_id, created_at, body } = found.message;
  const { subject, id: thread_id } = found.conversation;
  return { author_id: sender_id, sent_at: created_at, subject, body, thread_id };
}

function announcementContent(world: World, id: string): Content | undefined {
  const found = announcementsOf(world).find((announcement) => announcement.id === id);
  // An announcement that has not been published counts as not found, so it can be neither reported
  // nor hidden.
  if (!found?.published_at) return undefined;
  const { author_id, published_at, title, body, content_version } = found;
  return { author_id, sent_at: published_at, subject: title, body, content_version };
}

/** Replies of the AI are not kept. */
export function findContent(world: World, kind: SafetyReportKind, id: string): Content | undefined {
  if (kind === 'ai') return undefined;
  return kind === 'message' ? messageContent(world, id) : announcementContent(world, id);
}
