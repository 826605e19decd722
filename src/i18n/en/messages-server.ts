/** What the server says in the message centre. */
const texts = {
  'Wiadomości prywatne z tą osobą są zablokowane.': 'Private messages with this person are blocked.',
  'Nie możesz napisać do tego odbiorcy.': 'You cannot write to this recipient.',
  'Napisz wiadomość lub dodaj plik.': 'Write a message or add a file.',
  'Dodaj zdjęcie (JPG, PNG, WEBP, GIF) lub dokument PDF.': 'Add a photo (JPG, PNG, WEBP, GIF) or a PDF document.',
  'Plik przekracza limit 10 MB.': 'The file exceeds the 10 MB limit.',
  'Nie można dołączyć tych plików. Usuń je i dodaj ponownie.':
    'These files cannot be attached. Remove them and add them again.',
  'Wysyłasz zbyt wiele wiadomości. Spróbuj ponownie za chwilę.':
    'You are sending too many messages. Please try again shortly.',
};

/**
 * Each key is the whole Polish sentence, full stop included, so correcting one character in a key
 * makes a different key, while an English value can be reworded freely. The 10 MB limit and the
 * list of file types are plain words in both languages, so a change to either means editing key
 * and value together.
 */
export default texts;
