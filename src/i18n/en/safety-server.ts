/** What the server says about reports, appeals and blocks. */
const texts = {
  'Wybierz powód zgłoszenia.': 'Choose a reason for the report.',
  'Nie możesz zgłosić własnej treści.': 'You cannot report your own content.',
  'Uzasadnienie musi mieć od 10 do 600 znaków.': 'The reasoning must be 10 to 600 characters long.',
  'Od tej decyzji nie można się już odwołać.': 'This decision can no longer be appealed.',
  'Ta decyzja nie jest dostępna w obecnym stanie sprawy.':
    'This decision is not available in the current state of the case.',
  'Ogłoszenie zmieniło się od otwarcia podglądu. Odśwież fragment treści.':
    'The announcement has changed since you opened it. Refresh the content excerpt.',
  'Odwołanie musi rozpatrzyć inny operator.': 'Another operator must review the appeal.',
  'Rozpatrzono Twoje zgłoszenie': 'Your report has been reviewed',
  'Operator ukrył Twoją treść': 'The operator has hidden your content',
  'Rozpatrzono Twoje odwołanie': 'Your appeal has been reviewed',
};

/**
 * The entries have no placeholders, so the range of 10 to 600 characters is fixed text: a new
 * limit means editing the number in the Polish key as well as in the English value. 'Rozpatrzono
 * Twoje zgłoszenie' and 'Rozpatrzono Twoje odwołanie' differ only in the last word, yet one
 * answers a report and the other an appeal, so their translations must stay distinct.
 */
export default texts;
