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
    // The contact e-mail stands on the public page: it is never taken from the owner's account.
    organizationRegistered.listen((world, { industry, ...given }) => {
      keepProfile(companyOf(world), { ...given, legal_name: world.organization.name }, iso(Date.now()));
    });
  },
};
