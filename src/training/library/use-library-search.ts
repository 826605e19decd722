/*
 * Gathers the search state of the library: the discipline sits in the address, the rest in a form,
 * and both are turned into one query string for the search hook.
 */
import { useForm, useQueryParam } from '../../core/hooks';
import { emptyExerciseFilters, exerciseQueryString } from './search/filters';
import { useExerciseSearch } from './search/use-exercise-search';

export type Scope = 'all' | 'favorites' | 'custom';

/** What the library is asked for, and what it finds. It outlives a visit to an exercise. */
export function useLibrarySearch() {
  const [discipline, setDiscipline] = useQueryParam('dyscyplina', { history: 'push' });
  const { form, change } = useForm({ scope: 'all' as Scope, words: '', filters: emptyExerciseFilters });
  const { scope, filters } = form;
  const q = form.words.trim();
  // Filters alone do not start a search; a discipline, some words or a narrower scope does. Words
  // of nothing but spaces count as none, since they are trimmed first.
  const searching = !!discipline || !!q || scope !== 'all';
  const query = exerciseQueryString(filters, {
    discipline,
    q,
    favorites: scope === 'favorites' && '1',
    source: scope === 'custom' && 'custom',
  });
  return { ...form, change, discipline, setDiscipline, searching, search: useExerciseSearch(query, searching) };
}

export type LibrarySearch = ReturnType<typeof useLibrarySearch>;
