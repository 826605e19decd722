/*
 * Loads more announcements than it shows, lets mostRelevant choose up to `limit` of them, and
 * draws each as a link that carries its id to the announcements page. Window events about reading
 * and changes load the list again silently, so the badge and the dots follow what happens
 * elsewhere in the panel.
 */
import { Link } from 'wouter-preact';
import { withQuery } from '../../../../core/api';
import { useWindowEvent } from '../../../../core/events';
import { useLoad } from '../../../../core/hooks';
import { classNames, Icon, type IconName, LinkButton, PanelSectionTitle } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type AnnouncementContent, isUnread, shownTitle } from '../announcement';
import { loadFeed } from '../api';
import { changeLook } from '../change';
import { gist, mostRelevant } from './selection';
import './home.css';

/** The few announcements that matter most. Without any, and when they cannot be loaded, it takes no place. */
export function AnnouncementsHomeWidget({ limit = 3, title = translate('Ogłoszenia') }) {
  // Three times the limit, kept within 3 and 20, leaves mostRelevant something to choose from: a
  // limit of 3 asks for 9, a limit of 10 for 20 instead of 30.
  const feed = useLoad(() => loadFeed(Math.max(3, Math.min(20, 3 * limit))), { key: String(limit) });
  const reload = () => void feed.reload({ silent: true });
  useWindowEvent('orva-announcements-read', reload);
  useWindowEvent('orva-announcements-changed', reload);

  if (feed.loading) {
    return (
      <section class="an-home" aria-busy="true" aria-label={translate('Wczytywanie ogłoszeń')}>
        <span class="ov-skeleton an-sk-line" />
        <span class="ov-skeleton an-sk-card" />
      </section>
    );
  }
  // The error of the feed is not read here: a load that brought no data ends as an empty list, and
  // so as null below.
  const items = mostRelevant(feed.data?.items ?? [], limit);
  if (items.length === 0) return null;
  // This is the count that came with the feed, not a count of the rows, so it may be higher than
  // the number of rows shown.
  const unread = feed.data?.unread ?? 0;
  return (
    <section class="an-home" aria-label={title}>
      <PanelSectionTitle
        title={
          <>
            <Icon name="Megaphone" size={18} />
            {title}
            {unread > 0 && (
              <span class="ov-count" role="img" aria-label={translate('Nieprzeczytane: {0}', unread)}>
                {unread > 99 ? '99+' : unread}
              </span>
            )}
          </>
        }
        action={
          <LinkButton href="/panel/ogloszenia">
            {translate('Wszystkie')}
            <Icon name="ArrowRight" size={16} className="go" />
          </LinkButton>
        }
      />
      <ul class="card">
        {items.map((item) => (
          <HomeRow key={item.id} item={item} />
        ))}
      </ul>
    </section>
  );
}

/**
 * The first match wins: a change of schedule keeps its own icon even when it is urgent or pinned.
 * The colour in HomeRow asks for urgency first, so an urgent change has the icon of the change in
 * red.
 */
function rowIcon({ change, urgent, pinned }: AnnouncementContent): IconName {
  if (change) return changeLook(change.kind).icon;
  if (urgent) return 'AlertTriangle';
  return pinned ? 'Pin' : 'Megaphone';
}

/**
 * The dot and the colours carry no text, so the hidden span at the end says in words that the item
 * is unread or urgent.
 */
function HomeRow({ item }: { item: AnnouncementContent }) {
  const { id, urgent, change } = item;
  const unread = isUnread(item);
  return (
    <li>
      <Link
        class={classNames('an-home-item inset-focus', unread && 'is-unread', urgent && 'is-urgent')}
        href={withQuery('/panel/ogloszenia', { id })}
      >
        <span class={classNames('an-ic', urgent ? 'red' : change ? 'amber' : 'purple')}>
          <Icon name={rowIcon(item)} size={17} />
        </span>
        <span class="grow">
          <b>{shownTitle(item)}</b>
          <small>{gist(item)}</small>
        </span>
        {unread && <i class="ov-dot" />}
        <span class="sr-only">
          {unread && translate('Nieprzeczytane')}
          {urgent && ` ${translate('Pilne')}`}
        </span>
      </Link>
    </li>
  );
}
