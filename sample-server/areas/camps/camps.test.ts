/*
 * Drives the routes for camp turns, event bookings and equipment, and checks waiting lists,
 * instalments and piece counts. Each test builds its own small club, puts any event it needs
 * straight into the world, and reads the answers or the invoices.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';

// Gives the real clock back, so that a faked one cannot leak into the next test.
afterEach(() => vi.useRealTimers());

test('a full turn takes a waiting list, which is admitted in order and charged only then', async () => {
  const { world, owner } = await smallClub();
  const days = { start: '2026-07-01', end: '2026-07-07' };
  world.data.events.push({ id: 'camp', version: 1, name: 'Obóz', type: 'camp', capacity: 9, price: 0, ...days });
  const terms = { name: 'I', event_id: 'camp', ...days, due: '2026-06-15', price: 900, deposit: 200, published: true };
  // One place in the turn, though the event takes 9, so the second booking already has to wait.
  const turn = (await owner('/industry/turns', { ...terms, capacity: 1 })).answer;
  const book = (participant_id: string, waitlist: boolean, reference = participant_id) =>
    owner('/industry/bookings', { turn_id: turn.id, participant_id, waitlist, reference });
  // Version 1 still fits Ewa's second try, because a refused promotion leaves her booking
  // unchanged.
  const decide = (id: string, step: string) =>
    owner(`/industry/bookings/${id}/${step}`, { expected_version: 1, confirm: true });
  const owed = () =>
    world.data.invoices.filter(({ status }) => status === 'unpaid').map((one) => [one.participant_id, one.amount]);

  const ala = (await book('ala', false)).answer;
  // The same reference with the same terms brings back the first booking instead of asking for
  // another place.
  expect((await book('ala', false)).answer.id).toBe(ala.id);
  expect((await book('ewa', false, 'ala')).answer.message).toBe('Identyfikator dotyczy innego zapisu');
  expect((await book('ewa', false)).answer.code).toBe('TURN_FULL');
  const ewa = (await book('ewa', true)).answer;
  const jan = (await book('jan', true)).answer;
  expect((await decide(ewa.id, 'promote')).answer.code).toBe('TURN_FULL');
  await decide(ala.id, 'cancel');
  // Empty for two reasons: cancelling leaves Ala nothing unpaid, and waiting costs nothing even
  // with a place free.
  expect(owed()).toEqual([]);
  expect((await decide(jan.id, 'promote')).answer.code).toBe('NOT_FIRST');
  await decide(ewa.id, 'promote');
  // The deposit of 200 and the rest of the price, 900 - 200 = 700.
  expect(owed()).toEqual([
    ['ewa', 200],
    ['ewa', 700],
  ]);
});

test('an event with turns is sold by them alone, and a balance whose day has passed is due in a week', async () => {
  const { world, owner } = await smallClub();
  const days = { start: '2026-03-12', end: '2026-03-14' };
  world.data.events.push({ id: 'camp', version: 1, name: 'Obóz', type: 'camp', capacity: 9, price: 900, ...days });
  const bookEvent = async (participant_id: string) =>
    (await owner('/event-bookings', { event_id: 'camp', participant_id, reference: participant_id })).answer;
  // Goes through because the event has no turns yet; the same request is refused once one exists.
  expect((await bookEvent('ewa')).booking).toBeDefined();

  const terms = { name: 'I', event_id: 'camp', ...days, due: '2026-03-01', price: 900, deposit: 200, published: true };
  const turn = (await owner('/industry/turns', { ...terms, capacity: 9 })).answer;
  expect((await bookEvent('ala')).code).toBe('EVENT_HAS_TURNS');
  await owner('/industry/bookings', { turn_id: turn.id, participant_id: 'ala', waitlist: false, reference: 'a' });
  const owed = world.data.invoices.filter(({ participant_id }) => participant_id === 'ala');
  // A week's grace ending on 2026-03-17 puts the club's day at 2026-03-10, past the turn's due
  // date of 2026-03-01, so the balance falls due along with the deposit.
  expect(owed.map(({ amount, due }) => [amount, due])).toEqual([
    [200, '2026-03-17'],
    [700, '2026-03-17'],
  ]);
});

test('pieces are counted at each moment of a span, not over the whole of it', async () => {
  const { owner } = await smallClub();
  const terms = { name: 'Kajaki', type: 'equipment', branch_id: 'centre', quantity: 3, state: 'available' };
  const { id } = (await owner('/industry/equipment', terms)).answer;
  const reserve = async (quantity: number, from: number, to: number) => {
    const [start, end] = [from, to].map((hour) => `2026-04-01T${hour}:00:00.000Z`);
    const reference = crypto.randomUUID();
    return (await owner('/industry/reservations', { resource_id: id, quantity, start, end, reference })).status;
  };
  // The three add up to 5 pieces, but no moment has more than 3 out: 2 + 1 from 11 to 12 and again
  // from 12 to 13.
  expect([await reserve(2, 10, 12), await reserve(2, 12, 14), await reserve(1, 11, 13)]).toEqual([200, 200, 200]);
  expect(await reserve(1, 11, 12)).toBe(409);
  // Stock cannot drop to 2 while 3 pieces are promised for one moment.
  const fewer = await owner(`/industry/equipment/${id}`, { ...terms, quantity: 2, expected_version: 1 });
  expect(fewer.answer.code).toBe('RESOURCE_RESERVED');
});
