import { ConfirmDialog, pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { archiveExercise } from '../api';
import type { LibraryExercise } from '../exercise';

interface Props {
  exercise: LibraryExercise;
  onClose: () => void;
  onArchived: () => void;
}

export function ArchiveDialog({ exercise, onClose, onArchived }: Props) {
  return (
    <ConfirmDialog
      title={translate('Zarchiwizować ćwiczenie?')}
      subject={<b>{pickLocalized(exercise.title)}</b>}
      submitLabel={translate('Archiwizuj')}
      cancelLabel={translate('Wróć')}
      send={() => archiveExercise(exercise).then(onArchived)}
      onClose={onClose}
    >
      {translate(
        'Ćwiczenie zniknie z biblioteki organizacji. Konspekty, które je zawierają, zachowają jego pełny opis i rysunek do odczytu.',
      )}
    </ConfirmDialog>
  );
}
