/*
 * Shows one class in a dialog and leads on to where an absence or a cancellation is handled. Two
 * flags steer the notices and buttons: isAhead for a scheduled class that has not begun, and
 * atStart for one where somebody can be reported absent on the start page. Individual classes
 * point to the bookings instead. Nothing is changed here: the buttons close the dialog or are
 * links.
 */
import type { FamilyClass } from '../../../core/records';
import { formatDate, formatHours, longDay } from '../../../core/time';
import { Button, DialogFoot, Fact, Facts, Modal, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ChildChips, classStatusChips, GuestNotice, StatusChipRow } from '../../families';
import { type Child, classLook } from './family-classes';

interface Props {
  item: FamilyClass;
  /**
   * Those who only make up for a missed class here; also empty when the shared data do not have
   * this class.
   */
  guests: readonly Child[];
  family: readonly Child[];
  /** Messages are open to the person. */
  canWrite: boolean;
  now: number;
  onClose: () => void;
}

export function FamilyClassDetails({ item, guests, family, canWrite, now, onClose }: Props) {
  const { name, start, end, status, cancel_reason, individual, group_name, category, topic } = item;
  // A class that starts exactly now is no longer ahead, and a cancelled one is not, whatever its
  // time.
  const isAhead = status === 'scheduled' && Date.parse(start) > now;
  // Guests are among the participants, so fewer guests than participants means that somebody can
  // be reported: 1 of 2 passes, 1 of 1 does not. It needs participants to be a list, which
  // familyClasses provides.
  const atStart = isAhead && !individual && guests.length < item.participants.length;
  // A class with guests and regular participants gets both links; the message then becomes the
  // secondary button, and the start page stays the main one.
  return (
    <Modal title={name} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <StatusChipRow items={classStatusChips(item, now)} />
        {status === 'cancelled' && cancel_reason && <p>{cancel_reason}</p>}
        <Facts>
          <Fact icon="Clock3" label={translate('Termin ')} note={formatHours(start, end)}>
            {formatDate(start, longDay)}
          </Fact>
          <Fact icon="MapPin" label={translate('Miejsce')}>
            {item.room_name}
          </Fact>
          <Fact icon="Building2" label={translate('Organizator')}>
            {item.organization}
          </Fact>
          <Fact icon={classLook(item).icon} label={translate('Zajęcia')} note={!individual && group_name && category}>
            {individual ? translate('Zajęcia indywidualne') : group_name || category}
          </Fact>
          <Fact icon="Users" label={translate('Uczestnicy')}>
            {!!item.participants?.length && <ChildChips kids={item.participants} family={family} />}
          </Fact>
          <Fact icon="Info" label={translate('Temat / informacje')}>
            {topic && <span class="typed">{topic}</span>}
          </Fact>
        </Facts>
        {individual && <Notice>{translate('Szczegóły i anulowanie dostępne w module Rezerwacje.')}</Notice>}
        {isAhead && <GuestNotice guests={guests} family={family} />}
        {atStart && (
          <Notice>
            {translate('Nieobecność zgłosisz na ekranie Start w kontekście organizacji, która prowadzi te zajęcia.')}
          </Notice>
        )}
      </div>
      <DialogFoot>
        <Button type="button" secondary onClick={onClose}>
          {translate('Zamknij')}
        </Button>
        {individual && <Button href="/panel/rezerwacje">{translate('Otwórz rezerwacje')}</Button>}
        {isAhead && guests.length > 0 && canWrite && (
          <Button secondary={atStart} href="/panel/wiadomosci">
            {translate('Napisz wiadomość')}
          </Button>
        )}
        {atStart && <Button href="/panel">{translate('Przejdź do ekranu Start')}</Button>}
      </DialogFoot>
    </Modal>
  );
}
