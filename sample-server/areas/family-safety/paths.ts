/*
 * Answers the family safety overview and a child's history, and hangs the routes of guardians,
 * pickup, handovers and consents on the same api. The overview takes one of three shapes by role:
 * a parent gets a full view of each own child, an instructor gets classes and groups, and the
 * office gets those together with requests and handovers within its reach. Nothing is changed
 * here; the views are put together from the stored lists on each call.
 */
import type { Hono } from 'hono';
import type { Participant } from '../../../src/core/records';
import { isManager, teamRoles } from '../../../src/core/session/roles';
import type { FamilySafetyChild, FamilySafetyOverview } from '../../../src/panel/families/family-safety/records';
import { allow, type Call, type Env } from '../../http';
import { byName } from '../../lists';
import { isStaff, ownFamily, participantOf } from '../../people';
import { isAdult } from './access';
import { consentPaths } from './consents';
import { asItStands, forFamily, guardianPaths, mostGuardians } from './guardians';
import { deskClasses, handoverPaths } from './handovers';
import { childPickup, pickupPaths } from './pickup';
import { guardianLinks, guardianRequestsOf, handoversOf, mediaConsentOf, ofChild, safetyEventsOf } from './state';

function childView(call: Call, child: Participant): FamilySafetyChild {
  const { world, user } = call.var;
  const { id, name } = child;
  return {
    id,
    name,
    adult: isAdult(child),
    guardians: guardianLinks(world, id, user.id),
    max_guardians: mostGuardians,
    requests: ofChild(guardianRequestsOf(world), id).map((request) => forFamily(asItStands(world, request), user)),
    pickup: childPickup(world, id),
    handovers: ofChild(handoversOf(world), id).slice(0, 10),
    consent: mediaConsentOf(world, id),
  };
}

function overview(call: Call): FamilySafetyOverview {
  const { role } = allow(call, ...teamRoles, 'parent');
  const { world, reach } = call.var;
  if (role === 'parent') {
    const family = ownFamily(call);
    // Filtering the world's participants keeps their order there, whatever order the family's ids
    // have.
    const children = world.data.participants.filter(({ id }) => family.includes(id));
    return { role, children: children.map((child) => childView(call, child)) };
  }
  // Instructors and the office share this part. The map makes a new array, so sorting by name
  // leaves the order of the reach data alone.
  const desk = {
    occurrences: deskClasses(call),
    groups: reach.data.groups.map(({ id, name }) => ({ id, name })).sort(byName),
  };
  // Requests and handovers are added only below this return, so an instructor's answer never
  // carries them.
  if (!isStaff(call)) return { ...desk, role: 'instructor' };
  return {
    ...desk,
    role: 'admin',
    senior: isManager(role),
    requests: guardianRequestsOf(world)
      .filter(reach.has)
      .map((request) => asItStands(world, request)),
    handovers: handoversOf(world).filter(reach.has).slice(0, 100),
  };
}

export function familySafetyPaths(api: Hono<Env>) {
  api.get('/family-safety/overview', (call) => call.json(overview(call)));

  api.get('/family-safety/participants/:id/history', (call) => {
    const child = participantOf(call, call.req.param('id'));
    // A child about whom nothing was written yet has no key, which reads as an empty history.
    return call.json({ items: safetyEventsOf(call.get('world'))[child.id] ?? [] });
  });

  guardianPaths(api);
  pickupPaths(api);
  handoverPaths(api);
  consentPaths(api);
}
