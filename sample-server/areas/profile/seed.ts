/*
 * Gives a freshly seeded world its past: reasons and one open charge for ended enrollments, an
 * earlier group for the first enrollment, and reports for excused classes. Groups, enrollments,
 * occurrences and attendance must already be there, with at least one enrollment. Both steps add
 * to the lists in `world.data` and draw from the same `chance`.
 */
import type { Seeding } from '../../area';
import { days, iso } from '../../clock';
import { find } from '../../records';
import { groupNamed } from '../../seed/club';
import { monthlyPrices } from '../../seed/families';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { charge } from '../invoices/charges';

const reasons = ['Przeprowadzka', 'Zmiana planu lekcji w szkole', 'Przerwa po kontuzji', ''];

/** Most of the classes excused in the past weeks were reported the day before. */
function addPastAbsences({ data }: World, { now, chance }: Seeding): void {
  const starts = new Map(data.occurrences.map(({ id, start }) => [id, Date.parse(start)]));
  for (const { occurrence_id, participant_id, status } of data.attendance) {
    // An unknown occurrence counts as starting now, which is later than a week ago, so the next
    // line skips it.
    const start = starts.get(occurrence_id) ?? now;
    // The draw comes last, so rows that are not excused or are too recent use none. A hit leaves
    // the class without a report.
    if (status !== 'excused' || start > now - days(7) || chance.hits(0.2)) continue;
    data.absences.push({
      id: seedId('past absence', `${occurrence_id} ${participant_id}`),
      participant_id,
      occurrence_id,
      reason: chance.of(['Przeziębienie', 'Wycieczka szkolna', 'Wizyta u lekarza', '']),
      status: 'reported',
      created_at: iso(start - days(1)),
    });
  }
}

/** The sample parent's eldest began in another group; whoever left last has left a charge open. */
function addEndings(world: World, { chance }: Seeding): void {
  const { enrollments, groups } = world.data;
  // `filter` makes a new list, so the sort below does not reorder the world's enrollments, whose
  // first row is needed later. The rows themselves are shared, so the reasons reach the world.
  const left = enrollments.filter(({ cancelled_at }) => cancelled_at);
  for (const place of left) place.cancel_reason = chance.of(reasons);

  const [last] = left.sort((a, b) => Date.parse(b.cancelled_at!) - Date.parse(a.cancelled_at!));
  if (last) {
    const price = monthlyPrices(world).get(last.group_id) ?? 0;
    charge(world, last.participant_id, price, `${find(groups, last.group_id).name}, okres wypowiedzenia`, {
      id: seedId('invoice', 'notice period'),
      enrollment_id: last.id,
      created_at: last.cancelled_at!,
    });
  }

  // The earlier enrollment ends at the very moment this one began and lasts 210 days. It is added
  // after `left` was gathered, so it keeps its own reason and brings no charge.
  const { participant_id, group_id, created_at } = enrollments[0]!;
  const before = find(groups, groupNamed(world, 'Akrobatyka, starsi'));
  enrollments.push({
    id: seedId('enrollment', 'transferred'),
    version: 2,
    participant_id,
    group_id: before.id,
    status: 'transferred',
    price: before.price,
    created_at: iso(Date.parse(created_at!) - days(210)),
    cancelled_at: created_at,
    cancel_reason: 'Woli taniec, na prośbę mamy',
    transferred_to: { id: group_id, name: find(groups, group_id).name },
  });
}

export function seedHistories(world: World, seeding: Seeding): void {
  addEndings(world, seeding);
  addPastAbsences(world, seeding);
}
