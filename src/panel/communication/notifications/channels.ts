import type { IconName } from '../../../ui';
import { text, translate } from '../../../ui/translation';

/** How the server reaches a person outside the application. */
export type DeliveryChannel = 'email' | 'push' | 'sms';

/** What the organization can send. */
export interface ChannelAvailability {
  email?: boolean;
  /** "tenant" when e-mails go through the organization's own server. */
  email_source?: string | null;
  sms?: boolean;
  push?: { android?: boolean; ios?: boolean } | null;
}

const looks = {
  email: { icon: 'Mail', label: text('E-mail') },
  push: { icon: 'BellRing', label: text('Push') },
  sms: { icon: 'MessageSquare', label: text('SMS') },
} satisfies Record<DeliveryChannel, { icon: IconName; label: string }>;

export const channels: readonly DeliveryChannel[] = ['email', 'push', 'sms'];

const lookOf = (channel: string) => (channel === 'email' || channel === 'push' ? looks[channel] : looks.sms);

export const channelLabel = (channel: string) => translate(lookOf(channel).label);
export const channelIcon = (channel: string): IconName => lookOf(channel).icon;

export function isPushAvailable(available: ChannelAvailability | null | undefined): boolean {
  return !!(available?.push?.android || available?.push?.ios);
}
