import type { Enrollment, Group } from '../../../src/core/records';
import type { BillingPreview, BillingSkipReason, SkippedLine } from '../../../src/panel/finance/pricing/billing/api';
import { addDays, days, warsawDay, warsawInstant } from '../../clock';
import { compare } from '../../lists';
import { members } from '../../people';
import type { World } from '../../world';
import { allClasses } from '../archive/state';
import { continuations } from '../engagement/continuations';
import { placeOf } from '../enrollments/places';
import { applyDiscounts, rankSiblings } from './discounting';
import { byId, groupBy } from './lookup';
import { leastInstallment, monthEnd } from './plans';
import { chargesOf, type Line, type StoredCharge, type StoredTariff, tariffsOf } from './state';

/** What a month's run would do now. Working it out changes nothing. */
export interface Run {
  month: string;
  lines: Line[];
  /** The charges that the same tariffs already have for the period, voided ones too. */
  issued: StoredCharge[];
  skipped: SkippedLine[];
  outside: NonNullable<BillingPreview['outside']>;
}

export const covers = ({ applies_to, participant_ids }: StoredTariff, participantId: string) =>
  applies_to === 'all' || participant_ids.includes(participantId);

export const appliesIn = ({ starts, ends }: StoredTariff, month: string) =>
  (!starts || starts.slice(0, 7) <= month) && (!ends || ends.slice(0, 7) >= month);

/**
 * What a place costs at once whoever goes on from another group: nothing where a tariff will charge for it, and otherwise
 * the group's price, like anybody else.
 */
export function renewalFee(world: World, participantId: string, { id, price }: Group): number {
  const today = warsawDay();
  const charges = (one: StoredTariff) =>
    one.group_id === id && one.active && covers(one, participantId) && (one.ends ?? today) >= today;
  return tariffsOf(world).some(charges) ? 0 : price;
}

const daysFrom = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / days(1) + 1;

const chargedIn = (world: World, month: string) =>
  chargesOf(world).filter((one) => one.month === month && one.status !== 'void');

/** A season is charged once, in whichever of its months; everything else month by month. */
function periodOf({ kind, starts, ends }: StoredTariff, month: string) {
  if (kind === 'season' && starts && ends) return { period: `S:${starts}`, period_start: starts, period_end: ends };
  return { period: `M:${month}`, period_start: `${month}-01`, period_end: monthEnd(`${month}-01`) };
}

/** A line at the tariff's plain amount. */
export function plainLine(tariff: StoredTariff, place: Enrollment, month: string) {
  const period = periodOf(tariff, month);
  return {
    ...period,
    key: `${tariff.id} ${place.participant_id} ${period.period}`,
    participant_id: place.participant_id,
    enrollment_id: place.id,
    tariff_id: tariff.id,
    tariff_name: tariff.name,
    kind: tariff.kind,
    entries: tariff.entries,
    gross: tariff.amount,
    amount: tariff.amount,
    installments: tariff.installments,
    due: `${month}-${String(tariff.due_day).padStart(2, '0')}`,
    rank: 1,
  } satisfies Line;
}

type Basis = Pick<Line, 'gross' | 'prorata' | 'occurrences' | 'base_amount'>;

/** What somebody who joined on a day pays before discounts, or why nothing. */
function basisOf(tariff: StoredTariff, month: string, joined: string, classDays: string[]): Basis | BillingSkipReason {
  const { kind, amount, prorate, starts, ends } = tariff;
  const { period_start, period_end } = periodOf(tariff, month);
  if (joined > period_end) return 'joined_after';
  if (kind === 'per_occurrence') {
    const occurrences = classDays.filter(
      (day) => day >= joined && day >= (starts ?? day) && day <= (ends ?? day),
    ).length;
    return occurrences ? { gross: amount * occurrences, occurrences, base_amount: amount } : 'no_classes';
  }
  if (kind === 'pass' || !prorate || joined <= period_start) return { gross: amount };
  const prorata = { days: daysFrom(joined, period_end), total_days: daysFrom(period_start, period_end), from: joined };
  return { gross: Math.round((amount * prorata.days) / prorata.total_days), prorata };
}

/** The days of the month's classes that were not cancelled, by group. */
function classDaysIn(world: World, month: string): Map<string, string[]> {
  const from = warsawInstant(`${month}-01`, '00:00');
  const to = warsawInstant(monthEnd(`${month}-01`), '23:59');
  const held = allClasses(world).filter(({ start, status }) => status !== 'cancelled' && start >= from && start <= to);
  const byGroup = groupBy(held, ({ group_id }) => group_id);
  return new Map([...byGroup].map(([group, classes]) => [group, classes.map(({ start }) => warsawDay(start))]));
}

/**
 * Why somebody who goes on from one group to another does not owe a month for this place. Only one of the two is owed: the
 * one that was charged already, or else the old one until it has ended, and the new one once it has met since.
 */
function otherPlaceOwes(world: World, month: string) {
  const moves = continuations(world).filter(({ participant_id, to }) => members(world, to).includes(participant_id));
  const until = warsawInstant(monthEnd(`${month}-01`), '23:59');
  const lastDays = new Map<string, string>();
  for (const { group_id, start, status } of moves.length ? allClasses(world) : []) {
    if (status === 'cancelled' || start > until) continue;
    lastDays.set(group_id, [warsawDay(start), lastDays.get(group_id) ?? ''].sort().at(-1)!);
  }
  const places = new Set(chargedIn(world, month).map(({ enrollment_id }) => enrollment_id));

  function owedOf({ participant_id, from, to }: (typeof moves)[number]): string | undefined {
    const charged = [from, to].filter((id) => places.has(placeOf(world, participant_id, id, 'active')?.id ?? ''));
    if (charged.length === 1) return charged[0];
    const [old = '', next = ''] = [lastDays.get(from), lastDays.get(to)];
    // Without a timetable nothing tells that the old group has ended.
    if (old >= `${month}-01` || (!old && !next)) return from;
    return next > old ? to : undefined;
  }

  return ({ participant_id, group_id }: Enrollment): BillingSkipReason | undefined => {
    for (const move of moves.filter((one) => one.participant_id === participant_id)) {
      if (group_id === move.to && owedOf(move) !== group_id) return 'joined_after';
      if (group_id === move.from && owedOf(move) !== group_id) return 'no_classes';
    }
    return undefined;
  };
}

const byParticipant = (a: Line, b: Line) => compare(a.participant_name ?? '', b.participant_name ?? '');

/** Without `tariffIds`: of all the active tariffs. */
export function workOut(world: World, month: string, tariffIds: readonly string[], today: string): Run {
  const tariffs = tariffsOf(world).filter(({ id, active }) => active && (!tariffIds.length || tariffIds.includes(id)));
  const inPeriod = tariffs.filter((tariff) => tariff.kind !== 'season' || appliesIn(tariff, month));
  const periods = new Map(inPeriod.map((tariff) => [tariff.id, periodOf(tariff, month).period]));
  const issued = chargesOf(world).filter(({ tariff_id, period }) => periods.get(tariff_id) === period);
  const charged = new Set(issued.filter(({ status }) => status !== 'void').map(({ key }) => key));
  const groups = byId(world.data.groups);
  const people = byId(world.data.participants);
  const held = world.data.enrollments.filter(({ status }) => status === 'active');
  const places = groupBy(held, ({ group_id }) => group_id);
  const classDays = classDaysIn(world, month);
  const skipReason = otherPlaceOwes(world, month);
  const run: Run = { month, lines: [], issued, skipped: [], outside: [] };

  for (const tariff of tariffs) {
    const { id: tariff_id, name: tariff_name, group_id } = tariff;
    const group_name = groups.get(group_id)?.name;
    if (!group_name || !appliesIn(tariff, month)) {
      run.outside.push({ tariff_id, tariff_name, group_name, reason: group_name ? 'outside_period' : 'group_missing' });
      continue;
    }
    for (const place of places.get(group_id) ?? []) {
      const line = plainLine(tariff, place, month);
      if (!covers(tariff, place.participant_id) || charged.has(line.key)) continue;
      const names = { participant_name: people.get(place.participant_id)?.name, group_name };
      const joined = place.created_at ? warsawDay(place.created_at) : '';
      const basis = skipReason(place) ?? basisOf(tariff, month, joined, classDays.get(group_id) ?? []);
      if (typeof basis === 'string') run.skipped.push({ ...names, key: line.key, tariff_name, reason: basis });
      else run.lines.push({ ...line, ...names, ...basis, amount: basis.gross });
    }
  }

  run.lines.sort(byParticipant);
  run.issued.sort(byParticipant);
  rankSiblings(world, run.lines, chargedIn(world, month));
  applyDiscounts(world, run.lines, today);
  for (const line of run.lines) {
    line.state = line.amount ? 'new' : 'waived';
    line.installments = Math.max(1, Math.min(line.installments, Math.floor(line.amount / leastInstallment)));
    if (line.due < today) line.due = addDays(today, 7);
  }
  return run;
}
