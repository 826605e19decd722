/** Substitutions, availability and the instructors' pay. */
const texts = {
  'Zmiana została zapisana': 'The change has been saved',

  'Wczytywanie planu kadry': 'Loading the staff schedule',
  'DOBRY ZESPÓŁ. SPOKOJNY PLAN.': 'A GOOD TEAM. A CALM SCHEDULE.',
  'Każde zajęcia': 'Every class',
  'w dobrych rękach.': 'in good hands.',
  'Dostępność, propozycja i wspólna decyzja. Zadbaj o ciągłość zajęć w jednym miejscu.':
    'Availability, a proposal and a shared decision. Keep classes running from one place.',
  'Zgłoś zastępstwo': 'Request a substitute',
  'Prowadzenie zajęć — zdjęcie ilustracyjne': 'Teaching a class — illustrative photo',
  'Więcej wsparcia. Mniej pośpiechu.': 'More support. Less rush.',
  'Otwarte prośby': 'Open requests',
  'Czekają na odpowiedź': 'Waiting for a response',
  'Zatwierdzone zmiany': 'Approved changes',

  'Szukamy zastępstwa': 'Looking for a substitute',
  'Czeka na odpowiedź': 'Waiting for a response',
  'Przyjęte · do zatwierdzenia': 'Accepted · to be approved',
  'Zmiana zatwierdzona': 'Change approved',
  Anulowano: 'Cancelled',
  'Widok próśb': 'Requests view',
  Aktywne: 'Active',
  'Cała historia': 'Full history',
  'Wymagają mojej odpowiedzi': 'Need my response',
  'Zajęcia zmieniają się dopiero po przyjęciu propozycji i zatwierdzeniu podglądu.':
    'The class changes only after the proposal is accepted and the preview approved.',
  'Termin niedostępny': 'Date unavailable',
  'Plan jest spokojny': 'The schedule is calm',
  'Nie ma próśb w wybranym widoku.': 'There are no requests in the selected view.',
  'Dobra zmiana zaczyna się od rozmowy.': 'A good change begins with a conversation.',
  'Wybierz prośbę, sprawdź szczegóły i zaplanuj kolejny krok.':
    'Choose a request, check the details and plan the next step.',

  'Zamknij szczegóły': 'Close details',
  'Dotychczasowy prowadzący': 'Current instructor',
  'Informacja dla organizatora': 'Information for the organizer',
  'Ta notatka jest dostępna zgłaszającemu, dotychczasowemu prowadzącemu i administracji.':
    'This note is visible to the person who sent the request, the current instructor and the administration.',
  'Propozycja zastępstwa': 'Substitution proposal',
  'Czy możesz poprowadzić te zajęcia?': 'Can you teach this class?',
  'Przyjęcie propozycji oznacza Twoją gotowość. Organizator zatwierdzi zmianę osobno.':
    'Accepting the proposal means that you are available. The organizer approves the change separately.',
  Przyjmuję: 'I accept',
  'Nie mogę': 'I cannot',
  'Anuluj prośbę': 'Cancel request',
  'Obsada zajęć się nie zmieni.': 'The staffing of the class will not change.',
  'Historia decyzji': 'Decision history',

  'Sprawdź dostępne osoby': 'Check available people',
  'Podpowiedzi planu': 'Schedule suggestions',
  'Najpierw osoby bez konfliktu, z zadeklarowaną dostępnością, potem z mniejszą liczbą minut tego dnia. To reguły harmonogramu.':
    'People without a conflict and with declared availability come first, then those with fewer minutes that day. These are the rules of the schedule.',
  'Brak kandydatów': 'No candidates',
  'Uzupełnij profile kadry i aktywne konta prowadzących.':
    'Complete the staff profiles and active instructor accounts.',
  'Dostępność zadeklarowana': 'Availability declared',
  'Dostępność do potwierdzenia': 'Availability to be confirmed',
  '{0} min zajęć tego dnia': '{0} min of classes that day',
  'Brak opisu kwalifikacji — sprawdź przed zatwierdzeniem.':
    'No description of qualifications; check before approving.',

  'Przygotuj zatwierdzenie': 'Prepare the approval',
  'Sala po zmianie': 'Room after the change',
  'Wybierz salę': 'Choose a room',
  'Sprawdziłem kwalifikacje i uprawnienia tej osoby do prowadzenia zajęć.':
    "I have checked this person's qualifications and authorization to teach the class.",
  'Podgląd zmiany': 'Preview change',
  'Zatwierdź zmianę obsady': 'Approve the staffing change',
  'Podgląd ważny przez 5 minut': 'Preview valid for 5 minutes',
  'Przed zmianą': 'Before the change',
  'Po zmianie': 'After the change',
  'Przy zatwierdzaniu ponownie sprawdzimy aktualność prośby, zgodę prowadzącego, salę, inne zajęcia i nieobecności. Rodziny otrzymają powiadomienie w aplikacji.':
    "On approval we recheck the request's status, the instructor's consent, the room, other classes and absences. Families will receive a notification in the app.",
  'Zatwierdź i powiadom': 'Approve and notify',

  'Podaj informacje potrzebne do organizacji zastępstwa. Pomiń dane zdrowotne i inne szczegóły prywatne.':
    'Enter the information needed to arrange a substitute. Leave out health data and other private details.',
  'Zgłoszenie nie odwołuje zajęć i nie zmienia ich obsady.':
    'The request does not cancel the class and does not change its staffing.',
  'Wyślij prośbę': 'Send request',
  'Prośba zgłoszona. Organizator może zaproponować zastępstwo.':
    'Request sent. The organizer can propose a substitute.',
  'Propozycja wysłana do prowadzącego. Harmonogram pozostaje bez zmian.':
    'Proposal sent to the instructor. The schedule stays unchanged.',
  'Przyjęto propozycję. Zmiana czeka jeszcze na zatwierdzenie administracji.':
    'Proposal accepted. The change still has to be approved by the administration.',
  'Propozycja odrzucona. Organizator może wskazać inną osobę.':
    'Proposal declined. The organizer can choose another person.',
  'Prośba anulowana.': 'Request cancelled.',
  'Zmiana zatwierdzona. Kalendarz i powiadomienia zostały zaktualizowane.':
    'Change approved. The calendar and notifications have been updated.',

  'Nieobecność blokuje nowe przypisania. Istniejące zajęcia wymagają osobnej prośby o zastępstwo.':
    'An absence blocks new assignments. Existing classes need a separate substitution request.',
  'Dodaj przedział': 'Add time range',
  Dostępność: 'Availability',
  Archiwizuj: 'Archive',
  'Otwarte prośby o zastępstwo anuluj osobno.': 'Cancel open substitution requests separately.',
  'Dodaj swój czas': 'Add your time',
  'Zaznacz gotowość do prowadzenia zajęć lub planowaną nieobecność.':
    'Select when you are ready to teach classes or plan to be absent.',
  'Przedział przeniesiono do archiwum. Historia została zachowana.':
    'Time range moved to the archive. Its history has been kept.',
  'Przedział zapisany. Sprawdź istniejące zajęcia w swoim kalendarzu.':
    'Time range saved. Check the existing classes in your calendar.',
  'Twój czas w planie': 'Your time on the schedule',
  'Nazwa przedziału': 'Time range name',
  'Nie masz zaplanowanych zajęć.': 'You have no scheduled classes.',
  'Wpisujesz czas urządzenia: {0}. Zapisane terminy panel pokazuje w Europe/Warsaw.':
    'You are entering device time: {0}. The workspace shows saved times in Europe/Warsaw.',
  'Zapisz przedział': 'Save time range',

  'Miesiąc rozliczenia': 'Billing month',
  'Rozliczenie operacyjne · bez podatków': 'Operational statement · without taxes',
  'Brak rozliczeń w tym miesiącu': 'No statements this month',
  'Dodaj kadrę i harmonogram, aby obliczyć godziny.': 'Add staff and a schedule to calculate the hours.',
  'Stawka godzinowa': 'Hourly rate',
  'Zaplanowane godziny': 'Planned hours',
  'Godziny z zapisaną obecnością': 'Hours with recorded attendance',
  'Planowana kwota': 'Planned amount',
  'Do zatwierdzenia': 'To be approved',
  'Obliczenie według stawki godzinowej i długości zajęć. Zapis obecności nie jest potwierdzeniem faktycznej wypłaty.':
    'Calculated from the hourly rate and the length of the classes. Recorded attendance does not confirm that anything was paid out.',
  'Zatwierdzono rozliczenie': 'Statement approved',
  'Zatwierdź rozliczenie': 'Approve statement',
  'Brak stawki. Uzupełnij ją w Kadrze przed zatwierdzeniem.': 'No hourly rate. Add it in Staff before approving.',
};

/**
 * The wording keeps acceptance apart from approval: an instructor's yes gives 'Accepted · to be
 * approved', and only 'Change approved' says the class has changed, so the two must not be merged
 * in translation. {0} has to survive in the value: filled with 90, the minutes label reads '90 min
 * of classes that day'. The 5 minutes of the preview are fixed text, so another limit needs a new
 * key and value. Entry uses device time while saved times are shown in Europe/Warsaw: 10:00
 * entered on a device set to London time appears as 11:00. That zone name is an identifier and
 * stays untranslated.
 */
export default texts;
