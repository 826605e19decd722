import { useEffect, useState } from 'preact/hooks';

export type Language = 'pl' | 'en';

const storageKey = 'orva_language';
const listeners = new Set<() => void>();
let current: Language = 'pl';
/** Grows whenever the texts may read differently. */
let edition = 0;

/** Takes up the choice kept on this device. Start-up calls it once, before the first drawing. */
export function restoreLanguage(): void {
  try {
    current = localStorage.getItem(storageKey) === 'en' ? 'en' : 'pl';
  } catch {
    current = 'pl';
  }
  markPage();
}

export function getLanguage(): Language {
  return current;
}

export function setLanguage(language: Language): void {
  current = language;
  try {
    localStorage.setItem(storageKey, language);
  } catch {
    // A browser without storage keeps the choice for this visit.
  }
  markPage();
  announceLanguage();
}

/** Draws every text again: after a change of language and when the English texts have arrived. */
export function announceLanguage(): void {
  edition++;
  for (const listener of [...listeners]) listener();
}

function markPage() {
  if (typeof document !== 'undefined') document.documentElement.lang = current;
}

export function useLanguage(): Language {
  const [, redraw] = useState(edition);
  useEffect(() => {
    const listener = () => redraw(edition);
    listeners.add(listener);
    // The English texts can arrive between the first drawing and this effect.
    listener();
    return () => {
      listeners.delete(listener);
    };
  }, []);
  return current;
}

/** For what is kept between drawings: another value whenever texts that were looked up earlier may read differently. */
export function textEdition(): number {
  return edition;
}

export function getIntlLocale(): string {
  return current === 'en' ? 'en-GB' : 'pl-PL';
}
