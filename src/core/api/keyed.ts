import { text } from '../../ui/translation';
import { newClientId } from '../client-id';
import { raise } from '../events';
import { sessionMemory } from '../session/memory';
import { ApiError, isAnswerLost, unconfirmed } from './error';
import { isOnline } from './server';

/** Under one of these names a body carries the key that its form has made, by which the server knows a repeat. */
const keyNames = ['request_key', 'request_id', 'reference'] as const;

type Keyed = Record<string, unknown>;

/** What tells at a glance that it is another record. */
const subjectFields = ['participant_id', 'group_id', 'resource_id', 'name', 'title'];

/** One content that has gone out. */
interface Try {
  path: string;
  /** The key that the form gave, and the one under which this content went out. */
  key: unknown;
  sentAs: unknown;
  content: string;
  /** Whom or what it is for. */
  subject: string;
  /** It has no answer, and the person has not been asked yet to look what became of it. */
  isInDoubt: boolean;
}

const remembered = sessionMemory(() => new Set<Try>());

export function isKeyed(body: unknown): body is Keyed {
  return !!body && typeof body === 'object' && keyNames.some((name) => name in body);
}

/**
 * Sends a creation with its key, and sees to it that no key stands for two contents: a repeat goes out under its own,
 * another content under a new one. As long as nobody knows what became of an earlier creation, what its form sends
 * instead is held back, once, for the person to look; so is what a newly opened form sends for the same person or thing.
 */
export async function sendKeyed<Answer>(
  path: string,
  body: Keyed,
  send: (body: Keyed) => Promise<Answer>,
): Promise<Answer> {
  const memory = remembered();
  const name = keyNames.find((one) => one in body) ?? '';
  const key = body[name];
  // Over a newer version of what it rests on, it is the same creation.
  const isLeftOut = (field: string) => field === name || /version$/.test(field);
  const content = JSON.stringify(body, (field, value) => (isLeftOut(field) ? undefined : value));
  const subject = JSON.stringify(subjectFields.map((field) => body[field]));

  const onPath = [...memory].filter((one) => one.path === path);
  const mine = onPath.filter((one) => one.key === key);
  const repeated = mine.find((one) => one.content === content);
  const doubts = onPath.filter((one) => one.isInDoubt && (one.key === key || one.subject === subject));
  if (isOnline() && !repeated && doubts.length) {
    for (const one of doubts) one.isInDoubt = false;
    raise('orva-outdated');
    throw new ApiError(lookFirst, { code: 'UNANSWERED', unsent: true });
  }

  // A `reference` is for one submission, any other key for whatever its form sends until something may have been made.
  const isUsed = name === 'reference' || mine.some(({ sentAs }) => sentAs === key);
  const now: Try = repeated ?? { path, key, sentAs: isUsed ? newClientId() : key, content, subject, isInDoubt: true };
  memory.add(now);
  const answer = await send({ ...body, [name]: now.sentAs }).catch((error: unknown) => {
    if (isAnswerLost(error)) {
      now.isInDoubt = true;
      throw unconfirmed(error, tryAgain);
    }
    // The refusal of a repeat does not say what became of the earlier try.
    if (!repeated) memory.delete(now);
    throw error;
  });
  now.isInDoubt = false;
  return answer;
}

const tryAgain = text('Nie wiadomo, czy się udało. Spróbuj ponownie: nic nie zapisze się dwa razy.');

const lookFirst = text(
  'Nie wiadomo, czy poprzednia próba się udała. Sprawdź to teraz. Jeśli to ma być osobny wpis lub zamówienie, naciśnij jeszcze raz.',
);
