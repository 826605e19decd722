import type { Area } from '../../area';
import { iso } from '../../clock';
import { organizationRegistered } from '../registration/happenings';
import { companyPaths } from './paths';
import { seedCompany } from './seed';
import { companyOf, keepProfile } from './state';

export const area: Area = {
  after: ['invoices'],
  seed: seedCompany,
  paths: companyPaths,
  listen() {
    organizationRegistered.listen((world, { email, industry, ...given }) => {
      const values = { ...given, legal_name: world.organization.name, contact_email: email };
      keepProfile(companyOf(world), values, iso(Date.now()));
    });
  },
};
