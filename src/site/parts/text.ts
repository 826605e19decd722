/** Ties one-letter words to the next word and a dash to the one before, as Polish typesetting asks. */
export function tie(text: string): string {
  return text.replace(/(\S*) (?=(—?))/g, (found, word, dash) =>
    dash || /(^|[„(])[aiouwz]$/i.test(word) ? `${word}\u00a0` : found,
  );
}

/** The number of a place in a short list: 0 gives "01". */
export function ordinal(place: number): string {
  return `0${place + 1}`;
}
