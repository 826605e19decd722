/*
 * Builds the next state of a connection from a submitted form, leaving the stored one untouched.
 * It walks the catalogue's fields, so other names in the body are dropped, collects the faults and
 * refuses with all of them together. A typed secret is reduced to the marker and a flag telling
 * whether the provider will reject it.
 */
import type { IntegrationValues } from '../../../src/panel/organization/integrations/api';
import { warsawDay } from '../../clock';
import { refuse } from '../../http';
import { isDay } from '../../records';
import { catalogue, type Key } from './catalogue';
import { type Connection, lacksModel, marker } from './state';

/** The played providers turn down any secret that is shorter. */
const shortestSecret = 12;

type Rule = [holds: (typed: string) => boolean, message: string];

/**
 * Text that is no number becomes NaN, which fails the comparison as well; zero passes.
 */
const rate: Rule = [(typed) => Number(typed) >= 0, 'Stawka nie może być ujemna.'];

/** By the field's name, or by the integration and the name. An empty field breaks none. */
const rules: Record<string, Rule> = {
  port: [
    (typed) => /^\d+$/.test(typed) && Number(typed) > 0 && Number(typed) < 65_536,
    'Port to liczba od 1 do 65535.',
  ],
  monthly_limit: [(typed) => Number(typed) >= 0.01, 'Limit musi wynosić co najmniej 0,01 PLN.'],
  pricing_checked_at: [(typed) => isDay(typed) && typed <= warsawDay(), 'Data nie może być z przyszłości.'],
  input_rate: rate,
  output_rate: rate,
  url: [
    (typed) => /^(https:\/\/\S+|http:\/\/127\.0\.0\.1:\d+\S*)$/.test(typed),
    'Podaj adres HTTPS albo lokalny adres z portem.',
  ],
  contract: [(typed) => /^\d+\.\d+\.\d+$/.test(typed), 'Podaj wersję w postaci 1.0.0.'],
  'mirelo secret': [(typed) => /^\S{16,512}$/.test(typed), 'Od 16 do 512 znaków, bez spacji.'],
};

/** The connection after a save: the marker keeps a secret, a text replaces it, the empty text removes it. */
export function saved(key: Key, before: Connection, sent: Record<string, unknown>): Connection {
  // Starts empty, so a field absent from the body is cleared, a secret included: a save has to
  // send the whole form.
  const values: IntegrationValues = {};
  const after: Connection = { ...before, values, enabled: sent.enabled === true };
  const faults: { field: string; message: string }[] = [];
  const newSecrets: string[] = [];

  for (const [field, , type] of catalogue[key]) {
    const typed = String(sent[field] ?? '').trim();
    if (type === 'password' && typed === marker) {
      values[field] = before.values[field];
      continue;
    }
    // The rule for the integration and field wins over the one for the field alone, so mirelo's
    // secret has a rule while a cloud key has none.
    const [holds, message] = rules[`${key} ${field}`] ?? rules[field] ?? [];
    if (typed && holds && message && !holds(typed)) faults.push({ field, message });
    if (type === 'password') newSecrets.push(typed);
    // A checkbox needs a real true, not the text. For a password, 'a-long-enough-token' becomes
    // the marker and empty text stays empty.
    values[field] = type === 'checkbox' ? sent[field] === true : type === 'password' ? typed && marker : typed;
  }
  // Removing a secret counts as a change too and voids the verification, but an empty secret is
  // not a wrong one.
  if (newSecrets.length > 0) {
    after.verification = undefined;
    after.wrong_secret = newSecrets.some((secret) => secret && secret.length < shortestSecret);
  }
  // Has to follow the reset above: with a new key the old list of models no longer counts, so the
  // model cannot be refused until the next test.
  if (after.enabled && lacksModel(after))
    faults.push({ field: 'model', message: 'Włączenie wymaga modelu dostępnego na koncie.' });
  if (faults[0]) refuse(422, 'VALIDATION', faults[0].message, faults);
  return after;
}
