/*
 * Loads one kind of work items and shows them as a filtered grid, with an editor for a new item
 * and a details view for the open one. The board's data is the shared source: filtering happens
 * here on what was loaded, and saving or changing an item refreshes it. Which item is open is kept
 * in the address, while the filter and the open editor are plain state of this component.
 */
import { useState } from 'preact/hooks';
import { useOpened, useQueryParam, useScreenRecords } from '../../core/hooks';
import type { BootstrapData, WorkItemKind } from '../../core/records';
import type { Reload } from '../../core/screen-props';
import type { SessionUser } from '../../core/session';
import { useNow } from '../../core/time';
import {
  Block,
  Button,
  ErrorState,
  Icon,
  IconButton,
  LongList,
  Notice,
  PanelEmptyState,
  RecordGrid,
  ScreenIntro,
  Skeleton,
} from '../../ui';
import { translate } from '../../ui/translation';
import { loadWorkBoard } from './api';
import { WorkItemDetails } from './details/WorkItemDetails';
import { WorkItemEditor } from './editor/WorkItemEditor';
import { workKinds } from './kinds';
import { WorkFilters } from './WorkFilters';
import { WorkItemCard } from './WorkItemCard';
import { filterWorkItems, noFilter } from './work-item';
import './work.css';

interface Props {
  /** Stays the same while the board is open: each section has a board of its own. */
  kind: WorkItemKind;
  user: SessionUser;
  data: BootstrapData;
  onDone: Reload;
}

/** The contacts, tickets or tasks that the person may see. The address names the open one. */
export function WorkspaceBoard({ kind, user, data, onDone }: Props) {
  const board = useScreenRecords(() => loadWorkBoard(kind), { key: kind, onDone });
  // Holds the id of the open item; an empty string closes the details.
  const [openId, open] = useQueryParam('item', { keepOthers: false });
  const [filter, setFilter] = useState(noFilter);
  // The editor starts blank, so the object only says that it is open and carries no values.
  const { dialog: creation, open: create, close: endCreation } = useOpened<object>();
  const now = useNow();

  // The error takes the whole screen only while there is nothing to show, and a retry brings the
  // skeleton back. Once data is there, a failed load appears as a notice above the list instead.
  if (!board.data) {
    return board.error && !board.loading ? (
      <ErrorState text={board.error} onRetry={board.reload} />
    ) : (
      <Skeleton shape="page" label={translate('Wczytywanie przestrzeni pracy…')} />
    );
  }

  const { items, managed } = board.data;
  // An answer without members gives an empty list, and the cards then fall back to their general
  // words for the assignee.
  const members = board.data.members ?? [];
  const words = workKinds[kind];
  // The user and the time go along because the filter can ask for the person's own items and for
  // overdue ones.
  const shown = filterWorkItems(items, filter, { kind, userId: user.id, now });

  // The button for a new item is there for those who manage the board, and for everyone in
  // support. LongList gets the filter as text, so equal filters give an equal choice even as
  // different objects. The key on the details starts them afresh for another item, so nothing of
  // the previous one stays behind.
  return (
    <div class="screen">
      <ScreenIntro
        eyebrow={translate(words.eyebrow)}
        title={translate(words.slogan)}
        text={translate(words.lead)}
        aside={
          <p class="intro-aside intro-figure work-emblem">
            <Icon name={words.icon} size={32} />
            Tessaro workspace
          </p>
        }
      />
      <Block>
        <WorkFilters kind={kind} items={items} filter={filter} onFilter={setFilter}>
          {(managed || kind === 'support') && (
            <Button type="button" icon="Plus" onClick={() => create({})}>
              {translate(words.create)}
            </Button>
          )}
          <IconButton lined icon="RefreshCw" label={translate('Odśwież listę')} onClick={() => board.reload()} />
        </WorkFilters>
        {board.error && (
          <Notice tone="red" live="alert">
            {board.error}
          </Notice>
        )}
        {shown.length === 0 ? (
          <PanelEmptyState
            icon={words.icon}
            title={translate('Przestrzeń na kolejny dobry krok')}
            text={translate('Brak spraw pasujących do wybranych filtrów.')}
          />
        ) : (
          <RecordGrid>
            <LongList
              rows={shown}
              choice={JSON.stringify(filter)}
              draw={(item) => (
                <WorkItemCard
                  key={item.id}
                  {...{ kind, item, members, now }}
                  userId={user.id}
                  onOpen={() => open(item.id)}
                />
              )}
            />
          </RecordGrid>
        )}
      </Block>

      {creation && (
        <WorkItemEditor
          {...{ kind, members, managed }}
          onClose={endCreation}
          onSaved={({ id }) => {
            // The editor closes first, so that it doesn't stay open together with the details.
            endCreation();
            // Not waited for: the details take only an id, so they can open before the list holds
            // the new item.
            void board.refresh();
            open(id);
          }}
        />
      )}
      {openId && (
        <WorkItemDetails
          key={openId}
          id={openId}
          {...{ kind, members, managed, data, user }}
          onClose={() => open('')}
          onChanged={() => void board.refresh()}
        />
      )}
    </div>
  );
}
