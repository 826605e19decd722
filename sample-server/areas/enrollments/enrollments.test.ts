import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';
import { giveCredit } from '../attendance/paths';
import { seatOffersOf } from '../seat-offers/state';

afterEach(() => void vi.useRealTimers());

test('who gets a place, who waits, and who is refused', async () => {
  const { world, owner, parent } = await smallClub();
  const { groups, participants, enrollments, invoices } = world.data;
  groups.push({ ...groups[1]!, id: 'new', name: 'Nowa', capacity: 1, age_min: 6, age_max: 8, published: false });
  const olek = participants.find(({ id }) => id === 'olek')!;
  const enrol = async (send: typeof owner, participant_id: string, waitlist = false) =>
    (await send('/enrollments', { participant_id, group_id: 'new', waitlist })).answer;

  expect((await enrol(parent, 'olek')).code).toBe('POLICY_DENIED');
  groups.at(-1)!.published = true;
  expect((await enrol(parent, 'ewa')).code).toBe('POLICY_DENIED');
  olek.birth_date = '2017-03-10'; // nine today
  expect((await enrol(parent, 'olek')).code).toBe('AGE_REQUIREMENT');
  olek.birth_date = '2017-03-11';
  expect((await enrol(parent, 'olek')).enrollment.status).toBe('active');
  expect((await enrol(parent, 'olek')).code).toBe('ALREADY_ENROLLED');
  expect((await enrol(owner, 'ewa')).code).toBe('GROUP_FULL');
  expect((await enrol(owner, 'ewa', true)).enrollment.status).toBe('waitlist');
  expect(invoices).toHaveLength(1);

  // The one charge is open: it is withdrawn with the place, which the waiting person is then offered.
  const own = enrollments.find(({ group_id, participant_id }) => group_id === 'new' && participant_id === 'olek')!;
  const preview = (await owner(`/enrollments/${own.id}/cancel-preview`)).answer;
  expect(preview).toMatchObject({ billing: { action: 'cancelled', kept: 0 }, can_retain: true });
  await owner(`/enrollments/${own.id}/cancel`, {});
  expect(own.status).toBe('cancelled');
  expect(invoices[0]).toMatchObject({ status: 'cancelled', version: 2 });
  expect(seatOffersOf(world)).toMatchObject([{ participant_id: 'ewa', group_id: 'new', status: 'offered' }]);
});

test('money already received stays and waits for a decision', async () => {
  const { world, owner } = await smallClub();
  const { enrollment } = (await owner('/enrollments', { participant_id: 'jan', group_id: 'chess' })).answer;
  const [invoice] = world.data.invoices;
  Object.assign(invoice!, { paid_amount: 4_000, status: 'partial' });
  const { billing } = (await owner(`/enrollments/${enrollment.id}/cancel-preview`)).answer;
  expect(billing).toMatchObject({ action: 'credited', kept: 4_000, items: [{ action: 'credit', reversal: 6_000 }] });
  await owner(`/enrollments/${enrollment.id}/cancel`, { billing: 'reverse' });
  expect(invoice).toMatchObject({ amount: 4_000, status: 'paid' });
  expect(world.data.tasks).toHaveLength(1);
});

test('a missed class is made up once, in another group of the same kind', async () => {
  const { world, addClass, parent } = await smallClub();
  const { groups, credits, attendance } = world.data;
  const [dance, chess] = groups as [(typeof groups)[0], (typeof groups)[0]];
  groups.push({ ...dance, id: 'dance 2', capacity: 1 });
  const missed = addClass('missed', '2026-03-09', '16:00');
  addClass('own', '2026-03-11', '16:00');
  addClass('other kind', '2026-03-11', '16:00', { group_id: chess.id });
  addClass('over', '2026-03-10', '11:00', { group_id: 'dance 2' });
  addClass('right', '2026-03-12', '16:00', { group_id: 'dance 2' });
  giveCredit(world, 'ala', missed.id);
  const credit_id = credits[0]!.id;
  const book = async (occurrence_id: string) => (await parent('/makeups', { credit_id, occurrence_id })).answer;

  expect((await book('own')).code).toBe('ALREADY_ENROLLED');
  expect((await book('other kind')).code).toBe('MAKEUP_LEVEL');
  expect((await book('over')).code).toBe('CLASS_UNAVAILABLE');
  expect((await book('right')).message).toBeTruthy();
  expect(attendance).toMatchObject([{ participant_id: 'ala', occurrence_id: 'right', status: 'makeup' }]);
  expect((await book('right')).code).toBe('CREDIT_UNAVAILABLE');
});
