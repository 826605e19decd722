import { translate } from '../../ui/translation';
import { apiRequest } from '../api';
import { platformName } from '../platform';
import { OrvaFirebase, PushNotifications } from './plugins';

export interface PushAvailability {
  available: boolean;
  /** Why not: no phone, switched off by the platform, or not known for want of a connection. */
  reason?: 'web' | 'provider' | 'offline';
}

interface ClientConfig {
  enabled?: boolean;
  android?: object;
  ios?: { enabled?: boolean };
}

const clientConfig = () => apiRequest<ClientConfig>('/notifications/client-config');

export async function pushAvailability(): Promise<PushAvailability> {
  try {
    const config = await clientConfig();
    const available = platformName === 'android' ? config.enabled === true : config.ios?.enabled === true;
    return available ? { available } : { available, reason: 'provider' };
  } catch {
    return { available: false, reason: 'offline' };
  }
}

export async function pushPermission(): Promise<string> {
  const { receive } = await PushNotifications.checkPermissions().catch(() => ({ receive: 'denied' }));
  return receive;
}

/** On Android the push plugin brings the app down when it is asked for anything before this, in every run. */
export async function configurePushProvider(): Promise<void> {
  const config = await clientConfig();
  if (platformName === 'android') {
    if (!config.enabled) throw new Error(translate('Administrator nie włączył Firebase.'));
    await OrvaFirebase.configure(config.android ?? {});
  } else if (config.ios?.enabled !== true) {
    throw new Error(translate('Administrator nie skonfigurował APNs dla iPhone.'));
  }
}
