import { expect, test } from 'vitest';
import { testMessage } from './provider';

test('one accepted result makes a test a success', () => {
  const results = [{ status: 'accepted' }, { status: 'failed', provider_id: 'x', code: 'FCM_AUTH_FAILED' }];
  expect(testMessage({ results })).toBe('Dostawca przyjął wiadomość próbną (1 z 2). Identyfikator: —');
});

test.each([
  [[{ status: 'skipped' }, { status: 'failed', code: 'APNS_AUTH_INVALID' }], 'Apple odrzucił klucz APNs.'],
  [[{ status: 'failed', code: 'NEW_CODE' }], 'Dostawca nie przyjął wiadomości próbnej (NEW_CODE).'],
  [undefined, 'Dostawca nie przyjął wiadomości próbnej (—).'],
])('%j is a failure', (results, reason) => expect(() => testMessage({ results })).toThrow(reason));
