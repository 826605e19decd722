/*
 * Works out which actions the viewer is offered on a registration, a match slot and a logistics
 * seat, and turns stored slots and plans into the values their forms start from. The rules read
 * only the records handed to them; those about seats also take `now`, since a plan's start cuts
 * off withdrawals and decisions. Forms are filled on Warsaw's clock, whatever the device's zone.
 */
import { formatTime, warsawDayKey } from '../../../core/time';
import type { PlanTerms, RegistrationDecision, SeatDecision, SeatWish, SlotTerms } from './api';
import type { LogisticsPlan, RegistrationEntry, SeatRequest, Tournament, TournamentMatch } from './records';
import { toWarsawInputValue } from './times';
import { isFamilyView } from './tournament';

/** What the viewer may do with a family's entry. */
export function registrationDecisions(tournament: Tournament, { status }: RegistrationEntry): RegistrationDecision[] {
  if (tournament.status !== 'draft' || (status !== 'pending' && status !== 'waitlisted')) return [];
  // Asked before `can_manage`, because a family without that right would otherwise get an empty
  // list instead of `withdraw`.
  if (isFamilyView(tournament)) return ['withdraw'];
  if (!tournament.can_manage) return [];
  return status === 'pending' ? ['accept', 'waitlist', 'decline'] : ['accept', 'decline'];
}

/** In a cancelled tournament a slot can only be given back. */
export function mayOpenSlot({ can_manage, status }: Tournament, match: TournamentMatch): boolean {
  return can_manage && match.status !== 'completed' && (status !== 'cancelled' || !!match.schedule);
}

export function slotTerms({ schedule }: TournamentMatch, day: string): SlotTerms {
  if (!schedule) return { day, time: '09:00', duration: 30, room_id: '', referee_id: '' };
  // `day` serves only a match without a slot. A slot from 21:30Z to 22:15Z in July gives 23:30 and
  // 45 minutes.
  return {
    day: warsawDayKey(schedule.starts),
    time: formatTime(schedule.starts),
    duration: Math.round((Date.parse(schedule.ends) - Date.parse(schedule.starts)) / 60_000),
    room_id: schedule.room_id,
    referee_id: schedule.referee_id ?? '',
  };
}

export function newLogisticsPlan(day: string): PlanTerms {
  return {
    kind: 'transport',
    title: '',
    place: '',
    destination: '',
    start: `${day}T08:00`,
    end: `${day}T10:00`,
    capacity: 20,
    instructions: '',
    state: 'draft',
  };
}

export function planTerms(plan: LogisticsPlan): PlanTerms {
  const { kind, title, place, capacity, state } = plan;
  return {
    kind,
    title,
    place,
    destination: plan.destination ?? '',
    start: toWarsawInputValue(plan.starts),
    end: toWarsawInputValue(plan.ends),
    capacity,
    instructions: plan.instructions ?? '',
    state,
  };
}

/**
 * Strictly later: at the very moment of its start a plan is no longer ahead.
 */
const isAhead = ({ starts }: LogisticsPlan, now: number) => Date.parse(starts) > now;

/** What a family may do about one child's seat. */
export function seatWish(
  plan: LogisticsPlan,
  request: SeatRequest | undefined,
  now: number,
): SeatWish['action'] | undefined {
  const stands = request && ['pending', 'confirmed', 'waitlisted'].includes(request.state);
  // The plan's state is not asked, so a pending seat in a cancelled plan can still be withdrawn
  // before the start.
  if (stands && isAhead(plan, now)) return 'withdraw';
  return plan.can_request ? 'request' : undefined;
}

/** What a manager may make of a request. */
export function seatDecisions(plan: LogisticsPlan, request: SeatRequest, now: number): SeatDecision[] {
  const isRunning = plan.state === 'open' || plan.state === 'closed';
  if (!isRunning || request.state === 'withdrawn' || !isAhead(plan, now)) return [];
  // The state that already stands is left out: a confirmed seat offers `waitlisted` and
  // `declined`.
  return (['confirmed', 'waitlisted', 'declined'] as const).filter((state) => state !== request.state);
}
