import { translate } from '../../ui/translation';

export interface BadgeCounts {
  notifications: number;
  messages: number;
  announcements: number;
}

const capped = (count: number) => (count > 99 ? '99+' : String(count));

/** The count of unread things behind a section, drawn beside its name; nothing for the rest. */
export function SectionBadge({ section, counts }: { section: string; counts: BadgeCounts }) {
  const { notifications, messages, announcements } = counts;
  if (section === 'powiadomienia' && notifications > 0) return <NotificationCount count={notifications} />;
  if (section === 'wiadomosci' && messages > 0) {
    return <Count shown={capped(messages)} label={translate('Nieprzeczytane wiadomości: {0}', capped(messages))} />;
  }
  if (section === 'ogloszenia' && announcements > 0) {
    return <Count shown={capped(announcements)} label={translate('Nieprzeczytane: {0}', capped(announcements))} />;
  }
  return null;
}

export function NotificationCount({ count }: { count: number }) {
  return <Count shown={String(count)} label={translate('Nieprzeczytane powiadomienia')} />;
}

function Count({ shown, label }: { shown: string; label: string }) {
  return (
    <span class="ov-count">
      <span aria-hidden="true">{shown}</span>
      <span class="sr-only">{label}</span>
    </span>
  );
}
