/*
 * Checks what a monthly run charges after moves, departures, renewals, changed tariffs and joining
 * fees. openClub builds a club through the API at a set date and returns short actions, with which
 * each row of the table plays a story. The test then compares the sums for each key of the row: a
 * month is previewed, while "open" and "held" are read from the invoices. The date is shared by
 * the whole process, so a story must call its actions in the order of their days.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { newClub } from '../../new-club';
import { atWarsaw } from '../../small-club';

// Runs after a failed test too, so that a set date does not leak into the next one.
afterEach(() => void vi.useRealTimers());

/** A new club. Dance costs 180 zł a month, chess 248 zł, judo 300 zł; a year begins in January. */
async function openClub() {
  // The date comes before the club, so that the club opens on 2 January and not on the real day.
  atWarsaw('2026-01-02', '12:00');
  const { world, owner, join } = await newClub();
  // Each call through here must succeed. A refused step fails at once with its path and message,
  // rather than later as a puzzling sum.
  const ask = async (path: string, body?: object, method?: string) => {
    const { status, answer } = await owner(path, body, method);
    expect(status, `${path}: ${answer.message}`).toBeLessThan(300);
    return answer;
  };
  const branch_id = world.data.branches[0]!.id;
  const room = await ask('/resources/rooms', { name: 'Sala', branch_id, capacity: 20, hourly_cost: 0 });
  // The group's price is the fee for joining, apart from the monthly tariff. At 0 an enrolment
  // adds no invoice, so "open" shows only what the runs issued.
  const terms = { room_id: room.id, capacity: 12, price: 0, age_min: 4, age_max: 99, published: true };
  const tariffs: Record<string, { id: string; version: number }> = {};
  const groups: Record<string, string> = {};
  for (const [name, amount] of [
    ['dance', 18_000],
    ['chess', 24_800],
    ['judo', 30_000],
  ] as const) {
    const { id: group_id } = await ask('/resources/groups', { ...terms, name });
    groups[name] = group_id;
    const tariff = { name, group_id, kind: 'monthly', amount, due_day: 10, installments: 1, prorate: true };
    // The whole answer is kept, because a change must send back all terms with the id and the
    // version.
    tariffs[name] = await ask('/tariffs', tariff);
  }
  // Takes the latest place, since a child who left and came back has two in the same group. It is
  // looked up at each call, so it also finds places made by a move or a renewal.
  const placeOf = (child: string, group: string) =>
    world.data.enrollments.findLast((one) => one.participant_id === child && one.group_id === groups[group])!.id;
  const preview = (month: string) => ask(`/tariffs/billing/preview?month=${month}`);

  return {
    on: (day: string) => atWarsaw(day, '12:00'),
    child: async (name: string, contact = {}): Promise<string> =>
      (await ask('/resources/participants', { name, ...contact })).id,
    enrol: (participant_id: string, group: string) =>
      ask('/enrollments', { participant_id, group_id: groups[group], waitlist: false }),
    leave: (child: string, group: string) => ask(`/enrollments/${placeOf(child, group)}/cancel`, {}),
    // A move takes two calls: the hash from the preview has to go back with the confirmation.
    async move(child: string, from: string, to: string) {
      const path = `/enrollments/${placeOf(child, from)}`;
      const { preview_hash } = await ask(`${path}/transfer-preview?group_id=${groups[to]}`);
      await ask(`${path}/transfer`, { group_id: groups[to], confirm: true, preview_hash, reason: '' });
    },
    // The preview is sent back whole. A fresh key for each call keeps two runs in one story apart.
    bill: async (month: string) =>
      ask('/tariffs/billing/commit', { ...(await preview(month)), request_key: crypto.randomUUID() }),
    async payAll() {
      // Loops over a copy, so that changes to the list while invoices are being settled cannot
      // disturb the loop.
      for (const { id, version, amount } of [...world.data.invoices]) {
        await ask(`/invoices/${id}/settle`, { amount, reference: id, expected_version: version });
      }
    },
    // Writes to the stored group directly, not through the API. Call it before the enrolment that
    // should bear the fee.
    price: (group: string, price: number) =>
      Object.assign(world.data.groups.find(({ id }) => id === groups[group])!, { price }),
    // The full tariff is sent because the server builds all terms anew from the body. The version
    // is the one from openClub and is not renewed here, so this suits one change per tariff. The
    // third argument moves the tariff to another group.
    change: (tariff: string, terms: object, group = tariff) => {
      const { id, version } = tariffs[tariff]!;
      const sent = { ...tariffs[tariff], ...terms, group_id: groups[group], expected_version: version };
      return ask(`/tariffs/${id}`, sent, 'PATCH');
    },
    meet(group: string, day: string) {
      // In Warsaw this is 16:00 in winter and 17:00 in summer, so the class falls on the given day
      // either way.
      const times = { start: `${day}T15:00:00.000Z`, end: `${day}T16:00:00.000Z` };
      return ask('/resources/occurrences', { name: group, group_id: groups[group], ...times, status: 'scheduled' });
    },
    /** Offers a renewal to the only member of a group, and gives a way to accept it. */
    async offer(child: string, from: string, to: string) {
      const terms = { name: 'Jesień', source_group_id: groups[from], target_group_id: groups[to] };
      const family = await join('Anna', 'parent', child);
      await ask('/engagement/renewals', { ...terms, deadline: '2026-12-31', request_key: 'renewal' });
      const [{ id, version }] = (await family('/engagement/renewals')).answer.offers;
      // Accepting is a separate function, so that a story can change the date or the child's place
      // between the offer and the acceptance.
      return async () =>
        expect((await family(`/engagement/renewal-offers/${id}/accept`, { version })).status).toBe(200);
    },
    join,
    discount: (second_percent: number) => ask('/discounts', { kind: 'sibling', name: 'Rodzeństwo', second_percent }),
    /** Charges another 30 zł for a month at once, and nothing later. */
    async billOnce(group: string, month: string) {
      const terms = {
        name: 'Strój',
        group_id: groups[group],
        kind: 'monthly',
        amount: 3000,
        due_day: 10,
        installments: 1,
      };
      const { id, version } = await ask('/tariffs', terms);
      // Naming the tariff limits the run to it; the month's subscriptions are left for the
      // ordinary run.
      const costume = await ask(`/tariffs/billing/preview?month=${month}&tariff_ids=${id}`);
      await ask('/tariffs/billing/commit', { ...costume, request_key: 'costume' });
      // Pausing keeps the fee out of later runs. The charge already made stays.
      await ask(`/tariffs/${id}`, { ...terms, active: false, expected_version: version }, 'PATCH');
    },
    /** What a month's run would charge, what is asked for already ("open") or what waits for the office ("held"). */
    async sums(when: string): Promise<string[]> {
      // "open" lists all invoices, the settled ones too, which is why paying does not empty it.
      // "held" takes only those with a held amount above zero.
      const { invoices } = world.data;
      const held = invoices
        .filter(({ held_amount }) => held_amount)
        .map(({ held_amount }) => ({ amount: held_amount }));
      const rows = when === 'held' ? held : when === 'open' ? invoices : (await preview(when)).rows;
      return rows.map(({ amount }: { amount: number }) => (amount / 100).toFixed(2));
    },
  };
}

type Club = Awaited<ReturnType<typeof openClub>>;

// An empty list claims that nothing is charged, while a key that is left out is not checked at
// all.
test.each<[what: string, play: (club: Club) => Promise<unknown>, sums: Record<string, string[]>]>([
  [
    'moved on 16 March, the month billed and not paid',
    async ({ on, child, enrol, bill, move }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      on('2026-03-02');
      await bill('2026-03');
      on('2026-03-16');
      // The 180 zł issued for dance covers all of March: chess adds neither its own days nor the
      // difference, and first charges in April.
      await move(ala, 'dance', 'chess');
    },
    { open: ['180.00'], '2026-03': [], '2026-04': ['248.00'] },
  ],
  [
    'moved on 16 March, the month billed and paid',
    async ({ on, child, enrol, bill, payAll, move }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      on('2026-03-02');
      await bill('2026-03');
      // Payment must not alter the outcome: the expected sums are those of the unpaid case above.
      await payAll();
      on('2026-03-16');
      await move(ala, 'dance', 'chess');
    },
    { open: ['180.00'], '2026-03': [], '2026-04': ['248.00'] },
  ],
  [
    'moved on 16 March, before the run',
    async ({ on, child, enrol, move }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      on('2026-03-16');
      // With nothing issued, March is split by days. Dance has the 1st to the 15th, 15 days, and
      // chess has the day of the move and the rest, 16 days.
      await move(ala, 'dance', 'chess');
    },
    { '2026-03': ['180 × 15/31 = 87.10', '248 × 16/31 = 128.00'], '2026-04': ['248.00'] },
  ],
  [
    'siblings with one account and different contact data',
    async ({ child, enrol, join, discount }) => {
      const ala = await child('Ala', { email: 'anna@zuraw.test' });
      const mother = await join('Anna', 'parent', ala);
      // The mother adds Olek from her own account, and his phone does not match Ala's e-mail. Only
      // the account ties them, yet the second child gets 10% off: 180 − 18 = 162.
      const olek = (await mother('/resources/participants', { name: 'Olek', phone: '600 100 200' })).answer.id;
      await discount(10);
      await enrol(ala, 'dance');
      await enrol(olek, 'dance');
    },
    { '2026-03': ['180.00', '180 − 10% = 162.00'] },
  ],
  [
    'left on 10 March, before the run',
    async ({ on, child, enrol, leave }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      on('2026-03-10');
      // The day of leaving is not charged: the 1st to the 9th make 9 days, and 180 × 9/31 rounds
      // to 52.26.
      await leave(ala, 'dance');
    },
    { '2026-03': ['180 × 9/31 = 52.26'], '2026-04': [] },
  ],
  [
    'left on 10 March with the charge cancelled, and back on the 20th',
    async ({ on, child, enrol, bill, leave, sums }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      on('2026-03-02');
      await bill('2026-03');
      on('2026-03-10');
      await leave(ala, 'dance');
      // Checked in the middle of the story, because the return below changes the preview of the
      // same month.
      expect(await sums('2026-03')).toEqual([]);
      on('2026-03-20');
      // The 20th to the 31st make 12 days. The days before the break bring no second row.
      await enrol(ala, 'dance');
    },
    { '2026-03': ['180 × 12/31 = 69.68'], '2026-04': ['180.00'] },
  ],
  [
    'renewed in May, the old place given up at the end of June, the new group from 7 September',
    async ({ on, child, enrol, meet, offer, leave }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      // The first class of the new group decides when its charges begin: July and August stay
      // empty, and September is due in full although the class is on the 7th.
      await meet('chess', '2026-09-07');
      on('2026-05-10');
      // The outer call accepts at once the offer that the inner one has made.
      await (await offer(ala, 'dance', 'chess'))();
      on('2026-07-01');
      await leave(ala, 'dance');
    },
    { '2026-06': ['180.00'], '2026-07': [], '2026-08': [], '2026-09': ['248.00'] },
  ],
  [
    'renewed in July, after the old place was given up',
    async ({ on, child, enrol, meet, offer, leave }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      await meet('chess', '2026-09-07');
      on('2026-06-20');
      // The offer is made while Ala still has her place and accepted after she has left it; the
      // sums must equal those of the case above.
      const accept = await offer(ala, 'dance', 'chess');
      on('2026-07-01');
      await leave(ala, 'dance');
      on('2026-07-05');
      await accept();
    },
    { '2026-06': ['180.00'], '2026-07': [], '2026-08': [], '2026-09': ['248.00'] },
  ],
  [
    'renewed in May, the old group without a class after June',
    async ({ on, child, enrol, meet, offer }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      // Nobody leaves the old group here. Its last class is on 25 June, and that alone must end
      // the charges for dance before July.
      await meet('dance', '2026-06-25');
      await meet('chess', '2026-09-07');
      on('2026-05-10');
      await (await offer(ala, 'dance', 'chess'))();
    },
    { '2026-06': ['180.00'], '2026-07': [], '2026-08': [], '2026-09': ['248.00'] },
  ],
  [
    'renewed on 10 September, when the new group has met already',
    async ({ on, child, enrol, meet, offer }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      await meet('dance', '2026-06-25');
      await meet('chess', '2026-09-07');
      on('2026-09-10');
      // Chess met on the 7th, so the new place pays from the day of acceptance: the 10th to the
      // 30th are 21 days of 30, and 248 × 21/30 = 173.60.
      await (await offer(ala, 'dance', 'chess'))();
    },
    { '2026-07': [], '2026-09': ['248 × 21/30 = 173.60'], '2026-10': ['248.00'] },
  ],
  [
    'renewed in June, the old place moved on 10 May, after the offer',
    async ({ on, child, enrol, meet, offer, move }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      await meet('judo', '2026-06-26');
      await meet('chess', '2026-09-07');
      on('2026-05-10');
      const accept = await offer(ala, 'dance', 'chess');
      // The offer names dance, but by the time it is accepted the child is in judo. June is
      // charged for judo, and chess still takes over in September.
      await move(ala, 'dance', 'judo');
      on('2026-06-20');
      await accept();
    },
    { '2026-06': ['300.00'], '2026-07': [], '2026-09': ['248.00'] },
  ],
  [
    'renewed in May, the new place moved before it began',
    async ({ on, child, enrol, meet, offer, move, price }) => {
      // Both groups get a joining fee of 50 zł, so that a fee wrongly asked for on the renewal or
      // the move would show up in "open".
      price('chess', 5000);
      price('judo', 5000);
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      await meet('dance', '2026-06-25');
      await meet('chess', '2026-09-07');
      await meet('judo', '2026-09-08');
      on('2026-05-10');
      await (await offer(ala, 'dance', 'chess'))();
      // The place in chess exists from the acceptance in May, so it can be moved before it has
      // cost anything. September then charges judo alone.
      await move(ala, 'chess', 'judo');
    },
    { open: [], '2026-06': ['180.00'], '2026-07': [], '2026-09': ['300.00'] },
  ],
  [
    'a fee for March alone, billed and paused before the run',
    async ({ on, child, enrol, billOnce }) => {
      await enrol(await child('Ala'), 'dance');
      on('2026-02-25');
      // The extra 30 zł is already issued for March, so the run must not repeat it, nor take the
      // month's subscription as covered by it.
      await billOnce('dance', '2026-03');
    },
    { open: ['30.00'], '2026-03': ['180.00'] },
  ],
  [
    'a tariff until 26 June, and another one from then on',
    async ({ child, enrol, change }) => {
      await enrol(await child('Ala'), 'dance');
      await change('dance', { ends: '2026-06-26' });
      // The judo tariff is handed to the dance group from 27 June. June is still charged once and
      // in full by the first tariff; the second starts with July.
      await change('judo', { starts: '2026-06-27' }, 'dance');
    },
    { '2026-06': ['180.00'], '2026-07': ['300.00'] },
  ],
  [
    'left on 2 April, that month paid in March and March in April',
    async ({ on, child, enrol, leave, bill, payAll }) => {
      const ala = await child('Ala');
      await enrol(ala, 'dance');
      on('2026-03-28');
      // April is billed before March, so the newest invoice is not the one for the latest month.
      // Leaving on 2 April must hold one payment of 180 zł, not both.
      await bill('2026-04');
      on('2026-04-01');
      await bill('2026-03');
      await payAll();
      on('2026-04-02');
      await leave(ala, 'dance');
    },
    { open: ['180.00', '180.00'], held: ['180.00'], '2026-04': [] },
  ],
  [
    'raised to 200 zł after the run',
    async ({ on, child, enrol, bill, change }) => {
      await enrol(await child('Ala'), 'dance');
      on('2026-03-02');
      await bill('2026-03');
      // The raise comes after the run: March is not charged again, nor are the missing 20 zł, and
      // April takes the new amount.
      await change('dance', { amount: 20_000 });
    },
    { '2026-03': [], '2026-04': ['200.00'] },
  ],
  [
    'joined on 10 March, for a fee of 50 zł',
    async ({ on, child, enrol, price }) => {
      // The fee is invoiced on joining and is not set off against the month: the 10th to the 31st
      // are 22 days, so 127.74 is still due.
      price('dance', 5000);
      on('2026-03-10');
      await enrol(await child('Ala'), 'dance');
    },
    { open: ['50.00'], '2026-03': ['180 × 22/31 = 127.74'], '2026-04': ['180.00'] },
  ],
  [
    'joined on 10 March, for a fee as high as a month',
    async ({ on, child, enrol, price }) => {
      // The fee equals a month's price, so code that told the two apart by amount would take March
      // as paid.
      price('dance', 18_000);
      on('2026-03-10');
      await enrol(await child('Ala'), 'dance');
    },
    { open: ['180.00'], '2026-03': ['180 × 22/31 = 127.74'], '2026-04': ['180.00'] },
  ],
])('%s', async (_, play, expected) => {
  // Each row gets a club of its own, so no story sees another's invoices or changed prices.
  const club = await openClub();
  await play(club);
  for (const [when, reckoned] of Object.entries(expected)) {
    // Keeps the part after the last ' = ', so '180 × 15/31 = 87.10' is compared as '87.10' and a
    // plain '248.00' stays whole. The order of the sums counts.
    expect(await club.sums(when), when).toEqual(reckoned.map((sum) => sum.split(' = ').at(-1)));
  }
});

// The move changes the child's place but not what the invoice was for, so the history must not
// take the group's name from the present place. The array also demands exactly one invoice.
test('after a move a charge still names the group that it was for', async () => {
  const { on, child, enrol, bill, move, join } = await openClub();
  const ala = await child('Ala');
  await enrol(ala, 'dance');
  on('2026-03-02');
  await bill('2026-03');
  await move(ala, 'dance', 'chess');
  const family = await join('Anna', 'parent', ala);
  expect((await family(`/participants/${ala}/history`)).answer.money.invoices).toMatchObject([{ group_name: 'dance' }]);
});
