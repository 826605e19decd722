/*
 * Turns one class slot into a row of a class list, with photograph, place, instructor, children
 * and status chips. The facts are worked out here from the slot, and `ClassRow` receives them
 * ready to draw.
 */
import { classPlaceText } from '../../../core/class-place';
import { offersOnline, type Participant, type StaffProfile } from '../../../core/records';
import { OnlineJoinButton } from '../../schedule';
import { ChildChips, ClassPhoto, ClassRow, categoryTone, classStatusChips, StatusChipRow } from '../classes';
import { classPhotoKey, instructorName, isRoomChanged } from './class-facts';
import type { ClassSlot } from './class-slots';

interface Props {
  slot: ClassSlot;
  now: number;
  /** In a list of several days. */
  showDate: boolean;
  staff: readonly StaffProfile[];
  family: readonly Participant[];
  /**
   * Gets the id and not the slot, so the caller can look the class up in its current list each
   * time it renders.
   */
  onOpen: (occurrenceId: string) => void;
}

export function FamilyClassItem({ slot, now, showDate, staff, family, onOpen }: Props) {
  const { occurrence, group, room, kids } = slot;
  // Goes both to the row and to the status chips, so one answer serves the two. The button for
  // joining online is left out for a cancelled class, whatever the group offers.
  const changed = isRoomChanged(slot);
  return (
    <ClassRow
      occurrence={occurrence}
      tone={categoryTone(group?.category)}
      picture={<ClassPhoto photo={classPhotoKey(group)} size="80px" />}
      dated={showDate}
      facts={[
        { icon: 'MapPin', text: classPlaceText(group, room) },
        { icon: 'UserRound', text: instructorName(slot, staff) },
      ]}
      changed={changed}
      below={offersOnline(group) && occurrence.status !== 'cancelled' && <OnlineJoinButton occurrence={occurrence} />}
      onOpen={() => onOpen(occurrence.id)}
    >
      <ChildChips kids={kids} family={family} />
      <StatusChipRow items={classStatusChips(occurrence, now, changed)} />
    </ClassRow>
  );
}
