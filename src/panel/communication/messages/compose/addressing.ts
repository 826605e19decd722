import { useRef } from 'preact/hooks';
import { deviceStorage } from '../../../../core/storage';
import type { ThreadAnswer } from '../api';
import type { Message, ReplyOption } from '../message';

/** A reply that is being written. */
export interface ReplyDraft {
  text: string;
  /** Whom it is for: the key of an option, or "" while that is unclear. */
  to?: string;
  /** The ids of the private words that were there when it was begun. */
  over?: readonly string[];
}

interface Facts {
  options: readonly ReplyOption[];
  /** The option that the server proposes. */
  proposed: ReplyOption | undefined;
  messages: readonly Message[];
  userId: string;
  today: string;
  draft: ReplyDraft;
  /** Whom the open composer has shown until now, on which day, and over which private words. */
  shown?: { to: string; day: string; over: readonly string[] };
  /** The private words over which the last reply was written. */
  lastOver?: readonly string[];
}

/** A slip of one letter, or a file alone, is nothing begun. */
const isBegun = ({ text }: ReplyDraft) => text.trim().length > 1;

const privateWords = (messages: readonly Message[], userId: string) =>
  messages.filter(({ own, recipient_id }) => !own && recipient_id === userId);

/**
 * Whom a reply goes to: the key of an option, or "" where that is unclear and only the writer can say it. An answer to a
 * private word must reach nobody else, so an addressee never changes into another one by itself. One who is gone stays, too.
 */
export function addresseeOf({ options, proposed, messages, userId, today, draft, shown, lastOver }: Facts): string {
  if (draft.to !== undefined && isBegun(draft)) return draft.to;
  const isAsked = options.length > 1;
  const isOvertaken = (to: string | undefined, over: readonly string[]) => {
    const person = options.find(({ key }) => key === to)?.recipient_id;
    return privateWords(messages, userId).some(({ id, sender_id }) => !over.includes(id) && sender_id !== person);
  };
  if (shown?.day === today) return isAsked && isOvertaken(shown.to, shown.over) ? '' : shown.to;

  const to = proposed?.key ?? '';
  if (draft.to !== undefined && draft.to !== to) return '';
  const last = messages.findLast(({ own, recipient_id }) => own || recipient_id === userId);
  const person = last?.own ? last.recipient_id : last?.sender_id;
  const isUnclear = (person && person !== proposed?.recipient_id) || (lastOver && isOvertaken(to, lastOver));
  return isAsked && isUnclear ? '' : to;
}

/**
 * Where the newest private word is kept over which somebody's last reply in a conversation was written: a phone ends the
 * page in a pocket, and a night the session.
 */
const repliedOver = (userId: string, threadId: string) => `orva_replied_over_${userId}_${threadId}`;

export function useAddressing(
  { thread, items, reply }: ThreadAnswer,
  draft: ReplyDraft,
  userId: string,
  today: string,
) {
  const options = (reply?.allowed && reply.options) || [];
  const proposed = options.find(({ key }) => key === reply?.default) ?? options[0];
  const messages = items ?? [];
  // What is drawn is what holds: no press comes between.
  const shown = useRef<Facts['shown']>(undefined);
  const words = privateWords(messages, userId).map(({ id }) => id);
  const key = repliedOver(userId, thread.id);
  const newest = deviceStorage.get(key);
  const lastOver = newest === null ? undefined : words.slice(0, words.indexOf(newest) + 1);
  const to = addresseeOf({ options, proposed, messages, userId, today, draft, shown: shown.current, lastOver });
  const over = (isBegun(draft) && draft.over) || words;
  const show = (to: string) => {
    shown.current = { to, day: today, over };
  };
  if (proposed) show(to);
  return {
    options,
    option: options.find(({ key }) => key === to),
    to,
    over,
    /** For the writer's own choice, which has to go into the draft, too. */
    show,
    /** To be told when the reply sets out: a private word that came meanwhile waits for another one. */
    noteReply: () => deviceStorage.set(key, over.at(-1) ?? ''),
  };
}
