/*
 * Offers seven sample slots on the coming open days and books two of them. Each row of the table
 * points by position to an open day, a kind of meeting, a participant and a pass, so the outcome
 * depends on the order of those lists. Passes have to be seeded earlier, or the booking that uses
 * one is left without it.
 */
import type { Seeding } from '../../area';
import { addDays, iso, minutes, warsawInstant, weekday } from '../../clock';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { closureOn } from '../calendar/rules';
import { passesOf } from '../passes/state';

/** Times for individual meetings, some of them booked. */
export function seedAppointments(world: World, { today }: Seeding): void {
  const { data } = world;
  const people = data.participants;
  // The `leader` numbers below are positions in this filtered list, not in the whole staff.
  const leaders = data.staff.filter(({ role }) => role.startsWith('Instruktor'));
  const kinds = {
    guitar: { name: 'Gitara, lekcja indywidualna', leader: 6, room: 1, price: 10000 },
    english: { name: 'Angielski, konwersacje', leader: 4, room: 7, price: 9000 },
    dance: { name: 'Konsultacja z trenerką', leader: 0, room: 0, price: 12000 },
    trial: { name: 'Robotyka, bezpłatna lekcja próbna', leader: 3, room: 5, price: 0 },
  };
  // Early afternoons, when the rooms are still free.
  const slots: [openDay: number, time: string, kind: keyof typeof kinds, bookedBy?: number, pass?: number][] = [
    [0, '13:30', 'guitar', 0, 0],
    [1, '13:30', 'guitar'],
    [2, '14:00', 'english', 20],
    [3, '14:00', 'english'],
    [4, '13:00', 'dance'],
    [5, '13:30', 'guitar'],
    [6, '14:00', 'trial'],
  ];
  // Candidates are the 21 days from tomorrow on. The rows use positions 0 to 6, so at least seven
  // days must remain after the filter.
  const openDays = Array.from({ length: 21 }, (_, index) => addDays(today, index + 1)).filter(
    (day) => weekday(day) < 6 && !closureOn(world, day, null),
  );
  for (const [index, [openDay, time, kind, bookedBy, pass]] of slots.entries()) {
    const { name, leader, room, price } = kinds[kind];
    const start = warsawInstant(openDays[openDay] as string, time);
    const id = seedId('slot', index);
    data.appointments.slots.push({
      id,
      version: 1,
      name,
      instructor_id: leaders[leader]?.user_id ?? '',
      room_id: data.rooms[room]?.id ?? '',
      start,
      end: iso(Date.parse(start) + minutes(60)),
      price,
      cancel_hours: 24,
      available: bookedBy === undefined,
    });
    // Compared with `undefined` because 0 is a valid position: the first row books participant 0.
    if (bookedBy === undefined) continue;
    // The position wraps around in a short list: 20 among 12 people gives the one at 8.
    const participant = people[bookedBy % people.length]!;
    data.appointments.bookings.push({
      id: seedId('booking', index),
      version: 1,
      slot_id: id,
      participant_id: participant.id,
      participant_name: participant.name,
      status: 'booked',
      pass_id: pass === undefined ? null : (passesOf(world)[pass]?.id ?? null),
    });
  }
}
