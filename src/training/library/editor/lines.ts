import type { TextPair } from '../../exercise';

type Pairs = readonly (Partial<TextPair> | null | undefined)[] | null | undefined;

export function splitLines(typed: string): string[] {
  return typed
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);
}

export function pairsToLines(pairs: Pairs): string {
  return (pairs ?? []).map((pair) => pair?.pl ?? '').join('\n');
}

/** The English of a pair, where it still translates this Polish text and is not merely its copy. */
export function keptEnglish(previous: Partial<TextPair> | null | undefined, polish: string): string {
  return (previous?.pl === polish && previous.en !== polish && previous.en) || '';
}

export function linesToPairs(typed: string, previous: Pairs, mostItems: number, longest: number): TextPair[] {
  return splitLines(typed)
    .slice(0, mostItems)
    .map((line, place) => ({ pl: line.slice(0, longest), en: keptEnglish(previous?.[place], line) }));
}
