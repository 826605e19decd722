/*
 * Gives the integrations outside AI their title, icon and status text, with a fallback for keys
 * and statuses that have no entry here.
 */
import { entryOf } from '../../../core/tables';
import type { IconName } from '../../../ui';
import { text, translate } from '../../../ui/translation';

const services = {
  smtp: { title: text('Poczta e-mail'), icon: 'Mail' },
  stripe: { title: text('Stripe / płatności'), icon: 'CreditCard' },
  p24: { title: 'Przelewy24', icon: 'CreditCard' },
  p24_marketplace: { title: 'Przelewy24 Marketplace', icon: 'ShoppingBag' },
  sms: { title: 'SMSAPI', icon: 'MessageSquare' },
  apns: { title: 'Apple APNs · iPhone', icon: 'BellRing' },
  push: { title: 'Firebase Push', icon: 'BellRing' },
  fakturownia: { title: text('Fakturownia / faktury'), icon: 'ReceiptText' },
} satisfies Record<string, { title: string; icon: IconName }>;

export type IntegrationKey = keyof typeof services;

/**
 * A key without an entry is shown under its own name with a general icon, so a new integration on
 * the server still gets a usable row.
 */
export function serviceLook(key: string): { title: string; icon: IconName } {
  const known = entryOf(services, key);
  return known ? { title: translate(known.title), icon: known.icon } : { title: key, icon: 'Settings' };
}

/**
 * Any status besides the two named ones reads as configured but awaiting verification, even one
 * that is new to the panel.
 */
export function serviceStatus(status: string): string {
  if (status === 'disabled') return translate('Wyłączona');
  return translate(status === 'configuration_missing' ? 'Brakuje konfiguracji' : 'Skonfigurowana · wymaga weryfikacji');
}
