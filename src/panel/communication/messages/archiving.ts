import { useEffect, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction, useLatest } from '../../../core/hooks';
import { archiveThread } from './api';

interface Archived {
  archived: boolean;
  unread?: number;
  /** False when the user has gone on to another conversation meanwhile. */
  isOpen: boolean;
}

/** Archives or restores the open conversation, and keeps the last failure of what was done in it. */
export function useArchiving(threadId: string, onDone: (outcome: Archived) => void) {
  const action = useAction();
  const [failure, setFailure] = useState<{ threadId: string; text: string }>();
  useEffect(() => setFailure(undefined), [threadId]);
  const fail = (text: string) => setFailure({ threadId, text });

  const latest = useLatest({ threadId, onDone });
  const [screen] = useState({ isOpen: true });
  useEffect(
    () => () => {
      screen.isOpen = false;
    },
    [],
  );

  const archive = (archived: boolean) =>
    action.run(async () => {
      setFailure(undefined);
      try {
        const { unread } = await archiveThread(threadId, archived);
        if (screen.isOpen) latest.current.onDone({ archived, unread, isOpen: latest.current.threadId === threadId });
      } catch (error) {
        fail(errorText(error));
      }
    });

  return { archive, busy: !!action.busy, error: failure?.threadId === threadId ? failure.text : '', fail };
}
