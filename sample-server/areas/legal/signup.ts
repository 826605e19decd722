/*
 * Handles the consents ticked at signup in two steps: first the required ones are checked, then
 * all are recorded for the account. The second step does not check again, so the first must have
 * passed.
 */
import type { ConsentKey, SignupFlags } from '../../../src/panel/organization/legal/consents';
import { iso } from '../../clock';
import { refuse, type Sent } from '../../http';
import type { World } from '../../world';
import { giveConsent } from './state';

type Flags = Sent<SignupFlags & { marketing_phone: boolean }>;

export function requireSignupConsents({ terms, privacy, age_adult }: Flags): void {
  if (!terms || !privacy || !age_adult) refuse(422, 'CONSENTS_REQUIRED', 'Zaznacz wymagane zgody.');
}

/** `terms` tells which terms the person has been shown. */
export function keepSignupConsents(world: World, userId: string, sent: Flags, terms: ConsentKey): void {
  // These three are recorded whatever the flags say.
  const keys: ConsentKey[] = [terms, 'privacy_ack', 'age_adult'];
  if (sent.marketing) keys.push('marketing_email');
  if (sent.marketing_phone) keys.push('marketing_phone');
  for (const key of keys) giveConsent(world, userId, key, iso(Date.now()));
}
