import type { ServerRecord } from '../../../src/core/records';
import { organizationState } from '../../world';

export interface StoredAnnouncement extends ServerRecord {
  title: string;
  body: string;
  pinned: boolean;
  urgent: boolean;
  published_at: string;
  expires_at: string | null;
  author_id: string;
  /** Null for everybody in the organization. */
  group_ids: string[] | null;
  read_by: string[];
}

export const announcementsOf = organizationState<StoredAnnouncement[]>(() => []);
