/*
 * Holds the help articles for parents, from enrolling a child through attendance to paying, as
 * plain data. Every entry has 'parent' as its sole audience, so articlesFor drops the whole list
 * for office roles, instructors and platform operators. library.ts puts this list first before its
 * sort by category, which keeps these entries ahead of others in the same category. Two entries
 * depend on a module and disappear while it is off; the rest are shown whatever the organization
 * has enabled.
 */
import type { Article } from './article';

/**
 * The order here is the order within a category, because the later sort leaves equal categories as
 * they stand. The pickup article needs 'pickup' and the pass article needs 'passes': with only
 * 'passes' enabled, six of the seven entries remain. Limits are written into the prose in both
 * languages, and the 24 hours for an offered place also appear in a tip of the enrollment article
 * in office.ts, so a change has to reach both files. 'platnosci' is used both as a category and as
 * a linked section, which are separate sets of keys.
 */
export const familyArticles: Article[] = [
  {
    slug: 'zapis-dziecka',
    category: 'zapisy',
    icon: 'UserPlus',
    audiences: ['parent'],
    title: ['Zapis dziecka na zajęcia', 'Enrolling a child in classes'],
    summary: [
      'Znajdź grupę dla swojego dziecka i zajmij w niej miejsce.',
      'Find a group for your child and take a place in it.',
    ],
    steps: [
      [
        'Sprawdź, czy dziecko jest w sekcji „Moja rodzina” i ma poprawną datę urodzenia.',
        'Check that your child is listed in “My family” with the right date of birth.',
      ],
      [
        'Otwórz „Odkrywaj”. W filtrach ustawisz wiek, dzień tygodnia i cenę.',
        'Open “Discover”. The filters let you set the age, the weekday and the price.',
      ],
      [
        'Przy wybranej grupie naciśnij „Zapisz się”, wskaż uczestnika i potwierdź zapis.',
        'Press “Sign up” at the group, choose the participant and confirm.',
      ],
    ],
    tips: [
      [
        'Każda grupa ma przedział wieku. Gdy dziecko się w nim nie mieści, zapytaj organizatora o inną.',
        'Every group has an age range. If your child is outside it, ask the organizer about another group.',
      ],
      [
        'Do tej samej grupy nie można zapisać się dwa razy. Zajęcia z obecnych zapisów są w kalendarzu.',
        'A child cannot join the same group twice. The calendar shows the classes they already attend.',
      ],
    ],
    links: [
      ['odkrywaj', ['Odkrywaj', 'Discover']],
      ['uczestnicy', ['Moja rodzina', 'My family']],
    ],
  },
  {
    slug: 'lista-oczekujacych',
    category: 'zapisy',
    icon: 'Hourglass',
    audiences: ['parent'],
    title: ['Lista oczekujących i oferta miejsca', 'The waiting list and offered places'],
    summary: [
      'Grupa jest pełna? Ustaw się w kolejce, a damy znać, gdy zwolni się miejsce.',
      'Is the group full? Join the queue and we will tell you when a place opens up.',
    ],
    steps: [
      [
        'Przy zapisie zaznacz „Jeśli zabraknie miejsc, dołącz do listy oczekujących”.',
        'When you sign up, tick the box that adds you to the waiting list if no place is left.',
      ],
      [
        'Gdy przyjdzie Twoja kolej, dostaniesz powiadomienie. Miejsce czeka 24 godziny.',
        'You get a notification when it is your turn. The place is held for 24 hours.',
      ],
      [
        'Otwórz „Rezerwacje” i przy ofercie wybierz „Potwierdź zapis” albo „Odrzuć”.',
        'Open “Bookings” and confirm or decline the offer.',
      ],
    ],
    tips: [
      [
        'Po odmowie lub upływie terminu oferta przechodzi do kolejnej osoby i nie można jej już przyjąć.',
        'Once declined or expired, the offer goes to the next person and can no longer be accepted.',
      ],
    ],
    links: [['rezerwacje', ['Rezerwacje', 'Bookings']]],
  },
  {
    slug: 'nieobecnosc-i-odrabianie',
    category: 'zajecia',
    icon: 'CalendarX2',
    audiences: ['parent'],
    recommendedTo: ['parent'],
    title: ['Nieobecność i odrabianie', 'Absences and make-up classes'],
    summary: [
      'Zgłoś nieobecność z wyprzedzeniem i odrób zajęcia w innym terminie.',
      'Report an absence ahead of time and make the class up on another date.',
    ],
    steps: [
      ['Na ekranie „Start” naciśnij „Zgłoś nieobecność”.', 'On the “Home” screen press “Report absence”.'],
      [
        'Wybierz dziecko i termin zajęć, podaj powód i potwierdź.',
        'Choose the child and the class date, give a reason and confirm.',
      ],
      [
        'Po zgłoszeniu na czas w sekcji „Odrabianie” pojawi się kredyt z datą ważności.',
        'If you reported in time, a credit with its expiry date appears under “Make-up class”.',
      ],
      [
        'Wybierz przy nim termin odrabiania i naciśnij „Zarezerwuj termin”.',
        'Choose a make-up date at the credit and book it.',
      ],
    ],
    tips: [
      [
        'Gdy na zgłoszenie jest już za późno, napisz do prowadzącego, żeby nie czekał na dziecko.',
        'If it is too late to report, message the instructor so that they do not wait for your child.',
      ],
      [
        'Kredyt wykorzystasz raz, przed końcem jego ważności, w grupie na odpowiednim poziomie.',
        'A credit can be used once, before it expires, in a group of a suitable level.',
      ],
    ],
    links: [
      ['', ['Start', 'Home']],
      ['odrabianie', ['Odrabianie', 'Make-up class']],
    ],
  },
  {
    slug: 'kod-qr-obecnosci',
    category: 'zajecia',
    icon: 'QrCode',
    audiences: ['parent'],
    recommendedTo: ['parent'],
    title: ['Kod QR obecności', 'The attendance QR code'],
    summary: [
      'Pokaż kod przy wejściu, a obecność zapisze się od razu.',
      'Show the code at the door and attendance is saved at once.',
    ],
    steps: [
      [
        'Na ekranie „Start” znajdź kartę „Kod obecności” i naciśnij „Pokaż kod”.',
        'Find the attendance code card on the “Home” screen and press “Show code”.',
      ],
      [
        'Jeśli masz kilkoro dzieci, wybierz to, które wchodzi na zajęcia.',
        'If you have several children, choose the one who is going in.',
      ],
      [
        'Pokaż ekran prowadzącemu. Gdy aparat nie odczyta kodu, podyktuj 8 cyfr spod niego.',
        'Show the screen to the instructor. If the camera cannot read the code, read out the 8 digits below it.',
      ],
    ],
    tips: [
      [
        'Kod zmienia się co 30 sekund i wymaga internetu, więc zrzut ekranu nie zadziała.',
        'The code changes every 30 seconds and needs a connection, so a screenshot will not work.',
      ],
    ],
    links: [['', ['Start', 'Home']]],
  },
  {
    slug: 'odbior-dziecka',
    category: 'zajecia',
    icon: 'HeartHandshake',
    audiences: ['parent'],
    module: 'pickup',
    title: ['Gdy dziecko odbiera ktoś inny', 'When somebody else collects your child'],
    summary: [
      'Upoważnij babcię, dziadka lub nianię i przekaż im jednorazowy kod.',
      'Authorize a grandparent or a nanny and give them a one-time code.',
    ],
    steps: [
      [
        'W sekcji „Bezpieczeństwo dziecka” przy osobach upoważnionych naciśnij „Dodaj osobę”.',
        'Under “Child safety”, add a person to the authorized people.',
      ],
      [
        'Przed odbiorem naciśnij przy tej osobie „Wygeneruj kod”.',
        'Before the collection, generate a code for that person.',
      ],
      [
        'Przekaż kod tylko jej. Poda go prowadzącemu przy odbiorze.',
        'Give the code to that person only. They tell it to the instructor at the door.',
      ],
    ],
    tips: [
      [
        'Wycofanie upoważnienia od razu unieważnia kody tej osoby.',
        "Withdrawing an authorization voids that person's codes at once.",
      ],
    ],
    links: [['bezpieczenstwo-rodziny', ['Bezpieczeństwo dziecka', 'Child safety']]],
  },
  {
    slug: 'platnosci-rodzica',
    category: 'platnosci',
    icon: 'CreditCard',
    audiences: ['parent'],
    recommendedTo: ['parent'],
    title: ['Jak zapłacić za zajęcia', 'How to pay for classes'],
    summary: [
      'BLIK, płatność online albo zwykły przelew — i gdzie znaleźć potwierdzenie.',
      'BLIK, online payment or a bank transfer, and where to find the confirmation.',
    ],
    steps: [
      ['Otwórz „Płatności”. Najbliższa należność jest na górze.', 'Open “Payments”. The next charge is at the top.'],
      [
        'Naciśnij „Zapłać z BLIK” lub „Zapłać online” i dokończ płatność na stronie operatora.',
        "Choose BLIK or online payment and finish it on the payment operator's page.",
      ],
      [
        'Wolisz przelew? Skopiuj z danych do przelewu numer rachunku, kwotę i dokładny tytuł.',
        'Prefer a transfer? Copy the account number, the amount and the exact title from the transfer details.',
      ],
      ['Potwierdzenie wpłaty pobierzesz z zakładki „Historia”.', 'Download the confirmation from the “History” tab.'],
    ],
    tips: [
      [
        'Jeśli płatność już trwa, nie płać drugi raz. Wybierz „Dokończ lub sprawdź płatność”.',
        'If a payment is already under way, do not pay again. Finish it or check its status.',
      ],
      [
        'Brak płatności online oznacza, że organizator jej nie włączył. Przelew widać zwykle po 1–2 dniach roboczych.',
        'If online payment is missing, the organizer has not turned it on. A transfer usually shows after 1–2 working days.',
      ],
    ],
    links: [['platnosci', ['Płatności', 'Payments']]],
  },
  {
    slug: 'karnety-i-rezerwacje',
    category: 'platnosci',
    icon: 'Ticket',
    audiences: ['parent'],
    module: 'passes',
    title: ['Karnet na zajęcia indywidualne', 'A pass for individual classes'],
    summary: [
      'Kup pakiet wejść i rezerwuj terminy bez osobnych opłat.',
      'Buy a package of visits and book appointments without separate fees.',
    ],
    steps: [
      [
        'W sekcji „Karnety” naciśnij „Wybierz karnet”, wskaż uczestnika i pierwszy dzień ważności.',
        'Under “Passes” choose a pass, the participant and the first day of validity.',
      ],
      [
        'Opłać karnet w sekcji „Płatności”. Pełna wpłata odblokowuje rezerwacje.',
        'Pay for it under “Payments”. Full payment unlocks booking.',
      ],
      [
        'W sekcji „Rezerwacje” wybierz termin, a jako rozliczenie wskaż karnet.',
        'Under “Bookings” choose a slot and settle it with the pass.',
      ],
    ],
    tips: [
      [
        'Anulowanie w terminie oddaje wejście, ale nie przedłuża ważności karnetu.',
        'Cancelling in time returns the visit but does not extend the pass.',
      ],
    ],
    links: [['karnety', ['Karnety', 'Passes']]],
  },
];
