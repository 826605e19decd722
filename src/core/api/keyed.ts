import { text } from '../../ui/translation';
import { newClientId } from '../client-id';
import { raise } from '../events';
import { sessionMemory } from '../session/memory';
import { ApiError, isAnswerLost, isRetryable, offlineError, unconfirmed } from './error';
import { inTime } from './in-time';
import { apiRequest } from './request';

/*
 * A mother orders a shirt for Ala. The server takes the order, and its answer is lost.
 *
 * - She presses again: the same goes out under the same key, by which the server knows it. Ala gets one shirt.
 * - She takes another size first, or opens the form anew for Ala: that is held back once, for her to look whether the first
 *   order stands. When she presses again, it is another order, with a key of its own.
 * - Unless the first order still hangs and the second says the same: that may be the first one, so it goes out under its key.
 */

/** Under one of these names a body carries the key that its form has made. */
const keyNames = ['request_key', 'request_id', 'reference'] as const;

/** What tells at a glance that it is for somebody or something else. */
const subjectFields = ['participant_id', 'group_id', 'resource_id', 'name', 'title'];

type Keyed = Record<string, unknown>;

/** What a form has sent. */
interface Try {
  path: string;
  /** The key that the form gave, and the one under which this went out. */
  key: unknown;
  sentAs: unknown;
  content: string;
  subject: string;
  /** It has no answer, and the person has not been asked yet to look what became of it. */
  isInDoubt: boolean;
  /** It is still on its way, and may yet arrive. */
  hangs?: boolean;
}

const remembered = sessionMemory(() => new Set<Try>());

export function isKeyed(body: unknown): body is Keyed {
  return keyNames.some((name) => name in Object(body));
}

export async function sendKeyed<Answer>(
  path: string,
  body: Keyed,
  send: (body: Keyed) => Promise<Answer>,
): Promise<Answer> {
  const memory = remembered();
  const name = keyNames.find((one) => one in body) ?? '';
  const key = body[name];
  // Without versions: paying an invoice that was changed meanwhile is still the same payment.
  const isLeftOut = (field: string) => field === name || /version$/.test(field);
  const content = JSON.stringify(body, (field, value) => (isLeftOut(field) ? undefined : value));
  const subject = JSON.stringify(body, subjectFields);

  const onPath = [...memory].filter((one) => one.path === path);
  const ofForm = onPath.filter((one) => one.key === key);
  const repeated = ofForm.find((one) => one.content === content);
  const doubts = onPath.filter((one) => one.isInDoubt && (one.key === key || one.subject === subject));
  if (!repeated && doubts.length) await holdBackOnce(doubts);

  // A payment that was refused needs another `reference`, too.
  const isUsed = name === 'reference' || ofForm.some(({ sentAs }) => sentAs === key);
  // Ordered anew in another form while the first order still hangs: it stays one.
  const first = onPath.find((one) => one.hangs && one.content === content);
  const sentAs = first?.sentAs ?? (isUsed ? newClientId() : key);
  const now: Try = repeated ?? { path, key, sentAs, content, subject, isInDoubt: true };
  memory.add(now);
  // Once the first one is answered, the next is another.
  now.hangs ||= !first;
  const answer = await send({ ...body, [name]: now.sentAs }).catch((error: unknown) => {
    now.hangs = false;
    if (isAnswerLost(error)) {
      now.isInDoubt = true;
      throw unconfirmed(error, tryAgain);
    }
    // The first press may have made an order, though the second one is refused.
    if (!repeated) memory.delete(now);
    throw error;
  });
  now.isInDoubt = now.hangs = false;
  if (first) first.hangs = false;
  return answer;
}

/** Nobody can look before the server answers again: until then the doubts stay. */
async function holdBackOnce(doubts: Try[]): Promise<never> {
  await inTime(apiRequest('/me')).catch((error: unknown) => {
    if (isRetryable(error)) throw offlineError(true);
  });
  for (const one of doubts) one.isInDoubt = false;
  raise('orva-outdated');
  throw new ApiError(lookFirst, { unsent: true });
}

const tryAgain = text('Nie wiadomo, czy się udało. Spróbuj ponownie: nic nie zapisze się dwa razy.');

const lookFirst = text(
  'Nie wiadomo, czy poprzednia próba się udała. Sprawdź to teraz. Jeśli to ma być osobny wpis lub zamówienie, naciśnij jeszcze raz.',
);
