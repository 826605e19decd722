/*
 * Draws one announcement as a card, for the feed and for the sender's preview, and reports when it
 * has been read. Being seen, being highlighted, unfolding the text and pressing the button all end
 * in the same `markRead`, which passes the id to the caller. The card does not change the item
 * itself: it looks read only when the caller hands it down with `read` no longer false. Hidden
 * texts and unread state come from the shared helpers, so the card agrees with the badges.
 */
import { useEffect, useId, useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { ActionGroup, classNames, Icon, LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { ReportContentButton } from '../../safety';
import {
  type AnnouncementContent,
  announcementStamp,
  audienceSummary,
  isUnread,
  shownBody,
  shownTitle,
} from '../announcement';
import { changeLook } from '../change';
import { Badges } from './Badges';
import { MapLink } from './MapLink';
import { useReadOnSight } from './read-on-sight';
import { ScheduleChangeDetails } from './ScheduleChangeDetails';
import './card.css';

interface Props {
  item: AnnouncementContent;
  onRead?: (id: string) => void;
  /** For the one that a link points at. */
  highlight?: boolean;
  /** Whether having been seen marks it as read. */
  autoRead?: boolean;
  /** As the sender sees it: nothing to mark or to report. */
  preview?: boolean;
}

export function AnnouncementCard({ item, onRead, highlight = false, autoRead = true, preview = false }: Props) {
  const { id, urgent, change, expires_at, expired } = item;
  const card = useRef<HTMLElement>(null);
  const titleId = useId();
  // A card that starts highlighted is drawn unfolded from the first, without waiting for the
  // effect.
  const [expanded, setExpanded] = useState(highlight);
  const unread = isUnread(item);
  // Does nothing for an item already read or without a listener, so any step may call it without
  // checking.
  const markRead = () => unread && onRead?.(id);

  // `preview` is not looked at here: it hides the button, while a missing `onRead` is what stops
  // the marking.
  useReadOnSight(card, unread && autoRead && !!onRead, markRead);
  useEffect(() => {
    // Runs when the highlight comes on, not on each new item. The card is centred first, and the
    // focus then must not scroll, or it could undo that.
    if (!highlight) return;
    setExpanded(true);
    card.current?.scrollIntoView({ block: 'center' });
    card.current?.focus({ preventScroll: true });
    markRead();
  }, [highlight]);

  const body = shownBody(item);
  // Either limit is enough: 321 characters on one line are long, and so are six short lines, while
  // 320 characters in five lines are shown whole.
  const isLong = body.length > 320 || body.split('\n').length > 5;
  // Needs a listener too, as without one the button would do nothing.
  const mayMark = unread && onRead && !preview;
  const mayReport = item.may_report && !preview;

  // The negative `tabIndex` lets code focus the card without making it a stop for the Tab key. The
  // row of actions is drawn only when at least one of them applies.
  return (
    <article
      ref={card}
      class={classNames(
        'card block an-card',
        unread && 'is-unread',
        urgent && 'is-urgent',
        item.pinned && 'is-pinned',
        highlight && 'is-highlight',
        expired && 'is-expired',
      )}
      aria-labelledby={titleId}
      tabIndex={-1}
    >
      <Head item={item} titleId={titleId} />
      {change && <ScheduleChangeDetails change={change} />}
      <p class={classNames('an-body', isLong && !expanded && 'is-clamped')}>{body}</p>
      {isLong && (
        <LinkButton
          className="an-toggle"
          icon={expanded ? 'ChevronUp' : 'ChevronDown'}
          aria-expanded={expanded}
          onClick={() => {
            // Folding or unfolding counts as reading, even where `autoRead` is off.
            setExpanded(!expanded);
            markRead();
          }}
        >
          {translate(expanded ? 'Zwiń' : 'Pokaż całość')}
        </LinkButton>
      )}
      <Place item={item} />
      {(expires_at || mayMark || mayReport || item.moderated) && (
        <ActionGroup titleId={titleId}>
          {expires_at && (
            <span class="footnote an-expiry">
              <Icon name="Clock3" size={14} />
              {translate(expired ? 'Wygasło {0}' : 'Widoczne do {0}', announcementStamp(expires_at))}
            </span>
          )}
          {mayMark && (
            <LinkButton
              icon="Check"
              onClick={() => {
                // The button is about to go.
                card.current?.focus({ preventScroll: true });
                markRead();
              }}
            >
              {translate('Oznacz jako przeczytane')}
            </LinkButton>
          )}
          {mayReport && (
            <div class="an-report">
              <ReportContentButton
                key={`${id} ${item.content_version}`}
                kind="announcement"
                reference={id}
                contentVersion={item.content_version}
              />
            </div>
          )}
          {item.moderated && (
            <LinkButton href="/panel/konto?bezpieczenstwo=1">{translate('Historia moderacji i odwołania')}</LinkButton>
          )}
        </ActionGroup>
      )}
    </article>
  );
}

/**
 * Urgency comes first for the colour, but a schedule change comes first for the icon: an urgent
 * change gets a red tile with the icon of its kind.
 */
function Head({ item, titleId }: { item: AnnouncementContent; titleId: string }) {
  const { urgent, change } = item;
  return (
    <header>
      <span class={classNames('ov-tile', urgent ? 'red' : change ? 'amber' : 'purple')}>
        <Icon name={change ? changeLook(change.kind).icon : urgent ? 'AlertTriangle' : 'Megaphone'} />
      </span>
      <div class="pill-row">
        <Badges item={item} />
      </div>
      <div class="an-heading">
        <h3 id={titleId}>{shownTitle(item)}</h3>
        <p class="sub">
          {joinFacts(
            item.author?.name,
            announcementStamp(item.published_at || item.schedule_at || item.created_at),
            audienceSummary(item.audience),
            item.edited_at && translate('edytowano'),
          )}
        </p>
      </div>
    </header>
  );
}

function Place({ item: { place_name, address, map_link } }: { item: AnnouncementContent }) {
  // A map link alone draws nothing. Without a name the address moves up into the bold line and is
  // not repeated below.
  if (!place_name && !address) return null;
  return (
    <div class="an-place">
      <Icon name="MapPin" size={18} />
      <p>
        <b>{place_name || address}</b>
        {place_name && address && <span class="sub">{address}</span>}
      </p>
      <MapLink href={map_link} />
    </div>
  );
}
