/** The server's messages about integrations, keys, webhooks, exports and deletion requests. */
const texts = {
  'Wybierz co najmniej jedną pozycję z listy.': 'Choose at least one item from the list.',
  'Karencja trwa 0 albo 24 godziny.': 'The grace period is 0 or 24 hours.',
  'Podaj adres HTTPS z publiczną nazwą domeny.': 'Enter an HTTPS address with a public domain name.',
  'Osiągnięto limit aktywnych kluczy. Unieważnij nieużywany klucz.':
    'The limit of active keys has been reached. Revoke an unused key.',
  'Ten klucz nie jest już aktywny.': 'This key is no longer active.',
  'Odbiornik odpowiedział błędem': 'The receiver responded with an error',
  'Ten adres jest już zarejestrowany.': 'This address is already registered.',
  'Osiągnięto limit endpointów.': 'The endpoint limit has been reached.',
  'Najpierw włącz ten endpoint.': 'Enable this endpoint first.',
  'Wniosek o usunięcie organizacji jest już w toku.': 'A request to delete the organization is already in progress.',
  'Zaplanowano usunięcie organizacji': 'Organization deletion scheduled',
  'Wniosek możesz wycofać do czasu realizacji.': 'You can withdraw the request until it is carried out.',
  'Wpisz frazę potwierdzającą dokładnie tak, jak podano.': 'Type the confirmation phrase exactly as shown.',
  'Ten wniosek został już rozpatrzony.': 'This request has already been decided.',
  'Wybierz dzień od jutra do roku naprzód.': 'Choose a day between tomorrow and a year from now.',
  'Możesz przygotować do 3 eksportów na dobę.': 'You can prepare up to 3 exports a day.',
  'Ten eksport wygasł. Przygotuj nowy.': 'This export has expired. Prepare a new one.',
  'Stawka nie może być ujemna.': 'The rate cannot be negative.',
  'Port to liczba od 1 do 65535.': 'The port is a number from 1 to 65535.',
  'Limit musi wynosić co najmniej 0,01 PLN.': 'The limit must be at least PLN 0.01.',
  'Data nie może być z przyszłości.': 'The date cannot be in the future.',
  'Podaj adres HTTPS albo lokalny adres z portem.': 'Enter an HTTPS address or a local address with a port.',
  'Podaj wersję w postaci 1.0.0.': 'Enter the version in the form 1.0.0.',
  'Włączenie wymaga modelu dostępnego na koncie.': 'Enabling requires a model that is available on the account.',
  'Połączenie działa, ale wybranego modelu nie ma na koncie.':
    'The connection works, but the chosen model is not on the account.',
  'Połączenie działa. Pobrano listę modeli.': 'The connection works. The list of models has been fetched.',
  'Właściciel platformy nie zatwierdził jeszcze kontraktu.': 'The platform owner has not approved the contract yet.',
  'Najpierw uzupełnij i zapisz konfigurację.': 'Complete and save the configuration first.',
  'Dostawca przyjął dane logowania. Niczego nie wysłano i nie pobrano żadnej opłaty.':
    'The provider accepted the credentials. Nothing was sent and nothing was charged.',
  'Dostawca odrzucił zapisany klucz.': 'The provider rejected the saved key.',
};

/**
 * None of these sentences has a {0}, so each limit is written out as plain text in both languages:
 * 3 exports a day, 0 or 24 hours, ports 1 to 65535. Changing such a number means editing the key
 * and the value together, along with the Polish sentence wherever it is used, because the number
 * is part of the property name. Amounts follow each language's own style, so "0,01 PLN" in the key
 * becomes "PLN 0.01" in the value. A few entries have no final full stop, and adding one to the
 * key would make it a different property.
 */
export default texts;
