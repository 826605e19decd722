/*
 * Pins down how failures are sorted and put into words: whether a repeat can help, whether it is a
 * conflict, which message belongs to which field, and what is shown for any thrown value. The
 * errors are built by hand, without a server. Language and catalogue are shared by the whole
 * module, so they are put back after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { setCatalogue, setLanguage } from '../../ui/translation';
import { ApiError, errorText, fieldErrors, isConflict, isRetryable, offlineError } from './index';

afterEach(() => {
  setLanguage('pl');
  setCatalogue(undefined);
});

// Status and code each suffice for a conflict: a plain 409 is one, and so is a 400 with
// VERSION_CONFLICT. An offline error has status 0, which counts as worth repeating.
test.each([
  [offlineError(), true, false],
  [new ApiError('Za dużo prób', { status: 429 }), true, false],
  [new ApiError('Awaria', { status: 503, code: 'INVALID_RESPONSE' }), true, false],
  [new ApiError('Zmieniono', { status: 409 }), false, true],
  [new ApiError('Zmieniono', { status: 400, code: 'VERSION_CONFLICT' }), false, true],
  [new ApiError('Sprawdź pola', { status: 422 }), false, false],
])('%s: worth repeating %s, a conflict %s', (error, retryable, conflict) => {
  expect([isRetryable(error), isConflict(error)]).toEqual([retryable, conflict]);
});

// Lists and objects are both read. The first message of a field wins, and empty ones, null and
// entries without a field are left out.
test.each([
  [
    [
      { field: 'name', message: 'Podaj nazwę' },
      { field: 'name', message: 'Za krótka' },
      { field: 'date', message: '' },
    ],
    { name: 'Podaj nazwę' },
  ],
  [
    { name: 'Podaj nazwę', date: ['Za wcześnie', 'Nie ten dzień'], room: null },
    { name: 'Podaj nazwę', date: 'Za wcześnie' },
  ],
  [[null, 'name', { message: 'Bez pola' }], {}],
  [undefined, {}],
])('reads the messages of fields sent as %j', (fields, messages) => {
  expect(fieldErrors(new ApiError('Sprawdź pola', { status: 422, fields }))).toEqual(messages);
});

test('every thrown value gives a text to show', () => {
  expect(errorText(new ApiError('Nie ma takiej grupy'))).toBe('Nie ma takiej grupy');
  expect([errorText('oops'), errorText(new Error('')), errorText(undefined, 'Inny tekst')]).toEqual([
    'Nie udało się połączyć',
    'Nie udało się połączyć',
    'Inny tekst',
  ]);
});

test('an error that stays on screen follows a change of language', () => {
  const english = { 'Nie ma takiej grupy': 'No such group', 'Termin do {0}': 'Due by {0}' };
  setCatalogue(english, english);
  // Made while the language is Polish. `message` is worked out at each reading, so the same
  // objects give "Due by 12:00" after the switch and "Termin do 12:00" after the return.
  const errors = [new ApiError('Nie ma takiej grupy'), new ApiError('Termin do 12:00')];
  const refused = new ApiError('Sprawdź pola', { fields: [{ field: 'group', message: 'Nie ma takiej grupy' }] });
  setLanguage('en');
  expect(fieldErrors(refused)).toEqual({ group: 'No such group' });
  expect(errors.map((error) => errorText(error))).toEqual(['No such group', 'Due by 12:00']);
  setLanguage('pl');
  expect(errors.map((error) => errorText(error))).toEqual(['Nie ma takiej grupy', 'Termin do 12:00']);
});
