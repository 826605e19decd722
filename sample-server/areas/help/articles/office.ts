/*
 * Holds the help articles for those who run an organization, from first setup to billing,
 * announcements and permissions, as plain data. Entries are marked either 'owner' or 'staff', and
 * audiencesOf decides how far each reaches: owners and administrators get both kinds, managers and
 * receptionists only the second. The entries are not grouped by category here, since library.ts
 * sorts the combined list afterwards. The one outside value is managerRoles, which narrows a
 * single link and not the article that carries it.
 */
import { managerRoles } from '../../../../src/core/session/roles';
import type { Article } from './article';

/**
 * Of these nine entries, five are for 'staff' and four for 'owner', so a receptionist gets five
 * and an administrator all nine. The bank statement article is open to all staff, but its link
 * carries managerRoles as a third element, because the section is closed to some of those readers;
 * its last tip tells them who handles statements. The narrowing is only recorded here, and whoever
 * presents the links has to apply it. The order of the steps in 'pierwsze-kroki' matters: an
 * instructor needs an account before leading a group, and fees come before enrollment.
 */
export const officeArticles: Article[] = [
  {
    slug: 'pierwsze-kroki',
    category: 'organizacja',
    icon: 'Sparkles',
    audiences: ['owner'],
    recommendedTo: ['owner'],
    title: ['Pierwsze kroki', 'First steps'],
    summary: [
      'W jakiej kolejności przygotować nową organizację: od zespołu po stronę placówki.',
      'In which order to set up a new organization, from the team to its public page.',
    ],
    steps: [
      [
        'Zaproś każdego instruktora w sekcji „Dostępy i zaproszenia”. Dopiero osobę z kontem wybierzesz jako prowadzącego grupy.',
        'Invite every instructor under “Access and invitations”. Only somebody with an account can be chosen to lead a group.',
      ],
      [
        'Dodaj placówkę i salę, potem grupę, a na końcu jej zajęcia w kalendarzu.',
        'Add a branch and a room, then a group, and finally its classes in the calendar.',
      ],
      [
        'Wpisz rachunek bankowy w sekcji „Profil firmy”, zanim wystawisz pierwszą należność. Rodziny zobaczą go przy płatności.',
        'Enter the bank account under “Company profile” before you issue the first charge. Families see it when they pay.',
      ],
      [
        'Ustal opłaty, zanim kogoś zapiszesz: „Opłata za zapis” grupy powstaje od razu przy zapisie, a taryfę rozliczysz co miesiąc w sekcji „Cennik i opłaty”.',
        "Set the fees before you enroll anybody: a group's enrollment fee is charged at once, and its rate is billed every month under “Pricing and fees”.",
      ],
      [
        'Dodaj uczestnika, zapisz go do grupy i zaproś jego opiekuna. W zaproszeniu wybierz to dziecko, aby opiekun od razu je widział.',
        'Add a participant, enroll them and invite their guardian. Choose the child in the invitation, so that the guardian sees it at once.',
      ],
      [
        'Opublikuj ofertę w sekcji „Strona placówki”. Krótki adres strony utworzysz i skopiujesz w sekcji „Marka i aliasy”.',
        'Publish your offer under “Branch website”. Create and copy a short address for it under “Brand and aliases”.',
      ],
    ],
    tips: [
      [
        'Jeśli pobierasz opłaty z taryfy, ustaw w grupie opłatę za zapis 0 zł.',
        "If you charge by a rate, set the group's enrollment fee to PLN 0.",
      ],
    ],
    links: [
      ['dostepy', ['Dostępy i zaproszenia', 'Access and invitations']],
      ['grupy', ['Grupy i zajęcia', 'Groups and classes']],
      ['firma', ['Profil firmy', 'Company profile']],
      ['cennik', ['Cennik i opłaty', 'Pricing and fees']],
      ['strona', ['Strona placówki', 'Branch website']],
    ],
  },
  {
    slug: 'uczestnicy-i-zapisy',
    category: 'zapisy',
    icon: 'Users',
    audiences: ['staff'],
    recommendedTo: ['staff'],
    title: ['Uczestnicy i ich zapisy', 'Participants and their enrollment'],
    summary: [
      'Sprawdź zapisy uczestnika, przenieś go do innej grupy albo przyjmij rezygnację.',
      "Check a participant's groups, transfer them or cancel an enrollment.",
    ],
    steps: [
      [
        'W sekcji „Uczestnicy” znajdź osobę i otwórz jej profil.',
        'Find the person under “Participants” and open their profile.',
      ],
      [
        'W zakładce „Zapisy” zobaczysz aktywne grupy, listy oczekujących i historię.',
        'The “Enrollment” tab shows active groups, waiting lists and the history.',
      ],
      [
        'Wybierz „Przenieś do grupy” albo „Anuluj zapis” i przed potwierdzeniem sprawdź podgląd rozliczenia.',
        'Transfer or cancel the enrollment, and check the settlement preview before you confirm.',
      ],
    ],
    tips: [
      [
        'Zapis się nie uda, gdy grupa jest pełna, uczestnik już do niej należy albo nie mieści się w jej przedziale wieku.',
        'Enrollment fails when the group is full, or the participant is already in it or outside its age range.',
      ],
      [
        'Oferta miejsca z listy oczekujących wygasa po 24 godzinach i przechodzi do kolejnej osoby.',
        'A place offered from the waiting list expires after 24 hours and goes to the next person.',
      ],
    ],
    links: [['uczestnicy', ['Uczestnicy', 'Participants']]],
  },
  {
    slug: 'grupy-i-harmonogram',
    category: 'zajecia',
    icon: 'CalendarDays',
    audiences: ['staff'],
    recommendedTo: ['staff'],
    title: ['Grupy i harmonogram', 'Groups and the schedule'],
    summary: [
      'Zaplanuj zajęcia grupy i rozwiąż konflikt sali lub prowadzącego.',
      "Plan a group's classes and resolve a room or instructor conflict.",
    ],
    steps: [
      [
        'W sekcji „Grupy i zajęcia” dodaj grupę z salą, prowadzącym i liczbą miejsc.',
        'Under “Groups and classes” add a group with its room, instructor and number of places.',
      ],
      ['Naciśnij „Dodaj zajęcia” i podaj pierwszy termin.', 'Press “Add class” and enter the first date.'],
      [
        'Otwórz ten termin w kalendarzu i wybierz „Powtórz co tydzień”. Zaznacz „Pomiń dni wolne”.',
        'Open that class in the calendar, repeat it weekly and skip the days off.',
      ],
    ],
    tips: [
      [
        'Zajęta sala lub prowadzący zatrzymuje całą serię. Zmień godzinę, salę albo osobę i spróbuj ponownie.',
        'A busy room or instructor stops the whole series. Change the time, the room or the person and try again.',
      ],
      [
        'Sala musi pomieścić grupę, a prowadzący nie może mieć wtedy nieobecności w planie kadry.',
        'The room must hold the group, and the instructor must not be on leave in the staff schedule.',
      ],
    ],
    links: [
      ['grupy', ['Grupy i zajęcia', 'Groups and classes']],
      ['kalendarz', ['Kalendarz', 'Calendar']],
    ],
  },
  {
    slug: 'taryfy-i-oplaty',
    category: 'platnosci',
    icon: 'Receipt',
    audiences: ['staff'],
    title: ['Taryfy i wystawianie należności', 'Rates and issuing charges'],
    summary: [
      'Ustal ceny grup, rabaty i raty, a potem rozlicz cały miesiąc naraz.',
      'Set group prices, discounts and installments, then bill a whole month at once.',
    ],
    steps: [
      [
        'W sekcji „Cennik i opłaty” dodaj taryfę każdej płatnej grupie.',
        'Under “Pricing and fees” give every paid group a rate.',
      ],
      [
        'W razie potrzeby uzupełnij zakładki „Rabaty i kody” oraz „Raty”.',
        'Add discounts, codes and installments where you need them.',
      ],
      [
        'W zakładce „Wystaw należności” wybierz miesiąc, sprawdź podgląd i zatwierdź.',
        'On the “Issue charges” tab choose the month, check the preview and confirm.',
      ],
    ],
    tips: [
      [
        'Podgląd niczego nie zapisuje. Jeśli dane zmieniły się przed zatwierdzeniem, naciśnij „Odśwież podgląd”.',
        'The preview saves nothing. If the data changed before you confirmed, refresh it.',
      ],
      [
        'Nie ma nic do wystawienia? Należności za ten miesiąc już istnieją albo żadna taryfa go nie obejmuje.',
        "Nothing to issue? The month's charges already exist, or no rate covers that month.",
      ],
      [
        'Zwrot nie obniża należności. Jeśli rodzina ma zapłacić mniej, zmień też kwotę przez „Korektę”.',
        'A refund does not lower the charge. If the family is to pay less, correct the amount too.',
      ],
      [
        'Sezon musi kończyć się po swoim początku, a raty muszą dawać razem całą kwotę.',
        'A season must end after it begins, and installments must add up to the whole amount.',
      ],
      [
        'Kod rabatowy działa tylko do wyczerpania limitu użyć i tylko w taryfach, które obejmuje.',
        'A discount code works only until its limit is used up, and only for the rates it covers.',
      ],
    ],
    links: [['cennik', ['Cennik i opłaty', 'Pricing and fees']]],
  },
  {
    slug: 'import-wyciagu',
    category: 'platnosci',
    icon: 'FileUp',
    audiences: ['staff'],
    title: ['Import wyciągu bankowego', 'Importing a bank statement'],
    summary: [
      'Wgraj plik z banku i przypisz przelewy do należności.',
      'Upload a file from your bank and match transfers to amounts due.',
    ],
    steps: [
      [
        'W banku wyeksportuj historię rachunku do pliku CSV lub MT940. PDF i Excel nie zadziałają.',
        'Export the account history from your bank as CSV or MT940. PDF and Excel will not work.',
      ],
      ['Wgraj plik w sekcji „Wyciągi bankowe”.', 'Upload the file under “Bank statements”.'],
      [
        'Zaznacz pewne dopasowania. Pozostałe przelewy i nadpłaty sprawdź i przypisz ręcznie.',
        'Select the certain matches. Check the other transfers and any overpayments and assign them by hand.',
      ],
      [
        'Potwierdź rozliczenie. Rodziny zobaczą wpłaty w swoich płatnościach.',
        'Confirm the settlement. Families will see it in their payments.',
      ],
    ],
    tips: [
      [
        'Jeśli plik nie zawiera wpływów, sprawdź okres i rachunek wybrane przy eksporcie.',
        'If the file has no incoming transfers, check the period and the account you exported.',
      ],
      [
        'Wyciągi obsługuje właściciel, administrator lub kierownik.',
        'Statements are handled by the owner, an administrator or a manager.',
      ],
    ],
    links: [['wyciagi', ['Wyciągi bankowe', 'Bank statements'], managerRoles]],
  },
  {
    slug: 'platnosci-online',
    category: 'platnosci',
    icon: 'CreditCard',
    audiences: ['owner'],
    title: ['Włączanie płatności online', 'Turning on online payments'],
    summary: [
      'Połącz Przelewy24 lub Stripe, aby rodziny płaciły w aplikacji.',
      'Connect Przelewy24 or Stripe so that families can pay in the app.',
    ],
    steps: [
      [
        'W sekcji „Ustawienia” naciśnij „Konfiguruj” przy wybranym operatorze.',
        'Under “Settings” press “Configure” at the payment provider.',
      ],
      [
        'Wpisz dane z panelu operatora i przenieś tam pokazany adres webhooka.',
        'Enter the details from the provider dashboard and copy the webhook address shown into it.',
      ],
      [
        'Zaznacz „Włącz integrację po zapisaniu”, zapisz i sprawdź połączenie.',
        'Enable the integration, save and check the connection.',
      ],
    ],
    tips: [
      [
        'Zacznij od trybu próbnego. Dopóki operator nie jest włączony, rodziny widzą dane do zwykłego przelewu.',
        'Start in test mode. Until a provider is enabled, families see the bank transfer details.',
      ],
    ],
    links: [
      ['ustawienia', ['Ustawienia', 'Settings']],
      ['rozliczenia', ['Rozliczenia online', 'Online billing']],
    ],
  },
  {
    slug: 'ogloszenie-o-zmianie',
    category: 'komunikacja',
    icon: 'Megaphone',
    audiences: ['staff'],
    title: ['Ogłoszenie o zmianie w planie', 'Announcing a schedule change'],
    summary: [
      'Powiadom o nowej godzinie lub sali tylko te rodziny, których to dotyczy.',
      'Tell only the families concerned about a new time or room.',
    ],
    steps: [
      [
        'W sekcji „Ogłoszenia” naciśnij „Zmiana terminu lub miejsca” i wskaż zajęcia.',
        'Under “Announcements” start a change of date or location and choose the class.',
      ],
      [
        'Sprawdź treść i liczbę odbiorców. Zmianę w ostatniej chwili oznacz jako pilną.',
        'Check the text and the number of recipients. Mark a last-minute change as urgent.',
      ],
      [
        'Opublikuj. W szczegółach ogłoszenia zobaczysz, kto już je przeczytał.',
        "Publish it. The announcement's details show who has read it.",
      ],
    ],
    tips: [['Po publikacji nie można już zmienić odbiorców.', 'The audience cannot be changed after publication.']],
    links: [['ogloszenia', ['Ogłoszenia', 'Announcements']]],
  },
  {
    slug: 'uprawnienia-zespolu',
    category: 'organizacja',
    icon: 'ShieldCheck',
    audiences: ['owner'],
    title: ['Uprawnienia zespołu', 'Team permissions'],
    summary: [
      'Ogranicz komuś dostęp albo sprawdź, dlaczego widzi odmowę.',
      "Limit somebody's access, or find out why they are refused.",
    ],
    steps: [
      [
        'W sekcji „Uprawnienia” naciśnij „Skonfiguruj” przy wybranej osobie.',
        'Under “Permissions” press “Configure” at the person.',
      ],
      [
        'Ustaw odczyt i zapis w modułach, a w razie potrzeby wskaż oddziały i grupy.',
        'Set reading and writing for each module, and choose branches and groups if needed.',
      ],
      [
        'Naciśnij „Zapisz uprawnienia”. Działają od razu, bez ponownego logowania.',
        'Save the permissions. They apply at once, without logging in again.',
      ],
    ],
    tips: [
      [
        'Osoba ograniczona do oddziału lub grupy nie wykona operacji dotyczących całej organizacji.',
        'Somebody limited to a branch or a group cannot do what concerns the whole organization.',
      ],
      [
        'Właściciel zawsze ma pełny dostęp, a własnego konta nie można ograniczyć.',
        'The owner always has full access, and nobody can limit their own account.',
      ],
    ],
    links: [['uprawnienia', ['Uprawnienia', 'Permissions']]],
  },
  {
    slug: 'moduly-organizacji',
    category: 'organizacja',
    icon: 'ToggleLeft',
    audiences: ['owner'],
    title: ['Moduły organizacji', 'Organization modules'],
    summary: [
      'Włącz potrzebne narzędzia, a resztę ukryj przed zespołem i rodzinami.',
      'Turn on the tools you need and hide the rest from the team and families.',
    ],
    steps: [
      [
        'Otwórz „Moduły organizacji”. Przy każdym module widać, kto z niego korzysta.',
        'Open “Organization modules”. Each module says who sees it.',
      ],
      ['Ustaw przełączniki i naciśnij „Zapisz zmiany”.', 'Set the switches and press “Save changes”.'],
    ],
    tips: [
      [
        'Wyłączony moduł znika z nawigacji i blokuje nowe operacje, ale jego dane zostają.',
        'A module that is off leaves the navigation and blocks new operations, but its data stays.',
      ],
    ],
    links: [['moduly', ['Moduły organizacji', 'Organization modules']]],
  },
];
