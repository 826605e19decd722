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

const pushRefreshDelay = 4000;
/** The system names the link that started the app as long as the app runs, so a page that loads anew must not ask. */
const launchedKey = 'orva_launched';

/** The page's place among those of the run. Not a number, so like no other, in a web view that does not tell it. */
const placeInHistory = () => globalThis.navigation?.currentEntry?.index ?? Number.NaN;

/** Connects the system with the program for the life of the root component, and gives the end of it. */
export async function installNativeListeners(navigate: Navigate): Promise<() => void> {
  // A tap that launched the app is reported at once, but no request may go out before the session's token is back.
  const sessionReady = restoreSessionToken();
  const removers: (() => void)[] = [];
  const add = async (listener: Promise<PluginListenerHandle>) => {
    const handle = await listener;
    removers.push(() => void handle.remove());
  };
  const forgetReminders = () => void clearReminders().catch(ignore);

  void applyStatusBarStyle();
  void ensureNotificationChannels();

  removers.push(listen('orva-answered', syncAttendanceQueue));
  removers.push(listen('orva-session-cleared', forgetReminders));
  if (!isSignedIn()) forgetReminders();

  /** Where the session began: the pages before are another person's. */
  let entrance = placeInHistory();
  removers.push(
    listen('orva-session-cleared', () => {
      entrance = placeInHistory();
    }),
  );

  let opened = '';
  const open = (url: string) => {
    opened = url;
    openLink(url, navigate);
  };
  await add(App.addListener('appUrlOpen', ({ url }) => open(url)));
  if (!visitStorage.get(launchedKey)) {
    visitStorage.set(launchedKey, '1');
    const launch = await App.getLaunchUrl().catch(ignore);
    // Mostly the listener has heard of it already: the system keeps the event for the first one.
    if (launch?.url && launch.url !== opened) open(launch.url);
  }

  if (platformName === 'android') {
    await add(
      App.addListener('backButton', ({ canGoBack }) => {
        if (closeTopmost()) return;
        if (canGoBack && placeInHistory() !== entrance) window.history.back();
        else void App.minimizeApp();
      }),
    );
  }
  await add(
    Network.addListener('networkStatusChange', async ({ connected }) => {
      await sessionReady;
      if (!connected) return;
      raise('orva-sync', await requestAttendanceFlush().catch(() => ({ sent: 0, conflicts: 0, retry: true })));
    }),
  );
  await add(
    App.addListener('resume', () => {
      void sessionReady.then(() => {
        void refreshPushForSignedInUser();
        raise('orva-resume');
      });
    }),
  );
  await add(
    LocalNotifications.addListener('localNotificationActionPerformed', async ({ notification }) => {
      await sessionReady;
      await leadOn(reminderTarget(notification.extra), navigate);
    }),
  );
  await add(watchBrowser()).catch(ignore);
  if (platformName === 'android' || platformName === 'ios') {
    await add(
      PushNotifications.addListener('pushNotificationReceived', async ({ data }) => {
        await sessionReady;
        await announcePush(notificationId(data?.notification_id)).catch(ignore);
      }),
    );
    await add(
      PushNotifications.addListener('pushNotificationActionPerformed', async ({ notification }) => {
        await sessionReady;
        void openNotification(notification.data?.notification_id, navigate);
        raise('orva-notification', {
          title: '',
          body: '',
          path: null,
          category: '',
          foreground: false,
          notification_id: null,
        });
      }),
    );
  }

  const timer = setTimeout(refreshPushForSignedInUser, pushRefreshDelay);
  removers.push(() => clearTimeout(timer));
  return () => {
    for (const remove of removers) remove();
  };
}

/** The in-app browser is fetched only now: the start of the app does not wait for it. */
async function watchBrowser(): Promise<PluginListenerHandle> {
  const { Browser } = await import('@capacitor/browser');
  return Browser.addListener('browserFinished', announceBrowserClosed);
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
async function announcePush(id: string | null): Promise<void> {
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

function ignore() {}
