/*
 * Tests the editor's logic without drawing it: wall time, fitting the audience, the checks before
 * saving, the guests left out, and the requests that saving sends. Most cases vary one sound draft
 * by a few fields, so a case fails only for what it changes. The function that sends changes is
 * replaced by a mock, which is reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { BootstrapData } from '../../../../core/records';
import { fitAudience, guestsLeftOut } from './audience';
import { draftFault } from './checks';
import { type AnnouncementDraft, newAnnouncementDraft } from './draft';
import { saveAnnouncement } from './save';
import { fromWarsawWallTime, toWarsawWallTime } from './wall-time';

/**
 * vi.mock is lifted above the imports, so the mock it uses must be created by vi.hoisted to exist
 * by then.
 */
const { apiChange } = vi.hoisted(() => ({ apiChange: vi.fn() }));
// The rest of the module stays real; only apiChange is replaced.
vi.mock('../../../../core/api', async (original) => ({ ...(await original()), apiChange }));
// The void matters: mockReset returns the mock, and Vitest would call a function returned from
// beforeEach as a cleanup.
beforeEach(() => void apiChange.mockReset());

const blank = newAnnouncementDraft();
/**
 * Passes the checks as it stands. The spaces around the title let the saving test show that
 * "Pokaz" is sent trimmed.
 */
const sound = { ...blank, title: ' Pokaz ', body: 'W sobotę', audience: { ...blank.audience, group_ids: ['g'] } };
/** 12:00 in Warsaw. */
const now = Date.parse('2026-03-10T11:00Z');

// Warsaw is one hour ahead of UTC in winter and two in summer. On 25 October 02:30 comes twice,
// and the later one, in winter time, is expected. Days, months and hours that do not exist give
// null, and so does a time with seconds.
test.each([
  ['2026-01-15T00:00', '2026-01-14T23:00:00.000Z'],
  ['2026-07-15T18:30', '2026-07-15T16:30:00.000Z'],
  ['2026-10-25T02:30', '2026-10-25T01:30:00.000Z'],
  ['2026-02-30T10:00', null],
  ['2026-13-01T10:00', null],
  ['2026-03-10T24:00', null],
  ['2026-03-10T10:00:00', null],
])('the wall time %s is %s', (wall, instant) => {
  expect(fromWarsawWallTime(wall)).toBe(instant);
  expect(toWarsawWallTime(instant)).toBe(instant ? wall : '');
});

test('an audience is fitted to what the writer is offered', () => {
  const wished = newAnnouncementDraft(['staff']).audience;
  // Neither the scope "groups" nor the role "staff" is offered here, so the scope falls to the one
  // on offer and the roles to parents.
  expect(fitAudience(wished, { scopes: ['organization'], roles: ['instructors', 'parents'] })).toMatchObject({
    scope: 'organization',
    roles: ['parents'],
  });
  // Options without scopes stand for groups alone, so "branch" gives way while the offered role
  // stays.
  expect(fitAudience({ ...wished, scope: 'branch' }, { roles: ['staff'] })).toMatchObject({
    scope: 'groups',
    roles: ['staff'],
  });
});

/**
 * One minute before the fixed now: too late for a new plan, but accepted for a scheduled
 * announcement whose time was left alone.
 */
const opened = '2026-03-10T11:59';
const otherGroup = { kind: 'time' as const, items: [{ occurrence_id: 'o', group_id: 'other', name: 'Judo' }] };
// The first fault wins, so a short title is named even though the body is empty too. The limit is
// strict: at 12:00 a plan for 12:01 is refused and 12:02 passes. An expiry equal to the
// publication is refused as well, but in the mode "draft" the planned time does not count. 31
// April is no date, so it fails as an expiry.
test.each<[Partial<AnnouncementDraft>, RegExp]>([
  [{ title: ' ab ', body: '' }, /^Wpisz tytuł/],
  [{ body: ' \n' }, /^Wpisz treść/],
  [{ audience: blank.audience }, /^Wybierz odbiorców/],
  [{ audience: blank.audience, status: 'published' }, /^$/],
  [{ kind: 'schedule_change', change: otherGroup }, /^Odbiorcy muszą/],
  [{ mode: 'schedule', schedule: '2026-03-10T12:01' }, /^Podaj przyszłą/],
  [{ mode: 'schedule', schedule: '2026-03-10T12:02' }, /^$/],
  [{ mode: 'schedule', schedule: opened, status: 'scheduled' }, /^$/],
  [{ mode: 'schedule', schedule: opened, status: 'failed' }, /^Podaj przyszłą/],
  [{ mode: 'schedule', schedule: '2026-03-10T11:58', status: 'scheduled' }, /^Podaj przyszłą/],
  [{ mode: 'schedule', schedule: '2026-03-11T08:00', expires: '2026-03-11T08:00' }, /^Data wygaśnięcia/],
  [{ mode: 'draft', schedule: '2026-03-12T08:00', expires: '2026-03-11T08:00' }, /^$/],
  [{ expires: '2026-04-31T08:00' }, /^Data wygaśnięcia/],
  [{ map_url: 'http://mapa.test' }, /^Link do mapy/],
  [{ map_url: 'https://mapa.test/a b' }, /^Link do mapy/],
])('the checks of %j', (values, fault) => {
  expect(draftFault({ ...sound, ...values }, null, opened, now)).toMatch(fault);
});

test('only a count of nobody for this very audience keeps a draft back', () => {
  const nobody = { numbers: { total: 0 }, loading: false, error: '' };
  expect(draftFault(sound, nobody)).toMatch(/żadnej osoby/);
  expect(draftFault(sound, { ...nobody, loading: true })).toBe('');
  expect(draftFault(sound, { loading: false, error: 'Brak sieci' })).toBe('');
});

test('the guests of the chosen groups or branches are left out, of a change only those to come', () => {
  // Jan's class ended a minute ago and Ala's lies far ahead, which separates the two kinds of
  // announcement below. The chess group has no room and so belongs to no branch.
  const data = {
    participants: ['Ala', 'Jan'].map((name) => ({ id: name, name })),
    rooms: [{ id: 'hall', branch_id: 'north' }],
    groups: [{ id: 'judo', room_id: 'hall' }, { id: 'chess' }],
    occurrences: [
      { id: 'next', group_id: 'judo', end: '2999-01-01' },
      { id: 'last', group_id: 'judo', end: new Date(Date.now() - 60_000).toISOString() },
    ],
    attendance: [
      { occurrence_id: 'next', participant_id: 'Ala', status: 'makeup' },
      { occurrence_id: 'last', participant_id: 'Jan', status: 'makeup' },
    ],
  } as BootstrapData;
  const leftOut = (values: object, kind = blank.kind) =>
    guestsLeftOut({ ...blank, kind, audience: { ...blank.audience, ...values } }, data);
  expect(leftOut({ group_ids: ['judo'] })).toEqual(['Ala', 'Jan']);
  expect(leftOut({ group_ids: ['judo'] }, 'schedule_change')).toEqual(['Ala']);
  expect(leftOut({ group_ids: ['chess'] })).toEqual([]);
  // The scope decides which ids count: chess is still chosen, but the branch leads through its
  // hall to judo.
  expect(leftOut({ scope: 'branch', branch_ids: ['north'], group_ids: ['chess'] })).toEqual(['Ala', 'Jan']);
  expect(leftOut({ scope: 'organization' })).toEqual([]);
  expect(leftOut({ group_ids: ['judo'], roles: ['instructors'] })).toEqual([]);
});

const planned = { mode: 'schedule', schedule: '2026-03-11T08:00' } as const;
const schedule_at = '2026-03-11T07:00:00.000Z';
// The columns are the draft's changes, the status the server answers with, the fields expected in
// the saved body, and the bodies of the publish calls. Publishing follows only when the answer is
// still a draft and the writer wants more than a draft. It carries version 8 from the answer, not
// the 7 that was sent.
test.each<[string, Partial<AnnouncementDraft>, string, object, object[]]>([
  ['a draft, published now', { status: 'draft' }, 'draft', { schedule_at: null }, [{ version: 8 }]],
  ['a draft, planned', { status: 'draft', ...planned }, 'draft', { schedule_at }, [{ version: 8, schedule_at }]],
  ['a draft that an earlier try has published', { status: 'draft' }, 'published', { schedule_at: null }, []],
  ['a planned one, planned anew', { status: 'scheduled', ...planned }, 'scheduled', { schedule_at }, []],
  [
    'a planned one, kept as a draft',
    { status: 'scheduled', ...planned, mode: 'draft' },
    'draft',
    { schedule_at: null },
    [],
  ],
])('saving %s', async (_, values, status, amended, publications) => {
  apiChange.mockResolvedValue({ announcement: { version: 8, status } });
  await saveAnnouncement({ ...sound, id: 'a', version: 7, ...values }, () => {});
  // Only the path and body of each call are compared; further arguments are left aside.
  expect(apiChange.mock.calls.map(([path, body]) => [path, body])).toEqual([
    ['/announcements/a', expect.objectContaining({ version: 7, title: 'Pokaz', audience: sound.audience, ...amended })],
    ...publications.map((body) => ['/announcements/a/publish', body]),
  ]);
});
