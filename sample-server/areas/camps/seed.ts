/*
 * Builds a camp season relative to today, so that one turn is under way whenever the server
 * starts. Turns come first and are stored in the camps state, then bookings are hung on them by
 * position, then attendance is marked for the earliest bookings, and equipment with its
 * reservations is added apart from these. The rows refer to one another through seedId, so the
 * positions in the arrays matter: moving a turn or a piece of equipment shifts what the later
 * tables point at.
 */
import type { CampTurn, TurnBooking } from '../../../src/panel/events/camps/api';
import type { Seeding } from '../../area';
import { addDays, iso, warsawInstant } from '../../clock';
import { seedId, seedRows } from '../../seed/random';
import type { World } from '../../world';
import { campsOf } from './state';

/**
 * Returns the turns but also pushes the day camp's own event into the world, since the first turn
 * refers to it. The winter turns share the event with seed number 0.
 */
function seedTurns(world: World, { today }: Seeding): CampTurn[] {
  const { events, documents } = world.data;
  // The length counts both end days, hence the minus one: span(-2, 5) starts two days ago and ends
  // two days from now, the same days as the event of the day camp. Payment falls due 14 days
  // before the start.
  const span = (from: number, length: number) => ({
    start: addDays(today, from),
    end: addDays(today, from + length - 1),
    due: addDays(today, from - 14),
  });
  const city = {
    name: 'Półkolonie z Latawcem',
    type: 'camp' as const,
    start: addDays(today, -2),
    end: addDays(today, 2),
    location: 'Latawiec Śródmieście',
    capacity: 12,
    price: 69_000,
    image: 'art' as const,
    published: true,
    description: 'Pięć dni od 8:00 do 16:00: ruch, pracownia i wycieczki po mieście.',
  };
  events.push({ ...city, id: seedId('event', 'day camp'), version: 1 });
  const mountains = {
    event_id: seedId('event', 0),
    price: 189_000,
    deposit: 40_000,
    checklist: ['Kask i gogle', 'Strój do tańca i buty na zmianę', 'Legitymacja szkolna', 'Leki z opisem dawkowania'],
    transport: 'Autokar spod Latawca Śródmieście o 7:30, powrót ostatniego dnia około 18:00.',
    accommodation: 'Pensjonat przy stoku, pokoje trzy- i czteroosobowe, cztery posiłki. Rano narty, po południu sala.',
    contact: 'Kierowniczka wyjazdu, tel. 600 000 140',
  };
  return seedRows('turn', [
    {
      name: city.name,
      event_id: seedId('event', 'day camp'),
      ...span(-2, 5),
      capacity: city.capacity,
      price: city.price,
      deposit: 15_000,
      checklist: ['Bidon', 'Strój sportowy', 'Kurtka od deszczu'],
      accommodation: 'Codziennie od 8:00 do 16:00, z obiadem i podwieczorkiem.',
      published: true,
    },
    { ...mountains, name: 'Zimowisko: turnus I', ...span(40, 7), capacity: 10, published: true },
    {
      ...mountains,
      name: 'Zimowisko: turnus II',
      ...span(47, 7),
      capacity: 16,
      documents: documents.slice(0, 1).map(({ id }) => id),
      published: true,
    },
    { ...mountains, name: 'Zimowisko: turnus dla nastolatków', ...span(54, 7), capacity: 14, published: false },
  ]);
}

/** How many are booked, wait and have cancelled on each turn. The first is under way, the second is full. */
const filling = [
  [8, 0, 0],
  [10, 2, 1],
  [5, 0, 0],
] as const;

/**
 * Writes records straight into the state, without the document and capacity checks or the charges
 * of the booking route. It reads the turns from the state, so they must be stored before it runs.
 */
function seedBookings(world: World, { now, today }: Seeding): void {
  const { turns, bookings, daily } = campsOf(world);
  const [own, ...others] = world.data.participants;
  // Age is the difference of calendar years, whatever the month of birth. A missing birth date
  // gives NaN, which fails both comparisons and leaves that child out.
  const children = others.slice(5).filter(({ birth_date }) => {
    const age = Number(today.slice(0, 4)) - Number(birth_date?.slice(0, 4));
    return age >= 9 && age <= 13;
  });
  const add = (turn: CampTurn, participant_id: string, status: TurnBooking['status']) =>
    bookings.push({
      id: seedId('turn booking', bookings.length),
      version: 1,
      turn_id: turn.id,
      participant_id,
      status,
    });

  if (own && turns[0]) add(turns[0], own.id, 'booked');
  for (const [place, [booked, waiting, cancelled]] of filling.entries()) {
    for (const [status, count] of [
      ['booked', booked],
      ['waiting', waiting],
      ['cancelled', cancelled],
    ] as const) {
      // splice takes the children off the shared list, so nobody is booked twice across the turns.
      // When the list runs short, the later places get fewer bookings instead of an error.
      for (const child of children.splice(0, count)) add(turns[place] as CampTurn, child.id, status);
    }
  }
  const day = iso(now).slice(0, 10);
  // The first bookings belong to the turn under way, so today is a valid day for their marks. The
  // fourth one, at place 3, is excused and the rest are present.
  for (const [place, { id }] of bookings.slice(0, 5).entries()) {
    daily.push({ booking_id: id, day, status: place === 3 ? 'excused' : 'present', version: 1 });
  }
}

function seedEquipment(world: World, { today }: Seeding): void {
  const camps = campsOf(world);
  const { branches } = world.data;
  // Columns are name, type, position of the branch, quantity, state and days until the inspection,
  // where 0 stands for no inspection date.
  const rows = [
    ['Bus dziewięcioosobowy', 'vehicle', 0, 1, 'available', 75],
    ['Zestawy do robotyki', 'equipment', 0, 12, 'available', 0],
    ['Gitary klasyczne 3/4', 'instrument', 1, 6, 'available', 0],
    ['Tory na basenie', 'lane', 2, 3, 'available', 0],
    ['Nagłośnienie sceniczne', 'equipment', 0, 1, 'maintenance', 6],
  ] as const;
  camps.equipment = seedRows(
    'equipment',
    rows.map(([name, type, branch, quantity, state, inspection]) => ({
      name,
      type,
      branch_id: branches[branch]?.id ?? seedId('branch', 0),
      quantity,
      state,
      inspection_due: inspection ? addDays(today, inspection) : '',
    })),
  );
  // Columns are position in the equipment rows, quantity, days from today, hours and status. The
  // first row reserves 8 of the 12 robotics kits 11 days from now; the last lies 6 days back and
  // is already released.
  const lent = [
    [1, 8, 11, '09:00', '14:00', 'reserved'],
    [0, 1, 1, '08:30', '16:00', 'reserved'],
    [2, 4, -6, '16:00', '19:00', 'released'],
  ] as const;
  camps.reservations = seedRows(
    'equipment reservation',
    lent.map(([resource, quantity, day, from, to, status]) => ({
      resource_id: seedId('equipment', resource),
      quantity,
      start: warsawInstant(addDays(today, day), from),
      end: warsawInstant(addDays(today, day), to),
      status,
    })),
  );
}

export function seedCamps(world: World, seeding: Seeding): void {
  campsOf(world).turns = seedTurns(world, seeding);
  seedBookings(world, seeding);
  seedEquipment(world, seeding);
}
