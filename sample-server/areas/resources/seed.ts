/*
 * Fills the world's `programs` and `events` with sample rows, replacing whatever those lists held.
 * Programs look up their category in `data.categories`, so the categories must be there before
 * this runs. Event dates are counted from `today`, which keeps the samples in the future on the
 * day of seeding.
 */
import type { Seeding } from '../../area';
import { addDays } from '../../clock';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';

export function seedResources(world: World, { today }: Seeding): void {
  const { data } = world;
  // A category is matched by its exact name. If none matches, `category_id` is undefined and
  // nothing fails, so a renamed category has to be renamed here as well.
  data.programs = seedRows('program', [
    {
      name: 'Akrobatyka od zera',
      category: 'Sport',
      age_min: 6,
      age_max: 13,
      level: 'Początkujący',
      description: 'Trzy semestry: przewroty, stanie na rękach, salto z asekuracją.',
    },
    {
      name: 'Żółta karta pływacka',
      category: 'Pływanie',
      age_min: 5,
      age_max: 9,
      level: 'Początkujący',
      description: 'Od oswojenia z wodą do przepłynięcia 25 metrów.',
    },
    {
      name: 'Mali konstruktorzy',
      category: 'Robotyka',
      age_min: 8,
      age_max: 12,
      level: 'Początkujący',
      description: 'Mechanika, czujniki i pierwszy własny program.',
    },
  ]).map((program) => ({ ...program, category_id: data.categories.find(({ name }) => name === program.category)?.id }));
  // `end` is the last day itself: the camp runs from day 40 to day 46, and a one-day event has
  // equal dates.
  data.events = seedRows('event', [
    {
      name: 'Zimowisko taneczno-narciarskie',
      type: 'camp' as const,
      start: addDays(today, 40),
      end: addDays(today, 46),
      location: 'Szklarska Poręba',
      capacity: 32,
      price: 189000,
      image: 'camp' as const,
      published: true,
      description: 'Rano stok, po południu sala. Dzieci od 8 lat.',
    },
    {
      name: 'Warsztat: zbuduj własną lampę',
      type: 'workshop' as const,
      start: addDays(today, 11),
      end: addDays(today, 11),
      location: 'Pracownia robotyki',
      capacity: 12,
      price: 9500,
      image: 'robotics' as const,
      published: true,
      description: 'Lutujemy, kleimy i zabieramy do domu.',
    },
    {
      name: 'Turniej szachowy o Złotego Gońca',
      type: 'tournament' as const,
      start: addDays(today, 24),
      end: addDays(today, 24),
      location: 'Latawiec Śródmieście',
      capacity: 40,
      price: 2000,
      image: 'education' as const,
      published: true,
      description: 'Siedem rund po 15 minut, dwie kategorie wiekowe.',
    },
  ]);
}
