/*
 * Fills the bank with three statements that agree with the payments already on the invoices.
 * Settling entries are turned back into transfers, sorted into thirty-day periods and passed to
 * the import together with a rent received and a rent paid. Transfers that carry allocations or a
 * note are then marked as decided, and the rest stay open. Invoices and their entries must
 * therefore be seeded before the bank.
 */
import type { Seeding } from '../../area';
import { addDays, warsawDay, warsawInstant } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { allInvoices } from '../archive/state';
import { payeeOf } from '../invoices/state';
import { debtsOf, payersOf } from './debts';
import type { Operation } from './formats/statement';
import { addImport } from './importing';
import { operation, paymentsOf } from './sample-transfers';
import type { StoredTransfer } from './state';

/**
 * An operation that may already know its outcome: allocations for a settled transfer, a note for
 * an ignored one.
 */
type Seeded = Operation & Partial<StoredTransfer>;

/** The transfers behind the payments that the invoices show. */
function bookedTransfers(world: World, since: string): Seeded[] {
  const names = new Map(world.data.participants.map(({ id, name }) => [id, name]));
  const payers = payersOf(world);
  return allInvoices(world).flatMap(({ id, name, participant_id, entries = [] }) => {
    const participant = names.get(participant_id);
    return entries
      .filter(({ kind, method, created_at }) => kind === 'settle' && method === 'bank_transfer' && created_at >= since)
      .map(({ amount, created_at }) => ({
        ...operation(warsawDay(created_at), payers.get(participant_id) ?? '', `${name} ${participant}`, amount),
        allocations: [{ invoice_id: id, name, participant, amount }],
      }));
  });
}

/** A statement for every thirty days. The newest, of yesterday, still has a few transfers to decide. */
export function seedBank(world: World, { today }: Seeding): void {
  // The oldest period starts 90 days back. One day more is read because `created_at` is compared
  // as an instant, and just after midnight in Warsaw the UTC date is still the day before.
  const booked = bookedTransfers(world, addDays(today, -91));
  const user_name = accountOf(world, 'manager').name;
  // Oldest first, so yesterday's statement is added last. The periods touch without overlapping:
  // days 90 to 61, 60 to 31 and 30 to 1 before today.
  for (const age of [2, 1, 0]) {
    const to = addDays(today, -1 - age * 30);
    const from = addDays(to, -29);
    const created_at = warsawInstant(to, '18:20');
    const overdue = debtsOf(world).filter(({ due }) => !!due && due < to);
    // Only the newest statement gets payments for up to four overdue debts; they have neither
    // allocations nor a note, so the loop below leaves them undecided.
    const operations: Seeded[] = [
      ...booked.filter(({ booked_on }) => booked_on >= from && booked_on <= to),
      {
        ...operation(from, 'Szkoła Jogi Oddech', 'Najem sali lustrzanej', 64_000),
        note: 'Wynajem sali, nie dotyczy zajęć',
      },
      operation(to, 'Administracja Nieruchomości Lipowa', 'Czynsz za lokal', -480_000),
      ...(age ? [] : paymentsOf(overdue.slice(0, 4), to)),
    ].sort((a, b) => a.booked_on.localeCompare(b.booked_on));
    const format = age === 2 ? 'mt940' : 'csv';
    const { transfers } = addImport(
      world,
      { format, bank: 'mbank', account: payeeOf(world).bank_account, operations },
      {
        id: seedId('bank import', age),
        file_name: `wyciag-${to}.${format === 'csv' ? 'csv' : 'sta'}`,
        digest: '',
        created_at,
        user_name,
      },
    );
    // Relies on the import keeping `allocations` and `note` on the stored transfers. A note means
    // ignored, allocations alone mean settled.
    for (const transfer of transfers.filter(({ allocations, note }) => allocations || note)) {
      Object.assign(transfer, {
        version: 2,
        status: transfer.note ? 'ignored' : 'settled',
        decided_by: user_name,
        decided_at: warsawInstant(to, '18:35'),
      } satisfies Partial<StoredTransfer>);
    }
  }
}
