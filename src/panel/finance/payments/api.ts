import { apiPath, apiQuestion, apiRequest, withQuery } from '../../../core/api';
import type { Invoice, TransferDetails } from '../../../core/records';

export type PaymentProviderKey = 'p24' | 'stripe';

export type PaymentAttemptState =
  'initiating' | 'requesting' | 'pending' | 'unknown' | 'settled' | 'manual_review' | 'expired' | 'failed';

/** One try to pay a charge through an operator. Only the server moves it on. */
export interface PaymentAttempt {
  id: string;
  invoice_id: string;
  provider: PaymentProviderKey;
  state: PaymentAttemptState;
  /** Grosze. */
  amount: number;
  /** The operator's page, while the attempt waits there. */
  url?: string | null;
}

export interface PaymentOperator {
  key: PaymentProviderKey;
  status: string;
}

export interface PaymentOptions {
  /** What can still be paid online, in grosze. */
  amount?: number | null;
  items: PaymentOperator[];
  attempts: PaymentAttempt[];
}

export interface CheckoutOrder {
  provider: PaymentProviderKey;
  /** By this the server knows a repeated request. */
  reference: string;
  expected_version: number;
}

export type Checkout = Pick<PaymentAttempt, 'state' | 'url'>;

export type FiscalDocumentState = 'reserved' | 'issued' | 'rejected';

/** The fiscal invoice of a charge, made by the invoicing service. */
export interface FiscalDocument {
  id: string;
  invoice_id: string;
  state: FiscalDocumentState;
  number?: string | null;
}

export type FiscalSummary = Pick<FiscalDocument, 'state' | 'number'>;

/** By the id of the charge; one without a document is absent. */
export type FiscalSummaries = Record<string, FiscalSummary>;

export interface FiscalBuyer {
  name: string;
  tax_no: string;
  street: string;
  post_code: string;
  city: string;
  country: 'PL';
}

export type VatRate = '23' | '8' | '5' | '0' | 'zw' | 'np';

export interface FiscalTerms {
  buyer: FiscalBuyer;
  tax: VatRate;
}

export interface FiscalOrder extends FiscalTerms {
  confirm: true;
  fingerprint: string;
}

export interface FiscalPreview {
  /** Gross, in grosze. */
  amount: number;
  tax: VatRate;
  buyer?: Partial<FiscalBuyer> | null;
  payload?: { seller_name?: string | null; issue_date?: string | null; payment_to?: string | null } | null;
  /** Whether the organization's invoicing account is connected. */
  configured?: boolean;
  account?: string | null;
  department_id?: string | number | null;
  /** A sample organization issues nothing. */
  synthetic?: boolean;
  /** The charge has its document already. */
  existing?: boolean;
  fingerprint: string;
}

/** The most charges whose documents one request may ask for. */
export const fiscalLookupLimit = 200;

const listOf = <Row>(rows: Row[] | undefined): Row[] => (Array.isArray(rows) ? rows : []);

export async function loadPaymentOptions(invoiceId: string): Promise<PaymentOptions> {
  const options = await apiRequest<Partial<PaymentOptions>>(apiPath`/invoices/${invoiceId}/payment-options`);
  return { amount: options.amount, items: listOf(options.items), attempts: listOf(options.attempts) };
}

/** May be said twice: one reference is one payment. */
export function startCheckout(invoice: Invoice, provider: PaymentProviderKey, reference: string): Promise<Checkout> {
  const order: CheckoutOrder = { provider, reference, expected_version: invoice.version };
  return apiQuestion(apiPath`/invoices/${invoice.id}/checkout`, order);
}

export function loadTransferDetails(invoiceId: string): Promise<TransferDetails> {
  return apiRequest(apiPath`/invoices/${invoiceId}/transfer`);
}

export async function loadFiscalSummaries(ids: readonly string[]): Promise<FiscalSummaries> {
  const path = withQuery('/fiscal/invoice-documents', { ids });
  return (await apiRequest<{ documents?: FiscalSummaries | null }>(path)).documents ?? {};
}

export async function loadAttempts(): Promise<PaymentAttempt[]> {
  return listOf((await apiRequest<{ items?: PaymentAttempt[] }>('/payments/attempts')).items);
}

export function reconcileAttempt({ id }: PaymentAttempt): Promise<unknown> {
  return apiQuestion(apiPath`/payments/attempts/${id}/reconcile`, {});
}

export async function loadFiscalDocuments(): Promise<FiscalDocument[]> {
  return listOf((await apiRequest<{ items?: FiscalDocument[] }>('/fiscal/documents')).items);
}

export function reconcileDocument({ id }: FiscalDocument): Promise<unknown> {
  return apiQuestion(apiPath`/fiscal/documents/${id}/reconcile`, {});
}

export function previewFiscalInvoice({ id }: Invoice, terms: FiscalTerms): Promise<FiscalPreview> {
  return apiQuestion(apiPath`/invoices/${id}/fiscal/preview`, terms);
}

export function issueFiscalInvoice({ id }: Invoice, order: FiscalOrder): Promise<Pick<FiscalDocument, 'number'>> {
  return apiRequest(apiPath`/invoices/${id}/fiscal/issue`, order);
}

/** The documents of a charge, as `ExportDownloadButton` takes them. */
export function statementFile({ id, name }: Invoice) {
  return { path: apiPath`/api/v1/invoices/${id}/pdf`, name: `Zestawienie-${name || id}.pdf` };
}

export function receiptFile({ id, name }: Invoice) {
  return { path: apiPath`/api/v1/invoices/${id}/receipt`, name: `Potwierdzenie-${name || id}.pdf` };
}

export function fiscalFile({ id }: Invoice, number?: string | null) {
  return { path: apiPath`/api/v1/invoices/${id}/fiscal/pdf`, name: `Faktura-${number || id}.pdf` };
}
