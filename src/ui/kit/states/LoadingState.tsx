import { translate } from '../../translation';

interface LoadingStateProps {
  /** For screen readers. */
  label?: string;
  rows?: number;
  compact?: boolean;
}

export function LoadingState({ label, rows = 3, compact = false }: LoadingStateProps) {
  const count = Math.min(8, Math.max(1, rows));
  return (
    <div class={compact ? 'ov-state is-loading is-compact' : 'ov-state is-loading'} role="status" aria-live="polite">
      <span class="sr-only">{label || translate('Wczytywanie…')}</span>
      {Array.from({ length: count }, (_, row) => (
        <div key={row} aria-hidden="true">
          <span class="ov-skeleton" />
          <span class="ov-skeleton" />
          <span class="ov-skeleton" />
        </div>
      ))}
    </div>
  );
}
