/*
 * Checks the log from both ends: entries written directly with audit are read back through pages,
 * filters and the CSV file, and real requests are sent to see which entries they leave. Expected
 * lists follow the order of the log, newest first, unless a test reverses it. The last test also
 * covers the separate log of the platform's operators.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { joinPaths } from '../../area';
import { accountOf } from '../../seed/accounts';
import { atWarsaw, smallClub } from '../../small-club';
import { signIn } from '../../testing';
import { areas } from '..';
import { actions } from './actions';
import { audit } from './state';

// One test moves the clock to another day, which must not carry over to the next.
afterEach(() => vi.useRealTimers());

test('the cursor goes on where it stopped, whatever has been written since', async () => {
  const { world, owner, reception } = await smallClub();
  // Two more than a page of 50: the first page runs from pass-52 down to pass-3, and its cursor
  // leaves pass-2 and pass-1.
  for (let number = 1; number <= 52; number++) audit(world, null, 'pass.issued', `pass-${number}`);
  const { answer: first } = await owner('/audit-log');
  // Written between the two pages. A cursor that counted rows would now show pass-3 again; one
  // that names an entry does not, and just the total rises to 53.
  audit(world, null, 'pass.issued', 'late');
  expect((await owner(`/audit-log?before=${first.next}`)).answer).toMatchObject({
    items: [{ resource_id: 'pass-2' }, { resource_id: 'pass-1' }],
    next: null,
    total: 53,
  });
  expect((await reception('/audit-log')).status).toBe(403);
});

test('filters count in Warsaw days, and the file holds no formula', async () => {
  const { world, owner } = await smallClub();
  audit(world, null, 'pass.issued');
  // Half past midnight in Warsaw is 23:30 UTC on 10 March, so a filter that counted in UTC days
  // would miss this entry.
  atWarsaw('2026-03-11', '00:30');
  audit(world, { id: 'ewa', name: '=Ewa' }, 'store.order_created');
  // Each filter alone has to single out the second entry. The search in capitals shows that case
  // does not matter.
  for (const filter of ['from=2026-03-11&to=2026-03-11', 'module=store', 'actor=ewa', 'q=EWA']) {
    expect((await owner(`/audit-log?${filter}`)).answer.items, filter).toMatchObject([{ actor: '=Ewa' }]);
  }
  const { answer: csv } = await owner('/audit-log?module=store&format=csv&limit=500');
  // A spreadsheet would run a cell that begins with an equals sign, so the name gets an apostrophe
  // in front. The slice has dropped the heading row.
  expect(csv.trim().split('\r\n').slice(1)).toEqual([
    `"2026-03-10T23:30:00.000Z";"store.order_created";"'=Ewa";"";"{}"`,
  ]);
});

test('whatever is done leaves one entry, with who did it and to what, and a refusal or a repeat leaves none', async () => {
  const { world, owner, reception, instructor, addClass } = await smallClub();
  addClass('monday', '2026-03-09', '17:00');
  const marks = { occurrence_id: 'monday', items: [{ participant_id: 'ala', status: 'present' }] };
  const room = { name: 'Sala nowa', branch_id: 'pool', capacity: 20, hourly_cost: 0 };
  // The awaits run one after another, which fixes the order of the entries. The second list sends
  // no version for a mark that now has version 1, hence 409, and a room with capacity 0 gives 422.
  const answers = [
    await instructor('/attendance', marks),
    await instructor('/attendance', marks),
    await reception('/enrollments', { participant_id: 'ewa', group_id: 'chess' }),
    await reception('/enrollments/ewa-dance/cancel', { reason: 'Przeprowadzka' }),
    await reception('/resources/rooms', room),
    await reception('/resources/rooms', { ...room, capacity: 0 }),
  ];
  expect(answers.map(({ status }) => status)).toEqual([200, 409, 200, 200, 200, 422]);
  const progress = { level: 20, approved: false, category: 'Taniec', milestones: [] };
  const goal = { participant_id: 'ala', name: 'Szpagat', description: '', ...progress, request_key: 'goal' };
  // The same request_key makes the second call a repeat: it answers with the first goal's id and
  // must not add another entry.
  const [first, repeated] = [await owner('/progress', goal), await owner('/progress', goal)];
  expect(repeated.answer.id).toBe(first.answer.id);

  // Reversed to run from the oldest, so the expected entries stand in the order of the requests.
  const log = (await owner('/audit-log')).answer.items.reverse();
  const [leader, desk, head] = ['instructor', 'reception', 'owner'].map((name) => accountOf(world, name).name);
  expect(log).toMatchObject([
    { actor: leader, action: 'attendance.recorded', resource_id: 'monday', detail: { class: 'monday', marks: 1 } },
    { actor: desk, action: 'participant.enrolled', resource_id: 'ewa', detail: { group_id: 'chess' } },
    { actor: desk, action: 'participant.enrollment_cancelled', resource_id: 'ewa-dance' },
    { actor: desk, action: 'resource.created', resource_id: answers[4]?.answer.id, detail: { kind: 'rooms' } },
    { actor: head, action: 'participant.profile_updated', resource_id: first.answer.id },
  ]);
  // Eight requests, less two refusals and one repeat.
  expect(log).toHaveLength(5);
});

test('every path that has a name in the log exists', () => {
  // The keys of actions are a method and a path, as in the routes here, so a path that is renamed
  // without its key shows up in the list below.
  const paths = joinPaths(areas).routes.map(({ method, path }) => `${method} ${path}`);
  expect(Object.keys(actions).filter((path) => !paths.includes(path))).toEqual([]);
});

test('an invitation that links a guardian, and an excerpt that an operator opens, stand in the log', async () => {
  const { world, owner } = await smallClub();
  const invitation = { email: 'tata@przyklad.test', role: 'parent', participant_id: 'ala' };
  const { url } = (await owner('/members/invite', invitation)).answer;
  const consents = { terms: true, privacy: true, age_adult: true };
  // The token exists only inside the invitation's address, so it is cut out of there.
  const joining = { token: url.split('token=')[1], name: 'Tata Ali', password: 'dlugie-haslo-taty', ...consents };
  // The owner's client sends this, but the entry must name the guardian who joins.
  expect((await owner('/public/invite/accept', joining)).status).toBe(200);
  expect((await owner('/audit-log?module=guardian')).answer.items).toMatchObject([
    { action: 'guardian.added', actor: 'Tata Ali', resource_id: 'ala' },
  ]);
  expect(world.accounts.at(-1)?.participant_ids).toEqual(['ala']);

  const operator = await signIn('platform');
  const { items } = (await operator('/platform-center/safety-reports?view=active&offset=0')).answer;
  const newest = async () => (await operator('/platform-center/audit')).answer.items[0].action;
  // Counted before opening, because the sample log may hold such entries already. The high limit
  // keeps the first page from cutting the count short.
  const before = (await operator('/platform-center/audit?q=excerpt&limit=500')).answer.items.length;
  await operator(`/platform-center/safety-reports/${items[0].id}/context`);
  expect(await newest()).toBe('safety.excerpt_opened');
  expect((await operator('/platform-center/audit?q=excerpt&limit=500')).answer.items).toHaveLength(before + 1);
});
