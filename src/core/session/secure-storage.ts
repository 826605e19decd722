import { translate } from '../../ui/translation';

type Stored = string | number | boolean | object | null;

/** Of the plugin's `KeychainAccess`: an iPhone's backup takes nothing of it to another phone. */
const whenUnlockedThisDeviceOnly = 1;

/**
 * The device's secure key-value store (system keystore or keychain), loaded on first use; the phone app alone uses it.
 * A failure says so in words that can be shown.
 */
export const secureStorage = {
  get(key: string): Promise<Stored> {
    return ask((store) => store.get(key, false) as Promise<Stored>);
  },
  async set(key: string, value: NonNullable<Stored>): Promise<void> {
    await ask((store) => store.set(key, value as never, false, undefined, whenUnlockedThisDeviceOnly));
  },
  async remove(key: string): Promise<void> {
    await ask((store) => store.remove(key));
  },
};

type Store = typeof import('../device/plugins').devicePlugins.secureStorage;

async function ask<T>(question: (store: Store) => Promise<T>): Promise<T> {
  try {
    const { devicePlugins } = await import('../device/plugins');
    return await question(devicePlugins.secureStorage);
  } catch {
    // The system speaks English, and of its own matters.
    throw new Error(translate('Telefon odmówił dostępu do swojej pamięci. Zwolnij w niej miejsce i spróbuj ponownie.'));
  }
}
