/*
 * Describes the package of legal documents and fetches it in one request. Its fields may be
 * missing and many may be null, so callers need optional access or a fallback.
 */
import { apiRequest } from '../../core/api';

export type InLanguages = { pl?: string | null; en?: string | null };

export type LegalSection = [heading: string, text: string];

export interface LegalDocument {
  title: string;
  title_en?: string | null;
  version: string;
  /** Absent in a draft. */
  html?: InLanguages | null;
  /** The addresses of its public pages. */
  links?: InLanguages | null;
  sections?: LegalSection[] | null;
}

/**
 * A package may hold only some of these keys, and a key may be there with null.
 */
export type DocumentKey = 'terms' | 'business' | 'privacy' | 'cookies' | 'accessibility';

export interface LegalPackage {
  draft?: boolean;
  revision?: string | null;
  published_at?: string | null;
  documents?: Partial<Record<DocumentKey, LegalDocument | null>> | null;
}

export function loadLegalPackage(): Promise<LegalPackage> {
  return apiRequest('/public/legal');
}
