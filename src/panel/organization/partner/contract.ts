/*
 * Holds the panel's vocabulary of the partner API: scopes with the operation each one opens,
 * webhook events with their labels, and the base address. The union types are derived from the
 * object keys, so a new entry widens them by itself.
 */
import { apiBaseUrl } from '../../../core/platform';
import { text } from '../../../ui/translation';

/** What a key can be allowed to do. */
export const partnerScopes = {
  'offers:read': {
    operation: 'GET /offers',
    label: text('Oferta'),
    description: text('Opublikowane grupy: nazwa, kategoria, wiek, poziom, cena, wolne miejsca.'),
  },
  'schedule:read': {
    operation: 'GET /schedule',
    label: text('Harmonogram'),
    description: text('Przyszłe terminy opublikowanych grup: początek, koniec, sala, status.'),
  },
  'leads:write': {
    operation: 'POST /leads',
    label: text('Kontakty (CRM)'),
    description: text('Zgłaszanie kontaktów z formularzy partnera. Tylko zapis.'),
  },
};

export type PartnerScope = keyof typeof partnerScopes;

export const webhookEventLabels = {
  'participant.enrolled': text('Uczestnik zapisany na zajęcia'),
  'enrollment.cancelled': text('Zapis anulowany'),
  'class.cancelled': text('Termin zajęć odwołany'),
  'class.changed': text('Termin zajęć zmieniony'),
  'payment.confirmed': text('Płatność zaksięgowana'),
  'lead.created': text('Utworzono kontakt (lead)'),
};

export type WebhookEventName = keyof typeof webhookEventLabels;

/** The partner API stands beside the panel's own, on the same host. */
export function partnerApiBaseUrl(): string {
  // When apiBaseUrl is empty the page's own origin fills in, so the documentation still prints an
  // absolute address that can be copied into another system.
  return `${apiBaseUrl || location.origin}/api/partner/v1`;
}
