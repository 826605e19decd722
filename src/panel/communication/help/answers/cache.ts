/*
 * Remembers the latest ready replies for five minutes, so that opening the panel again needs no
 * request. There is a single entry, so another organization or language replaces it.
 */
import { sessionMemory } from '../../../../core/session';
import { getLanguage } from '../../../../ui/translation';
import { type QuickAnswersData, requestQuickAnswers } from '../api';

const freshFor = 5 * 60_000;

const memory = sessionMemory<{ entry?: { key: string; storedAt: number; data: QuickAnswersData } }>(() => ({}));

export function resetQuickAnswersCache(): void {
  memory().entry = undefined;
}

/** `scope` is the organization; without one nothing is remembered. */
export async function loadQuickAnswers(scope = '', force = false): Promise<QuickAnswersData> {
  const cache = memory();
  const key = `${scope}:${getLanguage()}`;
  if (!force && cache.entry?.key === key && Date.now() - cache.entry.storedAt < freshFor) return cache.entry.data;
  const data = await requestQuickAnswers();
  // Reached only when the request succeeds; a failed one leaves the earlier entry.
  cache.entry = scope ? { key, storedAt: Date.now(), data } : undefined;
  return data;
}
