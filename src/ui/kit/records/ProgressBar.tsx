interface ProgressBarProps {
  value: number;
  max: number;
  /** The accessible name. Without it the bar only repeats a figure beside it. */
  label?: string;
}

export function ProgressBar({ value, max, label }: ProgressBarProps) {
  const filled = max > 0 ? Math.min(100, Math.round((value / max) * 100)) : 0;
  const bar = <span style={{ width: `${filled}%` }} />;
  if (!label) {
    return (
      <span class="ov-progress" aria-hidden="true">
        {bar}
      </span>
    );
  }
  return (
    <span
      class="ov-progress"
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
