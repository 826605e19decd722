/*
 * Holds the labels, defaults and window rules of a platform notice. nextHours supplies the window
 * that a form starts with, and noticeOf turns the finished form into what is sent to the server.
 */
import { deviceDateTimeInput, deviceDateTimeToUtc } from '../../../core/time';
import type { StatusLook } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { NoticeContent } from './api';

export const noticeSeverityLabels = {
  info: { label: text('Informacja'), tone: 'purple' },
  warning: { label: text('Ostrzeżenie'), tone: 'gold' },
  critical: { label: text('Awaria'), tone: 'pink' },
} satisfies Record<NoticeContent['severity'], StatusLook>;

export const noticeAudienceLabels = {
  all: { label: text('Wszyscy użytkownicy'), tone: 'gold' },
  admins: { label: text('Tylko administracja'), tone: 'gold' },
} satisfies Record<NoticeContent['audience'], StatusLook>;

const hour = 3_600_000;
const longestWindow = 30 * 24 * hour;

export const emptyForm: NoticeContent = {
  title: '',
  body: '',
  severity: 'info',
  audience: 'all',
  visible_from: '',
  visible_to: '',
};

/** In a form the window is held as its fields show it: on the device's clock. */
export function nextHours(now = Date.now()) {
  return { visible_from: deviceDateTimeInput(now), visible_to: deviceDateTimeInput(now + 2 * hour) };
}

/** The form with its window in instants. Throws what is wrong with the window. */
export function noticeOf(form: NoticeContent): NoticeContent {
  const visible_from = deviceDateTimeToUtc(form.visible_from);
  const visible_to = deviceDateTimeToUtc(form.visible_to);
  // Measured between instants and not between clock readings, so a clock change inside the window
  // counts. In New York, noon on 13 March 2027 to noon on 15 March is 47 hours.
  const length = Date.parse(visible_to) - Date.parse(visible_from);
  // This check has to come first: comparisons with NaN are false, so an unreadable date would slip
  // through both checks below.
  if (Number.isNaN(length)) throw new Error(translate('Podaj poprawne daty widoczności.'));
  if (length <= 0) throw new Error(translate('Koniec widoczności musi być późniejszy niż początek.'));
  // A window of exactly 30 days is allowed; one minute more is refused.
  if (length > longestWindow) throw new Error(translate('Komunikat może być widoczny najwyżej 30 dni.'));
  return { ...form, visible_from, visible_to };
}
