/*
 * Builds the legal documents that the public site shows. Until the operator has publishedAt, the
 * default drafts go out as they are, without links or html. After that two further documents join
 * them, and each one passes through published, which adds the English title, the paths and the
 * HTML in both languages. Everything derives from the profile that operatorProfile gives, so
 * profile edits saved after publication do not show here.
 */
import type { DocumentKey, LegalDocument, LegalPackage } from '../../../src/site/legal/api';
import { defaultLegalDocuments } from '../../../src/site/legal/default-documents';
import type { World } from '../../world';
import { documentsOf } from '../company/documents';
import { operatorProfile } from './operator-profile';

/**
 * The third entry is needed just where the English page has its own path; otherwise published uses
 * the Polish path for both languages.
 */
const pages: Record<DocumentKey, [englishTitle: string, path: string, englishPath?: string]> = {
  terms: ['Orvano terms of service', '/regulamin'],
  business: ['Business terms', '/regulamin-dla-firm', '/en/business-terms'],
  privacy: ['Privacy and cookie policy', '/polityka-prywatnosci'],
  cookies: ['Cookie policy', '/polityka-cookies'],
  accessibility: ['Orvano accessibility', '/dostepnosc'],
};

/**
 * The ampersand goes first: the other way round "<b" would become "&lt;b" and then "&amp;lt;b".
 */
const asHtml = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function published(key: DocumentKey, draft: LegalDocument): LegalDocument {
  const [title_en, path, englishPath = path] = pages[key];
  // A draft without sections, such as business, gives an empty text, and its page is then little
  // more than the heading.
  const text = (draft.sections ?? []).map(([heading, words]) => `<h2>${heading}</h2><p>${asHtml(words)}</p>`).join('');
  return {
    ...draft,
    title_en,
    links: { pl: path, en: englishPath },
    html: {
      pl: `<h1>${draft.title}</h1>${text}`,
      en: `<h1>${title_en}</h1><p>The sample server holds this document in Polish only.</p><div lang="pl">${text}</div>`,
    },
  };
}

/** Drafts with the operator's data, until it publishes its company profile. */
export function legalPackageOf(world: World): LegalPackage {
  const { profile, publishedAt, revision } = operatorProfile(world);
  const drafts = defaultLegalDocuments(profile);
  if (!publishedAt) return { draft: true, revision, documents: drafts };

  const { version } = drafts.terms;
  // Later keys win: cookies takes its sections from documentsOf but its title and version from
  // here, so all the added documents carry the version of the terms.
  const all = {
    ...drafts,
    business: { title: 'Regulamin dla firm', version },
    cookies: { ...documentsOf(profile).cookies, title: 'Polityka cookies', version },
  };
  const documents = Object.entries(all).map(([key, draft]) => [key, published(key as DocumentKey, draft)]);
  return { draft: false, revision, published_at: publishedAt, documents: Object.fromEntries(documents) };
}
