import type { Call } from '../../http';

export type Pair = readonly [pl: string, en: string];
export type Say = (pair: Pair) => string;

/** Picks the side of a pair that the call asks for; Polish stands in for a missing English text. */
export function languageOf(call: Call): Say {
  const english = call.req.query('locale') === 'en';
  return ([pl, en]) => (english && en) || pl;
}
