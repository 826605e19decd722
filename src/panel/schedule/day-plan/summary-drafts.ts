import { sessionMemory } from '../../../core/session';

interface SummaryTexts {
  topic: string;
  notes: string;
}

/** Summaries that were left half-written, by class, until their instructor comes back to them. */
const drafts = sessionMemory(() => new Map<string, SummaryTexts>());

export function keepDraft(occurrenceId: string, texts: SummaryTexts): void {
  drafts().set(occurrenceId, texts);
}

export function takeDraft(occurrenceId: string): SummaryTexts | undefined {
  const draft = drafts().get(occurrenceId);
  drafts().delete(occurrenceId);
  return draft;
}
