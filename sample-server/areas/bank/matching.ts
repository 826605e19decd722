/*
 * Suggests which open invoices a bank transfer pays. Each debt becomes a scorer that looks for its
 * number, its participant and its payer in the transfer and adds up points. `bestMatch` turns the
 * ranked candidates into a status with allocations, and `suggestionsFor` adds the warnings that
 * need a view of other transfers: likely duplicates and invoices claimed twice. Nothing is booked
 * here.
 */
import type { Allocation, MatchReason, MatchStatus, MatchWarning } from '../../../src/panel/finance/bank/api';
import { sumOf } from '../../lists';
import { fold } from '../../texts';
import type { World } from '../../world';
import { type Debt, debtsOf } from './debts';
import type { Operation } from './formats/statement';
import { likeness } from './importing';
import { importsOf, type StoredImport } from './state';

interface Candidate {
  debt: Debt;
  score: number;
  reasons: MatchReason[];
}

interface Match {
  status: MatchStatus;
  score: number;
  reasons: MatchReason[];
  flags: MatchWarning[];
  allocations: Allocation[];
}

/**
 * A whole number with the exact amount makes 80. Number, amount, guardian and participant together
 * make 120, which the scorer cuts to 100.
 */
const points = {
  number: 50,
  number_partial: 25,
  number_suffix: 25,
  amount_exact: 30,
  amount_partial: 5,
  amount_over: 5,
  payer_guardian: 20,
  payer_participant: 20,
  title_participant: 20,
  title_first_name: 10,
};

/** Bare lower-case words between spaces, so that a whole word or name is found by `includes`. */
const words = (text: string) =>
  ` ${fold(text)
    .replace(/[^a-z\d]+/g, ' ')
    .trim()} `;

/** Prepares one debt for being compared with many transfers; nothing where no more than another amount is shared. */
function scorer(debt: Debt) {
  // The part after the last slash, or the whole name where there is no slash.
  const suffix = debt.name.split('/').at(-1) ?? '';
  const firstName = debt.participant.split(' ')[0] ?? '';
  const [number, ending, child, called, expected] = [debt.name, suffix, debt.participant, firstName, debt.payer].map(
    words,
  ) as [string, string, string, string, string];

  return (title: string, payer: string, amount: number): Candidate | undefined => {
    const reasons: { code: keyof typeof points; value: string | number }[] = [];
    // `number` has a space at both ends and so matches whole words; trimmed, it is also found
    // inside a longer number, which is worth half as much.
    if (title.includes(number)) reasons.push({ code: 'number', value: debt.name });
    else if (title.includes(number.trim())) reasons.push({ code: 'number_partial', value: debt.name });
    else if (title.includes(ending)) reasons.push({ code: 'number_suffix', value: suffix });
    const isPayer = payer.includes(expected);
    if (isPayer) {
      reasons.push({
        code: debt.payer === debt.participant ? 'payer_participant' : 'payer_guardian',
        value: debt.payer,
      });
    }
    // A first name is too common to count by itself, so it needs the expected payer as well.
    if (title.includes(child)) reasons.push({ code: 'title_participant', value: debt.participant });
    else if (isPayer && title.includes(called)) reasons.push({ code: 'title_first_name', value: firstName });
    const { outstanding: value } = debt;
    // Past this point an amount reason is always added, so a candidate with a single reason was
    // found by its equal amount alone; `bestMatch` relies on that.
    if (reasons.length === 0 && amount !== value) return undefined;
    reasons.push({
      code: amount === value ? 'amount_exact' : amount < value ? 'amount_partial' : 'amount_over',
      value,
    });
    return {
      debt,
      reasons,
      score: Math.min(
        100,
        sumOf(reasons, ({ code }) => points[code]),
      ),
    };
  };
}

const has = (code: keyof typeof points) => (candidate: Candidate) => candidate.reasons.some((one) => one.code === code);
/**
 * One object shared by many transfers: copy it, as `warned` does, and do not change it.
 */
const nothing: Match = { status: 'none', score: 0, reasons: [], flags: [], allocations: [] };

/** Several invoices, all named in the title, that make up the amount. */
function splitMatch(named: Candidate[], amount: number): Match | undefined {
  // The sum must fit to the grosz; a transfer that is short or over is judged by its best
  // candidate instead.
  if (named.length < 2 || sumOf(named, ({ debt }) => debt.outstanding) !== amount) return undefined;
  return {
    status: 'confident',
    score: 95,
    reasons: [
      { code: 'split', value: named.length },
      ...named.map(({ debt }) => ({ code: 'number', value: debt.name })),
    ],
    flags: [],
    allocations: named.map(({ debt }) => ({ invoice_id: debt.invoice_id, amount: debt.outstanding })),
  };
}

/** `candidates` are the best first. */
function bestMatch(candidates: Candidate[], { amount, currency }: Operation): Match {
  // Debts are compared as zlotys, so an amount in another currency says nothing about them.
  if (currency !== 'PLN') return { ...nothing, flags: ['currency'] };
  const [best, second] = candidates;
  if (!best) return nothing;
  // Must come before the check for a tie: two named debts of 100 and a transfer of 200 give both
  // candidates 50 + 5 points, which would end as ambiguous.
  const split = splitMatch(candidates.filter(has('number')), amount);
  if (split) return split;
  const { debt, score, reasons } = best;
  const byAmountAlone = reasons.length === 1;
  // A tie allocates nothing, so it claims no invoice either.
  if (second?.score === score) {
    return { status: 'ambiguous', score, reasons, flags: byAmountAlone ? ['amount_common'] : [], allocations: [] };
  }
  // A single debt of the same amount, with no name or number to support it, is no suggestion.
  if (byAmountAlone) return nothing;
  const flags: MatchWarning[] = [];
  if (amount !== debt.outstanding) flags.push(amount < debt.outstanding ? 'partial' : 'overpayment');
  if (has('number_partial')(best)) flags.push('number_boundary');
  // Confident takes the whole number in the title and the exact amount, since any other amount has
  // left a flag.
  const status = has('number')(best) && flags.length === 0 ? 'confident' : 'review';
  // The whole transfer goes to the one invoice, even above its balance; the overpayment flag tells
  // of that.
  return { status, score, reasons, flags, allocations: [{ invoice_id: debt.invoice_id, amount }] };
}

const warned = <Found extends Match>(match: Found, flag: MatchWarning): Found => ({
  ...match,
  status: match.status === 'confident' ? 'review' : match.status,
  flags: [...match.flags, flag],
});

/** For each pending transfer of an import, by its id. Worked out anew each time, since invoices are paid meanwhile. */
export function suggestionsFor(world: World, statement: StoredImport) {
  const scorers = debtsOf(world).map(scorer);
  // Equal transfers within one statement are separate payments, so the statement itself is left
  // out.
  const elsewhere = new Set(
    importsOf(world).flatMap((other) => (other === statement ? [] : other.transfers.map(likeness))),
  );
  // How many pending transfers of this statement propose each invoice.
  const claims = new Map<string, number>();
  const found = statement.transfers
    .filter(({ status }) => status === 'pending')
    .map((transfer) => {
      const [title, payer] = [words(transfer.title), words(transfer.counterparty)];
      const ranked = scorers
        .map((score) => score(title, payer, transfer.amount))
        .filter((candidate) => !!candidate)
        .sort((a, b) => b.score - a.score);
      // Five are enough to show; `bestMatch` still gets the full ranking, so a split may name more
      // invoices.
      const candidates = ranked.slice(0, 5).map(({ debt: { invoice_id, name, participant }, score, reasons }) => ({
        invoice_id,
        name,
        participant,
        score,
        reasons,
      }));
      const match = { ...bestMatch(ranked, transfer), candidates };
      for (const { invoice_id } of match.allocations) claims.set(invoice_id, (claims.get(invoice_id) ?? 0) + 1);
      return {
        id: transfer.id,
        match: elsewhere.has(likeness(transfer)) ? warned(match, 'possible_duplicate') : match,
      };
    });
  // Needs the finished `claims`, hence the second pass: the first of two transfers for one invoice
  // would otherwise go without a warning.
  const isShared = ({ allocations }: Match) => allocations.some(({ invoice_id }) => claims.get(invoice_id) !== 1);
  return new Map(found.map(({ id, match }) => [id, isShared(match) ? warned(match, 'shared_invoice') : match]));
}
