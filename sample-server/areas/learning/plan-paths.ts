/*
 * Serves the routes for lesson plans, with two views of the same plan: the team works on the plan
 * itself, while a parent gets the stored publication, a copy made at publishing. Routes that name
 * a plan look it up through visiblePlans, so role and group are settled before anything is read or
 * changed. Edits, decisions and homework marks carry the version the caller last saw, and a stale
 * one is refused. Editing leaves the shared copy alone until the plan is published again.
 */
import type { Hono } from 'hono';
import type { LessonPlan } from '../../../src/core/records';
import { teamRoles } from '../../../src/core/session/roles';
import type {
  Completion,
  Decision,
  FamilyConfirmations,
  FamilyItem,
  Items,
  LessonDraft,
  LessonPublication,
} from '../../../src/training/studio/api';
import { iso } from '../../clock';
import {
  allow,
  body,
  type Call,
  change,
  checkVersion,
  type Env,
  invalid,
  notFound,
  refuse,
  type Sent,
} from '../../http';
import { guardians, members, ownFamily } from '../../people';
import { find, once } from '../../records';
import { notify } from '../notifications/notify';
import { checkedPlan } from './plan-fields';
import {
  addLessonPlan,
  completionsOf,
  currentPublication,
  historyOf,
  publishPlan,
  withdrawPlan,
  withExercisePlan,
} from './plans';
import type { StoredPublication } from './state';

const isParent = (call: Call) => call.get('user').role === 'parent';

/** The team has the plans of its groups, a parent what is shared with the groups of the own children. */
function visiblePlans(call: Call): LessonPlan[] {
  // This check must come first: the code below takes everyone who is not a parent for team.
  allow(call, ...teamRoles, 'parent');
  const { world, reach } = call.var;
  const family = ownFamily(call);
  // For a parent two things must hold: the plan is shared at present and a child of the family
  // belongs to its group. Withdrawing a plan therefore removes it from the parent's list at once.
  const isSeen = ({ publication, group_id }: LessonPlan) =>
    isParent(call)
      ? publication?.active && members(world, group_id).some((id) => family.includes(id))
      : reach.has({ group_id });
  // The filter yields a new array, so sorting does not reorder the stored plans. ISO times sort
  // correctly as text.
  return world.data.lesson_plans.filter(isSeen).sort((a, b) => b.updated_at.localeCompare(a.updated_at));
}

/**
 * A plan outside the caller's view gets the same 404 as one that does not exist.
 */
const namedPlan = (call: Call) => find(visiblePlans(call), call.req.param('id'));

function sharedPart(call: Call, plan: LessonPlan): StoredPublication {
  return (
    currentPublication(call.get('world'), plan) ?? refuse(409, 'NOT_PUBLISHED', 'Ten materiał nie jest udostępniony.')
  );
}

/** A parent learns of the own children alone. */
function shown(call: Call, plan: LessonPlan, publication: StoredPublication) {
  // The raw completions hold the marks of all families, so they are taken out here and only the
  // filtered children go back in. The version left in the content is that of the publication,
  // which may be lower than the plan's.
  const { plan_id, completions, ...content } = publication;
  const family = ownFamily(call);
  const children = completionsOf(call.get('world'), plan, publication).filter(
    ({ participant_id }) => !isParent(call) || family.includes(participant_id),
  );
  return { ...content, children };
}

/**
 * Common gate for publishing and withdrawing: the version check ties the decision to the text the
 * person has seen, and only a literal true counts as confirmation.
 */
async function decidedPlan(call: Call): Promise<LessonPlan> {
  allow(call, ...teamRoles);
  const sent = await body<Sent<Decision>>(call);
  const plan = namedPlan(call);
  checkVersion(plan, sent.version);
  if (sent.confirm !== true) invalid('confirm', 'Uzupełnij to pole.');
  return plan;
}

export function planPaths(api: Hono<Env>) {
  api.get('/learning', (call) => {
    // A parent's item is built from the publication plus two ids, so the staff's body and stages
    // never enter it.
    const items = visiblePlans(call).map((plan) =>
      isParent(call)
        ? { id: plan.id, group_id: plan.group_id, ...shown(call, plan, sharedPart(call, plan)) }
        : withExercisePlan(call.get('world'), plan),
    );
    return call.json({ items } satisfies Items<LessonPlan | FamilyItem>);
  });

  api.post('/learning', async (call) => {
    allow(call, ...teamRoles);
    const sent = await body<Sent<LessonDraft>>(call);
    const world = call.get('world');
    // A repeated request_key returns the plan made the first time instead of adding another. The
    // group is looked up among those within the caller's reach, and its id is set last.
    const plan = once(call, sent.request_key, () =>
      addLessonPlan(world, { ...checkedPlan(sent), group_id: find(call.get('reach').data.groups, sent.group_id).id }),
    );
    return call.json(withExercisePlan(world, plan));
  });

  api.patch('/learning/:id', async (call) => {
    allow(call, ...teamRoles);
    const sent = await body<Sent<LessonDraft>>(call);
    const plan = namedPlan(call);
    checkVersion(plan, sent.version);
    // The sent fields are laid over the stored ones before checking, so a partial edit is judged
    // as a whole plan and omitted fields stay.
    change(plan, { ...checkedPlan({ ...plan, ...sent }), updated_at: iso(Date.now()) });
    return call.json(withExercisePlan(call.get('world'), plan));
  });

  api.post('/learning/:id/publish', async (call) => {
    const plan = await decidedPlan(call);
    const world = call.get('world');
    // Only what families would receive counts here; a plan with just a body and stages has nothing
    // to share.
    if (!plan.family_summary && !plan.homework && !plan.materials?.length) {
      refuse(422, 'NOTHING_TO_SHARE', 'Najpierw dodaj podsumowanie, zadanie lub link dla rodziny.');
    }
    // Publishing the version that is already shared changes nothing and notifies nobody. After an
    // edit from 1 to 2, or after a withdrawal, the versions differ and the guardians are told.
    if (currentPublication(world, plan)?.version !== plan.version) {
      publishPlan(world, plan, Date.now());
      notify(world, guardians(world, members(world, plan.group_id)), {
        title: 'Nowy materiał z zajęć',
        body: plan.name,
        category: 'announcement',
        path: `/panel/materialy?lesson=${plan.id}`,
      });
    }
    return call.json(plan);
  });

  api.post('/learning/:id/withdraw', async (call) => {
    const plan = await decidedPlan(call);
    // The version sent is the plan's, yet the publication withdrawn may be older: a plan at 3 can
    // still have 2 shared.
    withdrawPlan(plan, sharedPart(call, plan));
    return call.json(plan);
  });

  api.get('/learning/:id/publications', (call) => {
    const plan = namedPlan(call);
    // Publishing a new version leaves earlier ones active, so a parent may see several here;
    // withdrawn ones are for the team.
    const items = historyOf(call.get('world'), plan)
      .filter(({ active }) => active || !isParent(call))
      .map((publication) => shown(call, plan, publication));
    return call.json({ items } satisfies Items<LessonPublication>);
  });

  api.get('/learning/:id/family', (call) => {
    allow(call, ...teamRoles);
    const plan = namedPlan(call);
    const { version, homework, children } = shown(call, plan, sharedPart(call, plan));
    return call.json({ version, homework: !!homework, children } satisfies FamilyConfirmations);
  });

  api.post('/learning/:id/completion', async (call) => {
    allow(call, 'parent');
    const sent = await body<Sent<Completion>>(call);
    const plan = namedPlan(call);
    const publication = sharedPart(call, plan);
    checkVersion(publication, sent.publication_version);
    // For a parent, children holds only the own ones, so another family's participant ends in a
    // 404.
    const { children, homework } = shown(call, plan, publication);
    const child = children.find(({ participant_id }) => participant_id === sent.participant_id) ?? notFound();
    if (!homework) refuse(409, 'NO_HOMEWORK', 'Ten materiał nie zawiera zadania.');
    // Two versions are at play: the publication's, checked above, and that of the child's mark,
    // which is 0 before the first answer and 1 after it.
    checkVersion(child, sent.version);
    const completion = { status: sent.status === 'done' ? 'done' : 'todo', version: child.version + 1 } as const;
    // Written to the stored publication, since shown returns a copy.
    publication.completions[child.participant_id] = completion;
    return call.json(completion);
  });
}
