/*
 * Checks the holiday calendar and the closure routes through requests made as different roles of a
 * small club. The calendar is compared with known dates. The route tests cover adding holidays
 * twice, the limits of a person bound to one branch, and the field named when a value is refused.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';
import { easter, publicHolidays } from './holidays';
import { closuresOf } from './state';

// Returns to the real clock, so that a time faked in one test does not reach the next.
afterEach(() => void vi.useRealTimers());

test('Easter falls where the calendar has it', () => {
  // In 1954 and 1981 the correction of the full moon decides the date: without it, Easter would
  // come out a week later, on 25 and 26 April.
  const known = {
    1954: '04-18',
    1981: '04-19',
    2000: '04-23',
    2008: '03-23',
    2011: '04-24',
    2024: '03-31',
    2025: '04-20',
    2026: '04-05',
    2038: '04-25',
  };
  for (const [year, day] of Object.entries(known)) expect(easter(Number(year))).toBe(`${year}-${day}`);
});

test('the public holidays of a year are added once', async () => {
  const { world, owner } = await smallClub();
  const holidays = async () => (await owner('/closures/holidays?year=2026')).answer.items;
  expect((await holidays()).map(({ day }: { day: string }) => day.slice(5))).toEqual(
    '01-01 01-06 04-05 04-06 05-01 05-03 05-24 06-04 08-15 11-01 11-11 12-24 12-25 12-26'.split(' '),
  );
  // One fewer than in 2026, as 24 December counts only from 2025.
  expect(publicHolidays(2024)).toHaveLength(13);

  // 1 July is no public holiday, so only two of the three days are added. The second call finds
  // both present and adds none.
  const add = async () =>
    (await owner('/closures/holidays', { year: 2026, days: ['2026-06-04', '2026-12-25', '2026-07-01'] })).answer.added;
  expect(await add()).toBe(2);
  expect(await add()).toBe(0);
  expect(closuresOf(world).map(({ name }) => name)).toEqual(['Boże Ciało', 'Boże Narodzenie']);
  expect((await holidays()).filter(({ exists }: { exists: boolean }) => exists)).toHaveLength(2);
});

test('who looks after one branch changes its days off and no others', async () => {
  const { world, owner, reception, instructor } = await smallClub();
  // Limits the receptionist to the branch pool, while the owner stays unlimited.
  const policy = { deny_read: [], deny_write: [], branch_ids: ['pool'], group_ids: [], version: 1 };
  Object.assign(world.accounts.find(({ role }) => role === 'reception')!, {
    policies: { [world.organization.id]: policy },
  });
  const fields = { name: 'Ferie', kind: 'break', start_day: '2026-03-16', end_day: '2026-03-20', note: '' };
  const whole = (await owner('/closures', { ...fields, branch_id: null })).answer;
  const own = (await reception('/closures', { ...fields, branch_id: 'pool' })).answer;

  // Starts on the last day of both entries, which shows that a single shared day is enough to be
  // listed.
  const range = '/closures?from=2026-03-20&to=2026-03-31';
  const { answer } = await reception(range);
  expect(answer.can_organization).toBe(false);
  // Both entries start on the same day, so they keep the order in which they were added: the
  // owner's first, then the receptionist's.
  expect(answer.items.map(({ can_edit }: { can_edit: boolean }) => can_edit)).toEqual([false, true]);
  expect((await reception('/closures', { ...fields, branch_id: null })).status).toBe(403);
  expect((await reception(`/closures/${whole.id}`, { ...fields, version: 1 }, 'PATCH')).status).toBe(403);
  // The receptionist may edit this entry as it stands, so the refusal comes from the branch it
  // would move to.
  const toWhole = { ...fields, branch_id: null, version: 1 };
  expect((await reception(`/closures/${own.id}`, toWhole, 'PATCH')).status).toBe(403);
  expect((await instructor('/closures', { ...fields, branch_id: 'pool' })).status).toBe(403);

  // The same request is sent twice. The first raises the version to 2, so the second, still with
  // version 1, is out of date.
  const archive = { version: 1, archived: true };
  expect((await reception(`/closures/${own.id}/archive`, archive)).answer.version).toBe(2);
  expect((await reception(`/closures/${own.id}/archive`, archive)).answer.code).toBe('VERSION_CONFLICT');
  expect((await reception(range)).answer.items).toMatchObject([{ id: whole.id }]);
  expect((await reception(`${range}&archived=1`)).answer.items).toMatchObject([{ id: own.id }]);
});

// Each row spoils one field of a valid entry: an end before the start, a period that is too long,
// a day that does not exist, and a name with one letter once trimmed.
test.each([
  [{ end_day: '2026-03-15' }, 'end_day'],
  [{ end_day: '2026-07-15' }, 'end_day'],
  [{ start_day: '2026-02-30' }, 'start_day'],
  [{ name: ' a ' }, 'name'],
])('%j is refused at the field %s', async (wrong, field) => {
  const { owner } = await smallClub();
  const day = { name: 'Ferie', kind: 'break', start_day: '2026-03-16', end_day: '2026-07-14', branch_id: null };
  // The unchanged entry must pass first, so that each refusal can come only from the spoiled
  // field.
  expect((await owner('/closures', day)).status).toBe(200);
  expect((await owner('/closures', { ...day, ...wrong })).answer.fields).toMatchObject([{ field }]);
});
