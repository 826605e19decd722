/*
 * Holds the rules for what an operator may decide: `choicesFor` lists the decisions that fit the
 * report, and `isReady` tells whether one of them can be sent yet.
 */
import type { Decision } from '../api';
import { isReasoned, type Pair, type SafetyReport } from '../report';

interface Choice {
  decision: Decision;
  label: Pair;
  /** Nobody hides or restores what they have not read. */
  needsExcerpt?: boolean;
}

/** What this operator may decide about the report as it stands, in the order of the buttons. */
export function choicesFor({ kind, state, appeal, independent_review }: SafetyReport): Choice[] {
  const choices: Choice[] = [];
  if (appeal?.state === 'pending' && independent_review) {
    choices.push(
      { decision: 'rejected', label: ['Odrzuć odwołanie', 'Reject appeal'] },
      { decision: 'accepted', label: ['Uwzględnij odwołanie', 'Accept appeal'], needsExcerpt: kind === 'announcement' },
    );
  }
  // A closed report ends here, with the two appeal choices or with none.
  if (state !== 'open' && state !== 'reviewing') return choices;

  if (state === 'open') choices.push({ decision: 'reviewing', label: ['Rozpocznij analizę', 'Start review'] });
  choices.push(
    { decision: 'dismissed', label: ['Zamknij bez działania', 'Close with no action'] },
    { decision: 'resolved', label: ['Oznacz jako rozpatrzone', 'Mark resolved'] },
  );
  // An AI reply matches neither branch, so it can be closed but not hidden.
  if (kind === 'message') {
    choices.push({ decision: 'hide', label: ['Ukryj wiadomość', 'Hide message'], needsExcerpt: true });
  } else if (kind === 'announcement') {
    choices.push({ decision: 'hide', label: ['Ukryj ogłoszenie', 'Hide announcement'], needsExcerpt: true });
  }
  return choices;
}

/**
 * Starting a review needs neither reasoning nor reading. With ten characters and no excerpt,
 * `rejected` is ready, but `accepted` for an announcement is not.
 */
export function isReady({ decision, needsExcerpt }: Choice, rationale: string, hasExcerpt: boolean): boolean {
  return decision === 'reviewing' || (isReasoned(rationale) && (hasExcerpt || !needsExcerpt));
}
