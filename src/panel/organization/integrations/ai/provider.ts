/*
 * Holds what the panel knows about AI providers and derives from a provider's setting what to show
 * and send: its badge, the reason a test is not possible yet, readable errors and amounts, and the
 * body of a save. The functions keep no state. Approval of the private broker is asked about
 * first, by the badge and by the test obstacle alike, and a stored secret is recognised by its
 * marker, since the secret itself does not come back.
 */
import { entryOf } from '../../../../core/tables';
import type { IconName, Tone } from '../../../../ui';
import { getIntlLocale, text, translate } from '../../../../ui/translation';
import type { AiProviderKey } from '../../../insight';
import type { AiModel, AiProviderSetting, IntegrationSetting, IntegrationValues } from '../api';
import { configuredSentinel } from '../stored-secret';

/** In the order of their cards. */
export const aiProviders = {
  openai: {
    title: 'OpenAI',
    icon: 'Orbit',
    description: text('Modele GPT przez Responses API. Koszty rozlicza Twoje konto OpenAI.'),
  },
  anthropic: {
    title: 'Anthropic Claude',
    icon: 'Asterisk',
    description: text('Modele Claude przez Messages API. Koszty rozlicza Twoje konto Anthropic.'),
  },
  mirelo: {
    title: text('Prywatny Mirelo'),
    icon: 'Network',
    description: text('Prywatny agent właściciela platformy. Panel nie uruchamia jego usług ani modeli.'),
  },
} satisfies Record<AiProviderKey, { title: string; icon: IconName; description: string }>;

export type AiProvider = AiProviderSetting & { key: AiProviderKey };

/**
 * An own-property check keeps inherited names such as "toString" from passing as providers.
 */
export const isAiProvider = (key: string) => Object.hasOwn(aiProviders, key);

/**
 * The outer loop runs over `aiProviders`, so the result follows the order of the cards, whatever
 * order the server uses. Settings of other integrations drop out, and a provider without a setting
 * is simply absent.
 */
export function pickProviders(items: readonly IntegrationSetting[]): AiProvider[] {
  return Object.keys(aiProviders).flatMap((key) => items.filter((item): item is AiProvider => item.key === key));
}

export const hasSecret = ({ values }: AiProvider) => values?.secret === configuredSentinel;

/** The panel does not reach out to the private broker before the platform's owner has approved its contract. */
export const awaitsApproval = ({ key, policy }: AiProvider) => key === 'mirelo' && !policy?.contract_accepted;

/**
 * The first match wins, so the order is the priority: a missing approval hides everything else,
 * then a broker address that is not allowed, then a rejected key, and the status decides last.
 */
export function aiIntegrationBadge(provider: AiProvider): { tone: Tone; label: string; icon: IconName } {
  const { key, status, values, policy, verification } = provider;
  const badge = (tone: Tone, icon: IconName, label: string) => ({ tone, icon, label });
  if (awaitsApproval(provider))
    return badge('muted', 'LockKeyhole', translate('Czeka na zatwierdzenie właściciela platformy'));
  // A broker without an address passes this check, so that its status can say that the
  // configuration is missing.
  if (key === 'mirelo' && values?.url && !policy?.host_allowed) {
    return badge('amber', 'ShieldAlert', translate('Adres brokera poza listą właściciela'));
  }
  // `verified_at` survives a later failure, so a key that has worked before is not called rejected
  // here and its status decides.
  if (verification?.error_code === 'PROVIDER_AUTH' && !verification.verified_at) {
    return badge('red', 'KeyRound', translate('Klucz odrzucony przez dostawcę'));
  }
  switch (status) {
    case 'connection_verified':
      return badge(
        'green',
        'CircleCheck',
        translate(key === 'mirelo' ? 'Kontrakt potwierdzony · tylko metadane' : 'Połączenie potwierdzone'),
      );
    case 'model_unavailable':
      return badge('red', 'CircleAlert', translate('Model niedostępny na koncie'));
    case 'configured_unverified':
      return badge('amber', 'CircleAlert', translate('Wymaga sprawdzenia połączenia'));
    case 'configuration_missing':
      return badge('amber', 'Settings2', translate('Brakuje konfiguracji'));
    // Takes "disabled" as well as any status added on the server later. An earlier success still
    // shows, in blue.
    default:
      return verification?.verified_at
        ? badge('blue', 'BadgeCheck', translate('Wyłączona · połączenie potwierdzone'))
        : badge('muted', 'CircleSlash', translate('Wyłączona'));
  }
}

/** Why the connection cannot be tested yet, or "". */
export function testObstacle(provider: AiProvider): string {
  const { key, values } = provider;
  if (awaitsApproval(provider)) {
    return translate(
      'Sprawdzenie połączenia będzie dostępne, gdy właściciel platformy zatwierdzi wersję kontraktu. Do tego czasu panel nie łączy się z brokerem.',
    );
  }
  // The broker needs a token, an address and a contract version together. Once past this line it
  // has a secret, so the last return gives it "".
  if (key === 'mirelo' && !(hasSecret(provider) && values?.url && values.contract)) {
    return translate('Zapisz adres brokera, token i wersję kontraktu, aby sprawdzić połączenie.');
  }
  return hasSecret(provider)
    ? ''
    : translate('Zapisz klucz API, aby sprawdzić połączenie. Integracja nie musi być włączona.');
}

/**
 * Keyed by the server's error codes; `verificationError` translates the texts at each call.
 */
const verificationErrors = {
  PROVIDER_AUTH: text('klucz odrzucony'),
  PROVIDER_TIMEOUT: text('brak odpowiedzi w wyznaczonym czasie'),
  PROVIDER_UNREACHABLE: text('brak połączenia z dostawcą'),
  PROVIDER_RATE_LIMITED: text('limit zapytań u dostawcy'),
  PROVIDER_UNAVAILABLE: text('usługa dostawcy niedostępna'),
  PROVIDER_REJECTED: text('zapytanie odrzucone'),
  MIRELO_CONTRACT_MISMATCH: text('inna wersja kontraktu'),
};

/**
 * A code without a wording is shown as it came, and a missing one gives an empty text.
 */
export function verificationError(code: string | null | undefined): string {
  const known = entryOf(verificationErrors, code);
  return known ? translate(known) : (code ?? '');
}

/** Millionths of a złoty. Less than a grosz gets up to four places, so that it does not read as nothing. */
export function formatMicro(micro: number): string {
  // One grosz is 10,000 millionths. 2500 is below that and reads as 0.0025, while zero keeps the
  // usual two places.
  const maximumFractionDigits = micro > 0 && micro < 10_000 ? 4 : 2;
  return (micro / 1_000_000).toLocaleString(getIntlLocale(), {
    style: 'currency',
    currency: 'PLN',
    maximumFractionDigits,
  });
}

/**
 * An empty model counts as not chosen rather than unlisted. With an empty list, any chosen model
 * is unlisted.
 */
export const isUnlisted = (model: string, models: readonly AiModel[]) =>
  !!model && !models.some(({ id }) => id === model);

/** What a save sends. The form's `secret` is only what was typed: an empty one keeps the stored secret. */
export function settingsBody(provider: AiProvider, form: IntegrationValues, removeSecret: boolean): IntegrationValues {
  // Goes by the descriptors and not by the form, so a described field left out of the form is
  // still sent, as false or "". Because of `??`, a 0 becomes "0".
  const described = (provider.fields ?? []).map(([name, , type]) => [
    name,
    type === 'checkbox' ? !!form[name] : String(form[name] ?? ''),
  ]);
  // Blanks alone count as nothing typed. The marker is sent back only if a secret is stored, so ""
  // here means that there is none to keep.
  const secret = String(form.secret ?? '').trim() || (hasSecret(provider) ? configuredSentinel : '');
  // `secret` and `enabled` come after the described fields and so win over descriptors of the same
  // name. Removal beats a newly typed secret.
  return { ...Object.fromEntries(described), secret: removeSecret ? '' : secret, enabled: !!form.enabled };
}
