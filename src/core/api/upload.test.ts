/*
 * Drives `uploadFile` and `apiMedia` against a played XMLHttpRequest. An upload reaches `send()`
 * only after its headers are built, so a test starts it, waits for the request through
 * `sentRequest` and then answers or aborts by hand; only that settles the upload's promise. The
 * list of sent requests is shared by all tests, so whoever causes a request has to take it out
 * again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { listen } from '../events';
import { forgetSessionOwner, setCsrfToken } from '../session/state';
import { playPage } from '../testing';
import { apiMedia } from './download';
import { uploadFile } from './upload';

/** Node has none. */
class PlayedRequest {
  static sent: PlayedRequest[] = [];
  line = '';
  headers: Record<string, string> = {};
  status = 0;
  response: unknown = null;
  upload = { onprogress: (_: object) => {} };
  onloadend = () => {};
  open(method: string, url: string) {
    this.line = `${method} ${url}`;
  }
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  send() {
    PlayedRequest.sent.push(this);
  }
  /**
   * Status stays 0 here, as after a lost connection. `transmit` looks at the signal first, so a
   * cancelled upload still fails with the signal's reason and not as offline.
   */
  abort() {
    this.onloadend();
  }
  /**
   * Status and response have to be in place before `onloadend` runs, since the handler reads them
   * at once.
   */
  answer(status: number, response: unknown) {
    Object.assign(this, { status, response }).onloadend();
  }
}

const file = new Blob(['x']);
/**
 * An empty list gives undefined, which `waitUntil` takes as "not yet" and asks again a millisecond
 * later.
 */
const sentRequest = () => vi.waitUntil(() => PlayedRequest.sent.shift(), { interval: 1 });

beforeEach(() => {
  playPage();
  vi.stubGlobal('XMLHttpRequest', PlayedRequest);
  forgetSessionOwner();
  setCsrfToken('known');
});

test('fetches a missing CSRF token first, tells the progress and gives the answer', async () => {
  setCsrfToken('');
  vi.stubGlobal('fetch', async () => Response.json({ csrf: 'fresh' }));
  const onProgress = vi.fn();
  const upload = uploadFile('/files', file, { onProgress });
  const request = await sentRequest();
  expect(request).toMatchObject({ line: 'POST /api/v1/files', withCredentials: true });
  expect(request.headers).toEqual({ 'Content-Type': 'application/octet-stream', 'X-CSRF-Token': 'fresh' });
  // Without a computable length there is no share to tell, so only the second event counts: 1 of 4
  // gives 0.25.
  request.upload.onprogress({ lengthComputable: false, loaded: 1, total: 0 });
  request.upload.onprogress({ lengthComputable: true, loaded: 1, total: 4 });
  request.answer(201, { id: 'f1' });
  expect([await upload, onProgress.mock.calls]).toEqual([{ id: 'f1' }, [[0.25]]]);
});

// The last column counts the expiry events. A 200 without a body fails too, and a 401 without a
// message of its own shows the fallback.
test.each([
  [0, null, { code: 'OFFLINE' }, 0],
  [413, { message: 'Za duży plik' }, { message: 'Za duży plik', status: 413 }, 0],
  [200, null, { message: 'Nie dodano' }, 0],
  [401, { code: 'SESSION_EXPIRED' }, { message: 'Nie dodano' }, 1],
])('fails on %i with %j', async (status, answer, error, expiries) => {
  const expired = vi.fn();
  listen('orva-session-expired', expired);
  const upload = uploadFile('/files', file, { fallback: 'Nie dodano' });
  (await sentRequest()).answer(status, answer);
  await expect(upload).rejects.toMatchObject(error);
  expect(expired).toHaveBeenCalledTimes(expiries);
});

test('can be cancelled before it is sent and while it runs', async () => {
  const [early, late] = [new AbortController(), new AbortController()];
  const unsent = uploadFile('/files', file, { signal: early.signal });
  // The upload is still waiting for its headers, so `transmit` finds the signal aborted before it
  // makes a request.
  early.abort();
  await expect(unsent).rejects.toMatchObject({ name: 'AbortError' });
  expect(PlayedRequest.sent).toEqual([]);

  const running = apiMedia('/media', { file: new Blob(['x'], { type: 'image/png' }), signal: late.signal });
  expect(await sentRequest()).toMatchObject({ line: 'PUT /api/v1/media', headers: { 'Content-Type': 'image/png' } });
  late.abort();
  await expect(running).rejects.toMatchObject({ name: 'AbortError' });
});
