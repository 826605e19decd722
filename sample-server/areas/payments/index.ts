/*
 * Joins online payments and fiscal invoices into one area that comes after invoices.
 */
import type { Area } from '../../area';
import { fiscalPaths } from './fiscal-paths';
import { onlinePaymentPaths } from './online-paths';
import { seedPayments } from './seed';

export const area: Area = {
  after: ['invoices'],
  seed: seedPayments,
  paths(api) {
    // Goes first, since Hono runs middleware for handlers registered after it: due payments are
    // then booked before fiscal requests too.
    onlinePaymentPaths(api);
    fiscalPaths(api);
  },
};
