/*
 * Lists attendance signals for the team and lets the office answer an open one with a contact task
 * or a note. Both answers first go through answered, which checks the role and works the signals
 * out afresh. An answer to a signal that was handled or has disappeared meanwhile is therefore
 * refused with 409.
 */
import type { Hono } from 'hono';
import { staffRoles, teamRoles } from '../../../src/core/session/roles';
import type { SignalAnswer, SignalList, SignalSubject } from '../../../src/panel/families/engagement/signals/api';
import { allow, body, type Call, type Env, refuse, refuseValue, type Sent } from '../../http';
import { textField } from '../../records';
import { addContactTask, followUp, signalsOf } from './signals';

/** The open signal that the office answers, and what it says. */
async function answered(call: Call) {
  allow(call, ...staffRoles);
  const sent = await body<Sent<SignalSubject & SignalAnswer>>(call);
  const signal = signalsOf(call.get('world')).find(
    ({ participant_id, group_id }) => participant_id === sent.participant_id && group_id === sent.group_id,
  );
  if (signal?.status !== 'open') refuse(409, 'SIGNAL_CLOSED', 'Ten sygnał jest już obsłużony lub nieaktualny.');
  return { signal, note: textField(sent.note, 'note', 0, 500), assignee_id: sent.assignee_id };
}

export function signalPaths(api: Hono<Env>) {
  api.get('/engagement/attendance-signals', (call) => {
    allow(call, ...teamRoles);
    const { world, reach } = call.var;
    const includeHandled = call.req.query('include_handled') === '1';
    const items = signalsOf(world).filter(
      (signal) => (includeHandled || signal.status === 'open') && reach.has(signal),
    );
    return call.json({ items } satisfies SignalList);
  });

  api.post('/engagement/attendance-signals/task', async (call) => {
    const { signal, note, assignee_id } = await answered(call);
    const world = call.get('world');
    // Staff without a user_id are ruled out first, or a request without an assignee would match
    // them.
    const assignee = world.data.staff.find(({ user_id }) => user_id && user_id === assignee_id);
    // Leaving the assignee out makes a task for nobody in particular, but null or an unknown id is
    // refused.
    if (assignee_id !== undefined && !assignee) refuseValue('assignee_id', 'Tej osobie nie można przypisać zadania.');
    // A task that is done does not count, so another can follow it. When one is still open, the
    // note sent is not kept.
    const already = world.data.tasks.some(({ id, status }) => id === signal.task_id && status !== 'done');
    if (!already) addContactTask(world, signal, note, assignee?.user_id ?? null);
    return call.json({ already });
  });

  api.post('/engagement/attendance-signals/handle', async (call) => {
    const { signal, note } = await answered(call);
    // Keeping the absence that was dealt with lets a later one open the signal again.
    const handled = { last_absence_at: signal.last_absence_at, by_name: call.get('user').name, note };
    followUp(call.get('world'), signal, { handled });
    return call.json({});
  });
}
