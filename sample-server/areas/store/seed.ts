import { seedRows } from '../../seed/random';
import type { World } from '../../world';

export function seedStore(world: World): void {
  const { data } = world;
  data.products = seedRows('product', [
    {
      name: 'Koszulka klubowa',
      description: 'Bawełna, rozmiary 116–164.',
      price: 5900,
      stock: 34,
      image: 'sport' as const,
      published: true,
    },
    {
      name: 'Czepek pływacki',
      description: 'Silikonowy, zielony z latawcem.',
      price: 2900,
      stock: 18,
      image: 'swimming' as const,
      published: true,
    },
    {
      name: 'Kimono, 120 cm',
      description: 'Używane jeden sezon, stan bardzo dobry.',
      price: 8900,
      stock: 0,
      image: 'sport' as const,
      published: false,
    },
  ]);
}
