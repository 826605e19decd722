/*
 * Shows an organizer's contact details and leaves out each one that is empty. A website that
 * `safeHref` gives no address for still appears, but as plain text and not as a link.
 */
import { mailHref, safeHref } from '../../core/links';
import { translate } from '../../ui/translation';
import type { OrganizerContact } from './api';

/**
 * `name` stands in for a missing `contact.name`. The phone link drops white space: '12 34 56' is
 * shown as it is and dialled as 'tel:123456'.
 */
export function OrganizerContactCard({ contact, name }: { contact: OrganizerContact; name: string }) {
  const { legal_name, address, tax_no, contact_email, phone, website } = contact;
  const websiteHref = safeHref(website);
  return (
    <address class="organizer-address">
      <b>{contact.name || name}</b>
      {legal_name && legal_name !== contact.name && <span>{legal_name}</span>}
      {address && <span>{address}</span>}
      {tax_no && <span>{translate('NIP {0}', tax_no)}</span>}
      {contact_email && <a href={mailHref(contact_email)}>{contact_email}</a>}
      {phone && <a href={`tel:${phone.replace(/\s/g, '')}`}>{phone}</a>}
      {websiteHref ? (
        <a href={websiteHref} rel="noopener">
          {website}
        </a>
      ) : (
        website && <span>{website}</span>
      )}
    </address>
  );
}
