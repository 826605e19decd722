import type { ContactDelivery, ContactSubmission } from '../../../src/panel/operator/contact/api';
import { platformState, type World } from '../../world';

interface Enquiry extends ContactSubmission {
  deliveries: ContactDelivery[];
}

/** The newest first. */
export const enquiriesOf = platformState<Enquiry[]>(() => []);

export const referenceOf = (number: number) => `ORV-${1040 + number}`;

export function queuedDelivery(kind: string, body?: string): ContactDelivery {
  return { id: crypto.randomUUID(), kind, status: 'queued', attempts: 0, body };
}

/** Takes what a visitor wrote, with a notice for the service team and a confirmation for the sender. */
export function fileEnquiry(world: World, sent: Omit<ContactSubmission, 'id' | 'reference' | 'deliveries'>): Enquiry {
  const enquiries = enquiriesOf(world);
  const enquiry = {
    ...sent,
    id: crypto.randomUUID(),
    reference: referenceOf(enquiries.length + 1),
    deliveries: [queuedDelivery('operator'), queuedDelivery('confirmation')],
  };
  enquiries.unshift(enquiry);
  return enquiry;
}
