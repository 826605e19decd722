/*
 * Plays attendance writes through a phone whose server answers and secure storage the tests set.
 * Writes go into the queue first, a flush sends them, and the tally it returns is compared with
 * what the queue still holds. An entry in `answers` is keyed by method and path, and may be a
 * body, a refusal, "offline" or a function that decides for each request.
 */
import { expect, test, vi } from 'vitest';
import type { AttendanceMark, AttendanceWrite } from '../records';
import { refusal, startPhone, user } from './testing';

/**
 * One participant with one mark is enough: the tests tell writes apart by the class alone.
 */
const write = (occurrence_id: string): AttendanceWrite => ({
  occurrence_id,
  items: [{ participant_id: 'p1', status: 'present', note: '' }],
});
const queueKey = 'orva_attendance_queue';

test('sends what waits once, keeps what failed, and tells conflicts apart', async () => {
  const { device, phone, answers, requests } = await startPhone();
  for (const id of ['good', 'conflict', 'silent']) await device.queueOfflineAttendance(write(id), user);
  // Three fates in one flush: "good" is accepted, "conflict" is refused with 409, and "silent"
  // gets no answer.
  answers['POST /attendance'] = ({ occurrence_id }) =>
    occurrence_id === 'conflict' ? refusal(409, 'VERSION_CONFLICT') : occurrence_id === 'silent' ? 'offline' : {};

  // The second call joins the flush under way: both give the very same object, and three requests
  // go out instead of six.
  const [first, second] = await Promise.all([device.requestAttendanceFlush(), device.requestAttendanceFlush()]);

  // A conflict is counted twice, as a conflict and among the pending, because its write stays in
  // the queue: "conflict" and "silent" make 2.
  expect(first).toEqual({ sent: 1, conflicts: 1, pending: 2 });
  expect(second).toBe(first);
  expect(requests.filter(({ name }) => name === 'POST /attendance')).toHaveLength(3);
  expect(phone.secure.get(queueKey)).toMatchObject([
    { body: write('conflict'), last_error: 'VERSION_CONFLICT' },
    { body: write('silent'), last_error: 'OFFLINE' },
  ]);
});

test('sends only what the signed-in person saved in this organization', async () => {
  const { device, requests } = await startPhone();
  await device.queueOfflineAttendance(write('theirs'), { ...user, id: 'u2' });
  await device.queueOfflineAttendance(write('elsewhere'), { ...user, tenant_id: 't2' });
  await device.queueOfflineAttendance(write('mine'), user);

  // The other person's write and the one from the other organization are neither sent nor dropped;
  // they are the 2 still pending.
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 2 });
  expect(requests.at(-1)?.body).toEqual(write('mine'));
});

test('a write queued while others are sent waits for the next sending', async () => {
  const { device, answers } = await startPhone();
  await device.queueOfflineAttendance(write('first'), user);
  // The second write arrives while the first is being answered. The handler then replaces itself,
  // or the next flush would queue yet another write.
  answers['POST /attendance'] = async () => {
    await device.queueOfflineAttendance(write('second'), user);
    answers['POST /attendance'] = {};
    return {};
  };
  await device.requestAttendanceFlush();
  expect(await device.pendingAttendanceCount()).toBe(1);
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 0 });
});

test('stops sending when somebody else signs in meanwhile', async () => {
  const { device, session, answers } = await startPhone();
  await device.queueOfflineAttendance(write('first'), user);
  await device.queueOfflineAttendance(write('second'), user);
  // The generation changes while the first write is being answered. That write still counts as
  // sent, but the second must not go out under somebody else's session.
  answers['POST /attendance'] = () => {
    session.bumpSessionGeneration();
    return {};
  };
  expect(await device.requestAttendanceFlush()).toEqual({ sent: 1, conflicts: 0, pending: 1 });
});

test('holds fifty writes and refuses the next', async () => {
  const { device, phone } = await startPhone();
  // Stored data that is not a list counts as an empty queue, so all fifty writes still fit.
  phone.secure.set(queueKey, 'not a list');
  for (let n = 0; n < 50; n++) await device.queueOfflineAttendance(write(`o${n}`), user);
  await expect(device.queueOfflineAttendance(write('late'), user)).rejects.toThrow('Kolejka offline jest pełna');
  expect(await device.pendingAttendanceCount()).toBe(50);
});

test('refused writes end once the server has the same marks or the class was saved again', async () => {
  const { device, answers } = await startPhone();
  for (const id of ['same', 'different', 'saved']) await device.queueOfflineAttendance(write(id), user);
  answers['POST /attendance'] = refusal(409, 'VERSION_CONFLICT');
  await device.requestAttendanceFlush();
  // The refused write of this class stays beside the new one, so the queue now holds four entries:
  // three refused and one waiting.
  await device.queueOfflineAttendance(write('saved'), user);

  const mark = (occurrence_id: string, status: string) =>
    ({ occurrence_id, participant_id: 'p1', status, version: 2 }) as AttendanceMark;
  // "same" goes, since the server's record also says present, and its missing note equals an empty
  // one. "different" says absent there and stays, which leaves three of the four.
  await device.dropSettledAttendance([mark('same', 'present'), mark('different', 'absent')], user);
  expect(await device.pendingAttendanceCount()).toBe(3);
  expect(await device.refusedAttendance('different', user)).toMatchObject([{ items: write('different').items }]);
  expect(await device.refusedAttendance('saved', user)).toHaveLength(1);
  expect(await device.refusedAttendance('different', { ...user, id: 'u2' })).toEqual([]);
  // Takes away only the refused entry of "saved". The waiting one and the refused "different"
  // remain.
  await device.dropRefusedAttendance('saved', user);
  // What was never sent stays.
  expect(await device.pendingAttendanceCount()).toBe(2);
});

test('a sending that fails as a whole is announced for another try', async () => {
  const { device, events, answers, phone } = await startPhone();
  const heard = vi.fn();
  events.listen('orva-sync', heard);
  await device.queueOfflineAttendance(write('first'), user);
  // Already the question who is signed in fails, so no write gets a result of its own: the event
  // tells 0 sent and 0 conflicts, and asks for a retry.
  answers['GET /me'] = 'offline';
  await device.installNativeListeners(() => {});
  // The listeners have to be installed before this, as it is the returning network that starts the
  // sending here.
  await phone.raise('Network', 'networkStatusChange', { connected: true });
  await vi.waitFor(() => expect(heard).toHaveBeenCalledWith({ sent: 0, conflicts: 0, retry: true }));
  expect(await device.pendingAttendanceCount()).toBe(1);
});
