import { apiChange, apiPath, loadShared } from '../../core/api';
import type { Group, Invoice, OrganizationDocument } from '../../core/records';
import type { Act, Edit } from '../../core/screen-props';

export type EditorKind = Parameters<Edit>[0];

/** What the office writes down about the money of a charge. */
export type InvoiceRecordKind = 'payment' | 'correct' | 'refund';
export type PaymentMethod = 'bank_transfer' | 'cash';

export interface InvoicePaymentRecord {
  /** Grosze. */
  amount: number;
  /** New for every entry; one whose answer was lost is sent again under its own. */
  reference: string;
  method: PaymentMethod;
  /** Null for a payment. */
  reason: string | null;
  expected_version: number;
}

const operations = {
  payment: 'settle',
  correct: 'correct',
  refund: 'refund-record',
} satisfies Record<InvoiceRecordKind, string>;

/** Changes the record with this id; without one, creates it. */
export function saveRecord(act: Act, kind: EditorKind, id: string | undefined, values: object) {
  if (!id) return act(apiPath`/resources/${kind}`, values, 'POST');
  const load = async () => (await loadShared())[kind];
  return apiChange(apiPath`/resources/${kind}/${id}`, values, load, { method: 'PATCH', act });
}

/** A full group puts the participant on its waiting list. */
export function enrollInGroup(act: Act, group: Group, participantId: string) {
  return act('/enrollments', { participant_id: participantId, group_id: group.id, waitlist: true });
}

export function acceptDocument(act: Act, { id, version }: OrganizationDocument) {
  return act(apiPath`/documents/${id}/accept`, { version });
}

export function recordInvoicePayment(act: Act, { id }: Invoice, kind: InvoiceRecordKind, record: InvoicePaymentRecord) {
  return act(apiPath`/invoices/${id}/${operations[kind]}`, record);
}

export function invoiceStatement({ id }: Invoice) {
  return { path: `/api/v1${apiPath`/invoices/${id}/pdf`}`, name: `Orvano-${id}.pdf` };
}
