import { text } from '../../ui/translation';
import { newClientId } from '../client-id';
import { sessionMemory } from '../session/memory';
import { ApiError, isAnswerLost, unconfirmed } from './error';

/** Under one of these names a body carries the key that its form has made, by which the server knows a repeat. */
const keyNames = ['request_key', 'request_id', 'reference'] as const;

type Keyed = Record<string, unknown>;

/** For a record that can be changed later: what was typed after a lost answer follows as a change. */
export interface Correction<Answer> {
  /** The fields that no change can give it, such as its participant. With others it is another record. */
  lasting: readonly string[];
  /** Brings what an earlier try has made to what the body says now. */
  follow: (made: Answer) => Promise<Answer>;
}

/** What tells at a glance that it is another record. */
const subjectFields = ['participant_id', 'group_id', 'resource_id', 'name', 'title'];

/** One content that has gone out. */
interface Try {
  path: string;
  /** The key that the form gave, and the one under which this content went out. */
  key: unknown;
  sentAs: unknown;
  content: string;
  /** What of the content makes it the same record. */
  identity: string;
  /** Whom or what it is for. */
  subject: string;
  /** It has no answer, and the person has not been asked yet to look what became of it. */
  isInDoubt: boolean;
}

/** The last ones. */
const remembered = sessionMemory((): { tries: Try[] } => ({ tries: [] }));
const memorySize = 100;

export function isKeyed(body: unknown): body is Keyed {
  return !!body && typeof body === 'object' && keyNames.some((name) => name in body);
}

/**
 * Sends a creation with its key, and sees to it that no key stands for two contents: a repeat goes out under its own,
 * another content under a new one. As long as nobody knows what became of an earlier creation, what its form sends
 * instead is held back, once, for the person to look; so is what a newly opened form sends for the same person or thing.
 * Without a network, `couldLeave` is false: a failure then leaves no doubt.
 */
export async function sendKeyed<Answer>(
  path: string,
  body: Keyed,
  send: (body: Keyed) => Promise<Answer>,
  { couldLeave = true, correction }: { couldLeave?: boolean; correction?: Correction<Answer> } = {},
): Promise<Answer> {
  const memory = remembered();
  const name = keyNames.find((one) => one in body) ?? '';
  const key = body[name];
  // Over a newer version of what it rests on, it is the same creation.
  const isLeftOut = (field: string) => field === name || /version$/.test(field);
  const content = JSON.stringify(body, (field, value) => (isLeftOut(field) ? undefined : value));
  const valuesOf = (fields: readonly string[]) => JSON.stringify(fields.map((field) => body[field]));
  const identity = correction ? valuesOf(correction.lasting) : content;
  const subject = valuesOf(subjectFields);

  const onPath = memory.tries.filter((one) => one.path === path);
  const mine = onPath.filter((one) => one.key === key);
  const earlier = mine.filter((one) => one.identity === identity);
  const doubts = onPath.filter((one) => one.isInDoubt && (one.key === key || one.subject === subject));
  if (couldLeave && !earlier.length && doubts.length) {
    for (const one of doubts) one.isInDoubt = false;
    throw new ApiError(lookFirst, { code: 'UNANSWERED' });
  }

  // A `reference` is for one submission, any other key for whatever its form sends until something may have been made.
  const isUsed = name === 'reference' || mine.some(({ sentAs }) => sentAs === key);
  const sentAs = earlier[0]?.sentAs ?? (isUsed ? newClientId() : key);
  const repeated = earlier.find((one) => one.content === content);
  const now: Try = repeated ?? { path, key, sentAs, content, identity, subject, isInDoubt: true };
  if (!repeated) memory.tries = [...memory.tries, now].slice(-memorySize);
  const answer = await send({ ...body, [name]: sentAs }).catch((error: unknown) => {
    if (couldLeave && isAnswerLost(error)) {
      now.isInDoubt = true;
      throw unconfirmed(error, tryAgain);
    }
    // The refusal of a repeat does not say what became of the earlier try.
    if (!repeated) memory.tries = memory.tries.filter((one) => one !== now);
    throw error;
  });
  for (const one of [now, ...earlier]) one.isInDoubt = false;
  const mayBeOlder = earlier.some((one) => one.content !== content);
  return correction && mayBeOlder ? correction.follow(answer) : answer;
}

const tryAgain = text('Nie wiadomo, czy się udało. Spróbuj ponownie: nic nie zapisze się dwa razy.');

const lookFirst = text(
  'Nie wiadomo, czy poprzednia próba się udała. Sprawdź to teraz. Jeśli to ma być osobny wpis lub zamówienie, naciśnij jeszcze raz.',
);
