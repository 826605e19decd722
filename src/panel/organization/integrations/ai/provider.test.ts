/*
 * Checks the providers' pure functions: the badge for a state, whether a connection test may
 * start, what a save sends and how small amounts read. Two builders give a provider in working
 * order, and a case overrides just the fields it is about.
 */
import { expect, test } from 'vitest';
import { type AiProvider, aiIntegrationBadge, formatMicro, settingsBody, testObstacle } from './provider';

/**
 * An override replaces a top-level field whole, so `values: {}` means that no secret is stored,
 * not that the marker stays.
 */
const provider = (values: Partial<AiProvider> = {}): AiProvider => ({
  key: 'openai',
  status: 'connection_verified',
  enabled: true,
  values: { secret: '__configured__' },
  ...values,
});
const broker = (values: Partial<AiProvider>) =>
  provider({
    key: 'mirelo',
    values: { secret: '__configured__', url: 'https://broker.example', contract: '1.0.0' },
    policy: { contract_accepted: true, host_allowed: true },
    ...values,
  });
const verified_at = '2026-03-01T10:00:00Z';

// The rows also pin the order of the checks. A rejected key with an earlier `verified_at` still
// reads as confirmed, and a status that the panel does not know falls back to the switched-off
// badge.
test.each([
  [broker({ policy: null }), 'Czeka na zatwierdzenie właściciela platformy', false],
  [broker({ policy: { contract_accepted: true } }), 'Adres brokera poza listą właściciela', true],
  [broker({}), 'Kontrakt potwierdzony · tylko metadane', true],
  [broker({ status: 'configuration_missing', values: { secret: '__configured__' } }), 'Brakuje konfiguracji', false],
  [provider({ verification: { error_code: 'PROVIDER_AUTH' } }), 'Klucz odrzucony przez dostawcę', true],
  [provider({ verification: { error_code: 'PROVIDER_AUTH', verified_at } }), 'Połączenie potwierdzone', true],
  [provider({ status: 'disabled', verification: { verified_at } }), 'Wyłączona · połączenie potwierdzone', true],
  [provider({ status: 'new to us', values: null }), 'Wyłączona', false],
])('badge and test, case %#', (item, label, testable) => {
  expect([aiIntegrationBadge(item).label, !testObstacle(item)]).toEqual([label, testable]);
});

test.each([
  ['nothing typed keeps a stored key', provider(), ' ', false, '__configured__'],
  ['nothing typed, nothing stored', provider({ values: {} }), '', false, ''],
  ['a pasted key loses its blanks', provider(), ' new-key\n', false, 'new-key'],
  ['removal wins over what was typed', provider(), 'new-key', true, ''],
])('%s', (_, item, secret, remove, sent) => {
  expect(settingsBody(item, { secret }, remove).secret).toBe(sent);
});

// A zero must arrive as "0" and not as an empty text, and `stray` must be dropped because no
// descriptor names it.
test('only the described fields are sent, as texts and booleans', () => {
  const fields: AiProvider['fields'] = [
    ['model', '', 'text'],
    ['input_rate', '', 'number'],
    ['cloud_opt_in', '', 'checkbox'],
  ];
  expect(settingsBody(provider({ fields }), { input_rate: 0, stray: 'x' }, false)).toEqual({
    model: '',
    input_rate: '0',
    cloud_opt_in: false,
    secret: '__configured__',
    enabled: false,
  });
});

test('less than a grosz does not read as nothing', () => {
  // The currency format puts a non-breaking space before the symbol, so it is swapped for a plain
  // one before comparing. 2500 millionths are 0.0025, and 12,345 are 0.012345, cut to two places.
  expect([0, 2500, 12_345].map((micro) => formatMicro(micro).replace(/\s/, ' '))).toEqual([
    '0,00 zł',
    '0,0025 zł',
    '0,01 zł',
  ]);
});
