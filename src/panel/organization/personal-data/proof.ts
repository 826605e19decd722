/*
 * Turns the typed password and code into the proof that requests carry, and tells whether enough
 * has been typed to send one.
 */
import { recoveryCode } from '../../../core/numbers';
import type { Proof } from '../account/api';

/** What is typed to confirm a grave step. `code` is the authenticator's or a recovery code. */
export interface TypedProof {
  password: string;
  code: string;
}

export const noProof: TypedProof = { password: '', code: '' };

const recoveryCodePattern = /^[0-9a-f]{6}-[0-9a-f]{6}$/i;

/**
 * The shape decides the field: "ABCdef012345" becomes "ABCdef-012345" and goes as recovery, while
 * "123456" goes as otp. A blank code gives no field at all.
 */
function splitSecondFactor(typed: string): Pick<Proof, 'otp' | 'recovery'> {
  const code = recoveryCode(typed);
  if (!code) return {};
  return recoveryCodePattern.test(code) ? { recovery: code } : { otp: code };
}

/**
 * Spreading false or undefined adds nothing, so a code typed but not needed is dropped. The
 * password is not trimmed, as spaces may be part of it.
 */
export function proofBody({ password, code }: TypedProof, needsCode?: boolean): Proof {
  return { password, ...(needsCode && splitSecondFactor(code)) };
}

/**
 * Checks only that the fields are filled, not that a code has a valid shape.
 */
export function isProofComplete({ password, code }: TypedProof, needsCode?: boolean): boolean {
  return password !== '' && (!needsCode || code.trim() !== '');
}
