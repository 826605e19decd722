/*
 * Issues fiscal invoices for charges in two steps, preview and issue. The preview gathers buyer,
 * tax, amount and dates and returns a fingerprint of them; issuing runs the same preview again and
 * goes ahead when the fingerprint sent back still matches. The stored document then feeds the
 * summaries, the owner's list and the PDF. A document left in the reserved state gets its number
 * through reconcile.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { ownerRoles } from '../../../src/core/session/roles';
import type {
  FiscalBuyer,
  FiscalDocument,
  FiscalOrder,
  FiscalPreview,
  FiscalSummaries,
  FiscalTerms,
  VatRate,
} from '../../../src/panel/finance/payments/api';
import { addDays, warsawDay } from '../../clock';
import { allow, body, type Call, type Env, invalid, notFound, refuse, refuseValue, type Sent } from '../../http';
import { actsFor } from '../../people';
import { find, textField } from '../../records';
import type { World } from '../../world';
import { askedInvoice } from '../invoices/access';
import { sendInvoicePdf } from '../invoices/invoice-pdf';
import { fiscalDocumentsOf, paymentServicesOf, type StoredDocument } from './state';

const vatRates: readonly VatRate[] = ['23', '8', '5', '0', 'zw', 'np'];

/**
 * Buyer and tax stay on the server; the lists carry the remaining fields.
 */
const shown = ({ buyer, tax, ...document }: StoredDocument): FiscalDocument => document;

const documentOf = (world: World, invoiceId: string) =>
  fiscalDocumentsOf(world).find(({ invoice_id }) => invoice_id === invoiceId);

/** Fiscal invoices are numbered anew in each year. */
export function nextFiscalNumber(world: World, day = warsawDay()): string {
  const series = `FV/${day.slice(0, 4)}/`;
  const issued = fiscalDocumentsOf(world).filter(({ number }) => number?.startsWith(series));
  return `${series}${String(issued.length + 1).padStart(3, '0')}`;
}

/**
 * A missing buyer is treated as an empty one, so the error names a field such as buyer.name. Only
 * tax_no may be empty, and the country is fixed. The tax rate has to match as text: the number 23
 * is refused, '23' is accepted.
 */
function readTerms(sent: Sent<FiscalTerms>): FiscalTerms {
  const typed: Sent<FiscalBuyer> = sent.buyer ?? {};
  const field = (name: keyof FiscalBuyer, least = 1) => textField(typed[name], `buyer.${name}`, least, 150);
  return {
    buyer: {
      name: field('name'),
      tax_no: field('tax_no', 0),
      street: field('street'),
      post_code: field('post_code'),
      city: field('city'),
      country: 'PL',
    },
    tax: vatRates.find((rate) => rate === sent.tax) ?? refuseValue('tax', 'Wybierz stawkę VAT.'),
  };
}

function preview(call: Call, terms: FiscalTerms): FiscalPreview {
  const { synthetic = false } = allow(call, ...ownerRoles);
  const world = call.get('world');
  const { id, amount, status, due } = askedInvoice(call);
  if (status === 'cancelled') refuse(409, 'INVOICE_CLOSED', 'Ta należność jest już zamknięta.');
  const { invoicing } = paymentServicesOf(world);
  const today = warsawDay();
  // Without a due date, payment is expected in a week: issued on 30 March, payable by 6 April.
  const payload = { seller_name: world.organization.name, issue_date: today, payment_to: due ?? addDays(today, 7) };
  const content = { ...terms, ...invoicing, amount, payload };
  // The fingerprint covers the charge id, terms, account, amount, seller and dates, so a preview
  // from yesterday no longer matches today. Key order affects the JSON, which is why both steps
  // build the content here. A document in any state counts as existing, even a rejected one.
  return {
    ...content,
    configured: !!invoicing,
    synthetic,
    existing: !!documentOf(world, id),
    fingerprint: createHash('sha256')
      .update(JSON.stringify([id, content]))
      .digest('hex'),
  };
}

export function fiscalPaths(api: Hono<Env>) {
  api.get('/fiscal/invoice-documents', (call) => {
    const world = call.get('world');
    // Without ids the set is empty and so is the answer. Repeated ids merge before the limit of
    // 200 is checked.
    const ids = new Set(call.req.query('ids')?.split(','));
    if (ids.size > 200) invalid('ids', 'Ta liczba jest poza dozwolonym zakresem.');
    const documents: FiscalSummaries = {};
    // Charges the caller has no part in are left out without an error, just like those with no
    // document.
    for (const invoice of world.data.invoices.filter(({ id }) => ids.has(id)).filter(actsFor(call))) {
      const document = documentOf(world, invoice.id);
      if (document) documents[invoice.id] = { state: document.state, number: document.number };
    }
    return call.json({ documents });
  });

  api.get('/fiscal/documents', (call) => {
    allow(call, ...ownerRoles, 'reception');
    return call.json({ items: fiscalDocumentsOf(call.get('world')).map(shown) });
  });

  api.post('/fiscal/documents/:id/reconcile', (call) => {
    allow(call, ...ownerRoles);
    const world = call.get('world');
    const document = find(fiscalDocumentsOf(world), call.req.param('id'));
    // Other states pass through unchanged, so calling this twice does not use up a second number.
    // The number belongs to the year of the reconciling, not of the reservation.
    if (document.state === 'reserved') Object.assign(document, { state: 'issued', number: nextFiscalNumber(world) });
    return call.json(shown(document));
  });

  api.post('/invoices/:id/fiscal/preview', async (call) => call.json(preview(call, readTerms(await body(call)))));

  api.post('/invoices/:id/fiscal/issue', async (call) => {
    const sent = await body<Sent<FiscalOrder>>(call);
    const terms = readTerms(sent);
    // Recalculated from the terms sent now; the role check and the refusal of cancelled charges
    // come along with it.
    const { synthetic, configured, existing, fingerprint } = preview(call, terms);
    if (synthetic) refuse(403, 'SAMPLE_ORGANIZATION', 'Organizacja przykładowa nie wystawia faktur.');
    if (!configured) refuse(409, 'INTEGRATION_NOT_CONFIGURED', 'Najpierw połącz konto Fakturowni.');
    if (existing) refuse(409, 'DOCUMENT_EXISTS', 'Ta należność ma już swoją fakturę.');
    if (sent.confirm !== true || sent.fingerprint !== fingerprint) {
      refuse(409, 'PREVIEW_CHANGED', 'Dane faktury zmieniły się. Sprawdź podgląd ponownie.');
    }
    const world = call.get('world');
    // Nothing waits between counting the documents and storing the new one, so two requests cannot
    // take the same number.
    const number = nextFiscalNumber(world);
    const invoice_id = call.req.param('id');
    fiscalDocumentsOf(world).unshift({ id: randomUUID(), invoice_id, state: 'issued', number, ...terms });
    return call.json({ number });
  });

  api.get('/invoices/:id/fiscal/pdf', (call) => {
    const invoice = askedInvoice(call);
    const document = documentOf(call.get('world'), invoice.id);
    // Covers both a charge with no document and one whose document is not issued yet.
    if (document?.state !== 'issued') notFound();
    const { number, buyer, tax } = document;
    return sendInvoicePdf(call, invoice, `Faktura ${number}`, [
      `VAT: ${tax}`,
      `Nabywca: ${buyer.name}, ${buyer.street}, ${buyer.post_code} ${buyer.city}`,
    ]);
  });
}
