/*
 * Chooses by role what the section shows: homework for a parent, the full library for those whom
 * `isTeam` accepts, and for anyone else a notice that the library is meant for staff.
 */
import { isTeam } from '../../core/session';
import { PanelEmptyState } from '../../ui';
import { translate } from '../../ui/translation';
import { ExerciseLibrary } from './ExerciseLibrary';
import { FamilyHomework } from './FamilyHomework';
import type { LibraryProps } from './library-props';

export function ExerciseLibrarySection(props: LibraryProps) {
  if (props.user.role === 'parent') return <FamilyHomework />;
  if (isTeam(props.user.role)) return <ExerciseLibrary {...props} />;
  return (
    <PanelEmptyState
      icon="Dumbbell"
      title={translate('Biblioteka ćwiczeń jest dostępna dla kadry')}
      text={translate('Wybierz moduł z nawigacji.')}
    />
  );
}
