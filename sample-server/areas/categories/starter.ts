/*
 * Holds a starter catalogue of domains and categories and merges it into an existing one. The
 * preview counts what is there already and fingerprints the list; the import walks the starter,
 * completing categories it recognises and creating the others. Both recognise a category by name
 * or alias, and neither changes the list it is given.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Category } from '../../../src/core/records';
import type { StarterPreview, StarterResult } from '../../../src/panel/organization/categories/api';
import { change } from '../../http';
import { arranged, folded, holderOf } from './tree';

/** A domain and its look, then its categories, each followed by its aliases. */
const domains: [name: string, icon: string, color: string, image: string, categories: string[]][] = [
  [
    'Sport',
    'Activity',
    '#2F7BE0',
    'sport',
    [
      'Piłka nożna; futbol; football',
      'Koszykówka; basketball',
      'Siatkówka; volleyball',
      'Tenis; tenis ziemny',
      'Judo; dżudo',
      'Karate',
      'Akrobatyka; gimnastyka sportowa',
      'Pływanie; basen; swimming',
    ],
  ],
  [
    'Edukacja',
    'GraduationCap',
    '#7164D8',
    'education',
    ['Języki; języki obce', 'Matematyka; matma; maths', 'Szachy; chess', 'Korepetycje; nauka; lekcje dodatkowe'],
  ],
  ['Muzyka', 'Music', '#B8862F', 'music', ['Gitara; guitar', 'Fortepian; pianino; keyboard', 'Śpiew; wokal; chór']],
  [
    'Taniec',
    'PersonStanding',
    '#D6548A',
    'dance',
    ['Hip-hop; street dance', 'Taniec klasyczny; balet', 'Taniec towarzyski'],
  ],
  [
    'Sztuka',
    'Palette',
    '#1F9D63',
    'art',
    ['Rysunek i malarstwo; rysowanie', 'Ceramika; glina; garncarstwo', 'Teatr; drama', 'Fotografia; zdjęcia'],
  ],
  ['Technologia', 'Bot', '#E07A2E', 'robotics', ['Robotyka; roboty', 'Kodowanie; coding', 'Druk 3D; modelowanie']],
  [
    'Obozy',
    'Tent',
    '#2F7BE0',
    'camp',
    ['Półkolonie; lato w mieście', 'Zimowisko; ferie', 'Obóz sportowy; zgrupowanie'],
  ],
  ['Rodzina', 'Heart', '#D6548A', 'education', ['Zajęcia dla maluchów; sensoryka', 'Warsztaty rodzinne']],
];

/** Every parent stands before its children. */
export const starter = domains.flatMap(([domain, icon, color, image, categories]) =>
  [domain, ...categories].map((line) => {
    const [name = '', ...aliases] = line.split('; ');
    return { name, aliases, parent: name === domain ? null : domain, icon, color, image };
  }),
);

/** A renamed category still answers to its former name. */
const counterpart = (all: readonly Category[], name: string) =>
  all.find((category) => folded(category.name) === folded(name)) ?? holderOf(all, name);

export function previewStarter(all: readonly Category[]): StarterPreview {
  const existing = starter.filter(({ name }) => counterpart(all, name)).length;
  return {
    roots: domains.length,
    total: starter.length,
    aliases: starter.flatMap(({ aliases }) => aliases).length,
    description:
      'Najczęstsze rodzaje zajęć wraz z nazwami, pod którymi szukają ich rodziny. Wszystko można później zmienić.',
    new_categories: starter.length - existing,
    existing_categories: existing,
    items: starter.map(({ name, parent }) => ({ name, parent })),
    fingerprint: createHash('sha256')
      .update(all.map(({ id, version }) => `${id} ${version}`).join())
      .digest('hex'),
  };
}

/** The catalogue as it would be after the import; `stored` is left as it is. */
export function withStarter(
  stored: readonly Category[],
  organize: boolean,
): { tree: Category[]; result: StarterResult } {
  const all = structuredClone([...stored]);
  const result: StarterResult = { created: 0, updated: 0, skipped: [] };
  // Categories are added to the same list the loop searches, so a child finds a parent created a
  // few steps earlier, and an alias given out once is not given again.
  for (const [index, { name, aliases, parent, ...look }] of starter.entries()) {
    const own = counterpart(all, name);
    const parent_id = parent && counterpart(all, parent)?.id;
    // Skipped aliases are those another category holds. One the category itself already has is
    // neither skipped nor free.
    result.skipped.push(...aliases.filter((alias) => holderOf(all, alias, own?.id)));
    const free = aliases.filter((alias) => !holderOf(all, alias));
    if (own) {
      // Moves just a category without a parent, so a place chosen earlier is kept. The last
      // condition covers one category answering to both names, say "Sport" with the alias
      // "Pływanie", which would otherwise become its own parent.
      const moves = organize && !own.parent_id && parent_id && parent_id !== own.id;
      // Leaving unchanged categories alone keeps their version, so repeating the import updates
      // nothing.
      if (!moves && free.length === 0) continue;
      change(own, { aliases: [...(own.aliases ?? []), ...free], parent_id: moves ? parent_id : own.parent_id });
      result.updated++;
    } else {
      let slug = folded(name).replaceAll(/[^a-z0-9]+/g, '-');
      // The position in the starter sets a taken slug apart: "karate" becomes "karate-6".
      if (all.some((category) => category.slug === slug)) slug += `-${index}`;
      // The order follows the starter, so "Karate" at position 6 gets 1006.
      const state = { id: randomUUID(), version: 1, enabled: true, effective_enabled: true, order: 1000 + index };
      all.push({ ...state, ...look, name, slug, parent_id, aliases: free, description: '' });
      result.created++;
    }
  }
  return { tree: arranged(all), result };
}
