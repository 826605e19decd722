import { safeHref } from '../../../core/links';
import type { ClassOccurrence } from '../../../core/records';

const opensBefore = 15 * 60_000;

/** When the link of an online class opens, and how that stands now. */
export function meetingTimes({ start, end }: Pick<ClassOccurrence, 'start' | 'end'>, now: number) {
  const opensAt = Date.parse(start) - opensBefore;
  return { opensAt, isOpen: now >= opensAt, isOver: now > Date.parse(end) };
}

/** The address that the server gave, when it is one of the web; else null. */
export function meetingAddress(url: unknown): string | null {
  const address = safeHref(url);
  return address && /^https?:/i.test(address) ? address : null;
}

/**
 * Opens a web address in a new window that learns nothing about this one; false when the browser blocked it. With
 * `noopener` the browser would not tell, so the window is opened empty, cut off, and only then sent on its way.
 */
export function openWindow(address: string): boolean {
  const opened = window.open('', '_blank');
  if (!opened) return false;
  opened.opener = null;
  const link = opened.document.createElement('a');
  link.href = address;
  link.rel = 'noreferrer';
  opened.document.body.append(link);
  link.click();
  return true;
}
