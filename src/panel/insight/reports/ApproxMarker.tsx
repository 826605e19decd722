import { translate } from '../../../ui/translation';

/** Stands beside a figure that rests on incomplete records. */
export function ApproxMarker({ reason }: { reason?: string }) {
  return (
    <span class="pill amber" title={reason}>
      <span aria-hidden="true">≈</span>
      {translate('przybliżone')}
      {reason && <span class="sr-only">: {reason}</span>}
    </span>
  );
}
