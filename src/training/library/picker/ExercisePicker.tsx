/*
 * Searches the exercise library in a drawer and hands chosen drills to the caller. The words,
 * discipline and filters together form one query string, which `useExerciseSearch` runs, and each
 * result is drawn as a `PickerRow`. The drawer does not record picks itself: it calls `onPick`,
 * and the caller's `picked` ids come back to mark the rows.
 */
import { useState } from 'preact/hooks';
import { useLoad, useStableCall } from '../../../core/hooks';
import { FilterBar, FilterSelect, SearchField, SideDrawer } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadDisciplines } from '../api';
import { disciplineChoices, disciplineForCategory, offeredPhases } from '../disciplines';
import type { LibraryExercise } from '../exercise';
import { ExerciseFilters } from '../search/ExerciseFilters';
import { ExerciseResults } from '../search/ExerciseResults';
import { emptyExerciseFilters, exerciseQueryString } from '../search/filters';
import { useExerciseSearch } from '../search/use-exercise-search';
import { PickerRow } from './PickerRow';
import './picker.css';

interface Props {
  title: string;
  /** Of the plan's group: chooses the first discipline. */
  category?: string | null;
  /** Of the stage: the first filter. */
  phase?: string | null;
  /** The ids of the drills that the stage holds. */
  picked: readonly string[];
  onPick: (exercise: LibraryExercise) => void;
  onClose: () => void;
}

/** The library in a drawer, for filling a stage of a lesson plan. */
export function ExercisePicker({ title, category, phase, picked, onPick, onClose }: Props) {
  const list = useLoad(loadDisciplines, { key: 'disciplines' });
  // Undefined means that nobody has chosen yet, whereas "" is the deliberate choice of all
  // disciplines.
  const [chosen, choose] = useState<string>();
  const [words, setWords] = useState('');
  // The stage's phase is only a starting value: a later change of the prop does not reach the
  // state, and resetting the filters clears it too.
  const [filters, setFilters] = useState({ ...emptyExerciseFilters, phase: phase ?? '' });
  // Holds a single id, so opening one preview closes the one before.
  const [previewed, preview] = useState('');
  const disciplines = list.data?.items ?? [];
  // Needs `??`: with `||`, choosing all disciplines would jump back to the one of the group's
  // category.
  const discipline = chosen ?? disciplineForCategory(disciplines, category);
  // The second argument is false while the disciplines load, as until then the category still maps
  // to "", which stands for all of them.
  const search = useExerciseSearch(exerciseQueryString(filters, { discipline, q: words.trim() }), !list.loading);
  // `PickerRow` is memoized, and a handler that changed on each render would make it draw again
  // every time.
  const pick = useStableCall(onPick);

  return (
    <SideDrawer narrow className="ex-picker" title={title} onClose={onClose}>
      <FilterBar>
        <SearchField label={translate('Szukaj ćwiczeń')} maxLength={100} value={words} onValue={setWords} />
        <FilterSelect
          label={translate('Dyscyplina')}
          value={discipline}
          options={disciplineChoices(disciplines)}
          onValue={choose}
        />
      </FilterBar>
      <ExerciseFilters
        compact
        filters={filters}
        set={setFilters}
        phases={offeredPhases(disciplines.find(({ key }) => key === discipline))}
        onReset={() => setFilters(emptyExerciseFilters)}
      />
      <ExerciseResults
        search={search}
        empty={translate('Zmień filtry albo wpisz inne słowo.')}
        render={(exercise) => (
          <PickerRow
            exercise={exercise}
            picked={picked.includes(exercise.id)}
            previewed={previewed === exercise.id}
            onPreview={preview}
            onPick={pick}
          />
        )}
      />
    </SideDrawer>
  );
}
