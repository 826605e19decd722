/*
 * Pins down the rules of the registration form without rendering it: number checks, the order in
 * which problems are reported, merging of register data, the shape of the request and the step a
 * refusal opens. The look-up tests call withTaxpayer repeatedly on its own result, because its
 * behaviour depends on what earlier calls noted in filled.
 */
import { expect, test } from 'vitest';
import { ApiError } from '../../../core/api';
import {
  isValidNip,
  type RegistrationForm,
  refusedStep,
  registrationRequest,
  stepProblem,
  withTaxpayer,
} from './registration';

const blank: RegistrationForm = { participants: 50 };

// 1111111111 would pass the checksum, as its sum of 45 leaves 1, so it is refused by the rule
// against one repeated digit. The last row has only nine digits.
test.each([
  ['5260250274', true],
  ['526-025 02-74', true],
  ['5260250275', false],
  ['1111111111', false],
  // Its weighted sum leaves 10.
  ['1234567890', false],
  ['526025027', false],
])('NIP %s', (nip, valid) => expect(isValidNip(nip)).toBe(valid));

/**
 * Has no repeated password, so used unchanged it passes the other checks and fails only the
 * comparison.
 */
const owner = { name: 'Marta', email: 'm@zuraw.test', password: 'x'.repeat(12) };

// Some rows hold two faults on purpose, to fix which one is reported first.
test.each([
  [0, { organization: ' ', tax_no: '1' }, 'Podaj nazwę organizacji'],
  [0, { organization: 'Żuraw', tax_no: '1', regon: '1' }, 'NIP ma nieprawidłową sumę kontrolną'],
  [0, { organization: 'Żuraw', regon: '1234567890' }, 'REGON: 9 lub 14 cyfr'],
  [0, { organization: 'Żuraw', tax_no: '', regon: '12345678901234' }, ''],
  [1, {}, ''],
  [1, { postal_code: '00950' }, 'Kod pocztowy w formacie 00-000'],
  [2, { ...owner, email: 'm@zuraw' }, 'Podaj poprawny e-mail'],
  [2, { ...owner, password: 'x'.repeat(11), password2: 'x'.repeat(11) }, 'Hasło musi mieć co najmniej 12 znaków'],
  [2, owner, 'Hasła nie są takie same'],
])('step %i with %o', (step, typed, problem) => expect(stepProblem(step, { ...blank, ...typed })).toBe(problem));

const first = { name: 'Żuraw', regon: '000000017', street: 'Polna 1', postal_code: '00-950', city: 'Warszawa' };

// The typed street is noted as filled because the register brings one, so it may be replaced. The
// city is null there, so 'Łódź' is not noted and stays.
test('a look-up spares a typed name, and a typed address only where the register has none', () => {
  const form = withTaxpayer(
    { ...blank, organization: 'Moja', street: 'Moja 1', city: 'Łódź' },
    { ...first, city: null },
  );
  expect(form).toMatchObject({ organization: 'Moja', regon: '000000017', street: 'Polna 1', city: 'Łódź' });
});

// The first look-up brings no street, so filled has none. The second one does, notes 'Moja 1' as
// filled and can then replace it.
test('an address that was typed because the register had none makes way for that of another number', () => {
  const typed = { ...withTaxpayer(blank, { name: 'Takt' }), street: 'Moja 1', city: 'Łódź' };
  expect(withTaxpayer(typed, first)).toMatchObject({ street: 'Polna 1', postal_code: '00-950', city: 'Warszawa' });
});

// 'Polna 1/4' no longer equals the noted 'Polna 1' and is kept. Values that still match are
// replaced, or cleared where the new entry has none.
test('a second look-up replaces what the first filled in, unless it was changed', () => {
  const changed = { ...withTaxpayer(blank, first), street: 'Polna 1/4' };
  const form = withTaxpayer(changed, { name: 'Takt', regon: '', street: 'Próbna 3', city: 'Kraków' });
  expect(form).toMatchObject({
    organization: 'Takt',
    regon: undefined,
    street: 'Polna 1/4',
    postal_code: undefined,
    city: 'Kraków',
  });
});

// Strict equality also tells an absent key from an undefined one, so password2 and filled must
// really be gone. Here terms follows org_terms_dpa, not the tick named terms.
test('the request holds what was touched, and the consent to calls only with a phone number', () => {
  const form = { ...blank, password: 'a', password2: 'a', phone: '', filled: {} };
  const ticks = { org_terms_dpa: true, terms: false, privacy_ack: true, marketing_phone: true };
  expect(registrationRequest(form, ticks, 'en')).toStrictEqual({
    password: 'a',
    phone: '',
    participants: 50,
    industry: '',
    terms: true,
    privacy: true,
    age_adult: false,
    marketing: false,
    marketing_phone: false,
    locale: 'en',
  });
  expect(registrationRequest({ ...form, phone: '600' }, ticks, 'pl').marketing_phone).toBe(true);
});

// When several fields are refused, the first one decides: regon comes before email, so step 0
// opens.
test.each([
  [{ fields: { regon: 'Zły', email: 'Zły' } }, 0],
  [{ fields: { password: 'Złe' } }, 2],
  [{ code: 'ACCOUNT_EXISTS' }, 2],
  [{ fields: { city: 'Złe' } }, 3],
])('a refusal %o opens step %i', (details, step) => expect(refusedStep(new ApiError('Nie', details))).toBe(step));
