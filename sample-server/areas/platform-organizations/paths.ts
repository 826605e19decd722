/*
 * Answers the operator's list of organizations and the facts of a single one. Both routes pick
 * from what organizationsFor gives for the call and join the facts by id from the request's world.
 * The list filters, joins, sorts and counts before it cuts out the page.
 */
import type { Hono } from 'hono';
import type { OrganizationFacts, OrganizationPage } from '../../../src/panel/operator/organizations/api';
import type { Env } from '../../http';
import { byName, sumOf } from '../../lists';
import { find } from '../../records';
import { factsOf, organizationsFor } from './directory';

export function organizationPaths(api: Hono<Env>) {
  api.get('/platform-center/organizations', (call) => {
    // Sent values arrive as text while the defaults are numbers, hence the Number calls below.
    const { q = '', sort, limit = 20, offset = 0 } = call.req.query();
    const found = organizationsFor(call)
      .filter(({ name, slug }) => `${name} ${slug}`.toLowerCase().includes(q.toLowerCase()))
      .map((organization) => ({ ...organization, facts: factsOf(call.get('world'), organization.id) }))
      .sort((a, b) => (sort === 'name' ? byName(a, b) : b.facts.created_at.localeCompare(a.facts.created_at)));
    // Only the page is cut, so total still counts every match. Parents are left out of
    // members_total: owner 1, admin 1, instructors 2 and parents 37 give 4.
    const items = found.slice(Number(offset), Number(offset) + Number(limit)).map(({ facts, ...organization }) => ({
      ...organization,
      active_participants: facts.active_participants,
      members_total: sumOf(Object.entries(facts.members ?? {}), ([role, count]) => (role === 'parent' ? 0 : count)),
      groups: facts.groups,
      last_activity: facts.last_activity,
    }));
    return call.json({ items, total: found.length } satisfies OrganizationPage);
  });

  api.get('/platform-center/organizations/:id', (call) => {
    const { id, synthetic } = find(organizationsFor(call), call.req.param('id'));
    return call.json({ ...factsOf(call.get('world'), id), synthetic } satisfies OrganizationFacts);
  });
}
