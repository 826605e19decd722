/** Connection, time and other things that every screen shares. */
const texts = {
  'Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie.':
    'No connection to the server. Check your internet connection and try again.',
  'Serwer nie zwrócił prawidłowej odpowiedzi. Spróbuj ponownie.':
    'The server did not return a valid response. Try again.',
  'Nie udało się połączyć': 'Could not connect',
  Dziś: 'Today',
  Wczoraj: 'Yesterday',
  Jutro: 'Tomorrow',
  Zaplanowane: 'Scheduled',
  Zakończone: 'Completed',
  Odwołane: 'Cancelled',
};

export default texts;
