/*
 * Runs the inbox: it loads the first page for the current query, appends older ones and carries
 * out opening and marking. The typed choice becomes a debounced query whose JSON is the key for
 * both loading and paging. Answers that carry an unread total pass it up through tellUnread, and
 * actions share one `action`, whose busy state disables the rows and whose result appears above
 * the list. Live events reload the first page silently.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { errorText } from '../../../../core/api';
import { useAction, useDebounced, useLatest, useLoad, useMountedRef, usePaging } from '../../../../core/hooks';
import { panelHref } from '../../../../core/links';
import { useLiveRefresh } from '../../../../core/live';
import type { Reload } from '../../../../core/screen-props';
import type { SessionUser } from '../../../../core/session';
import {
  bringIntoView,
  ErrorState,
  IconButton,
  LoadingState,
  Notice,
  PanelEmptyState,
  RecordList,
  ShowMore,
  useKeptFocus,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import {
  type InboxNotification,
  type InboxQuery,
  loadInbox,
  markAllRead,
  markRead,
  openEntry,
  type UnreadTotal,
} from './api';
import { InboxRow } from './InboxRow';
import { InboxToolbar } from './InboxToolbar';

interface Props {
  user: SessionUser;
  /** The categories that are offered as filters. */
  relevant: readonly string[];
  /**
   * Gets the total across all filters, and is not called once the inbox is unmounted.
   */
  onUnread: (unread: number) => void;
  onChange: Reload;
  /**
   * Called only after navigation to an entry's target, not when the target is gone.
   */
  onClose?: () => void;
}

const liveEvents = [
  'notification.new',
  'notification.read',
  'notification.changed',
  'message.moderated',
  'unread',
] as const;

export function NotificationInbox({ user, relevant, onUnread, onChange, onClose }: Props) {
  const [, navigate] = useLocation();
  const [choice, setChoice] = useState<InboxQuery>({ filter: 'all', q: '', urgent: 'all' });
  // `choice` keeps the text exactly as typed for the field, while the query waits for a pause and
  // drops outer spaces. The selects take effect at once.
  const query = { ...choice, q: useDebounced(choice.q).trim() };
  // `query` is a new object on every render, so its content has to serve as the key. Typing a
  // trailing space leaves the key as it was.
  const key = JSON.stringify(query);
  const first = useLoad(() => loadInbox(query), { key });
  const latestFirst = useLatest(first.data);
  const loadPage = async (before: string) => {
    const page = await loadInbox(query, before);
    // `first.data` is the first page this closure was made with. If another has replaced it during
    // the wait, this answer's total may be the older one and is not reported; the page itself is
    // still returned.
    if (latestFirst.current === first.data) tellUnread(page);
    return page;
  };
  const list = usePaging(first.data, loadPage, key);
  const action = useAction();
  const busy = action.busy !== '';
  const open = useMountedRef();
  const outcome = useRef<HTMLDivElement>(null);
  const rows = useRef<HTMLUListElement>(null);

  const tellUnread = (answer: UnreadTotal | undefined) => {
    // Tests the type, not the truth, of the number: 0 has to be reported too, or the last unread
    // entry would never clear the count.
    if (open.current && typeof answer?.unread === 'number') onUnread(answer.unread);
  };
  const loadAgain = () => first.reload({ silent: true });
  const refresh = () => {
    action.clear();
    void first.reload();
  };
  // The total from the answer is passed on first, so it does not wait for a reload. The parent's
  // reload runs alongside, while the list's own is awaited as part of the action.
  const mark = (send: () => Promise<UnreadTotal>) =>
    action.run(async () => {
      tellUnread(await send());
      void onChange();
      await loadAgain();
    });
  /** The keyboard goes on where the older ones begin, unless it has gone elsewhere meanwhile. */
  const showOlder = async () => {
    // Taken before loading, the old length is the index of the first added row: with 30 rows
    // shown, focus goes to children[30].
    const { length } = list.items;
    const pressed = document.activeElement;
    await action.run(list.loadMore);
    // Waits a frame for the new rows to be drawn. Focus moves only if it is still on the pressed
    // button, on the outcome box or on nothing in particular; if no row was added, nothing
    // happens.
    requestAnimationFrame(() => {
      const waits = [pressed, outcome.current, document.body].includes(document.activeElement as HTMLElement);
      if (waits) rows.current?.children[length]?.querySelector('button')?.focus();
    });
  };
  /** Gives what is to be said. A reload that overtakes the answer does not keep the press from its target. */
  const follow = async (entry: InboxNotification) => {
    const answer = await openEntry(entry);
    // Comes before the check for an unmounted inbox, because the parent has to learn of the
    // opening even when the inbox has closed meanwhile.
    void onChange();
    if (!open.current) return '';
    tellUnread(answer);
    // Only an explicit false counts as unavailable. A path that panelHref gives no link for ends
    // in the same message.
    const path = answer.available === false ? null : panelHref(answer.path);
    if (!path) {
      await loadAgain();
      return translate('Ta informacja nie jest już dostępna. Sprawdź aktualne wpisy w panelu.');
    }
    // An empty text means that there is nothing to announce, as the navigation itself is the
    // answer.
    navigate(path);
    onClose?.();
    return '';
  };

  useLiveRefresh(user, liveEvents, loadAgain);
  useKeptFocus(outcome, busy);
  // Covers each new first page, including those from live events; older pages report through
  // loadPage.
  useEffect(() => tellUnread(first.data), [first.data]);
  // A message about the previous query is cleared before the new one is painted.
  useLayoutEffect(action.clear, [key]);
  // The pressed row may stand far below what is said about it.
  const said = action.error ?? list.error ?? action.notice;
  useEffect(() => {
    if (said) bringIntoView(outcome.current);
  }, [said]);

  // Adds the first page's failure, which `said` leaves out: it is displayed but does not scroll
  // the page.
  const error = action.error ?? list.error ?? first.error;
  // Comes from the first page, even after older ones were added. Without a snapshot, marking
  // everything is not offered.
  const through = first.data?.snapshot;
  const hasUnread = list.items.some(({ read_at }) => !read_at);

  // An empty page can still have older ones behind it. Then the empty message and the button for
  // more appear together, which is why the list also checks `hasMore`.
  return (
    <div class="block nc-inbox">
      <InboxToolbar
        choice={choice}
        categories={relevant}
        narrowed={isNarrowed(query)}
        busy={busy}
        onChoice={setChoice}
        onMarkAll={through && hasUnread ? () => mark(() => markAllRead({ filter: query.filter, through })) : undefined}
        onRefresh={refresh}
      />
      <div ref={outcome} class="outcome" tabIndex={-1}>
        {error !== undefined && <ErrorState compact text={errorText(error)} onRetry={refresh} />}
        {action.notice && (
          <Notice
            live="status"
            action={<IconButton icon="X" label={translate('Zamknij informację')} onClick={action.clear} />}
          >
            {action.notice}
          </Notice>
        )}
      </div>
      {!first.data && first.loading && <LoadingState label={translate('Wczytywanie powiadomień…')} rows={5} />}
      {first.data && list.items.length === 0 && error === undefined && <EmptyInbox query={query} />}
      {(list.items.length > 0 || list.hasMore) && (
        <RecordList label={translate('Twoje powiadomienia')}>
          <ul ref={rows} class="rows">
            {list.items.map((entry) => (
              <InboxRow
                key={entry.id}
                entry={entry}
                disabled={busy}
                onOpen={() => action.run(() => follow(entry), { notice: (text) => text })}
                onMark={(read) => mark(() => markRead(entry, read))}
              />
            ))}
          </ul>
          <ShowMore
            label={translate('Pokaż starsze powiadomienia')}
            more={list.hasMore}
            busy={busy}
            onMore={showOlder}
          />
        </RecordList>
      )}
    </div>
  );
}

/** By more than the filter, which is all that marking everything as read can go by. */
const isNarrowed = ({ q, urgent }: InboxQuery) => q !== '' || urgent === 'urgent';

function EmptyInbox({ query }: { query: InboxQuery }) {
  // Tested before the filter: a search among unread entries that finds nothing must not claim that
  // everything has been read.
  if (isNarrowed(query)) {
    return (
      <PanelEmptyState
        icon="Search"
        title={translate('Brak pasujących powiadomień')}
        text={translate('Zmień słowa lub filtry. Starsze wyniki mogą być na kolejnej stronie.')}
      />
    );
  }
  if (query.filter === 'unread') {
    return (
      <PanelEmptyState
        icon="CheckCheck"
        title={translate('Wszystko przeczytane')}
        text={translate('Nie masz nieprzeczytanych powiadomień.')}
      />
    );
  }
  return (
    <PanelEmptyState
      icon="BellRing"
      title={translate('Wszystko na bieżąco')}
      text={translate('Wiadomości, zmiany zajęć i przypomnienia pojawią się tutaj.')}
    />
  );
}
