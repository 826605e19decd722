/*
 * Serves development goals: listing, reading, writing, a parent's confirmation and a printable
 * card. Each route that names a goal looks it up among those the caller may see, so a hidden goal
 * is answered like a missing one. Creating and editing share the same field checks and the same
 * final save, which writes the history and tells the guardians about a shared goal. Edits and
 * confirmations must name the goal's present version.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { DevelopmentGoal, GoalMilestone } from '../../../src/core/records';
import { teamRoles } from '../../../src/core/session/roles';
import type { DevelopmentGoalDetail, GoalList, GoalReceipt, NewGoal } from '../../../src/panel/families/goals/api';
import { warsawDay } from '../../clock';
import { sendFile, storedFile } from '../../files';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { makePdf } from '../../pdf';
import { guardians, members } from '../../people';
import { dayField, find, numberField, once, textField } from '../../records';
import type { World } from '../../world';
import { sharedData } from '../bootstrap/paths';
import { notify } from '../notifications/notify';
import { historyOf, recordVersion } from './state';

/** A parent's are the shared goals of the own family, an instructor's those of the own groups. */
function visibleGoals(call: Call): DevelopmentGoal[] {
  allow(call, ...teamRoles, 'parent');
  return sharedData(call).skills ?? [];
}

/**
 * The inner search decides whether the caller may see the goal. The outer one fetches the world's
 * own row, because the save writes into that object.
 */
const namedGoal = (call: Call) =>
  find(call.get('world').data.skills, find(visibleGoals(call), call.req.param('id')).id);

function stepsField(sent: unknown): GoalMilestone[] {
  // Anything but a list counts as no steps, and then the level stays as sent, since there is
  // nothing to work it out from.
  const steps: Sent<GoalMilestone>[] = Array.isArray(sent) ? sent : [];
  if (steps.length > 20) refuseValue('milestones', 'Cel może mieć najwyżej 20 kroków.');
  return steps.map(({ id, name, done }) => {
    if (!String(name ?? '').trim()) refuseValue('milestones', 'Nazwij każdy krok.');
    return { id: textField(id, 'milestones', 1, 64), name: textField(name, 'milestones', 1, 200), done: done === true };
  });
}

function goalFields(world: World, sent: Sent<NewGoal>, old: Pick<DevelopmentGoal, 'participant_id' | 'group_id'>) {
  const group_id = sent.group_id ? String(sent.group_id) : null;
  // A new goal has no old group, so any group sent is checked. An edit that keeps the group skips
  // the check, so a goal can still be edited after the child has left that group.
  if (group_id && group_id !== old.group_id && !members(world, group_id).includes(old.participant_id)) {
    refuseValue('group_id', 'Uczestnik nie jest zapisany do tej grupy.');
  }
  if (!String(sent.name ?? '').trim()) refuseValue('name', 'Podaj nazwę celu.');
  return {
    name: textField(sent.name, 'name', 1, 250),
    description: textField(sent.description, 'description', 0, 10_000),
    level: numberField(sent.level, 'level', 0, 100),
    approved: sent.approved === true,
    category: textField(sent.category, 'category', 0, 40) || 'Rozwój',
    target_date: sent.target_date ? dayField(sent.target_date, 'target_date') : null,
    group_id,
    milestones: stepsField(sent.milestones),
  };
}

function saved(world: World, goal: DevelopmentGoal) {
  // Needs the new fields already in the goal: it works out the level from the steps and copies the
  // result into the history.
  recordVersion(world, goal, Date.now());
  // A private note ends here. An approved goal notifies the guardians on every save, not only when
  // it is first shared.
  if (!goal.approved) return { id: goal.id, message: 'Obserwacja została zapisana.' };
  notify(world, guardians(world, [goal.participant_id]), {
    title: 'Nowa obserwacja prowadzącego',
    body: goal.name,
    category: 'system',
    path: `/panel/postepy?skill=${goal.id}`,
  });
  return { id: goal.id, message: 'Obserwacja została zapisana i udostępniona.' };
}

function create(call: Call, sent: Sent<NewGoal>) {
  const world = call.get('world');
  // Only a participant from the caller's own shared data can get a goal.
  const participant_id = find(sharedData(call).participants ?? [], sent.participant_id).id;
  const goal = { id: randomUUID(), version: 1, participant_id, ...goalFields(world, sent, { participant_id }) };
  world.data.skills.push(goal);
  return saved(world, goal);
}

export function progressPaths(api: Hono<Env>) {
  api.get('/progress', (call) => call.json({ items: visibleGoals(call) } satisfies GoalList));

  api.get('/progress/:id', (call) => {
    const skill = namedGoal(call);
    const { id, role } = call.get('user');
    // Parents get only the events that were approved when saved, so private notes from before the
    // sharing stay hidden afterwards. Receipts are cut down to the caller's own, without the
    // user's id.
    const { events, receipts } = historyOf(call.get('world'), skill);
    return call.json({
      skill,
      events: events.filter(({ approved }) => approved || role !== 'parent'),
      receipts: receipts.filter(({ user_id }) => user_id === id).map(({ version }) => ({ version })),
    } satisfies DevelopmentGoalDetail);
  });

  api.post('/progress', async (call) => {
    allow(call, ...teamRoles);
    const sent = await body<Sent<NewGoal>>(call);
    // A repeated request with the same key gets the first answer back instead of a second goal.
    return call.json(once(call, sent.request_key, () => create(call, sent)));
  });

  api.patch('/progress/:id', async (call) => {
    allow(call, ...teamRoles);
    const sent = await body<Sent<DevelopmentGoal>>(call);
    const world = call.get('world');
    // From here to the save nothing is awaited, so no other request can slip in between the
    // version check and the change.
    const goal = namedGoal(call);
    checkVersion(goal, sent.version);
    // The fields are checked before `change` is called, so a refused value leaves the goal and its
    // history untouched.
    return call.json(saved(world, change(goal, goalFields(world, sent, goal))));
  });

  api.post('/progress/:id/acknowledge', async (call) => {
    const user = allow(call, 'parent');
    const sent = await body<Sent<GoalReceipt>>(call);
    const goal = namedGoal(call);
    checkVersion(goal, sent.version);
    // This is the stored list itself, so the push below is kept. Confirming the same version twice
    // adds one receipt; a later version needs its own.
    const { receipts } = historyOf(call.get('world'), goal);
    const isRead = receipts.some(({ user_id, version }) => user_id === user.id && version === goal.version);
    if (!isRead) receipts.push({ user_id: user.id, version: goal.version });
    return call.json({});
  });

  api.get('/progress/:id/achievement.pdf', (call) => {
    const world = call.get('world');
    const goal = namedGoal(call);
    // Both conditions must hold. With two of three steps done the level is 67, so there is no card
    // yet.
    if (!goal.approved || goal.level < 100) {
      refuse(409, 'GOAL_NOT_ACHIEVED', 'Karta osiągnięcia powstaje dla ukończonego i udostępnionego celu.');
    }
    const pdf = makePdf([
      'Karta osiągnięcia',
      find(world.data.participants, goal.participant_id).name,
      goal.name,
      ...(goal.milestones ?? []).map(({ name }) => `– ${name}`),
      `${world.organization.name}, ${warsawDay(goal.updated_at ?? undefined)}`,
    ]);
    return sendFile(call, storedFile('Orvano-osiagniecie.pdf', 'application/pdf', pdf), 'attachment');
  });
}
