/*
 * Keeps the consent history of each account as a list of entries that is added to and never
 * rewritten. Whether a consent holds is not stored but read from the newest entry for its key, so
 * the order of the list matters to every question asked of it.
 */
import type { ConsentEntry } from '../../../src/panel/organization/legal/api';
import type { ConsentAction, ConsentKey } from '../../../src/panel/organization/legal/consents';
import { platformState, type World } from '../../world';

const documentVersion = '2.1';

/** By the account's id, the newest first. Consents are given to the platform, not to an organization. */
const historiesOf = platformState<Record<string, ConsentEntry[]>>(() => ({}));

/** Who has yet to accept the present documents, and from when on that is compulsory. */
export const reacceptancesOf = platformState<Record<string, string>>(() => ({}));

/**
 * Keys missing here, such as the marketing ones, are recorded as 'granted'.
 */
const actions: Partial<Record<ConsentKey, ConsentAction>> = {
  terms: 'accepted',
  org_terms_dpa: 'accepted',
  reaccept_terms: 'accepted',
  privacy_ack: 'acknowledged',
  reaccept_privacy: 'acknowledged',
  age_adult: 'declared',
};

export const consentHistory = (world: World, userId: string) => historiesOf(world)[userId] ?? [];

/** When a consent that still holds was given. */
export function consentGivenAt(world: World, userId: string, key: ConsentKey): string | null {
  // Given 420 days ago and withdrawn 9 days ago, the first match is the withdrawal, so the answer
  // is null.
  const last = consentHistory(world, userId).find(({ consent_key }) => consent_key === key);
  return last && last.action !== 'withdrawn' ? last.occurred_at : null;
}

export const hasConsent = (world: World, userId: string, key: ConsentKey) => !!consentGivenAt(world, userId, key);

function recordConsent(world: World, userId: string, entry: Omit<ConsentEntry, 'id'>): void {
  // The new entry goes in front and the sort is stable, so among equal times the latest recorded
  // wins. Sorting lets back-dated entries find their place.
  const history = [{ id: crypto.randomUUID(), ...entry }, ...consentHistory(world, userId)];
  historiesOf(world)[userId] = history.sort((a, b) => b.occurred_at.localeCompare(a.occurred_at));
}

export function giveConsent(
  world: World,
  userId: string,
  key: ConsentKey,
  at: string,
  version = documentVersion,
): void {
  // Giving a consent twice keeps the first date and version.
  if (hasConsent(world, userId, key)) return;
  const action = actions[key] ?? 'granted';
  recordConsent(world, userId, { consent_key: key, action, occurred_at: at, document_version: version });
}

export function withdrawConsent(world: World, userId: string, key: ConsentKey, at: string): void {
  if (!hasConsent(world, userId, key)) return;
  recordConsent(world, userId, {
    consent_key: key,
    action: 'withdrawn',
    occurred_at: at,
    document_version: documentVersion,
  });
}
