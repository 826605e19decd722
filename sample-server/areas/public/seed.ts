import { seedRows } from '../../seed/random';
import type { World } from '../../world';

export function seedSite(world: World): void {
  const { data } = world;
  data.sites = seedRows('site', [
    {
      name: world.organization.name,
      title: 'Popołudnia, na które się czeka',
      description: 'Ruch, muzyka, sztuka i nauka w trzech miejscach w Łodzi.',
      hero: 'hero' as const,
      color: '#5D5FEF',
      published: true,
    },
  ]);
}
