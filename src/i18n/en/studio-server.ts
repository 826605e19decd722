/** What the server says of lesson plans. */
const texts = {
  'Ta lista jest za długa.': 'This list is too long.',
  'Adres materiału musi zaczynać się od https://.': "A material's address must begin with https://.",
  'Ten materiał nie jest udostępniony.': 'This material is not shared.',
  'Najpierw dodaj podsumowanie, zadanie lub link dla rodziny.':
    'First add a summary, an assignment or a link for the family.',
  'Nowy materiał z zajęć': 'New class material',
};

export default texts;
