/*
 * Checks anonymization both through the routes and by calling `anonymize` directly. The route
 * tests cover the password, the blockers and the end of everything that waits. The direct ones
 * look at where the name is replaced and where it has to stay: in another copy of the
 * organization, with a namesake, on the staff and among those who collect a child.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { sampleWorld } from '../../seed';
import { smallClub } from '../../small-club';
import { signIn } from '../../testing';
import type { World } from '../../world';
import { commonPassword } from '../account/paths';
import { addPerson } from '../family-safety/pickup';
import { pickupPersonsOf } from '../family-safety/state';
import { charge } from '../invoices/charges';
import { invitationsOf } from '../members/state';
import { seatOffersOf } from '../seat-offers/state';
import { competitionsOf, playersOf } from '../tournaments/state';
import { anonymize } from './anonymize';

// Restores the real clock even when a test fails halfway.
afterEach(() => void vi.useRealTimers());

test('anonymizing needs the password, spares whoever still attends, and is final', async () => {
  const admin = await signIn('admin');
  const firstOf = async (filter: string) => (await admin(`/privacy/participants?archived=${filter}`)).answer.items[0];
  // Gives the error code of the answer, so undefined means that it went through.
  const anonymize = async ({ id }: { id: string }, password = commonPassword()) =>
    (await admin(`/privacy/participants/${id}/anonymize`, { password, confirm: true })).answer.code;

  expect(await anonymize(await firstOf('active'))).toBe('ACTIVE_ENROLLMENTS');
  // Kept from before the change, so that its birth year can be compared with what is left
  // afterwards.
  const former = await firstOf('archived');
  expect(await anonymize(former, 'wrong')).toBe('PASSWORD_INVALID');
  expect(await anonymize(former)).toBeUndefined();
  expect(await anonymize(former)).toBe('ALREADY_ANONYMIZED');

  const { participants } = (await admin('/bootstrap')).answer;
  const left = participants.find(({ id }: { id: string }) => id === former.id);
  expect(left).toMatchObject({ name: 'Uczestnik zanonimizowany', birth_year: former.birth_year, email: '', phone: '' });
  expect(left.birth_date).toBeUndefined();
});

/** Whether any record of the organization holds the text. */
function holds(world: World, text: string): boolean {
  // Uses `revise` just to read: each value is handed back as it came, so the search changes
  // nothing.
  let found = false;
  world.memory.revise((value) => {
    found ||= JSON.stringify(value).includes(text);
    return value;
  });
  return found;
}

test('the name goes from every record of the organization, and other copies keep it', () => {
  // The second world shows that the name is replaced in new objects and not inside values which
  // both copies may share.
  const [world, untouched] = [sampleWorld(), sampleWorld()];
  const players = competitionsOf(world).flatMap(({ entrants }) => entrants.flatMap(playersOf));
  // A tournament player is chosen because entrants refer to players by id, and these references
  // have to outlive the name.
  const player = world.data.participants.find(({ id }) => players.includes(id))!;
  const { id, name } = player;
  anonymize(world, player, 'now');
  expect([holds(world, name), holds(untouched, name)]).toEqual([false, true]);
  expect(competitionsOf(world).flatMap(({ entrants }) => entrants.flatMap(playersOf))).toContain(id);
});

test('a namesake keeps the name', async () => {
  const { world } = await smallClub();
  // Both get the same name below, so it is no longer unique and only records tied to jan by id may
  // change.
  const [jan, iza] = ['jan', 'iza'].map((id) => world.data.participants.find((one) => one.id === id)!);
  for (const child of [jan!, iza!]) {
    child.name = 'Jan Kos';
    charge(world, child.id, 5000, 'Karnet');
  }
  // A longer surname that begins alike, on another child's invoice, has to stay whole.
  charge(world, 'ala', 5000, 'Dla: Jan Kosowski');
  anonymize(world, jan!, 'now');
  expect(world.data.invoices.map(({ description }) => description)).toEqual([
    'Uczestnik zanonimizowany · Karnet',
    'Jan Kos · Karnet',
    'ala · Dla: Jan Kosowski',
  ]);
});

test('whoever has the same name keeps it where there is no account: on the staff, or to collect a child', async () => {
  const { world } = await smallClub();
  const jan = world.data.participants.find(({ id }) => id === 'jan')!;
  jan.name = 'Jan Kos';
  // Without a user id this namesake can be found only in the staff list, not through an account.
  Object.assign(world.data.staff[0]!, { name: 'Jan Kos', user_id: null });
  const details = { name: 'Jan Kos', relation: 'wujek', phone: '600 000 901', note: '' };
  // Collects ala, not jan, so the entry must survive when jan's own pickup persons are removed.
  addPerson(world, 'ala', details, { id: 'mother', name: 'Mama' });
  anonymize(world, jan, 'now');
  expect([world.data.staff[0]?.name, pickupPersonsOf(world)[0]?.name]).toEqual(['Jan Kos', 'Jan Kos']);
  expect(world.data.participants.find(({ id }) => id === 'jan')?.name).toBe('Uczestnik zanonimizowany');
});

test('what still waited for a child ends: the place, the seat on offer and an invitation to look after it', async () => {
  const { world, owner } = await smallClub();
  // With room for one more, the place that ewa gives up leads to two offers, one for iza and one
  // for jan.
  world.data.groups[0]!.capacity = 4;
  await owner('/enrollments/ewa-dance/cancel', {});
  const offers = () => seatOffersOf(world).map(({ participant_id, status }) => `${participant_id} ${status}`);
  expect(offers()).toEqual(['iza offered', 'jan offered']);
  // Lowered again before jan goes, since anonymizing calls `offerSeats` for the group; the list
  // below expects no new offer.
  world.data.groups[0]!.capacity = 3;
  await owner('/members/invite', { email: 'tata@przyklad.test', role: 'parent', participant_id: 'jan' });

  const proof = { password: commonPassword(), confirm: true };
  // Waiting for a place does not block, only an active enrollment does.
  expect((await owner('/privacy/participants/jan')).answer.blockers).toEqual([]);
  expect((await owner('/privacy/participants/jan/anonymize', proof)).status).toBe(200);
  expect(world.data.enrollments.find(({ id }) => id === 'jan-dance')?.status).toBe('cancelled');
  expect(offers()).toEqual(['iza offered', 'jan declined']);
  expect(invitationsOf(world)).toEqual([]);
});
