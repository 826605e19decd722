/*
 * Checks values sent to the partner paths: each function returns the accepted value or refuses the
 * request with the name of the field at fault.
 */
import { refuseValue } from '../../http';

export function chosenOf(offered: readonly string[], sent: unknown, field: string): string[] {
  // Repeats are dropped and the sent order is kept. One unknown entry refuses the whole choice,
  // and so does an empty list or anything that is not a list.
  const chosen = Array.isArray(sent) ? [...new Set(sent)] : [];
  const valid = chosen.length > 0 && chosen.every((one) => offered.includes(one));
  return valid ? chosen : refuseValue(field, 'Wybierz co najmniej jedną pozycję z listy.');
}

/**
 * Only the numbers themselves pass; the string "24" is refused.
 */
export function graceHours(sent: unknown): number {
  return sent === 0 || sent === 24 ? sent : refuseValue('grace_hours', 'Karencja trwa 0 albo 24 godziny.');
}

/** HTTPS and a domain name that leads out of the server's own network. */
export function publicAddress(sent: unknown): string {
  const url = typeof sent === 'string' && sent.length <= 500 && URL.canParse(sent) ? new URL(sent) : undefined;
  const host = url?.hostname ?? '';
  if (
    url?.protocol !== 'https:' ||
    !/\.[a-z][a-z0-9-]+$/.test(host) ||
    /\.(localhost|local|internal|lan)$/.test(host)
  ) {
    refuseValue('url', 'Podaj adres HTTPS z publiczną nazwą domeny.');
  }
  return url.href;
}
