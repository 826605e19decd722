import { joinFacts } from '../../../core/facts';
import { type AppointmentSlot, type BootstrapData, dataIndex } from '../../../core/records';
import { addDays, warsawDayKey, warsawToday } from '../../../core/time';
import { translate } from '../../../ui/translation';
import { closuresOnDay, useClosures } from '../closures';

export type TroubleOf = (slot: AppointmentSlot) => string;

/**
 * Why a published appointment may not take place: its day is off, or its instructor is on leave. Neither withdraws it, and
 * families are told of neither: the staff has to.
 */
export function useSlotTrouble(data: BootstrapData, isStaff: boolean): TroubleOf {
  const today = warsawToday();
  const closures = useClosures(today, addDays(today, 430), isStaff);
  return ({ instructor_id, room_id, start, end }) => {
    if (!isStaff) return '';
    const branch = dataIndex(data).rooms.get(room_id)?.branch_id;
    const daysOff = closuresOnDay(closures, warsawDayKey(start)).filter(
      ({ branch_id }) => !branch_id || branch_id === branch,
    );
    const isLeaderAway = data.availability?.some(
      (range) =>
        range.status === 'leave' &&
        range.staff_id === instructor_id &&
        Date.parse(range.start) < Date.parse(end) &&
        Date.parse(start) < Date.parse(range.end),
    );
    return joinFacts(...daysOff.map(({ name }) => name), isLeaderAway && translate('Nieobecność prowadzącego'));
  };
}
