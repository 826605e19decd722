/** What the server says in the operator's centre. */
const texts = {
  'Ten komunikat nie jest już widoczny.': 'This notice is no longer visible.',
  'Serwer SMTP odrzucił logowanie.': 'The SMTP server rejected the login.',
  'Tej wiadomości nie można teraz ponowić.': 'This message cannot be retried now.',
  'Płatności online': 'Online payments',
  'Rodziny opłacają należności u operatora płatności.': 'Families pay amounts due through a payment provider.',
  'Asystent przygotowuje odpowiedzi i treści do zatwierdzenia.':
    'The assistant prepares replies and content for approval.',
  'Wysyłka SMS': 'SMS delivery',
  'Pilne powiadomienia wychodzą także jako SMS.': 'Urgent notifications are also sent by SMS.',
  'Serwer SMTP': 'SMTP server',
  Port: 'Port',
  'Adres nadawcy': 'Sender address',
  'Połączenie szyfrowane (TLS)': 'Encrypted connection (TLS)',
  'Team ID': 'Team ID',
  'Key ID': 'Key ID',
  'Klucz prywatny': 'Private key',
  'Klucz prywatny (.p8)': 'Private key (.p8)',
  'Identyfikator projektu': 'Project ID',
  'Adres konta usługi': 'Service account address',
};

/**
 * Entries such as Port, Team ID and Key ID have the same text on both sides, which gives these
 * labels an entry even though the wording does not change. "Klucz prywatny" and "Klucz prywatny
 * (.p8)" are two separate keys, and editing one leaves the other as it was. Port has no quotes
 * because it is a valid identifier; keys with spaces or punctuation need them.
 */
export default texts;
