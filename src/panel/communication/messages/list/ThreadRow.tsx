/*
 * Draws one conversation as a button in the list. It keeps no state: everything comes through the
 * props, and memo spares it a redraw while they stay the same. Whoever is typing takes the place
 * of the last message's preview until the typing text is empty again.
 */
import { classNames, Icon, memo } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { isGroupThread, type MessageThread } from '../message';
import { ThreadAvatar } from '../ThreadAvatar';
import { listTimeLabel, previewText, threadTitle } from '../wording';

interface Props {
  thread: MessageThread;
  userId: string;
  today: string;
  isOpen: boolean;
  /** Who is writing there, in words. */
  typing: string;
  onOpen: (id: string) => void;
}

export const ThreadRow = memo(({ thread, userId, today, isOpen, typing, onOpen }: Props) => {
  const { last } = thread;
  // A missing or null count is taken as nothing unread.
  const unread = thread.unread ?? 0;
  // ListPane finds the open row by aria-current, so the attribute must be absent from the others;
  // undefined leaves it out. The badge stops at 99, but screen readers get the real number: 120 is
  // drawn as "99+" and read as 120. The overseer's tag needs involved to be exactly false, so a
  // thread without that field gets none.
  return (
    <li>
      <button
        type="button"
        class={classNames('msg-row inset-focus', unread > 0 && 'is-unread')}
        aria-current={isOpen || undefined}
        onClick={() => onOpen(thread.id)}
      >
        <ThreadAvatar thread={thread} size={46} />
        <span class="grow">
          <span class="msg-row-line">
            <b class="clip" translate={false}>
              {threadTitle(thread)}
            </b>
            <time>{listTimeLabel(last?.created_at, today)}</time>
          </span>
          <span class="msg-row-subject clip">
            {isGroupThread(thread) && <span class="sr-only">{translate('Wiadomość grupowa')}: </span>}
            <span translate={false}>{thread.subject}</span>
          </span>
          <span class="msg-row-line">
            {typing ? (
              <em class="clip">{typing}</em>
            ) : (
              <span class="msg-row-preview clip" translate={false}>
                {!!last?.attachments && (
                  <Icon name={last.attachment?.kind === 'image' ? 'Image' : 'Paperclip'} size={14} />
                )}
                {previewText(thread, userId)}
              </span>
            )}
            {thread.involved === false && <span class="msg-row-tag">{translate('Podgląd')}</span>}
            {unread > 0 && (
              <span class="ov-count">
                <span aria-hidden="true">{unread > 99 ? '99+' : unread}</span>
                <span class="sr-only">{translate('Nieprzeczytane: {0}', unread)}</span>
              </span>
            )}
          </span>
        </span>
      </button>
    </li>
  );
});
