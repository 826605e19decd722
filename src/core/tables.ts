/**
 * The table's own entry for a key that came from the server, an address or a person. Nothing for an unknown key, nor for
 * names such as "constructor" that every object answers to.
 */
export function entryOf<Value>(
  table: Readonly<Record<string, Value>>,
  key: string | null | undefined,
): Value | undefined {
  return key !== null && key !== undefined && Object.hasOwn(table, key) ? table[key] : undefined;
}
