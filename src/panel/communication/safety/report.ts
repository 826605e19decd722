import type { ServerRecord } from '../../../core/records';
import { entryOf } from '../../../core/tables';

export type SafetyReportKind = 'message' | 'announcement' | 'ai';
export type SafetyReportReason = 'harassment' | 'privacy' | 'unsafe' | 'other';
export type SafetyReportState = 'open' | 'reviewing' | 'resolved' | 'dismissed';
type SafetyAppealState = 'pending' | 'accepted' | 'rejected' | 'withdrawn';

export interface SafetyAppeal {
  state: SafetyAppealState;
  /** The text that closed it. */
  resolution?: string | null;
  /** Of the decision that it contests. */
  decision_version: number;
  /** For operators. `author`: against a restriction of one's own content; any other: against a report's outcome. */
  kind?: string;
  rationale?: string | null;
  version?: number;
}

export interface SafetyReport extends ServerRecord {
  kind: SafetyReportKind;
  reason: SafetyReportReason;
  state: SafetyReportState;
  created_at: string;
  decision?: { action?: string | null; rationale?: string | null } | null;
  appeals?: SafetyAppeal[] | null;
  /** For the reporter. */
  may_appeal?: boolean;
  /** For operators: the current appeal, beside the earlier `appeals`. */
  appeal?: SafetyAppeal | null;
  organisation?: string | null;
  /** Whether this operator may decide the appeal: nobody reviews their own decision. */
  independent_review?: boolean;
}

/** A decision about the person's own content, under the id of the report that led to it. */
export interface SafetyRestriction extends ServerRecord, Pick<SafetyReport, 'appeal' | 'may_appeal'> {
  kind: 'announcement' | 'message';
  active: boolean;
  sent_at: string;
  rationale?: string | null;
}

export interface SafetyContentExcerpt {
  subject?: string | null;
  /** Who made an AI reply. */
  provider?: string | null;
  excerpt: string;
  /** Of an announcement: as it is now, and as it was reported. */
  content_version?: number | string | null;
  reported_version?: number | string | null;
}

/** A Polish and an English text. */
export type Pair = readonly [string, string];
/** What `useLanguagePair` gives. */
type Chooser = (polish: string, english: string) => string;

const kindLabels = {
  message: ['Wiadomość', 'Message'],
  announcement: ['Ogłoszenie', 'Announcement'],
  ai: ['AI', 'AI'],
} satisfies Record<SafetyReportKind, Pair>;

const reasonLabels = {
  harassment: ['Nękanie lub przemoc słowna', 'Harassment or abuse'],
  privacy: ['Dane prywatne', 'Private data'],
  unsafe: ['Treść niebezpieczna', 'Unsafe content'],
  other: ['Inny powód', 'Other reason'],
} satisfies Record<SafetyReportReason, Pair>;

const stateLabels = {
  open: ['Zgłoszone', 'Submitted'],
  reviewing: ['W analizie', 'Under review'],
  resolved: ['Rozpatrzone', 'Resolved'],
  dismissed: ['Zamknięte bez działania', 'Closed with no action'],
} satisfies Record<SafetyReportState, Pair>;

const appealStateLabels = {
  pending: ['Oczekuje na rozpatrzenie', 'Awaiting review'],
  accepted: ['Uwzględnione', 'Accepted'],
  rejected: ['Odrzucone', 'Rejected'],
  withdrawn: ['Zamknięte po usunięciu konta', 'Closed after account deletion'],
} satisfies Record<SafetyAppealState, Pair>;

/** A key that a newer server adds is shown as it is. */
const labelFrom = (labels: Record<string, Pair>) => (pair: Chooser, key: string) => {
  const label = entryOf(labels, key);
  return label ? pair(...label) : key;
};

export const safetyKindLabel = labelFrom(kindLabels);
export const safetyReasonLabel = labelFrom(reasonLabels);
export const safetyStateLabel = labelFrom(stateLabels);
export const appealStateLabel = labelFrom(appealStateLabels);

export const safetyReasons = Object.keys(reasonLabels) as SafetyReportReason[];

export const rationaleLength = { least: 10, most: 600 };

export function isReasoned(rationale: string): boolean {
  return rationale.trim().length >= rationaleLength.least;
}
