/*
 * Fills the sample data with declared times, leaves and one substitution request for each status.
 * The requests are written out directly with a finished history, so they have to look as if they
 * had gone through the steps of the real routes. They are tied to coming classes, which must
 * therefore exist before this runs.
 */
import type { ClassOccurrence, StaffingStatus } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, days, hours, iso, warsawInstant } from '../../clock';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';
import { staffingRequestsOf } from './state';

/** Declared times, one leave that leaves classes without their instructor, and substitutions in every state. */
export function seedStaffing(world: World, { now, today }: Seeding): void {
  const { data } = world;
  const leaders = data.staff.filter(({ role }) => role.startsWith('Instruktor'));
  // With fewer leaders than the index asks for, this gives an empty string.
  const user = (index: number) => leaders[index]?.user_id ?? '';
  // Day numbers count from today, and the range runs from 08:00 on the first day to 20:00 on the
  // last: 6 and 10 give one unbroken leave over five days.
  const range = (leader: number, name: string, status: 'available' | 'leave', from: number, to: number) => ({
    staff_id: user(leader),
    name,
    status,
    start: warsawInstant(addDays(today, from), '08:00'),
    end: warsawInstant(addDays(today, to), '20:00'),
  });
  data.availability = seedRows('availability', [
    range(0, 'Mogę poprowadzić zastępstwa', 'available', 3, 3),
    range(1, 'Urlop', 'leave', 6, 10),
    range(5, 'Wolne popołudnia', 'available', 1, 5),
    range(2, 'Konferencja plastyczna', 'leave', 20, 22),
  ]);

  const staffName = (id: string | null | undefined) => data.staff.find(({ user_id }) => user_id === id)?.name ?? '';
  /** Somebody who leads nothing else at that time. */
  const freeLeader = ({ start, end }: ClassOccurrence) => {
    // Classes that merely touch do not overlap: one ending at 17:00 leaves its instructor free at
    // 17:00. The class itself is among them, so its own instructor counts as busy.
    const busy = data.occurrences.filter((one) => one.start < end && start < one.end).map((one) => one.instructor_id);
    return leaders.findLast(({ user_id }) => !busy.includes(user_id))?.user_id ?? '';
  };
  const path: StaffingStatus[] = ['open', 'offered', 'accepted', 'applied'];
  // More than a day ahead, so the requests do not point to classes that are about to start.
  const coming = data.occurrences.filter(
    ({ start, status, instructor_id }) => status === 'scheduled' && instructor_id && Date.parse(start) > now + days(1),
  );
  const requests: [leader: number, status: StaffingStatus, reason: string][] = [
    [0, 'open', 'Mam wtedy badania kontrolne.'],
    [3, 'offered', 'Wyjazd z reprezentacją szkoły na zawody robotów.'],
    [4, 'accepted', 'Zebranie u syna w szkole.'],
    [5, 'applied', 'Kontuzja kolana, wracam za tydzień.'],
    [6, 'cancelled', 'Jednak dam radę przyjść.'],
  ];
  const seeded = seedRows(
    'staffing',
    requests.flatMap(([leader, status, reason]) => {
      const original = user(leader);
      const occurrence = coming.find(({ instructor_id }) => instructor_id === original);
      // A leader without a coming class gets no request, so fewer than five may be seeded.
      if (!occurrence) return [];
      const target = freeLeader(occurrence);
      // For "accepted", at index 2, the slice gives open, offered and accepted. "cancelled" is not
      // in the path and would give an empty list, hence its own steps.
      const steps = status === 'cancelled' ? (['open', 'cancelled'] as const) : path.slice(0, path.indexOf(status) + 1);
      const hasTarget = steps.length > 1 && status !== 'cancelled';
      // Only an applied substitution has changed its class; the original instructor was read
      // above.
      if (status === 'applied') occurrence.instructor_id = target;
      // One version per step, as if each had raised it. The steps lie six hours apart, the first
      // 30 hours ago, so the four of an applied request fall 30, 24, 18 and 12 hours back.
      return {
        version: steps.length,
        status,
        name: occurrence.name,
        occurrence: {
          id: occurrence.id,
          start: occurrence.start,
          end: occurrence.end,
          room_id: occurrence.room_id ?? null,
        },
        requester_id: original,
        original_id: original,
        original_name: staffName(original),
        target_id: hasTarget ? target : '',
        target_name: hasTarget ? staffName(target) : '',
        reason,
        history: steps.map((step, index) => ({
          status: step,
          at: iso(now - hours(30 - index * 6)),
          version: index + 1,
          ...(step !== 'open' && hasTarget ? { target_name: staffName(target) } : {}),
        })),
      };
    }),
  );
  staffingRequestsOf(world).push(...seeded);
}
