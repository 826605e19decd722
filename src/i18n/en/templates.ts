/** Message templates in the new message dialog. */
const texts = {
  'Szablon wiadomości': 'Message template',
  'Bez szablonu — piszę od zera': 'No template — write from scratch',
  'Brak szablonów w organizacji': 'No templates in the organization',
  'Gotowe szablony Orvano': 'Ready-made Orvano templates',
  'Gotowy szablon — do użycia od razu, bez importu': 'Ready-made template — use it right away, without importing',
  'Dodaj gotowe szablony z Biblioteki startowej': 'Add ready-made templates from the Starter library',
  'Zajęcia, których dotyczy wiadomość': 'Class the message is about',
  'Nowa sala lub miejsce': 'New room or location',
  'Rachunek, którego dotyczy wiadomość': 'Invoice the message is about',
  'Bez rachunku': 'No invoice',
  'Uzupełniono z najbliższych zajęć: {0}': 'Filled in from the next class: {0}',
  'Uzupełniono z rachunku: {0}': 'Filled in from the invoice: {0}',
  'W treści nadal są dane z poprzedniego wyboru: {0}. Popraw je przed wysłaniem.':
    'The text still has details of an earlier choice: {0}. Correct them before sending.',
  'Przed wysłaniem zastąp pola w nawiasach klamrowych: {0}': 'Before sending, replace the fields in curly braces: {0}',
};

/**
 * Each {0} must appear in the value as it does in the key, or the detail it carries has no place
 * in the English text. It can hold several names at once, as the plural wording allows: with 'room
 * name, map link' the last message ends 'replace the fields in curly braces: room name, map link'.
 * The braces that message mentions are those in the user's own text, not this slot.
 */
export default texts;
