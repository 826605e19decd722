import { apiQuestion, apiRequest } from '../../core/api';

export interface ContactOptions {
  applications?: string[] | null;
  topics?: string[] | null;
  /** Names the privacy notice in force; it goes back as it came. */
  privacy_revision?: string | null;
}

/** The fields of the form, as they were typed. */
export type ContactTexts = Record<
  'name' | 'organization' | 'email' | 'phone' | 'application' | 'customer_type' | 'topic' | 'message' | 'honeypot',
  string
>;

export interface ContactEnquiry extends ContactTexts, Pick<ContactOptions, 'privacy_revision'> {
  privacy_ack: boolean;
  request_id: string;
}

export interface ContactReceipt {
  reference: string;
  message: string;
}

export function loadContactOptions(): Promise<ContactOptions> {
  return apiRequest('/public/contact-options');
}

/** May be said twice, whatever is edited in between: one `request_id` is one enquiry. */
export function sendEnquiry(enquiry: ContactEnquiry): Promise<ContactReceipt> {
  return apiQuestion('/public/contact', enquiry);
}
