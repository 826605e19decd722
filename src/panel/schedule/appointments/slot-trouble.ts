import { joinFacts } from '../../../core/facts';
import { type AppointmentSlot, type BootstrapData, dataIndex, leaveCheck } from '../../../core/records';
import { warsawDayKey, warsawToday } from '../../../core/time';
import { translate } from '../../../ui/translation';
import { closuresOnDay, useClosures } from '../closures';

export type TroubleOf = (slot: AppointmentSlot) => string;

/**
 * Why a published appointment may not take place: its day is off, or its instructor is on leave. Neither withdraws it, and
 * families are told of neither: the staff has to.
 */
export function useSlotTrouble(slots: readonly AppointmentSlot[], data: BootstrapData, isStaff: boolean): TroubleOf {
  const last =
    slots
      .map(({ start }) => warsawDayKey(start))
      .sort()
      .at(-1) ?? '';
  const closures = useClosures(warsawToday(), last, isStaff);
  const isLeaderAway = leaveCheck(data);
  return (slot) => {
    if (!isStaff) return '';
    const branch = dataIndex(data).rooms.get(slot.room_id)?.branch_id;
    const daysOff = closuresOnDay(closures, warsawDayKey(slot.start)).filter(
      ({ branch_id }) => !branch_id || branch_id === branch,
    );
    return joinFacts(...daysOff.map(({ name }) => name), isLeaderAway(slot) && translate('Nieobecność prowadzącego'));
  };
}
