/*
 * Holds the Polish and English wording for consents and for what was done with them, and decides
 * which boxes must be ticked. The label tables also yield the key types, so the list of required
 * keys is checked against them. A sign-up form keeps its ticks by consent key, asks
 * requiredConsentsGiven whether it may be sent, and turns the same ticks into request flags with
 * signupFlags.
 */
import { entryOf } from '../../../core/tables';
import { pickLocalized } from '../../../ui';

type Labels = Readonly<Record<string, { pl: string; en: string }>>;

export const consentKeyLabels = {
  terms: { pl: 'Regulamin', en: 'Terms of service' },
  org_terms_dpa: { pl: 'Regulamin dla firm i umowa powierzenia', en: 'Business terms and data processing agreement' },
  privacy_ack: { pl: 'Polityka prywatności', en: 'Privacy policy' },
  age_adult: { pl: 'Oświadczenie o pełnoletności', en: 'Age declaration' },
  marketing_email: { pl: 'Informacje handlowe e-mailem', en: 'Marketing by e-mail' },
  marketing_phone: { pl: 'Kontakt marketingowy telefonem i SMS', en: 'Marketing by phone and SMS' },
  ai_processing: { pl: 'Zgoda na funkcje AI', en: 'Consent for AI features' },
  ai_send: { pl: 'Wysłanie do AI', en: 'Sent to AI' },
  reaccept_terms: { pl: 'Akceptacja nowego regulaminu', en: 'New terms accepted' },
  reaccept_privacy: { pl: 'Nowa polityka prywatności', en: 'New privacy policy acknowledged' },
} satisfies Labels;

export const consentActionLabels = {
  accepted: { pl: 'zaakceptowano', en: 'accepted' },
  acknowledged: { pl: 'potwierdzono', en: 'acknowledged' },
  declared: { pl: 'zadeklarowano', en: 'declared' },
  granted: { pl: 'udzielono', en: 'granted' },
  confirmed: { pl: 'potwierdzono', en: 'confirmed' },
  withdrawn: { pl: 'wycofano', en: 'withdrawn' },
} satisfies Labels;

export type ConsentKey = keyof typeof consentKeyLabels;
export type ConsentAction = keyof typeof consentActionLabels;

/** Which boxes are ticked, by their keys. */
export type Ticks = Readonly<Record<string, boolean>>;

/**
 * Falls back to the key itself when the lookup gives no wording, so an unlisted consent still
 * shows something.
 */
export function legalLabel(labels: Labels, key: string): string {
  return pickLocalized(entryOf(labels, key)) || key;
}

/**
 * A misspelt key fails to compile, while the wider string type lets includes take whatever key
 * arrives.
 */
const requiredKeys: readonly string[] = ['org_terms_dpa', 'terms', 'privacy_ack', 'age_adult'] satisfies ConsentKey[];

export const isRequiredConsent = (key: string) => requiredKeys.includes(key);

/**
 * Only the listed items count. Terms and marketing_email with just terms ticked give true, without
 * that tick false; an empty list gives true.
 */
export function requiredConsentsGiven(items: readonly { key: string }[], ticks: Ticks): boolean {
  return items.every(({ key }) => !isRequiredConsent(key) || ticks[key]);
}

/** The ticks that both forms of signing up send, under the names that the server takes them by. */
export function signupFlags(ticks: Ticks, terms: ConsentKey) {
  // An untouched box has no entry in ticks, so !! makes it a plain false.
  return {
    terms: !!ticks[terms],
    privacy: !!ticks.privacy_ack,
    age_adult: !!ticks.age_adult,
    marketing: !!ticks.marketing_email,
  };
}

export type SignupFlags = ReturnType<typeof signupFlags>;
