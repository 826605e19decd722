import { noFigure } from '../../../core/numbers';
import { entryOf } from '../../../core/tables';
import type { IconName, StatusLook } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { TestSend } from '../../communication';
import type { SavedProvider } from './api';

export const providerLooks: Record<string, { title: string; text: string; icon: IconName }> = {
  push: {
    title: text('Firebase Cloud Messaging · Android'),
    text: text(
      'Konto usługi Firebase z prawem wysyłki oraz publiczna konfiguracja aplikacji pl.tessaro.orvano. Korzystają z niej wszystkie organizacje bez własnej konfiguracji.',
    ),
    icon: 'Smartphone',
  },
  apns: {
    title: text('Apple Push Notification service · iPhone'),
    text: text(
      'Klucz APNs (.p8) z konta Apple Developer: Team ID, Key ID i klucz prywatny. Tryb sandbox zaznacz tylko dla kompilacji deweloperskich.',
    ),
    icon: 'Smartphone',
  },
  smtp: {
    title: text('Skrzynka e-mail platformy'),
    text: text(
      'Serwer SMTP dla powiadomień organizacji, które nie mają własnej skrzynki. Nadawcą jest nazwa organizacji, a odpowiedzi trafiają na jej adres kontaktowy.',
    ),
    icon: 'Mail',
  },
};

export const providerStates: Record<string, StatusLook> = {
  configured_unverified: { label: text('Skonfigurowano'), tone: 'green' },
  configuration_missing: { label: text('Brak wymaganych pól'), tone: 'gold' },
  disabled: { label: text('Wyłączone'), tone: 'muted' },
};

export const isConfigured = ({ status }: SavedProvider) => status === 'configured_unverified';

export function savedMessage(saved: SavedProvider): string {
  if (isConfigured(saved)) {
    return translate('Zapisano. Konfiguracja jest kompletna — wyślij próbną wiadomość, aby sprawdzić dostawę.');
  }
  return translate(saved.enabled ? 'Zapisano, ale brakuje wymaganych pól.' : 'Zapisano. Dostawca jest wyłączony.');
}

const refusals = {
  PROVIDER_NOT_CONFIGURED: text('Ten kanał nie jest jeszcze skonfigurowany.'),
  QA_DELIVERY_DISABLED: text('Wysyłka w organizacji przykładowej jest wyłączona.'),
  DEVICE_UNREGISTERED: text('Urządzenie wymaga ponownej rejestracji push.'),
  FCM_AUTH_FAILED: text('Firebase odrzucił dane konta usługi.'),
  APNS_AUTH_INVALID: text('Apple odrzucił klucz APNs.'),
};

/** What the provider made of a test message. Throws the reason when it accepted none. */
export function testMessage(answer: TestSend): string {
  const results = answer.results ?? [];
  const accepted = results.filter(({ status }) => status === 'accepted');
  if (accepted.length === 0) {
    const code = results.find((result) => result.code)?.code ?? noFigure;
    throw new Error(translate(entryOf(refusals, code) ?? 'Dostawca nie przyjął wiadomości próbnej ({0}).', code));
  }
  const ids = accepted.flatMap(({ provider_id }) => provider_id || []);
  return translate(
    'Dostawca przyjął wiadomość próbną ({0} z {1}). Identyfikator: {2}',
    accepted.length,
    results.length,
    ids.join(', ') || noFigure,
  );
}
