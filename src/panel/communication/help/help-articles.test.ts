/*
 * Checks the article chosen for pairs of error code and role, including pairs that must give none.
 */
import { expect, test } from 'vitest';
import { errorHelpSlug } from './help-articles';

// "constructor" and "toString" exist on every plain object, so they show that the lookups ignore
// inherited names.
test.each([
  ['GROUP_FULL', 'admin', 'uczestnicy-i-zapisy'],
  ['GROUP_FULL', 'parent', 'lista-oczekujacych'],
  ['PAYMENT_NOT_CONFIGURED', 'owner', 'platnosci-online'],
  ['PAYMENT_NOT_CONFIGURED', 'manager', undefined],
  ['MFA_ENROLLMENT_REQUIRED', 'owner', 'bezpieczenstwo-konta'],
  ['VERSION_CONFLICT', 'instructor', 'lista-obecnosci'],
  ['VERSION_CONFLICT', 'reception', undefined],
  ['OFFLINE', 'owner', undefined],
  ['constructor', 'owner', undefined],
  ['GROUP_FULL', 'toString', undefined],
  ['', 'owner', undefined],
])('%s leads a person with the role %s to %s', (code, role, slug) => {
  expect(errorHelpSlug(code, role)).toBe(slug);
});
