/** What the server says about announcements; the editor's own checks use some of the same words. */
const texts = {
  'Ogłoszenie zostało opublikowane.': 'The announcement has been published.',
  'Publikacja została zaplanowana.': 'Publication has been scheduled.',
  'Szkic został zapisany.': 'The draft has been saved.',
  'Publikacja została wstrzymana. Ogłoszenie jest szkicem.':
    'Publication has been paused. The announcement is a draft.',
  'Ogłoszenie trafiło do archiwum.': 'The announcement has been archived.',
  'Ogłoszenie zostało przywrócone.': 'The announcement has been restored.',
  'W obecnym stanie ogłoszenia nie można tego zrobić.': 'This cannot be done in the current state of the announcement.',
  'Po publikacji nie można zmienić odbiorców.': 'The audience cannot be changed after publication.',
  'Nie możesz pisać do tych odbiorców.': 'You cannot write to this audience.',
  'Autor nie może już pisać do tych odbiorców.': 'The author can no longer write to this audience.',
  'Wybierz odbiorców ogłoszenia.': 'Choose the audience of the announcement.',
  'Wybrani odbiorcy nie obejmują żadnej osoby.': 'The selected audience does not include anyone.',
  'Limit to {0} osób na ogłoszenie — zawęź odbiorców.':
    'The limit is {0} people per announcement — narrow the audience.',
  'Podaj przyszłą datę i godzinę publikacji.': 'Enter a future date and time of publication.',
  'Data wygaśnięcia musi być późniejsza niż publikacja.': 'The expiry date must be later than the publication.',
  'Link do mapy musi zaczynać się od https://': 'The map link must begin with https://',
  'Wybierz od 1 do 60 zajęć.': 'Choose 1 to 60 classes.',
  'Nowy termin i miejsce są takie same jak dotychczasowe.': 'The new date and location are the same as before.',
};

export default texts;
