import { text } from '../../ui/translation';
import { newClientId } from '../client-id';
import { raise } from '../events';
import { sessionMemory } from '../session/memory';
import { ApiError, isAnswerLost, unconfirmed } from './error';
import { isOnline } from './server';

/*
 * A mother orders a shirt for Ala. The server takes the order, and its answer is lost.
 *
 * - She presses again: the same goes out under the same key, by which the server knows it. Ala gets one shirt.
 * - She takes another size first, or opens the form anew for Ala: that is held back once, for her to look whether the first
 *   order stands. When she presses again, it is another order, with a key of its own.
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
}

const remembered = sessionMemory(() => new Set<Try>());

export function isKeyed(body: unknown): body is Keyed {
  return !!body && typeof body === 'object' && keyNames.some((name) => name in body);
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
  const subject = JSON.stringify(subjectFields.map((field) => body[field]));

  const onPath = [...memory].filter((one) => one.path === path);
  const ofForm = onPath.filter((one) => one.key === key);
  const repeated = ofForm.find((one) => one.content === content);
  if (!repeated) holdBackOnce(onPath.filter((one) => one.key === key || one.subject === subject));

  // A payment that was refused needs another `reference`, too.
  const isUsed = name === 'reference' || ofForm.some(({ sentAs }) => sentAs === key);
  const now = repeated ?? { path, key, sentAs: isUsed ? newClientId() : key, content, subject, isInDoubt: true };
  memory.add(now);
  const answer = await send({ ...body, [name]: now.sentAs }).catch((error: unknown) => {
    now.isInDoubt ||= isAnswerLost(error);
    // The first press may have made an order, though the second one is refused.
    if (!repeated && !isAnswerLost(error)) memory.delete(now);
    throw isAnswerLost(error) ? unconfirmed(error, tryAgain) : error;
  });
  now.isInDoubt = false;
  return answer;
}

function holdBackOnce(earlier: Try[]): void {
  const doubts = earlier.filter(({ isInDoubt }) => isInDoubt);
  if (!doubts.length || !isOnline()) return;
  for (const one of doubts) one.isInDoubt = false;
  raise('orva-outdated');
  throw new ApiError(lookFirst, { code: 'UNANSWERED', unsent: true });
}

const tryAgain = text('Nie wiadomo, czy się udało. Spróbuj ponownie: nic nie zapisze się dwa razy.');

const lookFirst = text(
  'Nie wiadomo, czy poprzednia próba się udała. Sprawdź to teraz. Jeśli to ma być osobny wpis lub zamówienie, naciśnij jeszcze raz.',
);
