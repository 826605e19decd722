import { useState } from 'preact/hooks';
import { hasSessionExpired, sessionOwner } from '../session';

let memory = { owner: '', drafts: new Map<string, unknown>() };

/** A session that expires takes no draft along: whoever signs in again goes on writing. */
function drafts() {
  const owner = sessionOwner();
  if (owner !== memory.owner && (owner || !hasSessionExpired())) memory = { owner, drafts: new Map() };
  return memory.drafts;
}

interface KeptDraft<Draft> {
  draft: Draft;
  write: (draft: Draft) => void;
  /** Once it has been sent or given up. */
  drop: () => void;
}

/**
 * What is being written about one thing, such as a reply to its thread. It waits there until it is sent, however the
 * place was left, so its fields carry `data-kept` and nobody is asked about them.
 */
export function useKeptDraft<Draft>(thing: string, fresh: Draft): KeptDraft<Draft> {
  const [, redraw] = useState({});
  const kept = drafts();
  const write = (draft: Draft) => {
    if (JSON.stringify(draft) === JSON.stringify(fresh)) kept.delete(thing);
    else kept.set(thing, draft);
    redraw({});
  };
  return { draft: kept.has(thing) ? (kept.get(thing) as Draft) : fresh, write, drop: () => write(fresh) };
}

/** Closing the page would lose them. */
export const hasKeptDrafts = () => drafts().size > 0;
