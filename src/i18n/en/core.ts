/** Connection, time and other things that every screen shares. */
const texts = {
  'Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie.':
    'No connection to the server. Check your internet connection and try again.',
  'Serwer nie zwrócił prawidłowej odpowiedzi. Spróbuj ponownie.':
    'The server did not return a valid response. Try again.',
  'Nie udało się połączyć': 'Could not connect',
  'Nie dotarła odpowiedź serwera.': 'No answer came from the server.',
  'Zmiana mogła zostać zapisana. Sprawdź to, zanim spróbujesz ponownie.':
    'The change may have been saved. Check this before you try again.',
  'Aby zapisać zmiany, otwórz edycję ponownie: pokaże aktualną wersję. To, co wpisano, najpierw skopiuj.':
    'To save your changes, open the editor again: it will show the current version. Copy what you typed first.',
  Dziś: 'Today',
  Wczoraj: 'Yesterday',
  Jutro: 'Tomorrow',
  Zaplanowane: 'Scheduled',
  Zakończone: 'Completed',
  Odwołane: 'Cancelled',
};

export default texts;
