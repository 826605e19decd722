/*
 * Shows one class in a dialog: photograph, status, time, place, instructor, group and the children
 * who come. What it shows is derived on each render from the slot, the clock and the loaded data;
 * it keeps no state of its own. Reporting an absence and closing are handed back to the caller
 * through callbacks. The button for joining online depends on the group and the status, while the
 * guest notice and the absence button also need the class to be still ahead.
 */
import { classPlaceText } from '../../../core/class-place';
import { joinFacts } from '../../../core/facts';
import { distinctName } from '../../../core/namesakes';
import { type BootstrapData, dataIndex, offersOnline } from '../../../core/records';
import { formatDate, formatHours, longDay } from '../../../core/time';
import { Button, DialogFoot, Fact, Facts, Modal, photoSources } from '../../../ui';
import { translate } from '../../../ui/translation';
import { OnlineJoinButton } from '../../schedule';
import { ChildChips, classStatusChips, GuestNotice, StatusChipRow } from '../classes';
import { classPhotoKey, instructorName, isRoomChanged } from './class-facts';
import type { ClassSlot } from './class-slots';

interface Props {
  slot: ClassSlot;
  now: number;
  data: BootstrapData;
  /** Undefined where no absence can be reported. */
  onReportAbsence: (() => void) | undefined;
  onClose: () => void;
}

/** Everything that the family knows about one class. */
export function ClassSheet({ slot, now, data, onReportAbsence, onClose }: Props) {
  // `kids` are all who come to this class, `members` only those with a place in the group. The
  // difference between the two lists is the guests, whom the notice further down is about.
  const { occurrence, group, room, kids, members } = slot;
  const { name, start, end, status, topic, cancel_reason } = occurrence;
  // Used twice: for the status chips and for the note on the usual room, so the two agree.
  const changed = isRoomChanged(slot);
  const { rooms, branches } = dataIndex(data);
  // False when the room is the usual one, and undefined when the group's room is not in the index;
  // either way the place gets no note.
  const usualRoom = changed && rooms.get(group?.room_id ?? '');
  // The branch follows the room of this class, not the group's usual one, so a class moved to
  // another branch shows that address. A group that meets online gets no address, even if a room
  // is set.
  const branch = group?.delivery === 'online' ? undefined : branches.get(room?.branch_id ?? '');
  // Strictly later than now: a class that starts at this very moment no longer counts as ahead. A
  // start that cannot be parsed gives NaN, and the comparison is then false as well.
  const isAhead = status === 'scheduled' && Date.parse(start) > now;
  return (
    <Modal title={name} subject={kids.map((kid) => kid.name).join(', ')} focusForm={false} onClose={onClose}>
      <div class="modal-body">
        <img
          class="fh-photo"
          {...photoSources(classPhotoKey(group), '(max-width: 760px) 100vw, 720px')}
          alt=""
          decoding="async"
        />
        <StatusChipRow items={classStatusChips(occurrence, now, changed)} />
        {status === 'cancelled' && cancel_reason && <p>{cancel_reason}</p>}
        <Facts>
          <Fact icon="Clock3" label={translate('Termin ')} note={formatHours(start, end)}>
            {formatDate(start, longDay)}
          </Fact>
          <Fact
            icon="MapPin"
            label={translate('Miejsce')}
            note={usualRoom && translate('Zwykle: {0}', distinctName(usualRoom))}
          >
            {classPlaceText(group, room)}
            {branch && <small>{joinFacts(branch.name, branch.address)}</small>}
          </Fact>
          <Fact icon="UserRound" label={translate('Prowadzący')}>
            {instructorName(slot, data.staff ?? [])}
          </Fact>
          <Fact icon="Layers3" label={translate('Grupa')} note={group?.category}>
            {group?.name}
          </Fact>
          <Fact icon="Users" label={translate('Uczestnicy')}>
            <ChildChips kids={kids} family={data.participants ?? []} />
          </Fact>
          <Fact icon="Info" label={translate('Temat / informacje')}>
            {topic && <span class="typed">{topic}</span>}
          </Fact>
        </Facts>
        {isAhead && (
          <GuestNotice guests={kids.filter((kid) => !members.includes(kid))} family={data.participants ?? []} />
        )}
        {offersOnline(group) && status !== 'cancelled' && <OnlineJoinButton occurrence={occurrence} />}
      </div>
      <DialogFoot>
        <Button secondary href="/panel/kalendarz">
          {translate('Zobacz w kalendarzu')}
        </Button>
        {isAhead && onReportAbsence && (
          <Button type="button" icon="CalendarX2" onClick={onReportAbsence}>
            {translate('Zgłoś nieobecność')}
          </Button>
        )}
      </DialogFoot>
    </Modal>
  );
}
