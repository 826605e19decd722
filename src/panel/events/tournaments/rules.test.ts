/*
 * Checks the rules of the tournament screens without rendering anything: who may decide what, how
 * typed scores are read, how names and times are shown, and what is sent to the server. Small
 * builders cast partial objects to full records, so each test states only the fields its rule
 * reads. The API module is real except for `apiChange`, which hands back the body it was given.
 * Clock and time zone are restored after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ApiError } from '../../../core/api';
import { namesOf } from '../../../core/labels';
import { decideRegistration, decideSeat } from './api';
import { candidatesOf, selectionLimit } from './candidates';
import { mayOpenSlot, planTerms, registrationDecisions, seatDecisions, seatWish, slotTerms } from './desk-rules';
import { withDistinctLabels } from './labels';
import type {
  LogisticsPlan,
  RegistrationEntry,
  SeatRequest,
  StandingRow,
  Tournament,
  TournamentMatch,
} from './records';
import { asksForRefresh, resultDraft, resultOf } from './result';
import { formatSlotTime, todayIsoDate } from './times';
import { highlightsOf, minimumEntrants, tabsOf } from './tournament';
import { newTournament, tournamentDraft } from './tournament-draft';

vi.mock('../../../core/api', async (original) => ({
  ...(await original()),
  // Echoing the body lets a test read what would have been sent from the promise of the call
  // itself. The rest stays real, `ApiError` included.
  apiChange: async (_path: string, body: object) => body,
}));

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * A draft of single players seen by its manager, unless `values` says otherwise. The cast hides
 * absent fields, so a rule that starts to read another one meets `undefined` here.
 */
const tournament = (values: object) =>
  ({ status: 'draft', can_manage: true, entrant_type: 'individual', ...values }) as Tournament;
/**
 * Side a is 'ola' and side b is 'jan'; version 4 is what the results below must carry.
 */
const match = (values: Partial<TournamentMatch>) =>
  ({ version: 4, a: 'ola', b: 'jan', status: 'ready', ...values }) as TournamentMatch;

// Eight groups need 24 entrants, three to a group. For `swiss` the size is the number of rounds,
// and two rounds already need four entrants.
test.each([
  ['round_robin', null, 2],
  ['groups_playoff', 8, 24],
  ['swiss', 2, 4],
  ['swiss', 5, 6],
] as const)('%s of size %s needs %i entrants', (format, format_size, least) => {
  expect(minimumEntrants({ format, format_size })).toBe(least);
});

test('a family gets the registration tab once it is configured, teams never', () => {
  // With no `access` given the viewer is not a family, so the first check finds the tab even
  // without a `registration` block.
  const hasTab = (values: object) => tabsOf(tournament(values)).some(({ key }) => key === 'registration');
  expect(hasTab({})).toBe(true);
  expect(hasTab({ entrant_type: 'team' })).toBe(false);
  expect(hasTab({ access: 'family' })).toBe(false);
  expect(hasTab({ access: 'family', registration: { configured: true } })).toBe(true);
});

// Scores are compared as numbers: '2' and '02' are level, so the play-off needs its winner, while
// a winner picked for a level league match is dropped. Only one to three digits count, which
// refuses '1e1' although `Number` would read it as 10.
test.each([
  ['league', '007', ' 12', 'b', { score_a: 7, score_b: 12 }],
  ['league', '1', '1', 'b', { score_a: 1, score_b: 1 }],
  ['playoff', '2', '02', 'b', { score_a: 2, score_b: 2, winner: 'b' }],
  ['playoff', '3', '2', 'b', { score_a: 3, score_b: 2 }],
  ['playoff', '2', '2', undefined, undefined],
  ...['1000', '-1', '2.5', '1e1', ''].map((typed) => ['league', typed, '1', undefined, undefined] as const),
] as const)('a %s result of "%s" to "%s"', (phase, a, b, winner, sent) => {
  expect(resultOf(match({ phase }), { a, b, winner })).toEqual(sent && { expected_version: 4, ...sent });
});

test('a level match reopens with the side that went on', () => {
  // 'jan' is side b, hence the winner 'b'. With 0 to 1 the scores are no longer level, and the
  // draft leaves the winner open.
  const played = match({ status: 'completed', score_a: 0, score_b: 0, winner_id: 'jan' });
  expect(resultDraft(played)).toEqual({ a: '0', b: '0', winner: 'b' });
  expect(resultDraft({ ...played, score_b: 1 }).winner).toBeUndefined();
});

// The English message matches none of the words looked for, so the first two rows pass through
// `isConflict` alone, by status and by code. The third has no conflict status and is caught by
// "zmieniony".
test.each([
  ['Changed meanwhile', { status: 409 }, true],
  ['Changed meanwhile', { status: 400, code: 'VERSION_CONFLICT' }, true],
  ['Wynik został zmieniony', { status: 400 }, true],
  ['Nie znaleziono meczu', { status: 404 }, false],
])('fresh data after "%s" with %o: %s', (message, details, offered) => {
  expect(asksForRefresh(new ApiError(message, details))).toBe(offered);
});

test('highlights go to the higher row, and pass over who has not played', () => {
  // 'ola' and 'jan' tie on wins and on goals conceded, so the order of rows settles both; 'jan'
  // leads only in goals scored, 9 to 4. 'iza' has conceded none, but has not played.
  const standings = [
    { entrant_id: 'ola', played: 3, wins: 2, goals_for: 4, goals_against: 3 },
    { entrant_id: 'jan', played: 3, wins: 2, goals_for: 9, goals_against: 3 },
    { entrant_id: 'iza', played: 0, wins: 0, goals_for: 0, goals_against: 0 },
  ] as StandingRow[];
  const leaders = (format: Tournament['format']) =>
    highlightsOf({ format, standings }).map(({ entrantId }) => entrantId);
  expect(leaders('round_robin')).toEqual(['ola', 'jan', 'ola']);
  expect(leaders('groups_playoff')).toEqual(['ola']);
});

test('a new tournament is trimmed, has no size without need, and a cleared field counts nothing', () => {
  // The trip through JSON drops keys that are `undefined`, as sending would, so the check for
  // `format_size` is about what the server gets.
  const sent = JSON.parse(
    JSON.stringify(newTournament({ ...tournamentDraft(), name: ' Puchar ', points_draw: '' }, 'key')),
  );
  expect(sent).toMatchObject({ name: 'Puchar', points_win: 3, points_draw: 0, request_key: 'key' });
  expect(sent).not.toHaveProperty('format_size');
});

test('players of one name are told apart, and nobody else is named otherwise', () => {
  const child = (id: string, name: string, year: number) => ({ id, name, birth_date: `${year}-03-01` });
  const names = namesOf([child('a', 'Jan Nowak', 2015), child('b', 'Jan Nowak', 2017), child('c', 'Ola Lis', 2016)]);
  // 'gone' is missing from `names` and shares the label "Ola Lis" with 'c', which tests the
  // fallback to the entrant's own label.
  const entrants = [...['a', 'b'].map((id) => [id, 'Jan Nowak']), ['c', 'Ola Lis'], ['gone', 'Ola Lis']].map(
    ([participant_id, label], seed) => ({ id: String(seed), seed, participant_id, label }),
  );
  expect(withDistinctLabels(tournament({ entrants }), names).entrants.map(({ label }) => label)).toEqual([
    'Jan Nowak · ur. 1 mar 2015',
    'Jan Nowak · ur. 1 mar 2017',
    'Ola Lis',
    'Ola Lis',
  ]);
});

test('nobody is offered who plays already; a team is limited by its size alone', () => {
  const full = tournament({
    max_entrants: 3,
    entrant_count: 2,
    entrants: [{ participant_id: 'Łucja' }, { members: [{ id: 'Łukasz' }] }],
  });
  const people = ['Łucja', 'Łukasz', 'Błużka', 'Luiza'].map((name) => ({ id: name, name }));
  // The search ignores case and outer spaces but keeps ł apart from l, so "Luiza" is not found.
  // "Łucja" and "Łukasz" would match, but one plays alone and the other is a team's member.
  expect(candidatesOf(full, people, ' ŁU').map(({ id }) => id)).toEqual(['Błużka']);
  // Three places less two entrants leave one; for a team those numbers are not read.
  expect([selectionLimit(full), selectionLimit({ ...full, entrant_type: 'team' })]).toEqual([1, 40]);
});

test('in New York, slots and plans keep Warsaw’s clock and a new tournament takes the device’s day', () => {
  vi.stubEnv('TZ', 'America/New_York');
  // At this instant it is 21:00 on 14 July in New York but already 03:00 on 15 July in Warsaw, so
  // the two calendars give different days.
  vi.useFakeTimers({ now: Date.parse('2026-07-15T01:00:00Z') });
  const schedule = { starts: '2026-07-14T21:30:00Z', ends: '2026-07-14T22:15:00Z', room: 'Hala', room_id: 'hall' };
  expect(slotTerms(match({ schedule }), '2026-07-01')).toMatchObject({
    day: '2026-07-14',
    time: '23:30',
    duration: 45,
  });
  expect(formatSlotTime(schedule)).toBe('14 lip · 23:30–15 lip, 00:15');
  expect(planTerms({ ...schedule, starts: '2026-07-14T06:00:00Z' } as unknown as LogisticsPlan)).toMatchObject({
    start: '2026-07-14T08:00',
    end: '2026-07-15T00:15',
  });
  expect(todayIsoDate()).toBe('2026-07-14');
});

// The last two rows differ in `access` as well as in status: without the right to manage, only a
// family has anything to choose.
test.each([
  [{}, 'pending', ['accept', 'waitlist', 'decline']],
  [{}, 'waitlisted', ['accept', 'decline']],
  [{}, 'accepted', []],
  [{ status: 'scheduled' }, 'pending', []],
  [{ can_manage: false }, 'pending', []],
  [{ can_manage: false, access: 'family' }, 'waitlisted', ['withdraw']],
])('in %o a %s entry offers %j', (values, status, decisions) => {
  expect(registrationDecisions(tournament(values), { status } as RegistrationEntry)).toEqual(decisions);
});

test('a decision goes out under the version of what it is about, not of the tournament', async () => {
  // Versions 9 and 2 differ on purpose, so that sending the tournament's version would fail the
  // test.
  const open = tournament({ id: 'cup', version: 9 });
  const entry = { id: 'ola', version: 2 };
  expect(await decideRegistration(open, entry as RegistrationEntry, 'accept')).toHaveProperty('expected_version', 2);
  expect(await decideSeat(open, 'bus', entry as SeatRequest, 'confirmed')).toHaveProperty('expected_version', 2);
});

test('a cancelled tournament opens only the slots that are set', () => {
  const cancelled = tournament({ status: 'cancelled' });
  // The slot's fields are empty because `mayOpenSlot` asks only whether a schedule is there. The
  // third match has one too, but is completed.
  const set = match({ schedule: { starts: '', ends: '', room: '', room_id: '' } });
  expect([set, match({}), match({ ...set, status: 'completed' })].map((one) => mayOpenSlot(cancelled, one))).toEqual([
    true,
    false,
    false,
  ]);
});

// Closing a plan stops new requests but not the manager's decisions; cancelling it stops both and
// still lets the family withdraw.
test.each([
  ['open', 'confirmed', 'ahead', 'withdraw', ['waitlisted', 'declined']],
  ['open', 'declined', 'ahead', 'request', ['confirmed', 'waitlisted']],
  ['open', 'withdrawn', 'ahead', 'request', []],
  ['closed', 'declined', 'ahead', undefined, ['confirmed', 'waitlisted']],
  ['cancelled', 'pending', 'ahead', 'withdraw', []],
  ['open', 'confirmed', 'started', undefined, []],
])('a plan that is %s with a %s seat, %s', (state, seat, when, wish, decisions) => {
  const starts = '2026-07-14T06:00:00Z';
  const plan = { state, starts, can_request: state === 'open' && when === 'ahead' } as LogisticsPlan;
  // `Number(true)` is 1, so "ahead" is one millisecond before the start and "started" is the start
  // itself, the two sides of the strict comparison.
  const now = Date.parse(starts) - Number(when === 'ahead');
  expect(seatWish(plan, { state: seat } as SeatRequest, now)).toBe(wish);
  expect(seatDecisions(plan, { state: seat } as SeatRequest, now)).toEqual(decisions);
});
