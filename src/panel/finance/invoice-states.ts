/*
 * Gives each invoice status its label and colour; the type check fails if a status is left without
 * an entry.
 */
import type { InvoiceStatus } from '../../core/records';
import type { StatusLook } from '../../ui';
import { text } from '../../ui/translation';

export const invoiceStates = {
  unpaid: { label: text('Do zapłaty'), tone: 'pink' },
  partial: { label: text('Częściowo opłacona'), tone: 'gold' },
  paid: { label: text('Opłacona'), tone: 'green' },
  cancelled: { label: text('Anulowana'), tone: 'muted' },
} satisfies Record<InvoiceStatus, StatusLook>;
