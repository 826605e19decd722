/*
 * Plays series of presses through `sendKeyed` from './repeats' and compares the keys used and the
 * records left on a server in memory. `press` also tells it whether a request could leave and, for
 * records that can be changed, how a correction follows. The first table runs without corrections,
 * the second with them; the last test delays an answer by hand to let two forms overlap.
 */
import { expect, test } from 'vitest';
import { ApiError } from './error';
import { sendKeyed } from './repeats';

/** "late": the network came back after the press, and the server has carried it out. */
type Fate = 'lost' | 'refused' | 'offline' | 'late' | 'fine';
/** What a form sends, which form it is, and what becomes of it. */
type Step = [content: string, fate?: Fate, form?: string];

const statuses: Record<Fate, number> = { lost: 0, refused: 422, offline: 0, late: 200, fine: 200 };

let paths = 0;

/**
 * Presses one after another before a server that makes one record for each key and answers a repeat with it as it is.
 * Gives the keys by their order of appearance, "held" where nothing was sent, and what the server holds in the end.
 */
async function press(steps: Step[], { name = 'request_key', lasting }: { name?: string; lasting?: string[] } = {}) {
  // The rows share form names and contents, so the path is what tells one row's tries from
  // another's.
  const path = `/records/${++paths}`;
  const records = new Map<unknown, unknown>();
  const keys: unknown[] = [];
  const pressed: (number | 'held')[] = [];
  for (const [content, fate = 'fine', form = 'form'] of steps) {
    const before = keys.length;
    // `send` leaves a known key's record as it is, so a changed content reaches it only through
    // `follow`. In the second row of the corrections 'Ala: B' goes out under key 0 and replaces
    // 'Ala: A' there.
    const correction = lasting && { lasting, follow: async (key: unknown) => records.set(key, content) };
    const [participant_id, text = ''] = content.split(': ');
    const send = async (body: Record<string, unknown>) => {
      const key = body[name];
      keys.push(key);
      if (fate !== 'refused' && fate !== 'offline' && !records.has(key)) records.set(key, content);
      // Thrown after the record is made: 'lost' leaves one behind, 'offline' does not.
      if (statuses[fate] !== 200) throw new ApiError('Błąd', { status: statuses[fate] });
      return key;
    };
    // The version grows with the presses sent, and a repeat is still expected under the same key,
    // so a new version must not make it another content.
    const body = { participant_id, text, version: before, [name]: form };
    // 'lost' and 'offline' both fail with status 0, so this flag has to tell them apart. It is
    // false for 'late' as well, although that press makes a record.
    const couldLeave = fate !== 'offline' && fate !== 'late';
    await sendKeyed<unknown>(path, body, send, { couldLeave, correction }).catch(() => undefined);
    pressed.push(keys.length > before ? [...new Set(keys)].indexOf(keys.at(-1)) : 'held');
  }
  return { pressed, records: [...records.values()] };
}

type Outcome = [pressed: (number | 'held')[], records: string[]];

// In the row without a network, B goes out at once under key 1 and makes nothing. The next B takes
// key 2 and does make a record, so A and B stand there once each.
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
    'without a network there is nothing to look at, but a key never stands for two contents',
    [
      ['A', 'lost'],
      ['B', 'offline'],
      ['B', 'late'],
    ],
    [0, 1, 2],
    ['A', 'B'],
  ],
  ['a refusal answers nothing about an earlier try', [['A', 'lost'], ['A', 'refused'], ['B']], [0, 0, 'held'], ['A']],
  ['a refusal answers, and leaves the key', [['A', 'refused'], ['B'], ['B', 'fine', 'new']], [0, 0, 1], ['B', 'B']],
  ['what has been made keeps its key', [['A'], ['A'], ['B']], [0, 0, 1], ['A', 'B']],
])('%s', async (_, steps, pressed, records) => {
  expect(await press(steps)).toEqual({ pressed, records });
});

test.each<[string, Step[], ...Outcome]>([
  [
    'a correction follows, however often the answer is lost',
    [['Ala: A', 'lost'], ['Ala: B', 'lost'], ['Ala: A']],
    [0, 0, 0],
    ['Ala: A'],
  ],
  ['so too after a success', [['Ala: A'], ['Ala: B']], [0, 0], ['Ala: B']],
  [
    'a correction that has followed leaves no doubt',
    [['Ala: A', 'lost'], ['Ala: B'], ['Ala: C', 'fine', 'new']],
    [0, 0, 1],
    ['Ala: B', 'Ala: C'],
  ],
  [
    'for another child it is another record',
    [['Ala: A', 'lost'], ['Olek: A'], ['Olek: A']],
    [0, 'held', 1],
    ['Ala: A', 'Olek: A'],
  ],
])('a record that can be changed: %s', async (_, steps, pressed, records) => {
  expect(await press(steps, { lasting: ['participant_id'] })).toEqual({ pressed, records });
});

test('a reference is for one submission, unless its answer is missing', async () => {
  // The refused try has spent key 0. The lost one keeps 1 for its repeat, and the new form gets 2.
  const steps: Step[] = [['A', 'refused'], ['A', 'lost'], ['A'], ['A', 'fine', 'new']];
  expect((await press(steps, { name: 'reference' })).pressed).toEqual([0, 1, 1, 2]);
});

test('a form that is opened anew while the first one waits for its answer is held back, too', async () => {
  const path = `/records/${++paths}`;
  let answer = () => {};
  const first = sendKeyed(path, { name: 'A', request_key: 'form' }, () => new Promise<void>((done) => (answer = done)));
  const again = () => sendKeyed(path, { name: 'A', request_key: 'new' }, async () => 'made');
  await expect(again()).rejects.toMatchObject({ code: 'UNANSWERED' });
  // The sender has put its resolver into `answer` by now. Were it called later, this would do
  // nothing and the wait for `first` would never end.
  answer();
  await first;
  expect(await again()).toBe('made');
});
