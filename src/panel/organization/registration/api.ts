import { apiRequest, withQuery } from '../../../core/api';
import type { Language } from '../../../ui/translation';
import type { SignupFlags } from '../legal/consents';

/** What is typed about the organization and its owner. A field that nobody has touched is absent. */
export type RegistrationTexts = Partial<
  Record<
    | 'organization'
    | 'tax_no'
    | 'regon'
    | 'street'
    | 'postal_code'
    | 'city'
    | 'branch'
    | 'phone'
    | 'name'
    | 'email'
    | 'password',
    string
  >
>;

export interface OrganizationRegistrationRequest extends RegistrationTexts, SignupFlags {
  industry: string;
  participants: number;
  marketing_phone: boolean;
  locale: Language;
}

/** An entry of the public register of VAT taxpayers. */
export type Taxpayer = Partial<Record<'name' | 'regon' | 'street' | 'postal_code' | 'city', string | null>>;

export interface RegistrationOptions {
  industries?: string[] | null;
}

export function loadRegistrationOptions(): Promise<RegistrationOptions> {
  return apiRequest('/public/register/options');
}

export function lookupTaxNumber(nip: string): Promise<Taxpayer> {
  return apiRequest(withQuery('/public/nip-lookup', { nip }));
}

export function submitOrganizationRegistration(
  request: OrganizationRegistrationRequest,
): Promise<{ message?: string }> {
  return apiRequest('/public/register', request);
}
