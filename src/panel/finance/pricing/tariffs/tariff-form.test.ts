import { expect, test } from 'vitest';
import { type TariffForm, tariffForm, tariffRefusal, tariffTerms } from './tariff-form';

const form = (values: Partial<TariffForm>): TariffForm => ({
  ...tariffForm([{ id: 'dance' }]),
  amount: '149',
  ...values,
});

test.each<[Partial<TariffForm>, string]>([
  [{ amount: '0,00', kind: 'season' }, 'Podaj kwotę taryfy większą od zera.'],
  [{ kind: 'season', starts: '2026-09-01' }, 'Podaj daty rozpoczęcia i zakończenia sezonu.'],
  [
    { starts: '2026-09-02', ends: '2026-09-01', applies_to: 'selected' },
    'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia.',
  ],
  [{ applies_to: 'selected' }, 'Wybierz co najmniej jednego uczestnika.'],
  [{ starts: '2026-09-01', ends: '2026-09-01' }, ''],
])('%o is refused with "%s"', (values, refusal) => {
  expect(tariffRefusal(form(values))).toBe(refusal);
});

test('what was typed for another kind, or for chosen people, is not sent', () => {
  const typed = {
    name: ' Sezon ',
    entries: '12',
    pass_product_id: 'four',
    installments: '3',
    participant_ids: ['ala'],
  };
  expect(tariffTerms(form({ ...typed, kind: 'per_occurrence' }))).toEqual({
    name: 'Sezon',
    group_id: 'dance',
    kind: 'per_occurrence',
    amount: 14900,
    entries: null,
    pass_product_id: null,
    starts: null,
    ends: null,
    prorate: true,
    due_day: 10,
    installments: 1,
    applies_to: 'all',
    participant_ids: [],
    description: '',
    active: true,
  });
  expect(tariffTerms(form({ ...typed, kind: 'pass' }))).toMatchObject({ entries: 12, pass_product_id: 'four' });
  expect(tariffTerms(form({ ...typed, kind: 'season', applies_to: 'selected' }))).toMatchObject({
    installments: 3,
    participant_ids: ['ala'],
  });
});
