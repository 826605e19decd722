import { translate } from '../../ui/translation';
import { apiRequest, errorCode, errorStatus } from '../api';
import { platformName } from '../platform';
import { isSignedIn, type SessionUser, secureStorage } from '../session';
import { ensureNotificationChannels } from './channels';
import { type DeviceOwner, isOwn, isSameOwner, ownerOf } from './device-owner';
import { inOurWords } from './in-our-words';
import { PushNotifications } from './plugins';
import { keepPushInvitation } from './push-invitation';
import { configurePushProvider, pushPermission } from './push-provider';
import { awaitPushRegistration, deleteToken } from './push-token';

/** What the phone keeps: the token that the server sends to, and whose registration it is. */
const tokenKey = 'orva_push_token';
const ownerKey = 'orva_push_owner';

/** Whose registration was made or refreshed in this run: once is enough. */
let refreshedOwner: DeviceOwner | null = null;

export function enablePushNotifications(user?: SessionUser): Promise<{ registered: true; preference: boolean }> {
  const failure = translate('Nie udało się włączyć powiadomień. Spróbuj ponownie później.');
  return inOurWords(() => register(user), failure);
}

async function register(user?: SessionUser) {
  await configurePushProvider();
  await ensureNotificationChannels();
  if ((await PushNotifications.requestPermissions()).receive !== 'granted') {
    throw new Error(translate('Nie udzielono zgody na powiadomienia.'));
  }
  const oldToken = await storedToken();
  const newToken = await awaitPushRegistration();
  if (oldToken && oldToken !== newToken) await unbindToken(oldToken).catch(ignore);
  // Clears what is left of an earlier registration of this phone.
  await unbindToken(newToken);
  await secureStorage.set(tokenKey, await bindDeviceToken(newToken));

  const owner = ownerOf(user ?? (await apiRequest<SessionUser>('/me').catch(() => null)));
  if (owner) {
    keepPushInvitation(owner, '1');
    await secureStorage.set(ownerKey, owner).catch(ignore);
    refreshedOwner = owner;
  }
  return { registered: true as const, preference: await ensurePushPreference().catch(() => false) };
}

/** Binds the token to the signed-in person, and gives the one that was bound. */
async function bindDeviceToken(token: string): Promise<string> {
  try {
    await bindToken(token);
    return token;
  } catch (error) {
    // A phone that changed hands: the server still counts its token as the last owner's. Android can get a new one.
    if (platformName !== 'android' || errorCode(error) !== 'DEVICE_BOUND') throw error;
    await deleteToken(token);
    const replacement = await awaitPushRegistration();
    await bindToken(replacement);
    return replacement;
  }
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

let isRefreshing = false;

/** The refresh for whoever is signed in now; one at a time, and it never fails. */
export async function refreshPushForSignedInUser(): Promise<void> {
  if (isRefreshing || !isSignedIn()) return;
  isRefreshing = true;
  try {
    if (await storedToken()) await refreshPushRegistration(await apiRequest<SessionUser>('/me'));
  } catch {
    // The next return to the app tries again.
  }
  isRefreshing = false;
}

export async function refreshPushRegistration(user: SessionUser): Promise<{ refreshed: boolean; rotated?: boolean }> {
  const owner = ownerOf(user);
  if (!owner || isSameOwner(refreshedOwner, owner)) return { refreshed: false };
  refreshedOwner = owner;
  try {
    return await refresh(owner);
  } catch (error) {
    // A token that counts as somebody else's stays so. After any other failure the next return to the app tries again.
    if (errorCode(error) !== 'DEVICE_BOUND') refreshedOwner = null;
    return { refreshed: false };
  }
}

async function refresh(owner: DeviceOwner) {
  const oldToken = await storedToken();
  const registeredOwner = await storedOwner();
  // A mother's session has ended by itself, and her son signs in: her pushes would go on coming.
  const isHandedOn = registeredOwner && registeredOwner.user_id !== owner.user_id && isOwn(owner);
  if (isHandedOn) await unregisterPush({ invitesAgain: true });
  if (!oldToken || (registeredOwner && !isSameOwner(registeredOwner, owner))) return { refreshed: false };
  if ((await pushPermission()) !== 'granted') return { refreshed: false };
  await configurePushProvider();
  await ensureNotificationChannels();
  const newToken = await awaitPushRegistration();
  // Whoever has signed out meanwhile gets no more pushes on this phone.
  if (!isSameOwner(refreshedOwner, owner)) return { refreshed: false };
  await bindToken(newToken);
  const rotated = newToken !== oldToken;
  if (rotated) {
    await unbindToken(oldToken).catch(ignore);
    await secureStorage.set(tokenKey, newToken);
  }
  if (!registeredOwner) await secureStorage.set(ownerKey, owner);
  return { refreshed: true, rotated };
}

/** The server forgets the token and the phone deletes it. One of the two is enough, but the server has to answer. */
export async function unregisterPush({ invitesAgain = false } = {}): Promise<void> {
  const token = await storedToken();
  const owner = token ? await storedOwner() : null;
  refreshedOwner = null;
  if (token) {
    const refusal = await unbindToken(token).then(ignore, (error: unknown) => error);
    if (refusal && !errorStatus(refusal)) throw refusal;
    const canDelete = await canDeleteToken();
    // A mother signs out, and the answer is slow. Her husband has signed in since and switched on pushes: they are his.
    const nextOwner = await storedOwner();
    if ((await storedToken()) !== token || (nextOwner && !isSameOwner(nextOwner, owner))) return;
    if (canDelete) await deleteToken(token);
    else if (refusal) throw refusal;
    await secureStorage.remove(tokenKey);
    if (invitesAgain && owner) keepPushInvitation(owner, 'open');
  }
  await secureStorage.remove(ownerKey).catch(ignore);
}

/** Not on Android once the platform has switched pushes off: the plugin would bring the app down. */
async function canDeleteToken(): Promise<boolean> {
  if (platformName === 'ios') return true;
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

function bindToken(token: string): Promise<unknown> {
  return apiRequest('/notifications/devices', { token, platform: platformName });
}

function unbindToken(token: string): Promise<unknown> {
  return apiRequest('/notifications/devices', { token }, 'DELETE');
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
