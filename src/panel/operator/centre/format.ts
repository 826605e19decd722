/*
 * Turns failures and instants into the short texts of the operator's screens. Both date functions
 * give noFigure for a missing instant, so callers need no check of their own.
 */
import { ApiError, errorText } from '../../../core/api';
import { noFigure } from '../../../core/numbers';
import { formatDate, formatStamp, shortDate } from '../../../core/time';
import { translate, translateServerMessage } from '../../../ui/translation';

/** A failure with all that the server said about single fields; "" without a failure. */
export function formatOperationError(error: unknown): string {
  if (error === undefined) return '';
  const message = errorText(error, translate('Nie udało się wykonać operacji'));
  // Fields that come as an object instead of a list are ignored, and the message then stands
  // alone.
  const fields = error instanceof ApiError && Array.isArray(error.fields) ? error.fields : [];
  // An empty array from flatMap drops an entry that is null or has no message, so no stray
  // separator is left.
  const details = fields.flatMap((field) => (field?.message ? translateServerMessage(field.message) : []));
  return details.length ? `${message}: ${details.join('; ')}` : message;
}

export function formatDateTimeShort(instant: string | null | undefined): string {
  return formatStamp(instant) || noFigure;
}

export function formatDateShort(instant: string | null | undefined): string {
  return instant ? formatDate(instant, shortDate) : noFigure;
}
