import { apiRequest } from '../../../core/api';
import { getLanguage, type Language } from '../../../ui/translation';

export interface ConsentDecision {
  key: string;
  granted: boolean;
  /** With the consent for AI, which only an adult may give. */
  age_adult?: true;
  /** The language in which the wording was read. */
  locale: Language;
}

function decide(decision: Omit<ConsentDecision, 'locale'>): Promise<unknown> {
  return apiRequest('/legal/consents', { ...decision, locale: getLanguage() } satisfies ConsentDecision);
}

export function grantAiConsent(): Promise<unknown> {
  return decide({ key: 'ai_processing', granted: true, age_adult: true });
}

export function withdrawConsent(key: string): Promise<unknown> {
  return decide({ key, granted: false });
}
