import { lazyCard } from '../../../ui';

/** For the company profile, where only the product's own staff get them. */
export const AppDistributionLinks = lazyCard(() =>
  import('./AppDistributionLinks').then((m) => m.AppDistributionLinks),
);
export const ContactCenterInbox = lazyCard(() => import('./ContactCenterInbox').then((m) => m.ContactCenterInbox));
