import { apiChange, apiPath, apiRequest } from '../../../../core/api';
import type { ChannelAvailability } from '../channels';
import type { NotificationTemplate } from '../templates/api';
import { mergePolicy, policyOf } from './reminder-policy';

export type DeliveryState =
  | 'queued'
  | 'retry'
  | 'blocked'
  | 'sending'
  | 'accepted'
  | 'delivered'
  | 'unknown'
  | 'dead_letter'
  | 'failed'
  | 'skipped'
  | 'cancelled';

/** The sending of one notification to one person on one channel. */
export interface NotificationDelivery {
  id: string;
  channel: string;
  category?: string | null;
  /** A `DeliveryState`, or one that a newer server adds. */
  status: string;
  attempts?: number;
  /** A `DeliveryReasonCode` or a provider's own. */
  last_code?: string | null;
  updated_at?: string | null;
}

export interface Dispatch {
  /** The channels whose queue is stopped. */
  paused?: string[] | null;
  version: number;
}

export interface DeliveryMonitor {
  worker?: { state?: string; last_completed_at?: string | null } | null;
  /** Waiting for more than five minutes. */
  overdue?: number;
  /** With an outcome that somebody has to check. */
  attention?: number;
  dispatch: Dispatch;
  attempts_24h?: { channel: string; count: number }[] | null;
  reasons?: { channel: string; code?: string | null; count: number }[] | null;
}

export interface ReminderPolicy {
  /** Reminds of the classes of the next 24 hours. */
  enabled: boolean;
  payments: boolean;
  /** Days from the due date, in descending order. */
  before_days: number[];
  overdue_days: number[];
  digest: boolean;
  /** Monday is 1. */
  digest_weekday: number;
  invoice_notices: boolean;
  event_notices: boolean;
}

export interface DeliveryCentreData {
  /** A state may occur more than once. */
  summary?: { status: string; count: number }[] | null;
  available?: ChannelAvailability | null;
  monitor?: DeliveryMonitor | null;
  reminders?: Partial<ReminderPolicy> | null;
  templates?: NotificationTemplate[] | null;
  deliveries?: NotificationDelivery[] | null;
}

export function loadDeliveryCentre(): Promise<DeliveryCentreData> {
  return apiRequest('/notifications/manage');
}

export function loadMonitor(): Promise<DeliveryMonitor> {
  return apiRequest('/notifications/monitor');
}

export function saveDispatch(dispatch: Dispatch): Promise<unknown> {
  return apiChange('/notifications/dispatch', dispatch, async () => (await loadMonitor()).dispatch);
}

/** The policy has no version: only what the form has changed since its `earlier` states goes over the newest one. */
export async function saveReminders(policy: ReminderPolicy, earlier: ReminderPolicy[]): Promise<DeliveryCentreData> {
  const newest = await loadDeliveryCentre();
  const reminders = mergePolicy(policyOf(newest), policy, earlier);
  await apiRequest('/notifications/reminders', reminders);
  return { ...newest, reminders };
}

export function cancelDelivery({ id }: NotificationDelivery): Promise<unknown> {
  return apiRequest(apiPath`/notifications/deliveries/${id}/cancel`, {});
}

export function retryDelivery({ id, status }: NotificationDelivery): Promise<unknown> {
  return apiRequest(apiPath`/notifications/deliveries/${id}/retry`, { acknowledge_duplicate: status === 'unknown' });
}
