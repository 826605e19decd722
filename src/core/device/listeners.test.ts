/*
 * Drives the link between the phone's system and the program by raising plugin events, then looks
 * at where `navigate` is sent, which bridge calls are made and which requests go out. Tests that
 * need a phone begin with `startPhone`: its `device` is under test, while `phone` and `answers`
 * play the system and the server. An event raised before `install` stands for a tap that started
 * the app. Handlers run behind promises, so many checks first wait for an effect or a turn of the
 * event loop.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { parseAppLink } from './app-link';
import { refusal, startPhone, user } from './testing';

type Device = Awaited<ReturnType<typeof startPhone>>['device'];

const installed: (() => void)[] = [];
/** The app closes with its test: what it does some seconds after the start would reach the next one's phone. */
afterEach(() => {
  for (const remove of installed.splice(0)) remove();
});

/**
 * A test may call the returned function itself, and `afterEach` then calls it a second time: the
 * ending has to bear that.
 */
async function install(device: Device, navigate: (path: string) => void) {
  const remove = await device.installNativeListeners(navigate);
  installed.push(remove);
  return remove;
}

// The right side is what `navigate` would get, and `null` means that `openLink` does nothing. The
// long link has 2077 characters, 29 of them before the run of 2048.
test.each([
  ['pl.tessaro.orvano://panel/kalendarz?x=1', '/panel/kalendarz?x=1'],
  ['pl.tessaro.orvano:/panel', '/panel'],
  ['https://orvano.example/panel/', '/panel'],
  ['https://orvano.example/zaproszenie?token=A%2Fb#c', '/zaproszenie?token=A%2Fb#c'],
  ['https://orvano.example/', null],
  ['https://orvano.example/cennik', null],
  ['https://orvano.example/panel/../cennik', null],
  ['https://orvano.example/panel/Kalendarz', null],
  ['https://orvano.example/panel/%6bonto', null],
  ['https://orvano.example:8443/panel', null],
  ['https://inna.example/panel', null],
  ['http://orvano.example/panel', null],
  [`https://orvano.example/panel?${'a'.repeat(2048)}`, null],
  ['panel', null],
])('%s opens %s', (link, path) => {
  expect(parseAppLink(link)).toBe(path);
});

test('links from outside open their page, and the app’s own scheme closes the in-app browser', async () => {
  const { device, phone } = await startPhone();
  const navigate = vi.fn();
  phone.launchUrl = 'https://orvano.example/panel/konto';
  const remove = await install(device, navigate);
  expect(navigate.mock.calls).toEqual([['/panel/konto']]);
  expect(phone.countCalls('Browser.close')).toBe(0);

  await phone.raise('App', 'appUrlOpen', { url: 'pl.tessaro.orvano://panel/platnosci?payment=returned' });
  expect(navigate).toHaveBeenLastCalledWith('/panel/platnosci?payment=returned');
  // `openLink` navigates at once but does not wait for the browser, whose plugin is first fetched
  // by a dynamic import.
  await vi.waitFor(() => expect(phone.countCalls('Browser.close')).toBe(1));

  remove();
  // The ending does not wait for the bridge to drop its listeners, so they get a turn of the event
  // loop before the next link.
  await new Promise((done) => setTimeout(done));
  await phone.raise('App', 'appUrlOpen', { url: 'https://orvano.example/panel' });
  expect(navigate).toHaveBeenCalledTimes(2);
});

test('a link that starts the app is followed once, and again when it is tapped again', async () => {
  const { device, phone } = await startPhone();
  const url = 'https://orvano.example/panel/konto';
  phone.launchUrl = url;
  await phone.raise('App', 'appUrlOpen', { url });
  const navigate = vi.fn();
  await install(device, navigate);
  // `followLinks` can hear of the link from its listener and again from `getLaunchUrl`; the
  // address in `heard` keeps the second from navigating too.
  expect(navigate.mock.calls).toEqual([['/panel/konto']]);
  await phone.raise('App', 'appUrlOpen', { url });
  expect(navigate).toHaveBeenCalledTimes(2);
});

test('a page that loads anew does not follow the link that once started the app', async () => {
  const { device, phone } = await startPhone();
  phone.launchUrl = 'https://orvano.example/odzyskaj-haslo?token=1';
  const navigate = vi.fn();
  // Installed and ended at once, then installed again as after a reload: the mark in
  // `visitStorage` outlives the first listeners, so the second round does not ask for the launch
  // link.
  (await install(device, navigate))();
  await install(device, navigate);
  expect(navigate).toHaveBeenCalledOnce();
});

test('the back button leaves the app only from the first page', async () => {
  const { device, phone, page } = await startPhone();
  await install(device, () => {});
  // Where the web view does not tell the place in history, both places are NaN and differ, so
  // `canGoBack` decides alone.
  await phone.raise('App', 'backButton', { canGoBack: true });
  expect((page.history as History).back).toHaveBeenCalledOnce();
  expect(phone.countCalls('App.minimizeApp')).toBe(0);
  await phone.raise('App', 'backButton', { canGoBack: false });
  await vi.waitFor(() => expect(phone.countCalls('App.minimizeApp')).toBe(1));
});

// A reminder's own path is followed only if person and organization both match the answer to `/me`
// and the path passes the check; otherwise the tap still opens `/panel`.
test.each([
  ['the signed-in person', { user_id: 'u1', tenant_id: 't1', path: '/panel/kalendarz' }, '/panel/kalendarz'],
  ['another person', { user_id: 'u2', tenant_id: 't1', path: '/panel/kalendarz' }, '/panel'],
  ['another organization', { user_id: 'u1', tenant_id: 't2', path: '/panel/kalendarz' }, '/panel'],
  ['a place outside the panel', { user_id: 'u1', tenant_id: 't1', path: '/panel/../x' }, '/panel'],
])('a tapped reminder that started the app for %s', async (_, extra, path) => {
  const { device, phone, requests } = await startPhone();
  phone.secure.set('orva_session', 'secret');
  await phone.raise('LocalNotifications', 'localNotificationActionPerformed', { notification: { id: 1000, extra } });
  const navigate = vi.fn();
  await install(device, navigate);
  await vi.waitFor(() => expect(navigate.mock.calls).toEqual([[path]]));
  // The tap is held until the stored token is restored; without that wait this request could go
  // out before it.
  expect(requests[0]).toMatchObject({ name: 'GET /me', token: 'Bearer secret' });
});

test('a push that arrives is told with what the server says of it', async () => {
  const { device, phone, events, answers } = await startPhone();
  const heard = vi.fn();
  events.listen('orva-notification', heard);
  await install(device, () => {});
  const push = (notification_id: unknown) =>
    phone.raise('PushNotifications', 'pushNotificationReceived', { data: { notification_id } });
  answers['GET /notifications/n%2F1/target'] = {
    body: {
      available: true,
      title: 'T'.repeat(130),
      body: 'Nowa sala',
      path: '/panel/Kalendarz#x',
      category: 'schedule',
    },
  };
  // One character over the limit of 128, so `notificationId` gives null and no request is made;
  // the same goes for a missing identifier.
  await push('x'.repeat(129));
  await push(undefined);
  await push('gone');
  await push('n/1');
  await vi.waitFor(() => expect(heard).toHaveBeenCalled());
  // One call for four pushes: the title of 130 characters is cut to 120, and a path that fails the
  // check becomes null without silencing the message.
  expect(heard.mock.calls).toEqual([
    [
      {
        title: 'T'.repeat(120),
        body: 'Nowa sala',
        path: null,
        category: 'schedule',
        foreground: true,
        notification_id: 'n/1',
      },
    ],
  ]);
});

test('a tapped push opens what it is about, else the list of notifications', async () => {
  const { device, phone, answers } = await startPhone();
  const navigate = vi.fn();
  await install(device, navigate);
  const tap = async (notification_id?: string) => {
    navigate.mockClear();
    await phone.raise('PushNotifications', 'pushNotificationActionPerformed', {
      notification: { data: { notification_id } },
    });
    await vi.waitFor(() => expect(navigate).toHaveBeenCalled());
    return navigate.mock.calls[0]?.[0];
  };
  answers['POST /notifications/n1/open'] = { body: { available: true, path: '/panel/wiadomosci' } };
  answers['POST /notifications/n2/open'] = { body: { available: false, path: '/panel/wiadomosci' } };
  answers['POST /notifications/n3/open'] = refusal(500);
  // Available, no longer available, refused by the server, without an identifier: the last three
  // end at the list. The taps run one after another because they share `navigate`.
  expect([await tap('n1'), await tap('n2'), await tap('n3'), await tap()]).toEqual([
    '/panel/wiadomosci',
    ...Array(3).fill('/panel/powiadomienia'),
  ]);
});

test.each(['click', 'input', 'popstate'])(
  'a tapped push or reminder leads nobody away after a later %s',
  async (act) => {
    const { device, phone, answers, page } = await startPhone();
    const navigate = vi.fn();
    await install(device, navigate);
    let answer = () => {};
    const answered = new Promise<void>((done) => (answer = done));
    answers['POST /notifications/n1/open'] = () =>
      answered.then(() => ({ body: { available: true, path: '/panel/x' } }));
    answers['GET /me'] = () => answered.then(() => ({ body: user }));
    const notification = { data: { notification_id: 'n1' }, extra: { path: '/panel/kalendarz' } };
    await phone.raise('PushNotifications', 'pushNotificationActionPerformed', { notification });
    await phone.raise('LocalNotifications', 'localNotificationActionPerformed', { notification });
    // Both taps first pass through `restoreSessionToken`; the act has to come after they have
    // begun to wait for the server.
    await new Promise((done) => setTimeout(done));
    page.dispatchEvent(new Event(act));
    answer();
    // Nothing happening cannot be waited for, so a wrong navigation gets 50 milliseconds to show
    // itself.
    await new Promise((done) => setTimeout(done, 50));
    expect(navigate).not.toHaveBeenCalled();
  },
);

test('the push registration is refreshed four seconds after the start, unless the app has closed', async () => {
  for (const closes of [false, true]) {
    const { device, phone, requests } = await startPhone();
    phone.secure.set('orva_push_token', 'old').set('orva_push_owner', { user_id: user.id, tenant_id: 't1' });
    // Before `install`, so that its timer of 4000 milliseconds runs on the fake clock. The real
    // one must be back before the wait of 50, which would otherwise not end.
    vi.useFakeTimers();
    const remove = await install(device, () => {});
    if (closes) remove();
    await vi.advanceTimersByTimeAsync(4000);
    vi.useRealTimers();
    await new Promise((done) => setTimeout(done, 50));
    expect(requests.some(({ name }) => name === 'GET /notifications/client-config')).toBe(!closes);
  }
});

test('coming back to the app counts once, though its browser closes at the same moment', async () => {
  const { device, phone } = await startPhone();
  await install(device, () => {});
  const back = vi.fn();
  device.onAppResume(back);
  // The two take different ways: `resume` waits for the session's token first, `browserFinished`
  // goes straight to `announceBrowserClosed`.
  await phone.raise('App', 'resume');
  await phone.raise('Browser', 'browserFinished');
  await new Promise((done) => setTimeout(done));
  expect(back).toHaveBeenCalledOnce();
});
