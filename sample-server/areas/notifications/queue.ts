/*
 * Turns a notice into deliveries and later settles those that are due. `enqueue` fixes the state,
 * reason and due time of each delivery from the person's preferences; `runQueue` then touches only
 * waiting ones whose time has come.
 */
import { addDays, iso, warsawClock, warsawInstant } from '../../clock';
import type { World } from '../../world';
import { channels, deviceCount } from './preferences';
import { type Delivery, deliveriesOf, dispatchOf, type Notice, type Preferences, phonesOf } from './state';

export const isWaiting = ({ status }: Delivery) => status === 'queued' || status === 'retry';

/** When the quiet hours that hold at this instant end; nothing outside them. */
function endOfQuietHours({ quiet_start: start, quiet_end: end }: Preferences, now: number): string | undefined {
  const { day, time } = warsawClock(now);
  const hour = Number(time.slice(0, 2));
  // Equal hours mean no quiet time. With 22 to 7 the span crosses midnight, so 23 and 3 are quiet
  // and 7 is not.
  const isQuiet = start <= end ? start <= hour && hour < end : start <= hour || hour < end;
  // With 22 to 7, at 23 the end is 07:00 tomorrow, at 3 it is 07:00 the same day.
  return isQuiet ? warsawInstant(addDays(day, hour < end ? 0 : 1), `${String(end).padStart(2, '0')}:00`) : undefined;
}

/** One delivery for each channel that the person wants for this category. */
export function enqueue(world: World, { user_id, category, urgent }: Notice, preferences: Preferences): void {
  const now = Date.now();
  const heldUntil = urgent && preferences.urgent_bypass ? undefined : endOfQuietHours(preferences, now);
  const reachable = { email: true, push: deviceCount(world, user_id) > 0, sms: !!phonesOf(world)[user_id]?.number };
  for (const channel of channels) {
    // The channel must be on both in general and for this category; a category without a row
    // yields nothing.
    if (!preferences[channel] || !preferences.matrix[category]?.[channel]) continue;
    const obstacle = channel === 'push' ? 'DEVICE_UNREGISTERED' : 'DESTINATION_NOT_VERIFIED';
    // An unreachable channel still leaves a blocked record that shows why, and its obstacle takes
    // precedence over quiet hours.
    deliveriesOf(world).unshift({
      id: crypto.randomUUID(),
      channel,
      category,
      status: reachable[channel] ? 'queued' : 'blocked',
      attempts: 0,
      last_code: reachable[channel] ? heldUntil && 'QUIET_HOURS' : obstacle,
      updated_at: iso(now),
      due_at: heldUntil ?? iso(now),
    });
  }
}

/** No worker runs here: what has fallen due is sent when somebody looks at the queue. */
export function runQueue(world: World): void {
  const now = iso(Date.now());
  for (const delivery of deliveriesOf(world)) {
    // The times are compared as text, which holds only while both have the same ISO format.
    if (!isWaiting(delivery) || delivery.due_at > now) continue;
    // A paused delivery keeps its waiting status and its attempts, so a run after the pause picks
    // it up.
    if (dispatchOf(world).paused.includes(delivery.channel)) delivery.last_code = 'DISPATCH_PAUSED';
    else
      Object.assign(delivery, {
        status: 'accepted',
        attempts: delivery.attempts + 1,
        last_code: null,
        updated_at: now,
      });
  }
}
