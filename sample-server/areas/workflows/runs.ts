/*
 * Connects events of other areas to the published rules. Each listener reduces what happened to a
 * flat payload; emit tests it against the live rules for that event, has carryOut perform the
 * actions, and records a run. The actions come from the published copy, while the pause is read
 * from the rule itself.
 */
import { randomUUID } from 'node:crypto';
import type { ClassOccurrence, Enrollment } from '../../../src/core/records';
import type { DomainEventName, WorkflowAction } from '../../../src/panel/insight/workflows/api';
import { addDays, iso, warsawDay } from '../../clock';
import { guardians, members } from '../../people';
import type { World } from '../../world';
import { classCancelled, classesMoved } from '../calendar/happenings';
import { enrollmentCancelled, participantEnrolled } from '../enrollments/happenings';
import { notify, officeOf } from '../notifications/notify';
import { ticketCreated } from '../work/happenings';
import { addItem } from '../work/state';
import { matches, type Payload } from './definition';
import { publicationsOf, rulesOf, runsOf } from './state';

/** What this server really tells its processes of, and the fields that those events carry. */
export const emittedEvents = [
  'participant.enrolled',
  'enrollment.cancelled',
  'class.changed',
  'class.cancelled',
  'support.ticket_created',
] as const satisfies DomainEventName[];
/**
 * These are the keys that ofPlace, ofClass and the ticket listener write; a new key there belongs
 * here too, or the studio's answer won't list it.
 */
export const eventFields = ['participant_id', 'group_id', 'occurrence_id', 'amount', 'status', 'category', 'urgent'];

/** Whom an event concerns. */
interface Concerned {
  participant_id?: string;
  group_id?: string;
}

function carryOut(world: World, rule: string, action: WorkflowAction, { participant_id, group_id }: Concerned): void {
  const { type, title, message, due_days, priority } = action;
  const notice = { title, body: message, category: 'workflow', path: '/panel/powiadomienia' } as const;
  if (type === 'notify_guardian') {
    // An event about one person goes to that person's guardians; one about a class, such as a
    // cancellation, goes to those of the whole group.
    const concerned = participant_id ? [participant_id] : members(world, group_id ?? '');
    notify(world, guardians(world, concerned), notice);
  } else if (type === 'notify_staff') {
    notify(world, officeOf(world, { group_id, participant_id }), notice);
  } else {
    // Both 'create_task' and 'request_decision' end here. With `due_days` 0 the task is due today
    // in Warsaw, and the rule's name stands as the actor in its history.
    addItem(world, 'tasks', { name: title, description: message, priority, due: addDays(warsawDay(), due_days) }, rule);
  }
}

/** Runs the live version of every process that waits for this event. */
function emit(world: World, event: (typeof emittedEvents)[number], payload: Payload & Concerned): void {
  for (const { id, paused } of rulesOf(world)) {
    // For a rule that was never published `live` stays undefined, and the next line passes over
    // it.
    const [live] = publicationsOf(world)[id] ?? [];
    if (paused || !live?.definition.enabled || live.definition.event !== event) continue;
    const matched = matches(live.definition, payload);
    // An unmet condition still leaves a run, 'skipped' and without effects; a paused or disabled
    // rule leaves none.
    const actions = matched ? live.definition.actions : [];
    for (const action of actions) carryOut(world, live.definition.name, action, payload);
    runsOf(world).unshift({
      id: randomUUID(),
      workflow_id: id,
      version: live.version,
      created_at: iso(Date.now()),
      status: matched ? 'completed' : 'skipped',
      detail: { effects: actions.map(({ type }) => ({ type })) },
    });
  }
}

const ofPlace = ({ participant_id, group_id, status, price }: Enrollment) => ({
  participant_id,
  group_id,
  status,
  amount: price,
});
const ofClass = ({ id, group_id, status }: ClassOccurrence) => ({ occurrence_id: id, group_id, status });

export function listenToEvents(): void {
  participantEnrolled.listen((world, place) => emit(world, 'participant.enrolled', ofPlace(place)));
  enrollmentCancelled.listen((world, place) => emit(world, 'enrollment.cancelled', ofPlace(place)));
  classCancelled.listen((world, { occurrence }) => emit(world, 'class.cancelled', ofClass(occurrence)));
  classesMoved.listen((world, { moves }) => {
    // Three moved classes make three events, and so three runs of a rule that waits for them.
    for (const { after } of moves) emit(world, 'class.changed', ofClass(after));
  });
  // Carries no person or group, only what conditions can test; any priority other than 'high'
  // makes `urgent` false.
  ticketCreated.listen((world, { status, category, priority }) =>
    emit(world, 'support.ticket_created', { status, category, urgent: priority === 'high' }),
  );
}
