import { useLayoutEffect, useState } from 'preact/hooks';
import type { ReplyPermission } from '../message';

/**
 * Whom a reply goes to. The server proposes somebody once; from then on only the writer changes it, so when the chosen
 * one is no longer offered there is no `option` until the writer chooses again. `kept` is whom an unsent reply was meant for.
 */
export function useAddressing(reply: ReplyPermission | null | undefined, kept?: string) {
  const options = (reply?.allowed && reply.options) || [];
  const [chosen, choose] = useState(kept);
  const proposed = (options.find(({ key }) => key === reply?.default) ?? options[0])?.key;
  const current = chosen ?? proposed;
  useLayoutEffect(() => choose(current), [current]);
  return { options, option: options.find(({ key }) => key === current), proposed, current, choose };
}
