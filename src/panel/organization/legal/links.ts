import { safeHref } from '../../../core/links';
import { apiBaseUrl } from '../../../core/platform';
import { publicHost } from '../../../core/settings';

/** Which links open in a new tab: all of them, or only those to the product's own pages. */
export type LinksApart = 'all' | 'own';

const isPath = (address: string) => address.startsWith('/');
const isOwn = (address: string) => isPath(address) || /^https?:\/\/([^/?#]+)/.exec(address)?.[1] === publicHost;

/** Where the page of a document is; null for an address that no link may have. */
export function documentLink(path: unknown, base = apiBaseUrl): string | null {
  const address = safeHref(path);
  return address && isPath(address) ? base + address : address;
}

/** The server writes `href` as an anchor's first attribute. Its paths are the server's, also in the phone app. */
export function rewriteLinks(html: string, apart: LinksApart, base = apiBaseUrl): string {
  return html.replace(/<a\s+href="([^"]*)"/g, (anchor, address: string) =>
    apart === 'all' || isOwn(address)
      ? `<a target="_blank" rel="noreferrer" href="${isPath(address) ? base : ''}${address}"`
      : anchor,
  );
}
