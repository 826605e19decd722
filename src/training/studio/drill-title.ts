import { pickLocalized } from '../../ui';
import { translate } from '../../ui/translation';
import type { LibraryExercise } from '../library';

/** Also of a drill that is not loaded yet, or no longer in the library. */
export function drillTitle(drill: LibraryExercise | undefined): string {
  return pickLocalized(drill?.title) || translate('Ćwiczenie z biblioteki');
}
