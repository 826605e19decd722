/*
 * Groups the questions and answers by subject under fixed keys, each group with its own title. The
 * questions have the shape that `Questions` draws, so a group's list can be handed to it as it
 * stands.
 */
import type { Question } from '../parts/Questions';

/**
 * `satisfies` at the end checks the shape without widening the type. The keys `families`,
 * `payments`, `data` and `ai` stay known, so a misspelled group fails the type check, which an
 * annotation as `Record<string, …>` would let through. It also makes each entry a pair of question
 * and answer and not a loose array of strings. Keep questions distinct within a group, because
 * `Questions` uses them as keys.
 */
export const faqGroups = {
  families: {
    title: 'Rodzice i uczestnicy',
    questions: [
      [
        'Czy rodzic widzi dzieci w różnych organizacjach?',
        'Tak. Rodzinny kalendarz łączy zajęcia ze wszystkich organizacji, w których rodzic ma konto, a żadna z nich nie widzi danych pozostałych.',
      ],
      [
        'Jak zgłosić nieobecność?',
        'Otwórz zajęcia w aplikacji i wybierz „Zgłoś nieobecność”. Jeśli pozwalają na to zasady organizatora, otrzymasz kredyt odrabiania.',
      ],
    ],
  },
  payments: {
    title: 'Płatności i faktury',
    questions: [
      [
        'Jak działają płatności online?',
        'Płacisz na stronie operatora płatności. Zapis zostaje potwierdzony po zweryfikowaniu wpłaty.',
      ],
      ['Czy Orvano przechowuje dane kart?', 'Nie. Dane karty zostają u operatora płatności.'],
      [
        'Jak wystawić fakturę?',
        'Administrator sprawdza podgląd faktury i go zatwierdza. Wystawiony dokument czeka w panelu jako plik PDF.',
      ],
    ],
  },
  data: {
    title: 'Dane i bezpieczeństwo',
    questions: [
      [
        'Czy dane mojej placówki są oddzielone od innych?',
        'Tak. Każde zapytanie obejmuje tylko Twoją organizację, a dane dzieci widzą wyłącznie uprawnione role.',
      ],
      [
        'Czy mogę przenieść dane z innego systemu?',
        'Tak, przez import CSV z podglądem, sprawdzeniem danych i raportem błędów. Potrzebujesz legalnie uzyskanego eksportu z dotychczasowego systemu.',
      ],
      [
        'Czy mogę pobrać wszystkie swoje dane?',
        'Tak. Właściciel może przygotować w ustawieniach eksport danych organizacji.',
      ],
    ],
  },
  ai: {
    title: 'Orva AI',
    questions: [
      [
        'Czy AI podejmuje decyzje za mnie?',
        'Nie, asystent tylko proponuje. Każdą zmianę, wiadomość i zwrot zatwierdza osoba, która ma do tego uprawnienia.',
      ],
      ['Czy muszę korzystać z AI?', 'Nie. Asystenta można wyłączyć dla całej organizacji.'],
    ],
  },
} satisfies Record<string, { title: string; questions: Question[] }>;
