/*
 * Holds the rules for what each role may be told of and which channels it starts with.
 * `relevantTo` gives the categories, `ownPreferences` builds a person's first matrix from them and
 * stores it, and the notifying code, the queue and the preference routes all read that record.
 */
import type { SessionUser, UserRole } from '../../../src/core/session';
import type { NotificationCategory } from '../../../src/panel/communication/notifications/categories';
import type { ChannelAvailability, DeliveryChannel } from '../../../src/panel/communication/notifications/channels';
import type { World } from '../../world';
import { devicesOf, type Preferences, preferencesOf } from './state';

/**
 * `enqueue` walks this list and puts each delivery at the front, so the last channel here ends up
 * first in the queue.
 */
export const channels: readonly DeliveryChannel[] = ['email', 'push', 'sms'];

export const available = {
  email: true,
  email_source: 'platform',
  sms: true,
  push: { android: true, ios: true },
} satisfies ChannelAvailability;

const common = ['message', 'announcement', 'schedule', 'class_reminder'] as const;
const relevant: Partial<Record<UserRole, NotificationCategory[]>> = {
  parent: [...common, 'enrollment', 'attendance', 'payment', 'store', 'waitlist'],
  instructor: [...common, 'enrollment', 'absence', 'workflow'],
};

/** What concerns a role, in the order in which the preferences list it. */
export function relevantTo(role: UserRole): NotificationCategory[] {
  return relevant[role] ?? [...common, 'enrollment', 'absence', 'payment', 'store', 'digest', 'waitlist', 'workflow'];
}

/**
 * Creates the defaults at the first request and afterwards returns the stored object itself, so
 * callers may change it in place.
 */
export function ownPreferences(world: World, { id, role }: Pick<SessionUser, 'id' | 'role'>): Preferences {
  const preferences = preferencesOf(world);
  preferences[id] ??= {
    email: true,
    push: false,
    sms: false,
    matrix: Object.fromEntries(
      relevantTo(role).map((category) => {
        // Attendance begins with every channel and the inbox off. Elsewhere `inapp` is omitted,
        // which `notify` takes as on.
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

/**
 * Devices are kept for the whole platform, so this counts a person's devices whichever tenant they
 * were registered under.
 */
export const deviceCount = (world: World, userId: string) =>
  Object.values(devicesOf(world)).filter(({ user_id }) => user_id === userId).length;
