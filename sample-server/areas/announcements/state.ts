import type { ServerRecord } from '../../../src/core/records';
import type {
  AnnouncementKind,
  AnnouncementStatus,
  AudienceChoice,
  Recipient,
} from '../../../src/panel/communication/announcements/announcement';
import type { AnnouncementFields } from '../../../src/panel/communication/announcements/api';
import type { ChangedClass, ScheduleChangeSummary } from '../../../src/panel/communication/announcements/change';
import { organizationState } from '../../world';

export interface StoredAnnouncement extends ServerRecord, AnnouncementFields {
  /** Being hidden by moderation is not stored here: it covers any state for as long as it lasts. */
  status: Exclude<AnnouncementStatus, 'moderated'>;
  kind: AnnouncementKind;
  author_id: string;
  audience: AudienceChoice;
  change: ScheduleChangeSummary | null;
  created_at: string;
  schedule_at: string | null;
  published_at: string | null;
  edited_at: string | null;
  content_version: number;
  failure: string;
  /** Settled at the publication. */
  recipients: Recipient[];
}

/** A move or cancellation in the timetable that may be announced. */
export interface TimetableChange {
  id: string;
  created_at: string;
  reason: string;
  items: ChangedClass[];
}

export const announcementsOf = organizationState<StoredAnnouncement[]>(() => []);

/** The newest first. */
export const timetableChangesOf = organizationState<TimetableChange[]>(() => []);
