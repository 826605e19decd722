/*
 * Shows an instant in short form and keeps the given value in dateTime.
 */
import { formatDateTimeShort } from './format';

export function Moment({ at }: { at: string }) {
  return (
    <time class="footnote" dateTime={at}>
      {formatDateTimeShort(at)}
    </time>
  );
}
