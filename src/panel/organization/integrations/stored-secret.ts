import { changesOf } from '../../../core/changes';
import type { Items } from '../../../core/records';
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

/**
 * The newest settings, with only what the form has changed of the shown ones put over them: a colleague may have stored a
 * key meanwhile.
 */
export async function overNewest(
  load: () => Promise<Items<IntegrationSetting>>,
  shown: IntegrationSetting,
  form: IntegrationValues,
): Promise<IntegrationValues> {
  const { values, enabled } = (await load()).items.find(({ key }) => key === shown.key) ?? shown;
  return { ...values, enabled, ...changesOf(form, { ...shown.values, enabled: shown.enabled }) };
}
