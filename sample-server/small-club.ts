/*
 * Builds a tiny organization whose records are all known and signs five people in to it, so that a
 * test can send requests as each of them and compare the answers with the records. The clock is
 * stopped first, then the records are filled in, and the sign-ins come last, through the app's own
 * login route. The app's copies are made by a factory that hands over this one `world` object,
 * which the caller also receives.
 */
import { vi } from 'vitest';
import type { ClassOccurrence, Enrollment, Group, StaffProfile } from '../src/core/records';
import { createApp } from './app';
import { iso, minutes, warsawInstant } from './clock';
import { Copies } from './copies';
import { emptyWorld } from './seed';
import { emailOf } from './seed/accounts';
import { signIn } from './testing';
import type { Account } from './world';

/** Stops the clock at a Warsaw time. */
export function atWarsaw(day: string, time: string): void {
  // Fakes `Date` alone: real timers keep running, so awaited requests and timeouts still finish
  // while the time of day stands still.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(warsawInstant(day, time)) });
}

/**
 * Counts from the stopped clock, so calls add up: from 12:00, two calls with `minutes(30)` lead to
 * 13:00.
 */
export const aheadBy = (milliseconds: number) => vi.setSystemTime(Date.now() + milliseconds);

const record = { version: 1 };

/**
 * `values` is spread last and so wins over each default, even over `id`.
 */
const group = (id: string, instructor_id: string, room_id: string, values: Partial<Group> = {}): Group => ({
  ...record,
  id,
  name: id,
  category: 'Taniec',
  instructor_id,
  room_id,
  capacity: 3,
  price: 10_000,
  age_min: 4,
  age_max: 99,
  ...values,
});

/**
 * A club small enough to know by heart, on Tuesday, 10 March 2026, at noon. The parent looks after Ala and Olek; Ala
 * and Ewa dance, Olek plays chess, Jan and Iza wait for a seat in the dance group.
 */
export async function smallClub() {
  atWarsaw('2026-03-10', '12:00');
  const world = emptyWorld();
  const app = createApp(new Copies(() => world));
  // The cast hides a missing account: a misspelt name gives undefined and fails at the first
  // property read from it.
  const account = (name: string) => world.accounts.find(({ email }) => email === emailOf(name)) as Account;
  account('parent').participant_ids = ['ala', 'olek'];
  const natalia = account('instructor').id;
  const iga = account('iga.zmuda').id;

  const { data } = world;
  data.branches.push({ ...record, id: 'centre', name: 'Centrum', address: '', city: '' });
  data.branches.push({ ...record, id: 'pool', name: 'Basen', address: '', city: '' });
  data.rooms.push({ ...record, id: 'hall', name: 'Sala duża', branch_id: 'centre', capacity: 20, hourly_cost: 0 });
  data.rooms.push({ ...record, id: 'closet', name: 'Salka', branch_id: 'centre', capacity: 2, hourly_cost: 0 });
  // `id` is the staff record's own; groups and classes point to the person by `user_id`, the id of
  // the account.
  const person = (id: string, user_id: string): StaffProfile => ({
    ...record,
    id,
    user_id,
    name: id,
    role: 'Instruktor',
  });
  data.staff.push({ ...person('natalia', natalia), hourly_rate: 6000 }, { ...person('iga', iga), hourly_rate: 8000 });
  data.groups.push(group('dance', natalia, 'hall'), group('chess', iga, 'hall', { category: 'Edukacja' }));
  data.participants.push(...['ala', 'olek', 'ewa', 'jan', 'iza'].map((id) => ({ ...record, id, name: id })));
  const place = (participant_id: string, group_id: string, status: Enrollment['status'] = 'active'): Enrollment => ({
    ...record,
    id: `${participant_id}-${group_id}`,
    participant_id,
    group_id,
    status,
  });
  // Two of the dance group's three seats are taken, so one is free although two people wait.
  data.enrollments.push(place('ala', 'dance'), place('ewa', 'dance'), place('olek', 'chess'));
  data.enrollments.push(place('jan', 'dance', 'waitlist'), place('iza', 'dance', 'waitlist'));

  /** Adds an hour's class of the dance group. */
  const addClass = (id: string, day: string, time: string, values: Partial<ClassOccurrence> = {}): ClassOccurrence => {
    // The end comes from `day` and `time`: 17:00 gives 18:00. A `start` passed in `values` does
    // not move it, so pass `end` as well.
    const start = warsawInstant(day, time);
    const end = iso(Date.parse(start) + minutes(60));
    const occurrence: ClassOccurrence = {
      ...record,
      id,
      group_id: 'dance',
      name: id,
      start,
      end,
      status: 'scheduled',
      room_id: 'hall',
      instructor_id: natalia,
      ...values,
    };
    // The caller gets the very object that is stored, so changing it changes the record.
    data.occurrences.push(occurrence);
    return occurrence;
  };

  // Each sign-in makes a browser with its own random copy name. The results keep the order of the
  // names, which the destructuring relies on.
  const [owner, reception, parent, instructor, otherInstructor] = await Promise.all(
    ['owner', 'reception', 'parent', 'instructor', 'iga.zmuda'].map((name) => signIn(name, app)),
  );
  return {
    world,
    addClass,
    natalia,
    iga,
    owner: owner!,
    reception: reception!,
    parent: parent!,
    instructor: instructor!,
    otherInstructor: otherInstructor!,
  };
}
