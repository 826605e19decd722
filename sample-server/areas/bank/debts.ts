import type { OpenInvoice } from '../../../src/panel/finance/bank/api';
import type { World } from '../../world';
import { guardianLinks } from '../family-safety/state';
import { leftToPay } from '../invoices/booking';
import { chargeDescription } from '../invoices/charges';

/** An open invoice with the person who is expected to pay it. */
export interface Debt extends OpenInvoice {
  name: string;
  participant: string;
  payer: string;
}

/** By the participant's id: the first guardian or, where none is known, the participant. */
export const payersOf = (world: World): Map<string, string> =>
  new Map(world.data.participants.map(({ id, name }) => [id, guardianLinks(world, id)[0]?.name ?? name]));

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
