/*
 * Pins down the draft wording for incomplete company data and the helpers that choose what a
 * reader sees: the fallback to the built-in package, the language and opening heading of a body,
 * and the links to sibling documents. The small doc helper fills in the required fields, so a case
 * states only what matters to it.
 */
import { expect, test } from 'vitest';
import type { LegalDocument } from './api';
import { defaultLegalDocuments } from './default-documents';
import { bodyOf, builtInPackage, documentOf, siblingLinks } from './documents';

const doc = (title: string, more: Partial<LegalDocument> = {}): LegalDocument => ({ title, version: '1', ...more });

// The second case has a postal code and a country but neither street nor city, so no seat appears.
// The last has a full Polish address, where the country is left out.
test.each([
  [{}, 'operator Orvano wskazany przed zawarciem umowy. Kontakt: formularz kontaktowy na stronie.'],
  [{ legal_name: 'A', postal_code: '90-001', country: 'DE', krs: '7' }, 'A, KRS 7. Kontakt: formularz'],
  [{ legal_name: 'A', city: 'Graz', country: 'AT', contact_email: 'a@b' }, 'A z siedzibą: Graz, AT. Kontakt: a@b.'],
  [
    { legal_name: 'A', street: 'Polna 1', postal_code: '90-001', city: 'Łódź', country: 'PL', tax_no: '5' },
    'A z siedzibą: Polna 1, 90-001 Łódź, NIP 5. Kontakt',
  ],
])('the terms name the provider %j', (company, words) => {
  expect(defaultLegalDocuments(company).terms.sections[0]?.[1]).toContain(`Usługodawcą platformy jest ${words}`);
});

// A missing value in a template string would appear as the word undefined, null or false, so
// searching the whole serialised result covers all the sections at once.
test('the drafts have no gaps where the company is unknown', () => {
  expect(JSON.stringify(defaultLegalDocuments({}))).not.toMatch(/undefined|null|false/);
});

// The second case has the document, but with empty markup and no sections, which counts as nothing
// to show.
test.each([[{}], [{ documents: { terms: doc('Pusty', { html: { pl: '' }, sections: [] }) } }]])(
  'an answer with nothing to show gives way to the built-in draft: %j',
  (answer) => {
    // The check is for the same object, so neither the revision r7 nor the draft flag of the
    // answer may be carried over.
    expect(documentOf({ draft: false, revision: 'r7', ...answer }, 'terms').data).toBe(builtInPackage);
  },
);

// The first case loses its opening h1, although a line break splits it, and keeps the later one.
// The second comes back unchanged. In the third the English body is null, so the Polish one is
// returned with its own language.
test.each([
  [{ pl: 'Polski', en: '<h1>A\nB</h1><p>C</p><h1>D</h1>' }, '<p>C</p><h1>D</h1>', 'en'],
  [{ en: ' <h1>A</h1>' }, ' <h1>A</h1>', 'en'],
  [{ pl: 'Polski', en: null }, 'Polski', 'pl'],
])('the English body of %j', (published, html, lang) => {
  expect(bodyOf(doc('A', { html: published }), 'en')).toEqual({ html, lang });
});

// Terms is the current document and privacy has a javascript: address, so both are missing from
// the result. Accessibility is missing although its address is an ordinary one.
test('siblings are the other documents with a safe address, never the accessibility statement', () => {
  const documents = {
    accessibility: doc('Dostępność', { links: { en: '/a' } }),
    cookies: doc('Cookies', { links: { pl: '/c' } }),
    privacy: doc('Prywatność', { links: { en: 'javascript:alert(1)' } }),
    business: doc('Dla firm', { title_en: 'Business', links: { pl: '/b', en: '/en/b' } }),
    terms: doc('Regulamin', { links: { en: '/t' } }),
  };
  // Business comes before cookies although the object lists them the other way round. Cookies has
  // no English title or address, so its Polish ones stand in.
  expect(siblingLinks(documents.terms, { documents }, 'en')).toEqual([
    { href: '/en/b', title: 'Business' },
    { href: '/c', title: 'Cookies' },
  ]);
});
