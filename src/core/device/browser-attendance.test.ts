/*
 * Runs saveInBrowser against an in-memory server put in place of fetch, to pin down what happens
 * when a save arrives but its answer is lost. The helper lose stages that loss; the next save,
 * which carries no versions, then meets the marks of the first and gets a 409. The tests check
 * that the sender's own marks give way to the new list, while a mark changed by another hand stops
 * it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { AttendanceMark, AttendanceWrite } from '../records';
import { bumpSessionGeneration } from '../session/state';
import { saveInBrowser } from './browser-attendance';

/** A server that saves a list whole or not at all. It can be `silent`: it saves, and the answer is lost. */
const server = { marks: [] as AttendanceMark[], silent: false };

function answer(path: string, body: string | undefined): Response {
  if (!body) return Response.json({ attendance: server.marks });
  const { occurrence_id, items }: AttendanceWrite = JSON.parse(body);
  const markOf = (id: string) => server.marks.find((mark) => mark.participant_id === id);
  // A missing mark and a missing version both count as 0, so a first save passes; once a mark
  // stands at 1, an item without a version conflicts.
  if (items.some(({ participant_id, version = 0 }) => (markOf(participant_id)?.version ?? 0) !== version)) {
    return Response.json({ code: 'VERSION_CONFLICT', message: 'Ktoś zmienił tę listę.' }, { status: 409 });
  }
  const saved = items.map((item) => ({ ...item, occurrence_id, version: (item.version ?? 0) + 1 }));
  server.marks = [
    ...server.marks.filter((mark) => !saved.some((one) => one.participant_id === mark.participant_id)),
    ...saved,
  ];
  // The marks are stored by now, so the 502 loses only the answer.
  return server.silent ? new Response('', { status: 502 }) : Response.json({ message: path });
}

beforeEach(() => {
  Object.assign(server, { marks: [], silent: false });
  vi.stubGlobal('window', new EventTarget());
  // Whoever comes next remembers nothing.
  bumpSessionGeneration();
  vi.stubGlobal('fetch', async (path: string, { body }: RequestInit) => answer(path, body as string | undefined));
});

const save = (marks: Record<string, 'present' | 'late'>) =>
  saveInBrowser({
    occurrence_id: 'class',
    items: Object.entries(marks).map(([participant_id, status]) => ({ participant_id, status, note: '' })),
  });

async function lose(marks: Parameters<typeof save>[0]) {
  server.silent = true;
  await expect(save(marks)).rejects.toThrow();
  server.silent = false;
}

const statuses = () => Object.fromEntries(server.marks.map(({ participant_id, status }) => [participant_id, status]));

test.each([
  ['the same list', { jan: 'present', ola: 'present' }],
  ['a corrected one', { jan: 'present', ola: 'late', ewa: 'present' }],
] as const)("one's own marks without an answer do not refuse %s", async (_, marks) => {
  await lose({ jan: 'present', ola: 'present' });
  await save(marks);
  expect(statuses()).toEqual(marks);
});

test("somebody else's mark is never overwritten", async () => {
  await lose({ jan: 'present', ola: 'present' });
  // The lost save left ola at version 1, so 2 stands for a later change by another hand.
  server.marks = server.marks.map((mark) =>
    mark.participant_id === 'ola' ? { ...mark, status: 'late', version: 2 } : mark,
  );
  // The server refuses a list whole, so jan's own correction to late does not land either.
  await expect(save({ jan: 'late', ola: 'present' })).rejects.toThrow('Ktoś');
  expect(statuses()).toEqual({ jan: 'present', ola: 'late' });
});
