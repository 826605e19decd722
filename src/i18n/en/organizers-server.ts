/** What the server says about an organizer's page and its short addresses. */
const texts = {
  'Najpierw zaprojektuj i zapisz stronę organizatora.': "Design and save the organizer's website first.",
  'Adres ma od 3 do 48 małych liter, cyfr i myślników.':
    'An address has 3 to 48 lowercase letters, digits and hyphens.',
  'Ten adres jest już zajęty. Wybierz inną końcówkę.': 'This address is already taken. Choose another ending.',
  'Organizacja może mieć najwyżej 500 adresów.': 'An organization can have at most 500 addresses.',
  'Podaj najwyżej 32 nazwy, każdą od 2 do 70 znaków.': 'Enter at most 32 names, each of 2 to 70 characters.',
};

/**
 * The ranges are written out in both languages: 3 to 48 characters for an address, 500 addresses,
 * 32 names of 2 to 70 characters. No placeholder fills them in, so a changed limit means a new key
 * as well as a new value.
 */
export default texts;
