/*
 * Small shared pieces of the pricing screens: a red alert with an optional retry, a link to
 * payments and a status pill.
 */
import { LinkButton, Notice, Pill, type StatusLook } from '../../../ui';
import { translate } from '../../../ui/translation';

export function RetryButton({ onRetry }: { onRetry: () => void }) {
  // The wrapper keeps the click event from reaching `onRetry` as an argument.
  return <LinkButton onClick={() => onRetry()}>{translate('Spróbuj ponownie')}</LinkButton>;
}

/** Draws nothing without a text. */
export function PricingErrorAlert({ text, onRetry }: { text: string; onRetry?: () => void }) {
  if (!text) return null;
  return (
    <Notice tone="red" live="alert" action={onRetry && <RetryButton onRetry={onRetry} />}>
      {text}
    </Notice>
  );
}

export function PaymentsLink() {
  return <LinkButton href="/panel/platnosci">{translate('Przejdź do płatności')}</LinkButton>;
}

/**
 * Translates `label` itself, so callers hand over the untranslated text.
 */
export function PricingStatusChip({ label, tone }: StatusLook) {
  return <Pill tone={tone}>{translate(label)}</Pill>;
}
