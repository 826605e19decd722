/*
 * Describes what is sent to and received from the server about announcements, with one function
 * for each call. Plain loads and the creation go through `apiRequest`; previews and read marks go
 * through `apiQuestion`. Calls that alter a stored announcement go through `apiChange` with the
 * version last loaded and a function that loads the announcement again. Most lists and counts in
 * the answers may be null or absent, so callers have to allow for that.
 */
import { apiChange, apiPath, apiQuestion, apiRequest, withQuery } from '../../../core/api';
import type {
  Announcement,
  AnnouncementKind,
  AudienceChoice,
  AudienceRole,
  AudienceScope,
  RecipientRole,
} from './announcement';
import type { ChangedClass, ScheduleChangeKind, ScheduleChangeSource, ScheduleChangeSummary } from './change';

export interface Unread {
  unread?: number | null;
}

/**
 * Loading the feed and marking as read both bring the unread count, so either answer can refresh
 * it.
 */
export interface Feed extends Unread {
  items?: Announcement[] | null;
}

/** Whom the signed-in writer may address. */
export interface AudienceOptions {
  scopes?: AudienceScope[] | null;
  roles?: AudienceRole[] | null;
  groups?: { id: string; name: string; category?: string | null }[] | null;
  branches?: { id: string; name: string; city?: string | null }[] | null;
}

export interface Reach {
  total?: number | null;
  /**
   * A role may be missing here, so read it with a fallback.
   */
  by_role?: Partial<Record<RecipientRole, number>> | null;
  too_many?: boolean;
  limit?: number;
}

export type PublicationMode = 'publish' | 'schedule' | 'draft';

/** What may still change after publication. */
export interface AnnouncementFields {
  title: string;
  body: string;
  place_name: string;
  address: string;
  map_url: string;
  pinned: boolean;
  urgent: boolean;
  expires_at: string | null;
}

/**
 * All fields but `change_source` are required: a new announcement is sent whole, with null where
 * there is no time.
 */
export interface NewAnnouncement extends AnnouncementFields {
  audience: AudienceChoice;
  mode: PublicationMode;
  schedule_at: string | null;
  kind: AnnouncementKind;
  change_source?: ScheduleChangeSource;
}

/**
 * Mode, kind and the source of a change are left out, so they cannot be amended. Neither can
 * `version`, which comes from the stored announcement.
 */
export type Amendment = Partial<AnnouncementFields & Pick<NewAnnouncement, 'audience' | 'schedule_at'>>;

export interface Saved {
  announcement?: Announcement | null;
  message?: string | null;
}

/**
 * Not the same set as `AnnouncementStatus`: it adds `all` and has no filter for failed or
 * moderated ones.
 */
export type SentFilter = 'all' | 'published' | 'scheduled' | 'draft' | 'archived';

export interface SentList {
  items?: Announcement[] | null;
  /**
   * The filters `all` and `archived` have no count.
   */
  counts?: Partial<Record<'published' | 'scheduled' | 'draft', number>> | null;
}

export interface UpcomingClass {
  id: string;
  name: string;
  group_name?: string | null;
  room_name?: string | null;
  instructor_name?: string | null;
  start: string;
  end: string;
}

export interface RecentChange {
  id: string;
  kind: ScheduleChangeKind;
  items?: ChangedClass[] | null;
  changes?: ScheduleChangeKind[] | null;
  count: number;
  created_at: string;
  reason?: string | null;
}

export interface RoomOption {
  id: string;
  name: string;
  branch_name?: string | null;
}

export interface ChangeSources {
  upcoming?: UpcomingClass[] | null;
  changes?: RecentChange[] | null;
  rooms?: RoomOption[] | null;
}

/**
 * A whole `Announcement` fits here. Pass the latest one, as its version goes with the change.
 */
type Stored = Pick<Announcement, 'id' | 'version'>;

/** With `archive`, the expired announcements. */
export function loadFeed(limit: number, archive = false): Promise<Feed> {
  // The flag is sent as 1 or left undefined, never as 0 or false.
  return apiRequest(withQuery('/announcements/feed', { limit, archive: archive ? 1 : undefined }));
}

export function markAnnouncementRead(id: string): Promise<Unread> {
  return apiQuestion(apiPath`/announcements/${id}/read`, {});
}

export function markAllAnnouncementsRead(): Promise<Unread> {
  return apiQuestion('/announcements/read-all', {});
}

export function loadAudienceOptions(): Promise<AudienceOptions> {
  return apiRequest('/announcements/options');
}

export function previewAudience(audience: AudienceChoice): Promise<Reach> {
  return apiQuestion('/announcements/audience-preview', { audience });
}

export function createAnnouncement(announcement: NewAnnouncement): Promise<Saved> {
  return apiRequest('/announcements', announcement);
}

export function amendAnnouncement({ id, version }: Stored, amendment: Amendment): Promise<Saved> {
  // The amendment's type has no version, so spreading it last cannot replace the one given here.
  const body = { version, ...amendment };
  return apiChange(apiPath`/announcements/${id}`, body, () => loadAnnouncement(id), { method: 'PATCH' });
}

/** At once, unless a time is given. */
export function publishAnnouncement({ id, version }: Stored, scheduleAt?: string | null): Promise<Saved> {
  // Null, undefined and "" all add no key: version 3 without a time sends just `{ version: 3 }`.
  const body = { version, ...(scheduleAt && { schedule_at: scheduleAt }) };
  // The status that the announcement has once the call succeeds. It rests on the same test as the
  // body, so the two must change together.
  const leaves = { status: scheduleAt ? 'scheduled' : 'published' };
  return apiChange(apiPath`/announcements/${id}/publish`, body, () => loadAnnouncement(id), { leaves });
}

export function unscheduleAnnouncement({ id, version }: Stored): Promise<Saved> {
  const leaves = { status: 'draft' };
  return apiChange(apiPath`/announcements/${id}/unschedule`, { version }, () => loadAnnouncement(id), { leaves });
}

export function archiveAnnouncement({ id, version }: Stored, archived: boolean): Promise<Saved> {
  // The request speaks of `archived`, but a loaded announcement has only a status. The field is
  // derived here under the same name so that the stored state can be held against what was sent; a
  // missing announcement passes through as it is.
  const load = async () => {
    const { announcement } = await loadAnnouncement(id);
    return { announcement: announcement && { ...announcement, archived: announcement.status === 'archived' } };
  };
  return apiChange(apiPath`/announcements/${id}/archive`, { version, archived }, load);
}

export function loadSent(status: SentFilter): Promise<SentList> {
  return apiRequest(withQuery('/announcements', { status }));
}

/**
 * Also the loader that the changes above hand to `apiChange`.
 */
export function loadAnnouncement(id: string): Promise<Pick<Saved, 'announcement'>> {
  return apiRequest(apiPath`/announcements/${id}`);
}

export function loadChangeSources(): Promise<ChangeSources> {
  return apiRequest('/announcements/schedule-change/sources');
}

/**
 * Answers with the same summary type that a card draws, so a change can be shown before anything
 * is announced.
 */
export function previewChange(source: ScheduleChangeSource): Promise<{ change: ScheduleChangeSummary }> {
  return apiQuestion('/announcements/schedule-change/preview', { change_source: source });
}
