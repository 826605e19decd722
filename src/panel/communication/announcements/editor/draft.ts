/*
 * Defines the editor's form and builds it, either blank or from a stored announcement. Stored
 * instants become Warsaw wall time for the inputs, and missing texts become "", so the fields
 * always have a value to show. Whether a draft is published depends on its stored status, while
 * its mode says what the writer wants done with it.
 */
import type { Announcement, AnnouncementKind, AnnouncementStatus, AudienceChoice, AudienceRole } from '../announcement';
import type { AnnouncementFields, PublicationMode } from '../api';
import type { ScheduleChangeSource, ScheduleChangeSummary } from '../change';
import { fromWarsawWallTime, toWarsawWallTime } from './wall-time';

/** The editor's form. The first three fields only a stored announcement has. */
export interface AnnouncementDraft extends Omit<AnnouncementFields, 'expires_at'> {
  id?: string;
  version?: number;
  status?: AnnouncementStatus;
  kind: AnnouncementKind;
  /** Warsaw wall time, or "". */
  expires: string;
  /** Warsaw wall time, or "". */
  schedule: string;
  mode: PublicationMode;
  audience: AudienceChoice;
  change: ScheduleChangeSummary | null;
  change_source: ScheduleChangeSource | null;
}

/** What every group of the editor's fields takes. */
export interface DraftProps {
  draft: AnnouncementDraft;
  onChange: (values: Partial<AnnouncementDraft>) => void;
}

/**
 * Starts with the scope "groups" and no group chosen, so isIncomplete holds until the writer picks
 * one or changes the scope.
 */
export function newAnnouncementDraft(roles: AudienceRole[] = ['parents']): AnnouncementDraft {
  return {
    kind: 'general',
    title: '',
    body: '',
    place_name: '',
    address: '',
    map_url: '',
    pinned: false,
    urgent: false,
    expires: '',
    schedule: '',
    mode: 'publish',
    audience: { scope: 'groups', branch_ids: [], group_ids: [], roles },
    change: null,
    change_source: null,
  };
}

export function announcementToDraft(stored: Announcement): AnnouncementDraft {
  const { id, version, status, kind, title, audience } = stored;
  // A status other than scheduled or published opens in the mode "draft", yet its stored time is
  // still filled in.
  return {
    id,
    version,
    status,
    kind,
    title,
    body: stored.body ?? '',
    place_name: stored.place_name ?? '',
    address: stored.address ?? '',
    map_url: stored.map_url ?? '',
    pinned: !!stored.pinned,
    urgent: !!stored.urgent,
    expires: toWarsawWallTime(stored.expires_at),
    schedule: toWarsawWallTime(stored.schedule_at),
    mode: status === 'scheduled' ? 'schedule' : status === 'published' ? 'publish' : 'draft',
    audience: {
      scope: audience?.scope ?? 'groups',
      branch_ids: audience?.branch_ids ?? [],
      group_ids: audience?.group_ids ?? [],
      roles: audience?.roles ?? ['parents'],
    },
    change: stored.change ?? null,
    change_source: null,
  };
}

export const isPublished = ({ status }: AnnouncementDraft) => status === 'published';

/**
 * A time left in the form counts only in the mode "schedule"; in the others the result is null.
 */
export const plannedInstant = ({ mode, schedule }: AnnouncementDraft) =>
  mode === 'schedule' ? fromWarsawWallTime(schedule) : null;
