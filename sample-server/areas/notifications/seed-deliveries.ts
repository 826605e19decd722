/*
 * Fills the outgoing queue with a made-up history and stores one customised template. The loop
 * walks back in time, mixing fixed exceptional outcomes with random ordinary ones.
 */
import type { DeliveryReasonCode } from '../../../src/panel/communication/notifications/delivery/reasons';
import type { Seeding } from '../../area';
import { daytimeAgo, hours, iso } from '../../clock';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { type Delivery, deliveriesOf, ownTextsOf } from './state';

/**
 * The order matches the destructuring in `seedDeliveries`; a row without a code leaves `last_code`
 * undefined.
 */
type Outcome = [
  Delivery['channel'],
  category: string,
  Delivery['status'],
  attempts: number,
  code?: DeliveryReasonCode | 'SMTP_550',
];

/** Every state but the two good ones; they stand on every third place of the history. */
const exceptions: Outcome[] = [
  ['push', 'message', 'sending', 1],
  ['email', 'payment', 'unknown', 1, 'LEASE_EXPIRED'],
  ['sms', 'class_reminder', 'blocked', 0, 'DESTINATION_NOT_VERIFIED'],
  ['email', 'announcement', 'queued', 0, 'QUIET_HOURS'],
  ['push', 'schedule', 'failed', 1, 'DEVICE_UNREGISTERED'],
  ['sms', 'payment', 'retry', 2, 'SMS_DAILY_LIMIT'],
  ['push', 'message', 'skipped', 0, 'ALREADY_READ'],
  ['email', 'payment', 'dead_letter', 5, 'SMTP_550'],
  ['email', 'enrollment', 'cancelled', 0, 'CANCELLED_BY_ADMIN'],
];

/** The last days of the outgoing queue, and the texts that the club has made its own. */
export function seedDeliveries(world: World, { now, chance, isLarge }: Seeding): void {
  let ago = 0;
  for (let place = 0; place < (isLarge ? 400 : 45); place++) {
    // Only a whole index finds an exception: place 6 gives row 2, while place 7 gives 2.33, finds
    // nothing and takes a random outcome. The nine rows are used up at place 24.
    const [channel, category, status, attempts, last_code]: Outcome = exceptions[place / 3] ?? [
      chance.of(['email', 'email', 'push', 'push', 'sms'] as const),
      chance.of(['class_reminder', 'class_reminder', 'payment', 'message', 'announcement', 'schedule']),
      chance.hits(0.6) ? 'accepted' : 'delivered',
      1,
    ];
    // Appending suits the newest-first list because the age grows with each turn. The due time
    // lies six hours ahead, so `runQueue` leaves the queued and retry rows alone until then.
    deliveriesOf(world).push({
      id: seedId('delivery', place),
      channel,
      category,
      status,
      attempts,
      last_code,
      updated_at: iso(daytimeAgo(now, ago)),
      due_at: iso(now + hours(6)),
    });
    // The step is drawn in minutes and added in hours.
    ago += chance.between(5, 110) / 60;
  }

  // The double braces are placeholders and belong to the text as stored.
  ownTextsOf(world).payment_due_soon = {
    version: 2,
    text: {
      title: 'Przypominamy o wpłacie do {{due}}',
      body: 'Dzień dobry, za {{invoice}} zostało {{amount}}. Można zapłacić w recepcji albo tutaj:\n{{pay_link}}',
    },
  };
}
