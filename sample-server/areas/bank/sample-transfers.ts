/*
 * Builds made-up bank operations for the sample organization. A single builder shapes each
 * operation, a list of habits varies the title and amount with which a debt is paid, and the last
 * function gathers a whole statement dated today. That function reads the seeded imports and their
 * suggestions, so the bank has to be seeded first for it to leave out claimed invoices and to
 * repeat a settled transfer.
 */
import { warsawDay } from '../../clock';
import { Chance } from '../../seed/random';
import type { World } from '../../world';
import { type Debt, debtsOf } from './debts';
import { accountIn, type Operation } from './formats/statement';
import { suggestionsFor } from './matching';
import { importsOf } from './state';

/** The same person always pays from the same account, which is of no bank. */
export function operation(
  booked_on: string,
  payer: string,
  title: string,
  amount: number,
  currency = 'PLN',
): Operation {
  // Seeded by the text alone, so the same payer gets the same account digits, and the same day,
  // payer and title the same reference.
  const digits = (seed: string) => new Chance(seed).between(10_000_000, 99_999_999);
  return {
    booked_on,
    amount,
    currency,
    counterparty: payer.toUpperCase(),
    counterparty_account: accountIn(`009999000000000000${digits(payer)}`),
    title,
    bank_reference: String(digits(booked_on + payer + title)),
  };
}

type Habit = (debt: Debt) => [title: string, amount: number];

const asAsked: Habit = ({ name, participant, outstanding }) => [`${name} ${participant}`, outstanding];

/** How families write their transfers. */
const habits: Habit[] = [
  asAsked,
  ({ participant, outstanding }) => [`Za zajęcia - ${participant}`, outstanding],
  asAsked,
  ({ name, outstanding }) => [`${name} dziękujemy`, outstanding + 1000],
  asAsked,
  ({ name, outstanding }) => [`${name} pierwsza część`, Math.ceil(outstanding / 2)],
];

export function paymentsOf(debts: readonly Debt[], day: string): Operation[] {
  // Habits go by place and start over after six: place 3 pays 1000 too much, place 5 half rounded
  // up, so 15,001 becomes 7,501.
  return debts.map((debt, place) => operation(day, debt.payer, ...(habits[place % habits.length] as Habit)(debt)));
}

/** The invoices that no transfer of the seeded statements is waiting for. */
function unclaimedDebts(world: World): Debt[] {
  // Only imports without a digest count, so suggestions for uploaded statements hold no invoice
  // back.
  const waiting = importsOf(world)
    .filter(({ digest }) => !digest)
    .flatMap((statement) => [...suggestionsFor(world, statement).values()]);
  const claimed = new Set(waiting.flatMap(({ allocations }) => allocations.map(({ invoice_id }) => invoice_id)));
  return debtsOf(world).filter(({ invoice_id }) => !claimed.has(invoice_id));
}

/** Today's statement for what is still open, with a transfer of every kind. It overlaps the last seeded one. */
export function operationsToTry(world: World): Operation[] {
  const today = warsawDay();
  const debts = unclaimedDebts(world);
  // Finds the first group of at least two debts that agree in the key, or gives an empty list.
  const twins = (key: 'payer' | 'outstanding') =>
    debts.map((debt) => debts.filter((other) => other[key] === debt[key])).find(({ length }) => length > 1) ?? [];
  // These two leave the single payments and are paid by one joint transfer; a third debt of the
  // same payer keeps its own.
  const together = twins('payer').slice(0, 2);
  const [first, second] = together;
  // Another debt has the same sum outstanding, so the amount alone cannot tell which invoice is
  // meant.
  const [common] = twins('outstanding');
  const repeated = importsOf(world)
    .find(({ digest }) => !digest)
    ?.transfers.findLast(({ status }) => status === 'settled');
  // Kinds for which no debt or settled transfer was found are undefined here and drop out in the
  // final filter.
  return [
    repeated,
    ...paymentsOf(
      debts.filter((debt) => !together.includes(debt)),
      today,
    ),
    first &&
      second &&
      operation(today, first.payer, `${first.name}, ${second.name}`, first.outstanding + second.outstanding),
    common && operation(today, 'Zdzisław Kwiecień', 'Za wnuczkę', common.outstanding),
    operation(today, 'Helga Brandt', 'Tanzkurs', 4000, 'EUR'),
    operation(today, 'Chór Kameralny Cantabile', 'Wynajem sali na próbę', 36_500),
    operation(today, 'Hurtownia Piłka i Sznurek', 'Faktura 118, pachołki i szarfy', -41_280),
  ].filter((one) => !!one);
}
