import { tokenForms, tokensOf } from './forms';
import { maskedWords, pairStopWords, reviewWordLexicon, rootPrefixes } from './lexicon';

// A stretched letter still matches, so words are compared by their runs of equal letters: "ass" is one "a" or more,
// then two "s" or more. Letter by letter, as in /a+s+s+/, a long run would be tried in every division.

const runsOf = (form: string) => form.match(/(.)\1*/g) ?? [];
const skeletonOf = (form: string) => form.replace(/(.)\1+/g, '$1');

const stems = reviewWordLexicon
  .filter(({ kind }) => kind === 'stem')
  .map(({ root }) => {
    const [first, ...rest] = runsOf(root);
    const tail = rest.map((run) => `${run}+`).join('');
    return { size: root.length, pattern: first + tail, start: new RegExp(`^${first}+${tail}`) };
  });
const anyStem = new RegExp(stems.map(({ pattern }) => pattern).join('|'));

/** The lengths of the runs of every whole word, by its letters without repeats. */
const wordRuns = new Map<string, number[][]>();
for (const entry of reviewWordLexicon) {
  if (entry.kind !== 'word') continue;
  for (const prefix of ['', ...entry.prefixes]) {
    for (const suffix of entry.suffixes) {
      const word = prefix + entry.root + suffix;
      const skeleton = skeletonOf(word);
      wordRuns.set(skeleton, [...(wordRuns.get(skeleton) ?? []), runsOf(word).map((run) => run.length)]);
    }
  }
}
const longestRun = Math.max(...[...wordRuns.values()].flat(2));
const wordBeginnings = new Set([...wordRuns.keys()].flatMap((word) => [...word].map((_, at) => word.slice(0, at + 1))));

function isWord(form: string): boolean {
  const candidates = wordRuns.get(skeletonOf(form));
  if (!candidates) return false;
  const runs = runsOf(form);
  return candidates.some((least) => runs.every((run, place) => run.length >= (least[place] as number)));
}

const matchesLexicon = (form: string) => anyStem.test(form) || isWord(form);

function matchesMaskedWord(form: string): boolean {
  const fits = (word: string) => [...form].every((sign, place) => sign === '*' || sign === word[place]);
  return /[a-z]/.test(form) && maskedWords.some((word) => word.length === form.length && fits(word));
}

/** A word that was written as two. */
function splitWordProfanity(first: string, second: string): boolean {
  const joined = first + second;
  if (!first || !second || first.length > 4 || second.length > 6) return false;
  if (pairStopWords.has(first) || joined.includes('*') || matchesLexicon(first) || matchesLexicon(second)) return false;
  if (isWord(joined)) return true;
  if (!anyStem.test(joined)) return false;
  const prefixes = rootPrefixes.filter((prefix) => prefix.length < first.length && joined.startsWith(prefix));
  return prefixes.some((prefix) =>
    stems.some(({ size, start }) => {
      const match = prefix && size < 4 ? null : start.exec(joined.slice(prefix.length));
      if (!match) return false;
      const end = prefix.length + match[0].length;
      return end > first.length && joined.length - end <= 6;
    }),
  );
}

/** A word that was spelled out in forms of one or two letters. */
function spacedLettersProfanity(forms: readonly string[]): boolean {
  const singles = forms.filter((form) => form.length === 1).length;
  if (forms.length < 3 || singles * 3 < forms.length * 2) return false;
  if (anyStem.test(forms.join(''))) return true;

  // One letter repeated more often than any word needs it spells nothing new.
  const isSurplus = (place: number) =>
    place >= longestRun && skeletonOf(forms.slice(place - longestRun, place + 1).join('')).length === 1;
  const kept = forms.filter((_, place) => !isSurplus(place));
  return kept.some((first, start) => {
    let stretch = first;
    for (let next = start + 1; next < kept.length && wordBeginnings.has(skeletonOf(stretch)); next++) {
      stretch += kept[next];
      if (isWord(stretch)) return true;
    }
    return false;
  });
}

function shortRuns(primaries: readonly string[]): string[][] {
  const runs: string[][] = [[]];
  for (const form of primaries) {
    if (/^[a-z]{1,2}$/.test(form)) runs.at(-1)?.push(form);
    else runs.push([]);
  }
  return runs;
}

export function containsProfanity(text: string): boolean {
  const tokens = tokensOf(text).map(tokenForms);
  if (tokens.flat().some((form) => (form.includes('*') ? matchesMaskedWord(form) : matchesLexicon(form)))) return true;
  const primaries = tokens.map(([primary = '']) => primary);
  return (
    primaries.some((form, place) => splitWordProfanity(form, primaries[place + 1] ?? '')) ||
    shortRuns(primaries).some(spacedLettersProfanity)
  );
}
