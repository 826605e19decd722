import { joinFacts } from '../../../core/facts';
import { type AppointmentSlot, type BootstrapData, dataIndex, leaveCheck } from '../../../core/records';
import { warsawDayKey, warsawToday } from '../../../core/time';
import { translate } from '../../../ui/translation';
import { closuresOnDay, useClosures } from '../closures';

export type TroubleOf = (slot: AppointmentSlot) => string;

/**
 * Why a published appointment may not take place: its day is off, or its instructor is on leave or has left. None of it
 * withdraws the appointment, and families are not told: the staff has to.
 */
export function useSlotTrouble(
  slots: readonly AppointmentSlot[],
  data: BootstrapData,
  admin: boolean,
  trainer: boolean,
): TroubleOf {
  const isStaff = admin || trainer;
  const last =
    slots
      .map(({ start }) => warsawDayKey(start))
      .sort()
      .at(-1) ?? '';
  const closures = useClosures(warsawToday(), last, isStaff);
  const isLeaderAway = leaveCheck(data);
  return (slot) => {
    if (!isStaff) return '';
    const { rooms, staffByUser } = dataIndex(data);
    const branch = rooms.get(slot.room_id)?.branch_id;
    const daysOff = closuresOnDay(closures, warsawDayKey(slot.start)).filter(
      ({ branch_id }) => !branch_id || branch_id === branch,
    );
    // Who may not see the staff has no cards at all.
    const isLed = !admin || staffByUser.size === 0 || staffByUser.has(slot.instructor_id);
    return joinFacts(
      ...daysOff.map(({ name }) => name),
      !isLed ? translate('Brak prowadzącego') : isLeaderAway(slot) && translate('Nieobecność prowadzącego'),
    );
  };
}
