/*
 * Keeps the record of how a class went, at most one for each class. Starting creates it as
 * running, and finishing completes it, corrects it or creates it already finished. Both find the
 * class through `classOf` first and look for its record before they write. The list gives out
 * records only for classes within the caller's reach.
 */
import type { Hono } from 'hono';
import type { LearningSession } from '../../../src/core/records';
import { teamRoles } from '../../../src/core/session/roles';
import { hours, iso } from '../../clock';
import { allow, body, change, checkVersion, type Env, invalid, refuse } from '../../http';
import { classOf } from '../../people';
import { textField } from '../../records';
import type { World } from '../../world';
import { isOver } from '../calendar/rules';
import { learningSessionsOf } from './state';

const findSession = (world: World, occurrenceId: string) =>
  learningSessionsOf(world).find((session) => session.occurrence_id === occurrenceId);

/**
 * No id means a lesson without a plan, while an id that matches no plan is refused, so a record
 * never points at a missing one.
 */
function lessonOf(world: World, id: unknown): string | null {
  if (!id) return null;
  return world.data.lesson_plans.find((plan) => plan.id === id)?.id ?? invalid('lesson_id', 'Wybierz konspekt.');
}

export function learningPaths(api: Hono<Env>) {
  api.get('/learning/sessions', (call) => {
    allow(call, ...teamRoles);
    const { world, reach } = call.var;
    const asked = (call.req.query('occurrence_ids') ?? '').split(',');
    const seen = asked.filter((id) => reach.has({ occurrence_id: id }));
    // A class without a record adds nothing to the list, so the answer may be shorter than the
    // question.
    return call.json({ items: seen.flatMap((id) => findSession(world, id) ?? []) });
  });

  api.post('/learning/sessions/:id/start', async (call) => {
    // The body is awaited before anything is looked up. From the search for a record to the push
    // nothing waits, so two starts sent together cannot both create one.
    const sent = await body(call);
    const world = call.get('world');
    const occurrence = classOf(call, call.req.param('id'));
    const now = Date.now();
    if (occurrence.status === 'cancelled') refuse(409, 'CLASS_CANCELLED', 'Te zajęcia są odwołane.');
    if (findSession(world, occurrence.id)) refuse(409, 'SESSION_EXISTS', 'Te zajęcia są już rozpoczęte.');
    if (now < Date.parse(occurrence.start) - hours(1)) {
      refuse(409, 'SESSION_TOO_EARLY', 'Zajęcia rozpoczniesz najwcześniej godzinę przed początkiem.');
    }
    // Both limits are inclusive: a class from 17:00 to 18:00 can be started from 16:00 until 6:00
    // the next morning.
    if (now > Date.parse(occurrence.end) + hours(12)) {
      refuse(409, 'SESSION_TOO_LATE', 'Te zajęcia już się skończyły. Zapisz ich podsumowanie.');
    }
    const session: LearningSession = {
      occurrence_id: occurrence.id,
      status: 'running',
      lesson_id: lessonOf(world, sent.lesson_id),
      started_at: iso(now),
      ended_at: null,
      topic: occurrence.topic ?? '',
      notes: '',
      version: 1,
    };
    learningSessionsOf(world).push(session);
    return call.json(session);
  });

  /** Ends a running class, corrects a finished one, or records one that was never started. */
  api.post('/learning/sessions/:id/finish', async (call) => {
    const sent = await body(call);
    const world = call.get('world');
    const occurrence = classOf(call, call.req.param('id'));
    const summary = {
      status: 'finished' as const,
      topic: textField(sent.topic, 'topic', 0, 300),
      notes: textField(sent.notes, 'notes', 0, 3000),
    };
    const session = findSession(world, occurrence.id);
    // A missing record counts as version 0, and so does a missing version in the request. Whoever
    // believes that nothing is recorded is thus refused once somebody has started the class.
    checkVersion(session ?? { version: 0 }, sent.version ?? 0);
    // The first finish sets the end, and later corrections keep it.
    if (session) return call.json(change(session, { ...summary, ended_at: session.ended_at ?? iso(Date.now()) }));
    // Only a class that is over may be recorded without a start. Its planned times are then used,
    // since no others are known.
    if (!isOver(occurrence)) refuse(409, 'SESSION_NOT_STARTED', 'Najpierw rozpocznij te zajęcia.');
    const created: LearningSession = {
      occurrence_id: occurrence.id,
      ...summary,
      lesson_id: lessonOf(world, sent.lesson_id),
      started_at: occurrence.start,
      ended_at: occurrence.end,
      version: 1,
    };
    learningSessionsOf(world).push(created);
    return call.json(created);
  });
}
