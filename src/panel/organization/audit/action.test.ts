/*
 * Pins how action keys are read, one case for each row of the table.
 */
import { expect, test } from 'vitest';
import { describeAuditAction } from './action';

// The odd rows matter most: a doubled dot leaves no gap in the line, a key without words reads
// "zdarzenie", and "constructor" must not find what objects inherit.
test.each([
  ['mfa.recovery_rotated', 'Logowanie dwuskładnikowe', 'wymieniono kod odzyskiwania'],
  ['session.revoked', 'Sesje', 'unieważniono'],
  ['tenant_deletion.requested', 'tenant deletion', 'zgłoszono'],
  ['member.ownership_transferred', 'Członkowie', 'ownership transferred'],
  ['sessions.revoked_others', 'Sesje', 'revoked pozostałe'],
  ['business.legal..published', 'Profil firmy', 'opublikowano dokumenty prawne'],
  ['login', 'login', 'zdarzenie'],
  ['constructor.constructor', 'constructor', 'constructor'],
])('%s reads "%s · %s"', (action, module, line) => expect(describeAuditAction(action)).toEqual({ module, line }));
