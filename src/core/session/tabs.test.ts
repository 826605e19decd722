/*
 * Plays several tabs of one browser against a small fake server, to prove that a tab never acts
 * for a person or organization other than the one it shows. `startBrowser` sets up the page and
 * the server, whose session is shared by all tabs, and each `openTab` loads the client's modules
 * anew, so that every tab has its own memory. The tests change the session through one tab or on
 * the server itself, then look at what another tab answers and at which requests reached the
 * server.
 */
import { expect, test, vi } from 'vitest';
import { listen } from '../events';
import { playPage } from '../testing';
import type { SessionUser } from './user';

const anna = { id: 'anna', tenant_id: 'klub' };
const piotr = { id: 'piotr', tenant_id: 'klub' };
/**
 * The same person in another organization: a check of the person's id alone would miss this
 * change.
 */
const inSchool = { id: 'anna', tenant_id: 'szkola' };

/** A browser whose tabs share one storage and, by the cookie, one session. */
function startBrowser({ storageWorks = true } = {}) {
  playPage();
  if (!storageWorks) vi.stubGlobal('localStorage', undefined);

  const server = {
    session: undefined as { user: Partial<SessionUser>; csrf: string } | undefined,
    /** Every request, with the organization that it reached. */
    heard: [] as string[],
    /** Runs before the answer to a request leaves. */
    meanwhile: undefined as (() => Promise<unknown>) | undefined,
    /** Knows no password. */
    refuses: false,
  };
  let sessions = 0;
  const begin = (user: Partial<SessionUser>) => {
    // Each sign-in gets a new token, so a tab that still holds "csrf-1" is refused once "csrf-2"
    // is in force.
    server.session = { user, csrf: `csrf-${++sessions}` };
  };
  vi.stubGlobal('fetch', async (url: string, { method, body, headers }: RequestInit) => {
    const path = url.replace('/api/v1', '');
    if (path === '/auth/login') {
      if (server.refuses) return Response.json({ code: 'MFA_REQUIRED' }, { status: 401 });
      begin(JSON.parse(String(body)));
    }
    if (path === '/auth/logout') server.session = undefined;
    // Only the user is replaced and the CSRF token stays, so the server would accept a write from
    // a stale tab. Nothing but the tab's own check can stop it.
    if (path === '/auth/context') Object.assign(server.session ?? {}, { user: inSchool });
    // Taken before `meanwhile` runs: a session that ends or is replaced during the wait does not
    // alter whether this request is answered.
    const { session, meanwhile } = server;
    server.heard.push(`${method ?? 'GET'} ${path} ${session?.user.tenant_id}`);
    // Cleared before it runs, because the hook itself sends requests, which would otherwise start
    // it again.
    server.meanwhile = undefined;
    await meanwhile?.();
    if (!session && path !== '/auth/logout') return Response.json({ code: 'AUTH_REQUIRED' }, { status: 401 });
    const isTrusted = !method || method === 'GET' || path.startsWith('/auth/');
    const sent = new Headers(headers).get('X-CSRF-Token');
    if (!isTrusted && sent !== session?.csrf) return Response.json({ code: 'CSRF_INVALID' }, { status: 403 });
    return Response.json(path === '/me' ? { ...session?.user, csrf: session?.csrf } : {});
  });
  return { server, begin };
}

/** A page of its own, which has asked who is signed in. */
async function openTab() {
  // Without this the imports below would give the modules of the previous tab, with its owner and
  // tokens. Imports within one call still share their state.
  vi.resetModules();
  const api = await import('../api');
  const { uploadFile } = await import('../api/upload');
  const { downloadDocument } = await import('../api/download');
  const { buildAuthHeaders } = await import('../api/headers');
  const { hasSessionExpired } = await import('./state');
  const { isSignedOutElsewhere } = await import('./tabs');
  // A newcomer gets a 401 here, which must not fail the test.
  await api.apiRequest('/me').catch(() => {});
  // Gives '' for a call that succeeded and the error's code for one that failed.
  const failureOf = (call: Promise<unknown>) => call.then(() => '', api.errorCode);
  return {
    ...api,
    hasSessionExpired,
    isSignedOutElsewhere,
    write: () => failureOf(api.apiRequest('/groups', { name: 'Judo' })),
    read: () => failureOf(api.apiRequest('/groups')),
    ask: () => failureOf(api.apiQuestion('/groups/preview', {})),
    upload: () => failureOf(uploadFile('/files', new Blob(['x']))),
    download: () => failureOf(downloadDocument('/api/v1/groups.csv', 'groups.csv')),
    listen: () => failureOf(buildAuthHeaders()),
  };
}

type Tab = Awaited<ReturnType<typeof openTab>>;

test.each([
  ['another organization', (other: Tab) => other.apiRequest('/auth/context', {}), inSchool],
  ['another person', (other: Tab) => other.apiRequest('/auth/login', piotr), piotr],
])('a tab writes and shows nothing after %s in another one', async (_, change, user) => {
  // Every act gets a fresh browser, so what one act teaches the old tab cannot help the next.
  for (const act of ['write', 'read', 'ask', 'upload', 'download', 'listen'] as const) {
    const { server, begin } = startBrowser();
    begin(anna);
    const [old, other] = [await openTab(), await openTab()];
    const changed = vi.fn();
    listen('orva-session-changed', changed);
    await change(other);
    server.heard = [];
    expect(await old[act]()).toBe('SESSION_CHANGED');
    // The only request is the question who is signed in; the act itself was never sent.
    expect(server.heard).toEqual([`GET /me ${user.tenant_id}`]);
    expect(changed.mock.calls).toEqual([[expect.objectContaining(user)]]);
  }
});

test('what was asked for before the change is not shown after it', async () => {
  const { server, begin } = startBrowser();
  begin(anna);
  const [old, other] = [await openTab(), await openTab()];
  // The switch happens once the server has taken up the read but before its answer leaves. The
  // answer is a success, and the tab must still withhold it.
  server.meanwhile = () => other.apiRequest('/auth/context', {});
  expect(await old.read()).toBe('SESSION_CHANGED');
});

test('a change whose answer was lost is told by the next page that hears of it', async () => {
  const { server, begin } = startBrowser();
  begin(anna);
  const old = await openTab();
  // Changes the server alone, so no tab has heard of the switch until the one opened next asks
  // `/me`.
  Object.assign(server.session ?? {}, { user: inSchool });
  await openTab();
  expect(await old.write()).toBe('SESSION_CHANGED');
});

test('the same person goes on after signing in again elsewhere, under the new CSRF token', async () => {
  const { server, begin } = startBrowser();
  begin(anna);
  const [old, other] = [await openTab(), await openTab()];
  await other.apiRequest('/auth/logout', {});
  await other.apiRequest('/auth/login', anna);
  // The sign-in answers with an empty object; only `/me` tells the tab who it is and its new
  // token.
  await other.apiRequest('/me');
  server.heard = [];
  expect(await Promise.all([old.write(), old.write()])).toEqual(['', '']);
  expect(await old.read()).toBe('');
  // Two writes at once share a single question, and the read after them needs none.
  expect(server.heard).toEqual(['GET /me klub', 'POST /groups klub', 'POST /groups klub', 'GET /groups klub']);
});

test('a refused sign-in elsewhere changes nothing', async () => {
  const { server, begin } = startBrowser();
  begin(anna);
  const [old, other] = [await openTab(), await openTab()];
  server.refuses = true;
  await expect(other.apiRequest('/auth/login', piotr)).rejects.toThrow();
  server.heard = [];
  expect(await old.write()).toBe('');
  // No `/me` comes before the write: the refused attempt left nothing that makes the old tab doubt
  // its session.
  expect(server.heard).toEqual(['POST /groups klub']);
});

test('where storage is blocked every write asks first', async () => {
  const { server, begin } = startBrowser({ storageWorks: false });
  begin(anna);
  const old = await openTab();
  server.heard = [];
  expect([await old.read(), await old.write()]).toEqual(['', '']);
  // Tabs cannot tell each other anything here, so a write asks the server first, while a read goes
  // out directly.
  expect(server.heard).toEqual(['GET /groups klub', 'GET /me klub', 'POST /groups klub']);
  begin(piotr);
  // Piotr belongs to the same organization, so it is the person that gives the change away.
  expect(await old.write()).toBe('SESSION_CHANGED');
});

test('without a network nothing is written on trust', async () => {
  const { begin } = startBrowser();
  begin(anna);
  const [old, other] = [await openTab(), await openTab()];
  await other.apiRequest('/auth/context', {});
  // The other tab has switched, and the old one cannot ask who is signed in now. It must fail
  // rather than send the write.
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  expect(await old.write()).toBe('OFFLINE');
});

type Server = ReturnType<typeof startBrowser>['server'];

// The last value says whether the tab should report an expired session: true when it ended by
// itself, false when somebody signed out.
test.each<[string, (other: Tab, server: Server, tab: Tab) => unknown, boolean]>([
  ['expires', (_, server) => Object.assign(server, { session: undefined }), true],
  [
    'expires, which another tab has noticed first',
    (other, server) => {
      server.session = undefined;
      return other.read();
    },
    true,
  ],
  ['is ended in another tab', (other) => other.apiRequest('/auth/logout', {}), false],
  [
    'is ended in another tab, which has yet to hear that it is',
    (other, server, tab) => {
      // The server has already dropped the session, but the tab that signs out still waits for its
      // answer. The 401 that this read meets must not pass for an expiry.
      server.meanwhile = tab.read;
      return other.apiRequest('/auth/logout', {});
    },
    false,
  ],
])('a session that %s', async (_, end, expired) => {
  const { server, begin } = startBrowser();
  begin(anna);
  const [tab, other] = [await openTab(), await openTab()];
  await end(other, server, tab);
  expect(await tab.read()).toBe('AUTH_REQUIRED');
  expect(tab.hasSessionExpired()).toBe(expired);
  await tab.apiRequest('/auth/login', anna);
  await tab.apiRequest('/me');
  expect(tab.hasSessionExpired()).toBe(false);
  expect(await tab.write()).toBe('');
});

test('a tab tells a sign-out in another one from a sign-in that renews the expired session', async () => {
  const { server, begin } = startBrowser();
  begin(anna);
  const [tab, other] = [await openTab(), await openTab()];
  server.session = undefined;
  await other.read();
  const told: boolean[] = [];
  // Runs while the renewing sign-in is still unanswered, and must see no sign-out; the second
  // value is read after the real one.
  server.meanwhile = async () => void told.push(tab.isSignedOutElsewhere());
  await other.apiRequest('/auth/login', anna);
  await other.apiRequest('/auth/logout', {});
  expect([...told, tab.isSignedOutElsewhere()]).toEqual([false, true]);
});

test('a newcomer has lost no session', async () => {
  startBrowser();
  // With no owner known, `expireSession` goes by the stored signed-in flag, and nobody has signed
  // in here.
  expect((await openTab()).hasSessionExpired()).toBe(false);
});
