/*
 * Holds the sample people and turns them into accounts. The sign-in name is the key to everything:
 * the email address is built from it, and accounts are found again by that address, here and in
 * the other seed code. `makeAccounts` first builds all accounts alike and then changes the few
 * that need something special.
 */
import type { UserRole } from '../../src/core/session';
import { fold } from '../texts';
import type { Account, World } from '../world';
import { seedId } from './random';

export const organization = { id: seedId('organization', 1), name: 'Klub Zielony Latawiec', slug: 'zielony-latawiec' };
/** The owner has just founded it: nothing is in it yet. */
export const secondOrganization = { id: seedId('organization', 2), name: 'Latawiec Zgierz', slug: 'latawiec-zgierz' };
/**
 * Home of the accounts with the platform role, which therefore have no membership in the sample
 * club.
 */
export const operator = { id: seedId('organization', 0), name: 'Orvano', slug: 'orvano' };

/** Sign-in name, person, role, and what the printed table says of the account in both languages. */
export const sampleAccounts: [name: string, person: string, role: UserRole, polish: string, english: string][] = [
  [
    'owner',
    'Joanna Świątek',
    'owner',
    'właścicielka, także drugiej, pustej organizacji',
    'the owner, also of a second, empty organization',
  ],
  ['admin', 'Łukasz Brzeziński', 'admin', 'administrator', 'the administrator'],
  ['manager', 'Małgorzata Ćwik', 'manager', 'kierowniczka programowa', 'the program manager'],
  ['reception', 'Żaneta Olszańska', 'reception', 'recepcja', 'the front desk'],
  [
    'instructor',
    'Natalia Śliwińska',
    'instructor',
    'prowadząca, zajęcia trwają teraz',
    'an instructor whose class is on right now',
  ],
  ['parent', 'Agata Wójcicka', 'parent', 'mama trojga dzieci', 'a mother of three'],
  ['platform', 'Konrad Żelazny', 'platform', 'operator platformy', "the platform's operator"],
  [
    'platform2',
    'Renata Gałązka',
    'platform',
    'druga operatorka, do odwołań od decyzji pierwszego',
    "a second operator, for appeals against the first one's decisions",
  ],
  [
    'mfa',
    'Bożena Kłos',
    'owner',
    'drugi składnik: 123456 albo abcdef-012345',
    'second factor: 123456 or abcdef-012345',
  ],
  [
    'enrol',
    'Szymon Łapiński',
    'manager',
    'musi najpierw włączyć drugi składnik',
    'has to set up a second factor first',
  ],
];

/** The further instructors, who can sign in as well. */
export const otherInstructors = [
  'Grzegorz Łuczak',
  'Iga Żmuda',
  'Wojciech Kępa',
  'Beata Jóźwiak',
  'Kamil Różański',
  'Dorota Głąb',
];

/**
 * The `.test` ending is reserved for testing, so these addresses belong to no real mailbox.
 */
export const emailOf = (name: string) => `${name}@przyklad.test`;

/** "Iga Żmuda" gives "iga.zmuda". */
export const signInName = (person: string) => fold(person).replace(/\s+/g, '.');

/**
 * Id and email both follow from `name`, so it must be unique among the accounts; `person` may
 * repeat. `home` gives the tenant and the single membership, which carries the same role.
 * `participant_ids` starts empty and is filled when the families are added.
 */
export function makeAccount(name: string, person: string, role: UserRole, home = organization): Account {
  return {
    id: seedId('account', name),
    tenant_id: home.id,
    tenant_name: home.name,
    role,
    name: person,
    email: emailOf(name),
    memberships: [{ tenant_id: home.id, name: home.name, role }],
    participant_ids: [],
    aliases: [],
    failed_attempts: 0,
    locked_until: null,
  };
}

/**
 * The cast hides an undefined result, so callers must pass the sign-in name of an existing
 * account. Taking only `accounts` lets `makeAccounts` use it on its own list, before there is a
 * world.
 */
export const accountOf = ({ accounts }: Pick<World, 'accounts'>, name: string) =>
  accounts.find(({ email }) => email === emailOf(name)) as Account;

export function makeAccounts(): Account[] {
  const accounts = [
    ...sampleAccounts.map(([name, person, role]) =>
      makeAccount(name, person, role, role === 'platform' ? operator : organization),
    ),
    ...otherInstructors.map((person) => makeAccount(signInName(person), person, 'instructor')),
  ];
  // Only the memberships grow: `tenant_id` stays that of the first organization.
  accountOf({ accounts }, 'owner').memberships?.push({
    tenant_id: secondOrganization.id,
    name: secondOrganization.name,
    role: 'owner',
  });
  // Changes the account in place, so the list returned below holds it. The recovery code must stay
  // the one that the table of sample accounts names.
  Object.assign(accountOf({ accounts }, 'mfa'), { mfa: true, recovery_codes: ['abcdef-012345'] });
  accountOf({ accounts }, 'enrol').mfa_enrollment_required = true;
  return accounts;
}
