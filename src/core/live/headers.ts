import { apiRequest } from '../api';
import { isNative } from '../platform';
import { getBearerToken, restoreSessionToken, type SessionUser } from '../session';

/** What identifies the person in the few requests that do not go through `apiRequest`. Writes need `withCsrf`. */
export async function buildAuthHeaders(
  withCsrf = false,
  user?: Pick<SessionUser, 'csrf'> | null,
): Promise<Record<string, string>> {
  if (isNative) {
    await restoreSessionToken();
    const token = getBearerToken();
    return { 'X-Orva-Native': '1', ...(token ? { Authorization: `Bearer ${token}` } : {}) };
  }
  if (!withCsrf) return {};
  const csrf = user?.csrf || (await apiRequest<SessionUser>('/me').catch(() => null))?.csrf;
  return csrf ? { 'X-CSRF-Token': csrf } : {};
}
