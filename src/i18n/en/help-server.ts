/** What the server says about the family questions. */
const texts = {
  'Pytania na stronie organizacji zmienia właściciel lub administrator.':
    "Questions on the organization's website are changed by the owner or an administrator.",
  'Gotowe pytanie można tylko wyłączyć.': 'A ready question can only be turned off.',
  'Wybierz najwyżej 100 pytań.': 'Choose at most 100 questions.',
};

export default texts;
