import { randomUUID } from 'node:crypto';
import { minutes } from './clock';
import { type Call, invalid, notFound, refuse } from './http';
import { organizationState, type World } from './world';

export function find<T extends { id: string }>(rows: readonly T[], id: unknown): T {
  return rows.find((row) => row.id === id) ?? notFound();
}

/** A typed text without its outer white space, of an allowed length. */
export function textField(value: unknown, field: string, least: number, most: number): string {
  const text = typeof value === 'string' ? value.trim() : '';
  if (text.length < least) invalid(field, least > 1 ? 'Ten tekst jest za krótki.' : 'Uzupełnij to pole.');
  if (text.length > most) invalid(field, 'Ten tekst jest za długi.');
  return text;
}

export function numberField(value: unknown, field: string, least: number, most: number): number {
  if (!Number.isInteger(value) || Number(value) < least || Number(value) > most) {
    invalid(field, 'Ta liczba jest poza dozwolonym zakresem.');
  }
  return Number(value);
}

export function oneOf<const Value>(allowed: readonly Value[], value: unknown, field: string): Value {
  return allowed.find((one) => one === value) ?? invalid(field, 'Uzupełnij to pole.');
}

/** Whether it is a day of the calendar, written `YYYY-MM-DD`. */
export function isDay(value: unknown): value is string {
  const time = typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value) ? Date.parse(value) : Number.NaN;
  return !Number.isNaN(time) && new Date(time).toISOString().slice(0, 10) === value;
}

export function dayField(value: unknown, field: string): string {
  return isDay(value) ? value : invalid(field, 'Wybierz dzień.');
}

/** Begin and end as instants in the one form in which the server writes them. */
export function timeFields(sent: { start?: unknown; end?: unknown }): { start: string; end: string } {
  const [start, end] = (['start', 'end'] as const).map((field) => {
    const time = Date.parse(String(sent[field] ?? ''));
    return Number.isNaN(time) ? invalid(field, 'Wybierz datę i godzinę.') : new Date(time).toISOString();
  }) as [string, string];
  if (end <= start) invalid('end', 'Koniec musi być po początku.');
  return { start, end };
}

/** What was prepared and may be applied until some time. */
const preparedOf = organizationState<Record<string, { until: number; value: unknown }>>(() => ({}));
const resultsOf = organizationState<Record<string, unknown>>(() => ({}));

/** What a screen shows before it is confirmed: it holds for some minutes and is checked again when applied. */
export function previews<T>(kind: string, validFor: number) {
  const key = (id: string) => `${kind} ${id}`;
  return {
    keep(world: World, value: T): string {
      const id = randomUUID();
      preparedOf(world)[key(id)] = { until: Date.now() + minutes(validFor), value };
      return id;
    },
    recall(world: World, id: string): T {
      const kept = preparedOf(world)[key(id)] as { until: number; value: T } | undefined;
      if (!kept || kept.until < Date.now()) {
        refuse(410, 'PREVIEW_EXPIRED', 'Podgląd wygasł. Przygotuj nowy.');
      }
      return kept.value;
    },
  };
}

/** Does the work once for each `request_key` of a person: a repeated request gets the first one's result. */
export function once<T>(call: Call, requestKey: unknown, work: () => T): T {
  if (typeof requestKey !== 'string' || !requestKey) invalid('request_key', 'Brakuje klucza żądania.');
  const results = resultsOf(call.get('world'));
  const key = `${call.get('user').id} ${call.req.path} ${requestKey}`;
  if (!(key in results)) results[key] = work();
  return results[key] as T;
}
