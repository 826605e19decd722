/*
 * Turns provider and readiness codes into words for the screen. Codes it does not know never
 * throw: they yield an empty text, undefined or the code itself, depending on the function.
 */
import { entryOf } from '../../../core/tables';
import { text, translate } from '../../../ui/translation';

const readinessTexts = {
  flag_off: text('Operator platformy nie włączył jeszcze AI w chmurze dla Twojej organizacji.'),
  disabled: text('Integracja jest wyłączona. Włącz ją w konfiguracji po sprawdzeniu połączenia.'),
  key_missing: text('Wpisz klucz API z konta dostawcy.'),
  model_missing: text('Wybierz model z listy dostępnej na koncie.'),
  consent_missing: text('Zaznacz zgodę organizacji na AI w chmurze.'),
  budget_missing: text('Ustaw miesięczny limit kosztów w PLN.'),
  pricing_stale: text('Potwierdź aktualne stawki PLN (data sprawdzenia nie starsza niż 14 dni).'),
  model_unavailable: text('Wybranego modelu nie ma na koncie dostawcy. Wybierz inny model.'),
  ready: text('Gotowe — asystent może korzystać z tego dostawcy.'),
};

/**
 * Taken from the table's keys, so a reason cannot exist without its text.
 */
export type AiReadinessReason = keyof typeof readinessTexts;
export type AiProviderKey = 'openai' | 'anthropic' | 'mirelo';

/** What stands between a provider and its first request; "" for an unknown reason. */
export function readinessText(reason: string | null | undefined): string {
  const found = entryOf(readinessTexts, reason);
  return found ? translate(found) : '';
}

/** As a consent names those who receive the text. */
export function recipientName(provider: string | null | undefined): string | undefined {
  // "mirelo" has no entry, so it gives undefined like an unknown or missing provider.
  return entryOf({ openai: 'OpenAI', anthropic: 'Claude (Anthropic)' }, provider);
}

/**
 * `['openai', 'mirelo']` gives "OpenAI, mirelo": a provider without a name is still listed, by its
 * key. A null list gives an empty string.
 */
export function recipientNames(providers: readonly string[] | null | undefined): string {
  return (providers ?? []).map((provider) => recipientName(provider) ?? provider).join(', ');
}
