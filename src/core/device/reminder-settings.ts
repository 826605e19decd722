import { deviceStorage } from '../storage';
import type { DeviceOwner } from './device-owner';

/** Minutes before a class; 0 is off. */
export const leadTimes = [0, 15, 60, 1440] as const;
export type LeadTime = (typeof leadTimes)[number];

let owner: DeviceOwner | null = null;

/** Whose reminders this phone plans. */
export function setReminderOwner(next: DeviceOwner | null): void {
  owner = next;
}

/** Names the current owner in storage keys; "" without one. */
export function reminderOwnerKey(): string {
  return owner ? `${owner.tenant_id}:${owner.user_id}` : '';
}

const leadTimeKey = () => `orva.reminder.v2:${reminderOwnerKey()}`;

export function getReminderLeadTime(): LeadTime {
  const stored = owner && deviceStorage.get(leadTimeKey());
  return leadTimes.find((leadTime) => String(leadTime) === stored) ?? 0;
}

/** False when this phone cannot keep the choice. */
export function keepReminderLeadTime(leadTime: LeadTime): boolean {
  deviceStorage.set(leadTimeKey(), String(leadTime));
  return deviceStorage.get(leadTimeKey()) === String(leadTime);
}
