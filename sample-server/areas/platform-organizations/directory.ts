/*
 * Presents two kinds of organizations as one directory: those with a world of their own, and
 * customers kept as plain records. Facts about the first are counted from their live data, and
 * those of the second are stored ready-made. Only `organizationsFor` checks the role and narrows
 * the list to what the caller may see.
 */
import type { OrganizationFacts } from '../../../src/panel/operator/organizations/api';
import { iso } from '../../clock';
import { allow, type Call } from '../../http';
import { find } from '../../records';
import type { World } from '../../world';
import { auditOf } from '../audit/state';
import { membersOf } from '../members/people';
import { catalogue } from '../modules/catalogue';
import { modulesOf } from '../modules/state';
import { customersOf, foundingsOf, type ListedOrganization } from './state';

/** Every organization of the platform. */
export function organizationsOf(world: World): ListedOrganization[] {
  return [
    ...[...world.platform.worlds.values()].map(({ organization }) => ({ ...organization, synthetic: false })),
    ...customersOf(world).map(({ facts, ...organization }) => organization),
  ];
}

/** Those that the calling operator may see: a sample account sees the sample ones only. */
export function organizationsFor(call: Call): ListedOrganization[] {
  const user = allow(call, 'platform');
  return organizationsOf(call.get('world')).filter(({ synthetic }) => synthetic || !user.synthetic);
}

/**
 * Looks among the worlds first, then among the customers. It does not check who is asking.
 */
export function factsOf(world: World, id: string): OrganizationFacts {
  const home = world.platform.worlds.get(id);
  if (!home) return find(customersOf(world), id).facts;

  // Newest first, so the first entry is the last activity and the final one the oldest trace.
  const log = auditOf(home).toSorted((a, b) => b.created_at.localeCompare(a.created_at));
  const enrolled = home.data.enrollments.filter(({ status }) => status === 'active');
  const members: Record<string, number> = {};
  // A role that nobody holds is missing from the counts and not 0.
  for (const { role } of membersOf(home)) members[role] = (members[role] ?? 0) + 1;
  // Without a founding date the oldest log entry stands in, and with an empty log the present
  // moment. The set counts a participant with two active enrollments once.
  return {
    created_at: foundingsOf(world)[id] ?? log.at(-1)?.created_at ?? iso(Date.now()),
    last_activity: log[0]?.created_at,
    active_participants: new Set(enrolled.map(({ participant_id }) => participant_id)).size,
    groups: home.data.groups.length,
    members,
    modules: catalogue.filter(([key]) => modulesOf(home).enabled.includes(key)).map(([key, label]) => ({ key, label })),
    audits: log.slice(0, 20).map(({ action, created_at }) => ({ action, created_at })),
  };
}
