/** Offensive words, written without diacritics. Every entry applies to every text: `lang` only documents it. */
type LexiconEntry = { readonly lang: 'pl' | 'en'; readonly root: string } & (
  | { readonly kind: 'stem' }
  | { readonly kind: 'word'; readonly suffixes: readonly string[]; readonly prefixes: readonly string[] }
);

const list = (words: string) => words.match(/\S+/g) ?? [];

/** Offensive wherever they stand in a word. A root that harmless words hold ("podsłuchuje") must be a `word`. */
const stems = (lang: LexiconEntry['lang'], roots: string) =>
  list(roots).map((root): LexiconEntry => ({ lang, kind: 'stem', root }));

/** Offensive as a whole word: root, endings ("-" is the empty one) and what may be glued before it. */
const words = (lang: LexiconEntry['lang'], rows: [root: string, suffixes: string, prefixes?: string][]) =>
  rows.map(
    ([root, suffixes, prefixes = '']): LexiconEntry => ({
      lang,
      kind: 'word',
      root,
      suffixes: list(suffixes).map((suffix) => suffix.replace('-', '')),
      prefixes: list(prefixes),
    }),
  );

export const reviewWordLexicon: readonly LexiconEntry[] = [
  ...stems(
    'pl',
    `jeb kurw pizd cwel dziwk kutas gowno zasra kurews pierdol pierdal gownian gowniar czarnuch sukinsyn pierdziel`,
  ),
  ...words('pl', [
    ['chuj', '- a u owi em e ow om ami ach owy owa owe owo owego owej owych owym nia nie ek', 'o za w po na przy od'],
    ['huj', '- a u owi em e ow om ami ach owy owa owe owo owego owej nia'],
    ['dup', 'a y ie e o ami ach ek ka ku ki kiem kow kami kom sko'],
    ['sra', 'c l la li lem lam m sz my j ja ny na ne nie', 'o po wy ze na ob prze u do'],
    ['ruch', 'ac al ala ali am any anie', 'wy po za prze do na od'],
    ['szcz', 'ac al ala am yny', 'o ob po wy za na ze'],
    ['cip', 'a y ie e o ka ki'],
    ['fiut', '- a em y ow ie ami'],
    ['suk', 'a o i e'],
    ['debil', '- a u owi em e i om ami ka ki ny na ne nie'],
    ['idiot', '- a o y e ow om ami ka ki ce s'],
    ['kretyn', '- a ie owi em i ow om ami ka ki ski'],
    ['gnoj', 'ek ku ka ki u'],
    ['ciot', 'a o y'],
    ['gown', 'a em ie ach'],
    ['ciul', '- a u em e'],
    ['szmat', 'o lawiec lawcu'],
  ]),
  ...stems('en', 'fuck jizz nigga dildo phuck shite nigger faggot asshole bullshit dickhead'),
  ...words('en', [
    ['shit', '- s ty ting ted tier tiest head heads hole holes show storm load face', 'horse dip ape bat dog'],
    ['bitch', '- es y ing ed ier iest'],
    ['whore', '- s dom house'],
    ['cunt', '- s y ish face'],
    // Not "es": with its last letter stretched that is "assess".
    ['ass', '- face hat hats wipe wipes clown'],
    ['arse', '- s d hole holes'],
    ['dick', '- s ish wad wads face'],
    ['cock', '- s sucker suckers head'],
    ['prick', '- s'],
    ['twat', '- s ty face'],
    ['slut', '- s ty tish'],
    ['bastard', '- s ly'],
    ['piss', '- ed es ing er y head'],
    ['wank', '- s ed ing er ers y'],
    ['douche', '- s y bag bags'],
    ['stfu', '-'],
    ['gtfo', '-'],
    ['retard', 's ed'],
    ['bollock', 's ed ing'],
    ['toss', 'er ers pot'],
    ['dumb', 'ass asses shit'],
  ]),
];

/** What a word with asterisks in it may stand for. */
export const maskedWords: readonly string[] = list(`
  kurwa kurwy kurwo kurwe skurwysyn skurwiel wkurwia chuj chuja chuje chujowy chujowa chujowe chujowo pizda pizdy
  jebac jebany jebana jebane zajebisty zajebiscie pojebany zjebany pierdole pierdolony pierdolona spierdalaj
  wypierdalaj gowno gowniany dupa dupek kutas dziwka
  fuck fucking fucked fucker shit shitty bullshit bitch asshole cunt bastard
`);

/** Short function words, which are never the first half of a split word. */
export const pairStopWords: ReadonlySet<string> = new Set(
  list(`
    a i o u w z je na do po za ze we to ta te ty ja my wy on co bo by mu go mi ci tu ma sa od oni ona ono nie tak jak
    sie jej ich ten tam gdy ale juz tez lub czy moje moja twoj moj daje the and for you not but is it in of at an or
  `),
);

/** What may precede a stem in a split word. */
export const rootPrefixes: readonly string[] = ['', ...list('s z w u o za wy po na do od ob ze roz pod nad prze przy')];
