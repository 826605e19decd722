/*
 * Names the notification templates and their variables for people, and sorts the templates into
 * the groups of the tabs. The tables hold source texts; the label functions translate them at the
 * time of the call, while the labels of the groups are left for the caller to translate. Keys and
 * categories arrive from the server as plain strings, so each lookup has a fallback for a value
 * that its table lacks.
 */
import { entryOf } from '../../../../core/tables';
import { text, translate } from '../../../../ui/translation';
import type { NotificationCategory } from '../categories';
import type { NotificationTemplate } from './api';

/**
 * The keys must match the `key` of the server's templates. `NotificationTemplateKey` is derived
 * from them, so a new entry here extends that type too.
 */
const templateNames = {
  message: text('Nowa wiadomość'),
  schedule: text('Zmiana harmonogramu (ogólna)'),
  class_reminder: text('Przypomnienie o zajęciach'),
  payment: text('Przypomnienie o płatności (ogólne)'),
  waitlist: text('Zwolnione miejsce'),
  workflow: text('Zadanie z automatyzacji'),
  invoice_issued: text('Nowa należność'),
  payment_due_soon: text('Zbliża się termin płatności'),
  payment_due_today: text('Termin płatności dziś'),
  payment_overdue: text('Zaległa płatność'),
  payment_confirmed: text('Potwierdzenie wpłaty'),
  payment_refunded: text('Zwrot płatności'),
  payment_failed: text('Nieudana płatność'),
  payment_digest: text('Tygodniowe zestawienie zaległości'),
  class_moved: text('Przeniesione zajęcia'),
  class_time: text('Zmiana godziny zajęć'),
  class_room: text('Zmiana miejsca zajęć'),
  class_instructor: text('Zmiana prowadzącego'),
  class_cancelled: text('Odwołane zajęcia'),
  class_restored: text('Przywrócone zajęcia'),
  class_series: text('Zmiany w serii zajęć'),
  class_series_cancelled: text('Odwołana seria zajęć'),
  enrollment_confirmed: text('Potwierdzenie zapisu'),
  enrollment_waiting: text('Zapis na liście oczekujących'),
  enrollment_instructor: text('Nowy uczestnik (dla prowadzącego)'),
  absence_reported: text('Zgłoszona nieobecność (dla prowadzącego)'),
  attendance_recorded: text('Obecność na zajęciach (dla rodziny)'),
  announcement: text('Ogłoszenie'),
  announcement_urgent: text('Pilne ogłoszenie'),
};

/**
 * Shared by all templates: a variable is described by its name alone, whichever template uses it.
 * The key is the word between the braces, so `old_room` describes `{{old_room}}`.
 */
const variableNames = {
  name: text('nazwa zajęć'),
  date: text('data i godzina'),
  message: text('treść komunikatu'),
  amount: text('kwota'),
  due: text('termin płatności'),
  invoice: text('numer należności'),
  pay_link: text('link do płatności'),
  days: text('liczba dni'),
  count: text('liczba pozycji'),
  participant: text('imię uczestnika'),
  group: text('grupa'),
  status: text('status obecności'),
  old_date: text('poprzednia data'),
  old_time: text('poprzednia godzina'),
  new_date: text('nowa data'),
  new_time: text('nowa godzina'),
  room: text('miejsce'),
  old_room: text('poprzednie miejsce'),
  new_room: text('nowe miejsce'),
  old_instructor: text('poprzedni prowadzący'),
  new_instructor: text('nowy prowadzący'),
  reason: text('powód zmiany'),
  title: text('tytuł ogłoszenia'),
  summary: text('skrót ogłoszenia'),
};

export type NotificationTemplateKey = keyof typeof templateNames;

/**
 * The order here is the order of the tabs. `as const` keeps the keys literal; without it
 * `NotificationTemplateGroup` would be any string.
 */
export const templateGroups = [
  { key: 'payment', label: text('Płatności') },
  { key: 'schedule', label: text('Harmonogram') },
  { key: 'enrollment', label: text('Zapisy i obecność') },
  { key: 'other', label: text('Pozostałe') },
] as const;

export type NotificationTemplateGroup = (typeof templateGroups)[number]['key'];

/**
 * `satisfies` makes the compiler check both the categories and the groups, and `Partial` allows
 * categories to be left out. Those left out fall under 'other'.
 */
const groupOfCategory = {
  payment: 'payment',
  digest: 'payment',
  schedule: 'schedule',
  class_reminder: 'schedule',
  enrollment: 'enrollment',
  absence: 'enrollment',
  attendance: 'enrollment',
} satisfies Partial<Record<NotificationCategory, NotificationTemplateGroup>>;

/**
 * The category 'absence' leads to 'enrollment'; 'message' has no entry here and leads to 'other'.
 */
export function templateGroupOf({ group }: NotificationTemplate): NotificationTemplateGroup {
  return entryOf<NotificationTemplateGroup>(groupOfCategory, group) ?? 'other';
}

export function templateLabel({ key }: NotificationTemplate): string {
  const name = entryOf(templateNames, key);
  // An unknown key is shown as it is, so the template can still be told from the others.
  return name ? translate(name) : key;
}

/** Empty for a variable that only a newer server knows. */
export function variableLabel(variable: string): string {
  // The editor relies on the empty text being falsy: it then omits the description and uses the
  // variable's name as the tooltip.
  const name = entryOf(variableNames, variable);
  return name ? translate(name) : '';
}
