/*
 * Turns deliveries into text for the webhook screen: a label and a tone for each status, and one
 * line of facts about a single delivery.
 */
import { joinFacts } from '../../../../core/facts';
import type { StatusLook } from '../../../../ui';
import { text, translate, translateServerMessage } from '../../../../ui/translation';
import { formatPartnerStamp } from '../stamp';
import type { WebhookDelivery } from './api';

export const webhookDeliveryStatuses: Record<string, StatusLook> = {
  pending: { label: text('W kolejce'), tone: 'gold' },
  delivering: { label: text('Wysyłanie'), tone: 'gold' },
  delivered: { label: text('Dostarczono'), tone: 'green' },
  dead: { label: text('Nie dostarczono'), tone: 'pink' },
  skipped: { label: text('Pominięto'), tone: 'gold' },
};

/**
 * With 2 attempts of at most 5 and a last status of 500, the line has `próby: 2/5` and `HTTP 500`.
 * The time of the next attempt is given only for a `pending` delivery, even if another one still
 * has `next_at`.
 */
export function deliveryFacts(delivery: WebhookDelivery, mostAttempts: number): string {
  const { status, created_at, attempts, last_status, last_error, next_at } = delivery;
  return joinFacts(
    formatPartnerStamp(created_at),
    translate('próby: {0}/{1}', attempts, mostAttempts),
    last_status ? `HTTP ${last_status}` : '',
    last_error && translateServerMessage(last_error),
    status === 'pending' && next_at ? translate('następna próba {0}', formatPartnerStamp(next_at)) : '',
  );
}
