import { text } from '../../ui/translation';
import { pressNow } from '../events';
import type { Act } from '../screen-props';
import { sessionMemory } from '../session/memory';
import { ApiError, isAnswerLost, isConflict, isRetryable } from './error';
import { isCarriedOut, recordIn, type Stored } from './held';
import { apiRequest, type Method } from './request';

/*
 * Anna renames a group to "Judo". The server does it, and its answer is lost. Her form still sends the version from before,
 * so what she presses next is refused, as if somebody else had changed the group. Then `load` asks what the server holds:
 *
 * - "Judo", and she has sent "Judo" again: it is done.
 * - "Judo", and she has corrected it to "Judo 7+": that is sent over the version which her first try has made.
 * - Somebody else's change: the refusal stands, and says what she can do.
 */

interface Options {
  method?: Method;
  /** The panel's own write, for a record of the shared data. */
  act?: Act;
  /**
   * What it leaves in the record where the body says something else, such as `{ status: 'published' }`, and what was not
   * true before; null when it takes the record away.
   */
  leaves?: object | null;
}

/**
 * Changes a record over the `version` or `expected_version` in the body, the one that the screen was filled from. Not for
 * payments and orders: a repeat over the newer version would pay twice.
 *
 * `load` gives the record as the server has it now, or an answer that holds it under its id; for a repeat that is done
 * already it is the answer. Without a `version` there, as after a copy, no correction follows; nor does one where a question
 * was awaited between the press and this call, for then the press is no longer known.
 */
export function apiChange<Answer = unknown>(
  path: string,
  body: object,
  load: () => Promise<unknown>,
  { method = 'POST', act, leaves }: Options = {},
): Promise<Answer> {
  const send = () => sendOrGoOn<Answer>(changeOf(path, body, method, leaves), load);
  return act ? act<Answer>(path, body, method, send) : send();
}

/** What one press changes. `opened` is the version that its form was filled from. */
function changeOf(path: string, body: object, method: Method, leaves?: object | null) {
  const { version, expected_version: opened = version, request_key, ...content } = body as Record<string, unknown>;
  const words = JSON.stringify([path, opened, content]);
  const { type, control } = pressNow();
  const form = control?.closest('form, [role="dialog"]');
  const isTyped = type === 'submit' && control?.closest('form')?.querySelector('input, select, textarea');
  const wayOut = isTyped ? openAgain : lookAgain;
  return { path, body, method, opened, content, words, leaves: leaves === undefined ? content : leaves, form, wayOut };
}

type Change = ReturnType<typeof changeOf>;

/** What got no answer, by its words: however often the same is sent, it is carried out once at most. */
const unanswered = sessionMemory(() => new Map<string, Change>());

async function sendOrGoOn<Answer>(change: Change, load: () => Promise<unknown>): Promise<Answer> {
  const { path, body, method, opened, words, wayOut } = change;
  const memory = unanswered();
  const earlier = [...memory.values()].filter((one) => one.opened === opened && isBelow(one.path, path));

  const send = async (sent: object) => {
    try {
      const answer = await apiRequest<Answer>(path, sent, method);
      for (const one of earlier) memory.delete(one.words);
      return answer;
    } catch (error) {
      if (isAnswerLost(error)) memory.set(words, change);
      throw isVersionConflict(error) ? error.withAdvice(wayOut) : error;
    }
  };

  return send(body).catch(async (refusal: unknown) => {
    // Not only a conflict may be her own doing: "Already published" as well.
    if (!earlier.length || isRetryable(refusal)) throw refusal;
    const answer = await load().catch((failure: unknown) => {
      throw isRetryable(failure) ? failure : refusal;
    });
    // A correction never goes out in the name of whoever has signed in meanwhile.
    if (memory !== unanswered()) throw refusal;
    const correction = correctionOver(recordIn(answer, path), change, earlier, refusal);
    return correction ? send(correction).catch(tellOfFirst) : ((answer ?? {}) as Answer);
  });
}

/** What is still to be sent over the earlier tries; undefined when all is done. Throws what the person is told instead. */
function correctionOver(stored: Stored | undefined, change: Change, earlier: Change[], refusal: unknown) {
  const { body, content, words, leaves } = change;
  const carriedOut = earlier.filter((one) => isCarriedOut(one.leaves, stored));
  // With `leaves`, "cancelled" stands there whatever the reason was: such a step is done only if its words are the same.
  const isDone = leaves === content && isCarriedOut(content, stored);
  if (isDone || carriedOut.some((one) => one.words === words)) return undefined;
  if (!stored || !isOwnWork(stored, carriedOut, earlier.length)) throw refusal;
  // Such as a copy that has been made: the correction would make another one.
  if (stored.version == null) throw new ApiError(onlyFirst, { status: 409, code: 'DONE' });
  const names = ['version', 'expected_version'].filter((name) => name in body);
  return { ...body, ...Object.fromEntries(names.map((name) => [name, stored.version])) };
}

/** Two lost tries can have changed a record twice: a third change is somebody else's. */
function isOwnWork({ version }: Stored, carriedOut: Change[], tries: number): boolean {
  const changes = Number(version) - Number(carriedOut[0]?.opened);
  if (!carriedOut.length || changes === 0 || changes > tries) return false;
  // Closed and opened again, a form may still show the old name, and would bring it back.
  return carriedOut.every(({ form }) => form?.isConnected);
}

/** "This name is taken" would sound as if nothing had been saved. */
function tellOfFirst(failure: unknown): never {
  throw isConflict(failure) && !isVersionConflict(failure) ? (failure as ApiError).withAdvice(onlyFirst) : failure;
}

/** A record's own path, and those of the steps below it. */
const isBelow = (one: string, other: string) => `${one}/`.startsWith(`${other}/`) || `${other}/`.startsWith(`${one}/`);

const openAgain = text(
  'Aby zapisać zmiany, otwórz formularz ponownie, gdy wczytają się najnowsze dane. To, co wpisano, najpierw skopiuj.',
);

export const lookAgain = text('Sprawdź aktualny stan i zdecyduj ponownie.');

export const onlyFirst = text('Pierwsza próba się powiodła, a tej poprawki nie zapisano.');

/** Other conflicts, such as a name that is taken, are not solved by opening the editor again. */
function isVersionConflict(error: unknown): error is ApiError {
  return error instanceof ApiError && isConflict(error) && (!error.code || error.code === 'VERSION_CONFLICT');
}
