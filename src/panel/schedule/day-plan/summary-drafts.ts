import { listen } from '../../../core/events';

interface SummaryTexts {
  topic: string;
  notes: string;
}

/** Summaries that were left half-written, by class, until their instructor comes back to them. */
const drafts = new Map<string, SummaryTexts>();
let watching = false;

export function keepDraft(occurrenceId: string, texts: SummaryTexts): void {
  if (!watching) listen('orva-session-cleared', () => drafts.clear());
  watching = true;
  drafts.set(occurrenceId, texts);
}

export function takeDraft(occurrenceId: string): SummaryTexts | undefined {
  const draft = drafts.get(occurrenceId);
  drafts.delete(occurrenceId);
  return draft;
}
