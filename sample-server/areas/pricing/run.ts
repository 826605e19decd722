import type { Group } from '../../../src/core/records';
import type { BillingPreview, SkippedLine } from '../../../src/panel/finance/pricing/billing/api';
import { addDays, warsawDay } from '../../clock';
import { compare } from '../../lists';
import type { StoredEnrollment, World } from '../../world';
import { wayOf } from '../enrollments/places';
import { dueFrom } from '../invoices/charges';
import { type ClassDays, classDaysOf, heldPlaces, standingCharges } from './days';
import { applyDiscounts, rankSiblings } from './discounting';
import { byId, groupBy } from './lookup';
import { leastInstallment, monthEnd } from './plans';
import { chargesOf, type Line, type StoredCharge, type StoredTariff, tariffsOf } from './state';

/** What a month's run would do now. */
export interface Run {
  month: string;
  lines: Line[];
  /** What was charged for the month already, also by tariffs that are paused now, and voided charges too. */
  issued: StoredCharge[];
  skipped: SkippedLine[];
  outside: NonNullable<BillingPreview['outside']>;
}

export const covers = ({ applies_to, participant_ids }: StoredTariff, participantId: string) =>
  applies_to === 'all' || participant_ids.includes(participantId);

const appliesIn = ({ starts, ends }: StoredTariff, month: string) =>
  (!starts || starts.slice(0, 7) <= month) && (!ends || ends.slice(0, 7) >= month);

/** Whether two tariffs charge for one group side by side, and not one after the other. */
const areBeside = (a: StoredTariff, b: StoredTariff) =>
  a.group_id === b.group_id && !(a.ends && b.starts && a.ends < b.starts) && !(b.ends && a.starts && b.ends < a.starts);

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

/** A season is charged once, in whichever of its months; everything else month by month. */
function periodOf({ kind, starts, ends }: StoredTariff, month: string) {
  const isSeason = kind === 'season' && starts && ends;
  const [period_start, period_end] = isSeason ? [starts, ends] : [`${month}-01`, monthEnd(`${month}-01`)];
  return { period: isSeason ? `S:${starts}` : `M:${month}`, period_start, period_end };
}

function daysBetween(first: string, last: string): string[] {
  const days: string[] = [];
  for (let day = first; day <= last; day = addDays(day, 1)) days.push(day);
  return days;
}

/** What some days of a period cost before discounts; null when the group does not meet on them. */
function basisOf(tariff: StoredTariff, owed: string[], total_days: number, classDays: ClassDays): Partial<Line> | null {
  const { kind, amount, prorate, starts, ends } = tariff;
  const [from = '', until = ''] = [owed[0], owed.at(-1)];
  if (kind === 'per_occurrence') {
    const isCharged = (day: string) => owed.includes(day) && day >= (starts ?? day) && day <= (ends ?? day);
    const occurrences = classDays(tariff.group_id).filter(isCharged).length;
    return occurrences ? { from, until, gross: amount * occurrences, occurrences, base_amount: amount } : null;
  }
  if (kind === 'pass' || !prorate || owed.length === total_days) return {};
  const prorata = { days: owed.length, total_days, from };
  return { from, until, gross: Math.round((amount * owed.length) / total_days), prorata };
}

/** What a place costs for a whole period. */
const wholeLine = (
  tariff: StoredTariff,
  period: ReturnType<typeof periodOf>,
  place: StoredEnrollment,
  month: string,
) => ({
  ...period,
  key: `${tariff.id} ${place.id} ${period.period}`,
  participant_id: place.participant_id,
  enrollment_id: place.id,
  way: wayOf(place),
  from: period.period_start,
  until: period.period_end,
  tariff_id: tariff.id,
  tariff_name: tariff.name,
  kind: tariff.kind,
  entries: tariff.entries,
  gross: tariff.amount,
  installments: tariff.installments,
  due: `${month}-${String(tariff.due_day).padStart(2, '0')}`,
  rank: 1,
});

type Covering = Omit<Line, 'amount'>;

/** Whether the days that a charge covers are not to be charged again by another line. */
const paysFor = (charge: Covering, { tariff_id, kind, way, beside }: Covering) =>
  charge.tariff_id === tariff_id ||
  (charge.kind === kind &&
    charge.way === way &&
    !beside.includes(charge.tariff_id) &&
    !charge.beside.includes(tariff_id));

const byParticipant = (a: Line, b: Line) => compare(a.participant_name ?? '', b.participant_name ?? '');

/**
 * Bills the days that nobody has billed yet. A place has a first and a last day, and a charge knows those that it covers.
 * A child owes for each day of its places that no charge covers: of the same tariff, or on the same way (which a move and
 * an accepted renewal continue) of another tariff of that kind, unless both charge for one group side by side. A group's
 * own price is an entry fee and pays for no day. The run is not told who has moved, left or come back, and writes nothing.
 *
 * Without `tariffIds`: of all the active tariffs.
 */
export function workOut(world: World, month: string, tariffIds: readonly string[], today: string): Run {
  const groups = byId(world.data.groups);
  const people = byId(world.data.participants);
  const active = tariffsOf(world)
    .filter((tariff) => tariff.active)
    .sort((a, b) => (a.starts ?? '').localeCompare(b.starts ?? ''));
  const isChosen = (id: string) => !tariffIds.length || tariffIds.includes(id);
  const isInMonth = ({ from, until }: Line) => from.slice(0, 7) <= month && month <= until.slice(0, 7);
  const issued = chargesOf(world).filter((charge) => isChosen(charge.tariff_id) && isInMonth(charge));
  const run: Run = { month, lines: [], issued, skipped: [], outside: [] };

  const charging = active.flatMap((tariff) => {
    const { id: tariff_id, name: tariff_name, group_id } = tariff;
    if (!isChosen(tariff_id)) return [];
    const group_name = groups.get(group_id)?.name;
    const period = periodOf(tariff, month);
    if (group_name && appliesIn(tariff, month)) {
      const beside = active.filter((one) => areBeside(one, tariff)).map(({ id }) => id);
      return { tariff, period, beside, days: daysBetween(period.period_start, period.period_end) };
    }
    run.outside.push({ tariff_id, tariff_name, group_name, reason: group_name ? 'outside_period' : 'group_missing' });
    return [];
  });
  const chargingFor = groupBy(charging, ({ tariff }) => tariff.group_id);
  const standing = standingCharges(world);
  const chargesFor = groupBy<Covering>(standing, ({ participant_id }) => participant_id);
  const classDays = classDaysOf(world);

  for (const place of heldPlaces(world, classDays)) {
    const { group_id, participant_id, first, last } = place;
    const names = { participant_name: people.get(participant_id)?.name, group_name: groups.get(group_id)?.name };
    const charges = chargesFor.get(participant_id) ?? [];
    chargesFor.set(participant_id, charges);
    for (const { tariff, period, beside, days } of chargingFor.get(group_id) ?? []) {
      if (!covers(tariff, participant_id)) continue;
      const line = { ...wholeLine(tariff, period, place, month), beside };
      const covering = charges.filter((charge) => paysFor(charge, line));
      const owed = days.filter(
        (day) => first <= day && day <= last && !covering.some(({ from, until }) => from <= day && day <= until),
      );
      const basis = owed.length ? basisOf(tariff, owed, days.length, classDays) : null;
      if (basis) {
        const billed = { ...line, ...names, ...basis };
        charges.push(billed);
        run.lines.push({ ...billed, amount: billed.gross });
      } else if (owed.length || first > period.period_end) {
        const reason = owed.length || place.renews ? 'no_classes' : 'joined_after';
        run.skipped.push({ ...names, key: line.key, tariff_name: tariff.name, reason });
      }
    }
  }

  const earlier = standing.filter((charge) => charge.month === month && !charge.is_cancelled);
  rankSiblings(world, run.lines, earlier);
  applyDiscounts(world, run.lines, today);
  for (const line of run.lines) {
    line.state = line.amount ? 'new' : 'waived';
    line.installments = Math.max(1, Math.min(line.installments, Math.floor(line.amount / leastInstallment)));
    line.due = dueFrom(today, line.due);
  }
  run.lines.sort(byParticipant);
  run.issued.sort(byParticipant);
  return run;
}
