/*
 * Computes the panel's figures and suggestions from the records at the moment of the call, without
 * a provider or a booking. Classes are narrowed to the caller's reach first, and the marks follow
 * from those classes. Staff get staffing and overdue work on top, owners and admins the gaps in
 * the company's data.
 */
import { isOwnerOrAdmin } from '../../../src/core/session/roles';
import type { AiInsights } from '../../../src/panel/insight/ai/api';
import { days, iso } from '../../clock';
import type { Call } from '../../http';
import { isStaff } from '../../people';
import { allClasses, allMarks } from '../archive/state';
import { payeeOf } from '../invoices/state';
import { staffingRequestsOf } from '../staffing/state';
import { operationsOf } from '../work/overview';

export function insightsFor(call: Call): AiInsights {
  const { world, reach } = call.var;
  const now = Date.now();
  const classes = allClasses(world).filter(({ group_id, status }) => status !== 'cancelled' && reach.has({ group_id }));
  // The start is included and the end is not, so a class that begins right now is upcoming and not
  // recent.
  const between = (from: number, to: number) => {
    const [first, last] = [iso(from), iso(to)];
    return classes.filter(({ start }) => start >= first && start < last);
  };
  const recent = new Set(between(now - days(30), now).map(({ id }) => id));
  // Marks are not checked against the reach here; the set of recent classes already limits them.
  const marks = allMarks(world).filter(({ occurrence_id }) => recent.has(occurrence_id));
  const missed = marks.filter(({ status }) => status === 'absent' || status === 'excused');
  // An excused absence lowers the rate as well. 4 missed of 30 marks give 86.7, and no marks give
  // null instead of a division by zero.
  const attendance = marks.length ? Math.round((1 - missed.length / marks.length) * 1000) / 10 : null;
  const places = reach.data.enrollments;
  const active = places.filter(({ status }) => status === 'active');
  const upcoming = between(now, now + days(14)).length;
  // Counted for the whole organization, which is why the figure is 0 for anybody outside the
  // staff.
  const asked = staffingRequestsOf(world).filter(({ status }) => status !== 'applied' && status !== 'cancelled');

  return {
    metrics: {
      participants: new Set(active.map(({ participant_id }) => participant_id)).size,
      upcoming,
      attendance,
      staffing_pending: isStaff(call) ? asked.length : 0,
    },
    method: 'Aktywne zapisy, zajęcia z najbliższych 14 dni i obecności z ostatnich 30 dni w grupach, które widzisz.',
    suggestions: [
      isStaff(call) &&
        places.some(({ status }) => status === 'waitlist') &&
        'Są osoby na listach oczekujących. Sprawdź, czy można otworzyć kolejną grupę.',
      attendance !== null &&
        attendance < 95 &&
        'Porozmawiaj z rodzinami uczestników, którzy ostatnio opuszczali zajęcia.',
      upcoming === 0 && 'W najbliższych dwóch tygodniach nie ma zajęć. Uzupełnij kalendarz.',
    ].filter((suggestion) => suggestion !== false),
    operations: isStaff(call) ? { overdue: operationsOf(world).alerts.length } : undefined,
    readiness: isOwnerOrAdmin(call.get('user').role)
      ? { missing_company_fields: Object.values(payeeOf(world)).filter((value) => !value).length }
      : undefined,
  };
}
