/*
 * Checks how a confirmation is prepared for sending and how events without a label of their own
 * are named.
 */
import { expect, test } from 'vitest';
import { confirmationBody, securityEventLabel } from './security';

test('only the codes that were entered confirm a change', () => {
  const password = 'hasło ze spacją ';
  expect(confirmationBody({ password, otp: '', recovery: ' ' })).toEqual({ password });
  expect(confirmationBody({ password, otp: '123456', recovery: ' abcdef 012345 ' })).toEqual({
    password,
    otp: '123456',
    recovery: 'abcdef-012345',
  });
});

test('an unknown event still has a name', () => {
  // "toString" exists on every plain object, so a bare lookup in the table would find an inherited
  // function.
  for (const action of ['password.changed', 'toString', '']) {
    expect(securityEventLabel(action)).toEqual({ label: 'Zdarzenie bezpieczeństwa', icon: 'Info' });
  }
});
