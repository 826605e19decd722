import type {
  SafetyAppeal,
  SafetyReportKind,
  SafetyReportReason,
  SafetyReportState,
} from '../../../src/panel/communication/safety/report';
import { organizationState, platformState, type World } from '../../world';

export interface StoredAppeal extends SafetyAppeal {
  kind: 'author' | 'reporter';
  rationale: string;
  version: number;
}

/** A report with everything that came of it. */
export interface SafetyCase {
  id: string;
  version: number;
  tenant_id: string;
  kind: SafetyReportKind;
  reference_id: string;
  reason: SafetyReportReason;
  state: SafetyReportState;
  created_at: string;
  reporter_id: string;
  /** Of an announcement, as the reporter saw it. */
  reported_version?: number;
  decision?: { action: string; rationale: string; operator_id: string };
  /** Set once the content was hidden. */
  restriction?: { author_id: string; sent_at: string; active: boolean };
  /** The oldest first. */
  appeals: StoredAppeal[];
}

/** Of all organizations, the newest first. */
export const safetyCasesOf = platformState<SafetyCase[]>(() => []);

export const blocksOf = organizationState<{ user_id: string; target_id: string }[]>(() => []);

/** Whether either of the two has blocked the other. */
export function isBlocked(world: World, one: string, other: string): boolean {
  return blocksOf(world).some(
    ({ user_id, target_id }) => (user_id === one && target_id === other) || (user_id === other && target_id === one),
  );
}

/** Whether an operator has hidden this message or announcement. */
export function isHidden(world: World, contentId: string): boolean {
  return safetyCasesOf(world).some(
    ({ reference_id, restriction }) => reference_id === contentId && restriction?.active,
  );
}
