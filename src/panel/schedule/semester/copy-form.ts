import { addDays, daysBetween } from '../../../core/time';
import { translate } from '../../../ui/translation';

/** Days are day keys; "" where nothing was entered. */
export interface CopyForm {
  sourceFrom: string;
  sourceTo: string;
  targetFrom: string;
  /** Optional. */
  targetTo: string;
  /** None for all groups. */
  groupIds: readonly string[];
  skipClosures: boolean;
}

/** The running or last semester, and the beginning of the next one. */
export function defaultCopyWindows(today: string): Pick<CopyForm, 'sourceFrom' | 'sourceTo' | 'targetFrom'> {
  const [year, month] = today.split('-').map(Number) as [number, number];
  if (month >= 2 && month <= 8) {
    return { sourceFrom: `${year}-02-01`, sourceTo: `${year}-06-30`, targetFrom: `${year}-09-01` };
  }
  const autumn = month === 1 ? year - 1 : year;
  return { sourceFrom: `${autumn}-09-01`, sourceTo: `${autumn + 1}-01-31`, targetFrom: `${autumn + 1}-02-01` };
}

const isDay = (value: string) => /^\d{4}-\d{2}-\d{2}$/.test(value);

/** By how many whole weeks the classes move, so that each keeps its weekday. */
export function copyWeeks({ sourceFrom, targetFrom }: CopyForm): number {
  return isDay(sourceFrom) && isDay(targetFrom) ? Math.round(daysBetween(sourceFrom, targetFrom) / 7) : 0;
}

export const firstCopiedDay = (form: CopyForm) => addDays(form.sourceFrom, copyWeeks(form) * 7);

/** Why no preview can be asked for, or "". */
export function copyFormError(form: CopyForm): string {
  const { sourceFrom, sourceTo, targetFrom, targetTo } = form;
  if (![sourceFrom, sourceTo, targetFrom].every(isDay)) return translate('Uzupełnij daty.');
  if (sourceTo < sourceFrom) return translate('Koniec semestru źródłowego nie może być przed jego początkiem.');
  if (daysBetween(sourceFrom, sourceTo) > 200) return translate('Semestr źródłowy może mieć najwyżej 200 dni.');
  const weeks = copyWeeks(form);
  if (weeks < 1) return translate('Nowy semestr musi zaczynać się co najmniej tydzień po początku kopiowanego.');
  if (weeks > 104) return translate('Nowy semestr może zaczynać się najwyżej dwa lata później.');
  if (targetTo && targetTo < firstCopiedDay(form)) {
    return translate('Koniec nowego semestru nie może być przed jego początkiem.');
  }
  return '';
}
