/** What the server says about reviews. */
const texts = {
  'Operator platformy moderuje opinie, ale ich nie wystawia.':
    'The platform operator moderates reviews but does not write them.',
  'Twoja rola nie pozwala dodać opinii o Orvano.': 'Your role does not allow you to add a review of Orvano.',
  'Twoja opinia została wycofana lub zmieniona na innym urządzeniu. Odśwież widok.':
    'Your review was withdrawn or changed on another device. Refresh the view.',
  'Opinia została zmieniona na innym urządzeniu. Odśwież widok i spróbuj ponownie.':
    'The review was changed on another device. Refresh the view and try again.',
  'Nie masz opublikowanej opinii': 'You have no published review',
  'Opinie moderuje wyłącznie operator platformy': 'Only the platform operator moderates reviews',
  'Nie znaleziono opinii': 'Review not found',
  'Opinia została zmieniona przez kogoś innego. Odśwież listę.':
    'The review was changed by someone else. Refresh the list.',
  'Potwierdź trwałe usunięcie opinii': 'Confirm the permanent deletion of the review',
  'Zbyt wiele prób zapisania opinii. Spróbuj ponownie za godzinę.':
    'Too many attempts to save a review. Try again in an hour.',
  'Opinię można zapisać najwyżej 5 razy na godzinę. Spróbuj ponownie później.':
    'A review can be saved at most 5 times an hour. Please try again later.',
  'Ta opinia jest już ukryta.': 'This review is already hidden.',
  'Ta opinia jest już opublikowana.': 'This review is already published.',
  'W tytule opinii są słowa, których nie publikujemy (wulgaryzmy lub obraźliwe określenia). Zmień proszę sformułowanie i zapisz ponownie.':
    'The title of the review contains words that we do not publish (profanity or offensive terms). Please rephrase it and save again.',
  'W treści opinii są słowa, których nie publikujemy (wulgaryzmy lub obraźliwe określenia). Zmień proszę sformułowanie i zapisz ponownie.':
    'The text of the review contains words that we do not publish (profanity or offensive terms). Please rephrase it and save again.',
  'Opinia jest napisana głównie wielkimi literami. Przepisz ją proszę zwykłą pisownią — będzie czytelniejsza dla innych.':
    'The review is written mostly in capitals. Please rewrite it in normal case — it will be easier for others to read.',
  'Opinia nie może zawierać linków ani adresów stron internetowych. Usuń je proszę i zapisz ponownie.':
    'A review cannot contain links or website addresses. Please remove them and save again.',
  'Opinia nie może zawierać adresów e-mail. Usuń je proszę i zapisz ponownie.':
    'A review cannot contain email addresses. Please remove them and save again.',
  'Opinia nie może zawierać numerów telefonów. Usuń je proszę i zapisz ponownie.':
    'A review cannot contain phone numbers. Please remove them and save again.',
  'Tytuł może mieć najwyżej 80 znaków': 'The title can have at most 80 characters',
};

/**
 * Property names match character by character, so punctuation belongs to the key: 'Nie znaleziono
 * opinii' has no full stop, while 'Ta opinia jest już ukryta.' has one, and adding or dropping it
 * makes a different key. The limits here are typed into the text rather than filled in. If the
 * title limit went from 80 to 100 characters, the Polish key and the English value would both need
 * the new number, and so would the 5 saves an hour. The title and body versions of the profanity
 * message are separate entries, so a change of wording has to be made in both.
 */
export default texts;
