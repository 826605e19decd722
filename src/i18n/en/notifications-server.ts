/** What the server says about notifications. */
const texts = {
  'Lista powiadomień jest nieaktualna. Odśwież ją.': 'The list of notifications is out of date. Refresh it.',
  'Wybierz pełne godziny ciszy nocnej.': 'Choose whole hours for quiet hours.',
  'Podaj numer z prefiksem kraju.': 'Enter a number with its country code.',
  'Kod wygasł. Wyślij nowy kod.': 'The code has expired. Send a new code.',
  'Kod z SMS jest nieprawidłowy.': 'The SMS code is incorrect.',
  'Stan tej dostawy już się zmienił. Odśwież dane.':
    'The state of this delivery has already changed. Refresh the data.',
  'Wybierz najwyżej 8 dni przypomnień.': 'Choose at most 8 reminder days.',
  'Potwierdź, że odbiorca może otrzymać wiadomość drugi raz.': 'Confirm that the recipient may get the message twice.',
  'Podaj tytuł (do 180 znaków) i treść (do 2000 znaków).':
    'Enter a title (up to 180 characters) and content (up to 2000 characters).',
  'Ten szablon nie ma zmiennej: {0}': 'This template has no such variable: {0}',
};

/**
 * Just one entry takes a value: {0} stands at the end of both the Polish and the English sentence,
 * so a variable called "city" would read "This template has no such variable: city". Keep the
 * marker in both. The 8 days, 180 characters and 2000 characters are fixed text that nothing here
 * checks, so they must be kept in step with the real limits by hand.
 */
export default texts;
