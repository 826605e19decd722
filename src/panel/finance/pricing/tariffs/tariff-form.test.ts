/*
 * Checks three steps of the tariff form: the reason for refusing it, the terms made from what was
 * typed, and the notice about another tariff charged as well. The cases start from one valid form
 * and change a few values, so a result can be traced to them.
 */
import { expect, test } from 'vitest';
import type { Tariff } from './api';
import { besideText, type TariffForm, tariffForm, tariffRefusal, tariffTerms } from './tariff-form';

/**
 * A new form for the group `dance` with a valid amount, so the amount is not refused unless a row
 * changes it.
 */
const form = (values: Partial<TariffForm>): TariffForm => ({
  ...tariffForm({ id: 'dance' }),
  amount: '149',
  ...values,
});

// Order matters when several things are wrong. The first row also lacks the season's dates, yet
// the amount is reported; the third also has nobody chosen, yet the dates are. Equal dates pass,
// as a tariff may last one day.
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
  // Compares the whole object: the name is trimmed, 149 zł becomes 14900 grosze, and the 3
  // instalments typed fall back to 1.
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
  // The same typed values survive where the kind or the choice of people uses them.
  expect(tariffTerms(form({ ...typed, kind: 'pass' }))).toMatchObject({ entries: 12, pass_product_id: 'four' });
  expect(tariffTerms(form({ ...typed, kind: 'season', applies_to: 'selected' }))).toMatchObject({
    installments: 3,
    participant_ids: ['ala'],
  });
});

/**
 * A stored tariff for September 2026 to June 2027, which the rows below adjust.
 */
const old = {
  ...tariffTerms(form({ name: 'Abonament', starts: '2026-09-01', ends: '2027-06-30' })),
  id: 'old',
  version: 1,
};
// Months count here, not days: on 14 October a tariff that ended on 1 October is still named, one
// that ended on 30 September is not. For chosen people, the two tariffs must share somebody.
test.each<[string, Partial<TariffForm>, Partial<Tariff>, boolean]>([
  ['a new price beside the old one', { starts: '2027-02-01' }, {}, true],
  ['after it', { starts: '2027-02-01' }, { ends: '2027-01-31' }, false],
  ['before it', { ends: '2026-08-31' }, {}, false],
  ['once it is over', {}, { ends: '2026-09-30' }, false],
  ['in the month in which it ends', {}, { ends: '2026-10-01' }, true],
  ['that is paused', {}, { active: false }, false],
  ['while paused itself', { active: false }, {}, false],
  ['of another group', { group_id: 'chess' }, {}, false],
  ['for something else', { kind: 'pass' }, {}, false],
  ['for one of its people', { applies_to: 'selected', participant_ids: ['ala'] }, {}, true],
  [
    'for others',
    { applies_to: 'selected', participant_ids: ['ala'] },
    { applies_to: 'selected', participant_ids: ['ewa'] },
    false,
  ],
])('a tariff names the one that is charged too: %s', (_, typed, stored, isCharged) => {
  // The third argument fixes today's date, so the rows do not depend on the clock.
  const said = besideText(form(typed), [{ ...old, ...stored }], '2026-10-14');
  expect(said).toBe(isCharged ? 'Oprócz tej taryfy naliczymy też „Abonament”.' : '');
  // With the same id it is the tariff being edited, which is not named beside itself.
  expect(besideText({ ...form(typed), id: 'old' }, [{ ...old, ...stored }], '2026-10-14')).toBe('');
});
