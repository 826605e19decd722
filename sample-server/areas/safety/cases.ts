import type { SafetyAppeal, SafetyReport } from '../../../src/panel/communication/safety/report';
import { refuseValue } from '../../http';
import type { SafetyCase, StoredAppeal } from './state';

export const isClosed = ({ state }: SafetyCase) => state === 'resolved' || state === 'dismissed';

/** The appeal against the decision that stands now. There is at most one. */
export function currentAppeal({ appeals, version }: SafetyCase): StoredAppeal | undefined {
  return appeals.find(({ decision_version }) => decision_version === version);
}

/** Hidden content is its author's to contest; any other outcome is the reporter's. */
export function mayAppeal(report: SafetyCase, userId: string): boolean {
  const appellant = report.restriction?.author_id ?? report.reporter_id;
  return appellant === userId && isClosed(report) && !currentAppeal(report);
}

/** Never who reported, wrote or decided. */
export function reportView({ id, version, kind, reason, state, created_at, decision }: SafetyCase): SafetyReport {
  const told = decision && { action: decision.action, rationale: decision.rationale };
  return { id, version, kind, reason, state, created_at, decision: told };
}

export function outcomeView({ state, resolution, decision_version }: StoredAppeal): SafetyAppeal {
  return { state, resolution, decision_version };
}

export function rationaleField(value: unknown): string {
  const rationale = typeof value === 'string' ? value.trim() : '';
  if (rationale.length < 10 || rationale.length > 600) {
    refuseValue('rationale', 'Uzasadnienie musi mieć od 10 do 600 znaków.');
  }
  return rationale;
}
