// The form, style and vocabulary of an English text, as far as a program can judge them beside the Polish source.

/** Words that English writes with a capital wherever they stand, and sums of money, which the currency leads. */
const properWords =
  /^(?:I|PLN|Polish|English|German|French|Spanish|Ukrainian|Monday|Tuesday|Wednesday|Thursday|Friday|Saturday|Sunday|January|February|March|April|May|June|July|August|September|October|November|December)\b/;
/**
 * A Polish text may end in the point of an abbreviation, so "5 godz." beside "5 hours" is no fault
 * of the closing marks. The start or a non-letter must come before it: "krok." does not count as
 * "ok."
 */
const polishAbbreviation =
  /(?:^|[^\p{L}])(?:dn|godz|itd|itp|kl|maks|mies|min|np|nr|ok|os|pkt|r|szac|szt|tel|tyg|ur)\.$/iu;

/**
 * The patterns given here need the g flag, or match would give one hit with its groups. No hit
 * gives an empty list, which can still be counted and joined.
 */
const all = (pattern, text) => text.match(pattern) ?? [];
export const placeholders = (text) => all(/\{\d\}/g, text);
/**
 * The bar keeps the two ends apart, so a space that moved from the front to the back still shows
 * as a difference.
 */
const edges = (text) => `${/^\s*/.exec(text)[0]}|${/\s*$/.exec(text)[0]}`;
/**
 * The mark is optional, so exec finds at least an empty match and [0] is there: "Zapisz" gives "".
 */
const closingMark = (text) => /[.:…?!·(]?$/.exec(text.trimEnd())[0];
/**
 * Drops quotes, dots and spaces before the first letter, digit or "{". The brace stays, so "{0}
 * osób" is not judged by its second word.
 */
const opening = (text) => text.replace(/^[^\p{L}\d{]+/u, '');
/**
 * Asks for two capitals side by side, so a lone "A" does not count, while "PDF 2" does.
 */
const isCapitals = (text) => /\p{Lu}{2}/u.test(text) && text === text.toUpperCase();

/**
 * "Zapisz" beside "save" is a fault; "w piątek" beside "Friday" is none, because English needs
 * that capital.
 */
function firstLettersDiffer(polish, english) {
  const [first, second] = [opening(polish), opening(english)];
  // A digit or a placeholder has no case, so a text that opens with one is not compared.
  const bothWords = /^\p{L}/u.test(first) && /^\p{L}/u.test(second);
  const sameCase = /^\p{Lu}/u.test(first) === /^\p{Lu}/u.test(second);
  // An example may open "For example,", and the courteous "Ty" has its capital inside a sentence too.
  return bothWords && !sameCase && !properWords.test(second) && !/^(?:np\.|Ty$)/.test(first);
}

/**
 * Compares the hits in their order, so "{0} z {1}" beside "{1} of {0}" differs although both hold
 * the same marks.
 */
const differIn = (pattern) => (polish, english) => all(pattern, polish).join() !== all(pattern, english).join();
/**
 * Compares only the counts, so the English may have fewer of these marks than the Polish.
 */
const adds = (pattern) => (polish, english) => all(pattern, english).length > all(pattern, polish).length;
/**
 * Looks at the English alone. Its patterns go without the g flag, with which test would remember
 * its last position and could miss a hit in the next text.
 */
const has = (pattern) => (_, english) => pattern.test(english);
/**
 * Asks something of the English only where the Polish matches: "Cena: {0}" wants an English text
 * that ends in ": {0}".
 */
const lacks = (source, wanted) => (polish, english) => source.test(polish) && !wanted.test(english);

/** Each rule is what the writer is told and the test that finds the fault. */
const form = [
  ['an empty English text', has(/^\s*$/)],
  [
    'placeholders count up from {0} to {4}',
    (polish) => [...new Set(placeholders(polish))].some((mark, index) => mark !== `{${index}}` || index > 4),
  ],
  ['the placeholders differ', differIn(/\{\d\}/g)],
  ['the edge spaces differ', (polish, english) => edges(polish) !== edges(english)],
  [
    'the closing marks differ',
    (polish, english) => closingMark(polish) !== closingMark(english) && !polishAbbreviation.test(polish),
  ],
  ['the opening marks differ', differIn(/^\s*[·.—)…]/g)],
  ['capitals stay capitals', (polish, english) => isCapitals(polish) && !isCapitals(english)],
  ['the first letters differ', firstLettersDiffer],
  ['the line breaks differ', differIn(/\n/g)],
  ['middle dots, en dashes, ellipses and signs stay as they are', differIn(/ ?· ?|[–…×−→✓↑↓]/g)],
  ['no em dash or exclamation mark that the Polish lacks', adds(/[—!]/g)],
  ['a label, a colon and a value keep that shape', lacks(/^[^{:.]+: \{0\}$/, /: \{0\}$/)],
];

/**
 * These rules need no Polish beside them. Some hang on a count of digits: "12,50" is caught as a
 * Polish decimal, while "1,200" passes because three digits follow the comma.
 */
const style = [
  ["English texts use “ ”, ' and …", has(/\.\.\.|[„‘’]/)],
  ['an em dash stands between spaces', has(/\S—|—\S/)],
  ['no space before % or a closing …, and only plain spaces', has(/[\d}] %|\S …(?!\p{L})|[\u00a0\u2009\u202f]/u)],
  ['no Polish is left', has(/[ąćęłńóśźż]|\b(?:np|maks|szt|tel)\.|\b(?:RODO|RRRR|groszy|grosze)\b/i)],
  ['no comma after "e.g.", no "i.e." or "etc."', has(/\be\.g\.,|\bi\.e\.|\betc\b/i)],
  ['"you" takes a capital only at the start of a sentence', has(/[\p{L},] Your?\b/u)],
  ['PLN stands before the amount', has(/[\d}] PLN\b/)],
  ['a point marks decimals, and no space groups digits', has(/\d,\d\d\b|\d \d{3}\b/)],
  ['the clock has 24 hours', has(/\d ?[ap]m\b/i)],
  ['English is gender-neutral', has(/\b(?:he|she|him|his|her)\b/i)],
];

/** What English never says, and what it says instead. */
const avoidedWords = [
  [
    '(?:organ|(?:un)?author|custom|personal|recogn|synchron|apolog|memor|anonym|summar|categor|final)is(?:e|ing|ation)\\w*',
    '-ize',
  ],
  ['\\w*(?:colo|favo|neighbo|behavio)ur\\w*', '-or'],
  ['centres?', 'center'],
  ['catalogues?', 'catalog'],
  ['programmes?', 'program'],
  ['licences?', 'license'],
  ['defence', 'defense'],
  ['practis(?:e[ds]?|ing)', 'practice'],
  ['enrol(?:s|ments?)?', 'enroll'],
  ['instalments?', 'installment'],
  ['fulfil(?:s|ment)?', 'fulfill'],
  ['totalling', 'totaling'],
  ['towards', 'toward'],
  ['cancel(?:ed|ing)', 'cancelled'],
  ['inquir(?:y|ies)', 'enquiry'],
  ['soccer', 'football'],
  ['postcode|zip code', 'postal code'],
  ['e-mails?', 'email'],
  ['(?:un)?tick(?:ed)?', 'select'],
  ['admins?', 'administrator'],
  ['teachers?|trainers?', 'instructor'],
  ['students?', 'participant'],
  ['wait-?lists?', 'waiting list'],
  ['makeups?', 'make-up'],
  ['tariffs?', 'rate'],
  ['timetables?', 'schedule'],
  ['pick-?ups?', 'collection'],
  ['panels?', 'workspace'],
  ['sign(?:s|ing)?[ -](?:in|out)', 'log in, log out'],
  ['logged-in', 'signed-in'],
].map(([words, instead]) => [`write "${instead}"`, has(new RegExp(`\\b(?:${words})\\b`, 'i'))]);

/** Polish words and openings that have one English, whatever the screen. */
const fixedWords = [
  [/^Wybierz /, 'Choose'],
  [/^Zaznacz /, 'Select'],
  [/^Wróć do /, 'Back to'],
  [/^Nie udało się /, 'could not'],
  [/^(?:Wczytywanie|Ładowanie|Wczytujemy)/, 'Loading'],
  [/\(opcjonalnie\)/, '(optional)'],
  [/Orvano/, 'Orvano'],
  [/RODO/, 'GDPR'],
  [/\bzł(?!\p{L})/u, 'PLN'],
  [/placów[ck]/i, 'branch'],
  [/recepcj/i, 'reception'],
  [/konspek/i, 'lesson plan'],
  [/karne[ct]/i, 'pass'],
  [/taryf/i, 'rate'],
  [/frekwencj/i, 'attendance'],
  [/li[sś]\p{L}+ oczekując/iu, 'waiting list'],
  [/na wizerunek/i, 'image use'],
  [/turniej/i, 'tournament'],
].map(([source, words]) => [
  `write "${words}"`,
  (polish, english) => source.test(polish) && !english.toLowerCase().includes(words.toLowerCase()),
]);

/**
 * The order decides which fault is told when several apply. An empty English text comes first,
 * since it would break later rules too, and its own message says more.
 */
const rules = [...form, ...style, ...avoidedWords, ...fixedWords];

/** What is wrong with one English text beside its Polish source, or "". */
export function faultOf(polish, english) {
  // Stops at the first rule that finds something, so mending one fault can bring up the next.
  // "Wybierz grupę" beside "Select a group" passes form and style and ends at the fixed word
  // "Choose".
  return rules.find(([, finds]) => finds(polish, english))?.[0] ?? '';
}
