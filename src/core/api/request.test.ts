/*
 * Runs `apiRequest` through the real session and server modules, with only what surrounds them
 * replaced: either `fetch`, `window` and `localStorage` of a browser, or a simulated phone. Each
 * test loads the modules anew, so tokens, the signed-in flag and remembered creations do not pass
 * from one test to the next. In the browser tests `ask` queues an answer and makes the call, and
 * the replaced `fetch` hands out answers in the order in which requests reach it. The outcome is
 * read from the promise, the recorded requests and the raised events. Tests about waiting fake the
 * clock before the request whose time they measure.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { refusal, startPhone } from '../device/testing';
import type { apiRequest } from './index';

/**
 * What `fetch` meets: an `Error` is thrown like a broken connection, and a promise keeps the
 * request under way until the test settles it.
 */
type Answer = Response | Error | Promise<Response>;

/** A fresh page in a browser; `answer` sets what the server says to the next request. */
async function startPage({ signedIn = false } = {}) {
  const stored = new Map(signedIn ? [['orva_signed_in', '1']] : []);
  const page = new EventTarget();
  const raised: string[] = [];
  // `apiRequest` also raises `orva-write` and `orva-answered`. They are not listened to here, so
  // the exact comparisons of `raised` below need not list them.
  for (const name of ['orva-session-cleared', 'orva-session-expired', 'orva-outdated']) {
    page.addEventListener(name, () => raised.push(name));
  }
  // One entry for each `fetch`, not for each `apiRequest`: a call that first asks `/me` by itself
  // uses up two.
  const answers: Answer[] = [];
  const requests: (RequestInit & { url: string })[] = [];
  vi.stubGlobal('window', page);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  });
  // The request is noted before its answer is looked at, so those that fail or hang are in
  // `requests` too.
  vi.stubGlobal('fetch', async (url: string, request: RequestInit) => {
    requests.push({ url, ...request });
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });
  // The order matters: the globals are in place before any module loads, and both imports follow
  // the reset, so `session` is the very instance that `apiRequest` works with. The import of
  // `apiRequest` at the top is a type only and loads nothing.
  vi.resetModules();
  const { apiRequest } = await import('./index');
  const session = await import('../session');
  // The answer is queued at once, while `fetch` is reached only after the awaits in `setOut`.
  // Calls started together therefore find their answers waiting.
  const ask = (answer: Answer, ...request: Parameters<typeof apiRequest>) => {
    answers.push(answer);
    return apiRequest(...request);
  };
  return { ask, session, requests, raised };
}

const json = (body: unknown, status = 200) => Response.json(body, { status });
const expired = () => json({ code: 'SESSION_EXPIRED', message: 'Sesja wygasła' }, 401);

// Without a method the body decides: none makes a GET, even an empty object makes a POST. The last
// two rows show that a given method wins and that its body stays optional.
test.each<[Parameters<typeof apiRequest>, string, string | undefined]>([
  [['/groups'], 'GET', undefined],
  [['/groups', {}], 'POST', '{}'],
  [['/groups/1', { version: 2 }, 'DELETE'], 'DELETE', '{"version":2}'],
  [['/groups/1', undefined, 'DELETE'], 'DELETE', undefined],
])('sends %j as %s', async (request, method, body) => {
  const { ask, requests } = await startPage();
  expect(await ask(json({ items: [] }), ...request)).toEqual({ items: [] });
  // An array must match in length as well, so this also proves that a single request went out.
  expect(requests).toMatchObject([
    {
      url: `/api/v1${request[0]}`,
      method,
      body,
      credentials: 'include',
      cache: 'no-store',
      headers: { 'Content-Type': 'application/json' },
    },
  ]);
});

// The body is parsed before the status is judged. Hence the empty 204 fails although its status is
// a success, and the 502 page is an `INVALID_RESPONSE` instead of a refusal with the fallback
// message.
test.each([
  ['no answer', new TypeError('Failed to fetch'), { code: 'OFFLINE', status: 0 }],
  ['an empty body', new Response(null, { status: 204 }), { code: 'INVALID_RESPONSE', status: 204 }],
  ['an error page', new Response('<h1>Bad gateway</h1>', { status: 502 }), { code: 'INVALID_RESPONSE', status: 502 }],
  ['an error without a message', json({}, 500), { message: 'Nie udało się połączyć', code: undefined, status: 500 }],
  [
    'refused fields',
    json({ message: 'Sprawdź pola.', code: 'VALIDATION', fields: [{ field: 'name', message: 'Podaj nazwę' }] }, 422),
    { message: 'Sprawdź pola.', code: 'VALIDATION', status: 422, fields: [{ field: 'name', message: 'Podaj nazwę' }] },
  ],
])('fails with an error to show for %s', async (_, answer, error) => {
  const { ask } = await startPage();
  await expect(ask(answer, '/groups')).rejects.toMatchObject(error);
});

const check = 'Zmiana mogła zostać zapisana. Sprawdź to, zanim spróbujesz ponownie.';
const again = 'Nie wiadomo, czy się udało. Spróbuj ponownie: nic nie zapisze się dwa razy.';
// The number at the end counts `orva-outdated`. A 422 settles that nothing was saved: no event, no
// advice. A 409 calls for loading again, but its message stays as it is. After a 500 or no answer
// a POST gets advice too: `again` with a key, `check` without one. The PATCH gets the event alone,
// and paths in `hasOwnRules` get neither.
test.each<[string, Parameters<typeof apiRequest>, Answer, string, number]>([
  ['a new record', ['/groups', { name: 'A' }], new TypeError(), `Nie dotarła odpowiedź serwera. ${check}`, 1],
  ['a new record', ['/groups', { name: 'A' }], json({ message: 'Awaria' }, 500), `Awaria. ${check}`, 1],
  ['a new record', ['/groups', { name: 'A' }], json({ message: 'Podaj nazwę' }, 422), 'Podaj nazwę', 0],
  ['a new record', ['/groups', { name: 'A' }], json({ message: 'Ktoś był szybszy' }, 409), 'Ktoś był szybszy', 1],
  ['a known repeat', ['/orders', { reference: 'r' }], new TypeError(), `Nie dotarła odpowiedź serwera. ${again}`, 1],
  ['a known repeat', ['/orders', { reference: 's' }], json({ message: 'Awaria' }, 500), `Awaria. ${again}`, 1],
  ['a change', ['/groups/1', { version: 1 }, 'PATCH'], json({ message: 'Awaria' }, 500), 'Awaria', 1],
  ['a question', ['/groups'], json({ message: 'Awaria' }, 500), 'Awaria', 0],
  ['signing in', ['/auth/login', {}], json({ message: 'Awaria' }, 500), 'Awaria', 0],
  ['a registration', ['/public/register', {}], json({ message: 'Awaria' }, 500), 'Awaria', 0],
  ['attendance', ['/attendance', {}], json({ message: 'Ktoś był szybszy' }, 409), 'Ktoś był szybszy', 0],
  ['closing the account', ['/auth/account-deletion', {}], json({ message: 'Awaria' }, 500), `Awaria. ${check}`, 1],
])('%s: %j answered with %o', async (_, request, answer, message, outdated) => {
  const { ask, raised } = await startPage();
  await expect(ask(answer, ...request)).rejects.toThrow(expect.objectContaining({ message }));
  expect(raised).toEqual(Array(outdated).fill('orva-outdated'));
});

test('carries the CSRF token of the last answer until the person signs out', async () => {
  const { ask, session, requests, raised } = await startPage();
  await ask(json({ id: 'u1', csrf: 'first' }), '/auth/login', {});
  await ask(json({ id: 'u1', csrf: 'second' }), '/me');
  await ask(json({}), '/auth/logout', {});
  await ask(json({}), '/public/catalogue');
  // Each request shows the token that the answers before it have left: the sign-in goes out with
  // none, `/me` with "first", the sign-out still with "second", and the catalogue with none again.
  const sent = requests.map(({ headers }) => new Headers(headers).get('X-CSRF-Token'));
  expect(sent).toEqual([null, 'first', 'second', null]);
  expect(session.isSignedIn()).toBe(false);
  expect(raised).toEqual(['orva-session-cleared']);
});

// A refused sign-in leaves whoever was signed in as they were, while a refused `/me` ends the
// session. With a query, `/me` does not set the flag.
test.each([
  ['/me', 200, false, true],
  ['/me?fresh=1', 200, false, false],
  ['/auth/login', 200, false, true],
  ['/auth/login', 401, true, true],
  ['/me', 401, true, false],
])('%s answered %i turns the signed-in flag from %s to %s', async (path, status, before, after) => {
  const { ask, session } = await startPage({ signedIn: before });
  await ask(json({ code: 'AUTH_REQUIRED' }, status), path).catch(() => {});
  expect(session.isSignedIn()).toBe(after);
});

test('an expired session is told before the caller learns of it, and only once', async () => {
  const { ask, session, raised } = await startPage({ signedIn: true });
  // Both requests set out in the same session and both are refused, so the second refusal finds
  // the session already ended.
  const calls = [ask(expired(), '/groups'), ask(expired(), '/bootstrap')];
  const events = ['orva-session-cleared', 'orva-session-expired'];
  // The check sits inside the handler because the order is the point: both events must have been
  // raised by the time the rejection arrives.
  await calls[0]?.catch(() => expect(raised).toEqual(events));
  await Promise.allSettled(calls);
  expect(raised).toEqual(events);
  // One step for two refusals: a second one would have made it 2.
  expect(session.getSessionGeneration()).toBe(1);
});

// If the sign-out succeeds, the session was ended on purpose and nobody is told of an expiry. If
// it fails, `orva-outdated` is raised, and not by the `catch` in `apiRequest`, since `hasOwnRules`
// covers `/auth/logout`.
test.each([
  [200, ['orva-session-cleared']],
  [503, ['orva-outdated']],
])('an expiry that another call hears of during a sign-out waits for its answer %i', async (status, told) => {
  const { ask, session, raised } = await startPage({ signedIn: true });
  let answer = (_: Response) => {};
  // A promise runs its function at once, so `answer` is already the real resolver when this line
  // is done.
  const leaving = ask(new Promise<Response>((resolve) => (answer = resolve)), '/auth/logout', {});
  await expect(ask(expired(), '/groups')).rejects.toMatchObject({ status: 401 });
  expect(raised).toEqual([]);
  answer(json({}, status));
  await leaving.catch(() => {});
  // The caller of the sign-out may get its result before the event is raised, hence the waiting
  // instead of a direct comparison.
  await vi.waitFor(() => expect(raised).toEqual(told));
  expect(session.hasSessionExpired()).toBe(false);
});

test('a late answer of an earlier session leaves the present one alone', async () => {
  const { ask, session, requests } = await startPage({ signedIn: true });
  const resolvers: ((answer: Response) => void)[] = [];
  const later = () => new Promise<Response>((resolve) => resolvers.push(resolve));
  // `later()` adds its resolver as it is called, so the resolvers lie in the order of these calls,
  // and the late answers below must keep that order.
  const calls = [ask(later(), '/groups'), ask(later(), '/me'), ask(later(), '/auth/context', {})];
  await ask(json({}), '/auth/logout', {});
  await ask(json({ csrf: 'new', token: 'new' }), '/auth/login', {});
  const lateAnswers = [expired(), json({ id: 'old', csrf: 'old' }), json({ csrf: 'old', token: 'old' })];
  for (const answer of lateAnswers) resolvers.shift()?.(answer);
  const [, me] = await Promise.allSettled(calls);
  // Only the session ignores the late answer; whoever asked still receives it.
  expect(me).toMatchObject({ value: { id: 'old' } });
  expect(session.isSignedIn()).toBe(true);
  // Sent for its headers alone: they show which tokens are in force after all the late answers.
  await ask(json({}), '/groups');
  expect(requests.at(-1)?.headers).toMatchObject({ 'X-CSRF-Token': 'new', Authorization: 'Bearer new' });
});

test('a question from before a sign-in does not end the new session, however late it is refused', async () => {
  const { ask, session, raised } = await startPage({ signedIn: true });
  let refuse = (_: Response) => {};
  const early = ask(new Promise<Response>((resolve) => (refuse = resolve)), '/me');
  await ask(json({ csrf: 'new' }), '/auth/login', {});
  refuse(expired());
  await expect(early).rejects.toMatchObject({ status: 401 });
  expect(session.isSignedIn()).toBe(true);
  // The counterpart: the same refusal of the same path does end the session when the question was
  // asked after the sign-in.
  await expect(ask(expired(), '/me')).rejects.toMatchObject({ status: 401 });
  expect(raised).toEqual(['orva-session-cleared', 'orva-session-expired']);
});

test.each<[string, ...Parameters<typeof apiRequest>]>([
  ['a question', '/groups'],
  ['a sign-in', '/auth/login', {}],
  ['a change of organization', '/auth/context', {}],
  ['another write', '/groups', {}],
])('after a minute without a byte: %s', async (what, ...request) => {
  const { ask, requests } = await startPage();
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const encoder = new TextEncoder();
  let line: ReadableStreamDefaultController | undefined;
  const body = new ReadableStream({ start: (controller) => void (line = controller) });
  const outcome = vi.fn();
  // Either way `outcome` is called once, with the answer or with the error's code, so a call that
  // is still waiting shows as no call at all.
  ask(new Response(body), ...request).then(outcome, ({ code }) => outcome(code));
  // As long as something comes, even the largest answer has its time.
  for (const part of ['{', '"name"', ':']) {
    // Three gaps of 50 s make 150 s, far over the limit of 60 s, yet no single gap reaches it,
    // because each byte starts the timer again. The last part comes at 150 s, so the question
    // lives at 209 s and is given up by 211 s.
    await vi.advanceTimersByTimeAsync(50_000);
    line?.enqueue(encoder.encode(part));
  }
  // The replaced `fetch` takes no notice of the signal, so the abort is passed on to the stream by
  // hand, as a browser would do. It has to wait until the request exists. The other write has no
  // signal, so nothing happens there.
  requests[0]?.signal?.addEventListener('abort', () => line?.error(new Error('Aborted')));
  await vi.advanceTimersByTimeAsync(59_000);
  expect(outcome).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2_000);
  expect(outcome.mock.calls).toEqual(what === 'another write' ? [] : [['OFFLINE']]);
});

test('a question is silent until its answer begins to come, and a letter may lie in two parts of it', async () => {
  const { ask } = await startPage();
  let giveUp = (_: Error) => {};
  const hanging = ask(new Promise<Response>((_, reject) => (giveUp = reject)), '/groups');
  const { lineOf } = await import('./server');
  // `{"name":"` takes 9 bytes, so what remains begins with "Ł", which is two bytes in UTF-8.
  // `first` is one half of the letter, and `rest` starts with the other.
  const [first = 0, ...rest] = new TextEncoder().encode('{"name":"Łuk"}').slice(9);
  let line: ReadableStreamDefaultController | undefined;
  const body = new ReadableStream({ start: (controller) => void (line = controller) });
  let begin = (_: Response) => {};
  const answer = ask(new Promise<Response>((resolve) => (begin = resolve)), '/groups');
  // With a patience of 0 a question counts as silent as soon as it is under way; with 60 000 the
  // same question is not yet worth a word.
  await vi.waitUntil(() => lineOf('/groups') === 'silent');
  expect(lineOf('/groups', 60_000)).toBe('');
  begin(new Response(body));
  await vi.waitUntil(() => lineOf('/groups') === 'coming');
  // Whoever has pressed "Spróbuj ponownie" in a tunnel sees the new answer come in when the old question ends.
  giveUp(new Error());
  await expect(hanging).rejects.toThrow();
  expect(lineOf('/groups')).toBe('coming');
  // This part ends in the middle of the letter. The decoder has to keep the odd byte until the
  // next part, or the name would come out garbled.
  line?.enqueue(Uint8Array.of(...new TextEncoder().encode('{"name":"'), first));
  line?.enqueue(Uint8Array.from(rest));
  line?.close();
  expect(await answer).toEqual({ name: 'Łuk' });
  expect(lineOf('/groups')).toBe('');
});

test('an answer that stops in the middle is silent after ten seconds, and coming again with its next byte', async () => {
  const { ask } = await startPage();
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  let line: ReadableStreamDefaultController | undefined;
  const answer = ask(new Response(new ReadableStream({ start: (controller) => void (line = controller) })), '/groups');
  const { lineOf } = await import('./server');
  const lines: string[] = [];
  for (const part of ['{', '}']) {
    line?.enqueue(new TextEncoder().encode(part));
    // At 9 s the last byte is recent enough for "coming"; at exactly 10 s it no longer is, and the
    // patience of 10 000 is used up too. The second byte starts the same count again, well before
    // the question would be given up.
    for (const time of [9_000, 1_000]) {
      await vi.advanceTimersByTimeAsync(time);
      lines.push(lineOf('/groups', 10_000));
    }
  }
  expect(lines).toEqual(['coming', 'silent', 'coming', 'silent']);
  line?.close();
  expect(await answer).toEqual({});
});

test.each([
  ['/auth/logout', 10_000],
  ['/auth/context', 60_000],
])('a write that follows a lost %s asks who is signed in after %i ms', async (path, patience) => {
  const { ask, requests } = await startPage({ signedIn: true });
  const me = () => json({ id: 'u1', tenant_id: 't1' });
  await ask(me(), '/me');
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Made after the clock is faked, so that its 60 s pass with the advanced time. For the sign-out
  // the write stops waiting long before this failure.
  const lost = new Promise<Response>((_, reject) => setTimeout(reject, 60_000));
  ask(lost, path, {}).catch(() => {});
  // Lets the first request take its answer from the queue before the next one is added.
  await vi.advanceTimersByTimeAsync(0);
  // The queued answer goes to the `/me` that the write asks first. The write itself then finds the
  // queue empty and fails, which does not matter: only what was sent is compared.
  ask(me(), '/groups', {}).catch(() => {});
  const sent = () => requests.slice(2).map(({ url }) => url);
  await vi.advanceTimersByTimeAsync(patience - 1000);
  expect(sent()).toEqual([]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(sent()).toEqual(['/api/v1/me', '/api/v1/groups']);
});

test('a sign-out that is late throws out nobody who has signed in since', async () => {
  const { ask, requests } = await startPage({ signedIn: true });
  ask(new Promise(() => {}), '/auth/logout', {}).catch(() => {});
  await ask(json({ id: 'u2' }), '/auth/login', {});
  // The sign-in aborts the sign-out that is still under way, and its own request stays untouched.
  expect(requests.map(({ signal }) => signal?.aborted)).toEqual([true, false]);
});

test('the phone keeps the session token of a sign-in and no other token', async () => {
  const { phone, session, answers, requests } = await startPhone();
  const { apiRequest } = await import('./index');
  answers['POST /auth/login'] = { body: { token: 'secret' } };
  // The answer has a field of the same name, so it is the path that must decide whether a token is
  // one of the session.
  answers['GET /checkin/code'] = { body: { token: 'code of a child' } };
  await apiRequest('/auth/login', {});
  await apiRequest('/checkin/code');
  expect(phone.secure.get('orva_session')).toBe('secret');
  // `whenUnlockedThisDeviceOnly`: no backup takes it to another iPhone.
  expect(phone.calls).toContainEqual({
    name: 'SecureStorage.internalSetItem',
    options: expect.objectContaining({ access: 1 }),
  });
  expect(session.getBearerToken()).toBe('secret');
  await apiRequest('/auth/logout', {});
  expect(requests.at(-1)).toMatchObject({ token: 'Bearer secret' });
  expect(phone.secure.has('orva_session')).toBe(false);
});

/**
 * Both go out under the old token although the new one is already in use, and the device is taken
 * off before the sign-out that ends this token.
 */
const ending = ['DELETE /notifications/devices old', 'POST /auth/logout old'];

// The status is the answer to her sign-out. With 503 the newcomer is signed in all the same, and
// nothing is sent a second time.
test.each([
  ['somebody else', 'u2', 200, ending],
  ['herself', 'u1', 200, []],
  ['somebody else, while nobody can be signed out,', 'u2', 503, ending],
])('on a phone where a mother is signed in, %s signs in', async (_, id, status, sent) => {
  const secure = [
    ['orva_session', 'old'],
    ['orva_push_token', 'push-token'],
    ['orva_push_owner', { user_id: 'u1', tenant_id: 't1' }],
  ] satisfies [string, unknown][];
  const { phone, session, answers, requests } = await startPhone({ platform: 'ios', secure });
  const { apiRequest } = await import('./index');
  answers['GET /notifications/client-config'] = { body: { ios: { enabled: true } } };
  answers['POST /auth/login'] = refusal(401, 'MFA_REQUIRED');
  answers['POST /auth/logout'] = { status, body: {} };
  await apiRequest('/me');
  const signIn = () => apiRequest('/auth/login', {}).catch(() => {});
  // A wrong password, or a missing code, costs her nothing.
  await signIn();
  expect([phone.secure.size, session.getBearerToken(), session.sessionOwner()]).toEqual([3, 'old', 't1|u1']);

  Object.assign(answers, {
    'POST /auth/login': { body: { token: 'new' } },
    'GET /me': { body: { id, tenant_id: 't1' } },
  });
  // Emptied in place, because the phone goes on adding to this same array.
  requests.length = 0;
  await signIn();
  expect([session.getBearerToken(), phone.secure.get('orva_session'), session.isSignedIn()]).toEqual([
    'new',
    'new',
    true,
  ]);
  // The first two are the sign-in and the `/me` that tells who came. `slice(7)` cuts off "Bearer
  // ".
  expect(requests.slice(2).map(({ name, token }) => `${name} ${token?.slice(7)}`)).toEqual(sent);
  // For herself the new token replaces the old one and both push entries stay, which makes 3. For
  // somebody else only the new token is left.
  expect(phone.secure.size).toBe(id === 'u1' ? 3 : 1);
});

test('whoever signs in there does not wait for her sign-out on a line that has fallen silent', async () => {
  const { session, answers } = await startPhone({ platform: 'ios', secure: [['orva_session', 'old']] });
  const { apiRequest } = await import('./index');
  await apiRequest('/me');
  const silence = () => new Promise<never>(() => {});
  Object.assign(answers, {
    'POST /auth/login': { body: { token: 'new' } },
    'GET /me': silence,
    'POST /auth/logout': silence,
  });
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const signedIn = apiRequest('/auth/login', {});
  // Neither `/me` nor the sign-out ever answers, so whatever waits for them must have given up
  // within these 25 s. The last line then proves that the sign-in itself comes to an end, not just
  // that its token is in use.
  await vi.advanceTimersByTimeAsync(25_000);
  expect(session.getBearerToken()).toBe('new');
  await signedIn;
});
