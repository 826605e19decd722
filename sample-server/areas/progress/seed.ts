/*
 * Builds the sample goals by replaying the saves that would have led to them. It goes through the
 * groups that have a ladder and their members: the sample parent's children each get a goal, other
 * members only by chance. The versions go through the same recording as real edits, so the history
 * has the same form. Groups, members and accounts must be seeded first.
 */
import type { DevelopmentGoal } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, days, hours } from '../../clock';
import { members } from '../../people';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { type Ladder, ladders } from './ladders';
import { historyOf, recordVersion } from './state';

interface Climb {
  ladder: Ladder;
  participant_id: string;
  group_id: string;
  /** How many stages lie behind. */
  reached: number;
  /**
   * Whether guardians may see the goal. They see it from version 2, or from version 1 if that is
   * the only one.
   */
  shared: boolean;
}

/** A version for every stage reached, two weeks apart. A goal begins as the instructor's private note. */
function addGoal(world: World, climb: Climb, { now, today, chance }: Seeding): DevelopmentGoal {
  const { ladder, participant_id, group_id, reached, shared } = climb;
  const { name, area, stages, byEye } = ladder;
  const id = seedId('skill', `${participant_id} ${group_id}`);
  // Sets the target date: two weeks for each stage left, plus a few days. A finished goal or one
  // judged by eye has none.
  const left = stages.length - reached;
  const goal: DevelopmentGoal = {
    id,
    version: 0,
    name,
    participant_id,
    group_id,
    category: area,
    level: 0,
    approved: false,
    target_date: byEye || !left ? null : addDays(today, left * 14 + chance.between(0, 6)),
  };
  const lastSaved = now - hours(chance.between(20, 400));
  for (const [index, [, description]] of stages.slice(0, reached).entries()) {
    const version = index + 1;
    // The level is rounded to fives: one stage of three gives 35. That stands for goals judged by
    // eye; with steps, recording replaces it with 33.
    Object.assign(goal, {
      version,
      description,
      approved: shared && (version > 1 || reached === 1),
      level: Math.round((version / stages.length) * 20) * 5,
      milestones: byEye ? [] : stages.map(([name], step) => ({ id: seedId(id, step), name, done: step < version })),
    });
    // Must run from the oldest version up, as each event is put at the front. With three reached,
    // the saves lie 28, 14 and 0 days before the last one.
    recordVersion(world, goal, lastSaved - days(14 * (reached - version)));
  }
  world.data.skills.push(goal);
  return goal;
}

export function seedProgress(world: World, seeding: Seeding): void {
  const { chance } = seeding;
  const parent = accountOf(world, 'parent');
  for (const { id: group_id, name } of world.data.groups) {
    const ladder = ladders.find(({ group }) => name.startsWith(group));
    if (!ladder) continue;
    const all = ladder.stages.length;
    for (const participant_id of members(world, group_id)) {
      const climb = { ladder, participant_id, group_id };
      if (parent.participant_ids.includes(participant_id)) {
        // The sample parent has a swimmer's achievement to be proud of, and has read the others one version ago.
        const reached = ladder.area === 'Pływanie' ? all : all - 1;
        const goal = addGoal(world, { ...climb, reached, shared: ladder.area !== 'Rozwój' }, seeding);
        historyOf(world, goal).receipts.push({ user_id: parent.id, version: goal.version - 1 });
      } else if (chance.hits(0.2)) {
        // At least one stage, because a goal with none would stay at version 0 without any
        // history.
        addGoal(world, { ...climb, reached: chance.between(1, all), shared: chance.hits(0.8) }, seeding);
      }
    }
  }
}
