import { mapsHost } from './settings';

/** Leads out of the folder that the path names; browsers take escaped dots and backslashes for the plain ones. */
const climbs = /^[^?#]*[/\\](?:\.|%2e){2}(?:[/\\?#]|$)/i;

/** An address that a person typed or the server sent, when it is safe to link to; else null. */
export function safeHref(value: unknown): string | null {
  if (typeof value !== 'string') return null;
  const address = value.trim();
  // Browsers drop tabs and line breaks inside an address, which could turn "/<tab>/host" into another host.
  const hasSpace = /\s/.test(address);
  if (/^\/(?![/\\])/.test(address)) return hasSpace || climbs.test(address) ? null : address;
  try {
    const { protocol, href } = new URL(address);
    if (protocol !== 'https:' && protocol !== 'http:') return null;
    return hasSpace ? href : address;
  } catch {
    return null;
  }
}

/** A typed "?" or "," must not add recipients or a body to the letter. */
export function mailHref(address: string): string {
  return `mailto:${address.trim().split('@').map(encodeURIComponent).join('@')}`;
}

/** A path that the server sent with its data, when it leads into the panel; else null. */
export function panelHref(value: unknown): string | null {
  if (typeof value !== 'string' || !/^\/panel(?:[/?#]|$)/.test(value)) return null;
  // Read as the browser reads it: dots, also escaped ones, may lead out of the panel again.
  const { pathname, search, hash } = new URL(value, 'https://host.invalid');
  return /^\/panel(?:\/|$)/.test(pathname) ? pathname + search + hash : null;
}

/** The path of a push notification or a reminder, which reach the phone from outside: plain, or null. */
export function checkPanelPath(value: unknown): string | null {
  return typeof value === 'string' && /^\/panel(?:\/[a-z0-9/-]*)?(?:\?[a-z0-9_=&-]*)?$/.test(value) ? value : null;
}

/** Shows a street address on the map; "" without an address. */
export function mapSearchLink(address: string): string {
  const query = address.replace(/\s+/g, ' ').trim();
  return query && `https://${mapsHost}/maps/search/?api=1&query=${encodeURIComponent(query)}`;
}
