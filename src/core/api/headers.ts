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
  // The answer brings the token; without it the server refuses the write and says why.
  if (withCsrf && sendsCookies && !getCsrfToken()) await apiRequest('/me').catch(() => {});
  return sessionHeaders(withCsrf);
}
