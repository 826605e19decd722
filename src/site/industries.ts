import type { Lane } from './parts/lanes';
import type { IndustrySlug } from './paths';

/** The slug is also the key of the industry's stock photograph. */
export const industryLinks: readonly { name: string; line: string; slug: IndustrySlug; lane: Lane }[] = [
  { name: 'Sport', line: 'Treningi, kluby i akademie', slug: 'sport', lane: 'blue' },
  { name: 'Edukacja', line: 'Kursy, korepetycje i języki', slug: 'education', lane: 'violet' },
  { name: 'Muzyka', line: 'Lekcje indywidualne i grupowe', slug: 'music', lane: 'gold' },
  { name: 'Taniec', line: 'Każdy styl. Każdy poziom.', slug: 'dance', lane: 'pink' },
  { name: 'Robotyka', line: 'Technologia i kreatywność', slug: 'robotics', lane: 'orange' },
  { name: 'Sztuka', line: 'Warsztaty pełne wyobraźni', slug: 'art', lane: 'green' },
  { name: 'Obozy', line: 'Przygody, które rozwijają', slug: 'camp', lane: 'gold' },
];
