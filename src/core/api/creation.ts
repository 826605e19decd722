import { sessionMemory } from '../session/memory';
import { isHeld, lookAgain, onlyFirst } from './change';
import { ApiError, isAnswerLost, isRetryable } from './error';
import { apiRequest } from './request';

interface Keyed {
  request_key: string;
}

/** How a record that can be changed gets what was typed after the answer to its creation was lost. */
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
const sent = sessionMemory(() => new Set<Keyed>());

/**
 * Creates a record that can be changed later. What its form has sent first goes out again under its key, and what the form
 * says now follows as a change, as long as nobody else has changed the record.
 */
export async function apiCreation<Body extends Keyed, Made, Stored extends Made>(
  path: string,
  body: Body,
  { lasting, contentOf, load, change }: Correction<Body, Made, Stored>,
): Promise<Made> {
  const memory = sent() as Set<Body>;
  const recordOf = (one: Body) => JSON.stringify([one.request_key, ...lasting.map((field) => one[field])]);
  const earlier = [...memory].filter((one) => recordOf(one) === recordOf(body));
  const now = earlier.find((one) => JSON.stringify(one) === JSON.stringify(body)) ?? body;
  const [first = now] = earlier;

  const create = (content: Body) => {
    const isRepeat = memory.has(content);
    memory.add(content);
    return apiRequest<Made>(path, content).catch((failure: unknown) => {
      // A repeat that has not arrived says nothing of the earlier try.
      if (!isAnswerLost(failure) && !(isRepeat && isRetryable(failure))) memory.delete(content);
      throw failure;
    });
  };
  const made = await create(first).catch((refusal: unknown) => {
    // It may have been corrected for the very reason for which it is refused.
    if (first === now || isRetryable(refusal)) throw refusal;
    return create(now);
  });
  if (earlier.every((one) => one === now)) return made;

  const isMine = (record: object) => earlier.some((one) => isHeld(contentOf(one), record));
  const stored = await load(made, isMine);
  if (stored && isHeld(contentOf(now), stored)) return stored;
  if (!stored || !isMine(stored)) throw new ApiError(onlyFirst, { status: 409, code: 'DONE', advice: lookAgain });
  memory.add(now);
  return change(stored);
}
