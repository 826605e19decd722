/** What the server says of contacts, tickets, tasks and workflows. */
const texts = {
  'Lista może mieć najwyżej 20 kroków.': 'A list can have at most 20 steps.',
  'Podaj poprawny adres e-mail.': 'Enter a valid email address.',
  'Minął termin kolejnego kontaktu': 'The next contact is overdue',
  'Zgłoszenie czeka na pierwszą odpowiedź': 'The support request is waiting for a first response',
  'Zadanie po terminie': 'Overdue task',
  'Zestawienie powstaje z terminów zapisanych w otwartych kontaktach, zgłoszeniach i zadaniach.':
    'This overview is based on the deadlines of open contacts, support requests and tasks.',
  'Ta sprawa nie wymaga już uwagi. Odśwież widok.': 'This case no longer needs attention. Refresh the view.',
  'Etap „Zapisany” wynika z zapisu na zajęcia i nie można go zmienić ręcznie.':
    'The “Enrolled” stage follows from an enrollment and cannot be changed manually.',
  'To zgłoszenie jest już rozwiązane.': 'This support request has already been resolved.',
  'Odpowiedź na zgłoszenie': 'Reply to your support request',
  'Ten kontakt jest już zakończony.': 'This contact has already been closed.',
  'To zgłoszenie jest nadal otwarte.': 'This support request is still open.',
  'Proces może mieć do 12 warunków i od 1 do 8 akcji.': 'A workflow can have up to 12 conditions and 1 to 8 actions.',
  'Każda akcja musi mieć tytuł.': 'Every action needs a title.',
  'Dane przykładu muszą być obiektem JSON.': 'The sample data must be a JSON object.',
  'Sprawdzona wersja różni się od zapisanej. Zapisz szkic i sprawdź go ponownie.':
    'The checked version differs from the saved one. Save the draft and check it again.',
};

/**
 * The workflow limits are not symmetrical: 'up to 12 conditions' allows none, while '1 to 8
 * actions' requires at least one, and the translation has to keep that difference. 'Zgłoszenie' is
 * a 'support request' throughout this table, unlike the tournament texts, where it is an entry or
 * a request for a place. The “Enrolled” message quotes the name of a stage, so if that stage is
 * renamed for users, the name has to change here too.
 */
export default texts;
