import { type Call, notFound } from '../../http';
import { isStaff, ownFamily } from '../../people';
import { find } from '../../records';
import type { StoredInvoice } from '../../world';

export const maySee = (call: Call, { participant_id }: StoredInvoice) =>
  isStaff(call) || ownFamily(call).includes(participant_id);

/** The charge that the path names. Another family's does not exist for a parent. */
export function askedInvoice(call: Call): StoredInvoice {
  const invoice = find(call.get('world').data.invoices, call.req.param('id'));
  return maySee(call, invoice) ? invoice : notFound();
}
