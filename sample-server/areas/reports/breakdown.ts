/*
 * Breaks the figures of a report down by group, branch, program, category, instructor and room.
 * The scope says which groups and classes count and which figures the reader may see; the given
 * measure works out attendance and hours for any set of classes. The first four dimensions share
 * groupsBy, which sorts groups under an owner, while instructors and rooms start from the classes
 * held in the period.
 */
import type { ClassOccurrence, Group } from '../../../src/core/records';
import type { BreakdownRow } from '../../../src/panel/insight/reports/report';
import { branchIdOf } from '../../reach';
import { revenueOf } from '../archive/figures';
import { type MeasureClasses, seatsOf } from './measures';
import type { Window } from './periods';
import { type Scope, type Share, shareOf } from './scope';

interface Named {
  id: string;
  name: string;
}

/** The rows of every dimension. `earlier` is null where the records do not reach back to it. */
export function breakdownOf(scope: Scope, measure: MeasureClasses, period: Window, earlier: Window | null) {
  const { world, access } = scope;
  const { branches, programs, rooms, staff } = world.data;
  const branchById = (id: string | undefined) => branches.find((branch) => branch.id === id);
  // Without the check for an id, a class with no instructor would match a staff member who has no
  // user_id.
  const staffOf = (userId: string | null | undefined) => staff.find(({ user_id }) => !!userId && user_id === userId);
  const teacherOf = ({ instructor_id }: Group | ClassOccurrence) => staffOf(instructor_id);
  const roomOf = ({ room_id }: ClassOccurrence) => rooms.find(({ id }) => id === room_id);
  const { held } = measure(scope.classes, period);

  // Things without an owner still get a row, with null for id and name and no path to open.
  const named = (thing: Named | undefined, path: string) =>
    thing ? { id: thing.id, name: thing.name, path } : { id: null, name: null };

  // Without access to revenue this is a falsy value, and spreading it adds no fields. Where
  // earlier is null, revenue_prev is null too.
  const money = ({ invoices }: Share) =>
    access.revenue && {
      revenue: revenueOf(invoices, period.from, period.to),
      revenue_prev: earlier && revenueOf(invoices, earlier.from, earlier.to),
    };

  const teaching = (classes: readonly ClassOccurrence[]) => {
    const { held, hours, rate, unmarked } = measure(classes, period);
    return { classes: held.length, hours, attendance_rate: rate, unmarked: unmarked.length };
  };

  /** Classes without an instructor or a room lack no rate. */
  const costing = (thing: Named | undefined, hours: number, rate: number | undefined) =>
    access.costs && thing && { cost: rate ? Math.round(hours * rate) : null, rate_missing: !rate && hours > 0 };

  const groupsBy = (ownerOf: (group: Group) => Named | undefined, path: string): BreakdownRow[] => {
    // Keyed by id, so groups with one owner fall into one row, in the order in which owners first
    // appear. Groups without an owner meet under undefined.
    const owners = new Map(scope.groups.map((group) => [ownerOf(group)?.id, ownerOf(group)]));
    return [...owners].map(([id, owner]) => {
      // Ids are compared and not objects, because the category dimension builds a new owner object
      // on each call.
      const share = shareOf(scope, (group) => ownerOf(group)?.id === id);
      // The queues are taken out here so that they do not reach the row with the other seat
      // figures.
      const { participants, queues, ...seats } = seatsOf(share);
      return {
        ...named(owner, path),
        groups: share.groups.length,
        participants: access.participants ? participants : null,
        ...seats,
        ...teaching(share.classes),
        ...money(share),
      };
    });
  };

  return {
    by_group: groupsBy((group) => group, '/panel/grupy').map((row, index) => {
      // Each group is its own owner here, so the rows stand in the order of scope.groups and the
      // index leads back to the group. This holds as long as group ids are unique.
      const group = scope.groups[index] as Group;
      return {
        ...row,
        branch_name: branchById(branchIdOf(world, group))?.name,
        instructor_name: teacherOf(group)?.name,
      };
    }),
    by_branch: groupsBy((group) => branchById(branchIdOf(world, group)), '/panel/placowki'),
    // A group names no program, so it is counted with the first one of its category.
    by_program: groupsBy((group) => programs.find(({ category }) => category === group.category), '/panel/programy'),
    by_category: groupsBy(({ category }) => (category ? { id: category, name: category } : undefined), '/panel/grupy'),
    by_instructor: [...new Set([...scope.groups, ...held].map(teacherOf))].map((person): BreakdownRow => {
      // Groups and money go to the instructor named on the group. Staff records come from one
      // list, so comparing the objects is enough.
      const share = shareOf(scope, (group) => teacherOf(group) === person);
      // Classes go to whoever is named on the class itself, so a person who stood in for another
      // has a row even without a group.
      const taught = teaching(held.filter((one) => teacherOf(one) === person));
      // With 10 hours at a rate of 5000 the cost is 50000. Without a rate the cost is null, and
      // rate_missing is true as soon as there are hours.
      return {
        ...named(person, '/panel/kadra'),
        groups: share.groups.length,
        ...taught,
        ...money(share),
        ...costing(person, taught.hours, person?.hourly_rate),
      };
    }),
    by_room: [...new Set(held.map(roomOf))].map((room): BreakdownRow => {
      // Rooms are taken from the classes held in the period, so a room that stood empty has no
      // row.
      const { classes, hours } = teaching(held.filter((one) => roomOf(one) === room));
      return {
        ...named(room, '/panel/obiekty'),
        branch_name: branchById(room?.branch_id)?.name,
        classes,
        hours,
        ...costing(room, hours, room?.hourly_cost),
      };
    }),
  };
}
