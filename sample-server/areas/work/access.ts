/*
 * Decides which work items a user sees and to whom items may be assigned. addressedItem searches
 * inside visibleItems, so an item hidden from the user looks the same as one that does not exist.
 */
import type { WorkItemKind } from '../../../src/core/records';
import { leaderRoles, staffRoles, teamRoles } from '../../../src/core/session/roles';
import type { WorkMember } from '../../../src/panel/work/api';
import { allow, type Call } from '../../http';
import { byName } from '../../lists';
import { find } from '../../records';
import { membersOf } from '../members/people';
import { itemsOf, type StoredWorkItem } from './state';

/**
 * The Set drops roles that appear in both lists.
 */
export const officeRoles = [...new Set([...staffRoles, ...leaderRoles])];

export const manages = (call: Call) => officeRoles.includes(call.get('user').role);

/** The office sees everything, an instructor the own tasks, and everybody the tickets that they raised. */
export function visibleItems(call: Call, kind: WorkItemKind): StoredWorkItem[] {
  const items = itemsOf(call.get('world'), kind);
  if (manages(call)) return items;
  // Office roles have already returned above. Support has no role check, so anybody gets a list of
  // the tickets they raised.
  if (kind === 'leads') allow(call, ...officeRoles);
  if (kind === 'tasks') allow(call, ...teamRoles);
  const { id } = call.get('user');
  return items.filter((item) => (kind === 'tasks' ? item.assignee_id : item.created_by) === id);
}

export const addressedItem = (call: Call, kind: WorkItemKind) => find(visibleItems(call, kind), call.req.param('id'));

export function assignable(call: Call, kind: WorkItemKind): WorkMember[] {
  // Without office roles there is nobody to choose from, which also limits what checkedAssignee
  // accepts.
  if (!manages(call)) return [];
  const roles = kind === 'tasks' ? teamRoles : officeRoles;
  return membersOf(call.get('world'))
    .filter(({ role }) => roles.includes(role))
    .map(({ account: { id, name } }) => ({ id, name }))
    .sort(byName);
}
