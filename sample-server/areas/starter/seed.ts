import { find } from '../../records';
import type { World } from '../../world';
import { disciplinePacks } from './discipline-packs';
import { importItem } from './importing';

/** The swimming section has taken its templates; it had a program of its own. */
export function seedStarter(world: World): void {
  const templates = find(disciplinePacks, 'plywanie').items.filter(({ pl }) => pl.kind !== 'program');
  for (const item of templates) importItem(world, item, 'pl', world.organization.name);
}
