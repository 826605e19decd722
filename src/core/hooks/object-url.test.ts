/*
 * Follows one picture through changes of key, with loads answered out of order, and checks what is
 * shown and what is released.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { useObjectUrl } from './object-url';

test('releases every address, also one that comes too late, and shows none of another picture', async () => {
  const release = vi.spyOn(URL, 'revokeObjectURL').mockImplementation(() => {});
  const asked: { signal: AbortSignal; resolve: (url: string) => void }[] = [];
  const load = (signal: AbortSignal) => new Promise<string>((resolve) => asked.push({ signal, resolve }));
  const picture = await runHook((key: string) => useObjectUrl(load, { key }).url, 'a');
  await picture.draw('b');
  expect(asked[0]?.signal.aborted).toBe(true);
  await picture.step(() => asked[1]?.resolve('blob:b'));
  await picture.step(() => asked[0]?.resolve('blob:a'));
  expect(picture.current).toBe('blob:b');
  await picture.draw('c');
  await picture.draw('b');
  // The first blob:b was released on leaving b, so coming back must load anew.
  expect(picture.current).toBe('');
  await picture.step(() => asked[3]?.resolve('blob:b2'));
  await picture.close();
  // The load for c never answers, so it has no address to release.
  expect(release.mock.calls.flat()).toEqual(['blob:a', 'blob:b', 'blob:b2']);
});
