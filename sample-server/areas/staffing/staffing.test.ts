/*
 * Runs substitutions, declared times and the handover of a group through the server's own paths,
 * in a small club with an owner and two instructors. Most checks read the answers, while some look
 * straight at the club's data, whose records are changed in place and so show each step at once.
 * The order of calls within a test matters, because every step raises the version that the next
 * one must send.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { hours, minutes } from '../../clock';
import { makeAccount } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { noticesOf } from '../notifications/state';
import { staffingRequestsOf } from './state';

// Gives the real clock back, so that time moved in one test does not reach the next.
afterEach(() => void vi.useRealTimers());

type Club = Awaited<ReturnType<typeof smallClub>>;
type Send = Club['owner'];

/** A request of the sample instructor for the class "dance", and a way to act on it with its latest version. */
async function openRequest({ instructor, world }: Club) {
  const wanted = { occurrence_id: 'dance', expected_version: 1, reason: 'Nie mogę tego dnia' };
  const { id } = (await instructor('/staffing/requests', wanted)).answer;
  // New requests go to the front, so the one just sent is the first. This is the stored record
  // itself and not a copy.
  const request = staffingRequestsOf(world)[0]!;
  // The version is read at each call, so the steps can follow one another without passing it
  // along.
  const act = async (who: Send, step: string, values = {}) =>
    (await who(`/staffing/requests/${id}/${step}`, { version: request.version, ...values })).answer;
  return { id, request, act };
}

test('a substitute is proposed, agrees and takes over only once the change is approved', async () => {
  const club = await smallClub();
  const { world, addClass, owner, instructor, otherInstructor, natalia, iga } = club;
  const dance = addClass('dance', '2026-03-12', '17:00');
  const { request, act } = await openRequest(club);

  expect((await act(instructor, 'offer', { instructor_id: iga })).code).toBe('POLICY_DENIED');
  await act(owner, 'offer', { instructor_id: iga });
  // The instructor made the request, but the offer went to somebody else, who alone may answer.
  expect((await act(instructor, 'decision', { decision: 'accept' })).code).toBe('POLICY_DENIED');
  expect(await act(otherInstructor, 'decision', { decision: 'decline' })).toMatchObject({ status: 'open' });
  expect(request.target_id).toBeUndefined();
  await act(owner, 'offer', { instructor_id: iga });
  // The person asked sees the request without its reason; the one who wrote it still sees it
  // below.
  expect((await otherInstructor('/staffing')).answer.items).toMatchObject([{ status: 'offered', reason: '' }]);
  expect((await instructor('/staffing')).answer.items).toMatchObject([{ reason: 'Nie mogę tego dnia' }]);
  await act(otherInstructor, 'decision', { decision: 'accept' });
  // Agreeing changes the request and not the class, which keeps its instructor and version.
  expect(dance).toMatchObject({ instructor_id: natalia, version: 1 });

  // The room alone is not enough; the review of qualifications has to be confirmed.
  expect((await act(owner, 'preview', { room_id: 'hall' })).code).toBe('VALIDATION');
  const choice = { room_id: 'hall', qualifications_reviewed: true };
  const late = await act(owner, 'preview', choice);
  expect(late).toMatchObject({ before: { instructor: 'natalia' }, after: { instructor: 'iga', room: 'Sala duża' } });
  const apply = async (id: string) => (await owner(`/staffing/previews/${id}/apply`, { confirm: true })).answer;
  // Six minutes are enough to outdate the preview, though the request has not changed meanwhile.
  aheadBy(minutes(6));
  expect((await apply(late.id)).code).toBe('PREVIEW_EXPIRED');

  const { id } = await act(owner, 'preview', choice);
  expect(await apply(id)).toMatchObject({ status: 'applied' });
  expect(dance).toMatchObject({ instructor_id: iga, version: 2 });
  // Applying raised the request from version 5 to 6, and the preview still holds 5.
  expect((await apply(id)).code).toBe('VERSION_CONFLICT');
  // The declined offer stays in the history: open at 3 is the decline, offered at 4 the second
  // offer.
  expect(request.history.map(({ status, version }) => [status, version])).toEqual([
    ['open', 1],
    ['offered', 2],
    ['open', 3],
    ['offered', 4],
    ['accepted', 5],
    ['applied', 6],
  ]);
  // An applied request is past the stages that a decision accepts, even for the owner.
  expect((await act(owner, 'decision', { decision: 'cancel' })).code).toBe('STAFFING_STATUS');
  const guardian = world.accounts.find(({ role }) => role === 'parent')!.id;
  // Families hear of it once, when the change is applied. The offers, the decline and the expired
  // preview send them nothing.
  expect(noticesOf(world).filter(({ user_id }) => user_id === guardian)).toHaveLength(1);
});

test('free people come first, then those who declared the time, then those with less to do that day', async () => {
  const club = await smallClub();
  const { world, addClass, owner, otherInstructor, iga } = club;
  const dance = addClass('dance', '2026-03-12', '17:00');
  // Another group and another room, so these classes can conflict with the dance class through
  // their instructor alone.
  const others = { group_id: 'chess', room_id: 'closet' };
  for (const id of ['away', 'idle', 'declared']) {
    world.accounts.push({ ...makeAccount(id, id, 'instructor'), id });
    world.data.staff.push({ id, version: 1, user_id: id, name: id, role: 'Instruktor' });
  }
  // At noon, clear of the class at 17:00: iga stays free but has 60 minutes that day, which puts
  // her behind the others who are free.
  addClass('chess', '2026-03-12', '12:00', { ...others, instructor_id: iga });
  const { start, end } = dance;
  const range = { version: 1, name: '', start, end };
  // Both ranges match the class exactly, which is enough to cover it: one rules its person out,
  // the other moves its person up.
  world.data.availability.push({ ...range, id: '1', staff_id: 'away', status: 'leave' });
  world.data.availability.push({ ...range, id: '2', staff_id: 'declared', status: 'available' });

  const { id, act } = await openRequest(club);
  const { items } = (await owner(`/staffing/requests/${id}/candidates`)).answer;
  // The array fixes the order. Being free decides first, then the declared time sets "declared"
  // before "idle", and 0 minutes come before 60.
  expect(items).toMatchObject([
    { user_id: 'declared', eligible: true, availability: 'declared', day_minutes: 0 },
    { user_id: 'idle', eligible: true, availability: 'none', day_minutes: 0 },
    { user_id: iga, eligible: true, day_minutes: 60 },
    { user_id: 'away', eligible: false, reason: 'Prowadzący ma w tym czasie zaplanowaną nieobecność.' },
  ]);
  // Being on the list does not make somebody eligible, so the offer is refused.
  expect((await act(owner, 'offer', { instructor_id: 'away' })).code).toBe('STAFFING_CONFLICT');

  // Whoever agreed may have got another class meanwhile.
  await act(owner, 'offer', { instructor_id: iga });
  await act(otherInstructor, 'decision', { decision: 'accept' });
  // Starts at 17:30, while the dance class that began at 17:00 is still on. The preview has to
  // notice it, although the offer was fine.
  addClass('more chess', '2026-03-12', '17:30', { ...others, instructor_id: iga });
  const preview = { room_id: 'hall', qualifications_reviewed: true };
  expect((await act(owner, 'preview', preview)).code).toBe('SCHEDULE_CONFLICT');
});

test('instructors see and change their own requests and times', async () => {
  const club = await smallClub();
  const { addClass, owner, instructor, otherInstructor, natalia, iga } = club;
  addClass('dance', '2026-03-12', '17:00');
  const { act } = await openRequest(club);
  const again = { occurrence_id: 'dance', expected_version: 1, reason: 'Jeszcze raz' };
  // The owner may ask for this class but meets the open request; the other instructor below is
  // stopped earlier, for having no part in the class.
  expect((await owner('/staffing/requests', again)).answer.code).toBe('STAFFING_EXISTS');
  expect((await otherInstructor('/staffing/requests', again)).status).toBe(403);
  expect((await otherInstructor('/staffing')).answer.items).toEqual([]);
  expect((await act(otherInstructor, 'decision', { decision: 'cancel' })).code).toBe('POLICY_DENIED');

  const start = new Date().toISOString();
  // Names natalia although the other instructor sends it; the entry must still become iga's own.
  const leave = { name: 'Urlop', staff_id: natalia, status: 'leave', start, end: new Date(Date.now() + hours(1)) };
  const own = (await otherInstructor('/staffing/availability', leave)).answer;
  expect(own.staff_id).toBe(iga);
  // An instructor does not see the times of another, whereas the owner does.
  expect((await instructor('/staffing')).answer.availability).toEqual([]);
  expect((await owner('/staffing')).answer.availability).toEqual([own]);
  expect((await instructor(`/staffing/availability/${own.id}/archive`, { version: 1 })).status).toBe(403);
  await otherInstructor(`/staffing/availability/${own.id}/archive`, { version: 1 });
  expect((await owner('/staffing')).answer.availability).toEqual([]);
  // The end equals the start, and an empty range is refused.
  expect((await owner('/staffing/availability', { ...leave, end: start })).answer.code).toBe('VALIDATION');
});

test("a group's new instructor gets its coming classes, but neither a substitute's nor one at a busy time", async () => {
  const { world, addClass, owner, natalia, iga } = await smallClub();
  // The owner leads one class here, as somebody who is neither the former nor the new instructor.
  const { id: other } = (await owner('/me')).answer;
  // One class for each case: already held, led by the former instructor, led by nobody, led by a
  // substitute, and one at which the new person is busy.
  const classes = [
    addClass('held', '2026-03-03', '17:00'),
    addClass('hers', '2026-03-12', '17:00'),
    addClass('nobody’s', '2026-03-13', '17:00', { instructor_id: null }),
    addClass('substitute’s', '2026-03-14', '17:00', { instructor_id: other }),
    addClass('busy', '2026-03-15', '17:00'),
  ];
  // Overlaps "busy", which starts at 17:00 the same day, and so keeps iga from taking it.
  addClass('chess', '2026-03-15', '17:30', { group_id: 'chess', room_id: 'closet', instructor_id: iga });
  const lead = async (instructor_id: string | null) => {
    // Each change raises the group's version, so it is read anew before every call.
    const { version } = world.data.groups[0]!;
    return (await owner('/resources/groups/dance', { instructor_id, version }, 'PATCH')).answer.message;
  };
  const leaders = () => classes.map(({ instructor_id }) => instructor_id);

  // Four classes are coming, as "held" is over. Two are taken over, which leaves 4 - 2 = 2
  // unchanged: the substitute's and the busy one.
  expect(await lead(iga)).toContain('z nowym prowadzącym: 2, bez zmian: 2.');
  expect(leaders()).toEqual([natalia, iga, iga, other, natalia]);
  // With nobody in between it comes to the same.
  await lead(null);
  // Only iga's two classes lose their instructor. "busy" stayed with natalia, who is not the
  // former instructor at this point.
  expect(leaders()).toEqual([natalia, null, null, other, natalia]);
  await lead(natalia);
  // The former instructor is now nobody, so natalia gets the two classes without one, and the
  // substitute stays throughout.
  expect(leaders()).toEqual([natalia, natalia, natalia, other, natalia]);
});
