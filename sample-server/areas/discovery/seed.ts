/*
 * Gives the parent account two favourites and makes one group look new.
 */
import type { Seeding } from '../../area';
import { days, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import type { World } from '../../world';
import { favoritesOf } from './state';

export function seedDiscovery(world: World, { now }: Seeding): void {
  const named = (...names: string[]) => world.data.groups.filter(({ name }) => names.includes(name));
  // Replaces the whole list, in the order of the groups, not of the names given.
  favoritesOf(world)[accountOf(world, 'parent').id] = named('Ceramika', 'Robotyka, konstruktorzy').map(({ id }) => id);
  // One group has only just entered the offer.
  for (const group of named('Szachy od podstaw')) group.created_at = iso(now - days(5));
}
