/*
 * Builds the company line as one HTML string: the facts, a line break, then the legal links in the
 * chosen language. CompanyLine inserts the result as it is, so every value of the company has to
 * pass through escapeHtml here, directly or by way of link.
 */
import { escapeHtml } from '../../core/html';
import { mailHref } from '../../core/links';
import { apiBaseUrl } from '../../core/platform';
import type { Language } from '../../ui/translation';
import type { PublicCompany } from '../api';

/** Pages that the server draws itself. */
const legalLinks: Record<Language, [text: string, path: string][]> = {
  pl: [
    ['Regulamin dla firm', '/regulamin-dla-firm'],
    ['Umowa powierzenia', '/umowa-powierzenia'],
    ['Odstąpienie od umowy', '/odstapienie'],
    ['Zgłoś treść', '/zglos'],
  ],
  en: [
    ['Business terms', '/en/business-terms'],
    ['Data processing agreement', '/en/dpa'],
    ['Withdraw from a contract', '/en/withdrawal'],
    ['Report content', '/en/report'],
  ],
};

/**
 * Escapes both arguments itself, so callers pass raw text. Text escaped beforehand would come out
 * twice escaped, with "&amp;amp;" for "&".
 */
const link = (address: string, text: string) => `<a href="${escapeHtml(address)}">${escapeHtml(text)}</a>`;

export function companyLineHtml(company: PublicCompany, language: Language): string {
  const { legal_name, address, tax_no, email, phone, hours } = company;
  // A missing email or phone spreads an empty array and so leaves no stray separator: without a
  // phone there are five facts and four dots between them.
  const facts = [
    escapeHtml(legal_name),
    escapeHtml(address),
    `NIP ${escapeHtml(tax_no)}`,
    ...(email ? [link(mailHref(email), email)] : []),
    ...(phone ? [escapeHtml(phone)] : []),
    escapeHtml(hours?.[language]),
  ];
  const links = legalLinks[language].map(([text, path]) => link(apiBaseUrl + path, text));
  return `${facts.join(' · ')}<br>${links.join(' · ')}`;
}
