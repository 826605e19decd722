import { translateServerMessage } from '../../ui/translation';
import { ApiError } from './error';

/** Messages by field name, the first for each, whether the server sent them as a list of entries or as one object. */
export function fieldErrors(error: unknown): Record<string, string> {
  const fields = (error instanceof ApiError && error.fields) || {};
  const entries = Array.isArray(fields)
    ? fields.map((entry) => [entry?.field, entry?.message])
    : Object.entries(fields).map(([name, messages]) => [name, [messages].flat()[0]]);
  const found: Record<string, string> = {};
  for (const [name, message] of entries) if (name && message) found[name] ??= translateServerMessage(String(message));
  return found;
}
