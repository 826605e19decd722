/** Connection, time and other things that every screen shares. */
const texts = {
  'Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie.':
    'No connection to the server. Check your internet connection and try again.',
  'Serwer nie zwrócił prawidłowej odpowiedzi. Spróbuj ponownie.':
    'The server did not return a valid response. Try again.',
  'Nie udało się połączyć': 'Could not connect',
  'Nie wiadomo, czy się udało. Spróbuj ponownie: nic nie zapisze się dwa razy.':
    'It may or may not have succeeded. Try again: nothing will be saved twice.',
  'Nie wiadomo, czy poprzednia próba się udała. Sprawdź to teraz. Jeśli to ma być osobny wpis lub zamówienie, naciśnij jeszcze raz.':
    'Your previous attempt may have succeeded. Check this now. If this is meant to be a separate entry or order, press again.',
  'Nie dotarła odpowiedź serwera.': 'No answer came from the server.',
  'Zmiana mogła zostać zapisana. Sprawdź to, zanim spróbujesz ponownie.':
    'The change may have been saved. Check this before you try again.',
  'Aby zapisać zmiany, otwórz formularz ponownie, gdy wczytają się najnowsze dane. To, co wpisano, najpierw skopiuj.':
    'To save your changes, open the form again once the latest data have loaded. Copy what you typed first.',
  'Sprawdź aktualny stan i zdecyduj ponownie.': 'Check the current state and decide again.',
  'utworzona {0}': 'created {0}',
  'Pierwsza próba się powiodła, a tej poprawki nie zapisano.':
    'The first attempt succeeded, but this correction was not saved.',
  'Ta treść zmieniła się w międzyczasie. Twoja wersja, niezapisana:':
    'This text has changed in the meantime. Your version, not saved:',
  Dziś: 'Today',
  Wczoraj: 'Yesterday',
  Jutro: 'Tomorrow',
  Zaplanowane: 'Scheduled',
  Zakończone: 'Completed',
  Odwołane: 'Cancelled',
};

/**
 * Keys without quotes, such as Dziś or Odwołane, are ordinary string keys: the quotes can go
 * because each is a valid identifier, Polish letters included. A single word has one English value
 * for every place that looks it up here, so a change to "Cancelled" or "Completed" reaches all of
 * them. The only placeholder is in 'utworzona {0}', which starts in lower case in both languages,
 * so the result reads as a fragment and not as a sentence of its own. The text about an unsaved
 * version ends with a colon in both languages, as the user's own text is meant to follow it.
 */
export default texts;
