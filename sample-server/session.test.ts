/*
 * Sends requests to the whole app and follows what a browser or a phone goes through: signing in,
 * the second factor, sessions, a new password, shared copies and live events. Helpers return a
 * function that sends with the cookies of one browser and gives back status and answer; where
 * headers matter, the app is called directly. One app serves all tests, yet they do not disturb
 * each other, because a browser without a name works on its own copy of the data. Tests that need
 * two people in one copy give both the same name.
 */
import { expect, test } from 'vitest';
import { createApp } from './app';
import { commonPassword } from './areas/account/paths';
import { emailOf } from './seed/accounts';
import { browser, signIn } from './testing';

const password = commonPassword();
/**
 * Shared by all tests. The parent's password is replaced in one of them, and later ones still sign
 * in with the common one, because that change stays in its own copy.
 */
const app = createApp();

test('the second factor is asked for, and a recovery code counts once', async () => {
  const send = browser(app);
  // The given values are spread last, so they can replace the password as well as add a code.
  const login = async (values: object) =>
    (await send('/auth/login', { email: emailOf('mfa'), password, ...values })).answer;
  // A wrong password is reported before any second factor is asked for.
  expect((await login({ password: 'coś innego' })).code).toBe('INVALID_CREDENTIALS');
  expect((await login({})).code).toBe('MFA_REQUIRED');
  // A wrong code is answered just like a missing one.
  expect((await login({ otp: '000000' })).code).toBe('MFA_REQUIRED');
  expect((await login({ recovery: 'ABCDEF-012345' })).csrf).toBeTruthy();
  // The code that was just used, in small letters: a different spelling gives no second use.
  expect((await login({ recovery: 'abcdef-012345' })).code).toBe('MFA_REQUIRED');
  expect((await login({ otp: '123456' })).csrf).toBeTruthy();
  expect((await send('/me')).answer).toMatchObject({ role: 'owner', mfa_enrollment_required: false });
});

test('who must set up a second factor can do nothing else before', async () => {
  const send = await signIn('enrol', app);
  // The session exists and may ask who it is, though the next call is refused.
  expect((await send('/me')).answer.mfa_enrollment_required).toBe(true);
  expect((await send('/bootstrap')).answer.code).toBe('MFA_ENROLLMENT_REQUIRED');
  await send('/auth/mfa/setup', { password });
  expect((await send('/auth/mfa/confirm', { otp: '123456' })).answer.recovery_codes[0]).toMatch(
    /^[\da-f]{6}-[\da-f]{6}$/,
  );
  // The same session gets through now, without signing in again.
  expect((await send('/bootstrap')).status).toBe(200);
});

test('browsers with one name share their data, others do not', async () => {
  const [parent, instructor, stranger] = await Promise.all([
    signIn('parent', app, 'shared'),
    signIn('instructor', app, 'shared'),
    signIn('instructor', app),
  ]);
  const child = (await parent('/bootstrap')).answer.participants[0];
  // The version that was read goes along with the change.
  await parent(`/resources/participants/${child.id}`, { name: 'Zuzia', version: child.version }, 'PATCH');
  const nameSeenBy = async (send: typeof parent) =>
    (await send('/bootstrap')).answer.participants.find(({ id }: { id: string }) => id === child.id).name;
  expect(await nameSeenBy(instructor)).toBe('Zuzia');
  // The stranger's copy has a child with the same id, since ids do not differ between copies, but
  // the new name has not reached it.
  expect(await nameSeenBy(stranger)).toBe(child.name);
});

test('a phone keeps no cookie: its token leads back to its copy', async () => {
  // A body makes the request a POST. The given headers come last and can replace the native ones.
  const request = (path: string, headers: object, body?: object) =>
    app.request(`/api/v1${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'X-Orva-Native': '1', Origin: 'https://localhost', ...headers },
      body: body && JSON.stringify(body),
    });
  // The copy is named at sign-in only; the later request carries nothing but the token.
  const signedIn = await request('/auth/login', { 'X-Orva-Sample': 'phone' }, { email: emailOf('parent'), password });
  expect(signedIn.headers.getSetCookie()).toEqual([]);
  expect(signedIn.headers.get('Access-Control-Allow-Origin')).toBe('https://localhost');
  const Authorization = `Bearer ${(await signedIn.json()).token}`;
  const absence = await request('/notifications/devices', { Authorization }, { token: 'abc', platform: 'android' });
  expect(absence.status).toBe(200);
  // The instructor enters the copy by its name and offers the device that the parent registered
  // there. The refusal proves that the token had led to this copy and not to a fresh one.
  const other = await signIn('instructor', app, 'phone');
  expect((await other('/notifications/devices', { token: 'abc', platform: 'android' })).answer.code).toBe(
    'DEVICE_BOUND',
  );
});

test('a write from a browser needs the token that only the page knows', async () => {
  const login = await app.request('/api/v1/auth/login', {
    method: 'POST',
    body: JSON.stringify({ email: emailOf('owner'), password }),
  });
  // Keeps name and value of each cookie and drops the attributes after the first semicolon, which
  // a browser does not send back.
  const Cookie = login.headers
    .getSetCookie()
    .map((cookie) => cookie.split(';')[0])
    .join('; ');
  const write = (headers: object) =>
    app.request('/api/v1/resources/tasks', { method: 'POST', headers: { Cookie, ...headers }, body: '{}' });
  // The empty body is invalid too, but the missing token is noticed first.
  expect((await (await write({})).json()).code).toBe('CSRF_INVALID');
  // Being refused for its content shows that the write got past the token check, and no task is
  // created.
  expect((await (await write({ 'X-CSRF-Token': (await login.json()).csrf })).json()).code).toBe('VALIDATION');
});

test('sessions end, and say why', async () => {
  const send = browser(app);
  expect((await send('/me')).answer.code).toBe('AUTH_REQUIRED');
  await send('/auth/login', { email: emailOf('owner'), password });
  // A second sign-in of the same account in another browser, which has to outlive the logout of
  // the first.
  const elsewhere = await signIn('owner', app);
  await send('/auth/logout', {});
  expect((await send('/me')).status).toBe(401);
  expect((await elsewhere('/me')).status).toBe(200);
});

test('a forgotten password is replaced through the link, once', async () => {
  const send = browser(app);
  await send('/auth/forgot', { email: emailOf('parent') });
  const { link } = (await send('/sample/mail')).answer.items[0];
  const token = link.split('token=')[1];
  // A password that is too short does not use up the token, as the next line succeeds with it.
  expect((await send('/auth/reset', { token, password: 'za krótkie' })).answer.fields[0].field).toBe('password');
  expect((await send('/auth/reset', { token, password: 'całkiem nowe hasło' })).status).toBe(200);
  expect((await send('/auth/reset', { token, password: 'całkiem nowe hasło' })).answer.code).toBe('RESET_EXPIRED');
  // The old password must stop working, not just the new one start.
  expect((await send('/auth/login', { email: emailOf('parent'), password })).status).toBe(401);
  expect((await send('/auth/login', { email: emailOf('parent'), password: 'całkiem nowe hasło' })).status).toBe(200);
});

test('an unknown path names itself, whoever asks', async () => {
  // Nobody is signed in here, and the answer is still 404 rather than 401.
  const { status, answer } = await browser(app)('/nowhere/at/all');
  expect(status).toBe(404);
  expect(answer).toMatchObject({
    code: 'UNKNOWN_PATH',
    message: expect.stringContaining('GET /api/v1/nowhere/at/all'),
  });
});

test('arranged trouble meets the next calls of one copy alone', async () => {
  const [send, other] = await Promise.all([signIn('owner', app), signIn('owner', app)]);
  // The star covers /dashboard and /dashboard/trends, and both draw on the same two times. The
  // third call is answered normally again, and the call from the other copy uses up none.
  await send('/sample/arrange', { path: '/dashboard*', status: 503, message: 'Przerwa', times: 2 });
  expect((await other('/dashboard')).status).toBe(200);
  expect((await send('/dashboard')).answer.message).toBe('Przerwa');
  expect((await send('/dashboard/trends')).status).toBe(503);
  expect((await send('/dashboard')).status).toBe(200);
});

test('the last screen that was opened hears of a new notification', async () => {
  const login = await app.request('/api/v1/auth/login', {
    method: 'POST',
    headers: { 'X-Orva-Native': '1', 'X-Orva-Sample': 'live' },
    body: JSON.stringify({ email: emailOf('parent'), password }),
  });
  const Authorization = `Bearer ${(await login.json()).token}`;
  // Reads the first event before handing the stream over, so that later reads start with what
  // happens after opening.
  const open = async () => {
    const stream = await app.request('/api/v1/events', { headers: { 'X-Orva-Native': '1', Authorization } });
    const reader = stream.body!.pipeThrough(new TextDecoderStream()).getReader();
    expect((await reader.read()).value).toBe('event: ready\ndata: {"unread":{"messages":2}}\n\n');
    return reader;
  };
  const earlier = await open();
  const reader = await open();
  // Opening the second stream tells the first that it was replaced and then ends it.
  expect((await earlier.read()).value).toBe('event: replaced\ndata: {}\n\n');
  expect((await earlier.read()).done).toBe(true);

  // Signs in to the same named copy; an invoice written in another one would not reach the
  // parent's stream.
  const owner = await signIn('owner', app, 'live');
  // Finds the participant by the parent's own address, so the invoice concerns the account that is
  // listening.
  const child = (await owner('/bootstrap')).answer.participants.find(
    ({ email }: { email: string }) => email === emailOf('parent'),
  ).id;
  await owner('/resources/invoices', { name: 'N/1', participant_id: child, amount: 100, due: '', description: '' });
  expect((await reader.read()).value).toBe('event: notification.new\ndata: {"category":"payment"}\n\n');
  // The server leaves this stream open, so the test has to end it.
  await reader.cancel();
});
