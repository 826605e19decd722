import { randomUUID } from 'node:crypto';
import type { UserRole } from '../../../src/core/session';
import { ownerRoles } from '../../../src/core/session/roles';
import { makeAccount } from '../../seed/accounts';
import type { Account, World } from '../../world';

interface Member {
  account: Account;
  role: UserRole;
}

export function roleIn({ organization }: World, { memberships }: Account): UserRole | undefined {
  return memberships?.find(({ tenant_id }) => tenant_id === organization.id)?.role;
}

/** Everybody who has access to the organization. */
export function membersOf(world: World): Member[] {
  return world.accounts.flatMap((account) => {
    const role = roleIn(world, account);
    return role ? [{ account, role }] : [];
  });
}

export const isEmail = (value: unknown): value is string => typeof value === 'string' && /^\S+@\S+\.\S+$/.test(value);

/** The account of somebody who is new to the platform. Those who administer must first set up a second factor. */
export function addAccount(
  world: World,
  role: UserRole,
  person: Pick<Account, 'name' | 'email' | 'password'>,
): Account {
  const account = {
    ...makeAccount(randomUUID(), person.name, role, world.organization),
    ...person,
    mfa_enrollment_required: ownerRoles.includes(role),
  };
  world.accounts.push(account);
  return account;
}

/** An instructor's place among the staff: the editors offer nobody else to lead a group or a class. */
export function joinStaff({ data }: World, { id, name, email }: Account): void {
  if (data.staff.some(({ user_id }) => user_id === id)) return;
  data.staff.push({ id: randomUUID(), version: 1, user_id: id, name, email, role: 'Instruktor', hourly_rate: 0 });
}

/** Gives a person a role in the organization; without one it takes the access away. */
export function setRole({ organization }: World, account: Account, role: UserRole | undefined): void {
  const memberships = account.memberships ?? [];
  const place = memberships.findIndex(({ tenant_id }) => tenant_id === organization.id);
  const membership = role ? [{ tenant_id: organization.id, name: organization.name, role }] : [];
  account.memberships = place < 0 ? [...memberships, ...membership] : memberships.toSpliced(place, 1, ...membership);
  // An owner has full access, and whoever comes back begins without the former limits.
  if (!role || role === 'owner') delete account.policies?.[organization.id];
  // Signing in leads to the first of the person's organizations.
  const [home] = account.memberships;
  if (home) Object.assign(account, { tenant_id: home.tenant_id, tenant_name: home.name, role: home.role });
}
