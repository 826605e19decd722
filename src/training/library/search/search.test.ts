/*
 * Checks the query string and then the search hook, with the server mocked and time moved by hand.
 * The hook waits before it sends a first page, so nothing is asked until the timers advance. The
 * cases cover what is easily broken by timing: typing over a running wait, failed pages, a
 * disabled search and answers that come too late.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { searchExercises } from '../api';
import type { LibraryExercise } from '../exercise';
import { emptyExerciseFilters, exerciseQueryString } from './filters';
import { useExerciseSearch } from './use-exercise-search';

vi.mock('../api');

test.each([
  [{}, ''],
  [{ equipment: '  ' }, ''],
  [{ equipment: ' dwie piłki ', age: '7' }, 'age=7&equipment=dwie+pi%C5%82ki'],
  [{ equipment: 'piłki', none: true, family_safe: true }, 'equipment=brak&family_safe=1'],
])('the filters %j ask "%s"', (filters, query) => {
  // The empty `q` and the false `source` show that extras are skipped by the same rule as filters.
  expect(exerciseQueryString({ ...emptyExerciseFilters, ...filters }, { q: '', source: false })).toBe(query);
});

describe('the search', () => {
  const server = vi.mocked(searchExercises);
  beforeEach(() => {
    vi.useFakeTimers();
    // Each item is named after its query and page, so "a2" in a list tells which request it came
    // from.
    server.mockReset().mockImplementation(async (query, page) => ({
      items: [{ id: `${query}${page}` } as LibraryExercise],
      total: 4,
      page,
      pages: 4,
    }));
  });
  afterEach(() => vi.useRealTimers());

  async function searched(query: string) {
    const hook = await runHook((asked: string) => useExerciseSearch(asked), query);
    // The default of 250 is the hook's pause before a first page.
    const wait = (time = 250) => hook.step(() => vi.advanceTimersByTimeAsync(time));
    const press = async (name: 'more' | 'retry') => {
      await hook.step(() => hook.current[name]());
      // Later pages are sent by a timer of 0, which still has to be run.
      await wait(0);
    };
    await wait();
    return { hook, wait, press, ids: () => hook.current.items.map(({ id }) => id) };
  }

  test('after three pages, typing asks once, for the first page', async () => {
    const { hook, wait, press, ids } = await searched('a');
    await press('more');
    await press('more');
    server.mockClear();
    // Each query comes 200 after the last, within the pause, so its timer is cleared before it
    // sends. The return to "a" must not count as answered either.
    for (const query of ['ab', 'a', 'abc']) {
      await hook.draw(query);
      await wait(200);
    }
    expect([ids(), hook.current.loading]).toEqual([['a1', 'a2', 'a3'], true]);
    // These 50 complete the 250 for "abc", the single request made.
    await wait(50);
    expect([ids(), server.mock.calls]).toEqual([['abc1'], [['abc', 1]]]);
  });

  test('a page that failed is asked for again, and none is listed twice', async () => {
    const { hook, press, ids } = await searched('a');
    server.mockRejectedValueOnce(new Error('Brak połączenia'));
    await press('more');
    expect([ids(), hook.current.error]).toEqual([['a1'], 'Brak połączenia']);
    // The failure left the found page at 1, so this asks for page 2 again. `retry` then repeats
    // page 2, and its "a2" must replace the one listed, not follow it.
    await press('more');
    await press('retry');
    expect([ids(), hook.current.error]).toEqual([['a1', 'a2'], '']);
  });

  test('after a rest, another search does not begin with the cards of the last', async () => {
    // An empty query disables the search here, as a rest between two searches.
    const hook = await runHook((query: string) => useExerciseSearch(query, !!query), 'a');
    await hook.step(() => vi.advanceTimersByTimeAsync(250));
    const itemsAfterRest = async (query: string) => {
      await hook.draw('');
      await hook.draw(query);
      return hook.current.items.length;
    };
    // No timer runs in between, so these are the items before any new answer: "a" gets its own
    // card back, while "b" starts empty.
    expect([await itemsAfterRest('a'), await itemsAfterRest('b')]).toEqual([1, 0]);
  });

  test('pages of two queries are never mixed', async () => {
    const { hook, wait, press, ids } = await searched('a');
    const late = server.getMockImplementation()!;
    // Page 2 of "a" answers after 900, when "b" has long been asked, and has to be ignored.
    server.mockImplementationOnce((...asked) => new Promise((answer) => setTimeout(() => answer(late(...asked)), 900)));
    await press('more');
    server.mockRejectedValueOnce(new Error('Brak połączenia'));
    await hook.draw('b');
    await wait(1000);
    // "b" failed, so the card of "a" stays in sight, marked as outdated.
    expect([ids(), hook.current.outdated]).toEqual([['a1'], true]);
    // While the list is outdated, `more` asks for page 1 of "b" and not for page 2. As a first
    // page it waits out the pause, hence the further `wait`.
    await press('more');
    await wait();
    expect(ids()).toEqual(['b1']);
  });
});
