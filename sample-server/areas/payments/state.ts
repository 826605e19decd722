import type {
  FiscalDocument,
  FiscalTerms,
  PaymentAttempt,
  PaymentOperator,
} from '../../../src/panel/finance/payments/api';
import { organizationState, type World } from '../../world';

export interface StoredAttempt extends PaymentAttempt {
  /** The payer's own name for it. */
  reference: string;
  /** When the played operator confirms it by itself; without this it waits to be asked. */
  confirms_at?: number;
}

export type StoredDocument = FiscalDocument & FiscalTerms;

interface PaymentServices {
  operators: PaymentOperator[];
  /** The account at the invoicing service, once it is connected. */
  invoicing: { account: string; department_id: string } | null;
  /** What a story has told the played operator to do with the next checkout. */
  next_checkout?: 'pending' | 'rejected';
}

/** The newest first, as are the documents. */
export const attemptsOf = organizationState<StoredAttempt[]>(() => []);
export const fiscalDocumentsOf = organizationState<StoredDocument[]>(() => []);

export const paymentServicesOf = organizationState<PaymentServices>(() => ({
  operators: [
    { key: 'p24', status: 'not_configured' },
    { key: 'stripe', status: 'not_configured' },
  ],
  invoicing: null,
}));

export const isInProgress = ({ state }: StoredAttempt) =>
  ['initiating', 'requesting', 'pending', 'unknown'].includes(state);

export function hasPaymentInProgress(world: World, invoiceId: string): boolean {
  return attemptsOf(world).some((attempt) => attempt.invoice_id === invoiceId && isInProgress(attempt));
}
