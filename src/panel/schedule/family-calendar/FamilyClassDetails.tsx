import type { FamilyClass } from '../../../core/records';
import { formatDate, formatTime, longDay } from '../../../core/time';
import { Button, DialogFoot, Fact, Facts, Modal, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ChildChips, classStatusChips, StatusChipRow } from '../../families';
import { type Child, classLook } from './family-classes';

interface Props {
  item: FamilyClass;
  family: readonly Child[];
  now: number;
  onClose: () => void;
}

export function FamilyClassDetails({ item, family, now, onClose }: Props) {
  const { name, start, end, status, cancel_reason, individual, group_name, category } = item;
  return (
    <Modal title={name} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <StatusChipRow items={classStatusChips(item, now)} />
        {status === 'cancelled' && cancel_reason && <p>{cancel_reason}</p>}
        <Facts>
          <Fact icon="Clock3" label={translate('Termin ')} note={`${formatTime(start)}–${formatTime(end)}`}>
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
        </Facts>
        <Notice>
          {individual
            ? translate('Szczegóły i anulowanie dostępne w module Rezerwacje.')
            : translate('Nieobecność zgłosisz na ekranie Start w kontekście organizacji, która prowadzi te zajęcia.')}
        </Notice>
      </div>
      <DialogFoot>
        <Button type="button" secondary onClick={onClose}>
          {translate('Zamknij')}
        </Button>
        <Button href={individual ? '/panel/rezerwacje' : '/panel'}>
          {individual ? translate('Otwórz rezerwacje') : translate('Przejdź do ekranu Start')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}
