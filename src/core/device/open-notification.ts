import { apiPath, apiQuestion } from '../api';
import { checkPanelPath } from '../links';
import { getSessionGeneration } from '../session';

export type Navigate = (path: string) => void;

/** The identifier that a push carries, when it is one. */
export function notificationId(value: unknown): string | null {
  return typeof value === 'string' && value !== '' && value.length <= 128 ? value : null;
}

/** Tells the server that the notification was opened, and goes to what it is about, or to the list of notifications. */
export async function openNotification(id: unknown, navigate: Navigate): Promise<void> {
  navigate((await notificationTarget(notificationId(id))) ?? '/panel/powiadomienia');
}

async function notificationTarget(id: string | null): Promise<string | null> {
  if (!id) return null;
  const generation = getSessionGeneration();
  try {
    const answer = await apiQuestion<{ available?: boolean; path?: string }>(apiPath`/notifications/${id}/open`, {});
    return answer.available && generation === getSessionGeneration() ? checkPanelPath(answer.path) : null;
  } catch {
    return null;
  }
}
