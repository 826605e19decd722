import { type Call, notFound } from '../../http';
import { actsFor } from '../../people';
import { find } from '../../records';
import type { StoredInvoice } from '../../world';

/** The charge that the path names. Another family's does not exist for a parent. */
export function askedInvoice(call: Call): StoredInvoice {
  const invoice = find(call.get('world').data.invoices, call.req.param('id'));
  return actsFor(call)(invoice) ? invoice : notFound();
}
