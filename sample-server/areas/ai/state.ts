/*
 * Holds the AI state of an organization: provider setups, requests, proposals and recipes. Every
 * accessor takes the world and gives a live array, which the other modules change in place.
 */
import type { AiProposal, AiRequest, ProposalDraft } from '../../../src/panel/insight/ai/api';
import type { ContentRecipe } from '../../../src/panel/insight/ai/content/api';
import type { AiProviderKey, AiReadinessReason } from '../../../src/panel/insight/ai/providers';
import { organizationState } from '../../world';

export interface ProviderSetup {
  provider: AiProviderKey;
  model: string;
  reason: AiReadinessReason;
  limit_micro: number;
}

export interface StoredRequest extends AiRequest {
  user_id: string;
}

/**
 * Leaves kind and data to ProposalDraft, so that a check of the kind also settles the shape of the
 * data.
 */
export type StoredProposal = Omit<AiProposal, 'kind' | 'data'> & ProposalDraft & { user_id: string };

/**
 * Without keys no provider is ready, until other setups replace these.
 */
export const providersOf = organizationState<ProviderSetup[]>(() => [
  { provider: 'openai', model: '', reason: 'key_missing', limit_micro: 0 },
  { provider: 'anthropic', model: '', reason: 'key_missing', limit_micro: 0 },
]);

/** The newest first. */
export const requestsOf = organizationState<StoredRequest[]>(() => []);
/** The newest first. */
export const proposalsOf = organizationState<StoredProposal[]>(() => []);
export const recipesOf = organizationState<(ContentRecipe & { user_id: string })[]>(() => []);
