/*
 * Plays series of presses through `sendKeyed` and checks which key each one leaves under, or that
 * it is held back. What it remembers outlives a single call, so the order of steps matters and
 * each case has a path of its own. The table runs through `press` with a server in memory; the
 * last test gives the answers by hand, as its requests overlap.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ApiError, offlineError } from './error';
import { sendKeyed } from './keyed';

/** "late": the network came back after the press. "dead": the device has a network, and nothing comes through it. */
type Fate = 'lost' | 'refused' | 'offline' | 'late' | 'dead' | 'fine';
/** What a form sends, which form it is, and what becomes of it. */
type Step = [content: string, fate?: Fate, form?: string];

/**
 * 'late' and 'fine' have no entry, so their send succeeds. The flag on 'offline' marks a request
 * that never left, and such a try is forgotten instead of staying in doubt.
 */
const failures: Partial<Record<Fate, ApiError>> = {
  lost: offlineError(),
  refused: new ApiError('Błąd', { status: 422 }),
  offline: offlineError(true),
  dead: offlineError(),
};

let paths = 0;
let isCutOff = false;
beforeEach(() => {
  isCutOff = false;
  vi.stubGlobal('window', new EventTarget());
  // Answers the `/me` that is asked before a press is held back. Even a 401 shows that the server
  // is there, so the doubts are cleared; a rejection leaves them standing.
  vi.stubGlobal('fetch', async () => (isCutOff ? Promise.reject() : Response.json({}, { status: 401 })));
});

/**
 * Presses one after another before a server that makes one record for each key and answers a repeat with it as it is.
 * Gives the keys by their order of appearance, "held" where nothing was sent, and what the server holds in the end.
 */
async function press(steps: Step[], name = 'request_key') {
  const path = `/records/${++paths}`;
  const records = new Map<unknown, unknown>();
  const keys: unknown[] = [];
  const pressed: (number | 'held')[] = [];
  for (const [content, fate = 'fine', form = 'form'] of steps) {
    const before = keys.length;
    const [participant_id, text = ''] = content.split(': ');
    isCutOff = fate === 'offline' || fate === 'dead';
    vi.stubGlobal('navigator', { onLine: fate !== 'offline' && fate !== 'late' });
    const send = async (body: Record<string, unknown>) => {
      const key = body[name];
      keys.push(key);
      // 'lost' makes its record here and fails only afterwards, which is why a new key after it
      // can give two records.
      if (fate !== 'refused' && !isCutOff && !records.has(key)) records.set(key, content);
      if (failures[fate]) throw failures[fate];
    };
    await sendKeyed(path, { participant_id, text, version: before, [name]: form }, send).catch(() => {});
    pressed.push(keys.length > before ? [...new Set(keys)].indexOf(keys.at(-1)) : 'held');
  }
  return { pressed, records: [...records.values()] };
}

type Outcome = [pressed: (number | 'held')[], records: string[]];

// In the second row A is lost under key 0. The first B is held back, which settles the doubt, and
// the next B takes a new key, 1, because key 0 has already gone out with A.
test.each<[string, Step[], ...Outcome]>([
  ['a repeat is known', [['A', 'lost'], ['A', 'lost'], ['A']], [0, 0, 0], ['A']],
  [
    'another content waits for a look, then stands beside it',
    [['A', 'lost'], ['B'], ['B']],
    [0, 'held', 1],
    ['A', 'B'],
  ],
  ['whoever has looked may still correct it', [['A', 'lost'], ['B'], ['C']], [0, 'held', 1], ['A', 'C']],
  ['back to the first content', [['A', 'lost'], ['B'], ['A']], [0, 'held', 0], ['A']],
  [
    'every lost answer asks for a look',
    [['A', 'lost'], ['B'], ['B', 'lost'], ['C'], ['C']],
    [0, 'held', 1, 'held', 2],
    ['A', 'B', 'C'],
  ],
  [
    'a form opened anew asks for it too',
    [
      ['A', 'lost'],
      ['A', 'fine', 'new'],
      ['A', 'fine', 'new'],
    ],
    [0, 'held', 1],
    ['A', 'A'],
  ],
  [
    'a form opened anew for another child has nothing to do with it',
    [
      ['Ala: A', 'lost'],
      ['Olek: A', 'fine', 'new'],
      ['Ala: B', 'fine', 'newer'],
    ],
    [0, 1, 'held'],
    ['Ala: A', 'Olek: A'],
  ],
  ['what has not left leaves no doubt', [['A', 'offline'], ['B']], [0, 0], ['B']],
  [
    'nobody can look before the server answers again',
    [
      ['A', 'lost'],
      ['A', 'dead', 'new'],
      ['A', 'offline', 'new'],
      ['A', 'late', 'new'],
      ['A', 'fine', 'new'],
    ],
    [0, 'held', 'held', 'held', 1],
    ['A', 'A'],
  ],
  ['a refusal answers nothing about an earlier try', [['A', 'lost'], ['A', 'refused'], ['B']], [0, 0, 'held'], ['A']],
  ['a refusal answers, and leaves the key', [['A', 'refused'], ['B'], ['B', 'fine', 'new']], [0, 0, 1], ['B', 'B']],
  ['what has been made keeps its key', [['A'], ['A'], ['B']], [0, 0, 1], ['A', 'B']],
])('%s', async (_, steps, pressed, records) => {
  expect(await press(steps)).toEqual({ pressed, records });
});

test('a reference is for one submission, unless its answer is missing', async () => {
  // The refused try used up key 0 and is forgotten, so A goes out under 1. That answer is lost, so
  // the repeat keeps 1, and the new form gets 2.
  const steps: Step[] = [['A', 'refused'], ['A', 'lost'], ['A'], ['A', 'fine', 'new']];
  expect((await press(steps, 'reference')).pressed).toEqual([0, 1, 1, 2]);
});

test('a form that is opened anew while the first one hangs is held back, and then says the same once', async () => {
  const path = `/records/${++paths}`;
  const answers: (() => void)[] = [];
  const hang = () => new Promise<unknown>((done) => answers.push(() => done('')));
  const order = (request_key: string, send: (body: Record<string, unknown>) => Promise<unknown>) =>
    sendKeyed(path, { name: 'A', request_key }, send);
  const keyOf = async (body: Record<string, unknown>) => body.request_key;
  const first = order('first', hang);
  await expect(order('second', keyOf)).rejects.toThrow('Sprawdź to teraz');
  await expect(order('second', () => Promise.reject(offlineError()))).rejects.toThrow('nic nie zapisze się dwa razy');
  // The second form's try was lost and is remembered, so it repeats under 'first'. Its answer also
  // ends the wait for the first try, so the third form gets its own key.
  expect(await order('second', keyOf)).toBe('first');

  // The next one is another, also while a repeat of the first hangs on.
  const third = order('third', hang);
  await expect(order('fourth', hang)).rejects.toThrow('Sprawdź to teraz');
  void order('fourth', hang);
  // The repeat from 'fourth' stays unanswered and in doubt, so 'fifth' is held back once. By then
  // 'third' no longer hangs, so 'fifth' keeps its own key.
  for (const answer of answers.slice(0, 2)) answer();
  await Promise.all([first, third]);
  await expect(order('fifth', keyOf)).rejects.toThrow('Sprawdź to teraz');
  expect(await order('fifth', keyOf)).toBe('fifth');
});
