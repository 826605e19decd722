type Stored = string | number | boolean | object | null;

/** The device's secure key-value store (system keystore or keychain), loaded on first use; the phone app alone uses it. */
export const secureStorage = {
  async get(key: string): Promise<Stored> {
    return (await plugin()).get(key, false) as Promise<Stored>;
  },
  async set(key: string, value: NonNullable<Stored>): Promise<void> {
    await (await plugin()).set(key, value as never, false);
  },
  async remove(key: string): Promise<void> {
    await (await plugin()).remove(key);
  },
};

async function plugin() {
  const { devicePlugins } = await import('../device/plugins');
  return devicePlugins.secureStorage;
}
