/** The import of participants. */
const texts = {
  'Plik CSV': 'CSV file',
  'Nie udało się odczytać pliku.': 'Could not read the file.',
  'Podgląd ({0})': 'Preview ({0})',
  wiersz: 'row',
  wierszy: 'rows',
  'Poprawne: {0}': 'Valid: {0}',
  'Błędy: {0}': 'Errors: {0}',
  'Wiersz {0}: {1}': 'Row {0}: {1}',
  'Pomiń niepoprawne wiersze': 'Skip invalid rows',
  'Istniejący uczestnicy o tym samym imieniu i dacie urodzenia zostaną pominięci. Ponowienie tego samego pliku nie tworzy duplikatów.':
    'Existing participants with the same name and date of birth will be skipped. Importing the same file again creates no duplicates.',
  'Potwierdź import': 'Confirm import',
  'Import cofnięty. Historia pozostaje zachowana.': 'Import undone. The history is kept.',
  'Utworzono uczestników: {0}': 'Participants created: {0}',
  'Utworzono uczestników: 0. Osoby z tego pliku są już na liście. Mogła je dodać poprzednia próba, której nie można tu cofnąć.':
    'Participants created: 0. The people in this file are on the list already. An earlier attempt, which cannot be undone here, may have added them.',
  'Przenieś uczestników do swojej organizacji': 'Bring participants into your organization',
  'CSV do 1000 wierszy. Wymagane kolumny: name, birth_date (RRRR-MM-DD). Opcjonalnie: email, phone, notes. Import korzysta wyłącznie z legalnie pozyskanego eksportu.':
    'CSV of up to 1000 rows. Required columns: name, birth_date (YYYY-MM-DD). Optional: email, phone, notes. The import uses only a lawfully obtained export.',
  'Treść do importu': 'Content to import',
  'Notatki zobaczą opiekunowie uczestnika, ale nie prowadzący.':
    "The participant's guardians will see the notes, but instructors will not.",
  'Sprawdź przed importem': 'Check before importing',
  'Cofnij ostatni import': 'Undo last import',
  'Cofniesz go tylko, dopóki nie opuścisz tego ekranu.': 'You can undo it only until you leave this screen.',
};

/**
 * A row error is built from two values: row 4 with the text "Enter a name" reads "Row 4: Enter a
 * name". The result for zero created participants is a full sentence of its own with the 0 written
 * in, separate from the general key with {0}, because it also explains that the people are already
 * on the list and that an earlier attempt cannot be undone here. The column names name,
 * birth_date, email, phone and notes are the same in both languages and must not be translated,
 * while the date pattern RRRR-MM-DD does become YYYY-MM-DD.
 */
export default texts;
