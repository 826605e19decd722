/*
 * Checks the history route as a whole: who may see which parts, and whether the ledger agrees with
 * the balance.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { accountOf } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { charge } from '../invoices/charges';

afterEach(() => void vi.useRealTimers());

test('each viewer gets only what is theirs to see', async () => {
  const { world, reception, parent, instructor } = await smallClub();
  const path = '/participants/ala/history';
  expect((await parent(path)).answer).toMatchObject({ viewer: { manage: false }, guardians: [{ is_me: true }] });
  expect((await parent('/participants/ewa/history')).answer.code).toBe('POLICY_DENIED');
  expect((await instructor(path)).answer.code).toBe('POLICY_DENIED');
  // The rest of a policy that limits nothing; only `deny_read` is added for the reception.
  const scope = { deny_write: [], branch_ids: [], group_ids: [], version: 1 };
  accountOf(world, 'reception').policies = {
    [world.organization.id]: { ...scope, deny_read: ['finance', 'documents'] },
  };
  // The summary must not reveal a count for documents that are withheld.
  const { money, documents, summary } = (await reception(path)).answer;
  expect([money, documents, summary.missing_documents]).toEqual([undefined, undefined, undefined]);
});

test('the ledger tells every movement and adds up to the balance', async () => {
  const { world, owner } = await smallClub();
  const invoice = charge(world, 'ala', 10_000, 'Marzec')!;
  // Adds up to -10 000 + 6 000 + 2 000 - 1 000 = -3 000, the balance expected below.
  for (const [kind, amount] of [
    ['settle', 6_000],
    ['correct', 8_000],
    ['refund-record', 1_000],
  ] as const) {
    // Moves the clock on between the steps, so that each entry has its own time and the order is
    // certain.
    aheadBy(1000);
    // The version is read afresh for each request, since the step before may have raised it.
    await owner(`/invoices/${invoice.id}/${kind}`, {
      amount,
      reference: kind,
      reason: 'Pomyłka',
      expected_version: invoice.version,
    });
  }
  expect((await owner('/participants/ala/history')).answer.money).toMatchObject({
    balance: -3_000,
    outstanding: 3_000,
    ledger: [
      { kind: 'refund', amount: -1_000 },
      { kind: 'correction', amount: 2_000, reference: 'Pomyłka' },
      { kind: 'payment', amount: 6_000 },
      { kind: 'charge', amount: -10_000 },
    ],
  });
});
