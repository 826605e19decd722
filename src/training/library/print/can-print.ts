/*
 * Tells whether printing can be offered: never on a native platform, elsewhere only with a global
 * `print` function.
 */
import { isNative } from '../../../core/platform';

export function canPrint(): boolean {
  return !isNative && typeof globalThis.print === 'function';
}
