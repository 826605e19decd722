/*
 * Works out whom an announcement can reach, first as choices and later as people. audienceField
 * checks what was sent against the same lists that audienceOptions offers, so the form and the
 * check agree, while mayAddress asks again about a choice stored earlier. recipientsOf finds the
 * groups of an audience, then the guardians and the team members who belong to them. No result is
 * kept: reach, enrollments and members are read from the world at each call, so one audience may
 * give other people later.
 */
import type { Group } from '../../../src/core/records';
import { isStaff } from '../../../src/core/session/roles';
import type { AudienceChoice, Recipient } from '../../../src/panel/communication/announcements/announcement';
import type { AudienceOptions } from '../../../src/panel/communication/announcements/api';
import { invalid, refuse, type Sent } from '../../http';
import { byName } from '../../lists';
import { reachOf } from '../../reach';
import type { World } from '../../world';
import { guardianLinks } from '../family-safety/state';
import { membersOf } from '../members/people';

/**
 * An inclusive limit: deliver refuses above it, so 1000 recipients pass and 1001 do not.
 */
export const mostRecipients = 1000;

/** Whom somebody may write to now: the office without a limit everybody, others the groups that they work with. */
export function audienceOptions(world: World, writerId: string) {
  const { isWhole, data } = reachOf(world, writerId);
  return {
    scopes: isWhole ? ['organization', 'branch', 'groups'] : ['groups'],
    roles: isWhole ? ['parents', 'instructors', 'staff'] : ['parents', 'instructors'],
    groups: data.groups.map(({ id, name, category }) => ({ id, name, category })).sort(byName),
    branches: isWhole ? data.branches.map(({ id, name, city }) => ({ id, name, city })) : [],
  } satisfies AudienceOptions;
}

/** Whether that still holds for an audience that was chosen earlier, or by somebody else. */
export function mayAddress(world: World, writerId: string, { scope, group_ids, roles }: AudienceChoice): boolean {
  const { isWhole, has } = reachOf(world, writerId);
  return (
    isWhole || (scope === 'groups' && !roles.includes('staff') && group_ids.every((group_id) => has({ group_id })))
  );
}

/** A complete audience that the writer may address. */
export function audienceField(world: World, writerId: string, value: unknown): AudienceChoice {
  // A missing value becomes an empty object and is then refused as an empty choice, not by a
  // failed property read.
  const sent: Sent<AudienceChoice> = value ?? {};
  const offered = audienceOptions(world, writerId);
  // One value outside the allowed list refuses the whole choice; it is not quietly dropped.
  // Repeats are folded, so ['a', 'a', 'b'] gives ['a', 'b'].
  const among = <Value>(chosen: unknown, allowed: readonly Value[]): Value[] => {
    if (!Array.isArray(chosen) || chosen.length === 0) invalid('audience', 'Wybierz odbiorców ogłoszenia.');
    if (chosen.some((one) => !allowed.includes(one)))
      refuse(403, 'POLICY_DENIED', 'Nie możesz pisać do tych odbiorców.');
    return [...new Set<Value>(chosen)];
  };
  const ids = (rows: { id: string }[]) => rows.map(({ id }) => id);
  // A missing scope is not an array, so among refuses it; the default is no fallback for callers.
  const [scope = 'groups'] = among<AudienceChoice['scope']>(sent.scope && [sent.scope], offered.scopes);
  return {
    scope,
    branch_ids: scope === 'branch' ? among(sent.branch_ids, ids(offered.branches)) : [],
    group_ids: scope === 'groups' ? among(sent.group_ids, ids(offered.groups)) : [],
    roles: among(sent.roles, offered.roles),
  };
}

function groupsIn({ data }: World, { scope, branch_ids, group_ids }: AudienceChoice): Group[] {
  if (scope === 'organization') return data.groups;
  if (scope === 'groups') return data.groups.filter(({ id }) => group_ids.includes(id));
  // Groups know their room and not their branch, so a branch is followed through its rooms.
  const rooms = data.rooms.filter(({ branch_id }) => branch_ids.includes(branch_id));
  return data.groups.filter(({ room_id }) => rooms.some(({ id }) => id === room_id));
}

/** The guardians of the children in these groups. */
function families(world: World, groups: Group[]): Recipient[] {
  const groupIds = new Set(groups.map(({ id }) => id));
  // An enrollment that is no longer active brings in no guardians.
  const places = world.data.enrollments.filter(({ group_id, status }) => status === 'active' && groupIds.has(group_id));
  const enrolled = new Set(places.map(({ participant_id }) => participant_id));
  return [...enrolled].flatMap((childId) =>
    guardianLinks(world, childId).map(({ user_id, name }): Recipient => ({ user_id, name, role: 'parent' })),
  );
}

/**
 * Staff depend on the chosen roles alone, whatever the groups. Instructors need reach to one of
 * the groups, unless the scope is the organization, and they are also included when only 'staff'
 * was chosen.
 */
function team(world: World, groups: Group[], { scope, roles }: AudienceChoice): Recipient[] {
  return membersOf(world).flatMap(({ account: { id, name }, role }): Recipient[] => {
    if (isStaff(role)) return roles.includes('staff') ? [{ user_id: id, name, role: 'staff' }] : [];
    const { has } = reachOf(world, id);
    const teaches = scope === 'organization' || groups.some((group) => has({ group_id: group.id }));
    const wanted = roles.includes('instructors') || roles.includes('staff');
    return role === 'instructor' && teaches && wanted ? [{ user_id: id, name, role }] : [];
  });
}

/** Everybody whom an audience reaches now, once each; never the author. */
export function recipientsOf(world: World, audience: AudienceChoice, authorId: string): Recipient[] {
  const groups = groupsIn(world, audience);
  const all = [
    ...(audience.roles.includes('parents') ? families(world, groups) : []),
    ...team(world, groups, audience),
  ];
  // A Map keeps the last entry for a key, and the team is listed after the families: an instructor
  // who is also a parent here counts once, as an instructor.
  return [...new Map(all.map((one) => [one.user_id, one])).values()]
    .filter(({ user_id }) => user_id !== authorId)
    .sort(byName);
}
