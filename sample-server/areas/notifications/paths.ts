/*
 * Registers the routes through which the current user reads their inbox, changes preferences and
 * binds devices. Handlers take the world and the user from the call, so the inbox ones reach only
 * notices with that user's id. Preferences come into being on first access and are then changed in
 * place, which is why the handlers assign to the stored object and never write it back. Opening a
 * notice marks it read and tells the owner's live screens.
 */
import type { Hono } from 'hono';
import type { UserRole } from '../../../src/core/session';
import { iso } from '../../clock';
import { body, type Call, checkVersion, type Env, notFound, refuse } from '../../http';
import { publish } from '../../live';
import { devicesOf, type Notice, noticesOf, type Preferences, preferencesOf } from './state';

const common = ['message', 'announcement', 'schedule', 'class_reminder'];
/** What concerns a role, in the order in which the preferences list it. */
const relevant: Partial<Record<UserRole, string[]>> = {
  parent: [...common, 'enrollment', 'attendance', 'payment', 'store', 'waitlist'],
  instructor: [...common, 'absence', 'workflow'],
};
/**
 * The fallback for a role without an entry in `relevant`; both the first matrix and the answer to
 * the client use it, so the two list the same categories.
 */
const relevantToStaff = [...common, 'enrollment', 'absence', 'payment', 'store', 'digest', 'waitlist', 'workflow'];

/**
 * The first call for a user stores the defaults, later calls return that same object. Even a plain
 * read therefore creates the record.
 */
function ownPreferences(call: Call): Preferences {
  const preferences = preferencesOf(call.get('world'));
  const { id, role } = call.get('user');
  preferences[id] ??= {
    email: true,
    push: false,
    sms: false,
    matrix: Object.fromEntries(
      (relevant[role] ?? relevantToStaff).map((category) => {
        // Attendance starts switched off everywhere, the inbox included. For other categories
        // `inapp` is left out, and a missing value counts as on.
        const wanted = category !== 'attendance';
        return [category, { email: wanted, push: wanted, sms: false, ...(wanted ? {} : { inapp: false }) }];
      }),
    ),
    quiet_start: 22,
    quiet_end: 7,
    urgent_bypass: true,
    language: 'pl',
    language_set: false,
    version: 1,
  };
  return preferences[id];
}

function answer(call: Call) {
  const { id, role } = call.get('user');
  return {
    ...ownPreferences(call),
    relevant: relevant[role] ?? relevantToStaff,
    available: { email: true, sms: false, push: { android: true, ios: true } },
    devices: Object.values(devicesOf(call.get('world'))).filter(({ user_id }) => user_id === id).length,
  };
}

/**
 * Filtering keeps references to the stored notices, so a handler that changes one changes the
 * inbox itself.
 */
const own = (call: Call) => noticesOf(call.get('world')).filter(({ user_id }) => user_id === call.get('user').id);
const isUnread = ({ read_at }: Notice) => !read_at;

/**
 * A notice of somebody else gives the same result as an unknown id, so the answer does not reveal
 * that it exists.
 */
const findOwn = (call: Call) => own(call).find(({ id }) => id === call.req.param('id')) ?? notFound();

export function notificationPaths(api: Hono<Env>) {
  api.get('/notifications', (call) => {
    // The owner and the path stay out of the list; the client learns only whether there is
    // somewhere to go, and gets the path from the target or open route.
    const items = own(call).map(({ user_id, path, ...notice }) => ({ ...notice, target_available: path !== null }));
    // The unread count covers the whole inbox, before the cut: with 45 unread notices it says 45
    // beside 30 items.
    return call.json({ unread: items.filter(({ read_at }) => !read_at).length, items: items.slice(0, 30) });
  });

  api.get('/notifications/preferences', (call) => call.json(answer(call)));

  api.post('/notifications/preferences', async (call) => {
    const sent = await body<Partial<Preferences>>(call);
    const preferences = ownPreferences(call);
    // This must come before the loop, so that a change based on another version is caught while
    // nothing has been written yet.
    checkVersion(preferences, sent.version);
    // Going through the stored keys drops unknown ones from the request. A value of another type
    // is skipped without an error: a `quiet_start` of "23" leaves the number 22 in place. A sent
    // matrix replaces the old one whole.
    for (const key of Object.keys(preferences) as (keyof Preferences)[]) {
      if (key !== 'version' && typeof sent[key] === typeof preferences[key]) {
        Object.assign(preferences, { [key]: sent[key] });
      }
    }
    preferences.version++;
    return call.json(answer(call));
  });

  api.post('/notifications/language', async (call) => {
    const { language } = await body(call);
    const preferences = ownPreferences(call);
    Object.assign(preferences, {
      language: language === 'en' ? 'en' : 'pl',
      language_set: true,
      version: preferences.version + 1,
    });
    return call.json({ language: preferences.language });
  });

  api.get('/notifications/client-config', (call) =>
    call.json({
      enabled: true,
      android: {
        project_id: 'orvano-przyklad',
        application_id: '1:100:android:1',
        api_key: 'przyklad',
        sender_id: '100',
      },
      ios: { enabled: true },
    }),
  );

  api.post('/notifications/devices', async (call) => {
    const { token, platform } = await body<{ token?: string; platform?: string }>(call);
    const devices = devicesOf(call.get('world'));
    const { id: user_id, tenant_id } = call.get('user');
    if (!token) refuse(422, 'VALIDATION', 'Brakuje tokenu urządzenia.');
    // A token belongs to one person at a time. The same person may register it again, which simply
    // overwrites the record.
    if (devices[token] && devices[token].user_id !== user_id) {
      refuse(409, 'DEVICE_BOUND', 'To urządzenie jest przypisane do innej osoby.');
    }
    devices[token] = { user_id, tenant_id, platform: String(platform) };
    return call.json({ message: 'Urządzenie zostało zarejestrowane.' });
  });

  api.delete('/notifications/devices', async (call) => {
    const { token = '' } = await body<{ token?: string }>(call);
    const devices = devicesOf(call.get('world'));
    // A token that is unknown or bound to somebody else stays as it is, and the answer is the same
    // in either case.
    if (devices[token]?.user_id === call.get('user').id) delete devices[token];
    return call.json({ message: 'Urządzenie zostało wyrejestrowane.' });
  });

  api.get('/notifications/:id/target', (call) => {
    const { title, body, path, category } = findOwn(call);
    return call.json({ available: path !== null, title, body, path, category });
  });

  api.post('/notifications/:id/open', (call) => {
    const notice = findOwn(call);
    // Opening a second time keeps the first reading time and publishes nothing.
    if (isUnread(notice)) {
      notice.read_at = iso(Date.now());
      publish(call.get('world'), 'notification.read', {}, [notice.user_id]);
    }
    // The count is taken after the change above, so the notice just opened is no longer in it.
    return call.json({ available: notice.path !== null, path: notice.path, unread: own(call).filter(isUnread).length });
  });
}
