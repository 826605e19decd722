/*
 * Turns the code behind a delivery's status into a sentence for the screen. knownReason finds the
 * table entry and translates it at the time of the call; deliveryReasonLabel builds on it and
 * falls back to the code itself, then to an empty text.
 */
import { entryOf } from '../../../../core/tables';
import { text, translate } from '../../../../ui/translation';

const reasons = {
  DISPATCH_PAUSED: text('Kolejka tego kanału została wstrzymana przez administratora.'),
  CANCELLED_BY_ADMIN: text('Dostawa anulowana przed wysłaniem.'),
  TARGET_UNAVAILABLE: text('Powiązana informacja nie jest już dostępna.'),
  ALREADY_READ: text('Przeczytano już w aplikacji — push pominięty.'),
  PROVIDER_NOT_CONFIGURED: text('Ten kanał nie jest jeszcze skonfigurowany.'),
  QA_DELIVERY_DISABLED: text('Wysyłka w organizacji przykładowej jest wyłączona.'),
  DESTINATION_NOT_VERIFIED: text('Brak potwierdzonego adresu odbiorcy.'),
  OPTED_OUT: text('Odbiorca wyłączył ten kanał lub kategorię.'),
  QUIET_HOURS: text('Wstrzymane do końca ciszy nocnej odbiorcy.'),
  DEVICE_UNREGISTERED: text('Urządzenie wymaga ponownej rejestracji push.'),
  SMS_DAILY_LIMIT: text('Osiągnięto dzienny limit SMS organizacji.'),
  LEASE_EXPIRED: text('Przerwana próba — wynik nieznany.'),
  FCM_AUTH_FAILED: text('Firebase odrzucił dane konta usługi.'),
  APNS_AUTH_INVALID: text('Apple odrzucił klucz APNs.'),
};

/**
 * Derived from the table's keys, so adding or removing an entry changes the type as well.
 */
export type DeliveryReasonCode = keyof typeof reasons;

export function knownReason(code: string | null | undefined): string | undefined {
  // A code without an entry must stay undefined here, because deliveryReasonLabel relies on `??`
  // to show it as it came.
  const reason = entryOf(reasons, code);
  return reason && translate(reason);
}

/** A provider's own code stands for itself. */
export const deliveryReasonLabel = (code: string | null | undefined) => knownReason(code) ?? code ?? '';
