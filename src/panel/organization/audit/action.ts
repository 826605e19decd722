/*
 * Splits an action key into words and translates those that the label tables know; the others stay
 * as they are.
 */
import { entryOf } from '../../../core/tables';
import { moduleLabels, nounLabels, verbLabels } from './labels';

/** `mfa.recovery_rotated` gives "Logowanie dwuskładnikowe" and "wymieniono kod odzyskiwania". */
export function describeAuditAction(action: string): { module: string; line: string } {
  const [key = '', ...rest] = action.split('.');
  // The filter drops the empty word that a doubled dot leaves: "legal..published" gives "legal"
  // and "published".
  const words = rest.join('_').split('_').filter(Boolean);
  const verb = entryOf(verbLabels, words.at(-1));
  // A known last word is the verb and moves to the front; without one, all words keep their order.
  const nouns = (verb ? words.slice(0, -1) : words).map((word) => entryOf(nounLabels, word) ?? word);
  return {
    module: entryOf(moduleLabels, key) ?? key.replaceAll('_', ' '),
    line: (verb ? [verb, ...nouns] : nouns).join(' ') || 'zdarzenie',
  };
}
