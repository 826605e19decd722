/*
 * Tests UploadList together with the real upload queue, with the calls that send and delete a file
 * replaced. A mocked upload stays open until a test lets it arrive or fail, or its signal aborts.
 * The queue's waiting set and running count outlive a test, so the list is closed and left to
 * settle after each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ApiError } from '../../../../core/api';
import { attachmentBody, discardUploadedFile, uploadAttachment } from '../api';
import { UploadList } from './uploads';

vi.mock('../api', async (original) => ({
  ...(await original()),
  uploadAttachment: vi.fn(),
  discardUploadedFile: vi.fn(),
}));

const file = (name: string, type = 'image/jpeg', size = 3) => new File([new Uint8Array(size)], name, { type });
const settle = () => new Promise((done) => setTimeout(done));
/**
 * Removing an item that has no file yet still makes the call, with undefined; flatMap drops those.
 */
const discarded = () => vi.mocked(discardUploadedFile).mock.calls.flatMap(([id]) => id ?? []);

/** The uploads that have started, by the file's name, which is also its id. */
let started: Map<string, { arrive(): void; fail(error: Error): void }>;
let list: UploadList;
const statuses = () => list.items.map(({ status }) => status);
const arrive = (name: string) => {
  started.get(name)?.arrive();
  return settle();
};

beforeEach(() => {
  vi.clearAllMocks();
  started = new Map();
  list = new UploadList(() => {});
  vi.mocked(uploadAttachment).mockImplementation(
    ({ name }, { signal }) =>
      new Promise((resolve, fail) => {
        started.set(name, { arrive: () => resolve({ id: name }), fail });
        signal.addEventListener('abort', () => fail(signal.reason));
      }),
  );
});
afterEach(() => {
  list.close();
  return settle();
});

test("the header's length counts bytes, not letters", async () => {
  const body = new Uint8Array(await attachmentBody(file('zdjęcie.jpg')).arrayBuffer());
  // 4 bytes of length, 23 of header and 3 of file make 30. The "ę" takes two bytes in UTF-8, so
  // counting letters would give 22.
  expect([body.length, ...body.slice(0, 4)]).toEqual([30, 0, 0, 0, 0x17]);
});

test('of seven files five are taken, and two travel at once', async () => {
  expect(list.add([...'abcdefg'].map((name) => file(name)))).toContain('najwyżej 5 plików');
  expect(statuses()).toEqual(['uploading', 'uploading', 'queued', 'queued', 'queued']);
  // The third file, "c", is still queued and so never starts; the places that "a" and "b" free go
  // to "d" and "e".
  list.remove(list.items[2]!.key);
  started.get('a')?.fail(new Error('Zły plik'));
  await arrive('b');
  expect(statuses()).toEqual(['error', 'ready', 'uploading', 'uploading']);
  expect([[...started.keys()], list.ids, discarded()]).toEqual([[...'abde'], ['b'], []]);
});

test.each([
  [file('a', 'application/pdf', 10_485_760), ''],
  [file('a', ''), ''],
  [file('a', 'application/pdf', 10_485_761), 'przekracza limit'],
  [file('a', 'image/tiff'), 'nieobsługiwany format'],
])('case %#: what is refused leaves the others alone', (chosen, objection) => {
  // An empty string would match any message, so a pattern for empty text stands in for it.
  expect(list.add([chosen, file('b')])).toMatch(objection || /^$/);
  expect(list.items).toHaveLength(objection ? 1 : 2);
});

test('closing deletes what has arrived, also at the last moment', async () => {
  list.add([file('a'), file('b'), file('c'), file('d')]);
  await arrive('a');
  // Resolved, but the list has not seen it yet: close() finds no file on "b", and upload() deletes
  // it on finding the signal aborted.
  started.get('b')?.arrive();
  list.close();
  await settle();
  expect([discarded(), started.has('d')]).toEqual([['a', 'b'], false]);
});

test.each([
  ['succeeds', () => Promise.resolve(), []],
  ['fails', () => Promise.reject(new Error('Odmowa')), ['a']],
  ['may have arrived', () => Promise.reject(new ApiError('Brak odpowiedzi')), []],
])('closed during a send that %s', async (_, outcome, deleted) => {
  list.add([file('a')]);
  await arrive('a');
  const sending = list.send(() => settle().then(outcome)).catch(() => {});
  // close() passes over a file that is lent to a message; send() closes again when it ends, and
  // only then is the file's fate known.
  list.close();
  expect(discarded()).toEqual([]);
  await sending;
  expect(discarded()).toEqual(deleted);
});
