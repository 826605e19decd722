/*
 * Puts the costs and states of cloud requests and provider budgets into words. Amounts arrive as
 * whole millionths of a złoty and become text only here, through one shared function. The
 * functions keep no state.
 */
import { formatNumber } from '../../../../core/numbers';
import { formatDate, formatTime } from '../../../../core/time';
import type { StatusLook } from '../../../../ui';
import { polishForm, text, translate } from '../../../../ui/translation';
import type { AiRequest, ProviderBudget } from '../api';

/**
 * The labels are translated where they are shown.
 */
export const requestStates: Record<string, StatusLook> = {
  reserved: { label: text('W toku'), tone: 'gold' },
  completed: { label: text('Zakończone'), tone: 'green' },
  rejected: { label: text('Odrzucone · bez kosztu'), tone: 'purple' },
  empty: { label: text('Bez treści · koszt naliczony'), tone: 'gold' },
  unknown: { label: text('Niepewny wynik'), tone: 'pink' },
  released: { label: text('Rezerwacja zwolniona'), tone: 'purple' },
  settled: { label: text('Koszt uznany'), tone: 'purple' },
};

/** Millionths of a złoty, without the currency. One request costs less than a grosz, hence four places. */
export function microAmount(micro: number | null | undefined, places = 4): string {
  // 1,250,000 gives "1.2500", or "1.25" with two places. A missing amount reads as zero.
  return ((micro ?? 0) / 1_000_000).toFixed(places);
}

/** A request without an outcome takes up its reservation. */
export function requestAmount({ status, reserved, charged }: AiRequest): string {
  // Other statuses show what was charged, which reads 0.0000 when the charge is missing.
  return translate('{0} zł', microAmount(status === 'reserved' || status === 'unknown' ? reserved : charged));
}

export function requestFacts({ created_at, input_tokens, output_tokens }: AiRequest): string {
  const time = `${formatDate(created_at)}, ${formatTime(created_at)}`;
  // The tokens are shown only when both counts are known; a count of 0 is known.
  if (typeof input_tokens !== 'number' || typeof output_tokens !== 'number') return time;
  return time + translate(' · tokeny: {0} / {1}', input_tokens, output_tokens);
}

export function requestCount(requests: number): string {
  // The raw number picks the Polish form, as in 1 zapytanie, 2 zapytania, 5 zapytań, and only then
  // is it formatted.
  return translate(polishForm(requests, '{0} zapytanie', '{0} zapytania', '{0} zapytań'), formatNumber(requests));
}

export function budgetUse({ used_micro, limit_micro }: ProviderBudget): string {
  const used = microAmount(used_micro);
  // Without a limit there is nothing to compare with, so the amount is labelled as the person's
  // own requests. A limit of 0 is still a limit.
  if (typeof limit_micro !== 'number') return translate('{0} zł · Twoje zapytania', used);
  // 1,234,500 used of 20,000,000 reads "1.2345 / 20.00 zł".
  return translate('{0} zł', `${used} / ${microAmount(limit_micro, 2)}`);
}

export function budgetState({ reason, configured }: ProviderBudget): string {
  // The reason goes before the flag: a provider switched off by the operator says so even when it
  // is configured.
  if (reason === 'ready') return translate('Gotowy do pracy');
  if (reason === 'flag_off') return translate('Wyłączony przez operatora platformy');
  return translate(configured ? 'Skonfigurowany' : 'Oczekuje na konfigurację');
}
