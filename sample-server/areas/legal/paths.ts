/*
 * Answers the routes for consents: the texts shown at signup, the acceptance of new documents, and
 * the optional consents a person may turn on and off. Reading and writing go through the consent
 * history of the signed-in account. Whether new documents await acceptance is kept apart from that
 * history, as a deadline per account.
 */
import type { Hono } from 'hono';
import type {
  Acceptance,
  ConsentDecision,
  LegalConsent,
  LegalStatus,
  SignupConsents,
} from '../../../src/panel/organization/legal/api';
import { iso } from '../../clock';
import { body, type Call, type Env, invalid, refuse, type Sent } from '../../http';
import { consentGivenAt, consentHistory, giveConsent, reacceptancesOf, withdrawConsent } from './state';
import { consentText, legalDocuments } from './texts';

/**
 * Doubles as the list of keys a person may change later; required consents are refused by the
 * route below.
 */
const optionalConsents = ['marketing_email', 'marketing_phone', 'ai_processing'] as const;

const newDocuments = [
  { key: 'reaccept_terms', document: '/regulamin' },
  { key: 'reaccept_privacy', document: '/polityka-prywatnosci' },
] as const;

function legalStatus(call: Call): LegalStatus {
  const deadline = reacceptancesOf(call.get('world'))[call.get('user').id];
  // No deadline means there is nothing to accept. A future one still asks for both documents but
  // does not block; from its moment on, blocking is true.
  if (!deadline) return { required: [], blocking: false, enforce_from: null };
  return {
    required: newDocuments.map(({ key, document }) => ({ ...consentText(call, key), document })),
    blocking: Date.parse(deadline) <= Date.now(),
    enforce_from: deadline,
  };
}

export function legalPaths(api: Hono<Env>) {
  api.get('/public/legal/signup', (call) => {
    // Both kinds of signup share these three; founding an organization has its own terms and also
    // asks about phone marketing.
    const shared = (['privacy_ack', 'age_adult', 'marketing_email'] as const).map((key) => consentText(call, key));
    return call.json({
      organization: [consentText(call, 'org_terms_dpa'), ...shared, consentText(call, 'marketing_phone')],
      invite: [consentText(call, 'terms'), ...shared],
    } satisfies SignupConsents);
  });

  api.get('/legal/status', (call) => call.json(legalStatus(call)));

  api.post('/legal/accept', async (call) => {
    const { keys } = await body<Sent<Acceptance>>(call);
    const world = call.get('world');
    const { id } = call.get('user');
    // Both documents must be accepted together. The array check turns a missing or malformed list
    // into a 422.
    if (!newDocuments.every(({ key }) => Array.isArray(keys) && keys.includes(key))) {
      refuse(422, 'CONSENTS_REQUIRED', 'Zaznacz wymagane zgody.');
    }
    for (const { key } of newDocuments) giveConsent(world, id, key, iso(Date.now()));
    // Removing the deadline is what ends the request, so it happens before the status is read
    // again for the answer.
    delete reacceptancesOf(world)[id];
    return call.json(legalStatus(call));
  });

  api.get('/legal/consents', (call) => {
    const world = call.get('world');
    const { id } = call.get('user');
    return call.json({
      documents: legalDocuments(call),
      consents: optionalConsents.map((key) => {
        const at = consentGivenAt(world, id, key);
        return { key, given: !!at, at };
      }),
      history: consentHistory(world, id),
    } satisfies LegalConsent);
  });

  api.post('/legal/consents', async (call) => {
    const sent = await body<Sent<ConsentDecision>>(call);
    const world = call.get('world');
    const { id } = call.get('user');
    const now = iso(Date.now());
    const key = optionalConsents.find((known) => known === sent.key) ?? invalid('key', 'Nie znamy takiej zgody.');
    // AI needs a declaration of age with each granting, which is recorded as a consent of its own.
    // Withdrawing AI later leaves that declaration in place.
    if (sent.granted === true && key === 'ai_processing') {
      if (sent.age_adult !== true)
        refuse(403, 'AI_ADULTS_ONLY', 'Z funkcji AI mogą korzystać tylko osoby pełnoletnie.');
      giveConsent(world, id, 'age_adult', now);
    }
    // Anything but a literal true withdraws.
    (sent.granted === true ? giveConsent : withdrawConsent)(world, id, key, now);
    return call.json({ ok: true });
  });
}
