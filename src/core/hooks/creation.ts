import { useRef } from 'preact/hooks';
import { isAnswerLost } from '../api';
import { useRequestKey } from './request-key';

interface Steps<Draft, Created> {
  /** What no change can give the record later, such as its participant. */
  ownerOf: (draft: Draft) => string;
  /** Sends the draft as a new record. */
  create: (draft: Draft) => Promise<Created>;
  /** Brings the record that an earlier try has made to what the draft says now. */
  update: (draft: Draft, created: Created) => Promise<Created>;
}

/**
 * Creates an editor's record under its draft's key. A try whose answer was lost may have made it, and the server answers
 * the repeat with the record as it was first sent: what was typed since then follows as a change. For another owner the
 * record is created anew, under a key of its own.
 */
export function useCreation<Draft extends { request_key: string }, Created>(steps: Steps<Draft, Created>) {
  const unanswered = useRef<{ owner: string; content: string }[]>([]).current;
  const keys = useRequestKey();

  return async (typed: Draft): Promise<Created> => {
    const { ownerOf, create, update } = steps;
    const mine = { owner: ownerOf(typed), content: JSON.stringify(typed) };
    const isMoved = unanswered[0] && unanswered[0].owner !== mine.owner;
    const draft = isMoved ? { ...typed, request_key: keys.current(mine.owner) } : typed;
    const created = await create(draft).catch((error: unknown) => {
      if (isAnswerLost(error)) unanswered.push(mine);
      throw error;
    });
    const mayBeOlder = unanswered.some(({ owner, content }) => owner === mine.owner && content !== mine.content);
    return mayBeOlder ? update(draft, created) : created;
  };
}
