import { mapsHost } from './settings';

/** An address that a person typed or the server sent, when it is safe to link to; else null. */
export function safeHref(value: unknown): string | null {
  if (typeof value !== 'string') return null;
  const address = value.trim();
  // Browsers drop tabs and line breaks inside an address, which could turn "/<tab>/host" into another host.
  if (/\s/.test(address)) return null;
  if (/^\/(?![/\\])/.test(address)) return address;
  try {
    const { protocol } = new URL(address);
    return protocol === 'https:' || protocol === 'http:' ? address : null;
  } catch {
    return null;
  }
}

/** A typed "?" or "," must not add recipients or a body to the letter. */
export function mailHref(address: string): string {
  return `mailto:${address.trim().split('@').map(encodeURIComponent).join('@')}`;
}

/** A path of the panel that arrived with data or a notification: no fragment, no escapes, no other place. */
export function checkPanelPath(value: unknown): string | null {
  return typeof value === 'string' && /^\/panel(?:\/[a-z0-9/-]*)?(?:\?[a-z0-9_=&-]*)?$/.test(value) ? value : null;
}

/** Shows a street address on the map; "" without an address. */
export function mapSearchLink(address: string): string {
  const query = address.replace(/\s+/g, ' ').trim();
  return query && `https://${mapsHost}/maps/search/?api=1&query=${encodeURIComponent(query)}`;
}
