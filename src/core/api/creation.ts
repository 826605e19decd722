import { sessionMemory } from '../session/memory';
import { lookAgain, onlyFirst } from './change';
import { ApiError, isAnswerLost, isRetryable, offlineError } from './error';
import { isHeld } from './held';
import { apiRequest } from './request';

/*
 * An instructor sets Ala the goal "Swim 25 m", and the answer is lost. He makes it 50 m and saves again. As nobody knows
 * whether the first goal stands, "25 m" goes out once more under its key, by which the server makes it only if it is missing.
 * "50 m" follows as a change of it, unless somebody else has changed the goal by now.
 */

/** How a record gets what was typed after the answer to its creation was lost. */
export interface Correction<Body, Made, Stored> {
  /** The fields that no change can give it, such as its participant. With others it is another record. */
  lasting: readonly (keyof Body)[];
  /** What of a body stands in the record. */
  contentOf: (body: Body) => object;
  /** The record as the server has it now. Where the answer does not name it, it is the one that `isMine`. */
  load: (made: Made, isMine: (record: object) => boolean) => Promise<Stored | undefined>;
  /** Brings it to what the body says. */
  change: (stored: Stored) => Promise<Made>;
}

/** What the forms have sent, but for what was refused. */
const sent = sessionMemory(() => new Set<unknown>());

/** Creates a record that can be changed later. */
export async function apiCreation<Body extends { request_key: string }, Made, Stored extends Made>(
  path: string,
  body: Body,
  { lasting, contentOf, load, change }: Correction<Body, Made, Stored>,
): Promise<Made> {
  const memory = sent() as Set<Body>;
  const recordOf = (one: Body) => JSON.stringify([one.request_key, ...lasting.map((field) => one[field])]);
  const earlier = [...memory].filter((one) => recordOf(one) === recordOf(body));
  const now = earlier.find((one) => JSON.stringify(one) === JSON.stringify(body)) ?? body;
  const [first = now] = earlier;

  const made = await create<Body, Made>(path, first, memory).catch((refusal: unknown) => {
    // "25 m" has never arrived, and is refused: maybe he has corrected it for that very reason.
    if (first === now || isRetryable(refusal)) throw refusal;
    return create<Body, Made>(path, now, memory);
  });
  if (earlier.every((one) => one === now)) return made;

  const isMine = (record: object) => earlier.some((one) => isHeld(contentOf(one), record));
  const stored = await load(made, isMine);
  // The answer to the change may have been lost, too.
  if (stored && isHeld(contentOf(now), stored)) return stored;
  if (!stored || !isMine(stored)) throw new ApiError(onlyFirst, { status: 409, code: 'DONE', advice: lookAgain });
  checkSession(memory);
  memory.add(now);
  return change(stored);
}

function create<Body, Made>(path: string, content: Body, memory: Set<Body>): Promise<Made> {
  checkSession(memory);
  const isRepeat = memory.has(content);
  memory.add(content);
  return apiRequest<Made>(path, content).catch((failure: unknown) => {
    // A repeat that has not arrived says nothing of the earlier try.
    if (!isAnswerLost(failure) && !(isRepeat && isRetryable(failure))) memory.delete(content);
    throw failure;
  });
}

/** A correction never goes out in the name of whoever has signed in meanwhile. */
function checkSession(memory: Set<unknown>): void {
  if (memory !== sent()) throw offlineError(true);
}
