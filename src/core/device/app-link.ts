import { publicHost } from '../settings';

/** The scheme by which pages in the in-app browser, payment pages above all, hand control back to the app. */
export const appScheme = 'pl.tessaro.orvano:';

const allowedPath = /^(?:\/panel(?:\/[a-z0-9/-]*)?|\/zaproszenie|\/odzyskaj-haslo)$/;
const longestTail = 2048;

/** The path inside the app that a link from outside may open, with its query and fragment; else null. */
export function parseAppLink(link: string): string | null {
  let url: URL;
  try {
    url = new URL(link);
  } catch {
    return null;
  }
  const path = linkPath(url)?.replace(/\/+$/, '');
  const tail = url.search + url.hash;
  return path && allowedPath.test(path) && tail.length <= longestTail ? path + tail : null;
}

function linkPath(url: URL): string | null {
  if (url.protocol === 'https:') return url.host === publicHost ? url.pathname : null;
  if (url.protocol !== appScheme) return null;
  if (url.host) return `/${url.host}${url.pathname}`;
  // Web views before Chromium 130 leave the host of such a link in its path, behind two slashes.
  return url.pathname.replace(/^\/{2,}/, '/');
}
