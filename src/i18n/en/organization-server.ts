/** What the server says about modules, permissions, the company's profile and the categories. */
const texts = {
  'Właściciel zachowuje pełny dostęp.': 'The owner keeps full access.',
  'Nie można ograniczyć własnego konta.': 'You cannot restrict your own account.',
  'NIP ma 10 cyfr.': 'A NIP has 10 digits.',
  'Kod kraju to dwie wielkie litery.': 'A country code is two capital letters.',
  'Numer rachunku ma 26 cyfr.': 'An account number has 26 digits.',
  'Potwierdź przegląd prawny dokumentów.': 'Confirm that the documents have had a legal review.',
  'Przed publikacją uzupełnij profil firmy.': 'Complete the company profile before publishing.',
  'Katalog może mieć najwyżej 4 poziomy.': 'The catalog can have at most 4 levels.',
  'Wybierz inną kategorię nadrzędną.': 'Choose another parent category.',
  'Nazwa adresowa może mieć tylko małe litery, cyfry i łączniki.':
    'An address name can contain only lowercase letters, digits and hyphens.',
  'Ta nazwa adresowa jest już zajęta.': 'This address name is already taken.',
  'Nazwa „{0}” należy już do kategorii „{1}”.': 'The name “{0}” already belongs to the category “{1}”.',
  'Potwierdź import.': 'Confirm the import.',
  'Katalog zmienił się od czasu podglądu. Wczytaj bazę startową ponownie.':
    'The catalog has changed since the preview. Load the starter catalog again.',
  'Wpisz poprawny numer rachunku NRB / PL IBAN z prawidłową sumą kontrolną':
    'Enter a valid NRB / PL IBAN account number with a correct checksum',
  'Katalog zmienił się po podglądzie. Przygotuj nowy podgląd.':
    'The catalog changed after the preview. Prepare a new preview.',
  'Katalog osiągnął limit 2000 kategorii': 'The catalog has reached the limit of 2,000 categories',
};

/**
 * In the duplicate-name message {0} is the name and {1} the category that already holds it: "Judo"
 * and "Sport" give: The name “Judo” already belongs to the category “Sport”. The numbers tie each
 * value to its place, so they must keep their meaning if the English word order changes. The
 * Polish quotation marks are part of that key. Two messages report a changed catalog, one asking
 * to load the starter catalog again and the other to prepare a new preview, so they are not
 * interchangeable. A few keys end without a full stop and must stay that way to match.
 */
export default texts;
