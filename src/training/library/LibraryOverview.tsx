import { useMemo, useState } from 'preact/hooks';
import { errorText } from '../../core/api';
import { type Loaded, useStableCall } from '../../core/hooks';
import { Button, ErrorState, LoadingState, ScreenHeader, ScreenOutcome, SearchField, SegmentedTabs } from '../../ui';
import { translate } from '../../ui/translation';
import { type DisciplineList, setFavorite } from './api';
import { DisciplineGrid } from './DisciplineGrid';
import type { LibraryExercise } from './exercise';
import { LibraryResults } from './LibraryResults';
import { ExerciseCard } from './search/ExerciseCard';
import type { LibrarySearch } from './use-library-search';

interface Props {
  asked: LibrarySearch;
  disciplines: Loaded<DisciplineList>;
  /** The id of the exercise that was open last. */
  returnedFrom: string;
  onOpen: (id: string) => void;
  onNew: () => void;
  onPlanner: () => void;
}

export function LibraryOverview({ asked, disciplines, returnedFrom, onOpen, onNew, onPlanner }: Props) {
  const [starError, setStarError] = useState('');
  const [listedOnReturn] = useState(asked.search.items);
  const open = useStableCall(({ id }: LibraryExercise) => onOpen(id));
  const toggle = useStableCall(async ({ id, favorite }: LibraryExercise) => {
    setStarError('');
    await setFavorite(id, !favorite);
    asked.search.patch(id, { favorite: !favorite });
  });
  const star = useMemo(() => ({ toggle, onRefused: setStarError }), []);
  const choose = useStableCall((key: string) => {
    asked.setDiscipline(key);
    window.scrollTo(0, 0);
  });
  const total = disciplines.data?.total;
  const items = disciplines.data?.items ?? [];

  return (
    <>
      <ScreenOutcome error={starError} notice="" busy={false} />
      <div class="ex-top">
        <ScreenHeader
          title={translate('Biblioteka ćwiczeń')}
          subtitle={
            total
              ? translate(
                  '{0} gotowych ćwiczeń z opisem i rysunkiem. Dobierz do grupy, dodaj do konspektu, wydrukuj.',
                  total,
                )
              : translate('Gotowe ćwiczenia z opisem i rysunkiem dla prowadzących.')
          }
          action={
            <Button type="button" secondary icon="Plus" onClick={onNew}>
              {translate('Własne ćwiczenie')}
            </Button>
          }
        />
        <div class="ex-toolbar">
          <Button type="button" secondary icon="NotebookPen" onClick={onPlanner}>
            {translate('Ułóż trening')}
          </Button>
          <SearchField
            label={translate('Szukaj ćwiczeń')}
            placeholder={translate('Szukaj: np. podanie, rozgrzewka, koordynacja')}
            maxLength={100}
            value={asked.words}
            onValue={(words) => asked.change({ words })}
          />
          <SegmentedTabs
            label={translate('Zakres biblioteki')}
            value={asked.scope}
            onChange={(scope) => asked.change({ scope })}
            items={[
              { key: 'all', label: translate('Wszystkie') },
              { key: 'favorites', label: translate('Ulubione') },
              { key: 'custom', label: translate('Własne') },
            ]}
          />
        </div>
      </div>
      {!disciplines.data ? (
        disciplines.loading ? (
          <LoadingState rows={4} />
        ) : (
          <ErrorState text={errorText(disciplines.error)} onRetry={disciplines.reload} />
        )
      ) : asked.searching ? (
        <LibraryResults
          asked={asked}
          disciplines={items}
          render={(exercise) => (
            <ExerciseCard
              exercise={exercise}
              onOpen={open}
              star={star}
              returnedFrom={exercise.id === returnedFrom && asked.search.items === listedOnReturn}
            />
          )}
        />
      ) : (
        <DisciplineGrid disciplines={items} onChoose={choose} />
      )}
    </>
  );
}
