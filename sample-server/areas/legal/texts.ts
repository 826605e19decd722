/*
 * Holds the consent wording and the list of legal documents in Polish and English, and picks the
 * language from the request's locale parameter. Consent texts are found by key, while documents go
 * out as a full list.
 */
import type { ConsentText } from '../../../src/panel/organization/legal/api';
import type { Call } from '../../http';

type Pair = readonly [polish: string, english: string];

/**
 * The texts are HTML, since some carry links. Checking with satisfies keeps the exact keys, so
 * consentText accepts only keys that have a wording.
 */
const wording = {
  terms: [
    'Akceptuję <a href="/regulamin">Regulamin</a> Orvano.',
    'I accept the Orvano <a href="/regulamin">Terms of service</a>.',
  ],
  org_terms_dpa: [
    'W imieniu organizacji akceptuję <a href="/regulamin">Regulamin</a> wraz z umową powierzenia przetwarzania danych.',
    'On behalf of the organization I accept the <a href="/regulamin">Terms of service</a> with the data processing agreement.',
  ],
  privacy_ack: [
    'Znam <a href="/polityka-prywatnosci">Politykę prywatności</a>.',
    'I have read the <a href="/polityka-prywatnosci">Privacy policy</a>.',
  ],
  age_adult: ['Oświadczam, że mam ukończone 18 lat.', 'I declare that I am 18 or older.'],
  marketing_email: [
    'Chcę dostawać e-maile o nowościach w Orvano.',
    'I would like e-mails about what is new in Orvano.',
  ],
  marketing_phone: [
    'Zgadzam się na kontakt marketingowy telefonem i SMS-em.',
    'I agree to be contacted for marketing by phone and SMS.',
  ],
  reaccept_terms: ['Akceptuję nowy Regulamin Orvano.', 'I accept the new Orvano Terms of service.'],
  reaccept_privacy: ['Znam nową Politykę prywatności.', 'I have read the new Privacy policy.'],
} satisfies Record<string, Pair>;

/**
 * The address also serves as the source of the id, so changing it changes both.
 */
const documents: [url: string, title: Pair][] = [
  ['/regulamin', ['Regulamin', 'Terms of service']],
  ['/polityka-prywatnosci', ['Polityka prywatności', 'Privacy policy']],
  ['/polityka-cookies', ['Polityka cookies', 'Cookie policy']],
];

/**
 * Anything but 'en', including no locale at all, gives Polish.
 */
const inLanguage = (call: Call, [polish, english]: Pair) => (call.req.query('locale') === 'en' ? english : polish);

export function consentText(call: Call, key: keyof typeof wording): ConsentText {
  return { key, html: inLanguage(call, wording[key]) };
}

export function legalDocuments(call: Call) {
  // Dropping the leading slash turns '/regulamin' into the id 'regulamin'.
  return documents.map(([url, title]) => ({ id: url.slice(1), url, title: inLanguage(call, title) }));
}
