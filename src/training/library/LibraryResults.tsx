import type { ComponentChildren } from 'preact';
import { FilterSelect, LinkButton, pickLocalized } from '../../ui';
import { text, translate } from '../../ui/translation';
import { disciplineChoices, type ExerciseDiscipline, offeredPhases } from './disciplines';
import type { LibraryExercise } from './exercise';
import { ExerciseFilters } from './search/ExerciseFilters';
import { ExerciseResults } from './search/ExerciseResults';
import { emptyExerciseFilters } from './search/filters';
import type { LibrarySearch, Scope } from './use-library-search';

const emptyTexts = {
  all: text('Zmień filtry albo wpisz inne słowo.'),
  favorites: text('Dodaj ćwiczenia do ulubionych gwiazdką, aby mieć je pod ręką.'),
  custom: text('Utwórz własne ćwiczenie lub własną wersję ćwiczenia z biblioteki.'),
} satisfies Record<Scope, string>;

interface Props {
  asked: LibrarySearch;
  disciplines: readonly ExerciseDiscipline[];
  render: (exercise: LibraryExercise) => ComponentChildren;
}

export function LibraryResults({ asked, disciplines, render }: Props) {
  const chosen = disciplines.find(({ key }) => key === asked.discipline);
  const resetFilters = () => asked.change({ filters: emptyExerciseFilters });
  const showAll = () => {
    asked.setDiscipline('');
    resetFilters();
  };
  return (
    <section class="block">
      <div class="ex-crumbs">
        {asked.discipline ? (
          <LinkButton icon="ArrowLeft" onClick={showAll}>
            {translate('Wszystkie dyscypliny')}
          </LinkButton>
        ) : (
          <FilterSelect
            label={translate('Dyscyplina')}
            value=""
            options={disciplineChoices(disciplines)}
            onValue={asked.setDiscipline}
          />
        )}
        {chosen && <h2>{pickLocalized(chosen.name)}</h2>}
      </div>
      <ExerciseFilters
        filters={asked.filters}
        set={(filters) => asked.change({ filters })}
        phases={offeredPhases(chosen)}
        onReset={resetFilters}
      />
      <ExerciseResults search={asked.search} render={render} empty={translate(emptyTexts[asked.scope])} />
    </section>
  );
}
