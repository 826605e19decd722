import type { IntegrationSetting, IntegrationValues } from './api';

/**
 * Stands in the server's answers for a secret that it keeps. Sent back, it keeps the secret; another text replaces the
 * secret, and the empty text removes it.
 */
export const configuredSentinel = '__configured__';

/** What a change of the marker's text leaves of it: only what was put in the place of the selection. */
export function typedOverMarker(text: string, [start, end]: readonly [start: number, end: number]): string {
  const before = configuredSentinel.slice(0, start);
  const after = configuredSentinel.slice(end);
  // A password manager replaces the whole text, whatever is selected.
  const isWithin = text.length >= before.length + after.length && text.startsWith(before) && text.endsWith(after);
  return isWithin ? text.slice(before.length, text.length - after.length) : text;
}

/** A setting as the server will list it once `saved` is stored. */
export function withSaved<Setting extends IntegrationSetting>(setting: Setting, saved: IntegrationValues): Setting {
  const { enabled, ...values } = saved;
  const secrets = ['secret', ...(setting.fields ?? []).flatMap(([name, , type]) => (type === 'password' ? name : []))];
  for (const name of secrets) if (values[name]) values[name] = configuredSentinel;
  return { ...setting, enabled: !!enabled, values: { ...setting.values, ...values } };
}
