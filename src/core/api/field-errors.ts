import { ApiError } from './error';

/** Messages by field name, whether the server sent them as a list of entries or as one object. */
export function fieldErrors(error: unknown): Record<string, string> {
  const fields = error instanceof ApiError ? error.fields : undefined;
  const found: Record<string, string> = {};
  if (Array.isArray(fields)) {
    for (const entry of fields) {
      if (entry?.field && entry.message) found[String(entry.field)] ??= String(entry.message);
    }
  } else if (fields && typeof fields === 'object') {
    for (const [name, message] of Object.entries(fields)) {
      const first = Array.isArray(message) ? message[0] : message;
      if (first) found[name] = String(first);
    }
  }
  return found;
}
