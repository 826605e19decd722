/*
 * Supplies the carousel's and the preference section's texts by language code. The sponsored mark
 * is known in many languages, the controls only in Polish and English, so a German page reads
 * Anzeige above English buttons.
 */
import { entryOf } from '../core/tables';

const sponsoredLabels = {
  pl: 'Reklama',
  en: 'Sponsored',
  de: 'Anzeige',
  fr: 'Publicité',
  es: 'Publicidad',
  it: 'Pubblicità',
  nl: 'Advertentie',
  pt: 'Publicidade',
  cs: 'Reklama',
  sk: 'Reklama',
  uk: 'Реклама',
  ro: 'Publicitate',
  sv: 'Annons',
  da: 'Annonce',
  nb: 'Annonse',
};

/**
 * A language without an entry, the empty string included, gets the English mark.
 */
export const sponsoredLabel = (language: string) => entryOf(sponsoredLabels, language) ?? sponsoredLabels.en;

const polish = {
  prev: 'Poprzednia reklama',
  next: 'Następna reklama',
  pause: 'Wstrzymaj zmianę reklam',
  play: 'Wznów zmianę reklam',
  video: 'Pokaż film reklamowy',
  hide: 'Wyłącz reklamy w organizacji',
  restore: 'Włącz reklamy w organizacji',
  unavailable: 'Materiał jest chwilowo niedostępny.',
  preference: 'Reklamy w organizacji',
  preferenceNote: 'Ustawienie dotyczy całej kadry i wszystkich widoków tej organizacji.',
};

/**
 * The type taken from polish makes a missing or misspelt key a compile error.
 */
const english: typeof polish = {
  prev: 'Previous promotion',
  next: 'Next promotion',
  pause: 'Pause rotation',
  play: 'Resume rotation',
  video: 'Show promotional video',
  hide: 'Hide promotions for the organisation',
  restore: 'Show promotions for the organisation',
  unavailable: 'This media is temporarily unavailable.',
  preference: 'Organisation promotions',
  preferenceNote: 'This setting applies to all staff and every view of this organisation.',
};

/**
 * Only the bare code pl matches; a value like pl-PL would get English, which is why the public
 * slot cuts off the region first.
 */
export const promotionLabels = (language: string) => (language === 'pl' ? polish : english);
