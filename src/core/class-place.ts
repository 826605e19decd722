import { translate } from '../ui/translation';
import { distinctName } from './namesakes';
import type { Group, Room } from './records';

/** Where a class takes place, as a family reads it. */
export function classPlaceText(
  group: Pick<Group, 'delivery'> | undefined,
  room: Pick<Room, 'id' | 'name'> | undefined,
) {
  if (group?.delivery === 'online') return translate('Online');
  if (!room) return translate('Szczegóły u organizatora');
  return group?.delivery === 'hybrid' ? translate('{0} · także online', distinctName(room)) : distinctName(room);
}
