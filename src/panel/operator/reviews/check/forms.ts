const invisibleCharacters =
  // biome-ignore lint/suspicious/noMisleadingCharacterClass: each of these is removed by itself
  /[\u00ad\u034f\u061c\u115f\u1160\u17b4\u17b5\u180b-\u180e\u200b-\u200f\u202a-\u202e\u2060-\u206f\u3164\ufe00-\ufe0f\ufeff]/g;

/** Turns "a letter and what is read as it" round into a table of readings. */
const readings = (table: Record<string, string>): ReadonlyMap<string, string> =>
  new Map(Object.entries(table).flatMap(([latin, signs]) => [...signs].map((sign) => [sign, latin] as const)));

/** Cyrillic, Greek and phonetic look-alikes. */
const homoglyphMap = readings({
  a: '\u0430\u03b1',
  b: '\u0432',
  c: '\u0441',
  d: '\u0501',
  e: '\u0435\u0451\u03b5',
  g: '\u0261',
  h: '\u043d',
  i: '\u0456\u0457\u03b9',
  j: '\u0458',
  k: '\u043a\u03ba',
  m: '\u043c',
  o: '\u043e\u03bf',
  p: '\u0440\u03c1',
  s: '\u0455',
  t: '\u0442\u03c4',
  u: '\u03c5',
  v: '\u03bd',
  x: '\u0445\u03c7',
  y: '\u0443',
});

const extraLetterFolds = readings({
  a: '\u0251',
  ae: 'æ',
  d: 'đ',
  g: '\u0261',
  i: '\u0131\u0269',
  l: '\ua781\u217cł',
  o: 'ø',
  r: '\u0280',
  ss: 'ß',
});

const leetMap = readings({ a: '4@', b: '8', e: '3€', g: '9', i: '1!|', l: '£', o: '0', s: '5$', t: '7' });

const readBy = (table: ReadonlyMap<string, string>, token: string) =>
  token.replace(/[^a-z]/g, (sign) => table.get(sign) ?? sign);

export function normalizeReviewText(value: string | null | undefined): string {
  return (value ?? '').normalize('NFKC').replace(invisibleCharacters, '').toLowerCase();
}

export function tokensOf(text: string): string[] {
  return normalizeReviewText(text).match(/[\p{L}\p{M}\p{N}@$!|€£*'’`]+/gu) ?? [];
}

// Both ends are found from the token's start: a pattern that ends in "+$" would try every place in a long run.
function trimEdges(token: string): string {
  const inner = /^[!|'’`]*(.*[^!|'’`])?/.exec(token)?.[1] ?? '';
  return inner.startsWith('*') ? (/^\**(.*[^*])?/.exec(inner)?.[1] ?? '') : inner;
}

function fold(token: string): string {
  const mixesScripts = /[a-z]/.test(token.normalize('NFD')) && /[\u0250-\u02af\u0370-\u052f]/.test(token);
  const latin = mixesScripts ? readBy(homoglyphMap, token) : token;
  return readBy(extraLetterFolds, latin.normalize('NFD').replace(/\p{M}/gu, ''));
}

/** The ways in which a token can be read, in the letters a to z and the asterisk. The first is its primary form. */
export function tokenForms(token: string): string[] {
  const folded = fold(trimEdges(token));
  if (!/[a-z]/.test(folded)) return [];
  const forms = [readBy(leetMap, folded), folded]
    .map((reading) => reading.replace(/[^a-z*]/g, ''))
    .flatMap((reading) => [reading.replaceAll('*', ''), reading]);
  return [...new Set(forms)];
}
