import type { OpenInvoice } from '../../../src/panel/finance/bank/api';
import { motherOf } from '../../seed/names';
import type { World } from '../../world';
import { leftToPay } from '../invoices/booking';
import { chargeDescription } from '../invoices/charges';

/** An open invoice with the person who is expected to pay it. */
export interface Debt extends OpenInvoice {
  name: string;
  participant: string;
  payer: string;
}

/** By the participant's id: the first guardian with an account, else the name behind the contact address. */
export function payersOf({ accounts, data }: World): Map<string, string> {
  const payers = new Map(data.participants.map((child) => [child.id, motherOf(child)]));
  for (const { name, participant_ids } of [...accounts].reverse()) {
    for (const id of participant_ids) payers.set(id, name);
  }
  return payers;
}

/** The longest overdue first. */
export function debtsOf(world: World): Debt[] {
  const names = new Map(world.data.participants.map(({ id, name }) => [id, name]));
  const payers = payersOf(world);
  return world.data.invoices
    .filter((invoice) => leftToPay(invoice) > 0)
    .map((invoice) => {
      const participant = names.get(invoice.participant_id) ?? '';
      return {
        invoice_id: invoice.id,
        name: invoice.name,
        participant,
        description: invoice.description?.replace(chargeDescription(participant, ''), ''),
        outstanding: leftToPay(invoice),
        due: invoice.due,
        payer: payers.get(invoice.participant_id) ?? '',
      };
    })
    .sort((a, b) => (a.due ?? '').localeCompare(b.due ?? ''));
}
