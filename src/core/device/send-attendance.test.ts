/*
 * Exercises saving and later sending of attendance from a simulated phone against a small
 * in-memory server that refuses writes made on an outdated version. The cases cut the connection,
 * delay or refuse answers, break the storage, restart the app or change the session, and then
 * compare two things: the marks the server ends up with and the entries still stored on the phone.
 * Most of them first put a write in the phone's queue with `keep`, then choose how the server
 * answers, then flush. Since `keep` replaces the server's answer for attendance, a test has to set
 * its own answer after calling it.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { PlayedPhone } from '../../../tests/support/phone';
import type { AttendanceMark, AttendanceStatus, AttendanceWrite } from '../records';
import { refusal, startPhone, user } from './testing';

/**
 * Carries no version, so the server in `startClass` accepts it only for a participant without a
 * record. When a later `write` for the same participant succeeds, the version was supplied by the
 * code under test.
 */
const write = (occurrence_id: string, status: AttendanceStatus = 'present', participant_id = 'p1') =>
  ({ occurrence_id, items: [{ participant_id, status, note: '' }] }) satisfies AttendanceWrite;
const queueKey = 'orva_attendance_queue';

type Stored = { body: AttendanceWrite }[];
/**
 * Keyed by participant alone, not by class. Tests that save several classes for real give them
 * different participants, because a second unversioned write for the same one would be a conflict.
 */
type Records = Map<string, AttendanceMark>;

/** Where the connection is cut for a write: nowhere, before the server has it, or before its answer is back. */
type Cut = 'nowhere' | 'before' | 'after';

/**
 * A phone whose person is signed in, in front of a server that keeps records and checks their versions; or the same two
 * after a restart.
 */
async function startClass(earlier?: { phone: Pick<PlayedPhone, 'secure'>; records?: Records }) {
  // Passing the earlier secure storage on is what makes the second start a restart: whatever the
  // first run stored is there, while its unanswered requests stay behind with it.
  const run = await startPhone({ secure: earlier?.phone.secure });
  await (await import('../api')).apiRequest('/me');
  const device = { ...run.device, ...(await import('./save-attendance')), ...(await import('./send-attendance')) };
  const records: Records = earlier?.records ?? new Map();
  // Takes a list whole or not at all: one item with a wrong version refuses the others too, before
  // anything is written. A first mark matches as undefined against undefined and gets version 1. A
  // second write without a version then compares undefined with 1 and gets the 409, while one with
  // version 1 is stored as version 2.
  const apply = ({ occurrence_id, items }: AttendanceWrite) => {
    if (items.some(({ participant_id: id, version }) => version !== records.get(id)?.version)) {
      return refusal(409, 'VERSION_CONFLICT');
    }
    for (const item of items)
      records.set(item.participant_id, { ...item, occurrence_id, version: (item.version ?? 0) + 1 });
    return {};
  };
  // For 'after' the records change although the phone hears nothing, and for 'before' they don't.
  // The phone sees the same silence in both cases, which is why it has to work out later whether
  // its write arrived. With 'nowhere' the answer may still be a version conflict.
  const cut = (where: Cut) => {
    run.answers['POST /attendance'] = (body) => {
      const answer = where === 'before' ? {} : apply(body);
      return where === 'nowhere' ? answer : 'offline';
    };
  };
  // Reads the records at the moment of the question. `deliver` loads this after a conflict to
  // compare the server's marks with its own unanswered tries.
  run.answers['GET /bootstrap'] = () => ({ body: { attendance: [...records.values()] } });
  // Leaves a write in the queue by losing its request before the server has it. That request still
  // counts in `sends`. Afterwards the server accepts attendance without recording it, so a test
  // that looks at `records` must call `cut` or set an answer using `apply`.
  const keep = async (body: AttendanceWrite, by = user) => {
    cut('before');
    await device.saveAttendance(body, by);
    run.answers['POST /attendance'] = {};
  };
  const sends = () => run.requests.filter(({ name }) => name === 'POST /attendance');
  return {
    ...run,
    device,
    records,
    apply,
    cut,
    keep,
    sends,
    // Looks straight into the phone's storage, so it shows what would survive closing the app
    // rather than what the running code remembers.
    queue: () => (run.phone.secure.get(queueKey) ?? []) as Stored,
  };
}

const cuts: Cut[] = ['nowhere', 'before', 'after'];
/**
 * Three cuts for the first save, four choices for the sending (undefined means none), and three
 * for each of the two corrections: 3 × 4 × 3 × 3 = 108 histories.
 */
const histories = cuts.flatMap((first) =>
  [undefined, ...cuts].flatMap((flush) =>
    cuts.flatMap((second) => cuts.map((third) => ({ first, flush, second, third }))),
  ),
);

// The phone's data stays as it was before the first save, as it does when no reload gets through.
test.each(histories)('the last word stands, cut $first, sending $flush, then $second and $third', async (history) => {
  const { device, cut, records, queue } = await startClass();
  cut(history.first);
  // Only p1 is corrected afterwards. The mark of p2 is there to show that a correction of one
  // participant doesn't drop the rest of a list that may still be waiting.
  const both = [...write('o').items, ...write('o', 'late', 'p2').items];
  await device.saveAttendance({ occurrence_id: 'o', items: both }, user);
  if (history.flush) {
    cut(history.flush);
    await device.requestAttendanceFlush();
  }
  cut(history.second);
  await device.saveAttendance(write('o', 'excused'), user);
  cut(history.third);
  const { status } = await device.saveAttendance(write('o', 'absent'), user);
  // Only the last cut decides this. Whatever was lost before, an answered save must come back
  // without a status, even if it first met a conflict with a mark of its own. For example, after a
  // first cut 'after' the server holds p1 at version 1, and an unversioned correction gets through
  // only once it is put on top of that version.
  expect(status).toBe(history.third === 'nowhere' ? undefined : 'queued_offline');

  cut('nowhere');
  expect(await device.requestAttendanceFlush()).toMatchObject({ conflicts: 0, pending: 0 });
  expect([records.get('p1')?.status, records.get('p2')?.status]).toEqual(['absent', 'late']);
  expect(queue()).toEqual([]);
});

test('a correction waits for the sending under way, and is stored before it goes out itself', async () => {
  const { device, keep, answers, apply, records, queue } = await startClass();
  await keep(write('o'));
  let saving: Promise<unknown> | undefined;
  let stored: unknown;
  // The first request starts the correction while it is itself unanswered, then reaches the
  // records and loses its answer. The requests after it belong to the correction. `stored` keeps
  // only the first look at the queue, taken as the correction arrives, so a repeat after a
  // conflict can't overwrite it.
  answers['POST /attendance'] = async (body) => {
    if (saving) {
      stored ??= queue();
      return apply(body);
    }
    // Not awaited here, because the correction waits for this very request to end and the two
    // would block each other.
    saving = device.saveAttendance(write('o', 'absent'), user);
    await new Promise((resolve) => setTimeout(resolve, 20));
    apply(body);
    return 'offline';
  };
  await device.requestAttendanceFlush();
  await saving;
  // The array must match in length as well: the correction has taken the place of the earlier
  // entry instead of standing next to it.
  expect(stored).toMatchObject([{ body: write('o', 'absent') }]);
  expect(records.get('p1')?.status).toBe('absent');
});

test('a correction that waits for a save without an answer has the last word', async () => {
  const { device, answers, apply, records, queue } = await startClass();
  let saves = 0;
  answers['POST /attendance'] = async (body) => {
    // Only the first request is lost, and it never reaches the records. If the correction overtook
    // it, 'present' could be left in the queue and go out after 'absent'.
    if (saves++) return apply(body);
    await new Promise((resolve) => setTimeout(resolve, 20));
    return 'offline';
  };
  await Promise.all(['present', 'absent'].map((status) => device.saveAttendance(write('o', status as never), user)));
  await device.requestAttendanceFlush();
  expect(records.get('p1')?.status).toBe('absent');
  expect(queue()).toEqual([]);
});

test('a correction that comes while the server is asked about a lost answer meets no conflict', async () => {
  const { device, answers, cut, records } = await startClass();
  cut('after');
  await device.saveAttendance(write('o'), user);
  // The ordinary handler is put aside, because only the first question is to hang. Line by line
  // the replacement restores it, so later questions are answered at once.
  const marks = answers['GET /bootstrap'] as () => object;
  let answer = () => {};
  const asked = new Promise<void>((done) => {
    answers['GET /bootstrap'] = () => {
      done();
      answers['GET /bootstrap'] = marks;
      return new Promise((resolve) => {
        // The marks are read when `answer` is called, not when the question was asked, so the late
        // reply shows the records as they are by then.
        answer = () => resolve(marks());
      });
    };
  });
  cut('nowhere');
  // The clock is replaced before the saves start, since a timer set on the real clock would not
  // move with `advanceTimersByTimeAsync`.
  vi.useFakeTimers();
  const saves = (['late', 'absent'] as const).map((status) => device.saveAttendance(write('o', status), user));
  await asked;
  cut('after');
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  // Both saves have to settle here although the question about the marks is still open; it is
  // answered only on the next step.
  await Promise.all(saves);
  answer();
  await new Promise((done) => setTimeout(done, 50));
  cut('nowhere');
  expect(await device.requestAttendanceFlush()).toMatchObject({ conflicts: 0, pending: 0 });
  expect(records.get('p1')?.status).toBe('absent');
});

test("somebody else's change after a lost answer is a conflict, and the refused entry holds the correction", async () => {
  const { device, cut, apply, records, queue } = await startClass();
  cut('after');
  await device.saveAttendance(write('o'), user);
  // Based on version 1, the mark from the save whose answer was lost, so it becomes version 2. The
  // server now shows 'excused', which matches nothing this phone has sent, and the conflict can't
  // be explained as its own.
  apply({ occurrence_id: 'o', items: [{ participant_id: 'p1', status: 'excused', note: '', version: 1 }] });
  cut('nowhere');
  await expect(device.saveAttendance(write('o', 'absent'), user)).rejects.toMatchObject({ status: 409 });
  expect(records.get('p1')?.status).toBe('excused');
  expect(queue()).toMatchObject([{ body: write('o', 'absent'), refusal: 'Nie' }]);

  // Names version 2, so it is made in knowledge of the other person's mark. It goes through and
  // also clears the refused entry from the queue.
  await device.saveAttendance(
    { occurrence_id: 'o', items: [{ participant_id: 'p1', status: 'late', note: '', version: 2 }] },
    user,
  );
  expect(records.get('p1')?.status).toBe('late');
  expect(queue()).toEqual([]);
});

// A refusal is an answer, so the caller gets the error and nothing is stored for later. For 409
// the shared marks are loaded first, but they are empty here and explain nothing, so the same
// error comes out.
test.each([409, 403, 422, 500])('a save that is answered with %i fails and is not queued', async (status) => {
  const { device, answers, queue } = await startClass();
  answers['POST /attendance'] = refusal(status);
  await expect(device.saveAttendance(write('o'), user)).rejects.toMatchObject({ status });
  expect(queue()).toEqual([]);
});

// `told` overrides the zero counts expected of the first sending. Its `pending` also says whether
// the entry is tried again: 1 for answers that may change by themselves, 0 for those that would
// only be repeated.
test.each([
  [409, { conflicts: 1, pending: 0 }],
  [403, { refusal: 'Nie', pending: 0 }],
  [404, { refusal: 'Nie', pending: 0 }],
  [422, { refusal: 'Nie', pending: 0 }],
  [401, { pending: 1 }],
  [429, { pending: 1 }],
  [503, { pending: 1 }],
])('an entry answered with %i is kept, and sent again only if that can help', async (status, told) => {
  const { device, answers, keep, sends, queue } = await startClass();
  await keep(write('o'));
  answers['POST /attendance'] = refusal(status, 'CODE');
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 0, conflicts: 0, ...told });
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 0, conflicts: 0, pending: told.pending });
  // One request comes from `keep` and one from the first flush. The second flush adds another only
  // for a pending entry: 2 + 0 = 2 after a 403, 2 + 1 = 3 after a 503.
  expect(sends()).toHaveLength(2 + told.pending);
  expect(queue()).toMatchObject([{ body: write('o'), last_error: 'CODE' }]);
});

test('two requests make one sending, which a failure does not stop', async () => {
  const { device, answers, keep, queue } = await startClass();
  for (const id of ['silent', 'good']) await keep(write(id));
  answers['POST /attendance'] = ({ occurrence_id }) => (occurrence_id === 'silent' ? 'offline' : {});
  const [first, second] = await Promise.all([device.requestAttendanceFlush(), device.requestAttendanceFlush()]);
  expect(first).toEqual({ sent: 1, conflicts: 0, pending: 1 });
  // Compared by identity: the second caller gets the very result of the sending under way, not an
  // equal one from a sending of its own.
  expect(second).toBe(first);
  expect(queue()).toMatchObject([{ body: write('silent'), last_error: 'OFFLINE' }]);
});

test('sends only what the signed-in person saved in this organization', async () => {
  const { device, keep, sends } = await startClass();
  await keep(write('o', 'late', 'theirs'), { ...user, id: 'u2' });
  await keep(write('o', 'late', 'elsewhere'), { ...user, tenant_id: 't2' });
  await keep(write('o'));
  expect(await device.pendingAttendanceCount(user)).toBe(1);
  // The two pending entries belong to another person and to another organization. They are counted
  // but not sent, whereas the count for `user` just above leaves them out.
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 2 });
  expect(sends().at(-1)?.body).toEqual(write('o'));
});

test('a write queued while others are sent waits for the next sending', async () => {
  const { device, answers, keep } = await startClass();
  await keep(write('first'));
  let keeping: Promise<void> | undefined;
  answers['POST /attendance'] = () => {
    // Saved from inside the answer to 'first', while the flush is running. It is awaited only
    // after the flush, because waiting for it here would hold back the answer that the flush
    // needs.
    keeping = keep(write('second'));
    return {};
  };
  await device.requestAttendanceFlush();
  await keeping;
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 0 });
});

test('stops sending when somebody else signs in meanwhile', async () => {
  const { device, session, answers, keep } = await startClass();
  for (const id of ['first', 'second']) await keep(write(id));
  answers['POST /attendance'] = () => {
    // The session changes before the answer to the first entry is back. That entry still counts as
    // sent, since the server took it, but the second must not go out under another session.
    session.bumpSessionGeneration();
    return {};
  };
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 1 });
});

test('holds fifty classes and refuses the next, but no correction', async () => {
  const { device, phone, keep } = await startClass();
  // Stored content that is no list must count as an empty queue. If it made saving fail, or used
  // up a place, the fifty saves below would not all fit.
  phone.secure.set(queueKey, 'not a list');
  for (let n = 0; n < 50; n++) await keep(write(`o${n}`));
  await expect(keep(write('late'))).rejects.toThrow('Kolejka offline jest pełna');
  // Works on a full queue because 'o1' already has its entry, which the correction replaces. The
  // count therefore stays at 50.
  await keep(write('o1', 'absent'));
  expect(await device.pendingAttendanceCount()).toBe(50);
});

test('a queue that cannot be read when the network is back is announced for another try', async () => {
  const { device, events, phone } = await startClass();
  const heard = vi.fn();
  events.listen('orva-sync', heard);
  // Makes reading the storage fail. The listener can't know how many entries wait, so the event
  // carries `retry` instead of a pending count.
  phone.failing.set('SecureStorage.internalGetItem', 'Keystore is locked');
  await device.installNativeListeners(() => {});
  await phone.raise('Network', 'networkStatusChange', { connected: true });
  await vi.waitFor(() => expect(heard).toHaveBeenCalledWith({ sent: 0, conflicts: 0, retry: true }));
});

test('what is sent when the network is back is told once', async () => {
  const { device, events, answers, phone, keep } = await startClass();
  const heard = vi.fn();
  events.listen('orva-sync', heard);
  for (const id of ['slow', 'quick']) await keep(write(id));
  // The slow class takes 50 ms and the quick one answers at once. An event for each class would
  // make two calls, while a single one with `sent: 2` shows that the result is told after both
  // have ended.
  answers['POST /attendance'] = async ({ occurrence_id }) => {
    if (occurrence_id === 'slow') await new Promise((done) => setTimeout(done, 50));
    return {};
  };
  onTestFinished(await device.installNativeListeners(() => {}));
  await phone.raise('Network', 'networkStatusChange', { connected: true });
  await new Promise((done) => setTimeout(done, 100));
  expect(heard.mock.calls).toEqual([[{ sent: 2, conflicts: 0, pending: 0 }]]);
});

test('any answer has what waits for the signed-in person sent, every ten seconds at most', async () => {
  const { device, events, answers, keep, sends } = await startClass();
  const { apiRequest } = await import('../api');
  const heard = vi.fn();
  events.listen('orva-sync', heard);
  onTestFinished(await device.installNativeListeners(() => {}));
  // Keeps hold of the real timer, so that `count` can give the sending 50 ms of real time while
  // the app's own timers stand still.
  const later = setTimeout;
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const count = async () => {
    await new Promise((done) => later(done, 50));
    return sends().length;
  };
  const ask = () => apiRequest('/groups').then(count);

  await keep(write('theirs'), { ...user, id: 'u2' });
  expect(await ask()).toBe(1);
  await keep(write('o'));
  answers['POST /attendance'] = refusal(503);
  // The two requests so far came from the two calls of `keep`. The first question to the server
  // triggers a third, which gets a 503; the second question falls within the same ten seconds and
  // adds none.
  expect([await ask(), await ask()]).toEqual([3, 3]);
  expect(heard).not.toHaveBeenCalled();
  answers['POST /attendance'] = {};
  vi.advanceTimersByTime(10_000);
  // Moving the clock is enough for the fourth request, without another question to the server. The
  // entry is then gone, so asking again sends nothing more.
  expect([await count(), await ask()]).toEqual([4, 4]);
  expect(heard.mock.calls).toEqual([[{ sent: 1, conflicts: 0, pending: 1 }]]);
});

test('nothing is sent on the way into another organization, nor for whoever signs in next', async () => {
  const { device, answers, keep, sends } = await startClass();
  const { apiRequest } = await import('../api');
  onTestFinished(await device.installNativeListeners(() => {}));
  await keep(write('o'));
  // The request for the groups is answered while the change of organization is still under way.
  // Such an answer would normally set off a sending, which here might go out in the wrong context.
  answers['POST /auth/context'] = async () => {
    await apiRequest('/groups');
    return {};
  };
  await apiRequest('/auth/context', { tenant_id: 't2' });
  answers['GET /me'] = { body: { ...user, id: 'u2' } };
  await apiRequest('/auth/login', {});
  await apiRequest('/me');
  await new Promise((done) => setTimeout(done, 50));
  // The single request is the one that `keep` made itself.
  expect(sends()).toHaveLength(1);
});

/**
 * Stands for a request that hangs without an answer or an error. Saves and sendings that wait for
 * it are not awaited, and `closed` takes a rejection that nobody would otherwise handle.
 */
const never = new Promise<never>(() => {});
/** The app that waited for this is gone. */
const closed = () => {};

test.each(['a first save', 'a correction', 'what waits'])(
  '%s that hangs holds up its own class alone',
  async (hung) => {
    const { device, answers, keep, queue, apply } = await startClass();
    if (hung !== 'a first save') await keep(write('hung'));
    await keep(write('waiting', 'late', 'p2'));
    answers['POST /attendance'] = (body) => (body.occurrence_id === 'hung' ? never : apply(body));
    if (hung === 'what waits') device.requestAttendanceFlush().catch(closed);
    else device.saveAttendance(write('hung'), user).catch(closed);
    await vi.waitFor(() => expect(queue()).toContainEqual(expect.objectContaining({ body: write('hung') })));

    // The missing status shows that the save was answered and not merely queued. It uses p3
    // because p2 may already have a record from the waiting class.
    expect(await device.saveAttendance(write('other', 'late', 'p3'), user)).not.toHaveProperty('status');
    device.requestAttendanceFlush().catch(closed);
    device.saveAttendance(write('hung', 'absent'), user).catch(closed);
    // The correction is on the phone although it waits.
    await vi.waitFor(() => {
      // Only the hanging class may remain, so 'waiting' got through although the flush as a whole
      // can't finish.
      expect(queue().every(({ body }) => body.occurrence_id === 'hung')).toBe(true);
      expect(queue().at(-1)).toMatchObject({ body: write('hung', 'absent') });
    });
  },
);

const closings = [false, true].flatMap((kept) =>
  [false, true].flatMap((arrived) => [false, true].map((corrected) => ({ kept, arrived, corrected }))),
);

test.each(closings)(
  'closing the app while a save is on its way loses nothing (kept before: $kept, arrived: $arrived, corrected: $corrected)',
  async ({ kept, arrived, corrected }) => {
    const run = await startClass();
    const { device, answers, apply, keep, queue } = run;
    if (kept) await keep(write('o', 'late'));
    // Resolves once the request has reached the server, so that the app is closed with the save on
    // its way and not before it went out.
    const sent = new Promise<void>((resolve) => {
      answers['POST /attendance'] = (body) => {
        if (arrived) apply(body);
        resolve();
        return never;
      };
    });
    device.saveAttendance(write('o'), user).catch(closed);
    await sent;
    if (corrected) {
      device.saveAttendance(write('o', 'absent'), user).catch(closed);
      await vi.waitFor(() => expect(queue().at(-1)).toMatchObject({ body: write('o', 'absent') }));
    }

    // Restarts with the same storage and the same records. If the first save arrived, the server
    // holds version 1 without the phone having heard of it, and only what was stored before the
    // request went out can tell the new start that this mark is its own.
    const next = await startClass(run);
    next.cut('nowhere');
    // A single entry is sent in each of the eight cases, also when an earlier list, the save and
    // its correction were all made before closing.
    expect(await next.device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 0 });
    expect(next.records.get('p1')?.status).toBe(corrected ? 'absent' : 'present');
    expect(next.queue()).toEqual([]);
  },
);

const refused = [{ body: write('o'), refusal: 'Nie' }];

// `late` is the answer that comes after the caller has stopped waiting; undefined means that the
// server applies the write at that moment. `left` is what the queue then holds, and `told` the
// refusal announced, with an empty text for no announcement.
test.each([
  ['success', undefined, [], ''],
  ['refusal', refusal(403), refused, 'Nie'],
  ['conflict', refusal(409), refused, 'Nie'],
  ['refusal for somebody who has left', refusal(403), refused, ''],
])('a save without an answer is kept after ten seconds, and a late %s still counts', async (who, late, left, told) => {
  const { device, events, session, answers, apply, records, queue, cut } = await startClass();
  const heard = vi.fn();
  events.listen('orva-sync', ({ refusal }) => heard(refusal));
  let answer = () => {};
  answers['POST /attendance'] = (body) =>
    new Promise((resolve) => {
      answer = () => resolve(late ?? apply(body));
    });
  vi.useFakeTimers();
  const saving = device.saveAttendance(write('o'), user);
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  expect(await saving).toMatchObject({ status: 'queued_offline' });
  expect(queue()).toMatchObject([{ body: write('o') }]);
  // With the session cleared, the late refusal is still recorded on the entry, but whoever holds
  // the phone now isn't told of it.
  if (who.endsWith('left')) await session.clearSession();
  answer();
  await vi.waitFor(() => expect(queue()).toMatchObject(left));
  expect(heard.mock.calls.flat()).toEqual(told ? [told] : []);

  cut('nowhere');
  // Whatever became of the first save, a later one for the class replaces its entry, refused or
  // not.
  await device.saveAttendance(write('o', 'absent'), user);
  expect(records.get('p1')?.status).toBe('absent');
  expect(queue()).toEqual([]);
});

const storageFaults = [['internalSetItem'], ['internalGetItem'], ['internalSetItem', 'internalGetItem']];

test.each(storageFaults)('online saving needs no storage, and what it saved stays (%s %s)', async (...faults) => {
  const earlier = await startClass();
  // Leaves p1 as 'present' and p2 as 'late' in the storage that the next start inherits. The
  // online save that follows changes only p1 and can't update this entry while the storage fails.
  await earlier.keep({ occurrence_id: 'o', items: [...write('o').items, ...write('o', 'late', 'p2').items] });
  const { device, phone, cut, records, queue } = await startClass(earlier);
  for (const fault of faults) phone.failing.set(`SecureStorage.${fault}`, 'Keystore is locked');
  cut('nowhere');
  expect(await device.saveAttendance(write('o', 'absent'), user)).not.toHaveProperty('status');
  expect(records.get('p1')?.status).toBe('absent');

  cut('before');
  // With neither an answer nor a working storage nothing keeps the list, so the save has to fail
  // instead of reporting it as queued.
  await expect(device.saveAttendance(write('other'), user)).rejects.toMatchObject({ code: 'OFFLINE' });
  phone.failing.clear();
  cut('nowhere');
  // The storage still holds the old 'present' for p1. It must not go over the newer 'absent',
  // while the 'late' of p2, which was never delivered, has to be sent.
  expect(await device.requestAttendanceFlush()).toMatchObject({ conflicts: 0, pending: 0 });
  expect([...records.values()].map(({ status }) => status).sort()).toEqual(['absent', 'late']);
  expect(queue()).toEqual([]);
});

test('a storage that says nothing holds up no save, and is waited for once', async () => {
  const { device, phone, cut, keep, records } = await startClass();
  await keep(write('other', 'late', 'p2'));
  // Bound before the method is replaced, so that the other plugins still reach the original.
  const call = phone.call.bind(phone);
  phone.call = (plugin, ...rest) => (plugin === 'SecureStorage' ? never : call(plugin, ...rest));
  cut('nowhere');
  vi.useFakeTimers();
  const saves = [device.saveAttendance(write('o'), user), device.saveAttendance(write('o', 'absent'), user)];
  // One advance of five seconds has to do for both saves. If the second waited for the silent
  // storage all over again, its timer would stay on the fake clock and the test would hang.
  await vi.advanceTimersByTimeAsync(5000);
  vi.useRealTimers();
  await Promise.all(saves);
  expect(records.get('p1')?.status).toBe('absent');
});

test('a save that hangs never goes over one that its person makes after signing in again', async () => {
  const { device, session, answers, apply, cut, records } = await startClass();
  answers['POST /attendance'] = (body) => (body.items[0].status === 'present' ? never : apply(body));
  vi.useFakeTimers();
  const saves = [device.saveAttendance(write('o'), user)];
  await vi.advanceTimersByTimeAsync(1000);
  // The same person with a new session. Turns are kept by person and class, so the second save
  // still queues behind the hanging one.
  session.bumpSessionGeneration();
  saves.push(device.saveAttendance(write('o', 'absent'), user));
  // Long enough for `deliver` to give up the hanging request, which it does sixty seconds after
  // sending; only then does the turn pass to 'absent'.
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  await Promise.all(saves);
  cut('nowhere');
  await device.requestAttendanceFlush();
  expect(records.get('p1')?.status).toBe('absent');
});

test('a later save wins although its answer came late and nothing could be stored', async () => {
  const { device, phone, answers, apply, keep, records, queue, cut } = await startClass();
  await keep(write('o', 'late'));
  phone.failing.set('SecureStorage.internalSetItem', 'Keystore is locked');
  let answer = () => {};
  answers['POST /attendance'] = (body) =>
    new Promise((resolve) => {
      answer = () => resolve(apply(body));
    });
  vi.useFakeTimers();
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const saving = expect(device.saveAttendance(write('o'), user)).rejects.toMatchObject({ code: 'OFFLINE' });
  await vi.advanceTimersByTimeAsync(20_000);
  vi.useRealTimers();
  await saving;
  // The server applies 'present' only now, after the caller was told that the save had failed.
  answer();
  await vi.waitFor(() => expect(records.get('p1')?.status).toBe('present'));
  phone.failing.clear();
  cut('nowhere');
  // The storage still holds the older 'late', since nothing could be written over it. The flush
  // must drop it in favour of the save that arrived after all.
  await device.requestAttendanceFlush();
  expect(records.get('p1')?.status).toBe('present');
  expect(queue()).toEqual([]);
});

test("a gateway that gave up on the server does not make one's own marks somebody else's", async () => {
  const { device, answers, apply, records, cut, queue } = await startClass();
  // The server records the mark, and yet the phone sees a 502. The try has to stay among the
  // unanswered ones; otherwise the next save would take version 1 for somebody else's and fail
  // with a 409.
  answers['POST /attendance'] = (body) => ({ ...apply(body), status: 502 });
  await expect(device.saveAttendance(write('o'), user)).rejects.toMatchObject({ status: 502 });
  cut('nowhere');
  await device.saveAttendance(write('o', 'absent'), user);
  expect(records.get('p1')?.status).toBe('absent');
  expect(queue()).toEqual([]);
});

const scans = [
  ...cuts.map((first) => ({ first, note: '', sending: false })),
  ...['', 'Spóźni się'].flatMap((note) => [false, true].map((sending) => ({ first: undefined, note, sending }))),
];

test.each(scans)(
  'a child scanned here is not missing, though that waited (saved before: cut $first, note: "$note", on its way: $sending)',
  async ({ first, note, sending }) => {
    const { device, answers, cut, keep, apply, records, queue } = await startClass();
    const { noteTaken, takenMarks } = await import('./known-attendance');
    if (first) {
      cut(first);
      await device.saveAttendance(write('o'), user);
    }
    await keep({ occurrence_id: 'o', items: write('o', 'absent').items.map((item) => ({ ...item, note })) });
    // If the first save never reached the server, or there was none, this puts the scanned
    // 'present' there as version 1. Otherwise the mark already on the server serves as the scan.
    if (!records.size) apply(write('o'));
    const scan = () => noteTaken(takenMarks(), [...records.values()], false);
    if (!sending) scan();
    // With `sending` the scan is noted after the list has been put together, so the outgoing
    // 'absent' carries no version and meets a conflict. The handler then replaces itself, so the
    // repeat is answered plainly.
    answers['POST /attendance'] = (body) => {
      if (sending) scan();
      cut('nowhere');
      return apply(body);
    };
    expect(await device.requestAttendanceFlush()).toMatchObject({ conflicts: 0, pending: 0 });
    // The waiting 'absent' gives way to the scan, but the note written with it is still delivered.
    expect(records.get('p1')).toMatchObject({ status: 'present', note });
    expect(queue()).toEqual([]);

    // Sent home after all.
    const items = write('o', 'absent').items.map((item) => ({ ...item, version: records.get('p1')?.version }));
    await device.saveAttendance({ occurrence_id: 'o', items }, user);
    expect(records.get('p1')?.status).toBe('absent');
  },
);

test.each([false, true])('nor is one whose list was on its way for the first time (answer lost: %s)', async (lost) => {
  const { device, answers, cut, apply, records, queue } = await startClass();
  const { noteTaken, takenMarks } = await import('./known-attendance');
  answers['POST /attendance'] = (body) => {
    apply(write('o'));
    noteTaken(takenMarks(), [...records.values()], false);
    cut('nowhere');
    return lost ? 'offline' : apply(body);
  };
  await device.saveAttendance(write('o', 'absent'), user);
  // When the answer is lost, the stored entry already says 'present': the scan that came in
  // meanwhile is worked in before the list is left for later. Otherwise the conflict is settled at
  // once and nothing remains.
  expect(queue()).toMatchObject(lost ? [{ body: write('o') }] : []);
  await device.requestAttendanceFlush();
  expect(records.get('p1')?.status).toBe('present');
  expect(queue()).toEqual([]);
});

test("who is marked late, and nothing else, leaves the desk's newer note, also after a scan", async () => {
  const { device, keep, apply, records, cut } = await startClass();
  const { noteTaken, takenMarks } = await import('./known-attendance');
  const saved = (note: string, version?: number) => [{ ...write('o').items[0]!, note, version }];
  apply({ occurrence_id: 'o', items: saved('Mama odbierze o 17') });
  // `noteBefore` equals the note being saved, so only the status was changed. The desk's note,
  // written later as version 2, can therefore replace the old text without losing anything this
  // person typed. `deliver` removes `noteBefore` before sending.
  const late = { status: 'late' as const, noteBefore: 'Mama odbierze o 17' };
  await keep({ occurrence_id: 'o', items: [{ ...saved('Mama odbierze o 17', 1)[0]!, ...late }] });
  apply({ occurrence_id: 'o', items: saved('Babcia odbierze o 16', 1) });
  noteTaken(takenMarks(), [...records.values()], false);
  cut('nowhere');
  expect(await device.requestAttendanceFlush()).toMatchObject({ conflicts: 0, pending: 0 });
  expect(records.get('p1')).toMatchObject({ status: 'late', note: 'Babcia odbierze o 16' });
});

test.each([
  { saved: "the desk's newer note", lost: false, expected: { status: 'present', note: 'Babcia odbierze o 16' } },
  {
    saved: 'one of the same hand whose answer was lost',
    lost: true,
    expected: { status: 'late', note: 'Korek, Mama' },
  },
])('a note that waited over $saved: after a scan, $expected.note stands', async ({ lost, expected }) => {
  const { device, keep, apply, records, cut } = await startClass();
  const { noteTaken, takenMarks } = await import('./known-attendance');
  const late = (note: string) => ({
    occurrence_id: 'o',
    items: [{ ...write('o', 'late').items[0]!, note, noteBefore: '' }],
  });
  if (lost) {
    cut('after');
    await device.saveAttendance(late('Korek'), user);
  }
  await keep(late('Korek, Mama'));
  if (!lost)
    apply({ occurrence_id: 'o', items: [{ ...write('o', 'excused').items[0]!, note: 'Babcia odbierze o 16' }] });
  // Written past the version check of `apply`, as version 2 over the first mark. It keeps the note
  // found there: 'Korek' from the save with the lost answer, or the desk's text.
  const scanned = { ...records.get('p1')!, status: 'present' as const, version: 2 };
  records.set('p1', scanned);
  noteTaken(takenMarks(), [scanned], false);
  cut('nowhere');
  // Both lists say the note was empty before. 'Korek' is explained by the unanswered try of the
  // same person, so the longer note may go over it. The desk's text is explained by nothing, so
  // the entry ends as a conflict and the scanned mark stays.
  expect(await device.requestAttendanceFlush()).toMatchObject({ conflicts: lost ? 0 : 1 });
  expect(records.get('p1')).toMatchObject(expected);
});

test('a scan whose answer comes late does not have a later word refused', async () => {
  const { device, keep, records, cut } = await startClass();
  const { noteTaken, takenMarks } = await import('./known-attendance');
  const scanned = { ...write('o').items[0]!, occurrence_id: 'o', version: 1 };
  records.set('p1', { ...scanned, version: 2 });
  await keep({ occurrence_id: 'o', items: [{ ...write('o', 'late').items[0]!, version: 2 }] });
  // The scan is reported with version 1 although the list was made on version 2. Taking over the
  // older number would send 1 against the server's 2 and have the list refused.
  noteTaken(takenMarks(), [scanned], false);
  cut('nowhere');
  expect(await device.requestAttendanceFlush()).toMatchObject({ conflicts: 0 });
  expect(records.get('p1')).toMatchObject({ status: 'late' });
});

test('a save that finds the session over is kept for its person', async () => {
  const { device, answers, queue } = await startClass();
  // Unlike a 403, this says nothing against the list itself. The save resolves, and the entry
  // waits until its person signs in again.
  answers['POST /attendance'] = refusal(401, 'SESSION_EXPIRED');
  await device.saveAttendance(write('o'), user);
  expect(queue()).toMatchObject([{ body: write('o') }]);
});

test('an entry that cannot be read costs no other', async () => {
  const earlier = { user_id: user.id, tenant_id: user.tenant_id, body: write('o', 'late') };
  // Two entries without a usable list stand before a good one that has no `id`. The good one is
  // sent, and the other two neither count as pending nor stay in the queue.
  const stored = [null, { id: 'x', body: {} }, earlier];
  const { device, queue } = await startClass({ phone: { secure: new Map([[queueKey, stored]]) } });
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 0 });
  expect(queue()).toEqual([]);
});

test("somebody else's equal mark is theirs when one's own never left the phone", async () => {
  const { device, keep, apply, records, cut } = await startClass();
  // While the platform reports no connection, the save is stored without an attempt. That differs
  // from a lost request: there is no try that could have put a mark on the server.
  vi.stubGlobal('navigator', { onLine: false });
  await keep(write('o'));
  apply(write('o'));
  vi.stubGlobal('navigator', { onLine: true });
  cut('nowhere');
  // The server's 'present' equals the one that waited here, but equality alone doesn't make it
  // this person's. Without an attempt to explain it, the correction is refused and the other mark
  // stays.
  await expect(device.saveAttendance(write('o', 'absent'), user)).rejects.toMatchObject({ status: 409 });
  expect(records.get('p1')?.status).toBe('present');
});
