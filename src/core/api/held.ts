/** What the server holds of a record. */
export type Stored = object & { version?: unknown };

const isObject = (value: unknown): value is object => !!value && typeof value === 'object';

/**
 * The record that a path is about, found in an answer: for `/plans/7/publish` the one with the id 7, in a list as well. A
 * path such as `/me/review` has no id: there it is the answer itself.
 */
export function recordIn(answer: unknown, path: string): Stored | undefined {
  const records: (Stored & Partial<Record<'id' | 'slug' | 'key', unknown>>)[] = [];
  // Level by level: a plan that was copied from this one may hold it as it was then.
  for (let level = [answer].filter(isObject); level.length; level = level.flatMap(Object.values).filter(isObject)) {
    records.push(...level.filter((record) => 'version' in record));
  }
  const names = path.split('/').filter(Boolean).map(decodeURIComponent).reverse();
  const named = names.flatMap((name) => records.filter(({ id, slug, key }) => [id, slug, key].includes(name)));
  return named[0] ?? records.find((record) => record === answer);
}

/** Whether the record is as a write leaves it: gone after a removal (null). A write without content proves nothing. */
export function isCarriedOut(leaves: object | null, stored: Stored | undefined): boolean {
  if (!leaves || !stored) return !leaves && !stored;
  return Object.keys(leaves).length > 0 && isHeld(leaves, stored);
}

/**
 * Whether what was sent stands in what the server holds. It may have trimmed texts, written an instant, an address or a
 * telephone number in another way, put ids in another order, and left out what is empty. A 0 is a value: a match at 0:0
 * has been played.
 */
export function isHeld(sent: unknown, stored: unknown): boolean {
  if (Array.isArray(sent)) {
    const kept = (stored ?? []) as unknown[];
    if (sent.length !== kept.length) return false;
    if (!sent.some(isObject)) return String(sent.map(plain).sort()) === String(kept.map(plain).sort());
  }
  if (isObject(sent)) {
    // What is undefined has not been sent.
    return Object.entries(sent).every(
      ([key, value]) => value === undefined || isHeld(value, (stored as Record<string, unknown>)?.[key]),
    );
  }
  return plain(sent) === plain(stored);
}

function plain(value: unknown): string {
  const words = String(value ?? '').trim();
  if (/^\d{4}-\d\d-\d\dT/.test(words)) return String(Date.parse(words));
  if (/^\S+@\S+$/.test(words)) return words.toLowerCase();
  if (/^\+?[\d ()-]{9,}$/.test(words)) return words.replace(/[ ()-]/g, '');
  return words === 'false' ? '' : words;
}
