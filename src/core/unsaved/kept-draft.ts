import { useState } from 'preact/hooks';
import { raise, useWindowEvent } from '../events';
import { hasSessionExpired, sessionOwner } from '../session';
import { guards } from './leaving';

interface Kept {
  thing: string;
  /** What the server had there when the draft was begun. */
  begunOn: string;
  draft: unknown;
  isTyped: boolean;
}

const nothing = (owner = '') => ({ owner, drafts: [] as Kept[], sending: new Set<string>() });
let memory = nothing();

/** A session that expires takes no draft along: whoever signs in again goes on writing. */
function remembered() {
  const owner = sessionOwner();
  if (owner !== memory.owner && (owner || !hasSessionExpired())) memory = nothing(owner);
  return memory;
}

/** Servers store texts without the blanks around them. */
const trimmed = (draft: unknown) =>
  JSON.stringify(draft, (_, value) => (typeof value === 'string' ? value.trim() : value));

/**
 * What is being written about one thing, such as a reply to its thread, over what is `stored` there. Whoever looks something
 * up on another screen finds it again, so its fields carry `data-kept` and nobody is asked about them. Once a colleague has
 * saved another text there, theirs is the `draft`, and one's own stands `beside` it.
 */
export function useKeptDraft<Draft>(thing: string, stored: Draft) {
  const [, redraw] = useState({});
  useWindowEvent('orva-draft-changed', () => redraw({}));
  guards.add(askAboutDrafts);
  const kept = remembered();
  const begunOn = JSON.stringify(stored);
  const isUpToDate = (one: Kept) => one.thing === thing && one.begunOn === begunOn;
  const others = kept.drafts.filter(
    (one) => one.thing === thing && !isUpToDate(one) && trimmed(one.draft) !== trimmed(stored),
  );

  const change = (drafts: Kept[]) => {
    kept.drafts = drafts;
    raise('orva-draft-changed');
  };
  const drop = () => change(kept.drafts.filter((one) => one.thing !== thing));
  return {
    draft: (kept.drafts.find(isUpToDate)?.draft ?? stored) as Draft,
    beside: others.at(-1)?.draft as Draft | undefined,
    /** It is on its way, maybe since before the person left and came back: until the answer it cannot change. */
    sending: kept.sending.has(thing),
    /** Nobody is asked about a mere choice, which is not `isTyped`. */
    write(draft: Draft, isTyped = true) {
      if (kept.sending.has(thing)) return;
      const isNew = JSON.stringify(draft) !== begunOn;
      change([
        ...kept.drafts.filter((one) => !isUpToDate(one)),
        ...(isNew ? [{ thing, begunOn, draft, isTyped }] : []),
      ]);
    },
    /** For whoever gives it up. */
    drop: () => kept.sending.has(thing) || drop(),
    /** Sends it, and drops it once that has succeeded. */
    async send<Answer>(write: () => Promise<Answer>): Promise<Answer> {
      kept.sending.add(thing);
      raise('orva-draft-changed');
      try {
        const answer = await write();
        drop();
        return answer;
      } finally {
        kept.sending.delete(thing);
        raise('orva-draft-changed');
      }
    },
  };
}

/** Only the end of the page or the session would lose them. */
export const askAboutDrafts = ({ forGood }: { forGood?: boolean }) =>
  !!forGood && remembered().drafts.some(({ isTyped }) => isTyped);
