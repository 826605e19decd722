/*
 * Completes categories already in the world with a description, a picture and an order, then keeps
 * each as a past version.
 */
import type { Seeding } from '../../area';
import { daytimeAgo } from '../../clock';
import type { World } from '../../world';
import { starter } from './starter';
import { keepVersion } from './state';

/**
 * The keys must equal the category names exactly; a category not listed gets an empty description.
 */
const descriptions: Record<string, string> = {
  Sport: 'Akrobatyka, gry zespołowe i ogólna sprawność.',
  Pływanie: 'Od oswojenia z wodą po doskonalenie stylów.',
  Taniec: 'Rytm, choreografie i występy dla rodzin.',
  Sztuka: 'Rysunek, malarstwo i praca w materiale.',
  Robotyka: 'Budujemy, programujemy i sprawdzamy, dlaczego nie działa.',
  Języki: 'Małe grupy, dużo mówienia.',
  Obozy: 'Wracają z zapisami na kolejny sezon.',
};

/** Completes the club's categories with what only the catalogue shows. */
export function seedCategories(world: World, { now, chance }: Seeding): void {
  for (const [index, category] of world.data.categories.entries()) {
    // The picture comes from the starter entry of the same name, otherwise the education one.
    // Orders run 10, 20, 30, which leaves room between neighbours.
    const image = starter.find(({ name }) => name === category.name)?.image ?? 'education';
    Object.assign(category, { description: descriptions[category.name] ?? '', image, order: (index + 1) * 10 });
    keepVersion(world, category, daytimeAgo(now, chance.between(9000, 9900)));
  }
}
