/*
 * Turns report figures and access flags into short translated texts. The functions keep no state
 * and call only the formatters and `translate`. Counts pass through `formatCount`, so a missing
 * one reads as 0. The caveat functions return their sentence whatever the figure, zero included,
 * so whether to show one is up to the caller.
 */
import { formatMoney } from '../../../core/money';
import { type Figure, formatNumber } from '../../../core/numbers';
import type { UserRole } from '../../../core/session';
import { translate } from '../../../ui/translation';
import type { Completeness, Costs, ReportAccess, RevenueSplit } from './report';

/** A count that the server left out is none. */
export const formatCount = (count: Figure) => formatNumber(count ?? 0);

export function attendedText({ attended, marked }: { attended?: Figure; marked?: Figure }): string {
  return translate('Obecni: {0} z {1} zapisanych', formatCount(attended), formatCount(marked));
}

/** Why the attendance is approximate, when it is. */
export function unmarkedReason(completeness: Completeness | null | undefined): string | undefined {
  // Missing completeness, missing flags and an unset flag all end here: a count of unmarked
  // classes alone gives no reason.
  if (!completeness?.flags?.attendance) return undefined;
  return translate('Zakończone zajęcia bez obecności: {0}', formatCount(completeness.unmarked_classes));
}

export function unattributedCaveat({ excluded_from_total, unattributed }: RevenueSplit): string {
  // Both sentences take the amount at {0}, so only the claim about the total differs. A missing
  // `excluded_from_total` reads as false: the money is in the total.
  return translate(
    excluded_from_total
      ? 'Wpłaty uczestników tej placówki bez przypisania do grupy: {0} — nie wliczono ich do przychodu placówki.'
      : 'Wpłaty bez przypisania do grupy: {0} — są w sumie przychodu, ale nie w podziale na grupy.',
    formatMoney(unattributed),
  );
}

export function undatedCaveat(count: Figure): string {
  return translate('Anulowane zapisy bez daty anulowania: {0} — retencja jest przybliżona.', formatCount(count));
}

export function missingRatesCaveat(costs: Costs): string {
  return translate(
    'Brak stawki godzinowej: prowadzący {0}, sale {1}. Ich koszt nie jest wliczony.',
    formatCount(costs.missing_instructor_rates),
    formatCount(costs.missing_room_rates),
  );
}

/** What the person does not see; "" for those who see everything. */
export function hiddenDataText(access: ReportAccess, role: UserRole): string {
  // Each entry is a sentence or false, and the filter drops the false ones before joining.
  // Reception without revenue but with `scoped` set gets two sentences with a space between them.
  // The role changes only the revenue sentence.
  return [
    !access.revenue &&
      translate(
        role === 'reception'
          ? 'Przychody i koszty widzą właściciel, administrator i kierownik.'
          : 'Przychody i koszty są poza zakresem Twoich uprawnień.',
      ),
    !access.receivables && translate('Należności są poza zakresem Twoich uprawnień.'),
    !access.schedule && translate('Grupy i zajęcia są poza zakresem Twoich uprawnień.'),
    access.scoped && translate('Widzisz dane przydzielonych placówek i grup.'),
  ]
    .filter(Boolean)
    .join(' ');
}
