import { SecureStorage } from '@aparajita/capacitor-secure-storage';

/** The plugins of the native bridge. Fetched only on the phone. */
export const devicePlugins = {
  secureStorage: SecureStorage,
};
