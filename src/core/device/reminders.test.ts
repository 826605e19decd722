/*
 * Checks the planning rules on their own first, then the whole path on a phone from `startPhone`:
 * a test sets the answer to `GET /me`, calls `device` and looks at what `phone.planned` still
 * holds. An answer can also be a function, which changes the session or the next answer while the
 * request is under way. That is how the tests reach the moments between two awaits.
 */
import { expect, test } from 'vitest';
import type { BootstrapData, ClassOccurrence } from '../records';
import type { SessionUser } from '../session';
import { planClassReminders } from './reminder-plan';
import { refusal, startPhone, user } from './testing';

const minute = 60_000;
const inMinutes = (minutes: number, now = Date.now()) => new Date(now + minutes * minute).toISOString();

/**
 * Lasts an hour from `minutes` after `now`. `values` is spread last, so it can replace any
 * default, the times included.
 */
function lesson(id: string, minutes: number, values: Partial<ClassOccurrence> = {}, now?: number): ClassOccurrence {
  const times = { start: inMinutes(minutes, now), end: inMinutes(minutes + 60, now) };
  const own = { group_id: 'g1', instructor_id: user.id, name: `Zajęcia ${id}`, status: 'scheduled' as const };
  return { id, version: 1, ...own, ...times, ...values };
}

test('plans the earliest classes that still leave time for a reminder', () => {
  // A fixed clock makes the limits exact: with a lead of 60 minutes, a class in 61 is due a minute
  // from now, while one in 60 would be due at `now` itself and is dropped.
  const now = Date.parse('2026-03-02T12:00:00Z');
  const at = (id: string, minutes: number, values?: Partial<ClassOccurrence>) => lesson(id, minutes, values, now);
  const classes = [
    at('later', 300),
    at('soon', 61),
    at('soon', 90),
    at('too-late', 60),
    at('cancelled', 200, { status: 'cancelled' }),
    at('blank', 200, { name: ' ' }),
    at('backwards', 200, { end: inMinutes(100, now) }),
    at('unreadable', 200, { start: 'jutro' }),
  ];
  // The second `soon` is a duplicate id and goes, although its own time would do. `later` comes
  // first in the input but second in the plan, which is sorted by start.
  expect(planClassReminders(classes, 60, now)).toEqual([
    expect.objectContaining({ id: 1000, occurrence_id: 'soon', at: new Date(now + minute) }),
    expect.objectContaining({ id: 1001, occurrence_id: 'later' }),
  ]);
  // 30 is not one of `leadTimes`, so nothing is planned even for classes with plenty of time left.
  expect(planClassReminders(classes, 30, now)).toEqual([]);

  // The starts run backwards: `o74` begins in 926 minutes and is the earliest. Of the 75 classes
  // 60 are kept, with ids 1000 to 1059.
  const many = Array.from({ length: 75 }, (_, n) => at(`o${n}`, 1000 - n));
  const plan = planClassReminders(many, 15, now);
  expect([plan.length, plan[0]?.occurrence_id, plan.at(-1)?.id]).toEqual([60, 'o74', 1059]);
});

test('the chosen time plans reminders, the next load replaces them, and switching off takes them away', async () => {
  const { device, phone } = await startPhone();
  // Far ahead, so that the reminder a day earlier still lies in the future. In March Poland is an
  // hour ahead of UTC, hence 17:30 in the text.
  const start = '2040-03-02T16:30:00Z';
  const classes = { occurrences: [lesson('a', 0, { start, end: '2040-03-02T17:30:00Z' }), lesson('b', 120)] };
  // Class `b` starts in two hours, too soon for a reminder a day before, so `a` alone is planned.
  expect(await device.setReminderLeadTime(1440, classes)).toEqual({ scheduled: 1 });
  expect(phone.planned).toMatchObject([
    {
      id: 1000,
      title: 'Jutro: Zajęcia a',
      body: 'Początek o 17:30 (czas polski). Szczegóły w Orvano.',
      channelId: 'reminders',
      isExactNotification: false,
      extra: { path: '/panel/kalendarz', occurrence_id: 'a', user_id: 'u1', tenant_id: 't1' },
    },
  ]);
  expect(await device.listScheduledReminders(user)).toEqual({
    permission: 'granted',
    items: [{ id: 1000, title: 'Jutro: Zajęcia a', at: '2040-03-01T16:30:00.000Z' }],
  });

  // An id outside the range of the reminders has to survive each replacement and the switching
  // off; it is the one extra entry in the counts below.
  phone.planned.push({ id: 7, title: 'Something else' });
  await device.scheduleClassReminders({});
  expect(phone.planned.map(({ id }) => id)).toEqual([7]);

  await device.setReminderLeadTime(60, classes);
  // With an hour's lead both classes fit, which makes three with the foreign notification.
  expect(phone.planned).toHaveLength(3);
  expect(await device.setReminderLeadTime(0, classes)).toEqual({ scheduled: 0 });
  expect(phone.planned).toHaveLength(1);
});

test.each([
  ['a family', 'parent', ['judo', 'pływanie']],
  ['an instructor', 'instructor', ['taniec']],
  ['an owner who leads no class', 'owner', []],
])('%s is reminded of the own classes alone', async (_, role, expected) => {
  const me = { ...user, role, id: role === 'instructor' ? 'iga' : 'u1' };
  const { device, phone, answers } = await startPhone();
  answers['GET /me'] = { body: me };
  // The group's id serves as the occurrence's id too, so the expected lists can name groups.
  const of = (group_id: string, instructor_id: string) => lesson(group_id, 120, { group_id, instructor_id });
  // Ala is enrolled in judo and has a makeup in pływanie, so a family gets these two. Her
  // cancelled enrollment and excused absence in szachy do not count, and taniec belongs to the
  // instructor `iga`.
  const data = {
    occurrences: [of('judo', 'jan'), of('taniec', 'iga'), of('szachy', 'jan'), of('pływanie', 'jan')],
    participants: [{ id: 'ala', name: 'Ala' }],
    enrollments: [
      { participant_id: 'ala', group_id: 'judo', status: 'active' },
      { participant_id: 'ala', group_id: 'szachy', status: 'cancelled' },
    ],
    attendance: [
      { participant_id: 'ala', occurrence_id: 'szachy', status: 'excused' },
      { participant_id: 'ala', occurrence_id: 'pływanie', status: 'makeup' },
    ],
  } as BootstrapData;
  await device.setReminderLeadTime(60, data);
  expect(phone.planned.map(({ extra }) => extra?.occurrence_id)).toEqual(expected);
  // The offline snapshot has to hold the same selection as the reminders.
  await device.saveOfflineSnapshot(me as SessionUser, data);
  expect((await device.loadOfflineSnapshot())?.occurrences.map(({ id }) => id)).toEqual(expected);
});

test.each([
  ['no connection', 'offline' as const, 1],
  ['trouble of the server', refusal(503), 1],
  ['an expired session', refusal(401, 'SESSION_EXPIRED'), 0],
  ['another person', { body: { ...user, id: 'u2' } }, 0],
])('after a reload with %s the right reminders are left', async (_, answer, left) => {
  const { device, phone, answers } = await startPhone();
  await device.setReminderLeadTime(60, { occurrences: [lesson('a', 120)] });
  answers['GET /me'] = answer;
  // The result is 0 in each case and does not tell whether the old plan stays. A failure that can
  // be retried returns before the cancelling; a 401 or another person gets past it, and `u2` has
  // no lead time stored.
  expect(await device.scheduleClassReminders({ occurrences: [lesson('a', 120)] })).toEqual({ scheduled: 0 });
  expect(phone.planned).toHaveLength(left);
});

test.each([0, 15] as const)(
  'a line that breaks after the choice of %i minutes leaves no earlier plan',
  async (leadTime) => {
    const { device, phone, answers } = await startPhone();
    const classes = { occurrences: [lesson('a', 120)] };
    await device.setReminderLeadTime(60, classes);
    const [earlier] = phone.planned;
    // The first question is answered and the line breaks right after it. The change of the lead
    // time hands its `me` on to the planning; a second request would fail as retryable and leave
    // the 60-minute plan standing.
    answers['GET /me'] = () => {
      answers['GET /me'] = 'offline';
      return { body: user };
    };
    await device.setReminderLeadTime(leadTime, classes);
    expect(phone.planned).toHaveLength(leadTime ? 1 : 0);
    expect(phone.planned).not.toContainEqual(earlier);
  },
);

test.each([
  ['the session ends', user, true],
  ['another person is signed in', { ...user, id: 'u2' }, false],
])('the account page lists no reminders when %s meanwhile', async (_, me, ends) => {
  const { device, session, answers } = await startPhone();
  await device.setReminderLeadTime(60, { occurrences: [lesson('a', 120)] });
  // The two cases need separate checks: in the first the same person is answered but the session
  // generation has moved on, in the second the generation is unchanged and the owner differs.
  answers['GET /me'] = () => {
    if (ends) session.bumpSessionGeneration();
    return { body: me };
  };
  expect(await device.listScheduledReminders(user)).toEqual({ permission: 'unavailable', items: [] });
});

test('signing out clears planned and shown reminders, also those of a plan under way', async () => {
  const { device, phone, session, answers } = await startPhone();
  await device.installNativeListeners(() => {});
  await device.setReminderLeadTime(60, { occurrences: [lesson('a', 120)] });
  phone.delivered = [{ id: 1001 }, { id: 7 }];
  // The session ends while the plan waits for this answer, so the plan cancels the old reminders
  // and then stops at its generation check.
  answers['GET /me'] = () => {
    session.bumpSessionGeneration();
    return { body: user };
  };
  expect(await device.scheduleClassReminders({ occurrences: [lesson('a', 120)] })).toEqual({ scheduled: 0 });
  // Runs after the clearing.
  answers['GET /me'] = refusal(401);
  await device.scheduleClassReminders({});
  // Planning cancels pending reminders only, so the shown 1001 can have gone only through the
  // clearing. Notification 7 is outside the range and stays.
  expect([phone.planned, phone.delivered]).toEqual([[], [{ id: 7 }]]);
  expect(device.reminderOwnerKey()).toBe('');
});
