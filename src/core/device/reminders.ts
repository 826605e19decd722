import { translate } from '../../ui/translation';
import { apiRequest, isRetryable } from '../api';
import { raise } from '../events';
import { type BootstrapData, ownOccurrences } from '../records';
import { getSessionGeneration, type SessionUser } from '../session';
import { formatHours } from '../time';
import { ensureNotificationChannels } from './channels';
import { isSameOwner, ownerOf } from './device-owner';
import { inOurWords } from './in-our-words';
import { LocalNotifications } from './plugins';
import { isReminderId, type PlannedReminder, planClassReminders } from './reminder-plan';
import {
  getReminderLeadTime,
  keepReminderLeadTime,
  type LeadTime,
  leadTimes,
  setReminderOwner,
} from './reminder-settings';
import { SerialTaskChain } from './task-chain';

export interface ScheduledReminders {
  /** The system's answer to showing notifications, or "unavailable". */
  permission: string;
  items: { id: number; title: string; at: string | null }[];
}

const chain = new SerialTaskChain();

/** Replaces the planned reminders. `generation` is the session in which the data were loaded, `me` its person if known. */
export function scheduleClassReminders(data: BootstrapData, generation: number, me?: SessionUser) {
  return chain.run(async () => ({ scheduled: await replaceReminders(data, generation, me) }));
}

async function replaceReminders(data: BootstrapData, generation: number, me?: SessionUser): Promise<number> {
  const isCurrent = () => generation === getSessionGeneration();
  try {
    me ??= await apiRequest<SessionUser>('/me');
  } catch (error) {
    // On a bus without a signal the reminders planned so far stay. A session that has ended takes them away.
    if (isRetryable(error)) return 0;
  }
  await cancelReminders();
  const owner = ownerOf(me);
  if (!me || !owner || !isCurrent()) return 0;
  setReminderOwner(owner);
  raise('orva-reminder-settings');

  const leadTime = getReminderLeadTime();
  if (!leadTime || (await displayPermission()) !== 'granted') return 0;
  const plan = planClassReminders(ownOccurrences(data, me), leadTime, Date.now());
  const channelId = (await ensureNotificationChannels()).has('reminders') ? 'reminders' : undefined;
  if (!isCurrent() || !plan.length) return 0;
  await LocalNotifications.schedule({
    notifications: plan.map((reminder) => ({
      ...notificationOf(reminder, leadTime),
      channelId,
      extra: { path: '/panel/kalendarz', occurrence_id: reminder.occurrence_id, ...owner },
    })),
  });
  return plan.length;
}

function notificationOf({ id, name, start, at }: PlannedReminder, leadTime: LeadTime) {
  return {
    id,
    title: leadTime === 1440 ? translate('Jutro: {0}', name) : translate('Wkrótce: {0}', name),
    body: translate('Początek o {0}. Szczegóły w Orvano.', formatHours(start)),
    smallIcon: 'ic_stat_orva',
    iconColor: '#5D5FEF',
    schedule: { at, allowWhileIdle: true },
    // An exact alarm would send the person to a settings screen of Android.
    isExactNotification: false,
  };
}

/** Only what still waits: a reminder that was shown already may stay in the tray. */
async function cancelReminders(): Promise<void> {
  const { notifications } = await LocalNotifications.getPending();
  const ours = notifications.filter(({ id }) => isReminderId(id)).map(({ id }) => ({ id }));
  if (ours.length) await LocalNotifications.cancel({ notifications: ours });
}

async function displayPermission(): Promise<string> {
  const { display } = await LocalNotifications.checkPermissions().catch(() => ({ display: 'denied' }));
  return display;
}

export function setReminderLeadTime(leadTime: LeadTime, data: BootstrapData): Promise<{ scheduled: number }> {
  const failure = leadTime
    ? translate('Nie udało się włączyć przypomnień. Spróbuj ponownie później.')
    : translate('Nie udało się zapisać ustawień urządzenia');
  return inOurWords(() => changeLeadTime(leadTime, data), failure);
}

async function changeLeadTime(leadTime: LeadTime, data: BootstrapData): Promise<{ scheduled: number }> {
  if (!leadTimes.includes(leadTime)) throw new Error(translate('Nieprawidłowy czas przypomnienia'));
  const generation = getSessionGeneration();
  const me = await apiRequest<SessionUser>('/me');
  const owner = ownerOf(me);
  if (!owner) throw new Error(translate('Zaloguj się ponownie'));
  if (leadTime && (await LocalNotifications.requestPermissions()).display !== 'granted') {
    throw new Error(translate('Nie udzielono zgody na powiadomienia'));
  }
  if (generation !== getSessionGeneration()) {
    throw new Error(translate('Sesja została zmieniona. Spróbuj ponownie.'));
  }
  setReminderOwner(owner);
  if (!keepReminderLeadTime(leadTime)) throw new Error(translate('Nie udało się zapisać ustawień urządzenia'));
  raise('orva-reminder-settings');
  // Asked once more, a line that breaks now would leave the reminders as they were.
  return scheduleClassReminders(data, generation, me);
}

/** The reminders that this phone holds for the person, by the time they are shown. */
export async function listScheduledReminders(user: SessionUser): Promise<ScheduledReminders> {
  const unavailable = { permission: 'unavailable', items: [] };
  const owner = ownerOf(user);
  if (!owner) return unavailable;
  const generation = getSessionGeneration();
  const [pending, permission, me] = await Promise.all([
    LocalNotifications.getPending(),
    displayPermission(),
    apiRequest<SessionUser>('/me'),
  ]);
  if (generation !== getSessionGeneration() || !isSameOwner(ownerOf(me), owner)) return unavailable;
  const items = pending.notifications
    .filter(({ id, extra }) => isReminderId(id) && isSameOwner(extra, owner))
    .map(({ id, title, schedule }) => ({ id, title: title ?? '', at: instant(schedule?.at) }))
    .sort((a, b) => orderTime(a.at) - orderTime(b.at));
  return { permission, items };
}

/** The bridge gives a time back as text. */
function instant(time: Date | string | undefined): string | null {
  const date = new Date(time ?? Number.NaN);
  return Number.isNaN(date.getTime()) ? null : date.toISOString();
}

const orderTime = (at: string | null) => (at ? Date.parse(at) : Number.MAX_SAFE_INTEGER);

/** Forgets whose reminders these are, and takes them away, shown ones included. */
export function clearReminders(): Promise<void> {
  setReminderOwner(null);
  raise('orva-reminder-settings');
  return chain.run(async () => {
    await cancelReminders();
    const { notifications } = await LocalNotifications.getDeliveredNotifications();
    const ours = notifications.filter(({ id }) => isReminderId(id));
    if (ours.length) await LocalNotifications.removeDeliveredNotifications({ notifications: ours });
  });
}
