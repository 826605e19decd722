/*
 * Runs the staff's exercise library: one exercise, the training planner or the overview, with the
 * editor as a dialog over any of them. Search, disciplines and the editor's state are held here,
 * above the views, so they outlast a switch between them. Changes made in the detail or the editor
 * are patched into the search results and then followed by a reload.
 */
import { useRef, useState } from 'preact/hooks';
import { useLoad, useMountedRef, useOpened, useQueryParam } from '../../core/hooks';
import { canWrite } from '../../core/session';
import { LinkButton, lazyDialog } from '../../ui';
import { translate } from '../../ui/translation';
import { LazyTrainingPlanner } from '../planner';
import { loadDisciplines } from './api';
import { ExerciseDetail } from './detail/ExerciseDetail';
import type { LibraryExercise } from './exercise';
import { LibraryOverview } from './LibraryOverview';
import type { LibraryProps } from './library-props';
import { useLibrarySearch } from './use-library-search';
import './library.css';

/**
 * The editor's code is fetched through a dynamic import, apart from the library's own.
 */
const ExerciseEditor = lazyDialog(() => import('./editor/ExerciseEditor').then((m) => m.ExerciseEditor));

/** The staff's library. The address says which of its three views is shown. */
export function ExerciseLibrary(props: LibraryProps) {
  // An open exercise takes precedence over `widok`, so closing it returns to whichever view was
  // beneath.
  const [openId, open] = useQueryParam('cwiczenie', { history: 'push' });
  const [view, setView] = useQueryParam('widok', { history: 'push' });
  const disciplines = useLoad(loadDisciplines, { key: 'disciplines' });
  const asked = useLibrarySearch();
  const { dialog: edited, open: edit, close: closeEditor } = useOpened<Partial<LibraryExercise>>();
  const shown = useMountedRef();
  // Part of the detail's key: raising it after a save mounts the detail anew, even when the id is
  // the same.
  const [detailLoads, setDetailLoads] = useState(0);
  const lastOpened = useRef('');
  // Keeps the last id after the detail closes, so the overview can be told where the user came
  // back from.
  if (openId) lastOpened.current = openId;

  // The disciplines are reloaded too, as their counts may have changed.
  const collectionChanged = () => {
    asked.search.retry();
    void disciplines.reload({ silent: true });
  };
  const saved = (exercise: LibraryExercise) => {
    closeEditor();
    // Whoever has gone elsewhere meanwhile is not fetched back.
    if (!shown.current) return;
    // The detail is renewed and the saved record patched in before the reload is asked for.
    setDetailLoads((count) => count + 1);
    asked.search.patch(exercise.id, exercise);
    collectionChanged();
    // A new exercise has an id other than the open one and is opened. For the same id this is
    // skipped, as nothing in the address changes.
    if (exercise.id !== openId) open(exercise.id);
  };

  return (
    <div class="screen ex-library">
      {openId ? (
        <ExerciseDetail
          {...props}
          key={`${openId} ${detailLoads}`}
          id={openId}
          onBack={() => open('')}
          onOpen={open}
          onEdit={edit}
          onChanged={collectionChanged}
          onFavorite={(favorite) => asked.search.patch(openId, { favorite })}
          onArchived={() => asked.search.drop(openId)}
        />
      ) : view === 'trening' ? (
        <>
          <LinkButton icon="ArrowLeft" onClick={() => setView('')}>
            {translate('Wróć do biblioteki')}
          </LinkButton>
          <h1 class="sr-only">{translate('Ułóż trening')}</h1>
          <LazyTrainingPlanner initialDiscipline={asked.discipline} canTransfer={canWrite(props.user, 'learning')} />
        </>
      ) : (
        <LibraryOverview
          asked={asked}
          disciplines={disciplines}
          returnedFrom={lastOpened.current}
          onOpen={open}
          onNew={() => edit({})}
          onPlanner={() => setView('trening')}
        />
      )}
      {edited && <ExerciseEditor initial={edited} onClose={closeEditor} onSaved={saved} />}
    </div>
  );
}
