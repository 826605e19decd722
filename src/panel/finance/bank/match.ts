/*
 * Translates the server's codes for a suggested match into labels, tones, icons and sentences.
 * Each lookup goes through `entryOf` with a fallback, so a code that a newer server sends leads to
 * a neutral look or an empty text instead of an error.
 */
import { formatMoney } from '../../../core/money';
import { entryOf } from '../../../core/tables';
import type { IconName, StatusLook } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { MatchReason, MatchStatus, MatchSuggestion, MatchWarning } from './api';

/**
 * `satisfies` demands an entry for each `MatchStatus`, while `as const` keeps the exact literals
 * for callers.
 */
const matchLooks = {
  confident: { tone: 'green', label: text('Pewne dopasowanie'), icon: 'CircleCheckBig' },
  review: { tone: 'amber', label: text('Do sprawdzenia'), icon: 'Eye' },
  ambiguous: { tone: 'orange', label: text('Kilka możliwości'), icon: 'ListChecks' },
  none: { tone: 'muted', label: text('Brak dopasowania'), icon: 'CircleHelp' },
} as const satisfies Record<MatchStatus, StatusLook & { icon: IconName }>;

/**
 * No suggestion, no status and an unknown status all look like "none".
 */
export function matchLook(suggestion: MatchSuggestion | null | undefined) {
  return entryOf(matchLooks, suggestion?.status) ?? matchLooks.none;
}

export const scoreText = (score: number | null | undefined) => translate('Zgodność {0}%', score ?? 0);

/**
 * Unlike the looks and warnings, this table is not checked against a type, so a missing code does
 * not fail the build; its reason becomes "".
 */
const reasonTexts = {
  number: text('Numer należności w tytule: {0}'),
  number_suffix: text('Końcówka numeru w tytule: {0}'),
  number_partial: text('Numer {0} występuje w tytule wewnątrz dłuższego numeru'),
  number_suffix_partial: text('Końcówka numeru {0} występuje w tytule wewnątrz dłuższego numeru'),
  amount_exact: text('Kwota równa saldu {0}'),
  amount_partial: text('Kwota niższa niż saldo {0}'),
  amount_over: text('Kwota wyższa niż saldo {0}'),
  payer_guardian: text('Wpłaca opiekun: {0}'),
  payer_participant: text('Wpłaca uczestnik: {0}'),
  payer_surname: text('Nazwisko wpłacającego: {0}'),
  title_participant: text('Uczestnik w tytule: {0}'),
  title_first_name: text('Imię w tytule: {0}'),
};

/** "" for a reason that this program does not know. */
export function matchReasonText({ code, value }: MatchReason): string {
  // Handled before the table because the wording depends on the count: 1 gives "za 1 należność", 5
  // gives "za 5 należności". One plural form is enough after "za".
  if (code === 'split') {
    const count = Number(value);
    return translate(count === 1 ? 'Jeden przelew za {0} należność' : 'Jeden przelew za {0} należności', count);
  }
  const source = entryOf(reasonTexts, code);
  // Codes that begin with "amount" carry grosze, perhaps as text: "14900" becomes 149,00 zł. Other
  // values stay as they came, so the suffix "0149" keeps its leading zero. A new code for an
  // amount should keep the prefix.
  return source ? translate(source, code.startsWith('amount') ? formatMoney(Number(value)) : (value ?? '')) : '';
}

/**
 * Goes by prefix, so the partial and suffix variants share an icon. What remains, unknown codes
 * included, gets the payer's icon.
 */
export function matchReasonIcon({ code }: MatchReason): IconName {
  if (code.startsWith('number')) return 'Receipt';
  if (code.startsWith('amount')) return 'Coins';
  return code === 'split' ? 'Layers' : 'UserCheck';
}

/**
 * `satisfies` makes a new `MatchWarning` without a sentence here fail the type check.
 */
const warningTexts = {
  possible_duplicate: text(
    'Możliwy duplikat: ten sam wpływ jest już w innym imporcie, np. w CSV i MT940 tego samego rachunku.',
  ),
  partial: text('Wpłata częściowa: należność pozostanie częściowo opłacona.'),
  overpayment: text('Nadpłata: po rozliczeniu powstanie zadanie do wyjaśnienia z rodziną.'),
  shared_invoice: text('Kilka przelewów wskazuje tę samą należność. Sprawdź, który ją opłaca.'),
  currency: text('Wpływ w walucie innej niż PLN. Rozlicz go ręcznie w płatnościach.'),
  amount_common: text('Wiele należności ma tę samą kwotę. Bez numeru w tytule nie da się wskazać właściwej.'),
  number_boundary: text(
    'Numer w tytule jest częścią dłuższego numeru lub słowa. Sprawdź, czy przelew dotyczy tej należności.',
  ),
} satisfies Record<MatchWarning, string>;

/** "" for a warning that this program does not know. */
export function matchWarningText(flag: string): string {
  return translate(entryOf(warningTexts, flag) ?? '');
}
