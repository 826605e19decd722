/*
 * Tests useLoad through a drawn hook whose questions to the server stay open until a test answers
 * them by number. Number 0 is the load that sets out on opening, and each later question, from a
 * reload, a new key, a catch-up or the interval, takes the next number. So a test can settle them
 * out of order and check which answers are applied, what stands on the screen meanwhile, and how
 * many questions were asked. The last test has a loader of its own that answers at once.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError, offlineError } from '../api';
import { catchUp, noticeAnswer, outdateEverything } from './catch-up';
import { type LoadOptions, useLoad } from './load';

// The interval test fakes the clock, while the test after it waits for a real setTimeout and would
// hang on a fake one.
afterEach(() => vi.useRealTimers());

/** A server whose answers come when the test says so, by the key they were asked for. */
function slowServer() {
  // Settled questions stay in the list, so its length counts all that were asked and an index
  // never shifts.
  const waiting: { key: string; answer: (data: string) => void; fail: (error: Error) => void }[] = [];
  const load = (key: string) => () =>
    new Promise<string>((answer, fail) => {
      waiting.push({ key, answer, fail });
    });
  return { waiting, load };
}

/**
 * A null key gives a null source, and sourceKey then yields null whatever the key option says. The
 * loader is a new function at each drawing, which starts no load by itself: useLoad goes by the
 * key.
 */
async function openScreen(options: LoadOptions = {}) {
  const server = slowServer();
  const screen = await runHook(
    (key: string | null) => useLoad<string>(key === null ? null : server.load(key), { ...options, key: key ?? '' }),
    'a' as string | null,
  );
  const answer = (index: number, data: string) => screen.step(() => server.waiting[index]?.answer(data));
  const fail = (index: number, error = offlineError()) => screen.step(() => server.waiting[index]?.fail(error));
  const shown = () => {
    const { data, loading, error } = screen.current;
    return [data, loading ? 'loading' : 'still', error ? 'failed' : 'fine'];
  };
  return { ...server, screen, answer, fail, shown };
}

test('loads, and shows the answer of the newest load only', async () => {
  const { screen, answer, shown } = await openScreen();
  expect(shown()).toEqual([undefined, 'loading', 'fine']);
  // Kept outside the step, not returned to it: the promise settles only once question 1 is
  // answered, further down.
  let applied: Promise<boolean> | undefined;
  await screen.step(() => {
    applied = screen.current.reload();
  });
  await answer(1, 'new');
  // The reload has replaced the turn of question 0, so this answer finds another turn in place and
  // is dropped.
  await answer(0, 'old');
  expect(shown()).toEqual(['new', 'still', 'fine']);
  expect(await applied).toBe(true);
});

test.each([
  ['clear', undefined],
  ['keep', 'A'],
] as const)('when the key changes, "%s" shows %s until the new answer', async (onChange, meanwhile) => {
  const { screen, answer, shown } = await openScreen({ onChange });
  await answer(0, 'A');
  // Marks where the drawings under b begin, so that each of them is checked and not just the last.
  const before = screen.drawn.length;
  await screen.draw('b');
  // Not even the first drawing may show a's data under b.
  expect(screen.drawn.slice(before).map(({ data }) => data)).toEqual(screen.drawn.slice(before).map(() => meanwhile));
  expect(shown()).toEqual([meanwhile, 'loading', 'fine']);
  await answer(1, 'B');
  expect(shown()).toEqual(['B', 'still', 'fine']);
});

// The columns are onChange, the key of the second load, its error, and the data left. A 403 or 404
// clears the data in each mode. After other errors they stay if they were loaded under the present
// key, or with "keep": "await" still holds A while b loads, but drops it on failure because its
// dataKey is a.
test.each([
  ['clear', 'a', offlineError(), 'A'],
  ['await', 'a', new ApiError('Awaria', { status: 500 }), 'A'],
  ['clear', 'a', new ApiError('Brak dostępu', { status: 403 }), undefined],
  ['keep', 'a', new ApiError('Nie znaleziono', { status: 404 }), undefined],
  ['await', 'b', offlineError(), undefined],
  ['keep', 'b', offlineError(), 'A'],
  ['keep', 'b', new ApiError('Brak dostępu', { status: 403 }), undefined],
] as const)('"%s", then a load of %s that fails with "%s", leaves %s', async (onChange, key, error, left) => {
  const { screen, answer, fail, shown } = await openScreen({ onChange });
  await answer(0, 'A');
  // Either way the second question is number 1: the silent reload asks under a, the new key asks
  // through the effect.
  if (key === 'a') await screen.step(() => void screen.current.reload({ silent: true }));
  else await screen.draw(key);
  await fail(1, error);
  expect(shown()).toEqual([left, 'still', 'failed']);
  await screen.step(() => void screen.current.reload());
  await answer(2, 'again');
  expect(shown()).toEqual(['again', 'still', 'fine']);
});

test('a load without an answer is asked again quietly, and its error goes with the answer', async () => {
  const { screen, waiting, answer, fail, shown } = await openScreen();
  await answer(0, 'A');
  await screen.step(() => void screen.current.reload());
  await fail(1);
  noticeAnswer();
  await screen.step(() => void catchUp());
  // The catch-up asks without touching the state, so the old data and the error of the failed
  // reload stand until replace puts in B and clears the error.
  expect(shown()).toEqual(['A', 'still', 'failed']);
  await answer(2, 'B');
  expect(shown()).toEqual(['B', 'still', 'fine']);
  await screen.step(() => void catchUp());
  // The three are the first load, the failed reload and the catch-up; once answered, another
  // catch-up has nothing to ask.
  expect(waiting.length).toBe(3);
  await screen.close();
});

test('news during a load asks again after its answer, for the present key', async () => {
  const { screen, waiting, answer, shown } = await openScreen();
  outdateEverything();
  await screen.step(() => void catchUp());
  // The catch-up waits for the question under way, so number 1 sets out only after A has arrived.
  expect(waiting.length).toBe(1);
  await answer(0, 'A');
  await answer(1, 'newer A');
  expect([waiting.length, ...shown()]).toEqual([2, 'newer A', 'still', 'fine']);
  await screen.step(() => void screen.current.reload());
  outdateEverything();
  await screen.step(() => void catchUp());
  await screen.draw('b');
  await answer(2, 'A');
  await answer(3, 'B');
  // The catch-up began under a and finds b when its wait ends, so it gives up; b is asked for
  // once, by its own load.
  expect([shown()[0], waiting.slice(3).map(({ key }) => key)]).toEqual(['B', ['b']]);
  await screen.close();
});

test('a refresh that ends while the next one is being drawn does not stand under its name', async () => {
  const { screen, answer, shown } = await openScreen();
  await answer(0, 'A');
  outdateEverything();
  await screen.step(() => void catchUp());
  // Effects wait for the end of the step.
  await screen.step(async () => {
    await screen.draw('b');
    await answer(1, 'newer A');
  });
  // The cleanup that ends a's turn had not run when the answer came, so the comparison of keys
  // alone kept it out.
  expect(shown()).toEqual([undefined, 'loading', 'fine']);
  await screen.close();
});

test('what the server no longer gives does not stay, although nobody has asked for it', async () => {
  const { screen, answer, fail, shown } = await openScreen();
  await answer(0, 'A');
  await screen.step(() => {
    outdateEverything();
    void catchUp();
  });
  // A catch-up that fails otherwise leaves the state as it was; a 403 goes through failed, which
  // drops the data and sets the error.
  await fail(1, new ApiError('Brak dostępu', { status: 403 }));
  expect(shown()).toEqual([undefined, 'still', 'failed']);
  await screen.close();
});

test('data put in place outdates the load under way', async () => {
  const { screen, answer, shown } = await openScreen();
  // Replacing starts an empty turn and ends loading itself, so nothing depends on the late answer
  // any more.
  await screen.step(() => screen.current.replace('mine'));
  await answer(0, 'late');
  expect(shown()).toEqual(['mine', 'still', 'fine']);
  await screen.step(() => screen.current.replace((old) => `${old}!`));
  expect(shown()).toEqual(['mine!', 'still', 'fine']);
});

test('null rests, forgets, and lets a late answer pass by', async () => {
  const { screen, waiting, answer, shown } = await openScreen();
  await answer(0, 'A');
  await screen.step(() => void screen.current.reload({ silent: true }));
  await screen.draw(null);
  await answer(1, 'late');
  expect(shown()).toEqual([undefined, 'still', 'fine']);
  expect(await screen.current.reload()).toBe(false);
  expect(waiting.length).toBe(2);
  const before = screen.drawn.length;
  await screen.draw('a');
  // Going back to a matches the key a was stored under, so A would reappear here had the load for
  // null not cleared the stored state.
  expect(screen.drawn[before]).toMatchObject({ data: undefined, loading: true });
});

test('asks again at intervals while the page is visible and no load is under way', async () => {
  vi.useFakeTimers();
  const page = Object.assign(new EventTarget(), { visibilityState: 'visible' });
  vi.stubGlobal('document', page);
  const { screen, waiting, answer } = await openScreen({ every: 1000 });
  const wait = () => screen.step(() => vi.advanceTimersByTime(1000));
  await wait();
  // The first question is still open, and a tick during a load asks nothing.
  expect(waiting.length).toBe(1);
  await answer(0, 'A');
  await wait();
  expect([waiting.length, screen.current.loading]).toEqual([2, false]);
  await answer(1, 'B');
  page.visibilityState = 'hidden';
  await wait();
  expect([waiting.length, screen.current.data]).toEqual([2, 'B']);
  // Visible again, so that closing alone can explain why the last tick asks nothing.
  page.visibilityState = 'visible';
  await screen.close();
  await wait();
  expect(waiting.length).toBe(2);
});

test('catching up replaces only what has changed, so that the further pages of a list stay', async () => {
  let seats = 1;
  // A Map turns into {} in plain JSON. Seats 1 and 2 would then look alike and the change would be
  // missed, which is why the comparison spreads Maps and Sets into arrays.
  const load = async () => ({ items: [{ id: 1 }], seats: new Map([[1, seats]]) });
  const screen = await runHook(() => useLoad(load, { key: 'list' }), undefined);
  const first = screen.current.data;
  const catchUpOnce = () =>
    screen.step(() => {
      outdateEverything();
      void catchUp();
      // Lets the loader's promises settle before the step ends.
      return new Promise((resolve) => setTimeout(resolve));
    });
  await catchUpOnce();
  expect(screen.current.data).toBe(first);
  seats = 2;
  await catchUpOnce();
  expect(screen.current.data?.seats.get(1)).toBe(2);
  await screen.close();
});
