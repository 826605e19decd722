/*
 * Serves the company profile of an organization to its leaders: reading it, saving it, listing its
 * versions and publishing the legal documents. A save goes through checked, which cleans and
 * validates the sent fields, then through keepProfile, which adds a new version. The result also
 * updates the payee data that the invoices area holds. Publishing keeps hold of the profile as it
 * stands, so later saves move the profile on while the publication stays at its own version.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { leaderRoles } from '../../../src/core/session/roles';
import type {
  CompanyAnswer,
  CompanyProfile,
  CompanyText,
  LegalPublication,
  ProfileVersion,
} from '../../../src/panel/organization/company/api';
import { iso } from '../../clock';
import { allow, body, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { numberField, textField } from '../../records';
import { operator } from '../../seed/accounts';
import { audit } from '../audit/state';
import { payeeOf } from '../invoices/state';
import { documentsOf } from './documents';
import { addressOf, companyOf, emptyTexts, keepProfile, type StoredProfile } from './state';

const neededToPublish = ['legal_name', 'street', 'postal_code', 'city', 'contact_email', 'privacy_email'] as const;
/**
 * Gives the names of the needed fields that are still empty. The panel receives this list, and
 * publishing goes ahead only when it is empty.
 */
const missingIn = (profile: StoredProfile) => neededToPublish.filter((field) => !profile[field]);

type Form = [pattern: RegExp, objection: string];
const email: Form = [/^\S+@\S+\.\S+$/, 'Podaj prawidłowy adres e-mail.'];
/**
 * These check the shape alone, not check digits. For example 999-000-01-27 passes as a tax_no,
 * since each of its ten digits may be followed by one space or hyphen.
 */
const forms: Partial<Record<CompanyText, Form>> = {
  tax_no: [/^(\d[ -]?){10}$/, 'NIP ma 10 cyfr.'],
  country: [/^[A-Z]{2}$/, 'Kod kraju to dwie wielkie litery.'],
  bank_account: [/^(PL ?)?(\d ?){26}$/, 'Numer rachunku ma 26 cyfr.'],
  website: [/^https:\/\/\S+$/, 'Podaj adres zaczynający się od https://.'],
  billing_email: email,
  contact_email: email,
  privacy_email: email,
};

const lines = (value: unknown) =>
  Array.isArray(value) ? value.map((line) => String(line).trim()).filter(Boolean) : [];

/**
 * Builds the result from known field names, so other keys in the request are dropped. The version
 * is left out too, because keepProfile does the counting.
 */
function checked(sent: Sent<CompanyProfile>): Partial<StoredProfile> {
  const texts = (Object.keys(emptyTexts) as CompanyText[]).map((field) => {
    const value = textField(sent[field], field, 0, 250);
    const form = forms[field];
    // An empty value skips the pattern, so an optional field can be cleared again.
    if (value && form && !form[0].test(value)) refuseValue(field, form[1]);
    return [field, value];
  });
  return {
    ...Object.fromEntries(texts),
    contact_retention_months: numberField(sent.contact_retention_months, 'contact_retention_months', 1, 60),
    account_retention_days: numberField(sent.account_retention_days, 'account_retention_days', 1, 365),
    contact_apps: lines(sent.contact_apps),
    contact_topics: lines(sent.contact_topics),
  };
}

export function companyPaths(api: Hono<Env>) {
  api.get('/business/profile', (call) => {
    const { role, synthetic } = allow(call, ...leaderRoles);
    const world = call.get('world');
    const { profile, publication } = companyOf(world);
    return call.json({
      profile,
      missing: missingIn(profile),
      published: publication ? { source_version: publication.profile.version } : null,
      documents: documentsOf(profile),
      synthetic,
      platform: world.organization.id === operator.id,
      distribution_manager: role === 'platform',
    } satisfies CompanyAnswer);
  });

  api.put('/business/profile', async (call) => {
    const user = allow(call, ...leaderRoles);
    const sent = await body<Sent<CompanyProfile>>(call);
    const world = call.get('world');
    const company = companyOf(world);
    // The version check and the validation both come before keepProfile changes anything, so a
    // refused save leaves no half-made version.
    checkVersion(company.profile, sent.version);
    keepProfile(company, checked(sent), iso(Date.now()));
    // Read only now, because keepProfile puts a new object in company.profile. One taken earlier
    // would still hold the old address and account.
    const { profile } = company;
    // Families pay to this account.
    Object.assign(payeeOf(world), { address: addressOf(profile), bank_account: profile.bank_account });
    audit(world, user, 'business.profile_updated', '', { version: profile.version });
    return call.json(profile);
  });

  api.get('/business/profile/history', (call) => {
    allow(call, ...leaderRoles);
    return call.json({ items: companyOf(call.get('world')).versions } satisfies Items<ProfileVersion>);
  });

  api.post('/business/legal/publish', async (call) => {
    const user = allow(call, ...leaderRoles);
    const sent = await body<Sent<LegalPublication>>(call);
    const company = companyOf(call.get('world'));
    const { profile } = company;
    // Both must be literally true; a truthy value such as "yes" or 1 is refused.
    if (sent.confirm !== true || sent.legal_reviewed !== true)
      refuseValue('legal_reviewed', 'Potwierdź przegląd prawny dokumentów.');
    checkVersion(profile, sent.version);
    if (missingIn(profile).length > 0) refuse(422, 'PROFILE_INCOMPLETE', 'Przed publikacją uzupełnij profil firmy.');
    // Holding the object itself is enough to freeze it, as keepProfile replaces the profile and
    // does not alter it.
    company.publication = { profile, created_at: iso(Date.now()) };
    audit(call.get('world'), user, 'business.legal_published', '', { version: profile.version });
    return call.json({ source_version: profile.version });
  });
}
