import { classNames } from '../class-names';
import type { Tone } from './Pill';

interface ProgressBarProps {
  value: number;
  max: number;
  /** The accessible name. Without it the bar only repeats a figure beside it. */
  label?: string;
  tone?: Tone;
  /** Countable things: one cell for each, while they are few enough to count. */
  steps?: boolean;
}

const mostSteps = 20;

export function ProgressBar({ value, max, label, tone, steps }: ProgressBarProps) {
  const filled = max > 0 ? Math.max(0, Math.min(100, (value / max) * 100)) : 0;
  const inCells = steps && max > 1 && max <= mostSteps;
  const look = {
    class: classNames('ov-progress', inCells && 'is-steps', tone),
    style: inCells ? { '--steps': String(max) } : undefined,
  };
  const bar = <span style={{ width: `${filled}%` }} />;
  if (!label) {
    return (
      <span {...look} aria-hidden="true">
        {bar}
      </span>
    );
  }
  return (
    <span
      {...look}
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={Math.min(value, max)}
    >
      {bar}
    </span>
  );
}
