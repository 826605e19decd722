import { searchFold } from '../../../core/search';
import { entryOf } from '../../../core/tables';
import { categoryTones, type IconName, type Tone } from '../../../ui';

interface CategoryLook {
  icon: IconName;
  tone: Tone;
  /** Looked for in the folded name. */
  words: RegExp;
}

/** The first row that fits a category's name gives its icon and, where the catalogue has none, its tone. */
const categoryIconRules: readonly CategoryLook[] = [
  { icon: 'Waves', tone: 'blue', words: /plyw|basen|swim|aqua|wodn/ },
  { icon: 'Footprints', tone: 'pink', words: /taniec|tance|tanecz|balet|dance|zumba|hip ?hop/ },
  { icon: 'Music', tone: 'gold', words: /muzy|spiew|wokal|gitar|pianin|perkus|\bchor\b|music/ },
  { icon: 'Bot', tone: 'orange', words: /robot|programow|kodow|informaty|lego|\bstem\b/ },
  { icon: 'Languages', tone: 'purple', words: /jezyk|angiel|niemiec|hiszpan|francus|wlosk|language|english/ },
  { icon: 'Puzzle', tone: 'orange', words: /szach|logik|lamiglow|planszow|puzzle/ },
  { icon: 'Drama', tone: 'pink', words: /teatr|aktor|drama/ },
  { icon: 'Volleyball', tone: 'blue', words: /pilk|futbol|siatk|koszyk|volley|tenis/ },
  { icon: 'Bike', tone: 'green', words: /rower|kolarst|bike/ },
  { icon: 'Tent', tone: 'blue', words: /oboz|kolon|camp|turnus|wyjazd/ },
  { icon: 'UserRound', tone: 'purple', words: /indywidual/ },
  {
    icon: 'Dumbbell',
    tone: 'blue',
    words: /sport|fitnes|gimnast|akrobat|lekkoatlet|karate|judo|sztuki walki|taekwondo|ruch/,
  },
  { icon: 'Palette', tone: 'green', words: /sztuk|plasty|rysun|malar|ceramik|\bart\b/ },
  { icon: 'GraduationCap', tone: 'purple', words: /edukac|nauk|matem|korepet|szkol|przedszk|logoped/ },
];
const otherTones: readonly Tone[] = ['purple', 'blue', 'green', 'gold', 'pink', 'orange'];

function lookOf(name: string | null | undefined): CategoryLook | undefined {
  const folded = searchFold(name);
  return categoryIconRules.find(({ words }) => words.test(folded));
}

/** The icon of a category; the catalogue's own icon stands in where the name says nothing. */
export function categoryIcon<Stored extends string = never>(
  name?: string | null,
  fallback?: Stored | null,
): IconName | Stored {
  return lookOf(name)?.icon ?? (fallback || 'Layers3');
}

/** The tone of a category, the same on every device. */
export function categoryTone(name?: string | null): Tone {
  if (!name) return 'purple';
  const known = entryOf(categoryTones, name) ?? lookOf(name)?.tone;
  if (known) return known;
  let hash = 0;
  for (const character of name) hash = (hash * 31 + character.charCodeAt(0)) % 2 ** 32;
  return otherTones[hash % otherTones.length] ?? 'purple';
}
