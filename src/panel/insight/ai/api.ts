/*
 * Describes what the AI endpoints send and accept, and wraps the calls to them. The studio reads
 * its data in one combined load; the other calls each send one question or one change. Many fields
 * may be null or missing, and the types say which, so code that reads them has to allow for gaps.
 */
import { apiChange, apiPath, apiQuestion, apiRequest } from '../../../core/api';
import type { Figure } from '../../../core/numbers';
import type { Items, ServerRecord } from '../../../core/records';

export interface AiInsights {
  metrics?: Partial<Record<'participants' | 'upcoming' | 'attendance' | 'staffing_pending', Figure>> | null;
  method?: string | null;
  operations?: { overdue?: Figure } | null;
  suggestions?: string[] | null;
  readiness?: { missing_company_fields: number } | null;
}

/** Amounts named "micro", `reserved` and `charged` are millionths of a złoty. */
export interface ProviderBudget {
  provider: string;
  reason?: string | null;
  enabled?: boolean;
  configured?: boolean;
  checks?: { key?: boolean } | null;
  /**
   * For example, 1500000 is 1.50 zł.
   */
  used_micro: number;
  /** Null for a person who sees only the own requests. */
  limit_micro?: number | null;
  requests: number;
}

export interface AiBudget {
  month: string;
  providers?: ProviderBudget[] | null;
}

export interface AiRequest {
  id: string;
  provider: string;
  model?: string | null;
  created_at: string;
  input_tokens?: number | null;
  output_tokens?: number | null;
  status: string;
  reserved: number;
  charged: number;
  resolvable?: boolean;
}

export type Resolution = 'release' | 'settle';

export interface CloudQuestion {
  provider: string;
  prompt: string;
  request_key: string;
  /**
   * The only value the type allows. askCloud adds it itself, and its callers cannot pass another.
   */
  data_class: 'public';
}

export interface CloudReply {
  text: string;
  request_id?: string | null;
}

export type ProposalDraft =
  | { kind: 'tasks'; data: { name: string; description: string; due: string; status: 'todo'; priority: 'normal' } }
  | { kind: 'lesson_plans'; data: { name: string; body: string; group_id: string } };

export interface AiProposal extends ServerRecord {
  kind: string;
  data?: { name?: string; description?: string | null; body?: string | null } | null;
  status: string;
  created_at: string;
}

export type Decision = 'approve' | 'reject';

/** Money in grosze. */
export type Assumptions = Record<'participants' | 'price' | 'hours' | 'staff_cost' | 'room_cost', number>;
export type Scenario = Record<'revenue' | 'cost' | 'margin', number>;

/**
 * Used for the first load and again by decideProposal, which hands it to apiChange.
 */
const loadProposals = () => apiRequest<Items<AiProposal>>('/ai/proposals');

/** The history is the staff's, and the studio works without it. */
export async function loadStudio(admin: boolean) {
  // The requests run side by side. If the insights, the budget or the proposals fail, the whole
  // load fails; a failed history only becomes undefined and ends as an empty list. For a person
  // who is not staff, no history request is sent at all.
  const [insights, budget, proposals, history] = await Promise.all([
    apiRequest<AiInsights>('/ai/insights'),
    apiRequest<AiBudget>('/ai/budget'),
    loadProposals(),
    admin ? apiRequest<Items<AiRequest>>('/ai/history').catch(() => undefined) : undefined,
  ]);
  return { insights, budget, proposals: proposals.items ?? [], history: history?.items ?? [] };
}

export function askCloud(question: Omit<CloudQuestion, 'data_class'>): Promise<CloudReply> {
  return apiQuestion('/ai/reply', { ...question, data_class: 'public' } satisfies CloudQuestion);
}

export function resolveRequest({ id }: AiRequest, resolution: Resolution): Promise<unknown> {
  return apiRequest(apiPath`/ai/requests/${id}/resolve`, { resolution });
}

export function saveProposal(draft: ProposalDraft): Promise<unknown> {
  return apiRequest('/ai/proposals', draft);
}

/**
 * The version says which state of the proposal the decision was made on.
 */
export function decideProposal({ id, version }: AiProposal, decision: Decision): Promise<unknown> {
  // The decision and the status it results in are different words: 'approve' leaves the proposal
  // 'approved', and 'reject' leaves it 'rejected'.
  const leaves = { status: decision === 'approve' ? 'approved' : 'rejected' };
  return apiChange(apiPath`/ai/proposals/${id}/decision`, { version, decision }, loadProposals, { leaves });
}

export function simulateGroup(assumptions: Assumptions): Promise<Scenario> {
  return apiQuestion('/ai/scenario', assumptions);
}
