import type { DeliveryChannel } from '../../../src/panel/communication/notifications/channels';
import type {
  DeliveryState,
  NotificationDelivery,
  ReminderPolicy,
} from '../../../src/panel/communication/notifications/delivery/api';
import type { ReceivingChoices } from '../../../src/panel/communication/notifications/preferences/api';
import type { TemplateText } from '../../../src/panel/communication/notifications/templates/api';
import { organizationState, platformState } from '../../world';

/** A message in somebody's inbox; made with `notify`. */
export interface Notice {
  id: string;
  user_id: string;
  title: string;
  body: string;
  category: string;
  /** The place in the panel that it leads to; null once that is gone. */
  path: string | null;
  urgent: boolean;
  created_at: string;
  read_at: string | null;
}

export interface Preferences extends ReceivingChoices {
  language_set: boolean;
  version: number;
}

export interface Delivery extends NotificationDelivery {
  channel: DeliveryChannel;
  status: DeliveryState;
  attempts: number;
  updated_at: string;
  /** When a waiting one is tried. */
  due_at: string;
}

interface Phone {
  /** The confirmed one. */
  number?: string;
  challenge?: { number: string; sent_at: number };
}

/** The newest first. */
export const noticesOf = organizationState<Notice[]>(() => []);

/** By user id; who never changed them has the usual ones. */
export const preferencesOf = organizationState<Record<string, Preferences>>(() => ({}));

/** Phones registered for push, by device token. */
export const devicesOf = platformState<Record<string, { user_id: string; tenant_id: string; platform: string }>>(
  () => ({}),
);

/** By user id. */
export const phonesOf = organizationState<Record<string, Phone>>(() => ({}));

/** The newest first. */
export const deliveriesOf = organizationState<Delivery[]>(() => []);

export const dispatchOf = organizationState(() => ({ paused: [] as DeliveryChannel[], version: 1 }));

export const remindersOf = organizationState<ReminderPolicy>(() => ({
  enabled: true,
  payments: true,
  before_days: [3, 0],
  overdue_days: [14, 7, 1],
  digest: true,
  digest_weekday: 1,
  invoice_notices: true,
  event_notices: true,
}));

/** By template key. After a reset only the version stays. */
export const ownTextsOf = organizationState<Record<string, { text: TemplateText | null; version: number }>>(() => ({}));
