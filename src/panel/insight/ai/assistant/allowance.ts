/*
 * Answers from the server's allowance whether the person may still ask, and puts the same state
 * into words. Both functions accept an allowance that is not known yet: it is not exhausted and
 * has no description.
 */
import { joinFacts } from '../../../../core/facts';
import { formatDate } from '../../../../core/time';
import type { AiAllowance } from './api';

/**
 * Only an explicit `false` counts as used up; a missing `can_generate` does not.
 */
export function isExhausted(allowance: AiAllowance | null | undefined): boolean {
  return !!allowance?.blocked || allowance?.can_generate === false;
}

export function describeAiAllowance(
  allowance: AiAllowance | null | undefined,
  pair: (polish: string, english: string) => string,
): string {
  if (!allowance) return '';
  if (allowance.blocked)
    return pair('Dostęp do AI dla tego konta jest wstrzymany.', 'AI access is paused for this account.');
  const { dailyRequests, periodRequests } = allowance.remaining ?? {};
  if (allowance.can_generate === false) {
    const used = pair('Wykorzystano limit. ', 'Limit used. ');
    // The renewal is named only at a daily count of exactly 0. With 2 left today the daily limit
    // is not what stopped the person.
    const renewal = dailyRequests === 0 && formatDate(allowance.daily_reset_at);
    return renewal ? `${used}${pair('Dzienny limit odnowi się ', 'The daily limit renews ')}${renewal}.` : used;
  }
  // Zero is a number and is printed, while null or a missing count drops its part.
  return joinFacts(
    typeof dailyRequests === 'number' && pair('Dziś pozostało: ', 'Left today: ') + dailyRequests,
    typeof periodRequests === 'number' && pair('w okresie: ', 'in the period: ') + periodRequests,
  );
}
