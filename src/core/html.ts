import type { Language } from '../ui/translation';

/** Data as HTML text, for between tags and for attributes in double quotes; an apostrophe stays. */
export function escapeHtml(value: unknown): string {
  return String(value ?? '')
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;');
}

/** The language in which the page itself was written, whatever the interface speaks. */
export function pageLanguage(): Language {
  const { lang } = document.documentElement;
  return !lang || lang.startsWith('pl') ? 'pl' : 'en';
}
