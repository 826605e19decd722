/**
 * Messages that the server writes, by their whole text. Where one carries a value, its key has a placeholder. Such a
 * key is matched only in a file ending in `server.ts`, so it stands there even if the program writes the text too.
 */
const texts = {
  // Any request
  'Sprawdź wypełnione pola': 'Check the fields you filled in',
  'Nie znaleziono wpisu. Mógł zostać usunięty.': 'Entry not found. It may have been deleted.',
  'Nie masz uprawnień do tej operacji.': 'You do not have permission for this operation.',
  'Możesz działać tylko w imieniu swojej rodziny.': 'You can act only on behalf of your own family.',
  'Możesz zmieniać tylko własne wpisy.': 'You can change only your own entries.',
  'Ta osoba jest już na liście Twojej rodziny.': "This person is already on your family's list.",
  'Osobę o tym imieniu i nazwisku doda organizator, gdy sprawdzi jej dane. Skontaktuj się z nim.':
    'The organizer adds somebody with this name after checking their details. Contact the organizer.',
  'Te zajęcia są poza zakresem Twojego dostępu.': 'These classes are outside your access scope.',
  'To konto ma już ktoś inny z kadry.': 'This account already belongs to somebody else on the staff.',
  'Uczestnik jest poza zakresem dostępu': 'The participant is outside your access scope',
  'Ten moduł jest wyłączony w Twojej organizacji.': 'This module is turned off in your organization.',
  'Wpis zmienił się w międzyczasie. Odśwież dane i spróbuj ponownie.':
    'The entry has changed in the meantime. Refresh the data and try again.',
  'Ustawienia modułów zmieniły się w międzyczasie. Odśwież je i spróbuj ponownie.':
    'The module settings have changed in the meantime. Refresh them and try again.',
  'Podgląd wygasł. Przygotuj nowy.': 'The preview has expired. Prepare a new one.',
  'Brakuje klucza żądania.': 'The request key is missing.',
  'Klucz tego żądania był użyty z innymi danymi': 'This request key was used with different data',
  'Serwer jest chwilowo niedostępny.': 'The server is temporarily unavailable.',
  'Wystąpił nieoczekiwany błąd serwera.': 'An unexpected server error occurred.',
  'Serwer przykładowy nie zna adresu {0}': 'The sample server does not know the address {0}',
  'Serwer przykładowy nie zna tych pól: {0}': 'The sample server does not know these fields: {0}',

  // Single fields
  'Uzupełnij to pole.': 'Complete this field.',
  'Ten tekst jest za krótki.': 'This text is too short.',
  'Ten tekst jest za długi.': 'This text is too long.',
  'Ten tekst jest za długi (najwięcej {0} znaków).': 'This text is too long (at most {0} characters).',
  'Ta liczba jest poza dozwolonym zakresem.': 'This number is outside the allowed range.',
  'Podaj liczbę całkowitą od {0} do {1}.': 'Enter a whole number from {0} to {1}.',
  'Wybierz dzień.': 'Choose a day.',
  'Wybierz datę.': 'Choose a date.',
  'Wybierz datę i godzinę.': 'Choose a date and time.',
  'Wybierz miesiąc.': 'Choose a month.',
  'Rozliczenie możesz zatwierdzić dopiero po zakończeniu miesiąca.':
    'You can approve the statement only once the month is over.',
  'Koniec musi być po początku.': 'The end must be after the start.',
  'Wybierz jedną z możliwości.': 'Choose one of the options.',
  'Wybierz tak albo nie.': 'Choose yes or no.',
  'Wybierz pozycję z listy.': 'Choose an item from the list.',
  'Wybierz osobę z listy.': 'Choose a person from the list.',
  'Wybierz prowadzącego.': 'Choose an instructor.',
  'Wybierz konspekt.': 'Choose a lesson plan.',
  'Wybierz rodzaj dnia wolnego.': 'Choose the type of day off.',
  'Podaj prawidłowy adres e-mail.': 'Enter a valid email address.',
  'Podaj adres zaczynający się od https://.': 'Enter an address that begins with https://.',
  'Podaj link do spotkania online.': 'Enter the link to the online meeting.',
  'Podaj kolor w postaci #5D5FEF.': 'Enter a color in the format #5D5FEF.',
  'Podaj najwyżej 64 nazwy.': 'Enter at most 64 names.',
  'Najwyższy wiek nie może być niższy od najniższego.': 'The maximum age cannot be lower than the minimum age.',
  'Termin jest niejednoznaczny lub nie istnieje po zmianie czasu. Wybierz go ręcznie.':
    'This time is ambiguous or does not exist because of the clock change. Choose it manually.',

  // Signing in
  'Sesja wygasła. Zaloguj się ponownie.': 'Your session has expired. Log in again.',
  'Zaloguj się, aby kontynuować.': 'Log in to continue.',
  'Nie udało się potwierdzić żądania. Odśwież stronę i spróbuj ponownie.':
    'Could not confirm the request. Refresh the page and try again.',
  'Nieprawidłowy e-mail, alias lub hasło.': 'Invalid email, alias or password.',
  'Logowanie na to konto jest chwilowo wstrzymane. Spróbuj ponownie za kilkanaście minut.':
    'Login to this account is temporarily paused. Try again in about 15 minutes.',
  'Najpierw skonfiguruj drugi składnik logowania.': 'Set up the second factor first.',
  'Podaj kod z aplikacji uwierzytelniającej.': 'Enter the code from your authenticator app.',
  'Kod jest nieprawidłowy lub został już użyty.': 'The code is invalid or has already been used.',
  'Jeśli konto istnieje, wysłaliśmy na jego adres link do ustawienia hasła.':
    'If the account exists, we have emailed it a link to set a password.',
  'Ten link wygasł lub został już użyty. Poproś o nowy.':
    'This link has expired or has already been used. Request a new one.',
  'Hasło musi mieć co najmniej 12 znaków.': 'The password must have at least 12 characters.',
  'Wylogowano.': 'Logged out.',
  'To zaproszenie wygasło albo zostało już wykorzystane. Poproś o nowe.':
    'This invitation has expired or has already been used. Request a new one.',
  'Zaznacz wymagane zgody.': 'Select the required consents.',
  'Masz już konto. Potwierdź je swoim hasłem.': 'You already have an account. Confirm it with your password.',
  'Hasło jest nieprawidłowe.': 'The password is incorrect.',
  'Zaproszenie przyjęte. Możesz się zalogować.': 'Invitation accepted. You can log in.',

  // The own account
  'Aktualne hasło jest nieprawidłowe.': 'The current password is incorrect.',
  'Kod uwierzytelniający jest nieprawidłowy.': 'The authentication code is invalid.',
  'Konfiguracja wygasła. Rozpocznij ją ponownie.': 'Setup has expired. Start it again.',
  'Najpierw włącz drugi składnik.': 'Turn on the second factor first.',
  'Sesja została zakończona.': 'The session has been ended.',
  'Pozostałe sesje zostały zakończone.': 'The other sessions have been ended.',
  'Użyj od 3 do 40 małych liter, cyfr, kropek, myślników lub podkreśleń. Zacznij od litery.':
    'Use 3 to 40 lowercase letters, digits, dots, hyphens or underscores. Begin with a letter.',
  'Ten alias jest już zajęty. Wybierz inny.': 'This alias is already taken. Choose another one.',
  'Możesz mieć najwyżej 3 aktywne aliasy. Wyłącz jeden z nich.':
    'You can have at most 3 active aliases. Turn one of them off.',
  'Alias zapisany.': 'Alias saved.',
  'Zmieniono organizację.': 'Organization changed.',
  'Brakuje tokenu urządzenia.': 'The device token is missing.',
  'To urządzenie jest przypisane do innej osoby.': 'This device is assigned to another person.',
  'Urządzenie zostało zarejestrowane.': 'The device has been registered.',
  'Urządzenie zostało wyrejestrowane.': 'The device has been unregistered.',

  // The dashboard
  'Wszystko pod kontrolą': 'Everything under control',
  'Kilka spraw do domknięcia': 'A few things to wrap up',
  'Pilne sprawy czekają': 'Urgent matters are waiting',
  'Zajęcia czekające na prowadzącego': 'Classes waiting for an instructor',
  'W najbliższych 14 dniach: {0}.': 'In the next 14 days: {0}.',
  'Listy obecności do uzupełnienia': 'Attendance lists to complete',
  'Z dzisiejszych zajęć: {0}.': "From today's classes: {0}.",
  'Należności po terminie': 'Overdue charges',
  'Do wyjaśnienia: {0}.': 'To be clarified: {0}.',

  // The schedule
  'Prowadzący ma w tym czasie zaplanowaną nieobecność.': 'The instructor has a planned absence at this time.',
  'Prowadzący ma w tym czasie inne zajęcia.': 'The instructor has another class at this time.',
  'Uczestnik tej grupy ma w tym czasie inne zajęcia.': 'A participant in this group has another class at this time.',
  'Sala jest w tym czasie zajęta.': 'The room is taken at this time.',
  'Sala ma mniej miejsc niż grupa.': 'The room has fewer places than the group.',
  'Przenieść można tylko zaplanowane zajęcia, które się jeszcze nie rozpoczęły.':
    'Only scheduled classes that have not started yet can be moved.',
  'Wybierz inny dzień niż obecny.': 'Choose a day other than the current one.',
  'Wybierz dzisiejszy lub późniejszy dzień.': 'Choose today or a later day.',
  'Zajęcia można przenieść najwyżej o rok.': 'A class can be moved by at most one year.',
  'Godzina tych zajęć już dziś minęła. Wybierz późniejszy dzień.':
    'The time of this class has already passed today. Choose a later day.',
  'Plan zmienił się od czasu podglądu. Przygotuj nowy podgląd.':
    'The schedule has changed since the preview. Prepare a new preview.',
  'Odwołać można tylko zaplanowane zajęcia, które się jeszcze nie skończyły.':
    'Only scheduled classes that have not ended yet can be cancelled.',
  'Powtórzyć można tylko zaplanowane zajęcia.': 'Only scheduled classes can be repeated.',
  'Te zajęcia nie mają spotkania online.': 'This class has no online meeting.',
  'Link otworzy się 15 minut przed zajęciami.': 'The link will open 15 minutes before the class.',
  'Te zajęcia już się zakończyły.': 'This class has already ended.',
  'Możesz zmieniać tylko dni wolne swoich placówek.': 'You can change only the days off of your own branches.',

  'Zmiany zostały zapisane. Nadchodzące zajęcia z nowym prowadzącym: {0}, bez zmian: {1}.':
    'Your changes have been saved. Upcoming classes with the new instructor: {0}, unchanged: {1}.',

  // Running a class
  'Te zajęcia są odwołane.': 'This class is cancelled.',
  'Te zajęcia są już rozpoczęte.': 'This class has already been started.',
  'Te zajęcia już się skończyły. Zapisz ich podsumowanie.': 'This class has already ended. Save its summary.',
  'Najpierw rozpocznij te zajęcia.': 'Start this class first.',

  // Attendance
  'Wybierz status obecności.': 'Choose an attendance status.',
  'Ktoś w międzyczasie zmienił tę listę. Odśwież dane i spróbuj ponownie.':
    'Someone has changed this list in the meantime. Refresh the data and try again.',
  'Ta osoba nie jest zapisana na te zajęcia.': 'This person is not enrolled in this class.',
  'Nieobecność można zgłosić tylko przed rozpoczęciem zajęć.':
    'An absence can be reported only before the class starts.',
  'Ta nieobecność jest już zgłoszona.': 'This absence has already been reported.',
  'Ten kod jest nieprawidłowy lub już się zmienił. Wpisz aktualny kod.':
    'This code is invalid or has already changed. Enter the current code.',
  'Ten kod już się zmienił. Zeskanuj aktualny kod.': 'This code has already changed. Scan the current code.',
  'To nie jest kod obecności tej organizacji.': 'This is not an attendance code of this organization.',

  // Enrollment, make-up classes and events
  'Zapisów dokonuje opiekun lub recepcja': 'Enrollments are made by a guardian or reception',
  'Ta grupa jest dla osób w innym wieku.': 'This group is for people of a different age.',
  'Ta grupa nie jest teraz w ofercie.': 'This group is not on offer at present.',
  'Ta osoba jest już zapisana do tej grupy.': 'This person is already enrolled in this group.',
  'Ta osoba czeka już na miejsce w tej grupie.': 'This person is already waiting for a place in this group.',
  'W tej grupie nie ma już wolnych miejsc.': 'This group has no free places left.',
  'Grupa jest pełna. Dodaliśmy tę osobę do listy oczekujących.':
    'The group is full. We have added this person to the waiting list.',
  'Uczestnik został zapisany.': 'The participant has been enrolled.',
  'Uczestnik został zapisany. Opłata za zapis: {0} zł.': 'The participant has been enrolled. Enrollment fee: PLN {0}.',
  'Ten zapis jest już zakończony i rozliczony.': 'This enrollment has already been ended and settled.',
  'Zapis został anulowany.': 'The enrollment has been cancelled.',
  'Ten numer ma już inna należność.': 'Another amount due already has this number.',
  'Należność została rozliczona.': 'The amount due has been settled.',
  'Ten kredyt został wykorzystany lub wygasa przed zajęciami.': 'This credit was used or expires before the class.',
  'Te zajęcia już się rozpoczęły lub zostały odwołane.': 'This class has already started or has been cancelled.',
  'Zajęcia można odrobić tylko w grupie tej samej kategorii i poziomu.':
    'A class can be made up only in a group of the same category and level.',
  'Ta osoba jest już na liście tych zajęć.': 'This person is already on the list for this class.',
  'Na tych zajęciach nie ma już wolnego miejsca.': 'This class has no free places left.',
  'Termin odrabiania został zarezerwowany.': 'The make-up class has been booked.',
  'Ta osoba jest już zapisana na to wydarzenie.': 'This person is already enrolled in this event.',
  'To wydarzenie już się odbyło.': 'This event has already taken place.',
  'Nie ma już wolnych miejsc.': 'There are no free places left.',
  'Uczestnik został zapisany na wydarzenie.': 'The participant has been enrolled in the event.',
  'Czas na potwierdzenie minął. Miejsce otrzymała kolejna osoba.':
    'The time to confirm has passed. The place has gone to the next person.',
  'Na tę ofertę już odpowiedziano.': 'This offer has already been answered.',
  'Tej osoby nie ma już na liście oczekujących.': 'This person is no longer on the waiting list.',

  // Individual appointments and passes
  'Ten termin nie jest już dostępny.': 'This slot is no longer available.',
  'Ten termin już minął.': 'This time has already passed.',
  'Wycofać można tylko wolny termin.': 'Only a free slot can be withdrawn.',
  'Termin został zmieniony': 'The slot has changed',
  'Termin został zmieniony. Odśwież dane.': 'The slot has changed. Refresh the data.',
  'Identyfikator dotyczy innej rezerwacji': 'This identifier belongs to a different booking',
  'Ta rezerwacja jest już anulowana.': 'This booking has already been cancelled.',
  'Najpierw anuluj rezerwację uczestnika': "Cancel the participant's booking first",
  'Minął termin anulowania tej rezerwacji.': 'The cancellation deadline for this booking has passed.',
  'Minął termin anulowania. Skontaktuj się z recepcją.': 'The cancellation deadline has passed. Contact reception.',
  'Rezerwacja anulowana; nieopłacona należność została anulowana.':
    'Booking cancelled; the unpaid amount due has been cancelled.',
  'Tego karnetu nie można teraz użyć dla tej osoby.': 'This pass cannot be used for this person now.',
  'Karnet nie jest ważny w dniu tych zajęć.': 'The pass is not valid on the day of this class.',
  'Karnet nie obejmuje tak długich zajęć.': 'The pass does not cover a class this long.',
  'Karnet nie obejmuje tak drogich zajęć.': 'The pass does not cover a class at this price.',
  'Tego karnetu nie ma już w ofercie.': 'This pass is no longer on offer.',
  'Pierwszy dzień ważności nie może być w przeszłości.': 'The first day of validity cannot be in the past.',
  'Ten karnet jest już wycofany.': 'This pass has already been withdrawn.',
  'Najpierw anuluj przyszłe rezerwacje opłacone tym karnetem.':
    'Cancel the future bookings paid for with this pass first.',

  // Staffing
  'Dla tych zajęć jest już otwarta prośba o zastępstwo.':
    'There is already an open substitution request for this class.',
  'Ta prośba jest już na innym etapie. Odśwież dane.': 'This request is already at another stage. Refresh the data.',
  'Tę prośbę może anulować osoba, która ją zgłosiła, albo administracja.':
    'This request can be cancelled by the person who sent it or by the administration.',
  'Odpowiedzieć może tylko osoba, której zaproponowano zastępstwo.':
    'Only the person who was offered the substitution can respond.',
  'Wybierz odpowiedź.': 'Choose a response.',
  'Potwierdź, że kwalifikacje zostały sprawdzone.': 'Confirm that the qualifications have been checked.',
  'Potwierdź zmianę.': 'Confirm the change.',
  'Ten przedział należy do innej osoby.': 'This time range belongs to another person.',

  // Payments
  'Brak uprawnień finansowych': 'You do not have financial permissions',
  'Ta należność zmieniła się w międzyczasie. Odśwież dane i spróbuj ponownie.':
    'This amount due has changed in the meantime. Refresh the data and try again.',
  'Ta należność jest już zamknięta.': 'This amount due is already closed.',
  'Wpłata jest wyższa niż kwota, która pozostała do zapłaty.':
    'The payment is higher than the amount that remains to be paid.',
  'Anulowanej należności nie można skorygować.': 'A cancelled amount due cannot be corrected.',
  'Zwrot jest wyższy niż otrzymana wpłata.': 'The refund is higher than the payment received.',
  'Wpłata została zaksięgowana.': 'The payment has been recorded.',
  'Kwota należności została skorygowana.': 'The amount due has been corrected.',
  'Zwrot został zarejestrowany.': 'The refund has been recorded.',
  'Nie udało się potwierdzić wyniku u operatora. Nie ponawiaj płatności; sprawdź status.':
    'The result could not be confirmed with the payment provider. Do not retry the payment; check its status.',

  // Documents and public pages
  'Dokument został zaakceptowany.': 'The document has been accepted.',
  'Ta strona nie jest teraz dostępna.': 'This website is not available at present.',
  'Nie znaleźliśmy strony o tym adresie.': 'We could not find a website at this address.',
};

/**
 * A placeholder may move within the sentence but keeps its number: with 50 for {0}, 'Opłata za
 * zapis: {0} zł.' becomes 'Enrollment fee: PLN 50.', the currency now standing in front. Counts
 * follow a colon, as in 'with the new instructor: 8, unchanged: 2', so one wording suits any
 * number and needs no plural forms. Limits such as 12 password characters or 3 aliases are plain
 * text and must be changed in key and value together. 'Termin został zmieniony' and the longer
 * 'Termin został zmieniony. Odśwież dane.' are two keys; one does not cover the other.
 */
export default texts;
