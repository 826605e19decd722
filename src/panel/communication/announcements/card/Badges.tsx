/*
 * Draws the pills above a card's title, always in the same order and independently of one another,
 * so an urgent, pinned change has three. An item without `read`, such as a preview, gets no pill
 * for new, since only false counts as unread.
 */
import { Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type AnnouncementContent, isUnread } from '../announcement';
import { changeLook } from '../change';

export function Badges({ item }: { item: AnnouncementContent }) {
  const { urgent, pinned, change } = item;
  return (
    <>
      {isUnread(item) && <span class="pill purple an-badge is-new">{translate('Nowe')}</span>}
      {urgent && (
        <span class="pill red an-badge is-urgent">
          <Icon name="AlertTriangle" size={13} />
          {translate('Pilne')}
        </span>
      )}
      {pinned && (
        <span class="pill muted an-badge is-pin">
          <Icon name="Pin" size={13} />
          {translate('Przypięte')}
        </span>
      )}
      {change && <span class="pill amber an-badge is-change">{translate(changeLook(change.kind).label)}</span>}
    </>
  );
}
