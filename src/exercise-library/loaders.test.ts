/*
 * Tests how drills are found and fetched: both ways of reading the library must agree, unknown
 * keys must be rejected, and a failed import must be repeatable. The retry tests use stub imports,
 * so nothing is fetched over a network.
 */
import { expect, test, vi } from 'vitest';
import { exerciseLibraryLoaders, loadDiscipline } from './loaders';
import { readLibrary } from './read-library';
import { retryableImport } from './retryable-import';

test('the program and the sample server find the same drills', async () => {
  const library = await readLibrary();
  expect(Object.keys(library).sort()).toEqual(Object.keys(exerciseLibraryLoaders).sort());
  expect(await loadDiscipline('tenis-stolowy')).toEqual(library['tenis-stolowy']);
});

// Every plain object inherits 'constructor', so the lookup must accept own entries only.
test.each(['curling', 'constructor'])('there is no discipline %s', async (key) => {
  await expect(loadDiscipline(key)).rejects.toThrow(key);
});

test('a module that failed is fetched under a new address each time, and kept once it is there', async () => {
  const failure = (address: string) => new TypeError(`Failed to fetch dynamically imported module: ${address}`);
  const importAddress = vi.fn().mockRejectedValueOnce(failure('http://a/b.js?retry=1')).mockResolvedValue('drills');
  const load = retryableImport(() => Promise.reject(failure('http://a/b.js')), importAddress);

  // The first call fails in the original import, the second with retry=1. The third succeeds with
  // retry=2, and the fourth reuses that result, hence two recorded addresses.
  await expect(load()).rejects.toThrow();
  await expect(load()).rejects.toThrow();
  expect([await load(), await load()]).toEqual(['drills', 'drills']);
  expect(importAddress.mock.calls).toEqual([['http://a/b.js?retry=1'], ['http://a/b.js?retry=2']]);
});

test('where the failure names no address, the import itself is repeated', async () => {
  const load = retryableImport(
    vi.fn().mockRejectedValueOnce(new TypeError('Importing failed')).mockResolvedValue('drills'),
  );
  await expect(load()).rejects.toThrow();
  expect(await load()).toBe('drills');
});
