/** The attendance list and the absences that guardians report. */
const texts = {
  // Statuses
  Obecni: 'Present',
  Nieobecni: 'Absent',
  Spóźnieni: 'Late',
  Usprawiedliwieni: 'Excused',
  Odrabiają: 'Make-up',
  'Nie oznaczono': 'Not marked',
  'Uczestnik jest na zajęciach': 'The participant is in class',
  'Uczestnik nie przyszedł na zajęcia': 'The participant did not come to class',
  'Dotarł po rozpoczęciu zajęć': 'Arrived after the class had started',
  'Nieobecność zgłoszona lub usprawiedliwiona': 'The absence was reported or excused',
  'Odrabia zajęcia z innego terminu': 'Making up a class from another date',

  // Choosing a class
  'Lista obecności jest niedostępna': 'The attendance list is unavailable',
  'Obecności prowadzą instruktorzy oraz zespół organizacji.':
    "Attendance is taken by instructors and the organization's team.",
  'Wczytywanie listy obecności': 'Loading the attendance list',
  'Brak zajęć do sprawdzenia obecności': 'No classes to take attendance for',
  'Zajęcia przypisane do Ciebie pojawią się tutaj.': 'Classes assigned to you will appear here.',
  'Zaplanuj zajęcia w kalendarzu, aby prowadzić listę obecności.':
    'Schedule classes in the calendar to take attendance.',
  'Otwórz kalendarz': 'Open calendar',
  'Nie znaleziono wskazanych zajęć albo nie masz do nich dostępu. Pokazujemy najbliższe zajęcia.':
    'This class was not found or you do not have access to it. The closest class is shown instead.',
  'Wybór zajęć': 'Class selection',
  'Dzisiejsze i ostatnie zajęcia': "Today's and recent classes",
  'Obecność zapisana': 'Attendance saved',
  'Do uzupełnienia': 'To be completed',
  'Wybierz inne zajęcia': 'Choose another class',
  'Wybierz zajęcia…': 'Choose a class…',
  Nadchodzące: 'Upcoming',
  Wcześniejsze: 'Earlier',
  odwołane: 'cancelled',
  'Wybierz zajęcia': 'Choose a class',
  'Wskaż zajęcia powyżej, aby sprawdzić obecność.': 'Choose a class above to take attendance.',

  // The class
  'Trwa teraz': 'In progress',
  'Za {0} min': 'In {0} min',
  Data: 'Date',
  Godzina: 'Time',
  'Sala nieprzypisana': 'No room assigned',
  uczestnik: 'participant',
  uczestników: 'participants',
  'Oznaczono {0} z {1}': '{0} of {1} marked',
  'Niezapisane: {0}': 'Unsaved: {0}',
  'Postęp sprawdzania obecności': 'Attendance progress',
  'Przywrócono niezapisane zmiany ({0}). Zapisz je lub odrzuć.':
    'Unsaved changes restored ({0}). Save or discard them.',
  'Obecność nie została zapisana. {0}': 'Attendance was not saved. {0}',
  'Odrzuć zmiany': 'Discard changes',
  'Masz dostęp tylko do podglądu tej listy obecności.': 'You can only view this attendance list.',
  'Te zajęcia zostały odwołane. Obecność zwykle nie jest potrzebna.':
    'This class was cancelled. Attendance is usually not needed.',
  'Zajęcia jeszcze się nie rozpoczęły. Możesz przygotować listę wcześniej.':
    'The class has not started yet. You can prepare the list in advance.',
  'Zgłoszone nieobecności: {0}.': 'Reported absences: {0}.',
  'Zgłoszone nieobecności: {0}. Te osoby wstępnie oznaczono jako usprawiedliwione — zapisz listę, aby to potwierdzić.':
    'Reported absences: {0}. These people are provisionally marked as excused — save the list to confirm.',
  'Skanuj kody QR': 'Scan QR codes',
  'Rodzic pokazuje kod z aplikacji — obecność zapisze się od razu.':
    'The parent shows the code from the app — attendance is saved right away.',
  'Widok listy obecności': 'Attendance list view',
  'Obecność ({0})': 'Attendance ({0})',
  Obecność: 'Attendance',
  Notatki: 'Notes',
  'Szybkie akcje': 'Quick actions',

  // The rows
  'Podsumowanie statusów': 'Status summary',
  'Uczestnicy zajęć': 'Class participants',
  'Brak zapisanych uczestników': 'No enrolled participants',
  'Zapisane osoby pojawią się na liście obecności.': 'Enrolled people will appear on the attendance list.',
  'Nie masz dostępu do listy uczestników. Zwróć się do właściciela lub administratora.':
    'You do not have access to the participant list. Contact the owner or an administrator.',
  'Spoza aktualnego składu grupy': 'No longer in the group',
  'Te osoby mają zapisaną obecność na tych zajęciach, ale nie są już aktywnie zapisane do grupy. Ich status pozostaje bez zmian.':
    'These people have attendance saved for this class but are no longer enrolled in the group. Their status stays unchanged.',
  'Dotknij statusu, aby przejść do kolejnego. Przytrzymaj go lub użyj przycisku z trzema kropkami, aby wybrać dowolny status i dodać notatkę.':
    'Tap a status to move to the next one. Hold it or use the three-dot button to choose any status and add a note.',
  'Status: {0}, zmień': 'Status: {0}, change',
  'ze zgłoszenia, do zapisania': 'from a report, to be saved',
  'Więcej opcji: {0}': 'More options: {0}',
  'Zgłoszona nieobecność': 'Absence reported',
  'Do zapisania': 'To be saved',
  Niezapisane: 'Unsaved',
  'Czeka na synchronizację': 'Waiting to synchronize',
  'Ktoś zmienił status na: {0}': 'Someone changed the status to: {0}',

  // The menu of one participant
  'Opiekun zgłosił nieobecność {0}.': 'A guardian reported the absence on {0}.',
  'Powód: {0}': 'Reason: {0}',
  'Status „Usprawiedliwiony” zostanie zapisany razem z listą.':
    'The “Excused” status will be saved together with the list.',
  'Ta osoba odrabia tu zajęcia. Zapisany status pozostaje bez zmian.':
    'This person is making up a class here. The saved status stays unchanged.',
  'Ta osoba nie należy już do grupy. Lista nie zapisze tych zmian.':
    'This person is no longer in the group. The list will not save these changes.',
  'Ta osoba nie należy już do grupy. Zapisany status pozostaje bez zmian.':
    'This person is no longer in the group. The saved status stays unchanged.',
  'Status obecności': 'Attendance status',
  'Notatka do obecności': 'Attendance note',
  'Np. odebrany wcześniej przez opiekuna': 'E.g. collected early by a guardian',
  'Opiekunowie uczestnika mogą zobaczyć tę notatkę.': "The participant's guardians can see this note.",
  'Edytuj notatkę': 'Edit note',
  'Dodaj notatkę': 'Add note',
  'Notatkę dodasz po wybraniu statusu.': 'You can add a note after choosing a status.',
  'Przywróć zapisany stan': 'Restore the saved state',

  // Notes
  'Temat zajęć': 'Class topic',
  'Temat nie został dodany do tych zajęć.': 'No topic has been added to this class.',
  'Temat zmienisz w kalendarzu zajęć': 'Change the topic in the class calendar',
  'Konspekty grupy': 'Group lesson plans',
  '{0} min': '{0} min',
  'Brak konspektów dla tej grupy.': 'No lesson plans for this group.',
  'Otwórz konspekty': 'Open lesson plans',
  'Notatki o uczestnikach': 'Participant notes',
  'Notatki zapisują się razem z obecnością. Opiekunowie uczestnika mogą je zobaczyć.':
    "Notes are saved together with attendance. The participant's guardians can see them.",
  'Edytuj notatkę: {0}': 'Edit note: {0}',
  Pokaż: 'Show',
  'Brak notatek na tej liście.': 'No notes on this list.',
  'Dodaj notatkę dla': 'Add a note for',
  'Wybierz uczestnika…': 'Choose a participant…',

  // Quick actions
  'Oznacz nieoznaczonych jako obecnych': 'Mark the rest as present',
  'Pozostało: {0}': 'Remaining: {0}',
  'Wszyscy są już oznaczeni': 'Everyone is already marked',
  'Drukuj listę': 'Print list',
  'Lista z bieżącymi statusami i uwagami': 'The list with current statuses and notes',
  'Cofnij niezapisane zmiany': 'Undo unsaved changes',
  'Cofnąć niezapisane zmiany ({0})?': 'Undo unsaved changes ({0})?',
  'Brak niezapisanych zmian': 'No unsaved changes',
  'Nic do cofnięcia': 'Nothing to undo',
  'Odśwież dane': 'Refresh data',
  'Pobierz najnowsze statusy. Twoje niezapisane zmiany zostaną.':
    'Get the latest statuses. Your unsaved changes will stay.',
  'Napisz wiadomość': 'Write a message',
  'Do rodziców lub zespołu': 'To parents or the team',
  'Kalendarz zajęć': 'Class calendar',
  'Terminy, sale i zmiany': 'Dates, rooms and changes',

  // Saving
  'Zapisywanie obecności': 'Saving attendance',
  'Oznacz wszystkich jako obecnych': 'Mark everyone as present',
  'Wszyscy obecni': 'All present',
  'Zapisz obecność': 'Save attendance',
  'Niezapisane zmiany: {0}': 'Unsaved changes: {0}',
  'Oznaczyć wszystkich jako obecnych?': 'Mark everyone as present?',
  'Inny status ma już: {0}. Po zapisaniu zmiana nadpisze te statusy, np. Nieobecny lub Usprawiedliwiony.':
    'Already marked with another status: {0}. Saving will overwrite these statuses, e.g. Absent or Excused.',
  'Wszystkich jako obecnych': 'Everyone as present',
  'Tylko nieoznaczonych ({0})': 'Only unmarked ({0})',
  osoba: 'person',
  osób: 'people',
  'Zapisano obecność: {0}.': 'Attendance saved: {0}.',
  'Nie udało się zapisać obecności. Spróbuj ponownie.': 'Could not save attendance. Try again.',
  'Ktoś w międzyczasie zmienił tę listę. Odśwież dane, sprawdź oznaczone wiersze i zapisz ponownie.':
    'Someone changed this list in the meantime. Refresh the data, check the highlighted rows and save again.',
  'Niezapisane zmiany': 'Unsaved changes',
  'Lista „{0}” ma niezapisane zmiany: {1}. Co chcesz zrobić?':
    'The list “{0}” has unsaved changes: {1}. What do you want to do?',
  'Zapisz i wyjdź': 'Save and leave',
  'Zapisz i przejdź': 'Save and continue',
  'Porzuć zmiany': 'Discard changes',
  'Zostań na liście': 'Stay on the list',

  // On paper
  'Lista obecności': 'Attendance list',
  'Lp.': 'No.',
  Uwagi: 'Notes',
  'Wydrukowano: {0}': 'Printed: {0}',
  'Lista zawiera niezapisane zmiany.': 'The list contains unsaved changes.',

  // Absences that guardians report
  'Zgłoś nieobecność': 'Report absence',
  'Zgłoszona nieobecność: {0}': 'Reported absence: {0}',
  'Zgłoszone nieobecności: {0}. Najbliższa: {1}': 'Reported absences: {0}. Next: {1}',
  'Wybierz dziecko i dokładny termin. Zgłoszenie zostanie zapisane w dzienniku organizatora.':
    "Choose a child and the exact date. The report will be saved in the organizer's attendance log.",
  'Wybierz dziecko': 'Choose a child',
  'Termin zajęć': 'Class date',
  'Wybierz termin': 'Choose a date',
  'Na wszystkie najbliższe zajęcia tej osoby nieobecność jest już zgłoszona.':
    "An absence has already been reported for all of this person's upcoming classes.",
  'Brak przyszłych zajęć do zgłoszenia dla tej osoby.': 'No future classes to report for this person.',
  'Powód widzi organizator i pozostali opiekunowie dziecka; prowadzący dostaje tylko informację o nieobecności.':
    "The organizer and the child's other guardians see the reason; the instructor is only told about the absence.",
  'Potwierdź nieobecność': 'Confirm absence',
  Zgłoszono: 'Reported',
  'Kredyt na odrobienie wykorzystany': 'Make-up credit used',
  'Kredyt na odrobienie wygasł': 'Make-up credit expired',
  'Kredyt na odrobienie ważny do {0}': 'Make-up credit valid until {0}',
};

/**
 * Near-identical keys are separate entries: "Wybierz zajęcia…" with the ellipsis labels a choice,
 * while the form without it is a heading, and "Niezapisane" exists with and without a slot.
 * Several Polish keys share one English value, as "Odrzuć zmiany" and "Porzuć zmiany" both give
 * "Discard changes", so the table cannot be reversed to find a key. Quotation marks inside keys
 * are the Polish pair „ ”, and values use “ ”; typing the English pair in a key would break the
 * match. With 7 and 12, "{0} of {1} marked" reads "7 of 12 marked"; swapping the numbers would
 * reverse its meaning.
 */
export default texts;
