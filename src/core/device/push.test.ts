/*
 * Takes pushes through their life on one phone: enabling, the refresh once per run, the sign-out
 * and the change of person. Two entries in the secure storage, `orva_push_token` and
 * `orva_push_owner`, have to agree with what the server has bound and with the token that the
 * phone gives. On Android the provider must be configured before the push plugin is touched, which
 * `hasCrashed` watches over. Some tests hold an answer or a token back so that two of these steps
 * overlap.
 */
import { expect, test, vi } from 'vitest';
import { refusal, startPhone, user } from './testing';

const config = { body: { enabled: true, android: { project: 'x' }, ios: { enabled: true } } };
const owner = { user_id: 'u1', tenant_id: 't1' };

test('enabling replaces an old token, binds the new one and switches the preference on', async () => {
  const { device, phone, answers, requests } = await startPhone();
  phone.secure.set('orva_push_token', 'old');
  answers['GET /notifications/client-config'] = config;
  answers['GET /notifications/preferences'] = { body: { push: false, version: 3 } };

  expect(await device.enablePushNotifications(user)).toEqual({ registered: true, preference: true });
  // Requests with a body, in their order: the kept token is ended first, and the new one is taken
  // off the server before it is bound. The preference goes back with the version 3 that was read.
  expect(requests.filter(({ body }) => body)).toMatchObject([
    { name: 'DELETE /notifications/devices', body: { token: 'old' } },
    { name: 'DELETE /notifications/devices', body: { token: 'push-token' } },
    { name: 'POST /notifications/devices', body: { token: 'push-token', platform: 'android' } },
    { name: 'POST /notifications/preferences', body: { push: true, version: 3 } },
  ]);
  expect(phone.calls).toContainEqual({ name: 'OrvaFirebase.configure', options: { project: 'x' } });
  expect([phone.secure.get('orva_push_token'), phone.secure.get('orva_push_owner')]).toEqual(['push-token', owner]);
  expect(phone.countCalls('LocalNotifications.createChannel')).toBe(4);
  // A token is on the phone, but its owner is u1, so it does not count for anybody else.
  expect(await device.isPushRegistered({ ...user, id: 'u2' })).toBe(false);

  // Enabled in this run, so there is nothing to refresh.
  expect(await device.refreshPushRegistration(user)).toEqual({ refreshed: false });
});

test('a token that the server counts as somebody else’s is replaced on Android and reported on iPhone', async () => {
  for (const platform of ['android', 'ios'] as const) {
    const { device, phone, answers } = await startPhone({ platform });
    // Once the first is deleted, Android gives the second. An iPhone would get the same one again,
    // so there the refusal is passed on.
    phone.pushTokens = ['taken', 'fresh'];
    answers['GET /notifications/client-config'] = config;
    answers['POST /notifications/devices'] = ({ token }) => (token === 'taken' ? refusal(409, 'DEVICE_BOUND') : {});
    const enabling = device.enablePushNotifications(user).then(
      () => phone.secure.get('orva_push_token'),
      () => 'refused',
    );
    expect(await enabling).toBe(platform === 'android' ? 'fresh' : 'refused');
  }
});

test('pushes that are switched off and on again come to the phone', async () => {
  const { device, phone, answers } = await startPhone();
  answers['GET /notifications/client-config'] = config;
  for (const token of ['push-token', 'second-token']) {
    await device.enablePushNotifications(user);
    // `pushTokens[0]` is what the phone gives now: in the second round a kept `push-token` would
    // be the one just deleted, which `awaitPushRegistration` passes over.
    expect([phone.secure.get('orva_push_token'), phone.pushTokens[0]]).toEqual([token, token]);
    await device.unregisterPush();
  }
});

test('what stands in the way of pushes is said, and nothing is kept', async () => {
  const { device, phone, answers } = await startPhone();
  const enable = () => device.enablePushNotifications(user);
  // No configuration is prepared yet, which counts as switched off by the platform, not as a
  // missing connection.
  await expect(enable()).rejects.toThrow('Administrator nie włączył Firebase.');
  expect(await device.pushAvailability()).toEqual({ available: false, reason: 'provider' });
  answers['GET /notifications/client-config'] = config;
  phone.permission = 'denied';
  await expect(enable()).rejects.toThrow('Nie udzielono zgody na powiadomienia.');
  // Consent is still denied, yet this failure is the one told: the provider is configured before
  // consent is judged. The plugin's own words give way to general ones.
  phone.failing.set('OrvaFirebase.configure', 'Invalid google_app_id');
  await expect(enable()).rejects.toThrow('Nie udało się włączyć powiadomień. Spróbuj ponownie później.');
  expect(phone.secure.size).toBe(0);
});

test('a phone that gets no token gives up after twenty seconds, and the next try starts anew', async () => {
  const { device, phone, answers } = await startPhone();
  answers['GET /notifications/client-config'] = config;
  phone.pushTokens = [];
  // Before enabling, so that the deadline of 20 seconds starts on the fake clock.
  vi.useFakeTimers();
  const failure = device.enablePushNotifications(user).catch((error) => error.message);
  await vi.waitFor(() => expect(phone.countCalls('PushNotifications.register')).toBe(1));
  await vi.advanceTimersByTimeAsync(20_000);
  vi.useRealTimers();
  expect(await failure).toBe('Nie otrzymano tokenu urządzenia. Spróbuj po ponownym połączeniu.');

  // The first try's failure comes when nobody listens and waits for the next listener, which drops
  // it because `hasAsked` is still false.
  await phone.raise('PushNotifications', 'registrationError', { error: 'TIMEOUT' });
  phone.pushTokens = ['push-token'];
  expect(await device.enablePushNotifications(user)).toMatchObject({ registered: true });
});

test('the registration is refreshed once per run, and again after a failure', async () => {
  const { device, phone, answers } = await startPhone();
  phone.secure.set('orva_push_token', 'old').set('orva_push_owner', owner);
  // Without a configuration the refresh fails, and a failure does not use up the one refresh of
  // this run.
  expect(await device.refreshPushRegistration(user)).toEqual({ refreshed: false });
  answers['GET /notifications/client-config'] = config;
  expect(await device.refreshPushRegistration(user)).toEqual({ refreshed: true, rotated: true });
  expect(phone.secure.get('orva_push_token')).toBe('push-token');
  expect(await device.refreshPushRegistration(user)).toEqual({ refreshed: false });
});

test('signing out ends the registration, and keeps it without a connection', async () => {
  const { device, phone, answers } = await startPhone();
  phone.secure.set('orva_push_token', 'old').set('orva_push_owner', owner);
  answers['GET /notifications/client-config'] = config;
  answers['DELETE /notifications/devices'] = 'offline';
  await expect(device.unregisterPush()).rejects.toThrow('Brak połączenia');
  // Both entries stay, so that a later sign-out still knows which token to end.
  expect(phone.secure.size).toBe(2);
  answers['DELETE /notifications/devices'] = {};
  await device.unregisterPush();
  expect(phone.secure.size).toBe(0);
  expect(phone.countCalls('PushNotifications.unregister')).toBe(1);
  expect(phone.hasCrashed).toBe(false);
});

test('a mother whose session has expired gets no more pushes once her son has signed in', async () => {
  const { device, phone, answers } = await startPhone({ platform: 'ios' });
  phone.secure.set('orva_push_token', 'old').set('orva_push_owner', owner);
  const son = { ...user, id: 'u2' };
  answers['GET /me'] = { body: son };
  // From this answer on the son is the signed-in person, though no sign-out has ended his mother's
  // registration.
  await (await import('../api')).apiRequest('/me');
  // A question of somebody who was here before is answered late.
  await device.refreshPushRegistration({ ...user, id: 'u3' });
  // u3 is neither the owner nor the person signed in, so the late question changes nothing.
  expect(phone.secure.size).toBe(2);
  expect(await device.refreshPushRegistration(son)).toEqual({ refreshed: false });
  expect([phone.secure.size, phone.countCalls('PushNotifications.unregister')]).toEqual([0, 1]);
});

test('a refresh that is under way at the sign-out does not register the phone again', async () => {
  const { device, phone, answers, requests } = await startPhone();
  phone.secure.set('orva_push_token', 'old').set('orva_push_owner', owner);
  answers['GET /notifications/client-config'] = config;
  // With no token to give, the refresh stays waiting after `register`, and the sign-out overtakes
  // it there.
  phone.pushTokens = [];
  const refreshing = device.refreshPushRegistration(user);
  await vi.waitFor(() => expect(phone.countCalls('PushNotifications.register')).toBe(1));
  await device.unregisterPush();
  // The listener is still there and takes `late` for an answer, so the refresh goes on and has to
  // notice that it is outdated.
  await phone.raise('PushNotifications', 'registration', { value: 'late' });
  expect(await refreshing).toEqual({ refreshed: false });
  expect(requests.some(({ name }) => name === 'POST /notifications/devices')).toBe(false);
  expect(phone.secure.size).toBe(0);
});

test.each([
  ['the same', 'push-token'],
  ['a new', 'old'],
])('a sign-out that is answered late leaves the next person’s pushes alone, who has %s token', async (_, token) => {
  const { device, phone, answers, requests } = await startPhone();
  phone.secure.set('orva_push_token', token).set('orva_push_owner', owner);
  answers['GET /notifications/client-config'] = config;
  let answer = () => {};
  const answered = new Promise<void>((done) => (answer = done));
  answers['DELETE /notifications/devices'] = () => answered.then(() => ({}));
  const ending = device.unregisterPush();
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  // The sign-out's request is already under way with the held answer; those of the next person are
  // answered at once.
  answers['DELETE /notifications/devices'] = {};
  await device.enablePushNotifications({ ...user, id: 'u2' });
  answer();
  await ending;
  expect(await device.isPushRegistered({ ...user, id: 'u2' })).toBe(true);
  // Unregistering at the end of the late sign-out would silence the token that u2 has just been
  // given.
  expect(phone.countCalls('PushNotifications.unregister')).toBe(0);
});

test.each([
  ['silences the phone', config, 0],
  ['is told when the phone cannot be silenced', refusal(503), 2],
])('a server that refuses to end the registration %s', async (_, settings, kept) => {
  const { device, phone, answers } = await startPhone();
  phone.secure.set('orva_push_token', 'old').set('orva_push_owner', owner);
  answers['DELETE /notifications/devices'] = refusal(500);
  answers['GET /notifications/client-config'] = settings;
  const ended = await device.unregisterPush().then(
    () => 0,
    () => 2,
  );
  // After the server's refusal, unregistering at the phone is enough to end the pushes. That needs
  // the configuration first; with it refused too, the sign-out fails, and token and owner are
  // kept.
  expect([ended, phone.secure.size, phone.countCalls('PushNotifications.unregister')]).toEqual([
    kept,
    kept,
    kept ? 0 : 1,
  ]);
});

test('pushes that were switched off since do not bring the app down at the sign-out', async () => {
  const { device, phone, answers } = await startPhone();
  phone.secure.set('orva_push_token', 'old').set('orva_push_owner', owner);
  answers['GET /notifications/client-config'] = { body: { enabled: false } };
  // The configuration step fails before the plugin is touched, so both entries have to go without
  // the phone's help.
  await device.unregisterPush();
  expect([phone.secure.size, phone.hasCrashed]).toEqual([0, false]);
});
