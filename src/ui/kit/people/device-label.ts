import { text } from '../../translation';

// The order matters: browsers also name the ones that they descend from, Android also names Linux.
const browsers: readonly (readonly [RegExp, string])[] = [
  [/Edg\//, 'Edge'],
  [/OPR\//, 'Opera'],
  [/Firefox\//, 'Firefox'],
  [/Chrome\//, 'Chrome'],
  [/Safari\//, 'Safari'],
  [/node|undici/i, text('Klient API')],
];
const systems: readonly (readonly [RegExp, string])[] = [
  [/Android/, 'Android'],
  [/iPhone|iPad|iOS/, 'iOS'],
  [/Windows/, 'Windows'],
  [/Mac OS X|Macintosh/, 'macOS'],
  [/Linux/, 'Linux'],
];

/** A short Polish name for the device of a signed-in session, from its user agent. */
export function deviceLabel(userAgent?: string | null): string {
  if (!userAgent) return text('Aplikacja Orvano');
  const find = (table: typeof browsers) => table.find(([mark]) => mark.test(userAgent))?.[1];
  const program = /Orvano|wv\)/.test(userAgent) ? text('Aplikacja mobilna') : (find(browsers) ?? text('Przeglądarka'));
  const system = find(systems);
  return system ? `${program} · ${system}` : program;
}
