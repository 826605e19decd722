/*
 * Keeps the limits of a review and the wording around it: counters, dates, content hints and error
 * messages. Counters and form checks measure with the same `codePointLength`, so they agree on
 * what a character is. For a failure, `isContentRefusal` and `refusedFields` examine the unknown
 * error, and `reviewErrorMessage` builds the sentence from what they find.
 */
import { ApiError, errorCode, errorStatus, errorText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { entryOf } from '../../../core/tables';
import { formatLongDate } from '../../../core/time';
import { text, translate, translateServerMessage } from '../../../ui/translation';
import type { ProductReview } from './api';
import type { ContentRule } from './check/content';

/** In code points. */
export const reviewLimits = { title: 80, textMin: 20, textMax: 1500, reply: 1000, reason: 300 };

/**
 * Spreading a string walks it by code points, so an emoji that has a `length` of 2 counts as 1. An
 * emoji joined from several code points still counts once for each of them.
 */
export const codePointLength = (value: string) => [...value].length;

export const counterText = (value: string, limit: number) =>
  translate('{0} / {1} znaków', codePointLength(value), limit);

/**
 * The date of change is left out when it equals the date of creation.
 */
export function reviewDates({ created_at, updated_at }: ProductReview): string {
  return joinFacts(
    created_at && translate('Dodana: {0}', formatLongDate(created_at)),
    updated_at && updated_at !== created_at && translate('zmieniona: {0}', formatLongDate(updated_at)),
  );
}

/**
 * `satisfies` demands a text for every `ContentRule`, so a new rule without its hint does not
 * compile.
 */
const contentHints = {
  profanity: text('Usuń proszę wulgaryzmy lub obraźliwe określenia — takich opinii nie publikujemy.'),
  caps: text('Napisz proszę opinię zwykłą pisownią, bez przewagi wielkich liter.'),
  url: text('Usuń proszę linki i adresy stron — opinie nie mogą ich zawierać.'),
  email: text('Usuń proszę adresy e-mail — opinie nie mogą ich zawierać.'),
  phone: text('Usuń proszę numery telefonów — opinie nie mogą ich zawierać.'),
} satisfies Record<ContentRule, string>;

const reviewFieldLabels = { title: text('Tytuł'), text: text('Treść opinii') };

/**
 * Unknown names still give a full sentence: the rule `spam` on the field `author` becomes "Opinia:
 * Popraw proszę treść opinii."
 */
export function reviewHint(rule: string, field: string): string {
  return translate(
    '{0}: {1}',
    translate(entryOf(reviewFieldLabels, field) ?? text('Opinia')),
    translate(entryOf(contentHints, rule) ?? text('Popraw proszę treść opinii.')),
  );
}

interface RefusedField {
  field?: string | null;
  rule?: string | null;
  message?: string | null;
}

/**
 * Empty entries are filtered out so that callers can read properties without a check. An error of
 * another kind gives an empty list.
 */
export function refusedFields(error: unknown): RefusedField[] {
  return error instanceof ApiError && Array.isArray(error.fields) ? error.fields.filter(Boolean) : [];
}

export const isContentRefusal = (error: unknown) => ['REVIEW_LANGUAGE', 'REVIEW_LINKS'].includes(errorCode(error));

/** The review has changed or gone since it was loaded. */
export const isStale = (error: unknown) => errorCode(error) === 'VERSION_CONFLICT' || errorStatus(error) === 404;

/** "" where nothing has failed. */
export function reviewErrorMessage(error: unknown): string {
  if (error === undefined) return '';
  const fields = refusedFields(error);
  const [first] = fields;
  // A named rule gives an exact hint and ends here, with the text assumed when no field is named.
  // Without a rule the general message below is used.
  if (isContentRefusal(error) && first?.rule) return reviewHint(first.rule, first.field || 'text');
  const message = errorText(error, translate('Nie udało się wykonać operacji'));
  const details = fields.flatMap((field) => (field.message ? [translateServerMessage(field.message)] : []));
  // Field messages are added for `VALIDATION` alone: "Raz" and "Dwa" after "Sprawdź pola" give
  // "Sprawdź pola: Raz; Dwa".
  return errorCode(error) === 'VALIDATION' && details.length > 0 ? `${message}: ${details.join('; ')}` : message;
}
