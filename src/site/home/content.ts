/*
 * Holds the texts and icon names that the home page sections map over. The entries are tuples read
 * by position, so the order of the fields matters as much as their values. Their order in each
 * array is the order on the page, and the sections use a title, name or word as the key, so these
 * must stay unique within an array.
 */
import type { IconName, Tone } from '../../ui';
import type { Lane } from '../parts/lanes';
import type { Question } from '../parts/Questions';

/**
 * The line continues the title as one phrase, as in "Pełna organizacja" and "i automatyzacja". The
 * lane ends up in a class name: "violet" gives lane-violet.
 */
export const heroBenefits: readonly [icon: IconName, title: string, line: string, lane: Lane][] = [
  ['CalendarCheck', 'Pełna organizacja', 'i automatyzacja', 'violet'],
  ['Users', 'Wygodna komunikacja', 'z uczestnikami', 'pink'],
  ['ChartNoAxesCombined', 'Więcej czasu', 'na rozwój', 'gold'],
  ['ShieldCheck', 'Bezpieczny dostęp', 'dla każdej roli', 'green'],
];

/**
 * HomeHero uses the word itself as the key and puts a star between neighbours.
 */
export const heroWords = ['Sport', 'Edukacja', 'Sztuka', 'Technologia', 'Wszystko razem'];

/**
 * QuickStories prints the same note about configuration under each name, so the tuple has no field
 * for it.
 */
export const providerBadges: readonly [icon: IconName, name: string, lane: Lane][] = [
  ['Sparkles', 'Mirelo', 'gold'],
  ['Orbit', 'OpenAI', 'violet'],
  ['Asterisk', 'Claude', 'pink'],
];

/**
 * Tones repeat, with "blue" on the first and the sixth card, so only the title can tell the cards
 * apart.
 */
export const featureCards: readonly [icon: IconName, title: string, line: string, tone: Tone][] = [
  ['CalendarDays', 'Zajęcia i kalendarz', 'Jeden grafik, który sam wskazuje konflikty.', 'blue'],
  ['Users', 'Uczestnicy i rodziny', 'Wspólna kartoteka, zapisy i dostęp opiekunów.', 'purple'],
  ['Wallet', 'Należności i rozliczenia', 'Terminy, historia wpłat i zestawienia.', 'green'],
  ['MessageCircle', 'Komunikacja', 'Wiadomości przy grupie i sprawie, której dotyczą.', 'pink'],
  ['ClipboardCheck', 'Obecności i odrabianie', 'Dziennik i kredyty odrabiania pod kontrolą.', 'orange'],
  ['ChartNoAxesCombined', 'Dane, które pomagają', 'Frekwencja, aktywni uczestnicy i wyniki.', 'blue'],
  ['UserRoundCheck', 'Zespół, który się wspiera', 'Zastępstwa za zgodą prowadzącego i po akceptacji.', 'purple'],
  ['NotebookPen', 'Materiały z dalszym ciągiem', 'Publikacje dla rodzin, historia i potwierdzenia zadań.', 'green'],
];

/**
 * Each entry is the question first, then its answer.
 */
export const homeFaq: readonly Question[] = [
  [
    'Czy Orvano jest tylko dla klubów sportowych?',
    'Nie. Tak samo dobrze służy szkołom językowym, muzycznym i tanecznym, pracowniom robotyki i sztuki oraz organizatorom obozów.',
  ],
  [
    'Jak działają płatności online i asystent?',
    'Każdego dostawcę konfiguruje administrator. Do czasu konfiguracji i weryfikacji usługa jest oznaczona jako niedostępna.',
  ],
  [
    'Czy mogę przenieść dane z innego systemu?',
    'Tak, przez import CSV z podglądem, sprawdzeniem danych i raportem błędów.',
  ],
  [
    'Czy dane mojej organizacji są oddzielone od innych?',
    'Tak. Każde zapytanie dotyczy tylko Twojej organizacji, a dane dzieci widzą wyłącznie uprawnione role.',
  ],
];
