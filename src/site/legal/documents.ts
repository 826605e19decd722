import { safeHref } from '../../core/links';
import { getIntlLocale, type Language } from '../../ui/translation';
import type { DocumentKey, InLanguages, LegalDocument, LegalPackage } from './api';
import { defaultLegalDocuments } from './default-documents';

export const builtInPackage = {
  draft: true,
  revision: 'preparation-2026-10-v1',
  documents: defaultLegalDocuments({}),
} satisfies LegalPackage;

export function legalLanguage(): Language {
  return getIntlLocale().startsWith('pl') ? 'pl' : 'en';
}

/** The entry of a language, else that of the other one. */
function inLanguage(entries: InLanguages | null | undefined, wanted: Language) {
  const lang = ([wanted, 'pl', 'en'] as const).find((one) => entries?.[one]);
  return lang && { lang, value: entries?.[lang] ?? '' };
}

export function isPublished(doc: LegalDocument): boolean {
  return !!inLanguage(doc.html, 'pl');
}

/** A document with the package that it belongs to: the built-in one when the server has nothing to show for it. */
export function documentOf(
  answer: LegalPackage | undefined,
  key: keyof typeof builtInPackage.documents,
): { doc: LegalDocument; data: LegalPackage } {
  const doc = answer?.documents?.[key];
  if (answer && doc && (doc.sections?.length || isPublished(doc))) return { doc, data: answer };
  return { doc: builtInPackage.documents[key], data: builtInPackage };
}

export const titleOf = (doc: LegalDocument, lang: Language) => (lang === 'en' && doc.title_en) || doc.title;

/** The published text without the title that it may begin with, and the language that it is in. */
export function bodyOf(doc: LegalDocument, wanted: Language): { html: string; lang: Language } {
  const { value, lang } = inLanguage(doc.html, wanted) ?? { value: '', lang: wanted };
  return { html: value.replace(/^<h1>.*?<\/h1>/s, ''), lang };
}

const siblingKeys: DocumentKey[] = ['terms', 'business', 'privacy', 'cookies'];

export function siblingLinks(doc: LegalDocument, data: LegalPackage, lang: Language) {
  return siblingKeys.flatMap((key) => {
    const sibling = data.documents?.[key];
    const href = safeHref(inLanguage(sibling?.links, lang)?.value);
    return sibling && sibling !== doc && href ? [{ href, title: titleOf(sibling, lang) }] : [];
  });
}
