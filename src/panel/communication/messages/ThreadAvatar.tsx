/*
 * Draws a conversation's avatar from its title, with a small badge for a group.
 */
import { Avatar, Icon } from '../../../ui';
import { isGroupThread, type MessageThread } from './message';
import { threadTitle } from './wording';

export function ThreadAvatar({ thread, size }: { thread: MessageThread; size: number }) {
  const title = threadTitle(thread);
  // A dash or an emoji makes no initial.
  const words = title.split(/\s+/).filter((word) => /[\p{L}\p{N}]/u.test(word));
  const isGroup = isGroupThread(thread);
  // The colour follows the group or the first participant, so conversations with the same one
  // share it; the thread's own id is the last resort.
  const colourKey = (isGroup ? thread.group_id : thread.participants?.[0]?.id) || thread.id;
  return (
    <span class="msg-avatar">
      <Avatar name={words.join(' ') || title} id={colourKey} size={size} />
      {isGroup && (
        <i>
          <Icon name="Users" size={11} />
        </i>
      )}
    </span>
  );
}
