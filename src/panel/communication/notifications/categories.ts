/*
 * Holds the label, hint and icon of each known notification category and looks them up by a plain
 * string. The table is the single source: the category type and the default list are both derived
 * from its keys. Lookups accept categories that the table lacks and answer with a fallback, so a
 * record with an unfamiliar category can still be displayed.
 */
import { entryOf } from '../../../core/tables';
import type { IconName } from '../../../ui';
import { text, translate } from '../../../ui/translation';

/**
 * `satisfies` checks the shape of each entry but keeps the literal keys, which a `Record<string,
 * …>` annotation would widen to `string` and so empty `NotificationCategory` of meaning. The order
 * matters too, as `usualCategories` takes it over. Labels and hints go through `translate` only
 * when they are asked for.
 */
const categories = {
  message: {
    label: text('Wiadomości'),
    hint: text('Nowe wiadomości od prowadzących, organizatora i rodziców.'),
    icon: 'MessageCircle',
  },
  announcement: {
    label: text('Ogłoszenia'),
    hint: text('Ogłoszenia organizatora dla Twojej grupy lub całej placówki.'),
    icon: 'Megaphone',
  },
  schedule: {
    label: text('Zmiany harmonogramu'),
    hint: text('Odwołane lub przeniesione zajęcia, nowa godzina, miejsce albo prowadzący.'),
    icon: 'CalendarClock',
  },
  class_reminder: {
    label: text('Przypomnienia o zajęciach'),
    hint: text('Przypomnienie w ciągu doby przed zajęciami.'),
    icon: 'AlarmClock',
  },
  enrollment: {
    label: text('Zapisy'),
    hint: text('Potwierdzenia zapisów i nowi uczestnicy w grupach.'),
    icon: 'UserRoundPlus',
  },
  absence: {
    label: text('Zgłoszone nieobecności'),
    hint: text('Nieobecności zgłoszone przez rodziny na prowadzonych zajęciach.'),
    icon: 'UserX',
  },
  attendance: {
    label: text('Obecność na zajęciach'),
    hint: text('Informacja po zapisaniu obecności dziecka. Domyślnie wyłączona.'),
    icon: 'ClipboardCheck',
  },
  payment: {
    label: text('Płatności i rozliczenia'),
    hint: text('Nowe należności, terminy płatności, potwierdzenia wpłat i zwroty.'),
    icon: 'Wallet',
  },
  store: {
    label: text('Zamówienia klubowe'),
    hint: text('Informacja o wysyłce lub gotowości zamówienia do odbioru.'),
    icon: 'ShoppingBag',
  },
  digest: {
    label: text('Zestawienia dla administracji'),
    hint: text('Tygodniowe zestawienie zaległych należności.'),
    icon: 'ChartNoAxesColumn',
  },
  waitlist: {
    label: text('Lista oczekujących'),
    hint: text('Zwolnione miejsca na zajęciach, na które czekasz.'),
    icon: 'Hourglass',
  },
  workflow: {
    label: text('Zadania i automatyzacje'),
    hint: text('Zadania przypisane do Ciebie i komunikaty automatyzacji.'),
    icon: 'ListTodo',
  },
  system: {
    label: text('Komunikaty systemowe'),
    hint: text('Komunikaty techniczne, np. próbne powiadomienia.'),
    icon: 'Settings2',
  },
} satisfies Record<string, { label: string; hint: string; icon: IconName }>;

/** What a notification is about. A newer server may send others, so records hold it as a plain text. */
export type NotificationCategory = keyof typeof categories;

/** Offered while the server has not said which concern the person. */
export const usualCategories = Object.keys(categories).filter((category) => category !== 'system');

/**
 * An unknown category gets a fixed general name, so callers can put the result into a title
 * without checking it.
 */
export function notificationCategoryLabel(category: string): string {
  const known = entryOf(categories, category);
  return known ? translate(known.label) : 'Orvano';
}

/**
 * Unlike the label, the hint of an unknown category is an empty string, as there is nothing to
 * explain.
 */
export function categoryHint(category: string): string {
  const known = entryOf(categories, category);
  return known ? translate(known.hint) : '';
}

/**
 * Falls back to the bell, so the caller receives an icon name even for a category outside the
 * table.
 */
export const categoryIcon = (category: string): IconName => entryOf(categories, category)?.icon ?? 'Bell';
