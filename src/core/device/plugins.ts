import { SecureStorage } from '@aparajita/capacitor-secure-storage';
import { App } from '@capacitor/app';
import { registerPlugin } from '@capacitor/core';
import { Haptics, ImpactStyle, NotificationType } from '@capacitor/haptics';
import { LocalNotifications } from '@capacitor/local-notifications';
import { Network } from '@capacitor/network';
import { PushNotifications } from '@capacitor/push-notifications';
import { SplashScreen } from '@capacitor/splash-screen';
import { StatusBar, Style } from '@capacitor/status-bar';

/**
 * The plugins of the native bridge. Only the phone fetches this module, by a dynamic import.
 *
 * A plugin answers to every method name, `then` included. So never give one as the result of an async function: the
 * promise would take it for another promise and wait for ever.
 */
export {
  App,
  Haptics,
  ImpactStyle,
  LocalNotifications,
  Network,
  NotificationType,
  PushNotifications,
  SplashScreen,
  StatusBar,
  Style,
};

/** The app's own plugin: prepares Firebase Cloud Messaging with the settings that the server keeps for this platform. */
export const OrvaFirebase = registerPlugin<{ configure(settings: object): Promise<void> }>('OrvaFirebase');

export const devicePlugins = { secureStorage: SecureStorage };
