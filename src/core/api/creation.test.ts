/*
 * Plays lost answers, refusals and a change of session against `apiCreation`, with `apiChange` for
 * the corrections, on a small server in memory behind a stubbed `fetch`. The tests steer it by the
 * flags in `server` and judge the outcome by its `goals`. `save` sends what one form would, and
 * `lose` does so while the answer to the creation goes missing. What was sent stays remembered
 * within a test, so the order of the saves matters; the new session before each test starts with
 * an empty memory.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { bumpSessionGeneration } from '../session/state';
import { apiChange, apiCreation } from './index';

interface Goal {
  id: string;
  version: number;
  participant_id: string;
  name: string;
  note: string;
}

/** A server that makes one record for each key, and refuses a key that comes with another content. */
const server = {
  goals: [] as Goal[],
  made: new Map<string, { content: string; goal: Goal }>(),
  lose: 0,
  loseChange: false,
  refuse: '',
  isDown: false,
  isOffline: false,
};
/**
 * A status of 500 or more counts as a lost answer: the write may have been carried out all the
 * same.
 */
const lost = () => new Response('', { status: 502 });
const refusal = (status: number, code: string) => Response.json({ code, message: code }, { status });

beforeEach(() => {
  Object.assign(server, { goals: [], made: new Map(), lose: 0, refuse: '', isDown: false });
  vi.stubGlobal('window', new EventTarget());
  bumpSessionGeneration();
  vi.stubGlobal('fetch', async (path: string, { body, method }: RequestInit) => {
    if (server.isOffline) throw new TypeError('Failed to fetch');
    if (server.isDown) return lost();
    if (method === 'GET') return refusal(401, '');
    const { request_key, version, ...sent } = JSON.parse(String(body));
    if (sent.name === server.refuse) return refusal(422, 'VALIDATION');
    const goal = method === 'PATCH' ? server.goals.find(({ id }) => path.endsWith(id)) : undefined;
    if (goal) {
      // The version is compared before anything is written. With `loseChange` the goal is changed
      // first and only the answer goes missing, so a repeat over the old version meets a conflict.
      if (goal.version !== version) return refusal(409, 'VERSION_CONFLICT');
      Object.assign(goal, sent, { version: version + 1 });
      return server.loseChange ? lost() : Response.json(goal);
    }
    const content = JSON.stringify(sent);
    const earlier = server.made.get(request_key);
    if (earlier && earlier.content !== content) return refusal(409, 'IDEMPOTENCY_MISMATCH');
    if (!earlier) server.goals.push({ ...sent, id: `g${server.goals.length}`, version: 1 });
    const made = earlier?.goal ?? (server.goals.at(-1) as Goal);
    // `content` stays as first sent, while `goal` is the very object that a PATCH changes. So once
    // A has become B, a repeat of A under its key is still answered with the id, and makes nothing
    // new.
    server.made.set(request_key, { content, goal: made });
    return server.lose-- > 0 ? lost() : Response.json({ id: made.id });
  });
});

/** What one form sends. */
const save = (name: string, participant_id = 'ala') => {
  // One key for all saves: together with the participant it tells `apiCreation` that two bodies
  // mean the same record.
  const body = { name, participant_id, note: '', request_key: 'form' };
  return apiCreation('/goals', body, {
    lasting: ['participant_id'],
    contentOf: ({ name, note }) => ({ name, note }),
    load: async ({ id }: { id: string }) => ({ ...server.goals.find((goal) => goal.id === id) }) as Goal,
    change: ({ id, version }) => apiChange(`/goals/${id}`, { name, version }, async () => {}, { method: 'PATCH' }),
  });
};
const names = () => server.goals.map(({ name, participant_id }) => `${participant_id}: ${name}`);
const lose = async (...sent: [name: string, child?: string]) => {
  server.lose = 1;
  await expect(save(...sent)).rejects.toThrow('Nie wiadomo, czy się udało');
  server.lose = 0;
};

test('a record that its answer does not name is found by what was sent first', async () => {
  // A goal that was there before. `isMine` must pass it over, as its name is neither what was lost
  // nor what is sent now.
  server.goals.push({ id: 'other', version: 1, participant_id: 'ala', name: 'C', note: '' });
  const create = (name: string) => {
    const body = { name, note: '', request_key: 'form' };
    return apiCreation('/goals', body, {
      lasting: [],
      contentOf: ({ name, note }) => ({ name, note }),
      load: async (_, isMine) => server.goals.find(isMine),
      change: ({ id, version }) => apiChange(`/goals/${id}`, { name, version }, async () => {}, { method: 'PATCH' }),
    });
  };
  server.lose = 1;
  await expect(create('A')).rejects.toThrow();
  await create('B');
  expect(server.goals.map(({ name }) => name)).toEqual(['C', 'B']);
});

test('a correction follows as a change, however often the answer is lost', async () => {
  await lose('A');
  // Only A goes out here, as the first content under the key. Its answer is lost again, so B is
  // neither sent nor remembered yet.
  await lose('B');
  server.loseChange = true;
  // Now A is answered and B follows as a change from version 1 to 2, whose answer is lost.
  await expect(save('B')).rejects.toThrow();
  server.loseChange = false;
  await save('B');
  // Version 2 shows that B was written once: the repeat found it in the stored goal and sent no
  // second change.
  expect(server.goals).toMatchObject([{ name: 'B', version: 2 }]);
  await save('C');
  await save('A');
  expect(names()).toEqual(['ala: A']);
});

test('a press without a network forgets no earlier one', async () => {
  // If the failed press below made the memory forget A, the next save would send B as a creation
  // instead of changing A.
  await lose('A');
  vi.stubGlobal('navigator', { onLine: false });
  server.isOffline = true;
  await expect(save('B')).rejects.toThrow('Brak połączenia');
  vi.stubGlobal('navigator', { onLine: true });
  // `beforeEach` leaves this flag alone, so it is put back here for the next save and for later
  // tests.
  server.isOffline = false;
  await save('B');
  expect(names()).toEqual(['ala: B']);
});

test("nothing is written over a colleague's change", async () => {
  await lose('A');
  Object.assign(server.goals[0]!, { note: 'Cudza', version: 2 });
  // The second press must fare like the first: B is remembered only after the stored goal is found
  // to be one's own, so a refused B never counts as an earlier try.
  for (let press = 0; press < 2; press++) {
    await expect(save('B')).rejects.toThrow(/^Pierwsza próba się powiodła, a tej poprawki nie zapisano\. Sprawdź/);
  }
  expect(server.goals).toMatchObject([{ name: 'A', note: 'Cudza' }]);
});

test('a first content that never arrived and is refused holds up no correction for good', async () => {
  server.isDown = true;
  await expect(save('A')).rejects.toThrow();
  Object.assign(server, { isDown: false, refuse: 'A' });
  // A 422 is not worth repeating, so A leaves the memory and B is tried on its own. This press
  // still fails, but the next must get through.
  await expect(save('B')).rejects.toThrow('Sprawdź to teraz');
  await save('B');
  expect(names()).toEqual(['ala: B']);
});

test('no correction goes out in the name of whoever signs in during the repeat', async () => {
  server.isDown = true;
  await expect(save('A')).rejects.toThrow();
  Object.assign(server, { isDown: false, refuse: 'A' });
  // Keeps the stub from `beforeEach`, so that the new one can start another session first and then
  // answer as usual.
  const answer = fetch;
  vi.stubGlobal('fetch', (path: string, request: RequestInit) => {
    bumpSessionGeneration();
    return answer(path, request);
  });
  await expect(save('B')).rejects.toThrow('Brak połączenia');
  expect(names()).toEqual([]);
});

test('for another child it is another record', async () => {
  await lose('A');
  // With the participant in `lasting`, Olek's goal is no correction of Ala's. The first press
  // stops because the earlier outcome is unknown; the second makes a goal of its own.
  await expect(save('A', 'olek')).rejects.toThrow('Nie wiadomo, czy poprzednia próba się udała');
  await save('A', 'olek');
  expect(names()).toEqual(['ala: A', 'olek: A']);
});
