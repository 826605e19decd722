/*
 * Draws one message of a thread as a list item: separators first, then the sender, attachments,
 * text and a line of details. The flags for its place among its neighbours come ready from the
 * layout, so the item needs no look at other messages. Own messages can carry a read receipt,
 * while those of others get a report button, a risk notice under their text and, when addressed to
 * the user, a block button.
 */
import type { SessionUser } from '../../../../core/session';
import { formatTime } from '../../../../core/time';
import { Avatar, classNames, Icon, memo, roleLabel } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { BlockContactButton, MessageRiskNotice, ReportContentButton } from '../../safety';
import type { Message, MessageAttachment, Receipt } from '../message';
import { dayLabel, receiptState } from '../wording';
import { Attachment } from './Attachments';
import type { Placed } from './layout';

interface Props extends Placed {
  user: SessionUser;
  /**
   * Goes to the risk notice together with the body; the item itself does not show it.
   */
  subject: string;
  inGroup: boolean;
  /**
   * Warsaw's day, passed in so that all items of the thread compare with the same one.
   */
  today: string;
  onDownload: (attachment: MessageAttachment) => void;
  onBlocked: () => void;
}

/**
 * The memo helps only while the props compare equal, so the callbacks must keep their identity
 * between renders; ThreadView wraps them in useStableCall for this.
 */
export const MessageItem = memo((props: Props) => {
  const { message, user } = props;
  const { own, body, sender_id } = message;
  // A new day and the first unread message open a run too, so the sender is named again below each
  // separator.
  const showsSender = !own && props.opensRun;
  return (
    <li>
      {props.opensDay && <p class="msg-separator">{dayLabel(message.created_at, props.today)}</p>}
      {props.opensUnread && <p class="msg-separator is-new">{translate('Nowe wiadomości')}</p>}
      <div class={classNames('msg', own && 'is-own')}>
        {showsSender && <Avatar name={message.sender || '?'} id={sender_id} size={32} />}
        <div class="msg-content">
          {own && <span class="sr-only">{translate('Ty')}: </span>}
          {showsSender && (
            <p class="msg-sender">
              <b translate={false}>{message.sender}</b>
              {message.sender_role && ` · ${translate(roleLabel(message.sender_role))}`}
            </p>
          )}
          {message.attachments?.map((attachment) => (
            <Attachment key={attachment.id} attachment={attachment} onDownload={props.onDownload} />
          ))}
          {body && (
            <p class="msg-bubble" translate={false}>
              {body}
            </p>
          )}
          {body && !own && (
            <MessageRiskNotice body={body} subject={props.subject} canViewPayments={user.role === 'parent'} />
          )}
          <div class="msg-meta">
            <time dateTime={message.created_at}>{formatTime(message.created_at)}</time>
            {props.inGroup && <Scope message={message} />}
            {own && message.receipt && <ReadReceipt receipt={message.receipt} inFull={props.isNewestOwn} />}
            {!own && <ReportContentButton kind="message" reference={message.id} />}
            {!own && sender_id && message.recipient_id === user.id && (
              <BlockContactButton target={sender_id} refresh={props.onBlocked} />
            )}
          </div>
        </div>
      </div>
    </li>
  );
});

/**
 * The group id decides both the icon and the text. A private message names its recipient just when
 * it is the user's own.
 */
function Scope({ message: { group_id, own, recipient } }: { message: Message }) {
  const privately = own && recipient ? translate('Prywatnie do: {0}', recipient) : translate('Prywatnie');
  return (
    <span>
      <Icon name={group_id ? 'Users' : 'Lock'} size={13} />
      {group_id ? translate('Do grupy') : privately}
    </span>
  );
}

/**
 * Written out for the newest own message; for older ones the text moves to the tooltip and to
 * screen readers. The double tick means that somebody has read it: 3 of 5 in a group gives isRead
 * without isComplete.
 */
function ReadReceipt({ receipt, inFull }: { receipt: Receipt; inFull: boolean }) {
  const { text, isRead, isComplete } = receiptState(receipt);
  return (
    <span
      class={classNames('msg-receipt', isRead && 'is-read', isComplete && 'is-complete')}
      title={inFull ? undefined : text}
    >
      <Icon name={isRead ? 'CheckCheck' : 'Check'} size={15} />
      <span class={inFull ? undefined : 'sr-only'}>{text}</span>
    </span>
  );
}
