/*
 * Serves the staff's moves, cancellations and weekly repeats of classes, and gives out the link of
 * an online one. A move takes two requests: the preview plans it and keeps the plan, and apply
 * recalls that plan, works it out again and writes only if both agree. Timetable finds clashes of
 * rooms and people, while a closure merely warns on a move and may be skipped on a repeat. For
 * moves and cancellations the records change first, then the happening is told, and notices go out
 * last.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { ClassOccurrence, ScheduleChangePreview } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { minutes, warsawDay } from '../../clock';
import { allow, body, change, checkVersion, type Env, notFound, refuse, refuseValue } from '../../http';
import { attendees, members, ownFamily } from '../../people';
import { dayField, find, numberField, previews, textField } from '../../records';
import type { World } from '../../world';
import { giveCredit } from '../attendance/paths';
import { classCancelled, classesMoved } from './happenings';
import {
  closureOn,
  daysBetween,
  daysLater,
  hasStarted,
  isOver,
  notifyClass,
  notifySchedule,
  peopleOf,
  refuseObstacle,
  Timetable,
  usualLeader,
  when,
} from './rules';

/**
 * Kept beside the planned result, so that apply can plan the very same request again.
 */
interface Move {
  occurrence_id: string;
  target_day: string;
  /**
   * Taken as sent: anything but 'future_series' means this class alone.
   */
  scope: unknown;
}

interface MovedClass {
  id: string;
  /**
   * As it was at the preview; apply checks it against the class's version by then.
   */
  version: number;
  start: string;
  end: string;
}

const moves = previews<{ move: Move; planned: MovedClass[] }>('move', 30);

/** Where the classes of a move go; refuses when something stands in the way of any of them. */
function planMove(world: World, { occurrence_id, target_day, scope }: Move): MovedClass[] {
  const { occurrences } = world.data;
  const moved = find(occurrences, occurrence_id);
  if (moved.status !== 'scheduled' || hasStarted(moved)) {
    refuse(409, 'NOT_MOVABLE', 'Przenieść można tylko zaplanowane zajęcia, które się jeszcze nie rozpoczęły.');
  }
  // Both are plain dates, which parse as UTC midnights, so the shift is whole even across a change
  // of clocks: 2026-03-28 to 2026-03-30 gives 2.
  const shift = daysBetween(warsawDay(moved.start), target_day);
  if (!shift) refuseValue('target_day', 'Wybierz inny dzień niż obecny.');
  if (target_day < warsawDay()) refuseValue('target_day', 'Wybierz dzisiejszy lub późniejszy dzień.');
  if (Math.abs(shift) > 366) refuseValue('target_day', 'Zajęcia można przenieść najwyżej o rok.');

  // A series moves from the chosen class on, each class by the same number of days; earlier and
  // cancelled ones stay where they are.
  const moving =
    scope === 'future_series' && moved.series_id
      ? occurrences.filter((o) => o.series_id === moved.series_id && o.status === 'scheduled' && o.start >= moved.start)
      : [moved];
  // The moving classes are left out, or a weekly series shifted by 7 days would collide with its
  // own next class.
  const timetable = new Timetable(
    world,
    moving.map(({ id }) => id),
  );
  return moving.map((occurrence) => {
    const { start, end } = daysLater(occurrence, shift);
    // The target may be today, so the hour counts too: at 15:00 a class of 10:00 can no longer go
    // there.
    if (hasStarted({ start }))
      refuseValue('target_day', 'Godzina tych zajęć już dziś minęła. Wybierz późniejszy dzień.');
    // The first obstacle refuses the whole move, so a series is never planned in part.
    refuseObstacle(timetable.obstacle({ ...occurrence, start, end }, attendees(world, occurrence)));
    return { id: occurrence.id, version: occurrence.version, start, end };
  });
}

/** Everybody reads of their own classes alone: a guest comes to one of a series. */
function tellOfMoves(world: World, moves: { before: ClassOccurrence; after: ClassOccurrence }[], reason: string): void {
  const people = moves.map(({ before }) => peopleOf(world, before));
  for (const id of new Set(people.flat())) {
    // `people` runs parallel to `moves`, hence the index. The result is never empty, since each id
    // came from one of those lists.
    const own = moves.filter((_, index) => people[index]?.includes(id));
    const { before, after } = own[0]!;
    // One notice per account names its first moved class and counts them all: with three, the body
    // ends in "Przeniesione terminy: 3."
    const more = own.length > 1 ? ` Przeniesione terminy: ${own.length}.` : '';
    notifySchedule(world, [id], {
      title: 'Zmiana terminu zajęć',
      body: `${before.name}: ${when(before.start)} → ${when(after.start)}.${more}${reason && ` Powód: ${reason}`}`,
    });
  }
}

export function calendarPaths(api: Hono<Env>) {
  api.post('/calendar/changes/preview', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const occurrence = find(world.data.occurrences, sent.occurrence_id);
    checkVersion(occurrence, sent.expected_version);
    const move = {
      occurrence_id: occurrence.id,
      target_day: dayField(sent.target_day, 'target_day'),
      scope: sent.scope,
    };
    const planned = planMove(world, move);
    const items = planned.map(({ id, start }) => {
      const before = find(world.data.occurrences, id);
      const closure = closureOn(world, warsawDay(start), before.room_id);
      return {
        id,
        name: before.name,
        before: { start: before.start },
        next: { start },
        closure: closure ? { name: closure.name } : null,
      };
    });
    return call.json({
      id: moves.keep(world, { move, planned }),
      version: 1,
      items,
      warnings: items.filter(({ closure }) => closure),
    } satisfies ScheduleChangePreview);
  });

  api.post('/calendar/changes/:id/apply', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const { move, planned } = moves.recall(world, call.req.param('id'));
    checkVersion({ version: 1 }, sent.version);
    const reason = textField(sent.reason, 'reason', 0, 500);
    // All versions are checked before anything is written, so one changed class holds back the
    // whole series.
    for (const { id, version } of planned) checkVersion(find(world.data.occurrences, id), version);
    // Versions do not show everything: another class may have taken the room, or a new one joined
    // the series. Planning again refuses new obstacles by itself, and the comparison catches a
    // different set of classes.
    if (JSON.stringify(planMove(world, move)) !== JSON.stringify(planned)) {
      refuse(409, 'SCHEDULE_CONFLICT', 'Plan zmienił się od czasu podglądu. Przygotuj nowy podgląd.');
    }
    const moved = planned.map(({ id, start, end }) => {
      const occurrence = find(world.data.occurrences, id);
      // `change` writes to the record itself, so the copy has to be made first, or `before` would
      // show the new time.
      return { before: { ...occurrence }, after: change(occurrence, { start, end }) };
    });
    const change_id = randomUUID();
    // Told whether or not `notify` is set, which governs only the messages to people.
    classesMoved.tell(world, { moves: moved, change_id, reason });
    if (sent.notify) tellOfMoves(world, moved, reason);
    return call.json({ change_id, count: planned.length });
  });

  api.post('/calendar/occurrences/:id/cancel', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const occurrence = find(world.data.occurrences, call.req.param('id'));
    checkVersion(occurrence, sent.expected_version);
    const reason = textField(sent.reason, 'reason', 0, 500);
    // A running class can still be cancelled, though no longer moved: at 10:30 one from 10:00 to
    // 11:00 passes here.
    if (occurrence.status !== 'scheduled' || isOver(occurrence)) {
      refuse(409, 'NOT_CANCELLABLE', 'Odwołać można tylko zaplanowane zajęcia, które się jeszcze nie skończyły.');
    }
    change(occurrence, { status: 'cancelled', cancel_reason: reason || null });
    const change_id = randomUUID();
    classCancelled.tell(world, { occurrence, change_id, reason });
    // Goes by the group's members, not by who attends this class. The filter itself gives the
    // credits, and its length counts those for whom giveCredit returned a truthy value.
    const credits = sent.issue_credits
      ? members(world, occurrence.group_id).filter((id) => giveCredit(world, id, occurrence.id)).length
      : 0;
    if (sent.notify) {
      notifyClass(world, occurrence, {
        title: 'Zajęcia odwołane',
        body: `${occurrence.name}, ${when(occurrence.start)}.${reason && ` Powód: ${reason}`}`,
      });
    }
    return call.json({ change_id, credits });
  });

  api.post('/calendar/repeat', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const occurrence = find(world.data.occurrences, sent.occurrence_id);
    checkVersion(occurrence, sent.expected_version);
    if (occurrence.status !== 'scheduled') refuse(409, 'NOT_REPEATABLE', 'Powtórzyć można tylko zaplanowane zajęcia.');
    const weeks = numberField(sent.weeks, 'weeks', 1, 52);

    const series_id = occurrence.series_id ?? randomUUID();
    const instructor_id = usualLeader(world)(occurrence);
    const timetable = new Timetable(world);
    const items: ClassOccurrence[] = [];
    const skipped: { start: string; closure: { name: string } }[] = [];
    for (let week = 1; week <= weeks; week++) {
      // Counted from the source class each time, 7, 14, 21 days on, so every repeat keeps its
      // Warsaw time of day.
      const { start, end } = daysLater(occurrence, 7 * week);
      const closure = sent.skip_closures ? closureOn(world, warsawDay(start), occurrence.room_id) : undefined;
      if (closure) {
        skipped.push({ start, closure: { name: closure.name } });
        continue;
      }
      const next = { ...occurrence, id: randomUUID(), version: 1, start, end, topic: '', series_id, instructor_id };
      // No people are given, so only leave, the room and the instructor can stand in the way.
      refuseObstacle(timetable.obstacle(next));
      items.push(next);
    }
    // Saved only once all weeks have passed: an obstacle in week 5 leaves the first four unsaved
    // too.
    world.data.occurrences.push(...items);
    // A single class joins the new series only if something was made; with every week skipped it
    // stays single.
    if (items.length && !occurrence.series_id) change(occurrence, { series_id });
    return call.json({ items, skipped });
  });

  api.get('/occurrences/:id/join', (call) => {
    const world = call.get('world');
    const occurrence = find(world.data.occurrences, call.req.param('id'));
    const family = ownFamily(call);
    if (call.get('user').role === 'parent' && !attendees(world, occurrence).some((id) => family.includes(id))) {
      notFound();
    }
    const group = world.data.groups.find(({ id }) => id === occurrence.group_id);
    if (!group?.online_url || group.delivery === 'stationary' || occurrence.status === 'cancelled') {
      refuse(404, 'NO_MEETING', 'Te zajęcia nie mają spotkania online.');
    }
    // A class from 17:00 to 18:00 gives its link from 16:45 up to and including 18:00.
    const opens = Date.parse(occurrence.start) - minutes(15);
    if (Date.now() < opens) refuse(409, 'MEETING_NOT_OPEN', 'Link otworzy się 15 minut przed zajęciami.');
    if (isOver(occurrence)) refuse(410, 'MEETING_OVER', 'Te zajęcia już się zakończyły.');
    return call.json({ url: group.online_url });
  });
}
