/*
 * Holds the topics and the questions that come with the platform, each text as a Polish and
 * English pair. The topics drive both the types and the running code: Topic is derived from their
 * keys, and topicIds gives the order of lists and the values accepted from a request. The ready
 * questions are also the source for restoring a text that an organization has edited, so they have
 * to stay unchanged while the server runs.
 */
import type { Pair } from './language';

/**
 * The order of the keys is the order readers see, since currentQuestions and the topic lists
 * follow it. With satisfies the entries are checked but the exact keys are kept; a plain Record
 * annotation would widen Topic to any string.
 */
export const topics = {
  zapisy: { title: ['Zapisy', 'Enrollment'], icon: 'UserPlus' },
  nieobecnosci: { title: ['Nieobecności', 'Absences'], icon: 'CalendarX2' },
  platnosci: { title: ['Płatności', 'Payments'], icon: 'Wallet' },
  zajecia: { title: ['Na zajęciach', 'In class'], icon: 'Shirt' },
} satisfies Record<string, { title: Pair; icon: string }>;

/**
 * Follows the object above, so a new key there becomes a valid topic at once, and removing one
 * makes the questions that still use it fail to compile.
 */
export type Topic = keyof typeof topics;

/**
 * The cast is needed because Object.keys is typed as plain strings. Keys come back in the order
 * they are written, here zapisy, nieobecnosci, platnosci, zajecia; a key made only of digits would
 * jump to the front.
 */
export const topicIds = Object.keys(topics) as Topic[];

/**
 * The shape of a ready question, without any state. Version, source and the flags belong to the
 * stored question that each organization has.
 */
export interface Question {
  /**
   * Ties a stored question to its ready text: restoring looks it up by this id, and the seed lists
   * and tests name it too. Changing one cuts existing stored questions off from their original.
   * Questions written by an organization get a random UUID instead.
   */
  id: string;
  /**
   * Has to be one of the keys of topics, because readerView takes the topic's title from there
   * without a check.
   */
  topic: Topic;
  /**
   * Polish comes first and must be filled in, because it is what readers get when the English side
   * is empty.
   */
  question: Pair;
  /**
   * The same kind of pair as the question. The length limits of the paths, 3 to 4000 characters
   * for Polish, apply to sent edits and not to the texts written here.
   */
  answer: Pair;
}

/** What the platform offers every organization. */
export const readyQuestions: Question[] = [
  {
    id: 'jak-zapisac',
    topic: 'zapisy',
    question: ['Jak zapisać dziecko na zajęcia?', 'How do I enroll my child?'],
    answer: [
      'W aplikacji otwórz „Odkrywaj”, wybierz grupę i naciśnij „Zapisz się”. Po potwierdzeniu zajęcia pojawią się w kalendarzu.',
      'Open “Discover” in the app, choose a group and press “Sign up”. Once you confirm, the classes appear in your calendar.',
    ],
  },
  {
    id: 'pelna-grupa',
    topic: 'zapisy',
    question: ['Co zrobić, gdy w grupie nie ma miejsc?', 'What if the group is full?'],
    answer: [
      'Dołącz do listy oczekujących. Gdy zwolni się miejsce, dostaniesz powiadomienie i 24 godziny na potwierdzenie.',
      'Join the waiting list. When a place opens up, you get a notification and 24 hours to confirm.',
    ],
  },
  {
    id: 'zmiana-grupy',
    topic: 'zapisy',
    question: ['Czy można zmienić grupę w trakcie roku?', 'Can we change groups during the year?'],
    answer: [
      'Tak, jeśli w nowej grupie jest miejsce. Napisz do nas, a przeniesiemy zapis i wyjaśnimy rozliczenie.',
      'Yes, if the new group has a place. Message us and we will transfer the enrollment and explain the settlement.',
    ],
  },
  {
    id: 'rezygnacja',
    topic: 'zapisy',
    question: ['Jak zrezygnować z zajęć?', 'How do we leave a group?'],
    answer: [
      'Napisz do nas, od kiedy dziecko przestaje chodzić. Opłaty rozliczymy zgodnie z regulaminem.',
      'Tell us when your child stops attending. We will settle the fees according to our terms.',
    ],
  },
  {
    id: 'zgloszenie-nieobecnosci',
    topic: 'nieobecnosci',
    question: ['Jak zgłosić nieobecność?', 'How do I report an absence?'],
    answer: [
      'Na ekranie „Start” naciśnij „Zgłoś nieobecność” i wybierz termin. Prowadzący zobaczy to na liście obecności.',
      'Press “Report absence” on the “Home” screen and choose the date. The instructor will see it on the attendance list.',
    ],
  },
  {
    id: 'odrabianie',
    topic: 'nieobecnosci',
    question: ['Czy opuszczone zajęcia można odrobić?', 'Can a missed class be made up?'],
    answer: [
      'Tak, jeśli nieobecność została zgłoszona na czas. Wolne terminy znajdziesz w sekcji „Odrabianie”.',
      'Yes, if the absence was reported in time. You will find free dates under “Make-up class”.',
    ],
  },
  {
    id: 'odwolane-zajecia',
    topic: 'nieobecnosci',
    question: ['Skąd się dowiem, że zajęcia są odwołane?', 'How will I know that a class is cancelled?'],
    answer: [
      'Wyślemy powiadomienie, a termin w kalendarzu zostanie oznaczony jako odwołany.',
      'We will send a notification, and the calendar will show the class as cancelled.',
    ],
  },
  {
    id: 'sposoby-platnosci',
    topic: 'platnosci',
    question: ['Jak mogę zapłacić?', 'How can I pay?'],
    answer: [
      'W sekcji „Płatności” zapłacisz online, na przykład kodem BLIK, albo skopiujesz dane do zwykłego przelewu.',
      'Under “Payments” you can pay online, with BLIK for example, or copy the details for a bank transfer.',
    ],
  },
  {
    id: 'brak-przelewu',
    topic: 'platnosci',
    question: ['Dlaczego nie widzę swojego przelewu?', "Why can't I see my transfer?"],
    answer: [
      'Przelew pojawia się po zaksięgowaniu, zwykle w ciągu 1–2 dni roboczych. Jeśli minęło więcej czasu, wyślij nam potwierdzenie.',
      'A transfer shows once it is booked, usually within 1–2 working days. If it takes longer, send us the confirmation.',
    ],
  },
  {
    id: 'faktura',
    topic: 'platnosci',
    question: ['Czy mogę dostać fakturę?', 'Can I get an invoice?'],
    answer: [
      'Tak. Napisz do nas i podaj dane nabywcy. Gotową fakturę pobierzesz z historii płatności.',
      "Yes. Message us with the buyer's details. You can then download it from your payment history.",
    ],
  },
  {
    id: 'co-zabrac',
    topic: 'zajecia',
    question: ['Co zabrać na pierwsze zajęcia?', 'What should we bring to the first class?'],
    answer: [
      'Wygodny strój, obuwie na zmianę i wodę. O pozostałych rzeczach powie prowadzący.',
      'Comfortable clothes, a change of shoes and water. The instructor will tell you about anything else.',
    ],
  },
  {
    id: 'kto-odbiera',
    topic: 'zajecia',
    question: ['Kto może odebrać dziecko po zajęciach?', 'Who may collect my child after class?'],
    answer: [
      'Opiekunowie oraz osoby, które upoważnisz w sekcji „Bezpieczeństwo dziecka”.',
      'Guardians, and the people you authorize under “Child safety”.',
    ],
  },
];
