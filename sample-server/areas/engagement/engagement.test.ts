/*
 * Plays renewals, make-up proposals and attendance signals through the server's routes, as the
 * owner, a parent or an instructor of a small club. The helpers build on each other:
 * withSubscriptions adds tariffs to withCampaign, which adds a campaign to smallClub, while
 * withMarks adds attendance marks to smallClub. Tests also change the world's data directly, such
 * as a group's capacity, and move the clock to reach deadlines. An offer is read again before a
 * new answer, because the answer must carry its current version.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { AttendanceStatus } from '../../../src/core/records';
import { addDays, days, hours } from '../../clock';
import { members } from '../../people';
import { aheadBy, atWarsaw, smallClub } from '../../small-club';
import { giveCredit } from '../attendance/paths';

// Tests move a faked clock, so the real one must return before the next test.
afterEach(() => void vi.useRealTimers());

/** The dancers Ala and Ewa are offered the chess group until the 12th. */
async function withCampaign() {
  const club = await smallClub();
  const terms = { name: 'Wiosna', source_group_id: 'dance', target_group_id: 'chess', deadline: '2026-03-12' };
  // The default key makes a repeated call the same request; another key asks for a new campaign.
  const create = async (request_key = 'key') =>
    (await club.owner('/engagement/renewals', { ...terms, request_key })).answer;
  const path = `/engagement/renewals/${(await create()).campaign.id}`;
  // Campaigns are listed newest first, so after a second campaign this is the offer from that one.
  const ownOffer = async () => (await club.parent('/engagement/renewals')).answer.offers[0];
  const respond = async (how: string, offer: { id: string; version: number }) =>
    (await club.parent(`/engagement/renewal-offers/${offer.id}/${how}`, { version: offer.version })).answer;
  return { ...club, create, path, ownOffer, respond };
}

test('a campaign is made once, and an offer is answered once and only by its family', async () => {
  const { world, owner, create, path, ownOffer, respond } = await withCampaign();
  // withCampaign has already used this key, so the first answer with its two offers comes back.
  expect(await create()).toMatchObject({ idempotent: true, created: 2 });
  const [, ewas] = (await owner(path)).answer.offers;
  // The family is checked before the version, so the version sent plays no part here.
  expect((await respond('accept', { id: ewas.id, version: 1 })).code).toBe('POLICY_DENIED');

  const offer = await ownOffer();
  await respond('accept', offer);
  expect(members(world, 'chess')).toEqual(['olek', 'ala']);
  // Accepting raised the offer's version, so the copy read before it is stale.
  expect((await respond('decline', offer)).code).toBe('VERSION_CONFLICT');
  expect((await respond('decline', await ownOffer())).code).toBe('OFFER_EXPIRED');
  // A new key runs the creation again, and one of the two dancers is skipped now that Ala is in
  // the chess group.
  expect(await create('another')).toMatchObject({ idempotent: false, created: 1, skipped: 1 });
});

/** Both groups have a subscription. `owed` names the groups for which Ala would be charged, `bill` charges. */
async function withSubscriptions() {
  const club = await withCampaign();
  const { owner } = club;
  for (const group_id of ['dance', 'chess']) {
    // Amounts are in hundredths of a złoty, so 18_000 is 180,00 zł a month.
    const tariff = { name: group_id, group_id, kind: 'monthly', amount: 18_000, due_day: 10, installments: 1 };
    await owner('/tariffs', { ...tariff, prorate: false });
  }
  const preview = async (month: string) => (await owner(`/tariffs/billing/preview?month=${month}`)).answer;
  // An empty list means that the preview has no charge for Ala in that month.
  const owed = async (month: string) =>
    (await preview(month)).rows
      .filter(({ participant_name }: { participant_name: string }) => participant_name === 'ala')
      .map(({ group_name }: { group_name: string }) => group_name);
  // Commits what the preview has just shown, under a new key each time, so billing a month twice
  // makes two separate requests.
  const bill = async (month: string) =>
    owner('/tariffs/billing/commit', { ...(await preview(month)), request_key: crypto.randomUUID() });
  return { ...club, owed, bill };
}

test('whoever goes on pays no entry, and each month for one of the two groups', async () => {
  const { world, addClass, owner, parent, ownOffer, respond, owed } = await withSubscriptions();
  // The dance group ends on 30 March and the chess group begins on 1 April, so the charge passes
  // over between these months.
  addClass('last', '2026-03-30', '17:00');
  addClass('first', '2026-04-01', '17:00', { group_id: 'chess' });
  // Olek fills the only chess seat, so accepting puts Ala on the waiting list.
  world.data.groups[1]!.capacity = 1;
  await respond('accept', await ownOffer());
  expect(await owed('2026-03')).toEqual(['dance']);

  // A seat that frees up later is offered on the same terms.
  await owner('/enrollments/olek-chess/cancel', {});
  const seat = (await parent('/seat-offers')).answer.items[0];
  expect(seat).toMatchObject({ participant_id: 'ala', price: 0 });
  await parent(`/seat-offers/${seat.id}/accept`, { version: seat.version });
  expect(world.data.invoices).toEqual([]);
  const months = async () => [await owed('2026-03'), await owed('2026-04'), await owed('2026-05')];
  // March still has a dance class; April and May come after the last one and belong to chess.
  expect(await months()).toEqual([['dance'], ['chess'], ['chess']]);
  const { id } = world.data.enrollments.find((one) => one.participant_id === 'ala' && one.group_id === 'chess')!;
  await owner(`/enrollments/${id}/cancel`, {});
  // Without the chess place nothing replaces the dance subscription, so dance is owed in all three
  // months.
  expect(await months()).toEqual([['dance'], ['dance'], ['dance']]);
});

test('a month that is billed before its timetable stands is charged for one of the two groups', async () => {
  const { addClass, ownOffer, respond, owed, bill } = await withSubscriptions();
  await respond('accept', await ownOffer());
  // Without any timetable nobody knows that the old group has ended.
  expect(await owed('2026-04')).toEqual(['dance']);

  addClass('last', '2026-03-30', '17:00');
  // Dance now ends in March, and chess has no class yet that would begin its charge, so April has
  // none.
  expect(await owed('2026-04')).toEqual([]);
  // A billing run without a charge for Ala must not settle the month, since chess is still owed
  // after it.
  await bill('2026-04');
  addClass('first', '2026-04-08', '17:00', { group_id: 'chess' });
  expect(await owed('2026-04')).toEqual(['chess']);
  await bill('2026-04');
  // This class puts April within the old group's timetable again, but chess has already been
  // billed for that month.
  addClass('later than planned', '2026-04-09', '17:00');
  expect(await owed('2026-04')).toEqual([]);
});

test('a renewed place that is given up before it begins costs nothing, nor does one that was only waited for', async () => {
  const { world, addClass, owner, ownOffer, respond, owed } = await withSubscriptions();
  addClass('last', '2026-05-30', '17:00');
  addClass('first', '2026-09-07', '17:00', { group_id: 'chess' });
  world.data.groups[1]!.capacity = 1;
  await respond('accept', await ownOffer());
  aheadBy(days(5));
  // Up to here there was only a place on the waiting list, which leaves the March charge with
  // dance.
  await respond('decline', await ownOffer());
  expect(await owed('2026-03')).toEqual(['dance']);

  // A second seat lets the next acceptance take a real place instead of waiting.
  world.data.groups[1]!.capacity = 2;
  const next = { name: 'Jesień', source_group_id: 'dance', target_group_id: 'chess', deadline: '2026-05-12' };
  await owner('/engagement/renewals', { ...next, request_key: 'next' });
  await respond('accept', await ownOffer());
  aheadBy(days(5));
  // The newest enrollment is the chess place, given up before its first class on 7 September.
  await owner(`/enrollments/${world.data.enrollments.at(-1)!.id}/cancel`, {});
  // Even September, when chess begins, falls to dance, because the cancelled place no longer takes
  // over the charge.
  expect([await owed('2026-03'), await owed('2026-04'), await owed('2026-09')]).toEqual([
    ['dance'],
    ['dance'],
    ['dance'],
  ]);
});

test('where no tariff charges for the group, whoever goes on pays its price with the place', async () => {
  const { world, owner, parent, ownOffer, respond } = await withCampaign();
  const ended = { kind: 'monthly', amount: 18_000, due_day: 10, installments: 1, ends: '2026-03-09' };
  await owner('/tariffs', { ...ended, name: 'Jesień', group_id: 'chess' });
  const offer = await ownOffer();
  world.data.groups[1]!.capacity = 1;
  await respond('accept', offer);
  expect(world.data.invoices).toEqual([]);
  await owner('/enrollments/olek-chess/cancel', {});
  const seat = (await parent('/seat-offers')).answer.items[0];
  // The price of the place is asked here, where a running subscription would have made it 0.
  expect(seat.price).toBe(10_000);
  // Declining frees the one seat again, so the next campaign's offer leads to a place and not to
  // waiting.
  await parent(`/seat-offers/${seat.id}/decline`, { version: seat.version });

  const next = { name: 'Lato', source_group_id: 'dance', target_group_id: 'chess', deadline: '2026-03-12' };
  await owner('/engagement/renewals', { ...next, request_key: 'next' });
  // The same 10_000 is shown to the parent as 100,00 zł and invoiced once.
  expect((await respond('accept', await ownOffer())).message).toContain('Opłata za zapis: 100,00 zł.');
  expect(world.data.invoices).toMatchObject([{ participant_id: 'ala', amount: 10_000 }]);
});

test('a full group gives a place on its waiting list, which may be given up', async () => {
  const { world, ownOffer, respond } = await withCampaign();
  world.data.groups[1]!.capacity = 1;
  await respond('accept', await ownOffer());
  // While waiting, the offer can be given up but not accepted a second time.
  expect(await ownOffer()).toMatchObject({ status: 'waitlisted', can_respond: false, can_decline: true });
  await respond('decline', await ownOffer());
  expect((await ownOffer()).status).toBe('declined');
  expect(world.data.enrollments.at(-1)).toMatchObject({ participant_id: 'ala', status: 'cancelled' });
  expect(world.data.invoices).toEqual([]);
});

test('reminders wait a day; offers expire, come back with a later deadline, and end with the campaign', async () => {
  const { world, owner, path, ownOffer } = await withCampaign();
  const remind = async (body = {}) => (await owner(`${path}/remind`, body)).answer;
  const patch = async (body: object) => (await owner(path, body, 'PATCH')).answer;
  await remind({ offer_id: (await ownOffer()).id });
  // One hour short of a day, so Ala's offer is skipped as well.
  aheadBy(hours(23));
  // Ewa has nobody who could read a reminder.
  expect(await remind()).toEqual({ sent: 0, skipped: 2 });
  expect((await owner(path)).answer.offers).toMatchObject([{ can_remind: false }, { can_remind: false }]);
  // Exactly 24 hours after the first reminder the next one is allowed.
  aheadBy(hours(1));
  expect((await remind({ offer_id: (await ownOffer()).id })).sent).toBe(1);

  // The deadline covers the whole of 12 March in Warsaw; five minutes past midnight it is over.
  atWarsaw('2026-03-13', '00:05');
  expect((await ownOffer()).status).toBe('expired');
  // Today is still a valid deadline, and moving it there makes both expired offers pending again.
  expect(await patch({ expected_version: 1, deadline: '2026-03-13' })).toEqual({ reopened: 2 });
  // Jan becomes an active dancer after the campaign was made, so the sync adds a third offer.
  world.data.enrollments.find(({ id }) => id === 'jan-dance')!.status = 'active';
  expect((await owner(`${path}/sync`, {})).answer.created).toBe(1);

  expect((await patch({ expected_version: 1, status: 'closed' })).code).toBe('VERSION_CONFLICT');
  await patch({ expected_version: 2, status: 'closed' });
  // Closing leaves nothing pending: the offers of Ala, Ewa and Jan all count as expired.
  expect((await owner(path)).answer.campaign.stats).toMatchObject({ pending: 0, expired: 3 });
  expect((await remind()).code).toBe('CAMPAIGN_CLOSED');
});

test('a proposal fits the plan, uses the credit, and gives it back until two hours before', async () => {
  const { world, owner, parent, addClass } = await smallClub();
  // The copy keeps the category of the missed class's group, and as a published group it can be
  // offered.
  world.data.groups.push({ ...world.data.groups[0]!, id: 'twin', published: true });
  giveCredit(world, 'ala', addClass('missed', '2026-03-09', '17:00').id);
  addClass('own', '2026-03-11', '17:00');
  addClass('clashing', '2026-03-11', '17:30', { group_id: 'twin' });
  addClass('first', '2026-03-12', '17:00', { group_id: 'twin' });
  addClass('second', '2026-03-13', '17:00', { group_id: 'twin' });
  addClass('third', '2026-03-14', '17:00', { group_id: 'twin' });
  addClass('after the credit', '2026-04-20', '17:00', { group_id: 'twin' });
  const proposals = async () => (await parent('/engagement/makeup/refresh', {})).answer.credits[0].proposals;
  const decide = async (how: string, { id }: { id: string }, body = {}) =>
    (await parent(`/engagement/makeup/proposals/${id}/${how}`, body)).answer;

  const [first, second, third, ...more] = await proposals();
  expect([first.group_name, third.group_name, more]).toEqual(['first', 'third', []]);
  await decide('dismiss', third, { exclude_group: false });
  // The remaining two keep their ids, and the class after the credit's expiry does not fill the
  // third slot.
  expect(await proposals()).toEqual([first, second]);

  await decide('accept', first);
  // The second proposal still stands, so this refusal comes from the booking, which finds the
  // credit used.
  expect((await decide('accept', second)).code).toBe('CREDIT_UNAVAILABLE');
  // One minute past the limit, which is two hours before the class at 17:00; 15:00 itself still
  // passes.
  atWarsaw('2026-03-12', '15:01');
  expect((await decide('undo', first)).code).toBe('UNDO_TOO_LATE');
  atWarsaw('2026-03-12', '15:00');
  await decide('undo', first);
  expect(world.data.attendance).toEqual([]);

  await decide('dismiss', second, { exclude_group: true });
  // Excluding the group also keeps the undone first class from being proposed anew.
  expect(await proposals()).toEqual([]);
  // The three classes were logged as proposed once each, however often the list was refreshed.
  expect((await owner('/engagement/makeup')).answer).toMatchObject({
    summary: { proposed: 3, accepted: 1, dismissed: 2, undone: 1 },
    open_proposals: 0,
  });
});

/** Ala's marks of the days up to the 8th, the oldest first. */
async function withMarks(statuses: AttendanceStatus[]) {
  const club = await smallClub();
  const mark = (day: string, status: AttendanceStatus) =>
    club.world.data.attendance.push({
      version: 1,
      occurrence_id: club.addClass(day, day, '17:00').id,
      participant_id: 'ala',
      status,
    });
  // With three marks the first falls on 6 March and the last on 8 March.
  for (const [index, status] of statuses.entries()) mark(addDays('2026-03-09', index - statuses.length), status);
  const signals = async (send = club.owner, query = '') =>
    (await send(`/engagement/attendance-signals${query}`)).answer.items;
  return { ...club, mark, signals };
}

// Two absences in a row are too few, and a later presence breaks the run. An excused absence
// counts in the run, so the third case has 3. Being late counts as attended, which makes 1 of 4,
// or 25%, in the last case.
test.each<[AttendanceStatus[], string | undefined]>([
  [['present', 'present', 'absent', 'absent'], undefined],
  [['absent', 'absent', 'present'], undefined],
  [['present', 'absent', 'excused', 'absent'], 'Kolejne nieobecności na zajęciach: 3.'],
  [['absent', 'absent', 'late', 'absent'], 'Frekwencja w ostatnich 30 dniach: 25% (1 z 4 zajęć).'],
])('the signal after %j', async (statuses, message) => {
  const { signals } = await withMarks(statuses);
  expect((await signals())[0]?.message).toBe(message);
});

test('the family sees that a make-up credit has run out', async () => {
  const { world, addClass, parent } = await smallClub();
  giveCredit(world, 'ala', addClass('missed', '2026-03-09', '17:00').id);
  const shown = async () => (await parent('/bootstrap')).answer.credits[0].status;
  expect(await shown()).toBe('available');
  aheadBy(days(31));
  expect(await shown()).toBe('expired');
});

test('a signal has one open task, rests when handled, and comes back with the next absence', async () => {
  const { owner, instructor, otherInstructor, mark, signals } = await withMarks(['absent', 'absent', 'absent']);
  const answer = (how: string, send = owner) =>
    send(`/engagement/attendance-signals/${how}`, { participant_id: 'ala', group_id: 'dance', note: '' });
  expect([(await signals(instructor)).length, (await signals(otherInstructor)).length]).toEqual([1, 0]);
  // An instructor may see the signal but not handle it.
  expect((await answer('handle', instructor)).status).toBe(403);
  expect([(await answer('task')).answer.already, (await answer('task')).answer.already]).toEqual([false, true]);

  await answer('handle');
  expect(await signals()).toEqual([]);
  // Handled signals are left out unless the query asks for them.
  expect(await signals(owner, '?include_handled=1')).toMatchObject([{ status: 'handled' }]);
  mark('2026-03-09', 'absent');
  expect(await signals()).toMatchObject([{ status: 'open', reopened: true }]);
});
