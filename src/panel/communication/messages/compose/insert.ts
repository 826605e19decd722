import type { ComponentChildren, RefObject } from 'preact';
import { useCallback, useRef } from 'preact/hooks';
import { useLatest, useStableCall } from '../../../../core/hooks';
import type { MessageThread } from '../message';

/** Puts a text into a composer at its cursor. */
export type Insert = (text: string) => void;

/** Draws something more in a composer's row of tools. */
export type ComposerAddon = (composer: {
  insert: Insert;
  mode: 'reply' | 'compose';
  thread: MessageThread | null;
}) => ComponentChildren;

export interface ComposerTools {
  /** Gives the call that takes the composer off again. */
  registerInsert: (insert: Insert, priority?: number) => () => void;
  composerAddon?: ComposerAddon;
}

/** Tells which composer is in front: the one of the highest priority, and of equals the latest. */
export function useInsertRegistry(onChange?: (insert: Insert | null) => void): ComposerTools['registerInsert'] {
  const latest = useLatest(onChange);
  const entries = useRef<{ insert: Insert; priority: number }[]>([]);
  return useCallback((insert, priority = 0) => {
    const entry = { insert, priority };
    const keep = (list: (typeof entry)[]) => {
      entries.current = list.sort((a, b) => b.priority - a.priority);
      latest.current?.(list[0]?.insert ?? null);
    };
    keep([entry, ...entries.current]);
    return () => keep(entries.current.filter((other) => other !== entry));
  }, []);
}

export function useInsertAtCursor(
  field: RefObject<HTMLTextAreaElement | null>,
  text: string,
  setText: (text: string) => void,
  limit: number,
): Insert {
  return useStableCall((given: string) => {
    const inserted = String(given ?? '');
    if (!inserted) return;
    const { selectionStart = text.length, selectionEnd = text.length } = field.current ?? {};
    const whole = (text.slice(0, selectionStart) + inserted + text.slice(selectionEnd)).slice(0, limit);
    const caret = Math.min(selectionStart + inserted.length, whole.length);
    setText(whole);
    requestAnimationFrame(() => {
      field.current?.focus();
      field.current?.setSelectionRange(caret, caret);
    });
  });
}
