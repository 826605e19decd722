/*
 * Checks what the profile tabs show for given figures: tones, labels, signs, the order of events
 * and the facts of a document. Expected amounts are built with the same `formatMoney`, so the
 * tests hold the choice of amount and label, not the format of money. Each test calls the
 * functions directly, with nothing drawn.
 */
import { expect, test } from 'vitest';
import { formatMoney } from '../../../../core/money';
import { formatSignedMoney } from '../format';
import type { ProfileEnrollment, ProfileMoney } from '../history';
import { documentFacts } from './documents';
import { balanceTile, rateTone, recentEvents } from './overview';

test('the tones of the attendance rate change at 80 and at 60', () => {
  expect([80, 79, 60, 59, 0, null].map(rateTone)).toEqual(['green', 'amber', 'amber', 'red', 'red', undefined]);
});

// A negative balance is a debt and is shown without its sign: -500 gives "Do zapłaty" with 500.
// With a balance of 0, an overdue 500 changes only the tone, from green to red.
test.each([
  [0, 0, 'Saldo', 'Rozliczone', 'green'],
  [0, 500, 'Saldo', 'Rozliczone', 'red'],
  [-500, 0, 'Do zapłaty', formatMoney(500), 'amber'],
  [500, 0, 'Nadpłata', formatMoney(500), 'green'],
])('a balance of %i with %i overdue', (balance, overdue, label, value, tone) => {
  expect(balanceTile({ balance, overdue })).toEqual({ label, value, tone });
});

test('a debt has a real minus sign, and zero has none', () => {
  expect([-100, 0, 100].map((amount) => formatSignedMoney(amount)[0])).toEqual(['−', '0', '+']);
});

test('the twelve newest events, compared as instants; equal ones keep their order', () => {
  // As text, 11:00+01:00 would sort after 10:30Z. As an instant it is 10:00Z, the same as the
  // payment of 200.
  const moved: ProfileEnrollment = {
    id: 'e',
    participant_id: 'p',
    group_id: 'g',
    status: 'transferred',
    group_name: '',
    created_at: '2026-03-20T09:00:00Z',
    cancelled_at: '2026-03-20T11:00:00+01:00',
    transferred_to: { name: 'Judo' },
  };
  const entry = (created_at: string, amount: number, kind = 'payment') => ({
    id: created_at,
    kind,
    amount,
    created_at,
  });
  // The charge is the newest entry, yet the expected list starts with the payment of 300, so
  // charges are no events here.
  const ledger = [
    ...Array.from({ length: 15 }, (_, day) => entry(`2026-02-${10 + day}T10:00:00Z`, 100)),
    entry('2026-03-20T10:00:00Z', 200),
    entry('2026-03-20T10:30:00Z', 300),
    entry('2026-03-21T10:00:00Z', -400, 'charge'),
  ];
  const events = recentEvents({ enrollments: [moved], money: { ledger } as ProfileMoney });
  expect(events).toHaveLength(12);
  expect(events.slice(0, 4).map(({ text }) => text)).toEqual([
    `Wpłata ${formatMoney(300)}`,
    'Przeniesienie z „Grupa archiwalna” do „Judo”',
    `Wpłata ${formatMoney(200)}`,
    'Zapis do grupy „Grupa archiwalna”',
  ]);
});

test('a document names only those who accepted its present version, each once', () => {
  const by = (version: number, name: string) => ({ version, name });
  // 23:30 UTC on 9 March is already 00:30 on 10 March in Poland, which is the day expected below.
  const document = { id: 'd', name: 'Regulamin', version: 3, accepted_at: '2026-03-09T23:30:00Z' };
  // Without `current_accepted` the date stays out, even though `accepted_at` is set.
  expect(documentFacts({ ...document, accepted_by: [by(2, 'Anna'), by(2, 'Marek')] })).toBe('Wersja 3');
  const accepted_by = [by(2, 'Ewa'), by(3, 'Anna'), by(3, 'Marek'), by(3, 'Anna')];
  expect(documentFacts({ ...document, current_accepted: true, accepted_by })).toBe(
    'Wersja 3 · zaakceptowano 10\u00a0mar\u00a02026 · Anna, Marek',
  );
});
