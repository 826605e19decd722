/*
 * Words a number of classes in Polish, with fixed phrases for 0 and 1.
 */
import { plural, translate } from '../../../ui/translation';

/** "brak zajęć", "jedne zajęcia", "3 zajęcia". */
export function classCountText(count: number): string {
  if (count === 0) return translate('brak zajęć');
  if (count === 1) return translate('jedne zajęcia');
  return plural(count, 'zajęcia', 'zajęcia', 'zajęć');
}
