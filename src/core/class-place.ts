import { translate } from '../ui/translation';
import { distinctName } from './namesakes';
import type { Group, Room } from './records';

type Delivery = Pick<Group, 'delivery'> | undefined;
type Place = Pick<Room, 'id' | 'name'> | undefined;

/** Where a class takes place, as a family reads it. */
export const classPlaceText = (group: Delivery, room: Place) =>
  knownPlaceText(group, room) || translate('Szczegóły u organizatora');

/** The same; "" while no room is known. */
export function knownPlaceText(group: Delivery, room: Place): string {
  if (group?.delivery === 'online') return translate('Online');
  const name = distinctName(room);
  return name && group?.delivery === 'hybrid' ? translate('{0} · także online', name) : name;
}
