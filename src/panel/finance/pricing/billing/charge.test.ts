/*
 * Checks the helpers of charge.ts on small hand-made records, with no server and no rendering. The
 * first tables feed one record at a time to the label and voiding rules and compare the Polish
 * wording. The later cases build a preview, its tariffs and the shared data together, because the
 * answers about groups come from matching all three. The judo charge, the four tariffs and the
 * ended helper are shared by the rows about an empty preview. Today is passed in as a fixed date
 * where a month is compared with it, so the results do not drift with the clock.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from '../../../../core/records';
import type { BillingCharge, BillingPreview, IssuedCharge } from './api';
import {
  billingPeriodLabel,
  canVoid,
  chargeBasisNote,
  groupsWithoutClasses,
  groupsWithoutTariff,
  nothingToIssue,
  paymentLook,
} from './charge';

// Each row overrides a bare charge that has neither status nor payment. The disputed row is
// refused for its paid amount alone, since that invoice status does not block voiding. The waived
// row keeps its own label although its invoice is cancelled.
test.each<[Partial<IssuedCharge>, boolean, string]>([
  [{}, true, 'Do zapłaty'],
  [{ status: 'waived', invoice_status: 'cancelled' }, true, 'Bez opłaty'],
  [{ status: 'void', invoice_status: 'cancelled' }, false, 'Anulowana'],
  [{ paid: 1, invoice_status: 'disputed' }, false, 'Do zapłaty'],
  [{ invoice_status: 'partial' }, false, 'Częściowo opłacona'],
  [{ invoice_status: 'paid' }, false, 'Opłacona'],
])('an issued charge with %o: may be voided %s, reads "%s"', (values, voidable, label) => {
  const charge = { key: 'a', charge_id: 'a', ...values };
  expect([canVoid(charge), paymentLook(charge).label]).toEqual([voidable, label]);
});

// The first basis is 3 classes at 3000 minor units, shown as 30,00 zł, with a non-breaking space
// before the currency. The second row is a pass with a proration, and the proration wins. Its
// season has no end date, which shows as a dash.
test.each<[Partial<BillingCharge>, string, string]>([
  [
    { period: 'M:2026-10', kind: 'per_occurrence', occurrences: 3, base_amount: 3000 },
    'październik 2026',
    '3 × 30,00\u00a0zł',
  ],
  [
    {
      period: 'S:a',
      period_start: '2026-09-01',
      kind: 'pass',
      prorata: { days: 27, total_days: 31, from: '2026-10-05' },
    },
    'Sezon 1 wrz 2026 – —',
    'Proporcjonalnie: 27 z 31 dni (od 5 paź 2026)',
  ],
  [{}, '', ''],
])('a line tells its period and basis (%#)', (values, period, basis) => {
  const line = { key: 'a', ...values };
  expect([billingPeriodLabel(line), chargeBasisNote(line)]).toEqual([period, basis]);
});

const judo = { key: 'a', charge_id: 'a', group_name: 'Judo' };
/**
 * The group id is the first five characters, trimmed: 'judo 2' gives 'judo ' and then 'judo'. So
 * judo has two tariffs, while chess and dance have one each.
 */
const tariffs = ['judo', 'judo 2', 'chess', 'dance'].map((id) => ({ id, group_id: id.slice(0, 5).trim() }));
// All the groups may have one name.
const ended = (tariff_id: string) => ({ tariff_id, group_name: 'Judo', reason: 'outside_period' });
test.each<[Partial<BillingPreview>, boolean, string, string | RegExp]>([
  [{ issued: [judo] }, true, 'Wszystko wystawione', /^Należności za ten okres/],
  // The judo goes on by another tariff.
  [{ issued: [judo], outside: [ended('judo')] }, true, 'Wszystko wystawione', /^Należności/],
  [{ issued: [judo], tariff_ids: ['b'] }, true, 'Wszystko wystawione z wybranych taryf', /^Należności/],
  [
    { issued: [judo], outside: [ended('chess'), ended('dance')] },
    false,
    'Nic do wystawienia',
    'Taryfa nie obejmuje tego miesiąca: 2',
  ],
  [
    {
      issued: [{ ...judo, status: 'void' }],
      skipped: [{ key: 'b', reason: 'no_classes' }],
      outside: [ended('chess')],
    },
    false,
    'Nic do wystawienia',
    'Brak zajęć od dnia zapisu: 1 · Taryfa nie obejmuje tego miesiąca: 1',
  ],
  [{ tariff_ids: ['b'] }, false, 'Nic do wystawienia z wybranych taryf', /^Brak uczestników/],
])('a preview without lines says whether all is issued (%#)', (values, isDone, title, text) => {
  const said = nothingToIssue({ month: '2026-09', preview_hash: '', ...values }, tariffs);
  expect(said).toEqual({ isDone, title, text: expect.stringMatching(text) });
});

test('named are a group that is billed for a month without classes, but not for a past one, and one that meets without a tariff', () => {
  const meeting = (group_id: string, start: string, status = 'scheduled') => ({ id: start, group_id, start, status });
  const data = {
    groups: ['judo', 'chess', 'dance', 'art', 'old'].map((id) => ({ id, name: id === 'old' ? 'judo' : id })),
    participants: [{ id: 'ala' }],
    enrollments: ['judo', 'chess', 'dance', 'art'].map((group_id) => ({
      id: group_id,
      group_id,
      participant_id: 'ala',
      status: 'active',
    })),
    occurrences: [
      meeting('judo', '2026-06-30T15:00:00Z'),
      meeting('chess', '2026-09-02T15:00:00Z', 'cancelled'),
      // Midnight has passed in Warsaw.
      meeting('dance', '2026-08-31T22:30:00Z'),
    ],
  } as unknown as BootstrapData;
  // Judo is billed twice but must be named once, and the group 'old', also named judo, must stay
  // out because nobody is enrolled in it.
  const rows = ['judo', 'judo', 'chess', 'dance'].map((group_name) => ({ key: '', group_name }));
  const leftOut = groupsWithoutTariff(
    {
      month: '2026-09',
      preview_hash: '',
      outside: ['art', 'dance', 'chess'].map((tariff_id) => ({ tariff_id, reason: 'outside_period' })),
    },
    // Art has no class either, and chess has another tariff.
    ['art', 'dance', 'chess', 'chess 2'].map((id) => ({ id, group_id: id.replace(' 2', '') })),
    data,
    '2026-09-10',
  );
  // Dance meets at 22:30 UTC on 31 August, which is 00:30 on 1 September in Warsaw, so it counts
  // for September.
  expect(leftOut.map(({ id }) => id)).toEqual(['dance']);
  const idle = (month: string, shared = data) =>
    groupsWithoutClasses({ month, preview_hash: '', rows }, shared, '2026-09-10').map(({ id }) => id);
  // Judo last met in June and the September class of chess is cancelled, so both are billed
  // without a class.
  expect(idle('2026-09')).toEqual(['judo', 'chess']);
  expect(idle('2026-08')).toEqual([]);
  // Without a single occurrence the data proves nothing, so no group may be called idle.
  expect(idle('2026-09', { ...data, occurrences: [] })).toEqual([]);
});
