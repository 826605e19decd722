/*
 * Fills a seeded world with what people owe and have booked: monthly charges, passes with their
 * visits, slots for individual meetings and offers of free seats. The functions append to the
 * world they are given and find participants, groups, staff and rooms by their position in lists
 * seeded before, so reordering those lists changes who gets what. Dates are counted from the given
 * day or instant, which keeps each state, such as expired or scheduled, true whenever the data is
 * built.
 */
import type { InvoiceStatus, Pass } from '../../src/core/records';
import { charge } from '../charges';
import { addDays, hours, iso, minutes, warsawInstant } from '../clock';
import type { StoredInvoice, World } from '../world';
import { ownChildren } from './program';
import { type Chance, seedId } from './random';

const months = 'styczeń luty marzec kwiecień maj czerwiec lipiec sierpień wrzesień październik listopad grudzień'.split(
  ' ',
);

/** How a month's charges have been paid: the share of all up to each row. */
const outcomes: Record<'last' | 'this', [InvoiceStatus, number][]> = {
  last: [
    ['paid', 0.9],
    ['unpaid', 0.95],
    ['partial', 0.98],
    ['cancelled', 1],
  ],
  this: [
    ['paid', 0.55],
    ['unpaid', 0.92],
    ['partial', 0.98],
    ['cancelled', 1],
  ],
};

/** A charge for the last and for the present month of every place in a group. */
export function addInvoices({ data }: World, today: string, chance: Chance): void {
  const places = data.enrollments.filter(({ status }) => status === 'active');
  const groups = new Map(data.groups.map((group) => [group.id, group]));
  // Relies on the sample parent's children being the first participants; anyone put before them
  // would get their payment record instead.
  const own = new Set(data.participants.slice(0, ownChildren.length).map(({ id }) => id));
  for (const [month, age] of [
    ['last', 38],
    ['this', 8],
  ] as const) {
    // The charge day decides the month's name. With today at 2025-05-20, the two rounds fall on
    // 2025-04-12 and 2025-05-12, and the first is named "kwiecień 2025".
    const day = addDays(today, -age);
    const monthName = `${months[Number(day.slice(5, 7)) - 1]} ${day.slice(0, 4)}`;
    for (const { id, participant_id, group_id, created_at = '' } of places) {
      // Places taken after the charge was made are not billed for it. The instants are compared as
      // text, so both need the same format; a place without a date counts as the oldest and is
      // billed.
      if (created_at > warsawInstant(day, '06:00')) continue;
      const amount = groups.get(group_id)?.price ?? 0;
      const roll = chance.next();
      // The limits are running totals, so the first row that reaches the roll wins. A roll of 0.93
      // gives unpaid for the last month but partial for this one.
      let status = outcomes[month].find(([, limit]) => roll <= limit)?.[0] ?? 'paid';
      // The sample parent has paid everything but this month's second half.
      if (own.has(participant_id)) status = month === 'last' || data.invoices.length % 2 ? 'paid' : 'unpaid';
      // A partial payment is half the price, rounded to a multiple of 100: 25500 gives 12800.
      // Unpaid and cancelled charges have nothing paid.
      const paid = status === 'paid' ? amount : status === 'partial' ? Math.round(amount / 200) * 100 : 0;
      // This month's charge day is eight days ago, so a delay of up to seven days still puts the
      // payment in the past. Where the amount is 0 there is no payment date and no entry, even if
      // the status is paid.
      const paidAt = paid ? warsawInstant(addDays(day, chance.between(0, 7)), '10:00') : null;
      const name = `NAL/${day.slice(0, 4)}/${String(data.invoices.length + 1).padStart(4, '0')}`;
      const invoice: StoredInvoice = {
        id: seedId('invoice', data.invoices.length),
        version: paid || status === 'cancelled' ? 2 : 1,
        name,
        participant_id,
        enrollment_id: id,
        amount,
        paid_amount: paid,
        status,
        // Half of this month's charges are due in some days.
        due: addDays(day, month === 'this' && chance.hits(0.6) ? 14 : 7),
        description: `${groups.get(group_id)?.name}, ${monthName}`,
        created_at: warsawInstant(day, '06:00'),
        updated_at: paidAt ?? warsawInstant(day, '06:00'),
        paid_at: status === 'paid' ? paidAt : null,
      };
      // Partial payments get an entry too, for the part paid, although their `paid_at` stays null.
      // The reference grows from the invoice's name, which is different for each invoice.
      if (paidAt) {
        const method = chance.hits(0.8) ? 'bank_transfer' : 'cash';
        invoice.entries = [
          {
            reference: seedId('payment', name),
            kind: 'settle',
            amount: paid,
            method,
            reason: null,
            created_at: paidAt,
          },
        ];
      }
      // Ids, numbers and the alternating status of the parent's charges come from the length of
      // this list, so each invoice must be added before the next one is made.
      data.invoices.push(invoice);
    }
  }
}

/** Offers of passes, passes in every state, and times for individual meetings, some of them booked. */
export function addPassesAndAppointments(world: World, today: string): void {
  const { data } = world;
  const products: [string, number, number, number, number][] = [
    ['Karnet 4 wejścia', 36000, 4, 30, 60],
    ['Karnet 8 wejść', 68000, 8, 60, 60],
    ['Korepetycje, pakiet letni', 50000, 5, 45, 90],
  ];
  world.passProducts = products.map(([name, price, visits, valid_days, max_minutes], index) => ({
    id: seedId('pass product', index),
    version: 1,
    name,
    price,
    visits,
    valid_days,
    max_minutes,
    max_slot_price: 12000,
    published: index < 2,
  }));

  const people = data.participants;
  // The slots below pick their leader by position in this filtered list, not in the whole staff.
  const leaders = data.staff.filter(({ role }) => role.startsWith('Instruktor'));
  // Participant, first day from today, entries left, paid, and whether the staff took it back.
  const passes: [person: number, starts: number, remaining: number, funded: boolean, state: Pass['state']][] = [
    [0, -10, 3, true, 'active'],
    [1, 0, 4, false, 'awaiting_payment'],
    [6, 5, 4, true, 'scheduled'],
    [9, -45, 1, true, 'expired'],
    [12, -12, 0, true, 'exhausted'],
    [15, -6, 4, true, 'revoked'],
  ];
  const slotName = 'Lekcja indywidualna';
  // All of these are the first product, so 4 visits, 60 minutes and 12000 repeat its values by
  // hand. The first day counts among the 30: a pass begun 10 days ago ends 19 days from now.
  world.passes = passes.map(([person, starts, remaining, funded, state], index) => {
    const participant = people[person % people.length]!;
    return {
      id: seedId('pass', index),
      version: 1,
      participant_id: participant.id,
      participant_name: participant.name,
      name: products[0]![0],
      state,
      visits: 4,
      remaining,
      starts: addDays(today, starts),
      expires: addDays(today, starts + 29),
      max_minutes: 60,
      max_slot_price: 12000,
      funded,
      entries: Array.from({ length: 4 - remaining }, (_, visit) => {
        // Used visits fall on every second day from the fourth day of the pass. The exhausted one,
        // begun 12 days ago, has them 9, 7, 5 and 3 days ago.
        const start = warsawInstant(addDays(today, starts + 3 + visit * 2), '14:00');
        const id = seedId('pass entry', `${index} ${visit}`);
        return { id, kind: 'booking' as const, amount: -1, name: slotName, start, created_at: start };
      }),
    };
  });

  // Only the pass awaiting payment is charged here; `pays_for` ties the charge to it.
  for (const { id, participant_id, name, funded } of world.passes) {
    const values = { id: seedId('pass invoice', id), pays_for: id };
    if (!funded) charge(world, participant_id, products[0]![1], `Karnet: ${name}`, values);
  }

  // Early afternoons, when the rooms are still free.
  const slots: [
    day: number,
    time: string,
    leader: number,
    room: number,
    price: number,
    bookedBy?: number,
    pass?: number,
  ][] = [
    [1, '13:30', 6, 1, 10000, 0, 0],
    [2, '13:30', 6, 1, 10000],
    [3, '14:00', 4, 7, 9000, 20],
    [4, '14:00', 4, 7, 9000],
    [6, '13:00', 0, 0, 12000],
    [8, '13:30', 6, 1, 10000],
    [9, '14:00', 3, 5, 0],
  ];
  for (const [index, [day, time, leader, room, price, bookedBy, pass]] of slots.entries()) {
    const start = warsawInstant(addDays(today, day), time);
    const id = seedId('slot', index);
    data.appointments.slots.push({
      id,
      version: 1,
      name: ['Gitara, lekcja indywidualna', 'Angielski, konwersacje', 'Konsultacja z trenerką'][index % 3]!,
      instructor_id: leaders[leader]?.user_id ?? '',
      room_id: data.rooms[room]?.id ?? '',
      start,
      end: iso(Date.parse(start) + minutes(45)),
      price,
      cancel_hours: 24,
      available: bookedBy === undefined,
    });
    // Participant 0 and pass 0 are real choices, so both are compared with undefined rather than
    // tested for truth. The first slot is booked with that participant's own pass, the third
    // without one.
    if (bookedBy === undefined) continue;
    const participant = people[bookedBy % people.length]!;
    data.appointments.bookings.push({
      id: seedId('booking', index),
      version: 1,
      slot_id: id,
      participant_id: participant.id,
      participant_name: participant.name,
      status: 'booked',
      pass_id: pass === undefined ? null : (world.passes[pass]?.id ?? null),
    });
  }
}

/** A seat offered to the sample parent's youngest, who waits for it, and one that nobody took in time. */
export function addSeatOffers(world: World, now: number): void {
  const { groups, enrollments, participants } = world.data;
  // Adds the offer and returns its two ids, so that an enrollment can be built for the same person
  // and group. The id depends on the group alone, which allows one offer for each group.
  const offer = (participant: number, group: number, status: 'offered' | 'declined', left: number) => {
    const { id: group_id, price } = groups[group]!;
    const participant_id = participants[participant]!.id;
    world.seatOffers.push({
      id: seedId('seat offer', group),
      version: status === 'offered' ? 1 : 2,
      group_id,
      participant_id,
      price,
      status,
      expires: iso(now + hours(left)),
    });
    return { participant_id, group_id };
  };
  // Spreading the result also makes the offer, with 19 hours left. That agrees with the parent's
  // notice in news.ts, sent 5 hours ago and giving 24 hours to confirm.
  enrollments.push({
    id: seedId('enrollment', 'offered'),
    version: 1,
    ...offer(2, 5, 'offered', 19),
    status: 'waitlist',
    created_at: iso(now - hours(200)),
  });
  offer(10, 3, 'declined', -70);
}
