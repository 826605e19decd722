/*
 * Lays out one class as a row of the agenda, with the icon and tone of classLook, its place, its
 * children and its status.
 */
import type { FamilyClass } from '../../../core/records';
import { Icon } from '../../../ui';
import { ChildChips, ClassRow, classStatusChips, StatusChipRow } from '../../families';
import { type Child, classLook } from './family-classes';

interface Props {
  item: FamilyClass;
  family: readonly Child[];
  /**
   * When false, the fact for the organizer gets an empty text, as it would be the same in each
   * row.
   */
  severalOrganizations: boolean;
  /**
   * Handed on to the status chips, so that they go by the same moment as the line for the current
   * time.
   */
  now: number;
  onOpen: (item: FamilyClass) => void;
}

export function FamilyAgendaSlot({ item, family, severalOrganizations, now, onOpen }: Props) {
  const { icon, tone } = classLook(item);
  return (
    <ClassRow
      occurrence={item}
      tone={tone}
      picture={
        <span class="ov-tile">
          <Icon name={icon} size={20} />
        </span>
      }
      facts={[
        { icon: 'MapPin', text: item.room_name },
        { icon: 'Building2', text: severalOrganizations ? item.organization : '' },
      ]}
      onOpen={() => onOpen(item)}
    >
      <ChildChips kids={item.participants ?? []} family={family} />
      <StatusChipRow items={classStatusChips(item, now)} />
    </ClassRow>
  );
}
