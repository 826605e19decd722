/** The home of a family. */
const texts = {
  'Tu zaczyna się ich lepsze jutro.': 'This is where their better tomorrow begins.',
  'Twoje dzieci': 'Your children',
  Wszyscy: 'Everyone',
  'Cała rodzina': 'Whole family',
  'Dodaj dziecko': 'Add child',
  'Plan i płatności: {0}': 'Schedule and payments: {0}',
  'Pokaż wszystkich': 'Show everyone',
  'W tym tygodniu: jedne zajęcia.': 'This week: one class.',
  'W tym tygodniu: {0}.': 'This week: {0}.',

  'Najbliższe zajęcia': 'Upcoming classes',
  'Następne zajęcia': 'Next classes',
  'Cały plan': 'Full schedule',
  'Przestrzeń na nową pasję': 'Room for a new passion',
  'Odkryj zajęcia i zapisz uczestnika.': 'Discover classes and sign up a participant.',
  'Nowe terminy pojawią się tutaj, gdy organizator je opublikuje.':
    'New dates will appear here when the organizer publishes them.',
  'Szczegóły u organizatora': 'Details from the organizer',
  '{0} · także online': '{0} · also online',
  'Zwykle: {0}': 'Usually: {0}',
  'Temat / informacje': 'Topic / information',
  '{0} (czas polski)': '{0} (Polish time)',
  'Zobacz w kalendarzu': 'View in calendar',

  'Pozostało do zapłaty': 'Left to pay',
  'Wszystko opłacone': 'Everything is paid',
  'Termin minął: {0}': 'Due date passed: {0}',
  'Najbliższy termin: {0}': 'Next due date: {0}',
  '1 należność do opłacenia': '1 open payment',
  '{0} należności do opłacenia': '{0} open payments',
  'Brak należności do opłacenia': 'No open payments',
  'Przejdź do płatności': 'Go to payments',

  'Szybkie skróty': 'Quick links',
  'Znajdź nowe zajęcia': 'Find new classes',
  'Zaplanuj odrabianie': 'Schedule a make-up class',
  'Sprawdź postępy': 'Check progress',
  Materiały: 'Materials',
  'Bądź w kontakcie': 'Stay in touch',
};

/**
 * Each key is the full Polish sentence and each value its English text, so a read by a key that
 * differs in one letter, space or full stop gives undefined. {0} has to stay in both halves, since
 * it marks where a value goes. The counts have separate entries because English changes the noun:
 * 3 in "{0} open payments" reads well, but 1 would give "1 open payments", so one payment has its
 * own sentence, and so does none. The week's classes likewise keep a fixed sentence for a single
 * class.
 */
export default texts;
