/*
 * Checks the defaults of missing preferences and the wording of a test send, where one accepted
 * entry is enough for success and otherwise the first code found decides the text.
 */
import { expect, test } from 'vitest';
import { choicesOf, testSendResult } from './preferences';

test('what the server leaves out has its default', () => {
  // 'de' is given on purpose: a language other than 'en' must become 'pl'.
  expect(choicesOf({ version: 1, language: 'de' })).toMatchObject({
    email: false,
    matrix: {},
    language: 'pl',
    urgent_bypass: true,
  });
});

test.each([
  [[{ status: 'failed', code: 'X' }, { status: 'accepted' }], 'ok', '(1 z 2)'],
  [
    [{ status: 'failed' }, { status: 'skipped', code: 'QUIET_HOURS' }],
    'error',
    'Wstrzymane do końca ciszy nocnej odbiorcy.',
  ],
  [[{ status: 'failed', code: 'SMTP_550' }], 'error', 'próbnej (SMTP_550).'],
  [null, 'error', 'próbnej (—).'],
])('a test send with %j is told as %s', (results, tone, words) => {
  expect(testSendResult({ results })).toEqual({ tone, text: expect.stringContaining(words) });
});
