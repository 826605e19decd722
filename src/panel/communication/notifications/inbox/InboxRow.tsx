/*
 * Draws one inbox entry as a list item with two controls, one that opens it and one that switches
 * it between read and unread. It keeps no state: both presses go to the parent through callbacks,
 * and the new look arrives with a changed entry.
 */
import { useId } from 'preact/hooks';
import { dayAndTime, formatDate } from '../../../../core/time';
import { classNames, Icon, LinkButton, Pill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { categoryIcon, notificationCategoryLabel } from '../categories';
import type { InboxNotification } from './api';

interface Props {
  entry: InboxNotification;
  disabled: boolean;
  onOpen: () => void;
  /**
   * Receives the state wanted, not the present one: an unread entry calls it with true.
   */
  onMark: (read: boolean) => void;
}

export function InboxRow({ entry, disabled, onOpen, onMark }: Props) {
  // The mark button's label is the same in many rows; describing it by the entry's text tells a
  // screen reader's user which entry is meant.
  const textId = useId();
  const unread = !entry.read_at;
  const markLabel = translate(unread ? 'Oznacz jako przeczytane' : 'Oznacz jako nieprzeczytane');
  // Only an explicit false marks the target as gone; an entry without that field looks normal. The
  // two controls are siblings because a button must not contain another one.
  return (
    <li class={classNames('nc-entry', unread && 'is-unread', entry.target_available === false && 'is-gone')}>
      <button type="button" class="nc-open" disabled={disabled} onClick={onOpen}>
        <Icon name={categoryIcon(entry.category)} />
        <span id={textId} class="grow">
          <small>
            {notificationCategoryLabel(entry.category)} ·{' '}
            <time dateTime={entry.created_at}>{formatDate(entry.created_at, dayAndTime)}</time>
            {unread && <span class="sr-only">{translate(' · nieprzeczytane')}</span>}{' '}
            {entry.urgent && <Pill tone="red">{translate('Pilne')}</Pill>}
          </small>
          <b>{entry.title}</b>
          <span class="nc-text">{entry.body}</span>
        </span>
        {unread && <i class="ov-dot purple" />}
        <Icon name="ChevronRight" size={18} />
      </button>
      <LinkButton
        quiet
        className="nc-mark"
        icon={unread ? 'CheckCheck' : 'Mail'}
        title={markLabel}
        aria-label={markLabel}
        aria-describedby={textId}
        disabled={disabled}
        onClick={() => onMark(unread)}
      >
        <span>{markLabel}</span>
      </LinkButton>
    </li>
  );
}
