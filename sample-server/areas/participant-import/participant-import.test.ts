/*
 * Runs the participant import through its HTTP paths against a small club, from preview through
 * commit to rollback, and checks the limit on rows. The first test is one sequence: each step
 * relies on what the steps before it left in the world.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';

afterEach(() => void vi.useRealTimers());

/**
 * The sample covers a column order of its own, a quoted cell with a semicolon, doubled quotes and
 * a line break, a blank line, a day that does not exist, and a repeated person in other letter
 * case.
 */
const csv = [
  'birth_date;name;notes',
  '2017-05-12;Jan Lis;"Orzechy; ""ostrożnie""\nz mlekiem"',
  '',
  '2017-02-30;Ewa Lis;',
  '2017-05-12;jan lis;',
  '',
].join('\r\n');

test('only the examined text is imported, nobody twice, and it is undone once', async () => {
  const { world, owner, reception } = await smallClub();
  expect((await reception('/import/preview', { csv })).status).toBe(403);
  const { hash, count, errors } = (await owner('/import/preview', { csv })).answer;
  // The blank third line is left out of the count but keeps its number, so the row with 30
  // February is reported as 4.
  expect([count, errors.map(({ row }: { row: number }) => row)]).toEqual([3, [4]]);

  const commit = async (values = {}) =>
    (await owner('/import/commit', { csv, hash, skip_errors: true, ...values })).answer;
  // A single added space changes the hash.
  expect((await commit({ csv: `${csv} ` })).code).toBe('PREVIEW_STALE');
  expect((await commit({ skip_errors: false })).code).toBe('VALIDATION');
  const { id, created } = await commit();
  // The same text may be committed again, but by then everybody in it is known, so nobody is
  // created.
  expect([created, (await commit()).created]).toEqual([1, 0]);
  const jan = world.data.participants.at(-1)!;
  expect(jan).toMatchObject({ name: 'Jan Lis', notes: 'Orzechy; "ostrożnie"\nz mlekiem' });

  const undo = async () => (await owner(`/import/${id}/rollback`, {})).answer.code;
  // An enrollment made after the import blocks the rollback; it is taken out again below so that
  // the undo can succeed.
  world.data.enrollments.push({ id: 'new', version: 1, participant_id: jan.id, group_id: 'chess', status: 'active' });
  expect(await undo()).toBe('IMPORT_IN_USE');
  world.data.enrollments.pop();
  expect([await undo(), await undo()]).toEqual([undefined, 'IMPORT_ROLLED_BACK']);
  expect(world.data.participants).toHaveLength(5);
});

// The limit counts rows, not people: all these rows name the same person, and 1001 of them are
// still refused.
test.each([
  [1000, 200],
  [1001, 422],
])('%i rows are answered with %i', async (rows, status) => {
  const { owner } = await smallClub();
  const csv = `name;birth_date${'\nJan Lis;2017-05-12'.repeat(rows)}`;
  expect((await owner('/import/preview', { csv })).status).toBe(status);
});
