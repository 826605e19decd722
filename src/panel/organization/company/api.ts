/*
 * Describes the company profile with its legal documents and makes the requests that read, save
 * and publish them. The version ties the steps together: a save carries the one its edits started
 * from, and a publication names a version instead of sending content.
 */
import { apiChange, apiRequest } from '../../../core/api';
import type { Items } from '../../../core/records';

/**
 * These names are fields of the request as well as keys of the form's controls, so renaming one
 * changes what is sent.
 */
export type CompanyText =
  | 'legal_name'
  | 'trade_name'
  | 'tax_no'
  | 'regon'
  | 'krs'
  | 'street'
  | 'postal_code'
  | 'city'
  | 'country'
  | 'bank_account'
  | 'billing_email'
  | 'website'
  | 'contact_email'
  | 'privacy_email'
  | 'phone'
  | 'hosting_provider'
  | 'hosting_region';

export interface CompanyProfile extends Partial<Record<CompanyText, string | null>> {
  /** Both periods declare a policy; they start no deletion. */
  contact_retention_months?: number | null;
  account_retention_days?: number | null;
  /** The choices of the public contact form, in the operator's own profile. */
  contact_apps?: string[] | null;
  contact_topics?: string[] | null;
  /**
   * The one required field, since both a save and a publication refer to it.
   */
  version: number;
}

export interface LegalDocument {
  title: string;
  sections: [heading: string, text: string][];
}

export interface CompanyAnswer {
  profile: CompanyProfile;
  /** What is still needed before a publication. */
  missing: string[];
  /**
   * The profile version behind the published documents. It can differ from profile.version, as a
   * save does not publish.
   */
  published?: { source_version: number } | null;
  documents: Record<string, LegalDocument>;
  synthetic?: boolean;
  /** It is the profile of the platform's operator. */
  platform?: boolean;
  distribution_manager?: boolean;
}

export interface ProfileVersion {
  version: number;
  created_at: string;
  /**
   * Any field may be absent here, so readers need a fallback for each value they rely on.
   */
  data: Partial<CompanyProfile>;
}

export interface LegalPublication {
  version: number;
  confirm: true;
  legal_reviewed: true;
}

export function loadCompany(): Promise<CompanyAnswer> {
  return apiRequest('/business/profile');
}

export function saveProfile(profile: CompanyProfile): Promise<Partial<CompanyProfile>> {
  // The loader cuts the profile out of the answer, so apiChange gets the stored state in the same
  // shape as the profile being sent.
  return apiChange('/business/profile', profile, async () => (await loadCompany()).profile, { method: 'PUT' });
}

/**
 * Both flags are fixed to true, so the user's confirmation must be obtained before the call;
 * LegalDocuments does so with its checkbox.
 */
export function publishDocuments({ version }: CompanyProfile): Promise<unknown> {
  return apiRequest('/business/legal/publish', {
    version,
    confirm: true,
    legal_reviewed: true,
  } satisfies LegalPublication);
}

export function loadProfileHistory(): Promise<Items<ProfileVersion>> {
  return apiRequest('/business/profile/history');
}
