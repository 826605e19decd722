/*
 * Fills a new world with example days off placed around today, so that past, near and later
 * entries are there whatever the date.
 */
import type { Closure } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays } from '../../clock';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';
import { publicHolidays } from './holidays';
import { closuresOf } from './state';

/** The public holidays of the planned time, one past day off, one of a single branch soon, and a longer break. */
export function seedClosures(world: World, { today }: Seeding): void {
  // The length counts the first day: 3 days from the 10th end on the 12th. Given values replace
  // the defaults, such as the null branch.
  const closure = (
    name: string,
    kind: Closure['kind'],
    start_day: string,
    length = 1,
    values: Partial<Closure> = {},
  ) => ({
    name,
    kind,
    start_day,
    end_day: addDays(start_day, length - 1),
    branch_id: null,
    note: '',
    archived: false,
    can_edit: true,
    ...values,
  });
  const year = Number(today.slice(0, 4));
  // The span can touch five calendar years. On 2 January 2026 it begins after 24 December 2023,
  // and from November on it reaches into the next January.
  const holidays = [year - 3, year - 2, year - 1, year, year + 1]
    .flatMap(publicHolidays)
    .filter(({ day }) => day > addDays(today, -740) && day < addDays(today, 70));
  closuresOf(world).push(
    ...seedRows('closure', [
      closure('Dzień organizacyjny', 'closed', addDays(today, -16), 1, { note: 'Szkolenie kadry z pierwszej pomocy.' }),
      closure('Przerwa techniczna basenu', 'closed', addDays(today, 12), 3, {
        branch_id: world.data.branches[2]?.id ?? null,
        note: 'Wymiana wody i przegląd filtrów.',
      }),
      closure('Tydzień przerwy', 'break', addDays(today, 45), 7),
      ...holidays.map(({ name, day }) => closure(name, 'holiday', day)),
    ]),
  );
}
