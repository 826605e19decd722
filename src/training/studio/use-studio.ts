import { useLayoutEffect, useState } from 'preact/hooks';
import { useSearch } from 'wouter-preact';
import { useScreenRecords } from '../../core/hooks';
import type { LessonPlan } from '../../core/records';
import type { Reload } from '../../core/screen-props';
import { translate } from '../../ui/translation';
import { type FamilyItem, loadLessonPlans } from './api';

/** How the parts of the studio talk to the server: one call at a time, with one line for its outcome. */
export interface StudioCalls {
  busy: boolean;
  error: string;
  notice: string;
  /** `notice` is a Polish source text; `onSaved` runs before the list is loaded again. */
  write<Answer>(send: () => Promise<Answer>, notice: string, onSaved?: (answer: Answer) => void): Promise<boolean>;
  /** A call that changes nothing on the server. Gives its answer when a dialog may open with it. */
  ask<Answer>(question: () => Promise<Answer>, notice?: string): Promise<Answer | undefined>;
  /** Takes the outcome of the last call away. */
  clear(): void;
  refresh(): void;
}

/** The studio's list, which of it is open, and the calls. Every change of the address's query loads it anew. */
export function useStudio<Item extends LessonPlan | FamilyItem>(onDone: Reload) {
  const query = useSearch();
  const records = useScreenRecords(loadLessonPlans<Item>, { key: query, onChange: 'keep', onDone });
  const [selectedId, select] = useState('');
  useLayoutEffect(() => {
    const named = new URLSearchParams(query).get('lesson') ?? '';
    select(named);
    // A push may lead to the address that stands here already, after what it names was closed.
    const again = () => named && select(named);
    window.addEventListener('pushState', again);
    return () => window.removeEventListener('pushState', again);
  }, [query]);

  /** The last call was a write: only then a list that cannot be loaded lacks a change. */
  const [hasWritten, setWritten] = useState(false);
  const isSaved = hasWritten && !!records.notice && records.loadFailure !== undefined;
  const calls: StudioCalls = {
    busy: !!records.busy,
    error: isSaved ? translate('Zmiana jest zapisana, ale nie udało się odświeżyć listy.') : records.error,
    notice: records.notice,
    write(send, notice, onSaved) {
      setWritten(true);
      return records.write(send, { notice, onSaved });
    },
    ask(question, notice) {
      setWritten(false);
      return records.ask(question, { notice });
    },
    clear: records.clear,
    refresh: () => void records.refresh(),
  };

  return {
    calls,
    items: records.data,
    loading: records.loading,
    selected: records.data?.find(({ id }) => id === selectedId),
    select(id: string) {
      records.clear();
      select(id);
    },
    /** Opens what has just been written, so that it shows whatever becomes of the reload. */
    show(item: Item) {
      records.replace((items = []) =>
        items.some(({ id }) => id === item.id)
          ? items.map((old) => (old.id === item.id ? item : old))
          : [item, ...items],
      );
      select(item.id);
    },
  };
}
