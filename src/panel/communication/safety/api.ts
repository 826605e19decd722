/*
 * Sends the requests about content safety: a person's own reports, appeals and blocks under
 * `/community-safety`, and the operator's queue, excerpts and decisions under `/platform-center`.
 * Versions tie the steps together: an appeal names the version it disputes, an excerpt counts only
 * for the version on screen, and a decision states the version it expects. Decisions also hand
 * `apiChange` a way to load the record again and a description of what they leave in it.
 */
import { apiChange, apiPath, apiRequest, withQuery } from '../../../core/api';
import type {
  SafetyContentExcerpt,
  SafetyReport,
  SafetyReportKind,
  SafetyReportReason,
  SafetyRestriction,
} from './report';

export interface NewReport {
  kind: SafetyReportKind;
  reference_id: string;
  reason: SafetyReportReason;
  content_version?: number | string;
}

export function fileReport({ content_version, ...report }: NewReport): Promise<unknown> {
  // The version was split off in the parameters, so it goes out only where it is added back: a
  // message is reported without one even if the caller gave it.
  const sent = report.kind === 'announcement' ? { ...report, content_version } : report;
  return apiRequest('/community-safety/reports', sent);
}

/**
 * The person's id in the path says it all, so there is no body; the same path with DELETE lifts
 * the block.
 */
export function blockContact(userId: string): Promise<unknown> {
  return apiRequest(apiPath`/community-safety/blocks/${userId}`, undefined, 'PUT');
}

export function unblockContact(userId: string): Promise<unknown> {
  return apiRequest(apiPath`/community-safety/blocks/${userId}`, undefined, 'DELETE');
}

export interface OwnReports {
  items?: SafetyReport[] | null;
  restrictions?: SafetyRestriction[] | null;
}

interface BlockedContact {
  target_id: string;
  name: string;
}

export interface BlockList {
  items?: BlockedContact[] | null;
}

export interface SafetyCases {
  reports: SafetyReport[];
  restrictions: SafetyRestriction[];
  contacts: BlockedContact[];
}

export async function loadSafetyCases(): Promise<SafetyCases> {
  // Both requests run at once, and if either fails the whole load rejects, so no caller takes half
  // an answer for empty lists.
  const [own, blocks] = await Promise.all([
    apiRequest<OwnReports>('/community-safety/reports'),
    apiRequest<BlockList>('/community-safety/blocks'),
  ]);
  return { reports: own.items ?? [], restrictions: own.restrictions ?? [], contacts: blocks.items ?? [] };
}

/** A report's outcome or a restriction. */
export type Appealable = Pick<SafetyReport, 'id' | 'version'>;

export interface NewAppeal {
  decision_version: number;
  rationale: string;
}

export function fileAppeal({ id, version }: Appealable, rationale: string): Promise<unknown> {
  // The version is that of the record as it was loaded, which ties the appeal to the decision the
  // person has seen.
  const appeal: NewAppeal = { decision_version: version, rationale };
  return apiRequest(apiPath`/community-safety/reports/${id}/appeal`, appeal);
}

export type SafetyQueueView = 'active' | 'appeals' | 'closed';

export interface QueuePage {
  items?: SafetyReport[] | null;
  has_more?: boolean;
}

/**
 * Turns a page into an offset: page 0 starts at 0, page 2 at 400. The size itself is not sent, so
 * it has to agree with the number of reports that the server returns at a time.
 */
const queuePageSize = 200;

/** Pages count from 0. */
export function loadSafetyQueue(view: SafetyQueueView, page: number): Promise<QueuePage> {
  return apiRequest(withQuery('/platform-center/safety-reports', { view, offset: String(page * queuePageSize) }));
}

export interface ReportContext {
  report_id: string;
  report_version: number;
  context?: SafetyContentExcerpt | null;
}

/** Null when the content is gone; nothing when the answer speaks of another state of the report than the one shown. */
export async function loadExcerpt({ id, version }: SafetyReport): Promise<SafetyContentExcerpt | null | undefined> {
  const answer = await apiRequest<ReportContext>(apiPath`/platform-center/safety-reports/${id}/context`);
  // With version 3 on screen, an answer for version 4 gives undefined, and an answer for version 3
  // without a context gives null. Callers must keep the two apart.
  return answer.report_id === id && answer.report_version === version ? (answer.context ?? null) : undefined;
}

export interface ReportDecision {
  decision: 'reviewing' | 'dismissed' | 'resolved' | 'hide';
  expected_version: number;
  rationale?: string;
  content_version?: number | string;
}

export interface AppealDecision {
  outcome: 'accepted' | 'rejected';
  /**
   * Names the decision under appeal, while `expected_version` is the version of the appeal itself.
   */
  decision_version: number;
  expected_version?: number;
  rationale: string;
  content_version?: number | string;
}

export type Decision = ReportDecision['decision'] | AppealDecision['outcome'];

/** A decision takes a report from one view to another. */
async function loadReport(wanted: string): Promise<SafetyReport | undefined> {
  // The report may have moved to any of the views, so all three are searched, but only their first
  // pages; undefined means that it was on none of them.
  const views: SafetyQueueView[] = ['active', 'appeals', 'closed'];
  const pages = await Promise.all(views.map((view) => loadSafetyQueue(view, 0)));
  return pages.flatMap(({ items }) => items ?? []).find(({ id }) => id === wanted);
}

/** A decision about an announcement names the version that the operator has read. */
export async function decideSafetyReport(
  { id, kind, version, appeal }: SafetyReport,
  decision: Decision,
  rationale: string,
  excerpt?: SafetyContentExcerpt | null,
): Promise<void> {
  const path = apiPath`/platform-center/safety-reports/${id}`;
  // Other kinds send no content version even when an excerpt is given, and a null from the excerpt
  // becomes undefined to fit the optional field.
  const content_version = (kind === 'announcement' ? excerpt?.content_version : null) ?? undefined;
  if (decision !== 'accepted' && decision !== 'rejected') {
    // Taking a report up for review needs no reasoning, so a rationale passed along with it is not
    // sent.
    const reasoning = decision === 'reviewing' ? {} : { rationale };
    const sent: ReportDecision = { decision, expected_version: version, content_version, ...reasoning };
    // A review shows in the report's state; the other decisions are told by the recorded action
    // together with its rationale.
    const leaves = decision === 'reviewing' ? { state: decision } : { decision: { action: decision, rationale } };
    await apiChange(path, sent, () => loadReport(id), { method: 'PUT', leaves });
  } else if (appeal) {
    const { decision_version, version: expected_version } = appeal;
    const sent: AppealDecision = { outcome: decision, decision_version, expected_version, rationale, content_version };
    // Looks at the current appeal first and then at the listed ones, matching by the decision
    // under appeal, so it also finds one that is no longer the current appeal.
    const load = async () => {
      const report = await loadReport(id);
      return [report?.appeal, ...(report?.appeals ?? [])].find((one) => one?.decision_version === decision_version);
    };
    await apiChange(`${path}/appeal`, sent, load, {
      method: 'PUT',
      leaves: { state: decision, resolution: rationale },
    });
  }
}
