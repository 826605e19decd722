/*
 * Checks which sections each role sees, how they are grouped, and which ones open without being
 * listed. The helpers build a user, run visibleSections on it and reduce the result to keys, so
 * the cases compare plain strings. The real gates are used, so a change to a gate or to a role's
 * list can fail here.
 */
import { describe, expect, it } from 'vitest';
import { sectionGates } from '../../core/sections';
import type { SessionUser, UserRole } from '../../core/session';
import { bottomBarKeys, groupNavItems, isSectionAvailable, visibleSections } from './navigation';

/**
 * Gathered from the gates themselves, so a newly gated module is switched on here too; the set
 * merges repeats such as 'camps', which two sections share.
 */
const allModules = new Set(Object.values(sectionGates).flatMap((gate) => ('module' in gate ? [gate.module] : [])));

/**
 * The extra fields are spread last and so override the defaults.
 */
function person(role: string, extra: Partial<SessionUser> = {}): SessionUser {
  return { id: 'u', tenant_id: 't', tenant_name: 'T', name: 'N', email: 'e', role: role as UserRole, ...extra };
}

const keys = (user: SessionUser, modules: ReadonlySet<string> = allModules) =>
  visibleSections(user, modules).map((item) => item.key as string);

/**
 * Closes the areas for reading only; deny_write stays empty.
 */
const denies = (...areas: string[]) =>
  ({ access_policy: { deny_read: areas, deny_write: [], branch_ids: [], group_ids: [], version: 1 } }) as never;

describe('visible sections', () => {
  it('groups everything an owner sees', () => {
    const groups: Record<string, string[]> = {};
    // Only the first item of a group carries a heading, so the last one seen is kept for the items
    // that follow.
    let current = '';
    for (const { heading, key } of groupNavItems(visibleSections(person('owner'), allModules), true)) {
      current = heading || current;
      (groups[current] ??= []).push(key || 'home');
    }
    expect(groups).toEqual({
      'Codzienna praca': ['home', 'kalendarz', 'grupy', 'zadania', 'rezerwacje', 'operacje'],
      'Uczestnicy i rodziny': [
        'uczestnicy',
        'programy',
        'dokumenty',
        'postepy',
        'zaangazowanie',
        'bezpieczenstwo-rodziny',
      ],
      Finanse: ['platnosci', 'cennik', 'wynagrodzenia', 'karnety', 'rozliczenia', 'wyciagi'],
      'Zespół i obiekty': ['kadra', 'placowki', 'obiekty', 'dostepy', 'obsada', 'branze'],
      'Komunikacja i sprzedaż': [
        'wiadomosci',
        'ogloszenia',
        'crm',
        'sklep',
        'strona',
        'marka',
        'powiadomienia',
        'katalog',
      ],
      'Rozwój i wydarzenia': [
        'obozy',
        'raporty',
        'automatyzacje',
        'ai',
        'materialy',
        'biblioteka',
        'cwiczenia',
        'turnieje',
      ],
      Ustawienia: [
        'ustawienia',
        'import',
        'pomoc',
        'firma',
        'uprawnienia',
        'dziennik',
        'ochrona-danych',
        'moduly',
        'partner-api',
      ],
    });
  });

  // Each row holds a role, extra user fields, sections that must show and sections that must not.
  // The manager who is denied finance loses 'cennik' but keeps 'wynagrodzenia', because that one
  // is gated by the staff area.
  it.each([
    [
      'reception',
      {},
      ['kadra', 'platnosci'],
      [
        'wynagrodzenia',
        'dostepy',
        'import',
        'dziennik',
        'wyciagi',
        'ustawienia',
        'ochrona-danych',
        'moduly',
        'partner-api',
        'strona',
      ],
    ],
    [
      'manager',
      denies('finance'),
      ['wynagrodzenia', 'dziennik'],
      ['platnosci', 'cennik', 'karnety', 'rozliczenia', 'wyciagi', 'firma'],
    ],
    ['platform', { synthetic: true }, ['partner-api', 'ustawienia', 'firma'], ['crm']],
    ['auditor', {}, ['grupy', 'import'], ['marka', 'dziennik', 'wyciagi']],
  ])('of the role %s %j', (role, extra, shown, hidden) => {
    const visible = keys(person(role, extra));
    expect(visible).toEqual(expect.arrayContaining(shown));
    // Filtering instead of a plain yes or no makes a failure name the sections that slipped
    // through.
    expect(visible.filter((key) => hidden.includes(key))).toEqual([]);
  });

  it('hides sections of optional modules until the modules are known, but never from the operator', () => {
    expect(keys(person('parent'), new Set())).not.toContain('karnety');
    expect(keys(person('parent'), new Set(['passes']))).toContain('karnety');
    expect(keys(person('platform'), new Set())).toContain('partner-api');
  });

  it('opens the account to everybody and the attendance list to the staff', () => {
    const opens = (role: string, key: string) => {
      const user = person(role);
      return isSectionAvailable(key, visibleSections(user, allModules), user);
    };
    expect([opens('owner', 'konto'), opens('owner', 'obecnosci'), opens('instructor', 'obecnosci')]).toEqual([
      true,
      true,
      true,
    ]);
    // One closed section for each role, each for its own reason: the parent is not staff,
    // 'odkrywaj' is not in the owner's list, 'nieznana' is no section, and the operator is left
    // out of the 'rezerwacje' exception.
    const closed = { parent: 'obecnosci', owner: 'odkrywaj', reception: 'nieznana', platform: 'rezerwacje' };
    expect(Object.entries(closed).filter(([role, key]) => opens(role, key))).toEqual([]);
  });

  it('opens the data of the organization to its leaders by a link alone where the partner API is off', () => {
    const opens = (role: string, extra = {}) => {
      const user = person(role, extra);
      const visible = visibleSections(user, new Set());
      // Asserted for each user, so a true result below can only come from the exception in
      // isSectionAvailable and not from the list.
      expect(visible.map(({ key }) => key)).not.toContain('partner-api');
      return isSectionAvailable('partner-api', visible, user);
    };
    expect([opens('owner'), opens('admin')]).toEqual([true, true]);
    expect([opens('admin', denies('settings')), opens('manager'), opens('parent')]).toEqual([false, false, false]);
  });

  it('puts only known sections on the bottom bar', () => {
    // The users have all modules on and no access policy, so this compares the fixed bar with the
    // fullest list of each role.
    for (const role of ['parent', 'instructor', 'platform', 'owner']) {
      expect(keys(person(role))).toEqual(expect.arrayContaining(bottomBarKeys(person(role))));
    }
  });
});
