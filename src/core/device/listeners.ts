import type { PluginListenerHandle } from '@capacitor/core';
import { apiPath, apiRequest } from '../api';
import { inTime } from '../api/in-time';
import { closeTopmost } from '../back';
import { listen, raise } from '../events';
import { checkPanelPath } from '../links';
import { platformName } from '../platform';
import { getSessionGeneration, isSignedIn, restoreSessionToken, type SessionUser } from '../session';
import { visitStorage } from '../storage';
import { appScheme, parseAppLink } from './app-link';
import { ensureNotificationChannels } from './channels';
import { applyStatusBarStyle, hapticFeedback } from './chrome';
import { isSameOwner, ownerOf } from './device-owner';
import { leadOn, type Navigate } from './lead-on';
import { notificationId, openNotification } from './open-notification';
import { App, LocalNotifications, Network, PushNotifications } from './plugins';
import { refreshPushForSignedInUser } from './push';
import { clearReminders } from './reminders';
import { announceBrowserClosed } from './resume';
import { requestAttendanceFlush, syncAttendanceQueue } from './send-attendance';
import { clearOfflineSnapshot } from './snapshot';

const pushRefreshDelay = 4000;
const launchedKey = 'orva_launched';

/** Connects the system with the program for the life of the root component, and gives the end of it. */
export async function installNativeListeners(navigate: Navigate): Promise<() => void> {
  void applyStatusBarStyle();
  void ensureNotificationChannels();
  entrance = placeInHistory();
  if (!isSignedIn()) forgetPerson();

  const ends = [listen('orva-answered', syncAttendanceQueue), listen('orva-session-cleared', forgetPerson)];
  const listeners = [
    await followLinks(navigate),
    platformName === 'android' ? await App.addListener('backButton', goBack) : undefined,
    await Network.addListener('networkStatusChange', withToken(announceNetwork)),
    await App.addListener('resume', withToken(announceResume)),
    await LocalNotifications.addListener(
      'localNotificationActionPerformed',
      withToken(({ notification }) => leadOn(reminderTarget(notification.extra), navigate)),
    ),
    await watchBrowser().catch(ignore),
    await PushNotifications.addListener('pushNotificationReceived', withToken(announcePush)),
    await PushNotifications.addListener(
      'pushNotificationActionPerformed',
      withToken(({ notification }) => openPush(notification.data?.notification_id, navigate)),
    ),
  ];
  const timer = setTimeout(refreshPushForSignedInUser, pushRefreshDelay);
  return () => {
    clearTimeout(timer);
    for (const end of ends) end();
    for (const listener of listeners) void listener?.remove();
  };
}

/** A tap that launched the app is reported at once, but no request may go out before the session's token is back. */
const withToken =
  <Told extends unknown[]>(hear: (...told: Told) => unknown) =>
  (...told: Told) =>
    void restoreSessionToken()
      .then(() => hear(...told))
      .catch(ignore);

/** Which page of the run this is. Older web views do not tell: NaN is like no other page. */
const placeInHistory = () => globalThis.navigation?.currentEntry?.index ?? Number.NaN;

/** Where the session began. */
let entrance = Number.NaN;

/** A mother who signs in after her son sees and hears of none of his classes, and does not go back into his pages. */
function forgetPerson(): void {
  void clearReminders().catch(ignore);
  void clearOfflineSnapshot();
  entrance = placeInHistory();
}

function goBack({ canGoBack }: { canGoBack: boolean }): void {
  if (closeTopmost()) return;
  if (canGoBack && placeInHistory() !== entrance) window.history.back();
  else void App.minimizeApp();
}

/** Opens the page of every link that leads into the app, also of the one that started it. */
async function followLinks(navigate: Navigate): Promise<PluginListenerHandle> {
  let heard = '';
  const listener = await App.addListener('appUrlOpen', ({ url }) => {
    heard = url;
    openLink(url, navigate);
  });
  // The system names the link that started the app as long as the app runs: a page that loads anew does not ask again.
  if (visitStorage.get(launchedKey)) return listener;
  visitStorage.set(launchedKey, '1');
  const launch = await App.getLaunchUrl().catch(ignore);
  // Mostly the listener has heard of it already.
  if (launch?.url && launch.url !== heard) openLink(launch.url, navigate);
  return listener;
}

function openLink(url: string, navigate: Navigate) {
  const path = parseAppLink(url);
  if (!path) return;
  if (url.startsWith(appScheme)) void closeBrowser().catch(ignore);
  navigate(path);
}

async function closeBrowser(): Promise<void> {
  const { Browser } = await import('@capacitor/browser');
  await Browser.close();
}

/** The in-app browser is fetched only now: the start of the app does not wait for it. */
async function watchBrowser(): Promise<PluginListenerHandle> {
  const { Browser } = await import('@capacitor/browser');
  return Browser.addListener('browserFinished', announceBrowserClosed);
}

async function announceNetwork({ connected }: { connected: boolean }): Promise<void> {
  if (!connected) return;
  raise('orva-sync', await requestAttendanceFlush().catch(() => ({ sent: 0, conflicts: 0, retry: true })));
}

function announceResume(): void {
  void refreshPushForSignedInUser();
  raise('orva-resume');
}

/** Where a tapped reminder leads, when it belongs to the signed-in person. */
async function reminderTarget(extra?: { user_id?: string; tenant_id?: string; path?: string }): Promise<string> {
  try {
    const owner = ownerOf(await inTime(apiRequest<SessionUser>('/me')));
    return (isSameOwner(extra, owner) && checkPanelPath(extra?.path)) || '/panel';
  } catch {
    return '/panel';
  }
}

/** A push carries no content, only the identifier under which the server has it. */
async function announcePush({ data }: { data?: { notification_id?: unknown } }): Promise<void> {
  const id = notificationId(data?.notification_id);
  if (!id) return;
  const generation = getSessionGeneration();
  const target = await apiRequest<Record<string, unknown>>(apiPath`/notifications/${id}/target`);
  if (!target.available || generation !== getSessionGeneration()) return;
  const text = (value: unknown, length: number) => (typeof value === 'string' ? value.slice(0, length) : '');
  hapticFeedback('tap');
  raise('orva-notification', {
    title: text(target.title, 120),
    body: text(target.body, 300),
    path: checkPanelPath(target.path),
    category: text(target.category, 40),
    foreground: true,
    notification_id: id,
  });
}

function openPush(id: unknown, navigate: Navigate): void {
  void openNotification(id, navigate);
  const nothing = { title: '', body: '', path: null, category: '', notification_id: null };
  raise('orva-notification', { ...nothing, foreground: false });
}

function ignore() {}
