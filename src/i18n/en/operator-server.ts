/** What the server says in the operator's centre. */
const texts = {
  'Ten komunikat nie jest już widoczny.': 'This notice is no longer visible.',
  'Serwer SMTP odrzucił logowanie.': 'The SMTP server rejected the login.',
  'Tej wiadomości nie można teraz ponowić.': 'This message cannot be retried now.',
  'Płatności online': 'Online payments',
  'Rodziny opłacają należności u operatora płatności.': 'Families pay their charges through a payment provider.',
  'Asystent przygotowuje odpowiedzi i treści do zatwierdzenia.':
    'The assistant prepares replies and content for approval.',
  'Wysyłka SMS': 'SMS delivery',
  'Pilne powiadomienia wychodzą także jako SMS.': 'Urgent notifications are also sent by SMS.',
};

export default texts;
