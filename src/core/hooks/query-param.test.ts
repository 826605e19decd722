/*
 * Checks `useQueryParam` against an address bar made of plain objects. For each case the hook is
 * mounted on the same address, writes one value, and is compared on three points: its state, the
 * whole address, and whether the history entry was replaced or added.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';

test('one parameter of the address serves as state', async () => {
  const bar = addressBar();
  // Imported after the globals are in place, because wouter wraps the methods of `history` when
  // its module loads.
  const { useQueryParam } = await import('./query-param');
  // Options, value written, address expected, kind of entry. In the first row "&" becomes %26, or
  // it would begin another parameter.
  const cases = [
    [{}, 'Łódź & co', '/panel/grupy?view=week&q=%C5%81%C3%B3d%C5%BA+%26+co', 'replaced'],
    [{ history: 'push' }, 'b', '/panel/grupy?view=week&q=b', 'added'],
    [{ keepOthers: false }, 'b', '/panel/grupy?q=b', 'replaced'],
    [{}, '', '/panel/grupy?view=week', 'replaced'],
    [{ keepOthers: false }, '', '/panel/grupy', 'replaced'],
  ] as const;
  for (const [options, value, address, entry] of cases) {
    bar.go('/panel/grupy?view=week&q=a');
    const screen = await runHook(() => useQueryParam('q', options), undefined);
    expect(screen.current[0]).toBe('a');
    await screen.step(() => screen.current[1](value));
    expect([screen.current[0], bar.address(), bar.lastEntry]).toEqual([value, address, entry]);
    await screen.close();
  }
});

/** The parts of a browser that the router reads and writes. */
function addressBar() {
  const page = new EventTarget();
  const location = { pathname: '/', search: '' };
  const bar = {
    lastEntry: '',
    address: () => location.pathname + location.search,
    go(to: string) {
      // The base is there so that a bare path can be parsed; path and query are all that is kept.
      const { pathname, search } = new URL(to, 'http://127.0.0.1');
      Object.assign(location, { pathname, search });
    },
  };
  const writing = (entry: string) => (_state: unknown, _title: string, to: string) => {
    bar.lastEntry = entry;
    bar.go(to);
  };
  vi.stubGlobal('window', Object.assign(page, { location }));
  vi.stubGlobal('location', location);
  vi.stubGlobal('history', { replaceState: writing('replaced'), pushState: writing('added') });
  // The same target has to hear events by way of `window` and by the bare names, which need
  // binding to keep their `this`.
  for (const name of ['addEventListener', 'removeEventListener', 'dispatchEvent'] as const) {
    vi.stubGlobal(name, page[name].bind(page));
  }
  return bar;
}
