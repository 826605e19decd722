/** The public contact form and the frames of the legal pages. */
const texts = {
  'Porozmawiajmy o Twoich planach': "Let's talk about your plans",
  'Dobre pomysły zaczynają się od rozmowy.': 'Good ideas start with a conversation.',
  'Wybierz aplikację i temat. Twoja sprawa trafi do centrum obsługi Tessaro.':
    'Choose an app and a topic. Your enquiry will reach the Tessaro support center.',
  'Placówka lub firma (opcjonalnie)': 'Branch or company (optional)',
  'Której aplikacji dotyczy sprawa?': 'Which app is your enquiry about?',
  'Wybierz aplikację': 'Choose an app',
  'Typ klienta': 'Customer type',
  Partner: 'Partner',
  Inny: 'Other',
  'Temat rozmowy': 'Topic',
  'Wybierz temat': 'Choose a topic',
  'Opowiedz nam, czego potrzebujesz': 'Tell us what you need',
  'Dodatkowy adres': 'Additional address',
  'Zapoznałem/am się z': 'I have read the',
  'informacją o przetwarzaniu danych': 'information on data processing',
  '. Dane podaję w celu obsługi tej sprawy.': '. I provide my data so that this enquiry can be handled.',
  'Wyślij zgłoszenie': 'Send enquiry',
  'Zapisywanie zgłoszenia…': 'Saving enquiry…',
  'Po zapisaniu otrzymasz numer sprawy. Formularz nie zapisuje Cię do newslettera.':
    'Once it is saved, you will get a reference number. This form does not sign you up for a newsletter.',
  'Mogliśmy otrzymać treść sprzed poprawek. Jeśli są ważne, wyślij formularz jeszcze raz, jako osobną sprawę.':
    'We may have received the text from before your corrections. If they matter, send the form again, as a separate enquiry.',
  'PRZEJRZYSTE ZASADY · ORVANO': 'CLEAR RULES · ORVANO',
  'Twoje prawa, zasady współpracy i informacje, do których możesz wrócić.':
    'Your rights, the terms of working together and information you can come back to.',
  'Wersja treści:': 'Content version:',
  '· Opublikowano': '· Published',
  'Treść przygotowana do uzupełnienia danych usługodawcy i zatwierdzenia przez właściciela przed sprzedażą. Aktualnie nie ma opublikowanej wersji z danymi firmy.':
    "This text awaits the service provider's details and the owner's approval before sales begin. There is currently no published version with company details.",
  'Nie udało się sprawdzić opublikowanej wersji:': 'Could not check the published version:',
  'Spis treści': 'Table of contents',
  'Identyfikator publikacji:': 'Publication ID:',
  'Polityka prywatności': 'Privacy policy',
  'Polityka cookies': 'Cookie policy',
  Cel: 'Purpose',
  'Jakie pliki cookies i wpisy w pamięci urządzenia wykorzystuje Orvano — i dlaczego.':
    'Which cookies and device storage entries Orvano uses — and why.',
  'Bez reklam i bez śledzenia': 'No advertising and no tracking',
  'Serwis nie uruchamia skryptów reklamowych ani analitycznych. Używamy wyłącznie elementów niezbędnych do logowania, bezpieczeństwa i zapamiętania Twoich ustawień, dlatego nie prosimy o zgodę na profilowanie.':
    'This website runs no advertising or analytics scripts. We use only what is essential for login, security and remembering your settings, so we do not ask for consent to profiling.',
  'Lista elementów zapisywanych na urządzeniu': 'List of items stored on the device',
  'Plik cookie (HttpOnly, Secure)': 'Cookie (HttpOnly, Secure)',
  'Pamięć przeglądarki (localStorage)': 'Browser storage (localStorage)',
  'Keystore Android / Keychain iOS': 'Android Keystore / iOS Keychain',
  'Utrzymanie zalogowanej sesji i ochrona operacji przed nieuprawnionym użyciem':
    'Keeps the signed-in session and protects operations from unauthorized use',
  'Informacja, że w tej przeglądarce trwa sesja — strona nie sprawdza konta, gdy jej brak':
    'Marks that a session is active in this browser — without it the website does not check the account',
  'Identyfikator prywatnej wiadomości, na którą już odpowiedziano, aby następna odpowiedź trafiła do właściwej osoby':
    'The ID of a private message that has been answered, so that the next reply reaches the right person',
  'Identyfikatory osoby i organizacji, po których pozostałe karty poznają, że zalogował się ktoś inny':
    'Identifiers of the person and the organization, by which other tabs notice that someone else has logged in',
  'Zapamiętany rozmiar tekstu w panelu': 'Remembers the text size in the workspace',
  'Zapamiętanie, że informacja o cookies została zamknięta': 'Remembers that the cookie notice was closed',
  'Token sesji aplikacji mobilnej': 'Mobile app session token',
  'Do 7 dni lub do wylogowania': 'Up to 7 days or until you log out',
  'Do wylogowania': 'Until you log out',
  'Do usunięcia przez użytkownika': 'Until the user deletes it',
  Niezbędny: 'Essential',
  Funkcjonalny: 'Functional',
  'Jak usunąć dane z urządzenia': 'How to delete data from your device',
  'Pliki cookies i pamięć strony usuniesz w ustawieniach przeglądarki (Prywatność → Dane witryn). Wylogowanie usuwa sesję oraz informację orva_signed_in. W aplikacji mobilnej wylogowanie usuwa token z bezpiecznego magazynu systemu.':
    "You can delete cookies and website storage in your browser settings (Privacy → Site data). Logging out removes the session and the orva_signed_in entry. In the mobile app, logging out removes the token from the system's secure storage.",
  'Pełne zasady przetwarzania danych opisuje': 'The full data processing rules are in the',
  '. Pytania prześlij przez': '. Send your questions through the',
  'formularz kontaktowy': 'contact form',
};

export default texts;
