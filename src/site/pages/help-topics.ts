/*
 * Lists the help topics as cards that carry steps in place of a text. The look of each card comes
 * from the same fields as other cards, with `steps` added on top.
 */
import type { CardContent } from './GridCard';

/**
 * The intersection adds `steps` as a required field, so a topic without them fails the type check,
 * while `text` may be left out, as it is throughout. The order of the steps matters where they
 * build on each other, as in setting up halls and staff before groups. Figures such as the 24
 * hours for a freed place are only words here, tied to no setting.
 */
export const helpTopics: readonly (CardContent & { steps: string[] })[] = [
  {
    icon: 'Rocket',
    title: 'Pierwsze kroki',
    steps: [
      'Uzupełnij w ustawieniach profil firmy i dane do faktur.',
      'Dodaj placówki, sale i kadrę albo zacznij od importu CSV.',
      'Utwórz kategorie, grupy i serie zajęć.',
      'Zaproś prowadzących i rodziców.',
    ],
    ground: 'dark',
    drawing: 'bend',
  },
  {
    icon: 'UserRoundPlus',
    title: 'Zapisy i lista oczekujących',
    steps: [
      'Rodzic zapisuje dziecko z katalogu lub ze strony placówki.',
      'Gdy brakuje miejsc, dziecko trafia na listę oczekujących.',
      'Zwolnione miejsce czeka na następną osobę przez 24 godziny.',
    ],
    tone: 'blue',
  },
  {
    icon: 'ClipboardCheck',
    title: 'Obecności i odrabianie',
    steps: [
      'Prowadzący zaznacza obecność w aplikacji.',
      'Zgłoszona nieobecność tworzy kredyt odrabiania.',
      'Kredyt wykorzystasz w pasującej grupie, zanim wygaśnie.',
    ],
    tone: 'orange',
  },
  {
    icon: 'Wallet',
    title: 'Płatności i faktury',
    steps: [
      'Administrator wpisuje klucze Przelewy24 lub Stripe w „Rozliczeniach online”.',
      'Należności i przypomnienia działają także bez operatora.',
      'Faktury wystawia Fakturownia, po Twoim podglądzie.',
    ],
    tone: 'green',
  },
  {
    icon: 'Smartphone',
    title: 'Aplikacja mobilna',
    steps: [
      'Pobierz aplikację na Android ze strony „Aplikacja mobilna”.',
      'Zaloguj się tym samym adresem e-mail co w przeglądarce.',
      'Włącz powiadomienia.',
    ],
    tone: 'pink',
  },
  {
    icon: 'ShieldCheck',
    title: 'Bezpieczeństwo i dane',
    steps: [
      'Administratorzy logują się dwuskładnikowo.',
      'Uprawnienia zawęzisz do modułów, oddziałów i grup.',
      'Eksport danych organizacji przygotujesz w ustawieniach.',
    ],
    tone: 'gold',
    ground: 'warm',
    drawing: 'court',
  },
];
