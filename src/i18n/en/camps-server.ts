/** What the server says of camps' sessions and of equipment. */
const texts = {
  'Sprawdź daty oraz zaliczkę': 'Check the dates and the deposit',
  'Wydarzenie nie należy do organizacji': 'The event does not belong to the organization',
  'Dokument nie należy do organizacji': 'The document does not belong to the organization',
  'Nowy limit jest mniejszy od liczby zapisanych': 'The new limit is lower than the number enrolled',
  'Zapisani uczestnicy zachowują cenę. Dla nowej ceny utwórz kolejny turnus.':
    'Enrolled participants keep their price. Create another session for a new price.',
  'Oddział nie należy do organizacji': 'The branch does not belong to the organization',
  'Najpierw uzgodnij aktywne rezerwacje zasobu': "Resolve the resource's active reservations first",
  'Zasób jest niedostępny': 'The resource is unavailable',
  'Zakończenie musi być późniejsze od rozpoczęcia': 'The end must be later than the start',
  'W tym terminie nie ma wystarczającej liczby sztuk': 'There are not enough items at this time',
  'Rezerwacja zmieniła się': 'The reservation has changed',
  'Zapisy obsługuje opiekun lub recepcja': 'Enrollment is handled by a guardian or reception',
  'Identyfikator dotyczy innego zapisu': 'This identifier belongs to a different enrollment',
  'To wydarzenie ma turnusy. Wybierz jeden z nich w „Turnusach i wyjazdach”.':
    'This event has sessions. Choose one of them in “Sessions and trips”.',
  'Turnus jest niedostępny': 'The session is unavailable',
  'Zapisy na ten turnus są zakończone': 'Enrollment for this session has ended',
  'Turnus nie przyjmuje zapisów': 'The session is not taking enrollments',
  'Przed zapisem zaakceptuj aktualne dokumenty turnusu w Dokumentach i zgodach':
    "Before enrolling, accept the session's current documents in Documents and consents",
  'Opiekun musi potwierdzić aktualne dokumenty': 'A guardian must confirm the current documents',
  'Brak miejsc. Możesz wybrać listę oczekujących.': 'No places left. You can choose the waiting list.',
  'Zapis zmienił się': 'The enrollment has changed',
  'Nie znaleziono oczekującego zapisu': 'Waiting enrollment not found',
  'Najpierw rozpatrz pierwszą osobę na liście': 'Deal with the first person on the list first',
  'Brak wolnego miejsca': 'No place is available',
  'Dzień poza turnusem': 'The day is outside the session',
  'Dzienna obecność zmieniła się': 'The daily attendance has changed',
  'Podaj prawidłową datę': 'Enter a valid date',
};

/**
 * Texts of a single sentence have no full stop here, while those of two sentences do; adding a
 * stop to a key for neatness would make it a different key. Terms are kept steady so that related
 * messages read as one set: "turnus" is a session, "zapis" an enrollment and "zasób" a resource.
 * The limit text speaks of a number lower than those enrolled: with 12 people enrolled, 11 fits it
 * and 12 does not. The quoted “Sessions and trips” and the phrase "Documents and consents" point
 * the reader to places in the interface, so their wording should follow the labels used there.
 */
export default texts;
