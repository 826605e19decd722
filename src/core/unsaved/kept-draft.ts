import { useState } from 'preact/hooks';
import { raise, useWindowEvent } from '../events';
import { hasSessionExpired, sessionOwner } from '../session';
import { guards } from './leaving';

/** What somebody writes about a thing, and what the server had there when it was begun. */
interface Kept {
  thing: string;
  begunOn: string;
  draft: unknown;
}

const nothing = (owner = '') => ({ owner, drafts: [] as Kept[], sending: new Set<string>() });
let memory = nothing();

/** A session that expires takes no draft along: whoever signs in again goes on writing. */
function remembered() {
  const owner = sessionOwner();
  if (owner !== memory.owner && (owner || !hasSessionExpired())) memory = nothing(owner);
  return memory;
}

/** As servers store texts. */
const trimmed = (draft: unknown) =>
  JSON.stringify(draft, (_, value) => (typeof value === 'string' ? value.trim() : value));

/**
 * What is being written about one thing, such as a reply to its thread, over what is `stored` there. It waits until it is
 * sent, however the place was left, so its fields carry `data-kept` and nobody is asked about them. Where the server has
 * another text by now, that one is the `draft`, and what was written before stands `beside` it.
 */
export function useKeptDraft<Draft>(thing: string, stored: Draft) {
  const [, redraw] = useState({});
  useWindowEvent('orva-draft-changed', () => redraw({}));
  guards.add(askAboutDrafts);
  const kept = remembered();
  const begunOn = JSON.stringify(stored);
  const isHere = (one: Kept) => one.thing === thing && one.begunOn === begunOn;
  const others = kept.drafts.filter(
    (one) => one.thing === thing && !isHere(one) && trimmed(one.draft) !== trimmed(stored),
  );

  const change = (drafts: Kept[]) => {
    kept.drafts = drafts;
    raise('orva-draft-changed');
  };
  const drop = () => change(kept.drafts.filter((one) => one.thing !== thing));
  return {
    draft: (kept.drafts.find(isHere)?.draft ?? stored) as Draft,
    beside: others.at(-1)?.draft as Draft | undefined,
    /** It is on its way, maybe from a place that was left since: until the answer it cannot change. */
    sending: kept.sending.has(thing),
    write(draft: Draft) {
      if (kept.sending.has(thing)) return;
      const isNew = JSON.stringify(draft) !== begunOn;
      change([...kept.drafts.filter((one) => !isHere(one)), ...(isNew ? [{ thing, begunOn, draft }] : [])]);
    },
    /** Once it has been given up. */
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
export const askAboutDrafts = ({ forGood }: { forGood?: boolean }) => !!forGood && remembered().drafts.length > 0;
