/*
 * Turns the free-text name of an activity into one of a fixed set of scenes, each with a default
 * tone. The name is folded, then compared with the scene keys, then with an ordered list of word
 * patterns; only when both fail does the photograph's theme count. The last resort is the general
 * scene, so a caller gets a drawable key for any input.
 */
import { searchFold } from '../../core/search';
import { entryOf } from '../../core/tables';

/**
 * The list exists at run time too, because a tone arrives as a plain string and has to be checked
 * against it.
 */
export const artTones = ['purple', 'blue', 'green', 'gold', 'pink', 'orange'] as const;
export type ArtTone = (typeof artTones)[number];

/** Each kind of activity that has a scene of its own, with its tone. */
export const artFamilyTones = {
  sport: 'blue',
  ball: 'green',
  water: 'blue',
  martial: 'orange',
  dance: 'pink',
  yoga: 'purple',
  gymnastics: 'pink',
  music: 'gold',
  art: 'green',
  languages: 'purple',
  education: 'purple',
  robotics: 'orange',
  chess: 'gold',
  theatre: 'pink',
  camp: 'green',
  toddlers: 'gold',
  seniors: 'blue',
  general: 'purple',
} satisfies Record<string, ArtTone>;
/**
 * The satisfies clause above checks the tones without widening the keys to string, so this union
 * follows the table: a new row there is a new scene.
 */
export type ArtFamily = keyof typeof artFamilyTones;

/**
 * Looks at own keys only, so a value such as "constructor" is refused although every object
 * inherits it.
 */
export function isArtFamily(value: string | undefined): value is ArtFamily {
  return value !== undefined && Object.hasOwn(artFamilyTones, value);
}

/** Looked for in the folded name; the first row that fits wins, so the more telling words stand first. */
const artFamilyRules: readonly [ArtFamily, RegExp][] = [
  ['seniors', /senior|trzeciego wieku|\b60\+/],
  [
    'camp',
    /oboz|kolon|\bcamp|turnus|wyjazd|zimowisk|zielona szkola|wycieczk|outdoor|turystyk|survival|gry terenowe|orientac/,
  ],
  ['water', /plyw|basen|swim|aqua|wodn|zeglar|kajak|nurk|ratownict|surf|wiosl/],
  ['toddlers', /malu|niemowl|przedszk|toddler|\bbaby|sensory/],
  ['martial', /sztuki walki|karate|judo|taekwondo|boks|jiu|kick|\bmma\b|krav|aikido|kung|szermierk|zapas/],
  ['ball', /pilk|futbol|football|siatk|koszyk|volley|basket|tenis|badminton|squash|hokej|rugby|handball|golf|baseball/],
  ['theatre', /teatr|aktor|drama|scen|improwiz|recytac|musical/],
  ['dance', /tanie|tanc|balet|dance|zumba|hip.?hop|salsa|bachata|tango|breakdance|choreograf/],
  ['yoga', /joga|yoga|pilates|stretch|medytac|relaks|mindful/],
  ['gymnastics', /gimnast|akrobat|cyrk|parkour|trampolin|cheer/],
  [
    'music',
    /muzy|spiew|wokal|gitar|pianin|fortepian|perkus|skrzyp|wiolonczel|flet|saksofon|trabk|ukulele|\bchor\b|rytmik|music/,
  ],
  [
    'robotics',
    /robot|programow|kodow|informaty|lego|\bstem|steam|scratch|python|javascript|elektron|arduino|druk 3d|modelowanie 3d|\bcad\b|technolog|komputer|cyfrow|sztuczna inteligencja|e-?sport|tworzenie gier/,
  ],
  ['chess', /szach|chess|logik|lamiglow|planszow|puzzle|strategi|gry fabularne|swiata gry/],
  [
    'art',
    /sztuk|plasty|rysun|malar|ceramik|rzezb|grafi[kc]|stolar|majsterk|renowac|umiejetnosci praktyczne|ilustrac|fotograf|rekodziel|kaligraf|szyci|bizuteri|florysty|\bart\b|animacj|film/,
  ],
  ['education', /^jezyk polski$/],
  [
    'languages',
    /jezyk|angiel|niemiec|hiszpan|francus|wlosk|portugal|japons|korea|chins|ukrains|polski jako obcy|migow|konwersac|language|english|cambridge/,
  ],
  [
    'education',
    /edukac|nauk|matem|korepet|szkol|matur|egzamin|czytan|pisan|fizyk|chemi|biolog|geograf|histori|przyrod|eksperym|astronom|ekolog|ogrod|roslin|rozwoj|komunikac|wystapien|debat|zarzadz|kreatywn|przedsiebior|pisarsk|\bkurs|kompetenc|arkusz|marketing|szkoleni|pierwsza pomoc|finans|praca zespolowa/,
  ],
  [
    'sport',
    /sport|fitnes|lekkoatlet|bieg|wspinacz|kolarst|rower|narci|snowboard|lyzw|jazda konna|jezdziec|lucznict|trening|silow|funkcjonaln|crossfit|\bruch|rolki|wrotk|deskorolk|nordic/,
  ],
];

/**
 * The keys are photograph themes, which differ from scene keys in places: "swimming" leads to the
 * water scene.
 */
const artCategoryFamilies: Readonly<Record<string, ArtFamily>> = {
  sport: 'sport',
  swimming: 'water',
  dance: 'dance',
  music: 'music',
  robotics: 'robotics',
  art: 'art',
  camp: 'camp',
  education: 'education',
};

/** The scene that suits the name of an activity; where the name says nothing, the theme of its photograph decides. */
export function artFamilyResolver(name?: string | null, hint?: string | null): ArtFamily {
  // The patterns are written in lower case without Polish marks, so they fit only a folded name.
  // Trimming matters for the exact key test and for the pattern anchored at both ends.
  const folded = searchFold(name).trim();
  // Catches names that are keys but fit no pattern, such as "education". The name "general" also
  // ends here, so a hint is then not looked at.
  if (isArtFamily(folded)) return folded;
  // "Judo dla seniorów" fits both the seniors and the martial row and gets seniors, which stands
  // higher.
  const rule = artFamilyRules.find(([, words]) => words.test(folded));
  if (rule) return rule[0];
  // An empty or unknown name comes this far: with the hint "swimming" it gives water, with an
  // unknown hint general.
  return entryOf(artCategoryFamilies, hint) ?? 'general';
}
