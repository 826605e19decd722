/*
 * Follows `useScreenRecords` through writes, reloads and catching up. The server is a counter: a
 * good load returns the next number, so `data` tells how many loads have succeeded, and a number
 * that stays the same proves that none has followed. Loads fail through `server.failing`, while
 * each write brings its own answer, so the two can go wrong independently. `onDone` is watched to
 * see when the hook goes on to the shared data.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError, isConflict, offlineError } from '../api';
import { listen } from '../events';
import { catchUp, outdateEverything } from './catch-up';
import { useLoad } from './load';
import { useScreenRecords } from './screen-records';

/** A screen that shows how often it has asked the server. */
async function openScreen() {
  vi.stubGlobal('window', new EventTarget());
  listen('orva-outdated', outdateEverything);
  const server = { asked: 0, failing: false };
  const onDone = vi.fn(async () => {});
  const load = async () => {
    // Thrown before the count goes up, so a failed load leaves no gap: the next good one after 2
    // gives 3.
    if (server.failing) throw new ApiError('Brak połączenia');
    return ++server.asked;
  };
  const screen = await runHook(() => useScreenRecords(load, { key: 'count', onDone }), undefined);
  // Runs after a failed test too, so that no screen stays mounted behind it.
  onTestFinished(screen.close);
  // Reads `screen.current` anew at each call, and leaves the functions out so that `toEqual` can
  // compare the whole visible state.
  const shown = () => {
    const { data, error, notice, busy } = screen.current;
    return { data, error, notice, busy };
  };
  return { server, onDone, screen, shown };
}

test('a write closes its dialog at once and stays busy until its result is on screen', async () => {
  const { onDone, screen, shown } = await openScreen();
  // The expectation inside the spy fixes the order: the dialog is told before the shared data are
  // asked for.
  const onSaved = vi.fn(() => expect(onDone).not.toHaveBeenCalled());
  const second = vi.fn(async () => {});
  let finish = () => {};
  // Holds the first `onDone` open until `finish` is called; later calls get the default, which
  // ends at once.
  onDone.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));

  await screen.step(() => {
    // Not waited for, since the write stays open as long as `onDone` does.
    void screen.current.write(async () => ({ message: 'Kupiono karnet.' }), { name: 'buy', onSaved });
  });
  await screen.step(() => vi.waitUntil(() => onDone.mock.calls.length, { interval: 1 }));
  expect(onSaved).toHaveBeenCalledWith({ message: 'Kupiono karnet.' });
  expect(shown()).toEqual({ data: 2, error: '', notice: 'Kupiono karnet.', busy: 'buy' });
  // A write that meets a busy screen gives false and its request is never sent, so it must not
  // count as done.
  expect(await screen.current.write(second)).toBe(false);
  expect(second).not.toHaveBeenCalled();
  await screen.step(finish);
  await vi.waitFor(() => expect(shown().busy).toBe(''));

  // No load came from the rejected second write, so this one brings 3. Without a message the
  // general notice is shown.
  await screen.step(() => screen.current.write(async () => ({})));
  expect(shown()).toMatchObject({ data: 3, notice: 'Zmiana została zapisana' });
});

test('while a write is on its way, nothing says that it has succeeded', async () => {
  const { screen, shown } = await openScreen();
  await screen.step(() => screen.current.write(async () => ({ message: 'Taryfa wstrzymana.' })));
  expect(shown()).toMatchObject({ notice: 'Taryfa wstrzymana.' });
  // This promise never settles, which keeps the write on its way. A write without a name is called
  // "busy".
  await screen.step(() => void screen.current.write(() => new Promise(() => {})));
  expect(shown()).toMatchObject({ notice: '', busy: 'busy' });
});

test('a refused write is told until the next good load, and never beside an old success', async () => {
  const { server, onDone, screen, shown } = await openScreen();
  await screen.step(() => screen.current.write(async () => ({})));
  const onSaved = vi.fn();
  // A refusal loads nothing: `data` stays at 2, and the one call of `onDone` is from the write
  // before.
  await screen.step(() => screen.current.write(() => Promise.reject(new Error('Termin jest zajęty')), { onSaved }));
  expect(shown()).toEqual({ data: 2, error: 'Termin jest zajęty', notice: '', busy: '' });
  expect(onSaved).not.toHaveBeenCalled();
  expect(onDone).toHaveBeenCalledTimes(1);

  server.failing = true;
  // The failed load puts its own error in the place of the refusal and leaves the old records on
  // screen.
  await screen.step(() => screen.current.refresh());
  expect(shown()).toMatchObject({ data: 2, error: 'Brak połączenia' });
  server.failing = false;
  await screen.step(() => screen.current.refresh());
  expect(shown()).toMatchObject({ data: 3, error: '' });
});

test('what loads by itself leaves a refusal to be read; who asks for the records again has read it', async () => {
  const { screen, shown } = await openScreen();
  await screen.step(() => screen.current.write(() => Promise.reject(new Error('Termin jest zajęty'))));
  outdateEverything();
  // Opening gave 1, the refused write loaded nothing, catching up gives 2 and the silent reload 3.
  await screen.step(() => catchUp());
  await screen.step(() => screen.current.reload({ silent: true }));
  expect(shown()).toMatchObject({ data: 3, error: 'Termin jest zajęty' });
  await screen.step(() => screen.current.reload());
  expect(shown()).toMatchObject({ data: 4, error: '' });
});

test('a write that succeeded is not called a failure when the screen cannot load again', async () => {
  const { server, onDone, screen, shown } = await openScreen();
  // Set after the screen has opened, so the first load stands and `data` stays at 1. The write
  // does not go through `load` and still succeeds.
  server.failing = true;
  let done: boolean | undefined;
  await screen.step(async () => {
    done = await screen.current.write(async () => ({ message: 'Zapisano.' }));
  });
  expect(done).toBe(true);
  expect(shown()).toEqual({ data: 1, error: 'Brak połączenia', notice: 'Zapisano.', busy: '' });
  // The shared data would only meet the same line. They follow with the rest, and the error goes.
  expect(onDone).not.toHaveBeenCalled();
  server.failing = false;
  // Nothing is marked as outdated here: a load that has failed is caught up on without it.
  await screen.step(() => catchUp());
  expect(shown()).toEqual({ data: 2, error: '', notice: 'Zapisano.', busy: '' });
});

test('what another part of the page cannot load keeps nobody from the shared data', async () => {
  // Fails with a connection error under a key of its own, beside the screen whose write is tested.
  const other = await runHook(() => useLoad(() => Promise.reject(offlineError()), { key: 'other' }), undefined);
  onTestFinished(other.close);
  const { onDone, screen } = await openScreen();
  await screen.step(() => screen.current.write(async () => ({})));
  expect(onDone).toHaveBeenCalledOnce();
});

test('a reload that hangs does not keep the next write waiting for ever', async () => {
  // Switched on before the screen opens, so that the time limit of the write runs on the fake
  // clock too.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { onDone, screen, shown } = await openScreen();
  onDone.mockReturnValue(new Promise(() => {}));
  await screen.step(() => {
    void screen.current.write(async () => ({ message: 'Zapisano.' }));
    // Returns the passing of time and not the write, which is still waiting for an `onDone` that
    // never ends.
    return vi.advanceTimersByTimeAsync(5_000);
  });
  expect(shown()).toMatchObject({ notice: 'Zapisano.', busy: 'busy' });
  // Fifteen seconds in all. The write gives up waiting somewhere after the fifth, and the notice
  // stays because the write itself succeeded.
  await screen.step(() => vi.advanceTimersByTimeAsync(10_000));
  expect(shown()).toMatchObject({ notice: 'Zapisano.', busy: '' });
});

test('a refusal that loads again is still told, with its value', async () => {
  const { screen, shown } = await openScreen();
  const conflict = new ApiError('Ktoś był szybszy', { status: 409 });
  // `reloadIf` picks the refusals that call for fresh records: the conflict brings `data` to 2,
  // and that load does not wipe its message.
  await screen.step(() => screen.current.write(() => Promise.reject(conflict), { reloadIf: isConflict }));
  await vi.waitFor(() => expect(shown()).toEqual({ data: 2, error: 'Ktoś był szybszy', notice: '', busy: '' }));
  // The very error object is kept, so a screen can read more from it than the message.
  expect(screen.current.refusal).toBe(conflict);
});

test("a dialog's write leaves its failure to the dialog and its success to the screen", async () => {
  const { onDone, screen, shown } = await openScreen();
  // Unlike `write`, `save` rejects towards its caller. The rejection is caught by the expectation
  // inside the step, and the screen shows no trace of it.
  await screen.step(() =>
    expect(screen.current.save(() => Promise.reject(new Error('Zajęte')))).rejects.toThrow('Zajęte'),
  );
  expect(shown()).toEqual({ data: 1, error: '', notice: '', busy: '' });
  // Shared data that fail to load are no failure of the write: the notice is still made from its
  // value, 3, and no error is shown.
  onDone.mockRejectedValueOnce(new Error('Brak połączenia'));
  await screen.step(() => screen.current.save(async () => 3, { notice: (count) => `Dodano: ${count}` }));
  expect(shown()).toEqual({ data: 2, error: '', notice: 'Dodano: 3', busy: '' });
});

test("the screen's other writes wait for a dialog's, also when the dialog was left", async () => {
  const { screen, shown } = await openScreen();
  let refuse = (_: Error) => {};
  let saving: Promise<unknown> | undefined;
  await screen.step(() => {
    // The catch is attached at once, because the refusal comes in a later step and would otherwise
    // count as an unhandled rejection.
    saving = screen.current.save(() => new Promise((_, reject) => (refuse = reject))).catch(() => {});
  });
  expect(shown().busy).not.toBe('');
  await screen.step(() => refuse(new Error('Zajęte')));
  // Waits until the save has settled, since `busy` is read right after.
  await screen.step(() => saving);
  expect(shown().busy).toBe('');
});

test('a write that succeeds after its screen was left is told elsewhere', async () => {
  const { screen } = await openScreen();
  const news = vi.fn();
  listen('orva-toast', news);
  let answer = (_: object) => {};
  let saving: Promise<unknown> | undefined;
  await screen.step(() => {
    saving = screen.current.save(() => new Promise((answered) => (answer = answered)));
  });
  // Closed before the answer is given: there is no screen left to show the notice, so it has to
  // come as a toast.
  await screen.close();
  answer({ message: 'Termin zarezerwowany.' });
  await saving;
  expect(news.mock.calls).toEqual([[{ text: 'Termin zarezerwowany.' }]]);
});

test('catching up shows what the server holds and keeps the doubt about a lost answer', async () => {
  const { server, screen, shown } = await openScreen();
  const lost = new ApiError('Nie dotarła odpowiedź', { code: 'OFFLINE' });
  await screen.step(() => screen.current.write(() => Promise.reject(lost)));
  outdateEverything();
  server.failing = true;
  // The failed load keeps `data` at 1, and its own message does not push out the one about the
  // lost answer.
  await screen.step(() => catchUp());
  expect(shown()).toEqual({ data: 1, error: 'Nie dotarła odpowiedź', notice: '', busy: '' });
  server.failing = false;
  outdateEverything();
  // The load succeeds and brings 2, yet the message stays: fresh records alone do not settle
  // whether the write arrived.
  await screen.step(() => catchUp());
  expect(shown()).toEqual({ data: 2, error: 'Nie dotarła odpowiedź', notice: '', busy: '' });
});
