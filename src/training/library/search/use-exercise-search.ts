import { useEffect, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useCatchUp } from '../../../core/hooks';
import { searchExercises } from '../api';
import type { LibraryExercise } from '../exercise';

const typingPause = 250;

/** Each new one is sent once, also when it asks what the last one asked. */
interface Question {
  query: string;
  enabled: boolean;
  page: number;
}

interface Found {
  query?: string;
  items: LibraryExercise[];
  total: number;
  page: number;
  pages: number;
}

export interface ExerciseSearch extends Omit<Found, 'query'> {
  loading: boolean;
  error: string;
  /** What is shown answers an earlier query. */
  outdated: boolean;
  more(): void;
  retry(): void;
  patch(id: string, fields: Partial<LibraryExercise>): void;
  drop(id: string): void;
}

const nothingFound: Found = { items: [], total: 0, page: 1, pages: 1 };

/** One that came twice keeps its first place and takes its newer record. */
const eachOnce = (items: LibraryExercise[]) => [...new Map(items.map((item) => [item.id, item])).values()];

/** The library's search, page after page. What was found stays in sight until the next answer is there. */
export function useExerciseSearch(query: string, enabled = true): ExerciseSearch {
  const [found, setFound] = useState(nothingFound);
  const [settled, settle] = useState<{ question: Question; error: string }>();
  let [question, ask] = useState<Question>({ query, enabled, page: 1 });
  if (question.query !== query || question.enabled !== enabled) {
    // What an earlier search found was out of sight meanwhile, and must not come back under another heading.
    if (!question.enabled && enabled && found.query !== query) setFound(nothingFound);
    question = { query, enabled, page: 1 };
    ask(question);
  }

  useEffect(() => {
    if (!enabled) return;
    let wanted = true;
    const send = async () => {
      try {
        const { items, total, page, pages } = await searchExercises(query, question.page);
        if (!wanted) return;
        setFound((old) => {
          const earlier = question.page > 1 ? old.items : [];
          return { query, items: eachOnce([...earlier, ...(items ?? [])]), total, page, pages };
        });
        settle({ question, error: '' });
      } catch (error) {
        if (wanted) settle({ question, error: errorText(error) });
      }
    };
    const timer = setTimeout(send, question.page === 1 ? typingPause : 0);
    return () => {
      wanted = false;
      clearTimeout(timer);
    };
  }, [question]);

  const retry = () => ask((asked) => ({ ...asked }));
  useCatchUp(async () => {
    retry();
    return true;
  });

  const loading = settled?.question !== question;
  const outdated = found.query !== query;
  const changeItems = (change: (items: LibraryExercise[]) => LibraryExercise[]) =>
    setFound((old) => ({ ...old, items: change(old.items) }));
  return {
    ...found,
    loading,
    error: loading ? '' : (settled?.error ?? ''),
    outdated,
    more: () => ask({ ...question, page: outdated ? 1 : found.page + 1 }),
    retry,
    patch: (id, fields) =>
      changeItems((items) => items.map((item) => (item.id === id ? { ...item, ...fields } : item))),
    drop: (id) => changeItems((items) => items.filter((item) => item.id !== id)),
  };
}
