/*
 * Tests the rules of the review form: which fields the local check refuses, how a server's refusal
 * becomes field messages, and when the preview carries the organization's name. The validation
 * cases override parts of one valid draft, and `refusal` builds the errors, so a row states only
 * what matters to it.
 */
import { expect, test } from 'vitest';
import { ApiError } from '../../../../core/api';
import { reviewErrorMessage } from '../review';
import { formOf, previewOf, refusalErrors, validateReviewForm } from './form';

/**
 * Its text is exactly as long as the minimum of 20, so the draft passes until a case overrides
 * something.
 */
const good = { ...formOf(), rating: 4, text: 'a'.repeat(20) };
const refusal = (code: string, ...fields: object[]) => new ApiError('Sprawdź pola', { code, status: 422, fields });

// The emoji is one code point but two UTF-16 units. Eighty of them therefore fit the title, while
// ten are refused as a text although their `length` is 20. Spaces around 19 letters do not help
// either.
test.each([
  [{ title: '🏀'.repeat(80), text: '🏀'.repeat(20) }, []],
  [{ rating: 0, title: 'a'.repeat(81) }, ['rating', 'title']],
  [{ text: `  ${'a'.repeat(19)}  ` }, ['text']],
  [{ text: '🏀'.repeat(10) }, ['text']],
  [{ text: 'a'.repeat(1501) }, ['text']],
])('lengths count code points of the trimmed text: case %#', (values, refused) => {
  expect(Object.keys(validateReviewForm({ ...good, ...values }))).toEqual(refused);
});

// A content refusal that names `author` lands on the text, and one without a rule keeps the
// server's message. `RATE_LIMITED` gives null even though it names a field of the form.
test.each([
  [
    refusal('REVIEW_LINKS', { field: 'title', rule: 'url' }),
    { title: 'Tytuł: Usuń proszę linki i adresy stron — opinie nie mogą ich zawierać.' },
  ],
  [refusal('REVIEW_LANGUAGE', { field: 'author', rule: 'spam' }), { text: 'Opinia: Popraw proszę treść opinii.' }],
  [refusal('REVIEW_LANGUAGE'), { text: 'Sprawdź pola' }],
  [refusal('VALIDATION', { field: 'rating', message: 'Zła' }, { field: 'x', message: 'Inna' }), { rating: 'Zła' }],
  [refusal('VALIDATION', { field: 'x', message: 'Inna' }), null],
  [refusal('RATE_LIMITED', { field: 'text', message: 'Inna' }), null],
])('a refusal goes to the field that it names: case %#', (error, errors) => {
  expect(refusalErrors(error)).toEqual(errors);
});

test('a refusal of other fields tells their messages', () => {
  const error = refusal('VALIDATION', { field: 'x', message: 'Raz' }, { field: 'y', message: 'Dwa' });
  expect(reviewErrorMessage(error)).toBe('Sprawdź pola: Raz; Dwa');
});

test('the preview names the organization only where it may be published', () => {
  const form = { ...good, show_organization: true };
  // Lacks `can_show_organization`, so the person's wish to show the name is not enough until the
  // last case adds it.
  const person = { can_write: true, role: 'instructor', organization: 'Klub' };
  expect(previewOf(form, person)).toMatchObject({ role_label: 'Prowadzący', organization: '' });
  expect(previewOf(form, { ...person, can_show_organization: true }).organization).toBe('Klub');
});
