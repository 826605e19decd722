/*
 * Lets leaders see and change what each member of the team may reach in this organization. A
 * policy is kept on the account under the organization's id, so one account can be limited
 * differently elsewhere. Adding these paths also installs the two checks that hold requests to it.
 */
import type { Hono } from 'hono';
import { isTeam, leaderRoles } from '../../../src/core/session/roles';
import type { Permissions, PolicyChange } from '../../../src/panel/organization/permissions/api';
import { allow, body, checkVersion, type Env, notFound, refuse, refuseValue, type Sent } from '../../http';
import { byName } from '../../lists';
import { audit } from '../audit/state';
import { membersOf } from '../members/people';
import { enforceReach } from './enforce-reach';
import { accessAreas, enforcePolicy } from './policy';

/**
 * Sorts the copy that map makes, so the world's own order stays.
 */
const named = (rows: readonly { id: string; name: string }[]) =>
  rows.map(({ id, name }) => ({ id, name })).sort(byName);

export function permissionPaths(api: Hono<Env>) {
  // Hono runs handlers in the order in which they were added, so these checks cover what is added
  // to the api after them. Closed areas are refused before the reach is worked out.
  api.use(enforcePolicy, enforceReach);

  api.get('/permissions', (call) => {
    const user = allow(call, ...leaderRoles);
    const world = call.get('world');
    // Owners and the caller are left out, as a change to either would be refused below.
    const members = membersOf(world)
      .filter(({ account, role }) => isTeam(role) && role !== 'owner' && account.id !== user.id)
      .map(({ account: { id, name, policies }, role }) => ({
        user_id: id,
        name,
        role,
        policy: policies?.[world.organization.id] ?? null,
      }));
    const { branches, groups } = world.data;
    return call.json({
      members,
      modules: accessAreas,
      branches: named(branches),
      groups: named(groups),
    } satisfies Permissions);
  });

  api.post('/permissions/:id', async (call) => {
    const user = allow(call, ...leaderRoles);
    const world = call.get('world');
    const sent = await body<Sent<PolicyChange>>(call);
    const { account, role } =
      membersOf(world).find(({ account, role }) => account.id === call.req.param('id') && isTeam(role)) ?? notFound();
    if (role === 'owner') refuse(403, 'POLICY_DENIED', 'Właściciel zachowuje pełny dostęp.');
    if (account.id === user.id) refuse(403, 'POLICY_DENIED', 'Nie można ograniczyć własnego konta.');
    // Somebody without a policy counts as version 0, which the first change has to expect.
    const { version = 0 } = account.policies?.[world.organization.id] ?? {};
    checkVersion({ version }, sent.expected_version);

    const chosen = <Value>(field: keyof PolicyChange, offered: Value[]): Value[] => {
      const values = sent[field];
      if (!Array.isArray(values) || values.some((value) => !offered.includes(value)))
        refuseValue(field, 'Wybierz pozycję z listy.');
      // Keeps the offered order and drops duplicates: staff, participants, staff becomes
      // participants, staff.
      return offered.filter((value) => values.includes(value));
    };
    const policy = {
      deny_read: chosen('deny_read', accessAreas),
      deny_write: chosen('deny_write', accessAreas),
      branch_ids: chosen(
        'branch_ids',
        world.data.branches.map(({ id }) => id),
      ),
      group_ids: chosen(
        'group_ids',
        world.data.groups.map(({ id }) => id),
      ),
      version: version + 1,
    };
    // Spreads the old policies first, so those of other organizations survive.
    account.policies = { ...account.policies, [world.organization.id]: policy };
    audit(world, user, 'permissions.updated', account.id, policy);
    return call.json(policy);
  });
}
