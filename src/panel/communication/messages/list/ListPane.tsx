/*
 * Draws the pane of conversations with its box tabs, search and rows. The search text and the
 * own-only switch live here, while the box, the open conversation and the loaded list come from
 * the parent. On each draw filterThreads narrows the threads already loaded, without asking the
 * server, and what is left decides between rows and an empty state. The pane also remembers which
 * row was opened, so that focus can return to it.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useStableCall } from '../../../../core/hooks';
import { useNow, warsawToday } from '../../../../core/time';
import {
  Button,
  EmptyState,
  type IconName,
  LinkButton,
  Notice,
  SearchField,
  SegmentedTabs,
  Skeleton,
} from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { ThreadListing } from '../answers';
import type { Box } from '../message';
import { type Typer, typersIn } from '../typing';
import { typingText } from '../wording';
import { filterThreads } from './filter';
import { ThreadRow } from './ThreadRow';
import './list.css';

interface Props {
  userId: string;
  box: Box;
  list: ThreadListing;
  openId: string;
  typers: readonly Typer[];
  onBox: (box: Box) => void;
  onOpen: (id: string) => void;
  onCompose: () => void;
}

export function ListPane({ userId, box, list, openId, typers, onBox, onOpen, onCompose }: Props) {
  const [search, setSearch] = useState('');
  const [onlyMine, setOnlyMine] = useState(false);
  // A layout effect runs before the browser paints, so the new box is not seen with the old box's
  // filter still on.
  useLayoutEffect(() => setOnlyMine(false), [box]);
  const today = warsawToday(useNow());
  const pane = useFocusBack(openId);
  // The rows are memoised, and a new function at each draw would make them all draw again.
  const open = useStableCall(onOpen);

  const threads = list.answer?.threads ?? [];
  const rows = filterThreads(threads, search, onlyMine);
  // The skeleton shows only while loading a list that is not current, so a refresh of the current
  // one leaves its rows in place. The empty state needs a current list without an error; otherwise
  // a failed load would read as an empty box. The own-only chip looks at the unfiltered threads,
  // or pressing it would remove the very rows that keep it visible.
  return (
    <div ref={pane} class="msg-list" tabIndex={-1}>
      <div class="msg-tools">
        <SegmentedTabs
          label={translate('Skrzynka wiadomości')}
          value={box}
          onChange={onBox}
          items={[
            { key: 'all', label: translate('Wszystkie') },
            { key: 'unread', label: translate('Nieprzeczytane'), count: list.answer?.unread_total },
            { key: 'archive', label: translate('Archiwum') },
          ]}
        />
        <SearchField label={translate('Szukaj w wiadomościach')} maxLength={120} value={search} onValue={setSearch} />
        {threads.some(({ involved }) => involved === false) && (
          <button type="button" class="chip" aria-pressed={onlyMine} onClick={() => setOnlyMine(!onlyMine)}>
            {translate('Tylko moje rozmowy')}
          </button>
        )}
        {list.error && (
          <Notice tone="red" live="alert">
            <p>{list.error}</p>
            <LinkButton onClick={list.retry}>{translate('Spróbuj ponownie')}</LinkButton>
          </Notice>
        )}
      </div>
      <div class="msg-rows">
        {list.loading && !list.isCurrent ? (
          <ThreadListSkeleton />
        ) : rows.length > 0 ? (
          <ul aria-label={translate('Rozmowy')}>
            {rows.map((thread) => (
              <ThreadRow
                key={thread.id}
                thread={thread}
                userId={userId}
                today={today}
                isOpen={thread.id === openId}
                typing={typingText(typersIn(typers, thread.id))}
                onOpen={open}
              />
            ))}
          </ul>
        ) : (
          !list.error &&
          list.isCurrent && (
            <NoThreads
              box={box}
              search={search.trim()}
              hidesOlder={onlyMine && !!list.answer?.has_more}
              onCompose={onCompose}
            />
          )
        )}
        {list.isCurrent && list.answer?.has_more && rows.length > 0 && (
          <p class="footnote">{translate('Wyświetlono najnowsze rozmowy. Wyszukiwanie nie obejmuje starszych.')}</p>
        )}
      </div>
    </div>
  );
}

/** When a conversation closes, the focus that it held goes back to its row. */
function useFocusBack(openId: string) {
  const pane = useRef<HTMLDivElement>(null);
  const row = useRef<HTMLElement | null>(null);
  useEffect(() => {
    // Effects run after the rows are drawn, so the open row already carries aria-current. If
    // search or filter hides it, the pane itself is remembered, which tabIndex -1 makes focusable
    // from code. On closing, focus moves only when it has fallen to the body, as happens when the
    // focused element is removed; focus that the user has put elsewhere stays there. On a first
    // draw with nothing open, the ref is null and nothing happens.
    if (openId) row.current = pane.current?.querySelector('[aria-current]') ?? pane.current;
    else if (document.activeElement === document.body) row.current?.focus();
  }, [openId]);
  return pane;
}

function ThreadListSkeleton() {
  return <Skeleton shape="rows" count={5} label={translate('Wczytywanie…')} />;
}

/**
 * The texts are translated only when NoThreads draws them. The satisfies clause makes a Box
 * without an entry here a type error.
 */
const emptyBoxes = {
  all: {
    icon: 'MessageCircle',
    title: text('Brak rozmów'),
    hint: text('Tu pojawią się wiadomości od kadry, grup i rodzin. Zacznij nową rozmowę.'),
  },
  unread: {
    icon: 'CheckCheck',
    title: text('Wszystko przeczytane'),
    hint: text('Nie masz nieprzeczytanych wiadomości.'),
  },
  archive: {
    icon: 'Archive',
    title: text('Archiwum jest puste'),
    hint: text('Zarchiwizowane rozmowy trafią tutaj. Nowa wiadomość w rozmowie przywraca ją do skrzynki.'),
  },
} satisfies Record<Box, { icon: IconName; title: string; hint: string }>;

interface NoThreadsProps extends Pick<Props, 'box' | 'onCompose'> {
  search: string;
  /** Only one's own are shown, and there are older ones. */
  hidesOlder: boolean;
}

function NoThreads({ box, search, hidesOlder, onCompose }: NoThreadsProps) {
  // A search takes precedence over the own-only filter in the wording. When that filter leaves
  // nothing and no older threads exist, hidesOlder is false and the ordinary text of the box is
  // shown.
  if (search || hidesOlder) {
    const hint = search
      ? `${translate('Nie znaleziono rozmów dla „{0}”.', search)} ${translate('Szukamy po osobie, temacie i ostatniej wiadomości najnowszych rozmów.')}`
      : translate('Wśród najnowszych rozmów nie ma Twoich.');
    return <EmptyState icon="SearchX" title={translate('Brak wyników')} text={hint} />;
  }
  const { icon, title, hint } = emptyBoxes[box];
  // In the other boxes this is false, so no button is offered.
  const compose = box === 'all' && (
    <Button type="button" secondary icon="PenLine" onClick={onCompose}>
      {translate('Nowa wiadomość')}
    </Button>
  );
  return <EmptyState icon={icon} title={translate(title)} text={translate(hint)} action={compose} />;
}
