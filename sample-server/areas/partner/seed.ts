/*
 * Fills the sample world with partner keys in several states and two webhook endpoints with a
 * history of deliveries. Keys are written directly as finished rows. Deliveries are queued with
 * past times and then played through catchUp, so their attempts, errors and the switched-off
 * endpoint follow from the same rules as at run time.
 */
import type { PartnerKey } from '../../../src/panel/organization/partner/keys/api';
import type { Seeding } from '../../area';
import { daytimeAgo, hours, iso, minutes } from '../../clock';
import { seedId, seedRows } from '../../seed/random';
import type { World } from '../../world';
import { catchUp, classIds, enqueue, placeIds } from './deliveries';
import { endpointsOf, keysOf, type StoredEndpoint } from './state';

function seedKeys(world: World, now: number): void {
  const daysAgo = (count: number) => iso(daytimeAgo(now, count * 24));
  const rotated = daytimeAgo(now, 3);
  // Shared by two keys to show a rotation: the active one was created at the moment the other
  // entered its 24-hour grace period, just as the rotate path would leave them.
  const screen = { name: 'Ekran w recepcji', scopes: ['schedule:read'] };
  // Listed from the newest to the oldest, the order that issuing a key keeps by adding in front.
  // Only hints are given, as no full secret exists for these rows.
  keysOf(world).push(
    ...seedRows<Omit<PartnerKey, 'id' | 'version'>>('partner key', [
      { ...screen, status: 'active', hint: 'orv_live_5e0a…d341', created_at: iso(rotated) },
      {
        name: 'Strona klubu',
        scopes: ['offers:read', 'schedule:read', 'leads:write'],
        status: 'active',
        hint: 'orv_live_4c7d…9f2c',
        created_at: daysAgo(96.2),
        last_used_at: iso(now - minutes(7)),
      },
      {
        ...screen,
        status: 'rotating',
        hint: 'orv_live_b81f…07ae',
        created_at: daysAgo(180.4),
        last_used_at: iso(now - minutes(22)),
        expires_at: iso(rotated + hours(24)),
      },
      {
        name: 'Miejski katalog zajęć pozalekcyjnych dla dzieci i młodzieży',
        scopes: ['offers:read'],
        status: 'revoked',
        hint: 'orv_live_a3e9…c514',
        created_at: daysAgo(290.7),
        last_used_at: daysAgo(131.1),
        revoked_at: daysAgo(128.5),
      },
    ]),
  );
}

/**
 * The second address contains "awaria", so each attempt on it is answered with 500, while the
 * first endpoint accepts everything.
 */
function seedWebhooks(world: World, { now, chance }: Seeding): void {
  const [crm, board] = seedRows('webhook endpoint', [
    {
      url: 'https://crm.zielony-latawiec.example/orva-webhook',
      description: 'System CRM klubu',
      events: ['participant.enrolled', 'enrollment.cancelled', 'payment.confirmed', 'lead.created'],
      secret_hint: 'orv_hook_91c2…e7b0',
      status: 'active',
    },
    {
      url: 'https://awaria.tablica-zajec.example/zmiany',
      description: 'Tablica z planem w holu',
      events: ['class.changed', 'class.cancelled'],
      secret_hint: 'orv_hook_0d6b…42aa',
      status: 'active',
    },
  ]) as [StoredEndpoint, StoredEndpoint];
  // Both endpoints must be stored before catchUp runs, because it starts from the stored endpoints
  // and finds the deliveries through them.
  endpointsOf(world).push(crm, board);

  const { enrollments, occurrences, invoices } = world.data;
  const paid = invoices.filter(({ status }) => status === 'paid');
  // The oldest come first, since enqueue puts each new delivery in front. The board needs its
  // three entries: with only two dead deliveries it would stay active. The latest of them is 52
  // hours old, far beyond the 171 minutes or so that six attempts take, so all three are dead by
  // now.
  const history: [hoursAgo: number, StoredEndpoint, string, Record<string, unknown>][] = [
    [150, crm, 'participant.enrolled', placeIds(chance.of(enrollments))],
    [121, board, 'class.changed', classIds(chance.of(occurrences))],
    [98, crm, 'payment.confirmed', { invoice_id: chance.of(paid).id }],
    [77, board, 'class.changed', classIds(chance.of(occurrences))],
    [70, crm, 'lead.created', { lead_id: seedId('lead', 1) }],
    [52, board, 'class.changed', classIds(chance.of(occurrences))],
    [29, crm, 'payment.confirmed', { invoice_id: chance.of(paid).id }],
    [21, crm, 'participant.enrolled', placeIds(chance.of(enrollments))],
    [4, crm, 'payment.confirmed', { invoice_id: chance.of(paid).id }],
  ];
  for (const [hoursAgo, endpoint, event, data] of history)
    enqueue(world, endpoint, event, data, daytimeAgo(now, hoursAgo));
  // Uses the time of the seeding, the same one the history was counted back from.
  catchUp(world, now);
}

/** The board in the hall has stopped answering, and its endpoint has been switched off. */
export function seedPartners(world: World, seeding: Seeding): void {
  seedKeys(world, seeding.now);
  seedWebhooks(world, seeding);
}
