/*
 * Holds the company profile of each organization, with its past versions and the last publication.
 * Changes go through keepProfile, which makes a new object each time, so that versions and
 * publication can share profile objects without copying them.
 */
import type { CompanyProfile, CompanyText, ProfileVersion } from '../../../src/panel/organization/company/api';
import { organizationState } from '../../world';

export type StoredProfile = Required<CompanyProfile> & Record<CompanyText, string>;

interface Company {
  profile: StoredProfile;
  /** The newest first. */
  versions: ProfileVersion[];
  /** The profile from which the public documents were made. */
  publication?: { profile: StoredProfile; created_at: string };
}

/**
 * Its keys are also the list of text fields that a save accepts, so a new text field must be added
 * here.
 */
export const emptyTexts: Record<CompanyText, string> = {
  legal_name: '',
  trade_name: '',
  tax_no: '',
  regon: '',
  krs: '',
  street: '',
  postal_code: '',
  city: '',
  country: 'PL',
  bank_account: '',
  billing_email: '',
  website: '',
  contact_email: '',
  privacy_email: '',
  phone: '',
  hosting_provider: '',
  hosting_region: '',
};

/**
 * Version 0 means nothing has been saved yet; the first save makes version 1.
 */
export const companyOf = organizationState<Company>(() => ({
  profile: {
    ...emptyTexts,
    contact_retention_months: 12,
    account_retention_days: 30,
    contact_apps: [],
    contact_topics: [],
    version: 0,
  },
  versions: [],
}));

/** Makes the next version of the profile. */
export function keepProfile(company: Company, values: Partial<StoredProfile>, created_at: string): void {
  // The version comes last so that one inside values cannot override the count.
  const profile = { ...company.profile, ...values, version: company.profile.version + 1 };
  company.profile = profile;
  company.versions.unshift({ version: profile.version, created_at, data: profile });
}

/**
 * Leaves out empty parts: a full profile gives "ul. Latawcowa 12, 90-001 Łódź", an empty one gives
 * an empty string without a stray comma.
 */
export const addressOf = ({ street, postal_code, city }: StoredProfile) =>
  [street, `${postal_code} ${city}`.trim()].filter(Boolean).join(', ');
