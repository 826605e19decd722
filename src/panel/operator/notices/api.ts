import { apiChange, apiPath, apiRequest } from '../../../core/api';
import type { Items, ServerRecord } from '../../../core/records';

export interface NoticeContent {
  title: string;
  body: string;
  severity: 'info' | 'warning' | 'critical';
  audience: 'all' | 'admins';
  visible_from: string;
  visible_to: string;
}

export interface PlatformNotice extends ServerRecord, NoticeContent {
  /** "scheduled", "active", "expired" or "withdrawn". */
  state: string;
  /** It reaches the sample organizations only. */
  synthetic?: boolean;
}

export interface NewNotice extends NoticeContent {
  request_key: string;
}

export interface Published {
  /** The server already had a notice under this key. */
  duplicate?: boolean;
}

export function loadNotices(): Promise<Items<PlatformNotice>> {
  return apiRequest('/platform-center/notices');
}

/** Those that the signed-in person should see now. */
export function loadActiveNotices(): Promise<Partial<Items<PlatformNotice>>> {
  return apiRequest('/platform-center/notices/active');
}

export function publishNotice(notice: NewNotice): Promise<Published> {
  return apiRequest('/platform-center/notices', notice);
}

export function withdrawNotice({ id, version }: PlatformNotice): Promise<unknown> {
  const body = { expected_version: version };
  const leaves = { state: 'withdrawn' };
  return apiChange(apiPath`/platform-center/notices/${id}/withdraw`, body, loadNotices, { leaves });
}
