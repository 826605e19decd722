import { getLanguage } from '../translation';

interface LocalizedText {
  pl?: string | null;
  en?: string | null;
}

/** The side of a Polish and English pair that suits the reader, or the other one when it is empty. */
export function pickLocalized(pair: unknown): string {
  if (typeof pair !== 'object' || pair === null) return '';
  const { pl, en } = pair as LocalizedText;
  return String((getLanguage() === 'en' ? en || pl : pl || en) || '');
}
