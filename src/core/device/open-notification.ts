import { apiPath, apiQuestion } from '../api';
import { inTime } from '../api/in-time';
import { raise } from '../events';
import { checkPanelPath } from '../links';
import { getSessionGeneration } from '../session';
import { leadOn, type Navigate } from './lead-on';

/** The identifier that a push carries, when it is one. */
export function notificationId(value: unknown): string | null {
  return typeof value === 'string' && value !== '' && value.length <= 128 ? value : null;
}

/** Tells the server that the notification was opened, and goes to what it is about, or to the list of notifications. */
export function openNotification(id: unknown, navigate: Navigate): Promise<void> {
  // It tells of something that the data shown here may not have yet.
  raise('orva-outdated');
  return leadOn(notificationTarget(notificationId(id)), navigate);
}

async function notificationTarget(id: string | null): Promise<string> {
  const list = '/panel/powiadomienia';
  if (!id) return list;
  const generation = getSessionGeneration();
  try {
    const opened = apiQuestion<{ available?: boolean; path?: string }>(apiPath`/notifications/${id}/open`, {});
    const { available, path } = await inTime(opened);
    return (available && generation === getSessionGeneration() && checkPanelPath(path)) || list;
  } catch {
    return list;
  }
}
