import { beginningOf } from '../../../../core/facts';
import { translate } from '../../../../ui/translation';
import { type AnnouncementContent, isUnread, shownBody } from '../announcement';
import { changeSlotPlace, changeSlotWhen, hasChange } from '../change';

function score(item: AnnouncementContent): number {
  return (item.pinned ? 4 : 0) + (isUnread(item) ? (item.urgent ? 3 : 1) : 0);
}

/**
 * The pinned, then the urgent and unread, then the unread; equals keep the feed's order. What is urgent and unread has a
 * place before any other, however many are pinned.
 */
export function mostRelevant(items: readonly AnnouncementContent[], limit: number): AnnouncementContent[] {
  const ranked = [...items].sort((a, b) => score(b) - score(a));
  const pressing = ranked.filter((item) => item.urgent && isUnread(item));
  const chosen = [...new Set([...pressing, ...ranked])].slice(0, limit);
  return ranked.filter((item) => chosen.includes(item));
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
