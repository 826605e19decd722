import type { Article } from './article';

/** For those who stand in the hall, and for the office that helps them. */
export const teamArticles: Article[] = [
  {
    slug: 'lista-obecnosci',
    category: 'zajecia',
    icon: 'ClipboardCheck',
    audiences: ['instructor', 'staff'],
    recommendedTo: ['instructor'],
    title: ['Sprawdzanie obecności', 'Taking attendance'],
    summary: [
      'Oznacz całą grupę w minutę, także w sali bez zasięgu.',
      'Mark the whole group in a minute, even in a hall without signal.',
    ],
    steps: [
      ['Otwórz listę obecności i wybierz zajęcia.', 'Open the attendance list and choose the class.'],
      [
        'Dotknij statusu, aby przejść do kolejnego. Pod trzema kropkami są wszystkie statusy i notatka.',
        'Tap a status to move to the next one. The three dots hold every status and a note.',
      ],
      [
        'Resztę grupy oznaczysz naraz: „Oznacz nieoznaczonych jako obecnych”.',
        'One button marks everybody who is left as present.',
      ],
      ['Naciśnij „Zapisz obecność”.', 'Save the attendance.'],
    ],
    tips: [
      [
        'Jeśli ktoś zmienił listę w tym samym czasie, odśwież dane, sprawdź statusy i zapisz ponownie.',
        'If somebody changed the list at the same time, refresh it, check the statuses and save again.',
      ],
      [
        'Aplikacja na telefonie zachowa listę zapisaną bez internetu i wyśle ją po powrocie zasięgu.',
        'The phone app keeps a list saved offline and sends it when the signal is back.',
      ],
      ['Notatki o uczestnikach mogą zobaczyć ich opiekunowie.', 'Guardians can see the notes about their children.'],
    ],
    links: [['obecnosci', ['Obecności', 'Attendance']]],
  },
  {
    slug: 'skanowanie-qr',
    category: 'zajecia',
    icon: 'ScanQrCode',
    audiences: ['instructor', 'staff'],
    recommendedTo: ['instructor'],
    title: ['Skanowanie kodów QR', 'Scanning QR codes'],
    summary: [
      'Potwierdzaj obecność przy wejściu kodem z aplikacji rodzica.',
      "Confirm attendance at the door with the code from a parent's app.",
    ],
    steps: [
      [
        'Na liście obecności wybierz zajęcia i naciśnij „Skanuj kody QR”.',
        'On the attendance list choose the class and start scanning.',
      ],
      [
        'Zezwól na użycie aparatu i skieruj go na kod. Obecność zapisze się sama.',
        'Allow the camera and point it at the code. Attendance is saved by itself.',
      ],
      [
        'Gdy aparat nie działa, wpisz 8 cyfr widocznych pod kodem i naciśnij „Potwierdź”.',
        'If the camera does not work, type the 8 digits below the code and press “Confirm”.',
      ],
    ],
    tips: [
      [
        'Skanować można od 30 minut przed rozpoczęciem do 30 minut po zakończeniu zajęć.',
        'Codes can be scanned from 30 minutes before a class until 30 minutes after it.',
      ],
      [
        'Kod zmienia się co 30 sekund. Jeśli został odrzucony, poproś o aktualny, a nie o zrzut ekranu.',
        'The code changes every 30 seconds. If it is refused, ask for the current one, not a screenshot.',
      ],
    ],
    links: [['obecnosci', ['Obecności', 'Attendance']]],
  },
  {
    slug: 'dyspozycyjnosc',
    category: 'zajecia',
    icon: 'CalendarClock',
    audiences: ['instructor'],
    recommendedTo: ['instructor'],
    title: ['Dyspozycyjność i zastępstwa', 'Availability and substitutions'],
    summary: [
      'Daj znać, kiedy możesz prowadzić zajęcia, a kiedy potrzebujesz zastępstwa.',
      'Say when you can teach and when you need a substitute.',
    ],
    steps: [
      ['W sekcji „Dyspozycyjność” naciśnij „Dodaj przedział”.', 'Under “Availability” add a period.'],
      [
        'Wybierz rodzaj — dostępność albo nieobecność — podaj początek i koniec, a potem zapisz.',
        'Choose availability or absence, enter the start and the end, and save.',
      ],
      [
        'Do każdych zajęć, których nie poprowadzisz, wyślij osobną prośbę: „Zgłoś zastępstwo”.',
        'For each class that you cannot teach, press “Request a substitute”.',
      ],
    ],
    tips: [
      [
        'Nieobecność blokuje nowe przypisania, ale nie zdejmuje Cię z już zaplanowanych zajęć.',
        'An absence blocks new assignments but does not take you off classes already planned.',
      ],
      [
        'Obsada zmienia się dopiero, gdy zastępca przyjmie propozycję, a organizator ją zatwierdzi.',
        'Staffing changes only when the substitute has accepted and the organizer has approved.',
      ],
    ],
    links: [
      ['dyspozycyjnosc', ['Dyspozycyjność', 'Availability']],
      ['obsada', ['Zastępstwa', 'Substitutions']],
    ],
  },
  {
    slug: 'biblioteka-cwiczen',
    category: 'zajecia',
    icon: 'Dumbbell',
    audiences: ['instructor', 'staff'],
    module: 'learning',
    title: ['Biblioteka ćwiczeń', 'The exercise library'],
    summary: [
      'Dodaj gotowe ćwiczenie do konspektu albo wyślij je rodzinom.',
      'Add a ready exercise to a lesson plan or send it to families.',
    ],
    steps: [
      [
        'Wybierz dyscyplinę i zawęź listę według wieku, poziomu lub sprzętu.',
        'Choose a discipline and narrow the list by age, level or equipment.',
      ],
      [
        'Otwórz ćwiczenie i naciśnij „Dodaj do konspektu” albo „Wyślij rodzinom”.',
        'Open an exercise, then add it to a lesson plan or send it to families.',
      ],
      [
        'Aby zmienić opis, naciśnij „Utwórz własną wersję”. Oryginał pozostanie bez zmian.',
        'To change the description, create your own version. The original stays as it is.',
      ],
    ],
    tips: [
      [
        'Rodzinom wyślesz tylko ćwiczenia oznaczone jako możliwe do wykonania w domu.',
        'Only exercises marked as suitable for home can be sent to families.',
      ],
      [
        'Zarchiwizowane ćwiczenie jest tylko do odczytu. Aby znów go używać, utwórz jego nową wersję.',
        'An archived exercise is read-only. To use it again, create a new version.',
      ],
    ],
    links: [['cwiczenia', ['Biblioteka ćwiczeń', 'Exercise library']]],
  },
  {
    slug: 'gotowe-odpowiedzi',
    category: 'komunikacja',
    icon: 'MessageSquareText',
    audiences: ['instructor', 'staff'],
    recommendedTo: ['staff'],
    title: ['Gotowe odpowiedzi w wiadomościach', 'Ready answers in messages'],
    summary: [
      'Odpowiadaj na powtarzające się pytania bez pisania wszystkiego od nowa.',
      'Answer recurring questions without typing everything again.',
    ],
    steps: [
      [
        'Otwórz rozmowę i przy polu wiadomości naciśnij „Gotowe odpowiedzi”.',
        'Open a conversation and press “Ready answers” beside the message field.',
      ],
      [
        'Wpisz słowo albo wybierz temat. W „FAQ organizacji” są odpowiedzi widoczne dla rodziców.',
        "Type a word or choose a topic. The organization's FAQ holds the answers that parents can see.",
      ],
      [
        'Naciśnij „Wstaw”, dopasuj tekst do sytuacji i dopiero wtedy wyślij.',
        'Press “Insert”, adapt the text to the situation and only then send it.',
      ],
    ],
    links: [['wiadomosci', ['Wiadomości', 'Messages']]],
  },
];
