/**
 * Maps Polish interface texts about an account's security, sessions, login aliases and display
 * comfort to their English wording. The Polish text is itself the key, so a changed comma, full
 * stop or space there makes a different key, and a caller that still uses the old wording no
 * longer finds its entry. Numbered slots such as {0} stand in both key and value and carry the
 * same number on each side, whatever the word order. The table holds plain strings with no logic,
 * and the module hands it over whole as its default export.
 */
const texts = {
  'Wstrzymano logowanie po nieudanych próbach': 'Login paused after failed attempts',
  'Włączono weryfikację dwuetapową': 'Two-factor authentication turned on',
  'Wymieniono kody odzyskiwania': 'Recovery codes replaced',
  'Zakończono pozostałe sesje': 'Other sessions ended',
  'Zakończono sesję na urządzeniu': 'Session on a device ended',
  'Zaplanowano usunięcie konta': 'Account deletion scheduled',
  'Anulowano usunięcie konta': 'Account deletion cancelled',
  'Zmiana właściciela organizacji': 'Organization owner changed',
  'Złożono wniosek o zamknięcie organizacji': 'Organization closure request submitted',
  'Pobrano kopię danych': 'Data copy downloaded',
  'Zdarzenie bezpieczeństwa': 'Security event',

  'Logowanie wstrzymane do {0}': 'Login paused until {0}',
  'Ochrona przed zgadywaniem hasła włączona': 'Protection against password guessing is on',
  'Po wielu nieudanych próbach logowanie na to konto zostało tymczasowo wstrzymane. Jeżeli to nie Ty, zmień hasło i zakończ nieznane sesje.':
    'After many failed attempts, login to this account has been temporarily paused. If this was not you, change your password and end any sessions that you do not recognize.',
  'Nieudane próby logowania od ostatniego udanego: {0}.': 'Failed login attempts since the last successful login: {0}.',
  'Po {0} nieudanych próbach z rzędu wstrzymujemy logowanie na {1} min i wysyłamy powiadomienie. Kolejne próby po pierwszych {2} błędach wymagają krótkiej przerwy.':
    'After {0} failed attempts in a row we pause login for {1} min and send a notification. After the first {2} errors, each further attempt requires a short wait.',

  'TWÓJ DOSTĘP. TWOJA KONTROLA.': 'YOUR ACCESS. YOUR CONTROL.',
  'Bezpieczeństwo konta': 'Account security',
  'Drugi składnik i kody odzyskiwania pomagają chronić Twoją przestrzeń.':
    'A second factor and recovery codes help protect your workspace.',
  'Zabezpiecz konto administratora': "Secure the administrator's account",
  'Administrator organizacji korzysta z obowiązkowego drugiego składnika. Skonfiguruj go, aby rozpocząć pracę w panelu.':
    'Organization administrators must use a second factor. Set it up to start using your workspace.',
  '2FA włączone · ': '2FA on · ',
  'kod dostępny': 'code available',
  'kodów dostępnych': 'codes available',
  '2FA wymaga konfiguracji': '2FA needs to be set up',
  'Zmień aplikację uwierzytelniającą': 'Change the authenticator app',
  'Dodaj aplikację uwierzytelniającą': 'Add an authenticator app',
  'Aktualne hasło': 'Current password',
  'Bieżący kod 2FA': 'Current 2FA code',
  'Lub niewykorzystany kod odzyskiwania': 'Or an unused recovery code',
  'Rozpocznij konfigurację': 'Start setup',
  'Wymień kody odzyskiwania': 'Replace recovery codes',
  'W aplikacji uwierzytelniającej dodaj konto Orvano z tym kluczem:':
    'In the authenticator app, add an Orvano account with this key:',
  'Konfiguracja wygasa po 10 minutach. Nie udostępniaj klucza innym osobom.':
    'Setup expires after 10 minutes. Do not share the key with anyone.',
  'Kod z aplikacji uwierzytelniającej': 'Code from the authenticator app',
  'Potwierdź drugi składnik': 'Confirm the second factor',
  'Zachowaj kody odzyskiwania': 'Save your recovery codes',
  'Każdy kod wykorzystasz raz, razem z hasłem, gdy utracisz dostęp do aplikacji uwierzytelniającej. Wyświetlamy je tylko teraz. Zapisz je prywatnie, poza aplikacją.':
    'Each code works once, together with your password, if you lose access to your authenticator app. We show them only now. Save them privately, outside the app.',
  'Zachowałem kody — kontynuuj': 'I have saved the codes — continue',

  'Twoje aktywne sesje': 'Your active sessions',
  'Zakończ dostęp na urządzeniu, z którego już nie korzystasz.': 'End access on a device that you no longer use.',
  'Od ': 'Since ',
  Bieżąca: 'Current',
  'Zakończ sesję': 'End session',
  'Zakończ pozostałe sesje': 'End other sessions',
  'Historia bezpieczeństwa': 'Security history',
  'Zmień hasło': 'Change password',
  'Ostatnie ważne zdarzenia na Twoim koncie. Jeżeli czegoś nie rozpoznajesz, zmień hasło i zakończ pozostałe sesje.':
    'The latest important events on your account. If you do not recognize something, change your password and end the other sessions.',
  'Wczytujemy historię…': 'Loading the history…',
  'Brak zdarzeń bezpieczeństwa do wyświetlenia.': 'No security events to show.',
  ' · przez Ciebie': ' · by you',

  'TWÓJ WŁASNY SKRÓT DO ORVANO': 'YOUR OWN SHORTCUT TO ORVANO',
  'Loguj się po swojemu.': 'Log in your way.',
  'Do 3 aktywnych aliasów do tego samego konta. Obecny e-mail, hasło i 2FA pozostają ważne. Wyłączone nazwy nadal należą do Ciebie.':
    'Up to 3 active aliases for the same account. Your current email, password and 2FA stay valid. Names that are turned off still belong to you.',
  Aktywny: 'Active',
  Wyłączony: 'Off',
  Wyłącz: 'Turn off',
  Włącz: 'Turn on',
  'Nowy alias': 'New alias',
  'np. moje.zajecia': 'e.g. my.classes',
  'Dodaj alias': 'Add alias',
  '3–40 znaków: małe litery, cyfry, kropki, myślniki i podkreślenia. To identyfikator logowania, nie dodatkowa skrzynka e-mail.':
    '3–40 characters: lowercase letters, digits, dots, hyphens and underscores. This is a login identifier, not an additional mailbox.',
  'Zacznij od małej litery. Dalej małe litery, cyfry, kropki, myślniki i podkreślenia.':
    'Start with a lowercase letter. Then use lowercase letters, digits, dots, hyphens and underscores.',
  'Alias zapisany. E-mail nadal służy do logowania i odzyskiwania konta.':
    'Alias saved. Your email still works for logging in and for recovering the account.',
  'Potwierdź zmianę aliasu': 'Confirm the alias change',
  Dodajesz: 'You are adding',
  Wyłączasz: 'You are turning off',
  Włączasz: 'You are turning on',
  ' alias ': ' the alias ',
  'Kod 2FA, jeśli włączony': '2FA code, if it is on',
  'Lub kod odzyskiwania': 'Or a recovery code',
  'Potwierdź zmianę': 'Confirm the change',

  Organizacja: 'Organization',
  'Twój komfort': 'Your comfort',
  'Dostosuj czytelność interfejsu.': 'Adjust how easy the interface is to read.',
  'Rozmiar tekstu': 'Text size',
  Standardowy: 'Standard',
  Powiększony: 'Enlarged',
  Duży: 'Large',
  Kontrast: 'Contrast',
  'Wysoki kontrast': 'High contrast',
  'Ograniczenie animacji jest odczytywane z ustawień systemu.': 'Reduced motion follows your system settings.',
  'Wybór zapisuje się na tym urządzeniu. Nazwy zajęć, wiadomości i dokumenty organizacji pozostają w języku, w którym je dodano.':
    "The choice is kept on this device. Class names, messages and the organization's documents stay in the language in which they were added.",
  'Pomoc i prawa dotyczące danych': 'Help and data rights',
};

/**
 * Some entries are pieces of a longer line, so the spaces at their edges matter: "You are adding"
 * followed by " the alias " reads correctly, but would run together if trimmed. "code available"
 * and "codes available" are separate entries for one and for several. In the login pause text {0}
 * is the attempts, {1} the minutes and {2} the errors: 10, 15 and 3 give "After 10 failed attempts
 * in a row we pause login for 15 min". The 3 aliases, 10 minutes and 3–40 characters are written
 * out as words, so a new limit means editing both key and value.
 */
export default texts;
