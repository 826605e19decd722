/*
 * Draws one view of announcements, current or expired, from a feed state that the caller owns;
 * nothing is kept here. The loaded items are split into pinned and other ones, and both lists go
 * through the same section helper. An error takes the place of the skeleton and of the empty
 * state, yet cards that are already loaded stay below it. Marking as read and retrying go back
 * through the functions in `feed`, while changing the view and composing go through the props.
 */
import { Button, ErrorState, LinkButton, PanelEmptyState, SegmentedTabs, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { Announcement } from './announcement';
import { AnnouncementCard } from './card/AnnouncementCard';
import { type FeedState, mostShown } from './feed';

interface Props {
  feed: FeedState;
  archive: boolean;
  onArchive: (archive: boolean) => void;
  highlightId: string;
  /** Only for those who may write. */
  onCompose?: () => void;
}

export function AnnouncementFeed({ feed, archive, onArchive, highlightId, onCompose }: Props) {
  const { items, loading, error } = feed;
  // Zero in the archive clears the count on the tab and also hides the button that marks
  // everything.
  const unread = archive ? 0 : feed.unread;
  const pinned = items.filter((item) => item.pinned);
  const others = items.filter((item) => !item.pinned);
  // An empty list gives false, so no heading is drawn for it. The heading is visible only when
  // something is pinned; a single list keeps it for screen readers alone.
  const cards = (title: string, list: Announcement[]) =>
    list.length > 0 && (
      <section class="block" aria-label={title}>
        <h2 class={pinned.length > 0 ? 'an-caption' : 'sr-only'}>{title}</h2>
        {list.map((item) => (
          <AnnouncementCard key={item.id} item={item} onRead={feed.markRead} highlight={item.id === highlightId} />
        ))}
      </section>
    );

  // Marking all needs at least two unread, since one can be marked on its card. The 60 in the
  // footnote is plain text and does not follow `mostShown`.
  return (
    <div class="an-column">
      <div class="an-bar">
        <SegmentedTabs
          look="lined"
          label={translate('Widok ogłoszeń')}
          value={archive ? 'archive' : 'current'}
          onChange={(view) => onArchive(view === 'archive')}
          items={[
            { key: 'current', label: translate('Aktualne'), count: unread },
            { key: 'archive', label: translate('Wygasłe') },
          ]}
        />
        {unread > 1 && (
          <LinkButton icon="CheckCheck" onClick={feed.markAll}>
            {translate('Oznacz wszystkie jako przeczytane')}
          </LinkButton>
        )}
      </div>
      {error ? (
        <ErrorState compact icon="WifiOff" title={translate('Coś poszło nie tak')} text={error} onRetry={feed.load} />
      ) : (
        items.length === 0 &&
        (loading ? (
          <Skeleton shape="cards" count={2} label={translate('Wczytywanie ogłoszeń')} />
        ) : (
          <NothingAnnounced archive={archive} onCompose={onCompose} />
        ))
      )}
      {cards(translate('Przypięte'), pinned)}
      {cards(translate(pinned.length > 0 ? 'Pozostałe ogłoszenia' : 'Ogłoszenia'), others)}
      {items.length >= mostShown && <p class="footnote">{translate('Widać 60 najnowszych ogłoszeń.')}</p>}
    </div>
  );
}

function NothingAnnounced({ archive, onCompose }: Pick<Props, 'archive' | 'onCompose'>) {
  if (archive) {
    return (
      <PanelEmptyState
        icon="Archive"
        title={translate('Brak wygasłych ogłoszeń')}
        text={translate('Tu trafiają ogłoszenia po dacie wygaśnięcia.')}
      />
    );
  }
  // The presence of `onCompose` stands for the right to write: it picks the text and adds the
  // button.
  return (
    <PanelEmptyState
      icon="Megaphone"
      title={translate('Nie ma nowych ogłoszeń')}
      text={translate(
        onCompose
          ? 'Ogłoszenia od organizacji pojawią się tutaj. Możesz też napisać własne.'
          : 'Gdy organizator opublikuje informację o zajęciach, zobaczysz ją tutaj i w powiadomieniach.',
      )}
      action={
        onCompose && (
          <Button type="button" secondary icon="Plus" onClick={onCompose}>
            {translate('Nowe ogłoszenie')}
          </Button>
        )
      }
    />
  );
}
