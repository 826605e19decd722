import { useEffect, useMemo } from 'preact/hooks';
import { errorCode, errorText } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import { translate } from '../../../ui/translation';
import { loadThread, loadThreads, type ThreadAnswer } from './api';
import type { Box, Message, Receipt } from './message';

export type ThreadListing = ReturnType<typeof useThreadListing>;
export type OpenThread = ReturnType<typeof useOpenThread>;

const ownIn = ({ items }: ThreadAnswer) => items?.filter(({ own }) => own).length ?? 0;

/** The conversations of a box. Once it has been answered, a refresh that fails is not worth a word. */
export function useThreadListing(box: Box) {
  const visit = useMemo(() => ({ box }), [box]);
  const load = async () => ({ ...(await loadThreads(box)), visit });
  const { data, loading, error, reload, follow, patch } = useLoad(load, { key: box, onChange: 'keep' });
  return {
    answer: data,
    isCurrent: data?.visit.box === box,
    loading,
    error: error && data?.visit !== visit ? errorText(error, translate('Nie udało się wczytać wiadomości.')) : '',
    retry: () => void reload(),
    refresh: follow,
    markRead: ({ thread, unread_total }: ThreadAnswer) =>
      patch((list) => ({
        ...list,
        unread_total: unread_total ?? list.unread_total,
        threads: list.threads?.map((row) => (row.id === thread.id ? { ...row, unread: 0 } : row)),
      })),
  };
}

/** The conversation with this id, or none for "". It outlasts a failed refresh, unless it is gone or withheld. */
export function useOpenThread(id: string) {
  const load = (): Promise<(ThreadAnswer & { withheld?: true }) | undefined> => loadThread(id);
  const { data, loading, error, reload, follow, replace, patch } = useLoad(id ? load : null, { key: id });
  useEffect(() => {
    if (errorCode(error) === 'NOT_FOUND' || (error && data?.withheld)) patch(() => undefined);
  }, [error]);
  return {
    id,
    answer: data,
    withheld: !!data?.withheld,
    loading,
    error: error && !data && !loading ? errorText(error, translate('Nie udało się otworzyć rozmowy.')) : '',
    retry: () => void reload(),
    // While its messages are withheld, a failure has to be told.
    refresh: () => (data?.withheld ? reload({ silent: true }) : follow()),
    /** Takes its messages off the screen until the next refresh; a reply that is being written stays, and its addressee. */
    withhold: () => replace((old) => old && { ...old, withheld: true }),
    /**
     * Shows a reply that the server has just taken, unless it has come since the answer over which it was sent. A load under
     * way may not have it yet, and does not count any more.
     */
    takeIn: (reply: Message, sentOver: ThreadAnswer) =>
      replace((old) => old && (ownIn(old) > ownIn(sentOver) ? old : { ...old, items: [...(old.items ?? []), reply] })),
    markReceipt(messageId: string, receipt: Receipt) {
      const marked = (item: Message) => (item.id === messageId && item.own ? { ...item, receipt } : item);
      patch((old) => old && { ...old, items: old.items?.map(marked) });
    },
  };
}
