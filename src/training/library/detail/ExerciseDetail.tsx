import { useState } from 'preact/hooks';
import { errorText, failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useLoad, useMountedRef, useOpened } from '../../../core/hooks';
import { isTeam } from '../../../core/session';
import { Button, ErrorState, LinkButton, LoadingState, Notice, ScreenOutcome } from '../../../ui';
import { translate } from '../../../ui/translation';
import { forkExercise, loadExercise, setFavorite } from '../api';
import { isBuiltin, type LibraryExercise } from '../exercise';
import { IconNote } from '../IconNote';
import { phaseLabel } from '../labels';
import type { LibraryProps } from '../library-props';
import { ExercisePrintSheet } from '../print/ExercisePrintSheet';
import { PrintButton } from '../print/PrintButton';
import { AddToLessonPlanDialog } from './AddToLessonPlanDialog';
import { ArchiveDialog } from './ArchiveDialog';
import { ExerciseDetailBody } from './ExerciseDetailBody';
import { ExerciseHead } from './ExerciseHead';
import { OwnVersion } from './OwnVersion';
import { ShareHomeworkDialog } from './ShareHomeworkDialog';

interface Props extends LibraryProps {
  id: string;
  onBack: () => void;
  onOpen: (id: string) => void;
  onEdit: (exercise: LibraryExercise) => void;
  /** The library has gained or lost an exercise. */
  onChanged: () => void;
  onFavorite: (favorite: boolean) => void;
  onArchived: () => void;
}

export function ExerciseDetail(props: Props) {
  const { id, user, data, onBack, onOpen, onEdit, onChanged } = props;
  const loaded = useLoad(() => loadExercise(id), { key: id });
  const action = useAction();
  const { dialog, open, close } = useOpened<'plan' | 'share' | 'archive'>();
  const [notice, setNotice] = useState('');
  const shown = useMountedRef();
  const { data: exercise } = loaded;
  const busy = !!action.busy;
  const backLabel = translate('Wróć do biblioteki');

  if (!exercise) {
    if (loaded.loading) return <LoadingState rows={5} />;
    return (
      <>
        <LinkButton icon="ArrowLeft" onClick={onBack}>
          {backLabel}
        </LinkButton>
        <h1 class="sr-only">{translate('Biblioteka ćwiczeń')}</h1>
        <ErrorState text={errorText(loaded.error)} onRetry={loaded.reload} />
      </>
    );
  }

  const { archived, favorite, family_safe } = exercise;
  const run = (name: string, work: () => Promise<void>) => {
    setNotice('');
    return action.run(work, { name });
  };
  const toggleFavorite = () =>
    run('star', async () => {
      await setFavorite(id, !favorite);
      loaded.patch((old) => ({ ...old, favorite: !favorite }));
      props.onFavorite(!favorite);
    });
  const fork = () =>
    run('fork', async () => {
      const copy = await forkExercise(id);
      onChanged();
      // Whoever has gone elsewhere meanwhile is not fetched back.
      if (!shown.current) return;
      onOpen(copy.id);
      onEdit(copy);
    });

  return (
    <>
      <ExerciseHead
        exercise={exercise}
        eyebrow={joinFacts(
          phaseLabel(exercise.phase),
          !isBuiltin(exercise) && translate('Ćwiczenie organizacji'),
          archived && translate('Zarchiwizowane'),
        )}
        backLabel={backLabel}
        onBack={onBack}
      >
        {(!archived || favorite) && (
          <Button
            type="button"
            secondary
            icon="Star"
            className="ex-favorite"
            aria-pressed={!!favorite}
            disabled={busy}
            onClick={toggleFavorite}
          >
            {favorite ? translate('W ulubionych') : translate('Ulubione')}
          </Button>
        )}
        {!archived && (
          <Button type="button" icon="NotebookPen" disabled={busy} onClick={() => open('plan')}>
            {translate('Dodaj do konspektu')}
          </Button>
        )}
        {!archived && family_safe && isTeam(user.role) && (
          <Button type="button" secondary icon="Send" disabled={busy} onClick={() => open('share')}>
            {translate('Wyślij rodzinom')}
          </Button>
        )}
        <PrintButton disabled={busy}>
          <ExercisePrintSheet exercise={exercise} />
        </PrintButton>
      </ExerciseHead>
      {archived && (
        <Notice tone="muted" icon="Archive" live="status">
          {translate(
            'To ćwiczenie jest zarchiwizowane. Pozostaje do odczytu w konspektach, które je zawierają. Aby znów go używać, utwórz jego nową wersję.',
          )}
        </Notice>
      )}
      <ScreenOutcome error={failureText(action.error)} notice={notice} busy={busy} />
      <ExerciseDetailBody
        exercise={exercise}
        aside={
          family_safe ? (
            <IconNote icon="House">{translate('Można wysłać rodzinom jako ćwiczenie domowe.')}</IconNote>
          ) : (
            <IconNote icon="ShieldCheck">{translate('Ćwiczenie do wykonania pod okiem prowadzącego.')}</IconNote>
          )
        }
        footer={
          <OwnVersion
            exercise={exercise}
            busy={action.busy}
            onFork={fork}
            onEdit={() => onEdit(exercise)}
            onArchive={() => open('archive')}
            onOpen={onOpen}
          />
        }
      />
      {dialog === 'plan' && (
        <AddToLessonPlanDialog
          exercise={exercise}
          data={data}
          onSaved={props.onPlanSaved}
          onClose={close}
          onDone={(message) => {
            close();
            action.clear();
            setNotice(message);
          }}
        />
      )}
      {dialog === 'share' && <ShareHomeworkDialog exercise={exercise} data={data} onClose={close} />}
      {dialog === 'archive' && (
        <ArchiveDialog
          exercise={exercise}
          onClose={close}
          onArchived={() => {
            props.onArchived();
            onChanged();
            if (shown.current) onBack();
          }}
        />
      )}
    </>
  );
}
