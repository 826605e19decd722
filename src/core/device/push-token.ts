import type { PluginListenerHandle } from '@capacitor/core';
import { translate } from '../../ui/translation';
import { platformName } from '../platform';
import { PushNotifications } from './plugins';

const longestWait = 20_000;
const pauseBetweenTries = 1000;

/** The token that Android is deleting. Until it has done so, it still gives it to whoever asks. */
let deletedToken = '';

/** Ends all pushes to this phone. The next registration gets a new token on Android, the same one on an iPhone. */
export async function deleteToken(token: string): Promise<void> {
  if (platformName === 'android') deletedToken = token;
  await PushNotifications.unregister();
}

/** Asks the system for this phone's token, which arrives as an event. */
export function awaitPushRegistration(): Promise<string> {
  const listeners: Promise<PluginListenerHandle>[] = [];
  let deadline: ReturnType<typeof setTimeout>;
  let nextTry: ReturnType<typeof setTimeout>;
  const token = new Promise<string>((resolve, reject) => {
    let hasAsked = false;
    const ask = async () => {
      await Promise.all(listeners);
      // A mother without a signal gave up, and presses again. What has come of the first try since waits for the next
      // listener: the plugin hands it over before it answers any question.
      await PushNotifications.checkPermissions();
      hasAsked = true;
      await PushNotifications.register();
    };
    const hear = ({ value }: { value: string }) => {
      if (!hasAsked) return;
      if (value !== deletedToken) return resolve(value);
      clearTimeout(nextTry);
      nextTry = setTimeout(() => PushNotifications.register().catch(reject), pauseBetweenTries);
    };
    const hearFailure = () => {
      if (hasAsked) reject(new Error(translate('Nie udało się zarejestrować urządzenia do powiadomień.')));
    };
    deadline = setTimeout(() => {
      // Android has not managed to delete the old token, so it still holds: the next press may have it.
      deletedToken = '';
      reject(new Error(translate('Nie otrzymano tokenu urządzenia. Spróbuj po ponownym połączeniu.')));
    }, longestWait);
    listeners.push(
      PushNotifications.addListener('registration', hear),
      PushNotifications.addListener('registrationError', hearFailure),
    );
    ask().catch(reject);
  });
  return token.finally(() => {
    clearTimeout(deadline);
    clearTimeout(nextTry);
    for (const listener of listeners) listener.then(({ remove }) => remove()).catch(() => {});
  });
}
