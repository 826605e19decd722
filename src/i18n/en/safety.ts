/** The scam check of messages. The other safety screens carry both languages themselves. */
const texts = {
  'Sprawdź tę prośbę przed działaniem': 'Check this request before you act',
  'Potwierdź prośbę znanym kanałem kontaktu. Kodów i haseł nie przekazuj na czacie.':
    'Confirm the request through a contact channel you know. Do not share codes or passwords in chat.',
  'Otwórz swoje należności': 'Open your charges',
  'Sprawdź wiadomość': 'Check a message',
  'Sprawdź prośbę o płatność lub kod': 'Check a request for a payment or a code',
  'Sprawdź sygnały ostrzegawcze': 'Check for warning signs',
  'Wklej treść podejrzanej wiadomości. Sprawdzamy ją na tym urządzeniu, bez AI i bez otwierania linków.':
    'Paste the text of the suspicious message. We check it on this device, without AI and without opening links.',
  'Treść do sprawdzenia': 'Text to check',
  'Znaleziono sygnały ostrzegawcze': 'Warning signs found',
  'Reguły nie znalazły sygnałów ostrzegawczych': 'The rules found no warning signs',
  'Wynik nie potwierdza tożsamości nadawcy. Należność sprawdź w aplikacji, a zmianę rachunku potwierdź z organizatorem znanym kanałem.':
    "The result does not confirm the sender's identity. Check the charge in the app, and confirm a change of bank account with the organizer through a channel you know.",
  'Prośba o hasło lub kod, który może dać dostęp do konta, pieniędzy lub odbioru dziecka.':
    'A request for a password or a code that could give access to an account, to money or to collecting a child.',
  'Informacja o zmianie numeru rachunku przy prośbie o zapłatę.':
    'News of a changed bank account number together with a request to pay.',
  'Prośba o uruchomienie narzędzia do zdalnego dostępu.': 'A request to run a remote access tool.',
  'Adres może podszywać się pod znaną usługę albo ukrywać właściwą domenę.':
    'The address may imitate a known service or hide its real domain.',
  'Adres płatności lub logowania jest skrócony albo trudny do zweryfikowania.':
    'The payment or login address is shortened or hard to verify.',
  'Adres związany z płatnością lub logowaniem używa zwykłego HTTP.':
    'An address related to a payment or login uses plain HTTP.',
  'Zewnętrzny link do płatności lub logowania połączony z presją czasu.':
    'An external payment or login link combined with time pressure.',
  'Link prowadzi do pliku instalacyjnego lub wykonywalnego.': 'The link leads to an installer or an executable file.',
};

/**
 * Some sentences here make promises about behavior: that the text is checked on the device,
 * without AI and without opening links. They hold only while the check works that way, so a change
 * to it means changing both languages too. The result for no findings says only that the rules
 * found nothing, and the next entry adds that the sender's identity is not confirmed; a shorter
 * translation must keep both limits. The warnings have no placeholders, so they describe a kind of
 * sign and do not quote the pasted message. Values with an apostrophe, such as "sender's", use
 * double quotes to avoid escaping.
 */
export default texts;
