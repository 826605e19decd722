/*
 * Fills a world with what the operator sees: founding dates of three organizations, an operator's
 * demo account and the customers from the table below. Each customer's groups and team follow from
 * its number of participants, while idle time, logged actions and modules are drawn from the
 * chance handed in. The results go into the shared lists behind foundingsOf and customersOf.
 */
import type { Seeding } from '../../area';
import { days, daytimeAgo, iso } from '../../clock';
import { makeAccount, operator, organization, secondOrganization } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { catalogue } from '../modules/catalogue';
import { customersOf, foundingsOf } from './state';

/** The newest first. The slug of a sample organization begins with "przyklad". */
const customers: [name: string, slug: string, participants: number][] = [
  ['Akademia Małego Wynalazcy', 'maly-wynalazca', 0],
  ['Klub Łuczniczy Cięciwa', 'cieciwa', 23],
  ['Przykładowa Szkoła Muzyczna', 'przyklad-muzyka', 36],
  ['Szkółka Piłkarska Żuczki', 'zuczki', 164],
  ['Międzyszkolny Uczniowski Klub Szachowy Skoczek', 'muks-skoczek', 128],
  ['Językowe Podwórko', 'jezykowe-podworko', 212],
  ['Pracownia Ceramiki Glinka', 'glinka', 46],
  ['Klub Judo Żuraw', 'judo-zuraw', 97],
  ['Teatr Młodych Kurtynka', 'kurtynka', 41],
  ['Szkoła Pływania Foczka', 'foczka', 74],
  ['Robotyka Śrubka i Bajt', 'srubka-i-bajt', 143],
  ['Przykładowy Klub Sportowy', 'przyklad-sport', 58],
  ['Ognisko Muzyczne Półnuta', 'polnuta', 86],
  ['Studio Tańca Piruet', 'piruet', 59],
  ['Sekcja Wspinaczkowa Chwyt', 'chwyt', 67],
  ['Akademia Tenisa Źrebak', 'tenis-zrebak', 118],
  ['Dom Kultury Pod Jarzębiną', 'pod-jarzebina', 431],
  ['Gimnastyka Wstążka', 'wstazka', 152],
  ['Matematyczna Łamigłówka', 'lamiglowka', 79],
  ['Klub Żeglarski Szekla', 'szekla', 34],
  ['Pracownia Plastyczna Ochra', 'ochra', 52],
];

const actions = ['attendance.marked', 'attendance.marked', 'invoice.settled', 'enrollment.created', 'auth.login'];

export function seedOrganizations(world: World, { now, chance }: Seeding): void {
  Object.assign(foundingsOf(world), {
    [operator.id]: iso(now - days(1500)),
    [organization.id]: iso(now - days(1100)),
    [secondOrganization.id]: iso(now - days(2)),
  });
  world.accounts.push({ ...makeAccount('demo', 'Przykładowa Operatorka', 'platform', operator), synthetic: true });

  for (const [place, [name, slug, participants]] of customers.entries()) {
    const groups = Math.ceil(participants / 12);
    const idle = chance.between(1, 70);
    // Entries lie 3 days apart and are shifted by at most 2 while next() stays between 0 and 1, so
    // they run from the newest and the first can serve as last_activity.
    const audits = Array.from({ length: participants ? 20 : 0 }, (_, age) => ({
      action: chance.of(actions),
      created_at: iso(daytimeAgo(now, idle + age * 3 + chance.next() * 2)),
    }));
    // For 97 participants there are 9 groups, 3 instructors and 78 parents.
    const team = { admin: 1, instructor: Math.ceil(groups / 3), parent: Math.round(participants * 0.8) };
    // Without participants the test stops before the draw, and the list stays empty.
    const modules = catalogue.filter(() => participants && chance.hits(0.5)).map(([key, label]) => ({ key, label }));
    // The row sets the age: 5 days for the first, 46 for the second, 825 for the last. A customer
    // without participants gets no groups, no audits, a null last_activity and an owner as its
    // sole member.
    customersOf(world).push({
      id: seedId('organization', slug),
      name,
      slug,
      synthetic: slug.startsWith('przyklad'),
      facts: {
        created_at: iso(now - days(5 + place * 41)),
        last_activity: audits[0]?.created_at ?? null,
        active_participants: participants,
        groups,
        members: { owner: 1, ...(participants ? team : {}) },
        modules: slug === 'szekla' ? null : modules,
        audits,
      },
    });
  }
}
