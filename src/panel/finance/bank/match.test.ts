/*
 * Checks the wording of match reasons and the fallbacks for unknown codes. "constructor" is a
 * property that plain objects inherit, so that case proves the lookup does not mistake it for an
 * entry.
 */
import { expect, test } from 'vitest';
import type { MatchSuggestion } from './api';
import { matchLook, matchReasonText, matchWarningText } from './match';

test.each([
  ['amount_exact', '14900', 'Kwota równa saldu 149,00\u00a0zł'],
  ['number_suffix', '0149', 'Końcówka numeru w tytule: 0149'],
  ['split', 5, 'Jeden przelew za 5 należności'],
  ['constructor', 1, ''],
])('the reason %s', (code, value, expected) => expect(matchReasonText({ code, value })).toBe(expected));

test('what a newer server adds is no match and no warning', () => {
  expect(matchLook({ status: 'likely' } as unknown as MatchSuggestion).label).toBe('Brak dopasowania');
  expect(matchWarningText('late')).toBe('');
});
