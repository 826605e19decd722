/*
 * Copies the classes of a past or current period some whole weeks ahead, in two steps. The preview
 * plans the copy, says why classes are left out and keeps the request with its plan. Applying
 * plans again from the same request and creates the classes only if the result is still equal.
 * Both steps share planCopy, which itself writes nothing to the stored classes.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { ClassOccurrence, CopySkipReason, SemesterCopyPlan } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { addDays, warsawDay } from '../../clock';
import { allow, body, type Call, checkVersion, type Env, invalid, refuse } from '../../http';
import { dayField, previews } from '../../records';
import { allClasses } from '../archive/state';
import { closureOn, daysBetween, daysLater, hasStarted, isTooSmall, Timetable, usualLeader } from '../calendar/rules';

interface CopyRequest {
  from: string;
  to: string;
  /**
   * From 1 to 104. Whole weeks keep each class on its weekday.
   */
  weeks: number;
  /** The last day of the new semester; empty for an open end. */
  until: string;
  /** None for all groups within reach. */
  groupIds: string[];
  skipClosures: boolean;
}

/**
 * The detail is set for a closure only, as its name.
 */
type Skip = { reason: CopySkipReason; detail?: string };

/**
 * A preview can be applied for 30 minutes. The request is kept too, because applying has to plan
 * again.
 */
const copies = previews<{ request: CopyRequest; planned: ClassOccurrence[] }>('semester copy', 30);

function readRequest(sent: Record<string, unknown>): CopyRequest {
  const from = dayField(sent.source_from, 'source_from');
  const to = dayField(sent.source_to, 'source_to');
  const start = dayField(sent.target_from, 'target_from');
  const until = sent.target_to ? dayField(sent.target_to, 'target_to') : '';
  // Rounds to whole weeks: a start 30 days later gives 30 / 7 = 4.29, so 4 weeks, and the classes
  // move by 28 days.
  const weeks = Math.round(daysBetween(from, start) / 7);
  // Days are compared as text, which works because year, month and day stand in that order with
  // fixed widths.
  if (to < from) invalid('source_to', 'Koniec semestru źródłowego nie może być przed jego początkiem.');
  if (daysBetween(from, to) > 200) invalid('source_to', 'Semestr źródłowy może mieć najwyżej 200 dni.');
  if (weeks < 1) {
    invalid('target_from', 'Nowy semestr musi zaczynać się co najmniej tydzień po początku kopiowanego.');
  }
  if (weeks > 104) invalid('target_from', 'Nowy semestr może zaczynać się najwyżej dwa lata później.');
  // Measured against the rounded start, which can differ from the day that was sent.
  if (until && until < addDays(from, weeks * 7)) {
    invalid('target_to', 'Koniec nowego semestru nie może być przed jego początkiem.');
  }
  // Anything but a list counts as no choice, which means all groups within reach.
  const groupIds = Array.isArray(sent.group_ids) ? sent.group_ids.map(String) : [];
  return { from, to, weeks, until, groupIds, skipClosures: sent.skip_closures === true };
}

/** Every class of the period some weeks later: what can be created, and what is left out and why. */
function planCopy(call: Call, { from, to, weeks, until, groupIds, skipClosures }: CopyRequest) {
  const { world, reach } = call.var;
  const { occurrences, groups, rooms } = world.data;
  const timetable = new Timetable(world);
  const leaderOf = usualLeader(world);
  // Cancelled classes are left out, so a cancelled one does not stop a copy at the same time.
  const known = new Set(occurrences.filter((o) => o.status !== 'cancelled').map((o) => `${o.group_id} ${o.start}`));

  // The first reason that fits is the one reported, so the order counts. Missing references come
  // first, as later checks look up the room and the group. An existing class is looked for before
  // obstacles, or it would show up as a conflict with its own copy.
  const reasonToSkip = (next: ClassOccurrence, wallTimeExists: boolean): Skip | null => {
    // An empty id passes: a class may have no room or no instructor.
    const isKnown = (rows: { id: string }[], id: string | null | undefined) => !id || rows.some((row) => row.id === id);
    if (
      !groups.some(({ id }) => id === next.group_id) ||
      !isKnown(rooms, next.room_id) ||
      !isKnown(world.accounts, next.instructor_id)
    ) {
      return { reason: 'reference' };
    }
    // When the clocks go forward, an hour of that night is missing, and a class cannot start in
    // it.
    if (!wallTimeExists) return { reason: 'dst' };
    if (hasStarted(next)) return { reason: 'past' };
    // The last day itself still belongs to the semester.
    if (until && warsawDay(next.start) > until) return { reason: 'after_end' };
    if (known.has(`${next.group_id} ${next.start}`)) return { reason: 'exists' };
    const closure = skipClosures ? closureOn(world, warsawDay(next.start), next.room_id) : undefined;
    if (closure) return { reason: 'closure', detail: closure.name };
    if (isTooSmall(world, next.room_id, next.group_id)) return { reason: 'capacity' };
    const obstacle = timetable.obstacle(next);
    // No obstacle gives null, so the class is planned. Whatever is not a leave is reported as a
    // conflict.
    return obstacle && { reason: obstacle === 'leave' ? 'leave' : 'conflict' };
  };

  const planned: ClassOccurrence[] = [];
  const skipped: SemesterCopyPlan['skipped'] = [];
  // Includes archived classes, since the source period may have left the current data. Both end
  // days count. Cancelled classes and those out of reach are dropped here and do not appear among
  // the skipped ones. Sorting by start decides who gets a contested room: the earlier class.
  const copied = allClasses(world)
    .filter(
      (o) =>
        o.status !== 'cancelled' &&
        from <= warsawDay(o.start) &&
        warsawDay(o.start) <= to &&
        (!groupIds.length || groupIds.includes(o.group_id)) &&
        reach.has({ group_id: o.group_id }),
    )
    .sort((a, b) => Date.parse(a.start) - Date.parse(b.start));
  for (const occurrence of copied) {
    const { start, end, exists } = daysLater(occurrence, weeks * 7);
    const instructor_id = leaderOf(occurrence);
    // Still carries the id, version and series of its source. The preview shows that id as the
    // source, and applying replaces all three.
    const next: ClassOccurrence = { ...occurrence, instructor_id, start, end, status: 'scheduled', topic: '' };
    const skip = reasonToSkip(next, exists);
    if (skip) {
      skipped.push({ source_id: occurrence.id, name: occurrence.name, start, ...skip });
    } else {
      // Later classes must also fit around the copies planned so far, not just around existing
      // classes.
      timetable.add(next);
      planned.push(next);
    }
  }
  return { planned, skipped };
}

export function semesterCopyPaths(api: Hono<Env>) {
  api.post('/calendar/semester-copy/preview', async (call) => {
    allow(call, ...staffRoles);
    const request = readRequest(await body(call));
    const world = call.get('world');
    const { planned, skipped } = planCopy(call, request);
    // Only some reasons get a count of their own; the rest can be read from the skipped list.
    const count = (reason: CopySkipReason) => skipped.filter((one) => one.reason === reason).length;
    const nameOf = (rows: { id: string; name: string }[], id?: string | null) =>
      rows.find((row) => row.id === id)?.name ?? '';
    return call.json({
      id: copies.keep(world, { request, planned }),
      version: 1,
      counts: {
        planned: planned.length,
        closure: count('closure'),
        conflict: count('conflict'),
        exists: count('exists'),
      },
      items: planned.map(({ id, name, start, room_id, group_id }) => ({
        source_id: id,
        name,
        start,
        room_name: nameOf(world.data.rooms, room_id),
        group_name: nameOf(world.data.groups, group_id),
      })),
      skipped,
      source: { from: request.from, to: request.to },
      target: {
        from: addDays(request.from, request.weeks * 7),
        to: request.until || addDays(request.to, request.weeks * 7),
      },
      weeks: request.weeks,
    } satisfies SemesterCopyPlan);
  });

  api.post('/calendar/semester-copy/:id/apply', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const { request, planned } = copies.recall(world, call.req.param('id'));
    checkVersion({ version: 1 }, sent.version);
    // Catches whatever changed the plan since the preview: a new class in the room, an edited
    // source or a start that has passed. It also stops a second apply of a plan with classes,
    // since by then they all exist and the new plan is empty. Nothing has been written yet at this
    // point.
    if (JSON.stringify(planCopy(call, request).planned) !== JSON.stringify(planned)) {
      refuse(409, 'SCHEDULE_CONFLICT', 'Plan zmienił się od czasu podglądu. Przygotuj nowy podgląd.');
    }
    /** Classes that were a series become a new series, which can be moved apart from the old one. */
    const series = new Map<string, string>();
    for (const { series_id, ...next } of planned) {
      // The first class of an old series draws the new id and the others reuse it. Classes without
      // a series stay without one.
      if (series_id && !series.has(series_id)) series.set(series_id, randomUUID());
      world.data.occurrences.push({
        ...next,
        id: randomUUID(),
        version: 1,
        series_id: series_id ? series.get(series_id) : null,
      });
    }
    return call.json({ count: planned.length });
  });
}
