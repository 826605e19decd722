import { linePaths } from '../../trends/series';
import type { AttendanceWeek, RevenueMonth } from '../report';

/** The part of a chart that the data are drawn in. */
export interface Plot {
  left: number;
  right: number;
  top: number;
  height: number;
}

export const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));

/** An amount that is not a number counts as none. */
export const amountOf = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : 0);

/** Round values for a money axis that holds both ends, in about `count` steps. */
export function niceTicks(min: number, max: number, count: number): number[] {
  const top = max === min ? min + (Math.abs(min) || 10_000) : max;
  const raw = (top - min) / count;
  const magnitude = 10 ** Math.floor(Math.log10(raw));
  const step = magnitude * ([1, 2, 2.5, 5].find((factor) => raw / magnitude <= factor) ?? 10);
  const first = Math.floor(min / step);
  const length = Math.ceil(top / step) - first + 1;
  return Array.from({ length }, (_, index) => Math.round((first + index) * step * 100) / 100);
}

/** A bar that is rounded at the end away from its base; "" for one too low to be seen. */
export function roundedBarPath(x: number, width: number, base: number, top: number): string {
  const height = Math.abs(base - top);
  if (height < 0.5) return '';
  const radius = Math.min(4, width / 2, height);
  const shoulder = top < base ? top + radius : top - radius;
  const end = x + width;
  return `M${x} ${base}V${shoulder}Q${x} ${top} ${x + radius} ${top}H${end - radius}Q${end} ${top} ${end} ${shoulder}V${base}Z`;
}

/** From half a step before the first item of the chosen period to half a step after its last. */
function periodBand(items: readonly { in_period?: boolean }[], x: (index: number) => number, step: number, plot: Plot) {
  const within = items.map(({ in_period }) => !!in_period);
  if (!within.includes(true)) return undefined;
  const left = Math.max(plot.left, x(within.indexOf(true)) - step / 2);
  const right = Math.min(plot.right, x(within.lastIndexOf(true)) + step / 2);
  return { x: left, width: right - left };
}

/** Labels are counted back from the latest item, which always has one. */
const labelledEvery = (step: number, count: number) => (index: number) => (count - 1 - index) % step === 0;

export function revenueLayout(months: readonly RevenueMonth[], width: number) {
  const plot: Plot = { left: 58, right: width - 8, top: 14, height: 186 };
  const slot = (plot.right - plot.left) / months.length;
  const x = (index: number) => plot.left + index * slot + slot / 2;
  const amounts = months.flatMap(({ amount, previous_year }) => [amountOf(amount), amountOf(previous_year)]);
  const ticks = niceTicks(Math.min(0, ...amounts), Math.max(0, ...amounts), 4);
  const highest = Math.max(...ticks);
  const span = highest - Math.min(...ticks) || 1;
  return {
    plot,
    slot,
    barWidth: Math.min(24, 0.56 * slot),
    ticks,
    x,
    y: (amount: number) => plot.top + ((highest - amount) / span) * plot.height,
    band: periodBand(months, x, slot, plot),
    isLabelled: labelledEvery(slot < 30 ? 3 : slot < 48 ? 2 : 1, months.length),
  };
}

export function attendanceLayout(weeks: readonly AttendanceWeek[], width: number) {
  const plot: Plot = { left: 44, right: width - 12, top: 12, height: 170 };
  const last = weeks.length - 1;
  const spacing = (plot.right - plot.left) / Math.max(1, last);
  const x = (index: number) => plot.left + (last > 0 ? index : 0.5) * spacing;
  const y = (rate: number) => plot.top + ((100 - rate) / 100) * plot.height;
  const points = weeks.map(({ rate }, index) => (typeof rate === 'number' ? { x: x(index), y: y(rate) } : null));
  return {
    plot,
    ticks: [0, 25, 50, 75, 100],
    x,
    y,
    points,
    ...linePaths(points, !!weeks.at(-1)?.partial),
    band: periodBand(weeks, x, spacing, plot),
    isLabelled: labelledEvery(Math.ceil(64 / Math.max(spacing, 1)), weeks.length),
    /** More than half a year of dots would hide the line. */
    hasDot: (index: number) => weeks.length <= 26 || index === last,
    weekAt: (pointerX: number) => clamp(Math.round((pointerX - plot.left) / spacing), 0, last),
  };
}
