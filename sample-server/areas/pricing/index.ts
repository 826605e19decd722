/*
 * Joins the pricing routes and their seed data into one area record; calling paths registers
 * tariffs, discounts, instalments and billing on the given api.
 */
import type { Area } from '../../area';
import { billingPaths } from './billing-paths';
import { discountPaths } from './discount-paths';
import { installmentPaths } from './installment-paths';
import { seedPricing } from './seed';
import { tariffPaths } from './tariff-paths';

export const area: Area = {
  after: ['invoices', 'calendar', 'passes'],
  seed: seedPricing,
  paths(api) {
    tariffPaths(api);
    discountPaths(api);
    installmentPaths(api);
    billingPaths(api);
  },
};
