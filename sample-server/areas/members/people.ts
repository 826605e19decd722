import { randomUUID } from 'node:crypto';
import type { UserRole } from '../../../src/core/session';
import { isTeam, ownerRoles } from '../../../src/core/session/roles';
import { iso } from '../../clock';
import { change } from '../../http';
import { makeAccount } from '../../seed/accounts';
import { plainName } from '../../texts';
import type { Account, World } from '../../world';

interface Member {
  account: Account;
  role: UserRole;
}

export function roleIn({ organization }: World, { memberships }: Account): UserRole | undefined {
  return memberships?.find(({ tenant_id }) => tenant_id === organization.id)?.role;
}

/** Since when a person has been here; "" for whoever has always been. Whoever comes back begins anew. */
export const beganAt = ({ accounts, organization }: World, userId: string): string =>
  accounts.find(({ id }) => id === userId)?.since?.[organization.id] ?? '';

/** Everybody who has access to the organization. */
export function membersOf(world: World): Member[] {
  return world.accounts.flatMap((account) => {
    const role = roleIn(world, account);
    return role ? [{ account, role }] : [];
  });
}

/** The accounts of those who work here now. Somebody who has left keeps a card among the staff, for the pay. */
export const teamOf = (world: World): Set<string> =>
  new Set(membersOf(world).flatMap(({ account, role }) => (isTeam(role) ? account.id : [])));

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

const sameAddress = (a = '', b = '') => a.trim().toLowerCase() === b.trim().toLowerCase();

/**
 * A person's card among the staff, by which families, reports and the pay know who leads a class. One that the office
 * made before the person had an account is taken over: the one with the address or, without any, with the name.
 */
export function joinStaff({ data }: World, { id, name, email }: Account, role = 'Instruktor'): void {
  if (data.staff.some(({ user_id }) => user_id === id)) return;
  const free = data.staff.filter(({ user_id }) => !user_id);
  const waiting =
    free.find((card) => sameAddress(card.email, email)) ??
    free.find((card) => !card.email && plainName(card.name) === plainName(name));
  if (waiting) change(waiting, { user_id: id, email: waiting.email || email });
  else data.staff.push({ id: randomUUID(), version: 1, user_id: id, name, email, role, hourly_rate: 0 });
}

/** Gives a person a role in the organization; without one it takes the access away. */
export function setRole(world: World, account: Account, role: UserRole | undefined): void {
  const { organization } = world;
  const memberships = account.memberships ?? [];
  const former = roleIn(world, account);
  const place = memberships.findIndex(({ tenant_id }) => tenant_id === organization.id);
  const membership = role ? [{ tenant_id: organization.id, name: organization.name, role }] : [];
  account.memberships = place < 0 ? [...memberships, ...membership] : memberships.toSpliced(place, 1, ...membership);
  if (role && !former) account.since = { ...account.since, [organization.id]: iso(Date.now()) };
  // As for a new account: whoever comes to administer must first set up a second factor. Who administers nothing any more
  // gets in without one.
  const administers = (one?: UserRole) => !!one && ownerRoles.includes(one);
  if (administers(role) && former !== 'owner') account.mfa_enrollment_required = !account.mfa;
  if (administers(former) && !account.memberships.some((one) => administers(one.role))) {
    account.mfa_enrollment_required = false;
  }
  // An owner has full access, and whoever comes back begins without the former limits.
  if (!role || role === 'owner') delete account.policies?.[organization.id];
  // Signing in leads to the first of the person's organizations.
  const [home] = account.memberships;
  if (home) Object.assign(account, { tenant_id: home.tenant_id, tenant_name: home.name, role: home.role });
}
