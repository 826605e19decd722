/*
 * Lists the settings fields of each integration as a name, a Polish label and an input type.
 * Saving walks a list to check and store what was typed, the completeness check walks it to find
 * gaps, and the paths send it out next to the current values. Some lists are shared objects, and
 * two small tests compare them by identity to tell cloud providers and payment operators from the
 * rest.
 */
import type { AiProviderKey } from '../../../src/panel/insight/ai/providers';
import type { FieldDescriptor } from '../../../src/panel/organization/integrations/api';
import type { IntegrationKey } from '../../../src/panel/organization/integrations/services';

/**
 * One shared tuple on purpose: takesPayments searches for this very object, so an equal tuple
 * written out again would not mark its integration as a payment operator.
 */
const sandbox: FieldDescriptor = ['sandbox', 'Tryb próbny (sandbox)', 'checkbox'];

const p24: FieldDescriptor[] = [
  ['merchant_id', 'ID sprzedawcy', 'number'],
  ['crc', 'Klucz CRC', 'password'],
  ['api_key', 'Klucz do raportów', 'password'],
  sandbox,
];

/**
 * Both cloud providers must point at this same array. A copy with equal contents would fail
 * isCloud, and then each field except the checkboxes would be required before a connection test.
 */
const cloud: FieldDescriptor[] = [
  ['secret', 'Klucz API', 'password'],
  ['model', 'Model', 'text'],
  ['monthly_limit', 'Limit miesięczny', 'number'],
  ['pricing_checked_at', 'Data sprawdzenia cennika', 'date'],
  ['input_rate', 'Stawka za wejście', 'number'],
  ['output_rate', 'Stawka za wyjście', 'number'],
  ['pricing_confirmed', 'Stawki potwierdzone', 'checkbox'],
  ['cloud_opt_in', 'Zgoda organizacji', 'checkbox'],
];

export type Key = IntegrationKey | AiProviderKey;

/** The fields of each integration, in the order of the list. */
export const catalogue: Record<Key, FieldDescriptor[]> = {
  smtp: [
    ['host', 'Serwer SMTP', 'text'],
    ['port', 'Port', 'number'],
    ['user', 'Użytkownik', 'text'],
    ['password', 'Hasło', 'password'],
    ['from', 'Adres nadawcy', 'email'],
    ['secure', 'Połączenie szyfrowane (TLS)', 'checkbox'],
  ],
  stripe: [['secret', 'Klucz tajny', 'password'], ['webhook_secret', 'Sekret webhooka', 'password'], sandbox],
  p24,
  p24_marketplace: p24,
  sms: [
    ['token', 'Token API', 'password'],
    ['sender', 'Nazwa nadawcy', 'text'],
  ],
  apns: [
    ['team_id', 'Team ID', 'text'],
    ['key_id', 'Key ID', 'text'],
    ['private_key', 'Klucz prywatny (.p8)', 'password'],
  ],
  push: [
    ['project_id', 'Identyfikator projektu', 'text'],
    ['client_email', 'Adres konta usługi', 'email'],
    ['private_key', 'Klucz prywatny', 'password'],
  ],
  fakturownia: [
    ['account', 'Nazwa konta', 'text'],
    ['token', 'Token API', 'password'],
    ['department_id', 'ID działu', 'number'],
  ],
  openai: cloud,
  anthropic: cloud,
  mirelo: [
    ['url', 'Adres brokera', 'url'],
    ['secret', 'Token backendu', 'password'],
    ['contract', 'Wersja kontraktu', 'text'],
  ],
};

export const isCloud = (key: Key) => catalogue[key] === cloud;
/**
 * True for stripe, p24 and p24_marketplace, whose lists hold the shared sandbox tuple; smtp has
 * none, so it is false there.
 */
export const takesPayments = (key: Key) => catalogue[key].includes(sandbox);

/** What the played providers have on every account. */
export const models = [
  { id: 'model-przykladowy', name: 'Model przykładowy', suggested: true },
  { id: 'model-przykladowy-mini', name: 'Model przykładowy mini', suggested: true },
  { id: 'model-obrazow', name: 'model-obrazow', suggested: false },
];
