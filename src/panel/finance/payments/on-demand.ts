/*
 * Defers importing the online payment component by wrapping its dynamic import in `lazyCard`.
 */
import { lazyCard } from '../../../ui';

export const InvoiceOnlinePayment = lazyCard(() =>
  import('./online/InvoiceOnlinePayment').then((module) => module.InvoiceOnlinePayment),
);
