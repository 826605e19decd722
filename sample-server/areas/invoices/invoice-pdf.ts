/*
 * Puts the facts that any document about a charge shares around the lines that the caller brings,
 * and answers with the PDF.
 */
import { warsawDay } from '../../clock';
import type { Call } from '../../http';
import { makePdf } from '../../pdf';
import { find } from '../../records';
import { zloty } from '../../texts';
import type { StoredInvoice } from '../../world';

/** Answers with a one-page document about a charge. */
export function sendInvoicePdf(call: Call, invoice: StoredInvoice, title: string, lines: string[]) {
  const { data, organization } = call.get('world');
  // The day at the end dates the document, because the sums paid may change afterwards.
  const pdf = makePdf([
    organization.name,
    title,
    '',
    `Uczestnik: ${find(data.participants, invoice.participant_id).name}`,
    `Za co: ${invoice.description ?? ''}`,
    `Kwota: ${zloty(invoice.amount)}`,
    ...lines,
    `Stan na dzień ${warsawDay()}`,
  ]);
  return call.body(pdf, 200, { 'Content-Type': 'application/pdf' });
}
