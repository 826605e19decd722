import { publicHost } from './settings';

/** What the native bridge tells before any plugin is loaded. In a browser, and while pages are drawn ahead, none. */
interface NativeBridge {
  isNativePlatform?: () => boolean;
  getPlatform?: () => string;
}

const bridge = (globalThis as { Capacitor?: NativeBridge }).Capacitor;

/** True inside the phone app, false in a browser; never changes during a run. */
export const isNative = bridge?.isNativePlatform?.() === true;

/** "android" or "ios" in the phone app, else "web". */
export const platformName = isNative ? (bridge?.getPlatform?.() ?? 'web') : 'web';

/** Empty in a browser, where the server serves the page itself. */
export const apiBaseUrl = isNative ? `https://${publicHost}` : '';
