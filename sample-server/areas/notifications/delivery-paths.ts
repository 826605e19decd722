/*
 * Lets an owner-level user watch and steer outgoing notifications: pause channels, set reminders,
 * cancel or retry deliveries and reword templates. The routes reach the stored state through
 * steered, directly or by way of deliveryIn and templateAt, so the role is checked and the queue
 * has run before anything is read or changed. Dispatch settings and templates carry versions that
 * a sender must match, while deliveries are protected by their current status instead.
 */
import type { Hono } from 'hono';
import { ownerRoles } from '../../../src/core/session/roles';
import type {
  DeliveryCentreData,
  DeliveryMonitor,
  Dispatch,
  ReminderPolicy,
} from '../../../src/panel/communication/notifications/delivery/api';
import type { TemplateText } from '../../../src/panel/communication/notifications/templates/api';
import { hours, iso, minutes } from '../../clock';
import {
  allow,
  body,
  type Call,
  change,
  checkVersion,
  type Env,
  notFound,
  refuse,
  refuseValue,
  type Sent,
} from '../../http';
import { sumOf } from '../../lists';
import type { World } from '../../world';
import { available, channels } from './preferences';
import { isWaiting, runQueue } from './queue';
import { type Delivery, deliveriesOf, dispatchOf, ownTextsOf, remindersOf } from './state';
import { templatesOf, variablesIn } from './templates';

/**
 * Caps the list of deliveries sent to the panel; the summary beside it still counts all of them.
 */
const historyLength = 200;

/** The caller's organization with its queue brought up to date, for those who may steer it. */
function steered(call: Call): World {
  // Comes first so that a caller without the role is turned away before the queue moves.
  allow(call, ...ownerRoles);
  runQueue(call.get('world'));
  return call.get('world');
}

/**
 * Expects a queue that has just run, which its callers ensure by passing the world from steered.
 */
function monitorOf(world: World): DeliveryMonitor {
  const now = Date.now();
  const deliveries = deliveriesOf(world);
  // Compares timestamps as text, which works because ISO strings of one format sort in order of
  // time.
  const recent = deliveries.filter(({ updated_at }) => updated_at > iso(now - hours(24)));
  const reasons = new Map<string, { channel: string; code: string; count: number }>();
  for (const { channel, last_code: code } of recent) {
    // Groups by channel and code together: two email deliveries with the same code give one entry
    // with count 2. Deliveries without a code are left out.
    if (code) reasons.set(channel + code, { channel, code, count: (reasons.get(channel + code)?.count ?? 0) + 1 });
  }
  // The worker counts as running and finished just now, since steered has run the queue. Overdue
  // and attention look at all deliveries, however old, while attempts and reasons cover those
  // updated in the last 24 hours. A delivery is overdue once it still waits more than five minutes
  // after its due time.
  return {
    worker: { state: 'running', last_completed_at: iso(now) },
    overdue: deliveries.filter((delivery) => isWaiting(delivery) && delivery.due_at < iso(now - minutes(5))).length,
    attention: deliveries.filter(({ status }) => status === 'unknown' || status === 'dead_letter').length,
    dispatch: dispatchOf(world),
    attempts_24h: channels.map((channel) => ({
      channel,
      count: sumOf(recent, (delivery) => (delivery.channel === channel ? delivery.attempts : 0)),
    })),
    reasons: [...reasons.values()],
  };
}

/**
 * Finds the delivery named in the path and insists on one of the given states. An unknown id ends
 * in notFound.
 */
function deliveryIn(call: Call, ...states: Delivery['status'][]): Delivery {
  const delivery = deliveriesOf(steered(call)).find(({ id }) => id === call.req.param('id')) ?? notFound();
  // The queue may have moved the delivery since the panel was loaded: one that has just been
  // accepted can no longer be cancelled and answers 409.
  if (!states.includes(delivery.status))
    refuse(409, 'DELIVERY_STATE', 'Stan tej dostawy już się zmienił. Odśwież dane.');
  return delivery;
}

/**
 * Returns distinct days, largest first: [1, 7, 7, 3] becomes [7, 3, 1]. The limit of 8 applies
 * before duplicates go, and an empty list is allowed.
 */
function daysOf(field: string, sent: unknown): number[] {
  if (!Array.isArray(sent) || sent.length > 8 || !sent.every((day) => Number.isInteger(day) && day >= 0)) {
    refuseValue(field, 'Wybierz najwyżej 8 dni przypomnień.');
  }
  return [...new Set<number>(sent)].sort((a, b) => b - a);
}

/**
 * Saving and resetting share this lookup, so both refuse an unknown key or an outdated version
 * before they write.
 */
function templateAt(call: Call, version: unknown) {
  const template = templatesOf(steered(call)).find(({ key }) => key === call.req.param('key')) ?? notFound();
  checkVersion(template, version);
  return template;
}

export function deliveryPaths(api: Hono<Env>) {
  api.get('/notifications/manage', (call) => {
    const world = steered(call);
    const deliveries = deliveriesOf(world);
    // The summary lists just the statuses that occur. The due time is taken out of each delivery
    // before it is sent.
    return call.json({
      summary: [...new Set(deliveries.map(({ status }) => status))].map((status) => ({
        status,
        count: deliveries.filter((delivery) => delivery.status === status).length,
      })),
      available,
      monitor: monitorOf(world),
      reminders: remindersOf(world),
      templates: templatesOf(world),
      deliveries: deliveries.slice(0, historyLength).map(({ due_at, ...delivery }) => delivery),
    } satisfies DeliveryCentreData);
  });

  api.get('/notifications/monitor', (call) => call.json(monitorOf(steered(call))));

  api.post('/notifications/dispatch', async (call) => {
    const dispatch = dispatchOf(steered(call));
    const { version, paused } = await body<Sent<Dispatch>>(call);
    checkVersion(dispatch, version);
    // Wrapping and flattening accepts a list, a single name or nothing: 'email' becomes ['email'],
    // and a missing value pauses no channel. Unknown names drop out because the known channels are
    // what is filtered.
    return call.json(change(dispatch, { paused: channels.filter((channel) => [paused].flat().includes(channel)) }));
  });

  api.post('/notifications/reminders', async (call) => {
    const reminders = remindersOf(steered(call));
    const sent = await body<Sent<ReminderPolicy>>(call);
    // The new values are worked out before Object.assign runs, so a refusal in daysOf leaves the
    // old policy whole. Missing switches differ: enabled, payments and digest fall to false, the
    // two notices to true. A weekday of 0 or one that is not a number becomes 1.
    return call.json(
      Object.assign(reminders, {
        enabled: sent.enabled === true,
        payments: sent.payments === true,
        before_days: daysOf('before_days', sent.before_days),
        overdue_days: daysOf('overdue_days', sent.overdue_days),
        digest: sent.digest === true,
        digest_weekday: Number(sent.digest_weekday) || 1,
        invoice_notices: sent.invoice_notices !== false,
        event_notices: sent.event_notices !== false,
      } satisfies ReminderPolicy),
    );
  });

  api.post('/notifications/deliveries/:id/cancel', (call) => {
    const delivery = deliveryIn(call, 'queued', 'retry', 'blocked');
    Object.assign(delivery, { status: 'cancelled', last_code: 'CANCELLED_BY_ADMIN', updated_at: iso(Date.now()) });
    return call.json({});
  });

  api.post('/notifications/deliveries/:id/retry', async (call) => {
    const { acknowledge_duplicate } = await body(call);
    const delivery = deliveryIn(call, 'blocked', 'unknown', 'dead_letter', 'failed');
    // With an unknown outcome the message may already have arrived, so a second sending needs an
    // explicit true. The other states go back to the queue without it.
    if (delivery.status === 'unknown' && acknowledge_duplicate !== true) {
      refuseValue('acknowledge_duplicate', 'Potwierdź, że odbiorca może otrzymać wiadomość drugi raz.');
    }
    const now = Date.now();
    // Clearing the code takes the old reason out of the monitor, and the delivery falls due one
    // minute from now.
    Object.assign(delivery, { status: 'queued', last_code: null, updated_at: iso(now), due_at: iso(now + minutes(1)) });
    return call.json({});
  });

  api.post('/notifications/templates/:key', async (call) => {
    const sent = await body<Sent<TemplateText & { version: number }>>(call);
    const { key, version, variables } = templateAt(call, sent.version);
    // Trimming comes before the checks, so a title of blanks counts as empty.
    const text = { title: String(sent.title ?? '').trim(), body: String(sent.body ?? '').trim() };
    if (!text.title || !text.body || text.title.length > 180 || text.body.length > 2000) {
      refuseValue('body', 'Podaj tytuł (do 180 znaków) i treść (do 2000 znaków).');
    }
    // Looks through title and body together. For a template that has no variables list, every
    // variable found counts as unknown.
    const unknown = variablesIn(text.title + text.body).find((name) => !variables?.includes(name));
    if (unknown !== undefined) refuseValue('body', `Ten szablon nie ma zmiennej: ${unknown}`);
    ownTextsOf(call.get('world'))[key] = { text, version: version + 1 };
    return call.json({});
  });

  api.post('/notifications/templates/:key/reset', async (call) => {
    const { key, version } = templateAt(call, (await body(call)).version);
    // Keeps an entry with a null text instead of deleting it, so the version goes on rising: a
    // reset at version 2 leaves 3, and a form opened earlier stays outdated.
    ownTextsOf(call.get('world'))[key] = { text: null, version: version + 1 };
    return call.json({});
  });
}
