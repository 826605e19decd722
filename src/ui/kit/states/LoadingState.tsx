/*
 * Draws skeleton rows as a polite status, with a label that only screen readers get.
 */
import { translate } from '../../translation';
import { Skeleton } from './Skeleton';

interface LoadingStateProps {
  /** For screen readers. */
  label?: string;
  rows?: number;
  compact?: boolean;
}

export function LoadingState({ label, rows = 3, compact = false }: LoadingStateProps) {
  // Keeps the count from 1 to 8: 0 gives 1, and 12 gives 8.
  const count = Math.min(8, Math.max(1, rows));
  return (
    <div class={compact ? 'ov-state is-loading is-compact' : 'ov-state is-loading'} role="status" aria-live="polite">
      <span class="sr-only">{label || translate('Wczytywanie…')}</span>
      <Skeleton shape="rows" count={count} />
    </div>
  );
}
