/*
 * Serves billing for a month: the preview, its commit, the history of batches and the voiding of a
 * charge. Preview and commit each work the run out afresh from the world, and a hash of its month
 * and lines ties the two together. A commit issues the lines it has just worked out, not rows sent
 * by the browser. Reading needs a staff role, while committing and voiding go through editorWorld.
 */
import { createHash } from 'node:crypto';
import type { Hono } from 'hono';
import type {
  BillingHistory,
  BillingOrder,
  BillingPreview,
  BillingResult,
  IssuedCharge,
} from '../../../src/panel/finance/pricing/billing/api';
import { iso, warsawDay } from '../../clock';
import { body, type Call, type Env, notFound, refuse, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { guardians } from '../../people';
import { dayField, once, textField } from '../../records';
import type { World } from '../../world';
import { allInvoices } from '../archive/state';
import { amend } from '../invoices/booking';
import { chargeDescription } from '../invoices/charges';
import { notify } from '../notifications/notify';
import { canEdit, editorWorld, readerWorld, reject } from './checks';
import { issue, totalsOf } from './issue';
import { byId } from './lookup';
import { jointStatus, paidOn } from './plans';
import { type Run, workOut } from './run';
import { batchesOf, chargesOf, type StoredCharge } from './state';

/**
 * The month is checked as its first day and cut back: "2025-03" goes in as "2025-03-01". Today's
 * day enters the run too, so a preview made before midnight and a commit after it may differ.
 */
const runOf = (world: World, month: unknown, tariffIds: readonly string[]) =>
  workOut(world, dayField(`${month}-01`, 'month').slice(0, 7), tariffIds, warsawDay());

/**
 * The order of the lines and of their properties counts, as the hash is taken from their JSON
 * text. Skipped and outside entries are not in it, so a change in them alone does not call for a
 * new preview.
 */
const hashOf = ({ month, lines }: Run) =>
  createHash('sha256')
    .update(JSON.stringify([month, lines]))
    .digest('hex');

/**
 * Sums up the invoices as they stand now: of 100 and 80 with the first cancelled, 80 is owed.
 * Where none stands, as with a charge that has no invoice, the charge's own amount is kept. Ids
 * without an invoice are passed over.
 */
function withPayments(world: World, charges: readonly StoredCharge[]): IssuedCharge[] {
  const invoices = byId(allInvoices(world));
  return charges.map(({ invoice_ids, ...charge }) => {
    const documents = invoice_ids.flatMap((id) => invoices.get(id) ?? []);
    const standing = documents.filter(({ status }) => status !== 'cancelled');
    return {
      ...charge,
      key: charge.charge_id,
      // A correction has changed what is owed.
      amount: standing.length ? sumOf(standing, ({ amount }) => amount) : charge.amount,
      invoice_status: jointStatus(documents),
      paid: paidOn(documents),
    };
  });
}

function commit(call: Call, sent: Sent<BillingOrder>): BillingResult {
  const world = call.get('world');
  const run = runOf(world, sent.month, Array.isArray(sent.tariff_ids) ? sent.tariff_ids : []);
  if (hashOf(run) !== sent.preview_hash) {
    refuse(
      409,
      'PREVIEW_CHANGED',
      'Dane zmieniły się od przygotowania podglądu. Sprawdź nowy podgląd i wystaw ponownie.',
    );
  }
  // Both refusals come before issue, so a refused order adds no charges and notifies nobody.
  if (run.lines.length === 0) reject('W tym okresie nie ma należności do wystawienia.');
  issue(world, run.lines, { month: run.month, actor: call.get('user').name, created_at: iso(Date.now()) });
  // A line that discounts have brought down to 0 is issued too, but guardians hear only of lines
  // with something to pay.
  for (const { participant_id, participant_name, tariff_name } of run.lines.filter(({ amount }) => amount > 0)) {
    notify(world, guardians(world, [participant_id]), {
      title: 'Nowa należność',
      body: chargeDescription(participant_name ?? '', tariff_name ?? ''),
      category: 'payment',
      path: '/panel/platnosci',
    });
  }
  const { new_count, invoices, amount } = totalsOf(run.lines);
  return { charges: new_count, invoices, total: amount };
}

/**
 * All refusals come before the first change, so a charge with a payment on any of its invoices
 * stays whole. Once void, it no longer counts as standing, and a code that had lowered it is
 * pending again in codesOf.
 */
function voidCharge(world: World, charge: StoredCharge): void {
  if (charge.status === 'void') refuse(409, 'CHARGE_VOID', 'To naliczenie jest już anulowane.');
  const documents = allInvoices(world).filter(({ id }) => charge.invoice_ids.includes(id));
  if (paidOn(documents)) refuse(409, 'CHARGE_PAID', 'Należność ma już wpłaty, więc nie można anulować naliczenia.');
  for (const invoice of documents) if (invoice.status !== 'cancelled') amend(invoice, { status: 'cancelled' });
  charge.status = 'void';
}

export function billingPaths(api: Hono<Env>) {
  api.get('/tariffs/billing/preview', (call) => {
    const world = readerWorld(call);
    const tariff_ids = call.req.query('tariff_ids')?.split(',') ?? [];
    const run = runOf(world, call.req.query('month'), tariff_ids);
    const issued = withPayments(world, run.issued);
    // A charge whose invoices are all cancelled still shows its own amount, so it has to be left
    // out of the totals here. It stays in the issued list.
    const standing = issued.filter((one) => one.status === 'waived' || one.invoice_status !== 'cancelled');
    return call.json({
      month: run.month,
      tariff_ids,
      preview_hash: hashOf(run),
      can_commit: canEdit(call) && run.lines.length > 0,
      rows: run.lines,
      issued,
      skipped: run.skipped,
      outside: run.outside,
      totals: {
        ...totalsOf(run.lines),
        issued_amount: sumOf(standing, ({ amount = 0 }) => amount),
        issued_count: standing.length,
      },
    } satisfies BillingPreview);
  });

  api.post('/tariffs/billing/commit', async (call) => {
    // The role is checked before the request key is looked at, so a repeated key does not get
    // round it.
    editorWorld(call);
    const sent = await body<Sent<BillingOrder>>(call);
    // Turned to false only inside the callback: an answer that once gives without running it goes
    // out as replayed.
    let replayed = true;
    const result = once(call, sent.request_key, () => {
      replayed = false;
      return commit(call, sent);
    });
    return call.json({ ...result, replayed } satisfies BillingResult);
  });

  api.get('/tariffs/billing/history', (call) =>
    call.json({ batches: batchesOf(readerWorld(call)) } satisfies BillingHistory),
  );

  api.post('/tariffs/charges/:id/void', async (call) => {
    const world = editorWorld(call);
    textField((await body(call)).reason, 'reason', 5, 500);
    voidCharge(world, chargesOf(world).find(({ charge_id }) => charge_id === call.req.param('id')) ?? notFound());
    return call.json({ ok: true });
  });
}
