/*
 * Checks a chosen file by size and name alone, without reading its contents, and words the refusal
 * for the user.
 */
import { translate } from '../../../../ui/translation';

const megabyte = 1_048_576;
export const defaultFileLimit = 3 * megabyte;

export const inMegabytes = (bytes: number) => Math.round(bytes / megabyte);

/** Why a file is not worth sending, or "". */
export function fileRefusal({ name, size }: Pick<File, 'name' | 'size'>, limit: number): string {
  if (size === 0) return translate('Plik jest pusty. Wyeksportuj wyciąg ponownie.');
  if (size > limit)
    return translate('Plik jest za duży (limit {0} MB). Wyeksportuj krótszy okres.', inMegabytes(limit));
  // Anchored at the end and blind to case: "wyciag.PDF" is refused, "wyciag.pdf.sta" passes.
  if (/\.(pdf|xlsx?|ods|docx?)$/i.test(name)) {
    return translate('Pliki PDF i Excel nie są obsługiwane. Wybierz w banku eksport CSV lub MT940.');
  }
  return '';
}
