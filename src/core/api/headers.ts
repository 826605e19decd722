import { getCsrfToken, restoreSessionToken } from '../session/state';
import { apiRequest, confirmSession } from './request';
import { sendsCookies, sessionHeaders } from './server';

/**
 * The session's headers for the few requests that do not go through `apiRequest`, once its tokens are known. Fails as
 * `confirmSession` does.
 */
export async function buildAuthHeaders(withCsrf = false): Promise<Record<string, string>> {
  await restoreSessionToken();
  await confirmSession(withCsrf);
  // After a reload the page has no CSRF token yet: any answer brings it. Without it the server refuses the write.
  if (withCsrf && sendsCookies && !getCsrfToken()) await apiRequest('/me').catch(() => {});
  return sessionHeaders(withCsrf);
}
