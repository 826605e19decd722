/** What the server says about an enquiry from the public contact form. */
const texts = {
  'Wybierz aplikację i temat z listy.': 'Choose an app and a topic from the list.',
  'Potwierdź zapoznanie się z informacją o przetwarzaniu danych.':
    'Confirm that you have read the information on data processing.',
  'Nie udało się przyjąć zgłoszenia.': 'Could not accept the enquiry.',
};

export default texts;
