import { text } from '../../ui/translation';
import { pressNow } from '../events';
import type { Act } from '../screen-props';
import { sessionMemory } from '../session/memory';
import { ApiError, isAnswerLost, isConflict, isRetryable } from './error';
import { apiRequest, type Method } from './request';

interface Options {
  method?: Method;
  /** The panel's own write, for a record of the shared data. */
  act?: Act;
  /** What it leaves in the record, where the body says more or something else; null when it takes the record away. */
  leaves?: object | null;
}

type Stored = object & { version?: unknown };

/** A try that got no answer, by the path and the version that it was to change. */
interface Try {
  path: string;
  opened: unknown;
  leaves: object | null;
  /** The form or dialog in which it was pressed. */
  form: Element | null | undefined;
}

/** By what was sent: the same again is carried out once at most. */
const unanswered = sessionMemory(() => new Map<string, Try>());

/**
 * Changes a record over the `version` or `expected_version` in the body, the one that the screen was filled from. When an
 * earlier try over it got no answer but was carried out, the same again is done, and a correction goes on from there;
 * otherwise both would be refused for as long as the screen is open. Somebody else's change is never written over. Not for
 * payments and orders: there the version protects from doing it twice.
 *
 * `load` gives the record as the server has it now, or an answer that holds it under its id. It is asked only after such a
 * try, and what it gives is the answer to what was done already. An undefined `version` there lets no correction follow.
 */
export function apiChange<Answer = unknown>(
  path: string,
  body: object,
  load: () => Promise<unknown>,
  { method = 'POST', act, leaves }: Options = {},
): Promise<Answer> {
  const send = () => goOn<Answer>(path, body, method, load, leaves);
  return act ? act<Answer>(path, body, method, send) : send();
}

async function goOn<Answer>(
  path: string,
  body: object,
  method: Method,
  load: () => Promise<unknown>,
  leaves?: object | null,
): Promise<Answer> {
  const conflictAdvice = isFormAnswered() ? openAgain : lookAgain;
  const form = pressNow().control?.closest('form, [role="dialog"]');
  const { version, expected_version: opened = version, request_key, ...content } = body as Record<string, unknown>;
  const mine = JSON.stringify([path, opened, content]);
  const memory = unanswered();
  const earlier = [...memory].filter(([, one]) => one.opened === opened && isBelow(one.path, path));

  const attempt = async (sent: object) => {
    try {
      const answer = await apiRequest<Answer>(path, sent, method);
      for (const [done] of earlier) memory.delete(done);
      return answer;
    } catch (error) {
      if (isAnswerLost(error))
        memory.set(mine, { path, opened, form, leaves: leaves === undefined ? content : leaves });
      throw isVersionConflict(error) ? error.withAdvice(conflictAdvice) : error;
    }
  };

  return attempt(body).catch(async (refusal: unknown) => {
    // What is done already may be refused in any words.
    if (!earlier.length || isRetryable(refusal)) throw refusal;
    const answer = await load().catch((failure: unknown) => {
      // Without the server's word nobody knows whose change it was: that is told, not the conflict.
      throw isRetryable(failure) ? failure : refusal;
    });
    const stored = recordIn(answer, path);
    const own = earlier.filter(([, one]) => isLeft(one.leaves, stored));
    const isDone = own.some(([sent]) => sent === mine) || (leaves === undefined && isLeft(content, stored));
    if (isDone) return (answer ?? {}) as Answer;
    // What has changed more often than the own tries can have changed it holds somebody else's change, too.
    const changes = Number(stored?.version) - Number(opened);
    if (!stored || !own.length || changes === 0 || changes > earlier.length) throw refusal;
    // A form that was opened since may still show what that try has changed: it would put the old values back.
    if (own.some(([, one]) => !one.form?.isConnected)) throw refusal;
    // Such as a copy that has been made: what was typed since would make another one.
    if (stored.version == null) throw new ApiError(onlyFirst, { status: 409, code: 'DONE' });
    return attempt({ ...body, ...versionsIn(body, stored.version) }).catch((failure: unknown) => {
      throw isConflict(failure) && !isVersionConflict(failure) ? (failure as ApiError).withAdvice(onlyFirst) : failure;
    });
  });
}

/** A record's own path, and those of the steps below it. */
const isBelow = (one: string, other: string) => `${one}/`.startsWith(`${other}/`) || `${other}/`.startsWith(`${one}/`);

const versionsIn = (body: object, version: unknown) =>
  Object.fromEntries(['version', 'expected_version'].flatMap((name) => (name in body ? [[name, version]] : [])));

/** Whether a form with fields is being answered. */
function isFormAnswered(): boolean {
  const { type, control } = pressNow();
  return type === 'submit' && !!control?.closest('form')?.querySelector('input, select, textarea');
}

const openAgain = text(
  'Aby zapisać zmiany, otwórz formularz ponownie, gdy wczytają się najnowsze dane. To, co wpisano, najpierw skopiuj.',
);

export const lookAgain = text('Sprawdź aktualny stan i zdecyduj ponownie.');

export const onlyFirst = text('Pierwsza próba się powiodła, a tej poprawki nie zapisano.');

/** Other conflicts, such as a name that is taken, are not solved by opening the editor again. */
function isVersionConflict(error: unknown): error is ApiError {
  return error instanceof ApiError && isConflict(error) && (!error.code || error.code === 'VERSION_CONFLICT');
}

/** The record in an answer that the path names, its last name first; or the answer itself, where a path has no name. */
function recordIn(answer: unknown, path: string): Stored | undefined {
  const records: (Stored & Partial<Record<'id' | 'slug' | 'key', unknown>>)[] = [];
  // What lies deeper comes later: it may be an older copy, inside another record.
  for (let level = [answer]; level.length; ) {
    const objects = level.filter((value) => !!value && typeof value === 'object') as object[];
    records.push(...objects.filter((record) => 'version' in record));
    level = objects.flatMap(Object.values);
  }
  const names = path.split('/').filter(Boolean).map(decodeURIComponent).reverse();
  const named = names.flatMap((name) => records.filter(({ id, slug, key }) => [id, slug, key].includes(name)));
  return named[0] ?? records.find((record) => record === answer);
}

function isLeft(leaves: object | null, stored: Stored | undefined): boolean {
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
    const isPlain = !sent.some((one) => !!one && typeof one === 'object');
    if (isPlain) return String(sent.map(plain).sort()) === String(kept.map(plain).sort());
  }
  if (sent && typeof sent === 'object') {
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
