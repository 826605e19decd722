import type { Announcement } from '../announcement';
import {
  type AnnouncementFields,
  amendAnnouncement,
  createAnnouncement,
  publishAnnouncement,
  type Saved,
} from '../api';
import { type AnnouncementDraft, isPublished, plannedInstant } from './draft';
import { fromWarsawWallTime } from './wall-time';

/**
 * Gives the server's last answer. Publishing a stored draft takes two steps; `onAmended` hears of the first, so that
 * the draft is up to date should the second fail.
 */
export async function saveAnnouncement(
  draft: AnnouncementDraft,
  onAmended: (stored: Pick<Announcement, 'version' | 'status'>) => void,
): Promise<Saved> {
  const { id, version = 0, kind, mode, change_source } = draft;
  const { scope, branch_ids, group_ids } = draft.audience;
  // The server keeps no others, so a repeat after a lost answer would look like a colleague's change.
  const audience = {
    ...draft.audience,
    branch_ids: scope === 'branch' ? branch_ids : [],
    group_ids: scope === 'groups' ? group_ids : [],
  };
  const schedule_at = plannedInstant(draft);
  const fields: AnnouncementFields = {
    title: draft.title.trim(),
    body: draft.body.trim(),
    place_name: draft.place_name.trim(),
    address: draft.address.trim(),
    map_url: draft.map_url.trim(),
    pinned: draft.pinned,
    urgent: draft.urgent,
    expires_at: fromWarsawWallTime(draft.expires),
  };
  if (!id) {
    const source = kind === 'schedule_change' && change_source ? { change_source } : {};
    return createAnnouncement({ ...fields, audience, mode, schedule_at, kind, ...source });
  }
  if (isPublished(draft)) return amendAnnouncement({ id, version }, fields);

  const amended = await amendAnnouncement({ id, version }, { ...fields, audience, schedule_at });
  const stored = amended.announcement;
  if (stored) onAmended({ version: stored.version, status: stored.status });
  // An earlier try may have published it already.
  const isDone = stored?.status === 'published' || (mode === 'schedule' && stored?.status === 'scheduled');
  if (mode === 'draft' || isDone) return amended;
  return publishAnnouncement({ id, version: stored?.version ?? version }, schedule_at);
}
