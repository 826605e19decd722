/*
 * Records at the desk who collected which child after a class, and lists the classes and children
 * for it. A new handover passes through `register`, which checks the class, the child's
 * attendance, the time window and earlier entries before `collectorOf` identifies the collector
 * and `enter` stores the result. Entries are never deleted here: voiding marks them, and
 * `validEntry` skips marked ones, so a child can be handed over again after a mistake. Redeeming a
 * code uses it up, so that step has to follow every check that could refuse the entry.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { ClassOccurrence, Participant } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import type { Collector } from '../../../src/panel/families/family-safety/api';
import type {
  HandoverOccurrence,
  HandoverRoster,
  RosterEntry,
} from '../../../src/panel/families/family-safety/records';
import { hours, iso } from '../../clock';
import { allow, body, type Call, type Env, notFound, refuse } from '../../http';
import { attendees, classOf, participantOf } from '../../people';
import { find, once, textField } from '../../records';
import type { World } from '../../world';
import { sortedChildren, tellGuardians } from './access';
import { activePersons, digestOf, redeemCode, usableCodes } from './pickup';
import { type Actor, guardianLinks, handoversOf, historyOf, type StoredHandover, timeOf } from './state';

/**
 * A class from 11:00 to 12:00 can be recorded from 10:00 until 20:00.
 */
const windowOf = ({ start, end }: ClassOccurrence) => ({
  from: iso(Date.parse(start) - hours(1)),
  until: iso(Date.parse(end) + hours(8)),
});

function canRecord(occurrence: ClassOccurrence): boolean {
  const { from, until } = windowOf(occurrence);
  // The time now goes through the same `iso` as the bounds, so the three can be compared directly.
  // Both bounds belong to the window.
  const now = iso(Date.now());
  return occurrence.status !== 'cancelled' && from <= now && now <= until;
}

/** The classes within a day of now, first the one whose end is nearest. */
export function deskClasses(call: Call): HandoverOccurrence[] {
  const { world, reach } = call.var;
  // Counts in both directions. At 12:00, a class that ended at 11:50 is 10 minutes away and comes
  // before one that ends at 12:45.
  const distance = ({ end }: ClassOccurrence) => Math.abs(Date.parse(end) - Date.now());
  // Filtering first gives a new array, so the sort leaves the caller's occurrences in their order.
  // The list is wider than the recording window: a class ending in 20 hours is shown, usually with
  // `can_record` false.
  return reach.data.occurrences
    .filter((one) => one.status !== 'cancelled' && distance(one) < hours(24))
    .sort((a, b) => distance(a) - distance(b))
    .map((one) => ({
      id: one.id,
      name: one.name,
      start: one.start,
      participants: attendees(world, one).length,
      can_record: canRecord(one),
    }));
}

/**
 * At most one such entry is expected per child and class, since `register` refuses a second while
 * one is valid.
 */
const validEntry = (world: World, occurrenceId: string, childId: string) =>
  handoversOf(world).find((one) => one.occurrence_id === occurrenceId && one.participant_id === childId && !one.voided);

function rosterEntry(world: World, occurrenceId: string, { id, name }: Participant): RosterEntry {
  const entry = validEntry(world, occurrenceId, id);
  // The desk gets only a hint of the phone number: non-digits are dropped and the last three
  // digits kept, so "600 000 901" becomes "…901".
  return {
    participant_id: id,
    name,
    persons: activePersons(world, id).map(({ id, name, relation, note, phone }) => ({
      id,
      name,
      relation,
      note,
      phone_hint: `…${phone.replace(/\D/g, '').slice(-3)}`,
    })),
    guardians: guardianLinks(world, id).map(({ user_id, name }) => ({ user_id, name })),
    code_active: usableCodes(world, id).length > 0,
    handed_over: !!entry,
    handed_over_at: entry?.created_at ?? null,
  };
}

type Collection = Collector & Pick<StoredHandover, 'method' | 'note'>;

/**
 * Makes no checks of its own; in this module `register` has made them before calling it. The names
 * are stored with the entry, so it still reads the same if a class or person is renamed.
 */
export function enter(world: World, occurrence: ClassOccurrence, child: Participant, how: Collection, actor: Actor) {
  const entry: StoredHandover = {
    ...how,
    id: randomUUID(),
    occurrence_id: occurrence.id,
    occurrence_name: occurrence.name,
    participant_id: child.id,
    participant_name: child.name,
    recorded_by_name: actor.name,
    created_at: timeOf(actor),
    voided: false,
  };
  handoversOf(world).unshift(entry);
  historyOf(world, child.id, actor)('pickup', 'handover_recorded', how);
  return entry;
}

export function annul(world: World, entry: StoredHandover, reason: string, actor: Actor): void {
  // The entry stays in the list with its reason. From then on `validEntry` passes over it and the
  // roster shows the child as not handed over.
  Object.assign(entry, { voided: true, void_reason: reason });
  historyOf(world, entry.participant_id, actor)('pickup', 'handover_voided');
}

function collectorOf(call: Call, childId: string, sent: Record<string, unknown>): Omit<Collection, 'note'> {
  const { world, user } = call.var;
  if (sent.method === 'guardian') {
    // Looked up among the present guardians, so somebody removed since the roster was loaded is
    // refused.
    const guardian = guardianLinks(world, childId).find(({ user_id }) => user_id === sent.guardian_user_id);
    if (!guardian) refuse(409, 'NOT_GUARDIAN', 'Ta osoba nie jest opiekunem dziecka.');
    return { method: 'guardian', person_name: guardian.name, person_relation: '' };
  }
  // Any method other than "guardian" or "code" is treated as a choice from the list and then needs
  // a valid `person_id`.
  const method = sent.method === 'code' ? 'code' : 'list';
  const person =
    method === 'code'
      ? redeemCode(world, childId, sent.code, user)
      : activePersons(world, childId).find(({ id }) => id === sent.person_id);
  // Reached when a person chosen from the list has been withdrawn in the meantime or was never
  // authorised for this child.
  if (!person) refuse(409, 'PERSON_INACTIVE', 'Upoważnienie tej osoby zostało wycofane.');
  return { method, person_name: person.name, person_relation: person.relation };
}

function register(call: Call, sent: Record<string, unknown>): StoredHandover {
  const { world, user } = call.var;
  const occurrence = classOf(call, sent.occurrence_id);
  const child = find(world.data.participants, sent.participant_id);
  // The child must attend this very class; otherwise the answer is the same as for something that
  // does not exist.
  if (!attendees(world, occurrence).includes(child.id)) notFound();
  if (!canRecord(occurrence)) refuse(409, 'OUTSIDE_WINDOW', 'Te zajęcia są poza oknem odbioru.');
  if (validEntry(world, occurrence.id, child.id)) {
    refuse(409, 'ALREADY_HANDED_OVER', 'Odbiór tego dziecka jest już zarejestrowany.');
  }
  // Checked first: nothing may refuse the entry once its code is used up.
  const note = textField(sent.note, 'note', 0, 300);
  // `collectorOf` runs last because it may use up a code. A refusal after it would cost the family
  // the code with nothing recorded.
  return enter(world, occurrence, child, { ...collectorOf(call, child.id, sent), note }, user);
}

export function handoverPaths(api: Hono<Env>) {
  api.get('/family-safety/occurrences/:id/roster', (call) => {
    const world = call.get('world');
    const occurrence = classOf(call, call.req.param('id'));
    // Answered outside the window too, with `can_record` false and the window's bounds, so the
    // roster can still be viewed.
    return call.json({
      occurrence,
      can_record: canRecord(occurrence),
      window: windowOf(occurrence),
      items: sortedChildren(world, attendees(world, occurrence)).map((child) =>
        rosterEntry(world, occurrence.id, child),
      ),
    } satisfies HandoverRoster);
  });

  api.post('/family-safety/handovers', async (call) => {
    const sent = await body(call);
    // The digest covers the body as sent, including the order of its fields, and is kept beside
    // the entry for comparison with a repeat.
    const content = digestOf(JSON.stringify(sent));
    const first = once(call, sent.request_key, () => ({ content, entry: register(call, sent) }));
    // A repeat with the same key and body gets the first entry back. The same key with another
    // child or code is refused, so the desk can't take the old entry for the new one.
    if (first.content !== content) {
      refuse(409, 'IDEMPOTENCY_MISMATCH', 'Poprzednia próba została zapisana z innymi danymi.');
    }
    return call.json(first.entry satisfies Collector);
  });

  api.post('/family-safety/handovers/:id/void', async (call) => {
    const user = allow(call, ...staffRoles);
    const reason = textField((await body(call)).reason, 'reason', 3, 300);
    const world = call.get('world');
    const entry = find(handoversOf(world), call.req.param('id'));
    participantOf(call, entry.participant_id);
    // A second voiding would replace the first reason and tell the guardians again.
    if (entry.voided) refuse(409, 'ALREADY_VOIDED', 'Ten wpis jest już unieważniony.');
    annul(world, entry, reason, user);
    // The guardians read the staff member's reason word for word in this message.
    tellGuardians(world, entry.participant_id, 'Unieważniono wpis odbioru', `${entry.participant_name} · ${reason}`);
    return call.json({});
  });
}
