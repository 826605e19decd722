/*
 * Makes up a child's swimming classes around today instead of storing them.
 */
import type { FamilyClass } from '../../../src/core/records';
import { addDays, warsawDay, warsawInstant, weekday } from '../../clock';
import { seedId } from '../../seed/random';
import { isPublicHoliday } from '../closures/holidays';

const pool = { id: seedId('organization', 'pool'), name: 'Pływalnia Morświn' };

/** Saturday swimming in another club, so that a family's calendar joins two organizations. */
export function poolClasses(child: { id: string; name: string }): FamilyClass[] {
  const today = warsawDay();
  // Needs weekday to count Monday as 0: a Wednesday (2) goes three days ahead, a Sunday (6) one
  // day back.
  const saturday = addDays(today, 5 - weekday(today));
  // From two weeks back to five ahead. Public holidays are skipped, so there can be fewer than
  // eight classes, and the one three weeks ahead is cancelled.
  return [-2, -1, 0, 1, 2, 3, 4, 5].flatMap((week) => {
    const day = addDays(saturday, 7 * week);
    if (isPublicHoliday(day)) return [];
    return {
      id: seedId('pool class', day),
      version: 1,
      tenant_id: pool.id,
      organization: pool.name,
      group_id: seedId('group', 'pool'),
      group_name: 'Delfinki, grupa sobotnia',
      name: 'Nauka pływania',
      category: 'Pływanie',
      room_name: 'Basen rekreacyjny',
      start: warsawInstant(day, '09:15'),
      end: warsawInstant(day, '10:00'),
      status: week === 3 ? 'cancelled' : 'scheduled',
      cancel_reason: week === 3 ? 'Zawody na pływalni' : null,
      participants: [child],
    };
  });
}
