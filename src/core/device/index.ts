import { translate } from '../../ui/translation';
import { isNative } from '../platform';
import type { BootstrapData } from '../records';
import { getSessionGeneration, type SessionUser } from '../session';
import type { HapticKind } from './chrome';
import type { Navigate } from './lead-on';
import type { PushAvailability } from './push-provider';
import type { LeadTime } from './reminder-settings';
import type { ScheduledReminders } from './reminders';
import type { OfflineSnapshot } from './snapshot';

export { openNotification } from './open-notification';
export { keepPushInvitation, lastPushInvitation, type PushInvitation } from './push-invitation';
export { getReminderLeadTime, type LeadTime, reminderOwnerKey } from './reminder-settings';
export { onAppResume, useAppResume } from './resume';
export type { OfflineSnapshot } from './snapshot';

/*
 * What the phone app adds. In a browser each function below rests; on the phone it fetches the code that talks to the
 * native bridge. So a browser never loads a byte of that code.
 */
const phone = () => import('./phone');

/** Connects the system with the program: links, back button, network, taps on notifications. Gives their remover. */
export async function installNativeListeners(navigate: Navigate): Promise<() => void> {
  return isNative ? (await phone()).installNativeListeners(navigate) : () => {};
}

/** Takes the launch picture away, once per run. */
export function hideSplash(): void {
  if (isNative) void phone().then(({ hideSplash }) => hideSplash());
}

export function hapticFeedback(kind: HapticKind = 'tap'): void {
  if (isNative) void phone().then(({ hapticFeedback }) => hapticFeedback(kind));
}

/** Opens a web address, which the caller has checked, in the phone's in-app browser. In a browser a link does that. */
export async function openExternal(address: string): Promise<void> {
  await (await phone()).openInAppBrowser(address);
}

// Push notifications

/** Whether the server can send pushes to this phone, and if not, why. */
export async function pushAvailability(): Promise<PushAvailability> {
  return isNative ? (await phone()).pushAvailability() : { available: false, reason: 'web' };
}

/** The system's answer so far: "granted", "denied", or "prompt" while the person was not asked. */
export async function pushPermission(): Promise<string> {
  return isNative ? (await phone()).pushPermission() : 'denied';
}

/** Asks for permission and registers this phone. Fails with a message that can be shown. */
export async function enablePushNotifications(user?: SessionUser): Promise<{ registered: true; preference: boolean }> {
  if (!isNative) throw new Error(translate('Powiadomienia urządzenia wymagają aplikacji Android lub iPhone.'));
  return (await phone()).enablePushNotifications(user);
}

/** Keeps the registration of a phone that has one alive; once per person and run, and it never fails. */
export async function refreshPushRegistration(user: SessionUser): Promise<{ refreshed: boolean; rotated?: boolean }> {
  return isNative ? (await phone()).refreshPushRegistration(user) : { refreshed: false };
}

export async function isPushRegistered(user?: SessionUser): Promise<boolean> {
  return isNative && (await phone()).isPushRegistered(user);
}

export async function unregisterPush(): Promise<void> {
  if (isNative) await (await phone()).unregisterPush();
}

// Class reminders

/** Replaces the phone's planned reminders by ones for the person's own classes. */
export async function scheduleClassReminders(data: BootstrapData): Promise<{ scheduled: number }> {
  if (!isNative) return { scheduled: 0 };
  const generation = getSessionGeneration();
  return (await phone()).scheduleClassReminders(data, generation);
}

/** Keeps the person's choice on this phone and plans anew. Fails with a message that can be shown. */
export async function setReminderLeadTime(leadTime: LeadTime, data: BootstrapData): Promise<{ scheduled: number }> {
  if (!isNative) throw new Error(translate('Przypomnienia urządzenia są dostępne w aplikacji Android/iPhone'));
  return (await phone()).setReminderLeadTime(leadTime, data);
}

export async function listScheduledReminders(user: SessionUser): Promise<ScheduledReminders> {
  return isNative ? (await phone()).listScheduledReminders(user) : { permission: 'unavailable', items: [] };
}

// Attendance taken without a connection

/** How many lists of that person wait on the phone. */
export async function pendingAttendanceCount(user: OfflineSnapshot['user']): Promise<number> {
  return isNative ? (await phone()).pendingAttendanceCount(user) : 0;
}

/** Sends what waits for somebody who is about to leave, five seconds at most, and gives how many lists stay here. */
export async function sendBeforeLeaving(): Promise<number> {
  return isNative ? (await phone()).sendBeforeLeaving() : 0;
}

// The plan for days without a connection

/** Keeps the coming week on the phone; true when it is stored. Never fails. */
export async function saveOfflineSnapshot(
  user: SessionUser,
  data: BootstrapData,
  coachingAllowed = false,
): Promise<boolean> {
  return isNative && (await phone()).saveOfflineSnapshot(user, data, coachingAllowed);
}

/** The kept week while it is valid, of this person or of anybody; else null. Never fails. */
export async function loadOfflineSnapshot(user?: SessionUser): Promise<OfflineSnapshot | null> {
  return isNative ? (await phone()).loadOfflineSnapshot(user) : null;
}
