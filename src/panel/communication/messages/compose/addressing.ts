import { useRef } from 'preact/hooks';
import type { ReplyPermission } from '../message';

interface Writing {
  /** Whom the reply that is being written is meant for. */
  kept?: string;
  hasFiles?: boolean;
  /** The id of whoever has just written to the reader alone. */
  asker?: string;
  today?: string;
}

/**
 * Whom a reply goes to. The server proposes somebody once; from then on only the writer changes it, so when the chosen
 * one is no longer offered there is no `option` until the writer chooses again. But before anything is begun the `asker` is
 * proposed, whose answer is not for the whole group, and whoever was answered yesterday is not meant today.
 */
export function useAddressing(
  reply: ReplyPermission | null | undefined,
  { kept, hasFiles, asker, today }: Writing = {},
) {
  const options = (reply?.allowed && reply.options) || [];
  const proposed = (options.find(({ key }) => key === reply?.default) ?? options[0])?.key;
  const asking = options.find(({ recipient_id }) => asker && recipient_id === asker)?.key;
  // What is drawn is what holds: no press comes between.
  const drawn = useRef<{ key?: string; day?: string }>({});
  const before = hasFiles || drawn.current.day === today ? drawn.current.key : undefined;
  const current = kept ?? (hasFiles ? before : asking) ?? before ?? proposed;
  drawn.current = { key: current, day: today };
  const option = options.find(({ key }) => key === current);
  return { options, option, proposed, current, isNews: current === asking && asking !== proposed };
}
