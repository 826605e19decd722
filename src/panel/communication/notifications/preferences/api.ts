import { apiChange, apiPath, apiQuestion, apiRequest } from '../../../../core/api';
import type { Language } from '../../../../ui/translation';
import type { ChannelAvailability, DeliveryChannel } from '../channels';

/** The channels of one category. Only attendance has `inapp`: whether its notices enter the inbox at all. */
export type MatrixRow = Partial<Record<DeliveryChannel | 'inapp', boolean>>;

/** What the person decides; the three channels are their master switches. */
export interface ReceivingChoices extends Record<DeliveryChannel, boolean> {
  matrix: Record<string, MatrixRow>;
  /** Whole hours in Warsaw; equal ones mean no quiet hours. */
  quiet_start: number;
  quiet_end: number;
  language: Language;
  urgent_bypass: boolean;
}

export interface NotificationPreferences extends Partial<Omit<ReceivingChoices, 'language'>> {
  language?: string | null;
  language_set?: boolean;
  version: number;
  /** The categories that concern this person. */
  relevant?: string[] | null;
  available?: ChannelAvailability | null;
  /** How many phones are registered for push. */
  devices?: number;
}

export interface PhoneState {
  verified?: boolean;
  masked?: string | null;
}

export interface TestSend {
  results?: { status?: string; code?: string | null; provider_id?: string | null }[] | null;
}

export function loadPreferences(): Promise<NotificationPreferences> {
  return apiRequest('/notifications/preferences');
}

export function savePreferences(
  { version }: NotificationPreferences,
  choices: ReceivingChoices,
): Promise<NotificationPreferences> {
  return apiChange('/notifications/preferences', { ...choices, version }, loadPreferences);
}

export function reportLanguage(language: Language): Promise<unknown> {
  return apiQuestion('/notifications/language', { language });
}

export function sendTest(channel: 'push' | 'email'): Promise<TestSend> {
  return apiQuestion(apiPath`/notifications/test-${channel}`, {});
}

export function loadPhone(): Promise<PhoneState> {
  return apiRequest('/notifications/phone');
}

export function sendPhoneCode(number: string): Promise<unknown> {
  return apiQuestion('/notifications/phone/challenge', { number });
}

export function verifyPhone(code: string): Promise<unknown> {
  return apiRequest('/notifications/phone/verify', { code });
}
