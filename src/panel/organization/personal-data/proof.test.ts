/*
 * Pins how proofBody sorts a typed code: outer spaces go, a missing dash is added, a blank or
 * unneeded code adds no key, and the password keeps its spaces.
 */
import { expect, test } from 'vitest';
import { proofBody } from './proof';

test.each([
  [' ABCdef-012345 ', true, { recovery: 'ABCdef-012345' }],
  ['ABCdef012345', true, { recovery: 'ABCdef-012345' }],
  ['123456', true, { otp: '123456' }],
  ['  ', true, {}],
  ['123456', false, {}],
])('the code "%s", asked for: %s', (code, needsCode, sent) => {
  expect(proofBody({ password: ' p ', code }, needsCode)).toStrictEqual({ password: ' p ', ...sent });
});
