/*
 * Checks the pure functions behind the day plan: which class is live, next, open or in focus, what
 * the badge says, and which notes are chosen. Small builders make classes, marks and a club with
 * fixed enrolments, cast to the full types with only the needed fields set. The times lie close to
 * the limits, so a changed comparison shows up as a failing row.
 */
import { describe, expect, test } from 'vitest';
import type { AttendanceMark, BootstrapData, ClassOccurrence, LessonPlan } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { planSummary } from '../lesson-plans';
import { classBadge } from './class-badge';
import { classNotes } from './class-notes';
import { dayPlan, groupByDay, todayCountSentence } from './day-plan';

/**
 * The offset is written out, so the results do not depend on the time zone of the machine. It fits
 * winter dates only.
 */
const at = (time: string) => Date.parse(`${time}+01:00`);
/**
 * The id matches the `instructor_id` that `lesson` sets by default, which makes those classes the
 * user's own.
 */
const user = { id: 'me', role: 'instructor' } as SessionUser;

/** A class of one hour in Warsaw winter time; its group is the first word of its id. */
function lesson(id: string, start: string, more: Partial<ClassOccurrence> = {}) {
  // Stored in UTC: a class at 09:00 starts at 08:00Z and ends at 09:00Z.
  const times = { start: new Date(at(start)).toISOString(), end: new Date(at(start) + 3_600_000).toISOString() };
  return {
    id,
    group_id: id.split(' ')[0],
    instructor_id: 'me',
    status: 'scheduled',
    ...times,
    ...more,
  } as ClassOccurrence;
}

/** Two children in "judo", nobody in "solo". */
function club(occurrences: ClassOccurrence[], marked: Partial<AttendanceMark>[] = [], lesson_plans: LessonPlan[] = []) {
  return {
    occurrences,
    participants: [{ id: 'ola' }, { id: 'jan' }],
    enrollments: ['ola', 'jan'].map((participant_id) => ({ participant_id, group_id: 'judo', status: 'active' })),
    attendance: marked,
    lesson_plans,
  } as BootstrapData;
}

/**
 * A mark needs no more than the two ids to count as made.
 */
const marks = (occurrence_id: string, ...who: string[]) =>
  who.map((participant_id) => ({ occurrence_id, participant_id }));

describe('the day', () => {
  const nine = lesson('judo 9', '2026-01-14T09:00');
  const ten = lesson('judo 10', '2026-01-14T10:00');
  const eleven = lesson('judo 11', '2026-01-14T11:00');
  const empty = lesson('solo 8', '2026-01-14T08:00');
  const off = lesson('judo off', '2026-01-14T10:00', { status: 'cancelled' });

  // The expected values are the ids of live, next, toComplete and focus, in that order. In the
  // second row it is 10:00: the nine o'clock class has just ended and is not live, the next one is
  // at 11:00, yet the focus stays on nine because its list is unmarked. Once both children are
  // marked, in the third row, it moves on to eleven.
  test.each([
    ['before the first class', '08:59', [nine, eleven], [], [undefined, 'judo 9', [], 'judo 9']],
    [
      'between a class not marked and the next',
      '10:00',
      [nine, eleven],
      [],
      [undefined, 'judo 11', ['judo 9'], 'judo 9'],
    ],
    [
      'everybody was marked',
      '10:00',
      [nine, eleven],
      marks('judo 9', 'ola', 'jan'),
      [undefined, 'judo 11', [], 'judo 11'],
    ],
    [
      'a class runs, an earlier one is open',
      '10:00',
      [nine, ten],
      [],
      ['judo 10', undefined, ['judo 9', 'judo 10'], 'judo 10'],
    ],
    ['a class without participants is never open', '09:30', [empty], [], [undefined, undefined, [], undefined]],
    ['a cancelled class asks for nothing', '10:30', [off], [], [undefined, undefined, [], undefined]],
  ] as const)('%s', (_, time, classes, marked, expected) => {
    // The spreads copy the readonly tuples made by `as const` into the plain arrays that `club`
    // takes.
    const plan = dayPlan(club([...classes], [...marked]), user, at(`2026-01-14T${time}`));
    expect([plan.live?.id, plan.next?.id, plan.toComplete.map(({ id }) => id), plan.focus?.id]).toEqual(expected);
  });

  test('what comes later: planned classes from tomorrow on, twelve at most, by Warsaw day', () => {
    // Two classes a day, both at 17:00: `day >> 1` turns 0 and 1 into 15 January, and 12 and 13
    // into the 21st.
    const days = Array.from({ length: 14 }, (_, day) => lesson(`judo ${day}`, `2026-01-${15 + (day >> 1)}T17:00`));
    // The first two lie either side of midnight in Warsaw. 00:10 on the 15th is 23:10Z on the
    // 14th, so grouping by UTC day would put it under the wrong date. The next two drop out for
    // another instructor and for being cancelled.
    const classes = [
      lesson('judo late', '2026-01-14T23:30'),
      lesson('judo night', '2026-01-15T00:10'),
      lesson('judo other', '2026-01-15T12:00', { instructor_id: 'else' }),
      lesson('judo off', '2026-01-15T12:00', { status: 'cancelled' }),
      ...days,
    ];
    const plan = dayPlan(club(classes), user, at('2026-01-14T12:00'));
    expect(plan.todays.map(({ id }) => id)).toEqual(['judo late']);
    // Fifteen classes qualify, the one at night and the fourteen above, and three are cut.
    expect(plan.upcoming).toHaveLength(12);
    // The empty objects match whatever stands there, but the array must have exactly three
    // entries: the night class and the two at 17:00.
    expect(groupByDay(plan.upcoming)[0]).toMatchObject({ day: '2026-01-15', classes: [{ id: 'judo night' }, {}, {}] });
  });

  // Each count needs its own Polish form. 12 takes the same form as 0, not that of 3, although it
  // ends in 2.
  test.each([
    [0, 'Nie masz dziś zaplanowanych zajęć'],
    [1, 'Masz dziś 1 zaplanowane zajęcia'],
    [3, 'Masz dziś 3 zaplanowane zajęcia'],
    [12, 'Masz dziś 12 zaplanowanych zajęć'],
  ])('%i classes', (count, sentence) => expect(todayCountSentence(count)).toBe(sentence));
});

// The minutes begin at exactly one hour before; a millisecond earlier the badge still counts
// participants. The rest is rounded up, so 20 seconds before the start reads as 1 minute. From
// 11:00 on the marks decide: none, one of two, then both.
test.each([
  ['09:59:59.999', 'judo', [], 'Uczestnicy: 2'],
  ['10:00:00', 'judo', [], 'Za 60 min'],
  ['10:59:40', 'judo', [], 'Za 1 min'],
  ['11:00:00', 'judo', [], 'Do uzupełnienia'],
  ['11:00:00', 'judo', ['ola'], 'Do uzupełnienia · 1/2'],
  ['11:00:00', 'judo', ['ola', 'jan'], 'Obecność zapisana'],
  ['12:30:00', 'solo', [], 'Brak uczestników'],
])('at %s the card of an 11:00 class of %s with marks of %j says %s', (time, group, marked, text) => {
  // The id is just the group's name, so `marks(group, …)` points at this class.
  const one = lesson(group, '2026-01-14T11:00');
  const badge = classBadge(club([one], marks(group, ...marked)), one, at(`2026-01-14T${time}`), true);
  expect(badge).toMatchObject({ text });
});

describe('notes', () => {
  const now = at('2026-01-14T12:00');
  const written = (id: string, group_id: string, updated_at: string) => ({ id, group_id, updated_at }) as LessonPlan;

  test('attendance notes of two weeks, newest class first; topics of the coming week', () => {
    // With `now` at noon on 14 January, two weeks back is noon on 31 December: 'judo first' is
    // exactly on the limit and stays, 'judo old' is an hour too early. The coming week goes by
    // days, so the evening of the 21st is in, though more than 168 hours away, and the morning of
    // the 22nd is out.
    const classes = [
      lesson('judo old', '2025-12-31T11:00'),
      lesson('judo first', '2025-12-31T12:00'),
      lesson('judo last', '2026-01-13T12:00'),
      lesson('judo week', '2026-01-21T20:00', { topic: ' Pas ' }),
      lesson('judo later', '2026-01-22T08:00', { topic: 'Pas' }),
      lesson('judo blank', '2026-01-15T08:00', { topic: ' ' }),
    ];
    const note = (occurrence_id: string, note: string) => ({ occurrence_id, participant_id: 'ola', note });
    const data = club(classes, [
      note('judo old', 'x'),
      note('judo first', 'x'),
      note('judo last', 'x'),
      note('judo blank', ' '),
    ]);
    const found = classNotes(data, dayPlan(data, user, now), now);
    // 'judo blank' is missing because its note is only a space; its date alone would let it in.
    expect(found.notes.map(({ occurrence }) => occurrence.id)).toEqual(['judo last', 'judo first']);
    expect(found.topics.map(({ id }) => id)).toEqual(['judo week']);
  });

  test("other groups' plans are listed only when no group of the week has one", () => {
    const plans = [
      written('old', 'judo', '2026-01-01'),
      written('new', 'judo', '2026-01-09'),
      written('far', 'solo', '2026-01-10'),
    ];
    // The plans stay the same; only the classes of the week change.
    const listed = (classes: ClassOccurrence[]) => {
      const data = club(classes, [], plans);
      return classNotes(data, dayPlan(data, user, now), now).plans.map(({ id }) => id);
    };
    // Judo has plans of its own, so 'far' is left out although it is the newest.
    expect(listed([lesson('judo', '2026-01-15T08:00')])).toEqual(['new', 'old']);
    // No plan belongs to chess, so all three are listed, newest first.
    expect(listed([lesson('chess', '2026-01-15T08:00')])).toEqual(['far', 'new', 'old']);
  });

  test('a long objective is cut', () => {
    // 200 characters are the longest text left whole; one more is cut to 200 plus the ellipsis. A
    // blank objective gives way to the body.
    expect(planSummary({ objective: 'a'.repeat(200) })).toBe('a'.repeat(200));
    expect(planSummary({ objective: 'a'.repeat(201) })).toBe(`${'a'.repeat(200)}…`);
    expect(planSummary({ objective: ' ', body: 'Rozgrzewka' })).toBe('Rozgrzewka');
  });
});
