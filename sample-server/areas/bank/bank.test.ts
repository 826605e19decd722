/*
 * Follows a bank statement from raw bytes to booked invoices. The first two tests call the reader
 * directly; the others go through the paths with `upload` and look at summaries, suggestions and
 * settlements. Charges are made before the suggestions are asked for, since these are worked out
 * from the open debts. CSV texts give zlotys, while charges and allocations are in grosze.
 */
import { expect, test } from 'vitest';
import type { BankTransaction } from '../../../src/panel/finance/bank/api';
import { smallClub } from '../../small-club';
import { type Send, signIn } from '../../testing';
import type { StoredInvoice } from '../../world';
import { charge } from '../invoices/charges';
import { readStatement } from './importing';

const upload = async (send: Send, text: string) =>
  send('/payments/bank-imports', { file_name: 'wyciag', content_base64: Buffer.from(text).toString('base64') });
const csv = (...lines: string[]) => ['Data;Tytuł;Kwota', ...lines.map((line) => `2026-03-09;${line}`)].join('\n');

test('reads a CSV in Windows-1250 with quotes, other columns and a balance at its end', () => {
  // Written as latin1, the escapes become single bytes that are not valid UTF-8, so the reader
  // falls back to Windows-1250. The line break inside the quotes becomes a space, 1 200,5 becomes
  // 120 050 grosze, and the last row is dropped for want of a date.
  const lines = [
    'ING Bank',
    'Kwota transakcji,Tytu\xb3,Data operacji',
    '"1 200,5","Za ""Ob\xf3z"",\n\xa3ucja",09.03.2026',
    '99,Saldo,',
  ];
  expect(readStatement(Buffer.from(lines.join('\r\n'), 'latin1'))).toMatchObject({
    bank: 'ing',
    operations: [{ booked_on: '2026-03-09', amount: 120_050, title: 'Za "Obóz", Łucja', currency: 'PLN' }],
  });
});

test('reads MT940 with a second date, a reversal and free text', () => {
  // The details of the first entry break inside a word, so its parts must be joined without a
  // space. RC takes a credit back, hence -500. The last details follow the closing balance and
  // must not replace the title Zwrot.
  const lines = [
    ':20:1',
    ':25:/PL00999900000000000012345678',
    ':60F:C260309EUR0,',
    ':61:2603090309CN149,NTRFNONREF//R1',
    ':86:020<20Za ta',
    '<21niec<32EWA',
    ':61:260310RC5,00NTRFR2',
    ':86:Zwrot',
    ':62F:C260310EUR144,',
    ':86:Saldo',
  ];
  expect(readStatement(Buffer.from(lines.join('\n')))).toMatchObject({
    account: '00 9999 0000 0000 0000 1234 5678',
    operations: [
      { amount: 14_900, currency: 'EUR', title: 'Za taniec', counterparty: 'EWA', bank_reference: 'R1' },
      { amount: -500, booked_on: '2026-03-10', title: 'Zwrot' },
    ],
  });
});

test('a transfer is imported once, though equal ones of a day all count', async () => {
  const { owner, reception } = await smallClub();
  const first = csv('Taniec;50', 'Taniec;50', 'Prąd;-80');
  expect((await upload(reception, first)).status).toBe(403);
  expect((await upload(owner, 'Dzień dobry')).status).toBe(422);
  expect((await upload(owner, csv('Taniec;dużo'))).status).toBe(422);
  expect((await upload(owner, first)).answer.summary).toMatchObject({ total: 3, added: 2, skipped: 1 });
  expect((await upload(owner, first)).answer.already_imported).toBe(true);
  // Other bytes, so the digest does not match; of three equal lines two are known, which leaves
  // one new transfer.
  const overlapping = await upload(owner, csv('Taniec;50', 'Taniec;50', 'Taniec;50'));
  expect(overlapping.answer.summary).toMatchObject({ added: 1, duplicates: 2 });
});

test('a transfer is booked whole or not at all, once, and above a balance only with consent', async () => {
  const { owner, world } = await smallClub();
  const [dance, chess] = ['ala', 'olek'].map((id) => charge(world, id, 10_000, 'Marzec')) as [
    StoredInvoice,
    StoredInvoice,
  ];
  const { answer } = await upload(owner, csv('Za dzieci;230'));
  const [{ id }] = answer.items;
  const split = (first: number, second: number) => [
    { invoice_id: dance.id, amount: first },
    { invoice_id: chess.id, amount: second },
  ];
  // The transfer brings 23 000 grosze for two debts of 10 000, so this split puts 3 000 too much
  // on the second invoice.
  const good = { expected_version: 1, allocations: split(10_000, 13_000), reviewed: true, accept_overpayment: true };
  const confirm = async (values: object) => {
    const items = [{ transaction_id: id, ...good, ...values }];
    return (await owner(`/payments/bank-imports/${answer.import.id}/confirm`, { items })).answer.settled;
  };

  // Each fault spoils one field of a request that is otherwise accepted; the last leaves 3 000
  // grosze unallocated.
  for (const fault of [
    { accept_overpayment: false },
    { reviewed: false },
    { expected_version: 2 },
    { allocations: split(10_000, 10_000) },
  ]) {
    expect(await confirm(fault)).toBe(0);
  }
  expect(dance.paid_amount).toBe(0);
  // Sending it again settles nothing, not even with a higher expected version, because the
  // transfer is no longer pending.
  expect([await confirm({}), await confirm({}), await confirm({ expected_version: 2 })]).toEqual([1, 0, 0]);
  expect([dance.status, dance.paid_amount, chess.paid_amount]).toEqual(['paid', 10_000, 13_000]);
  expect(world.data.tasks.map(({ name }) => name)).toEqual([`Wyjaśnij nadpłatę: ${chess.name}`]);
  expect((await owner(`/payments/bank-transactions/${id}/restore`, { expected_version: 2 })).status).toBe(409);
});

test('two transfers for one invoice, or a number inside a longer one, are never confident', async () => {
  const { owner, world } = await smallClub();
  const [one, two, three] = ['ala', 'olek', 'ewa'].map((id) => charge(world, id, 10_000, 'Marzec')?.name);
  // The 7 makes the third number part of a longer one. The last title shares nothing but the
  // amount with the three debts, which tie.
  const { answer } = await upload(owner, csv(`${one};100`, `${two};100`, `${two};100`, `${three}7;100`, 'Wpłata;100'));
  expect(answer.items.map(({ suggestion }: BankTransaction) => `${suggestion?.status} ${suggestion?.flags}`)).toEqual([
    'confident ',
    'review shared_invoice',
    'review shared_invoice',
    'review number_boundary',
    'ambiguous amount_common',
  ]);
});

test('the statements to try hold every kind of transfer, and the second format is taken for a duplicate', async () => {
  const owner = await signIn('owner');
  const tryOut = async (extension: string) =>
    (await upload(owner, (await owner(`/sample/statement.${extension}`)).answer)).answer;
  const first = await tryOut('csv');
  expect(first.summary).toMatchObject({ bank: 'mbank', duplicates: 1, skipped: 1 });
  for (const kind of ['confident', 'review', 'split', 'currency', 'overpayment']) {
    // The kinds stand in different fields (status, flags, or the code of a reason for split), so
    // whole suggestions are searched as text.
    expect(JSON.stringify(first.items.map(({ suggestion }: BankTransaction) => suggestion))).toContain(`"${kind}"`);
  }
  const second = await tryOut('sta');
  expect(second.items).toHaveLength(first.summary.incoming);
  for (const { suggestion } of second.items) expect(suggestion.flags).toContain('possible_duplicate');
});

test('a participant without a guardian is expected to pay in person, and nobody is made up', async () => {
  const { owner, world } = await smallClub();
  Object.assign(world.data.participants[2]!, { name: 'Ewa Lis' });
  charge(world, 'ewa', 10_000, 'Marzec');
  // Neither amount equals the 100 owed, so it suggests nothing by itself, and a shared surname is
  // not enough: the full name must be found.
  const lines = ['Data;Tytuł;Kwota;Nadawca', '2026-03-09;Za zajęcia;70;Anna Lis', '2026-03-09;Za zajęcia;80;Ewa Lis'];
  const { items } = (await upload(owner, lines.join('\n'))).answer;
  expect(items.map(({ suggestion }: BankTransaction) => suggestion?.reasons?.[0]?.code)).toEqual([
    undefined,
    'payer_participant',
  ]);
});
