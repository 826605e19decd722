/*
 * Queues webhook deliveries and plays out their attempts without sending anything. Happenings in
 * the calendar and in enrollments pass through emit, which queues one delivery for each active
 * endpoint that chose the event. No timer runs: catchUp has to be called, and it then replays the
 * attempts that fell due, retrying failures until a delivery is delivered or dead. It also
 * switches off an endpoint whose newest deliveries have all died. The list of deliveries must stay
 * newest first, because that check reads it from the front.
 */
import { randomUUID } from 'node:crypto';
import type { ClassOccurrence, Enrollment } from '../../../src/core/records';
import type { WebhookEventName } from '../../../src/panel/organization/partner/contract';
import { iso } from '../../clock';
import { change } from '../../http';
import type { World } from '../../world';
import { classCancelled, classesMoved } from '../calendar/happenings';
import { enrollmentCancelled, participantEnrolled } from '../enrollments/happenings';
import { deliveriesOf, endpointsOf, type StoredDelivery, type StoredEndpoint } from './state';

export const offeredEvents: WebhookEventName[] = [
  'participant.enrolled',
  'enrollment.cancelled',
  'class.cancelled',
  'class.changed',
  'payment.confirmed',
  'lead.created',
];

export const mostAttempts = 6;
const deadBeforeSwitchOff = 3;
const firstAttemptAfter = 2000;

/** Nothing leaves the sample server. Its played receivers accept everything, unless their address says "awaria". */
const answerOf = ({ url }: StoredEndpoint) => (url.includes('awaria') ? 500 : 204);

export function enqueue(
  world: World,
  endpoint: StoredEndpoint,
  event: string,
  data: Record<string, unknown>,
  at = Date.now(),
): void {
  deliveriesOf(world).unshift({
    id: randomUUID(),
    endpoint_id: endpoint.id,
    event,
    data,
    status: 'pending',
    attempts: 0,
    created_at: iso(at),
    next_at: iso(at + firstAttemptAfter),
  });
}

/**
 * Only waiting deliveries change; those already delivered or dead keep their status as history.
 */
export function skipPending(world: World, { id }: StoredEndpoint): void {
  for (const delivery of deliveriesOf(world)) {
    if (delivery.endpoint_id === id && delivery.status === 'pending')
      Object.assign(delivery, { status: 'skipped', next_at: null });
  }
}

/** Each wait is four times the one before, from 30 seconds on. */
function attempt(delivery: StoredDelivery, answer: number, at: number): void {
  const attempts = delivery.attempts + 1;
  // The sixth failure makes a delivery dead. Any status but pending clears next_at, which is what
  // ends the loop in catchUp.
  const status = answer < 300 ? 'delivered' : attempts < mostAttempts ? 'pending' : 'dead';
  // After the first failure the wait is 30 seconds, then 2, 8, 32 and 128 minutes. With the 2
  // seconds before the first attempt, a delivery dies about 170.5 minutes after it was queued.
  const next_at = status === 'pending' ? iso(at + 30_000 * 4 ** (attempts - 1)) : null;
  const last_error = status === 'delivered' ? null : 'Odbiornik odpowiedział błędem';
  Object.assign(delivery, { attempts, status, next_at, last_status: answer, last_error });
}

/** Makes the attempts that have fallen due since somebody last looked. */
export function catchUp(world: World, now = Date.now()): void {
  for (const endpoint of endpointsOf(world).filter(({ status }) => status === 'active')) {
    const own = deliveriesOf(world).filter(({ endpoint_id }) => endpoint_id === endpoint.id);
    const waiting = own.filter(({ status }) => status === 'pending');
    for (const delivery of waiting) {
      while (delivery.next_at && Date.parse(delivery.next_at) <= now) {
        // The attempt is dated when it was due, not now, so a long gap between two looks gives the
        // same schedule as frequent looks would.
        attempt(delivery, answerOf(endpoint), Date.parse(delivery.next_at));
      }
    }
    const isDead = ({ status }: StoredDelivery) => status === 'dead';
    // One of the deliveries must have died in this very pass. Without that, an endpoint switched
    // on again would be switched off at the next look because of its old dead deliveries. With
    // fewer than three deliveries the endpoint stays on.
    if (waiting.some(isDead) && own.slice(0, deadBeforeSwitchOff).filter(isDead).length === deadBeforeSwitchOff) {
      change(endpoint, { status: 'disabled', disabled_reason: 'TOO_MANY_FAILURES' });
    }
  }
}

function emit(world: World, event: WebhookEventName, data: Record<string, unknown>): void {
  for (const endpoint of endpointsOf(world)) {
    // Events that happen while an endpoint is disabled are not queued for later.
    if (endpoint.status === 'active' && endpoint.events.includes(event)) enqueue(world, endpoint, event, data);
  }
}

/**
 * Payloads carry ids only, no names or contact details.
 */
export const placeIds = ({ participant_id, group_id }: Enrollment) => ({ participant_id, group_id });
export const classIds = ({ id, group_id }: ClassOccurrence) => ({ occurrence_id: id, group_id });

export function listenForWebhooks(): void {
  participantEnrolled.listen((world, place) => emit(world, 'participant.enrolled', placeIds(place)));
  enrollmentCancelled.listen((world, place) => emit(world, 'enrollment.cancelled', placeIds(place)));
  classesMoved.listen((world, { moves }) => {
    for (const { after } of moves) emit(world, 'class.changed', classIds(after));
  });
  classCancelled.listen((world, { occurrence }) => {
    // A cancellation counts as a change too, so an endpoint that chose both events gets two
    // deliveries.
    emit(world, 'class.changed', classIds(occurrence));
    emit(world, 'class.cancelled', classIds(occurrence));
  });
}
