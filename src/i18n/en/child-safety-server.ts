/** What the server says about guardians, collection and consents. */
const texts = {
  'Zbyt wiele błędnych prób. Wpisywanie kodu jest zablokowane na 15 minut.':
    'Too many wrong attempts. Code entry is blocked for 15 minutes.',
  'Kod jest nieprawidłowy, wygasł albo został już użyty.': 'The code is invalid, has expired or has already been used.',
  'Podaj pełny numer telefonu.': 'Enter a full phone number.',
  'Osiągnięto limit osób upoważnionych do odbioru.': 'The limit of people authorized to collect has been reached.',
  'Upoważnienie tej osoby zostało wycofane.': "This person's authorization has been withdrawn.",
  'Ten kod został już pokazany. Wygeneruj nowy.': 'This code has already been shown. Generate a new one.',
  'Ten kod został już użyty.': 'This code has already been used.',
  'Ta osoba nie jest opiekunem dziecka.': "This person is not the child's guardian.",
  'Ta osoba jest już opiekunem dziecka.': "This person is already the child's guardian.",
  'Dziecko ma już największą możliwą liczbę opiekunów.': 'The child already has the maximum number of guardians.',
  'Taki wniosek już czeka na rozpatrzenie.': 'A request like this is already awaiting review.',
  'Ta osoba nie ma jeszcze konta opiekuna w organizacji.':
    'This person does not have a guardian account in the organization yet.',
  'Podaj pełny adres e-mail.': 'Enter a full email address.',
  'Rezygnacja przyjęta. Nie masz już dostępu do danych dziecka.':
    "Resignation accepted. You no longer have access to the child's data.",
  'Wniosek zapisany. Ta osoba musi najpierw otrzymać zaproszenie od organizatora.':
    'Request saved. This person first needs an invitation from the organizer.',
  'Wniosek wysłany. Organizator zweryfikuje go i poinformuje o decyzji.':
    'Request sent. The organizer will verify it and let you know the decision.',
  'Kody odbioru wygasły. Sprawdź osoby upoważnione.':
    'The collection codes have expired. Check who is authorized to collect.',
  'Ten wniosek jest już zamknięty.': 'This request is already closed.',
  'Wniosek może anulować tylko osoba, która go złożyła.': 'Only the person who submitted a request can cancel it.',
  'Sprawę sporną rozpatruje administrator lub kierownik.':
    'A disputed case is reviewed by an administrator or manager.',
  'Potwierdź weryfikację tożsamości i uprawnień.': 'Confirm that identity and rights have been verified.',
  'Te zajęcia są poza oknem odbioru.': 'This class is outside the collection window.',
  'Odbiór tego dziecka jest już zarejestrowany.': "This child's collection has already been recorded.",
  'Poprzednia próba została zapisana z innymi danymi.': 'The previous attempt was saved with different details.',
  'Ten wpis jest już unieważniony.': 'This entry has already been revoked.',
  'Podpis wymaga zgody na zdjęcia lub nagrania.': 'A caption requires consent to photos or recordings.',
  'Dziecko może mieć najwyżej {0} opiekunów': 'A child can have at most {0} guardians',
  'Ten klucz zgłoszenia został już użyty dla innej osoby':
    'This request key has already been used for a different person',
  'Zarejestrowano odbiór z zajęć': 'Collection from class recorded',
  'Zarejestrowano odbiór uczestnika z zajęć. Szczegóły są dostępne po zalogowaniu.':
    "The participant's collection from class has been recorded. Details are available after you log in.",
};

/**
 * The Polish sentence itself is the property name, so a lookup by text succeeds only when every
 * character agrees. Rewording a Polish message, or adding or dropping its final full stop, calls
 * for the same change in the key here. Some keys end with a full stop and others, such as the one
 * about the request key, do not. Limits written as digits are part of the key too: a block of 20
 * minutes instead of 15 would be a different key. The guardian limit is the exception, because {0}
 * stands in both texts: with 4 the English reads "A child can have at most 4 guardians".
 */
export default texts;
