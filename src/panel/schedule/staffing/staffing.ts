/*
 * Decides from a request's status and a person's id and role what is listed and what may be done.
 * The 'active' view and the right to cancel share one test, and so do the 'mine' view and the
 * right to answer, so a change to either test moves both. The functions keep no state and work on
 * the records passed in.
 */
import type { BootstrapData, ClassOccurrence, StaffingRequest, StaffingStatus } from '../../../core/records';
import { compareByStart } from '../../../core/records';
import { isStaff, type SessionUser } from '../../../core/session';
import type { StatusLook } from '../../../ui';
import { text } from '../../../ui/translation';

export const staffingStatuses = {
  open: { label: text('Szukamy zastępstwa'), tone: 'gold' },
  offered: { label: text('Czeka na odpowiedź'), tone: 'gold' },
  accepted: { label: text('Przyjęte · do zatwierdzenia'), tone: 'gold' },
  applied: { label: text('Zmiana zatwierdzona'), tone: 'green' },
  cancelled: { label: text('Anulowano'), tone: 'gold' },
} satisfies Record<StaffingStatus, StatusLook>;

/** Somebody still has to act. */
export function isActive({ status }: StaffingRequest): boolean {
  // The other two states are final: requestSteps offers nothing for 'applied' or 'cancelled'.
  return status === 'open' || status === 'offered' || status === 'accepted';
}

export type RequestView = 'active' | 'all' | 'mine';

export const requestViews = {
  active: text('Aktywne'),
  all: text('Cała historia'),
  mine: text('Wymagają mojej odpowiedzi'),
} satisfies Record<RequestView, string>;

type Person = Pick<SessionUser, 'id' | 'role'>;

/**
 * The role plays no part: even staff cannot answer for the person who was asked.
 */
const waitsFor = ({ status, target_id }: StaffingRequest, { id }: Person) => status === 'offered' && target_id === id;

export function requestsIn(view: RequestView, requests: readonly StaffingRequest[], user: Person): StaffingRequest[] {
  return requests.filter((request) => {
    if (view === 'mine') return waitsFor(request, user);
    return view === 'all' || isActive(request);
  });
}

/** What the person may do with a request as it stands. */
export function requestSteps(request: StaffingRequest, user: Person) {
  const staff = isStaff(user.role);
  const { status, requester_id, original_id } = request;
  // The requester and the original instructor may cancel without being staff, but proposing and
  // approving stay with staff.
  return {
    propose: staff && status === 'open',
    answer: waitsFor(request, user),
    approve: staff && status === 'accepted',
    cancel: isActive(request) && (staff || requester_id === user.id || original_id === user.id),
  };
}

/** The coming classes for which the person can ask for a substitute, the soonest first. */
export function classesToCover(data: BootstrapData, user: Person, now: number): ClassOccurrence[] {
  // Missing occurrences give an empty list. `filter` makes a new array, so the sort leaves the
  // loaded data in their order. An unreadable start parses to NaN, which is not after `now`, and
  // the class drops out.
  return (data.occurrences ?? [])
    .filter(
      ({ status, start, instructor_id }) =>
        status === 'scheduled' && Date.parse(start) > now && (isStaff(user.role) || instructor_id === user.id),
    )
    .sort(compareByStart);
}
