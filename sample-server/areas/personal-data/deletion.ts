/*
 * Works out what stands in the way of deleting an account and describes the deletion planned for
 * it. Blockers are gathered across the platform's organizations, then combined with the stored
 * request into one of three statuses: none, scheduled or held. The status is computed at each call
 * and not stored, so it follows changes in roles and closure requests by itself.
 */
import type { AccountDeletionBlocker, AccountDeletionState } from '../../../src/panel/organization/personal-data/api';
import { days } from '../../clock';
import type { Account, World } from '../../world';
import { membersOf, roleIn } from '../members/people';
import { hasOpenDeletionRequest } from '../tenant-data/deletion';
import { accountDeletionsOf, graceDays } from './state';

export function blockersOf({ platform }: World, account: Account): AccountDeletionBlocker[] {
  return [...platform.worlds.values()].flatMap((world): AccountDeletionBlocker[] => {
    const role = roleIn(world, account);
    if (role === 'platform') return [{ code: 'PLATFORM_ACCOUNT' }];
    // An open request to delete the organization lifts the need to leave an owner behind.
    if (role !== 'owner' || hasOpenDeletionRequest(world)) return [];
    const others = membersOf(world).filter((member) => member.account !== account);
    // A second owner is enough. Otherwise the admins are offered as heirs, and that list may be
    // empty.
    if (others.some((member) => member.role === 'owner')) return [];
    const { id: tenant_id, name: tenant_name } = world.organization;
    const candidates = others
      .filter((member) => member.role === 'admin')
      .map(({ account: { id, name } }) => ({ id, name }));
    return [{ code: 'SOLE_OWNER', tenant_id, tenant_name, candidates }];
  });
}

/** A planned deletion is held once something has come to stand in its way. */
export function deletionState(world: World, account: Account): AccountDeletionState {
  const blockers = blockersOf(world, account);
  const facts = {
    grace_days: graceDays,
    organizations: account.memberships?.map(({ name, role }) => ({ name, role })),
    blockers,
    mfa_enabled: !!account.mfa,
    current_tenant: world.organization.id,
    // The sample server never carries a deletion out.
    protected_test_account: true,
  };
  const { version = 0, scheduled_for } = accountDeletionsOf(world)[account.id] ?? {};
  // Covers both an account that has no record and one whose deletion was cancelled.
  if (!scheduled_for) return { ...facts, status: 'none' };
  // The days are rounded up, so 29.2 days ahead shows as 30.
  return {
    ...facts,
    status: blockers.length ? 'held' : 'scheduled',
    request: { version, scheduled_for, held_reason: blockers.length ? 'blocked' : null },
    days_left: Math.ceil((Date.parse(scheduled_for) - Date.now()) / days(1)),
  };
}
