import type { Text } from './authoring';

/** Equipment of several disciplines. A plan lists items with the same Polish text once, so each has one spelling. */
export const gear = {
  ballBasket: ['kosz na piłki', 'ball basket'],
  balls: ['piłki', 'balls'],
  beanbags: ['woreczki gimnastyczne', 'beanbags'],
  bench: ['ławka gimnastyczna', 'gym bench'],
  bibs: ['narzutki', 'bibs'],
  bibsInTwoColours: ['narzutki w dwóch kolorach', 'bibs in two colours'],
  chairs: ['krzesła', 'chairs'],
  cones: ['pachołki', 'cones'],
  cushions: ['poduszki', 'cushions'],
  hoops: ['obręcze', 'hoops'],
  ladder: ['drabinka koordynacyjna', 'agility ladder'],
  markers: ['płaskie znaczniki', 'flat markers'],
  maskingTape: ['taśma malarska', 'masking tape'],
  mats: ['materace', 'mats'],
  paper: ['kartki', 'sheets of paper'],
  pencils: ['ołówki', 'pencils'],
  quietMusic: ['spokojna muzyka', 'quiet music'],
  resistanceBands: ['gumy oporowe', 'resistance bands'],
  scoreboard: ['tablica wyników', 'scoreboard'],
  softBalls: ['miękkie piłki', 'soft balls'],
  speaker: ['głośnik', 'speaker'],
  stopwatch: ['stoper', 'stopwatch'],
  whistle: ['gwizdek', 'whistle'],
} satisfies Record<string, Text>;

/** "pachołki (4)"; a count in words is a text: "piłki (1 na parę)". */
export function counted([pl, en]: Text, count: number | Text): Text {
  const [countPl, countEn] = typeof count === 'number' ? [count, count] : count;
  return [`${pl} (${countPl})`, `${en} (${countEn})`];
}

export function onePerPerson(item: Text): Text {
  return counted(item, ['1 na osobę', '1 per person']);
}

export function onePerPair(item: Text): Text {
  return counted(item, ['1 na parę', '1 per pair']);
}

export function optional([pl, en]: Text): Text {
  return [`${pl} (opcjonalnie)`, `${en} (optional)`];
}

/** The library's search for drills without equipment finds such an item by its first word. */
export function nothingNeeded(pl: string, en: string): Text {
  return [`brak – ${pl}`, `none – ${en}`];
}
