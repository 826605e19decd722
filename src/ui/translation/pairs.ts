import { getLanguage, useLanguage } from './language';

/**
 * For the few legal, safety and operator texts that are written in both languages where they stand, and so do not
 * pass through the catalogue: `const pick = useLanguagePair(); pick('Zmiany zapisane.', 'Changes saved.')`.
 */
export function useLanguagePair(): (polish: string, english: string) => string {
  useLanguage();
  return pickHalf;
}

function pickHalf(polish: string, english: string): string {
  return getLanguage() === 'pl' ? polish : english;
}
