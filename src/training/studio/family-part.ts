import { safeHref } from '../../core/links';
import { formatDayKey } from '../../core/time';
import { translate } from '../../ui/translation';

/** Where a material leads; null unless its address is one of the web. */
export function materialLink(url: unknown): { href: string; host: string } | null {
  const href = safeHref(url);
  return href && !href.startsWith('/') ? { href, host: new URL(href).hostname } : null;
}

export function dueLabel(due: string): string {
  return translate('Do {0}', formatDayKey(due));
}
