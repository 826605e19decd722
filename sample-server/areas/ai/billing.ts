/*
 * Prices AI requests, guards them and books them. The readiness of providers leads to a revision,
 * which checkAgreement compares with the one the user confirmed. bill picks a provider with room
 * in its monthly limit and puts the request at the head of the organization's list. The budget and
 * the room are both computed from that list, so a booking counts at once.
 */
import { randomUUID } from 'node:crypto';
import type { AiBudget } from '../../../src/panel/insight/ai/api';
import { iso, warsawDay } from '../../clock';
import { type Call, refuse } from '../../http';
import { sumOf } from '../../lists';
import { isStaff } from '../../people';
import type { World } from '../../world';
import { hasConsent } from '../legal/state';
import { type ProviderSetup, providersOf, requestsOf, type StoredRequest } from './state';

/** Millionths of a złoty. */
export const reservation = 60_000;
/**
 * 412 tokens in and 1180 out cost 412 * 8 + 1180 * 32 = 41 056 millionths, about 0.04 złoty.
 */
export const costOf = (input_tokens: number, output_tokens: number) => input_tokens * 8 + output_tokens * 32;

/**
 * An estimate of one token per three characters, rounded up: 10 characters make 4 tokens.
 */
const tokensOf = (text: string) => Math.ceil(text.length / 3);
const thisMonth = () => warsawDay().slice(0, 7);

/**
 * Months turn at midnight in Warsaw, not in UTC: a request of 31 March, 23:30 UTC, already belongs
 * to April.
 */
export const requestsThisMonth = (world: World) =>
  requestsOf(world).filter(({ created_at }) => warsawDay(created_at).startsWith(thisMonth()));

/** A request without an outcome takes up its whole reservation. */
const used = (requests: StoredRequest[]) =>
  sumOf(requests, ({ status, reserved, charged }) => (status === 'unknown' ? reserved : charged));

/**
 * Keeps the order of the stored setups, on which both the revision and the choice under 'auto'
 * depend.
 */
export const readyProviders = (world: World) => providersOf(world).filter(({ reason }) => reason === 'ready');

/** Changes with the providers that would receive a text, and so outdates what was agreed to. */
export const revisionOf = (world: World) => ['1', ...readyProviders(world).map(({ provider }) => provider)].join('-');

export function checkAgreement(world: World, confirmed: unknown, revision: unknown): void {
  if (confirmed !== true) refuse(422, 'AI_CONFIRMATION_REQUIRED', 'Potwierdź wysłanie treści do dostawcy AI.');
  // With one ready provider the revision is 1-openai. Once anthropic is ready too it becomes
  // 1-openai-anthropic, and a confirmation given before is refused.
  if (revision !== revisionOf(world)) {
    refuse(409, 'AI_REVISION_CHANGED', 'Ustawienia AI zmieniły się. Potwierdź wysłanie ponownie.');
  }
}

export function checkConsent(call: Call): void {
  if (!hasConsent(call.get('world'), call.get('user').id, 'ai_processing')) {
    refuse(403, 'AI_CONSENT_REQUIRED', 'Najpierw wyraź zgodę na funkcje AI.');
  }
}

/** The staff sees the organization's costs, anybody else the own. */
export function budgetFor(call: Call): AiBudget {
  const world = call.get('world');
  const seen = requestsThisMonth(world).filter(({ user_id }) => isStaff(call) || user_id === call.get('user').id);
  return {
    month: thisMonth(),
    providers: providersOf(world).map(({ provider, reason, limit_micro }) => {
      const requests = seen.filter((request) => request.provider === provider);
      // A provider with a key may be enabled and still not ready, as with the reason
      // pricing_stale.
      const hasKey = reason !== 'key_missing';
      return {
        provider,
        reason,
        enabled: hasKey && reason !== 'disabled',
        configured: hasKey,
        checks: { key: hasKey },
        used_micro: used(requests),
        limit_micro: isStaff(call) ? limit_micro : null,
        requests: requests.length,
      };
    }),
  };
}

function providerWithRoom(world: World, wanted: unknown): ProviderSetup {
  const ready = readyProviders(world).filter(({ provider }) => wanted === 'auto' || provider === wanted);
  // Covers both no ready provider at all and a wanted one that is unknown or not ready.
  if (ready.length === 0) refuse(409, 'AI_NOT_CONFIGURED', 'Ten dostawca AI nie jest jeszcze skonfigurowany.');
  // The cost is not known yet, so a whole reservation must fit. Under a limit of 5 000 000, use of
  // 4 940 000 still passes and one millionth more does not.
  const hasRoom = ({ provider, limit_micro }: ProviderSetup) =>
    used(requestsThisMonth(world).filter((request) => request.provider === provider)) + reservation <= limit_micro;
  return ready.find(hasRoom) ?? refuse(409, 'AI_BUDGET_EXCEEDED', 'Miesięczny limit kosztów AI został wykorzystany.');
}

/** Books a prepared answer as if a provider had written it. */
export function bill(call: Call, wanted: unknown, question: string, answer: string): StoredRequest {
  const world = call.get('world');
  const { provider, model } = providerWithRoom(world, wanted);
  const [input_tokens, output_tokens] = [tokensOf(question), tokensOf(answer)];
  const request: StoredRequest = {
    id: randomUUID(),
    user_id: call.get('user').id,
    provider,
    model,
    created_at: iso(Date.now()),
    input_tokens,
    output_tokens,
    status: 'completed',
    reserved: reservation,
    charged: costOf(input_tokens, output_tokens),
  };
  // At the head, because the list is kept with the newest first.
  requestsOf(world).unshift(request);
  return request;
}
