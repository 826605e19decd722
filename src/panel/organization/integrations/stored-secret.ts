import { useRef } from 'preact/hooks';
import { isAnswerLost } from '../../../core/api';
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
 * Saves a form: the newest settings, with only what it has changed of the shown ones put over them, for a colleague may
 * have stored a key meanwhile. What an earlier try may have changed goes again as it stands now, also when it was taken back.
 */
export function useSaveOverNewest(load: () => Promise<Items<IntegrationSetting>>, shown: IntegrationSetting) {
  /** Settings that are shown anew tell what has become of a save, but may have been read before a lost try arrived. */
  const tried = useRef<{ names: string[]; savedOver?: IntegrationSetting }>({ names: [] });
  return async <Answer>(form: IntegrationValues, save: (settings: IntegrationValues) => Promise<Answer>) => {
    const { values, enabled } = (await load()).items.find(({ key }) => key === shown.key) ?? shown;
    const { names: earlier, savedOver = shown } = tried.current;
    const changed = Object.keys(changesOf(form, { ...shown.values, enabled: shown.enabled }));
    const names = savedOver === shown ? [...earlier, ...changed] : changed;
    const changes = names.filter((name) => form[name] !== undefined).map((name) => [name, form[name]]);
    try {
      const answer = await save({ ...values, enabled, ...Object.fromEntries(changes) });
      tried.current = { names, savedOver: shown };
      return answer;
    } catch (refusal) {
      if (isAnswerLost(refusal)) tried.current = { names };
      throw refusal;
    }
  };
}
