/*
 * Shows the state of a search as a list, leaving the look of each item to the caller's `render`.
 * Without items there is one full-size state: an error, loading or nothing found. With items the
 * list stays in place while the next answer is awaited, marked as outdated if it belongs to an
 * earlier query.
 */
import { type ComponentChildren, Fragment } from 'preact';
import { ErrorState, LinkButton, LoadingState, Notice, PanelEmptyState, ShowMore } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { LibraryExercise } from '../exercise';
import type { ExerciseSearch } from './use-exercise-search';
import './search.css';

interface Props {
  search: ExerciseSearch;
  /** Gives an item of the list. */
  render: (exercise: LibraryExercise) => ComponentChildren;
  /**
   * Explains an empty result, below the fixed title.
   */
  empty: string;
}

export function ExerciseResults({ search, render, empty }: Props) {
  const { items, total, page, pages, loading, error, outdated, more, retry } = search;
  // Emptiness is reported last, since an empty list proves nothing until the search has ended
  // without an error.
  if (items.length === 0) {
    if (error) return <ErrorState text={error} onRetry={retry} />;
    if (loading) return <LoadingState rows={3} />;
    return <PanelEmptyState icon="Search" title={translate('Brak pasujących ćwiczeń')} text={empty} />;
  }
  // More is offered while `page < pages`: after page 1 of 4 it is, after page 4 it is not.
  return (
    <>
      {error && outdated && (
        <Notice
          tone="red"
          live="alert"
          action={<LinkButton onClick={retry}>{translate('Spróbuj ponownie')}</LinkButton>}
        >
          {error}
        </Notice>
      )}
      <p class="ex-count" role="status">
        {plural(total, 'ćwiczenie', 'ćwiczenia', 'ćwiczeń')}
      </p>
      <ul class={outdated ? 'ex-grid is-outdated' : 'ex-grid'} aria-busy={loading}>
        {items.map((exercise) => (
          <Fragment key={exercise.id}>{render(exercise)}</Fragment>
        ))}
      </ul>
      <ShowMore
        label={loading ? translate('Wczytujemy…') : translate('Pokaż więcej')}
        more={page < pages}
        busy={loading}
        onMore={more}
      />
    </>
  );
}
