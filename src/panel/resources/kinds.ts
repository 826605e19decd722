/*
 * Holds, as plain data, what the panel needs to list and edit each kind of record. A section name
 * leads through `resourceKindOf` to a kind, and the kind leads to its title, icon and form fields
 * in `resourceKinds` and to its label in `addButtonLabel`. The type of a field leads on to
 * `resourceOptions` where the choices are fixed, and `moneyKeys` names the fields that hold
 * grosze. The tables keep no state and are tied together by their keys, so a new kind has to be
 * added to several of them at once.
 */
import type { BootstrapData } from '../../core/records';
import type { ResourceKind } from '../../core/screen-props';
import { entryOf } from '../../core/tables';
import { allPhotoLabels, type IconName } from '../../ui';
import { text } from '../../ui/translation';

/** How the generic form edits one field. */
export type ResourceFieldType =
  | 'text'
  | 'textarea'
  | 'email'
  | 'number'
  | 'date'
  | 'datetime-local'
  | 'checkbox'
  | 'color'
  | 'photo'
  | 'category'
  | 'staff'
  | 'rooms'
  | 'groups'
  | 'branches'
  | 'participants'
  | 'delivery'
  | 'audience'
  | 'taskstatus'
  | 'priority'
  | 'eventtype'
  | 'leadstatus'
  | 'availabilitystatus'
  | 'workflowevent'
  | 'workflowaction'
  | 'occstatus';

/** `initial` is what a new record starts with. Only text areas and check boxes may stay empty without `optional`. */
export type ResourceField<Key = string> = readonly [
  key: Key,
  label: string,
  type: ResourceFieldType,
  initial?: string | number | boolean,
  optional?: 'optional',
];

/**
 * Generic over the kind so that the keys of `fields` are limited to the properties of that kind's
 * own record: a key the record type lacks does not compile. `NonNullable` strips a possibly absent
 * list from the data set, and `[number]` then takes the type of one of its rows. The check covers
 * names only; whether a field's type and initial value suit the property is left to whoever writes
 * the entry.
 */
interface ResourceSchema<Kind extends ResourceKind> {
  /**
   * Has to read well alone and at the start of a phrase: for a kind without rows the list appends
   * to it, as in `Zadania — jeszcze pusto`. It goes through `translate` when drawn, not here.
   */
  title: string;
  /**
   * The list shows it when there are no records of the kind at all; when a filter merely hides
   * them, a search icon takes its place.
   */
  icon: IconName;
  desc: string;
  /** In the order of the form. */
  fields: readonly ResourceField<keyof NonNullable<BootstrapData[Kind]>[number]>[];
}

/** The amounts of money: whole grosze in the records; read what the form holds with `readGrosze`. */
export const moneyKeys: readonly string[] = ['price', 'amount', 'hourly_cost', 'hourly_rate'];

export const resourceKinds = {
  participants: {
    title: text('Uczestnicy'),
    icon: 'Users',
    desc: text('Ludzie, dla których tworzysz nowe możliwości.'),
    fields: [
      ['name', text('Imię i nazwisko'), 'text'],
      ['birth_date', text('Data urodzenia'), 'date'],
      ['email', text('E-mail (opcjonalnie)'), 'email', '', 'optional'],
      ['phone', text('Telefon (opcjonalnie)'), 'text', '', 'optional'],
      ['notes', text('Notatka organizacyjna'), 'textarea'],
    ],
  },
  groups: {
    title: text('Grupy i zajęcia'),
    icon: 'Layers3',
    desc: text('Każda pasja ma tu swoje miejsce.'),
    fields: [
      ['name', text('Nazwa grupy'), 'text'],
      ['category', text('Kategoria'), 'category'],
      ['instructor_id', text('Prowadzący'), 'staff'],
      ['room_id', text('Sala'), 'rooms'],
      ['capacity', text('Liczba miejsc'), 'number', 12],
      ['price', text('Opłata za zapis (grosze)'), 'number', 14900],
      ['age_min', text('Wiek od'), 'number', 6],
      ['age_max', text('Wiek do'), 'number', 16],
      ['level', text('Poziom'), 'text', text('Początkujący')],
      ['description', text('Opis'), 'textarea'],
      ['image', text('Zdjęcie'), 'photo', 'sport'],
      ['delivery', text('Forma zajęć'), 'delivery', 'stationary'],
      ['online_url', text('Link do spotkania online (https://…)'), 'text', ''],
      ['published', text('Publikuj ofertę'), 'checkbox', false],
    ],
  },
  programs: {
    title: text('Programy'),
    icon: 'BookOpen',
    desc: text('Dobrze zaplanowana droga od ciekawości do umiejętności.'),
    fields: [
      ['name', text('Nazwa programu'), 'text'],
      ['category', text('Kategoria'), 'category'],
      ['description', text('Opis'), 'textarea'],
      ['age_min', text('Wiek od'), 'number', 6],
      ['age_max', text('Wiek do'), 'number', 16],
      ['level', text('Poziom'), 'text', text('Początkujący')],
    ],
  },
  branches: {
    title: text('Twoje placówki'),
    icon: 'Building2',
    desc: text('Jedna organizacja. Wiele miejsc do rozwoju.'),
    fields: [
      ['name', text('Nazwa placówki'), 'text'],
      ['address', text('Adres'), 'text'],
      ['city', text('Miasto'), 'text'],
    ],
  },
  rooms: {
    title: text('Sale i obiekty'),
    icon: 'MapPin',
    desc: text('Przestrzeń na każde zajęcia.'),
    fields: [
      ['name', text('Nazwa sali'), 'text'],
      ['branch_id', text('Placówka'), 'branches'],
      ['capacity', text('Liczba miejsc'), 'number', 20],
      ['hourly_cost', text('Koszt godzinowy (grosze)'), 'number', 0],
    ],
  },
  staff: {
    title: text('Kadra'),
    icon: 'UserRoundCheck',
    desc: text('Ludzie, którzy inspirują.'),
    fields: [
      ['name', text('Imię i nazwisko'), 'text'],
      ['user_id', text('Powiązane konto prowadzącego'), 'staff', '', 'optional'],
      ['email', text('E-mail'), 'email', '', 'optional'],
      ['role', text('Stanowisko'), 'text', text('Instruktor')],
      ['hourly_rate', text('Stawka godzinowa (grosze)'), 'number', 10000],
      ['qualifications', text('Kwalifikacje'), 'textarea'],
      ['public_profile', text('Zgoda na publikację profilu kadry'), 'checkbox', false],
    ],
  },
  invoices: {
    title: text('Płatności'),
    icon: 'Wallet',
    desc: text('Przejrzyste rozliczenia. Więcej spokoju.'),
    fields: [
      ['name', text('Numer należności'), 'text'],
      ['participant_id', text('Uczestnik'), 'participants'],
      ['amount', text('Kwota (grosze)'), 'number', 14900],
      ['due', text('Termin płatności'), 'date'],
      ['description', text('Opis'), 'textarea'],
    ],
  },
  documents: {
    title: text('Dokumenty i zgody'),
    icon: 'Files',
    desc: text('Wszystko, co ważne, w bezpiecznym miejscu.'),
    fields: [
      ['name', text('Nazwa dokumentu'), 'text'],
      ['body', text('Treść'), 'textarea'],
      ['required', text('Wymagana akceptacja'), 'checkbox', true],
      ['audience', text('Odbiorcy'), 'audience'],
    ],
  },
  skills: {
    title: text('Postępy i osiągnięcia'),
    icon: 'Award',
    desc: text('Małe kroki. Wielkie możliwości.'),
    fields: [
      ['name', text('Umiejętność / osiągnięcie'), 'text'],
      ['participant_id', text('Uczestnik'), 'participants'],
      ['description', text('Opis obserwacji'), 'textarea'],
      ['level', text('Postęp (0–100)'), 'number', 20],
      ['approved', text('Udostępnij opiekunowi'), 'checkbox', false],
    ],
  },
  tasks: {
    title: text('Zadania'),
    icon: 'ListTodo',
    desc: text('Dobra organizacja zaczyna się od prostego kroku.'),
    fields: [
      ['name', text('Nazwa zadania'), 'text'],
      ['description', text('Opis'), 'textarea'],
      ['due', text('Termin'), 'date'],
      ['status', text('Status'), 'taskstatus', 'todo'],
      ['priority', text('Priorytet'), 'priority', 'normal'],
    ],
  },
  events: {
    title: text('Obozy i wydarzenia'),
    icon: 'Tent',
    desc: text('Wspomnienia, które zostają na dłużej.'),
    fields: [
      ['name', text('Nazwa wydarzenia'), 'text'],
      ['type', text('Typ'), 'eventtype', 'camp'],
      ['start', text('Od'), 'date'],
      ['end', text('Do'), 'date'],
      ['location', text('Miejsce'), 'text'],
      ['capacity', text('Liczba miejsc'), 'number', 30],
      ['price', text('Opłata (grosze)'), 'number', 79000],
      ['description', text('Opis'), 'textarea'],
      ['published', text('Publikuj ofertę'), 'checkbox', false],
    ],
  },
  products: {
    title: text('Sklep i wyposażenie'),
    icon: 'ShoppingBag',
    desc: text('Przygotuj się na nowe przygody.'),
    fields: [
      ['name', text('Nazwa produktu'), 'text'],
      ['description', text('Opis'), 'textarea'],
      ['price', text('Cena (grosze)'), 'number', 4900],
      ['stock', text('Stan magazynowy'), 'number', 10],
      ['image', text('Zdjęcie'), 'photo', 'sport'],
      ['published', text('Publikuj'), 'checkbox', false],
    ],
  },
  leads: {
    title: text('CRM i kontakty'),
    icon: 'ContactRound',
    desc: text('Każda relacja zaczyna się od rozmowy.'),
    fields: [
      ['name', text('Imię i nazwisko / firma'), 'text'],
      ['email', text('E-mail'), 'email', '', 'optional'],
      ['phone', text('Telefon'), 'text', '', 'optional'],
      ['message', text('Notatka'), 'textarea'],
      ['status', text('Etap kontaktu'), 'leadstatus', 'new'],
    ],
  },
  support: {
    title: text('Pomoc i zgłoszenia'),
    icon: 'CircleHelp',
    desc: text('Jesteśmy blisko, gdy potrzebujesz wsparcia.'),
    fields: [
      ['name', text('Temat zgłoszenia'), 'text'],
      ['description', text('Opisz problem'), 'textarea'],
      ['priority', text('Priorytet'), 'priority', 'normal'],
    ],
  },
  lesson_plans: {
    title: text('Konspekty i materiały'),
    icon: 'NotebookPen',
    desc: text('Dobre zajęcia zaczynają się od pomysłu.'),
    fields: [
      ['name', text('Temat konspektu'), 'text'],
      ['group_id', text('Grupa'), 'groups'],
      ['body', text('Plan zajęć'), 'textarea'],
    ],
  },
  availability: {
    title: text('Dyspozycyjność'),
    icon: 'Clock3',
    desc: text('Twój czas pod kontrolą.'),
    fields: [
      ['name', text('Opis'), 'text'],
      ['staff_id', text('Prowadzący'), 'staff'],
      ['start', text('Początek'), 'datetime-local'],
      ['end', text('Koniec'), 'datetime-local'],
      ['status', text('Status'), 'availabilitystatus', 'available'],
    ],
  },
  workflows: {
    title: text('Automatyzacje'),
    icon: 'Workflow',
    desc: text('Proste reguły, które wspierają organizację.'),
    fields: [
      ['name', text('Nazwa reguły'), 'text'],
      ['event', text('Kiedy'), 'workflowevent', 'participant.enrolled'],
      ['action', text('Wykonaj'), 'workflowaction', 'create_task'],
      ['message', text('Treść zadania / powiadomienia'), 'textarea'],
      ['enabled', text('Włącz regułę'), 'checkbox', false],
    ],
  },
  sites: {
    title: text('Strona Twojej placówki'),
    icon: 'PanelsTopLeft',
    desc: text('Pokaż światu, co Was inspiruje.'),
    fields: [
      ['name', text('Nazwa strony'), 'text'],
      ['title', text('Nagłówek'), 'text'],
      ['description', text('Opis'), 'textarea'],
      ['hero', text('Zdjęcie hero'), 'photo', 'hero'],
      ['color', text('Kolor marki'), 'color', '#5D5FEF'],
      ['published', text('Publikuj stronę'), 'checkbox', false],
    ],
  },
} as const satisfies { [Kind in ResourceKind]: ResourceSchema<Kind> };

/** The kind behind a section of the panel; searches walk the sections in this order. */
export const sectionResourceKind: Readonly<Record<string, ResourceKind>> = {
  uczestnicy: 'participants',
  grupy: 'groups',
  programy: 'programs',
  placowki: 'branches',
  obiekty: 'rooms',
  kadra: 'staff',
  platnosci: 'invoices',
  dokumenty: 'documents',
  postepy: 'skills',
  zadania: 'tasks',
  obozy: 'events',
  sklep: 'products',
  crm: 'leads',
  pomoc: 'support',
  materialy: 'lesson_plans',
  dyspozycyjnosc: 'availability',
  automatyzacje: 'workflows',
  strona: 'sites',
};

/**
 * Gives undefined for a section without a kind of its own, so callers have to handle that case:
 * `grupy` gives `groups`, while a section that is not in the table gives nothing. The compiler
 * does not notice a kind left out of `sectionResourceKind`, because that table is keyed by any
 * string; such a kind would simply not be found from a section.
 */
export function resourceKindOf(section: string): ResourceKind | undefined {
  // `entryOf` is used instead of plain indexing because the section is an arbitrary string: a name
  // such as `constructor` would otherwise reach a property inherited from `Object.prototype`.
  return entryOf(sectionResourceKind, section);
}

/**
 * Whole phrases rather than a verb joined to the title, since Polish changes the noun: the title
 * `Uczestnicy` becomes `Dodaj uczestnika`. `satisfies` makes a kind without a label a compile
 * error, so the list can look one up for whichever kind it shows. The same label serves the button
 * of the page and the one in the empty list.
 */
export const addButtonLabel = {
  participants: text('Dodaj uczestnika'),
  groups: text('Dodaj grupę'),
  programs: text('Dodaj program'),
  branches: text('Dodaj placówkę'),
  rooms: text('Dodaj salę'),
  staff: text('Dodaj osobę do kadry'),
  invoices: text('Dodaj należność'),
  documents: text('Dodaj dokument'),
  skills: text('Dodaj postęp'),
  tasks: text('Dodaj zadanie'),
  events: text('Dodaj wydarzenie'),
  products: text('Dodaj produkt'),
  leads: text('Dodaj kontakt'),
  support: text('Dodaj zgłoszenie'),
  lesson_plans: text('Dodaj konspekt'),
  availability: text('Dodaj dyspozycyjność'),
  workflows: text('Dodaj automatyzację'),
  sites: text('Dodaj stronę'),
} satisfies Record<ResourceKind, string>;

/** Stored value, then label, in the order offered. */
type ResourceOption = readonly [value: string, label: string];

/**
 * Keyed by field type, not by field, so `priority` serves both tasks and support requests, and a
 * change to it reaches both forms. The first part of a pair is what the record holds and the
 * second is what people read: a task stores `progress` and shows `W trakcie`. A label can be
 * reworded freely, but changing a stored value would leave existing records with one that is no
 * longer offered. The table is partial: types such as `text`, `staff` or `occstatus` have no
 * entry, so a lookup may give undefined. The photo pairs come straight from `allPhotoLabels`,
 * keeping its order.
 */
export const resourceOptions: Partial<Record<ResourceFieldType, readonly ResourceOption[]>> = {
  delivery: [
    ['stationary', text('Stacjonarnie')],
    ['online', text('Online')],
    ['hybrid', text('Hybrydowo')],
  ],
  audience: [
    ['all', text('Wszyscy')],
    ['staff', text('Kadra')],
    ['family', text('Rodziny')],
  ],
  taskstatus: [
    ['todo', text('Do zrobienia')],
    ['progress', text('W trakcie')],
    ['done', text('Gotowe')],
  ],
  priority: [
    ['low', text('Niski')],
    ['normal', text('Normalny')],
    ['high', text('Wysoki')],
  ],
  eventtype: [
    ['camp', text('Obóz')],
    ['workshop', text('Warsztat')],
    ['event', text('Wydarzenie')],
    ['tournament', text('Turniej')],
    ['course', text('Kurs')],
  ],
  leadstatus: [
    ['new', text('Nowy')],
    ['contact', text('Kontakt')],
    ['offer', text('Oferta')],
    ['won', text('Pozyskany')],
    ['closed', text('Zamknięty')],
  ],
  availabilitystatus: [
    ['available', text('Dostępny')],
    ['leave', text('Nieobecny')],
  ],
  workflowevent: [
    ['participant.enrolled', text('Nowy zapis')],
    ['absence.reported', text('Nieobecność')],
    ['payment.confirmed', text('Potwierdzona wpłata')],
    ['class.changed', text('Zmiana zajęć')],
  ],
  workflowaction: [
    ['create_task', text('Utwórz zadanie')],
    ['notify_admin', text('Powiadom administrację')],
  ],
  photo: Object.entries(allPhotoLabels),
};
