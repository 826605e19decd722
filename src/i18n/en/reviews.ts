/** Reviews of Orvano: the own one, its content hints and the moderation. */
const texts = {
  'Kampanie reklamowe': 'Promotional campaigns',
  'Ocena: {0} z 5': 'Rating: {0} out of 5',
  'Odpowiedź Orvano': 'Reply from Orvano',
  'Ukryć opinię?': 'Hide this review?',
  'Ukryj opinię': 'Hide review',
  'Opinia zniknie ze strony publicznej. Autor zobaczy powód w swoim panelu i może poprawić treść.':
    'The review will disappear from the public website. The author will see the reason in their workspace and can correct the text.',
  'Powód ukrycia (zobaczy go autor)': 'Reason for hiding (the author will see it)',
  'Podaj powód ukrycia (co najmniej 3 znaki).': 'Enter a reason for hiding (at least 3 characters).',
  'nazwa organizacji widoczna publicznie': 'organization name shown publicly',
  'Powód ukrycia: {0}': 'Reason for hiding: {0}',
  'Odpowiedź zaktualizowana.': 'Reply updated.',
  'Odpowiedź opublikowana.': 'Reply published.',
  'Odpowiedź usunięta.': 'Reply deleted.',
  'Edytuj odpowiedź': 'Edit reply',
  'Opinia ponownie opublikowana.': 'Review published again.',
  'Przywróć publikację': 'Publish again',
  Ukryj: 'Hide',
  'Usuń trwale': 'Delete permanently',
  'Opinia ukryta.': 'Review hidden.',
  'Usunąć opinię trwale?': 'Delete this review permanently?',
  'Opinia usunięta trwale.': 'Review deleted permanently.',
  'Opinia i odpowiedź zostaną usunięte bez możliwości przywrócenia. W dzienniku platformy pozostanie wpis o usunięciu, bez treści opinii.':
    'The review and its reply will be deleted and cannot be restored. The platform log will keep an entry about the deletion, without the text of the review.',
  Ukryta: 'Hidden',
  Opublikowana: 'Published',
  przykładowa: 'sample',
  'Edytowana po ukryciu': 'Edited after hiding',
  'Edytowana po odpowiedzi': 'Edited after the reply',
  'Odpowiedź Orvano (publiczna)': 'Reply from Orvano (public)',
  'Wpisz treść odpowiedzi.': 'Enter the text of the reply.',
  'Opublikuj odpowiedź': 'Publish reply',
  'Usuń odpowiedź': 'Delete reply',
  'Lista została odświeżona, ponieważ opinia zmieniła się w międzyczasie.':
    'The list was refreshed because the review changed in the meantime.',
  'Moderacja opinii jest dostępna wyłącznie dla operatora platformy.':
    'Review moderation is available only to the platform operator.',
  'Opinie o Orvano': 'Reviews of Orvano',
  'Odpowiadaj publicznie jako Orvano, ukrywaj opinie naruszające zasady lub usuwaj je trwale. Każde działanie trafia do dziennika platformy.':
    'Reply publicly as Orvano, hide reviews that break the rules or delete them permanently. Every action is recorded in the platform log.',
  ' To konto przykładowe widzi wyłącznie opinie przykładowe.': ' This sample account sees only sample reviews.',
  'Wczytywanie opinii': 'Loading reviews',
  'Brak opinii': 'No reviews',
  'Gdy użytkownicy dodadzą opinie, pojawią się tutaj.': 'When users add reviews, they will appear here.',
  'Żadna opinia nie spełnia wybranych kryteriów.': 'No review matches the selected criteria.',
  'Wczytaj więcej opinii': 'Load more reviews',
  'Widzisz 100 najnowszych opinii. Zawęź filtry, aby zobaczyć starsze.':
    'You are seeing the 100 newest reviews. Narrow the filters to see older ones.',
  'Stan opinii': 'Review status',
  Ukryte: 'Hidden',
  Ocena: 'Rating',
  'Wszystkie oceny': 'All ratings',
  '{0} z 5': '{0} out of 5',
  'Rzeczywiste organizacje': 'Real organizations',
  'Przykładowe (niepubliczne)': 'Sample (not public)',
  'Opinia została wycofana. Możesz w każdej chwili napisać nową.':
    'Your review has been withdrawn. You can write a new one at any time.',
  'Z tego konta nie można teraz dodać opinii.': 'A review cannot be added from this account right now.',
  'Edytuj opinię': 'Edit review',
  'Napisz opinię': 'Write a review',
  'Wycofaj opinię': 'Withdraw review',
  'Wycofać opinię?': 'Withdraw your review?',
  'Opinia zniknie ze strony Orvano razem z ewentualną odpowiedzią. Możesz później napisać nową.':
    'The review will disappear from the Orvano website together with any reply. You can write a new one later.',
  'Twoja opinia o Orvano': 'Your review of Orvano',
  'Podziel się doświadczeniem z innymi organizatorami i rodzinami. Opinia jest publiczna, możesz ją w każdej chwili zmienić lub wycofać.':
    'Share your experience with other organizers and families. The review is public, and you can change or withdraw it at any time.',
  'Wczytywanie Twojej opinii': 'Loading your review',
  'Opinia zapisana': 'Review saved',
  'Ukryta przez moderację': 'Hidden by moderation',
  'Konto przykładowe — niewidoczna publicznie': 'Sample account — not shown publicly',
  'Z odpowiedzią Orvano': 'With a reply from Orvano',
  'Opinia jest ukryta.': 'The review is hidden.',
  'Możesz ją poprawić — moderator może ją wtedy przywrócić.': 'You can correct it — a moderator may then restore it.',
  'Tak wygląda Twoja opinia publicznie': 'This is how your review looks publicly',
  'Konto przykładowe: opinia została zapisana, ale nie pojawi się na stronie publicznej.':
    'Sample account: the review has been saved but will not appear on the public website.',
  'Opinia została zapisana. Pozostaje ukryta, dopóki moderacja jej ponownie nie sprawdzi.':
    'The review has been saved. It stays hidden until a moderator checks it again.',
  'Dziękujemy! Twoja opinia jest już widoczna na stronie Orvano.':
    'Thank you! Your review is now visible on the Orvano website.',
  'Opinia będzie publiczna. Nie podawaj imion dzieci, danych kontaktowych ani linków. Wulgaryzmy i reklamy nie są publikowane.':
    "The review will be public. Do not include children's names, contact details or links. Profanity and advertising are not published.",
  'Tytuł (opcjonalnie)': 'Title (optional)',
  'Np. Porządek w grafiku i płatnościach': 'E.g. Schedule and payments in order',
  'Twoje doświadczenie': 'Your experience',
  'Co działa dobrze, co można poprawić? Jak Orvano pomaga Ci na co dzień?':
    'What works well, and what could be better? How does Orvano help you day to day?',
  'Podpis przy opinii': 'Signature on the review',
  'Uczestnik (dorosły uczestnik zajęć)': 'Participant (adult class participant)',
  'Pokaż nazwę mojej organizacji': 'Show the name of my organization',
  'Konto przykładowe: opinia zostanie zapisana i sprawdzona przez moderację, ale nigdy nie pojawi się na stronie publicznej.':
    'Sample account: the review will be saved and checked by a moderator but will never appear on the public website.',
  'Opublikuj opinię': 'Publish review',
  'minimum {0}, brakuje {1}': 'minimum {0}, {1} to go',
  'W organizacji przykładowej nazwa nie jest publikowana.': 'The name of a sample organization is not published.',
  'Nazwa organizacji nie spełnia zasad publikacji i nie zostanie pokazana.':
    'The organization name does not meet the publication rules and will not be shown.',
  'Przy opinii pojawi się: {0}': 'Shown with the review: {0}',
  'Bardzo słabo': 'Very poor',
  Słabo: 'Poor',
  Przeciętnie: 'Average',
  Dobrze: 'Good',
  Znakomicie: 'Excellent',
  'Wybierz od 1 do 5 gwiazdek': 'Choose 1 to 5 stars',
  'Twoja ocena': 'Your rating',
  '{0} z 5 — {1}': '{0} out of 5 — {1}',
  'Wybierz ocenę od 1 do 5 gwiazdek.': 'Choose a rating from 1 to 5 stars.',
  'Tytuł może mieć najwyżej {0} znaków.': 'The title can have at most {0} characters.',
  'Opisz swoje doświadczenie w co najmniej {0} znakach.': 'Describe your experience in at least {0} characters.',
  'Opinia może mieć najwyżej {0} znaków.': 'A review can have at most {0} characters.',
  'Tu pojawi się treść Twojej opinii.': 'The text of your review will appear here.',
  '{0} / {1} znaków': '{0} / {1} characters',
  'Dodana: {0}': 'Added: {0}',
  'zmieniona: {0}': 'changed: {0}',
  'Usuń proszę wulgaryzmy lub obraźliwe określenia — takich opinii nie publikujemy.':
    'Please remove profanity or offensive terms — we do not publish such reviews.',
  'Napisz proszę opinię zwykłą pisownią, bez przewagi wielkich liter.':
    'Please write the review in normal case, not mostly in capitals.',
  'Usuń proszę linki i adresy stron — opinie nie mogą ich zawierać.':
    'Please remove links and website addresses — reviews cannot contain them.',
  'Usuń proszę adresy e-mail — opinie nie mogą ich zawierać.':
    'Please remove email addresses — reviews cannot contain them.',
  'Usuń proszę numery telefonów — opinie nie mogą ich zawierać.':
    'Please remove phone numbers — reviews cannot contain them.',
  'Treść opinii': 'Review text',
  Opinia: 'Review',
  'Popraw proszę treść opinii.': 'Please correct the text of the review.',
};

/**
 * Placeholders keep their numbers in both languages: with 4 for {0} and 'Good' for {1}, '{0} z 5 —
 * {1}' reads '4 out of 5 — Good'. Dropping or renumbering one in the English value would lose or
 * swap a value. The space that opens ' To konto przykładowe widzi…' is part of the key and of its
 * translation, and lets the sentence follow another one; trimming either side breaks the match or
 * the spacing. 'Ukryta' and 'Ukryte' both give 'Hidden' because Polish marks number where English
 * does not, so neither entry is a spare duplicate.
 */
export default texts;
