/*
 * Tests tournaments through the API of a small sample club, from drawing and scoring to
 * registration, time slots and travel. One helper builds a club with a tournament and entered
 * players, and returns short functions that read it, write to it and send results. Writes carry a
 * version, so the helpers fetch the current one unless a test passes its own; several tests pass
 * an old one on purpose to see the conflict.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Tournament, TournamentMatch } from '../../../src/panel/events/tournaments/records';
import { makeAccount, secondOrganization } from '../../seed/accounts';
import { smallClub } from '../../small-club';
import type { Send } from '../../testing';

// Fake timers would otherwise stay on and reach the next test.
afterEach(() => vi.useRealTimers());

/** A published tournament on 21 March with so many players: Ala Nowak first, whom the parent looks after. */
async function tournament(players: number, terms: object = {}) {
  const club = await smallClub();
  const { participants } = club.world.data;
  Object.assign(participants[0]!, { name: 'Ala Nowak' });
  // The array is one shorter than the number of players, because Ala takes the first place.
  const others = Array.from({ length: players - 1 }, (_, n) => ({ id: `p${n}`, version: 1, name: `Jan${n} Kowalski` }));
  participants.push(...others);
  const { answer } = await club.owner('/tournaments', {
    ...{ name: 'Puchar', discipline: 'Szachy', date: '2026-03-21', published: true, request_key: 'key' },
    ...{ points_win: 3, points_draw: 1, points_loss: 0, staff_ids: [club.natalia, club.iga] },
    ...{ format: 'single_elimination', entrant_type: 'individual', ...terms },
  });
  const base = `/tournaments/${answer.id}`;
  const read = async (who: Send = club.owner): Promise<Tournament> => (await who(base)).answer;
  // The body is spread last, so a test can replace the fresh version with an older one. Refusals
  // come back as answers with a code or message and don't throw.
  const write = async (path: string, body: object = {}, who: Send = club.owner) =>
    (await who(base + path, { expected_version: (await read()).version, ...body })).answer;
  // Results go by the version of the match passed in, so a match object kept from before an
  // earlier result counts as stale.
  const result = ({ id, version }: TournamentMatch, score_a: number, score_b: number, winner?: string) =>
    write(`/matches/${id}/result`, { expected_version: version, score_a, score_b, winner });
  // Ala is entered first and so gets seed 1.
  await write('/entrants', { participant_ids: ['ala', ...others.map(({ id }) => id)] });
  return { ...club, base, read, write, result };
}

// Six players in a bracket of eight leave 2 byes and 5 matches. Five in a round robin make 5 * 4 /
// 2 = 10. Groups of 4 and 3 make 6 + 3, plus 3 in the playoff. Seven in Swiss play 3 matches and
// have one bye in each of 3 rounds.
test.each([
  { format: 'single_elimination', players: 6, matches: 5, byes: 2 },
  { format: 'round_robin', players: 5, matches: 10, byes: 0 },
  { format: 'groups_playoff', format_size: 2, players: 7, matches: 12, byes: 0 },
  { format: 'swiss', format_size: 3, players: 7, matches: 9, byes: 3 },
])('$format is played to its champion', async ({ players, matches, byes, ...terms }) => {
  const { write, result } = await tournament(players, terms);
  let now: Tournament = await write('/generate');
  expect(now.status).toBe('scheduled');
  const seed = (id: unknown) => now.entrants.find((entrant) => entrant.id === id)!.seed;
  // The limit of 30 turns ends the loop if the tournament never completes, so the test fails
  // instead of hanging.
  for (let turn = 0; turn < 30 && now.status !== 'completed'; turn++) {
    const match = now.matches.find(({ status }) => status === 'ready');
    // The lower seed wins each match: 1:0 when it is side a, and 0:1 when it is side b. Seed 1
    // must therefore end as champion.
    const lead = Number(!!match && seed(match.a) < seed(match.b));
    // With no match ready, the next phase is asked for.
    now = await (match ? result(match, lead, 1 - lead) : write('/advance'));
  }
  // Byes are left out of both match counts.
  expect([now.matches_played, now.matches_total, seed(now.champion_id)]).toEqual([matches, matches, 1]);
  expect(now.matches.filter(({ status }) => status === 'bye')).toHaveLength(byes);
  // Sorting makes a-b and b-a the same key. A bye gives a key with one id, so a second pause of
  // the same entrant shows up as a repeat too.
  const pairs = now.matches.filter(({ phase }) => phase !== 'playoff').map(({ a, b }) => [a, b].sort().join());
  expect(new Set(pairs).size, 'nobody meets or pauses twice').toBe(pairs.length);
});

test('a bracket needs winners, and keeps one who has played on', async () => {
  const { write, read, result } = await tournament(4);
  const [first, second] = ((await write('/generate')) as Tournament).matches as [TournamentMatch, TournamentMatch];
  expect((await result(first, 2, 2)).message).toMatch('remis musi zostać rozstrzygnięty');
  // The refused draw changed nothing, so the same match object still has the right version.
  await result(first, 2, 2, 'b');
  // Now that object is one version behind.
  expect((await result(first, 1, 0)).code).toBe('VERSION_CONFLICT');
  expect((await write('/reset')).message).toMatch('Wpisano już wyniki');
  const final = (await result(second, 1, 0)).matches[2];
  // The first match was level and given to b by name, the second was won 1:0 by a.
  expect(final).toMatchObject({ a: first.b, b: second.a, status: 'ready' });
  await result(final, 1, 0);
  // The match is read afresh, so the version passes and the rule about the next round is what
  // answers. A 3:0 would move the win from b to a.
  expect((await result((await read()).matches[0]!, 3, 0)).message).toMatch('Następna runda jest już rozegrana');
});

test('the next Swiss round locks the results that it stands on', async () => {
  const { write, result } = await tournament(4, { format: 'swiss', format_size: 2 });
  // All matches are drawn, so each player has one point, and the opponent's one point makes a
  // Buchholz of 1.
  for (const match of (await write('/generate')).matches) await result(match, 1, 1);
  const { matches, standings } = await write('/advance');
  expect(standings[0]).toMatchObject({ draws: 1, points: 1, buchholz: 1 });
  // This match comes from the answer to the advance, so the refusal is due to the lock and not to
  // an old version.
  expect((await result(matches[0], 2, 1)).message).toMatch('zablokowany');
});

test('a parent gets the own child’s matches, and of the others an initial', async () => {
  const { write, read, parent, base } = await tournament(4, { format: 'round_robin' });
  await write('/generate');
  const seen = await read(parent);
  // Four players make 6 matches, but Ala plays in only 3, and only one table row is shown.
  expect([seen.access, seen.matches.length, seen.standings.length]).toEqual(['family', 3, 1]);
  expect(seen.entrants.map(({ label }) => label)).toEqual(['Ala Nowak', 'Jan0 K.', 'Jan1 K.', 'Jan2 K.']);
  expect((await write('/cancel', {}, parent)).code).toBe('POLICY_DENIED');
  expect((await parent(`${base}/fixtures.csv`)).status).toBe(403);
});

test('accepted entries fill the start list up to its limit', async () => {
  const { write, parent } = await tournament(2);
  const policy = (capacity: number) => write('/registration-policy', { open: true, deadline: '2026-03-20', capacity });
  // The two players already entered fill a capacity of 2, so accepting has to fail until the limit
  // is 3.
  await policy(2);
  const [{ id, version }] = (await write('/registrations', { participant_id: 'olek' }, parent)).registration.items;
  const accept = () => write(`/registrations/${id}/decision`, { expected_version: version, action: 'accept' });
  expect((await accept()).message).toBe('Lista startowa jest pełna.');
  await policy(3);
  // The refusal left the entry's version alone, so the same request works the second time.
  expect((await accept()).entrant_count).toBe(3);
});

test('slots collide by facility, referee and player', async () => {
  const { write, natalia, iga } = await tournament(4, { format: 'round_robin' });
  const { matches } = await write('/generate');
  const slot = (match: number, time: string, room_id: string, referee_id: string) =>
    write(`/matches/${matches[match].id}/slot`, { day: '2026-03-21', time, duration: 30, room_id, referee_id });
  // Warsaw is one hour ahead of UTC on this day, before summer time begins.
  expect((await slot(0, '10:00', 'hall', natalia)).matches[0].schedule.starts).toBe('2026-03-21T09:00:00.000Z');
  // Each attempt at 10:15 overlaps the slot from 10:00 to 10:30 and shares just the thing its
  // message names: the hall, then the referee, then a player.
  expect((await slot(1, '10:15', 'hall', iga)).message).toMatch('obiekt');
  expect((await slot(1, '10:15', 'closet', natalia)).message).toMatch('sędzia');
  expect((await slot(2, '10:15', 'closet', iga)).message).toMatch('zawodnik');
  // A slot may start at the very minute another ends, even with the same hall and referee.
  expect((await slot(2, '10:30', 'hall', natalia)).matches[2].schedule).toBeTruthy();
});

test('a full bus puts the next child on its waiting list', async () => {
  const { write, parent } = await tournament(2);
  const terms = { kind: 'transport', title: 'Bus', place: 'Hala', destination: 'Spała', state: 'open', capacity: 1 };
  const [{ id }] = (await write('/logistics', { ...terms, start: '2026-03-21T08:00', end: '2026-03-21T10:00' }))
    .logistics.items;
  const ask = async (participant_id: string, who?: Send) =>
    (await write(`/logistics/${id}/request`, { participant_id, action: 'request' }, who)).logistics.items[0];
  const confirm = (request: { id: string; version: number }) =>
    write(`/logistics/${id}/requests/${request.id}`, { expected_version: request.version, state: 'confirmed' });
  // The only seat goes to another child before the parent asks.
  await confirm((await ask('p0')).requests[0]);
  const plan = await ask('ala', parent);
  // The list holds one request although two exist, as the parent sees only the own child's.
  expect(plan).toMatchObject({ available: 0, requests: [{ participant_id: 'ala', state: 'waitlisted' }] });
  expect((await confirm(plan.requests[0])).message).toMatch('już zajęte');
});

test('only people of this organization officiate, and a change keeps none who has gone', async () => {
  const { world, owner, natalia, iga, read, write } = await tournament(2);
  const stranger = { ...makeAccount('stranger', 'Obca', 'instructor', secondOrganization) };
  world.accounts.push(stranger);
  const offered = async () => (await owner('/tournaments/options')).answer.staff.map(({ id }: { id: string }) => id);
  expect(await offered()).not.toContain(stranger.id);
  const { version } = await read();
  await owner(`/members/${natalia}/deactivate`, {});
  // Deactivating an official raised the tournament's version, so the one read before it is
  // refused.
  expect((await write('/generate', { expected_version: version })).code).toBe('VERSION_CONFLICT');
  expect(await offered()).not.toContain(natalia);
  expect((await read()).staff_ids).toEqual([iga]);
  // The helper reads the new version itself, so this write passes and makes 2 + 1 = 3 entrants.
  expect((await write('/entrants', { participant_ids: ['olek'] })).entrants).toHaveLength(3);
});
