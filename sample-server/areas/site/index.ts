/*
 * Serves what the public site shows without signing in: company details, legal documents, app
 * links and the contact form. The data are read anew for each request, so a changed operator
 * profile shows at once.
 */
import type { AppDownloads, PublicCompany } from '../../../src/site/api';
import type { Area } from '../../area';
import { addressOf } from '../company/state';
import { contactPaths } from './contact';
import { legalPackageOf } from './legal-package';
import { operatorProfile } from './operator-profile';
import { distributionOf } from './state';

/**
 * Fixed texts in both languages, not part of the operator profile.
 */
const hours = { pl: 'pon.–pt. 9:00–17:00', en: 'Mon–Fri 9:00–17:00' };

export const area: Area = {
  paths(api) {
    api.get('/public/company', (call) => {
      const { profile } = operatorProfile(call.get('world'));
      // Only the named fields leave the profile, with contact_email sent as email.
      const { legal_name, tax_no, contact_email: email, phone } = profile;
      return call.json({
        legal_name,
        address: addressOf(profile),
        tax_no,
        email,
        phone,
        hours,
      } satisfies PublicCompany);
    });

    api.get('/public/legal', (call) => call.json(legalPackageOf(call.get('world'))));
    contactPaths(api);

    api.get('/public/downloads', (call) => {
      // Picks the two links, so other distribution settings are not published.
      const { android_url, ios_url } = distributionOf(call.get('world'));
      return call.json({ android_url, ios_url } satisfies AppDownloads);
    });
  },
};
