/*
 * Builds the terms, the privacy policy and the cookie notice of a company from its stored profile.
 * The texts are made anew on each call, and details not yet filled in show up as a visible note to
 * complete them.
 */
import type { LegalDocument } from '../../../src/panel/organization/company/api';
import { addressOf, type StoredProfile } from './state';

/**
 * Replaces an empty value, so that a sentence does not end up with an unnoticed gap.
 */
const given = (value: string) => value || '[do uzupełnienia]';

/** Short examples, made from the profile. They are no legal advice. */
export function documentsOf(profile: StoredProfile): Record<string, LegalDocument> {
  // The tax number is optional: when it is empty, the whole part with NIP is left out and no note
  // takes its place.
  const company = `${given(profile.legal_name)}, ${given(addressOf(profile))}${profile.tax_no && `, NIP ${profile.tax_no}`}`;
  // Used for complaints and cookie questions, while requests about personal data go to
  // privacy_email.
  const contact = given(profile.contact_email);
  // Each section is a pair of heading and text, in the order shown. The retention periods are
  // inserted as they are, without the note for missing values.
  return {
    terms: {
      title: 'Regulamin',
      sections: [
        ['Organizator', `Zajęcia organizuje ${company}.`],
        ['Zapisy', 'Zapis staje się wiążący, gdy organizator potwierdzi miejsce w grupie.'],
        [
          'Opłaty',
          `Opłaty wnosi się w terminie podanym przy należności, online lub na rachunek ${given(profile.bank_account)}.`,
        ],
        [
          'Nieobecności',
          'Nieobecność zgłoszoną przed zajęciami można odrobić, jeśli w innej grupie jest wolne miejsce.',
        ],
        ['Reklamacje', `Reklamacje przyjmujemy pod adresem ${contact} i odpowiadamy na nie w ciągu 14 dni.`],
      ],
    },
    privacy: {
      title: 'Polityka prywatności',
      sections: [
        ['Administrator danych', `Administratorem danych uczestników i ich opiekunów jest ${company}.`],
        ['Cele', 'Dane służą do prowadzenia zajęć, rozliczeń i kontaktu z rodziną.'],
        [
          'Miejsce przechowywania',
          `Dostawca hostingu: ${given(profile.hosting_provider)}. Region: ${given(profile.hosting_region)}.`,
        ],
        [
          'Okresy przechowywania',
          `Zapytania (miesiące): ${profile.contact_retention_months}. Zamknięcie konta (dni): ${profile.account_retention_days}.`,
        ],
        [
          'Twoje prawa',
          `O dostęp do danych, ich poprawienie lub usunięcie poprosisz pod adresem ${given(profile.privacy_email)}.`,
        ],
      ],
    },
    cookies: {
      title: 'Pliki cookie',
      sections: [
        ['Niezbędne pliki', 'Używamy tylko plików, bez których nie działa logowanie.'],
        ['Ustawienia urządzenia', 'Język, rozmiar tekstu i kontrast zapisują się w Twojej przeglądarce.'],
        ['Pytania', `Napisz do nas: ${contact}.`],
      ],
    },
  };
}
