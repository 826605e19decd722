/** A class as a row, the instructor's day and the family's calendar. */
const texts = {
  'brak zajęć': 'no classes',
  'jedne zajęcia': 'one class',
  'Zmiana sali': 'Room change',

  // The instructor's day
  'Wczytywanie planu dnia': 'Loading the day plan',
  'Plan prowadzącego': "Instructor's schedule",
  'Cześć, {0}!': 'Hi, {0}!',
  'Cześć!': 'Hi!',
  'Nie masz dziś zaplanowanych zajęć': 'You have no classes scheduled today',
  'Masz dziś 1 zaplanowane zajęcia': 'You have 1 class scheduled today',
  'Masz dziś {0} zaplanowane zajęcia': 'You have {0} classes scheduled today',
  'Masz dziś {0} zaplanowanych zajęć': 'You have {0} classes scheduled today',
  'Dziś, {0}': 'Today, {0}',
  Teraz: 'Now',
  'do {0}': 'until {0}',
  'Następne: {0}': 'Next: {0}',
  'Obecność do uzupełnienia: {0}': 'Attendance to be completed: {0}',
  'Dzisiejsze zajęcia': "Today's classes",
  'Dziś nie masz zajęć': 'You have no classes today',
  'Najbliższe zajęcia: {0}, {1}.': 'Next class: {0}, {1}.',
  'Przypisane zajęcia pojawią się tutaj.': 'Classes assigned to you will appear here.',
  'Zobacz nadchodzące': 'See upcoming',
  'Brak nadchodzących zajęć': 'No upcoming classes',
  'Nowe terminy pojawią się, gdy organizator je zaplanuje.': 'New dates will appear when the organizer schedules them.',
  'Pełny kalendarz': 'Full calendar',
  'Uczestnicy: {0}': 'Participants: {0}',
  'Brak uczestników': 'No participants',
  'Do uzupełnienia: {0}': 'To be completed: {0}',
  'Do uzupełnienia · {0}/{1}': 'To be completed · {0}/{1}',
  'Otwórz listę obecności': 'Open the attendance list',
  'Sprawdź obecność': 'Take attendance',
  'Nie masz dostępu do planu zajęć. Zwróć się do właściciela lub administratora.':
    'You do not have access to the schedule. Contact the owner or an administrator.',
  'Rodzice i zespół': 'Parents and team',
  'Plany zajęć': 'Plans for your classes',
  'Gotowe ćwiczenia z rysunkami': 'Ready-made exercises with diagrams',
  'Twój grafik': 'Your schedule',

  // Notes
  'Brak notatek': 'No notes',
  'Tematy zajęć, konspekty i notatki z obecności pojawią się tutaj, gdy zostaną dodane.':
    'Class topics, lesson plans and attendance notes will appear here when they are added.',
  'Przejdź do konspektów': 'Go to lesson plans',
  'Tematy najbliższych zajęć': 'Upcoming class topics',
  'Konspekty Twoich grup': "Your groups' lesson plans",
  'Wszystkie konspekty': 'All lesson plans',
  'Ostatnie notatki z obecności': 'Latest attendance notes',

  // Leading a class by its lesson plan
  Konspekt: 'Lesson plan',
  'Brak konspektu dla tej grupy.': 'No lesson plan for this group.',
  'Przygotuj konspekt': 'Prepare a lesson plan',
  'Konspekt nie ma jeszcze etapów.': 'This lesson plan has no stages yet.',
  'Ćwiczenie z biblioteki': 'Exercise from the library',
  'Przygotuj sprzęt:': 'Prepare the equipment:',
  'Nie rozpoczęto': 'Not started',
  'W trakcie od {0}': 'Running since {0}',
  'Zakończone o {0}': 'Ended at {0}',
  'Rozpocznij zajęcia': 'Start the session',
  'Rozpoczynamy…': 'Starting…',
  'Zajęcia rozpoczniesz najwcześniej godzinę przed początkiem.':
    'You can start the session no earlier than one hour before it begins.',
  'Zakończ zajęcia': 'End the session',
  'Podsumowanie zajęć': 'Session summary',
  'Popraw podsumowanie': 'Edit summary',
  'Zapisz podsumowanie': 'Save summary',
  'Temat:': 'Topic:',
  'Poprzednie zajęcia': 'Previous class',
  'Czego dziś uczyliśmy się?': 'What did we learn today?',
  'Notatki prowadzącego': "Instructor's notes",
  'Co się udało, co powtórzyć, uwagi o grupie.': 'What went well, what to repeat, remarks about the group.',
  'Temat i notatki widzi kadra. Rodzicom nic nie wysyłamy.':
    'The topic and notes are visible to staff. Nothing is sent to parents.',
  'Zapisujemy…': 'Saving…',
  'Obecność zapisana dla wszystkich ({0})': 'Attendance saved for everyone ({0})',
  'Obecność do uzupełnienia: brakuje {0} z {1}': 'Attendance to be completed: {0} of {1} not marked',
  'Uzupełnij obecność': 'Complete attendance',

  // The family's calendar
  'Wczytywanie kalendarza…': 'Loading the calendar…',
  'Plan dnia': 'Day plan',
  'Pokaż zajęcia dziecka': "Show a child's classes",
  'Dni tygodnia': 'Days of the week',
  'Wolny dzień': 'Free day',
  '{0} nie ma tego dnia zajęć.': '{0} has no classes on this day.',
  'Tego dnia nie ma zaplanowanych zajęć.': 'No classes are scheduled on this day.',
  'Najbliższe: {0}': 'Next: {0}',
  'Kalendarz rodziny jest jeszcze pusty': "Your family's calendar is still empty",
  'Gdy zapiszesz dziecko na zajęcia, terminy pojawią się tutaj automatycznie.':
    'When you enroll a child in classes, the dates will appear here automatically.',
  'Kalendarz łączy zajęcia Twojej rodziny ze wszystkich organizacji. Aby zgłosić nieobecność lub anulowanie, wybierz właściwy kontekst organizacji.':
    "The calendar combines your family's classes from all organizations. To report an absence or a cancellation, choose the right organization.",
  'Kolizje terminów': 'Date conflicts',
  'Nakładające się terminy': 'Overlapping dates',
  '{0} i {1}': '{0} and {1}',
  ' — to samo dziecko, sprawdź, czy trzeba zgłosić nieobecność.':
    ' — the same child, check whether you need to report an absence.',
  ' — różne dzieci, zaplanuj dojazd lub opiekę.': ' — different children, plan the journey or childcare.',
  // Alone, the word is a deadline.
  'Termin ': 'Date ',
  Organizator: 'Organizer',
  'Odrabia tu: {0}. Jeśli nie przyjdzie, cofnij rezerwację albo powiedz organizatorowi.':
    'Making up a class here: {0}. If they will not come, cancel the booking or tell the organizer.',
  'Nieobecność zgłosisz na ekranie Start w kontekście organizacji, która prowadzi te zajęcia.':
    'Report an absence on the Home screen of the organization that runs this class.',
  'Otwórz rezerwacje': 'Open bookings',
  'Przejdź do ekranu Start': 'Go to the Home screen',
};

/**
 * Polish needs more plural forms than English, so today's class count has three keys: a fixed one
 * for 1 and two with {0}. For 3 the Polish is "3 zaplanowane zajęcia" and for 5 "5 zaplanowanych
 * zajęć", while both English values give "You have 3 classes" or "You have 5 classes". Both {0}
 * keys must stay although their values are equal. Several keys share a value, such as the two for
 * "Next: {0}", so the table cannot be reversed to find the Polish. Spaces at the edge of a text,
 * as in 'Termin ' and ' — to samo dziecko', belong to the key, and the value repeats them to keep
 * joined pieces apart.
 */
export default texts;
