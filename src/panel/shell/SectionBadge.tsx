/*
 * Turns the unread counts into the small figures drawn beside section names. unreadIn picks the
 * count for a section, SectionBadge chooses its wording, and Count draws it with a separate text
 * for screen readers.
 */
import { entryOf } from '../../core/tables';
import { translate } from '../../ui/translation';

export interface BadgeCounts {
  notifications: number;
  messages: number;
  announcements: number;
}

/**
 * 99 stays "99", while 100 and above become "99+"; NotificationCount does not go through here and
 * shows the full number.
 */
const capped = (count: number) => (count > 99 ? '99+' : String(count));

/** How many unread things lie behind a section; most have none. */
export function unreadIn(section: string, { notifications, messages, announcements }: BadgeCounts): number {
  return entryOf({ powiadomienia: notifications, wiadomosci: messages, ogloszenia: announcements }, section) ?? 0;
}

/** That count, drawn beside the section's name. */
export function SectionBadge({ section, unread }: { section: string; unread: number }) {
  if (unread <= 0) return null;
  if (section === 'powiadomienia') return <NotificationCount count={unread} />;
  const shown = capped(unread);
  const label =
    section === 'wiadomosci'
      ? translate('Nieprzeczytane wiadomości: {0}', shown)
      : translate('Nieprzeczytane: {0}', shown);
  return <Count shown={shown} label={label} />;
}

export function NotificationCount({ count }: { count: number }) {
  return <Count shown={String(count)} label={translate('Nieprzeczytane powiadomienia')} />;
}

/**
 * The figure is hidden from screen readers, which read the label instead, so a label that holds
 * the number is not followed by it again.
 */
function Count({ shown, label }: { shown: string; label: string }) {
  return (
    <span class="ov-count">
      <span aria-hidden="true">{shown}</span>
      <span class="sr-only">{label}</span>
    </span>
  );
}
