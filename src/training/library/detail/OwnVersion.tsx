import { Button, LinkButton, pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { isBuiltin, type LibraryExercise } from '../exercise';

interface Props {
  exercise: LibraryExercise;
  /** The name of the action under way, or "". */
  busy: string;
  onFork: () => void;
  onEdit: () => void;
  onArchive: () => void;
  onOpen: (id: string) => void;
}

/** How the organization makes an exercise its own, and changes one that is. */
export function OwnVersion({ exercise, busy, onFork, onEdit, onArchive, onOpen }: Props) {
  const { archived, editable, forks, builtin_id } = exercise;
  const forkButton = (label: string) => (
    <Button type="button" secondary icon="Copy" disabled={!!busy} busy={busy === 'fork'} onClick={onFork}>
      {label}
    </Button>
  );
  return (
    <>
      {isBuiltin(exercise) ? (
        <>
          <p>
            {translate(
              'Chcesz zmienić przebieg lub opis? Utwórz własną wersję. Oryginał w bibliotece pozostanie bez zmian.',
            )}
          </p>
          {forkButton(translate('Utwórz własną wersję'))}
          {!!forks?.length && (
            <div class="ex-forks">
              {translate('Wersje Twojej organizacji:')}
              {forks.map(({ id, title }) => (
                <LinkButton key={id} disabled={!!busy} onClick={() => onOpen(id)}>
                  {pickLocalized(title)}
                </LinkButton>
              ))}
            </div>
          )}
        </>
      ) : archived ? (
        <>
          <p>
            {translate(
              'Nowa wersja będzie zwykłym ćwiczeniem organizacji. Zarchiwizowany oryginał pozostanie bez zmian.',
            )}
          </p>
          {forkButton(translate('Utwórz nową wersję'))}
        </>
      ) : (
        editable && (
          <div class="line ex-actions">
            <Button type="button" secondary icon="Pencil" disabled={!!busy} onClick={onEdit}>
              {translate('Edytuj ćwiczenie')}
            </Button>
            <Button type="button" secondary danger icon="Archive" disabled={!!busy} onClick={onArchive}>
              {translate('Archiwizuj')}
            </Button>
          </div>
        )
      )}
      {builtin_id && (
        <LinkButton disabled={!!busy} onClick={() => onOpen(builtin_id)}>
          {translate('Zobacz oryginał w bibliotece')}
        </LinkButton>
      )}
    </>
  );
}
