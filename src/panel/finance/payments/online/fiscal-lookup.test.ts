/*
 * Checks how lookups are gathered into requests, against a stubbed `fetch` that records the ids of
 * each call. The tests read that record to see how many requests went out and with which ids, and
 * the outcomes to see who got what.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { lookupFiscalDocument } from './fiscal-lookup';

afterEach(() => void vi.unstubAllGlobals());

/** Gives the ids of each request. Only "a" has a document, and a request that names "broken" fails. */
function server(): string[][] {
  const asked: string[][] = [];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (path: string) => {
    const ids = new URL(path, 'https://orvano.example').searchParams.get('ids')?.split(',') ?? [];
    asked.push(ids);
    if (ids.includes('broken')) return Response.json({ message: 'Awaria' }, { status: 500 });
    return Response.json(ids.includes('a') ? { documents: { a: { state: 'issued' } } } : {});
  });
  return asked;
}

test('look-ups of one turn share a request, later ones make their own', async () => {
  const asked = server();
  // The second "b" joins a set that already holds it, so three lookups send two ids and all three
  // callers are answered.
  const found = await Promise.all(['b', 'a', 'b'].map(lookupFiscalDocument));
  expect(found).toEqual([null, { state: 'issued' }, null]);
  // The first batch has left the waiting set by now, so "c" opens a new one.
  expect(await lookupFiscalDocument('c')).toBeNull();
  expect(asked).toEqual([['b', 'a'], ['c']]);
});

test('a long list goes in portions of 200, and a failed portion fails only its own callers', async () => {
  const asked = server();
  // These 402 lookups name 401 different ids: n0 to n399 fill two batches, "broken" is alone in a
  // third, and the repeated "n0" finds the first batch that holds it.
  const ids = [...Array.from({ length: 400 }, (_, place) => `n${place}`), 'broken', 'n0'];
  const outcomes = await Promise.allSettled(ids.map(lookupFiscalDocument));
  expect(asked.map(({ length }) => length)).toEqual([200, 200, 1]);
  expect(ids.filter((_, place) => outcomes[place]?.status === 'rejected')).toEqual(['broken']);
});
