/*
 * Fills an organization with a designed page, the page's history, further names for some groups
 * and a few short addresses. The groups must already be in the world, because both the further
 * names and the addresses are attached to groups found by the beginning of their names.
 */
import type { SiteSettings } from '../../../src/core/records';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { keepSiteVersion, shortAddressesOf } from './state';

/** What each version of the page changed. */
const changes: Partial<SiteSettings>[] = [
  { title: 'Rozwijamy pasje. Tworzymy możliwości.', hero: 'art', color: '#5D5FEF', layout: 'studio' },
  { title: 'Lato z Latawcem', hero: 'camp', color: '#F0B73A', layout: 'immersive', published: true },
  { title: 'Popołudnia, na które się czeka', hero: 'hero', color: '#0B7D57', layout: 'editorial' },
];

/** By the beginning of a group's name. */
const furtherNames = {
  Akrobatyka: ['gimnastyka', 'akro'],
  'Taniec współczesny': ['modern', 'contemporary'],
  Ceramika: ['garncarstwo'],
  Angielski: ['English', 'konwersacje'],
};

export function seedSite(world: World): void {
  const { data } = world;
  const site: SiteSettings = {
    id: seedId('site', 0),
    version: 0,
    name: world.organization.name,
    description:
      'Ruch, muzyka, sztuka i nauka w trzech miejscach w Łodzi. Małe grupy i prowadzący, którzy znają każde dziecko po imieniu.',
    published: false,
    sections: ['hero', 'offers', 'team', 'contact', 'faq'],
  };
  // One site object is changed round by round, its version going from 0 to 1, 2 and 3.
  // keepSiteVersion stores a clone each time; without that, all three entries would show the last
  // state. The page ends as version 3 and stays published, since the third change does not touch
  // that field.
  for (const values of changes) keepSiteVersion(world, Object.assign(site, values, { version: site.version + 1 }));
  data.sites = [site];

  const groupsNamed = (beginning: string) => data.groups.filter(({ name }) => name.startsWith(beginning));
  for (const [beginning, aliases] of Object.entries(furtherNames)) {
    // Each group gets its own array, so editing the aliases of one leaves the others as they were.
    for (const group of groupsNamed(beginning)) group.aliases = [...aliases];
  }

  // The first group with that beginning is taken. If there were none, reading its id would throw
  // and stop the seeding.
  const leadingTo = (beginning: string) => ({ kind: 'group' as const, target_id: groupsNamed(beginning)[0]!.id });
  shortAddressesOf(world).push(
    { slug: 'latawiec', kind: 'site', target_id: '', active: true, version: 1 },
    { slug: 'ceramika-lodz', ...leadingTo('Ceramika'), active: true, version: 1 },
    { slug: 'roboty-w-latawcu', ...leadingTo('Robotyka'), active: true, version: 1 },
    { slug: 'lato-z-latawcem', kind: 'site', target_id: '', active: false, version: 2 },
  );
}
