/*
 * Holds the shapes and requests for the app links and the contact enquiries. Ids from the server
 * go into paths through the apiPath tag. Replies and retries return unknown, as callers load the
 * inbox again instead of reading the answer.
 */
import { apiPath, apiRequest } from '../../../core/api';
import type { Items } from '../../../core/records';

/** Whatever else the server keeps in it goes back unchanged. */
export interface DistributionLinks {
  android_url?: string | null;
  ios_url?: string | null;
  ios_team_id?: string | null;
}

/**
 * Kind, status and code are open strings, so a value without a label here must still be
 * displayable.
 */
export interface ContactDelivery {
  id: string;
  kind: string;
  status: string;
  attempts: number;
  body?: string | null;
  last_code?: string | null;
}

export interface ContactSubmission {
  id: string;
  reference: string;
  name: string;
  email: string;
  topic: string;
  application: string;
  locale?: string | null;
  message: string;
  deliveries?: ContactDelivery[] | null;
}

/**
 * The id stays the same when one reply is sent again, so a repeat can be told from a second reply.
 */
export interface ContactReply {
  body: string;
  request_id: string;
}

export interface DeliveryRetry {
  /** Needed where the mail server may already have taken the message. */
  acknowledge_duplicate?: true;
}

export function loadDistribution(): Promise<DistributionLinks> {
  return apiRequest('/business/distribution');
}

/**
 * Expects the whole object as loaded with the changes laid over it. Passing only the fields of the
 * form would leave out what else the server keeps there.
 */
export function saveDistribution(links: DistributionLinks): Promise<DistributionLinks> {
  return apiRequest('/business/distribution', links, 'PUT');
}

export function loadEnquiries(): Promise<Items<ContactSubmission>> {
  return apiRequest('/business/contact-center');
}

/**
 * An empty retry is for messages that surely did not go out; an unknown result needs the
 * acknowledgement.
 */
export function retryDelivery(id: string, retry: DeliveryRetry): Promise<unknown> {
  return apiRequest(apiPath`/business/contact-center/delivery/${id}/retry`, retry);
}

export function queueReply(enquiryId: string, reply: ContactReply): Promise<unknown> {
  return apiRequest(apiPath`/business/contact-center/${enquiryId}/reply`, reply);
}
