/*
 * Checks when a cloud tab takes requests and, when it does not, which note is shown and whether it
 * leads to the settings.
 */
import { expect, test } from 'vitest';
import type { ProviderBudget } from '../api';
import { obstacleOf, type ProviderTab } from './provider-choice';

type Entry = Partial<ProviderBudget>;

/**
 * The first entry is OpenAI and later ones Anthropic, unless an entry names its own provider: it
 * is spread last and wins.
 */
const budgetOf = (entries: Entry[]) => ({
  month: '2026-03',
  providers: entries.map((entry, place) => ({
    provider: place ? 'anthropic' : 'openai',
    used_micro: 0,
    requests: 0,
    ...entry,
  })),
});

test.each<[string, ProviderTab, Entry[] | undefined]>([
  ['the costs are not loaded', 'openai', undefined],
  ['one provider is ready', 'auto', [{ reason: 'key_missing' }, { reason: 'ready' }]],
  ['an entry without a reason is enabled and configured', 'openai', [{ enabled: true, configured: true }]],
])('a tab takes requests when %s', (_, tab, entries) => {
  // Undefined entries stay undefined, which stands for costs not loaded yet.
  expect(obstacleOf(tab, entries && budgetOf(entries), true)).toBeUndefined();
});

/**
 * Has a key but no model, so it is chosen over an entry without a key and gives way to an enabled
 * one, even when that comes second.
 */
const withKey = { reason: 'model_missing', checks: { key: true } };

test.each<[ProviderTab, Entry[], boolean, string, boolean]>([
  ['mirelo', [{ provider: 'mirelo', reason: 'ready' }], true, 'Mirelo:', false],
  ['auto', [], true, 'Do skonfigurowania: dostawca', true],
  ['auto', [], false, 'Asystent w chmurze nie jest', false],
  ['auto', [{ reason: 'flag_off' }], true, 'Operator platformy', false],
  ['auto', [{ reason: 'key_missing' }, withKey], true, 'Wybierz model', true],
  ['auto', [withKey, { reason: 'budget_missing', enabled: true, configured: true }], true, 'Ustaw miesięczny', true],
  ['openai', [{ reason: 'key_missing' }, { reason: 'ready' }], true, 'Wpisz klucz', true],
  ['openai', [{ reason: 'brand_new' }], true, 'Do skonfigurowania: dostawca', true],
])('%s with %j, staff %s: %s', (tab, entries, admin, note, inSettings) => {
  const obstacle = obstacleOf(tab, budgetOf(entries), admin);
  // Only a fragment is compared, enough to tell the notes apart.
  expect(obstacle?.note).toContain(note);
  // A missing `inSettings` counts as false.
  expect(!!obstacle?.inSettings).toBe(inSettings);
});
