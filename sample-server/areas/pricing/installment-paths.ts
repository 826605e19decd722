/*
 * Splits an unpaid charge into dated instalments, shows such a split beforehand, and lists the
 * plans together with the charges that could still be split. The preview and the real split both
 * go through propose, so they meet the same checks and get the same schedule, but only split
 * writes. Splitting raises the new invoices through openPlan, cancels the source and points a
 * billing charge at the parts. The plan's source_id and invoice_ids then keep the source and its
 * parts from being split again.
 */
import type { Hono } from 'hono';
import type {
  InstallmentList,
  InstallmentPlan,
  InstallmentPreview,
  Split,
} from '../../../src/panel/finance/pricing/installments/api';
import type { Versioned } from '../../../src/panel/finance/pricing/records';
import { warsawDay } from '../../clock';
import { body, type Call, type Env, refuse, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { guardians } from '../../people';
import { dayField, find, numberField } from '../../records';
import type { StoredInvoice, World } from '../../world';
import { amend } from '../invoices/booking';
import { chargeDescription } from '../invoices/charges';
import { notify } from '../notifications/notify';
import { canEdit, editorWorld, readerWorld, reject } from './checks';
import { byId } from './lookup';
import { jointStatus, leastInstallment, openPlan, paidOn, scheduleOf } from './plans';
import { chargesOf, plansOf, type StoredPlan } from './state';

/** Why a charge cannot be split, or "". */
function obstacle(world: World, { id, status, paid_amount, pays_for }: StoredInvoice): string {
  if (paid_amount) return 'Należność ma już wpłaty. Na raty rozłożysz tylko należność bez wpłat.';
  // Asked before the status, because split leaves its source cancelled and the next check would
  // hide the real reason.
  if (plansOf(world).some(({ source_id }) => source_id === id)) return 'Ta należność jest już rozłożona na raty';
  if (status !== 'unpaid') return 'Na raty można rozłożyć tylko nieopłaconą należność';
  // An instalment is an unpaid invoice like others, so only a plan's list of ids gives it away.
  if (plansOf(world).some(({ invoice_ids }) => invoice_ids.includes(id))) return 'Ta należność jest ratą innego planu';
  return pays_for
    ? 'Należność wynika z zamówienia, rezerwacji, karnetu lub wydarzenia i ma własny sposób rozliczenia.'
    : '';
}

function propose(world: World, invoice: StoredInvoice, sent: Sent<Split>) {
  const refusal = obstacle(world, invoice);
  if (refusal) reject(refusal);
  // The preview passes query strings and the split a request body, so Number brings both to one
  // form before the range is checked.
  const count = numberField(Number(sent.count), 'count', 2, 12);
  const interval = numberField(Number(sent.interval_months), 'interval_months', 1, 3);
  const firstDue = dayField(sent.first_due, 'first_due');
  if (firstDue < warsawDay()) reject('Termin pierwszej raty nie może być wcześniejszy niż dzisiaj');
  // Counts the gaps and not the parts: 9 instalments every 3 months span 24 months and pass, 10
  // span 27 and do not.
  if ((count - 1) * interval > 24) reject('Harmonogram rat może trwać najwyżej 24 miesiące');
  // Parts are rounded down, so the limit is set on the whole: 299 grosze in 3 would leave parts of
  // 99.
  if (invoice.amount < count * leastInstallment)
    reject('Każda rata musi wynosić co najmniej 1 zł. Zmniejsz liczbę rat.');
  return scheduleOf(invoice.amount, count, firstDue, interval);
}

function split(world: World, sent: Sent<Versioned<Split>>): StoredPlan {
  const invoice = find(world.data.invoices, sent.invoice_id);
  if (sent.expected_version !== invoice.version) {
    refuse(409, 'VERSION_CONFLICT', 'Należność zmieniła się. Odśwież dane.');
  }
  const schedule = propose(world, invoice, sent);
  const { id, participant_id, amount: total, enrollment_id, is_entry } = invoice;
  const whose = chargeDescription(find(world.data.participants, participant_id).name, '');
  // Cuts out what chargeDescription makes of the participant's name alone, so that the plan is
  // named after the rest. With no description, or nothing left of it, the invoice's own name
  // serves.
  const name = invoice.description?.replace(whose, '') || invoice.name;
  const plan = openPlan(world, { participant_id, name, total, source_id: id }, schedule, { enrollment_id, is_entry });
  amend(invoice, { status: 'cancelled' });
  const billed = chargesOf(world).find(({ invoice_ids }) => invoice_ids.includes(id));
  // A billing charge that kept the cancelled invoice as its document would count as cancelled in
  // jointStatus. The ids are copied, so the plan and the charge do not share one array.
  if (billed) Object.assign(billed, { invoice_ids: [...plan.invoice_ids], installments: schedule.length });
  notify(world, guardians(world, [participant_id]), {
    title: 'Należność rozłożona na raty',
    body: invoice.description || invoice.name,
    category: 'payment',
    path: '/panel/platnosci',
  });
  return plan;
}

function listInstallments({ world, reach }: Call['var']): InstallmentList {
  const people = byId(world.data.participants);
  const invoices = byId(world.data.invoices);
  const own = plansOf(world).filter(({ participant_id }) => reach.has({ participant_id }));
  const plans = own.map(({ id, name, total, participant_id, invoice_ids }): InstallmentPlan => {
    // An id without a stored invoice is dropped, so count and seq follow the invoices found.
    const parts = invoice_ids.flatMap((part) => invoices.get(part) ?? []);
    return {
      id,
      name,
      total,
      participant_name: people.get(participant_id)?.name,
      paid: paidOn(parts),
      count: parts.length,
      status: jointStatus(parts) === 'cancelled' ? 'cancelled' : 'active',
      next_due: parts.find(({ status }) => status === 'unpaid' || status === 'partial')?.due ?? '',
      items: parts.map(({ name, due, amount, status }, index) => ({ seq: index + 1, name, due, amount, status })),
    };
  });
  // Candidates come from the caller's reach, but obstacle looks through the plans of the whole
  // world. The reversal works on the mapped copy and leaves the stored order alone.
  const candidates = reach.data.invoices
    .filter((invoice) => invoice.status === 'unpaid' && !obstacle(world, invoice))
    .map(({ id, version, name, description, amount, due, participant_id }) => {
      const participant_name = people.get(participant_id)?.name;
      return { id, version, name, description, amount, due, participant_name };
    })
    .reverse();
  return { plans, candidates };
}

export function installmentPaths(api: Hono<Env>) {
  api.get('/installments', (call) => {
    readerWorld(call);
    return call.json({ ...listInstallments(call.var), can_edit: canEdit(call) } satisfies InstallmentList);
  });

  api.get('/installments/preview', (call) => {
    const world = readerWorld(call);
    // Looked up within the caller's reach, not in the whole world as split does.
    const invoice = find(call.get('reach').data.invoices, call.req.query('invoice_id'));
    const items = propose(world, invoice, call.req.query());
    return call.json({
      invoice_id: invoice.id,
      count: items.length,
      items,
      sum: sumOf(items, ({ amount }) => amount),
      total: invoice.amount,
    } satisfies InstallmentPreview);
  });

  // Arguments are evaluated from left to right, so editorWorld runs before the body is read.
  api.post('/installments', async (call) => call.json({ id: split(editorWorld(call), await body(call)).id }, 201));
}
