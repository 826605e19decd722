import type { Hono } from 'hono';
import type { Participant } from '../../../src/core/records';
import { isManager, teamRoles } from '../../../src/core/session/roles';
import type { FamilySafetyChild, FamilySafetyOverview } from '../../../src/panel/families/safety/records';
import { allow, type Call, type Env } from '../../http';
import { byName } from '../../lists';
import { isStaff, ownFamily, participantOf } from '../../people';
import { participantsInScope } from '../../scope';
import { isAdult, looksAfter } from './access';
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
  const world = call.get('world');
  if (role === 'parent') {
    const family = ownFamily(call);
    const children = world.data.participants.filter(({ id }) => family.includes(id));
    return { role, children: children.map((child) => childView(call, child)) };
  }
  const desk = {
    occurrences: deskClasses(call),
    groups: world.data.groups
      .filter((group) => looksAfter(call, group))
      .map(({ id, name }) => ({ id, name }))
      .sort(byName),
  };
  if (!isStaff(call)) return { ...desk, role: 'instructor' };
  const inScope = participantsInScope(call);
  const isSeen = ({ participant_id }: { participant_id: string }) => inScope.has(participant_id);
  return {
    ...desk,
    role: 'admin',
    senior: isManager(role),
    requests: guardianRequestsOf(world)
      .filter(isSeen)
      .map((request) => asItStands(world, request)),
    handovers: handoversOf(world).filter(isSeen).slice(0, 100),
  };
}

export function familySafetyPaths(api: Hono<Env>) {
  api.get('/family-safety/overview', (call) => call.json(overview(call)));

  api.get('/family-safety/participants/:id/history', (call) => {
    const child = participantOf(call, call.req.param('id'));
    return call.json({ items: safetyEventsOf(call.get('world'))[child.id] ?? [] });
  });

  guardianPaths(api);
  pickupPaths(api);
  handoverPaths(api);
  consentPaths(api);
}
