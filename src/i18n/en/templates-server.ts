/** The labels that come with the list of message templates. */
const texts = {
  'Zmiany w zajęciach': 'Class changes',
  'Sprawy organizacyjne': 'Organizational matters',
  'nazwa zajęć': 'class name',
  'data zajęć': 'class date',
  'godzina rozpoczęcia': 'start time',
  'nazwa sali': 'room name',
  'adres placówki': 'branch address',
  'link do mapy': 'map link',
  'imię i nazwisko prowadzącego': "instructor's name",
  'nowe miejsce': 'new location',
  'kwota do zapłaty': 'amount due',
  'termin płatności': 'payment due date',
  'tytuł przelewu': 'transfer title',
  'numer konta': 'account number',
  'imię i nazwisko uczestnika': "participant's name",
  'pozostała kwota': 'remaining amount',
  'termin dopłaty': 'balance due date',
  'nazwa organizacji': 'organization name',
  'powód odwołania': 'reason for cancelling',
  'co zabrać': 'what to bring',
};

/**
 * The first two labels are capitalized as headings, while the rest are lowercase names of single
 * details and should stay so. Two pairs are easily confused: 'amount due' and 'payment due date'
 * speak of the payment itself, 'remaining amount' and 'balance due date' of what is left to pay.
 */
export default texts;
