/** What the server says of make-up classes, imports and development goals. */
const texts = {
  'Brakuje imienia i nazwiska.': 'The name is missing.',
  'Imię i nazwisko jest za długie.': 'The name is too long.',
  'Podaj datę urodzenia w formacie RRRR-MM-DD.': 'Enter the date of birth as YYYY-MM-DD.',
  'Data urodzenia leży w przyszłości.': 'The date of birth is in the future.',
  'Adres e-mail jest niepoprawny.': 'The email address is invalid.',
  'Pierwszy wiersz musi zawierać kolumny name i birth_date, rozdzielone średnikiem.':
    'The first row must contain the columns name and birth_date, separated by a semicolon.',
  'Plik nie zawiera żadnego uczestnika.': 'The file contains no participants.',
  'Plik ma ponad 1000 wierszy. Podziel go na mniejsze.':
    'The file has more than 1000 rows. Split it into smaller ones.',
  'Treść zmieniła się od sprawdzenia. Sprawdź ją ponownie.':
    'The content has changed since it was checked. Check it again.',
  'Popraw błędne wiersze albo je pomiń.': 'Correct the invalid rows or skip them.',
  'Ten import został już cofnięty.': 'This import has already been undone.',
  'Uczestnicy z tego importu mają już zapisy, należności lub cele. Nie można go cofnąć.':
    'Participants from this import already have enrollments, amounts due or goals. It cannot be undone.',
  'Cel może mieć najwyżej 20 kroków.': 'A goal can have at most 20 steps.',
  'Nazwij każdy krok.': 'Name every step.',
  'Uczestnik nie jest zapisany do tej grupy.': 'The participant is not enrolled in this group.',
  'Podaj nazwę celu.': "Enter the goal's name.",
  'Obserwacja została zapisana.': 'The observation has been saved.',
  'Obserwacja została zapisana i udostępniona.': 'The observation has been saved and shared.',
  'Nowa obserwacja prowadzącego': 'New observation from the instructor',
  'Karta osiągnięcia powstaje dla ukończonego i udostępnionego celu.':
    'An achievement card is available for a goal that is completed and shared.',
};

/**
 * No text here has a placeholder, so the limits of 1000 rows and 20 steps are plain characters in
 * both key and value, and changing a limit means editing both. The column names name and
 * birth_date stay the same in English because they are what the user must type in the first row,
 * not words to translate. The date pattern does change, from RRRR-MM-DD to YYYY-MM-DD, since its
 * letters abbreviate the word for year, but the order and the hyphens remain. The two messages
 * about a saved observation differ only in their ending and are separate keys, so one cannot stand
 * in for the other.
 */
export default texts;
