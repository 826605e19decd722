import { translate } from '../../ui/translation';
import { apiRequest, errorCode, errorStatus } from '../api';
import { platformName } from '../platform';
import { isSignedIn, type SessionUser, secureStorage } from '../session';
import { ensureNotificationChannels } from './channels';
import { type DeviceOwner, isSameOwner, ownerOf } from './device-owner';
import { inOurWords } from './in-our-words';
import { OrvaFirebase, PushNotifications } from './plugins';
import { keepPushInvitation } from './push-invitation';

const tokenKey = 'orva_push_token';
const ownerKey = 'orva_push_owner';
const tokenDeadline = 20_000;
const tokenPause = 1000;

export interface PushAvailability {
  available: boolean;
  /** Why not: no phone, switched off by the platform, or not known for want of a connection. */
  reason?: 'web' | 'provider' | 'offline';
}

interface ClientConfig {
  enabled?: boolean;
  android?: object;
  ios?: { enabled?: boolean };
}

const canPush = platformName === 'android' || platformName === 'ios';
const clientConfig = () => apiRequest<ClientConfig>('/notifications/client-config');

/** Whose registration was made or refreshed in this run, as `user|organization`. */
let refreshedOwner = '';
/** The token that Android deletes. Until it has done so, it still gives it to whoever asks. */
let deletedToken = '';
const ownerMark = (owner: DeviceOwner) => `${owner.user_id}|${owner.tenant_id}`;

export async function pushAvailability(): Promise<PushAvailability> {
  if (!canPush) return { available: false, reason: 'web' };
  try {
    const config = await clientConfig();
    const available = platformName === 'android' ? config.enabled === true : config.ios?.enabled === true;
    return available ? { available } : { available, reason: 'provider' };
  } catch {
    return { available: false, reason: 'offline' };
  }
}

export async function pushPermission(): Promise<string> {
  return PushNotifications.checkPermissions().then(
    ({ receive }) => receive,
    () => 'denied',
  );
}

interface Enabled {
  registered: true;
  preference: boolean;
}

export function enablePushNotifications(user?: SessionUser): Promise<Enabled> {
  const failure = translate('Nie udało się włączyć powiadomień. Spróbuj ponownie później.');
  return inOurWords(() => register(user), failure);
}

async function register(user?: SessionUser): Promise<Enabled> {
  if (!canPush) throw new Error(translate('Powiadomienia urządzenia wymagają aplikacji Android lub iPhone.'));
  await configurePushProvider();
  await ensureNotificationChannels();
  if ((await PushNotifications.requestPermissions()).receive !== 'granted') {
    throw new Error(translate('Nie udzielono zgody na powiadomienia.'));
  }
  const oldToken = await storedToken();
  const newToken = await awaitPushRegistration();
  if (oldToken && oldToken !== newToken) await unbindToken(oldToken).catch(ignore);
  await unbindToken(newToken);
  await secureStorage.set(tokenKey, await bindDeviceToken(newToken));

  const owner = ownerOf(user ?? (await apiRequest<SessionUser>('/me').catch(() => null)));
  if (owner) {
    keepPushInvitation(owner, '1');
    await secureStorage.set(ownerKey, owner).catch(ignore);
    refreshedOwner = ownerMark(owner);
  }
  return { registered: true, preference: await ensurePushPreference().catch(() => false) };
}

export async function refreshPushRegistration(user: SessionUser): Promise<{ refreshed: boolean; rotated?: boolean }> {
  const owner = ownerOf(user);
  if (!canPush || !owner || refreshedOwner === ownerMark(owner)) return { refreshed: false };
  refreshedOwner = ownerMark(owner);
  try {
    const oldToken = await storedToken();
    const registeredOwner = await storedOwner();
    if (!oldToken || (registeredOwner && !isSameOwner(registeredOwner, owner))) return { refreshed: false };
    if ((await pushPermission()) !== 'granted') return { refreshed: false };
    await configurePushProvider();
    await ensureNotificationChannels();
    const newToken = await awaitPushRegistration();
    // Signing out meanwhile has ended the registration.
    if (refreshedOwner !== ownerMark(owner)) return { refreshed: false };
    const token = await bindDeviceToken(newToken, { mayReplace: false });
    const rotated = token !== oldToken;
    if (rotated) {
      await unbindToken(oldToken).catch(ignore);
      await secureStorage.set(tokenKey, token);
    }
    if (!registeredOwner) await secureStorage.set(ownerKey, owner);
    return { refreshed: true, rotated };
  } catch (error) {
    // A token that belongs to somebody else stays so; after any other failure the next occasion tries again.
    if (errorCode(error) !== 'DEVICE_BOUND') refreshedOwner = '';
    return { refreshed: false };
  }
}

let refreshing: Promise<void> | undefined;

/** The refresh for whoever is signed in now; one at a time, and it never fails. */
export function refreshPushForSignedInUser(): Promise<void> {
  refreshing ??= refreshSignedIn()
    .catch(ignore)
    .finally(() => {
      refreshing = undefined;
    });
  return refreshing;
}

async function refreshSignedIn(): Promise<void> {
  if (!canPush || !isSignedIn() || !(await storedToken())) return;
  await refreshPushRegistration(await apiRequest<SessionUser>('/me'));
}

export async function unregisterPush({ invitesAgain = false } = {}): Promise<void> {
  const token = await storedToken();
  const owner = invitesAgain && token ? await storedOwner() : null;
  refreshedOwner = '';
  if (token) {
    const refusal = await unbindToken(token).then(
      () => undefined,
      (error: unknown) => error,
    );
    // Without a connection nobody can sign out either, and the person keeps the pushes.
    if (refusal && !errorStatus(refusal)) throw refusal;
    const mayUnregister = await prepareUnregistering();
    // The next person may have registered the phone meanwhile.
    if ((await storedToken()) !== token) return;
    // From here the phone is silent, whatever the server still holds.
    if (mayUnregister) await deleteToken(token);
    else if (refusal) throw refusal;
    await secureStorage.remove(tokenKey);
    if (owner) keepPushInvitation(owner, 'open');
  }
  await secureStorage.remove(ownerKey).catch(ignore);
}

/**
 * On Android the plugin brings the app down when Firebase has not been configured in this run. When it cannot be, the
 * phone's own registration is left: the server sends nothing to it any more.
 */
function prepareUnregistering(): Promise<boolean> {
  if (platformName !== 'android') return Promise.resolve(true);
  return configurePushProvider().then(
    () => true,
    () => false,
  );
}

export async function isPushRegistered(user?: SessionUser): Promise<boolean> {
  try {
    const owner = await storedOwner();
    if (!owner || !(await storedToken())) return false;
    return !user || isSameOwner(owner, ownerOf(user));
  } catch {
    return false;
  }
}

async function configurePushProvider(): Promise<void> {
  const config = await clientConfig();
  if (platformName === 'android') {
    if (!config.enabled) throw new Error(translate('Administrator nie włączył Firebase.'));
    await OrvaFirebase.configure(config.android ?? {});
  } else if (config.ios?.enabled !== true) {
    throw new Error(translate('Administrator nie skonfigurował APNs dla iPhone.'));
  }
}

/** An iPhone keeps its token for good. */
async function deleteToken(token: string): Promise<void> {
  if (platformName === 'android') deletedToken = token;
  await PushNotifications.unregister();
}

/** Asks the system for this phone's token, which arrives as an event. */
function awaitPushRegistration(): Promise<string> {
  return new Promise((resolve, reject) => {
    const listeners: Promise<{ remove: () => Promise<void> }>[] = [];
    let hasAsked = false;
    let pause: ReturnType<typeof setTimeout>;
    const ask = () => PushNotifications.register().catch(fail);
    const settle = (finish: () => void) => {
      clearTimeout(timer);
      clearTimeout(pause);
      for (const listener of listeners) listener.then(({ remove }) => remove()).catch(ignore);
      finish();
    };
    const fail = (error: unknown) => settle(() => reject(error));
    const timer = setTimeout(() => {
      // One that still stands after so long was not deleted: the next try may have it.
      deletedToken = '';
      fail(new Error(translate('Nie otrzymano tokenu urządzenia. Spróbuj po ponownym połączeniu.')));
    }, tokenDeadline);
    listeners.push(
      PushNotifications.addListener('registration', ({ value }) => {
        if (!hasAsked) return;
        if (value !== deletedToken) return settle(() => resolve(value));
        clearTimeout(pause);
        pause = setTimeout(ask, tokenPause);
      }),
      PushNotifications.addListener('registrationError', () => {
        if (hasAsked) fail(new Error(translate('Nie udało się zarejestrować urządzenia do powiadomień.')));
      }),
    );
    Promise.all(listeners)
      // Android tells of a new token twice. The plugin keeps what nobody heard for the next listener, who would take an
      // old token for the present one; but it hands that over before it answers anything else.
      .then(() => PushNotifications.checkPermissions())
      .then(() => {
        hasAsked = true;
        return ask();
      })
      .catch(fail);
  });
}

/**
 * Binds the token to the signed-in person and gives the token that was bound. Android may hold a token that the server
 * still counts as somebody else's: it is then discarded for a new one, unless that is not allowed.
 */
async function bindDeviceToken(token: string, { mayReplace = true } = {}): Promise<string> {
  const bind = (value: string) => apiRequest('/notifications/devices', { token: value, platform: platformName });
  try {
    await bind(token);
    return token;
  } catch (error) {
    if (!mayReplace || platformName !== 'android' || errorCode(error) !== 'DEVICE_BOUND') throw error;
    await deleteToken(token);
    const replacement = await awaitPushRegistration();
    await bind(replacement);
    return replacement;
  }
}

function unbindToken(token: string): Promise<unknown> {
  return apiRequest('/notifications/devices', { token }, 'DELETE');
}

async function ensurePushPreference(secondAttempt = false): Promise<true> {
  try {
    const preferences = await apiRequest<{ push?: boolean }>('/notifications/preferences');
    if (preferences.push !== true) await apiRequest('/notifications/preferences', { ...preferences, push: true });
    return true;
  } catch (error) {
    if (secondAttempt || errorCode(error) !== 'VERSION_CONFLICT') throw error;
    return ensurePushPreference(true);
  }
}

async function storedToken(): Promise<string> {
  const token = await secureStorage.get(tokenKey);
  return typeof token === 'string' ? token : '';
}

async function storedOwner(): Promise<DeviceOwner | null> {
  const owner = (await secureStorage.get(ownerKey)) as Partial<DeviceOwner> | null;
  return typeof owner?.user_id === 'string' && typeof owner.tenant_id === 'string' ? (owner as DeviceOwner) : null;
}

function ignore() {}
