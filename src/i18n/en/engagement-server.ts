/** What the server says about renewals, make-up suggestions and attendance indicators. */
const texts = {
  'Oferta kontynuacji zajęć': 'Class continuation offer',
  'Oferta kontynuacji czeka na odpowiedź': 'A continuation offer is waiting for your response',
  'Na tę ofertę nie można już odpowiedzieć.': 'You can no longer respond to this offer.',
  'Termin odpowiedzi nie może być w przeszłości.': 'The response deadline cannot be in the past.',
  'Ta kampania jest już zamknięta.': 'This campaign is already closed.',
  'Ta oferta nie czeka na odpowiedź, przypomniano o niej w ciągu 24 godzin albo uczestnik nie ma opiekuna z kontem.':
    'This offer is not waiting for a response, a reminder was sent within 24 hours, or the participant has no guardian with an account.',
  'Grupa jest pełna. Uczestnik jest na liście oczekujących.':
    'The group is full. The participant is on the waiting list.',
  'Oferta przyjęta. Miejsce zostało zarezerwowane.': 'Offer accepted. The place has been reserved.',
  'Oferta przyjęta. Miejsce zostało zarezerwowane. Opłata za zapis: {0} zł.':
    'Offer accepted. The place has been reserved. Enrollment fee: PLN {0}.',
  'Ta propozycja nie jest już aktualna.': 'This suggestion is no longer current.',
  'Bez dalszych propozycji z tej grupy': 'No further suggestions from this group',
  'Rezerwację można cofnąć najpóźniej 2 godziny przed zajęciami.':
    'A booking can be cancelled up to 2 hours before the class.',
  'Kolejne nieobecności na zajęciach: {0}.': 'Consecutive absences from class: {0}.',
  'Frekwencja w ostatnich 30 dniach: {0}% ({1} z {2} zajęć).':
    'Attendance in the last 30 days: {0}% ({1} of {2} classes).',
  'Ten sygnał jest już obsłużony lub nieaktualny.': 'This indicator has already been handled or is no longer current.',
  'Tej osobie nie można przypisać zadania.': 'A task cannot be assigned to this person.',
};

/**
 * Placeholders are matched by number, not by position, so a translation may move them: the fee is
 * "{0} zł" in Polish and "PLN {0}" in English. The attendance text takes three values in a fixed
 * meaning: with 75, 6 and 8 it reads "Attendance in the last 30 days: 75% (6 of 8 classes)." The
 * percent sign is already in the text, so {0} must be the bare number, or the sign would appear
 * twice. The accepted offer has one key with a fee and one without; the shorter is the beginning
 * of the longer, yet only a match of the whole text selects either.
 */
export default texts;
