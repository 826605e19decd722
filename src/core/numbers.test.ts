import { expect, test } from 'vitest';
import { plainNumber, recoveryCode } from './numbers';

test.each([
  // As a phone's contacts copy it: with marks of direction, and with blanks and hyphens that don't break.
  [plainNumber, '\u202a+48 (600)\u00a0600\u2011600\u202c', '+48600600600'],
  [plainNumber, '526.025-02-74 ', '5260250274'],
  [recoveryCode, 'ABCdef 012345', 'ABCdef-012345'],
  [recoveryCode, 'abcdef-012345', 'abcdef-012345'],
  [recoveryCode, '123 456', '123456'],
])('%o takes "%s" as it is written', (read, typed, plain) => {
  expect(read(typed)).toBe(plain);
});
