import { beginningOf } from '../../../../core/facts';
import { translate } from '../../../../ui/translation';
import { type AnnouncementContent, isUnread, shownBody } from '../announcement';
import { changeSlotPlace, changeSlotWhen, hasChange } from '../change';

function score(item: AnnouncementContent): number {
  return (item.pinned ? 4 : 0) + (isUnread(item) ? (item.urgent ? 3 : 1) : 0);
}

/** The pinned, then the urgent and unread, then the unread; equals keep the feed's order. */
export function mostRelevant(items: readonly AnnouncementContent[], limit: number): AnnouncementContent[] {
  return [...items].sort((a, b) => score(b) - score(a)).slice(0, limit);
}

/** The line below the title: what changes for the first class, or how the text begins. */
export function gist(item: AnnouncementContent): string {
  const first = item.change?.items?.[0];
  if (!first) return beginningOf(shownBody(item).replace(/\s+/g, ' '), 110);
  if (hasChange(first, 'cancelled')) return translate('Odwołane: {0}', changeSlotWhen(first.before));
  if (hasChange(first, 'moved', 'time')) return translate('Nowy termin: {0}', changeSlotWhen(first.after));
  if (hasChange(first, 'room')) return translate('Nowe miejsce: {0}', changeSlotPlace(first.after));
  return changeSlotWhen(first.after);
}
