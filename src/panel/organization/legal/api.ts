import { apiRequest, withQuery } from '../../../core/api';
import { getLanguage, type Language } from '../../../ui/translation';

/** One box to tick, with its wording. */
export interface ConsentText {
  key: string;
  html: string;
}

/** The boxes of the two forms through which a person comes in. */
export type SignupConsents = Partial<Record<'organization' | 'invite', ConsentText[] | null>>;

export interface LegalStatus {
  /** What the person has to accept now; `document` is the server's path of its page. */
  required?: (ConsentText & { document?: string | null })[] | null;
  /** The service cannot be used before that. */
  blocking?: boolean;
  enforce_from?: string | null;
}

export interface Acceptance {
  keys: string[];
  locale: Language;
}

export interface Consent {
  key: string;
  given: boolean;
  at?: string | null;
}

export interface ConsentEntry {
  id: string;
  consent_key: string;
  action: string;
  occurred_at: string;
  document_version?: string | null;
}

export interface LegalConsent {
  documents?: { id: string; title: string; url: string }[] | null;
  consents?: Consent[] | null;
  /** The newest first. */
  history?: ConsentEntry[] | null;
}

/** What a person reads before consenting to AI; the texts are HTML. */
export interface AiConsentTerms {
  texts?: { notice?: string | null; consent?: string | null } | null;
  adult_declared?: boolean;
}

export interface ConsentDecision {
  key: string;
  granted: boolean;
  /** With the consent for AI, which only an adult may give. */
  age_adult?: true;
  /** The language in which the wording was read. */
  locale: Language;
}

export function loadSignupConsents(locale: Language): Promise<SignupConsents> {
  return apiRequest(withQuery('/public/legal/signup', { locale }));
}

export function loadLegalStatus(locale: Language): Promise<LegalStatus> {
  return apiRequest(withQuery('/legal/status', { locale }));
}

export function acceptDocuments(keys: string[]): Promise<LegalStatus> {
  return apiRequest('/legal/accept', { keys, locale: getLanguage() } satisfies Acceptance);
}

export function loadConsents(locale: Language): Promise<LegalConsent> {
  return apiRequest(withQuery('/legal/consents', { locale }));
}

export function loadAiConsentTerms(): Promise<AiConsentTerms> {
  return apiRequest(withQuery('/ai/assistant', { locale: getLanguage() }));
}

function decide(decision: Omit<ConsentDecision, 'locale'>): Promise<unknown> {
  return apiRequest('/legal/consents', { ...decision, locale: getLanguage() } satisfies ConsentDecision);
}

export function grantAiConsent(): Promise<unknown> {
  return decide({ key: 'ai_processing', granted: true, age_adult: true });
}

export function grantConsent(key: string): Promise<unknown> {
  return decide({ key, granted: true });
}

export function withdrawConsent(key: string): Promise<unknown> {
  return decide({ key, granted: false });
}
