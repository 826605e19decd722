/*
 * Runs `saveAttendance` against a small server in memory that takes the place of `fetch` and
 * refuses outdated versions. The tests compare two results: the marks the server ends up with, and
 * what the screens would show, through the function that the `orva-attendance` event delivers.
 * Server, window and session start anew before each test, since what the device remembers of
 * earlier saves decides the outcome.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { listen } from '../events';
import type { AttendanceMark, AttendanceWrite, BootstrapData } from '../records';
import type { SessionUser } from '../session';
import { bumpSessionGeneration } from '../session/state';
import { markOf } from './attendance-rules';
import { noteTaken, takenMarks } from './known-attendance';
import { saveAttendance, unanswered } from './save-attendance';

/** A server that saves a list whole or not at all. It can be `silent`: it saves, and the answer is lost; or `deaf`. */
const server = { marks: [] as AttendanceMark[], silent: false, deaf: false };

function answer(path: string, body: string | undefined): Response {
  // A request without a body is a read, and it is answered even while the server is silent or
  // deaf.
  if (!body) return Response.json({ attendance: server.marks });
  // Comes before any change, so a deaf server has saved nothing, whereas the silent one below
  // answers 502 after saving. The caller sees the same failure in both cases.
  if (server.deaf) return new Response('', { status: 502 });
  const { occurrence_id, items }: AttendanceWrite = JSON.parse(body);
  const markOf = (id: string) => server.marks.find((mark) => mark.participant_id === id);
  // A missing mark and a missing or null version both count as 0, so a first mark needs no
  // version. One mismatch refuses the whole list.
  if (items.some(({ participant_id, version }) => (markOf(participant_id)?.version ?? 0) !== (version ?? 0))) {
    return Response.json({ code: 'VERSION_CONFLICT', message: 'Ktoś zmienił tę listę.' }, { status: 409 });
  }
  const saved = items.map((item) => ({ ...item, occurrence_id, version: (item.version ?? 0) + 1 }));
  server.marks = [
    ...server.marks.filter((mark) => !saved.some((one) => one.participant_id === mark.participant_id)),
    ...saved,
  ];
  return server.silent ? new Response('', { status: 502 }) : Response.json({ message: path });
}

/** What the screens show over shared data that were loaded before everything here. */
let shown: (data: BootstrapData) => BootstrapData;
const statusesIn = (marks: AttendanceMark[] = []) =>
  Object.fromEntries(marks.map(({ participant_id, status }) => [participant_id, status]));

beforeEach(() => {
  Object.assign(server, { marks: [], silent: false, deaf: false });
  // A new target carries no listeners from an earlier test.
  vi.stubGlobal('window', new EventTarget());
  // Whoever comes next remembers nothing.
  bumpSessionGeneration();
  // Until the first event the shared data are shown as they are.
  shown = (data) => data;
  listen('orva-attendance', (layOver) => {
    shown = layOver;
  });
  vi.stubGlobal('fetch', async (path: string, { body }: RequestInit) => answer(path, body as string | undefined));
});

type Marks = Record<string, 'present' | 'late'>;
const save = (marks: Marks, version?: number | null) =>
  saveAttendance(
    {
      occurrence_id: 'class',
      items: Object.entries(marks).map(([participant_id, status]) => ({
        participant_id,
        status,
        note: '',
        // A server may write what is missing as null.
        version: version as number | undefined,
      })),
    },
    {} as SessionUser,
  );

/**
 * Leaves the marks on the server with a raised version while the caller has only an error. The
 * save has to fail here, or the test would not be about a lost answer.
 */
async function lose(marks: Marks) {
  server.silent = true;
  await expect(save(marks)).rejects.toThrow();
  server.silent = false;
}

const statuses = () => statusesIn(server.marks);

test.each([
  ['the same list', { jan: 'present', ola: 'present' }],
  ['a corrected one', { jan: 'present', ola: 'late', ewa: 'present' }],
] as const)("one's own marks without an answer do not refuse %s", async (_, marks) => {
  // Jan and Ola now stand at version 1, but the next save sends no version. Sent just like that,
  // it would be refused with a 409.
  await lose({ jan: 'present', ola: 'present' });
  await save(marks);
  expect(statuses()).toEqual(marks);
  expect(statusesIn(shown({}).attendance)).toEqual(marks);
});

test("somebody else's mark is never overwritten", async () => {
  await lose({ jan: 'present', ola: 'present' });
  // Version 2 and another status: Ola's mark is no longer the one that the lost list wrote.
  server.marks = server.marks.map((mark) =>
    mark.participant_id === 'ola' ? { ...mark, status: 'late', version: 2 } : mark,
  );
  await expect(save({ jan: 'late', ola: 'present' })).rejects.toThrow('Ktoś');
  // Jan's correction is held back as well, because a list is saved whole or not at all.
  expect(statuses()).toEqual({ jan: 'present', ola: 'late' });
});

test('what stands there already, or was only assumed, does not refuse a list', async () => {
  // Nor after a try that never arrived.
  server.deaf = true;
  await expect(save({ ala: 'present' })).rejects.toThrow();
  server.deaf = false;
  const item = (participant_id: string, status: 'present' | 'excused') => ({ participant_id, status, note: '' });
  const desk = ['ala', 'ola'].map((child) => markOf('class', { ...item(child, 'present'), note: 'Odbierze babcia' }));
  // The desk has marked Ala just as the failed list meant to, but with a note, and Ola differently
  // from what is assumed below.
  server.marks = desk;
  const assumed = ['ola', 'jan'].map((child) => ({ ...item(child, 'excused'), assumed: true }));
  const items = [item('ala', 'present'), ...assumed];
  await saveAttendance({ occurrence_id: 'class', items }, {} as SessionUser);
  // Both desk marks keep their notes, and Ola's assumed absence gives way to the mark that is
  // there. Only Jan, who had none, is added.
  expect(server.marks).toEqual([...desk, markOf('class', item('jan', 'excused'))]);
  // Also while the next load is slow.
  expect(shown({}).attendance).toContainEqual(expect.objectContaining({ ...desk[0], own: false }));
});

test("the desk's marks are not taken for those of a list that never arrived", async () => {
  server.deaf = true;
  await expect(save({ ala: 'present', ola: 'present', jan: 'present' })).rejects.toThrow();
  server.deaf = false;
  const desk = (participant_id: string) => markOf('class', { participant_id, status: 'present', note: '' });
  // The same statuses as in the failed list, but without Jan. A list is saved whole, so these two
  // marks cannot have come from it.
  server.marks = [desk('ala'), desk('ola')];
  await expect(save({ ala: 'late', ola: 'late', jan: 'present' })).rejects.toThrow('Ktoś');
  expect(statuses()).toEqual({ ala: 'present', ola: 'present' });
  // After the refusal no list of this class is left waiting for an answer.
  expect(unanswered().get('class')).toEqual([]);
});

test("one's own mark is known again after a list that never arrived and held one child more", async () => {
  server.deaf = true;
  await expect(save({ ala: 'present', ola: 'present' })).rejects.toThrow();
  server.deaf = false;
  // This shorter list did arrive. The server now holds Ola without Ala, which fits this list and
  // not the earlier one, so her mark can be corrected.
  await lose({ ola: 'present' });
  await save({ ola: 'late' });
  expect(statuses()).toEqual({ ola: 'late' });
});

test('a correction made on the old version while the list is being saved comes after it', async () => {
  // Both saves start with no version. If the second went out unchanged after the first, the server
  // would find version 1 against 0 and refuse it.
  await Promise.all([save({ jan: 'present' }, null), save({ jan: 'late' }, null)]);
  expect(statuses()).toEqual({ jan: 'late' });
});

test.each([
  ['is missing', [], 'present'],
  ['was never changed', [{ version: null }], 'present'],
  ['is older', [{ version: 1 }], 'present'],
  ["is this device's own", [{ version: 2 }], 'present'],
  ['is newer', [{ version: 3 }], 'absent'],
])("a saved mark is shown where the shared data's %s", async (_, records, expected) => {
  server.marks = [{ occurrence_id: 'class', participant_id: 'jan', status: 'absent', version: 1 }];
  // Raises Jan's mark from version 1 to 2. Shared data up to version 2 therefore give way to
  // `present`, even at an equal version, and only version 3 brings back `absent`.
  await save({ jan: 'present' }, 1);
  const mark = { occurrence_id: 'class', participant_id: 'jan', status: 'absent' };
  const data = { attendance: records.map((record) => ({ ...mark, ...record })) } as BootstrapData;
  expect(statusesIn(shown(data).attendance)).toEqual({ jan: expected });
});

test("the office's note stays beside a check-in that found the child marked already", () => {
  const mark = markOf('class', { participant_id: 'jan', status: 'late', note: '' });
  noteTaken(takenMarks(), [mark], false);
  expect(shown({}).attendance).toMatchObject([mark]);
  // Here the shared record has the same version as the noted mark, and its note must not be
  // covered by the empty one.
  expect(shown({ attendance: [{ ...mark, note: 'Korek' }] }).attendance).toMatchObject([{ note: 'Korek' }]);
});

test('a server that counts fewer versions refuses once', async () => {
  const mark = (version: number) => [
    { occurrence_id: 'class', participant_id: 'jan', status: 'present' as const, version },
  ];
  await save({ jan: 'present' });
  await save({ jan: 'late' }, 1);
  // The device has seen version 2, and the server now stands at 1. The save with 2 is refused, and
  // the one with 1 must then pass despite the higher number seen before.
  server.marks = mark(1);
  await expect(save({ jan: 'late' }, 2)).rejects.toThrow('Ktoś');
  await save({ jan: 'late' }, 1);
  expect(statuses()).toEqual({ jan: 'late' });
});

test('a late answer shows the next person nothing', async () => {
  let release = () => {};
  const held = new Promise<void>((done) => (release = done));
  vi.stubGlobal('fetch', async (path: string, { body }: RequestInit) => {
    await held;
    return answer(path, body as string | undefined);
  });
  const saving = save({ jan: 'present' });
  // Gives the save a turn to get as far as the held `fetch`, so that the session changes while the
  // request is under way.
  await new Promise((done) => setTimeout(done));
  bumpSessionGeneration();
  release();
  await saving;
  // The save itself succeeds and the server keeps the mark, but nothing is laid over the data of
  // the new session.
  expect(statuses()).toEqual({ jan: 'present' });
  expect(shown({})).toEqual({});
});
