/*
 * Checks through requests what instructors are paid for a month and what an approval fixes. Each
 * test fills a fresh small club with classes, moves the clock where the month has to be over, and
 * compares the rows that come back. Money is in whole units of the hourly rate, so one hour at
 * 6000 gives 6000.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { atWarsaw, smallClub } from '../../small-club';

afterEach(() => void vi.useRealTimers());

// The class at 00:00 on 1 March is still February in UTC, and the one at 00:30 on 1 April still
// March, so only Warsaw's bounds sort both rightly.
test('pay follows the classes of a Warsaw month, and each month is approved for itself', async () => {
  const { world, addClass, owner, reception, instructor, iga } = await smallClub();
  addClass('first night of March', '2026-03-01', '00:00');
  addClass('with attendance', '2026-03-02', '17:00', { end: '2026-03-02T17:30:00.000Z' });
  addClass('to come, with a guest already booked', '2026-03-20', '17:00');
  addClass('cancelled', '2026-03-03', '17:00', { status: 'cancelled' });
  addClass('led by another', '2026-03-04', '17:00', { instructor_id: iga });
  addClass('April', '2026-04-01', '00:30');
  const mark = { version: 1, participant_id: 'ala', status: 'present' } as const;
  world.data.attendance.push({ ...mark, occurrence_id: 'with attendance' });
  world.data.attendance.push({
    ...mark,
    occurrence_id: 'to come, with a guest already booked',
    participant_id: 'olek',
    status: 'makeup',
  });

  // Planned are 1 + 1.5 + 1 = 3.5 hours, at 6000 an hour 21,000. Only the 1.5 hours with
  // attendance are recorded, which gives 9,000; the makeup guest of 20 March does not count yet.
  // An instructor gets the own row alone.
  const { items } = (await instructor('/payroll?month=2026-03')).answer;
  expect(items).toEqual([
    {
      staff_id: 'natalia',
      name: 'natalia',
      hourly_rate: 6000,
      planned_hours: 3.5,
      recorded_hours: 1.5,
      planned_amount: 21_000,
      recorded_amount: 9_000,
      approved: false,
    },
  ]);
  const approve = { month: '2026-03', staff_id: 'natalia' };
  expect((await instructor('/payroll/approve', approve)).status).toBe(403);
  expect((await reception('/payroll?month=2026-03')).status).toBe(403);
  // Until the month is over there may be more to pay.
  atWarsaw('2026-03-31', '23:59');
  // A minute before midnight the day is still 2026-03-31, which sorts before 2026-04-01.
  expect((await owner('/payroll/approve', approve)).answer.code).toBe('MONTH_OPEN');
  atWarsaw('2026-04-01', '00:00');
  await owner('/payroll/approve', approve);
  const approved = async (month: string) =>
    (await owner(`/payroll?month=${month}`)).answer.items.map((row: { approved: boolean }) => row.approved);
  expect(await approved('2026-03')).toEqual([true, false]);
  // Approvals are kept by month, so April starts with none.
  expect(await approved('2026-04')).toEqual([false, false]);
});

test('approved pay stays as it was, whatever is recorded or agreed later', async () => {
  const { world, addClass, owner, instructor } = await smallClub();
  addClass('marked', '2026-03-02', '17:00');
  const late = addClass('marked late', '2026-03-09', '17:00');
  const mark = (occurrence_id: string) =>
    instructor('/attendance', { occurrence_id, items: [{ participant_id: 'ala', status: 'present' }] });
  await mark('marked');
  atWarsaw('2026-04-01', '08:00');
  await owner('/payroll/approve', { month: '2026-03', staff_id: 'natalia' });
  const rows = async () => (await owner('/payroll?month=2026-03')).answer.items;
  const [settled, other] = await rows();
  expect(settled).toMatchObject({ recorded_hours: 1, recorded_amount: 6000, approved: true });

  // Attendance and rate both change after the approval, yet the stored row is returned as it is.
  await mark(late.id);
  world.data.staff[0]!.hourly_rate = 9000;
  expect(await rows()).toEqual([settled, other]);
  // A second approval finds the settled row and adds nothing, so no duplicate appears.
  await owner('/payroll/approve', { month: '2026-03', staff_id: 'natalia' });
  expect(await rows()).toEqual([settled, other]);
  // Without a card among the staff the approved row comes from the month's settlements, after the
  // rows of those who remain.
  world.data.staff.shift();
  expect(await rows()).toEqual([other, settled]);
});

test('a raise holds for the classes from its day on, the first rate of all for every one', async () => {
  const { world, addClass, owner, natalia } = await smallClub();
  for (const day of ['2026-02-24', '2026-03-03', '2026-03-10']) addClass(day, day, '17:00');
  const card = world.data.staff.find(({ user_id }) => user_id === natalia)!;
  // A rate of 0 is not remembered as a former one, so the 6000 that follows holds for February
  // too.
  card.hourly_rate = 0;
  const rate = (hourly_rate: number) =>
    owner(`/resources/staff/${card.id}`, { version: card.version, hourly_rate }, 'PATCH');
  const pay = async (month: string) => {
    const [{ hourly_rate, planned_amount }] = (await owner(`/payroll?month=${month}`)).answer.items;
    return [hourly_rate, planned_amount];
  };
  await rate(6000);
  expect([await pay('2026-02'), await pay('2026-03')]).toEqual([
    [6000, 6000],
    [6000, 12_000],
  ]);
  // One of these two was a slip of the hand.
  await rate(80_000);
  // Only the first change of a day is remembered, so 80,000 leaves no trace. The class of 3 March
  // stays at 6000 and that of 10 March gets 8000, together 14,000.
  await rate(8000);
  expect([await pay('2026-02'), await pay('2026-03')]).toEqual([
    [6000, 6000],
    [8000, 14_000],
  ]);
});
